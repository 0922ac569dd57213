using System.Collections;

namespace Vantoria.Game.Data.Player;

// Forgetting a player: in memory, on the device, and on the server.
public partial class QorUserStatusManager
{
    /// <summary>One bit for each slot whose deletion has begun; it survives an interruption.</summary>
    const string RunningDeletions = "UserAllDeleteRunning";

    /// <summary>Clears the data in memory for the login screen; stored data stays.</summary>
    public void ClearAllData()
    {
        ForgetValuesReadOnDemand();
        ForgetFriends();
        ForgetProgress();
        ForgetPossessions();
        ClearMasterItemList();
    }

    /// <summary>Deletes the local data of the chosen slot. The server never reuses a deleted player's account: the slot gets a new login id.</summary>
    public void DeleteCharacterData()
    {
        DeleteCharacterDataForLogin();
        DeleteLoginID();
    }

    /// <summary>Deletes what a former player has left in the chosen slot, whose login id is still free.</summary>
    public void DeleteCharacterDataForLogin()
    {
        DeleteCharacterDataOfTakeOver();
        DeleteFirstPlayEffect();
        DeleteTutorialsBonusEffect();
        DeleteFriendCode();
        // The device reminds the one who played last; the next player would hear of pets and bells that he doesn't know.
        if (SelectSlot != QorOptionSettings.Instance.Alive()?.LastSlot)
            return;
        QorNotificationManager.CancelAllLocalNotification();
        // The next map makes those of the event stages anew.
        SetEventStageLocalNotificationHash("");
    }

    /// <summary>Deletes the earlier player's local data after another account was transferred into the slot.</summary>
    public void DeleteCharacterDataOfTakeOver()
    {
        DeleteFriendPassCode();
        SetSelectStageID(FirstStage);
        DeleteFaceBookData();
        DeleteTwitterData();
        DeleteReadInfoID();
        DeleteDeleateInfoID();
        DeleteLastNewsID();
        DeletePreReviewed();
        DeleteNewQuestIDList();
        DeleteTechnicalBattleOoenNotice();
        DeleteUltimateBattleOoenNotice();
        DeleteTrnasJobEffect();
        DeleteFilterSortSettings();
        DeleteCasinoInfo();
        DeleteWorldMapHelp();
        DeleteCheckNewAchievementList();
        DeleateTreasureChallengeData();
        DeleateSelectStageIDRank();
        // Stored under the friend code, which therefore goes last.
        DeleateSelectBattleTutorialData();
        DeleateVariousLocalSaveData();
        DeleetSSSBonusStageCheckTime();
        QorOptionSettings.Instance.Alive()?.SetTargetItemAndMixedRecipeId(0, 0, SelectSlot);
        DeleteCharaHelpNewFlags();
        DeleteEnjoySlotSkipSetting();
        DeleteSlotSkipSetting();
        DeleteDispSlotResultSetting();
        DeleteUpgradePerformSkipSetting();
        DeleteExclID();
    }

    /// <summary>Deletes every player of this device, also on the server. Ends early, with its mark kept, when the server refuses for good.</summary>
    public IEnumerator DeleteAllCharacterData()
    {
        var (running, server) = (0, QorNetWorkVariable.Instance);
        for (var slot = 0; slot < SLOTS; slot++)
        {
            if (!IsAnableUserData(slot))
                continue;
            MarkDeletions(running |= 1 << slot);
            SelectSlot = slot;
            ClearFriendCode();

            ErrorCode? answer = null;
            server.Login(code => answer = code, slot);
            while (answer == null)
                yield return null;
            if (answer == ErrorCode.s_OK)
            {
                answer = null;
                server.DataDeleteForTitle(code => answer = code);
                while (answer == null)
                    yield return null;
            }
            if (answer != ErrorCode.s_OK)
                yield break;
            DeleteCharacterData();
        }
        MarkDeletions(0);
    }

    /// <summary>Whether the last deletion of all players was interrupted.</summary>
    public bool CheckResumeDeleteAllCharacterData() => Crypt.GetInt(RunningDeletions) > 0;

    /// <summary>Tells which players an interrupted deletion has deleted.</summary>
    public void CreateDialogFaildDeleteAllCharacterData()
    {
        const int AllDeleted = 20000153, SomeLeft = 20000160, Slot = 20000161, And = 20000162, AreDeleted = 20000163, Title = 200001530;

        var running = Crypt.GetInt(RunningDeletions);
        MarkDeletions(0);
        var popUps = QorPopUpManager.Instance;
        var empty = Enumerable.Range(0, SLOTS).Where(slot => !IsAnableUserData(slot)).ToList();
        if (empty.Count == SLOTS)
        {
            popUps.CreateDialog(DialogType.OK_AREA_OUTSIDE_TAP, _ => popUps.RemoveDialog(), AllDeleted, null);
            return;
        }

        popUps.CreateDialog(DialogType.OK_AREA_OUTSIDE_TAP, _ => popUps.RemoveDialog(), SomeLeft, Title, null, out var dialog);
        var deleted = string.Join(Tables.GetText(And),
            empty.Where(slot => (running >> slot & 1) != 0).Select(slot => Tables.GetText(Slot) + (slot + 1)));
        if (deleted != "" && dialog.Alive()?.Transform.FindBelow("Text")?.Object.Get<Label>() is { } label)
        {
            label.Text = deleted + Tables.GetText(AreDeleted);
            Rules.AdjustmentTextFontSize(label, label.Transform.LocalScale.X, label.LineWidth, 15);
        }
    }

    static void MarkDeletions(int running)
    {
        Crypt.SetInt(RunningDeletions, running);
        Crypt.Flash();
    }
}
