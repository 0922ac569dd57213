namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Explains why a planet or one of its stages can't be entered yet, and shows the helpers' bonus.</summary>
public class QorFrontierStageCloseNotifyPopup : MapNotice
{
    const int LockedTitle = 2002401;

    public Label titleLabel, popupTextLabel;

    /// <summary>Shows the text as soon as the map is free.</summary>
    internal void Tell(string text)
    {
        Queue(text, LockedTitle);
        Phases.CheckEffectCount();
    }

    /// <summary>Shows the text among the announcements after a battle.</summary>
    internal void Queue(string text, int title)
    {
        Write(text, Tables.GetText(title));
        // Before stages and ranks that open: their window would lie below.
        sManager.SetTaskTop(STAGE_PHASE.FRONTIER_CLOSE_STAGE_NOTIFY);
    }

    internal void Show(string text, string title)
    {
        Write(text, title);
        Show();
    }

    void Write(string text, string title) => (titleLabel.Text, popupTextLabel.Text) = (title, text);
}
