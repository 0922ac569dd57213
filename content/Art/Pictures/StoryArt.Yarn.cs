/*
 * Tells two short stories of P_GreatKnot, set in Skeins: it appears alone, then facing Oriane, and
 * at last facing Tam. The pictures are painted only when a page's Paint is called.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

// The guardian of the Long Yarn, which could not let go.
internal static partial class StoryArt
{
    public static readonly StoryPage[] KnotHolds =
    [
        new(() => Place(new Skeins(), toys => Hush(toys, "P_GreatKnot", 0, .2f, 1.2f), dark: .25f)),
        new(() => Place(new Skeins(), toys =>
        {
            Oriane(toys, -3.6f, 1.7f);
            Hush(toys, "P_GreatKnot", 3, .2f, 1.05f, left: true);
        }), Speakers.Oriane, SpeakerX: -3.6f),
    ];

    public static readonly StoryPage[] KnotLetsGo =
    [
        new(() => Place(new Skeins(), toys =>
        {
            Stand(toys, ("Tam", -3.4f, 1.7f));
            // Nearer to its partner than before: 5.8 units lie between them instead of 6.6.
            Hush(toys, "P_GreatKnot", 2.4f, .2f, 1, left: true);
        }, far: canvas => Sound(canvas, 170, 330, 150)), Speakers.Tam, IsKnock: true, SpeakerX: -3.4f),
    ];
}
