using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Game.Screens.Achievements.Quests;

/// <summary>A note on the board, as the tables tell it.</summary>
internal readonly record struct QuestGUIData(int mID, bool clearFlag)
{
    const string Quests = "mst_quests";

    const int OfText = 2015031;

    /// <summary>How much of it the player has done; null when nobody has told.</summary>
    public long? Count { get; init; }

    public Condition Kind => (Condition)Tables.GetIntFromLabel(Quests, mID, "mCompletedConditionID");

    /// <summary>Progress and goal of a running quest.</summary>
    public string Progress => !clearFlag && Count is { } count && Tables.GetIntFromLabel(Quests, mID, "mCompletedConditionValue") is var goal
        ? $"{Math.Min(count, goal):N0}{Tables.GetText(OfText)}{goal:N0}"
        : "";

    public string questInfo => Words("mQuestInfoTxtID");

    public string questInfoDetail => Words("mDetailTxtID");

    /// <summary>Name of the character who thanks the player, and their words.</summary>
    public string questGetInfo => Words("mGetNameTxtID");

    public string questAchievementInfo => Words("mAchievementText");

    /// <summary>Item that comes with the thanks.</summary>
    public int Gift => Tables.GetIntFromLabel(Quests, mID, "gift_item_id");

    /// <summary>Reward for a post on a network.</summary>
    public int RewardOf(int network) => Tables.GetIntFromLabel(Quests, mID, network == QuestPosts.Twitter ? "tw_item_id" : "fb_item_id");

    /// <summary>Reads the running and the completed quests, in the order of the table.</summary>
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
