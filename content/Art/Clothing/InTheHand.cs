/*
 * Builds small props for a figure's hand out of simple solids. A caller passes a Model and a Dye
 * to one static method, which asks the model for a solid of some material and colour, then chains
 * shapes onto it with fixed coordinates. The methods return nothing, keep no state in the class
 * and do not call one another, so the model passed in carries the whole result. Order matters
 * within a chain: Cut and Lit are written straight after the shapes they concern, so a shape
 * inserted between them can change the outcome.
 */
using Vantoria.Content.Art.Figures;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

internal static class InTheHand
{
    public static void Needle(Model m, Dye c)
    {
        // The ring is centred just beyond the thick end of the shaft, on nearly the same slanting
        // line, so it reads as the eye. Move both together.
        m.Metal(Dye.Tin).Cone(V(-.10f, -.24f, 0), V(.64f, 1.40f, 0), .055f, .010f).Ring(V(-.14f, -.32f, 0), .085f, .034f, Turned(90, 0, 0));
        // The thread starts at the ring's x and y but .04 further along z, which keeps it in front
        // of the metal.
        m.Yarn(c.Accent).Strand(.03f, .025f, V(-.14f, -.32f, .04f), V(.06f, -.46f, .04f), V(.26f, -.34f, 0), V(.46f, -.46f, 0));
    }

    public static void Mallet(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.34f, 0), V(0, .62f, 0), .04f, .04f);
        // A quarter turn about z lays the head across the handle. The two brass rings take the
        // same turn and sit at x .18 and -.18, so they band the head evenly.
        m.Wood(c.Accent).Skirt(V(0, .74f, 0), .27f, .19f, .19f, .04f, Turned(0, 0, 90));
        m.Metal(Dye.Brass).Ring(V(.18f, .74f, 0), .185f, .028f, Turned(0, 0, 90)).Ring(V(-.18f, .74f, 0), .185f, .028f, Turned(0, 0, 90));
    }

    public static void Spoon(Model m, Dye c)
    {
        // The second ball hollows the first. It reaches back to z .02 (.09 - .07) while the bowl
        // spans -.07 to .07, so a closed back remains behind the hollow.
        m.Wood(Dye.Oak).Cone(V(0, -.28f, 0), V(0, .58f, 0), .036f, .032f).Ball(V(0, .76f, 0), V(.16f, .21f, .07f))
            .Ball(V(0, .78f, .09f), V(.12f, .16f, .07f), .02f).Cut();
        m.Felt(c.Large).Ball(V(0, .77f, .03f), V(.11f, .14f, .05f));
    }

    public static void Slice(Model m, Dye c)
    {
        m.Wood(c.Answer).Cone(V(0, -.20f, 0), V(0, .22f, 0), .05f, .045f);
        // The shaft starts at y .2, inside the handle that ends at .22, so no gap shows at the
        // joint.
        m.Metal(Dye.Tin).Cone(V(0, .2f, 0), V(0, .44f, 0), .026f, .026f).Box(V(0, .68f, 0), V(.19f, .25f, .022f), .02f);
        m.Felt(c.Accent).Ball(V(0, .72f, .04f), V(.12f, .16f, .04f));
    }

    public static void Scoop(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.16f, 0), V(0, .22f, 0), .045f, .045f);
        m.Metal(Dye.Brass).Skirt(V(0, .46f, 0), .24f, .15f, .19f, .03f).Box(V(0, .62f, .18f), V(.3f, .28f, .15f), .02f).Cut();
        m.Felt(c.Accent).Ball(V(0, .56f, .0f), V(.14f, .16f, .12f));
    }

    public static void Hayfork(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.62f, 0), V(0, 1.05f, 0), .04f, .04f);
        // Box sizes are half extents, so the bale's underside lies near y 1.06, just where the
        // handle ends at 1.05. The three thin cones are loose wisps sticking out of it.
        m.Yarn(c.Large).Box(V(.06f, 1.42f, 0), V(.60f, .36f, .36f), .07f, .02f, Turned(0, 0, 7))
            .Cone(V(-.5f, 1.3f, .1f), V(-.74f, 1.12f, .12f), .05f, .02f).Cone(V(.6f, 1.6f, .1f), V(.82f, 1.78f, .12f), .05f, .02f)
            .Cone(V(.2f, 1.7f, .1f), V(.28f, 1.96f, .1f), .05f, .02f);
        // The bands share the bale's 7 degree tilt, and their centres follow it: .50 apart in x
        // and .06 in y, a slope of .12. Their half size of .385 against the bale's .36 lets them
        // stand .025 proud.
        m.Yarn(c.Accent).Box(V(-.20f, 1.39f, 0), V(.045f, .385f, .385f), .03f, .02f, Turned(0, 0, 7))
            .Box(V(.30f, 1.45f, 0), V(.045f, .385f, .385f), .03f, .02f, Turned(0, 0, 7));
    }

    public static void Book(Model m, Dye c)
    {
        m.Felt(c.Accent).Box(V(0, .28f, 0), V(.27f, .34f, .10f), .03f);
        // The pages are shifted by .025, so they span x -.24 to .29 against the cover's -.27 to
        // .27. They show at one edge only and stay buried at the spine and in height.
        m.Felt(Dye.Cream).Box(V(.025f, .28f, 0), V(.265f, .30f, .075f), .02f);
        foreach (var z in Figure.Sides)
            m.Metal(Dye.Brass).Star(V(0, .30f, z * .10f), .10f);
    }

    /// <summary>A trapdoor, carried like a shield.</summary>
    public static void Hatch(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Box(V(.22f, -.26f, .14f), V(.50f, .52f, .055f), .04f);
        // Both battens lie .30 from the board's centre at y -.26. They reach z .22 where the board
        // ends at .195, so they stand out on that face.
        m.Wood(Dye.Deep(Dye.Oak, .66f)).Box(V(.22f, .04f, .17f), V(.50f, .06f, .05f), .02f, .002f)
            .Box(V(.22f, -.56f, .17f), V(.50f, .06f, .05f), .02f, .002f);
        // A latch on each side.
        foreach (var z in Figure.Sides)
            m.Metal(Dye.Brass).Ring(V(.36f, -.26f, .14f + z * .10f), .12f, .036f, Turned(90, 0, 0));
    }

    public static void Fan(Model m, Dye c)
    {
        // Subtracting 3 centres the seven blades: the spread runs from -.186 through 0 at i = 3 to
        // .186. Changing the count means changing that 3 too. The z step of .012 keeps overlapping
        // blades out of one plane, and even indexes give both outer blades the accent colour.
        for (var i = 0; i < 7; i++)
            m.Felt(i % 2 == 0 ? c.Accent : Dye.Cream)
                .Cone(V(0, .02f, i * .012f), Around.Wheel(V(0, .02f, i * .012f), (i - 3) * .062f, .62f), .022f, .085f);
    }

    public static void Tickets(Model m, Dye c)
    {
        m.Felt(Dye.Cream).Skirt(V(0, .16f, 0), .08f, .20f, .20f, .02f, Turned(90, 0, 0));
        // Two strips with opposite tilts make the torn-off length look curled. The first ends near
        // y .52 and the second begins near .54, so they read as one run.
        m.Felt(c.Accent).Box(V(.20f, .36f, 0), V(.10f, .17f, .02f), .015f, .002f, Turned(0, 0, -18))
            .Box(V(.30f, .70f, 0), V(.10f, .16f, .02f), .015f, .002f, Turned(0, 0, 10));
    }

    public static void Mushroom(Model m, Dye c)
    {
        // Stem, disc, ring and cross are all placed from this point, so the whole head moves by
        // changing it alone.
        var cap = V(.26f, -.14f, .30f);
        m.Wood(Dye.Oak).Cone(V(.04f, 0, -.10f), cap, .08f, .11f);
        // The box spans z -.26 to .26 and takes away the back of the ball, which reaches from .06
        // to .54. What stays is a dome with a flat back just behind the cap's centre.
        m.Wood(c.Large).Ball(cap, V(.58f, .58f, .24f)).Box(cap - V(0, 0, .30f), V(1, 1, .26f), .02f).Cut();
        // At radius .40 the dome's surface is about .174 above the cap's centre, so an offset of
        // .165 half sinks the ring into it. Reshaping the ball means working this out again.
        m.Yarn(Dye.Cream).Ring(cap + V(0, 0, .165f), .40f, .035f, Turned(90, 0, 0));
        m.Yarn(c.Accent).Cone(cap + V(-.17f, -.15f, .23f), cap + V(.17f, .15f, .23f), .04f, .04f)
            .Cone(cap + V(-.17f, .15f, .23f), cap + V(.17f, -.15f, .23f), .04f, .04f);
    }

    public static void FlatIron(Model m, Dye c)
    {
        // The cone lies along z and tapers to the tip. Two large boxes then shave it to a flat
        // slab: the upper one removes what is above y -.16 (.34 - .5), the lower one what is below
        // -.30 (-.80 + .5).
        m.Metal(Dye.Tin).Cone(V(0, -.24f, -.16f), V(0, -.24f, .74f), .36f, .05f).Box(V(0, .34f, .2f), V(1, .5f, 1.2f), .01f, .01f).Cut()
            .Box(V(0, -.80f, .2f), V(1, .5f, 1.2f), .01f, .01f).Cut();
        // The same method gives a shorter, narrower slab from y -.18 to 0. Its underside dips .02
        // into the tin plate so that the two layers join.
        m.Metal(c.Large).Cone(V(0, -.10f, -.14f), V(0, -.10f, .56f), .29f, .05f).Box(V(0, .50f, .2f), V(1, .5f, 1.2f), .03f, .05f).Cut()
            .Box(V(0, -.68f, .2f), V(1, .5f, 1.2f), .01f, .01f).Cut();
        // Both ends of the handle are at y -.02, just below the top of the upper slab, so it does
        // not float.
        m.Wood(c.Accent).Strand(.07f, .07f, V(0, -.02f, -.26f), V(0, .24f, -.22f), V(0, .24f, .26f), V(0, -.02f, .32f));
    }

    public static void Shears(Model m, Dye c)
    {
        // The blades mirror each other in x and cross near y .35. The .02 between them in z lets
        // one pass in front of the other.
        m.Metal(Dye.Tin).Cone(V(-.04f, .20f, 0), V(.15f, .92f, 0), .055f, .015f).Cone(V(.04f, .20f, .02f), V(-.15f, .92f, .02f), .055f, .015f);
        m.Felt(c.Accent).Ring(V(-.14f, -.04f, 0), .13f, .042f, Turned(90, 0, 0)).Ring(V(.14f, -.04f, 0), .13f, .042f, Turned(90, 0, 0));
    }

    public static void Pillow(Model m, Dye c)
    {
        // The corner tufts start .24 to either side of the pillow's centre at x .10, so they stay
        // even only while that centre is kept.
        m.Felt(Dye.Cream).Ball(V(.10f, -.30f, 0), V(.36f, .31f, .15f)).Cone(V(-.14f, -.50f, 0), V(-.26f, -.60f, 0), .08f, .03f, .06f)
            .Cone(V(.34f, -.50f, 0), V(.46f, -.60f, 0), .08f, .03f, .06f)
            .Cone(V(-.14f, -.10f, 0), V(-.24f, .02f, 0), .08f, .03f, .06f).Cone(V(.34f, -.10f, 0), V(.46f, 0, 0), .08f, .03f, .06f);
        // At the ends of these stitches the pillow's surface is about .129 in front of its centre,
        // so z .13 lays them on the cloth.
        m.Yarn(c.Large).Cone(V(-.02f, -.42f, .13f), V(.22f, -.18f, .13f), .035f, .035f)
            .Cone(V(.22f, -.42f, .13f), V(-.02f, -.18f, .13f), .035f, .035f);
    }

    public static void Spatula(Model m, Dye c)
    {
        m.Wood(c.Accent).Cone(V(0, -.20f, 0), V(0, .20f, 0), .045f, .04f);
        // The slot is cut by a box .1 deep in half extent against the blade's .022, so it goes
        // right through. It spans y .60 to .88, inside the blade's .50 to .94, which leaves metal
        // at both ends.
        m.Metal(Dye.Tin).Cone(V(0, .2f, 0), V(0, .50f, 0), .024f, .024f).Box(V(0, .72f, 0), V(.17f, .22f, .022f), .03f)
            .Box(V(0, .74f, 0), V(.03f, .14f, .1f), .01f).Cut();
    }

    public static void Letter(Model m, Dye c)
    {
        m.Felt(Dye.Cream).Skirt(V(0, .26f, 0), .34f, .09f, .09f, .02f);
        // The ball reaches z .13, beyond the ring's outer edge at .12 (.085 + .035), so the seal
        // stays visible on top of the band.
        m.Felt(c.Accent).Ring(V(0, .26f, 0), .085f, .035f).Ball(V(0, .26f, .10f), V(.07f, .07f, .03f));
    }

    /// <summary>Rolled up: today it is not needed.</summary>
    public static void Umbrella(Model m, Dye c)
    {
        m.Felt(c.Accent).Cone(V(0, .14f, 0), V(0, .86f, 0), .12f, .035f);
        // The tip begins where the cloth ends at y .86, and the handle begins at its lower end, y
        // .14, then bends sideways into a hook. Changing the cloth's length means moving these
        // too.
        m.Wood(Dye.Oak).Cone(V(0, .86f, 0), V(0, 1.0f, 0), .02f, .015f)
            .Strand(.032f, .032f, V(0, .14f, 0), V(0, -.26f, 0), V(.07f, -.38f, 0), V(.18f, -.34f, 0));
    }

    public static void Clapper(Model m, Dye c)
    {
        m.Metal(Dye.Deep(Dye.Brass)).Cone(V(0, -.14f, 0), V(0, .50f, 0), .04f, .05f).Ball(V(0, .64f, 0), V(.17f, .19f, .17f));
        // The grip's radius of .058 must stay above the handle's, which is about .044 here, or the
        // yarn vanishes inside the metal.
        m.Yarn(c.Accent).Cone(V(0, -.1f, 0), V(0, .1f, 0), .058f, .058f);
    }

    public static void Dibber(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.42f, 0), V(0, .24f, 0), .03f, .075f).Cone(V(-.14f, .30f, 0), V(.14f, .30f, 0), .055f, .055f);
        // The tin point slips over the wood. At y -.32 its radius is .055 against about .037 for
        // the wood, so the wooden end at -.42 stays hidden inside.
        m.Metal(Dye.Tin).Cone(V(0, -.55f, 0), V(0, -.32f, 0), .01f, .055f);
    }

    public static void Wand(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.26f, 0), V(0, .56f, 0), .03f, .03f);
        m.Felt(c.Accent).Star(V(0, .74f, 0), .20f).Lit(.5f);
    }

    public static void Tap(Model m, Dye c)
    {
        m.Metal(Dye.Brass).Cone(V(0, -.16f, 0), V(0, .46f, 0), .055f, .085f)
            .Strand(.065f, .055f, V(0, .30f, 0), V(.22f, .32f, 0), V(.25f, .12f, 0)).Ball(V(0, .50f, 0), V(.12f, .05f, .12f));
        m.Wood(c.Answer).Cone(V(-.10f, .36f, 0), V(-.30f, .38f, 0), .045f, .07f);
    }

    public static void KnittingNeedles(Model m, Dye c)
    {
        // The needles cross near y .17 and are kept .05 apart in z. The ball of yarn, from y .04
        // to .44, covers the crossing.
        m.Wood(Dye.Oak).Cone(V(-.14f, -.20f, 0), V(.22f, .74f, 0), .03f, .02f).Cone(V(.14f, -.20f, .05f), V(-.22f, .74f, .05f), .03f, .02f)
            .Ball(V(.22f, .76f, 0), .055f).Ball(V(-.22f, .76f, .05f), .055f);
        m.Yarn(c.Accent).Ball(V(0, .24f, .02f), V(.21f, .20f, .20f)).Ring(V(0, .24f, .02f), .20f, .025f, Turned(50, 0, 20));
    }

    /// <summary>Coloured glass for a lamp.</summary>
    public static void Glass(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.22f, 0), V(0, .20f, 0), .04f, .04f);
        m.Metal(0xF0708A).Ball(V(0, .46f, 0), V(.25f, .25f, .03f)).Lit(.9f);
        // The rim's radius of .26 is just over the glass's .25, so its tube wraps the edge of the
        // disc.
        m.Metal(c.Answer).Ring(V(0, .46f, 0), .26f, .045f, Turned(90, 0, 0));
    }

    public static void PeaShooter(Model m, Dye c)
    {
        // The ring's turn of -6 degrees matches the lean of the tube, which moves .08 in x over
        // .82 in height. The pea below continues the same line.
        m.Felt(c.Accent).Cone(V(0, -.20f, 0), V(.08f, .62f, 0), .055f, .08f).Ring(V(.08f, .62f, 0), .075f, .03f, Turned(0, 0, -6));
        m.Felt(c.Answer).Ball(V(.10f, .76f, 0), .09f);
    }

    /// <summary>Held away from the eaves.</summary>
    public static void WeatherBall(Model m, Dye c)
    {
        // The arm ends about .18 from the ball's centre, just inside its radius of .19, so the two
        // stay joined.
        m.Metal(Dye.Brass).Strand(.03f, .03f, V(-.08f, -.08f, 0), V(.30f, .10f, 0), V(.52f, .34f, 0)).Ball(V(.60f, .50f, 0), .19f)
            .Cone(V(.60f, .66f, 0), V(.60f, .84f, 0), .03f, .015f);
        m.Metal(c.Accent).Ring(V(.60f, .50f, 0), .195f, .03f, Turned(0, 0, 20));
    }

    public static void Key(Model m, Dye c)
    {
        // The two loops are centred .15 from the middle, and their outer reach of .175 makes them
        // overlap there. Both teeth start at x .01, inside the shaft, and so stick out to one side
        // only.
        m.Metal(Dye.Brass).Cone(V(0, -.30f, 0), V(0, .34f, 0), .045f, .045f).Ring(V(-.15f, .50f, 0), .13f, .045f, Turned(90, 0, 0))
            .Ring(V(.15f, .50f, 0), .13f, .045f, Turned(90, 0, 0))
            .Box(V(.09f, -.24f, 0), V(.08f, .045f, .03f), .02f).Box(V(.07f, -.12f, 0), V(.06f, .035f, .03f), .02f);
    }

    public static void Cup(Model m, Dye c)
    {
        // The third skirt hollows the cup: it sits .08 higher and is .03 narrower at both ends,
        // which leaves a wall and a floor. The handle comes after Cut, so the hollowing is done
        // before it is added.
        m.Felt(Dye.Cream).Skirt(V(0, .04f, 0), .025f, .22f, .26f, .02f).Skirt(V(0, .20f, 0), .13f, .10f, .19f, .03f)
            .Skirt(V(0, .28f, 0), .10f, .07f, .16f, .02f).Cut()
            .Ring(V(.20f, .20f, 0), .07f, .025f, Turned(90, 0, 0));
        m.Felt(c.Answer).Ball(V(0, .27f, 0), V(.155f, .02f, .155f)).Ring(V(0, .14f, 0), .155f, .018f);
    }

    public static void NightLight(Model m, Dye c)
    {
        m.Metal(Dye.Brass).Skirt(V(0, -.06f, 0), .03f, .15f, .15f, .02f).Skirt(V(0, .30f, 0), .06f, .16f, .05f, .02f)
            .Ring(V(0, .44f, 0), .08f, .025f, Turned(90, 0, 0));
        m.Felt(0xFFE89A).Ball(V(0, .11f, 0), V(.13f, .15f, .13f)).Lit(1.2f);
    }

    /// <summary>A twig in flower.</summary>
    public static void Branch(Model m, Dye c)
    {
        // The side shoot starts at (.02, .30), a point of the main twig, so the fork stays closed.
        m.Wood(0x8A5A44).Strand(.04f, .02f, V(0, -.24f, 0), V(.02f, .30f, 0), V(.14f, .84f, 0))
            .Strand(.028f, .02f, V(.02f, .30f, 0), V(-.18f, .62f, 0));
        var blossoms = m.Felt(c.Large);
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.20f, .66f, .13f), (.15f, .90f, .15f), (.10f, .58f, .11f),
            (-.06f, .42f, .09f)])
            blossoms.Ball(V(x, y, .02f), V(r, r * .85f, r * .8f), .002f);
        // These centres repeat the x and y of the first two blossoms and lie about on their front
        // surfaces, at z .124 and .14. Move a blossom and its centre must follow.
        m.Felt(c.Accent).Ball(V(-.20f, .66f, .13f), .045f).Ball(V(.15f, .90f, .14f), .05f);
    }

    public static void Cane(Model m, Dye c)
    {
        m.Wood(Dye.Ink).Strand(.035f, .035f, V(0, -.50f, 0), V(0, .52f, 0), V(.05f, .64f, 0), V(.17f, .64f, 0), V(.21f, .52f, 0));
        m.Felt(c.Large).Cone(V(0, .06f, 0), V(0, .16f, 0), .048f, .048f).Cone(V(0, .30f, 0), V(0, .40f, 0), .048f, .048f);
    }

    public static void Horseshoe(Model m, Dye c)
    {
        // The ring's top is at y .50. The box spans y .40 to .72 and x -.13 to .13, so it opens
        // the shoe at the top and leaves the bow's place at the bottom whole.
        m.Metal(Dye.Tin).Ring(V(0, .28f, 0), .22f, .062f, Turned(90, 0, 0)).Box(V(0, .56f, 0), V(.13f, .16f, .2f), .02f).Cut();
        m.Felt(c.Accent).Cone(V(-.09f, .02f, .05f), V(.09f, .02f, .05f), .06f, .06f).Ball(V(0, .02f, .06f), .06f);
    }

    public static void Spool(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Skirt(V(0, .02f, 0), .04f, .20f, .18f, .02f).Skirt(V(0, .50f, 0), .04f, .18f, .20f, .02f);
        m.Yarn(c.Large).Ball(V(0, .26f, 0), V(.20f, .25f, .20f));
        // The loose end starts at x .18, within the wound yarn's .20, so it seems to come off the
        // spool.
        m.Yarn(c.Large).Strand(.025f, .02f, V(.18f, .24f, 0), V(.34f, .10f, 0), V(.28f, -.10f, 0), V(.42f, -.24f, 0));
    }

    public static void Trowel(Model m, Dye c)
    {
        m.Wood(c.Large).Cone(V(0, -.20f, 0), V(0, .16f, 0), .05f, .045f);
        // The hollowing ball reaches back to z .01 while the blade spans -.05 to .05, so the front
        // is scooped out and the back remains.
        m.Metal(Dye.Tin).Cone(V(0, .16f, 0), V(0, .34f, 0), .025f, .025f).Ball(V(0, .54f, 0), V(.15f, .25f, .05f))
            .Ball(V(0, .56f, .08f), V(.12f, .22f, .07f), .01f).Cut();
    }

    public static void TollBar(Model m, Dye c)
    {
        Vector3 near = V(-.34f, -.06f, .10f), far = V(1.62f, .36f, .10f);
        Solid[] stripes = [m.Wood(c.Large), m.Wood(Dye.Cream)];
        // Each stripe ends where the next begins, at (i + 1) / 7, and the last one ends exactly at
        // far. The f keeps the division from rounding down to 0. With seven stripes, i % 2 gives
        // both ends the same colour.
        for (var i = 0; i < 7; i++)
            stripes[i % 2].Cone(Maths.Lerp(near, far, i / 7f), Maths.Lerp(near, far, (i + 1) / 7f), .092f, .088f, .002f);
        m.Metal(Dye.Brass).Ball(near - V(.10f, .02f, 0), .17f);
    }

    public static void MagnifyingGlass(Model m, Dye c)
    {
        m.Wood(c.Accent).Cone(V(0, -.26f, 0), V(0, .22f, 0), .06f, .05f);
        // The ring's lowest point is y .26 and its tube is .065 thick, so it swallows the end of
        // the handle at .22. The lens below, .44 wide, reaches into the tube as well.
        m.Metal(Dye.Brass).Ring(V(.05f, .72f, 0), .46f, .065f, Turned(90, 0, 0));
        m.Metal(0xCDEBF4).Ball(V(.05f, .72f, 0), V(.44f, .44f, .035f)).Lit(.6f);
    }

    public static void WateringCan(Model m, Dye c)
    {
        m.Metal(c.Large).Skirt(V(.08f, -.08f, 0), .25f, .31f, .25f, .04f);
        m.Metal(c.Large).Strand(.10f, .06f, V(.28f, -.18f, 0), V(.72f, .20f, 0), V(1.16f, .84f, 0));
        // The sprinkler head sits just beyond the end of the spout and is turned -40 degrees to
        // face roughly the way the spout points.
        m.Metal(c.Accent).Skirt(V(1.21f, .91f, 0), .06f, .08f, .21f, .02f, Turned(0, 0, -40));
        m.Metal(c.Accent).Strand(.05f, .05f, V(-.14f, -.12f, 0), V(-.32f, .14f, 0), V(-.10f, .36f, 0), V(.18f, .14f, 0));
    }

    /// <summary>Everything that was ever thrown onto a stage.</summary>
    public static void Bouquet(Model m, Dye c)
    {
        var heart = V(.14f, .82f, 0);
        m.Felt(Dye.Cream).Cone(V(0, -.16f, 0), V(.10f, .58f, 0), .06f, .42f);
        m.Felt(Dye.Leaf).Ball(heart, V(.60f, .42f, .42f));
        int[] colors = [c.Large, 0xFFD86A, c.Accent, 0xFFFFFF];
        for (var i = 0; i < 4; i++)
        {
            var flowers = m.Felt(colors[i]);
            // The twelve flowers get the numbers i + k * 4, from 0 to 11, spread from -.42 to
            // .405. So k picks one of three stretches and its height, while i sets the place
            // within it, and colours alternate along each stretch. For i = 1, k = 2 the values are
            // .255 and .66.
            for (var k = 0; k < 3; k++)
                flowers.Ball(Around.Ball(heart, V(.56f, .40f, .38f), (i + k * 4) / 12f * .9f - .42f, k * .36f - .06f), .17f, .002f);
        }
    }

    public static void Dipper(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.34f, 0), V(0, .60f, 0), .035f, .035f).Ball(V(0, .74f, 0), V(.15f, .20f, .15f));
        // The ring radii follow the wooden ball, whose own radius is about .137 at y .66 and .147
        // at .78. Half of each ring therefore shows as a ridge.
        m.Felt(0xFFB83A).Ring(V(0, .66f, 0), .14f, .035f).Ring(V(0, .78f, 0), .15f, .035f).Ball(V(.05f, .92f, 0), V(.13f, .09f, .13f)).Lit(.5f);
    }

    public static void BakingTray(Model m, Dye c)
    {
        var at = V(.10f, .44f, 0);
        // The second box starts at z .01 and is .08 smaller on each side, so cutting it leaves a
        // tray with a floor and a rim.
        m.Metal(0x9AA4B8).Box(at, V(.50f, .62f, .05f), .04f).Box(at + V(0, 0, .06f), V(.42f, .54f, .05f), .03f).Cut();
        var bars = m.Felt(c.Large);
        // The places form a grid of two columns and three rows, with two left empty as if already
        // eaten.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.19f, .28f), (.19f, .28f), (-.19f, -.02f), (.19f, -.32f)])
            bars.Box(at + V(x, y, .05f), V(.14f, .10f, .06f), .03f);
    }

    public static void Biscuit(Model m, Dye c)
    {
        var at = V(.32f, -.08f, .22f);
        // The bites are centred about .71 and .72 from the middle, outside the radius of .64, so
        // they nibble only the edge. Their half depth of .5 takes them right through.
        m.Felt(0xE0A45C).Skirt(at, .09f, .64f, .64f, .05f, Turned(90, 0, 0)).Ball(at + V(.50f, .50f, 0), V(.27f, .27f, .5f), .01f).Cut()
            .Ball(at + V(.16f, .70f, 0), V(.16f, .16f, .5f), .01f).Cut();
        var chips = m.Felt(0x5A3230);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.34f, .20f), (.10f, .12f), (-.12f, -.30f), (.34f, -.16f), (-.42f, -.18f)])
            chips.Ball(at + V(x, y, .10f), V(.085f, .085f, .05f), .002f);
    }

    /// <summary>Found in a pocket, and still going.</summary>
    public static void PocketWatch(Model m, Dye c)
    {
        m.Metal(Dye.Brass).Strand(.025f, .025f, V(-.26f, .22f, 0), V(-.06f, .06f, 0), V(.02f, -.14f, 0))
            .Skirt(V(.02f, -.36f, 0), .05f, .21f, .21f, .03f, Turned(90, 0, 0));
        m.Felt(Dye.Cream).Ball(V(.02f, -.36f, .04f), V(.16f, .16f, .03f));
        // Both hands start at the dial's centre, at z .08, because the dial bulges forward to .07
        // and would hide anything lower.
        m.Felt(c.Accent).Cone(V(.02f, -.36f, .08f), V(.02f, -.25f, .08f), .018f, .018f)
            .Cone(V(.02f, -.36f, .08f), V(.09f, -.38f, .08f), .018f, .018f);
    }

    public static void Lightning(Model m, Dye c)
    {
        m.Felt(0xFFD83A).Strand(.08f, .10f, V(.04f, .14f, 0), V(.24f, -.14f, 0), V(-.02f, -.18f, 0)).Lit(.8f);
        // The second stroke begins at the point where the first ends, with nearly the same
        // thickness, and then thins from .09 to .02 into a point.
        m.Felt(0xFFD83A).Strand(.09f, .02f, V(-.02f, -.18f, 0), V(.20f, -.24f, 0), V(.02f, -.66f, 0)).Lit(.8f);
    }

    public static void Mask(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.30f, 0), V(.10f, .44f, 0), .03f, .028f);
        m.Felt(c.Accent).Ball(V(.13f, .70f, 0), V(.22f, .28f, .08f));
        // Eyes and mouth are laid out evenly about x .13, the centre of the face, and at z .07 to
        // .08, near its front.
        m.Felt(Dye.Ink).Ball(V(.05f, .76f, .07f), V(.04f, .055f, .03f)).Ball(V(.21f, .76f, .07f), V(.04f, .055f, .03f))
            .Strand(.02f, .02f, V(.05f, .60f, .07f), V(.13f, .56f, .08f), V(.21f, .60f, .07f));
    }

    public static void Match(Model m, Dye c)
    {
        m.Wood(0xE8C48A).Cone(V(0, -.40f, 0), V(.12f, .86f, 0), .042f, .038f);
        m.Felt(c.Large).Ball(V(.13f, .94f, 0), V(.085f, .12f, .085f));
        // The flame's base at y 1.02 lies within the head, which reaches 1.06, so it grows out of
        // it.
        m.Felt(0xFFB03A).Cone(V(.14f, 1.02f, 0), V(.18f, 1.34f, 0), .10f, .015f).Lit(1.3f);
    }

    public static void PullCord(Model m, Dye c)
    {
        // The tassel's top, -.54 + .14, is exactly the end of the cord at y -.40.
        m.Yarn(c.Accent).Strand(.035f, .035f, V(-.05f, .10f, 0), V(.02f, -.16f, 0), V(-.04f, -.40f, 0)).Ball(V(-.04f, -.54f, 0), V(.10f, .14f, .10f));
        m.Felt(c.Large).Ball(V(-.15f, .16f, 0), V(.13f, .09f, .05f)).Ball(V(.11f, .16f, 0), V(.13f, .09f, .05f)).Ball(V(-.02f, .14f, .02f), .06f);
    }

    public static void Paddle(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.62f, 0), V(0, .86f, 0), .036f, .036f).Box(V(0, 1.08f, 0), V(.15f, .30f, .035f), .034f, .05f);
        // The band is .01 larger than the blade in width and in depth, so it shows on all faces.
        m.Felt(c.Accent).Box(V(0, 1.26f, 0), V(.16f, .06f, .045f), .03f);
    }

    /// <summary>It has one note, and that one is heard across the lake.</summary>
    public static void ReedHorn(Model m, Dye c)
    {
        // The pipe widens to .10, and the bell goes on from .11 to .24, turned -28 degrees to
        // carry on the bend.
        m.Yarn(0xC8A860).Strand(.06f, .10f, V(0, -.18f, 0), V(.06f, .24f, 0), V(.22f, .58f, 0));
        m.Yarn(Dye.Deep(0xC8A860)).Skirt(V(.30f, .72f, 0), .14f, .11f, .24f, .02f, Turned(0, 0, -28));
        m.Felt(c.Accent).Ring(V(.04f, .12f, 0), .085f, .028f).Ring(V(.10f, .34f, 0), .095f, .028f);
    }

    /// <summary>Large enough for a pig.</summary>
    public static void Coin(Model m, Dye c)
    {
        m.Metal(Dye.Brass).Skirt(V(.42f, -.10f, .20f), .045f, .30f, .30f, .02f, Turned(90, 0, 0));
        // Ring and star lie at z .25, in front of the coin's centre at .20, so that they show on
        // its face.
        m.Metal(c.Accent).Ring(V(.42f, -.10f, .25f), .20f, .028f, Turned(90, 0, 0)).Star(V(.42f, -.10f, .25f), .11f);
    }
}
