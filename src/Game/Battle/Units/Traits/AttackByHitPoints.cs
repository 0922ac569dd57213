/*
 * Finds the attack factor for a unit's present hit points. GetCurrentAtkUpRate reads the unit
 * given to SetUp and is 1 while none is alive; GetAtkUpRate then walks the steps, and subclasses
 * decide through Reaches whether a step counts.
 */
namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Multiplies a unit's attack by a table of its hit points.</summary>
public abstract class AttackByHitPoints
{
    /// <summary>Walked in order while the unit's hit points reach the next step.</summary>
    public AtkUpRateAsHP[] atkUpRateSettings;

    QorBattleController2? userBC;

    protected AttackByHitPoints(int steps) => atkUpRateSettings = new AtkUpRateAsHP[steps];

    public enum HpRateType
    {
        PERCENT = 0,
        VALUE = 1,
    }

    public struct AtkUpRateAsHP
    {
        public HpRateType hpRateType;

        /// <summary>A share from 0 to 1, or hit points.</summary>
        public float limitHPRate;

        public float atkUpRate;
    }

    public void SetUp(QorBattleController2? bc) => userBC = bc;

    public bool IsEnable() => userBC.Alive()?.IsRunning() == true && GetCurrentAtkUpRate() != 1;

    public float GetCurrentAtkUpRate() => userBC.Alive() is { } unit ? GetAtkUpRate(HpRate(unit), unit.hpPower) : 1;

    /// <summary>
    /// The last step before the first miss wins, so the order of the steps matters. If Reaches
    /// means at or below, steps of 0.5 with 1.2 and 0.3 with 1.5 give 1.2 at a share of 0.4, and 1
    /// at 0.6.
    /// </summary>
    public float GetAtkUpRate(float hpRate, float hpPower)
    {
        float rate = 1;
        foreach (var step in atkUpRateSettings)
        {
            if (!Reaches(step.hpRateType == HpRateType.PERCENT ? hpRate : hpPower, step.limitHPRate))
                break;
            rate = step.atkUpRate;
        }
        return rate;
    }

    internal void NormalizeSettings()
    {
        // By reference, because the steps are structs and changes to a copy would be lost.
        foreach (ref var step in atkUpRateSettings.AsSpan())
            step.limitHPRate = step.hpRateType == HpRateType.PERCENT ? Math.Clamp(step.limitHPRate, 0, 1) : Math.Max(step.limitHPRate, 1);
    }

    protected abstract bool Reaches(float hitPoints, float limit);

    protected virtual float HpRate(QorBattleController2 unit) => unit.GetHpPercent();
}
