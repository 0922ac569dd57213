namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Grows or shrinks, and becomes stronger or weaker, on its way.</summary>
public class QorSkillMovingHitElement3 : QorSkillMovingHitElement2
{
    public float addHitRadiusPerSecond;

    /// <summary>Radius at which growing or shrinking ends.</summary>
    public float limitHitRadius;

    /// <summary>Items, but no coins; for elements that don't take both.</summary>
    public bool otherItemHit;

    /// <summary>Hits only units with one of these features; any unit when none is set.</summary>
    public UnitFeature hitTargetFeature;

    /// <summary>No unit with one of these.</summary>
    public UnitFeature ignoreHitTargetFeature;

    /// <summary>Change of the attack rate in a second.</summary>
    public float atkPowerRateChangeVelocity;

    public float AtkPowerRateChangeVelocity
    {
        get => atkPowerRateChangeVelocity;
        set => atkPowerRateChangeVelocity = value;
    }

    protected override void BeforeSweep()
    {
        base.BeforeSweep();
        hitRadius += addHitRadiusPerSecond * Time.Frame;
        if ((addHitRadiusPerSecond > 0 && hitRadius > limitHitRadius) || (addHitRadiusPerSecond < 0 && hitRadius < limitHitRadius))
            hitRadius = limitHitRadius;
        // Spent strength never comes back.
        if (atkPowerRate > 0)
            atkPowerRate += atkPowerRateChangeVelocity * Time.Frame;
        atkPowerRate = Math.Max(atkPowerRate, 0);
    }

    protected override bool MayStrike(QorBattleController2 unit) => base.MayStrike(unit)
        && (hitTargetFeature == UnitFeature.None || unit.CheckFeature(hitTargetFeature))
        && (ignoreHitTargetFeature == UnitFeature.None || !unit.CheckFeature(ignoreHitTargetFeature));

    protected override void TakeItems(Vector3 pos)
    {
        base.TakeItems(pos);
        if (otherItemHit && !itemHit && parentBattleController.Alive() is { } owner)
            QorBattleManager.Instance.Alive()?.GeneralOtherItemHit(pos, oldPos, Radius, owner);
    }
}
