namespace Vantoria.Game.Screens.Casino;

/// <summary>A window over a room of the medal house.</summary>
public abstract class HouseWindow : SlidingDialog
{
    /// <summary>Also a tap beside the window.</summary>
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
