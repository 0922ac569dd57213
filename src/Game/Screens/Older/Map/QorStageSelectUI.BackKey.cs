/*
 * Turns one press or tap into one step back. Both entry points lead to GoBack, which drops the
 * input while the map is busy and otherwise acts on the first open window in its chain. With
 * nothing open, only the key asks whether to leave for the login scene.
 */
using MENU_STATE = Vantoria.Game.Screens.Older.Map.QorStageSelectVariable.MENU_STATE;
using PHASE = Vantoria.Game.Screens.Older.Map.QorStageSelectVariable.PHASE;

namespace Vantoria.Game.Screens.Older.Map;

// The device's back key, and a tap beside a window: both close the front window.
public partial class QorStageSelectUI
{
    const int BackToSlotsText = 20000079;

    public void TapMaskScreen() => GoBack(TapBackButtonType.MASK_AREA);

    public void inputBackButtonEvent() => GoBack(TapBackButtonType.NONE);

    /// <summary>
    /// The order of the chain is the order of the layers. With help open over a menu group, three
    /// presses are needed: help closes, SECOND becomes OPEN, OPEN becomes CLOSE. CloseStageInfo
    /// acts while it is tested, so it must stay behind help and menu.
    /// </summary>
    void GoBack(TapBackButtonType type)
    {
        var map = StageSelect;
        if (QorPopUpManager.Instance.CheckDrawPopUp() || map.StagePhase == PHASE.ADD_SCENE || map.SceneMove || map.isSceneInit || map.CheckWaitTap()
            || map.HasWindowOverPlan || map.WaitPosrChangeCurrentDeck)
            return;
        map.SetWaitTapBackKey();
        QorSoundManager2.Instance.PlayAssetSe(ButtonSounds.No, 1, 1);
        if (map.WebViewerScr.Alive() is { } page)
            page.CloseDestroy();
        else if (map.HelpState == MENU_STATE.OPEN)
            HelpOpenClose();
        else if (map.MenuState != MENU_STATE.CLOSE)
            MenuOpenClose();
        else if (map.CloseStageInfo())
            return;
        else if (map.LevelState != MENU_STATE.CLOSE)
            map.TapCloseLevelBase();
        else if (map.Notice is { } card)
            card.GoBack(type);
        else if (map.StagePhase == PHASE.NEED_COIN)
            map.closeNeedCoinPopUp();
        else if (map.StagePhase is PHASE.SELECT_BACKER or PHASE.PARTY_INFO or PHASE.STAGE_SELECT_LIST or PHASE.EVENT_STAGE_LIST)
            map.TapBattlePlanBackButton();
        // The mask of a window that has just closed still takes touches.
        else if (map.StagePhase == PHASE.SELECT_STAGE && type == TapBackButtonType.NONE)
            CheckBackSlotCheck();
    }

    /// <summary>
    /// While this question is up, CheckDrawPopUp makes GoBack return early, so a second press can't
    /// stack another.
    /// </summary>
    void CheckBackSlotCheck() => QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, type =>
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (type == CallBackType.YES)
            StageSelect.StartRoutine(StageSelect.ChangeLoginScene());
    }, BackToSlotsText, null);
}
