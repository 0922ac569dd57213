/*
 * Builds winter wear and tools out of simple solids, one method for one thing. Methods that take a
 * Figure place their parts by its measures, such as Height, Neck and Waist, so the thing follows
 * the size of the body; those that take a Model build round their own origin. Shapes chained to a
 * colour call such as Felt join one Solid, and Cut takes the last shape away from those before it,
 * so order in a chain matters. The methods don't call one another.
 */
using Vantoria.Content.Art.Figures;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Clothes and tools of the Frost Fair: warm cloth, and things that slide.</summary>
internal static class OnTheIce
{
    const int Ice = 0xCDEEFC, Snow = 0xFFFFFF, Glow = 0xFFB84A;

    /// <summary>One under both feet. It runs up behind her, with a lamp at its end for the way home.</summary>
    public static void LongBlade(Figure f, Dye c)
    {
        var top = f.Height + .92f;
        f.M.At("Hips").Metal(Dye.Tin).Strand(.085f, .06f, V(0, .30f, 1.02f), V(0, .12f, .98f), V(0, .035f, .62f), V(0, .03f, -.30f),
            V(0, .10f, -.80f), V(0, .62f, -1.02f),
            V(0, top - .30f, -.86f), V(0, top, -.52f), V(0, top - .08f, -.16f));
        f.M.Wood(c.Accent).Box(V(0, .075f, .06f), V(f.B.Belly * .46f + .14f, .035f, .24f), .03f);
        // The lamp hangs .26 below the last point of the blade and .02 in front of it, so a change
        // to that end has to be made here too.
        var lamp = V(0, top - .34f, -.14f);
        f.M.Felt(Glow).Ball(lamp, V(.13f, .16f, .13f)).Lit(1.2f);
        f.M.Metal(c.Large).Skirt(lamp + V(0, .17f, 0), .04f, .17f, .07f, .02f).Skirt(lamp - V(0, .17f, 0), .03f, .13f, .15f, .02f);
    }

    public static void SpareRunner(Model m, Dye c)
    {
        m.Metal(Dye.Tin).Strand(.055f, .035f, V(0, -.36f, 0), V(0, .50f, 0), V(.04f, .86f, 0), V(.20f, 1.04f, 0), V(.34f, .92f, 0));
        m.Wood(c.Accent).Box(V(-.07f, .06f, 0), V(.045f, .22f, .08f), .03f);
    }

    /// <summary>On his back, with a fire in it and a sail for the wind.</summary>
    public static void StoveWithSail(Figure f, Dye c)
    {
        var stove = V(0, f.Waist + .26f, -.62f);
        // The pipe starts from the stove but ends at a place measured from Height. The cap on the
        // next line repeats that end, .08 higher, so the two have to move together.
        f.M.At("Cape").Metal(0x5A5068).Skirt(stove, .44f, .56f, .50f, .06f)
            .Cone(stove + V(-.26f, .40f, 0), V(-.42f, f.Height + .20f, -.50f), .085f, .085f);
        f.M.Metal(Dye.Brass).Ring(stove + V(0, .44f, 0), .50f, .05f).Skirt(V(-.42f, f.Height + .28f, -.50f), .06f, .17f, .05f, .02f);
        foreach (var x in Figure.Sides)
            f.M.Felt(Glow).Ball(stove + V(x * .50f, -.04f, .04f), V(.07f, .16f, .18f)).Lit(1.3f);
        var nuts = f.M.Felt(0x8A4A26);
        for (var i = 0; i < 9; i++)
            nuts.Ball(stove + Around.Waist(i / 9f, .32f, .50f), V(.12f, .10f, .12f), .01f);
        Vector3 foot = stove + V(.30f, .30f, 0), mast = V(.46f, f.Height + 1.0f, -.50f);
        f.M.Wood(Dye.Oak).Cone(foot, mast, .045f, .035f);
        f.M.Felt(c.Large).Ball(mast + V(.12f, -.52f, .02f), V(.66f, .46f, .10f), .02f, Turned(0, 0, -8)).Lit(.1f);
        // Each batten falls .16 over a width of 1.08, which is about 8 degrees and matches the
        // turn of the sail. If one changes, the other has to follow.
        foreach (var y in (ReadOnlySpan<float>)[-.36f, -.68f])
            f.M.Felt(c.Accent).Cone(mast + V(-.42f, y + .06f, .10f), mast + V(.66f, y - .10f, .10f), .045f, .045f);
    }

    /// <summary>A lap full of them, and some have got farther.</summary>
    public static void Shavings(Figure f, Dye c)
    {
        var lap = V(0, f.Waist + .06f, f.B.Belly + .10f);
        // The second ball is cut out of the first and leaves a bowl. Its underside is .04 below
        // lap and the first one's .26 below, so the floor is .22 thick.
        f.M.At("Hips").Felt(c.Answer).Ball(lap, V(.56f, .26f, .36f)).Ball(lap + V(0, .18f, .02f), V(.48f, .22f, .30f)).Cut();
        Solid[] curls = [f.M.Wood(0xF4D09A), f.M.Wood(c.Large)];
        // Whole-number division makes the rows: i / 5 is 0 for the first five curls and 1 for the
        // last four. For i = 7 the column is 7 % 5 - 2 = 0, the row 1 and the colour the second.
        for (var i = 0; i < 9; i++)
            curls[i % 2].Ring(lap + V((i % 5 - 2) * .19f, .12f + i / 5 * .16f, .05f + i % 2 * .10f), .115f, .045f, Turned(i * 47 % 90, i * 71, 20));
        // behind the ear, and on top
        curls = [f.M.At("Head").Wood(0xF4D09A), f.M.At("Head").Wood(c.Large)];
        for (var i = 0; i < 7; i++)
            curls[i % 2].Ring(f.H((i % 4 - 1.5f) * .46f, 1.06f + i / 4 * .34f, (i % 3 - 1) * .30f), .17f, .055f, Turned(i * 53 % 90, i * 61, 0));
    }

    public static void WoodenKnife(Model m, Dye c)
    {
        m.Wood(Dye.Deep(Dye.Oak)).Cone(V(0, -.30f, 0), V(0, .14f, 0), .075f, .06f);
        m.Yarn(c.Accent).Ring(V(0, .15f, 0), .07f, .035f).Ring(V(0, -.06f, 0), .075f, .03f);
        m.Wood(0xF0CC94).Ball(V(.03f, .62f, 0), V(.13f, .48f, .04f), .02f, Turned(0, 0, -5));
    }

    public static void BearSuit(Figure f, Dye c)
    {
        Vector3 middle = V(0, f.Neck * .62f, -.03f), half = V(f.B.Belly + .28f, f.Neck * .56f, f.B.Belly + .22f);
        // Body, hood and face opening are one Solid. The third ball, set forward on the head, is
        // the one that Cut takes away, so any more fur has to go before it in the chain.
        var fur = f.M.At("Spine").Yarn(c.Large).Ball(middle, half).Ball(f.H(0, .20f, -.08f), f.B.Head * V(1.26f, 1.22f, 1.18f), .10f)
            .Ball(f.H(0, -.16f, 1.24f), f.B.Head * V(.90f, .78f, 1.0f), .04f).Cut();
        f.Shell(fur).Lit(.2f);
        // The patch sits .30 of half.Z forward and is .76 of it deep, so it reaches 1.06 and shows
        // in front of the fur. Below 1 it would be hidden inside.
        f.M.At("Spine").Felt(Dye.Pale(c.Large)).Ball(middle + V(0, -.04f, half.Z * .30f), half * V(.66f, .70f, .76f));
        f.M.Metal(Dye.Brass).Cone(middle + V(0, half.Y * .44f, half.Z * .98f), middle + V(0, -half.Y * .46f, half.Z * 1.04f), .022f, .022f);
        var nose = f.H(0, .86f, .92f);
        f.M.At("Head").Felt(Dye.Pale(c.Large)).Ball(nose, V(.24f, .15f, .22f));
        f.M.Felt(Dye.Ink).Ball(nose + V(0, .07f, .18f), V(.10f, .07f, .07f));
        foreach (var x in Figure.Sides)
        {
            f.M.At("Head").Yarn(c.Large).Ball(f.H(x * 1.12f, 1.36f, -.10f), V(.30f, .30f, .13f));
            f.M.Felt(c.Accent).Ball(f.H(x * 1.12f, 1.36f, .16f), V(.19f, .19f, .06f));
            // The two buttons differ.
            f.M.Felt(x < 0 ? Dye.Ink : c.Answer).Skirt(f.H(x * .50f, 1.14f, .74f), .03f, .075f, .075f, .01f, Turned(66, 0, 0));
        }
        // The suit's front is at half.Z - .03, so this puts the bell .06 before it. It changes the
        // figure itself, and whatever reads BellPlace has to come after.
        f.BellPlace = V(0, f.Neck - .10f, half.Z + .03f);
    }

    public static void Tambourine(Model m, Dye c)
    {
        m.Wood(c.Accent).Ring(V(0, .40f, 0), .36f, .06f, Turned(90, 0, 0));
        m.Felt(Dye.Cream).Skirt(V(0, .40f, 0), .02f, .34f, .34f, .01f, Turned(90, 0, 0));
        for (var i = 0; i < 7; i++)
            m.Metal(Dye.Brass).Ball(Around.Wheel(V(0, .40f, 0), (i + .5f) / 7f, .43f), V(.07f, .07f, .08f));
    }

    public static void GreatSnowball(Figure f, Dye c)
    {
        var ball = V(-.06f, f.Height + .42f, -.62f);
        f.M.At("Cape").Felt(Snow).Ball(ball, .80f).Ball(ball + V(.40f, .50f, .20f), .34f, .12f)
            .Ball(ball + V(-.52f, .34f, .10f), .32f, .12f).Lit(.4f);
        Solid[] scarf = [f.M.Yarn(c.Large), f.M.Yarn(c.Accent)];
        // The last piece ends at Loop(14), a full turn and so the same place as Loop(0). Keep the
        // count even, or two pieces of one colour meet at the join, and change the 14 in Loop with
        // it.
        for (var i = 0; i < 14; i++)
            scarf[i % 2].Cone(Loop(i), Loop(i + 1), .10f, .10f, .02f);
        foreach (var x in Figure.Sides)
            f.M.Yarn(c.Large).Cone(ball + V(x * .70f, -.36f, .10f), V(x * .20f, f.Neck, -.16f), .085f, .075f);
        f.M.At("Spine").Yarn(c.Large).Ring(V(0, f.Neck + .01f, .01f), f.B.Chest + .05f, .09f);
        f.M.Yarn(c.Accent)
            .Strand(.09f, .075f, V(.12f, f.Neck, f.B.Chest + .04f), V(.18f, f.Neck - .18f, f.B.Belly + .08f),
                V(.20f, f.Neck - .40f, f.B.Belly + .12f));

        // The circle has the ball's own radius, so the scarf lies half sunk in the snow. It is
        // tilted before it is moved; tilting afterwards would swing it round the figure's origin.
        Vector3 Loop(int i) => ball + Vector3.Transform(Around.Waist(i / 14f, .80f, 0), Turned(0, 0, 34));
    }

    public static void ScarfSling(Model m, Dye c)
    {
        m.Yarn(c.Large).Strand(.055f, .05f, V(0, -.24f, 0), V(.06f, .16f, 0), V(-.12f, .52f, 0), V(0, .84f, 0));
        m.Yarn(c.Accent).Ring(V(.02f, .86f, 0), .19f, .05f, Turned(70, 0, 0));
        m.Felt(Snow).Ball(V(.02f, .94f, 0), .20f).Lit(.4f);
    }

    /// <summary>Eight, and there is something else on each.</summary>
    public static void SkewerFan(Figure f, Dye c)
    {
        var hub = V(0, f.Neck - .06f, -.42f);
        int[] roast = [c.Large, 0x7FB05A, 0xF0D08A, 0xC8483A];
        for (var i = 0; i < 8; i++)
        {
            var turn = (i - 3.5f) * .076f;
            f.M.At("Cape").Metal(Dye.Tin).Cone(hub, Around.Wheel(hub, turn, 1.74f), .032f, .012f);
            // The start in roast moves on by one with each skewer: skewer 0 takes 0, 1, 2 and
            // skewer 3 takes 3, 0, 1. Neighbours so differ at each distance from the hub, and the
            // run repeats after four.
            for (var bit = 0; bit < 3; bit++)
                f.M.Felt(roast[(i + bit) % roast.Length]).Ball(Around.Wheel(hub, turn, .94f + bit * .25f), V(.13f, .13f, .12f), .01f);
        }
        f.M.Wood(c.Accent).Ball(hub, V(.24f, .24f, .10f));
    }

    public static void RoastingSkewer(Model m, Dye c)
    {
        m.Metal(Dye.Tin).Ring(V(0, -.34f, 0), .09f, .03f, Turned(90, 0, 0)).Cone(V(0, -.26f, 0), V(0, 1.24f, 0), .035f, .010f);
        m.Felt(c.Large).Ball(V(0, .42f, 0), V(.15f, .13f, .15f));
        m.Felt(0x7FB05A).Ball(V(0, .66f, 0), V(.14f, .10f, .14f));
        m.Felt(0xF0D08A).Ball(V(0, .88f, 0), V(.14f, .12f, .14f));
    }

    public static void IceCrown(Figure f, Dye c)
    {
        f.M.At("Head").Yarn(c.Answer).Ring(f.H(0, .62f, -.04f), f.B.Head.X * .86f, .10f);
        var ice = f.M.Metal(Ice);
        for (var i = 0; i < 9; i++)
        {
            var from = f.H(0, .66f, -.04f) + Around.Waist(i / 9f, f.B.Head.X * .78f, 0);
            // i * 5 % 4 runs 0, 1, 2, 3 and over again, so the spikes rise .50, .67, .84 or 1.01.
            // The second Waist term leans each tip .14 outward.
            ice.Cone(from, from + V(0, .50f + i * 5 % 4 * .17f, 0) + Around.Waist(i / 9f, .14f, 0), .095f, .012f);
        }
        ice.Lit(.5f);
    }

    public static void LongIcicle(Model m, Dye c)
    {
        m.Yarn(c.Accent).Cone(V(0, -.26f, 0), V(0, .08f, 0), .07f, .07f);
        m.Metal(Ice).Cone(V(0, .04f, 0), V(0, 1.36f, 0), .13f, .012f).Ball(V(0, .30f, 0), .14f, .08f).Ball(V(0, .62f, 0), .10f, .07f).Lit(.5f);
    }

    /// <summary>Two hoops, and all that froze on to them. It is worn, and thrown.</summary>
    public static void Coat(Model m)
    {
        // Keep this a multiple of 6. The upper icicles repeat by two and the lower by three, so
        // another count leaves an uneven place where the ring closes.
        const int around = 12;
        m.Metal(Dye.Tin).Ring(V(0, .70f, 0), .46f, .06f).Ring(V(0, .02f, 0), .66f, .06f);
        var ice = m.Metal(Ice);
        for (var i = 0; i < around; i++)
        {
            ice.Cone(Around.Waist(i / (float)around, .48f, .70f), Around.Waist(i / (float)around, .66f, .10f + i % 2 * .12f), .085f, .03f);
            ice.Cone(Around.Waist((i + .5f) / around, .68f, .04f), Around.Waist((i + .5f) / around, .86f, -.72f - i * 5 % 3 * .10f), .10f, .014f);
        }
        ice.Lit(.5f);
    }
}
