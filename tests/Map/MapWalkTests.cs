/*
 * Walks the stage map of the headless game: from a stage over ranks, helpers and party into
 * battle, and through the cards, lists, help and lessons that can come in between. Each test
 * enters the map, takes its QorStageSelectManager and then either touches buttons or sets phases
 * and tasks by hand; StagePhase tells how far the map has come. The player, the battle state and
 * the input lock live in shared managers, so values written there before a step are what the next
 * window shows. Most steps are followed by a second of game time, because a window that still
 * moves can't be relied on to take the next touch.
 */
using Vantoria.Game.Screens.Draws.Scene;

namespace Vantoria.Map.Tests;

public sealed class MapWalkTests : IDisposable
{
    /// <summary>
    /// xUnit builds the class anew for each test, so each walk has a game of its own, and nothing
    /// done to the map in one test reaches the next through this field.
    /// </summary>
    readonly WalkedGame game = new();

    HeadlessRun Run => game.Run;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_player_finds_the_way_into_the_first_battle_and_back_from_every_step()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        Go("Button", STAGE_PHASE.MENU_OPEN);
        GoBack(STAGE_PHASE.SELECT_STAGE);
        Go("101Button", STAGE_PHASE.RANK_LIST);
        GoBack(STAGE_PHASE.SELECT_STAGE);
        Go("101Button", STAGE_PHASE.RANK_LIST);
        Go("LevelBase1", STAGE_PHASE.SELECT_BACKER);
        GoBack(STAGE_PHASE.RANK_LIST);
        Go("LevelBase1", STAGE_PHASE.SELECT_BACKER);
        Go("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO);
        GoBack(STAGE_PHASE.SELECT_BACKER);
        Go("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO);
        Go("Kick", STAGE_PHASE.GOTO_BATTLE);
        game.ReachBattle();
        Assert.True(QorDynamicStatusManager.Instance.BattleData.IsSuccess());

        // A won battle leads back. The stage that it opens can't be entered yet, and must not hold the map.
        var state = QorDynamicStatusManager.Instance;
        // The victory is staged: the result and the opened stage are written to the shared state
        // before the scene changes, so that the new map finds them when it starts.
        state.SelectBattleResult = QorDynamicStatusManager.BattleResult.Win;
        (state.OpenStageID, state.OpenStageType) = (102, QorDynamicStatusManager.OPEN_STAGE_TYPE.STAGE);
        QorSceneManager.Instance.ChangeScene(SCENE.STAGE_SELECT);
        game.Until(() => WalkedGame.Shown is QorStageSelectManager { InitStageSelect: false });
        // The map has come anew, and the local functions capture this variable. Without the new
        // value Go, GoBack and Reach would go on watching the map that was left.
        map = Objects.First<QorStageSelectManager>()!;
        game.ReadNews();
        Assert.Equal((STAGE_PHASE.SELECT_STAGE, 0), (map.StagePhase, map.GetTask()!.Count));

        // After a long pause all data is requested again.
        Run.Pause(true);
        // Moves the stored time back by twice the limit, so that the return counts as late without
        // a real wait. It has to stand between the two calls of Pause: after the first, which
        // begins the pause, and before the second, which ends it.
        map.ResumeTime -= 2 * map.OverResumeTime;
        Run.Pause(false);
        Run.Frames(2);
        // Proves that the new requests have begun. Without this check the wait below could be over
        // at once, with nothing having been requested.
        Assert.True(QorInputManager.Instance.AllStopInput);
        game.Until(() => !map.IsResume && !QorInputManager.Instance.AllStopInput);
        Run.Seconds(1);
        game.ReadNews();
        Go("101Button", STAGE_PHASE.RANK_LIST);

        // Taps, checks that exactly one new yes sound came of it, and waits for the phase. Sounds
        // that were there before the tap are in both lists and drop out in Except; a tap without a
        // sound, or one that is answered twice, fails in Single.
        void Go(string button, STAGE_PHASE next)
        {
            var before = Answers();
            game.Tap(button);
            Assert.Single(Answers().Except(before));
            Reach(next);
        }

        // Each sound has a number of its own in its name.
        static string[] Answers() =>
            [.. QorSoundManager2.Instance.GetAllBelow<AudioSource>().Select(source => source.Name).Where(name => name.Contains(ButtonSounds.Yes))];

        // Calls the menu's back handler directly, without a key, and expects no sound of its own.
        void GoBack(STAGE_PHASE before)
        {
            map.sMenuController.inputBackButtonEvent();
            Reach(before);
        }

        void Reach(STAGE_PHASE phase)
        {
            game.Until(() => map.StagePhase == phase);
            // All tweens have ended.
            Run.Seconds(1);
        }
    }

    [Fact]
    public void A_rank_tells_what_it_drops_and_each_thing_can_be_looked_at()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        game.Tap("101Button");
        game.Until(() => map.StagePhase == STAGE_PHASE.RANK_LIST);
        Run.Seconds(1);
        game.Touch("TapDropItemListWithStageButtonForRankList");
        Run.Seconds(1);
        var drops = map.DropItemWithStageList!;
        var found = drops.Items.Count(cell => cell.IsFound);
        // The upper bound asks for at least one thing not yet found. With 8 cells that means 0 to
        // 7 found; were all 8 found, TapMissing would leave no cell for the touch that follows.
        Assert.InRange(found, 0, drops.Items.Count - 1);
        game.Touch("TapMissing");
        // Only the missing things may stay visible: of 8 cells with 3 found, 5 are active.
        Assert.Equal(drops.Items.Count - found, drops.Items.Count(cell => cell.Object.Active));

        // The way back leaves one window after the other.
        game.Touch("TapCell");
        Run.Seconds(1);
        Assert.NotEqual("", drops.ItemPreViewScr!.Frames[0].labelItemName.Text);
        // The first step back closes the preview alone, so the phase is still that of the drop
        // list. The second leaves the list, which must also clear its cells; drops was kept from
        // before, so that can still be read.
        map.sMenuController.inputBackButtonEvent();
        Run.Seconds(1);
        Assert.Equal((true, STAGE_PHASE.DROP_ITEM_WITH_STAGE_RANK), (drops.ItemPreViewScr == null, map.StagePhase));
        map.sMenuController.inputBackButtonEvent();
        Run.Seconds(1);
        Assert.Equal(STAGE_PHASE.RANK_LIST, map.StagePhase);
        Assert.Empty(drops.Items);
    }

    [Fact]
    public void A_map_at_rest_leaves_nothing_to_the_collector()
    {
        game.EnterMap();
        // The objects that brought the tables go some seconds after the start.
        Run.Seconds(20);
        var left = new List<long>();
        // Each frame is measured by itself, and on this thread only. What the list needs for its
        // own growth isn't counted: the difference is computed before Add runs, and the next
        // reading is taken after it.
        for (var frame = 0; frame < 60; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Run.Frames(1);
            left.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }
        // Now and then a word changes.
        Assert.InRange(left.Count(bytes => bytes > 0), 0, 9);
    }

    [Fact]
    public void Who_comes_back_without_a_connection_can_try_again_and_finds_what_was_open()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        // A visit is staged in a fixed order: BeginVisit with the number of windows to come, then
        // one SetTask for each of them, then CheckEffectCount, which sets the waiting tasks going.
        // The other tests that queue tasks keep the same order and the same match of numbers.
        map.BeginVisit(windows: 1);
        map.SetTask(STAGE_PHASE.NEW_INFO_NUM);
        map.sController.CheckEffectCount();
        Run.Seconds(1);
        Run.Pause(true);
        map.ResumeTime -= 2 * map.OverResumeTime;
        Run.Pause(false);
        var network = QorNetWorkVariable.Instance;
        // Kept so that it can be put back. The break relies on "api/" being part of the address:
        // if it weren't, Replace would change nothing, the requests would succeed and the question
        // with TapYes would not come.
        var address = network.ServerURL;
        network.ServerURL = address.Replace("api/", "nowhere/");
        game.Until(() => Taps.FindButton("TapYes", out _));
        // The address must be whole again before the answer, since TapYes sends the requests once
        // more.
        network.ServerURL = address;
        game.Touch("TapYes");
        game.Until(() => !map.IsResume && !QorInputManager.Instance.AllStopInput);
        // The window that was open before the pause is still the current one: the new data has
        // neither closed it nor moved the map on.
        Assert.Equal(STAGE_PHASE.NEW_INFO_NUM, map.StagePhase);

        game.Touch("TapCloseButton");
        game.Until(() => game.IsMapFree);
    }

    [Fact]
    public void Who_sets_out_and_leaves_the_program_for_long_finds_a_battle_that_can_be_played()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        foreach (var (button, next) in (ReadOnlySpan<(string, STAGE_PHASE)>)
            [("101Button", STAGE_PHASE.RANK_LIST), ("LevelBase1", STAGE_PHASE.SELECT_BACKER), ("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO),
                ("Kick", STAGE_PHASE.GOTO_BATTLE)])
        {
            game.Tap(button);
            game.Until(() => map.StagePhase == next);
            // No second passes after the kick, so that the pause falls while the map is already on
            // its way into the battle.
            if (next != STAGE_PHASE.GOTO_BATTLE)
                Run.Seconds(1);
        }
        Run.Pause(true);
        map.ResumeTime -= 2 * map.OverResumeTime;
        Run.Pause(false);
        game.ReachBattle();
        // A late return stops the input while data is requested. The battle must not take over
        // that lock, or it could be seen but not played.
        Assert.False(QorInputManager.Instance.AllStopInput);
    }

    [Fact]
    public void The_help_introduces_the_companions_and_shows_their_skills()
    {
        game.EnterMap();
        game.Touch("TapMenuOpenButton");
        game.Touch("HelpOpenClose");
        game.Touch("TapHelpMenu");
        game.Until(() => Objects.First<QorCharacterHelp>() is { CharaHelpItemList.Count: > 0 });
        var help = Objects.First<QorCharacterHelp>()!;
        Run.Seconds(2);

        // Each family; then a companion's skill strikes the puppets on the small stage.
        foreach (var family in Enum.GetValues<QorCharacterHelp.ViewMode>())
        {
            // The value of the mode serves as the number of the tab, so the two have to stay in
            // step when a family is added or moved.
            help.TapTab((int)family);
            Run.Seconds(1);
            Assert.NotEmpty(help.CharaHelpItemList);
            Assert.All(help.CharaHelpItemList, entry => Assert.NotNull(entry.Get<QorCharacterHelpItem>()!.IconSprite.Record));
        }
        // Nothing is left that would keep the mark on the button.
        Assert.True(User.AllViewedCharacterHelpPreView());
        var battle = QorBattleManager.Instance;
        // Two families are played in turn, with a stop between them, so that the second preview
        // has to build its units after the first has been taken down.
        Play(QorCharacterHelp.ViewMode.HERO);
        game.Touch("TapPreViewStopButton");
        Play(QorCharacterHelp.ViewMode.PLAYER_NORMAL);
        Assert.NotEmpty(help.CurrentSkillPreView!.detailSkillName);
        // It is shown again and again, however the device is held.
        var lying = help.CurrentSkillPreView;
        QorSceneManager.Instance.FollowDevice();
        Screen.TurnDevice(Orientation.Portrait);
        game.Until(() => help.CurrentSkillPreView != lying && battle.InitSkillPreView && battle.enemyUnits.Count > 0);
        // Long enough for the skill to run on after the turn; only then is it worth asking whether
        // the companion is still there and the camera at a finite place.
        Run.Seconds(8);
        Assert.True(battle.playerUnits[0].Object.Active);
        Assert.True(float.IsFinite(battle.battleCameraScr.Transform.Position.Z));

        game.Touch("TapPreViewStopButton");
        Assert.Null(help.CurrentSkillPreView);
        // How far a cell's centre may lie from the middle: half of what the panel's width leaves
        // beside one cell, and 1 to spare. For a width of 700 and cells of 100 that is (700 - 100)
        // / 2 + 1 = 301, so a cell sticks out by 1 at most.
        var room = (help.ClipPanel.ClipRange.Z - help.Grid.CellWidth) / 2 + 1;
        Assert.All(help.CharaHelpItemList,
            entry => Assert.InRange(help.Grid.Transform.LocalPosition.X + entry.Transform.LocalPosition.X, -room, room));
        game.Touch("TapBackButton");
        game.Until(() => Objects.First<QorCharacterHelp>() == null);

        // Opens a family and starts the skill of its first entry, which must exist; the loop over
        // the families has checked that no list is empty. The click is sent as a message and not
        // as a touch, so it doesn't matter whether the entry is in reach. Once enemies stand on
        // the stage, exactly one companion must face them, with at least one part that can be
        // drawn.
        void Play(QorCharacterHelp.ViewMode family)
        {
            help.TapTab((int)family);
            Run.Seconds(1);
            help.CharaHelpItemList[0].Send("OnClick");
            game.Until(() => battle.InitSkillPreView && battle.enemyUnits.Count > 0);
            Assert.Contains(Assert.Single(battle.playerUnits).GetAvatar()!.GetRendererList()!, part => part != null);
        }
    }

    [Fact]
    public void What_has_opened_can_be_read_in_one_list()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        // Two stages to tell of, so that skipping has more than one notice to gather.
        map.TechnicalBattleOoenNoticeList.AddRange([101, 102]);
        map.BeginVisit(windows: 2);
        map.SetTask(STAGE_PHASE.OPEN_RANK6);
        map.SetTask(STAGE_PHASE.NEW_INFO_NUM);
        map.sController.CheckEffectCount();
        // The first two touches deal with the openings, the third closes the window of the task
        // queued behind them. Only then does the map come to rest, with the notices and the tasks
        // both used up.
        game.Touch("TapSkipButton");
        game.Touch("TapSkipListOkButton");
        game.Touch("TapCloseButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        Assert.Empty(map.TechnicalBattleOoenNoticeList);
        Assert.Empty(map.GetTask()!);
    }

    [Fact]
    public void The_note_of_recipes_stays_when_a_later_lesson_is_over()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        // The lesson is begun and ended by hand, without playing it. The type has to be set before
        // SetTutorialUI, which takes no argument and so depends on what the manager holds.
        map.sTutorialManager.TutorialsType = TutorialsType2.TechnicalBattle;
        map.sTutorialManager.SetTutorialUI();
        map.sTutorialManager.SendFinishTutorial(TutorialsType2.TechnicalBattle, false);
        // The phase alone would prove little, as the map may be at SELECT_STAGE from the start;
        // the type going back to None shows that the end of the lesson has been dealt with.
        game.Until(() => map.sTutorialManager.TutorialsType == TutorialsType2.None && map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        Assert.True(map.TargetItemRoot!.Active);
    }

    [Fact]
    public void A_lesson_whose_end_the_server_refuses_still_leaves_the_map_free()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        (map.sTutorialManager.TutorialsType, map.StagePhase) = (TutorialsType2.MemberUpgrade, STAGE_PHASE.GENERIC_MESSAGE);
        // Only the call that saves the lesson gets the refusal, a body with stat 0 and an error
        // code; for other calls the function returns null. It takes itself away at the first hit,
        // so the refusal comes once, and the check for null at the end proves that it came at all.
        WebRequest.Answer = call =>
        {
            if (!call.Address.EndsWith("/save_user_tutorial"))
                return null;
            WebRequest.Answer = null;
            return new() { Body = """{"stat":0,"errcode":10000103}"""u8.ToArray() };
        };
        map.sTutorialManager.SendFinishTutorial(TutorialsType2.MemberUpgrade, false);
        game.Touch("TapOK");
        // The phase was put to GENERIC_MESSAGE beforehand, so coming to SELECT_STAGE shows that
        // the map was really set free and hadn't been so all along.
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        Assert.Null(WebRequest.Answer);
    }

    [Fact]
    public void Whatever_waits_after_a_battle_is_told_card_by_card()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        var (state, player) = (QorDynamicStatusManager.Instance, QorUserStatusManager.Instance);
        state.BattleData.friendInfo = new() { charaName = "Sasha", charaLevel = 12, charaJob = 101, charaAtk = 340, charaHp = 1200 };
        // The request needs a helper that the server has sent: First throws if the list is empty.
        state.SelectFriendCode = state.HelperList!.Tables().First().Int("friend_cd");
        Acquaintance.Meet();
        state.PlanetBonuses.TakeStage(new() { ["stage_id"] = 201501, ["bsopchk"] = 1 });
        state.isSlotRedrawResume = true;
        (state.SearchToken, state.SSD.SearchEndTime, state.SSD.SupporterID) = (7, "20200101000000", 2500001);
        // The ticket card has to show this 10, just as the friend card shows the 340 given as
        // charaAtk.
        player.ChargedTicketNum = 10;
        map.PremiumSlotLimitTime.Clear();
        // The first offer is told with its 3600 seconds as one hour. The second, without a name,
        // must leave no trace: the expected text ends after the first.
        map.PremiumSlotLimitTime.AddRange([new() { SlotName = "Storm Bell", LimitTime = 3600 }, new() { SlotName = "", LimitTime = 5 }]);

        (STAGE_PHASE Phase, string Answer, Func<string> Shown, string Expected)[] cards =
        [
            (STAGE_PHASE.SEARCH_END, "TapCloseButton", () => map.SearchEndPopUp!.WayButton.Active.ToString(), "True"),
            (STAGE_PHASE.FRIEND_REQUEST, "TapCloseButton", () => map.AddFriend!.Helper.Atk.Text, "340"),
            (STAGE_PHASE.PREMIUM_SLOT_LIMIT, "TapCloseButton", () => map.PremiumSlotLimitPopUp!.Text.Text, "Storm Bell[ffaa00] あと1時間[-]"),
            (STAGE_PHASE.GET_RED_TICKET, "TapCloseButton", () => map.BonusPopUp!.HaveLabel.Text, "10"),
            (STAGE_PHASE.SSS_BONUS_STAGE_CHECK_POPUP, "TapCloseButton", () => map.SSSBonusStageCheckPopup!.messageLabel.Text,
                "惑星の知らせ：\n蜂の巣の月の蜜の間が開いています。"),
            (STAGE_PHASE.WRITE_REVIEW, "TapOKButton", () => map.ReViewPopUp!.Object.Active.ToString(), "True"),
        ];
        // The table gives the order of the queue as well as that of the loop below, so a card that
        // comes out of turn lets Until wait in vain. Shown is a function because the popups may
        // not exist yet; it is called only once the phase of its card is reached.
        map.BeginVisit(cards.Length);
        foreach (var card in cards)
            map.SetTask(card.Phase);
        map.sController.CheckEffectCount();
        foreach (var card in cards)
        {
            game.Until(() => map.StagePhase == card.Phase);
            Run.Seconds(1);
            Assert.Equal(card.Expected, card.Shown());
            // A look at the friend's status must not use up the card: after the way back the phase
            // is the same and the card's own button is still there to be touched.
            if (card.Phase == STAGE_PHASE.FRIEND_REQUEST)
            {
                game.Touch("TapFriendStatus");
                game.Touch("TapBackButton");
                game.Until(() => map.FriendStatus == null && map.StagePhase == card.Phase);
            }
            game.Touch(card.Answer);
        }
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        Assert.Empty(map.GetTask()!);

        // Some come without waiting: the back key closes them too.
        Run.Seconds(1);
        // Opened directly, past the queue, so no task and no phase stands behind it. The popup's
        // own Active is therefore what tells that it has closed.
        map.sController.StartSSSBonusStageCheckPopup();
        Run.Seconds(1);
        map.sMenuController.inputBackButtonEvent();
        Run.Seconds(1);
        Assert.False(map.SSSBonusStageCheckPopup!.Object.Active);

        // A roll that waits is looked at where it was rung.
        map.BeginVisit(windows: 1);
        map.SetTask(STAGE_PHASE.SLOT_REDRAW_REDUME);
        map.sController.CheckEffectCount();
        game.Until(() => map.StagePhase == STAGE_PHASE.SLOT_REDRAW_REDUME);
        Run.Seconds(1);
        Assert.Equal("くじが待っています", map.SlotRedrawRedumePopUp!.TitleLabel.Text);
        game.Touch("TapOkButton");
        // The OK leads away from the map into another scene, so nothing is asked of map after
        // this.
        game.Until(() => Objects.First<QorSlotScene2>() != null);
    }

    [Fact]
    public void A_price_is_told_before_the_helpers_come_and_materials_tell_where_they_are_found()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        var (state, player) = (QorDynamicStatusManager.Instance, QorUserStatusManager.Instance);
        state.SelectStageID = 101;
        // The limit is tried from both sides: a price of 31 is one coin too many and brings the
        // message, a price of 30 is just enough and leads to the helpers.
        player.Gold = 30;
        Ask(31);
        game.Touch("TapOKButton");
        game.Until(() => Eyes.Texts().Any(text => text.Contains("コインが足りません")));
        game.Touch("TapOK");
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        Run.Seconds(1);
        Ask(30);
        game.Touch("TapOKButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_BACKER);
        Run.Seconds(1);

        // The same stage, entered with an item of which there is none.
        const int echo = 1030001;
        state.StageEventData = [new JsonTable { ["stage_id"] = 101, ["event_type"] = 23 }];
        // The price stands in the second pair only, three of the item, while the first pair is 0
        // and 0. A reader that gave up at the empty first pair would see no shortage.
        QorDataTableManager.Instance.LoadTextTable("mst_stage_event_use_material", "id",
            new TextAsset(
                Encoding.UTF8.GetBytes($$"""[{"id":1,"stage_id":101,"item_id_1":0,"item_num_1":0,"item_id_2":{{echo}},"item_num_2":3}]""")));
        // With a price of 0 coins the gold can't be what is lacking, so the shortage asked for
        // next comes from the material alone.
        Ask(0);
        Assert.True(map.NeedCoin!.IsShortageMaterial);
        game.Touch("TapIcon");
        game.Until(() => map.ItemRoutePopUp!.DrawItemIconDialog);
        Assert.Contains("・静かな水（テクニカル）\n", map.ItemRoutePopUp!.RouteLabel.Text);
        // The popup with the places lies above the price card. The first step back closes only the
        // popup and keeps the phase at NEED_COIN; the second leaves the card and returns to the
        // map.
        map.sMenuController.inputBackButtonEvent();
        game.Until(() => !map.ItemRoutePopUp.Object.Active);
        Assert.Equal(STAGE_PHASE.NEED_COIN, map.StagePhase);
        Run.Seconds(1);
        map.sMenuController.inputBackButtonEvent();
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);

        // Sets the price and then enters the phase without a stage being touched. The price goes
        // first, so that the card already finds it when the phase brings it up.
        void Ask(int coins)
        {
            map.StageNeedCoin = coins;
            map.sController.ChangeStagePhase(STAGE_PHASE.NEED_COIN, STAGE_PHASE.NEED_COIN);
            Run.Seconds(1);
        }
    }

    [Fact]
    public void On_the_way_into_a_battle_a_card_can_be_answered_or_left()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        var (state, player) = (QorDynamicStatusManager.Instance, QorUserStatusManager.Instance);
        map.SelectPurchaseStageID = 101;
        map.sController.ChangeStagePhase(STAGE_PHASE.PURCHASE_STAGE_POPUP, STAGE_PHASE.PURCHASE_STAGE_POPUP);
        game.Touch("TapCloseButton");
        // It was chosen from the list of items for sale.
        game.Until(() => map.StagePhase == STAGE_PHASE.STAGE_SELECT_LIST);
        Run.Seconds(1);
        map.sMenuController.inputBackButtonEvent();
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        Run.Seconds(1);

        game.Tap("101Button");
        game.Until(() => map.StagePhase == STAGE_PHASE.RANK_LIST);
        Run.Seconds(1);
        game.Tap("LevelBase1");
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_BACKER);
        Run.Seconds(1);
        // New helpers cost one charged ticket, so the number is taken before: 5 would become 4.
        var tickets = player.ChargedTicketNum;
        map.SelectBacker!.TapNpcFriendResetButton();
        game.Touch("OnOkButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_BACKER);
        Assert.Equal(tickets - 1, player.ChargedTicketNum);
        Run.Seconds(1);

        game.Tap("HelperRow(Clone)");
        game.Until(() => map.StagePhase == STAGE_PHASE.PARTY_INFO);
        Run.Seconds(1);
        // This kind of battle puts a notice before the start. Leaving it must bring back the party
        // and also drop the flag, so both are awaited before the next kick.
        state.SelectBattleType = BattleType.ClearOneTimeConnection;
        game.Touch("TapKickButton");
        game.Touch("TapCancelButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.PARTY_INFO && !map.DrawStageConnectNotice);
        Run.Seconds(1);

        player.SetTutorialsList(TutorialsType2.FinishTutorial);
        // The mark goes on the dress that the first deck wears, so that the kick is held up by a
        // notice about it. The player must own that dress, or the lookup has nothing to mark.
        player.GetItemInfo(player.GetDeckInfo(0).DressID)!.itemMaster = 1;
        game.Touch("TapKickButton");
        game.Until(() => map.DrawItemMasterNotice);
        Run.Seconds(1);
        game.Touch("TapBackButton");
        game.Until(() => !map.DrawItemMasterNotice);
        Assert.Equal(STAGE_PHASE.PARTY_INFO, map.StagePhase);
        Run.Seconds(1);

        // Stepping back was no answer: the next kick, now with the weapon marked as well, brings
        // the notice again, and this time it is confirmed.
        player.GetItemInfo(player.GetDeckInfo(0).WeaponID)!.itemMaster = 1;
        game.Touch("TapKickButton");
        game.Until(() => map.DrawItemMasterNotice);
        Assert.Contains("あなたの装備", map.ItemMasterNotificationPopUp!.Text.Text);
        game.Touch("TapOKButton");
        // Once it is answered, it doesn't come again.
        Assert.False(map.sBattle.CheckDrawItemMasterNotice(0));
        // The kind of battle is still the one chosen above, so its notice stands before the start
        // once more; here it is accepted instead of cancelled.
        game.Touch("TapChallengeButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.GOTO_BATTLE);
    }

    [Fact]
    public void A_closed_rank_tells_what_opens_it()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        // Ranks up to 3 are open, so rank 5 is still two away, and its card has to name the one
        // right before it, rank 4.
        QorUserStatusManager.Instance.GetStageClearData(101)!.OpenRank = 3;
        game.Tap("101Button");
        game.Until(() => map.StagePhase == STAGE_PHASE.RANK_LIST);
        Run.Seconds(1);
        Hear("LevelBase5", "先にランク4");
        // On an isle with more ranks.
        map.RankListController!.LevelBase[4].UpdateBase(101, 6, new StageTiers(HasTechnical: true, false, false, false));
        // Index 4 is the button LevelBase5, which has just been made to stand for rank 6. The same
        // tap therefore names another condition: rank 5, and on all stages.
        Hear("LevelBase5", "全ステージのランク5");

        // Taps a closed rank and reads the dialog that comes instead of the helpers. The dialog is
        // removed through the manager, without a touch, and the phase must still be RANK_LIST, so
        // that the next rank can be tried from the same list.
        void Hear(string rank, string condition)
        {
            game.Tap(rank);
            Run.Seconds(1);
            Assert.Contains(condition, Objects.First<QorDialogOK>()!.Text.Text);
            QorPopUpManager.Instance.RemoveDialog();
            Run.Seconds(1);
            Assert.Equal(STAGE_PHASE.RANK_LIST, map.StagePhase);
        }
    }

    [Fact]
    public void Every_rank_can_be_touched_however_the_screen_is_held()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        game.Tap("101Button");
        game.Until(() => map.StagePhase == STAGE_PHASE.RANK_LIST);
        foreach (var held in (Orientation[])[Orientation.Portrait, Orientation.LandscapeLeft])
        {
            Screen.Orientation = held;
            Run.Seconds(1);
            // The technical ranks, from TecnicalStart on, are left out; the ranks before them must
            // be within reach in both positions.
            var ranks = map.RankListController!.LevelBase[..QorRankListController.TecnicalStart];
            Assert.All(ranks, rank => Assert.True(Taps.IsReached(rank.Object, out _), rank.Object.Name));
            // The number of different heights is the number of rows: two when held upright, one
            // when lying. Heights are compared exactly, so a single rank that is slightly off
            // would count as a further row.
            Assert.Equal(held == Orientation.Portrait ? 2 : 1, ranks.Select(rank => rank.Transform.LocalPosition.Y).Distinct().Count());
        }
    }

    [Fact]
    public void A_tap_counts_however_slow_the_frames_are()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        TapSlowly(PlaceOf("101Button"));
        game.Until(() => map.StagePhase == STAGE_PHASE.RANK_LIST);
        Run.Seconds(1);
        TapSlowly(PlaceOf("LevelBase1"));
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_BACKER);
        Run.Seconds(1);
        map.sMenuController.inputBackButtonEvent();
        game.Until(() => map.StagePhase == STAGE_PHASE.RANK_LIST);
        Run.Seconds(1);
        // Beside the list.
        TapSlowly(new(20, 20));
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);

        // The finger is down for one ordinary frame, but its release is seen in a frame of 0.8
        // seconds. That is more than the 0.6 seconds for which a member's icon is held to open its
        // details, so a tap judged by the time of the frame alone would pass for a long press.
        void TapSlowly(Vector2 place)
        {
            Input.Press(place);
            Run.Frames(1);
            Input.Release();
            Run.SlowFrame(0.8f);
        }

        // Fails at once with the button's name, where a tap at an empty place would only show
        // later as a phase that never comes.
        static Vector2 PlaceOf(string button) =>
            Taps.FindButton(button, out var place) ? place : throw new InvalidOperationException($"{button} is out of reach");
    }

    [Fact]
    public void Helpers_show_their_skill_and_members_tell_about_themselves()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        QorUserStatusManager.Instance.SetTutorialsList(TutorialsType2.FinishTutorial);
        (QorDynamicStatusManager.Instance.SelectStageID, QorDynamicStatusManager.Instance.OpenSuddenlyTecnicalFlag) = (101, true);
        // The helpers are reached without tapping a stage, so the stage had to be named in the
        // shared state first.
        map.sController.ChangeStagePhase(STAGE_PHASE.SELECT_BACKER, STAGE_PHASE.SELECT_BACKER);
        game.Touch("TapSkillPreviewButton");
        var helper = map.SelectBacker!.NPCFriendBase!;
        var battle = QorBattleManager.Instance;
        game.Until(() => battle.InitSkillPreView && battle.playerUnits.Count > 0);
        Assert.NotEmpty(helper.srcSkillPrevie!.detailSkillName);
        Run.Seconds(3);
        // The key closes the preview alone: the list of helpers below it keeps its phase, and its
        // rows can be tapped next.
        Input.Type(Key.Escape);
        game.Until(() => !helper.DrawSkillPreView);
        Assert.Equal(STAGE_PHASE.SELECT_BACKER, map.StagePhase);

        Run.Seconds(1);
        game.Tap("HelperRow(Clone)");
        game.Until(() => map.StagePhase == STAGE_PHASE.PARTY_INFO);
        Run.Seconds(1);
        var party = map.PartyVerification!;

        // Where nobody falls, nothing promises boxes.
        const int honeyMantle = 980010;
        var state = QorDynamicStatusManager.Instance;
        // Dressed overwrites both values and doesn't put them back. They are kept here and
        // restored after the two comparisons, followed by ReSetPartyData, or the rest of the walk
        // would go on with the borrowed dress and kind of battle.
        var (worn, kind) = (party.GetSelectDeck().DressID, state.SelectBattleType);
        Assert.StartsWith("金の箱+1", Dressed(kind));
        Assert.Equal("全員の攻撃+10%", Dressed(QorDynamicStatusManager.BattleType.DamageTrial));
        (party.GetSelectDeck().DressID, state.SelectBattleType) = (worn, kind);
        party.ReSetPartyData();

        Assert.True(Taps.IsReached(party.CharaIcon[1].Object, out var face));
        // Holding the icon for 0.6 seconds opens the details. Icon 1 belongs to NpcIDs[0], so the
        // icons run one ahead of the companions.
        Input.Press(face);
        Run.Seconds(0.6f);
        Input.Release();
        Assert.Equal(party.GetSelectDeck().NpcIDs[0], party.MemberInfo!.Get<QorGeneralCharacterInfo>()!.JobID);
        game.Until(() => party.MemberInfo!.Get<QorGeneralCharacterInfo>()!.CheckModelLoading());
        // Shown from the first technical battle on.
        var sign = party.MemberInfo!.Get<QorGeneralCharacterInfo>()!.zBG;
        Assert.Equal((true, QorGenericFunction.Instance.GetCharaAttribute(party.GetSelectDeck().NpcIDs[0])), (sign.Enabled, sign.SpriteName));
        Assert.NotNull(sign.Atlas!.GetSprite(sign.SpriteName));
        Run.Seconds(1);
        Input.Type(Key.Escape);
        game.Until(() => party.MemberInfo == null);
        Assert.Equal(STAGE_PHASE.PARTY_INFO, map.StagePhase);

        // A guest shows what the thing made for it changes.
        const int snowball = 215, scarf = 2482159;
        // The list starts at 0 and the numbers of companions at 1, so 215 is found at index 214.
        User.NPCWeaponInfo[snowball - 1] = new() { Weapon = scarf };
        // Opened by a call and not by holding an icon, so the guest needs no place in the party.
        party.HoldMember(snowball);
        game.Until(() => party.MemberInfo!.Get<QorGeneralCharacterInfo>()!.CheckModelLoading());
        Run.Seconds(1);
        game.Touch(nameof(SkillButton.TapSkillPreview));
        game.Until(() => QorBattleManager.Instance is { InitSkillPreView: true, playerUnits.Count: > 0 });
        Assert.Equal(scarf, QorBattleManager.Instance.preViewEquipItemID);
        Run.Seconds(1);
        // Two windows lie on each other. The first key closes the skill, the second the details;
        // the pause between them keeps the second from falling into the closing of the first.
        Input.Type(Key.Escape);
        Run.Seconds(1);
        Input.Type(Key.Escape);
        game.Until(() => party.MemberInfo == null);

        // Worn items lead to the room where they can be changed, and back.
        game.Touch(nameof(QorPartyVerification.PlayerInfoClick));
        var loft = game.Enter<QorItemEquipUpgrade>();
        Assert.Equal(QorItemEquipStatus.STATUS_TYPE.PRINCESS, loft.Status.StatusType);
        // The way back is checked on the same map object as before, which therefore has to outlast
        // the visit to the other room and still be at the party.
        Input.Type(Key.Escape);
        game.Until(() => map.StagePhase == STAGE_PHASE.PARTY_INFO);
        Run.Seconds(1);

        game.Touch("TapHelpButton");
        game.Until(QorPopUpManager.Instance.CheckDrawPopUp);

        // Puts on the dress for the given kind of battle and returns the line the party window
        // writes about it. ReSetPartyData must come after both values are set, since the text is
        // made from them.
        string Dressed(QorDynamicStatusManager.BattleType battle)
        {
            (party.GetSelectDeck().DressID, state.SelectBattleType) = (honeyMantle, battle);
            party.ReSetPartyData();
            return party.PlayerPrincessDressParam.MainLabel.Text;
        }
    }

    [Fact]
    public void A_stage_with_a_price_names_it_before_the_helpers_come()
    {
        game.EnterMap();
        var map = Objects.First<QorStageSelectManager>()!;
        // No gold is set here: the walk counts on a new player owning at least 50 coins. With
        // fewer, OK would bring the message about missing coins and the helpers would not come.
        map.StageNeedCoin = 50;
        map.sController.ChangeStagePhase(STAGE_PHASE.NEED_COIN, STAGE_PHASE.NEED_COIN);
        game.Touch("TapOKButton");
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_BACKER);
        // Read only after the card has been answered, so the card and its label have to outlast
        // their phase.
        Assert.Equal("50", map.NeedCoin!.NeedLabel.Text);
    }
}
