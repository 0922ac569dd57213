namespace Vantoria.Engine;

/// <summary>Input of an asset's reader: its files, its options and the assets that it refers to.</summary>
public sealed class AssetSource
{
    readonly Bundle bundle;
    readonly BundleManifest.Entry entry;
    readonly IReadOnlyList<byte[]> contents;

    internal AssetSource(Bundle bundle, BundleManifest.Entry entry, IReadOnlyList<byte[]> contents) =>
        (this.bundle, this.entry, this.contents) = (bundle, entry, contents);

    /// <summary>The asset gets it afterwards by itself.</summary>
    public string Name => entry.Name;

    /// <summary>The main file.</summary>
    public byte[] Data => contents[0];

    /// <summary>Whether the asset's bundle is shipped with the program.</summary>
    internal bool IsShipped => BuiltIn.Bundles.Contains(bundle);

    /// <summary>An asset that refers to others means something else in another bundle, so it is not shared with equal ones there.</summary>
    internal bool RefersToOthers { get; private set; }

    /// <summary>Another file of this asset, by the name under which it was packed.</summary>
    public byte[] File(string name) => Array.IndexOf(entry.Files, name) is >= 0 and var i
        ? contents[i]
        : throw new InvalidDataException($"it has no file {name}");

    /// <summary>An import option from the manifest.</summary>
    public string Option(string key, string missing = "") => entry.Options.GetValueOrDefault(key, missing);

    /// <summary>An asset of this bundle or the built-in one; the kind's neutral one, after an error line, when it is missing.</summary>
    public T? Find<T>(string path) where T : EngineObject
    {
        try
        {
            return Look(path, typeof(T)) as T;
        }
        catch (FileNotFoundException e)
        {
            Log.Error($"Bundle {bundle.Name}, {entry.Files[0]}: {e.Message}");
            return AssetKind.Of(typeof(T))?.NeutralAsset() as T;
        }
    }

    /// <summary>Throws <see cref="FileNotFoundException"/> when there is none; a damaged one is logged and the neutral one given.</summary>
    internal EngineObject? Look(string path, Type type)
    {
        RefersToOthers = true;
        return bundle.Resolve(path, type) ?? AssetKind.Of(type)?.NeutralAsset();
    }

    /// <summary>Publishes the asset before it is fully read, as assets may refer to each other in a circle.</summary>
    internal void Announce(EngineObject asset)
    {
        RefersToOthers = true;
        bundle.Keep(entry, asset);
    }
}
