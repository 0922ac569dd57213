/*
 * Runs the chain of requests that fills the map at start-up, each handler sending the next
 * request. It goes from the start data, if due, through character, achievements, friend list,
 * world map, deck and search info to the texts of notifications, and ends by lowering WaitInitAPI.
 * Handlers wrapped in MapBase.Needed get no error code; those that take one go on after a refusal
 * too. The chain leaves its path in two places: the frontier tutorial skips it, and a player who
 * keeps an interrupted battle's old party is sent to the login scene.
 */
namespace Vantoria.Game.Screens.StageSelect;

/// <summary>
/// Requests the data of the map. Each reply decides which request is next. One that returns here refused is not sent again, and the player has read so:
/// the map opens without what it asked for, or, where that can't be, the title does.
/// </summary>
public partial class QorStageSelectNetwork : Component
{
    /// <summary>Start-up value with the seconds between two requests of the friend list.</summary>
    const int FriendListInterval = 800002062;

    const int DeckChangedText = 20000137;

    public QorStageSelectManager sManager;

    static QorNetWorkManager Net => QorNetWorkManager.Instance;

    static QorQuestAchievementManager Achievements => QorQuestAchievementManager.Instance;

    /// <summary>The map waits until <see cref="QorStageSelectManager.WaitInitAPI"/> is taken back.</summary>
    public void StartInitCommunication()
    {
        // The tutorial needs none of the requests. When the start data isn't due, the chain begins
        // at the achievements and leaves out the character and the question about the interrupted
        // battle.
        if (Run.isFrontierTutorial)
            sManager.WaitInitAPI = false;
        else if (Run.GameStart || Run.ReGetStartGameData)
            Net.GetStartGameData(MapBase.Needed(FinGetStartGameData));
        else
            Net.GetAchievementList(FinGetAchievementList);
    }

    void FinGetStartGameData()
    {
        // Both reasons for asking are taken back only when the data is here; the next opening of
        // the map then begins at the achievements.
        Run.GameStart = false;
        Run.SetLastGetFriendListTime();
        Run.ReGetStartGameData = false;
        QorStageSelectMiscellaneous.SettleStartData();
        // Until the frontier tutorial is finished the only map is the world map, so another stored
        // type is replaced and saved.
        if (sManager.DrawMapType != DRAW_MAP_TYPE.WORLD_MAP && !User.GetTutorialsList(TutorialsType2.FinFrontierTutorial))
        {
            sManager.DrawMapType = DRAW_MAP_TYPE.WORLD_MAP;
            sManager.StoreMapType();
        }

        // The question holds the chain: ResumeCheckCallBack sends the next request instead of this
        // method.
        if (Run.InterruptedBattle == InterruptedBattle.TakeUp && CheckChangeDeckInfo())
            QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, ResumeCheckCallBack, DeckChangedText, null);
        else
            Net.GetCharacterMoive(FinGetCharacterData);
    }

    /// <summary>Whether the interrupted battle was begun with another party, which doesn't matter once it is won.</summary>
    bool CheckChangeDeckInfo()
    {
        var battle = QorBattleResume.Instance;
        var job = battle.GetInt("deck_player");
        // Reads the keys deck_npc1 to deck_npc4, in the order of the places in the party.
        int[] members = [.. Enumerable.Range(1, 4).Select(i => battle.GetInt("deck_npc" + i))];
        // A saved job or member of 0 means there is nothing complete to compare, so the answer is
        // false. The order counts: a saved 3, 5, 7, 9 against a present 5, 3, 7, 9 is another
        // party.
        return !battle.IsWon && job != 0 && !members.Contains(0)
            && (job != User.CharaInfo!.charaJob || !members.SequenceEqual(User.CharaInfo.partyNpcIds.Take(4)));
    }

    /// <summary>YES gives the battle up for the new party.</summary>
    void ResumeCheckCallBack(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        Run.InterruptedBattle = Type == CallBackType.YES ? InterruptedBattle.GiveUp : InterruptedBattle.None;
        if (Type == CallBackType.YES)
        {
            Net.GetCharacterMoive(FinGetCharacterData);
            return;
        }
        // Any answer but YES ends the chain here: no further request is sent, and the login scene
        // takes over.
        QorBattleResume.Instance.Init();
        sManager.sController.StartRoutine(sManager.sController.ChangeLoginScene(false));
    }

    void FinGetCharacterData(ErrorCode eCode) => Net.GetAchievementList(FinGetAchievementList);

    void FinGetAchievementList(ErrorCode eCode)
    {
        // The list is due if it was never fetched or the interval has passed: with 600 seconds and
        // a last time of 1000 it is due from 1601 on. A start-up value that is no number means it
        // isn't due, even at the first start.
        var isDue = int.TryParse(Tables.GetText(FriendListInterval), out var interval)
            && (Run.LastGetFriendListTime == 0 || Run.LastGetFriendListTime + interval < Clock.Unix);
        if (!isDue)
        {
            // Goes on as if the list had come; the handler doesn't look at the code.
            FinGetFriendList(ErrorCode.s_OK);
            return;
        }
        Run.SetLastGetFriendListTime();
        Net.GetFriendList(FinGetFriendList);
    }

    /// <summary>
    /// The world map is requested only as the continuation of the interrupted battle's settlement,
    /// so that step has to call it for the chain to go on.
    /// </summary>
    void FinGetFriendList(ErrorCode eCode) => sManager.SettleInterrupted(StartWorldMapAPI);

    void StartWorldMapAPI()
    {
        QorPatchManager.Instance.CheckHashList();
        Net.WorldMap(MapBase.Needed(FinGetWorldMap));
    }

    void FinGetWorldMap()
    {
        // Opens the pair that FinGetSearchResult closes with false, once the requests in between
        // are answered.
        Rules.SetTimeOffset(true);
        Rules.ChangeWorldMapBGM(true, null, true);
        sManager.SubjugationInfoPopUp.Alive()?.SelectThreeEnemy();
        Achievements.SetCheckAchievementList();
        sManager.sDecision.CheckNewQuestClear();
        Net.GetUserDeck(MapBase.Needed(FinGetUserDeck));
    }

    void FinGetUserDeck()
    {
        if (!QorDisappearSupporterUtl.IsDeckDisapperSupporterCountZero())
        {
            Net.GetSearchInfo(FinGetSearchResult);
            return;
        }
        QorDisappearSupporterUtl.RemoveDisapperSupporterFromDeck(User.DeckInfo!);
        Net.ChangeNPCFormation(Rules.CreatePostFormString(User.DeckInfo!), FinPostChangeNPC);
    }

    /// <summary>
    /// The search info is requested whatever the server said to the changed deck.
    /// </summary>
    void FinPostChangeNPC(ErrorCode eCode) => Net.GetSearchInfo(FinGetSearchResult);

    void FinGetSearchResult(ErrorCode eCode)
    {
        Rules.SetTimeOffset(false);
        Achievements.CheckGetItemCategory_PossessionNumber(FinCheckGetItemCategory);
    }

    /// <summary>What the player has just switched on counts today already.</summary>
    public void RenewReminders() => Net.GetEventStageLocalNotification(Run.NowEventStageLocalNotificationHash ?? "", eCode =>
    {
        if (eCode == ErrorCode.s_OK)
            sManager.sDecision.ScheduleNotifications();
    });

    void FinCheckGetItemCategory(ErrorCode eCode)
    {
        // The saved marks of new quests are cleared only if the check succeeded; after a refusal
        // they stay for another time.
        if (eCode == ErrorCode.s_OK)
            Achievements.ClearNewQuestSaveDataAll();
        // The last fork of the chain: the map is released at once, or by the reply to the request
        // for the texts.
        if (CheckDiffEventStageLocalNotificationHash())
            Net.GetEventStageLocalNotification(Run.NowEventStageLocalNotificationHash ?? "", FinGetEventStageLocalNotification);
        else
            sManager.WaitInitAPI = false;
    }

    /// <summary>Whether the texts of the notifications for event stages are old.</summary>
    bool CheckDiffEventStageLocalNotificationHash()
    {
        // With all five of these notices switched off no texts are needed, and neither the hash
        // nor its time is touched.
        var options = QorOptionSettings.Instance;
        if (!options.GetnoticeTreasureBoxAttack() && !options.GetnoticeNightMareHalloween() && !options.GetnoticeTreasureHouse()
            && !options.GetnoticeIceLand() && !options.GetnoticeGuerrillaBoss())
            return false;
        // This check also writes: the hash is stored before the request is sent, so a second call
        // may answer false where the first said true.
        if (options.WantsMoreReminders || User.EventStageLocalNotificationHash != Run.NowEventStageLocalNotificationHash)
        {
            User.SetEventStageLocalNotificationHash(Run.NowEventStageLocalNotificationHash ?? "");
            return true;
        }
        // An unchanged hash still lets the texts grow old: set at 1000 with a limit of 500, they
        // are kept up to 1499 and requested again from 1500 on.
        if (Clock.Unix < User.EventStageLocalNotificationHashSetTime + sManager.OverIEventStageLocalNotificationTime)
            return false;
        User.SetEventStageLocalNotificationHashSetTime(Clock.Unix);
        return true;
    }

    void FinGetEventStageLocalNotification(ErrorCode eCode) => sManager.WaitInitAPI = false;
}
