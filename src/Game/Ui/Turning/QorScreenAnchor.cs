namespace Vantoria.Game.Ui.Turning;

/// <summary>Notes to which part of the screen an object belongs. For template authors; no template uses it yet.</summary>
public partial class QorScreenAnchor : Component
{
    public Transform? myTransform;

    /// <summary>Parts of the screen.</summary>
    public enum Mode
    {
        Center = 0,
        Top = 1,
        Bottom = 2,
    }
}
