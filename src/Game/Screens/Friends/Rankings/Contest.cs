using System.Globalization;

namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>A ranking that runs for a limited time, as the tables tell of it. One that they do not know has neither name nor days.</summary>
internal readonly record struct Contest(int Id)
{
    const string Table = "mst_limit_ranking_datas";

    /// <summary>How a day is written, with the letters of the runtime's date formats.</summary>
    internal const int DayPattern = 2095973;

    const int SinceText = 2095974, SpanText = 2095975, StageText = 2095977;

    /// <summary>Finished contests, the newest first.</summary>
    public static IEnumerable<Contest> Past
    {
        get
        {
            if (Tables.GetTableData(Table) is not { } table)
                return [];
            return Enumerable.Range(0, table.GetDataCount()).Reverse()
                .Where(row => table.GetIntFromIndex(row, "dflg") != 1 && table.GetIntFromIndex(row, "mflg") != 1)
                .Select(row => new Contest(table.GetIntFromIndex(row, "id")));
        }
    }

    public bool IsKnown => Tables.ContainsId(Table, Id);

    public string Name => IsKnown ? Tables.GetText(Tables.GetIntFromLabel(Table, Id, "name")) : "";

    /// <summary>What the players are asked for.</summary>
    public string Task => IsKnown && Tables.GetIntFromLabel(Table, Id, "task") is > 0 and var text ? Tables.GetText(text) : "";

    /// <summary>The only stage whose victories count.</summary>
    public string Stage => IsKnown && Tables.GetIntFromLabel(Table, Id, "stage_id") is > 0 and var stage
        ? Tables.GetText(StageText).Replace("%s", Rules.StageName(stage)) : "";

    /// <summary>The player's own place when it is over; 0 without one.</summary>
    public int OwnPlace => Run.ContestPlaces.GetValueOrDefault(Id);

    public string Page => IsKnown ? Tables.GetStringFromLabel(Table, Id, "url") ?? "" : "";

    /// <summary>From its first day to its last; one that runs has only the first.</summary>
    /// <param name="between">For a narrow place the last day can stand on a line of its own.</param>
    public string Days(string between = "") => Span(Day("start_date"), Day("end_date"), between);

    /// <summary>Days of any ranking; without the first there is nothing to tell.</summary>
    public static string Span(DateTime? first, DateTime? last, string between = "")
    {
        var (from, to) = (Text(first), Text(last));
        return from == "" ? ""
            : to == "" ? Tables.GetText(SinceText, new JsonList { from })
            : Tables.GetText(SpanText, new JsonList { from, between + to });
    }

    static string Text(DateTime? day) => day?.ToString(Tables.GetText(DayPattern), CultureInfo.InvariantCulture) ?? "";

    DateTime? Day(string column) =>
        IsKnown && DateTime.TryParse(Tables.GetStringFromLabel(Table, Id, column), CultureInfo.InvariantCulture, out var day) ? day : null;
}
