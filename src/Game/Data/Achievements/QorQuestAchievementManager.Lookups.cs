using Root = Vantoria.Game.Core.Enums.Stages.GroupStageRootID;

namespace Vantoria.Game.Data.Achievements;

// Which achievements the map shows with an area or a stage.
public partial class QorQuestAchievementManager
{
    const int StagesOfAchievement = 5;

    /// <summary>Builds the lookup for all stages; called once in a run, at the end of the login.</summary>
    public void SetCheckALLAchievementWithStageIDList()
    {
        if (InitAchievementWithStageIDList || Table is not { } table)
            return;
        foreach (var (id, row) in Eligible(table))
        {
            for (var n = 1; n <= StagesOfAchievement && table.GetIntFromIndex(row, "mStageID" + n) is not 0 and var stage; n++)
                AddStage(id, stage);
        }
        InitAchievementWithStageIDList = true;
    }

    /// <summary>The next call builds the lists again.</summary>
    public void ResetInitAchievementWithStageIDList()
    {
        InitAchievementWithStageIDList = false;
        AllAchievementWithStageIDList.Clear();
        AchievementWithOneStageIDList.Clear();
    }

    /// <summary>For what the map shows now.</summary>
    public void SetCheckAchievementWithStageIDList(QorStageSelectManager sManager)
    {
        AchievementWithStageIDList.Clear();
        foreach (var area in sManager.AllAreaIconController.Keys)
        {
            if (GetTopStageID(area, sManager) is { } stages)
                Show(area, stages.SelectMany(AchievementsOf));
            else
                Show(area, AchievementsOf(area));
        }
        foreach (var stage in sManager.SubjugationStageIDList.GetValueOrDefault(1) ?? [])
        {
            if (User.GetStageClearData(stage) != null)
                Show(stage, AchievementsOf(stage));
        }
        if (sManager.CreateSpecialRaid)
            Show(1, [.. AchievementWithStageIDList.GetValueOrDefault(1) ?? [], .. AchievementsOf(sManager.SpecialRaidStageID)]);

        void Show(int place, IEnumerable<int> achievements)
        {
            if (achievements.Distinct().ToList() is { Count: > 0 } shown)
                AchievementWithStageIDList[place] = shown;
        }
    }

    /// <summary>The stages behind the icon of a group; null for a plain area.</summary>
    List<int>? GetTopStageID(int _sid, QorStageSelectManager sManager)
    {
        foreach (var (top, stages) in (ReadOnlySpan<(int, List<int>)>)
            [.. sManager.ListedStages, (sManager.CasinoStageTopID, sManager.CasinoStageIDList)])
        {
            if (_sid == top)
                return stages;
        }
        return (Root)_sid switch
        {
            >= Root.GroupRevision and < Root.Challenge => sManager.GroupRevisionStageIDList.GetValueOrDefault(_sid - (int)Root.GroupRevision),
            >= Root.Challenge and < Root.Group => sManager.ChallengeStageIDList.GetValueOrDefault(_sid - (int)Root.Challenge),
            > Root.Group and < Root.Subjugation => sManager.GroupStageIDList.GetValueOrDefault(_sid - (int)Root.Group),
            >= Root.CandyCastle and < Root.GroupExpansion => sManager.CandyCastleStageIDList.GetValueOrDefault(_sid - (int)Root.CandyCastle),
            >= Root.GroupExpansion and < Root.Max => sManager.GroupExpansionStageIDList.GetValueOrDefault(_sid - (int)Root.GroupExpansion),
            _ => null,
        };
    }

    List<int> AchievementsOf(int place) => AllAchievementWithStageIDList.GetValueOrDefault(place) ?? [];

    void AddStage(int id, int stage)
    {
        var area = stage < User.StartEventStageID ? stage / 100 : stage;
        Add(AllAchievementWithStageIDList, area);
        Add(AchievementWithOneStageIDList, stage);
        if (!Rules.IsMapleShipStageID(stage))
            return;
        MapleShipAreaIDList.Add(area);
        if (!MapleShipAchieventIdList.Contains(id))
            MapleShipAchieventIdList.Add(id);
        MapleShipStageIDMap.TryAdd(id, stage);

        void Add(Dictionary<int, List<int>> lists, int place)
        {
            if (!lists.TryGetValue(place, out var list))
                lists[place] = list = [];
            list.Add(id);
        }
    }
}
