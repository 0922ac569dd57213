namespace Vantoria.Content.World.Tables;

/// <summary>What everybody can be told apart by: how they grow, and what they are good against.</summary>
internal static class TraitRows
{
    const int NameTexts = 2410000, NoteTexts = 2410100;

    /// <summary>The rows of companions begin here; below are those of weapons.</summary>
    const int Companions = 10_000_000;

    /// <summary>Colours of the line under a name, as the game numbers them.</summary>
    const int Yellow = 2, Blue = 3, Green = 4, Red = 5;

    static readonly (Growth Growth, Words Name, Words Note)[] growths =
    [
        (Growth.Even, ("All-rounder", "なんでもこなす"), ("Grows evenly in everything.", "すべてが同じように伸びる。")),
        (Growth.Strong, ("Strong arm", "力じまん"), ("Hits harder than others, but takes less.", "攻撃は強いが、打たれ弱い。")),
        (Growth.Tough, ("Thick skin", "がんじょう"), ("Takes a lot, but hits softly.", "打たれ強いが、攻撃はひかえめ。")),
        (Growth.Swift, ("Quick learner", "のみこみが早い"), ("Grows fast at low levels.", "低いレベルのうちによく伸びる。")),
        (Growth.Slow, ("Late bloomer", "大器晩成"), ("Starts behind, and ends ahead.", "はじめは弱く、あとで大きく伸びる。")),
    ];

    static readonly (Attribute Attribute, int Color, Words Name, Words Note)[] attributes =
    [
        (Attribute.Wood, Green, ("Green wood", "生木"), ("Smothers flame, and is worn by water.", "炎に強く、水に弱い。")),
        (Attribute.Flame, Red, ("Open flame", "炎"), ("Dries water, and is smothered by wood.", "水に強く、木に弱い。")),
        (Attribute.Water, Blue, ("Running water", "流れ水"), ("Wears wood, and is dried by flame.", "木に強く、炎に弱い。")),
    ];

    public static void Write(TableSet tables, TextBook texts)
    {
        const string source = "TraitRows.cs";
        foreach (var (i, (_, name, note)) in growths.Index())
            Trait(1 + i, Yellow, name, note);
        foreach (var (attribute, color, name, note) in attributes)
            Trait(IdOf(attribute), color, name, note);

        foreach (var unit in Units.All)
        {
            var row = tables["characteristic_list_datas"].Add(Companions + unit.Job, unit.Name.En);
            row["abi_1"] = 1 + Array.FindIndex(growths, trait => trait.Growth == unit.Growth);
            if (unit.Attribute != Attribute.None)
                row["abi_2"] = IdOf(unit.Attribute);
        }

        void Trait(int id, int color, Words name, Words note)
        {
            texts.Add(NameTexts + id, name, source);
            texts.Add(NoteTexts + id, note, source);
            var row = tables["characteristic_details_datas"].Add(id, source);
            (row["name_text"], row["info_text"], row["type"]) = (NameTexts + id, NoteTexts + id, color);
        }
    }

    static int IdOf(Attribute attribute) => 10 + (int)attribute;
}
