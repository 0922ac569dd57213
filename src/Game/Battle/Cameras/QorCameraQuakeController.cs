namespace Vantoria.Game.Battle.Cameras;

/// <summary>Lets its camera shake. Only the picture shows it: the camera is back in its place when other code looks.</summary>
public class QorCameraQuakeController : Component, ICameraSteps
{
    Vector3 snapPosition;
    QorVirticalCameraOffset? offset;

    protected override void CreationStep()
    {
        if (Object.Get<Camera>() is null)
            Enabled = false;
        offset = Object.Get<QorVirticalCameraOffset>();
    }

    // Before all that is out of sight is left out: the shake may show some of it, as the upper sky.
    public void BeforeCull(Camera c)
    {
        if (offset == null)
            Shake();
    }

    public void BeforeRender(Camera c)
    {
        if (offset != null)
            Shake();
    }

    void Shake()
    {
        snapPosition = Transform.Position;
        if (QorCameraQuakeManager.Instance is { } manager)
            Transform.Position = snapPosition + manager.GetCameraQuake(snapPosition);
    }

    public void AfterRender(Camera c)
    {
        // That one puts the camera back to where it was before both moved it.
        if (offset == null)
            Transform.Position = snapPosition;
    }
}
