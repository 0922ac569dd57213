namespace Vantoria.Content.Shipped;

/// <summary>The scenes that the engine loads by name. Their root objects are templates of the same bundle.</summary>
internal static class EngineScenes
{
    public static IEnumerable<SceneAsset> All(string contentFolder) => [];
}
