/*
 * Checks which local notifications the map leaves pending on the device, and how treasure boxes
 * count down to their next opening. The constructor fixes server time and clock at 29 March 2024,
 * 10:00, so the times expected below are worked out from that moment. A test changes state or
 * options, calls the scheduling method and compares what is pending as text. Scheduling is often
 * run twice or with an option switched off, since a new run has to replace the earlier notices,
 * not add to them. Boxes builds the world for the box tests and has to come after the options and
 * stored values they rely on.
 */
namespace Vantoria.Game.Tests.Screens;

public sealed class MapReminderTests : IDisposable
{
    const int RedTicket = 1, Hammer = 2, Coin = 3, OpenedBox = 71;

    readonly MapRun run = new();

    public MapReminderTests()
    {
        Rules.Table("itemdatas", "id category text", $"{RedTicket} 95 0", $"{Hammer} 990 0", $"{Coin} 10 0");
        // The pattern with four places shows what goes where: "S12004 3/30 9:05" has the name in
        // %s3, the date in %s1, the hour in %s2 and the minutes, with their leading zero, in %s4.
        foreach (var (id, text) in new[]
        {
            (4000225, "Gift"), (4000226, "%s"), (950000, "tickets"), (109900100, "redraws"), (4000233, "%s3 %s1 %s2:%s4"), (4000234, "%s"),
        })
            Rules.Text(id, text);
        Rules.State.NowServerTime = "202403291000";
        Options.SetNoticeLoginBonusPremiumTicket(1);
        Options.SetNoticeLoginBonusRedrawTicket(1);
        Clock.Fix(new(2024, 3, 29, 10, 0, 0));
    }

    RulesRun Rules => run.Rules;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    /// <summary>
    /// Sorted by time, so that the order of scheduling doesn't matter to the comparisons. Each
    /// access reads the device afresh.
    /// </summary>
    static IEnumerable<string> Pending =>
        Device.Notifications.Pending.OrderBy(notice => notice.At).Select(notice => $"{notice.At:M/d H:mm} {notice.Text}");

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Entry n of the items belongs to day n: the ticket stands at 30 and the hammer at 31. The
    /// next list starts at the 1st of April, where its ticket is announced; the 0 and the coin give
    /// no notice. The second call must not double anything.
    /// </summary>
    [Fact]
    public void Gifts_are_announced_until_nobody_knows_the_next()
    {
        // On the 29th, in a month of 31 days.
        Rules.State.Calendar.items = [.. Enumerable.Repeat(Coin, 29), RedTicket, Hammer];
        Rules.State.Calendar.nextItems = [RedTicket, 0, Coin];
        run.Map.sMiscellaneous.CheckLoginBonusLocalNotification();
        run.Map.sMiscellaneous.CheckLoginBonusLocalNotification();
        Assert.Equal(["3/30 12:00 tickets", "3/31 12:00 redraws", "4/1 12:00 tickets"], Pending);

        // Without a next list only tomorrow's notice remains. The one for the 31st goes too,
        // although the hammer is still in the items.
        Rules.State.Calendar.nextItems = [];
        run.Map.sMiscellaneous.CheckLoginBonusLocalNotification();
        Assert.Equal(["3/30 12:00 tickets"], Pending);
    }

    [Fact]
    public void Stages_are_announced_when_the_player_wants_it_and_hasnt_won_them()
    {
        (Rules.State.IceLandNotificationStageID, Rules.State.GuerrillaBossNotificationStageID) = ([12001, 12002], [12003, 12004]);
        Rules.State.ClearGuerrillaBossStageId = [12003];
        // Only two of these six get through. 12003 is already won, 12009 is in neither list of
        // wanted stages, "2024" is no complete time, and 12002 starts on the 5th, after the date
        // set below.
        Rules.State.EventStageNotificationList =
        [
            Stage(12003, "202403300900"), Stage(12004, "202403300905"), Stage(12009, "202403300905"), Stage(12001, "2024"),
            Stage(12001, "202404010900"),
            Stage(12002, "202404050900"),
        ];
        Options.SetNoticeIceLand(1);
        Options.SetNoticeGuerrillaBoss(1);
        // From this date on the world is treated as changed.
        Rules.Text(800002039, "20240403000000");
        run.Map.sMiscellaneous.SetEventStageNotification();
        Assert.Equal(["3/30 9:05 S12004 3/30 9:05", "4/1 9:00 S12001 4/1 9:00"], Pending);

        // Switching one kind off has to withdraw its pending notice and leave that of the other
        // kind alone.
        Options.SetNoticeIceLand(0);
        run.Map.sMiscellaneous.SetEventStageNotification();
        Assert.Equal(["3/30 9:05 S12004 3/30 9:05"], Pending);

        static QorFreeWordNotificationClass Stage(int id, string time) => new() { param = id, text = "S" + id, time = time };
    }

    [Fact]
    public void What_already_runs_is_announced_again_when_the_player_switches_it_on_again()
    {
        Rules.Text(2019023, "search");
        Rules.Text(2021254, "stamina");
        (Rules.State.SearchToken, Rules.State.SSD.SearchEndTime) = (1, "20240329130000");
        // Two points of stamina are missing at 3600 seconds each, counted from 10:00, so it is
        // full at 12:00.
        var casino = Rules.State.casinoInfo;
        (casino.stamina, casino.maxStamina, casino.staminaRecoveryTime) = (1, 3, 3600);
        casino.SetStaminaUpdateTime("20240329100000");
        var decision = run.Map.Object.Child("Decision").With<QorStageSelectDecision>(part => part.sManager = run.Map);
        foreach (var wanted in (int[])[1, 0, 1])
        {
            Options.SetNoticeOtherSearchEnd(wanted);
            Options.SetNoticeCPFull(wanted);
            // Once true this stays true, so the round with 0 switches off just the two options
            // above. The reminder for a long absence is the latest in time, which is why SkipLast
            // drops it and not one of the others.
            Options.WantsMoreReminders |= wanted == 1;
            decision.ScheduleNotifications();
            // The last one is for whoever stays away for a month.
            Assert.Equal(wanted == 1 ? ["3/29 12:00 stamina", "3/29 13:00 search"] : [], Pending.SkipLast(1));
        }
    }

    /// <summary>
    /// From 10:00, 120 minutes lead to 12:00, while 20 hours lead to 6:00 the next morning, when no
    /// notice may come.
    /// </summary>
    [Theory]
    [InlineData(120, 1, "3/29 12:00")]
    [InlineData(120, 0, null)]
    [InlineData(20 * 60, 1, null)]    // in the night
    public void The_next_box_is_announced_once(int minutes, int isWanted, string? expected)
    {
        Options.SetNoticeTreasureChallenge(isWanted);
        var boxes = Boxes(minutes);
        // The second visit finds the notice of the first and must not add another.
        for (var visits = 0; visits < 2; visits++)
            boxes.StartRoutine(boxes.InitTreasureChallengeSystem());
        Assert.Equal(expected == null ? [] : [expected], Device.Notifications.Pending.Select(notice => $"{notice.At:M/d H:mm}"));
    }

    /// <summary>
    /// A stored time counts only for the box it was stored with, and only if it is plausible. The
    /// first case has a time already past, but for box 71, while 72 is next. The second has the
    /// right box with a time a year away. Both must start anew at 10:00 plus 120 minutes.
    /// </summary>
    [Theory]
    [InlineData("2024/03/29 09:00:00Z", OpenedBox)]
    [InlineData("2025/03/29 09:00:00Z", OpenedBox + 1)]    // the clock was a year ahead
    public void The_next_box_waits_its_own_time(string stored, int box)
    {
        var (store, time) = (QorCryptPlayerPrefs.Instance, "nutcnot" + Rules.User.SelectSlot);
        store.SetString(time, stored);
        store.SetInt(time + "_box", box);
        var boxes = Boxes(120);

        boxes.StartRoutine(boxes.InitTreasureChallengeSystem());

        Assert.False(boxes.NewUserButton!.nowCanOpen);
        // A crash must not bring the old time back.
        Assert.Equal("2024/03/29 12:00:00Z", Preferences.GetString(time));
    }

    /// <summary>
    /// The server's answer, 90 seconds, replaces the 120 minutes counted here. The index stays 1,
    /// the place of box 72 in the list of ids. The range allows for seconds that pass meanwhile.
    /// </summary>
    [Fact]
    public void A_box_that_the_server_keeps_closed_tells_how_long()
    {
        var boxes = Boxes(120);
        boxes.StartRoutine(boxes.InitTreasureChallengeSystem());
        var button = boxes.NewUserButton!;

        button.WaitFor(90);

        Assert.Equal((false, 1), (button.nowCanOpen, button.AchievementIndex));
        Assert.InRange(button.Left.TotalSeconds, 80, 90);
    }

    /// <summary>
    /// The offer ends at 11:30 but the box needs until 12:00, so it is too late from the start: the
    /// time left is the 90 minutes of the offer, and no notice is scheduled.
    /// </summary>
    [Fact]
    public void Boxes_of_a_month_leave_with_it_and_announce_the_new_ones()
    {
        Options.SetNoticeTreasureChallenge(1);
        var boxes = Boxes(120, TreasureChallengType.LimitedTimeOffer);
        boxes.StartRoutine(boxes.InitTreasureChallengeSystem());
        var button = boxes.NewUserButton!;
        Assert.Equal((true, 90), (button.IsTooLate, (int)Math.Ceiling(button.Left.TotalMinutes)));
        Assert.Empty(Device.Notifications.Pending);

        // The map is still open.
        Clock.Fix(new(2024, 3, 29, 12, 30, 0));
        // At 12:30 the 120 minutes are over as well, yet the end of the offer wins and the box
        // stays shut. The frames let the button notice the new time.
        run.Rules.Run.Frames(90);
        Assert.True(button.IsOver && !button.nowCanOpen);
    }

    /// <summary>Two, of which one is open. Those of a month have an hour and a half left.</summary>
    QorTreasureChallengeSystemContoller Boxes(int minutes, TreasureChallengType type = TreasureChallengType.NewUser)
    {
        const int next = 72;
        Rules.Table("mst_treasure_system_datas", "id mflg type aID1 aID2 start_date end_date",
            $"1 1 {(int)type} {OpenedBox} {next} 2024-03-01 2024-03-29T11:30:00");
        // The minutes to wait are the condition of the achievement, so this row sets the
        // countdown.
        Rules.Table("mst_achievements", "id item_id_1 condition1_num_1", $"{next} {RedTicket} {minutes}");
        // Both kinds of box get the same ids, so that the type alone decides which list is used.
        Rules.State.NewUserTreausreChallengeAchievementIDList = Rules.State.LimitedTimeOfferTreausreChallengeAchievementIDList = [OpenedBox, next];
        Rules.User.SetTutorialsList(TutorialsType2.FinishTutorial);
        // With 71 cleared, 72 is the box to wait for.
        Rules.User.SetClearAchievementList(OpenedBox);
        return run.Map.Object.Child("Boxes").With<QorTreasureChallengeSystemContoller>(part =>
        {
            part.sManager = run.Map;
            part.NewUserButton = part.Object.Child("New").With<QorTreasureChallengeButton>(button =>
                (button.sManager, button.Type) = (run.Map, type));
        });
    }
}
