/*
 * Feeds handwritten JSON replies to the parsers and checks what they leave in the user and state
 * records. No server is started: Read decodes the text and passes it to SaveData, with a connect
 * type that says how to take it. Within a test the replies build on one another, because many
 * checks ask whether an older value survives or is cleared. Their order therefore matters.
 */
namespace Vantoria.Game.Tests.Net;

/// <summary>Replies that the server of this game never sends in that form, or seldom.</summary>
public sealed class ReplyMemberTests : IDisposable
{
    readonly NetRun run = new();

    QorUserStatusManager User => run.User;

    QorDynamicStatusManager State => run.State;

    public void Dispose() => run.Dispose();

    [Fact]
    public void Coins_may_be_many_and_a_malformed_member_ends_the_reply()
    {
        // 3000000000 is above the largest int, 2147483647, so the coins need a wider type than the
        // tickets.
        Read(ConnectType.BattleAbort, """{"coin":3000000000,"cticket":4}""");
        Assert.Equal((3000000000, 4), (User.Gold, User.ContinueTicketNum));

        // A ticket count too large for an int, one written as text, and null: each has to throw.
        foreach (var reply in (string[])["""{"cticket":3000000000,"coin":1}""", """{"cticket":"5","coin":1}""", """{"cticket":null,"coin":1}"""])
            Assert.ThrowsAny<Exception>(() => Read(ConnectType.BattleAbort, reply));
        Assert.ThrowsAny<Exception>(() => Read(ConnectType.ApprovalFriendRequest, """{"friend_data":[]}"""));
        Assert.ThrowsAny<Exception>(() => Read(ConnectType.BattleResult, """{"battle_result":null}"""));
        // The failed replies carried a coin of 1, so the old gold shows that nothing of them was
        // taken over.
        Assert.Equal((3000000000, 4), (User.Gold, User.ContinueTicketNum));

        // A list in place of an object is passed over without an exception.
        Read(ConnectType.BattleAbort, """["coin",1]""");
        Assert.Equal(3000000000, User.Gold);
    }

    [Fact]
    public void Slots_without_a_player_lose_their_names()
    {
        // Slot 2 gets a name first because the reply lists only two slots. Its name must become
        // empty, and a missing fcd must be read as 0.
        User.setUserName("Old", 2);
        Read(ConnectType.SlotCheck, """{"slotdata":[{"user_name":"Lumi","fcd":7},{"user_name":"Oriane"}]}""");
        Assert.Equal("Lumi Oriane  7 0 0",
            $"{User.getUserName(0)} {User.getUserName(1)} {User.getUserName(2)} {string.Join(' ', State.FriendCodeList)}");
    }

    [Theory]
    [InlineData("""{"ihmn":"5"}""", "9 8 7 1 True")]
    [InlineData("""{"ihmn":"5,x"}""", "9 5 0 1 True")]
    [InlineData("""{"ghmn":"","ihmrt":""}""", "9 8 7 1 True")]
    [InlineData("""{"ghmn":"x","evinf":0}""", "0 8 7 0 False")]
    [InlineData("""{"ghmn":"12","ihmn":"3,1","evinf":4}""", "12 3 1 4 True")]
    public void Hammers_are_written_as_texts(string hammers, string now)
    {
        // Each case starts from 9, 8, 7 and 1. An iron text without a comma changes neither count,
        // while "5,x" gives 5 and 0. An empty text keeps the old number, but a gold text of "x"
        // gives 0.
        Read(ConnectType.GetNewsList, """{"hinf":{"ghmn":9,"ihmn":"8,7","evinf":1}}""");
        Read(ConnectType.GetBlacksmithInfo, $$"""{"hinf":{{hammers}}}""");
        Assert.Equal(now,
            $"{User.GoldHammerNum} {User.IronHammerCanUseCount} {User.EventIronHammerCanUseCount} {User.IronHammerEventInfo} {State.ItemEquipUpGradeHammerEvent}");
    }

    [Fact]
    public void The_world_map_calls_nobody_to_a_beaten_boss_and_forgets_what_a_reply_leaves_out()
    {
        foreach (var (kind, id) in new[] { (EventStageNoticeType.GuerrillaBoss, 11), (EventStageNoticeType.TreasureBoxAttack, 12) })
        {
            // The same id goes to the device and, as text, to the user record, which ties the
            // notification to its kind of event.
            QorNotificationManager.SetAndroidNotification("", "", 1, 600, id);
            User.SetEventStageNotificationID($"{id}", kind);
        }
        // No beaten boss is listed, so both notifications stay.
        Read(ConnectType.WorldMap, """{"cgbsi":[],"srrs":1,"today":20260701}""");
        Assert.Equal(2, Device.Notifications.Pending.Count);
        // Stage 407 is beaten, so the boss notification 11 goes and 12 stays. The day is too large
        // for an int and leaves 20260701 in place, while the missing srrs turns the resume mark
        // off.
        Read(ConnectType.WorldMap, """{"cgbsi":[407],"today":30000000000}""");
        Assert.Equal(12, Assert.Single(Device.Notifications.Pending).Id);
        Assert.Equal((407, false, 20260701), (Assert.Single(State.ClearGuerrillaBossStageId), State.isSlotRedrawResume, State.CollectToday));
        Read(ConnectType.WorldMap, "{}");
        Assert.Empty(State.ClearGuerrillaBossStageId);
    }

    [Fact]
    public void Later_news_are_added_to_the_first()
    {
        // Empty pages come before and between the news to show that they neither block nor erase
        // the others.
        foreach (var page in (string[])["[]", """[{"news_id":3}]""", "[]", """[{"news_id":4}]"""])
            Read(ConnectType.GetNewsList, $$"""{"news_info":{{page}}}""");
        Assert.Equal([3, 4], State.InfoList!.Tables().Select(news => news.Int("news_id")));
    }

    [Fact]
    public void The_clock_of_limited_stages_needs_both_times()
    {
        // The second reply lacks the penalty, so the clock keeps 5 and 2 although the result table
        // already holds 9. The third has its times outside battle_result, and they do not reach
        // the clock.
        Read(ConnectType.BattleResult, """{"battle_result":{"used_time":5,"penalty_time":2}}""");
        Read(ConnectType.BattleResult, """{"battle_result":{"used_time":9}}""");
        Read(ConnectType.BattleResult, """{"used_time":9,"penalty_time":9}""");
        Assert.Equal((5, 2, 9), (User.LimitStageUsedTime, User.GetLimitSTagePenaltyTime(), State.BattleData.BattleResultHash!.Int("used_time")));
    }

    [Fact]
    public void Rankings_take_whole_lists_and_the_player_among_them()
    {
        const string places = """ "myrank":70,"start_period":1,"end_period":2,"mycoin":3000000000,"ranking_data":[{"rank":1,"friend_cd":8}] """;
        User.SetFriendCode(9);
        // Without update_period the ranking of all players counts as invalid. The friend ranking
        // further down is valid without it.
        Read(ConnectType.GetRankingOverAll, $$"""{{{places}}}""");
        Assert.False(State.rankingOverAllData!.isValid);
        Read(ConnectType.GetRankingOverAll, $$"""{"update_period":6,{{places}}}""");
        // The reply lists one player, with code 8. The second row is the player's own, added at
        // the end with mycoin as its value.
        Assert.Equal((6, 70, 2),
            (State.rankingOverAllData.update_period, State.rankingOverAllData.my_rank, State.rankingOverAllData.ranking_data!.Count));
        Assert.Equal(3000000000L, State.rankingOverAllData.ranking_data.Tables().Last()["value"]);
        Read(ConnectType.GetRankingOverAllFriendList, $$"""{{{places}}}""");
        Assert.True(State.rankingOverAllFriendData!.isValid);

        foreach (var ranking in (int[])[1, 2])
        {
            // The reply does not name its ranking, so this id decides which entry it fills.
            State.PostRankigDataID = ranking;
            Read(ConnectType.GetLimitRankingDataAll, """{"mr":4,"mc":-1,"mp":5,"rd":[{"friend_cd":8}]}""");
        }
        // Ranking 1 is read again without rd: it takes the new place 3 but turns invalid, while
        // ranking 2 stays as it was.
        State.PostRankigDataID = 1;
        Read(ConnectType.GetLimitRankingDataAll, """{"mr":3,"mc":7,"mp":5}""");
        Assert.Equal("1 3 False, 2 4 True", string.Join(", ", State.LimitRankingDataAll.Select(r => $"{r.Key} {r.Value.my_rank} {r.Value.isValid}")));
        // With mc at -1 no row is added for the player.
        Assert.Single(State.LimitRankingDataAll[2].ranking_data);
    }

    [Fact]
    public void What_is_of_another_kind_or_missing_leaves_no_old_line_up_and_no_used_up_aid()
    {
        Read(ConnectType.SlotLineup, """{"hash":"a","sli":[1]}""");
        // The new hash is kept, but an object where a list belongs clears the line-up instead of
        // leaving the one of hash "a".
        Read(ConnectType.SlotRedrawLineup, """{"hash":"b","sli":{}}""");
        Assert.Equal(("b", null), (State.TempSlotLineupInfoHash, State.TempSlotLineupInfo));

        Read(ConnectType.GetSearchInfo, """{"token":5,"ai":3}""");
        Assert.Equal(3, State.SSD.AuxiliaryItem);
        // With a token of -1 the aid in the reply is ignored and -1 is stored.
        Read(ConnectType.GetSearchInfo, """{"token":-1,"ai":3}""");
        Assert.Equal(-1, State.SSD.AuxiliaryItem);

        Read(ConnectType.CasinoSlotPlanning, """{"token":8,"fgn":[3,9]}""");
        // Two limits are taken, three are not, so 3 and 9 remain.
        Read(ConnectType.CasinoSlotPlanning, """{"fgn":[1,2,3]}""");
        Assert.Equal([3, 9], State.casinoInfo.casinoSlotData.freeGameLimitCount);
        Read(ConnectType.CasinoSlotResult, "{}");
        Assert.Equal(0, State.casinoInfo.token);

        // Nothing is asserted here: a list where a table belongs must simply not throw. The same
        // goes for the popup_data of 0 below.
        Read(ConnectType.MemberPlusOne, """{"ui":[]}""");
        Read(ConnectType.UserPopup, """{"popup_data":{"login_bonus_list":[5],"login_bonus_listn":0}}""");
        Assert.Equal((5, null), (State.Calendar.items[0], State.Calendar.nextItems));
        Read(ConnectType.UserPopup, """{"popup_data":0}""");
    }

    /// <summary>The server tells each help once. Its answer may be lost with the game, and a visit of the map shows few windows.</summary>
    [Fact]
    public void Helps_are_counted_until_they_are_told()
    {
        State.TotalFriendRequstCount = 12;
        Read(ConnectType.UserPopup, """{"popup_data":{"friend_point_diff":2}}""");
        // The total grew by 3 since the last reply, and the 2 told before are still unseen: 2 + 3
        // = 5, although this reply reports 0.
        State.TotalFriendRequstCount = 15;
        Read(ConnectType.UserPopup, """{"popup_data":{"friend_point_diff":0}}""");
        Assert.Equal(5, State.FriendRequstCount);
    }

    /// <summary>So it does with the gift of a day.</summary>
    [Theory]
    [InlineData(0, "24")]
    [InlineData(20261222, "23 24")]
    [InlineData(20261224, "")]
    public void The_calendar_shows_each_gift_once(int seen, string unseen)
    {
        // Bit n marks day n + 1, so these are days 22 to 24. Last seen on day 22, the calendar
        // shows 23 and 24. With no day seen yet it shows only today's gift, the 24th.
        const int stamps = 1 << 21 | 1 << 22 | 1 << 23;
        SlotMark.SeenCalendar.Value = seen;
        Read(ConnectType.UserPopup, $$$"""
            {"popup_data":{"login_bonus":0,"login_bonus_today":20261224,"login_bonus_getdata":{{{stamps}}},
            "login_bonus_list":[{{{string.Join(',', Enumerable.Repeat(5, 31))}}}]}}
            """);
        Assert.Equal((unseen != "", unseen), (State.Calendar.IsDue, string.Join(' ', State.Calendar.Unseen())));
    }

    /// <summary>
    /// Goes around the request queue, so a test can pair any reply with any connect type.
    /// </summary>
    void Read(ConnectType type, string reply) => run.Network.SaveData(QorJsonDecoder.JsonDecode(reply), type);
}
