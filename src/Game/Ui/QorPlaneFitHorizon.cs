namespace Vantoria.Game.Ui;

/// <summary>A background plane that fills the camera's width. For template authors; no template uses it yet.</summary>
public class QorPlaneFitHorizon : Component
{
    /// <summary>Half the side of the plane.</summary>
    const float HalfPlane = 5;

    public Camera? targetCamera;

    protected override void CreationStep()
    {
        if (targetCamera != null)
            Transform.LocalScale = new(targetCamera.Aspect * targetCamera.Size / HalfPlane);
    }
}
