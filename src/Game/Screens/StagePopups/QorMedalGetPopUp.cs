using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Greets the player on the first visit to the casino, and opens its stages.</summary>
public class QorMedalGetPopUp : MapNotice
{
    public PositionTween tPosition;
    public Label Title, Text;

    public void EnabledAdminPopUp() => SetShown(true);

    public void DisabledAdminPopUp() => SetShown(false);

    public void TapOkButton()
    {
        if (sManager.DrawMedalGetPopUp)
            Close(tPosition, () =>
            {
                sManager.DrawMedalGetPopUp = false;
                sManager.ListStageType = STAGE_TYPE.CASINO;
                Phases.ChangeStagePhase(STAGE_PHASE.STAGE_SELECT_LIST, STAGE_PHASE.NONE);
            });
    }
}
