/*
 * Checks the world map and what hangs on it: moving between areas, bonus phases, stage prices, the
 * sorting of event stages into lists, time labels and the dress filter. MapRun supplies the map
 * and its mover, and its Rules hold the tables, user and state that the tests fill before they
 * call the map. Movements and labels change over simulated time, so those tests advance the run
 * before they look.
 */
using Vantoria.Game.Screens.StageMap;
using Vantoria.Game.Screens.StagePopups;
using Vantoria.Game.Screens.StageSelect;
using Vantoria.Game.Screens.WorldMap;

namespace Vantoria.Game.Tests.Screens;

public sealed class WorldMapTests : IDisposable
{
    readonly MapRun run = new();

    RulesRun Rules => run.Rules;

    public void Dispose() => run.Dispose();

    /// <summary>
    /// The rows fit one area per 50 units of speed: 20 is 0.4 and rounds to 0, 30 is 0.6 and gives
    /// 1, 125 is 2.5 and gives 2. A negative speed leads to higher areas, and the result is held
    /// between 0 and 3.
    /// </summary>
    [Theory]
    [InlineData(0, 20, 0)]       // too slow
    [InlineData(0, -30, 1)]
    [InlineData(0, -125, 2)]     // halves to even
    [InlineData(1, -600, 3)]     // the last area
    [InlineData(2, 600, 0)]
    public void A_flick_goes_as_many_areas_as_it_is_fast(int from, float speed, int to)
    {
        (run.Mover.NowArea, run.X) = (from, -QorStageIconBase.Pitch * from);
        run.Mover.PressScreen();
        // The handler is called by a name in a string, so the compiler will not notice when it is
        // renamed.
        Operations.Call(run.Mover, "inputTouchFlickEvent", new Vector2(speed, 0));
        // The release comes in the same frame and changes nothing.
        run.Mover.TapHitArea();
        Rules.Run.Seconds(2);

        Assert.Equal(to, run.Mover.NowArea);
        Assert.Equal(-QorStageIconBase.Pitch * to, run.X, 1f);
        Assert.False(run.Mover.GetMoveStage());
        // An arrow shows only while there is an area on its side.
        Assert.Equal((to > 0, to < 3), (run.Map.cursorLeft!.Active, run.Map.cursorRight!.Active));
    }

    [Fact]
    public void A_dragged_map_rests_at_the_nearest_area_and_arrows_end_with_the_last()
    {
        run.Mover.PressScreen();
        run.X = -700;
        run.Mover.TapHitArea();
        Rules.Run.Seconds(1);
        Assert.Equal((1, -QorStageIconBase.Pitch), (run.Mover.NowArea, MathF.Round(run.X)));

        // Two taps lead from area 1 to the last; the other two must change nothing.
        for (var i = 0; i < 4; i++)
        {
            run.Mover.TapAreaCursorRight();
            Rules.Run.Seconds(1);
        }
        Assert.Equal(3, run.Mover.NowArea);
    }

    /// <summary>
    /// The four phases of 3600 seconds make a round of 14400. A boundary still belongs to the phase
    /// that ends, so 3600 gives 0, and 14460 counts as 60 of the next round.
    /// </summary>
    [Theory]
    [InlineData(5400, 1)]
    [InlineData(9000, 2)]
    [InlineData(12600, 3)]
    [InlineData(3600, 0)]        // its last second
    [InlineData(14400 + 60, 0)]  // the next round
    public void Bonuses_of_a_stage_take_turns(int passed, int phase) =>
        Assert.Equal(phase, QorStageIcon.PhaseOf(passed, [3600, 3600, 3600, 3600]));

    [Theory]
    [InlineData(100, 30, 70)]
    [InlineData(100, 100, null)]
    [InlineData(0, 0, null)]
    public void A_discount_lowers_the_price_and_nothing_is_asked_for_a_free_stage(int price, int discount, int? asked)
    {
        Rules.Table("stagedatas", "id need_coin_rank2", $"101 {price}");
        Rules.User.StageDataList = new() { ["101"] = new() { StageID = 101, RatioEnt = discount } };
        // The selected stage picks both the table row with the price and the player's entry with
        // the discount.
        Rules.State.SelectStageID = 101;

        Assert.Equal(asked != null, run.Map.sBattle.CheckNeedCoin(2));
        // Read after CheckNeedCoin, which sets it: 70 for the discounted stage, and 0 where
        // nothing is asked.
        Assert.Equal(asked ?? 0, run.Map.StageNeedCoin);
    }

    [Fact]
    public void Only_ships_and_raids_make_more_of_an_ordinary_stage()
    {
        // Stages 101 and 12000 share event type 8, yet only 12000 becomes seasonal, so the stage
        // number matters besides the type. Stage 103 has no event and stays normal.
        Rules.State.StageEventData = [Event(101, 8), Event(102, 13), Event(12000, 8)];

        Assert.Equal([BattleType.NormalBattle, BattleType.ChaseTreasureShip, BattleType.Seasonal, BattleType.NormalBattle],
            new[] { 101, 102, 12000, 103 }.Select(run.Map.sBattle.GetEventStageType));
    }

    [Fact]
    public void Event_stages_are_listed_by_kind_and_group()
    {
        Rules.State.OpenAreaList = [1, 3];
        Rules.Table("stagedatas", "id need_npc_id clear_stage_id", "90023 0 0", "90001 0 0", "12001 0 0");
        Rules.Table("itemdatas", "id sort", "601 40", "602 10");
        run.Map.RegisteredStageIDList = [12001, 12002];
        // 12005 is of the limited type but has no time limit, so it is left out below, and the two
        // casino stages 14001 and 14002 are listed as one entry, 14000.
        Rules.State.StageEventData =
        [
            Event(90001, 2), Event(90023, 2), Event(14001, 10), Event(14002, 10), Event(12005, 4), Event(12006, 4, 30), Event(152000, 22),
            Event(12001, 8, group: 9005), Event(12002, 8, group: 23000004), Event(12003, 8, 50), Event(12004, 8, 20),
        ];
        var list = Rules.Run.Make<QorEventStageList>(list => (list.sManager, list.Rows) =
            (run.Map, list.Object.Child("Rows").With<Vantoria.Game.Ui.Lists.RowList>()));

        list.CheckEventState();

        Assert.Equal([90023, 90001], list.PreViewIDList.Select(stage => stage.stageID));
        Assert.Equal([14000], list.CasinoIDList.Select(stage => stage.stageID));
        Assert.Equal([12006], list.LimitIDList.Select(stage => stage.stageID));
        // The seasonal stage with less time left comes first, 20 before 50, against their order in
        // the event data.
        Assert.Equal([12004, 12003], list.SeasonalIDList.Select(stage => stage.stageID));
        Assert.Empty(list.TwoTimeIDList);
        // The group number holds list and rank: 9005 is list 9, rank 5. In the longer form,
        // 23000004 is list 2, rank 3000004.
        Assert.Equal((12001, 5), (list.GroupStageIDList[9][0].stageID, list.GroupStageIDList[9][0].sortID));
        Assert.Equal(3000004, list.EldraIslandStageIDList[2][0].sortID);
        Assert.Equal([1], list.AreaIDList.Select(area => area.stageID));
    }

    /// <summary>
    /// Stage 101 is cleared in both rows, so the player's level alone decides: 14 hides the hunt,
    /// 15 shows it.
    /// </summary>
    [Theory]
    [InlineData(14, 0)]
    [InlineData(15, 1)]
    public void Hunts_are_listed_once_their_board_stands(int level, int listed)
    {
        const int hunt = 10101;
        Rules.User.CharaInfo = new() { charaLevel = level };
        Rules.User.StageDataList = new() { ["101"] = new() { StageID = 101, Clear = 1 } };
        run.Map.RegisteredStageIDList = [hunt];
        Rules.State.StageEventData = [Event(hunt, 8, group: 100001)];
        var list = Rules.Run.Make<QorEventStageList>(list => (list.sManager, list.Rows) =
            (run.Map, list.Object.Child("Rows").With<Vantoria.Game.Ui.Lists.RowList>()));

        list.CheckEventState();

        Assert.Equal(listed, list.SubjugationStageIDList.Count);
    }

    /// <summary>
    /// Only the largest full unit is shown: 3000 minutes are two days and two hours, and 1439 are
    /// one minute short of a day. Guerrilla stages show the minutes left against the whole length,
    /// with a colour code in front at 0.
    /// </summary>
    [Theory]
    [InlineData(3000, EventStageType.Seasonal, "in 2d")]
    [InlineData(1439, EventStageType.Seasonal, "in 23h")]
    [InlineData(10, EventStageType.Seasonal, "in 10m")]
    [InlineData(10, EventStageType.Guerrilla, "10/60m")]
    [InlineData(0, EventStageType.Guerrilla, "[FF998A]0/60m")]
    public void A_label_tells_how_long_a_stage_stays(int minutes, EventStageType type, string text)
    {
        foreach (var (id, word) in new[] { (2002082, "in "), (2002083, "d"), (2002084, "h"), (2002085, "m") })
            Rules.Text(id, word);
        var label = Rules.Run.Make<QorTimeLimit>(limit => (limit.LimitLabel, limit.LimitBG, limit.tPosition) =
            (limit.Object.Child("Text").With<Label>(), limit.Object.Child("Back").With<Sprite>(), limit.Object.With<PositionTween>()));
        // The label counts from the map's start time, so it is set to now and no minutes have
        // passed yet.
        run.Map.WorldMapInitStartTime = Rules.Rules.GetOffsetNowClientTime();

        label.SetTimeLimit(minutes, type, 60, 0, run.Map, "");
        Assert.Equal(text, label.LimitLabel.Text);

        // The map tells it each minute.
        if (minutes == 10)
        {
            // 190 seconds hold three full minutes, so 10 drops to 7.
            Rules.Run.Seconds(190);
            Assert.Equal(text.Replace("10", "7"), label.LimitLabel.Text);
        }
    }

    [Fact]
    public void The_filter_of_dresses_knows_when_all_are_chosen()
    {
        var filter = Rules.Run.Make<QorSelectBackerDressFilterPopup>();
        // A setting of 1 stands for all chosen, which is why filter 7 passes straight away.
        filter.SetDressSortSetting(1);
        Assert.True(filter.isFilter(7, -1));

        filter.OnDressFilterFilterButton(3);
        // Button 3 governs filter 4. With -1 the popup's own choice is asked, whereas the 15 is a
        // setting handed in and still lets filter 4 through.
        Assert.Equal((false, false, true), (filter.IsFilterAllEnable(), filter.isFilter(4, -1), filter.isFilter(4, 15)));
        filter.OnDressFilterFilterButton(3);
        Assert.True(filter.IsFilterAllEnable());
        // Pressed while all are chosen, button 0 clears the whole choice.
        filter.OnDressFilterFilterButton(0);
        Assert.Equal(0, filter.GetDressSortSetting(filter.dressSortSettings));
    }

    /// <summary>
    /// Builds an event row. A negative limit or a group of 0 leaves its key out altogether, while a
    /// limit of 0 is written.
    /// </summary>
    static JsonTable Event(int stage, int type, int limit = -1, int group = 0)
    {
        JsonTable row = new() { ["stage_id"] = stage, ["event_type"] = type };
        if (limit >= 0)
            row["time_limit"] = limit;
        if (group > 0)
            row["group_type"] = group;
        return row;
    }
}
