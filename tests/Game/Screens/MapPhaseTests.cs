/*
 * Tests the phases of the stage map: which waiting tasks are shown on a visit and in what order,
 * how cards open and close, and how changes behave while the map is resuming or something slides.
 * Tasks are queued with SetTask, put in order and thinned out by ArrangeTasks, and read from the
 * front by GetTask; CheckEffectCount starts the next one. Most tests leave out the cards on
 * purpose, so that a phase without its card has to end by itself. Many effects need frames to
 * pass, so the tests advance the run before they look at the result.
 */
using Vantoria.Game.Screens.StageMap;
using Vantoria.Game.Screens.StagePopups;
using Vantoria.Game.Screens.StageSelect;
using static Vantoria.Game.Screens.StageSelect.Phases.QorStageSelectController.STAGE_PHASE;

namespace Vantoria.Game.Tests.Screens;

public sealed class MapPhaseTests : IDisposable
{
    readonly MapRun run = new();

    public MapPhaseTests()
    {
        run.Rules.Run.Make<QorMaskManager>();
        Map.sPopUpController = Map.Object.Child("PopUps").With<QorStageSelectPopUpController>(part => part.sManager = Map);
        Map.sDecision = Map.Object.Child("Decision").With<QorStageSelectDecision>(part => part.sManager = Map);
    }

    QorStageSelectManager Map => run.Map;

    QorStageSelectController Phases => Map.sController;

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_visit_shows_what_was_won_and_one_window_and_after_a_boss_two()
    {
        // Winning an achievement uses up no window, so the one window goes to the login bonus. The
        // bonus was queued twice but shows once, and the advertisement finds no room.
        Assert.Equal([ACHIEVEMENT_CLEAR, LOGIN_BONUS], Visit(1, OPEN_STAGE, AD_DISPLAY, LOGIN_BONUS, ACHIEVEMENT_CLEAR, LOGIN_BONUS));
        // With two windows the login bonus comes before the prize, although it was queued last:
        // the order comes from ArrangeTasks and not from the calls to SetTask.
        Assert.Equal([LOGIN_BONUS, REWARD_CLEAR], Visit(2, AD_DISPLAY, REWARD_CLEAR, TICKET_GUIDE_HELP, LOGIN_BONUS));
        // Each new stage has a prize: beside it there is room for a new friend, but not for news.
        Assert.Equal([REWARD_CLEAR, FRIEND_REQUEST], Visit(1, AD_DISPLAY, FRIEND_REQUEST, REWARD_CLEAR, TICKET_GUIDE_HELP));
        // A friend request takes the only window before an advertisement does.
        Assert.Equal([FRIEND_REQUEST], Visit(1, AD_DISPLAY, FRIEND_REQUEST));
        // A lesson is enough, and comes after the prize that it may need.
        Assert.Equal([ACHIEVEMENT_CLEAR, REWARD_CLEAR, GENERIC_MESSAGE],
            Visit(2, GENERIC_MESSAGE, LOGIN_BONUS, REWARD_CLEAR, FRIEND_REQUEST, ACHIEVEMENT_CLEAR));
        Assert.Equal([FRONTIER_SWEET_RESULT, GENERIC_MESSAGE], Visit(1, GENERIC_MESSAGE, FRONTIER_SWEET_RESULT));
        // Even after a victory with much to show there is room for one friend a day.
        run.Rules.State.BeginVictory();
        // These three windows count against the current victory, so news has no more room even
        // though the visit itself would allow one.
        for (var shown = 0; shown < 3; shown++)
            run.Rules.State.CountWindow();
        Assert.Equal([FRIEND_REQUEST], Visit(1, AD_DISPLAY, FRIEND_REQUEST));
        // Marks that friendship was already asked about today. The advertisement does not move up
        // in its place, so nothing is shown.
        SlotMark.AskedAbout.Values = [run.Rules.Rules.Today, 5];
        Assert.Empty(Visit(1, AD_DISPLAY, FRIEND_REQUEST));
        // Who wins as much each time is told something in the end.
        var told = Enumerable.Range(0, 20).Select(_ => Visit(1, AD_DISPLAY, TICKET_GUIDE_HELP)).Where(seen => seen.Count > 0).ToArray();
        // Assert.All passes on an empty list, so this check is needed to make the next one mean
        // something.
        Assert.NotEmpty(told);
        Assert.All(told, seen => Assert.Equal([TICKET_GUIDE_HELP], seen));

        List<STAGE_PHASE> Visit(int windows, params STAGE_PHASE[] waiting)
        {
            Map.BeginVisit(windows);
            foreach (var phase in waiting)
                Map.SetTask(phase);
            List<STAGE_PHASE> seen = [];
            // The tasks are arranged again before each look, because what has just been shown
            // affects what may still follow. The loop ends when GetTask gives null or an empty
            // list.
            for (Map.ArrangeTasks(); Map.GetTask() is [var next, ..]; Map.ArrangeTasks())
            {
                // Opening a stage is taken from the queue like the rest, but is not counted as
                // something the player sees.
                if (next != OPEN_STAGE)
                    seen.Add(next);
                Map.DropTopTask();
            }
            return seen;
        }
    }

    [Fact]
    public void The_map_offers_a_friendship_only_with_the_helper_of_the_last_battle()
    {
        var replies = run.Rules.Run.Make<QorNetWorkManager>();
        Win(5, "Edda");
        Win(7, "Fenno");
        // Only the helper of the latest battle is kept, so Edda is no longer on offer. Take also
        // uses the offer up, and nothing waits afterwards.
        Assert.Equal("Fenno", Acquaintance.Take()!.Text("user_name"));
        Assert.False(Acquaintance.Waits);
        // Once a day is enough for each.
        Win(7, "Fenno");
        Assert.False(Acquaintance.Waits);

        Win(5, "Edda");
        // Beginning another battle drops an offer that was not taken.
        Begin();
        Assert.False(Acquaintance.Waits);

        Win(6, "Greta");
        // The helper becomes a friend between the victory and the question, so Take has to look at
        // the friends again and gives null.
        run.Rules.User.SetFriendData(new() { FriendCode = "6" });
        Assert.Null(Acquaintance.Take());

        void Win(int code, string name)
        {
            // The helper is set only after the new battle has begun and before its result is
            // saved, since the offer is made from the result.
            Begin();
            (run.Rules.State.SelectFriendCode, run.Rules.State.BattleData.friendInfo) = (code, new() { charaName = name });
            replies.SaveBattleResult(new() { ["battle_result"] = new JsonTable { ["helper_stat"] = 1 } });
        }

        void Begin() => replies.SaveBattlePlanning(new() { ["battle_planning"] = new JsonTable() });
    }

    [Fact]
    public void An_effect_with_nothing_to_show_never_blocks_the_map()
    {
        STAGE_PHASE[] effects =
        [
            LOGIN_BONUS, REQUEST_COUNT, SUBJUGATION_RESULT, REWARD_CLEAR, ACHIEVEMENT_CLEAR, FRIEND_REQUEST, DRAW_LIMIT_USED, OPEN_RANK6, OPEN_RANK11,
            PREMIUM_SLOT_LIMIT, ITEMMASTER_NOTICE, ENJOY_SLOT_POPUP, EVENT_ICON_HELP, SPECIAL_RAID_HELP, TICKET_GUIDE_HELP,
            RETRY_BUTTON_HELP, SEARCH_END,
            AD_DISPLAY, TC_LIST_POPUP_AUTO, NEW_USER_TC_LIST_POPUP_AUTO, SHOW_WEB_INFO, GO_INFO_SCENE, FRONTIER_SWEET_RESULT,
            FRONTIER_OPEN_AREA_EFFECT, SSS_BONUS_STAGE_CHECK_POPUP, SLOT_REDRAW_REDUME, COLLABORATION, GET_FREE_TICKET, GENERIC_MESSAGE,
        ];
        foreach (var effect in effects)
            Map.SetTask(effect);

        // Returning to the map sets the queue going. None of these effects has a card here, so
        // each has to finish by itself within the second; one that did not would leave tasks
        // waiting and the effect flag raised.
        Phases.ChangeStagePhase(SELECT_STAGE, NONE);
        run.Rules.Run.Seconds(1);
        Assert.Empty(Map.GetTask()!);
        Assert.Equal((SELECT_STAGE, SELECT_STAGE, NONE, false), (Map.StagePhase, Map.OldPhase, Map.PopUpPhase, Phases.GeteffectFlg()));
    }

    [Fact]
    public void An_opinion_is_asked_for_once_on_each_isle_until_there_is_one()
    {
        var card = run.Rules.Run.Make<QorReViewPopUp>(popUp => (popUp.Map, popUp.tPosition) = (Map, popUp.Object.With<PositionTween>()));
        // The first isle is never asked about, so only the second is due.
        Assert.Equal((false, true), (QorReViewPopUp.IsDue(1), QorReViewPopUp.IsDue(2)));
        // Stage 203 lies on isle 2, so showing the card marks that isle and leaves 3 still due.
        // Once an opinion is given, no further isle is due.
        run.Rules.State.SelectStageID = 203;
        card.Show();
        Assert.Equal((false, true), (QorReViewPopUp.IsDue(2), QorReViewPopUp.IsDue(3)));
        run.Rules.User.SetPreReviewed();
        Assert.False(QorReViewPopUp.IsDue(3));
    }

    [Fact]
    public void A_second_tap_on_what_slides_out_skips_nothing()
    {
        Map.SetTask(OPEN_HELP);
        Map.SetTask(MENU_OPEN);
        Phases.CheckEffectCount();
        for (var taps = 0; taps < 2; taps++)
        {
            // Both taps fall within a few frames, while the first closing is still under way. If
            // each of them dropped a task, MENU_OPEN would be lost along with OPEN_HELP.
            Map.Close(null, () => { });
            run.Rules.Run.Frames(2);
        }
        run.Rules.Run.Seconds(1);
        Assert.Equal([MENU_OPEN], Map.GetTask()!);
    }

    [Fact]
    public void A_card_is_left_by_the_back_key_and_the_map_goes_on_with_what_has_something_to_tell()
    {
        run.Rules.Run.Make<QorSoundManager2>(sounds => sounds.debugMute = true);
        var card = Map.ReViewPopUp = Card<QorReViewPopUp>();
        var draw = Map.SlotRedrawRedumePopUp = Card<QorSlotRedrawRedumePopUp>(popUp =>
            (popUp.TitleLabel, popUp.MessageLabel) = (popUp.Object.Child("Title").With<Label>(), popUp.Object.Child("Text").With<Label>()));
        var last = Map.QorBonusStageWaitingPopUp = Card<QorBonusStageWaitingPopUp>();
        // Card leaves each object hidden; a card becomes visible only when its phase begins.
        Assert.False(card.Object.Active);

        foreach (var phase in (STAGE_PHASE[])[SLOT_REDRAW_REDUME, FRONTIER_BONUS_INFO, WRITE_REVIEW])
            Map.SetTask(phase);
        // The review comes first although it was queued last.
        Phases.CheckEffectCount();
        // It counts as read only after it has come to rest.
        card.TapCloseButton();
        run.Rules.Run.Seconds(0.5f);
        Assert.Equal((true, card.tPosition.To), (card.Object.Active, card.Transform.LocalPosition));

        Map.sMenuController.inputBackButtonEvent();
        // The tap follows the back key at once, and must not close the next card as well.
        card.TapCloseButton();
        run.Rules.Run.Seconds(1);
        // The redraw card has nothing to tell and is passed over, so the map goes straight on to
        // the bonus card.
        Assert.Equal((false, false, true, FRONTIER_BONUS_INFO), (card.Object.Active, draw.Object.Active, last.Object.Active, Map.StagePhase));
        Map.sMenuController.TapMaskScreen();
        run.Rules.Run.Seconds(1);
        Assert.Equal((false, SELECT_STAGE), (last.Object.Active, Map.StagePhase));

        T Card<T>(Action<T>? fill = null) where T : MapNotice => run.Rules.Run.Make<T>(popUp =>
        {
            popUp.Map = Map;
            // The slide starts 900 below its resting place, and is disabled so that it does not
            // run before the card is shown.
            popUp.tPosition = popUp.Object.With<PositionTween>(slide => (slide.From, slide.To, slide.Duration, slide.Enabled) =
                (new(0, -900, 0), default, 0.3f, false));
            fill?.Invoke(popUp);
        });
    }

    /// <summary>
    /// Each of these phases needs a part or a selection that the constructor does not provide. The
    /// map must then fall back to SELECT_STAGE, or the player would be stuck in an empty phase.
    /// </summary>
    [Theory]
    [InlineData(STAGE_SELECT_LIST)]
    [InlineData(EVENT_STAGE_LIST)]
    [InlineData(NEED_COIN)]
    [InlineData(SUBJUGATION_INFO)]
    [InlineData(TICKET_GUIDE_POPUP)]
    [InlineData(TARGET_ITEM_ROOT)]
    [InlineData(RECIPE_LIST)]
    [InlineData(PURCHASE_STAGE_POPUP)]
    public void A_tap_on_what_the_map_lacks_leads_back_to_the_map(STAGE_PHASE phase)
    {
        Phases.ChangeStagePhase(phase, phase);
        run.Rules.Run.Seconds(1);
        Assert.Equal(SELECT_STAGE, Map.StagePhase);
    }

    [Fact]
    public void While_the_map_is_brought_up_to_date_only_the_last_change_waits()
    {
        Map.IsResume = true;
        Phases.ChangeStagePhase(MOVE_WORLD_POPUP, MOVE_WORLD_POPUP);
        Phases.ChangeStagePhase(MENU_OPEN, MENU_OPEN);
        // While IsResume is set, a change is only remembered. The second call replaces the first,
        // so MOVE_WORLD_POPUP is never entered.
        Assert.Equal((SELECT_STAGE, true), (Map.StagePhase, Map.ChangeSceneWaitResume));

        Map.IsResume = false;
        // The remembered change is carried out only now, after IsResume has been lowered, and the
        // old phase is the one the map was really in.
        Phases.ChangeStagePhaseWaitResume();
        Assert.Equal((MENU_OPEN, SELECT_STAGE), (Map.StagePhase, Map.OldPhase));
    }

    [Fact]
    public void Once_the_last_card_has_gone_only_the_back_key_still_waits()
    {
        Map.SetTask(GENERIC_MESSAGE);
        // There is no such card here: it is over at once.
        Phases.CheckEffectCount();
        run.Rules.Run.Frames(2);
        // A task that ended without a card must not leave the map waiting for a tap.
        Assert.Equal((SELECT_STAGE, false), (Map.StagePhase, Map.sMenuController.CheckWaitTap()));
    }

    [Fact]
    public void The_back_key_waits_for_what_slides()
    {
        Phases.ChangeStagePhase(MENU_OPEN, MENU_OPEN);
        Assert.True(Map.sMenuController.CheckWaitTap());
        run.Rules.Run.Seconds(0.2f);
        Phases.ChangeStagePhase(MOVE_WORLD_POPUP, MOVE_WORLD_POPUP);
        run.Rules.Run.Seconds(0.2f);
        // Only 0.2 seconds have passed since the second change, so the key still waits; after 0.4
        // it is free again.
        Assert.True(Map.sMenuController.CheckWaitTap());
        run.Rules.Run.Seconds(0.2f);
        Assert.False(Map.sMenuController.CheckWaitTap());
    }

    [Fact]
    public void The_way_back_outlives_a_battle_for_each_slot()
    {
        var before = new QorStageSelectMenuEventReturn();
        before.Init(true);
        before.SetBeforeRankListPhaseOnce(EVENT_STAGE_LIST);
        // The first phase that is set wins, so this call changes nothing and EVENT_STAGE_LIST is
        // what gets saved.
        before.SetBeforeRankListPhaseOnce(STAGE_SELECT_LIST);
        before.SetTapEventStageIDButtonPrms("Button9001", true, false);
        before.SetCheckWeekLimitStagePrms(QorStageSelectList.STAGE_TYPE.WEAK, 888888);
        before.SavePlayerPrefs(2);

        // New objects are used, so whatever they hold can only come from the saved preferences.
        // Slot 1 was not written here and keeps its defaults, which shows that the slots do not
        // mix.
        var (after, other) = (new QorStageSelectMenuEventReturn(), new QorStageSelectMenuEventReturn());
        after.LoadPlayerPrefs(2);
        other.LoadPlayerPrefs(1);
        Assert.Equal((EVENT_STAGE_LIST, "Button9001", false, true, false), (after.beforeRankListPhase, after.eventStageButtonID,
            after.eventStageButtonIsNormal, after.eventStageButtonIsFromList, after.eventStageButtonIsFirst));
        Assert.Equal((QorStageSelectList.STAGE_TYPE.WEAK, 888888), (after.listStageType, after.selectStageID));
        Assert.Equal((NONE, false, false), (other.beforeRankListPhase, other.IsSetEventStageButtonID(), other.eventStageButtonIsNormal));
    }

    /// <summary>
    /// The number alone does not decide: 166 is a ship with the circus flag but not with the event
    /// flag.
    /// </summary>
    [Theory]
    [InlineData(170, false, false, 1, true)]
    [InlineData(5070, true, false, 0, false)]
    [InlineData(325, true, false, 3, true)]
    [InlineData(166, false, true, 1, true)]
    [InlineData(166, true, false, 1, false)]
    public void Ships_are_told_apart_by_their_numbers(int key, bool isEvent, bool isCircus, int area, bool isShip) =>
        Assert.Equal(isShip, Map.IsTreasureShip(key, isEvent, isCircus, area));

    /// <summary>
    /// The places lie 87 apart. With the normal button alone above it, maple moves up to -87, and
    /// so does circus when maple is missing; a button that is not shown keeps its resting place of
    /// -174 or -261. With neither normal nor events, the whole group moves by 87 instead.
    /// </summary>
    [Theory]
    [InlineData(true, false, true, false, 0, -87, -261)]
    [InlineData(true, true, true, true, 60, -174, -261)]
    [InlineData(false, false, true, true, 87, -174, -261)]
    [InlineData(true, false, false, true, 0, -174, -87)]
    public void Buttons_of_ships_leave_no_gap(bool normal, bool events, bool maple, bool circus, int group, int mapleY, int circusY) =>
        Assert.Equal((group, mapleY, circusY), QorStageSelectMiscellaneous.ShipButtonPlaces(normal, events, maple, circus));
}
