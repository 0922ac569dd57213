namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>The summons that take hits for a unit.</summary>
public sealed class StandIns<T> where T : StandInBattleController
{
    /// <summary>Also those that have gone, until the next one comes.</summary>
    [Passing]
    readonly List<T> all = [];

    public bool AreThere => all.Exists(static one => one != null && one.IsBattle());

    /// <summary>The stand-in that takes the next hit: the one with the most turns, then the highest priority.</summary>
    public T? Foremost
    {
        get
        {
            T? oldest = null;
            foreach (var one in all)
            {
                if (one != null && one.IsBattle() && (oldest == null
                    || (one.battleTurn, one.m_SubstituteDamagePriority).CompareTo((oldest.battleTurn, oldest.m_SubstituteDamagePriority)) > 0))
                {
                    oldest = one;
                }
            }
            return oldest;
        }
    }

    public void Add(T one)
    {
        all.RemoveAll(static old => old == null);
        if (!all.Contains(one))
            all.Add(one);
    }

    public void Clear() => all.Clear();

    /// <summary>Iterates over a copy, because callers may add or remove stand-ins.</summary>
    public IEnumerable<T> Each()
    {
        foreach (var one in all.ToArray())
        {
            if (one != null && one.IsBattle())
                yield return one;
        }
    }

    /// <summary>Thrown out of the stage: one of them goes in its unit's place.</summary>
    public bool TakeFall(QorBattleController2 unit) =>
        Foremost?.SubstituteDamage(new(null, 1, PercentDamageType.Dead, null, AttributeType.None, PartsType.Body, unit.Transform.Position,
            false, 1, null, Chance.Sure, useBlock: false, AttackFeature.InstantDeath, allowReflect: false, nonStopRevival: false,
            nonStopRevivalLimitCount: 0)).IsSuccessDamage == true;
}
