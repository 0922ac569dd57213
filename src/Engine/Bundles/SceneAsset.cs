/*
 * Stores a scene as a JSON array of template paths and resolves them again, in the same order,
 * when the bundle is read.
 */
using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>An engine scene: the templates that become its root objects under their own names.</summary>
public sealed class SceneAsset(string name, IReadOnlyList<Template> roots) : EngineObject
{
    public override string Name { get; set; } = name;

    public IReadOnlyList<Template> Roots { get; } = roots;
}

sealed class SceneAssetKind() : AssetKind<SceneAsset>("scene", ".scene.json")
{
    /// <summary>
    /// Paths for which Find gives null are dropped, so Roots can be shorter than the stored array.
    /// </summary>
    protected override SceneAsset Read(AssetSource from) =>
        new(from.Name, [.. JsonSerializer.Deserialize<string[]>(from.Data)!.Select(from.Find<Template>).OfType<Template>()]);

    protected override void Write(SceneAsset asset, AssetTarget to) => to.Data = JsonSerializer.SerializeToUtf8Bytes(asset.Roots.Select(to.PathOf));
}
