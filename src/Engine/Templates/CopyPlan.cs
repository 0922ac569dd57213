namespace Vantoria.Engine;

/// <summary>Copies trees of scene objects with all their settings.</summary>
static class CopyPlan
{
    /// <summary>The tree without any step run, outside the scene: whoever asked places it and brings it to life.</summary>
    internal static SceneObject Copy(SceneObject source) => throw new NotImplementedException();
}
