namespace Vantoria.Game.Ui.Frame;

/// <summary>A window over a room, with one way out for its button, a tap beside it and the back key.</summary>
public abstract class RoomWindow : SlidingDialog
{
    /// <summary>Handles the back button and taps beside the window.</summary>
    public virtual void TapBackButton()
    {
        if (CanTap)
            Close();
    }

    /// <summary>The back key. False when the window is closed.</summary>
    internal virtual bool GoBack()
    {
        if (!isShowMove)
            return false;
        TapBackButton();
        return true;
    }
}
