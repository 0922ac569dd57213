/*
 * Builds weather costumes and hand tools out of simple solids, placed by the figure's own measures
 * so that they follow its build. Methods taking a Figure match Worn and those taking a Model match
 * Held, which is how Dressed can call them with the wearer's Dye. Dressed.Wear runs the worn
 * pieces in their listed order on one figure and hangs the bell last, at BellPlace, so the last
 * piece to set that place wins. Cut turns the shape just before it in a chain into a hole, so the
 * order within a chain matters.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Clothes and tools of the barometer's people, one kind of weather each.</summary>
internal static class Barometer
{
    /// <summary>
    /// Ice is shared by the hat and the icicle in the hand, Cloud by the hail in the sack and in
    /// the ladle, so each pair keeps one colour.
    /// </summary>
    const int Ice = 0xD8F2FF, Cloud = 0xE8ECF4;

    /// <summary>Worn by all companions of the house.</summary>
    public static void Pointer(Figure f, Dye c)
    {
        var hub = V(-f.B.Belly - .07f, f.Waist + .08f, .12f);
        // The head of the needle starts at .23, before the shaft ends at .26, so no gap shows
        // between them.
        f.M.At("Hips").Metal(Dye.Brass).Ball(hub, .05f).Cone(hub, hub + V(-.10f, .26f, 0), .022f, .022f)
            .Cone(hub + V(-.09f, .23f, 0), hub + V(-.14f, .36f, 0), .06f, .008f);
    }

    /// <summary>
    /// An umbrella frame above the head, with its cloth left hanging at the back.
    /// </summary>
    public static void VeiledFrame(Figure f, Dye c)
    {
        const float rim = .84f;
        Vector3 top = f.H(0, 2.1f, -.04f), middle = top - V(0, .40f, 0);
        var ribs = f.M.At("HairTip").Metal(Dye.Tin).Ball(top, .06f).Cone(top, top + V(0, .16f, 0), .03f, .012f);
        // Each rib runs through a point only .08 below the top before it drops to the rim at .40,
        // which gives it a bend. Around.Waist takes a share of a full turn, with 0 at the front.
        for (var i = 0; i < 8; i++)
            ribs.Strand(.028f, .024f, top, top + Around.Waist(i / 8f, .46f, -.08f), middle + Around.Waist(i / 8f, rim, 0))
                .Ball(middle + Around.Waist(i / 8f, rim, 0), .05f);
        // The second skirt is .08 narrower and .20 longer at both ends, so cutting it leaves a
        // thin wall open above and below. The box then removes what lies in front of z = -.02 (rim
        // - .86), so the wearer's face stays free.
        f.M.At("Cape").Felt(c.Large).Skirt(middle - V(0, .50f, 0), .50f, rim + .12f, rim, .03f)
            .Skirt(middle - V(0, .50f, 0), .70f, rim + .04f, rim - .08f, .02f).Cut()
            .Box(middle + V(0, -.50f, rim), V(1.2f, 1.2f, .86f), .1f, .03f).Cut().Lit(.35f);
        var drops = f.M.Felt(c.Accent);
        // Turns 3/8 to 5/8 are the back, where cloth is left. The drops hang about its hem, which
        // is 1.0 below the middle.
        for (var i = 3; i < 6; i++)
            drops.Ball(middle + Around.Waist(i / 8f, rim + .14f, -.96f - i % 2 * .06f), V(.06f, .09f, .06f), .01f);
        drops.Lit(.4f);
    }

    /// <summary>Rain that has gone through it is mist.</summary>
    public static void Sieve(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.30f, 0), V(0, .34f, 0), .04f, .04f).Ring(V(-.06f, .56f, .04f), .24f, .05f, Turned(90, 0, 0));
        // One number places two wires: x is the sideways offset of the upright one and the height
        // offset of the level one. Both are .20 long to each side of the ring's centre (-.06,
        // .56), so their ends disappear in the ring.
        foreach (var x in (ReadOnlySpan<float>)[-.12f, 0, .12f])
            m.Metal(Dye.Tin).Cone(V(x - .06f, .36f, .04f), V(x - .06f, .76f, .04f), .014f, .014f)
                .Cone(V(-.26f, .56f + x, .04f), V(.14f, .56f + x, .04f), .014f, .014f);
    }

    /// <summary>As wide as the other one's sun, and water runs off it on all sides.</summary>
    public static void RainHat(Figure f, Dye c)
    {
        var turn = Turned(-58, 0, 0);
        var hub = f.H(0, .42f, -.42f);
        // The first ball is the hood around the head; the second one opens it for the face.
        f.M.At("Head").Felt(c.Large).Skirt(hub, .045f, .92f, .84f, .03f, turn).Ball(f.H(0, .42f, -.12f), f.B.Head * V(1.16f, .92f, 1.14f))
            .Ball(f.H(0, -.34f, 1.0f), f.B.Head * V(1.0f, .92f, 1.0f), .04f).Cut();
        // The offset is turned like the brim, otherwise the band would not lie flat on it.
        f.M.Felt(c.Accent).Ring(hub + Vector3.Transform(V(0, .05f, 0), turn), .62f, .05f, turn);
        var drops = f.M.At("HairTip").Felt(0x7AC4F0);
        for (var i = 0; i < 10; i++)
        {
            // The point is turned around the hub first and moved there afterwards. The drop itself
            // is added unturned, so it hangs straight down from a tilted brim. Ten is even, so
            // long and short drops alternate all the way round.
            var rim = hub + Vector3.Transform(Around.Waist(i / 10f, .96f, 0), turn);
            drops.Cone(rim + V(0, .05f, 0), rim - V(0, .10f + i % 2 * .08f, 0), .035f, .075f);
        }
        drops.Lit(.4f);
    }

    /// <summary>Worn over everything.</summary>
    public static void RainCape(Figure f, Dye c)
    {
        f.Cloth(f.M.Felt(c.Large).Skirt(V(0, f.Neck - .26f, 0), .26f, f.B.Belly + .26f, f.B.Chest + .03f, .05f));
        f.M.At("Spine").Metal(Dye.Brass).Ball(V(0, f.Neck - .20f, f.B.Chest + .16f), .04f).Ball(V(0, f.Neck - .36f, f.B.Belly + .16f), .04f);
        // Set to the side of the two brass buttons, and further out than the usual place, which is
        // only .06 in front of the chest.
        f.BellPlace = V(.13f, f.Neck - .16f, f.B.Chest + .14f);
    }

    public static void OpenUmbrella(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.34f, 0), V(0, 1.70f, 0), .036f, .032f).Strand(.035f, .035f, V(0, -.32f, 0), V(.06f, -.44f, 0), V(.15f, -.36f, 0));
        // The ball reaches from .64 to 1.84 and the box takes away everything up to 1.26. What
        // stays is a dome, and the beads of the rim sit on its cut edge at 1.27.
        m.Felt(c.Accent).Ball(V(0, 1.24f, 0), V(1.02f, .60f, 1.02f)).Box(V(0, .84f, 0), V(1.3f, .42f, 1.3f), .01f, .02f).Cut();
        var rim = m.Felt(Dye.Cream);
        for (var i = 0; i < 8; i++)
            rim.Ball(Around.Waist(i / 8f, 1.0f, 1.27f), .065f);
        m.Metal(Dye.Brass).Cone(V(0, 1.80f, 0), V(0, 2.0f, 0), .045f, .012f);
    }

    /// <summary>They point both ways: it froze while he was upside down.</summary>
    public static void IcicleHat(Figure f, Dye c)
    {
        var brim = f.H(0, .66f, -.04f);
        f.M.At("Head").Felt(c.Answer).Skirt(brim, .05f, .70f, .66f, .04f).Skirt(brim + V(0, .18f, 0), .18f, .44f, .36f, .05f);
        f.M.Yarn(c.Accent).Ring(brim + V(0, .09f, 0), .44f, .045f);
        var ice = f.M.Metal(Ice);
        for (var i = 0; i < 11; i++)
        {
            // Leaves out the place in front of the eyes.
            var turn = (i + .5f) / 11;
            // Turn 0 is the front. Of eleven places, 2 to 8 stay: place 1 has turn .136, which is
            // .364 from the back and just too far. The term i * 5 % 3 runs 1, 0, 2 and so on, so
            // neighbours hang .38, .26 and .50 deep without a plain pattern.
            if (MathF.Abs(turn - .5f) < .36f)
                ice.Cone(brim + Around.Waist(turn, .64f, 0), brim + Around.Waist(turn, .66f, -.26f - i * 5 % 3 * .12f), .085f, .012f);
        }
        // Each tip lies further out than its foot, so the ice spreads while the middle one stands
        // upright. For (-.22, .05, .60) the tip is at x -.42, z .08 and .94 above the brim. The
        // feet start at .30, inside the crown, which ends at .36.
        foreach (var (x, z, tall) in (ReadOnlySpan<(float, float, float)>)[(0, 0, .92f), (-.22f, .05f, .60f), (.22f, -.04f, .70f),
            (.06f, -.22f, .52f), (-.10f, .22f, .46f)])
            ice.Cone(brim + V(x, .30f, z), brim + V(x * 1.9f, .34f + tall, z * 1.6f), .15f, .015f);
        ice.Lit(.5f);
    }

    /// <summary>
    /// Each puddle belongs to a foot and goes along with its steps. It is kept almost flat, from
    /// just below zero to .06.
    /// </summary>
    public static void Puddles(Figure f, Dye c)
    {
        foreach (var x in Figure.Sides)
            f.M.At(x < 0 ? "FootL" : "FootR").Metal(c.Large).Ball(V(x * .30f, .025f, .10f), V(.40f, .035f, .34f))
                .Ball(V(x * .66f, .022f, -.06f), V(.16f, .03f, .14f), .05f).Lit(.5f);
    }

    public static void Icicle(Model m, Dye c)
    {
        m.Felt(c.Answer).Cone(V(0, -.24f, 0), V(0, .14f, 0), .06f, .06f);
        m.Metal(Ice).Cone(V(0, .10f, 0), V(.02f, 1.16f, 0), .15f, .012f).Cone(V(.08f, .12f, 0), V(.20f, .62f, 0), .09f, .01f).Lit(.5f);
    }

    public static void ThunderBarrels(Figure f, Dye c)
    {
        foreach (var x in Figure.Sides)
        {
            // The barrel is .40 wide to each side, so .46 leaves .06 between it and the chest.
            var middle = V(x * (f.B.Chest + .46f), f.Waist + .24f, .04f);
            var lying = Turned(90, 0, 0);
            // The boxes begin .54 from the middle and cut the long ball flat at both ends, which
            // makes a barrel of it.
            f.M.At("Spine").Wood(c.Large).Ball(middle, V(.40f, .40f, .74f)).Box(middle + V(0, 0, .96f), V(1, 1, .42f), .01f, .02f).Cut()
                .Box(middle - V(0, 0, .96f), V(1, 1, .42f), .01f, .02f).Cut();
            // At .34 from the middle the ball is still about .355 thick, so a hoop of .36 lies on
            // its surface. Change the two numbers together.
            foreach (var z in (ReadOnlySpan<float>)[-.34f, .34f])
                f.M.Metal(Dye.Tin).Ring(middle + V(0, 0, z), .36f, .04f, lying);
            // The cut end has a radius of about .27, which this skin of .28 just covers. It ends
            // at .56, so the lightning at .58 lies in front of it.
            f.M.Felt(Dye.Deep(c.Large, .6f)).Skirt(middle + V(0, 0, .53f), .03f, .28f, .28f, .02f, lying);
            // Lightning that has escaped.
            f.M.Felt(0xFFE04A).Cone(middle + V(.09f, .20f, .58f), middle + V(-.09f, -.01f, .58f), .03f, .05f)
                .Cone(middle + V(-.10f, .01f, .58f), middle + V(.10f, -.01f, .58f), .045f, .045f)
                .Cone(middle + V(.09f, .01f, .58f), middle + V(-.07f, -.22f, .58f), .05f, .015f).Lit(1);
        }
        f.BellPlace = V(0, f.Neck - .22f, f.B.Belly + .06f);
    }

    public static void ThunderStick(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.32f, 0), V(0, .66f, 0), .04f, .045f);
        m.Felt(c.Accent).Ball(V(0, .82f, 0), V(.24f, .22f, .24f));
        m.Yarn(Dye.Cream).Ring(V(0, .82f, 0), .235f, .035f);
    }

    /// <summary>He is never sure whether it is his or the weather's.</summary>
    public static void HailSack(Figure f, Dye c)
    {
        var middle = V(0, f.Neck + .06f, -.62f);
        f.M.At("Cape").Felt(c.Large).Ball(middle, V(.74f, .76f, .54f)).Skirt(middle + V(0, .72f, .04f), .14f, .42f, .56f, .05f, blend: .10f);
        f.M.Yarn(c.Accent).Ring(middle + V(0, .62f, .04f), .45f, .05f);
        f.M.Felt(c.Accent).Box(middle + V(.42f, .02f, .42f), V(.15f, .15f, .05f), .03f, .02f, Turned(0, 40, 12));
        var hail = f.M.Felt(Cloud);
        // Seven stones form a ring, close enough to touch, and the last two go on top near the
        // middle. The next loop stacks four more and one above them, each layer higher and
        // narrower than the one below.
        for (var i = 0; i < 9; i++)
            hail.Ball(middle + Around.Waist(i / 7f, i < 7 ? .36f : .12f, i < 7 ? .92f + i % 2 * .07f : 1.10f), .17f, .004f);
        // He never knows when to stop.
        for (var i = 0; i < 5; i++)
            hail.Ball(middle + Around.Waist(i / 4f, i < 4 ? .24f : 0, i < 4 ? 1.30f : 1.56f), .17f, .004f);
        // Its underside at 1.70 meets the stone below, which reaches 1.73.
        hail.Ball(middle + V(0, 1.84f, 0), .14f, .004f);
        // These two have fallen out: they lie outside the sack and lower than its bottom at -.76.
        hail.Ball(middle + V(-.72f, -.78f, .40f), .12f, .004f).Ball(middle + V(.78f, -.82f, .30f), .10f, .004f).Lit(.5f);
    }

    public static void HailLadle(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.30f, 0), V(0, .58f, 0), .036f, .034f);
        // The box opens the bowl at .80, and the hail is sunk into that surface.
        m.Metal(Dye.Tin).Ball(V(0, .76f, 0), V(.22f, .22f, .18f)).Box(V(0, 1.02f, 0), V(.5f, .22f, .5f), .01f, .02f).Cut();
        m.Felt(Cloud).Ball(V(-.08f, .86f, .03f), .11f, .004f).Ball(V(.10f, .86f, -.02f), .10f, .004f).Ball(V(.01f, .98f, .02f), .10f, .004f).Lit(.5f);
    }

    /// <summary>Always ahead of him; he has never seen where he goes.</summary>
    public static void CoatTails(Figure f, Dye c)
    {
        f.Cloth(f.M.Felt(c.Large).Skirt(V(0, f.Waist + f.B.Torso * .46f, 0), f.B.Torso * .56f, f.B.Belly + .10f, f.B.Chest + .06f, .06f));
        foreach (var x in Figure.Sides)
        {
            // From behind the hip outwards, forwards and up, as if blown from the back. The trim
            // below uses points 1 to 4 by number, so keep their count and order.
            Vector3[] way =
            [
                V(x * .20f, f.Waist + .08f, -.18f), V(x * .50f, f.Waist - .06f, .10f), V(x * .74f, f.Waist + .02f, .50f),
                V(x * 1.02f, f.Waist + .30f, .74f), V(x * 1.34f, f.Waist + .40f, .86f),
            ];
            f.M.At("Cape").Felt(c.Large).Strand(.13f, .20f, way);
            f.M.Felt(c.Accent)
                .Strand(.05f, .07f, way[1] + V(0, -.12f, .04f), way[2] + V(0, -.15f, .06f), way[3] + V(0, -.17f, .04f), way[4] + V(0, -.17f, 0));
        }
        // The scarf has the same colour.
        f.M.At("Spine").Yarn(c.Answer).Ring(V(0, f.Neck + .01f, .01f), f.B.Chest + .02f, .08f);
        f.M.At("Cape").Yarn(c.Answer)
            .Strand(.08f, .11f, V(.12f, f.Neck - .02f, .16f), V(.34f, f.Neck - .16f, .44f), V(.62f, f.Neck - .08f, .66f),
                V(.92f, f.Neck + .12f, .80f));
        // On the other side from the scarf, whose loose end starts at x .12.
        f.BellPlace = V(-.10f, f.Neck - .20f, f.B.Chest + .12f);
    }

    /// <summary>A hat that holds on with both sides.</summary>
    public static void TiedHat(Figure f, Dye c)
    {
        var at = f.H(0, .92f, .10f);
        var lean = Turned(26, 0, 0);
        // The crown moves .10 forward for .22 up, which is about the slope of a 26 degree lean,
        // and so does the band with .04 for .09. A different lean needs new offsets.
        f.M.At("Head").Felt(c.Answer).Skirt(at, .04f, .62f, .60f, .03f, lean).Skirt(at + V(0, .22f, .10f), .24f, .40f, .30f, .05f, lean);
        f.M.Yarn(c.Accent).Ring(at + V(0, .09f, .04f), .40f, .045f, lean)
            .Strand(.03f, .03f, at + V(-.52f, 0, -.10f), f.H(-1.06f, -.30f, .20f), f.H(-.5f, -1.04f, .50f), f.H(.5f, -1.04f, .50f),
                f.H(1.06f, -.30f, .20f), at + V(.52f, 0, -.10f));
    }

    public static void Bellows(Model m, Dye c)
    {
        foreach (var x in Figure.Sides)
            m.Wood(Dye.Oak).Ball(V(x * .13f, .42f, 0), V(.04f, .34f, .30f)).Cone(V(x * .10f, .10f, 0), V(x * .09f, -.34f, 0), .04f, .045f);
        // The bag is .13 wide to each side and so reaches the middle of both boards.
        m.Felt(c.Accent).Ball(V(0, .42f, 0), V(.13f, .30f, .26f));
        m.Metal(Dye.Brass).Cone(V(0, .72f, 0), V(0, 1.10f, 0), .09f, .035f);
    }
}
