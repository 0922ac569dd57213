/*
 * Checks the windows over a battle by opening them directly and reading their labels, flags and
 * counters, without playing the battle through. WindowRun supplies the windows together with a
 * record and a user; the tests of DefeatTips use a UnitRun instead and build the lost battle from
 * levels, modes and flags. Counters and labels that take turns move on only while the run does, so
 * a test lets Seconds or Frames pass before it reads them. Stage, ranking and tickets are set on
 * the shared rules first, since a window takes them up when it is initialised, shown or started.
 */
using Vantoria.Game.Battle.Results;
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Results;

/// <summary>The windows over a battle: pause, defeat, continuing and the win.</summary>
public sealed class BattleWindowTests
{
    [Fact]
    public void A_pause_shows_the_missions_and_ends_with_the_back_key()
    {
        using var run = new WindowRun();
        var (menu, missions) = (run.Battle.battleMenuGUI_H!, run.Battle.battleMenuMissionGUI!);
        // One press of the back key opens menu, missions and mask together; the second closes all
        // three.
        run.Battle.battlePauseGUI!.ShowWindow(true);
        run.PressBack();
        Assert.True(menu.isShow && missions.isShow && run.Battle.battleMenuMaskGUI!.isShow);
        Assert.Equal(("Meadow", "Wave 1/1"), (missions.stageLabel!.Text, missions.waveLabel!.Text));
        Assert.Equal(("kicks: 3", "2 min 5 s", "no kicks"),
            (missions.MissionLabel1!.Text, missions.MissionLabel2!.Text, missions.MissionLabel3!.Text));
        Assert.Equal((MissionText.LitStar, MissionText.UnlitStar), (missions.MissionSprite1!.SpriteName, missions.MissionSprite2!.SpriteName));

        run.PressBack();
        Assert.False(menu.isShow || missions.isShow || run.Battle.battleMenuMaskGUI.isShow);
        Assert.Empty(run.Run.Errors);
    }

    [Fact]
    public void Whoever_can_no_longer_win_in_time_is_told_so_beside_that_mission()
    {
        using var run = new WindowRun();
        var clock = run.Run.Make<QorBattleStageCrearTimeGUI>();
        run.Run.Frames(1);
        clock.DisabledClearTime();
        run.Battle.battlePauseGUI!.ShowWindow(true);
        run.PressBack();
        var missions = run.Battle.battleMenuMissionGUI!;
        // The extra line goes to the mission with the time alone; the first keeps its words.
        Assert.Equal(("kicks: 3", "2 min 5 s\nstopped"), (missions.MissionLabel1!.Text, missions.MissionLabel2!.Text));
    }

    /// <summary>The player aims right across them.</summary>
    [Fact]
    public void Closed_windows_take_no_touches()
    {
        using var run = new WindowRun();
        // The windows are copied into an array first, so that objects which come or go while one
        // opens and closes do not disturb the loop.
        foreach (var window in Objects.All<TweenedWindow>().ToArray())
        {
            window.ShowWindow(true);
            run.Run.Seconds(1);
            window.ShowWindow(false);
        }
        run.Run.Seconds(1);
        // Names are compared instead of a count, so a failure tells which area still catches
        // touches.
        Assert.Empty(Objects.All<Collider>().Where(area => area.Running).Select(area => area.Object.Name));
    }

    /// <summary>
    /// Both 1000 and 1001 count kicks, but only 1001 turns 0 into "no kicks". For 1004 the value is
    /// in seconds, and 120 leaves out the empty seconds. An id without words gives "-".
    /// </summary>
    [Theory]
    [InlineData(1001, 45, "kicks: 45")]
    [InlineData(1000, 0, "kicks: 0")]
    [InlineData(1001, 0, "no kicks")]
    [InlineData(1004, 0, "0 s")]
    [InlineData(1004, 120, "2 min")]
    [InlineData(0, 5, "-")]
    [InlineData(77, 5, "-")]
    public void Missions_have_words(int id, int value, string words)
    {
        using var run = new WindowRun();
        Assert.Equal(words, MissionText.Of(id, value));
    }

    /// <summary>
    /// Text 0 means no tip. A foe at 27 is far above a player at 14; at 13 against 7 it is not,
    /// unless it is an extra boss. The row with LoseAWave has the levels of the first and no
    /// helper, yet gets its own text: what happened to the companion goes before both.
    /// </summary>
    [Theory]
    [InlineData(27, 14, 14, true, 2005219)]       // far above the player
    [InlineData(27, 6, 20, true, 1600002008)]     // the companions were never trained
    [InlineData(8, 6, 6, false, 2005228)]         // nobody came along
    [InlineData(8, 6, 6, true, 1600002009, false)] // no skill in flight
    [InlineData(1, 1, 1, false, 0)]               // nobody can come along to the very first battle
    [InlineData(8, 6, 6, true, 0)]
    [InlineData(13, 7, 7, true, 0)]
    [InlineData(13, 7, 7, true, 2005219, true, true)] // an extra boss, alone
    [InlineData(27, 14, 14, false, 2005252, false, false, CharaMode.LoseAWave)] // a watchman took it home
    [InlineData(8, 6, 6, true, 2005253, false, false, CharaMode.None, 2)] // flat kicks came back from crates
    public void A_defeat_tells_what_was_missing(int foe, int companions, int player, bool isHelped, int text, bool taps = true, bool isExtra = false,
        CharaMode mode = CharaMode.None, int sentBack = 0)
    {
        using var run = new UnitRun();
        run.Rules.User.CharaInfo = new() { charaLevel = player };
        // Beyond level 1 the start of the tutorial is marked as done. The row at level 1 lacks
        // this mark and gets no tip about coming alone.
        if (player > 1)
            run.Rules.User.SetTutorialsList(TutorialsType2.StartTutorial);
        run.Rules.State.BattleData.friendInfo = isHelped ? new() { charaLevel = 5 } : null;
        run.Rules.State.BattleData.AddWaveData();
        run.Rules.State.BattleData.exWaveFlag = isExtra;
        var (enemy, own) = (run.Unit(), run.Unit(UnitType.Player));
        (enemy.level, own.level, run.Battle.Tricks.Taps, run.Battle.Tricks.KicksSentBack) = (foe, companions, taps, sentBack);
        run.Battle.enemyUnits.Add(enemy);
        run.Battle.playerUnits.Add(own);
        if (mode != CharaMode.None)
            own.SetNowMode(mode);
        Assert.Equal(text == 0 ? [] : [text], DefeatTips.For(run.Battle));
    }

    [Fact]
    public void A_defeat_on_a_planet_names_who_held_out_or_that_nobody_healed()
    {
        const int line = 1600005003;
        using var run = new UnitRun();
        run.Rules.Text(2005257, "{0} held out. {1}");
        run.Rules.Text(1620002402, "Thimbleguard");
        run.Rules.Text(line, "Only a heavy blow dents it!");
        var (foe, own) = (run.Unit<ThimbleguardEnemyBattleController>(hp: 100000), run.Unit<QorPlayerBattleController2>(UnitType.Player));
        (foe.popEnemyID, foe.hintText, run.Battle.maxPullDistance) = (2402, line, 10);
        run.Battle.enemyUnits.Add(foe);
        run.Battle.playerUnits.Add(own);
        Assert.Equal(0, DefeatTips.OnPlanet(run.Battle));

        own.SetNowMode(CharaMode.Dead);
        Assert.Equal(2005258, DefeatTips.OnPlanet(run.Battle));
        // One recovery is enough to take back the tip that nobody healed.
        own.NotifyRecoveryHP(0, 5);
        Assert.Equal(0, DefeatTips.OnPlanet(run.Battle));

        // With blows withstood the foe itself is the reason: text 2005257 takes its name for {0}
        // and its hint for {1}.
        foe.withstood = 9;
        Assert.Equal("Thimbleguard held out. Only a heavy blow dents it!", DefeatTips.Words(run.Battle, DefeatTips.OnPlanet(run.Battle)));
    }

    [Fact]
    public void The_stage_bonus_takes_turns_with_the_wave()
    {
        using var run = new WindowRun();
        var missions = run.Battle.battleMenuMissionGUI!;
        missions.ShowWindow(true);
        // Wave 9 of 5 is held at the last one, and a rate of 2 puts "coins x2" ready to take the
        // wave's place.
        missions.SetBattleInfo(102, 9, 5, 2, 1);
        Assert.Equal(("Wave 5/5", "coins x2", true), (missions.waveLabel!.Text, missions.stageBuffLabel!.Text, missions.waveLabel.Object.Active));
        run.Run.Seconds(missions.switchTime + 0.1f);
        Assert.True(missions.stageBuffLabel.Object.Active && !missions.waveLabel.Object.Active);
        missions.SetBattleInfo(102, 0, 5, 1, 1);
        run.Run.Seconds(missions.switchTime + 0.1f);
        Assert.True(missions.waveLabel.Object.Active);
    }

    [Fact]
    public void Tickets_that_come_while_the_player_thinks_are_seen()
    {
        using var run = new WindowRun();
        var window = run.Battle.battleContinueGUI!;
        run.Rules.User.ContinueTicketNum = 2;
        window.ShowWindow(true);
        window.SetTicketCount(0, false, true);
        // The sum covers both kinds, 2 and 0; with none of the usual tickets the OK button stays
        // hidden.
        Assert.Equal((false, "all 2"), (window.okButtonObject!.ActiveSelf, window.CapLabel!.Text));
        run.Rules.User.saveTicket(true, 3);
        // Nothing tells the window about the 3 new tickets. It looks again by itself within 3.2 s
        // and sums up 2 + 3.
        run.Run.Seconds(3.2f);
        Assert.Equal((true, "all 5", 3L), (window.okButtonObject.ActiveSelf, window.CapLabel.Text, window.ticketCountGUI!.GetNowNumber()));

        // Continue tickets are of no use on the hunt for a ship.
        run.Rules.State.SelectBattleType = BattleType.ChaseTreasureShip;
        window.SetTicketCount(3, false, true);
        // Of the 5 only the usual 3 count now; the button for continue tickets goes, and OK stands
        // at x 100.
        Assert.Equal(("all 3", false, 100),
            (window.CapLabel.Text, window.challengeTicketContinueButtonObject!.ActiveSelf, window.okButtonObject.Transform.LocalPosition.X));
    }

    [Fact]
    public void The_player_climbs_in_the_ranking_while_the_coins_are_counted()
    {
        using var run = new WindowRun();
        run.Rules.User.SetFriendCode(5);
        var window = run.Battle.battleClearGUI!;
        window.Init(3, 99, 1, 100);
        Assert.Equal((5, 1), (window.rankers.Count, window.playerRank));
        // The map asked for the ranking before the player spent coins.
        run.Rules.State.StageRanking = [Entry(1, 500, 8), Entry(2, 200, 5), Entry(3, 100, 9)];
        // The ranking still credits the player, code 5, with 200 coins, but with 20 in hand the
        // player ranks below the 100 of the third.
        run.Rules.User.Gold = 20;
        window.Init(3, 99, 1, 100);
        window.ShowWindow(true);
        Assert.Equal(5, window.rankers.Count);
        Assert.Equal((3, 26, 21), (window.playerRank, window.KickLabel.Transform.LocalScale.X, window.CrownLabel.Transform.LocalScale.X));
        // 20 + 80 only equals the 100 of the one above, and a tie does not overtake; the next
        // single coin makes 101 and rank 2.
        window.StartEvent(80, 80, true);
        run.Run.Seconds(1);
        Assert.Equal((3, 80L), (window.playerRank, window.coinGUI.GetNowNumber()));
        window.StartEvent(1, 1, true);
        run.Run.Seconds(1);
        Assert.Equal((2, 2), (window.playerRank, window.rankers.IndexOf(window.playerRankingListScr!) + 1));
        Assert.Equal((4, false), Seen());

        // Too low for the list: the player stands below it, and not in it as well.
        run.Rules.State.StageRanking = [Entry(1, 500, 8), Entry(2, 400, 9), Entry(3, 300, 10), Entry(4, 200, 11), Entry(37, 20, 5)];
        window.Init(3, 99, 1, 100);
        // The fourth holds 200, out of reach: 4 rows belong to others, and the player, entered at
        // 37, is shown in the separate row.
        Assert.Equal((4, true), Seen());

        (int Rows, bool Own) Seen() => (window.rankers.Count(row => row.Object.ActiveSelf), window.playerRankerScr!.Object.ActiveSelf);

        // A row is known to be the player's by friend_cd, which is compared with the code given to
        // SetFriendCode.
        static JsonTable Entry(int rank, int coins, int code) =>
            new() { ["rank"] = rank, ["value"] = coins, ["user_name"] = "Friend", ["friend_cd"] = code };
    }

    [Fact]
    public void Paid_drops_multiply_all_but_the_bonus_for_the_missions()
    {
        using var run = new WindowRun();
        var window = run.Battle.battleClearGUI!;
        run.Record.dropIncreaseData = new() { useTicket = 2, settingDatas = [new() { useTicket = 2, rate = 3 }] };
        window.Init(0, 1, 0, 1);
        window.UpdateExp(DropItemType.ExpAcce, 4);
        window.missionGetCoin = 300;
        window.StartEvent(1000, 1000, false);
        window.UpdateDropIncreaseEnd();
        // The 300 for missions stay out of it: 700 x 3 + 300 = 2400. The purse receives just what
        // was added, 2400 - 1000 = 1400, and 4 balls count as 12.
        Assert.Equal((2400L, 1400L, 12L * window.stageExp), (window.coinGUI.GetNowNumber(), run.Rules.User.Gold, window.AccseGUI.GetNowNumber()));
    }

    [Theory]
    [InlineData(BattleType.EventStage, 0, true)]
    [InlineData(BattleType.EventStage, 1, false)]    // experience is shown on the next screen, which offers it itself
    [InlineData(BattleType.NormalBattle, 0, false)]
    [InlineData(BattleType.CoinDungeon, 0, false)]   // no time is left
    public void Only_some_wins_can_be_played_again_at_once(BattleType kind, int balls, bool isOffered)
    {
        using var run = new WindowRun();
        run.Rules.User.SetTutorialsList(TutorialsType2.FinishTutorial);
        run.Rules.State.SelectBattleType = kind;
        var window = run.Battle.battleClearGUI!;
        window.UpdateExp(DropItemType.ExpWeapon, balls);
        Assert.Equal(isOffered, window.CheckRetryButton());
        // The decision is stored as well, 1 or 0 under RetryFlg0, so the check must run before
        // this is read.
        Assert.Equal(isOffered ? 1 : 0, Preferences.GetInt("RetryFlg0"));
    }

    [Fact]
    public void Nobody_bets_more_tickets_than_there_are()
    {
        using var run = new WindowRun();
        var offer = run.Battle.battleExShipBonusGUI!;
        run.Rules.User.saveTicket(true, 3);
        offer.SetAllActive(true);
        offer.Open(new() { price = 10_000, allNum = 100, needTicketNum = 1 });
        Assert.False(offer.buttonPosObjList[1]!.ActiveSelf);
        offer.TapRedTicketChallenge();
        run.Run.Seconds(1);
        for (var i = 0; i < 5; i++)
            offer.TapPlusButton();
        // Five raises from 1 would make 6, but the 3 tickets held are the limit: 10,000 x 100 x 3
        // = 3,000,000.
        Assert.Equal((3, 3_000_000L, "3,000,000"), (offer.useTicketNum, offer.tiaraAllCoinGetNum2, offer.labelTiaraAllGetCoinNum2!.Text));
        Assert.False(offer.window2ButtonBoxList[1]!.Enabled);
        offer.TapBackButton();
        run.Run.Seconds(1);
        Assert.Equal((1, QorBattleExShipBonusGUI.SelectInfo.NONE, true), (offer.useTicketNum, offer.selectInfo, offer.window1!.Active));
    }

    /// <summary>By the levels; but an enemy that one blow would fell is no danger.</summary>
    [Theory]
    [InlineData(25, 1000, QorBattleExBossGUI.DangerTypes.UltraDanger)]
    [InlineData(7, 1000, QorBattleExBossGUI.DangerTypes.Danger)]
    [InlineData(2, 1000, QorBattleExBossGUI.DangerTypes.None)]
    [InlineData(25, 50, QorBattleExBossGUI.DangerTypes.None)]
    public void Extra_bosses_are_announced(int level, int hp, QorBattleExBossGUI.DangerTypes danger)
    {
        using var run = new WindowRun();
        // An attack of 100 against a defence of 10 fells 50 HP in one blow, but not 1000; so level
        // 25 is UltraDanger in the first row and None in the last.
        run.Rules.User.CharaInfo!.charaAtk = 100;
        foreach (var (id, text) in (ReadOnlySpan<(int, string)>)[(800000927, "0"), (800000928, "10"), (800002041, "100"),
            (800002042, "1"), (800002045, "0")])
            run.Rules.Text(id, text);
        run.Rules.Table("enemys", "id lv_rank1 def_rank1 hp_rank1 stun_resist", $"900 {level} 10 {hp} 0");
        Assert.Equal(danger, QorBattleExBossGUI.GetDangerType(true, 900, true));
    }

    [Fact]
    public void A_score_is_counted_up_and_may_be_below_zero()
    {
        using var run = new WindowRun();
        (run.Record.ultimateInfo.CoinPoint, run.Record.ultimateInfo.TotalScore, run.Record.ultimateInfo.HishScore) = (70, -1234, 10);
        var window = run.Battle.battleScoreGUI!;
        window.ShowWindow(true);
        window.Init();
        Assert.False(window.nextButtonPermitFlag);
        run.Run.Seconds(3);
        // A total below zero has a label of its own, and -1234 does not beat the best of 10. The
        // button is permitted once the count is over.
        Assert.Equal(("-1,234", 70L, false, true),
            (window.MinusTotalScore.Text, window.NumberAnimations[2].GetDispNumber(), window.isOverScore, window.nextButtonPermitFlag));
    }

    /// <summary>
    /// Minutes, seconds and hundredths: 61.5 is 1, 1 and 50. 59.994 stays at 99 hundredths and does
    /// not spill into the next minute. A time of 0 stands for none.
    /// </summary>
    [Theory]
    [InlineData(59.994f, "00:59:99")]
    [InlineData(61.5f, "01:01:50")]
    [InlineData(0, "stopped")]
    public void Times_are_written(float seconds, string text)
    {
        using var run = new WindowRun();
        Assert.Equal(text, run.Battle.battleClearGUI!.CreateClearTimeString(seconds));
    }
}
