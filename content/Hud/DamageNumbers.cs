/*
 * Sets up one manager at the lower edge with two displays below it, one for numbers and one for
 * words, which differ only in depth and atlas.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>Numbers and words over units that are hit.</summary>
internal static class DamageNumbers
{
    /// <summary>Depth in front of the units' bars.</summary>
    const float Z = -20;

    public static void Build(SceneObject screen)
    {
        var window = screen.Edge("Damage", AnchorSide.Bottom).With<QorBattleDamageManagerGUI>();
        (window.numbers, window.words) = (Rising("Numbers", 10), Rising("Words", 11));
        window.numbers.atlas = HudKit.Art;
        // Taken from the list that the unit bars use, so an effect added there gets its sign here
        // too.
        window.m_BreakBuffSpriteNames = [.. UnitBars.Broken.Select(sign =>
            new QorBattleDamageManagerGUI.BreakBuffSpriteName { m_BuffType = sign.Effect, m_SpriteName = sign.Sign })];
        // Comes last, after the displays and signs have been assigned.
        window.editorSetup();

        QorBattleDamageGUI Rising(string name, int depth) => window.Object.Child(name).At(0, 0, Z).With<QorBattleDamageGUI>(all =>
        {
            (all.Pivot, all.Depth) = (Pivot.TopLeft, depth);
            (all.goodDamageColor, all.badDamageColor) = (Kit.Rgb(0xFFC63E), Kit.Rgb(0xA8B8D8));
        });
    }
}
