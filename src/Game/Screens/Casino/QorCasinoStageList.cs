namespace Vantoria.Game.Screens.Casino;

/// <summary>Asks who leaves a room of the medal house where he wants to go.</summary>
public class QorCasinoStageList : SlidingDialog
{
    public void SetUpStageList()
    {
        if (!showDlg)
            Open();
    }

    /// <summary>Also a tap beside the window: the player stays.</summary>
    public void TapBackButton()
    {
        if (CanTap)
            Close();
    }

    /// <summary>The back key. False when the window is closed.</summary>
    internal bool GoBack()
    {
        if (!isShowMove)
            return false;
        TapBackButton();
        return true;
    }
}
