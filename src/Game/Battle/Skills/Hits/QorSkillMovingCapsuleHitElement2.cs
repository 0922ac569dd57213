namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Sweeps a capsule that stands upright however the element is turned.</summary>
public class QorSkillMovingCapsuleHitElement2 : SweepingElement
{
    /// <summary>Coins and items are taken in a ball of <see cref="SweepingElement.hitRadius"/> instead.</summary>
    public bool useItemSphere;

    public float hitCapsuleRadius = 3;

    /// <summary>Distance between the centres of the caps; independent of the scale.</summary>
    public float hitHeightRate = 6;

    float Radius => GetRadiusScale() * hitCapsuleRadius;

    protected override void FindUnits(Vector3 pos, Vector3 way, int mask) => FindAlong(pos, hitHeightRate / 2, way, Radius, mask);

    protected override void TakeItems(Vector3 pos)
    {
        if (!itemHit || QorBattleManager.Instance.Alive() is not { } battle || parentBattleController.Alive() is not { } owner)
            return;
        var half = new Vector3(0, hitHeightRate / 2, 0);
        if (useItemSphere)
            battle.GeneralItemHit(pos, oldPos, GetRadiusScale() * hitRadius, owner);
        else
            battle.GeneralItemCapsuleHit(pos, oldPos, pos - half, pos + half, oldPos - half, oldPos + half, Radius, owner);
    }
}
