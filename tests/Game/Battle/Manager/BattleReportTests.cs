using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Net;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>The report to the server after a battle, and its reply.</summary>
public sealed class BattleReportTests : IDisposable
{
    readonly SmallBattle run = new();
    readonly ToldServer server;

    public BattleReportTests()
    {
        run.Run.Make<QorBattleResume>();
        server = new(run.Run);
        run.Record.SetPlan(SmallBattle.Plan());
        run.User.SetTutorialsList(TutorialsType2.FinishTutorial);
        run.Manager.battleState = QorBattleManager.BattleState.Battle;
        run.Manager.ResumeSnapshot(false, true);
        run.Manager.battleState = QorBattleManager.BattleState.None;
    }

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]    // the character in a table of its own
    public void A_result_changes_the_players_state_and_ends_the_snapshot(bool isNested)
    {
        run.User.FriendPoint = 5;
        var character = new JsonTable { ["chara_level"] = 12, ["chara_exp"] = 4, ["chara_atk"] = 50, ["chara_hp"] = 90 };
        run.Manager.StartRoutine(run.Manager.SendBattleResult());
        server.Answer("battleresult", reply: () => run.Record.BattleResultHash = new()
        {
            ["coin"] = 9_000_000_000,
            ["friend_point"] = 6,
            ["cticket"] = 3,
            ["chara_data"] = new JsonList { isNested ? new JsonTable { ["chara"] = character } : new JsonTable(character) { ["chara"] = 1 } },
            ["item"] = new JsonList { new JsonTable { ["item_id"] = 700, ["item_num"] = 2 } },
        });
        Assert.True(run.Record.IsSuccess());
        Assert.Equal((9_000_000_000, 6, 3, 12, 50, 2),
            (run.User.Gold, run.User.FriendPoint, run.User.ContinueTicketNum, run.User.GetLevel(), run.User.GetAtk(), run.User.GetItemNumInfo(700)));
        Assert.Equal((true, false), (run.State.GetBattleFreeTicket, run.State.GetBattleRedTicket));
        Assert.False(QorBattleResume.Instance.CheckData(0));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]    // answered, but with nonsense
    public void A_result_that_fails_is_no_success(bool isAnswered)
    {
        run.User.Gold = 7;
        run.Manager.StartRoutine(run.Manager.SendBattleResult());
        server.Answer("battleresult", isAnswered ? ErrorCode.s_OK : ErrorCode.e_SessionError,
            () => run.Record.BattleResultHash = new() { ["cticket"] = 3 });
        Assert.Equal((QorBattleData2.DataState.ErrorServer, true, 7), (run.Record.state, run.State.ReGetStartGameData, run.User.Gold));
    }

    [Fact]
    public void Boxes_are_reported_as_the_server_reads_them()
    {
        var battle = run.Record;
        (battle.extend_box_drops_mtb_0, battle.extend_box_drops_mtb_send_0) = ([1, 2, 3], [5, 0, 7]);
        battle.defeated_enemy_ids = [0, 5, 0, 7];
        battle.ancient_box_drops_abd = [[1, 2, 3], [4, 5], [6, 7, 8]];
        battle.extend_box_drops_ejbd_0 = [10, 20];
        // Whoever has pulled them out: others than thieves do, too.
        battle.waveDatas![0].enemyPops[0].getThiefCount = 2;
        const string stolen = "[[2,0,0,0,0,0,0,0,0,0]]";
        run.Manager.Report.Jewels.AreGiven = true;
        run.Manager.Report.Jewels.Replaced[1] = 99;

        run.State.SelectBattleType = BattleType.TreasureShip;
        Told("[[5,7]]", "[5,7]", "[[1,2,3],[6,7,8]]", stolen, "10,20", "10,99");
        // Only ships report replaced boxes.
        run.State.SelectBattleType = BattleType.NormalBattle;
        (battle.extend_box_drops_mtb_1, battle.extend_box_drops_mtb_send_1) = ([1], [0]);
        Told("[[5,7],[]]", "[5,7]", "[[1,2,3],[6,7,8]]", stolen, "10,20", null);

        void Told(params string?[] lists)
        {
            run.Manager.StartRoutine(run.Manager.SendBattleResult());
            var told = server.Answer("battleresult", ErrorCode.e_SessionError);
            // Scrambled with a key that lasts until the next request.
            Assert.Equal(lists.Select(list => list is null ? null : run.Rules.Rules.RatioEncript(list)),
                new[] { "mtb", "defeated_enemy_ids", "abd", "ths", "ejbd", "ejbdex" }.Select(told.Text));
        }
    }

    [Fact]
    public void A_stored_battle_that_the_server_has_forgotten_is_forgotten()
    {
        var store = QorBattleResume.Instance;
        run.State.SelectStageID = 0;
        run.Manager.StartRoutine(run.Manager.SendBattleRecovery());
        Assert.Equal(SmallBattle.StageId, run.State.SelectStageID);
        Assert.Equal(77, server.Answer("battle_recovery", ErrorCode.e_SessionError).Int("token"));
        Assert.Equal((false, false), (run.Record.IsSuccess(), store.CheckData(0)));

        // Without a snapshot the game doesn't ask the player.
        run.Manager.StartRoutine(run.Manager.SendBattleRecovery());
        Assert.Equal((0, QorBattleData2.DataState.ErrorServer), (server.Waiting, run.Record.state));
    }

    [Theory]
    [InlineData(1001, 3, 3, true)]
    [InlineData(1001, 2, 3, false)]
    [InlineData(1002, 4, 3, false)]
    [InlineData(1003, 1, 0, false)]
    [InlineData(1003, 0, 0, true)]     // without a goal everything counts
    [InlineData(1004, 60, 0, false)]   // never measured
    [InlineData(1005, 30, 40, false)]
    [InlineData(1005, 40, 40, true)]
    [InlineData(1006, 0, 0, false)]
    public void A_mission_is_complete_when_its_goal_is_reached(int kind, int goal, int done, bool isComplete)
    {
        var battle = run.Record;
        var wave = battle.waveDatas![0];
        (battle.missions, battle.missionValues, battle.isPlayerUnitsNoDead) = ([kind, 0, 0], [goal, 0, 0], false);
        (wave.totalShotCount, wave.totalCrownCount, wave.firstMaxHp, wave.totalPlayerDamage, wave.totalPlayerTureDamage) =
            (done, done, 100, done, done);
        run.Manager.checkMissionClear(out var shots, out _, out var percent);
        Assert.Equal(isComplete ? 1 : 0, battle.completeMissions![0]);
        // Without such a mission a crown in each wave is enough.
        Assert.Equal((kind == 1001 ? done : 0, kind == 1002 ? 75 : Math.Min(done * 100 / battle.GetWaveCountNotEx(), 100)), (shots, percent));
    }

    [Fact]
    public void Achievements_of_the_frontier_use_free_places()
    {
        var battle = run.Manager;
        battle.AddFrontierAchieve(5);
        battle.AddFrontierAchieve(5);
        battle.AddFrontierAchieve(6);
        battle.RemoveFrontierAchive(5);
        battle.AddFrontierAchieve(7);
        Assert.Equal([7, 6], battle.Frontier.Noted);
        Assert.Equal(2, battle.CountFrontierAchive());
    }
}
