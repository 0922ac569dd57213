namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>A camera that draws nothing: planets use its matrices for drawing and for their touch areas.</summary>
public class QorPerspectiveRenderingData : Component
{
    /// <summary>
    /// Planets share the depth of the screen's flat camera. With a near plane this far away they lie behind all widgets and still in front of
    /// the sky, which stands at the end of that camera's sight.
    /// </summary>
    const float Near = 30;

    public Vector3 perspectiveCamPos = new(0, .15f, .01f);

    /// <summary>Degrees.</summary>
    public Vector3 perspectiveCamRot = new(11, 0, 0);

    public float fieldOfView = 55;

    public Camera? PerspectiveCam { get; private set; }

    public void InitializePerspectiveCam()
    {
        if (PerspectiveCam != null)
            return;
        var eye = new SceneObject("PerspectiveCamera");
        (eye.Transform.Position, eye.Transform.Euler) = (perspectiveCamPos, perspectiveCamRot);
        PerspectiveCam = eye.Add<Camera>();
        (PerspectiveCam.FieldOfView, PerspectiveCam.Near, PerspectiveCam.Clear, PerspectiveCam.Mask) = (fieldOfView, Near, ClearMode.Depth, 0);
    }

    void DestroyData()
    {
        if (PerspectiveCam != null)
            Destroy(PerspectiveCam.Object);
        PerspectiveCam = null;
    }

    protected override void DisableStep() => DestroyData();

    protected override void DestructionStep() => DestroyData();
}
