/*
 * Stores what the world map needs: stages, helpers, events, rankings and the marks that point to
 * something new. SaveWorldMap is the main entry and hands its reply to the narrower methods,
 * several of which also serve smaller replies. Its order matters, since later steps use values
 * that earlier ones have put in Run. Live managers are told of new values where they exist and are
 * passed over otherwise.
 */
namespace Vantoria.Game.Net;

// The world map, its stages and helpers.
public partial class QorNetWorkDataSave
{
    internal void SaveWorldMap(JsonTable reply)
    {
        // Has to come before SaveUserPopup, which counts new helps from the total_friend_point
        // stored here. With a total of 12, a friend_point_diff of 3 and nothing remembered on the
        // device, the mark becomes 9 and 12 - 9 = 3 helps are told. With an old total the number
        // would be wrong.
        SaveStageInfo(reply);
        SaveHelperList(reply);
        SaveMejpsh(reply);
        SaveUserPopup(reply);
        SaveCollection(reply);
        QorFadeSingleton.Instance.Alive()?.SetChachedTime(reply);
        // This only raises the mark. When nothing is found, a mark set earlier stays.
        if (User.CheckExclamationMarkALL())
            Run.DrawCaptureInformationMark = true;

        if (reply.ContainsKey("coin_ratio"))
            Run.SetUpGradeOffStatus((JsonTable)reply["coin_ratio"]!);
        Run.CheckItemMixedEventFlag();
        Run.CheckItemMixedEventItems();
        // Stays behind the two checks so that the server's dish has the last word: a dish of 5
        // switches the event on with the list [5]. Zero or less leaves what the checks have set.
        if (reply.Int("dish") is > 0 and var dish)
            (Run.ItemMixedEventFlag, Run.ItemMixedEventItemIDList) = (true, [dish]);
        Run.HasNewPrizes = reply.Int("new_prizes") > 0;
        reply.Read("user_type", ref User.UserType);
        reply.Read("esph", ref Run.NowEventStageLocalNotificationHash);
        reply.Read("osd", ref Run.RecommendedBackerData);
        reply.Read("nrc", ref Run.RecommendedBackerRemainingNumber);
        reply.Read("ntrde", ref Run.NeedExtensionDeckNum);
        reply.Read("onst", ref Run.OffsetNowServerTimeSecond);

        SaveBeatenGuerrillas(reply);
        reply.Read("nutail", ref Run.NewUserTreausreChallengeAchievementIDList);
        SaveWallet(reply, "qzern");
        reply.Read("tlrhf", ref Run.TimeLimitedRankingHoldingFlag);
        TakeSeason(reply);
        // Those of the month are known only now.
        SaveClearedAchievements(reply);
        if (reply.List("contests") is { } contests)
            Run.TakeContests(contests);
        Run.isSlotRedrawResume = reply.Int("srrs") > 0;
        UpgradeResultDataForHammer.SaveHammerInfo(reply);
    }

    internal void SaveStageInfo(JsonTable reply)
    {
        // The status is worked out only when the reply brought stages, and from the list now in
        // Run. Later steps of the map can then rely on it.
        if (reply.Read("stage_event_data", ref Run.StageEventData))
            Rules.SetEventStageStatusStr(Run.StageEventData);
        reply.Read("entry_mvpboss", ref Run.EntryMVPBoass);
        SaveStageRanking(reply);
        reply.Read("ranking_data_mvp", ref Run.StageRankingMVP);
        SaveOffers(reply);
        reply.Read("total_friend_point", ref Run.TotalFriendRequstCount);
    }

    internal void SaveStageDetail(JsonTable reply)
    {
        reply.Read("bonus_power", ref Run.BonusPowerList);
        // Missing missions become an empty list and do not keep their old value, so those of the
        // stage viewed before cannot appear under this one.
        Run.StageMissions = (reply.GetValueOrDefault("missions") as JsonList)?.Ints() ?? [];
        Run.StageMissionValues = (reply.GetValueOrDefault("mission_values") as JsonList)?.Ints() ?? [];
    }

    void SaveStageRanking(JsonTable reply)
    {
        // The score is reported when a ranking has arrived, not on every visit. SaveHelpers comes
        // through here too, so a refresh of the helpers can also report it.
        if (reply.Read("ranking_data", ref Run.StageRanking))
            QorGooglePlayGameServiceManager.Instance.Alive()?.ReportScore();
    }

    /// <summary>The helpers alone, after friends have come or gone.</summary>
    internal void SaveHelpers(JsonTable reply)
    {
        SaveHelperList(reply);
        SaveStageRanking(reply);
    }

    void SaveHelperList(JsonTable reply) => reply.Read("helperlist", ref Run.HelperList);

    void SaveMejpsh(JsonTable reply) => reply.Read("mejpsh", ref Run.Mejpsh);

    void SaveCollection(JsonTable reply)
    {
        // Accepts a whole number and nothing else. A missing member or one of another type keeps
        // the day already stored.
        if (reply.GetValueOrDefault("today") is int today)
            Run.CollectToday = today;
    }

    internal void SaveClearhelper(JsonTable reply)
    {
        SaveWallet(reply, "charged_ticket");
        reply.Read("nrc", ref Run.RecommendedBackerRemainingNumber);
    }

    internal void SaveGetEventStageLocalNotification(JsonTable reply) => Rules.SetEventStageLocalNotificationData(reply);

    internal void SaveBuyCoinStage(JsonTable reply)
    {
        // Buying changes the stages just as stopping does, flag included, and adds the wallet
        // member "ac".
        SaveStopCoinStage(reply);
        SaveWallet(reply, "ac");
    }

    internal void SaveStopCoinStage(JsonTable reply)
    {
        // The screen that asked decides about the flag, not the stages.
        var isBought = Run.PurchaseTimeLimitedStageFlag;
        if (reply.List("stage_event_data") is { } stages)
            Rules.SetEventStageStatusStr(stages);
        // Puts back the value read before the stages were handled, so whatever
        // SetEventStageStatusStr does to the flag has no effect. SaveStageInfo has no such guard.
        Run.PurchaseTimeLimitedStageFlag = isBought;
    }

    internal void SaveGetBonusStageInfo(JsonTable reply)
    {
        if (reply.ContainsKey("bsi"))
            Run.PlanetBonuses.TakeChamber((JsonTable)reply["bsi"]!);
    }

    internal void SaveGetSSSFriendBonus(JsonTable reply) => Run.PlanetBonuses.TakeHelpers(reply);

    /// <summary>Stores which raid bosses are beaten, and cancels their notifications.</summary>
    static void SaveBeatenGuerrillas(JsonTable reply)
    {
        // Emptied before reading, so bosses beaten in an earlier period do not linger when the
        // reply names none, and the count below never meets a null from before.
        Run.ClearGuerrillaBossStageId = [];
        reply.Read("cgbsi", ref Run.ClearGuerrillaBossStageId);
        if (Run.ClearGuerrillaBossStageId.Count > 0)
            User.CancelNotifications(EventStageNoticeType.GuerrillaBoss);
    }
}
