/*
 * Strikes the units within a scaled sphere around it, each one once until the hit list is reset,
 * and passes on a critical power chosen by criticalMode instead of always the skill's own.
 */
namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Hits units in a sphere, with its own critical chance.</summary>
public class QorSkillSphereCriticalHitElement2 : StrikingElement
{
    /// <summary>
    /// Left unset it is 0, so AllwaysInvalidDeffence applies, not Normal.
    /// </summary>
    public CriticalMode criticalMode;

    /// <summary>Critical rate, of 10000.</summary>
    public int criticalValue;

    public float hitRadius = 3;

    public enum CriticalMode
    {
        AllwaysInvalidDeffence = 0,
        Allways = 1,
        Zero = 2,

        /// <summary>The skill's own critical rate.</summary>
        Normal = 3,
        Add = 4,
        Value = 5,
    }

    protected override bool SparesUnitsWithoutMode => false;

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag)
            return;
        FindAround((parentSkillManagerScr.Alive()?.skillScaleSize ?? 1) * hitRadius, parentSkill!.hitLayerMask);
        StrikeFound();
    }

    /// <summary>
    /// Add and Value are clamped, so a negative criticalValue can't go below zero: with Add, a
    /// skill rate of 1000 and -1500 give 0.
    /// </summary>
    protected override int GetCriticalPower() => criticalMode switch
    {
        CriticalMode.AllwaysInvalidDeffence => (int)PenetrationPower.Val,
        CriticalMode.Allways => Chance.Sure,
        CriticalMode.Zero => 0,
        CriticalMode.Add => Math.Clamp(base.GetCriticalPower() + criticalValue, 0, Chance.Sure),
        CriticalMode.Value => Math.Clamp(criticalValue, 0, Chance.Sure),
        _ => base.GetCriticalPower(),
    };
}
