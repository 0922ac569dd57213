/*
 * Checks how achievements are cleared, reported to the server and sorted for the map. The
 * constructor loads a small table in which each row stands for one case, then makes the manager
 * and lets it build its lists, so the rows must be there first. Tests report values or battle
 * results to the manager and compare the IDs in the player's cleared list, which grows from step
 * to step within a test. The server test follows the second list, that of newly cleared IDs,
 * through failed and successful answers.
 */
using Vantoria.Game.Tests.Battle.Manager;
using Compare = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.CompareType;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;
using JobType = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.CLEAR_JOB_TYPE;

namespace Vantoria.Game.Tests.Screens;

public sealed class AchievementTests : IDisposable
{
    /// <summary>
    /// The order of the cells in the rows below. Row 20, for example, reads: condition 253 with 101
    /// and 2, a second condition of 60, no achievement needed first, and the stages 101 and 102.
    /// </summary>
    const string Columns = "id mflg type m_user_type condition1 condition1_num_1 condition1_num_2 condition2 mNeedAchievementID mStageID1 mStageID2";

    readonly RulesRun run = new();
    readonly QorQuestAchievementManager achievements;

    public AchievementTests()
    {
        // Makes 10001, the stage of row 27, an event stage, while 101 and 102 stay ordinary ones.
        run.User.StartEventStageID = 10000;
        run.Table("mst_achievements", Columns,
            "1 1 1 0 500 5 0 0 0 0 0", "2 1 1 0 500 10 0 0 0 0 0", "3 0 1 0 500 5 0 0 0 0 0", "4 1 12 0 500 5 0 0 0 0 0", "5 1 8 0 301 5 0 0 0 0 0",
            "20 1 4 0 253 101 2 60 0 101 102", "21 1 4 0 254 101 2 1 20 101 0", "22 1 4 0 257 101 2 3 0 0 0", "23 1 4 0 267 101 4 0 0 0 0",
            "24 1 4 0 259 68 0 0 0 0 0", "25 1 4 0 260 0 0 0 24 0 0", "26 1 4 0 263 101 2 0 0 0 0", "27 1 4 0 268 6 101 0 0 10001 0",
            "28 1 4 0 250 101 2 1 0 0 0", "29 1 4 0 250 201101 1 0 0 0 0", "30 1 4 0 250 201102 1 0 0 0 0",
            "31 1 4 0 250 207 10 0 0 0 0", "32 1 4 0 250 307 10 0 0 0 0");
        // A group is cleared when its members are: 90 needs 1 and 5, 91 needs 1 and 2.
        run.Table("mst_achievements_group", "id a b", "90 1 5", "91 1 2");
        achievements = run.Run.Make<QorQuestAchievementManager>();
        achievements.SetCheckAchievementList();
        achievements.CheckStageClearAchivementList();
        (run.State.SelectStageID, run.State.SelectStageLV) = (101, 2);
    }

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(Condition.UserLevel, 5, Compare.MoreThanAndEqual, "1")]
    [InlineData(Condition.UserLevel, 12, Compare.MoreThan, "1,2")]
    [InlineData(Condition.UserLevel, 10, Compare.Equal, "2")]
    [InlineData(Condition.UserLevel, 10, Compare.LessThan, "")]
    [InlineData(Condition.All, 5, Compare.MoreThanAndEqual, "1,5,25")]    // one asks for nothing
    public void A_value_clears_what_asks_for_it(Condition condition, int value, Compare compare, string cleared)
    {
        // The value stands on the left of the comparison: 12 is more than the 5 and 10 asked by
        // rows 1 and 2, while 10 is less than neither. Rows 3 and 4 also ask for level 5 but never
        // clear, one for its mflg of 0 and the other for its type of 12.
        Assert.Equal(cleared != "", achievements.CheckQuestNewClearedByCondition(condition, value, compare));
        Assert.Equal(cleared, string.Join(',', achievements.LoadNewQuestIDList()));
        Assert.Equal(cleared, string.Join(',', run.User.GetClearAchievementList()));
        // Once is enough.
        Assert.False(achievements.CheckQuestNewClearedByCondition(condition, value, compare));
    }

    [Fact]
    public void A_won_battle_clears_what_its_stage_offers()
    {
        achievements.CheckClearSpecificStageAchivement(101, 2, [1, 1, 1]);
        Assert.Empty(run.User.GetClearAchievementList());    // another one comes first, and the stage is not known as cleared
        // Row 20 wants stage 101 at rank 2 within 60 seconds. Half a second too many fails, and so
        // does the right time at rank 1; exactly 60 is enough.
        achievements.StageClearTimeAchievementCheck(101, 2, 60.5f);
        achievements.StageClearTimeAchievementCheck(101, 1, 60);
        Assert.Empty(run.User.GetClearAchievementList());
        achievements.StageClearTimeAchievementCheck(101, 2, 60);
        Assert.Equal([20], run.User.GetClearAchievementList());

        // A rank counts as won when its first mission is done or, for planets, when the next rank
        // is open. So 201101 has won rank 1 with OpenRank 2, and 201102 has not. At rank 10 the
        // missions decide: 207 has one done and clears 31, 307 has none and leaves 32 open.
        run.User.StageDataList = new()
        {
            ["101"] = new() { Open = true, OpenRank = 3, Mission = [[1, 0, 0], [1, 1, 1]] },
            // Stages of planets have no missions: the first is won, the second not yet.
            ["201101"] = new() { Open = true, OpenRank = 2, Mission = [[0, 0, 0]] },
            ["201102"] = new() { Open = true, OpenRank = 1, Mission = [[0, 0, 0]] },
            // The highest rank opens no other.
            ["207"] = new() { Open = true, OpenRank = 10, Mission = [.. Enumerable.Repeat<List<int>>([1, 0, 0], 10)] },
            ["307"] = new() { Open = true, OpenRank = 10, Mission = [.. Enumerable.Repeat<List<int>>([1, 0, 0], 9), [0, 0, 0]] },
        };
        achievements.CheckClearSpecificStageAchivement(101, 2, [1, 0, 1]);
        achievements.CheckClearSpecificStageAchivement(101, 2, [1, 1, 1]);
        achievements.CheckStageClearAchivement();
        Assert.Equal([20, 21, 28, 29, 31], run.User.GetClearAchievementList());

        // Three kicks meet the limit of 3 in row 22, whereas five in the next call exceed the 4 of
        // row 23, which therefore stays out of the final list.
        achievements.StageClearUnderAchievementCheck(101, 2, Condition.KickCountUnder, 3);
        achievements.StageClearKickUnderAchievementCheck(101, 5);
        // Row 25 names 24 as needed first, and 24 comes with the treasure ship. The same check is
        // therefore made before and after it, and 25 must be in the list at the end.
        achievements.CheckClearAnyStageAchivement();
        achievements.CheckClearTreasureShipAchivement(1268);
        achievements.CheckClearAnyStageAchivement();
        achievements.CheckClearAnyStageAndJobAchivement(JobType.ONLY_NORMAL_STAGE_RANK);
        achievements.CheckClearAnyStageAndTargetJob(101, 6);
        Assert.Equal([20, 21, 22, 24, 25, 26, 27, 28, 29, 31], run.User.GetClearAchievementList());
    }

    [Fact]
    public void The_server_hears_of_each_until_it_has_taken_it()
    {
        var server = new ToldServer(run.Run);
        achievements.CheckQuestNewClearedByCondition(Condition.UserLevel, 5, Compare.MoreThanAndEqual);
        achievements.RequestUpdateQuestListData(null);
        // The server refuses this report, so 1 has to stay in the list and is sent again with the
        // next one.
        Assert.Equal("1", server.Answer("achievement_clear", ErrorCode.e_SessionError).Text("achievement_ids"));

        achievements.CheckQuestNewClearedByCondition(Condition.BattleKickTimes, 5, Compare.MoreThanAndEqual);
        achievements.CheckAchivementGroupClear();
        achievements.RequestUpdateQuestListData(null);
        // While it answers, the next one is cleared.
        achievements.CheckQuestNewClearedByCondition(Condition.UserLevel, 10, Compare.MoreThanAndEqual);
        // The group 90 is reported together with its members, in one request.
        Assert.Equal("1,5,90", server.Answer("achievement_clear").Text("achievement_ids"));
        // A good answer removes just the IDs that were sent. Emptying the whole list would lose 2,
        // which was cleared while the request was under way.
        Assert.Equal([2], achievements.LoadNewQuestIDList());
        achievements.CheckAchivementGroupClear();
        achievements.RequestUpdateQuestListData(null);
        // Group 91 is complete although its member 1 was reported long before: groups look at what
        // is cleared, not at what is new.
        Assert.Equal("2,91", server.Answer("achievement_clear").Text("achievement_ids"));

        var isTold = false;
        achievements.RequestUpdateQuestListData(code => isTold = code == ErrorCode.s_OK);
        // With nothing to report the callback gets s_OK at once and no request is left waiting.
        Assert.Equal((true, 0), (isTold, server.Waiting));
    }

    [Fact]
    public void The_map_finds_those_of_an_area_and_of_a_stage()
    {
        achievements.SetCheckALLAchievementWithStageIDList();
        // The second call must build the lists anew and not add to them, or each ID below would
        // appear twice as often.
        achievements.SetCheckALLAchievementWithStageIDList();
        // Row 20 names two stages of area 1, 101 and 102, and is listed once for each; row 21
        // names one. The event stage 10001 is listed under its own ID.
        Assert.Equal([20, 20, 21], achievements.AllAchievementWithStageIDList[1]);
        Assert.Equal([20, 21], achievements.AchievementWithOneStageIDList[101]);
        Assert.Equal([27], achievements.AllAchievementWithStageIDList[10001]);
    }
}
