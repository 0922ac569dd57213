/*
 * Turns the type of a critical hit into a damage factor. Reduces matches the type against
 * m_ReduceCriticalType, and only on a match is the factor taken from m_ReduceRate; a hit without
 * critical data keeps 1. The ignoreReduceCritical flag is only held here and doesn't enter the
 * factor.
 */
namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>A unit that takes less from critical hits.</summary>
public class QorReduceCriticalData : Component
{
    public ReduceCriticalTypes m_ReduceCriticalType;

    /// <summary>Share taken away, 0 to 1.</summary>
    public float m_ReduceRate;

    /// <summary>The unit's own critical hits are not reduced.</summary>
    public bool ignoreReduceCritical;

    public enum ReduceCriticalTypes
    {
        None = 0,
        AllCritical = 1,
        OnlyCritical = 2,
        OnlyOverCritical = 3,
    }

    public ReduceCriticalTypes reduceCriticalType => m_ReduceCriticalType;

    public bool IgnoreReduceCritical => ignoreReduceCritical;

    public void ChangeIgnoreReduceCritical(bool criticalBool) => ignoreReduceCritical = criticalBool;

    /// <summary>Factor of the damage.</summary>
    public float GetReduceRate(QorCriticalData? criticalData) => criticalData is not null && Reduces(criticalData.type) ? GetReduceRate() : 1;

    /// <summary>
    /// A rate of 0.3 gives 0.7, and 1 or more gives 0; zero or a negative rate leaves 1.
    /// </summary>
    public float GetReduceRate() => m_ReduceRate > 0 ? Math.Max(1 - m_ReduceRate, 0) : 1;

    /// <summary>
    /// SuperCritical is reduced only under AllCritical.
    /// </summary>
    bool Reduces(QorCriticalData.Type type) => m_ReduceCriticalType switch
    {
        ReduceCriticalTypes.AllCritical => type != QorCriticalData.Type.NormalAttack,
        ReduceCriticalTypes.OnlyCritical => type == QorCriticalData.Type.Critical,
        ReduceCriticalTypes.OnlyOverCritical => type == QorCriticalData.Type.OverCritical,
        _ => false,
    };
}
