/*
 * Decides the minimum damage of a hit from a mode, which says when to replace the usual minimum,
 * and a value type, which says how to work out the new one. Of checks the mode and passes matching
 * cases to GetOverwriteMinDamage.
 */
namespace Vantoria.Game.Battle.Skills.Damage.Rates;

/// <summary>Minimum damage of a hit, whatever the defence.</summary>
public class LeastDamage
{
    public OverwriteMinDamageMode m_OverwriteMinDamageMode;
    public OverwriteMinDamageValueType m_OverwriteMinDamageValueType;
    public float m_OverwriteMinDamageValue = 1;
    public BuffType[] m_OverwriteMinDamageTargetBuffList = [];
    public List<QorBattleHpGUI.RareType> m_OverwriteMinDamageTargetRareType = [];

    public enum OverwriteMinDamageMode
    {
        None = 0,
        Overwrite = 1,
        OverwriteIfHaveTargetBuff = 2,
        OverwriteIfTargetRareType = 3,
    }

    /// <summary>The remaining ones leave the unit with the value, the others take that share.</summary>
    public enum OverwriteMinDamageValueType
    {
        Constant = 0,
        RemainingHP = 1,
        MaxHP = 2,
        NowHP = 3,

        /// <summary>All lives together.</summary>
        RevivalTotalHP = 4,
        RemainingRevivalTotalHP = 5,
    }

    /// <summary>
    /// When the mode's condition does not hold, the usual minimum comes back untouched, even if it
    /// is null. A null unit fails both conditional modes.
    /// </summary>
    public float? Of(QorBattleController2? unit, float? usual) => m_OverwriteMinDamageMode switch
    {
        OverwriteMinDamageMode.Overwrite => GetOverwriteMinDamage(usual, unit),
        OverwriteMinDamageMode.OverwriteIfHaveTargetBuff when CriticalChoice.HasBuff(unit, m_OverwriteMinDamageTargetBuffList) =>
            GetOverwriteMinDamage(usual, unit),
        OverwriteMinDamageMode.OverwriteIfTargetRareType when CriticalChoice.IsOfRarity(unit, m_OverwriteMinDamageTargetRareType) =>
            GetOverwriteMinDamage(usual, unit),
        _ => usual,
    };

    float? GetOverwriteMinDamage(float? usual, QorBattleController2? unit)
    {
        var value = m_OverwriteMinDamageValue;
        if (m_OverwriteMinDamageValueType != OverwriteMinDamageValueType.Constant)
        {
            // Every type but Constant is worked out from the unit's hit points.
            if (unit == null)
                return usual;
            // A unit without a revive controller has just its present hit points to count.
            var allLives = unit.GetReviveController()?.CalculateTotalHp(unit) ?? unit.hpPower;
            // Shares are rounded up and remainders down: MaxHP with 0.1 of 1234 gives 124, and
            // RemainingHP with 1 at 350.4 hit points gives 349.
            value = m_OverwriteMinDamageValueType switch
            {
                OverwriteMinDamageValueType.RemainingHP => MathF.Floor(unit.hpPower) - value,
                OverwriteMinDamageValueType.MaxHP => MathF.Ceiling(unit.GetMaxHp() * value),
                OverwriteMinDamageValueType.NowHP => MathF.Ceiling(unit.hpPower * value),
                OverwriteMinDamageValueType.RevivalTotalHP => MathF.Ceiling(allLives * value),
                _ => MathF.Floor(allLives) - value,
            };
        }
        // Keeps the result from reaching zero or below: RemainingHP with 1 on a unit at 1 hit
        // point gives 0, which becomes 1.
        return Math.Max(value, 1);
    }
}
