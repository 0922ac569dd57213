namespace Vantoria.Game.Battle.Cameras;

/// <summary>A background with a plane that fills the picture wherever the camera goes.</summary>
public abstract class PlaneBG : QorBattleCameraBG
{
    const string PlaneFade = "PlaneAlpha";

    public Renderer? planeRenderer;

    /// <summary>How much of the camera's zoom the plane follows, from the size at which it was made.</summary>
    public float scalingRatio = 1, scalingBaseCameraSize = 20;

    /// <summary>Camera position at which the plane begins to slide, and its shift for each unit that the camera travels.</summary>
    public float startPlaneX, slidePlaneXSize = 1;

    protected Vector3 nowScl = Vector3.One;
    protected float startZ;

    float nowPosX;

    protected override void CreationStep()
    {
        nowScl = Transform.LocalScale;
        nowPosX = Transform.Position.X;
        CameraBgPlane.SetAlpha(planeRenderer, 0);
    }

    protected void FollowCamera()
    {
        if (!FindCamera())
            return;
        CameraBgPlane.Zoom(Transform, targetCamera!, scalingRatio, scalingBaseCameraSize, ref nowScl);
        CameraBgPlane.Slide(Transform, startPlaneX, slidePlaneXSize, targetCameraTransform!.Position.Z - startZ, ref nowPosX);
    }

    /// <summary>Notes where the camera was at first.</summary>
    protected bool FindCamera()
    {
        if (targetCamera == null)
            return false;
        if (targetCameraTransform == null)
        {
            targetCameraTransform = targetCamera.Transform;
            startZ = targetCameraTransform.Position.Z;
        }
        return true;
    }

    protected void FadePlane(float alpha, float time, float delay, EaseType ease)
    {
        if (time >= 0.01f)
        {
            Fade(PlaneFade, getNowPlaneColor().A, alpha, time, delay, ease, nameof(updatePlaneAlpha));
            return;
        }
        Tween.Stop(Object, PlaneFade);
        UpdatePlaneAlpha(alpha);
    }

    protected virtual Color getNowPlaneColor() => CameraBgPlane.ColorOf(planeRenderer);

    protected virtual void UpdatePlaneAlpha(float alpha) => CameraBgPlane.SetAlpha(planeRenderer, alpha);

    void updatePlaneAlpha(float value) => UpdatePlaneAlpha(value);
}
