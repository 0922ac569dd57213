namespace Vantoria.Game.Core;

/// <summary>A place on the screen for each way of holding the device.</summary>
public class QorScreenPosition
{
    /// <summary>In landscape; in portrait.</summary>
    public Vector3 h, v;
}
