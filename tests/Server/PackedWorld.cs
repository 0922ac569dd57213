using Vantoria.Content;
using Vantoria.Content.Packing;
using Vantoria.Content.World;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Tests;

/// <summary>The tables and pages of the sample world, packed once for all tests. No test needs its bundles.</summary>
internal static class PackedWorld
{
    static readonly Lazy<string> folder = new(() =>
    {
        var world = WorldData.Load(ContentBuild.FindFolder());
        Assert.Empty(world.Problems);
        var target = Path.Combine(AppContext.BaseDirectory, "packed");
        new Packer(world.Folder, target)
            .Run([.. TableSteps.All(world.Tables), FileSteps.Protocol(world.Folder), FileSteps.Pages(world.Folder),
                FileSteps.Addresses(world.Folder)]);
        // Prices must not differ from day to day.
        File.WriteAllText(Path.Combine(target, "world", "sales.csv"), "*kind:int,percent:int\n");
        return target;
    });

    public static string Tables => Path.Combine(folder.Value, "world");

    public static Protocol Protocol { get; } = Protocol.Read(Path.Combine(Tables, "protocol.json"));

    /// <summary>The same tables but for some, each given as CSV with its name.</summary>
    public static string With(string folder, params (string Table, string Csv)[] tables)
    {
        Directory.CreateDirectory(folder);
        foreach (var file in Directory.GetFiles(Tables))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
        foreach (var (table, csv) in tables)
            File.WriteAllText(Path.Combine(folder, table + ".csv"), csv);
        return folder;
    }

    public static string Patch => Path.Combine(folder.Value, "patch");
}
