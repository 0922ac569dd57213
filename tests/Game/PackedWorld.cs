using Vantoria.Content;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Game.Tests;

/// <summary>The tables of the sample world, packed once for all tests.</summary>
static class PackedWorld
{
    static readonly Lazy<string> packed = new(() =>
    {
        var data = WorldData.Load(ContentBuild.FindFolder());
        var target = Path.Combine(AppContext.BaseDirectory, "packed");
        new Packer(data.Folder, target).Run([.. TableSteps.All(data.Tables), .. TableBundles.All(data.Tables), FileSteps.Protocol(data.Folder)]);
        // Prices must not differ from day to day.
        File.WriteAllText(Path.Combine(target, "world", "sales.csv"), "*kind:int,percent:int\n");
        return target;
    });

    /// <summary>The tables for the server's rules.</summary>
    public static string Tables => Path.Combine(packed.Value, "world");

    /// <summary>The same as bundles that the client downloads.</summary>
    public static string Bundles => Path.Combine(packed.Value, PatchList.Folder);
}
