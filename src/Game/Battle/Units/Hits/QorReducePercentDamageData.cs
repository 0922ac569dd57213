namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>A unit that takes another amount of percent damage. Kept for the templates that have it; new ones take the second kind.</summary>
public class QorReducePercentDamageData : Component
{
    /// <summary>Factor of the damage.</summary>
    public float reduceRate = 1;

    public PercentDamageType[] targetTypes = [PercentDamageType.MaxHP];

    /// <summary>Read as a set of bits, which the effects' numbers are tested against: templates are tuned to that.</summary>
    public BuffType ignoreBuffType = BuffType.None;

    public float GetReduceRate(in QorAddDamageData damageData) =>
        ((int)ignoreBuffType >> ((int)damageData.BuffMetaData % 32) & 1) == 0
            && targetTypes.AsSpan().Contains(damageData.PercentType) ? reduceRate : 1;
}
