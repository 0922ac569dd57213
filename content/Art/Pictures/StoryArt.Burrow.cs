/*
 * Holds the story pages of one guardian on the lamp hill: two pages before the knock and one after
 * it. Each painting function calls Place, which runs the callback for the figures and may get
 * another for light or sound in the distance.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

// The guardian of the Lantern Burrow, which has stayed awake for everybody.
internal static partial class StoryArt
{
    /// <summary>
    /// This glow takes the place of the darkness that other opening pages ask for; without a dark
    /// value Place adds no haze.
    /// </summary>
    public static readonly StoryPage[] LightStaysOn =
    [
        new(() => Place(new LampHill(), toys =>
        {
            Hush(toys, "P_Glimmole", -4.6f, .2f, 1.2f);
            Hush(toys, "P_LastLight", 0, .2f, 1.15f);
            Hush(toys, "P_Snuffling", 4.4f, .2f, 1.15f, left: true);
        }, far: canvas => canvas.Glow(0, 150, 560, 420, 0xFFC860, .55f, 1.6f))),
        new(() => Place(new LampHill(), toys =>
        {
            Oriane(toys, -3.6f, 1.7f);
            Hush(toys, "P_LastLight", 3, .2f, 1, left: true);
        }), Speakers.Oriane, SpeakerX: -3.6f),
    ];

    public static readonly StoryPage[] LightGoesToBed =
    [
        new(() => Place(new LampHill(), toys =>
        {
            Stand(toys, ("Tam", -3.4f, 1.7f));
            Hush(toys, "P_LastLight", 2.4f, .2f, 1, left: true);
            Hush(toys, "P_Glimmole", 5.4f, .2f, .9f, left: true);
        }, far: canvas => Sound(canvas, 170, 330, 150)), Speakers.Tam, IsKnock: true, SpeakerX: -3.4f),
    ];
}
