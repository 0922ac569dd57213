/*
 * Describes four boats as pairs of a name and a Kind, each Kind holding numbers, a face and a
 * function that builds the boat on a Creature. Each function calls Hull first, for the body, face,
 * rim and bell, and then adds its own mast or cabin. Hull leaves the model at Hips, so the
 * functions name Head before they build upwards.
 */
using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>Ships over the isles, which visitors can enter.</summary>
internal static class Boats
{
    public const string Merchant = "P_MerchantBoat", Maple = "P_MapleBoat", Teapot = "P_TeapotBoat", Circus = "P_CircusBoat";

    /// <summary>
    /// Must stay above All: static fields are set in the order of the text, and All reads this one
    /// while it is being filled.
    /// </summary>
    static readonly FaceLook glad = new(0x4A2F3A, 0x8A5A3A, Eyes.Happy, Mouth.Smile, 0);

    public static readonly (string Name, Kind Kind)[] All =
    [
        (Merchant, new(2600, .55f, 1.2f, .5f, 2.6f, Manner.Round, glad, c =>
        {
            Hull(c, 0xD08A4E, 0x5AA8D8);
            // The foot at .7 lies below the deck, which Hull cuts at .80, so no gap shows under
            // the mast.
            c.M.At("Head").Wood(0xB8743E).Cone(V(0, .7f, -.05f), V(0, 2.34f, -.05f), .07f, .055f);
            c.M.Felt(0xFFE39A).Ball(V(0, 1.60f, .02f), V(.72f, .62f, .14f), .05f).Box(V(0, 2.18f, .02f), V(.62f, .06f, .07f), .05f, .05f);
            c.M.Felt(0xE8783E).Skirt(V(0, 1.62f, .18f), .16f, .21f, .11f, .04f).Ball(V(0, 1.40f, .18f), .06f);  // a bell on the sail
            // The pennant has a part of its own, so the chest after it must name Hips again.
            c.M.At("HairTip").Felt(0xE0485A).Cone(V(0, 2.42f, -.05f), V(-.02f, 2.36f, -.42f), .10f, .02f, .02f);
            c.M.At("Hips").Wood(0xA8643A).Box(V(0, .94f, -.55f), V(.26f, .16f, .20f), .05f);
            // The chest's front is at -.55 + .20 = -.35, so the lock at -.34 stands half out of
            // it.
            c.M.Metal(0xFFC83E).Ball(V(0, .98f, -.34f), V(.06f, .08f, .04f));
        })),
        (Maple, new(2400, .5f, 1.1f, .5f, 2.4f, Manner.Round, glad, c =>
        {
            Hull(c, 0x9A6238, 0xF2A23A);
            c.M.At("Head").Wood(0x8A5A36).Strand(.06f, .045f, V(0, .7f, -.05f), V(.03f, 1.3f, -.05f), V(0, 1.9f, -.05f));
            // Five points, as the tree makes them.
            var leaf = c.M.Felt(0xE8502E);
            // All five cones start from one thick middle at y 1.60 and narrow to r * .35, so they
            // join into one leaf; the top one ends at .07.
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(0, 2.30f, .20f), (-.66f, 1.96f, .17f), (.66f, 1.96f, .17f),
                (-.50f, 1.30f, .15f), (.50f, 1.30f, .15f)])
                leaf.Cone(V(0, 1.60f, .02f), V(x, y, .02f), .30f, r * .35f, .08f);
            // The vein bends back from z .32 to .14 because the leaf gets thinner towards its tip.
            c.M.Felt(0xFFB04A).Strand(.035f, .02f, V(0, 1.28f, .30f), V(0, 1.66f, .32f), V(0, 2.10f, .14f));
            c.M.At("Hips").Felt(0xD83A2E).Ball(V(.12f, .90f, -.50f), .15f).Ball(V(-.14f, .88f, -.42f), .14f).Ball(V(.02f, 1.04f, -.48f), .13f);
        })),
        (Teapot, new(2600, .55f, 1.1f, .5f, 2.3f, Manner.Round, glad, c =>
        {
            Hull(c, 0xB8743E, 0xE8607E);
            // The cabin is a kettle, whose spout is the funnel.
            c.M.At("Head").Felt(0x9ADCF4).Ball(V(0, 1.50f, -.08f), V(.56f, .48f, .50f))
                .Strand(.15f, .08f, V(.40f, 1.36f, -.08f), V(.74f, 1.60f, -.08f), V(.88f, 1.92f, -.08f))
                .Strand(.07f, .07f, V(-.46f, 1.78f, -.08f), V(-.86f, 1.70f, -.08f), V(-.84f, 1.34f, -.08f), V(-.48f, 1.24f, -.08f));
            c.M.Felt(0xFFE39A).Ball(V(0, 1.94f, -.08f), V(.32f, .08f, .30f)).Ball(V(0, 2.08f, -.08f), .10f);
            c.M.Felt(0xFFFFFF).Ball(V(.94f, 2.10f, -.08f), .12f).Ball(V(1.02f, 2.28f, -.10f), .09f);
        })),
        (Circus, new(2600, .55f, 1.2f, .5f, 2.6f, Manner.Round, glad, c =>
        {
            Hull(c, 0x7A5A9A, 0xFFC83E);
            c.M.At("Head").Felt(0xE0485A).Cone(V(0, 1.46f, -.08f), V(0, 2.32f, -.08f), .66f, .05f);
            c.M.Felt(0xFFF6E2).Cone(V(0, 1.04f, -.08f), V(0, 1.40f, -.08f), .52f, .56f);
            for (var i = 0; i < 8; i++)
            {
                var (x, z) = (MathF.Cos(i * MathF.Tau / 8), MathF.Sin(i * MathF.Tau / 8));
                // The stripes follow the roof's slope: .66 from the axis at y 1.46, as at its
                // edge, and .08 at 2.28, where the cone is about as wide. Change them together
                // with the cone.
                c.M.Felt(0xFFF6E2).Strand(.06f, .02f, V(x * .66f, 1.46f, z * .66f - .08f), V(x * .08f, 2.28f, z * .08f - .08f));
            }
            c.M.Metal(0xFFC83E).Ball(V(0, 2.40f, -.08f), .09f);
        })),
    ];

    /// <summary>A hull as long as it is high, with a face at the bow.</summary>
    static void Hull(Creature c, int wood, int trim)
    {
        // The box reaches from y .80 to 1.60 and past the ball on all sides, so the Cut takes off
        // everything above .80 and leaves a flat deck.
        var hull = c.M.At("Hips").Wood(wood).Ball(V(0, .62f, 0), V(.56f, .56f, .98f)).Box(V(0, 1.20f, -.1f), V(1, .40f, 1.3f), .02f, .02f).Cut();
        c.Face(hull, V(0, .50f, .2f), 1.7f, 1.2f);
        // The rim sits at the height of that cut and is a little wider than the hull, so it covers
        // the edge. The second ball hollows it.
        c.M.Felt(trim).Ball(V(0, .80f, 0), V(.60f, .075f, 1.02f), .02f).Ball(V(0, .86f, 0), V(.46f, .12f, .86f), .02f).Cut();
        c.Bell(V(0, .92f, 1.0f), .07f);
    }
}
