/*
 * Holds the story pages for two guardians, each with a pair of pages before the knock and a single
 * one after it. A page carries a function that paints it, so loading these tables builds no
 * landscape or figure. Place sets the scene, and Oriane, Stand and Hush put the figures in.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

// The guardians of the planets, before anybody has knocked and afterwards.
internal static partial class StoryArt
{
    public static readonly StoryPage[] EchoWaits =
    [
        new(() => Place(new Comb(), toys => Hush(toys, "P_QueensEcho", 0, .2f, 1.15f), dark: .35f)),
        new(() => Place(new Comb(), toys =>
        {
            Oriane(toys, -3.6f, 1.7f);
            Hush(toys, "P_QueensEcho", 3.4f, .2f, .95f, left: true);
        }, dark: .15f), Speakers.Oriane, SpeakerX: -3.6f),
    ];

    /// <summary>
    /// SpeakerX repeats the x at which the speaker's figure stands, so the two must be changed
    /// together. Sound is drawn around a point of the canvas, not in figure units.
    /// </summary>
    public static readonly StoryPage[] EchoHums =
    [
        new(() => Place(new Comb(), toys =>
        {
            Stand(toys, ("Tam", -3.4f, 1.7f));
            Hush(toys, "P_QueensEcho", 2.2f, .2f, 1, left: true);
        }, far: canvas => Sound(canvas, 150, 330, 150)), Speakers.Tam, IsKnock: true, SpeakerX: -3.4f),
    ];

    public static readonly StoryPage[] GiantSleeps =
    [
        new(() => Place(new RootHall(), toys => Hush(toys, "P_WindfallGiant", 0, .2f, 1.15f), dark: .3f)),
        new(() => Place(new RootHall(), toys =>
        {
            Stand(toys, ("Tam", -3.6f, 1.6f));
            Hush(toys, "P_WindfallGiant", 3, .2f, 1, left: true);
        }), Speakers.Tam, SpeakerX: -3.6f),
    ];

    public static readonly StoryPage[] GiantShakes =
    [
        new(() => Place(new RootHall(), toys =>
        {
            Oriane(toys, -3.4f, 1.7f);
            Hush(toys, "P_WindfallGiant", 2.4f, .2f, 1, left: true);
        }, far: canvas => Sound(canvas, 170, 330, 150)), Speakers.Oriane, IsKnock: true, SpeakerX: -3.4f),
    ];
}
