using System.Collections;
using OPEN_STAGE_TYPE = Vantoria.Game.Data.Running.QorDynamicStatusManager.OPEN_STAGE_TYPE;

namespace Vantoria.Game.Screens.Older.Map;

// Effects on the isles after a battle: newly opened stages, and the reactions of the party.
public partial class QorStageSelect
{
    /// <summary>Seconds for which the ranks are shown.</summary>
    const float LookTime = 1;

    void startFirstOpenStage()
    {
        User.SetFirstPlayEffect();
        (Run.OpenStageID, Run.OpenStageType) = (QorUserData.FirstStage, OPEN_STAGE_TYPE.AREA);
        changeStageSelectState(PHASE.OPEN_STAGE);
    }

    /// <summary>Shows the rank, stage or area that the last battle opened, and then the following effects.</summary>
    public void startOpenStage()
    {
        if (ResultEffect)
            startResultEffect();
        UIScr.UpdateMenuButtonState(false);
        UIScr.UpdateDragStageState(false);
        var type = Run.OpenStageType;
        if (type is OPEN_STAGE_TYPE.STAGE or OPEN_STAGE_TYPE.AREA && IconOf(Run.OpenStageID) is { } icon)
        {
            if (type == OPEN_STAGE_TYPE.AREA)
                icon.StartOpenAreaEffect();
            else
                icon.StartOpenEffect();
            if (roads.TryGetValue(Run.OpenStageID, out var road))
                StartRoutine(Sew(road));
            return;
        }
        Run.OpenStageType = OPEN_STAGE_TYPE.NONE;
        SelectStageID = Run.SelectStageID;
        ChosenStage.Take(SelectStageID);
        Show(SelectStageID);
        UpdateLevelBase();
        if (type == OPEN_STAGE_TYPE.RANK6)
            StartRoutine(EfffectMoveLevelBasePosition());
        else
            CallLater(nameof(CheckNextStageEffect), LookTime);
    }

    /// <summary>Called by a stage that has finished opening: the party walks to it.</summary>
    public void FinIconOpenEffect()
    {
        var opened = Run.OpenStageID;
        (Run.OpenStageType, Run.OpenStageID) = (OPEN_STAGE_TYPE.NONE, 0);
        SetSelectStageInfo(opened);
        CheckNextStageEffect();
    }

    /// <summary>The technical ranks come before the player's eyes.</summary>
    public IEnumerator EfffectMoveLevelBasePosition()
    {
        yield return Wait.Seconds(LookTime / 2);
        Mover.EfffectMoveLevelBasePosition();
        yield return Wait.Seconds(2 * LookTime);
        CheckNextStageEffect();
    }

    /// <summary>The party cheers for the last battle, or mourns it, until the map is touched.</summary>
    public void startResultEffect()
    {
        ResultEffect = false;
        Party.Cheer(ResultState);
    }

    public void PlayerEndSkill() => Party.PlayerEndSkill();
}
