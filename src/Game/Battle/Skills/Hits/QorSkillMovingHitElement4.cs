/*
 * Widens the swept layers to take in the dead, then narrows the strike: a unit must pass the base
 * rules and each switch set here.
 */
namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Can spare its owner and summons, and can strike the dead or supporters alone.</summary>
public class QorSkillMovingHitElement4 : QorSkillMovingHitElement3
{
    public IgnoreOwnerType ownerHitType;
    public bool hitSummon = true;
    public bool hitDead;
    public bool hitDeadOnly;
    public bool hitSupporterOnly;

    /// <summary>Units that are ignored.</summary>
    public enum IgnoreOwnerType
    {
        None = 0,
        Owner = 1,
        TopOwner = 2,
    }

    public override int GetHitLayer() => base.GetHitLayer() | (hitDead ? Layers.Mask((int)Layer.Dead) : 0);

    protected override bool MayStrike(QorBattleController2 unit)
    {
        var spared = ownerHitType switch
        {
            IgnoreOwnerType.Owner => parentBattleController.Alive(),
            IgnoreOwnerType.TopOwner => GetTopOwnerBattleController(),
            _ => null,
        };
        // When no owner is found, spared is null and excludes nobody, since unit is never null
        // here. The Dead layer tells no side, so with hitDead the side is read from the unit's own
        // object; otherwise fallen friends could be struck too.
        return base.MayStrike(unit) && unit != spared
            && (!hitDead || IsOnStruckSide(unit.GetID(), GetHitLayer()))
            && (hitSummon || unit.myUnitType != UnitType.Summon)
            && (!hitDeadOnly || unit.nowMode == CharaMode.Dead)
            && (!hitSupporterOnly || unit.myUnitType == UnitType.Supporter);
    }
}
