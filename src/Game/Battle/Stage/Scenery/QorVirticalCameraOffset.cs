namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Draws from further back while the screen is upright. Only the picture shows it: all other code sees the camera's own place.</summary>
public class QorVirticalCameraOffset : Component, ICameraSteps
{
    public float virticalOffsetZ = 10;

    bool isVirtical;
    Vector3 snapPosition;

    public void SetVirtical(bool virtical) => isVirtical = virtical;

    protected override void CreationStep()
    {
        if (Object.Get<Camera>() == null)
            Enabled = false;
    }

    public void BeforeCull(Camera c)
    {
        snapPosition = Transform.Position;
        if (isVirtical)
            Transform.Position -= Transform.Forward * virticalOffsetZ;
    }

    // Also reverts a camera shake, which comes after culling.
    public void AfterRender(Camera c) => Transform.Position = snapPosition;
}
