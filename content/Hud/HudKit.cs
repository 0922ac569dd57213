using Vantoria.Content.Art.Pictures;

namespace Vantoria.Content.Hud;

/// <summary>Pieces of <see cref="HudArt"/> in their places.</summary>
internal static class HudKit
{
    /// <summary>Painted with the program's other pictures, and referred to by its name.</summary>
    public static readonly Atlas Art = new() { Name = HudArt.Name };

    /// <summary>A template for objects that are created during a battle, on the layer of the battle's interface camera.</summary>
    public static Template Template(string name, Action<SceneObject> build) => Author.Template(name, o =>
    {
        build(o);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A piece at its own size, which is told without the room for its shadow.</summary>
    public static Sprite Piece(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 2, string? name = null) =>
        o.Bare<Sprite>(sprite, x, y, w + 2 * HudArt.Margin, h + 2 * HudArt.Margin, depth, name);

    /// <summary>A piece that may become longer.</summary>
    public static SlicedSprite Long(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 0, string? name = null) =>
        o.Bare<SlicedSprite>(sprite, x, y, w + 2 * HudArt.Margin, h + 2 * HudArt.Margin, depth, name);

    /// <summary>A piece without a shadow.</summary>
    public static T Bare<T>(this SceneObject o, string sprite, float x, float y, float w, float h, int depth = 2,
        string? name = null) where T : Sprite =>
        o.Child(name ?? sprite).At(x, y).Scaled(w, h).With<T>(s => (s.Atlas, s.SpriteName, s.Depth) = (Art, sprite, depth));

    /// <summary>The content of a bar, which grows from its left end.</summary>
    public static SlicedSprite Fill(this SceneObject o, string name, float y, float h, int color, int depth = 1)
    {
        var fill = o.Bare<SlicedSprite>("fill", 0, y, 10, h, depth, name);
        (fill.Pivot, fill.Color) = (Pivot.Left, Kit.Rgb(color));
        return fill;
    }

    /// <summary>A number that counts, on an object of its own.</summary>
    public static QorNumberAnimationGUI Number(this SceneObject o, string name, float x, float y, float size, Pivot pivot, Ink ink = Ink.White)
    {
        var label = o.Text(name, "", x, y, size, ink, pivot: pivot);
        return label.Object.With<QorNumberAnimationGUI>(number =>
        {
            number.label = label;
            number.sclTween = label.Object.Grows(new(size, size, 1), new(size * 1.25f, size * 1.25f, 1), 0.12f);
        });
    }

    /// <summary>A window that comes from outside the screen. To be called when all of it is built.</summary>
    public static void SlidesFrom<T>(this T window, float x, float y) where T : QorBattleGUIBase
    {
        window.myTweens = [window.Object.SlideIn(x, y, 0.25f)];
        window.editorSetup();
    }
}
