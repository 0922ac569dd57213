namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Leads back to a draw that was left before its redraw.</summary>
public class QorSlotRedrawRedumePopUp : MapNotice
{
    const int TitleText = 2015129, MessageText = 2015130;

    public PositionTween tPosition;
    public Label TitleLabel, MessageLabel;

    public void ShowDialog()
    {
        SetShown(true);
        (TitleLabel.Text, MessageLabel.Text) = (Tables.GetText(TitleText), Tables.GetText(MessageText));
        tPosition.Play();
    }

    public void TapOkButton() => Close(tPosition, () =>
    {
        if (QorSceneManager.Instance.CanShow(SCENE.SLOT))
            Phases.LeaveQueueFor(SCENE.SLOT);
        else
            Phases.CheckNextStageEffect();
    });
}
