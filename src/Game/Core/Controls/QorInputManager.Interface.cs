namespace Vantoria.Game.Core.Controls;

public partial class QorInputManager
{
    /// <summary>True when a control of the interface covers this position.</summary>
    public bool checkGUI(Vector2 position)
    {
        foreach (var camera in guiCameras)
        {
            if (camera != null && Sees(camera, position, camera.Far))
                return true;
        }
        return false;
    }

    /// <summary>Whether a control of the interface lies there in the view of this camera, however far away.</summary>
    public bool raycastGUI(Camera? camera, Vector2 position) => camera != null && Sees(camera, position, float.PositiveInfinity);

    public void addGuiCamera(Camera camera)
    {
        if (guiCameras.Contains(camera))
            return;
        var free = guiCameras.FindIndex(other => other == null);
        if (free >= 0)
            guiCameras[free] = camera;
        else
            guiCameras.Add(camera);
    }

    public void removeGuiCamera(Camera camera)
    {
        if (guiCameras.IndexOf(camera) is >= 0 and var place)
            guiCameras[place] = null;
    }

    bool Sees(Camera camera, Vector2 position, float far) =>
        guiHitLayer != 0 && camera.Running && PhysicsWorld.RayCast(camera.ScreenRay(position), out _, far, guiHitLayer);
}
