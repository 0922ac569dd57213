namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Leads back to a draw that was left before its redraw.</summary>
public class QorSlotRedrawRedumePopUp : MapNotice
{
    const int TitleText = 2015129, MessageText = 2015130;

    public Label TitleLabel, MessageLabel;

    /// <summary>The draw has to be ended.</summary>
    public override void GoBack(TapBackButtonType type) { }

    protected override bool Fill()
    {
        (TitleLabel.Text, MessageLabel.Text) = (Tables.GetText(TitleText), Tables.GetText(MessageText));
        return Run.isSlotRedrawResume;
    }

    public void TapOkButton() => Close(() =>
    {
        if (QorSceneManager.Instance.CanShow(SCENE.SLOT))
            Phases.LeaveQueueFor(SCENE.SLOT);
        else
            Phases.CheckNextStageEffect();
    });
}
