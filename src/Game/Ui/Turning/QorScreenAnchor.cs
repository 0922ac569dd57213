namespace Vantoria.Game.Ui.Turning;

/// <summary>Notes to which part of the screen an object belongs. For template authors; no template uses it yet.</summary>
public class QorScreenAnchor : Component
{
    public Mode anchorMode;
    public Transform? myTransform;

    /// <summary>Parts of the screen.</summary>
    public enum Mode
    {
        Center = 0,
        Top = 1,
        Bottom = 2,
    }
}
