namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells how long the last limited stage was played, and how long a break follows.</summary>
public class QorLimitStageUsedPopUp : MapNotice
{
    const int PlayedText = 2002109, BreakText = 2002111;

    public Label Label03, Label05;

    protected override bool Fill()
    {
        Label03.Text = User.GetLimitStageUsedTime() + Tables.GetText(PlayedText);
        Label05.Text = User.GetLimitSTagePenaltyTime() + Tables.GetText(BreakText);
        // Told once.
        User.SetLimitStageTime(0, 0);
        return true;
    }
}
