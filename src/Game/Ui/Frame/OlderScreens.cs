namespace Vantoria.Game.Ui.Frame;

/// <summary>Screens that developers may see in the places of those that followed them. Until somebody asks for them they aren't even read.</summary>
public class OlderScreens : Component
{
    /// <summary>By their ids; empty where nothing older is there.</summary>
    public SceneObject?[] ScenePrefab = [];

    /// <summary>To be said before the main scene is made.</summary>
    public static bool AreShown { get; set; }

    internal static void TakeTheirPlaces(SceneObject?[] screens)
    {
        if (!AreShown || BuiltIn.Load<Template>(nameof(OlderScreens))?.Get<OlderScreens>() is not { } older)
            return;
        for (var id = 0; id < older.ScenePrefab.Length; id++)
            if (older.ScenePrefab[id] != null)
                screens[id] = older.ScenePrefab[id];
    }
}
