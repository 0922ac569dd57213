namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Bonuses on the honey of a planet's stage.</summary>
static class HoneyTerms
{
    public const string Table = "mst_frontier_stagedatas";

    const int KicksText = 2003043, NoKicksText = 2003044, PowerText = 2003040, RangeText = 2003038, PercentText = 2003046, NoneText = 2002485;

    const int Most = 6;

    /// <summary>What a planet's stages give: light, amber and dark honey.</summary>
    public static int[] HoneysOf(int planet) =>
        [.. Enumerable.Range(1, 3).Select(kind => Tables.GetIntFromLabel("planet_datas", planet, "material_id_" + kind)).Where(honey => honey > 0)];

    /// <summary>Bosses and the bonus stage give all kinds, the others one.</summary>
    public static int[] Honeys(int row) =>
        IsMixed(row) && HoneysOf(Rules.GetPlanetIdFromStageId(row / 100)) is { Length: > 0 } all ? all : [Value(row, "item_id")];

    /// <summary>Part of a sum that each of several honeys has.</summary>
    public static int Share(int sum, int place, int kinds) => (sum + kinds - 1 - place) / kinds;

    /// <summary>In the battle's record kicks have a place of their own, between the power and the feats.</summary>
    public static int PlaceOf(int row, int term) =>
        IsMixed(row) && Rewarded(row).Any() && term >= (Value(row, "pow_bonus") > 0 ? 1 : 0) ? term + 1 : term;

    static bool IsMixed(int row) => (FrontierBattleType)Value(row, "stage_type") is FrontierBattleType.Boss or FrontierBattleType.Bonus;

    /// <summary>Power and feats, in the order of the battle's record; any stage may have some of each.</summary>
    /// <param name="row">Stage × 100 + rank.</param>
    public static List<(string Text, int Percent)> Of(int row)
    {
        List<(string, int)> terms = [];
        if (Value(row, "pow_bonus") is > 0 and var power)
            Add(Tables.GetText(PowerText).Replace("%d", Tables.GetText(RangeText)
                .Replace("%d1", Value(row, "atk_min").ToString()).Replace("%d2", Value(row, "atk_max").ToString())), power);
        for (var i = 1; i <= Most; i++)
            if (Value(row, "tec_terms_" + i) is > 0 and var feat)
                Add(Tables.GetText(Tables.GetIntFromLabel("tec_terms_datas", feat, "text_id")), Value(row, "tec_bonus_" + i));
        return terms;

        void Add(string text, int percent) => terms.Add(($"{text}  {Tables.GetText(PercentText).Replace("%d", percent.ToString())}", percent));
    }

    /// <summary>All bonuses as text, including those for the number of kicks.</summary>
    public static string InWords(int row)
    {
        List<string> terms = [.. Of(row).Select(term => term.Text)];
        int[] kicks = [.. Rewarded(row)];
        // A line for each number would leave bosses, who pay for much else, with letters too small to read.
        if (terms.Count > 0 && kicks.Length > 1)
            terms.Add(Kicks($"{kicks[0]}–{kicks[^1]}", $"{KicksPercent(row, kicks[0])}–{KicksPercent(row, kicks[^1])}"));
        else
            terms.AddRange(kicks.Select(number => Kicks(row, number)));
        return Lines(terms);
    }

    public static bool AreThere(int row) => Of(row).Count > 0 || Rewarded(row).Any();

    /// <summary>Says so when there are none.</summary>
    public static string Lines(List<string> terms) => terms.Count > 0 ? string.Join('\n', terms) : Tables.GetText(NoneText);

    public static int KicksPercent(int row, int kicks) => kicks is >= 1 and <= Most ? Value(row, "puzzle_bonus_" + kicks) : 0;

    /// <summary>Bonus for a victory in this number of kicks; empty when kicks aren't counted.</summary>
    public static string Kicks(int row, int kicks)
    {
        if (!Rewarded(row).Any())
            return "";
        return KicksPercent(row, kicks) is > 0 and var percent
            ? Kicks(kicks.ToString(), percent.ToString())
            : Tables.GetText(NoKicksText).Replace("%d", kicks.ToString());
    }

    static string Kicks(string number, string percent) => Tables.GetText(KicksText).Replace("%d0", number).Replace("%d1", percent);

    /// <summary>Numbers of kicks that bring a bonus: with several waves one kick is never enough.</summary>
    static IEnumerable<int> Rewarded(int row) => Enumerable.Range(1, Most).Where(kicks => KicksPercent(row, kicks) > 0);

    static int Value(int row, string column) => Tables.GetIntFromLabel(Table, row, column);
}
