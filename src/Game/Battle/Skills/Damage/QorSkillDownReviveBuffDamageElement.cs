namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Takes just so many lives from a unit that gets up again.</summary>
public class QorSkillDownReviveBuffDamageElement : DamagingElement
{
    /// <summary>Share of the hit points of the unit's current life.</summary>
    const float ShareOfFirstLife = 0.01f;

    /// <summary>Any amount below the least damage.</summary>
    const float Nothing = 0.1f;

    /// <summary>The strength of the skill is the number of lives.</summary>
    public bool useAtkPower = true;

    public int downNum = 1;

    protected override void AddDamage(QorBattleController2 unit)
    {
        if (unit.GetReviveController() is not { } lives)
            return;
        var skill = parentSkill!;
        var count = useAtkPower ? skill.atkPower : downNum;
        var hpOfLife = MathF.Truncate(unit.GetMaxHp() * lives.CurrentRevivalValue);
        var least = MathF.Floor(unit.GetMaxHp() * ShareOfFirstLife) + hpOfLife * MathF.Ceiling(Math.Max(count, 0));
        unit.AddPercentDamage(new(GetTopOwnerBattleController(), Nothing, PercentDamageType.Constant, blockBuffs: null, AttributeType.None,
            skill.atkTarget, Transform.Position, weak: false, weakRitu: 1, QorCriticalData.Ordinary, skill.atkHitRitu, useBlock: false,
            AttackFeature.None, allowReflect: false, nonStopRevival: true, (int)count, BuffType.None, least));
    }
}
