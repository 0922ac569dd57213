using Filter = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MemberFilterType;

namespace Vantoria.Content.World.Tables;

/// <summary>The companions that each filter of the lists finds.</summary>
internal static class FilterRows
{
    const string Filters = "member_filter_datas";

    /// <summary>Places of a row.</summary>
    const int Most = 50, ListsJobs = 1;

    /// <summary>Tables of the bonuses that a companion gives to the rewards of a battle.</summary>
    static readonly string[] gains = ["mst_extra_coin_buff", "mst_extra_exp_buff", "mst_extra_jewel_buff", "mst_extra_material_buff"];

    public static void Write(TableSet tables, List<Problem> problems)
    {
        foreach (var talent in Talent.All)
            Add(talent.Filter, Units.All.Where(talent.Has), TraitRows.IdOf(talent));
        // Finds that need all copies don't count.
        Add(Filter.RemunerationUP, Units.All.Where(unit => gains.Any(table => tables[table].Has(unit.Job * 100))));

        void Add(Filter filter, IEnumerable<UnitDef> who, int trait = 0)
        {
            // Some lists are ordered by these rows: the rarest comes first.
            int[] jobs = [.. who.OrderByDescending(unit => unit.Rank).Select(unit => unit.Job)];
            if (jobs.Length is 0 or > Most)
                problems.Add(new("FilterRows.cs", $"{Filters} {(int)filter}", $"{filter}",
                    $"finds {jobs.Length} companions, and has room for 1 to {Most}"));
            var row = tables[Filters].Add((int)filter, $"{filter}");
            (row["type"], row["trait"]) = (ListsJobs, trait);
            row.Fill("data_{0}", 1, jobs.Take(Most));
        }
    }
}
