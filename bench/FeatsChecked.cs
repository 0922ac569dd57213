/*
 * Puts 500 made-up feats into the table and measures how long it takes to hold one battle's events
 * against them. Prepare fills the table first, then creates the managers and has the achievement
 * manager build its lists from it. Round reports foes, totals and a stage to that manager, and
 * fails if any feat is cleared. PlainRound makes the same number of passes over a bare array.
 */
using System.Text;
using Vantoria.Game.Data.Achievements;
using static Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater;

namespace Vantoria.Bench;

/// <summary>Ten foes, a victory and the totals are held against 500 feats, of which none is reached.</summary>
sealed class FeatsChecked() : RunBenchmark("Feats: 500 are checked after a battle", mark: 5)
{
    const int Feats = 500, Foes = 10;

    /// <summary>
    /// DefeatMonsterBoss, which Round reports for the foes, must stay out of this list: no feat may
    /// ask for it.
    /// </summary>
    static readonly QuestAchievementCondition[] totals =
    [
        QuestAchievementCondition.DefeatRareMonsterTimes, QuestAchievementCondition.BattleKickTimes, QuestAchievementCondition.GetCoinNumber,
        QuestAchievementCondition.GetGoldenBoxNumber, QuestAchievementCondition.GetGemBoxNumber, QuestAchievementCondition.UserLevel,
        QuestAchievementCondition.ItemMaxTimes,
    ];

    readonly int[] plain = [.. Enumerable.Range(0, Feats)];
    QorQuestAchievementManager manager = null!;

    public override long GarbageMark => 64 * 1024;

    public override void Prepare()
    {
        base.Prepare();
        Run.Make<QorCryptPlayerPrefs>();
        var tables = Run.Make<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        // Ids run from 1 to 500 and the needed number is 1000 + id. Feat 7 takes totals[0] and
        // needs 1007.
        tables.LoadTextTable("mst_achievements", "id",
            new TextAsset(Encoding.UTF8.GetBytes("[" + string.Join(',', Enumerable.Range(1, Feats).Select(id =>
                $$"""{"id":{{id}},"mflg":1,"type":{{1
                    + id % 4}},"m_user_type":0,"condition1":{{(int)totals[id % totals.Length]}},"condition1_num_1":{{1000
                        + id}},"condition1_num_2":0,"condition2":0,"mNeedAchievementID":0,"mStageID1":101}""")) + "]")));
        Run.Make<QorUserStatusManager>().SelectSlot = 0;
        Run.Make<QorDynamicStatusManager>();
        Run.Make<QorGenericFunction>();
        manager = Run.Make<QorQuestAchievementManager>();
        manager.SetCheckAchievementList();
        manager.CheckStageClearAchivementList();
    }

    public override void Round()
    {
        for (var foe = 0; foe < Foes; foe++)
            manager.CheckQuestNewClearedByCondition(QuestAchievementCondition.DefeatMonsterBoss, foe, CompareType.Equal);
        // 500 is below the smallest needed number, 1001, so no total can clear a feat. Raising it
        // to 1001 or more would make Round throw.
        foreach (var total in totals)
            manager.CheckQuestNewClearedByCondition(total, 500, CompareType.MoreThanAndEqual);
        manager.CheckClearSpecificStageAchivement(101, 1, [1, 1, 1]);
        manager.CheckClearAnyStageAchivement();
        manager.CheckStageClearAchivement();
        if (User.GetClearAchievementList().Count > 0)
            throw new InvalidOperationException("a feat is cleared");
    }

    public override void PlainRound()
    {
        var found = 0;
        for (var i = 0; i < Foes + totals.Length; i++)
            foreach (var feat in plain)
                found += feat == i ? 1 : 0;
        // Writing the result back keeps the loops from being dropped as unused work.
        plain[0] = found > 0 ? 0 : 1;
    }
}
