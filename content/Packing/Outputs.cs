using System.Text;

namespace Vantoria.Content.Packing;

/// <summary>Takes the files that a step makes.</summary>
internal sealed class Outputs(string outFolder)
{
    readonly List<string> files = [];

    /// <summary>Relative to the out folder.</summary>
    public IReadOnlyList<string> Files => files;

    /// <summary>A file for the server.</summary>
    public void World(string name, string text) => Write($"world/{name}", Encoding.UTF8.GetBytes(text));

    /// <summary>A bundle for the client; the patch list names it.</summary>
    public void Bundle(string name, ReadOnlySpan<byte> bytes) => Write($"{PatchList.Folder}/{name}.csv", bytes);

    /// <summary>A bundle named after its main asset, with everything that the assets refer to.</summary>
    /// <param name="isElsewhere">Of these assets only the names are written, because a shipped bundle holds them.</param>
    public void Bundle(EngineObject main, Func<EngineObject, bool>? isElsewhere = null) => Bundle(main.Name, Pack(main.Name, [main], isElsewhere));

    /// <summary>A bundle of several assets, with everything that they refer to.</summary>
    public void Bundle(string name, EngineObject[] assets, Func<EngineObject, bool>? isElsewhere = null) =>
        Bundle(name, Pack(name, assets, isElsewhere));

    /// <summary>A bundle that is shipped with the program.</summary>
    public void Shipped(EngineObject main) => Write($"program/{main.Name}.bundle", Pack(main.Name, [main]));

    /// <inheritdoc cref="Shipped(EngineObject)"/>
    public void Shipped(string name, Action<BundleWriter> add)
    {
        var bundle = new BundleWriter(name);
        add(bundle);
        Write($"program/{name}.bundle", bundle.ToBytes());
    }

    /// <summary>Any other file of the out folder.</summary>
    public void Write(string path, ReadOnlySpan<byte> bytes)
    {
        files.Add(path);
        var target = Path.Combine(outFolder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        Replace(target, bytes);
    }

    /// <summary>A reader, the running server among them, sees the old file or the new one, never half of it.</summary>
    public static void Replace(string target, ReadOnlySpan<byte> bytes)
    {
        var part = target + ".part";
        File.WriteAllBytes(part, bytes);
        File.Move(part, target, overwrite: true);
    }

    static byte[] Pack(string name, EngineObject[] assets, Func<EngineObject, bool>? isElsewhere = null)
    {
        var writer = new BundleWriter(name) { Provide = isElsewhere };
        foreach (var asset in assets)
        {
            // Components look for their parts now, and not while the game runs.
            if (asset is Template template)
                template.Prepare();
            writer.Add(asset);
        }
        return writer.ToBytes();
    }
}
