/*
 * Builds hats, caps and whole dishes that figures wear on their heads. Places come mostly from the
 * figure's H, which is measured from the head, so a hat follows heads of different height. Many
 * pieces make an outer shape first and then cut a ball in front of or below it, which keeps the
 * face free. What sits firmly hangs on the bone Head, and what should swing, such as steam, tips
 * and stacked hats, on HairTip. Hats, Leaves and Spire take their numbers first and return a Worn
 * that does the building.
 */
using Vantoria.Content.Art.Figures;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>
/// No piece here sets BellPlace or draws limbs, so they only add to a body that is built elsewhere.
/// </summary>
internal static class OnTheHead
{
    /// <summary>Fresh from the cloth, with sauce, leaf and berry.</summary>
    public static void Pudding(Figure f, Dye c)
    {
        // `half` is used again below to find points on the surface with Around.Ball. Raisins and
        // sauce therefore stay on the pudding when its size changes.
        Vector3 middle = f.H(0, 1.28f, -.04f), half = V(.66f, .52f, .62f);
        f.M.At("Head").Felt(0x8E4E34).Ball(middle, half).Ball(f.H(0, -.1f, .25f), f.B.Head * V(1.25f, .92f, 1.2f), .03f).Cut();
        var raisins = f.M.Felt(0x4A2430);
        foreach (var (turn, up) in (ReadOnlySpan<(float, float)>)[(-.14f, -.10f), (-.02f, .12f), (.10f, -.16f), (.21f, .10f)])
            raisins.Ball(Around.Ball(middle, half, turn, up), .072f, .005f);
        var sauce = f.M.Felt(Dye.Cream).Ball(middle + V(0, .26f, 0), half * V(.80f, .58f, .80f));
        // Eight streams run down the side, slightly outside the surface at 1.04. The product is
        // taken before the remainder, so i * 5 % 3 gives 0, 2, 1, 0, 2, 1, 0, 2 and the ends stop
        // at .42, .06 or .24: uneven, yet the same each time.
        for (var i = 0; i < 8; i++)
            sauce.Cone(Around.Ball(middle, half * 1.0f, i / 8f, .70f), Around.Ball(middle, half * 1.04f, i / 8f, .42f - i * 5 % 3 * .18f), .085f,
                .075f, .05f);
        sauce.Lit(.3f);
        var top = middle + V(0, .56f, 0);
        f.M.Felt(Dye.Leaf).Ball(top + V(-.16f, .04f, .05f), V(.17f, .035f, .09f), .02f, Turned(0, 20, 14))
            .Ball(top + V(.16f, .04f, .05f), V(.17f, .035f, .09f), .02f, Turned(0, -20, -14));
        f.M.Felt(c.Accent).Ball(top + V(0, .08f, .05f), .10f).Lit(.4f);
        // Comes last because Steam changes the current bone to HairTip.
        Steam(f, top + V(.05f, .16f, -.05f));
    }

    public static void Thimble(Figure f, Dye c)
    {
        Vector3 middle = f.H(0, .86f, -.02f);
        // The ball is cut out of the front as a window for the face, since the thimble reaches
        // down over the whole head.
        f.M.At("Head").Metal(Dye.Brass).Skirt(middle, .82f, .65f, .42f, .13f)
            .Ball(f.H(0, -.24f, 1.18f), f.B.Head * V(.98f, .80f, 1.0f), .05f).Cut();
        f.M.Metal(0xE0942E).Ring(middle - V(0, .78f, 0), .65f, .055f);
        var dimples = f.M.Metal(0xC47A2A);
        // Two rows of ten. The whole-number division i / 10 gives the row, 0 or 1, while i / 10f
        // gives the turn; the second row is shifted by .05, half a step. Its radius is .042
        // smaller to follow the taper.
        for (var i = 0; i < 20; i++)
            dimples.Ball(Around.Waist(i / 10f + i / 10 * .05f, .515f - i / 10 * .042f, middle.Y + .22f + i / 10 * .24f), V(.038f, .038f, .038f),
                .004f);
    }

    /// <summary>Four pies on a round tray.</summary>
    public static void Pies(Figure f, Dye c)
    {
        var tray = f.H(0, 1.10f, -.02f);
        f.M.At("Head").Felt(c.Large).Ring(tray - V(0, .05f, 0), .26f, .075f);
        f.M.Wood(0xC4804A).Skirt(tray + V(0, .05f, 0), .045f, .94f, .99f, .03f);
        for (var i = 0; i < 4; i++)
        {
            // Three pies share a circle, a third of a turn apart. The fourth goes in the middle at
            // .56, where it rests on the domes of the others, which end at about .49.
            var at = tray + (i == 3 ? V(0, .56f, 0) : Around.Waist(i / 3f + .06f, .50f, .20f));
            f.M.Felt(0xC27E3E).Skirt(at - V(0, .03f, 0), .09f, .27f, .36f, .03f);
            f.M.Felt(0xF2BE6C).Ball(at + V(0, .05f, 0), V(.39f, .085f, .39f)).Ball(at + V(0, .09f, 0), V(.31f, .20f, .31f));
            f.M.Felt(c.Accent).Ball(at + V(0, .30f, 0), .085f);
        }
    }

    /// <summary>A straw hat that shines.</summary>
    public static void Sun(Figure f, Dye c)
    {
        // One tilt for disc, rays and band. The rays are laid out flat and turned by it, so that
        // they stay in the plane of the disc.
        var turn = Turned(-58, 0, 0);
        var hub = f.H(0, .42f, -.42f);
        f.M.At("Head").Yarn(c.Large).Skirt(hub, .035f, .84f, .84f, .03f, turn).Lit(.35f);
        var rays = f.M.Yarn(c.Accent);
        for (var i = 0; i < 12; i++)
        {
            Vector3 way = Vector3.Transform(Around.Waist(i / 12f, 1, 0), turn);
            // The rays begin at .80, inside the disc's radius of .84, so no gap shows. Their
            // lengths alternate between 1.22 and 1.10.
            rays.Cone(hub + way * .80f, hub + way * (1.22f - i % 2 * .12f), .14f, .035f, .01f);
        }
        rays.Lit(.3f);
        f.M.Felt(c.Answer).Ring(hub + Vector3.Transform(V(0, .05f, 0), turn), .60f, .05f, turn);
    }

    /// <summary>Hats on top of each other.</summary>
    public static Worn Hats(int count) => (f, c) =>
    {
        // The band takes the colour after the crown's in this list, so a hat and its band use
        // different entries.
        int[] felt = [c.Large, c.Accent, c.Answer];
        var at = f.H(0, .88f, -.06f);
        var wide = .44f;
        for (var i = 0; i < count; i++)
        {
            var lean = Turned(0, 0, i % 2 == 0 ? -5 : 7);
            // Only the lowest hat is fixed to the head; those above hang on HairTip and can sway.
            f.M.At(i == 0 ? "Head" : "HairTip").Felt(felt[i % 3]).Skirt(at, .035f, wide * 1.72f, wide * 1.66f, .03f, lean)
                .Skirt(at + V(0, .20f, 0), .20f, wide, wide * .88f, .06f, lean);
            f.M.Felt(felt[(i + 1) % 3]).Ring(at + V(0, .09f, 0), wide * .99f, .045f, lean);
            // A crown ends .40 above its brim, so a step of .43 sets the next brim right on top.
            // The step stays the same because only the widths shrink: .44, .352, .282.
            at += V(i % 2 == 0 ? .05f : -.05f, .43f, 0);
            wide *= .80f;
        }
    };

    /// <summary>The cloth that is tied over a jar.</summary>
    public static void JamCloth(Figure f, Dye c)
    {
        f.M.At("Head").Felt(Dye.Cream).Ball(f.H(0, .92f, -.04f), V(.50f, .26f, .47f)).Skirt(f.H(0, .58f, -.04f), .10f, .70f, .46f, .04f)
            .Ball(f.H(0, -.5f, .4f), f.B.Head * V(1.3f, .96f, 1.2f), .03f).Cut();
        f.M.Yarn(c.Accent).Ring(f.H(0, .78f, -.04f), .50f, .045f);
        var dots = f.M.Felt(c.Accent);
        // Uses the same centre and half axes as the cloth above, so the dots lie on it; change
        // them together. Their heights alternate between .45 and .75.
        for (var i = 0; i < 8; i++)
            dots.Ball(Around.Ball(f.H(0, .92f, -.04f), V(.50f, .26f, .47f), i / 8f, i % 2 * .3f + .45f), V(.06f, .04f, .06f), .002f);
    }

    public static void Lid(Figure f, Dye c)
    {
        f.M.At("Head").Metal(c.Large).Ball(f.H(0, .66f, -.03f), V(.54f, .34f, .52f)).Ball(f.H(0, -.5f, .3f), f.B.Head * V(1.4f, 1.0f, 1.3f), .03f)
            .Cut();
        f.M.Metal(Dye.Deep(c.Large)).Ring(f.H(0, .62f, -.03f), .545f, .05f);
        f.M.Wood(c.Accent).Ball(f.H(0, 1.68f, -.03f), V(.13f, .12f, .13f)).Cone(f.H(0, 1.4f, -.03f), f.H(0, 1.65f, -.03f), .05f, .06f);
        // A plume of steam on each side, mirrored by x. The blend of .05 lets neighbouring puffs
        // run into each other.
        foreach (var x in Figure.Sides)
            f.M.At("HairTip").Felt(0xF4F2FF).Ball(f.H(x * 1.30f, .12f, 0), .10f, .05f).Ball(f.H(x * 1.62f, .42f, -.02f), .14f, .05f)
                .Ball(f.H(x * 1.95f, .90f, -.04f), .19f, .05f).Ball(f.H(x * 1.72f, 1.25f, -.04f), .13f, .05f).Lit(.7f);
    }

    /// <summary>A bed cap down to the ground.</summary>
    public static void BedCap(Figure f, Dye c)
    {
        f.M.At("Head").Felt(c.Large).Ball(f.H(0, .34f, -.06f), f.B.Head * V(1.18f, 1.02f, 1.16f))
            .Ball(f.H(0, -.72f, .75f), f.B.Head * V(1.3f, 1.0f, 1.2f), .04f).Cut();
        f.M.Yarn(Dye.Cream).Ring(f.H(0, .32f, .02f), .51f, .085f, Turned(-18, 0, 0));
        // The tail's path starts in head measures but ends at a fixed point near the ground, so
        // its tip hangs equally low on figures of different height.
        Vector3[] way = [f.H(.05f, .85f, -.1f), f.H(-.25f, 1.72f, -.2f), f.H(-1.10f, 1.95f, -.25f), f.H(-1.85f, 1.0f, -.2f),
            f.H(-2.0f, -.35f, -.1f), V(-.88f, .24f, .0f)];
        Solid[] stripes = [f.M.Felt(c.Large), f.M.Felt(Dye.Cream)];
        const int parts = 10;
        // Ten pieces in two colours follow the path end to end. Each begins where the last one
        // stopped, and the radius falls from .34 to about .13.
        for (var i = 0; i < parts; i++)
            stripes[i % 2].Cone(Around.Path(way, i / (float)parts), Around.Path(way, (i + 1f) / parts), .34f - i * .022f, .33f - i * .022f,
                .004f);
        // Both solids need the same ties, or the stripes would come apart when the cap moves. The
        // start follows the head and the end follows HairTip.
        foreach (var stripe in stripes)
            stripe.On("Head", way[0], way[1]).On("HairTip", way[2], way[^1]);
        // With its middle .04 under the end of the path and a radius of .19, the bobble stops .01
        // above the ground.
        f.M.At("HairTip").Yarn(c.Accent).Ball(way[^1] - V(0, .04f, 0), .19f);
    }

    /// <summary>Tailor's chalk, worn as it lies in the hand: on its point.</summary>
    public static void Chalk(Figure f, Dye c)
    {
        var point = f.H(0, .92f, -.04f);
        f.M.At("Head").Felt(c.Accent).Skirt(point + V(0, .02f, 0), .09f, .36f, .30f, .04f);
        // A square turned by 49 degrees stands on a corner: half its diagonal is .99 and its
        // middle lies at .96, so the corner ends inside the holder. The second box cuts away what
        // lies above about .98 and leaves a triangle on its point.
        f.M.Felt(c.Large).Box(point + V(.03f, .96f, 0), V(.70f, .70f, .15f), .06f, .02f, Turned(0, 0, 49))
            .Box(point + V(.03f, 1.70f, 0), V(1.4f, .72f, .4f), .02f, .05f, Turned(0, 0, 4)).Cut().Lit(.25f);
        f.M.Felt(c.Accent).Cone(point + V(-.44f, .70f, .15f), point + V(.50f, .76f, .15f), .03f, .03f)
            .Cone(point + V(-.22f, .50f, .15f), point + V(.28f, .53f, .15f), .03f, .03f);
    }

    /// <summary>Leaves that stand up from the crown.</summary>
    public static Worn Leaves(int count, float length) => (f, c) =>
    {
        var leaves = f.M.At("HairTip").Felt(c.Accent);
        var veins = f.M.At("HairTip").Felt(Dye.Deep(c.Accent));
        for (var i = 0; i < count; i++)
        {
            // `side` runs from -1 to 1 across the leaves. A single leaf is handled apart because
            // count - 1 would be zero and the division would give no number. The outermost leaves
            // have .72 of the full length.
            float side = count == 1 ? 0 : i / (count - 1f) * 2 - 1, tall = length * (1 - Abs(side) * .28f);
            var lean = Turned(i % 2 * 14 - 10, 0, -side * 52);
            Vector3 foot = f.H(side * .18f, .92f, -.05f), way = Vector3.Transform(Vector3.UnitY, lean);
            leaves.Cone(foot, foot + way * tall * .4f, .05f, .05f, .03f)
                .Ball(foot + way * tall * .62f, V(tall * .24f, tall * .42f, .05f), .03f, lean);
            // The vein is moved towards the front by about the leaf's half thickness of .05, so
            // that it lies on the surface.
            veins.Cone(foot + way * tall * .35f + V(0, 0, .05f), foot + way * tall * .9f + V(0, 0, .04f), .022f, .012f, .002f);
        }
    };

    public static Worn Spire(float height) => (f, c) =>
    {
        var eaves = f.H(0, .62f, -.02f);
        f.M.At("Head").Felt(c.Large).Skirt(eaves + V(0, height / 2, 0), height / 2, .70f, .05f, .03f)
            .Ball(f.H(0, -.1f, .1f), f.B.Head * V(1.1f, 1.0f, 1.1f), .02f).Cut();
        // The cone narrows by .65 over its height, so by about .137 over .21 of it. The rings
        // shrink by that amount and fit a spire of any height.
        for (var i = 0; i < 4; i++)
            f.M.Felt(i % 2 == 0 ? Dye.Deep(c.Large) : c.Large).Ring(eaves + V(0, .05f + i * height * .21f, 0), .70f - i * .137f, .055f);
        f.M.Metal(Dye.Brass).Cone(eaves + V(0, height - .02f, 0), eaves + V(0, height + .22f, 0), .028f, .022f)
            .Ball(eaves + V(0, height + .26f, 0), .075f);
    };

    /// <summary>A scarf that keeps hair out of the soup.</summary>
    public static void Kerchief(Figure f, Dye c)
    {
        f.M.At("Head").Felt(c.Accent).Ball(f.H(0, .40f, -.06f), f.B.Head * V(1.17f, .82f, 1.16f))
            .Ball(f.H(0, -.66f, .45f), f.B.Head * V(1.4f, .98f, 1.3f), .03f).Cut();
        // The two ends of the knot lie behind the head and hang on HairTip, while the cloth itself
        // stays with the head.
        f.M.At("HairTip").Felt(c.Accent).Cone(f.H(.1f, .3f, -1.1f), f.H(.5f, .55f, -1.65f), .07f, .11f)
            .Cone(f.H(-.1f, .3f, -1.1f), f.H(-.5f, .35f, -1.7f), .07f, .11f);
    }

    /// <summary>
    /// Rises .52 from the given point in a slight wave and widens from .05 to .10. It leaves
    /// HairTip as the current bone, so a caller should name a bone again before adding more.
    /// </summary>
    public static void Steam(Figure f, Vector3 from) =>
        f.M.At("HairTip").Felt(0xF4F0FF).Strand(.05f, .10f, from, from + V(.14f, .16f, 0), from + V(-.02f, .34f, 0), from + V(.12f, .52f, 0))
            .Lit(.7f);

    public static void PeakedCap(Figure f, Dye c)
    {
        f.M.At("Head").Felt(c.Answer).Skirt(f.H(0, .88f, -.06f), .17f, .46f, .60f, .06f);
        f.M.Felt(c.Accent).Ring(f.H(0, .64f, -.04f), .46f, .06f);
        // The peak is a flat ball in front of the brow, tipped by 16 degrees.
        f.M.Felt(Dye.Ink).Ball(f.H(0, .50f, .95f), V(.32f, .035f, .20f), .01f, Turned(16, 0, 0));
        f.M.Metal(Dye.Brass).Star(f.H(0, .94f, 1.22f), .10f);
    }

    public static void HoneyPot(Figure f, Dye c)
    {
        Vector3 middle = f.H(0, .30f, -.06f), half = V(.70f, .66f, .66f);
        // The first cut opens the front for the face. The second takes off what lies lower than
        // .56 under the middle; the pot reaches to .66, so this gives it a flat foot.
        f.M.At("Head").Felt(c.Large).Ball(middle, half).Skirt(middle + V(0, .62f, 0), .13f, .42f, .46f, .04f, blend: .08f)
            .Ball(f.H(0, -.16f, 1.2f), f.B.Head * V(.98f, .90f, 1.0f), .04f).Cut().Box(middle - V(0, 1.06f, 0), V(1, .5f, 1), .02f, .05f).Cut();
        var honey = f.M.Felt(0xFFB52E).Ball(middle + V(0, .76f, 0), V(.46f, .12f, .46f));
        // Seven streams start on the rim and run straight down, because both ends use the same
        // turn. The remainder i * 3 % 4 gives 0, 3, 2, 1, 0, 3, 2, so they stop at .62, .23, .36,
        // .49 and so on.
        for (var i = 0; i < 7; i++)
            honey.Cone(middle + Around.Waist(i / 7f + .03f, .44f, .74f), Around.Ball(middle, half * 1.05f, i / 7f + .03f,
                .62f - i * 3 % 4 * .13f),
                .10f, .085f, .05f);
        honey.Lit(.5f);
    }

    /// <summary>A lighthouse, from the second floor upwards.</summary>
    public static void Beacon(Figure f, Dye c)
    {
        var foot = f.H(0, .80f, -.04f);
        // Each storey is .27 high but only .25 above the last, so they overlap by .02. A storey's
        // foot is .005 narrower than the top of the one below, which keeps the wall nearly smooth.
        for (var i = 0; i < 3; i++)
            f.M.At("Head").Felt(i % 2 == 0 ? c.Large : Dye.Cream)
                .Skirt(foot + V(0, .13f + i * .25f, 0), .135f, .50f - i * .055f, .45f - i * .055f, .02f);
        f.M.Wood(c.Accent).Skirt(foot + V(0, .80f, 0), .04f, .54f, .54f, .02f);
        f.M.Felt(0xFFE68A).Skirt(foot + V(0, 1.02f, 0), .20f, .29f, .29f, .04f).Lit(1.3f);
        // Three posts, left, right and in front. They run from the gallery at .84 to the roof,
        // which begins at 1.20.
        f.M.Wood(c.Accent).Cone(foot + V(.30f, .84f, 0), foot + V(.30f, 1.2f, 0), .03f, .03f)
            .Cone(foot + V(-.30f, .84f, 0), foot + V(-.30f, 1.2f, 0), .03f, .03f)
            .Cone(foot + V(0, .84f, .30f), foot + V(0, 1.2f, .30f), .03f, .03f);
        f.M.Felt(c.Large).Skirt(foot + V(0, 1.33f, 0), .13f, .44f, .08f, .04f);
        f.M.Metal(Dye.Brass).Ball(foot + V(0, 1.52f, 0), .09f);
    }

    public static void TinHat(Figure f, Dye c)
    {
        var at = f.H(0, .66f, -.04f);
        f.M.At("Head").Metal(c.Large).Skirt(at, .04f, .66f, .62f, .03f).Ball(at + V(0, .08f, 0), V(.48f, .40f, .46f));
        f.M.Metal(c.Accent).Ring(at + V(0, .09f, 0), .49f, .045f);
        // The crown ends at .08 + .40 = .48. The key's stem starts at .50 - .08 = .42, inside the
        // metal, and turns with HairTip while the hat stays on the head.
        var key = at + V(0, .50f, 0);
        f.M.At("HairTip").Metal(Dye.Brass).Cone(key - V(0, .08f, 0), key + V(0, .26f, 0), .05f, .05f)
            .Ring(key + V(-.24f, .44f, 0), .20f, .07f, Turned(90, 0, 0)).Ring(key + V(.24f, .44f, 0), .20f, .07f, Turned(90, 0, 0));
    }
}
