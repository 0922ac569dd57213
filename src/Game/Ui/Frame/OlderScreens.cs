namespace Vantoria.Game.Ui.Frame;

/// <summary>Earlier versions of screens, which developers can open in place of the present ones. They are only loaded on demand.</summary>
public class OlderScreens : Component
{
    /// <summary>By their ids; empty where nothing older is there.</summary>
    public SceneObject?[] ScenePrefab = [];

    /// <summary>To be said before the main scene is made.</summary>
    public static bool AreShown { get; set; }

    /// <summary>The screens that are shown, by their ids. What the scene stores stays as it is.</summary>
    internal static SceneObject?[] Among(SceneObject?[] screens) =>
        AreShown && BuiltIn.Load<Template>(nameof(OlderScreens))?.Get<OlderScreens>() is { } older
            ? [.. screens.Select((screen, id) => older.ScenePrefab.ElementAtOrDefault(id).Alive() ?? screen)]
            : screens;
}
