using BattleResult = Vantoria.Game.Data.Running.QorDynamicStatusManager.BattleResult;
using OPEN_STAGE_TYPE = Vantoria.Game.Data.Running.QorDynamicStatusManager.OPEN_STAGE_TYPE;
using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect.Phases;

/// <summary>
/// Queues the announcements that the player gets before the map can be used. Most are left out during a tutorial.
/// </summary>
public partial class QorStageSelectDecision : Component
{
    /// <summary>Only draws that end within five hours are worth a notice.</summary>
    const int SoonEnding = 18000;

    /// <summary>Stored: the language in which the device's reminders are written.</summary>
    const string ReminderLanguage = nameof(ReminderLanguage);

    public QorStageSelectManager sManager;

    /// <summary>The last event stage opens its ranks again, so it stays recorded for a retry.</summary>
    bool isRetry;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    static QorQuestAchievementManager Achievements => QorQuestAchievementManager.Instance;

    static string Slot => User.SelectSlot.ToString();

    static bool HasWon => Run.SelectBattleResult == BattleResult.Win;

    bool IsTutorial => sManager.sTutorialManager.IsTutorial;

    TutorialsType2 Tutorial => sManager.sTutorialManager.TutorialsType;

    /// <param name="resume">The map was only updated, so announcements after a battle have already been shown.</param>
    public void CheckStageSelectEffect(bool resume)
    {
        // After a longer absence a window may still be open.
        if (!resume || !sManager.sController.GeteffectFlg() && !sManager.IsSameVisit)
            sManager.BeginVisit(HasBeatenBoss ? 2 : 1);
        if (Tutorial != TutorialsType2.ItemMixed)
            CheckDrawItemMasterNotice(false);
        if (Unseen.Find().Count > 0)
            sManager.SetTask(STAGE_PHASE.UNSEEN_THINGS);
        else if (!resume)
            // Nothing was lost. Whatever comes from now on is shown where it comes.
            Unseen.Forget();
        CheckLoginBonus();
        CheckRequestCount();
        CheckSubjugationResult();
        if (!resume)
            QueueClearedRewards();
        CheckFrontierSweetResult();
        if (User.GetTutorialsList(TutorialsType2.StartTutorial))
            QueueClearedAchievements(sManager.SetTask);
        CheckAddFriend();
        CheckCollabo();
        CheckFreeTicket();
        CheckRedTicket();
        CheckDrawLimitStageUsed();
        CheckOpenedBattles();
        CheckPremiumSlot();
        CheckOpenAreaStage();
        if (!resume)
            CheckDrawEventStageSelectList();
        CheckDrawEventStageRankList();
        if (!isRetry && !resume)
            DropRetry();
        CheckFinBattleEffect();

        CheckDrawTutorial();
        if (Tutorial == TutorialsType2.ItemMixed)
            CheckDrawItemMasterNotice(false);
        CheckItemMixedAppeal(true);
        CheckEnjoySlotPopUp();
        CheckHelpPages();
        CheckSearchEnd();
        CheckAdvertisementDisplay();
        CheckTreasureChallenge();
        CheckNewUserTreasureChallenge();
        CheckReview();
        // Openings by the battle are shown before a tutorial begins.
        CheckFrontierOpenStage();
        if (!IsTutorial)
        {
            // After a battle the map opens where the player can play on.
            if (!Run.GotoBattle)
            {
                CheckWebInfoShow();
                CheckInfoSceneMove();
            }
            if (CheckOpenSSSBonusStageCheckPopup())
                sManager.SetTask(STAGE_PHASE.SSS_BONUS_STAGE_CHECK_POPUP);
        }

        ForgetBattle(resume);
        ScheduleNotifications();
        if (Run.isSlotRedrawResume)
            sManager.SetTask(STAGE_PHASE.SLOT_REDRAW_REDUME);
    }

    /// <summary>A lesson is enough for one visit.</summary>
    void QueueUnlessTaught(STAGE_PHASE phase)
    {
        if (!IsTutorial)
            sManager.SetTask(phase);
    }

    /// <summary>Hunted beasts are bosses too, and so is the guard of the next isle.</summary>
    static bool HasBeatenBoss => HasWon && (Run.OpenStageType == OPEN_STAGE_TYPE.AREA || Run.Hunt.IsOn);

    internal void CheckLoginBonus()
    {
        if (Run.Calendar.IsDue)
            QueueUnlessTaught(STAGE_PHASE.LOGIN_BONUS);
    }

    void CheckRequestCount()
    {
        if (Run.FriendRequstCount != 0 && !IsTutorial && Options.IsShowFriendHelpBonusPopup())
            sManager.SetTask(STAGE_PHASE.REQUEST_COUNT);
    }

    void QueueClearedRewards()
    {
        if (Run.Untold.Rewards.Count > 0)
            sManager.SetTask(STAGE_PHASE.REWARD_CLEAR);
    }

    internal static void ForgetSubjugation()
    {
        foreach (var mark in (ReadOnlySpan<SlotMark>)[SlotMark.HuntedEnemy, SlotMark.HuntedLevel, SlotMark.HuntResult])
            mark.Delete();
    }

    /// <summary>The result of a battle that ended with the game is in the store.</summary>
    void CheckSubjugationResult()
    {
        if (SlotMark.HuntedEnemy.Value is > 0 and var enemy)
        {
            var (level, result) = (SlotMark.HuntedLevel.Value, SlotMark.HuntResult.Value);
            if (level < 1 || result < 1)
            {
                ForgetSubjugation();
                return;
            }
            (Run.Hunt, Run.SelectBattleResult) = (new(enemy, level), (BattleResult)result);
        }
        // Without a result the server has refused it, which the player knows.
        else if (!Run.Hunt.IsOn || !Run.GotoBattle || Run.SelectBattleResult == BattleResult.None)
            return;
        sManager.SubjugationResultPopUp.Alive()?.SetNeedInfo(
            Run.Hunt.Enemy, Run.Hunt.Level, SlotMark.HuntersLevel.Value, Run.SelectBattleResult);
        sManager.SetTask(STAGE_PHASE.SUBJUGATION_RESULT);
    }

    /// <summary>A battle on a planet has brought something that was not seen yet.</summary>
    internal static bool HasSweetResult => QorCryptPlayerPrefs.Instance.GetInt("frbtlresult" + Slot) == 1;

    void CheckFrontierSweetResult()
    {
        if (HasSweetResult)
            sManager.SetTask(STAGE_PHASE.FRONTIER_SWEET_RESULT);
    }

    /// <summary>Offers a friendship after a victory with another player's help.</summary>
    internal void CheckAddFriend()
    {
        if (Acquaintance.Waits)
            sManager.SetTask(STAGE_PHASE.FRIEND_REQUEST);
    }

    void CheckDrawLimitStageUsed()
    {
        if (User.LimitStageUsedTime != 0)
            sManager.SetTask(STAGE_PHASE.DRAW_LIMIT_USED);
    }

    void CheckOpenedBattles()
    {
        if (sManager.TechnicalBattleOoenNoticeList.Count > 0)
            sManager.SetTask(STAGE_PHASE.OPEN_RANK6);
        if (sManager.UltimateBattleOoenNoticeList.Count > 0)
            sManager.SetTask(STAGE_PHASE.OPEN_RANK11);
    }

    internal static IEnumerable<QorSlotInfo> EndingDraws =>
        Run.SlotData.SlotInfos?.Where(draw => draw.DisplayLimitTime == 1 && draw.LimitTime is not -1 and <= SoonEnding) ?? [];

    void CheckPremiumSlot()
    {
        if (IsTutorial)
            return;
        sManager.PremiumSlotLimitTime.Clear();
        if (!Run.DrawSlotLimit || !Options.IsShowSlotInfoPopup() || !QorStageSelectMenuController.CanOpen("Slot"))
            return;
        sManager.PremiumSlotLimitTime.AddRange(EndingDraws);
        if (sManager.PremiumSlotLimitTime.Count > 0)
            sManager.SetTask(STAGE_PHASE.PREMIUM_SLOT_LIMIT);
    }

    void CheckOpenAreaStage()
    {
        if (sManager.CheckTask(STAGE_PHASE.OPEN_STAGE)
            || Tutorial == TutorialsType2.FinFrontierTutorial && Run.OpenStageType == OPEN_STAGE_TYPE.LEVEL)
            return;
        if (!HasWon)
            (Run.OpenStageID, Run.OpenStageType) = (0, OPEN_STAGE_TYPE.NONE);
        else if (Run.OpenStageType != OPEN_STAGE_TYPE.NONE)
            sManager.SetTask(STAGE_PHASE.OPEN_STAGE);
    }

    /// <summary>A won event stage leads back to its list, unless a stage opens first.</summary>
    bool CanReopenEvent => !sManager.CheckTask(STAGE_PHASE.OPEN_STAGE) && Tutorial != TutorialsType2.FinFrontierTutorial && HasWon
        && sManager.AllEventStageIDList.Contains(Run.SelectStageID);

    /// <summary>Some event stages have a limited number of plays.</summary>
    static bool IsPlayedOut(JsonTable? stage) =>
        stage?.Int("event_type") == (int)EventStageType.ClearTwoTime && Rules.CheckClearTwoTimeStageClear(stage);

    void CheckDrawEventStageSelectList()
    {
        if (!CanReopenEvent)
            return;
        var stage = Run.SelectStageID;
        var island = sManager.GroupStageBaseIDList.GetValueOrDefault(stage, stage);
        if (Rules.CheckEldraIsLandStageByStageID(stage))
        {
            sManager.SelectStageID = sManager.RegisteredStageIDList.Contains(stage) ? island : stage;
            sManager.ListStageType = STAGE_TYPE.GROUPEXPANSION;
        }
        else
        {
            var data = Rules.GetEventStageData(stage);
            if (!IsPlayedOut(data) || !sManager.RegisteredStageIDList.Contains(stage))
                return;
            sManager.SelectStageID = island;
            sManager.ListStageType = Rules.CheckGroupStageType(data!.Int("group_type")) switch
            {
                GroupStageType.GroupRevision => STAGE_TYPE.GROUPREVISION,
                GroupStageType.GroupExpansion => STAGE_TYPE.GROUPEXPANSION,
                _ => STAGE_TYPE.GROUP,
            };
        }
        sManager.SetTask(STAGE_PHASE.OPEN_EVENT_STAGE_SELECT_LIST);
    }

    /// <summary>Some event stages are open for as long as the player has paid.</summary>
    static bool IsHourOver => Run.SelectBattleType == BattleType.CoinDungeon && (Run.PurchaseCoinDungeonData?.Int("time_limit") ?? 0) < 1;

    void CheckDrawEventStageRankList()
    {
        isRetry = false;
        if (!CanReopenEvent || Run.Hunt.IsOn
            || Run.SelectBattleType is BattleType.NormalBattle or BattleType.TreasureShip or BattleType.Guerrilla or BattleType.ExTreasureShip
                or BattleType.Casino or BattleType.FrontierStage or BattleType.FrontierOneTime
            || IsHourOver || Rules.CheckEldraIsLandStageByStageID(Run.SelectStageID) || IsPlayedOut(Rules.GetEventStageData(Run.SelectStageID)))
            return;
        isRetry = true;
        sManager.SetTask(STAGE_PHASE.OPEN_EVENT_STAGE_RANK);
    }

    void DropRetry()
    {
        // The isle has left while the player was there, or has closed.
        if (Run.retrySelectStageID > 0 && (IsHourOver || !sManager.AllEventStageIDList.Contains(Run.retrySelectStageID)))
            QorPopUpManager.Instance.Hint((int)ErrorCode.e_NoPlayableTimeSelectStageError);
        Run.SetRetryStage(0, 0);
    }

    /// <summary>The figures on the map cheer or mourn.</summary>
    void CheckFinBattleEffect()
    {
        sManager.ResultEffect = Run.GotoBattle && Run.SelectBattleResult != BattleResult.None;
        if (sManager.ResultEffect)
            sManager.BattleResultState = HasWon;
    }

    /// <summary>The next check in the same visit sees no battle.</summary>
    internal static void ForgetBattle(bool resume)
    {
        Run.oldSelectBattleResult = Run.SelectBattleResult;
        Run.SelectBattleResult = BattleResult.None;
        Run.GotoBattle = false;
        if (!resume)
            Run.Hunt = ChosenHunt.None;
    }

    internal void ScheduleNotifications()
    {
        // It came due during the battle, and the map is still to show it.
        Device.Notifications.KeepDue();
        var device = sManager.sMiscellaneous;
        var language = (int)Options.GetOptionLaungage();
        var speakAnother = Preferences.GetInt(ReminderLanguage, language) != language;
        Preferences.SetInt(ReminderLanguage, language);
        if (Run.Calendar.IsDue || speakAnother || Options.WantsMoreReminders)
        {
            device.CheckLoginBonusLocalNotification();
            device.SetAutoCamBackLocalNotification();
            QorEmployeeSearch.NoteEnd();
            Run.casinoInfo.RecoveryStamina();
            Run.casinoInfo.NoteFullStamina();
            Options.WantsMoreReminders = false;
        }
        device.SetEventStageNotification();
    }
}
