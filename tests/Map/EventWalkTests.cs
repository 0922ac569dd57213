/*
 * Walks into event stages by the timetable, by isles with lists of stages and by a retry, and
 * checks what happens when the calendar turns meanwhile. Each test owns its game and disposes of
 * it, so the helpers take the game as an argument. On starts a rich game on a chosen day of
 * December 2026, Reach waits for a phase of the map, and GoBackToMap presses back until stages can
 * be chosen again. The clock, the web answers and the status managers are reached through static
 * members, so a test changes them for the whole running game.
 */
using Vantoria.Game.Screens.StageMap;

namespace Vantoria.Map.Tests;

/// <summary>From the timetable and from the isles into stages with rules of their own.</summary>
public sealed class EventWalkTests
{
    /// <summary>
    /// The weekdays are days of the month for On: 9 and 12 December 2026 are a Wednesday and a
    /// Saturday.
    /// </summary>
    const int TwoHours = 10002, Wednesday = 9, Saturday = 12;

    [Theory]
    [InlineData(Wednesday, TwoHours, 10010, 10013, 10015, 10017, 10023)]
    [InlineData(Saturday, 18301, 10020, 10027)]
    public void The_timetable_leads_to_each_stage(int day, params int[] stages)
    {
        using var game = On(day);
        var map = Objects.First<QorStageSelectManager>()!;
        // The stages are visited in one game, six on Wednesday and three on Saturday, so each
        // round also depends on the way back of the one before.
        foreach (var stage in stages)
        {
            game.Touch("TapEventButton");
            Reach(game, STAGE_PHASE.EVENT_STAGE_LIST);
            // Called with the number instead of touching the icon, so it does not matter whether
            // the icon is in sight.
            map.EventStageList!.TapEventStageIcon(stage);
            // This stage has one more window before its ranks, and the others must come to
            // RANK_LIST without it.
            if (stage == TwoHours)
            {
                Reach(game, STAGE_PHASE.LIMIT_STAGE_CHECK);
                game.Touch("TapOKButton");
            }
            Reach(game, STAGE_PHASE.RANK_LIST);
            Assert.Equal(stage, map.SelectStageID);
            // The next round begins with a button on the map, so the walk has to end there.
            GoBackToMap(game);
        }
        // The errors are joined into the message, so a failure tells what they were.
        Assert.True(game.Run.Errors.Count == 0, string.Concat(game.Run.Errors.Select(e => e + ";")));
    }

    /// <param name="choices">Buttons that are chosen in one list after the other.</param>
    [Theory]
    [InlineData(Wednesday, 10010, "888888Button", 10013)]
    [InlineData(Wednesday, 99833, "99833Button", 2, 10026)]
    [InlineData(Wednesday, 99822, "99822Button", 10018)]
    [InlineData(Saturday, 99811, "99811Button", 10021)]
    [InlineData(Wednesday, 90001, "777777Button", 90010)]
    [InlineData(Wednesday, 99851, "666666Button", 10132)]
    public void An_isle_with_several_stages_lists_them(int day, int isle, string button, params int[] choices)
    {
        using var game = On(day);
        var map = Objects.First<QorStageSelectManager>()!;
        // The isle is brought into sight before its button is tapped. The button's name need not
        // hold the isle's number: isle 10010 has "888888Button".
        map.StageIconBaseMoveManager.MoveOsusumeStage(isle);
        game.Run.Seconds(1);
        map.StageIconBaseMoveManager.SetSelectAreaID(isle);
        game.Tap(button);
        // One list may lead to another: for isle 99833 the row 2 is chosen first and then stage
        // 10026 in the list that follows.
        foreach (var choice in choices)
        {
            game.Until(() => map.StagePhase is STAGE_PHASE.STAGE_SELECT_COMPOSITE or STAGE_PHASE.STAGE_SELECT_LIST);
            game.Run.Seconds(1);
            // A row fits by its stage or by its group, so a choice can be either.
            Objects.All<QorStageSelectListButton>().First(row => row.StageID == choice || row.CompositeGroupID == choice).TapStageButton();
            // Gives the old list time to go. Both kinds of list satisfy the wait above, so without
            // this the next round could search the list that was just left.
            game.Run.Seconds(1);
        }
        // Not every stage has to be bought. The window is looked for only once, and the second
        // that ended the loop gives it time to appear.
        if (map.StagePhase == STAGE_PHASE.PURCHASE_STAGE_POPUP)
            game.Touch("TapOKButton");
        Reach(game, STAGE_PHASE.RANK_LIST);
        Assert.Equal(choices[^1], map.SelectStageID);
        GoBackToMap(game);
        Assert.True(game.Run.Errors.Count == 0, string.Concat(game.Run.Errors.Select(e => e + ";")));
    }

    [Fact]
    public void An_isle_and_the_ship_over_it_tell_their_drops_and_the_boxes_in_which_they_are()
    {
        using var game = On(Saturday);
        var map = Objects.First<QorStageSelectManager>()!;
        map.DorpItemWithStageID = 2;
        map.sController.ChangeStagePhase(STAGE_PHASE.DROP_ITEM_WITH_STAGE, STAGE_PHASE.DROP_ITEM_WITH_STAGE);
        var drops = map.DropItemWithStageList!;
        // The method names serve as button names, so renaming a method changes the touch with it.
        foreach (var way in (string[])[nameof(drops.TapShip), nameof(drops.TapIsle)])
        {
            game.Touch(way);
            // Has to come first, because Assert.All passes on an empty list.
            Assert.NotEmpty(drops.Items);
            Assert.All(drops.Items, cell => Assert.True(cell.Icon!.boxIcons[0]!.Enabled));
            // A cell can exist and still be covered, so the first one must also be open to a
            // touch.
            Assert.True(Taps.IsReached(drops.Items[0].Object, out _));
        }
    }

    [Fact]
    public void A_stage_that_takes_things_names_them_before_the_battle()
    {
        const int swapTable = 10008, lostEcho = 1030001;
        using var game = On(Saturday);
        var map = Objects.First<QorStageSelectManager>()!;
        map.sBattle.TapEventStageIDButton($"{swapTable}", true, false);
        Reach(game, STAGE_PHASE.RANK_LIST);
        game.Tap("LevelBase1");
        Reach(game, STAGE_PHASE.NEED_COIN);
        // Read from the player's things and not fixed, so the test does not depend on how many he
        // has. With three of them the window must say "3/1".
        var had = QorUserStatusManager.Instance.GetItemNumInfo(lostEcho);
        Assert.Equal($"{had}/1", map.NeedCoin!.MaterialIconTransform[0].Object.GetBelow<QorItemIcon>()!.itemNumDraw!.Text);
        game.Touch("TapOKButton");
        Reach(game, STAGE_PHASE.SELECT_BACKER);
        game.Tap("NobodyRow(Clone)");
        Reach(game, STAGE_PHASE.PARTY_INFO);
        game.Touch("TapKickButton");
        // The party's equipment has its highest level.
        game.Touch("TapOKButton");
        game.ReachBattle();
    }

    [Fact]
    public void When_a_month_ends_before_the_players_eyes_its_guests_and_boxes_give_way_to_those_of_the_next()
    {
        const int ofJanuary = 60101, ofFebruary = 60111, guestsOfJanuary = 10045, guestsOfFebruary = 10052, thirdIsle = 301;
        // Starts an hour before the end of January, so the guests and boxes of that month are seen
        // first.
        using var game = new WalkedGame(hasDemo: true, day: new(2027, 1, 31, 23, 0, 0, DateTimeKind.Utc), hasOneClock: true);
        game.EnterRichMap();
        var map = Objects.First<QorStageSelectManager>()!;
        var boxes = map.TreasureChallengeSystemController!.LimitedTimeOfferButton!;
        Assert.Equal(ofJanuary, boxes.Chain[0]);
        Assert.Contains(guestsOfJanuary, map.AllEventStageIDList);
        // Moves the view to an isle that is checked again after the change, which must not carry
        // the player elsewhere.
        map.StageIconBaseMoveManager.ComeBackToStage(thirdIsle);
        // Who asks for nothing needn't know that the connection was lost just then.
        var lost = "";
        // Every call now fails, and the last part of its address is noted. Two calls would leave
        // two words, so the comparison with "banner " allows exactly one.
        WebRequest.Answer = call =>
        {
            lost += call.Address.Split('/')[^1] + " ";
            return new() { Error = "cut" };
        };
        // Ten seconds of January are left and the game then runs for thirty, so the month ends
        // while the connection is lost.
        Clock.Fix(new(2027, 1, 31, 23, 59, 50));
        game.Run.Seconds(30);
        Assert.Equal(("banner ", false), (lost, QorPopUpManager.Instance.CheckDrawPopUp()));
        // The login bonus is awaited only after the failing answer is taken away.
        WebRequest.Answer = null;
        game.Until(() => map.StagePhase == STAGE_PHASE.LOGIN_BONUS);
        game.ReadNews();
        // The chain begins with February's first box, progress is back at zero, and that box can
        // be opened.
        Assert.Equal((ofFebruary, 0, true), (boxes.Chain[0], boxes.AchievementIndex, boxes.nowCanOpen));
        Assert.Contains(guestsOfFebruary, map.AllEventStageIDList);
        Assert.DoesNotContain(guestsOfJanuary, map.AllEventStageIDList);
        // The view has stayed where it was, and the fade no longer catches touches.
        Assert.Equal((thirdIsle, false), (map.StageIconBaseMoveManager.StageInSight, QorPopUpManager.Instance.FadeColider!.Enabled));

        // Whoever is on his way to them is not disturbed, and learns it when he sets out.
        map.sBattle.TapEventStageIDButton($"{guestsOfFebruary}", true, false);
        Reach(game, STAGE_PHASE.RANK_LIST);
        // February is left behind while the stage's ranks are open. The steps to the party must
        // still work, and only after the kick are the notices read until the guests are gone.
        Clock.Fix(new(2027, 3, 1, 0, 0, 10));
        game.Tap("LevelBase1");
        Reach(game, STAGE_PHASE.SELECT_BACKER);
        game.Tap("NobodyRow(Clone)");
        Reach(game, STAGE_PHASE.PARTY_INFO);
        game.Touch("TapKickButton");
        game.ReadNotices(() => game.IsMapFree && !map.AllEventStageIDList.Contains(guestsOfFebruary));
    }

    [Fact]
    public void Once_more_waits_until_the_map_has_told_what_is_due()
    {
        const int stage = 10013;
        using var game = On(Wednesday);
        var (map, state) = (Objects.First<QorStageSelectManager>()!, QorDynamicStatusManager.Instance);
        // The retry and the due calendar are both set before the room is left, so on the return to
        // the map they compete and the calendar must win.
        state.SetRetryStage(stage, 1);
        state.Calendar.IsDue = true;
        map.sController.StartRoutine(map.sController.ChangeAddingScene(SCENE.ACHIEVEMENT_LIST));
        // The added object may not exist yet or may have no screen yet. The null checks let the
        // wait go on in both cases.
        game.Until(() => QorSceneManager.Instance.AddObject.Alive()?.Get<RoomScreen>() is { SceneMove: false });
        game.Run.Seconds(1);
        Input.Type(Key.Escape);
        Reach(game, STAGE_PHASE.LOGIN_BONUS);
        // Reach has run another second since the phase matched, so this catches a retry that
        // pushed the bonus aside in the meantime.
        Assert.Equal(STAGE_PHASE.LOGIN_BONUS, map.StagePhase);
    }

    [Fact]
    public void Once_more_leads_to_the_helpers_after_the_invitation_to_the_bell_that_costs_nothing()
    {
        const int stage = 10013;
        using var game = On(Wednesday);
        var (map, state) = (Objects.First<QorStageSelectManager>()!, QorDynamicStatusManager.Instance);
        (state.SelectStageID, state.SelectBattleType) = (stage, QorDynamicStatusManager.BattleType.EventStage);
        state.SetRetryStage(stage, 1);
        map.BeginVisit(windows: 1);
        map.SetTask(STAGE_PHASE.OPEN_EVENT_STAGE_RANK);
        // Queued after the way to the stage, yet its window must come up first and the helpers
        // only after the bell was left.
        map.SetTask(STAGE_PHASE.ENJOY_SLOT_POPUP);
        // Sets the queued tasks going, since SetTask is called here without any touch that would
        // do it.
        map.sController.CheckEffectCount();
        Reach(game, STAGE_PHASE.ENJOY_SLOT_POPUP);
        game.Touch("TapOKButton");
        // Escape is pressed only when the bell's room is at rest. While there is no room the
        // comparison with true is false.
        game.Until(() => Objects.First<QorSlotScene2>()?.IsIdle == true);
        Input.Type(Key.Escape);
        Reach(game, STAGE_PHASE.SELECT_BACKER);
        Assert.Equal((stage, STAGE_PHASE.SELECT_BACKER), (map.SelectStageID, map.StagePhase));
    }

    /// <summary>
    /// The caller owns the game and must dispose of it. The time is always 18:05 UTC, whatever the
    /// day.
    /// </summary>
    static WalkedGame On(int day)
    {
        var game = new WalkedGame(hasDemo: true, day: new(2026, 12, day, 18, 5, 0, DateTimeKind.Utc));
        game.EnterRichMap();
        return game;
    }

    /// <summary>
    /// The map is looked up at every check and must exist by then.
    /// </summary>
    static void Reach(WalkedGame game, STAGE_PHASE phase)
    {
        game.Until(() => Objects.First<QorStageSelectManager>()!.StagePhase == phase);
        // All tweens have ended.
        game.Run.Seconds(1);
    }

    /// <summary>
    /// Depending on where the walk ended, a different number of steps is needed, so it presses back
    /// until the phase fits. At most six are allowed, and the message names the phase where it got
    /// stuck.
    /// </summary>
    static void GoBackToMap(WalkedGame game)
    {
        var map = Objects.First<QorStageSelectManager>()!;
        for (var steps = 0; map.StagePhase != STAGE_PHASE.SELECT_STAGE; steps++)
        {
            Assert.True(steps < 6, $"The way back ends in {map.StagePhase}");
            map.sMenuController.inputBackButtonEvent();
            game.Run.Seconds(1);
        }
    }
}
