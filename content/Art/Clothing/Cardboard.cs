/*
 * Builds stage props that enclose the wearer, such as a door, a well and a brick wall, and the
 * small things that go with them. Each large piece works out its lower and upper edge from the
 * figure first and derives middle, half size and details from these, so one change moves
 * everything. The large pieces hide the chest and therefore set BellPlace on their own front,
 * where Dressed.Wear hangs the bell after the last piece.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Costumes of the school play that are more furniture than clothes.</summary>
internal static class Cardboard
{
    /// <summary>A door with a real knob. The wearer looks out of the window.</summary>
    public static void Door(Figure f, Dye c)
    {
        float low = .10f, high = f.Height + .34f, front = f.B.Head.Z * .55f;
        // Box takes half sizes measured from its middle, hence the divisions by two.
        Vector3 middle = V(0, (low + high) / 2, front), half = V(.56f, (high - low) / 2, .06f);
        // The ball around the face is cut out of the board as the window. It is scaled by the
        // head, so the opening fits other heads too.
        f.Shell(f.M.At("Spine").Felt(c.Large).Box(middle, half, .04f).Ball(f.H(0, -.04f, 1), f.B.Head * V(.86f, .86f, 1.2f), .02f).Cut());
        var frame = f.Shell(f.M.Felt(Dye.Deep(c.Large)));
        // The frame is .09 deep against .06 for the board and so stands out by .03. It has two
        // sides and a lintel, but no sill.
        foreach (var x in Figure.Sides)
            frame.Box(middle + V(x * half.X, 0, 0), V(.05f, half.Y + .03f, .09f), .02f);
        frame.Box(V(0, high, front), V(half.X + .05f, .05f, .09f), .02f);
        f.M.At("Spine").Felt(c.Answer).Box(V(0, (low + f.Neck) / 2 - .02f, front + .06f), V(.36f, (f.Neck - low) * .32f, .02f), .02f);
        // .13 less the knob's radius of .07 is .06, exactly the face of the board.
        f.M.Metal(Dye.Brass).Ball(V(.40f, f.Neck - .04f, front + .13f), .07f);
        f.BellPlace = V(-.02f, f.Neck - .10f, front + .12f);
    }

    public static void Knocker(Model m, Dye c) => m.Metal(Dye.Brass).Ring(V(0, .32f, 0), .26f, .055f, Turned(90, 0, 0)).Ball(V(0, .06f, 0), .09f)
        .Cone(V(0, -.32f, 0), V(0, .04f, 0), .04f, .04f);

    /// <summary>A round wall on braces.</summary>
    public static void Well(Figure f, Dye c)
    {
        float low = f.Waist - .10f, high = f.Waist + .30f, wide = .62f;
        // The inner skirt is centred on the upper edge and reaches .20 down, so cutting it hollows
        // out the upper half and leaves a floor.
        f.M.At("Hips").Felt(c.Large).Skirt(V(0, (low + high) / 2, 0), (high - low) / 2, wide, wide, .05f)
            .Skirt(V(0, high, 0), .20f, wide - .12f, wide - .12f, .02f).Cut();
        var joints = f.M.Yarn(Dye.Deep(c.Large));
        for (var row = 0; row < 2; row++)
        {
            joints.Ring(V(0, low + .10f + row * .17f, 0), wide + .01f, .015f);
            for (var i = 0; i < 9; i++)
            {
                // The second row is shifted by half a stone, so upright joints do not run through.
                // Those of row 0 end at low + .27, where the ring of row 1 lies.
                var turn = (i + row * .5f) / 9;
                joints.Cone(Around.Waist(turn, wide + .01f, low + .10f + row * .17f),
                    Around.Waist(turn, wide + .01f, low + .27f + row * .17f), .014f, .014f);
            }
        }
        // Over the shoulders from front to back; both ends sit inside the wall, which is solid
        // from .50 to .62.
        foreach (var x in Figure.Sides)
            f.M.At("Spine").Felt(c.Accent)
                .Strand(.045f, .045f, V(x * .26f, high, wide - .10f), V(x * .20f, f.Neck, f.B.Chest + .02f), V(x * .20f, f.Neck, -f.B.Chest),
                    V(x * .26f, high, -wide + .10f));
        f.BellPlace = V(0, high - .10f, wide + .05f);
    }

    public static void BucketHat(Figure f, Dye c)
    {
        // A bucket upside down: the wide end is below, the reverse of Bucket.
        f.M.At("Head").Wood(c.Answer).Skirt(f.H(0, .94f, -.04f), .24f, .50f, .38f, .04f);
        f.M.Metal(Dye.Tin).Ring(f.H(0, .64f, -.04f), .50f, .035f).Ring(f.H(0, 1.24f, -.04f), .42f, .03f)
            .Strand(.025f, .025f, f.H(-1.05f, .60f, 0), f.H(-1.12f, 0, .30f), f.H(0, -1.10f, .55f), f.H(1.12f, 0, .30f), f.H(1.05f, .60f, 0));
    }

    public static void Bucket(Model m, Dye c)
    {
        // The hollow starts at -.20 and leaves a thick bottom; the water is just a flat disc near
        // the edge.
        m.Wood(c.Answer).Skirt(V(0, -.20f, 0), .22f, .20f, .28f, .03f).Skirt(V(0, -.06f, 0), .14f, .20f, .22f, .02f).Cut();
        m.Metal(Dye.Tin).Ring(V(0, -.04f, 0), .28f, .03f)
            .Strand(.02f, .02f, V(-.27f, -.02f, 0), V(-.20f, .26f, 0), V(0, .36f, 0), V(.20f, .26f, 0), V(.27f, -.02f, 0));
        m.Felt(c.Accent).Ball(V(0, -.04f, 0), V(.22f, .04f, .22f)).Lit(.4f);
    }

    /// <summary>Two bricks thick, both painted on.</summary>
    public static void Bricks(Figure f, Dye c)
    {
        float low = .12f, high = f.Neck + .02f, front = .40f;
        Vector3 middle = V(0, (low + high) / 2, 0), half = V(.88f, (high - low) / 2, front);
        f.M.At("Spine").Felt(Dye.Cream).Box(middle, half, .05f);
        var bricks = f.M.Felt(c.Large);
        var rows = 4;
        for (var row = 0; row < rows; row++)
        {
            // The middle of a row. Rows share the height between them, so a longer neck makes
            // taller bricks, not more of them.
            var y = low + (row + .5f) * (high - low) / rows;
            for (var i = 0; i < 4; i++)
            {
                // Four bricks centred on zero, at -.63, -.21, .21 and .63, then moved .08 right or
                // left by row. The outermost edge comes to about .88, the side of the wall.
                var x = (i - 1.5f) * .42f + (row % 2 == 0 ? .08f : -.08f);
                bricks.Box(V(x, y, front), V(.175f, (high - low) / rows * .40f, .035f), .02f);
            }
        }
        f.BellPlace = V(0, high - .08f, front + .07f);
    }

    /// <summary>
    /// The cut box starts at z .10 and the brick ends at .13, so the hollow is .03 deep.
    /// </summary>
    public static void Brick(Model m, Dye c) =>
        m.Felt(c.Large).Box(V(0, .12f, 0), V(.19f, .34f, .13f), .03f).Box(V(0, .12f, .15f), V(.09f, .20f, .05f), .03f).Cut();
}
