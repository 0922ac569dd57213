/*
 * Drives a headless game by touches and checks what a battle leaves behind in the player's status,
 * on the map and in the stored resume data. A test goes to the map, lets EnterBattle or Choose tap
 * through the selection, and gives Play a condition that ends the shooting. Win and Lose force the
 * outcome by changing hit points while Play runs; TakeEverything, LeaveRanks and HearEverything
 * then clear away what covers the map. Conditions passed to game.Until often act as well as ask,
 * because they touch the screen on each pass. The map object has to be looked up again after a
 * battle.
 */
using System.Runtime.CompilerServices;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Results;
using Vantoria.Game.Battle.Units;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Window.Tests;

/// <summary>From the map through a battle that is really played, and back.</summary>
public sealed class BattleWalkTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so no test sees the game of
    /// another one, and Dispose ends it even after a failed assertion.
    /// </summary>
    readonly WalkedGame game = new();

    /// <summary>Each window over the map that was answered.</summary>
    readonly HashSet<STAGE_PHASE> answered = [];

    HeadlessRun Run => game.Run;

    /// <summary>
    /// Asked of the singleton at each use, so that a condition which is polled across a restart or
    /// a change of scene doesn't hold on to a former manager.
    /// </summary>
    static QorBattleManager Battle => QorBattleManager.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Follows stage 101 to its end without help: hit points stay as they are, and the shots alone
    /// have to win. The second battle only has to get past its first turn.
    /// </summary>
    [Fact]
    public void A_new_player_wins_the_first_battle_and_is_led_to_the_next_stage()
    {
        game.EnterMap();
        EnterBattle();
        Play(() => Battle.battleState == BattleState.WinGUI);
        // A flawless win brings a ticket first, which stays until the screen is touched.
        game.Until(() =>
        {
            // A touch counts only once EnableTap is set, so the touch is repeated on each pass
            // until the button behind the ticket can be found.
            if (Objects.First<QorTicketGetPerform>() is { EnableTap: true })
                game.TouchAt(new(Screen.Width / 2f, Screen.Height / 2f));
            return Taps.FindButton("TapNextButton", out _);
        });
        game.Touch("TapNextButton");
        game.Until(() => WalkedGame.Shown is QorBattleResultScene);
        TakeEverything();

        // The result scene hands over to a map that is still being set up; its selection is read
        // only after InitStageSelect has become false.
        game.Until(() => WalkedGame.Shown is QorStageSelectManager { InitStageSelect: false });
        var map = Objects.First<QorStageSelectManager>()!;
        HearEverything(map);
        // Nothing was tapped on the new map except messages, so 102 is the map's own choice after
        // the win in 101.
        Assert.Equal(102, map.SelectStageID);
        Assert.True(QorUserStatusManager.Instance.GetLevel() > 1);
        EnterBattle("102Button");
        Play(() => Battle is { battleState: BattleState.Battle, battleTurn: > 1 });
    }

    /// <summary>
    /// Needs EnterFirstMap and the lessons in their natural order, so KnowTheKitchen is called only
    /// at the very end, before a stage is chosen by name.
    /// </summary>
    [Fact]
    public void A_finger_leads_a_new_player_through_three_stages_to_the_whole_map()
    {
        game.EnterFirstMap();
        for (var stage = 101; stage <= 103; stage++)
        {
            // A stage may begin with a story or at once with the battle. Either scene ends the
            // search for the finger, and ReachBattle goes the rest of the way.
            FollowFinger(() => WalkedGame.Shown is QorStoryScene or QorBattleScene);
            game.ReachBattle();
            Assert.Equal(stage, QorDynamicStatusManager.Instance.SelectStageID);
            Win();
        }
        // After the third win the finger points away from the stages. SceneMove has to be false
        // too, since the scene object exists before its entrance is over.
        FollowFinger(() => Objects.First<QorSlotScene2>() is { SceneMove: false });
        // Prizes are told when they are won; new friends wait until there is less to learn.
        Assert.Empty(QorDynamicStatusManager.Instance.Untold.Rewards);
        // AnswerNotice adds to this set whenever it touches an answer, so it covers the messages
        // met on the way through all three stages.
        Assert.DoesNotContain(STAGE_PHASE.FRIEND_REQUEST, answered);
        var loft = Objects.First<QorSlotScene2>()!;
        game.ReadHelp();
        Assert.True(loft.TutorialManager.NowTutorials);
        // Whoever comes rides along if the player likes.
        game.Touch("Tap1RunButton");
        game.Touch("TapSlotOK");
        // Two kinds of screens can lie over the confirmation, a preview with a button of its own
        // and a new item that takes a touch anywhere. Whichever is there gets one touch per pass.
        game.Until(() =>
        {
            if (Taps.FindButton("TouchSkillPreviewPause", out var next))
                game.TouchAt(next);
            else if (Objects.First<QorNewItemGet>() != null)
                game.TouchAt(new(480, 320));
            return Taps.FindButton("TapOK", out _);
        });
        game.Touch("TapOK");
        game.Until(() => Objects.First<QorPartyScene>() is { SceneMove: false });
        Run.Seconds(1);
        game.ReadHelp();
        Objects.First<QorPartyScene>()!.TapBack();
        game.Until(() => game.IsMapFree);
        var map = Objects.First<QorStageSelectManager>()!;
        // With no lesson left and the menu button active, the player may go where they like; stage
        // 104 is then entered without the finger.
        Assert.Equal(TutorialsType2.None, map.sTutorialManager.TutorialsType);
        Assert.True(map.MenuButton!.Active);
        KnowTheKitchen();
        EnterBattle("104Button");
    }

    /// <summary>Ignores everything except messages that have to be read.</summary>
    void FollowFinger(Func<bool> reached) => game.Until(() =>
    {
        // The arrow or its mark may be missing or already destroyed between two lessons. Then
        // nothing is touched in this pass, and only the goal and the messages are looked at.
        if (Objects.First<QorStageSelectManager>()?.ArrowScript.Alive()?.Mark.Alive() is { } mark)
        {
            // The mark has a position in the world of the interface camera, while a touch needs
            // screen coordinates.
            var place = QorSceneManager.Instance.UICamera.WorldToScreen(mark.Position);
            game.TouchAt(new(place.X, place.Y));
            Run.Seconds(1);
        }
        // The goal is tested before messages are answered, so that nothing is touched any more
        // once the wanted scene is there.
        if (reached())
            return true;
        AnswerNotice();
        return false;
    });

    /// <summary>
    /// Stage 10001 lies in area -1, one step to the left of the first isle. The test checks that
    /// the place survives both a long pause and a battle.
    /// </summary>
    [Fact]
    public void An_event_is_found_beside_the_first_isle_and_after_a_win_the_player_is_back_at_its_ranks()
    {
        game.EnterMap();
        KnowTheKitchen();
        game.Touch("TapAreaCursorLeft");
        // The isle slides in.
        Run.Seconds(1.5f);
        game.Touch("TapGuideButton");
        game.Until(() => QorPopUpManager.Instance.CheckDrawtutorials());
        game.ReadHelp();
        game.Touch("TapEventStageButton");
        var map = Objects.First<QorStageSelectManager>()!;
        game.Until(() => map.StagePhase == STAGE_PHASE.RANK_LIST);
        Run.Seconds(1);
        map.sMenuController.inputBackButtonEvent();
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        Run.Seconds(1);

        // After a long absence it is asked for again, and the player is still there.
        Run.Pause(true);
        // Moves the start of the absence back by twice the allowed time, so that the limit is
        // exceeded without waiting for it.
        map.ResumeTime -= 2 * map.OverResumeTime;
        Run.Pause(false);
        // The beginning has to be seen before the end: IsResume is still false right after the
        // pause, and the second wait alone would pass at once.
        game.Until(() => map.IsResume);
        game.Until(() => !map.IsResume);
        Run.Seconds(1);
        game.ReadNews();
        EnterBattle("10001Button");
        Win();
        // TakeEverything also stops at other phases, so the list of ranks and its stage are
        // demanded here.
        game.Until(() => WalkedGame.Shown is QorStageSelectManager { StagePhase: STAGE_PHASE.RANK_LIST, SelectStageID: 10001 });
        Run.Seconds(1);
        map = Objects.First<QorStageSelectManager>()!;
        map.sMenuController.inputBackButtonEvent();
        HearEverything(map);
        // The player is still in area -1, and the win in the first rank has opened the second.
        Assert.Equal((-1, 2), (map.StageIconBaseMoveManager.NowArea, QorUserStatusManager.Instance.GetStageClearData(10001)!.OpenRank));
    }

    [Fact]
    public void A_hunter_reads_the_board_beats_one_of_three_and_has_its_level()
    {
        game.EnterMap();
        KnowTheKitchen();
        var map = Objects.First<QorStageSelectManager>()!;
        // The board is shown to experienced players.
        var player = QorUserStatusManager.Instance;
        // The level and the clear count are written straight into the player's status. The map was
        // built before that, so its board has to be set up again to take notice.
        player.SaveLevel(20);
        player.GetStageClearData(QorUserData.FirstStage)!.Clear = 1;
        map.StageIconBaseController.InitSubjugationStage();
        game.Touch("TapSubjugationSignboard");
        game.Until(() => map.StagePhase == STAGE_PHASE.SUBJUGATION_INFO);
        Run.Seconds(1);
        // Kept for the check at the end, because the map that holds the selection is replaced by
        // the battle.
        var hunt = map.SelectSubjugationStageClass!;
        game.Touch("TapRewardListButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.REWARD_LIST_POPUP);
        Run.Seconds(1);
        map.sMenuController.inputBackButtonEvent();
        game.Until(() => map.StagePhase == STAGE_PHASE.SUBJUGATION_INFO);
        Run.Seconds(1);

        // The last of the three is the strongest.
        var (foe, level) = (map.SubjugationInfoPopUp!.EnemyID[2], map.SubjugationInfoPopUp.CalcEnemyLevel[2]);
        Assert.All(map.SubjugationInfoPopUp.FriendBoostInfo.ParamIcon[..2], icon => Assert.NotNull(icon.Record));
        map.SubjugationInfoPopUp.TapEnemyIcon(map.SubjugationInfoPopUp.SubjugationEnemyUIList[2].Object);
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_BACKER);
        Run.Seconds(1);
        Choose(("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO), ("Kick", STAGE_PHASE.GOTO_BATTLE));
        Play(() => Battle.battleState == BattleState.Battle);
        // Comparing whole sequences also checks the number: exactly one enemy must stand there,
        // and it must be the one the table names for the chosen foe.
        Assert.Equal([QorDataTableManager.Instance.GetIntFromLabel("mst_subjugation_enemys", foe, "enemyid_1")],
            Battle.enemyUnits.Select(enemy => ((QorEnemyBattleController2)enemy!).popEnemyID));
        Win();
        map = Objects.First<QorStageSelectManager>()!;
        HearEverything(map);
        // Without any clear data the result is (0, 0), which fails the comparison instead of
        // throwing.
        Assert.Equal((level, 1),
            QorUserStatusManager.Instance.GetStageClearData(hunt.stageID) is { } won ? (won.SubjugationLevel, won.SubjugationCount) : default);
    }

    /// <summary>
    /// Walks through the three kinds of map, from the world to the universe and into a planet's
    /// area, and after the battle the same way back.
    /// </summary>
    [Fact]
    public void A_stage_of_another_planet_is_won_and_gives_honey()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        KnowTheKitchen();
        map.sController.StartMoveWorld();
        Arrive(DRAW_MAP_TYPE.UNIVERSE);
        // Index 0 opens the first planet; -1, further down, closes it and returns to the universe.
        map.sController.StartPlanetAreaSelect(0);
        Arrive(DRAW_MAP_TYPE.P_AREA_SELECT);
        HearEverything(map);
        // A planet's stages have rank lists and rank buttons of their own, so WayInto doesn't fit
        // and the steps are written out.
        Choose(("201101Button", STAGE_PHASE.FRONTIER_RANK_LIST), ("FrontierLevelBase1", STAGE_PHASE.SELECT_BACKER),
            ("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO),
            ("Kick", STAGE_PHASE.GOTO_BATTLE));

        Win();
        map = LeaveRanks();
        HearEverything(map);
        Assert.True(QorUserStatusManager.Instance.GetItemNumInfo(1030003) >= 40);
        Arrive(DRAW_MAP_TYPE.P_AREA_SELECT);
        Assert.Equal(2, QorUserStatusManager.Instance.GetStageClearData(201101)!.OpenRank);
        map.sController.StartPlanetAreaSelect(-1);
        Arrive(DRAW_MAP_TYPE.UNIVERSE);
        map.sController.StartMoveWorld();
        Arrive(DRAW_MAP_TYPE.WORLD_MAP);
        EnterBattle();

        // Uses the variable map and not a copy of it, so after LeaveRanks has assigned the new map
        // it is that one which is asked. Loading must be over before the type is compared.
        void Arrive(DRAW_MAP_TYPE world)
        {
            game.Until(() => !map.sMenuController.resourceLoadWait);
            Assert.Equal(world, map.DrawMapType);
        }
    }

    /// <summary>
    /// Wins 201103 on the first planet, then the guardian's battle 202900, and expects the planet
    /// at index 1 to be open with its first stage on display.
    /// </summary>
    [Fact]
    public void Whoever_beats_the_guardian_sees_the_next_planet_unwrapped_and_lands_there()
    {
        game.EnterMap();
        KnowTheKitchen();
        var map = Objects.First<QorStageSelectManager>()!;
        map.sController.StartMoveWorld();
        Arrive();
        map.sController.StartPlanetAreaSelect(0);
        Arrive();
        HearEverything(map);
        Choose(("201103Button", STAGE_PHASE.FRONTIER_RANK_LIST), ("FrontierLevelBase1", STAGE_PHASE.SELECT_BACKER),
            ("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO),
            ("Kick", STAGE_PHASE.GOTO_BATTLE));
        Win();
        map = LeaveRanks();
        HearEverything(map);
        map.sController.StartPlanetAreaSelect(-1);
        Arrive();

        // She is awake now.
        Tap();
        // The first tap brings out the guardian, and only the second one challenges her.
        Assert.True(map.PlanetIconController!.Planets[1].guardianObject!.Active);
        Tap();
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_BACKER);
        Run.Seconds(1);
        // The guardian has neither a stage button nor ranks; the selection begins with the helper.
        Choose(("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO), ("Kick", STAGE_PHASE.GOTO_BATTLE));
        Assert.Equal(202900, QorDynamicStatusManager.Instance.SelectStageID);
        Win();
        game.Until(() => WalkedGame.Shown is QorStageSelectManager { InitStageSelect: false, DrawMapType: DRAW_MAP_TYPE.UNIVERSE });
        map = Objects.First<QorStageSelectManager>()!;
        HearEverything(map);
        Run.Seconds(3);
        // Both the lock and the guardian must be gone. They are read three seconds after the last
        // message, when the unwrapping has had time to run.
        Assert.Equal((false, false),
            (map.PlanetIconController!.Planets[1].lockStarObject.Active, map.PlanetIconController!.Planets[1].guardianObject!.Active));
        Tap();
        Arrive();
        Assert.Equal(DRAW_MAP_TYPE.P_AREA_SELECT, map.DrawMapType);
        HearEverything(map);
        // Only the beginning of the entry is compared, so whatever follows the button's name
        // doesn't matter.
        Assert.Contains(Eyes.Buttons(), button => button.StartsWith("202101Button", StringComparison.Ordinal));

        void Tap()
        {
            map.PlanetIconController!.Planets[1].TapPlanet();
            Run.Seconds(2);
        }

        // Unlike its namesake in the test above, it checks no type of map; it waits for loading
        // and gives the movement a second.
        void Arrive()
        {
            game.Until(() => !map.sMenuController.resourceLoadWait);
            Run.Seconds(1);
        }
    }

    /// <summary>
    /// Five defeats in one go, and their order matters: the first goes on for nothing, the second
    /// costs a ticket, the third is declined and retried, the fourth is free again and the fifth
    /// ends on the map. With n tickets at the start, n - 1 remain from the second defeat on.
    /// </summary>
    [Fact]
    public void A_lost_battle_goes_on_first_for_nothing_then_for_a_ticket_and_without_one_ends_on_the_map()
    {
        game.EnterMap();
        var tickets = QorUserStatusManager.Instance.ContinueTicketNum;
        EnterBattle();
        Lose();
        game.Until(() => QorPopUpManager.Instance.CheckDrawtutorials());
        game.ReadHelp();
        game.Touch("TapContinueButton");
        game.Until(() => Battle.battleState == BattleState.Battle);
        // The first continuation leaves the count as it was, and no OK button had to be touched
        // for it.
        Assert.Equal(tickets, QorUserStatusManager.Instance.ContinueTicketNum);

        Lose();
        game.Touch("TapContinueButton");
        game.Touch("TapContinueOkButton");
        game.Until(() => Battle.battleState == BattleState.Battle);
        // The running state alone could hold while somebody still lies on the ground, so each unit
        // of the party is asked.
        Assert.True(Battle.playerUnits.TrueForAll(unit => unit.IsRunning()));
        Assert.Equal(tickets - 1, QorUserStatusManager.Instance.ContinueTicketNum);

        Lose();
        game.Touch("TapContinueButton");
        game.Touch("TapCancelButton");
        game.Touch("TapRetryButton");
        // Turn 1 shows that the battle began again and wasn't merely continued.
        game.Until(() => Battle is { battleState: BattleState.Battle, battleTurn: 1 });

        // After so many defeats the battle is continued once more without a price.
        Lose();
        game.Touch("TapContinueButton");
        game.Until(() => Battle.battleState == BattleState.Battle);
        Assert.Equal(tickets - 1, QorUserStatusManager.Instance.ContinueTicketNum);

        Lose();
        game.Touch("TapWorldButton");
        game.ReadNews();
        Assert.Equal(tickets - 1, QorUserStatusManager.Instance.ContinueTicketNum);
        Run.Seconds(5);
        // Entering once more proves that nothing of the abandoned battle blocks the map.
        EnterBattle();
    }

    /// <summary>An evening has fifty battles. Skills and effects that wait for their next use are the ones that are easily kept for ever.</summary>
    [Fact]
    public void Nothing_of_a_battle_is_kept_in_memory_after_it()
    {
        game.EnterMap();
        List<WeakReference> former = [];
        // Checks lag one battle behind. After the first the list is empty, after the second it
        // holds the parts of the first, after the third those of the second; two rounds would test
        // only one battle.
        for (var battle = 0; battle < 3; battle++)
        {
            EnterBattle();
            // Goes past the first turn, so that shots have been fired before the parts are listed.
            Play(() => Battle is { battleState: BattleState.Battle, battleTurn: > 1 });
            var parts = PartsOfBattle();
            Lose();
            game.Until(() =>
            {
                game.ReadHelp();
                return Taps.FindButton("TapWorldButton", out _);
            });
            game.Touch("TapWorldButton");
            game.ReadNews();
            Run.Seconds(5);
            // The first collection finds what has finalizers, the wait lets them run, and the
            // second one frees what they still held.
            GC.Collect();
            GC.WaitForPendingFinalizers();
            GC.Collect();
            // Of the last one a list of what was drawn or searched may still know.
            Assert.Empty(Kept(former));
            former = parts;
        }
    }

    // In a method of its own, so that nothing on the stack keeps them.
    [MethodImpl(MethodImplOptions.NoInlining)]
    static List<WeakReference> PartsOfBattle() =>
        [
            .. Objects.All<QorSkill2>(inactive: true).Select(skill => new WeakReference(skill)),
            .. Objects.All<ParticleSystem>(inactive: true).Select(effect => new WeakReference(effect)),
        ];

    /// <summary>
    /// A collected part has a null target, which OfType drops. What is left exists as a managed
    /// object, so `part == null` can be true only through the engine's own comparison, for a
    /// destroyed component that something still refers to. The list is built here in full, so no
    /// lazy query carries parts to the caller.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static IEnumerable<string> Kept(List<WeakReference> parts) =>
        [.. parts.Select(part => part.Target).OfType<Component>().Where(part => part == null)
            .Select(part => $"{part.GetType().Name} {part.Object?.Name}")];

    /// <summary>
    /// The saved battle may vanish only when the player has declined it and confirmed that. A
    /// failed login and the back key both have to leave it in place.
    /// </summary>
    [Fact]
    public void Who_gives_up_a_killed_battle_is_free_for_the_next()
    {
        game.EnterMap();
        EnterBattle();
        Play(() => Battle is { battleState: BattleState.Battle, battleTurn: > 1 });
        game.Restart();
        game.EnterLogin();
        game.Tap("Button1");
        // Without a connection, and without the patience for another try, the battle still waits.
        game.Cut("login", arrives: false);
        game.Touch("TapYes");
        game.Touch("TapNo");
        game.EnterLogin();
        game.Tap("Button1");
        // The back key is no answer.
        Run.Seconds(1);
        Input.Type(Key.Escape);
        Run.Frames(2);
        // The key has closed the question, yet the data of slot 0 is still there.
        Assert.Equal((false, true), (QorPopUpManager.Instance.CheckDrawPopUp(), QorBattleResume.Instance.CheckData(0)));
        game.Tap("Button1");
        // The first touch declines the battle, the second confirms that it is given up.
        game.Touch("TapNo");
        game.Touch("TapYes");
        game.ReadNews();
        Assert.False(QorBattleResume.Instance.CheckData(QorUserStatusManager.Instance.SelectSlot));
        Run.Seconds(5);
        EnterBattle();
        game.Until(() => Battle is { battleState: BattleState.Battle, nowWaveIndex: 0, battleTurn: 1 });
    }

    /// <summary>
    /// Kills the game at four points: before the battle has loaded, in its second wave, at the
    /// victory screen and in the result scene. Each time the player must come back to the same
    /// place.
    /// </summary>
    [Fact]
    public void A_game_that_was_killed_goes_on_in_the_battle_and_in_its_result()
    {
        game.EnterMap();
        EnterBattle();
        // The server has been paid, and nothing is loaded yet.
        Resume();
        game.Until(() => Battle is { battleState: BattleState.Battle, nowWaveIndex: 0, battleTurn: 1 });
        // Wave index 1 and a turn after the first make the saved state differ from that of a new
        // battle.
        Play(() => Battle is { battleState: BattleState.Battle, nowWaveIndex: 1, battleTurn: > 1 });
        // Taken as text, so later changes to the units can't alter it.
        var foes = Foes();
        Resume();
        game.Until(() => WalkedGame.Shown is QorBattleScene && Battle.battleState == BattleState.Battle);
        Assert.Equal(foes, Foes());

        // A won battle can't be given up.
        Play(() => Battle.battleState == BattleState.WinGUI);
        Resume("TapOK");
        game.Until(() => Battle is { battleState: BattleState.WinGUI });
        game.Touch("TapNextButton");
        game.Until(() => Taps.FindButton("getAllAction", out _));
        Resume("TapOK");
        game.Until(() => WalkedGame.Shown is QorBattleResultScene);
        TakeEverything();
        game.Until(() => WalkedGame.Shown is QorStageSelectManager { StagePhase: STAGE_PHASE.SELECT_STAGE, SelectStageID: 102 });
        Assert.Empty(Run.Errors);

        // Hit points are kept as whole numbers.
        static string Foes() => $"{Battle.nowWaveIndex}: {string.Join(", ", Battle.enemyUnits.Select(unit => $"{unit.Name} {(int)unit.hpPower}"))}";

        // A running battle asks whether to go on, hence the answer yes; for a won one there is
        // only OK to touch.
        void Resume(string answer = "TapYes")
        {
            game.Restart();
            game.EnterLogin();
            game.Tap("Button1");
            game.Touch(answer);
        }
    }

    /// <summary>
    /// With true the request gets through and only its reply is missing, so the next login leads
    /// into the battle. With false nothing has begun, and the login must end on the map without
    /// saved data.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_battle_begins_after_all_if_only_the_servers_answer_was_lost(bool arrives)
    {
        game.EnterMap();
        game.Cut("battleplanning", arrives);
        // Follow is used instead of EnterBattle, which would go on to wait for a battle that can't
        // come while the connection is cut.
        Follow(WayInto("101Button"));
        LeaveForTitle();
        if (arrives)
        {
            game.Until(() => Battle is { battleState: BattleState.Battle, nowWaveIndex: 0, battleTurn: 1 });
            // A token other than zero shows that the battle has the server's data and was not
            // merely drawn.
            Assert.NotEqual(0, QorDynamicStatusManager.Instance.BattleData.token);
        }
        else
        {
            game.ReadNews();
            Assert.False(QorBattleResume.Instance.CheckData(QorUserStatusManager.Instance.SelectSlot));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_won_battle_outlasts_a_lost_connection(bool arrives)
    {
        const int wonInFourKicks = 4032;
        game.EnterMap();
        EnterBattle();
        // Stops at the result scene, where Win would run on to the map. The connection has to be
        // cut in between, before the result is reported.
        WinTreasures();
        game.Cut("battleresult", arrives);
        // Goes on taking prizes until the failed request shows its question.
        game.Until(() =>
        {
            TakeNext();
            return Taps.FindButton("TapNo", out _);
        });
        LeaveForTitle();
        game.Touch("TapOK");
        // That its prizes are there already.
        if (arrives)
            game.Touch("TapOK");
        game.Until(() => WalkedGame.Shown is QorBattleResultScene);
        TakeEverything();
        // Only the battle itself knows of them.
        Assert.Contains(wonInFourKicks, QorUserStatusManager.Instance.GetClearAchievementList());
        // The pattern also fails when there is no data for the stage at all, without an exception.
        Assert.True(QorUserStatusManager.Instance.GetStageClearData(102) is { Open: true });
    }

    /// <summary>The request is not repeated; the player logs in anew.</summary>
    void LeaveForTitle()
    {
        game.Touch("TapNo");
        game.EnterLogin();
        game.Tap("Button1");
    }

    /// <summary>Marks the kitchen's lesson as seen, since the experience of the battles would start it.</summary>
    static void KnowTheKitchen() => QorUserStatusManager.Instance.SetTutorialsList(TutorialsType2.ItemMixed);

    /// <summary>Experience first, then treasures; news fill the screen until they are tapped away, and some victories end with a story.</summary>
    void TakeEverything() => game.Until(() =>
    {
        game.SkipStory();
        TakeNext();
        AnswerNotice();
        return WalkedGame.Shown is QorStageSelectManager { StagePhase: STAGE_PHASE.SELECT_STAGE or STAGE_PHASE.OPEN_STAGE or STAGE_PHASE.RANK_LIST
            or STAGE_PHASE.FRONTIER_RANK_LIST };
    });

    /// <summary>After a planet's battle the map shows its next rank, whatever other messages come first.</summary>
    QorStageSelectManager LeaveRanks()
    {
        // Waits through the result scene and the messages on the map. The phase is tested before
        // anything is answered, so the list itself is not touched away.
        game.Until(() =>
        {
            if (WalkedGame.Shown is not QorStageSelectManager shown)
                return false;
            if (shown.StagePhase == STAGE_PHASE.FRONTIER_RANK_LIST)
                return true;
            AnswerNotice();
            return false;
        });
        // Looks again after three seconds, since the list must stay and not only flash by between
        // two messages.
        Run.Seconds(3);
        var map = Objects.First<QorStageSelectManager>()!;
        Assert.Equal(STAGE_PHASE.FRONTIER_RANK_LIST, map.StagePhase);
        map.sMenuController.inputBackButtonEvent();
        return map;
    }

    /// <summary>
    /// Makes at most one touch per call and is meant to be polled. Whatever covers the screen goes
    /// first, with a touch near the corner; the button for all prizes is tried only when nothing
    /// lies over it.
    /// </summary>
    void TakeNext()
    {
        if (QorPopUpManager.Instance.CheckDrawtutorials() || Objects.All<ResultCutIn>().Any(news => news.enableTap)
            || Objects.First<QorNewItemGet>() != null)
            game.TouchAt(new(5, 5));
        else if (Taps.FindButton("getAllAction", out var button))
            game.TouchAt(button);
    }

    /// <summary>Reads the map's messages about mastered items, before and after a battle, feats, prizes and helpers who may become friends.</summary>
    void AnswerNotice()
    {
        if (Objects.First<QorNewItemGet>() != null)
            game.TouchAt(new(5, 5));
        game.ReadHelp();
        // The first arm that fits decides, so the phase of the map goes before its flags. Without
        // a map, or with nothing to answer, the result is empty and no button is looked for.
        var answer = Objects.First<QorStageSelectManager>() switch
        {
            // News lead into the post hatch, where the first one is open.
            { StagePhase: STAGE_PHASE.ADD_SCENE } => Taps.FindButton("TapBack", out _) ? "TapBack" : "TapBackButton",
            { StagePhase: STAGE_PHASE.GENERIC_MESSAGE } => Taps.FindButton("TapNOButton", out _) ? "TapNOButton" : "TapOKButton",
            { StagePhase: STAGE_PHASE.ACHIEVEMENT_CLEAR } => "TapCloseButton",
            { DrawItemMasterNotice: true } => "TapOKButton",
            { } map when map.sController.GeteffectFlg() => "TapCloseButton",
            _ => "",
        };
        // A message can be announced before its button is on the screen. The call then does
        // nothing, and the next pass tries again.
        if (answer == "" || !Taps.FindButton(answer, out var button))
            return;
        game.TouchAt(button);
        answered.Add(Objects.First<QorStageSelectManager>()!.StagePhase);
    }

    /// <summary>Reads all messages. Those that the server has to confirm come a moment later.</summary>
    void HearEverything(QorStageSelectManager map)
    {
        const float calm = 2;
        Run.Seconds(1);
        var since = Time.Now;
        game.Until(() =>
        {
            AnswerNotice();
            // Each message or waiting task starts the quiet time anew. If the last one ends after
            // 1.5 seconds, the method returns at 3.5 at the earliest.
            if (!game.IsMapFree || map.GetTask()!.Count > 0)
                since = Time.Now;
            return Time.Now - since >= calm;
        });
    }

    /// <summary>Against enemies that are meant for an older party.</summary>
    void Win()
    {
        WinTreasures();
        TakeEverything();
    }

    /// <summary>
    /// Wins and stops in the result scene, with the prizes not yet taken. The changes are repeated
    /// on each pass because later waves bring new units with full strength.
    /// </summary>
    void WinTreasures()
    {
        Play(() =>
        {
            foreach (var unit in Battle.enemyUnits)
            {
                // Math.Min lowers 500 to 1 but leaves 0 at 0, so that nobody who is already beaten
                // gets up again.
                unit.hpPower = Math.Min(unit.hpPower, 1);
                // This shield is too strong for the party.
                unit.DeleteSkillBuff([BuffType.SuperOnmyouji], false);
            }
            // Whoever only throws straight at somebody never finds the lever.
            foreach (var unit in Battle.gimmickUnits)
                if (unit is QorFrontierSwitchLinkGimmickBattleController { IsOn: false } door)
                    door.OnSwitch(true, useSkill: false, instant: false);
            // Without kicks left the battle is continued, for nothing or for a ticket.
            if (Battle.battleState == BattleState.Lose)
            {
                // A lesson may cover the buttons after the first defeat and has to be read before
                // they can be found.
                game.ReadHelp();
                // The confirmation comes from the continue button, so it is tried first; a free
                // continuation never shows it, and then the second name is enough.
                foreach (var way in (string[])["TapContinueOkButton", "TapContinueButton"])
                    if (Taps.FindButton(way, out var place))
                        game.TouchAt(place);
            }
            return Battle.battleState == BattleState.WinGUI;
        });
        // The present for all missions is looked at first.
        game.Until(() =>
        {
            if (Objects.First<QorTicketGetPerform>() != null)
                game.TouchAt(new(5, 5));
            return Taps.FindButton("TapNextButton", out _);
        });
        game.Touch("TapNextButton");
        game.Until(() => WalkedGame.Shown is QorBattleResultScene);
    }

    /// <summary>
    /// The values are set on each pass, so damage to the enemies is made good before it can add up
    /// to a victory.
    /// </summary>
    void Lose() => Play(() =>
    {
        // One blow is enough for the party, and none for the others.
        foreach (var unit in Battle.playerUnits)
            unit.hpPower = Math.Min(unit.hpPower, 1);
        foreach (var unit in Battle.enemyUnits)
            unit.hpPower = 1_000_000;
        return Battle.battleState == BattleState.Lose;
    });

    void EnterBattle(string stage = "101Button") => Choose(WayInto(stage));

    /// <summary>
    /// Each pair names a button and the phase that the map must reach after it is tapped; Follow
    /// depends on this order.
    /// </summary>
    static (string Button, STAGE_PHASE Next)[] WayInto(string stage) =>
        [
            (stage, STAGE_PHASE.RANK_LIST), ("LevelBase1", STAGE_PHASE.SELECT_BACKER), ("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO),
            ("Kick", STAGE_PHASE.GOTO_BATTLE),
        ];

    /// <summary>Tap by tap into a battle.</summary>
    void Choose(params ReadOnlySpan<(string Button, STAGE_PHASE Next)> steps)
    {
        Follow(steps);
        game.ReachBattle();
    }

    /// <summary>
    /// Expects the map to be shown, and leaves it in the last phase of the steps without waiting
    /// for the battle, which is left to Choose.
    /// </summary>
    void Follow(ReadOnlySpan<(string Button, STAGE_PHASE Next)> steps)
    {
        foreach (var (button, next) in steps)
        {
            // While a stage has a single rank, there is nothing to choose.
            if (Objects.First<QorStageSelectManager>()!.StagePhase == next)
                continue;
            game.Until(() => Objects.All<ButtonMessage>().Any(one => one.Object.Name == button));
            game.Tap(button);
            game.Until(() =>
            {
                AnswerNotice();
                // A stage with one rank jumps over its list. Tapping 101Button then leads from the
                // map to SELECT_BACKER instead of RANK_LIST; this accepts it, and the step for
                // LevelBase1 is skipped because its phase is already there.
                return Objects.First<QorStageSelectManager>()!.StagePhase is var phase && (phase == next || phase == STAGE_PHASE.SELECT_BACKER);
            });
            // Gives the window time to slide into place before the next button is tapped.
            Run.Seconds(1);
        }
    }

    /// <summary>
    /// Shoots first and asks afterwards. The condition runs on each pass and may change the battle,
    /// which Win and Lose rely on.
    /// </summary>
    void Play(Func<bool> isOver) => game.Until(() =>
    {
        game.TryShoot();
        return isOver();
    });
}
