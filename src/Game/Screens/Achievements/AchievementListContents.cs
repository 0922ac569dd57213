namespace Vantoria.Game.Screens.Achievements;

/// <summary>An achievement as the lists show it.</summary>
public class AchievementListContents
{
    const string Achievements = "mst_achievements";

    const int TitleText = 2018040, MissionsText = 2018505;

    internal int ID;

    /// <summary>Sort key of the usual order.</summary>
    internal int myRecordSort;

    /// <summary>The first reward; 0 when it is worth no thing.</summary>
    internal int firstItemID;

    internal int rewardNum;

    /// <summary>Description of the task.</summary>
    internal string conditionText = "";

    internal AchievementDisplayType achievementDisplayType;
    internal QorQuestAchievementManagerParamater.QuestAchievementCondition conditionType;
    internal int conditionNum1;

    /// <summary>Stage to which the achievement leads, and further parameters for the map.</summary>
    internal int stageID;

    internal bool isCleared;

    /// <summary>Title that the player may wear for it; empty for none.</summary>
    internal string Title = "";

    string rewardItemName = "";

    /// <summary>Number of different rewards.</summary>
    int rewardVariety;

    /// <summary>Marked as new by the tables.</summary>
    int NewFlg;

    internal AchievementListContents(QorTableData table, int row)
    {
        ID = table.GetIntFromIndex(row, "id");
        myRecordSort = table.GetIntFromIndex(row, "sort");
        firstItemID = table.GetIntFromIndex(row, "item_id_1");
        rewardNum = table.GetIntFromIndex(row, "item_num_1");
        var name = table.GetIntFromIndex(row, "item_list_id");
        rewardItemName = name > 0 ? Tables.GetText(name) : "";
        if (rewardItemName == "")
            rewardItemName = Tables.GetItemNameFromID(firstItemID);
        while (table.GetIntFromIndex(row, "item_id_" + (rewardVariety + 1)) != 0)
            rewardVariety++;
        achievementDisplayType = (AchievementDisplayType)table.GetIntFromIndex(row, "mDisplayType");
        conditionType = (QorQuestAchievementManagerParamater.QuestAchievementCondition)table.GetIntFromIndex(row, "condition1");
        conditionNum1 = table.GetIntFromIndex(row, "condition1_num_1");
        conditionText = Tables.GetText(table.GetIntFromIndex(row, "mQuestInfoTxtID"));
        if (table.GetIntFromIndex(row, "mGetNameTxtID") is > 0 and var title)
            Title = Tables.GetText(TitleText).Put("%s", Tables.GetText(title));
        isCleared = User.GetClearAchievementList(ID);
        NewFlg = table.GetIntFromIndex(row, "mNewDate");
    }

    /// <summary>An achievement for all missions of a stage at this rank.</summary>
    internal AchievementListContents(int stage, int rank, int item)
    {
        (stageID, firstItemID, rewardNum, rewardVariety) = (stage, item, 1, 1);
        rewardItemName = Tables.GetText(MissionsText).Put("%s", Tables.GetItemNameFromID(item)).Replace("%d", $"{rank}");
        conditionText = Rules.StageName(stage);
    }

    /// <summary>The thanks for a battle, as they stand among the feats that were reached in it.</summary>
    internal static AchievementListContents OfThanks(int reward)
    {
        const string rewards = "mst_rewards";
        List<string> gifts = [];
        for (var n = 1; Tables.GetIntFromLabel(rewards, reward, "item_id_" + n) is > 0 and var item; n++)
            gifts.Add(Named(Tables.GetItemNameFromID(item), Tables.GetIntFromLabel(rewards, reward, "item_num_" + n)));
        return new(Tables.GetText(Tables.GetIntFromLabel(rewards, reward, "mQuestInfoTxtID")),
            Tables.GetIntFromLabel(rewards, reward, "item_id_1"), string.Join(" + ", gifts));
    }

    AchievementListContents(string task, int item, string gifts) =>
        (conditionText, firstItemID, rewardItemName, rewardNum, rewardVariety, isCleared) = (task, item, gifts, 1, 1, true);

    /// <summary>The player has not looked at this achievement yet. Those of the planets are news once he may travel there.</summary>
    internal bool IsNew => NewFlg > 0 && !isCleared && !User.GetCheckNewAchievementList(ID)
        && (achievementDisplayType != AchievementDisplayType.Collabo || Rules.CheckOpenFrontierLevel());

    internal IEnumerable<int> Gifts => Enumerable.Range(1, rewardVariety).Select(i => Tables.GetIntFromLabel(Achievements, ID, "item_id_" + i));

    internal string Reward => Named(rewardItemName, rewardNum) + More;

    /// <summary>The rewards besides the first.</summary>
    internal string More => string.Concat(Enumerable.Range(2, Math.Max(rewardVariety - 1, 0)).Select(i => " + " + Named(
        Tables.GetItemNameFromID(Tables.GetIntFromLabel(Achievements, ID, "item_id_" + i)),
        Tables.GetIntFromLabel(Achievements, ID, "item_num_" + i)))) + (Title == "" ? "" : " + " + Title);

    /// <summary>Achievements of the list that this kind of player can reach.</summary>
    internal static IEnumerable<AchievementListContents> Of(IEnumerable<int> ids) => Tables.GetTableData(Achievements) is not { } table ? []
        : ids.Distinct().Select(table.GetKeyIndex).Where(row => row >= 0 && IsShown(table, row))
            .Select(row => new AchievementListContents(table, row));

    internal static IEnumerable<AchievementListContents> All() => Tables.GetTableData(Achievements) is not { } table ? []
        : Enumerable.Range(0, table.GetDataCount()).Where(row => IsShown(table, row)).Select(row => new AchievementListContents(table, row));

    static string Named(string item, int count) => count > 1 ? $"{item} ×{count}" : item;

    static bool IsShown(QorTableData table, int row) => (table.GetIntFromIndex(row, "mflg") > 0 || Run.IsDebugAchievement)
        && table.GetIntFromIndex(row, "type") != (int)AchievementType.TreasureChallenge
        && Rules.CheckAchievementCharaTypeFromIndex(table, row, User.UserType);
}
