using SCENE = Vantoria.Game.Screens.QorSceneManager.SCENE;
using STAGE_PHASE = Vantoria.Game.Screens.StageSelect.QorStageSelectController.STAGE_PHASE;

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
        if (!QorSceneManager.Instance.CanShow(SCENE.SLOT))
        {
            Phases.CheckNextStageEffect();
            return;
        }
        sManager.DropTopTask();
        sManager.PopUpPhase = STAGE_PHASE.NONE;
        Phases.StartRoutine(Phases.ChangeAddingScene(SCENE.SLOT));
    });
}
