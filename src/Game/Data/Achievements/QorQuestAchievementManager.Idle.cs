namespace Vantoria.Game.Data.Achievements;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorQuestAchievementManager
{
    public void CheckGetCharaAchivementList()
    {
        GetCharaAchivementIDList.Clear();
        if (Table is not { } table)
            return;
        foreach (var (id, row) in Eligible(table))
        {
            if (TypeOf(table, row) == AchievementType.Member && table.GetIntFromIndex(row, "condition1") == (int)QuestAchievementCondition.GetChara)
                GetCharaAchivementIDList.Add(id);
        }
    }

    public void CheckGetCharaAchievement() =>
        Clear(GetCharaAchivementIDList, 1, (item, _, _) => item > 0 && User.InventoryInfoDict.ContainsKey(item), asksForOthers: false);

    /// <summary>The next call builds the lists again.</summary>
    public void ResetInitAchievementWithStageIDList()
    {
        InitAchievementWithStageIDList = false;
        AllAchievementWithStageIDList.Clear();
        AchievementWithOneStageIDList.Clear();
    }
}
