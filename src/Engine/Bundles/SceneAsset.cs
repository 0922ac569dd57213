namespace Vantoria.Engine;

/// <summary>An engine scene: the templates that become its root objects.</summary>
sealed class SceneAsset(string name, IReadOnlyList<Template> roots) : EngineObject
{
    public override string Name { get; set; } = name;

    internal IReadOnlyList<Template> Roots { get; } = roots;
}
