namespace Vantoria.Game.Data.Achievements;

/// <summary>The player's quests from the server.</summary>
public class QuestListData
{
    public bool isValid;

    /// <summary>Ids of the cleared quests.</summary>
    internal HashSet<int> Cleared = [];

    public bool IsValid() => isValid;

    /// <summary>A reply without cleared quests is no answer and changes nothing.</summary>
    public void SaveQuestListData(JsonTable reply)
    {
        if (reply.GetValueOrDefault("clear_quest_ids") is not JsonList { Count: > 0 } cleared)
            return;
        Cleared = [.. cleared.OfType<int>()];
        if (reply.GetValueOrDefault("change_title_id") is int title)
            User.SetTitleNameID(title);
        isValid = true;
    }
}
