using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Greets the player on the first visit to the casino, and opens its stages.</summary>
public class QorMedalGetPopUp : MapNotice
{
    public Label Title, Text;

    public override void GoBack(TapBackButtonType type) => Close(() =>
    {
        sManager.DrawMedalGetPopUp = false;
        sManager.ListStageType = STAGE_TYPE.CASINO;
        Phases.ChangeStagePhase(STAGE_PHASE.STAGE_SELECT_LIST, STAGE_PHASE.NONE);
    });
}
