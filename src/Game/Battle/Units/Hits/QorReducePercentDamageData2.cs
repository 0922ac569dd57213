namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>A unit that takes another amount of percent damage.</summary>
public class QorReducePercentDamageData2 : Component
{
    /// <summary>Factor of the damage.</summary>
    public float reduceRate = 1;

    public PercentDamageType[] targetTypes = [PercentDamageType.MaxHP];

    /// <summary>Effects whose damage stays as it is.</summary>
    public List<BuffType> ignoreBuffType = [];

    public float GetReduceRate(in QorAddDamageData damageData) =>
        !ignoreBuffType.Contains(damageData.BuffMetaData) && targetTypes.AsSpan().Contains(damageData.PercentType) ? reduceRate : 1;
}
