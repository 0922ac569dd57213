using System.Globalization;

namespace Vantoria.Server.Tables;

/// <summary>A contest of one year. Its row tells only the days on which it is held each year.</summary>
/// <param name="End">The midnight after its last day.</param>
internal readonly record struct Contest(Row Row, DateTime From, DateTime End)
{
    const int Rows = 100, Months = 100;

    /// <summary>Year, month and row: players keep their results under this number.</summary>
    public int Id => (From.Year * Months + From.Month) * Rows + Row.Int("id");

    public int Stage => Row.Int("stage_id");

    public Question Question => (Question)Row.Int("question");

    /// <summary>The smallest number wins.</summary>
    public bool IsOfLeast => Question is Question.FewestKicks or Question.QuickestWin or Question.NearestDamage;

    /// <summary>Short ones run beside it.</summary>
    public bool IsOfMonth => From.Day == 1 && End.Day == 1;

    public bool RunsAt(DateTime time) => time >= From && time < End;

    /// <summary>How much of it is over, from 0 to 1.</summary>
    public double ShareAt(DateTime time) => Math.Clamp((time - From) / (End - From), 0, 1);

    public static Contest? Of(World world, int id) =>
        id / Rows is var month && month / Months is > 1 and < 9999 && world["mst_limit_ranking_datas"][id % Rows] is { Exists: true } row
        && Of(row, month / Months) is var contest && contest.Id == id ? contest : null;

    /// <summary>All that began in the year of that day or in the one before, the earliest first.</summary>
    public static IEnumerable<Contest> Around(World world, DateTime day) =>
        new[] { day.Year - 1, day.Year }.SelectMany(year => world["mst_limit_ranking_datas"].Rows.Where(row => row.Int("mflg") > 0)
            .Select(row => Of(row, year)).OrderBy(contest => contest.From));

    static Contest Of(Row row, int year)
    {
        var (first, last) = (Date(row, "start_date"), Date(row, "end_date"));
        return new(row, InYear(year, first), InYear(year + last.Year - first.Year, last).AddDays(1));
    }

    static DateTime Date(Row row, string column) =>
        DateTime.TryParse(row.Text(column), CultureInfo.InvariantCulture, out var day) ? day : throw new InvalidDataException($"A contest has no {column}.");

    /// <summary>The last of February is not the same day in each year.</summary>
    static DateTime InYear(int year, DateTime day) => new(year, day.Month, Math.Min(day.Day, DateTime.DaysInMonth(year, day.Month)));
}
