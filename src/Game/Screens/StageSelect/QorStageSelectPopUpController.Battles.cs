/*
 * Shows the notices of newly opened battles one after another, and the windows about mastered
 * items and stage connection that can come before a battle. Each window has a start method that
 * fills it and a close method that hides it and goes on in a callback. What follows depends on
 * isTask: a queued effect hands over to the next one through CheckNextStageEffect, while a window
 * on the way into a battle leads to sBattle. If a notification window is missing, its leave step
 * runs directly, so the queue or the battle still goes on.
 */
namespace Vantoria.Game.Screens.StageSelect;

// Announcements of newly opened battles, and windows on the way into a battle.
public partial class QorStageSelectPopUpController
{
    public void startOpenRank6() => OpenRankNotice(sManager.TechnicalBattleOoenNoticeList, isTechnical: true);

    public void startOpenRank11() => OpenRankNotice(sManager.UltimateBattleOoenNoticeList, isTechnical: false);

    /// <summary>
    /// The list is the queue of notices: its first entry is shown, and CloseRankNotice removes it.
    /// An empty list passes straight on to the next effect.
    /// </summary>
    void OpenRankNotice(List<int> opened, bool isTechnical)
    {
        if (opened.Count == 0)
        {
            Phases.CheckNextStageEffect();
            return;
        }
        Open(sManager.OpenRank6NoticePopUp, popUp =>
        {
            popUp.EnabledOpenRank6NoticePopUp();
            popUp.SetText(opened[0], isTechnical);
            sManager.sMenuController.SetWaitTapBackKey();
        });
    }

    public void startCloseRank6() => CloseRankNotice(sManager.TechnicalBattleOoenNoticeList, User.SetTechnicalBattleOoenNotice, startOpenRank6);

    public void startCloseRank11() => CloseRankNotice(sManager.UltimateBattleOoenNoticeList, User.SetUltimateBattleOoenNotice, startOpenRank11);

    /// <summary>Closes a notice and opens the next one; the list of all notices closes as a whole.</summary>
    void CloseRankNotice(List<int> opened, Action<int> mark, Action openNext)
    {
        // A tap while the notice is turning is ignored, so that nothing is marked or removed
        // halfway through.
        if (sManager.OpenRank6NoticePopUp.Alive() is not { } popUp || popUp.IsTurning)
            return;
        // With three battles opened, a single notice marks the first and leaves two to show; the
        // list of all marks three and leaves none.
        var told = popUp.IsSkipList() ? opened.Count : 1;
        foreach (var id in opened.Take(told))
            mark(id);
        // Only a close that covers one notice slides; several at once are hidden without a slide.
        Close(told == 1 ? popUp.tPosition : null, popUp.DisabledOpenRank6NoticePopUp, () =>
        {
            // The entries go only after the window has closed. The minimum keeps RemoveRange
            // within the list should it have become shorter in the meantime.
            opened.RemoveRange(0, Math.Min(told, opened.Count));
            if (opened.Count == 0)
                Phases.CheckNextStageEffect();
            else
                openNext();
        });
    }

    /// <param name="isTask">A queued effect; else the player is on the way into a battle, and the caller goes on if nothing opens.</param>
    /// <param name="index">The party; -1 for the current one.</param>
    public void startItemMasterNotice(bool isTask, int index)
    {
        bool weapon, accse, dress, princess;
        if (index == -1)
            Rules.CheckCurrnetEquipItemMaster(out weapon, out accse, out dress, out princess);
        else
            Rules.CheckCurrnetEquipItemMaster(out weapon, out accse, out dress, out princess, index);
        // The end of learning counts only for a queued effect, since && binds before ||. On the
        // way into a battle one of the four kinds of item must be mastered.
        var isMastered = weapon || accse || dress || princess || isTask && Learning.IsOverNow;
        if (isMastered && sManager.ItemMasterNotificationPopUp.Alive() is { } popUp)
        {
            QorMaskManager.Instance.OpenMask(QorMaskManager.MaskType.ItemMasterNoticeMask);
            popUp.EnabledItemMasterNotificationPopUp();
            // SelectDeck counts from 1 and the window from 0: deck 3 is passed on as 2, while an
            // index given by the caller goes through unchanged.
            popUp.SetUpItemMasterNotificationPopUp(weapon, accse, dress, princess, isTask, index == -1 ? Run.SelectDeck - 1 : index);
        }
        else if (isTask || isMastered)
            LeaveItemMaster(isTask, gotoBattle: true);
    }

    public void CloseItemMasterNotice(bool isTask, bool gotoBattle)
    {
        if (sManager.ItemMasterNotificationPopUp.Alive() is not { } popUp)
            return;
        QorMaskManager.Instance.CloseMask(QorMaskManager.MaskType.ItemMasterNoticeMask);
        Close(popUp.tPosition, popUp.DisabledItemMasterNotificationPopUp, () => LeaveItemMaster(isTask, gotoBattle));
    }

    void LeaveItemMaster(bool isTask, bool gotoBattle)
    {
        // Taken back first, on each way out, even if the player decides against the battle and
        // nothing else follows.
        sManager.DrawItemMasterNotice = false;
        if (isTask)
            Phases.CheckNextStageEffect();
        else if (gotoBattle && Run.SelectBattleType == BattleType.ClearOneTimeConnection)
            StartStageConnectNotice(false);
        else if (gotoBattle)
            sManager.sBattle.CloseItemMasterNoticegotoBattle();
    }

    /// <summary>
    /// Also the second window on the way into a ClearOneTimeConnection battle, opened when the one
    /// for mastered items is left.
    /// </summary>
    public void StartStageConnectNotice(bool isTask)
    {
        if (sManager.StageConnectNotificationPopUp.Alive() is { } popUp)
        {
            popUp.EnabledStageConnectNotificationPopUp();
            popUp.SetUpStageConnectNotificationPopUp(isTask);
        }
        else
            LeaveStageConnect(isTask, gotoBattle: true);
    }

    public void CloseStageConnectNotice(bool isTask, bool gotoBattle)
    {
        if (sManager.StageConnectNotificationPopUp.Alive() is not { } popUp)
            return;
        QorMaskManager.Instance.CloseMask(QorMaskManager.MaskType.ItemMasterNoticeMask);
        Close(popUp.tPosition, popUp.DisabledStageConnectNotificationPopUp, () => LeaveStageConnect(isTask, gotoBattle));
    }

    /// <summary>
    /// The last window before the battle, so this leads straight to sBattle, with no further notice
    /// in between.
    /// </summary>
    void LeaveStageConnect(bool isTask, bool gotoBattle)
    {
        sManager.DrawItemMasterNotice = false;
        if (isTask)
            Phases.CheckNextStageEffect();
        else if (gotoBattle)
            sManager.sBattle.CloseItemMasterNoticegotoBattle();
    }
}
