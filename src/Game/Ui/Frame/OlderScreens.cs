namespace Vantoria.Game.Ui.Frame;

/// <summary>Earlier versions of screens, which developers can open in place of the present ones. They are only loaded on demand.</summary>
public class OlderScreens : Component
{
    /// <summary>Earlier screens by screen id; empty where there is none.</summary>
    public SceneObject?[] ScenePrefab = [];

    /// <summary>Whether earlier screens replace the present ones; set it before the main scene is created.</summary>
    public static bool AreShown { get; set; }

    /// <summary>The given screens, or the earlier ones in their place. The scene's own array isn't changed.</summary>
    internal static SceneObject?[] Among(SceneObject?[] screens) =>
        AreShown && BuiltIn.Load<Template>(nameof(OlderScreens))?.Get<OlderScreens>() is { } older
            ? [.. screens.Select((screen, id) => older.ScenePrefab.ElementAtOrDefault(id).Alive() ?? screen)]
            : screens;
}
