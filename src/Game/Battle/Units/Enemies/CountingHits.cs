namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Enemies that lose one hit point to each hit, however hard. Only their own kind, falling on them, hurts them more.</summary>
interface ICountsHits;

static class CountingHits
{
    /// <param name="throughConstant">All damage of a fixed amount counts whole.</param>
    public static void Weigh(ref float damage, ref float attributeDamage, in QorAddDamageData hit, bool throughConstant)
    {
        if (hit.PercentType != PercentDamageType.Constant || !(throughConstant || hit.TopAssailantBc.Alive() is ICountsHits))
            (damage, attributeDamage) = (1, 0);
    }
}
