namespace Vantoria.Content.World.Tables;

/// <summary>Writes what the second tools of the trades make of their skill; their other rows are those of any weapon.</summary>
internal static class ToolRows
{
    /// <summary>Texts about a skill come in rows, so each tool has ten of them.</summary>
    const int Texts = 1_710_000_000, SkillName = 5;

    public static void Write(TableSet tables, TextBook texts)
    {
        foreach (var (i, tool) in OtherTools.All.Index())
        {
            var (source, text) = ($"OtherTools.cs, {tool.Item.Name.En}", Texts + 10 * i);
            texts.Add(text, Words.Around(TextBook.NameAndNote, tool.Plays.Skill, tool.Plays.SkillNote), source);
            texts.Add(text + 1, Skills.LevelWords.Of(tool.Plays), source);
            texts.Add(text + SkillName, tool.Plays.Skill, source);
            var row = tables["skill_text_updata_datas"].Add(tool.Item.Id, source);
            (row["name_text_id"], row["rss_text_id"]) = (text + SkillName, text);
        }
    }
}
