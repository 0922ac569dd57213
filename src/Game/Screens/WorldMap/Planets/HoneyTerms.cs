namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>What brings more honey in a stage of a planet.</summary>
static class HoneyTerms
{
    public const string Table = "mst_frontier_stagedatas";

    const int KicksText = 2003043, NoKicksText = 2003044, PowerText = 2003040, RangeText = 2003038, PercentText = 2003046;

    const int Most = 6;

    /// <summary>In the order in which a battle notes what was done.</summary>
    /// <param name="row">Stage × 100 + rank.</param>
    public static string[] Of(int row) => (FrontierBattleType)Value(row, "stage_type") switch
    {
        FrontierBattleType.Power => [Tables.GetText(PowerText).Replace("%d", Tables.GetText(RangeText)
            .Replace("%d1", Value(row, "atk_min").ToString()).Replace("%d2", Value(row, "atk_max").ToString())) + Percent(Value(row, "pow_bonus"))],
        FrontierBattleType.Technic => [.. Enumerable.Range(1, Most).Where(i => Value(row, "tec_terms_" + i) > 0)
            .Select(i => Tables.GetText(Tables.GetIntFromLabel("tec_terms_datas", Value(row, "tec_terms_" + i), "text_id")) + Percent(Value(row, "tec_bonus_" + i)))],
        _ => [.. Enumerable.Range(1, Most).Select(kicks => Kicks(row, kicks)).Where(text => text != "")],
    };

    /// <summary>What a win in so many kicks brings; empty where kicks aren't counted.</summary>
    public static string Kicks(int row, int kicks)
    {
        if (Value(row, "puzzle_bonus_1") == 0)
            return "";
        var percent = kicks is >= 1 and <= Most ? Value(row, "puzzle_bonus_" + kicks) : 0;
        return percent > 0
            ? Tables.GetText(KicksText).Replace("%d0", kicks.ToString()).Replace("%d1", percent.ToString())
            : Tables.GetText(NoKicksText).Replace("%d", kicks.ToString());
    }

    static string Percent(int percent) => "  " + Tables.GetText(PercentText).Replace("%d", percent.ToString());

    static int Value(int row, string column) => Tables.GetIntFromLabel(Table, row, column);
}
