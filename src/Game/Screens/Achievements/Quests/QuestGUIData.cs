namespace Vantoria.Game.Screens.Achievements.Quests;

/// <summary>A note on the board, as the tables tell it.</summary>
internal readonly record struct QuestGUIData(int mID, bool clearFlag)
{
    const string Quests = "mst_quests";

    public string questInfo => Words("mQuestInfoTxtID");

    public string questInfoDetail => Words("mDetailTxtID");

    /// <summary>The character who thanks the player, and how.</summary>
    public string questGetInfo => Words("mGetNameTxtID");

    public string questAchievementInfo => Words("mAchievementText");

    /// <summary>What a network's friends are told it for.</summary>
    public int RewardOf(int network) => Tables.GetIntFromLabel(Quests, mID, network == QuestPosts.Twitter ? "tw_item_id" : "fb_item_id");

    /// <summary>In the order of the table: those that run, and those that are done.</summary>
    public static (List<QuestGUIData> Running, List<QuestGUIData> Done) Read(QuestListData known)
    {
        var (running, done) = (new List<QuestGUIData>(), new List<QuestGUIData>());
        if (Tables.GetTableData(Quests) is not { } table)
            return (running, done);
        for (var row = 0; row < table.GetDataCount(); row++)
        {
            var (id, before) = (table.GetIntFromIndex(row, "quest_id"), table.GetIntFromIndex(row, "mOpenConditionClearQuestID"));
            if (known.Cleared.Contains(id))
                done.Add(new(id, true));
            else if (table.GetIntFromIndex(row, "mOpenConditionLevel") <= User.GetLevel() && (before == 0 || known.Cleared.Contains(before)))
                running.Add(new(id, false));
        }
        return (running, done);
    }

    string Words(string column) => Tables.GetText(Tables.GetIntFromLabel(Quests, mID, column));
}
