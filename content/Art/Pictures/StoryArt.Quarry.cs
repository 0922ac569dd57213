/*
 * Tells two short stories of P_LostButton, set in ButtonSteps. Each page keeps a lambda, so its
 * picture is painted only when Paint is called, whereas its speaker is read as the array is made.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

// The guardian of the Button Quarry, which somebody must be missing.
internal static partial class StoryArt
{
    public static readonly StoryPage[] ButtonRolls =
    [
        new(() => Place(new ButtonSteps(), toys => Hush(toys, "P_LostButton", 0, .2f, 1.15f), dark: .2f)),
        new(() => Place(new ButtonSteps(), toys =>
        {
            Stand(toys, ("Tam", -3.6f, 1.7f));
            // Turned left to face Tam across the middle, from 3 to his -3.6.
            Hush(toys, "P_LostButton", 3, .2f, 1.05f, left: true);
        }), Speakers.Tam, SpeakerX: -3.6f),
    ];

    public static readonly StoryPage[] ButtonIsFound =
    [
        new(() => Place(new ButtonSteps(), toys =>
        {
            // SpeakerX below repeats this x, so change both together.
            Oriane(toys, -3.4f, 1.7f);
            Hush(toys, "P_LostButton", 2.4f, .2f, 1, left: true);
        }, far: canvas => Sound(canvas, 170, 330, 150)), Speakers.Oriane, IsKnock: true, SpeakerX: -3.4f),
    ];
}
