/*
 * Feeds small tables and server-like replies to the stage rules and compares the state and answers
 * that come out. The constructor fills the tables and then creates the clear data, which Stage
 * reads and the rules change. Reply, Event and Missions build the replies, and tests that need
 * further tables add them before they ask the rules. Most expected numbers follow from the columns
 * of stagedatas, so a change to a row there reaches several tests.
 */
namespace Vantoria.Game.Tests;

public sealed class StageRuleTests : IDisposable
{
    readonly RulesRun world = new();

    public StageRuleTests()
    {
        world.State.MaxMissionNum = 15;
        world.Table("areadata", "id stage_num open_technical open_ultimate", "1 2 1 1", "2 7 0 0");
        // Stages 101 to 103 belong to area 1 and 201 to area 2. The flags for rank 6 and rank 11
        // differ from stage to stage, and so does member_limit, on which the job test rests.
        world.Table("stagedatas", "stagedata_id open_flg_rank6 open_flg_rank11 open_rank6_text open_rank11_text suddenly_tecnical_flg member_limit",
            "101 1 0 1 0 0 0", "102 0 1 0 1 4 1", "103 0 0 0 0 0 2", "201 0 0 0 0 0 0", "9001 1 1 1 1 0 0");
        world.User.CreateStageClearData();
    }

    QorGenericFunction Rules => world.Rules;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(1.25f, 125)]
    [InlineData(80, 80)]
    [InlineData("PDY9", 150)]
    [InlineData(true, 100)]
    [InlineData(null, 100)]
    public void A_ratio_comes_in_three_forms(object? sent, int percent)
    {
        UseSecurity();
        // Null stands for a table without the key, not for a key with a null value.
        Assert.Equal(percent, Rules.RatioCoinComvartintFromfloat(sent == null ? [] : new() { ["ratio"] = sent }, 7, "ratio"));
    }

    [Fact]
    public void The_coin_ratios_of_all_stages_come_in_one_text()
    {
        UseSecurity();
        // The characters around a marker can form the next marker.
        Rules.SetNormalStageCoinRatio(Rules.RatioEncript("10@KKEYEY@12"));
        // The numbers in the text count tenths: 12 arrives as 120.
        Assert.Equal((100, 100, 120), (Stage(101).RatioCoin, Stage(102).RatioCoin, Stage(103).RatioCoin));
        Assert.Equal((true, false), (Stage(101).Open, Stage(102).Open));
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(4, false)]
    public void The_last_missions_of_an_area_open_its_technical_battle(int rankBefore, bool mustReload)
    {
        // The reload flag depends on the selected stage: its step from rank 5 to the 6 in the
        // reply sets the flag, a jump from 4 does not.
        world.State.SelectStageID = 102;
        Stage(102).OpenRank = rankBefore;
        // Area 1 has two stages, and only 101 has its first five ranks done, so nothing opens yet.
        Rules.SetStageStatusStr([Reply(101, 1, 6, doneRanks: 5)]);
        Assert.Empty(world.State.OpenSurvivalBattle);
        Assert.False(Rules.CheckOpenRank6());

        // The entry for 101 holds only its id, which leaves its known missions standing; without
        // them the area would not be complete. Stage 102 has ten ranks done, which also puts it on
        // the ultimate list.
        Rules.SetStageStatusStr([Reply(102, 1, 6, doneRanks: 10), new JsonTable { ["stage_id"] = 101 }]);
        Assert.Equal([1], world.State.OpenSurvivalBattle);
        Assert.Equal([102], world.State.OpenUltimateBattle);
        Assert.Equal([101, 102], world.State.OpenStageList[1]);
        Assert.Equal(mustReload, world.State.ReGetStartGamaData);
        Assert.Equal(1, Preferences.GetInt("otbf0"));
        Assert.False(Rules.CheckOpenRank6());    // not before the tutorial's end
        world.User.SetTutorialsList(TutorialsType2.FinishTutorial);
        Assert.True(Rules.CheckOpenRank6());

        // Only values that the rules fill: the screen does not start.
        var map = world.Run.Make<QorStageSelectManager>(screen => screen.Object.SetActive(false));
        Rules.CheckOpenTechnicalBattle(map);
        Rules.CheckOpenUltimateBattle(map);
        Assert.Equal([1], map.TechnicalBattleOoenNoticeList);
        Assert.Equal([102], map.UltimateBattleOoenNoticeList);

        // A reply without missions takes them back.
        Rules.SetStageStatusStr([Reply(101, 1, 6, doneRanks: 0)]);
        Assert.Equal(0, Stage(101).Mission[0][0]);
    }

    [Fact]
    public void Event_stages_come_with_their_rules()
    {
        var dungeon = Event(9001, EventStageType.CoinDungeon, ("time_limit", 5), ("second_time", 1), ("end_time", "20261224180000"), ("tlsf", 1),
            ("group_type", 10_001), ("sulv", 3), ("sunum", 2));
        Rules.SetEventStageStatusStr([Event(102, EventStageType.Casino), dungeon, Event(101, EventStageType.DamageTrial)]);
        var stage = Stage(9001);
        // The event sends neither an open rank nor a coin ratio, so 1 and 100 are what the rules
        // fill in.
        Assert.Equal((1, 100, 0, 5, 10_001), (stage.OpenRank, stage.RatioCoin, stage.RatioEnt, stage.TimeLimit, stage.GroupType));
        Assert.Equal((3, 2, "20261224180000"), (stage.SubjugationLevel, stage.SubjugationCount, stage.EndTime));
        Assert.False(Stage(102).Open);
        Assert.Equal((1, 0), (stage.Mission[0][0], Stage(101).Mission[0][0]));    // the damage trial has none
        Assert.True(world.State.PurchaseTimeLimitedStageFlag);
        Assert.True(Rules.CheckIsPurchaseDungeon(9001));
        Assert.False(Rules.CheckLimitedTimeOfferStageID(101));

        // More than four days before the end_time of the dungeon, so a difference in time zones
        // cannot change the answer.
        Clock.Fix(new DateTime(2026, 12, 20, 0, 0, 0, DateTimeKind.Utc));
        Assert.True(Rules.CheckLimitedTimeOfferStageID(9001));
        // Null counts as a reply without event stages and takes the purchase dungeon back.
        Rules.SetEventStageStatusStr(null);
        Assert.False(Rules.CheckIsPurchaseDungeon(9001));
    }

    [Theory]
    [InlineData(101, 4, 5, 0, QorDynamicStatusManager.OPEN_STAGE_TYPE.LEVEL)]
    [InlineData(101, 5, 6, 0, QorDynamicStatusManager.OPEN_STAGE_TYPE.NONE)]    // announced in its own way
    [InlineData(101, 3, 4, 0, QorDynamicStatusManager.OPEN_STAGE_TYPE.NONE)]    // kept closed
    [InlineData(102, 0, 1, 102, QorDynamicStatusManager.OPEN_STAGE_TYPE.STAGE)]
    [InlineData(201, 0, 1, 201, QorDynamicStatusManager.OPEN_STAGE_TYPE.AREA)]
    [InlineData(501, 0, 1, 0, QorDynamicStatusManager.OPEN_STAGE_TYPE.NONE)]
    public void A_won_battle_opens_one_thing(int stage, int before, int rank, int opened, QorDynamicStatusManager.OPEN_STAGE_TYPE type)
    {
        // Only the case that is kept closed needs the adjuster, whose texts must be there before
        // initialize is called.
        if (rank == 4)
        {
            world.Text(800001502, "101$0");
            world.Text(800001503, "3$9");
            QorStageAdjuster.Instance.initialize();
        }
        world.State.SelectStageID = 101;
        // With 0 the clear data stays as it was created. Stage 501 is in no table, so it must not
        // be looked up here.
        if (before > 0)
            Stage(stage).OpenRank = before;
        // The result of the battle has the same form as a stage reply; CheckStageOpen compares its
        // rank with the one set above.
        world.State.BattleData.BattleResultHash = new() { ["stage_data"] = new JsonList { Reply(stage, 1, rank, 1) } };
        Rules.CheckStageOpen();
        Assert.Equal((opened, type), (world.State.OpenStageID, world.State.OpenStageType));
    }

    [Theory]
    [InlineData(101, 10, 13)]
    [InlineData(102, 15, 8)]
    [InlineData(103, 5, 26)]
    [InlineData(999, 5, -1)]
    public void Missions_count_up_to_the_highest_rank(int stage, int highest, int percent)
    {
        Assert.Equal(highest, Rules.GetMaxStageRank(stage));
        // Two ranks with two non-zero missions each make 4, and each rank has three missions. For
        // stage 101 that is 4 of 30, or 13 percent, for 102 it is 4 of 45, or 8, and for 103 it is
        // 4 of 15, or 26: fractions are cut off. A 2 counts as one mission, like a 1. An unknown
        // stage gives -1.
        if (percent > 0)
            Stage(stage).Mission = [.. Enumerable.Range(0, 15).Select(rank => new List<int> { rank < 2 ? 1 : 0, rank < 2 ? 2 : 0, 0 })];
        Assert.Equal(percent, Rules.GetClearStageMissionPercent(stage));
    }

    [Theory]
    [InlineData(1000, UltimateScoreRank.RankS)]
    [InlineData(800, UltimateScoreRank.RankA)]
    [InlineData(799, UltimateScoreRank.RankB)]
    [InlineData(599, UltimateScoreRank.RankC)]
    [InlineData(0, UltimateScoreRank.RankNone)]
    public void An_ultimate_score_has_a_rank(int score, UltimateScoreRank rank)
    {
        // Two goals for stage 101, linked through next. The last one, 1000, is the measure:
        // reaching it gives S, and 80 percent of it gives A. Stage 102 has no goal and therefore
        // no rank.
        world.Table("mst_achievements", "id type condition1 condition1_num_1 condition1_num_2 next", "1 4 2 101 500 2", "2 4 2 101 1000 0");
        Assert.Equal(rank, Rules.GetUltimateScoreRank(101, score));
        Assert.Equal(UltimateScoreRank.RankNone, Rules.GetUltimateScoreRank(102, score));
    }

    [Theory]
    [InlineData(9_999, GroupStageType.Group, 9, 999, 99_819)]
    [InlineData(10_000, GroupStageType.Challenge, 1, 0, 99_801)]
    [InlineData(300_005, GroupStageType.Subjugation, 3, 5, 99_820)]
    [InlineData(150_000_300, GroupStageType.GroupRevision, 500, 3, 98_500)]
    [InlineData(250_000_000, GroupStageType.Group, 250_000, 0, 349_810)]
    public void A_group_value_tells_island_and_place(int value, GroupStageType kind, int number, int place, int island)
    {
        Assert.Equal(kind, Rules.CheckGroupStageType(value));
        Assert.Equal((number, place), (Rules.CheckGroupStageNO(kind, value), Rules.CheckGroupSortID(kind, value)));
        // For Group the number is added to 99,810: 9 gives 99,819 and 250,000 gives 349,810. For
        // Subjugation this is the bare base 99,820, while CreateGroupIsLandID below adds the 3.
        Assert.Equal(island, Rules.GetGroupBaseStageID(value));
        Assert.Equal(99_823, Rules.CreateGroupIsLandID(3, GroupStageType.Subjugation));
    }

    [Fact]
    public void Composite_stages_list_their_children()
    {
        world.Table("stagecompositedispdata", "id parent_stage_id group_id child_stage_id text_id limit_flag",
            "1 9001 1 '101$word$103 70 0", "2 9001 2 '201 71 1", "3 9002 0 '103 72 1");
        Assert.Equal((true, false), (Rules.CheckCompositeStage(9002), Rules.CheckCompositeStage(101)));
        Assert.Equal([1, 2], Rules.GetCompositeStageList(9001));
        // The apostrophe and the word between the ids are skipped.
        Assert.Equal([101, 103], Rules.GetCompositStageDataStageID(9001, 1));
        // The data id is the row's place counted from 0, so the second row gives 1 and not its id
        // 2. Stage 103 is a child of 9001 and of 9002, and the earlier row wins; a stage without a
        // parent gives 0.
        Assert.Equal((1, 71, 9001, 0), (Rules.GetCompositStageDataID(9001, 2), Rules.GetCompositStageDataTextID(9001, 2),
            Rules.GetCompositStageDataParentID(103), Rules.GetCompositStageDataParentID(104)));
        // Here too the first row with 103 decides, although the limit_flag of the third is 1.
        Assert.Equal((true, false), (Rules.CheckLimitedTimeOfferChildID(201), Rules.CheckLimitedTimeOfferChildID(103)));
    }

    [Fact]
    public void The_later_entry_of_an_event_stage_counts()
    {
        world.State.StageEventData = [Event(150501, EventStageType.Normal, ("clf", 0)), Event(150501, EventStageType.Week, ("clf", 1))];
        Assert.Equal(BattleType.Week, Rules.GetBattleType(150501));
        Assert.Equal(BattleType.NormalBattle, Rules.GetBattleType(101));
        Assert.True(Rules.CheckEldraIsLandStageClear(150501));
        Assert.True(Rules.CheckCreateEldraIsLand());
        // What remains is the cleared entry. The answer before came from the one with clf 0, so
        // this check does not go by the last entry alone, as the clear check does.
        world.State.StageEventData.RemoveAt(0);
        Assert.False(Rules.CheckCreateEldraIsLand());
    }

    [Theory]
    [InlineData(102, 600, true)]
    [InlineData(102, 601, false)]
    [InlineData(102, 950, true)]
    [InlineData(103, 500, false)]
    [InlineData(103, 10, true)]
    [InlineData(103, 11, false)]    // from another world
    [InlineData(101, 700, true)]
    public void Some_stages_refuse_jobs(int stage, int job, bool mayEnter)
    {
        // Only stage 103, with member_limit 2, depends on this table: job 10 may enter and job 11,
        // with another sort, may not. Stage 101 has limit 0 and takes everyone.
        world.Table("mst_npc_equip_allow_item_categories", "npc_id sort", "10 1", "11 4");
        Assert.Equal(mayEnter, Rules.CheckVocationalPossibilitiesCanChallengeStage(stage, job));
    }

    [Theory]
    [InlineData(0, 30, 50, true)]
    [InlineData(1, 70, 50, true)]
    [InlineData(1, 30, 30, true)]
    [InlineData(2, 30, 30, true)]
    public void A_fixed_deck_sets_levels(int kind, int level, int played, bool isFixed)
    {
        // The help level is 50. Kind 0 sets every level to it, kind 1 only lowers higher ones, so
        // 70 becomes 50 and 30 stays, and kind 2 leaves 30 as it is.
        world.Table("mst_fixed_deck_stage_datas", "stage_id type help_lv hero_lv", $"101 {kind} 50 0");
        Assert.Equal(level, Rules.GetFixedDeckFriendLevel(level, QorGenericFunction.GET_FIXED_DECK_LEVEL_TYPE.FRIEND, 101, out var fix));
        // The table alone has no effect; a fixed deck stage must also be selected.
        Assert.False(fix);
        world.State.SelectFixedDeckStage = true;
        Assert.Equal(played, Rules.GetFixedDeckFriendLevel(level, QorGenericFunction.GET_FIXED_DECK_LEVEL_TYPE.FRIEND, 101, out fix));
        Assert.Equal(isFixed, fix);
        // The player's side goes by hero_lv, and its 0 fixes nothing.
        Rules.GetFixedDeckFriendLevel(level, QorGenericFunction.GET_FIXED_DECK_LEVEL_TYPE.PLAYER, 101, out fix);
        Assert.False(fix);
    }

    [Theory]
    [InlineData(3_120_405, 120, 40, 300_202, 300_101)]
    [InlineData(123, 0, 0, 0, -1)]
    public void A_frontier_stage_tells_its_planet(int stage, int galaxy, int index, int planet, int bonusPlanet)
    {
        // For 3,120,405 the digits after the leading 3 split into galaxy 120 and 405, whose tens
        // give index 40. Planet 300,202 is in no row, so it comes from the stage id alone, whereas
        // GetPlanetId searches these rows. 123 is no frontier stage and gives zeros and -1.
        world.Table("planet_datas", "planet_id bonus_stage_id", "300100 12", "300101 3129999");
        Rules.StageIDToGalaxyAndPlanetIndex(stage, out var galaxyId, out var planetIndex);
        Assert.Equal((galaxy, index, planet, bonusPlanet), (galaxyId, planetIndex, Rules.GetPlanetIdFromStageId(stage), Rules.GetPlanetId(stage)));
    }

    static JsonTable Reply(int id, int cleared, int rank, int doneRanks) => new()
    {
        ["stage_id"] = id,
        ["cleared"] = cleared,
        ["open_rank"] = rank,
        ["mission"] = Missions(doneRanks),
    };

    static JsonTable Event(int id, EventStageType type, params (string Key, object Value)[] members)
    {
        // Members are set afterwards by key, so a test can also replace one of these three.
        var stage = new JsonTable { ["stage_id"] = id, ["event_type"] = (int)type, ["mission"] = Missions(1) };
        foreach (var (key, value) in members)
            stage[key] = value;
        return stage;
    }

    /// <summary>
    /// One entry for each done rank, with the first of its three missions done.
    /// </summary>
    static JsonList Missions(int doneRanks) => [.. Enumerable.Range(0, doneRanks).Select(_ => new JsonList { 1, 0, 0 })];

    /// <summary>
    /// Fails on a stage without clear data, so tests ask only for stages that have it.
    /// </summary>
    StageStatusStr Stage(int id) => world.User.GetStageClearData(id)!;

    void UseSecurity()
    {
        var network = world.Run.Make<QorNetWorkManager>();
        network.c_cKey = network.s_cKey = "abcd1234";
        // The encrypted ratio among the test cases fits these values; change them only together.
        world.Run.Make<QorSecurityManager>(m => (m.TITLE_REC, m.PAD_KEY_ADD, m.PAN_JOB_DEC) = ("lanterns-over-quiet-water", "moss", "hush"));
    }
}
