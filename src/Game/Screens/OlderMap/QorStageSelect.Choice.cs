/*
 * Declares the calls that lead from the resting map to a stage and a rank, and works out the
 * number of the first rank on the page in view. FirstRank is worked out anew at each read from the
 * move controller's BattleType: on the SURVIVAL page it is QorRankListController.TecnicalStart +
 * 1, otherwise 1. Nothing is kept, so a change of BattleType shows at the next read, and
 * StageIconBaseMoveController must be set before the first one. The tap, popup and list methods
 * throw NotImplementedException at once and leave the map's state as it was.
 */
namespace Vantoria.Game.Screens.OlderMap;

// From the resting map to a stage and one of its ranks.
public partial class QorStageSelect
{
    /// <summary>Of the page of ranks that is seen.</summary>
    internal int FirstRank => StageIconBaseMoveController.BattleType == QorStageIconBaseMoveController.BATTLE_TYPE.SURVIVAL ? QorRankListController.TecnicalStart + 1 : 1;

    public void startStageSelect() => throw new NotImplementedException();

    /// <summary>
    /// The type of the argument alone picks between this and the string overload; neither passes
    /// its call on to the other.
    /// </summary>
    public void TapStageButton(SceneObject button) => throw new NotImplementedException();

    public void TapStageButton(string ID) => throw new NotImplementedException();

    public void TapStageSelectBG() => throw new NotImplementedException();

    public void CloseLevelBaseForDrag() => throw new NotImplementedException();

    public void TapEventStageButton(SceneObject button) => throw new NotImplementedException();

    public void TapEventStageIDButton(string ID) => throw new NotImplementedException();

    public void SetSelectStageInfo(int sID) => throw new NotImplementedException();

    public void SetSelectEventStageInfo(int sID) => throw new NotImplementedException();

    /// <summary>
    /// Shares its name with QorStageSelectUI.UpdateLevelBase, which is reached through UIScr. The
    /// two are separate methods, and a call to this one does not run the other.
    /// </summary>
    public void UpdateLevelBase() => throw new NotImplementedException();

    public void WaitLevelBaseMove() => throw new NotImplementedException();

    public void TapStageStartButton(SceneObject button) => throw new NotImplementedException();

    public void TapStageStartButton(string ID) => throw new NotImplementedException();

    public void TapCloseLevelBase() => throw new NotImplementedException();

    public void UpdateNeedCoinPopUp(int coin, bool isSecond) => throw new NotImplementedException();

    public void startNeedCoin() => throw new NotImplementedException();

    public void gotoHelperListCoin() => throw new NotImplementedException();

    public void closeNeedCoinPopUp() => throw new NotImplementedException();

    public void UpdateNeedNPCPopUp(int npc) => throw new NotImplementedException();

    public void startNeedNPC() => throw new NotImplementedException();

    public void gotoHelperListNPC() => throw new NotImplementedException();

    public void closeNeedNPCPopUp() => throw new NotImplementedException();

    public void startLimitCheck() => throw new NotImplementedException();

    public void gotoNPC() => throw new NotImplementedException();

    public void TapLimitClose() => throw new NotImplementedException();

    public void startStageSelectList() => throw new NotImplementedException();

    public void startEventStageList() => throw new NotImplementedException();

    public void TapBattlePlanBackButton() => throw new NotImplementedException();
}
