namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of a bell. The client finds its texts by its type and picture number.</summary>
internal static class DrawRows
{
    const int NameTexts = 720000000;
    const int InfoTexts = 720001000;
    const int LineUpTexts = 720002000;

    /// <summary>Told when there are enough tickets for the first ring.</summary>
    const int FirstRingText = 2002139;

    static int NumberOf(DrawDef draw) => draw.Number + 100 * (int)draw.Type;

    public static void Write(TableSet tables, TextBook texts)
    {
        texts.Add(FirstRingText, Words.Around(("{0} red tickets ring the Great Bell once. Tap it and see who comes!",
            "赤チケット{0}枚で、大きな鐘を1回鳴らせます。タップして、だれが来るか見てみましょう！"), Draws.All.First(draw => draw.Type == QorSlotTypes.PremiumSlot).Tickets), "DrawRows.cs");
        foreach (var draw in Draws.All)
        {
            var source = $"Draws.cs, {draw.Name.En}";
            var number = NumberOf(draw);
            texts.Add(NameTexts + number, draw.Name, source);
            texts.Add(InfoTexts + number, draw.Info, source);
            texts.Add(LineUpTexts + number, ("What may come", "出るもの"), source);

            var row = tables["draws"].Add(draw.SlotId, source);
            row["slot_type"] = (int)draw.Type;
            row["btn_pict_id"] = draw.Number;
            row["need_ticket"] = draw.Tickets;
            row["free_count"] = draw.FreeRings;
            row["bought_count"] = draw.BoughtRings;
            (row["from_hour"], row["until_hour"]) = draw.Hours ?? (0, 0);
            row["month"] = draw.Month;
            row["achievement"] = draw.Achievement;
            row["name_text"] = NameTexts + number;
            row.Fill("item_ids_{0}", 1, draw.Featured.Take(10));

            foreach (var (place, (thing, weight, later)) in draw.Chances.Index())
            {
                var item = tables["draw_items"].Add(draw.SlotId * 1000 + place + 1, source);
                item["slot_id"] = draw.SlotId;
                item["item_id"] = thing;
                item["weight"] = weight;
                item["later_weight"] = later;
            }
        }
        // Who looks for a thing is told of one bell: one that hangs all year, if there is any.
        foreach (var draw in Draws.All.Reverse().OrderByDescending(draw => draw.Month))
            foreach (var (item, _) in draw.Items)
                tables["itemdatas"].Find(item)?["bell"] = NameTexts + NumberOf(draw);
    }
}
