namespace Vantoria.Game.Battle.Manager;

// Which effects belong together.
public partial class QorBattleManager
{
    /// <summary>Taken from every unit when a wave is left.</summary>
    internal static readonly BuffType[] deleteBuffs =
    [
        BuffType.Stun, BuffType.Curse, BuffType.Darkness, BuffType.Poison, BuffType.DeadlyPoison, BuffType.OneMoreAttack, BuffType.Resurrection,
        BuffType.ReduceAttribute, BuffType.Regenerator, BuffType.Hypnosis, BuffType.DownLock, BuffType.IronHeartDamage,
    ];

    internal static readonly BuffType[] counterBuffTypes = [BuffType.CounterShield];

    /// <summary>A unit that strikes back does not while it has one of these.</summary>
    internal static readonly BuffType[] shieldBuffTypes =
        [BuffType.Onmyouji, BuffType.BehemothShield, BuffType.ATField, BuffType.ATFieldEva, BuffType.SweetsShield];

    internal static readonly BuffType[] ngBuffTypes = [BuffType.Stun, BuffType.Curse, BuffType.Hypnosis];

    internal float oneMoreAttackPowerRate = 1;

    /// <summary>Runs when the pet's master stands up again.</summary>
    public string petResurrectionSkill = "";

    /// <summary>Debuffs that hide each other on a unit's bar, the one to be shown first.</summary>
    static readonly BuffType[] defenceDowns =
        [BuffType.DefenceDownUnlimitOneTurn, BuffType.PursuitZeroDefence, BuffType.DefenceDownOneTurn, BuffType.DefenceDown];

    /// <inheritdoc cref="defenceDowns"/>
    static readonly BuffType[] attackDowns = [BuffType.AttackDownUnlimitOneTurn, BuffType.AttackDownOneTurn, BuffType.AttackDown];

    /// <summary>The buff of the same effect that is shown in the place of one of this type.</summary>
    public QorBuff2? CheckOverlapBuffTYpe(BuffType type, List<QorBuff2> buffs)
    {
        foreach (var family in (ReadOnlySpan<BuffType[]>)[defenceDowns, attackDowns])
        {
            if (Array.IndexOf(family, type) < 0)
                continue;
            foreach (var other in family)
            {
                if (other != type && CheckContainedBuffTYpe(buffs, other) is { } buff)
                    return buff;
            }
        }
        return null;
    }

    QorBuff2? CheckContainedBuffTYpe(List<QorBuff2> buffs, BuffType type)
    {
        foreach (var buff in buffs)
        {
            if (buff.buffType == type)
                return buff;
        }
        return null;
    }
}
