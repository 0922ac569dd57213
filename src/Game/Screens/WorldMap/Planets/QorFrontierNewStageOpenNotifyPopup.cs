namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Names the stages of a planet that have opened together.</summary>
public class QorFrontierNewStageOpenNotifyPopup : MapNotice
{
    const int InviteText = 2002469;

    public Label popupTextLabel;

    /// <summary>Moves only when the list is longer than its window.</summary>
    public DraggablePanel draggablePanel;

    internal void ShowPopup(IEnumerable<int> stages)
    {
        var names = stages.Select(stage => Rules.StageName(stage));
        popupTextLabel.Text = $"{string.Join('\n', names)}\n\n{Tables.GetText(InviteText)}";
        Show();
        draggablePanel.ResetPosition();
    }
}
