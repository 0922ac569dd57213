/*
 * Tells the story of P_Undertow in GlassSea and then the gathering of six guardians around Oriane.
 * The pages hold lambdas that build the scene anew at each call of Paint, and SpeakerX repeats by
 * hand the x at which the speaker is placed.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

// The last guardian of the ring, and whom it brings together.
internal static partial class StoryArt
{
    public static readonly StoryPage[] UndertowTakes =
    [
        new(() => Place(new GlassSea(), toys => Hush(toys, "P_Undertow", 0, .2f, 1.2f), dark: .3f)),
        new(() => Place(new GlassSea(), toys =>
        {
            Oriane(toys, -3.6f, 1.7f);
            Hush(toys, "P_Undertow", 3, .2f, 1.05f, left: true);
        }), Speakers.Oriane, SpeakerX: -3.6f),
    ];

    /// <summary>The ring is round: all who have guarded it come by.</summary>
    public static readonly StoryPage[] AllComeBack =
    [
        new(() => Place(new GlassSea(), toys =>
        {
            Stand(toys, ("Tam", -4, 1.6f));
            Hush(toys, "P_Undertow", 2.2f, .2f, 1, left: true);
        }, far: canvas => Sound(canvas, 170, 330, 150)), Speakers.Tam, IsKnock: true, SpeakerX: -4),
        new(() => Place(new GlassSea(), toys =>
        {
            // Three stand on each side, and x > 0 turns the right-hand ones left, so that all look
            // inwards: P_GreatKnot at -3.2 keeps facing right, P_LostButton at 3.3 is turned.
            foreach (var (guardian, x, scale) in (ReadOnlySpan<(string, float, float)>)[("P_QueensEcho", -6.55f, .52f), ("P_WindfallGiant", -4.85f, .5f), ("P_GreatKnot", -3.2f, .48f),
                ("P_LostButton", 3.3f, .48f), ("P_LastLight", 4.85f, .5f), ("P_Undertow", 6.55f, .5f)])
                Hush(toys, guardian, x, .2f, scale, left: x > 0);
            Stand(toys, ("Sorrel", -1.5f, 1.1f), ("Thistle", 1.7f, 1.1f));
            Oriane(toys, .1f, 1.35f);
        }, far: canvas =>
        {
            // Each ring adds .35 of the first radius: 210, 283.5, 357, 430.5 and 504.
            Sound(canvas, 0, 330, 210);
            // The ropes end at -230 and 230, which leaves the middle open around the centre of the
            // rings.
            canvas.Rope(-700, 470, -230, 500, 60, [0xFFC24A, 0xFF8A6E], lamps: true);
            canvas.Rope(230, 500, 700, 470, 60, [0xFFC24A, 0x8AE0D0], lamps: true);
        }), Speakers.Oriane, SpeakerX: .1f),
    ];
}
