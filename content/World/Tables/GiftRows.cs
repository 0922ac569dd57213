namespace Vantoria.Content.World.Tables;

/// <summary>Recipients and frequency of the gift boxes.</summary>
internal static class GiftRows
{
    const int PerGroup = 20;

    /// <summary>Each box with the highest rarity of a companion who opens it, and the range of his plus.</summary>
    static readonly (int Box, int Rank, int Least, int Most)[] boxes = [(Items.SmallGift, 1, 0, 4), (Items.GreatGift, 4, 0, 10)];

    public static void Write(TableSet tables)
    {
        const string source = "GiftRows.cs";
        var groups = 0;
        foreach (var (box, rank, least, most) in boxes)
        {
            var row = tables["mst_plusone_datas"].Add(box, source);
            (row["plus_cap_min"], row["plus_cap_max"]) = (least, most);
            var members = Units.Hired.Where(unit => !unit.IsTaller && unit.Rank <= rank).Select(unit => unit.Job).Chunk(PerGroup);
            foreach (var (i, chunk) in members.Index())
            {
                tables["mst_plusone_group_datas"].Add(++groups, source).Fill("chara_{0:D2}", 1, chunk);
                row[$"group_{i + 1:D2}"] = groups;
            }
        }
    }
}
