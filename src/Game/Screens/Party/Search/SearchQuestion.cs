namespace Vantoria.Game.Screens.Party.Search;

/// <summary>Asks before something that can't be taken back.</summary>
public class SearchQuestion : SlidingDialog
{
    Action? yes;

    internal void Ask(Action whenAgreed)
    {
        if (Open())
            yes = whenAgreed;
    }

    public void TapYesButton()
    {
        if (Leave())
            yes?.Invoke();
    }

    /// <summary>Also called by the back key, and by a tap beside the window.</summary>
    public void TapNoButton() => Leave();

    bool Leave()
    {
        if (!CanTap)
            return false;
        RestButtons();
        Close();
        return true;
    }
}
