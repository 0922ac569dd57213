namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Strikes only units of the kinds that its content names.</summary>
public abstract class ChoosyStrikingElement : StrikingElement
{
    /// <summary>Target filter that replaces the skill's own when in use.</summary>
    public QorSkillLayerTarget hitCustomTarget = new();

    /// <summary>Hits only units with one of these features; any unit when none is set.</summary>
    public UnitFeature hitTargetFeature;

    /// <summary>No unit with one of these.</summary>
    public UnitFeature ignoreHitTargetFeature;

    public override void SetupElement()
    {
        base.SetupElement();
        if (parentSkillManagerScr.Alive() is { } manager)
            hitCustomTarget.Init(manager.Object);
    }

    public virtual int GetMask() => hitCustomTarget.useData ? hitCustomTarget.GetHitLayer() : parentSkill!.hitLayerMask;

    protected override bool MayStrike(QorBattleController2 unit) =>
        hitCustomTarget.CheckHitBattleController(unit) && base.MayStrike(unit)
        && (hitTargetFeature == UnitFeature.None || unit.CheckFeature(hitTargetFeature))
        && (ignoreHitTargetFeature == UnitFeature.None || !unit.CheckFeature(ignoreHitTargetFeature));
}
