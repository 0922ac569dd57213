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

    /// <summary>Finds the achievements of the areas and stages on the map.</summary>
    public void SetCheckAchievementWithStageIDList(QorStageSelectManager sManager) =>
        sManager.FindAchievements(AchievementsOf, AchievementWithStageIDList);

    List<int> AchievementsOf(int place) => AllAchievementWithStageIDList.GetValueOrDefault(place) ?? [];

    void AddStage(int id, int stage)
    {
        var area = Rules.MapPlaceOf(stage);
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
