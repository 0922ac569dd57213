/*
 * Models the pile of buttons that stands for the quarry, and the button with a face that guards
 * the way on. Both go through Build, like the other planets and guards, so each call makes a new
 * model with the default number of triangles.
 */
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Toys;

// The Button Quarry on the ring, and who guards the way on from it.
internal static partial class PlanetToys
{
    /// <summary>Buttons on top of each other, the largest in the middle.</summary>
    public static ModelMesh Buttons() => Build(m =>
    {
        ReadOnlySpan<(float Y, float R, int Color)> discs = [(-.34f, .28f, 0x6EB0A8), (-.21f, .40f, 0xE8B45C), (-.07f, .47f, 0xD87A74), (.08f, .46f, 0xB48ABC),
            (.22f, .38f, 0x7ABCB0), (.35f, .26f, 0xF0D08A)];
        // Height also sets turn and tilt, so the lower discs lean one way and the upper ones the
        // other: -.34 gives about -31 and -5 degrees. The ring takes the same tilt to stay on its
        // disc.
        foreach (var (y, r, color) in discs)
            m.Wood(color).Skirt(V(0, y, 0), .062f, r, r, .03f, Turned(0, y * 90, y * 14)).Ring(V(0, y + .05f, 0), r - .04f, .022f, Turned(0, 0, y * 14));
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
            m.Felt(0x4A3A5A).Ball(V(x * .07f, .42f, z * .07f), V(.035f, .02f, .035f));
        m.Wood(0xA88868).Cone(V(.30f, .22f, -.2f), V(.36f, .62f, -.22f), .02f, .016f).Cone(V(.42f, .60f, -.22f), V(.02f, .68f, -.24f), .016f, .012f);
        m.Metal(Brass).Skirt(V(.05f, .54f, -.24f), .02f, .07f, .07f, .01f, Turned(90, 0, 0));
    });

    public static ModelMesh LostButton() => Build(m =>
    {
        var (at, flat) = (V(0, .62f, -.12f), Turned(90, 0, 0));
        var horn = m.Wood(0xD8884A).Skirt(at, .045f, .23f, .23f, .02f, flat);
        m.Metal(0xF0AC62).Ring(at - V(0, 0, .04f), .21f, .035f, flat);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            // Cuts the lower two of the button's four holes; the eyes take the place of the upper
            // two.
            horn.Ball(at + V(x * .07f, -.07f, -.04f), V(.035f, .035f, .06f)).Cut();
            m.Felt(0x4A2A4A).Ball(at + V(x * .07f, .06f, -.05f), V(.038f, .038f, .014f));
            m.Felt(0xFFF0A8).Ball(at + V(x * .07f, .055f, -.063f), V(.02f, .022f, .01f));
        }
        // The thread runs from hole to hole and then hangs out of one. Its ends repeat the holes'
        // x of .07 and y of -.07 and must move with them.
        m.Yarn(0x3E9AA8).Cone(at + V(-.07f, -.07f, -.05f), at + V(.07f, -.07f, -.05f), .024f, .024f).Cone(at + V(.07f, -.07f, -.05f), at + V(.16f, -.24f, -.08f), .022f, .014f);
    });
}
