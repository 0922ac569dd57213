/*
 * Fills the table special_item_bgm_datas with one row for each piece of goods that brings its own
 * music, and puts the names of the pieces into the text book. The dictionary maps the id of the
 * goods to its list, and Write spreads each list over five numbered slots. One running text number
 * ties the name column of a slot to its text, so the place of an entry in the dictionary decides
 * which numbers its names get.
 */
namespace Vantoria.Content.World;

/// <summary>Goods of the princess that bring the map music of their own.</summary>
internal static class GoodsMusic
{
    /// <summary>
    /// Most is the number of slots in a row: a sixth piece in a list would get neither columns nor
    /// a text. NameTexts is the first text number, and the nine names take 2095820 to 2095828.
    /// </summary>
    const int Most = 5, NameTexts = 2095820;

    /// <summary>
    /// Always goes into the end date of a filled slot. Nothing fills both the piece and the end
    /// date of an empty one, while its name column, which holds a number, gets -1.
    /// </summary>
    const string Nothing = "none", Always = "209912312359";

    /// <summary>
    /// A piece added to the first list moves the text numbers of all names behind it up by one: the
    /// first name of the Wooden Clapper would go from 2095823 to 2095824.
    /// </summary>
    static readonly Dictionary<int, (string Piece, Words Name)[]> pieces = new()
    {
        [Dresses.SilverHandbell] =
        [
            ("P_BGM_Title", ("Setting sail", "船出")), ("P_BGM_Shop", ("Market day", "市の日")), ("P_BGM_MapOrchard", ("Under the lanterns", "ランタンの下で")),
        ],
        // Wooden Clapper: whatever has a beat.
        [2050001] = [("P_BGM_MapKiln", ("Thunder over the kilns", "窯の上の雷")), ("P_BGM_Battle", ("The first throw", "はじめの一投"))],
        // Soft Rain
        [2040002] = [("P_BGM_MapLocks", ("Where the water waits", "水の待つところ")), ("P_BGM_Echo", ("After the rain", "雨のあと"))],
        // Kite Wings
        [2030002] = [("P_BGM_BattleOrchard", ("Wind in the branches", "枝をゆらす風")), ("P_BGM_BattleKiln", ("Higher than the smoke", "煙より高く"))],
    };

    /// <summary>Largest number of pieces for one item.</summary>
    public static int MostPieces => pieces.Values.Max(list => list.Length);

    public static void Write(TableSet tables, TextBook texts)
    {
        const string source = "World/GoodsMusic.cs";
        var text = NameTexts;
        foreach (var (goods, list) in pieces)
        {
            var row = tables["special_item_bgm_datas"].Add(goods, source);
            for (var k = 1; k <= Most; k++)
            {
                var isThere = k <= list.Length;
                row["bgm_" + k] = isThere ? list[k - 1].Piece : Nothing;
                row["end_date_" + k] = isThere ? Always : Nothing;
                row["bgm_name_" + k] = isThere ? text : -1;
                // The text number moves on only for a filled slot, and only after the row has
                // taken it, so that column and text agree. With two pieces, slots 3 to 5 leave it
                // as it is, and the next goods go on without a gap.
                if (isThere)
                    texts.Add(text++, list[k - 1].Name, source);
            }
        }
    }
}
