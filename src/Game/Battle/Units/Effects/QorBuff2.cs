namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>A lasting effect on a unit. Rules for all effects of a type are in the type's table.</summary>
public partial class QorBuff2
{
    internal BuffType buffType;

    /// <summary>Place in the unit's list.</summary>
    internal int priority;

    /// <summary>Turns left; 0 for no end.</summary>
    internal int restTurn;

    /// <summary>How often it is stacked; hits that a shield still takes.</summary>
    internal int repeatCount;

    internal int buffLevel;

    /// <summary>Its strength: a rate, a factor or an amount, by type.</summary>
    internal float buffValue;

    internal string? buffIdleSkillAssetName;

    internal string? buffInvalidSkillName;
    internal string? buffBreakSkillName;
    internal string? buffDamageSkillName;
    internal string? buffAttackSkillName;
    internal string? buffTurnEndSkillName;

    /// <summary>Ids of the units that gave it.</summary>
    internal readonly List<int> sourceCharaIDList = [];

    internal RestTurnTypes restTurnType;
    internal AttributeType buffAttribute;
    internal NewAttributeType buffNewAttribute;

    /// <summary>1 when a turn will be taken at the next check.</summary>
    int decrementTurn;

    /// <summary>0 while it does not run.</summary>
    int buffIdleSkillID;

    public enum RestTurnTypes
    {
        /// <summary>The turns of the type's table.</summary>
        Default = 0,

        /// <summary>The effect's strength is its number of turns.</summary>
        OverwrittenWithBuffPower = 1,
    }

    /// <summary>Condition under which an effect ends.</summary>
    public enum LossType
    {
        Normal = 0,
        AtAttack = 1,
        AtShot = 2,
        EndTurnImmediate = 3,

        /// <summary>Counts the turns that its unit is down.</summary>
        DeadTurn = 4,
    }

    /// <summary>Result of a change to an effect.</summary>
    public enum BuffChangeState
    {
        None = 0,
        End = 1,
        Decrement = 2,
        Break = 3,
    }

    /// <summary>Moments at which an effect plays a skill.</summary>
    public enum BuffSkillType
    {
        None = 0,
        IdleSkill = 1,
        InvalidSkill = 2,
        BreakSkill = 3,
        DamageSkill = 4,
        AttackSkill = 5,
        TurnEndSkill = 6,
    }
}
