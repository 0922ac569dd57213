using Vantoria.Content.Packing;
using Vantoria.Engine;

namespace Vantoria.Content.World;

/// <summary>Looks for the assets that rows name in the packed bundles.</summary>
internal static class AssetCheck
{
    /// <summary>A bundle that was not made yet is no mistake of the row: it is added to the waiting ones.</summary>
    public static IEnumerable<Problem> Run(TableSet tables, string outFolder, ISet<string> waiting)
    {
        var bundles = new Dictionary<string, IReadOnlyList<string>?>();
        foreach (var (table, row, column, path) in Named(tables))
        {
            // "bundle:object"; the object of the bundle's own name may be left out.
            var (bundle, name) = path.Split(':') is [var first, var second] ? (first, second) : (path, path);
            if (!bundles.TryGetValue(bundle, out var names))
                bundles.Add(bundle, names = NamesIn(Path.Combine(outFolder, PatchList.Folder, bundle + ".csv")));

            if (names == null)
                waiting.Add(bundle);
            else if (!names.Contains(name))
                yield return new Problem(row.Source, $"{table.Schema.Name} {row.Key}", column, $"there is no {name} in {bundle}");
        }
    }

    static IEnumerable<(WorldTable Table, Row Row, string Column, string Path)> Named(TableSet tables)
    {
        foreach (var table in tables.All)
        {
            for (var i = 0; i < table.Schema.Columns.Count; i++)
            {
                var column = table.Schema.Columns[i];
                if (column.Refers is not ("asset" or "layout"))
                    continue;
                foreach (var row in table.Rows)
                {
                    if (row[i].Text is not (null or "" or "none") and var path)
                        yield return (table, row, column.Name, column.Refers == "layout" ? StageAsset(path) : path);
                }
            }
        }
    }

    /// <summary>"1-2" is WaveStage1-2 in the bundle of area 1.</summary>
    static string StageAsset(string layout) => $"P_Area{int.Parse(layout.Split('-')[0]):D2}:WaveStage{layout}";

    static IReadOnlyList<string>? NamesIn(string path) => File.Exists(path) ? Bundle.OpenFile(path).Names : null;
}
