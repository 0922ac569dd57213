namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>A beam that may come out of the plane of the battle: it goes where its picture points.</summary>
public class QorSkillToaruHitLaserElement2 : LaserElement
{
    public bool enableHitLayerStageCoin = true;

    protected override float LongestRay => float.PositiveInfinity;

    protected override (Vector3 Origin, Vector3 Direction) Beam =>
        dynamicEffect.Alive()?.Transform is { } seen ? (seen.Position, seen.Forward) : (Transform.Position, Transform.Forward);

    protected override bool Strikes(int layer, int ownerLayer) => layer == (int)Layer.Enemy;

    protected override bool Takes(int ownerLayer) => enableHitLayerStageCoin;

    protected override int CountRays(Vector3 before, Vector3 now) => (int)MathF.Ceiling(rayKeyCount);
}
