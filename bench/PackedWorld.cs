namespace Vantoria.Bench;

/// <summary>The world as the content program packs it for the game and its server.</summary>
static class PackedWorld
{
    public static string Folder => Find() ?? throw new DirectoryNotFoundException("No packed world: run 'dotnet run --project content' first.");

    /// <summary>Finds the packed bundles once, for the first benchmark that needs them.</summary>
    public static void Ship()
    {
        if (Find() is { } packed)
            BuiltIn.Folder = Path.Combine(packed, "program");
    }

    static string? Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "out", "world", "protocol.json")))
                return Path.Combine(folder.FullName, "out");
        return null;
    }
}
