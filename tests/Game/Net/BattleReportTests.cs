/*
 * Checks the report that the game sends at the end of a battle. A test fills the battle data and
 * the state, Report sends it through BattleResult and returns the json of the caught request, and
 * Values writes the wanted members side by side, with "-" for a missing one. Most members are
 * scrambled with the key of their own request, so Report hands this key to the network before
 * Values reads them.
 */
using System.Text.Json;

namespace Vantoria.Game.Tests.Net;

public sealed class BattleReportTests : IDisposable
{
    readonly NetRun run = new();

    QorBattleData2 Battle => run.State.BattleData;

    public BattleReportTests() => Battle.Init(clearFriendInfo: true);

    public void Dispose() => run.Dispose();

    [Fact]
    public void Lists_are_written_as_the_server_reads_them()
    {
        Battle.poolEXP = [1, 2, 3, 4];
        Battle.waveDatas = [Robbed(3, 4), Robbed(), Robbed(5)];
        var report = Report([2, 0, 5], gets: [], platinum: "1,2");
        // Missions become flags: 2, 0 and 5 are told as 1,0,1. The robbed counts keep one list for
        // each wave, even an empty one, so that a wave is known by its place.
        Assert.Equal("1,0,1 | [1,2,3,4] |  | 0 | [[3,4],[],[5]] | 1,2", Values(report, "missions", "ep", "gets", "dis", "ths", "ebd"));
        Battle.waveDatas = [Robbed(0)];
        // If nothing was taken back in any wave, "ths" is missing altogether, and so is an empty
        // "ebd". Gets that are null are told as 0, but an empty list as an empty text.
        Assert.Equal(" | 0 | - | - | - | -", Values(Report([]), "missions", "gets", "ths", "ssum", "ebd", "sc"));

        static QorBattleWaveData Robbed(params int[] takenBack) =>
            new() { enemyPops = [.. takenBack.Select(count => new EnemyPopInfo2 { getThiefCount = count })] };
    }

    [Fact]
    public void Some_battles_report_more()
    {
        run.State.SelectStageLV = run.State.ScoreBattleRank;
        run.Table("mst_subjugation_enemys", "id enemyid_1 enemyid_2", "30 3 4");
        run.State.Hunt = new(30, 5);
        (Battle.PlayerPrincessOrderSkillCount, Battle.FriendPrincessOrderSkillCount) = ([3, 0], [2, 1]);
        // The enemies come from the row with the id of the hunt, here 30, and "sel" is its second
        // number. The counts [3, 0] aren't told while [2, 1] are.
        Assert.Equal("1 | 3,4 | 5 | - | 2,1 | -", Values(Report([]), "sc", "sei", "sel", "posc0", "posc1", "otr_token"));
        (run.State.SelectBattleType, Battle.otr_token) = (BattleType.DamageTrial, 6);
        // The token goes out only after the kind of battle has changed to one that has it.
        Assert.Equal("6", Values(Report([]), "otr_token"));
    }

    /// <summary>The points for strength and few kicks are listed before those of the stage itself.</summary>
    [Theory]
    [InlineData(4, 500, 2, "1,1,1,0,1,0", "20,10,7,8,9,0")]
    [InlineData(4, 900, 9, "0,0,1,0,1,0", "20,0,7,8,9,0")]
    [InlineData(2, 500, 2, "1,0,1,0,0,0", "7,8,9,0,0,0")]
    public void A_boss_of_the_frontier_is_rated_by_strength_and_kicks(int kind, int attack, int kicks, string flags, string bonuses)
    {
        // The id is the stage followed by two digits for its level: 201101 and 2 make 20110102.
        run.Table("mst_frontier_stagedatas", "id stage_type", $"20110102 {kind}");
        var manager = run.Run.MakeBattle();
        // Flags 0 and 2 of the stage. For kind 4 they move two places back, to 2 and 4, behind
        // those for strength and kicks; for kind 2 they stay.
        manager.SetFrontierAchieveFlag(0, true);
        manager.SetFrontierAchieveFlag(2, true);
        (run.State.SelectBattleType, run.State.SelectStageID, run.State.SelectStageLV) = (BattleType.FrontierStage, 201101, 2);
        run.User.SaveAtk(attack);
        (Battle.FrontierPowerStageLowerLimit, Battle.FrontierPowerStageUpperLimit, Battle.FrontierBossPoweBonus) = (100, 800, 20);
        (Battle.FrontierBossZuboBonusList, Battle.FrontierStageBonusList) = ([5, 10, 15], [7, 8, 9, 0, 0, 0]);
        Battle.waveDatas = [new() { totalShotCount = kicks }];

        Assert.Equal($"{kicks} | {flags} | {bonuses}", Values(Report([]), "fkc", "fctt", "fsbl"));
        // The lists in the manager and in the battle data have moved as well, not only those in
        // the report.
        Assert.Equal((flags, bonuses), (string.Join(',', manager.Frontier.Flags), string.Join(',', Battle.FrontierStageBonusList)));
    }

    /// <summary>Two copies of the game may play the same record, but the server knows only one battle of it.</summary>
    [Fact]
    public void Who_has_won_for_nothing_is_told_so()
    {
        run.Answer(NetRun.Reply("""{"stat":0,"errcode":10000070}"""));
        Send([]);
        run.Run.Until(() => run.Network.Dialog != "");
        Assert.Equal("OK 10000070", run.Network.Dialog);
        // The caller hears of the end only after the dialog has been closed.
        run.Network.Press(CallBackType.OK);
        Assert.Equal([ErrorCode.e_BattleTokenError], run.Ends);
    }

    void Send(int[] missions, int[]? gets = null, string platinum = "")
    {
        Battle.completeMissions = missions;
        // The null for "ebbd" and the empty text for "ebd" stand for extras that this battle
        // doesn't have.
        run.Network.BattleResult(new(), 0, 7, 1, gets, null, [("ebd", platinum), ("ebbd", null)], run.Heard);
    }

    JsonElement Report(int[] missions, int[]? gets = null, string platinum = "")
    {
        var calls = run.Answer(run.Signed());
        Send(missions, gets, platinum);
        run.WaitForEnds(run.Ends.Count + 1);
        // The answers of Values depend on this key, so a report has to be read before the next one
        // is sent.
        run.Network.s_cKey = calls[0].Form["ckey"];
        return JsonDocument.Parse(calls[0].Form["json"]).RootElement;
    }

    string Values(JsonElement report, params string[] members) => string.Join(" | ", members.Select(member =>
    {
        if (!report.TryGetProperty(member, out var value))
            return "-";
        var text = value.GetString()!;
        // These three go out as plain text; unscrambling them would spoil them.
        return member is "missions" or "ep" or "otr_token" ? text : QorGenericFunction.Instance.DecriptAndRemoveKey(text);
    }));
}
