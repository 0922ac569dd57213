using Vantoria.Content;

namespace Vantoria.Server.Tests;

/// <summary>The sample world, packed once for all tests.</summary>
internal static class PackedWorld
{
    static readonly Lazy<string> folder = new(() =>
    {
        var target = Path.Combine(AppContext.BaseDirectory, "packed");
        Assert.Empty(ContentBuild.Run(ContentBuild.FindFolder(), target).Problems);
        return target;
    });

    public static string Tables => Path.Combine(folder.Value, "world");

    public static string Patch => Path.Combine(folder.Value, "patch");
}
