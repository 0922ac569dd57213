namespace Vantoria.Engine;

/// <summary>What an asset is read from: its files, its options and the assets that it refers to.</summary>
public sealed class AssetSource
{
    readonly Func<string, byte[]> file;
    readonly Func<string, Type, EngineObject?> find;
    readonly IReadOnlyDictionary<string, string> options;

    internal AssetSource(string name, byte[] data, IReadOnlyDictionary<string, string> options, Func<string, byte[]> file,
        Func<string, Type, EngineObject?> find)
    {
        (Name, Data) = (name, data);
        (this.options, this.file, this.find) = (options, file, find);
    }

    /// <summary>The asset gets it afterwards by itself.</summary>
    public string Name { get; }

    /// <summary>The main file.</summary>
    public byte[] Data { get; }

    /// <summary>An asset that refers to others means something else in another bundle, so it is not shared with equal ones there.</summary>
    internal bool RefersToOthers { get; private set; }

    /// <summary>Another file of this asset, by the name under which it was packed.</summary>
    public byte[] File(string name) => file(name);

    /// <summary>From the manifest.</summary>
    public string Option(string key, string missing = "") => options.GetValueOrDefault(key, missing);

    /// <summary>An asset of this bundle or the built-in one; the kind's neutral one, after an error line, when it is missing.</summary>
    public T? Find<T>(string path) where T : EngineObject => (T?)Find(path, typeof(T));

    /// <inheritdoc cref="Find{T}"/>
    public EngineObject? Find(string path, Type type)
    {
        RefersToOthers = true;
        return find(path, type);
    }
}
