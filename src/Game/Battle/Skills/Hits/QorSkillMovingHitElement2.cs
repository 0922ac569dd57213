namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Sweeps a ball.</summary>
public class QorSkillMovingHitElement2 : SweepingElement
{
    /// <summary>A target nearer than this is below its owner, or above.</summary>
    const float Beside = 0.5f;

    /// <summary>Upward or downward part of its way from which on its owner has aimed, and it needs no help.</summary>
    const float Steep = 0.2f;

    /// <summary>
    /// On its way to the owner's target it comes to that one's height, and goes on there: who is in the air would only strike what flies, too.
    /// </summary>
    public bool findsHeight;

    /// <summary>Where it set out, and the target.</summary>
    (Vector3 Start, Vector3 Goal)? way;

    protected float Radius => GetRadiusScale() * hitRadius;

    public override void SetupElement()
    {
        base.SetupElement();
        way = null;
    }

    protected override void BeforeSweep()
    {
        base.BeforeSweep();
        if (!findsHeight || MathF.Abs(Transform.Forward.Y) > Steep || (way == null && parentBattleController.Alive() is not { isTargetPos: true }))
            return;
        var place = Transform.Position;
        var (start, goal) = way ??= (place, parentBattleController!.GetEnemyTargetPoint());
        var share = MathF.Abs(place.Z - start.Z) / MathF.Max(MathF.Abs(goal.Z - start.Z), Beside);
        Transform.Position = place with { Y = Maths.Lerp(start, goal, Math.Min(share, 1)).Y };
    }

    protected override void FindUnits(Vector3 pos, Vector3 way, int mask) => FindAlong(pos, way, Radius, mask);

    protected override void TakeItems(Vector3 pos)
    {
        if (itemHit && parentBattleController.Alive() is { } owner)
            QorBattleManager.Instance.Alive()?.GeneralItemHit(pos, oldPos, Radius, owner);
    }
}
