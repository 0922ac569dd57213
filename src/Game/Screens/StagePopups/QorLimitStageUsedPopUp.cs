namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells how long the last limited stage was played, and how long a break follows.</summary>
public class QorLimitStageUsedPopUp : MapNotice
{
    const int PlayedText = 2002109, BreakText = 2002111;

    public PositionTween tPosition;
    public Label Label03, Label05;

    public void EnabledLimitStageUsedPopUp() => SetShown(true);

    public void DisabledLimitStageUsedPopUp() => SetShown(false);

    public void UpdateLimitStageUsedPopUp()
    {
        Label03.Text = User.GetLimitStageUsedTime() + Tables.GetText(PlayedText);
        Label05.Text = User.GetLimitSTagePenaltyTime() + Tables.GetText(BreakText);
        tPosition.Play();
    }
}
