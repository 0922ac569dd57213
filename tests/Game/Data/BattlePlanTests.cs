/*
 * Feeds the battle record complete, damaged and wrongly sized plans and checks whether SetPlan
 * takes or refuses them. xUnit makes a new instance of the class for each test case, so the run
 * field gives a fresh BattleRun and Dispose ends it. A test takes a plan from run.Plan(), alters
 * single keys, hands it to Battle.SetPlan and reads the outcome from state, getters and fields.
 */
namespace Vantoria.Game.Tests.Data;

public sealed class BattlePlanTests : IDisposable
{
    /// <summary>
    /// SetPlan fails when one of these keys is missing. The loop over the plan's keys checks both
    /// directions, so a key that becomes optional must leave this list.
    /// </summary>
    static readonly string[] needed = ["stage_exp", "coin_price", "coin_pops", "missions", "mission_values", "token"];

    readonly BattleRun run = new();

    QorBattleData2 Battle => run.Battle;

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_plan_fills_the_record()
    {
        Battle.SetPlan(run.Plan());

        Assert.True(Battle.IsSuccess());
        Assert.Equal((3, 2, true), (Battle.GetWaveCount(), Battle.GetWaveCountNotEx(), Battle.CheckExWave(2)));
        // coin_pops holds 3, 1 and 0 coins, which makes 4 in all and 3 in wave 0.
        Assert.Equal((4, 3), (Battle.GetStageCoinCount(), Battle.GetStageCoinCount(0)));
        // The getter counts enemies from 1 but pop_id starts at 0, so 4 finds the entry with
        // pop_id 3.
        var shared = Battle.GetEnemyPopInfo(0, 4)!;
        Assert.Equal((901, 5_000_000_000, 2), (shared.enemyID, shared.TotalHpForRecovery, shared.NowDropCountForRecovery));
        Assert.Equal(3, Battle.defeated_enemy_ids!.Length);

        Assert.Equal([3, 1, 2, 8], Battle.resultGamblerSlot!);
        // The unreadable x is dropped, the rest moves up and a 0 fills the end, whereas
        // rare_ten_dress_drop_id below keeps the place of its x as 0.
        Assert.Equal([7000001, 5000002, 0], Battle.gamblerDropInfo!);
        Assert.Equal([501, 502], Battle.GamblerGirlsSlotData.LotResults);
        Assert.Equal([123, 2345678], Battle.extend_box_drops_mtb_0!);
        Assert.Null(Battle.extend_box_drops_mtb_1);
        // The last number of 7,2,900 comes first here, and an entry with too few numbers becomes
        // zeros.
        Assert.Equal([[900, 7, 2], [0, 0, 0]], Battle.ancient_box_drops_abd);
        Assert.Equal([8, 0, 9], Battle.rare_ten_dress_drop_id!);
        Assert.Equal(150, Battle.dropIncreaseData.GetSetting(3)!.rate);
    }

    [Fact]
    public void No_plan_can_crash_the_game()
    {
        object?[] strange =
            [null, 5, 5_000_000_000, -1.5f, "x", "99", new JsonList(), new JsonList { 1, "x", null }, new JsonTable { ["pop_id"] = 99 }];
        foreach (var key in run.Plan().Keys)
        {
            var plan = run.Plan();
            plan.Remove(key);
            Battle.Init(clearFriendInfo: true);
            Battle.SetPlan(plan);
            Assert.Equal(!needed.Contains(key), Battle.IsSuccess());

            foreach (var value in strange)
            {
                plan[key] = value;
                Battle.Init(clearFriendInfo: true);
                Battle.SetPlan(plan);
                // A strange value may be tolerated or refused, but the three waves must be there
                // exactly when the plan succeeded.
                Assert.Equal(Battle.IsSuccess(), Battle.GetWaveCount() == 3);
                // These three calls must merely not throw, even after a refused plan.
                Battle.ResetData();
                Battle.GetDropItemCount(trueFlg: false);
                Battle.GetTotalCoinValue();
            }
        }
        Battle.SetPlan(null);
        Assert.Equal(QorBattleData2.DataState.ErrorServer, Battle.state);
    }

    [Theory]
    [InlineData("missions", "[1, 2, 3, 4]")]
    [InlineData("ep", "[1, 2, 3, 4, 5]")]
    [InlineData("coin_price", "[10, 10]")]
    [InlineData("tiara_count", "[1]")]
    [InlineData("stage_exp", "[]")]
    [InlineData("enemy_popinfos", """[[{"pop_id": 10, "enemy_id": 1}]]""")]
    [InlineData("enemy_popinfos", "[[], [], [], [{\"pop_id\": 0}]]")]
    public void A_plan_of_another_size_is_not_played(string key, string value)
    {
        var plan = run.Plan();
        plan[key] = QorJsonDecoder.JsonDecode(value);
        Battle.SetPlan(plan);
        Assert.Equal(QorBattleData2.DataState.ErrorServer, Battle.state);
    }

    [Fact]
    public void Nothing_stays_of_the_plan_before()
    {
        Battle.SetPlan(run.Plan());
        var plan = run.Plan();
        // None of these keys is in needed, so the second plan still succeeds and only their old
        // values could show.
        foreach (var key in (string[])["coin_buff", "gtcv", "ebd0", "mtb", "abd", "rtddi", "mtnb", "ftbd", "lm"])
            plan.Remove(key);
        Battle.Init(clearFriendInfo: false);
        Battle.SetPlan(plan);

        Assert.Equal((2, 0), (Battle.coinBuff, Battle.gamblerGoldenTimeValue));    // the stage's factor holds until the server names another
        Assert.Null(Battle.extend_box_drops0);
        Assert.Null(Battle.extend_box_drops_mtb_send_0);
        Assert.Null(Battle.ancient_box_drops_abd_get);
        Assert.Null(Battle.rare_ten_dress_drop_id);
        Assert.Null(Battle.resultGamblerSlot);
        Assert.Null(Battle.dropIncreaseData.GetSetting(3));
        Assert.Equal(0, Battle.extend_box_drops_ftbd?.Length ?? 0);
    }
}
