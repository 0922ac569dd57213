namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>Keeps parts of a shot upright while the shot itself tips over.</summary>
public class QorBulletRotationPerservation : Component
{
    public Transform? ParentTransform;
    public List<Transform> ChildTransform = [];

    /// <summary>Degrees; the last tilt that was answered.</summary>
    float StartX;

    protected override void LateStep()
    {
        if (ParentTransform.Alive() is not { } parent)
            return;
        var turned = Maths.EulerOf(parent.LocalRotation);
        var (x, y, z) = (turned.X, turned.Y, turned.Z);
        if (x == StartX)
            return;
        StartX = x;
        var back = Maths.Euler(360 - x, y == 0 || z == 0 ? 0 : 360 - y, z == 0 ? 0 : 360 - z);
        foreach (var child in ChildTransform)
            child.Alive()?.LocalRotation = back;
    }
}
