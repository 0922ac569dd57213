/*
 * Lists the figures of the house as pairs of name and Kind. The keeper is drawn from nothing,
 * while the guests go through Dressed, which takes a Kind from Hush and draws clothes over it. The
 * Kinds are looked up when the list is first used, but the drawing waits until Creature.Make calls
 * it.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>The figures of the medal house: its keeper, and the better society of the Hush, dressed for the evening.</summary>
internal static class HouseGuests
{
    public const string Keeper = "P_HouseKeeper";

    public static readonly (string Name, Kind Kind)[] All =
    [
        (Keeper, new(2200, .5f, 1.1f, .42f, 2.0f, Manner.Round, new(0x6A4A2A, 0x8A5A3A, Eyes.Felt, Mouth.Smile, 0), c =>
        {
            // A waistcoat, and above it a button as large as a face.
            var body = c.M.At("Hips").Felt(0x2F8A68).Skirt(V(0, .42f, 0), .34f, .36f, .28f, .12f);
            body.Ball(V(0, .34f, 0), V(.36f, .22f, .32f), .10f);
            foreach (var y in (ReadOnlySpan<float>)[.34f, .50f])
                c.M.Metal(0xFFC83E).Ball(V(0, y, .36f), .035f);
            var face = c.M.At("Head").Felt(0xF0B04A).Ball(V(0, 1.30f, 0), V(.60f, .60f, .24f), .04f);
            c.Face(face, V(0, 1.24f, -.62f), 1.5f, 1.15f);
            // A quarter turn about x stands the ring up in the plane of the disc. Its radius of
            // .58 is just inside the disc's .60, so it forms the raised rim of the button.
            c.M.At("Head").Felt(0xC87A2E).Ring(V(0, 1.30f, 0), .58f, .075f, Turned(90, 0, 0));
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.14f, 1.66f), (.14f, 1.66f)])
                c.M.Felt(0x6A3A28).Ball(V(x, y, .18f), V(.05f, .05f, .05f));
            // The bow tie.
            foreach (var x in Creature.Sides)
                c.M.At("Hips").Felt(0xE0485A).Ball(V(x * .16f, .72f, .28f), V(.15f, .10f, .06f), .02f, Turned(0, 0, x * 14));
            c.M.Felt(0xB83248).Ball(V(0, .72f, .31f), .055f);
            // Sleeves and hands are set on Hips, so they go with the waistcoat and not with the
            // arm bones.
            foreach (var x in Creature.Sides)
                c.M.At("Hips").Felt(0xFFF6E4).Cone(V(x * .34f, .62f, .02f), V(x * .52f, .34f, .12f), .075f, .065f)
                    .Ball(V(x * .54f, .30f, .14f), .085f);
            c.Feet(0x4A2F3A, .18f, 1.1f);
        })),
        ("P_CountButton", Dressed("P_Buttoncap", c =>
        {
            // A glass in one eye, and its chain.
            c.M.At("Head").Metal(0xFFC83E).Ring(V(.17f, .5f, .355f), .14f, .02f, Turned(90, 28, 0))
                .Strand(.013f, .013f, V(.28f, .45f, .31f), V(.41f, .39f, .33f), V(.42f, .18f, .36f));
        })),
        ("P_AuntMoth", Dressed("P_Mothling", c =>
        {
            for (var i = 0; i < 11; i++)
            {
                // The angle runs from -1.4 to 1.4 radians, about 80 degrees to each side of the
                // front. The middle pearl, i = 5, is at x 0, y .41, z .50; towards the ends the
                // cosine shrinks, so the string rises to .45 and goes round to the sides.
                var a = (i - 5) * .28f;
                c.M.At("Hips").Metal(0xFFF6F0).Ball(V(Sin(a) * .50f, .46f - Cos(a) * .05f, Cos(a) * .50f), .055f);
            }
        })),
        ("P_MisterEmber", Dressed("P_Emberling", c =>
        {
            foreach (var x in Creature.Sides)
                c.M.At("Hips").Felt(0x3A2A4A).Ball(V(x * .15f, .30f, .46f), V(.14f, .09f, .05f), .02f, Turned(0, 0, x * 14));
            c.M.Felt(0xFFC83E).Ball(V(0, .30f, .49f), .05f);
        })),
        ("P_TheJudge", Dressed("P_ChessPebble", c =>
        {
            // Curls on both sides.
            foreach (var x in Creature.Sides)
                for (var i = 0; i < 4; i++)
                    c.M.At("Head").Yarn(0xF4F0F8).Ball(V(x * (.62f - i * .01f), 1.02f - i * .17f, .10f), V(.12f, .09f, .16f), .03f);
        })),
    ];

    /// <summary>
    /// The guest keeps the skeleton measures and the look of the enemy it resembles.
    /// </summary>
    static Kind Dressed(string like, Action<Creature> dress)
    {
        var kind = Hush.Of(like);
        return kind with
        {
            Triangles = kind.Triangles + 500,
            Make = c =>
            {
                // The enemy is drawn first, as the clothes are placed on its finished body; the
                // 500 extra triangles are for them.
                kind.Make(c);
                dress(c);
            },
        };
    }
}
