using System.Globalization;

namespace Vantoria.Server.Tables;

/// <summary>One row; the default one belongs to no table and reads like a missing row.</summary>
internal readonly struct Row(Table? table, int position)
{
    public bool Exists => table != null && position >= 0;

    /// <summary>Its column "days" has one bit for each weekday from Sunday on; no bit means every day, and no "month" each of them.</summary>
    public bool IsOn(DateTime day) => Int("days") is var days && (days == 0 || (days >> (int)day.DayOfWeek & 1) == 1)
        && Int("month") is var month && (month == 0 || month == day.Month);

    public int Int(string column) => table?.Int(position, column) ?? 0;

    public string Text(string column) => table?.Text(position, column) ?? "";

    /// <summary>The cells of numbered columns, item_1 to item_5, up to the first that is 0 or missing.</summary>
    public IEnumerable<int> List(string format, int first = 1)
    {
        for (var i = first; Int(string.Format(CultureInfo.InvariantCulture, format, i)) is var value and not 0; i++)
            yield return value;
    }

    /// <summary>Items of item_id_1, item_id_2 … with their counts beside them in item_num_1, item_num_2 …</summary>
    public IEnumerable<(int Item, int Count)> Items(string idFormat = "item_id_{0}", string countFormat = "item_num_{0}")
    {
        var row = this;
        return List(idFormat).Select((item, i) => (item, row.Int(string.Format(CultureInfo.InvariantCulture, countFormat, i + 1))));
    }
}
