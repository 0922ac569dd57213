namespace Vantoria.Game.Data.Achievements;

/// <summary>Whether the server has told which quests are cleared.</summary>
public class QuestListData
{
    public bool isValid;

    public bool IsValid() => isValid;

    /// <summary>A reply without cleared quests is no answer and changes nothing.</summary>
    public void SaveQuestListData(JsonTable reply)
    {
        if (reply.GetValueOrDefault("clear_quest_ids") is not JsonList { Count: > 0 })
            return;
        if (reply.GetValueOrDefault("change_title_id") is int title)
            User.TitleNameID = title;
        isValid = true;
    }
}
