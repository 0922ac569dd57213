namespace Vantoria.Game.Battle.Skills.Damage.Rates;

/// <summary>Makes a blow stronger or weaker by the effects that the unit wears.</summary>
public class BuffRates
{
    /// <summary>A unit wears one of them at a time; together they count as one entry of the list, the first.</summary>
    static readonly BuffType[] alienBuffList =
        [BuffType.SSSAlien01, BuffType.SSSAlien02, BuffType.SSSAlien03, BuffType.SSSAlien04, BuffType.SSSAlien05, BuffType.SSSAlien06];

    public List<BuffTypeDamage> buffTypeDamages = [];
    public bool isAllAlienBuffTarget;
    public BuffType targetAlienBuff;
    public float targetAlienPowerRate = 1;
    public float nonTargetAlienPowerRate = 1;

    public float For(QorBattleController2? unit)
    {
        if (unit == null)
            return 1;

        var (rate, checkOverlap) = (1f, false);
        if (isAllAlienBuffTarget && unit.IsBuff(alienBuffList) is var found and not BuffType.None)
            (rate, checkOverlap) = (found == targetAlienBuff ? targetAlienPowerRate : nonTargetAlienPowerRate, true);

        foreach (var entry in buffTypeDamages)
        {
            if ((isAllAlienBuffTarget && IsAlienBuff(entry.selectBuffType)) || (checkOverlap && !entry.attackRateOverlap)
                || unit.GetBuff(entry.selectBuffType) == null)
            {
                continue;
            }
            (rate, checkOverlap) = (rate * entry.powerRate, true);
        }
        return rate;
    }

    static bool IsAlienBuff(BuffType buff) => alienBuffList.Contains(buff);

    public class BuffTypeDamage
    {
        public BuffType selectBuffType;

        /// <summary>Counts also when another entry has counted before.</summary>
        public bool attackRateOverlap = true;

        public float powerRate;
    }
}
