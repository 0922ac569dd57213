namespace Vantoria.Game.Screens.Draws.Scene;

// The way back: first out of what is open, then out of the room.
public partial class QorSlotScene2
{
    /// <summary>Leaves, if nothing is being drawn.</summary>
    public void TapBackButton() => throw new NotImplementedException();

    /// <summary>The dark behind a window.</summary>
    public void TapMaskScreen() => throw new NotImplementedException();
}
