namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Sweeps a ball.</summary>
public class QorSkillMovingHitElement2 : SweepingElement
{
    protected float Radius => GetRadiusScale() * hitRadius;

    protected override void FindUnits(Vector3 pos, Vector3 way, int mask) => FindAlong(pos, way, Radius, mask);

    protected override void TakeItems(Vector3 pos)
    {
        if (itemHit && parentBattleController.Alive() is { } owner)
            QorBattleManager.Instance.Alive()?.GeneralItemHit(pos, oldPos, Radius, owner);
    }
}
