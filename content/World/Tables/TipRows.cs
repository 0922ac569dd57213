using System.Text.Json;

namespace Vantoria.Content.World.Tables;

/// <summary>The table of tips, from which the server answers, and the same tips as the client holds them from the start.</summary>
internal static class TipRows
{
    const int TitleTexts = 1600004000, MessageTexts = 1600004500;

    /// <param name="tip">Number of the tip, from 1.</param>
    public static int TitleOf(int tip) => TitleTexts + tip;

    public static void Write(TableSet tables, TextBook texts)
    {
        foreach (var (index, tip) in Tips.All.Index())
        {
            var (id, source) = (index + 1, $"Tips.cs, {tip.Title.En}");
            texts.Add(TitleTexts + id, tip.Title, source);
            texts.Add(MessageTexts + id, tip.Message, source);

            var row = tables["tips"].Add(id, source);
            row["display_minlv"] = tip.FromLevel;
            row["display_maxlv"] = tip.ToLevel;
            row["prob"] = tip.Weight;
            (row["sale"], row["month"]) = ((int)tip.Sale, tip.Month);
            row["pict_no"] = tip.Picture;
            row["title_text_id"] = TitleTexts + id;
            row["message_text_id"] = MessageTexts + id;
        }
    }

    public static byte[] ToJson() => JsonSerializer.SerializeToUtf8Bytes(Tips.All.Select((tip, index) => new
    {
        tips_id = index + 1,
        // The server knows the day.
        enable_flg = tip.IsOfToday ? 0 : 1,
        start_date = "2000-01-01",
        end_date = "2099-12-31",
        display_minlv = tip.FromLevel,
        display_maxlv = tip.ToLevel,
        prob = tip.Weight,
        pict_no = tip.Picture,
        title_text_id = TitleTexts + index + 1,
        message_text_id = MessageTexts + index + 1,
    }));
}
