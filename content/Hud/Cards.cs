/*
 * Describes a row that is given a template for a single card and the number to deal, and packs the
 * row as a bundle of its own. The row holds no cards when built, only the object to hang them on
 * and the measures for laying them out.
 */
using Vantoria.Content.Packing;

namespace Vantoria.Content.Hud;

/// <summary>Cards that a unit deals over the battle; one is chosen.</summary>
internal static class Cards
{
    public const string Name = "P_GamblerCards";

    /// <summary>Dealt at once.</summary>
    public const int Number = 5;

    const float Width = 108, Height = 150;

    public static PackStep Step =>
        new(Name, inputs => inputs.AddFiles("Hud", "*.cs"), outputs => outputs.Bundle(Template(), asset => asset == HudKit.Art));

    public static Template Template() => HudKit.Template(Name, o =>
    {
        var row = o.With<EvolvedGamblerCardUI>();
        row.panelRoot = o.Child("Row").Transform;
        (row.topPosition, row.cardMarginSpace, row.cardNum) = (new(0, 120, 0), 16, Number);
        row.cardObject = Card();
    });

    /// <summary>The card itself has the size of its picture.</summary>
    static Template Card() => HudKit.Template("GamblerCard", o =>
    {
        o.Scaled(Width, Height).With<Sprite>(s => (s.Atlas, s.SpriteName, s.Depth) = (HudKit.Art, "nomal", 6));
        // The object is already scaled to 108 by 150, so a box of one unit covers the picture. A
        // size in pixels would be multiplied by that scale again.
        o.With<BoxCollider>(area => area.Size = Vector3.One);
        o.With<ButtonMessage>();
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        o.With<AlphaTween>(t => (t.Duration, t.Enabled) = (0, false));
        o.With<PositionTween>(t => t.Enabled = false);
    });
}
