namespace Vantoria.Content.Screens;

/// <summary>What screens add to the kit.</summary>
internal static class ScreenParts
{
    /// <summary>Stays at an edge of the screen; the game gives it the camera.</summary>
    public static SceneObject Edge(this SceneObject o, string name, AnchorSide side) => o.Child(name, edge => edge.With<Anchor>(a => a.Side = side));

    /// <summary>A painting that is an atlas of its own.</summary>
    public static SceneObject Painting(this SceneObject o, string name, float x, float y, float w, float h, float z = 0) =>
        o.Child(name).At(x, y, z).Scaled(w, h).With<Sprite>(s => (s.Atlas, s.SpriteName) = (new() { Name = name }, name)).Object;

    /// <summary>The label follows the player's language.</summary>
    public static Label Says(this Label label, int text)
    {
        label.Object.With<QorTextController>(words => (words.TextID, words.Label) = (text, label));
        return label;
    }
}
