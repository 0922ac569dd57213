namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>Which effects belong together.</summary>
internal static class EffectGroups
{
    /// <summary>Taken from every unit when a wave is left.</summary>
    public static readonly BuffType[] OfOneWave =
    [
        BuffType.Stun, BuffType.Curse, BuffType.Darkness, BuffType.Poison, BuffType.DeadlyPoison, BuffType.OneMoreAttack, BuffType.Resurrection,
        BuffType.ReduceAttribute, BuffType.Regenerator, BuffType.Hypnosis, BuffType.DownLock, BuffType.IronHeartDamage,
    ];

    public static readonly BuffType[] Counters = [BuffType.CounterShield];

    /// <summary>A unit that strikes back does not while it has one of these.</summary>
    public static readonly BuffType[] Shields =
        [BuffType.Onmyouji, BuffType.BehemothShield, BuffType.ATField, BuffType.ATFieldEva, BuffType.SweetsShield];

    /// <summary>Whoever has one of these can't act of its own will.</summary>
    public static readonly BuffType[] Bonds = [BuffType.Stun, BuffType.Curse, BuffType.Hypnosis];

    /// <summary>Whoever thrives on poison does so on each.</summary>
    public static readonly BuffType[] Poisons = [BuffType.Poison, BuffType.DeadlyPoison, BuffType.HighDeadlyPoison];

    /// <summary>Debuffs that hide each other on a unit's bar, the one to be shown first.</summary>
    static readonly BuffType[] defenceDowns =
        [BuffType.DefenceDownUnlimitOneTurn, BuffType.PursuitZeroDefence, BuffType.DefenceDownOneTurn, BuffType.DefenceDown];

    /// <inheritdoc cref="defenceDowns"/>
    static readonly BuffType[] attackDowns = [BuffType.AttackDownUnlimitOneTurn, BuffType.AttackDownOneTurn, BuffType.AttackDown];

    /// <summary>The one of the same effect that is shown in the place of one of this type.</summary>
    public static QorBuff2? ShownFor(BuffType type, List<QorBuff2> effects)
    {
        foreach (var family in (ReadOnlySpan<BuffType[]>)[defenceDowns, attackDowns])
        {
            if (Array.IndexOf(family, type) < 0)
                continue;
            foreach (var other in family)
            {
                if (other != type && Find(effects, other) is { } effect)
                    return effect;
            }
        }
        return null;
    }

    static QorBuff2? Find(List<QorBuff2> effects, BuffType type)
    {
        foreach (var effect in effects)
        {
            if (effect.buffType == type)
                return effect;
        }
        return null;
    }
}
