namespace Vantoria.Game.Core;

/// <summary>A place on the screen for each way of holding the device.</summary>
public class QorScreenPosition
{
    /// <summary>Position in landscape (h) and in portrait (v).</summary>
    public Vector3 h, v;
}
