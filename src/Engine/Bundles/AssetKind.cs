namespace Vantoria.Engine;

/// <summary>
/// How one kind of asset lies in a bundle. To add a kind, write a class derived from <see cref="AssetKind{T}"/> in the folder of its
/// asset, with a constructor without parameters; it is found by itself:
/// <code>
/// sealed class ClipKind() : AssetKind&lt;Clip&gt;("clip", ".clip.json")
/// {
///     protected override Clip Read(AssetSource from) => ...from.Data, from.Option("wrap"), from.Find&lt;Texture&gt;(path)...
///     protected override void Write(Clip asset, AssetTarget to) => to.Data = ...;
/// }
/// </code>
/// </summary>
public abstract class AssetKind
{
    static readonly Lazy<AssetKind[]> all = new(() => [.. typeof(AssetKind).Assembly.GetTypes()
        .Where(t => t is { IsAbstract: false, ContainsGenericParameters: false } && t.IsSubclassOf(typeof(AssetKind)))
        .Select(t => (AssetKind)Activator.CreateInstance(t, nonPublic: true)!)]);

    private protected AssetKind(string name, string ending, Type type) => (Name, Ending, Type) = (name, ending, type);

    /// <summary>Name of the kind in a bundle's manifest.</summary>
    public string Name { get; }

    /// <summary>File extension of the main file, as in ".png".</summary>
    public string Ending { get; }

    public Type Type { get; }

    internal static AssetKind? Named(string name) => Array.Find(all.Value, k => k.Name == name);

    /// <summary>The asset kind of a class, or of its nearest base class that has one.</summary>
    internal static AssetKind? Of(Type? type)
    {
        for (; type != null; type = type.BaseType)
            if (Array.Find(all.Value, k => k.Type == type) is { } kind)
                return kind;
        return null;
    }

    internal abstract EngineObject ReadAsset(AssetSource from);

    internal abstract void WriteAsset(EngineObject asset, AssetTarget to);

    internal abstract EngineObject? NeutralAsset();
}

/// <inheritdoc cref="AssetKind"/>
public abstract class AssetKind<T>(string name, string ending) : AssetKind(name, ending, typeof(T)) where T : EngineObject
{
    /// <summary>
    /// Reads the asset. Runs on any thread and must not wait for the main one: work on the graphics card is done at the first use. Exceptions are
    /// logged with the bundle and the file. The bytes are untrusted: check sizes before allocating memory.
    /// </summary>
    protected abstract T Read(AssetSource from);

    /// <summary>Writes an asset for the content program. Kinds that are only packed from ready files leave it out.</summary>
    protected virtual void Write(T asset, AssetTarget to) =>
        throw new NotSupportedException($"An asset of kind {Name} is packed from its file");

    /// <summary>Replacement for a missing or damaged asset in templates and other assets.</summary>
    protected virtual T? Neutral() => null;

    internal sealed override EngineObject ReadAsset(AssetSource from) => Read(from);

    internal sealed override void WriteAsset(EngineObject asset, AssetTarget to) => Write((T)asset, to);

    internal sealed override EngineObject? NeutralAsset() => Neutral();
}
