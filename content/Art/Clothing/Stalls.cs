/*
 * Builds loads, hats, collars and hand goods, mostly from plants, out of soft solids. Methods that
 * take a Figure hang their parts on a bone chosen with At, and those that take a Model draw around
 * a handle near the origin. Rings of parts are laid out by turns, where 0 is the front, .5 the
 * back and 1 the front again; negative Z is behind the figure. Many pieces keep one solid for each
 * colour and add shapes to it in a loop. Some also set the figure's BellPlace, so that the bell
 * comes out in front of what they have just built.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Loads that the women of the Terraces carry on their backs, and goods for their hands.</summary>
internal static class Stalls
{
    /// <summary>
    /// Wood is a colour here, while m.Wood chooses the material, so m.Wood(Wood) is no slip. Cream
    /// is this class's own value, apart from Dye.Cream.
    /// </summary>
    const int Wood = 0x9A6A44, Straw = 0xE0B468, Cream = 0xFFF4DC, Leaf = 0x5A9E4E;

    public static void FruitBasket(Figure f, Dye c)
    {
        var at = V(0, f.Neck - .18f, -.62f);
        // Skirt takes its middle, half the height, and then the lower and the upper radius. The
        // basket thus ends .24 above at and is .46 wide there, which is why the rim ring at .22
        // has a radius of .47.
        f.M.At("Cape").Yarn(Straw).Skirt(at, .24f, .34f, .46f, .04f).Ring(at + V(0, .22f, 0), .47f, .05f);
        foreach (var x in Figure.Sides)
            f.M.Yarn(Dye.Deep(Straw)).Strand(.035f, .035f, at + V(x * .42f, .22f, 0), at + V(x * .62f, .40f, 0), at + V(x * .50f, .14f, .05f));
        var fruit = f.M.Felt(c.Accent);
        // Five fruits lie near .32 and reach down to about .15, below the rim, so no gap shows
        // under them. The one at .54 ends at .71, and the leaf at .72 rests on it.
        foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-.20f, .32f, .10f), (.18f, .32f, .08f), (0, .34f, -.18f), (0, .54f, .02f),
            (-.28f, .30f, -.16f), (.28f, .30f, -.14f)])
            fruit.Ball(at + V(x, y, z), V(.18f, .17f, .18f), .01f);
        f.M.Felt(Leaf).Ball(at + V(.08f, .72f, .02f), V(.12f, .04f, .07f), .01f);
    }

    public static void OneFruit(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.34f, 0), V(0, .36f, 0), .04f, .03f);
        m.Felt(c.Accent).Ball(V(0, .60f, 0), V(.27f, .28f, .26f)).Ball(V(0, .86f, 0), V(.12f, .10f, .12f), .06f);
        m.Felt(Leaf).Ball(V(.14f, .98f, 0), V(.15f, .05f, .08f), .01f, Turned(0, 0, 24));
    }

    /// <summary>A brown hood, and the little crown that every medlar has.</summary>
    public static void MedlarHood(Figure f, Dye c)
    {
        // The second ball lies further forward and is cut out, which opens the hood for the face.
        // The Cut has to follow that ball directly.
        f.M.At("Head").Felt(c.Large).Ball(f.H(0, .12f, -.06f), f.B.Head * V(1.14f, 1.10f, 1.12f))
            .Ball(f.H(0, -.16f, 1.0f), f.B.Head * V(.90f, .82f, .9f), .04f).Cut();
        var crown = f.M.Felt(c.Answer);
        // With height 0, Around.Waist serves as a plain sideways offset. Both ends of a point use
        // the same turn and only the radius grows, from .16 to .62, so the points lean straight
        // outwards.
        for (var i = 0; i < 5; i++)
            crown.Cone(f.H(0, 1.12f, -.06f) + Around.Waist(i / 5f, .16f, 0), f.H(0, 1.95f, -.06f) + Around.Waist(i / 5f, .62f, 0), .17f, .05f, .03f);
    }

    public static void ThornyMuff(Figure f, Dye c)
    {
        var at = V(0, f.Waist + f.B.Torso * .52f, f.B.Belly + .24f);
        f.M.At("Spine").Felt(c.Answer).Ball(at, V(.42f, .25f, .25f));
        var thorns = f.M.Felt(Dye.Deep(c.Accent));
        for (var i = 0; i < 12; i++)
        {
            // On a ball of radius 1 around the origin this gives a bare direction, which the next
            // line stretches twice. The inner stretch (.38, .22, .22) stays within the muff's
            // (.42, .25, .25), so the roots are buried. The turns run from -.45 to .375 and leave
            // a gap towards the body.
            var way = Around.Ball(V(0, 0, 0), V(1, 1, 1), i / 12f * .9f - .45f, i % 3 * .55f - .55f);
            thorns.Cone(at + way * V(.38f, .22f, .22f), at + way * V(.58f, .40f, .42f), .05f, .006f, .01f);
        }
        // The muff takes up the room before the belly, so the bell goes up to just below the neck.
        f.BellPlace = V(0, f.Neck - .06f, f.B.Chest + .06f);
    }

    public static void SmallHat(Figure f, Dye c)
    {
        f.M.At("Head").Felt(c.Accent).Skirt(f.H(.18f, 1.04f, 0), .15f, .27f, .22f, .05f).Skirt(f.H(.18f, .90f, 0), .03f, .42f, .40f, .02f);
        f.M.Felt(c.Large).Ball(f.H(.50f, 1.02f, .44f), .075f).Ball(f.H(.34f, 1.02f, .54f), .065f);
    }

    public static void ThornTwig(Model m, Dye c)
    {
        m.Wood(0x5A4A4A).Strand(.05f, .03f, V(0, -.34f, 0), V(.06f, .20f, 0), V(-.04f, .62f, 0), V(.06f, 1.02f, 0));
        var thorns = m.Wood(0x5A4A4A);
        // Here the height comes first in the pair, unlike in the other tables, and x is only the
        // side, 1 or -1. The thorns therefore stand left and right by turns.
        foreach (var (y, x) in (ReadOnlySpan<(float, float)>)[(.10f, 1), (.34f, -1), (.58f, 1), (.80f, -1)])
            thorns.Cone(V(0, y, 0), V(x * .24f, y + .10f, 0), .035f, .005f);
        m.Felt(c.Large).Ball(V(.14f, .46f, .04f), .10f).Ball(V(-.12f, .70f, .04f), .09f).Ball(V(.12f, .90f, 0), .09f);
    }

    /// <summary>Wool that was combed out of the Hush, and is quite nice now.</summary>
    public static void WoolSack(Figure f, Dye c)
    {
        var at = V(0, f.Neck - .08f, -.60f);
        f.M.At("Cape").Felt(c.Answer).Ball(at - V(0, .12f, 0), V(.46f, .42f, .36f));
        var wool = f.M.Yarn(c.Accent);
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.22f, .34f, .22f), (.20f, .36f, .24f), (0, .52f, .22f), (.02f, .34f, .26f)])
            wool.Ball(at + V(x, y, 0), r, .04f);
    }

    public static void TeaselComb(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.36f, 0), V(0, .62f, 0), .04f, .035f).Box(V(0, .66f, 0), V(.40f, .05f, .05f), .02f);
        var heads = m.Felt(c.Large);
        var spikes = m.Yarn(c.Accent);
        // The heads stand from -.36 to .36, within the bar's half width of .40. Each begins at
        // .70, just under the bar's upper edge at .71, and its spike starts at 1.02 inside the
        // head, which ends at 1.06.
        for (var i = -2; i <= 2; i++)
        {
            heads.Ball(V(i * .18f, .88f, 0), V(.095f, .18f, .095f), .01f);
            spikes.Cone(V(i * .18f, 1.02f, 0), V(i * .18f, 1.20f, 0), .03f, .006f);
        }
    }

    /// <summary>Feathers of every jay that ever came to her stall.</summary>
    public static void FeatherCape(Figure f, Dye c)
    {
        // One solid for each row, picked by the row's number; a fourth row would need a fourth
        // entry.
        Solid[] rows = [f.M.At("Cape").Felt(c.Large), f.M.At("Cape").Felt(Dye.Deep(c.Large)), f.M.At("Cape").Felt(c.Accent)];
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 7 - row % 2; i++)
            {
                // Centres the row on .5, the middle of the back. Rows 0 and 2 have seven feathers,
                // from .275 to .725; row 1 has six, from .3125 to .6875, and so covers the gaps.
                var turn = .5f + (i - (6 - row % 2) / 2f) * .075f;
                // Each row hangs .26 lower and .06 further out than the one above. A feather is
                // .48 long, so it laps over the next row by .22.
                var top = Around.Waist(turn, .36f + row * .06f, f.Neck + .04f - row * .26f);
                rows[row].Ball(top - V(0, .16f, 0), V(.13f, .24f, .09f), .01f, Turned(0, turn * 360, 0));
            }
        }
    }

    public static void Sieve(Model m, Dye c)
    {
        m.Wood(Wood).Ring(V(0, .62f, 0), .40f, .07f, Turned(90, 0, 0)).Cone(V(0, -.34f, 0), V(0, .24f, 0), .045f, .045f);
        var net = m.Yarn(Cream);
        for (var i = -2; i <= 2; i++)
        {
            // Half the length of a thread across a circle, by Pythagoras: .0225 is .15 squared,
            // the spacing, and .145 the square of a radius of about .38. For i = 2 it gives about
            // .23. The ends stay in the wooden ring at .40. At i = 3 the root would be of a
            // negative number, which gives NaN.
            var half = Sqrt(.145f - i * i * .0225f);
            net.Cone(V(i * .15f, .62f - half, 0), V(i * .15f, .62f + half, 0), .014f, .014f)
                .Cone(V(-half, .62f + i * .15f, 0), V(half, .62f + i * .15f, 0), .014f, .014f);
        }
        m.Metal(Dye.Brass).Star(V(.10f, .70f, .04f), .11f);
    }

    /// <summary>Eight points, as anise has them.</summary>
    public static void StarCollar(Figure f, Dye c)
    {
        var y = f.Neck - .03f;
        var star = f.M.At("Spine").Felt(c.Accent).Skirt(V(0, y, 0), .035f, .34f, .30f, .02f);
        // The half step puts the front between two points, at a sixteenth of a turn to either
        // side. The tips lie .08 lower than the roots, and the seeds further down use the same
        // turns so as to lie on the points.
        for (var i = 0; i < 8; i++)
            star.Cone(Around.Waist((i + .5f) / 8, .28f, y), Around.Waist((i + .5f) / 8, .72f, y - .08f), .13f, .03f, .04f);
        var seeds = f.M.Felt(Dye.Deep(c.Accent));
        for (var i = 0; i < 8; i++)
            seeds.Ball(Around.Waist((i + .5f) / 8, .48f, y + .05f), V(.05f, .03f, .05f), .005f);
    }

    public static void Mortar(Figure f, Dye c)
    {
        var at = V(-f.B.Belly - .22f, f.Waist + f.B.Torso * .48f, .06f);
        // The inner skirt reaches from .06 to .26 above at, while the bowl ends at .20. Cutting it
        // out thus opens the top and leaves a floor, and the filling at .16 lies in the hollow.
        f.M.At("Spine").Felt(Dye.Tin).Skirt(at, .20f, .17f, .27f, .05f).Skirt(at + V(0, .16f, 0), .10f, .16f, .20f, .02f).Cut();
        f.M.Felt(c.Accent).Ball(at + V(0, .16f, 0), V(.18f, .06f, .18f)).Lit(.4f);
    }

    public static void Pestle(Model m, Dye c) =>
        m.Felt(0xB8C0D0).Cone(V(0, -.36f, 0), V(0, .58f, 0), .055f, .075f).Ball(V(0, .70f, 0), V(.16f, .20f, .16f)).Ball(V(0, -.38f, 0), .08f);

    /// <summary>A ladder that goes on growing.</summary>
    public static void VineLadder(Figure f, Dye c)
    {
        Vector3 foot = V(0, f.Waist - .06f, -.46f), top = V(0, f.Height + .74f, -.30f);
        var vine = f.M.At("Cape").Yarn(c.Answer);
        foreach (var x in Figure.Sides)
            vine.Strand(.06f, .035f, foot + V(x * .26f, 0, 0), Maths.Lerp(foot, top, .5f) + V(x * .30f, 0, -.10f), top + V(x * .24f, 0, 0),
                top + V(x * .16f, .22f, .36f));
        for (var i = 0; i < 5; i++)
        {
            // Rungs come at .12, .32, .52, .72 and .92 of the way from foot to top. The rails bow
            // backwards by .10 in the middle, so the rungs are moved back by .06 to stay near
            // them.
            var step = Maths.Lerp(foot, top, .12f + i * .20f) - V(0, 0, .06f);
            vine.Cone(step - V(.28f, 0, 0), step + V(.28f, 0, 0), .042f, .042f);
        }
        var berries = f.M.Felt(c.Accent);
        foreach (var (x, share) in (ReadOnlySpan<(float, float)>)[(-.34f, .30f), (.36f, .46f), (-.34f, .66f), (.32f, .86f)])
            berries.Ball(Maths.Lerp(foot, top, share) + V(x, 0, 0), .085f).Ball(Maths.Lerp(foot, top, share) + V(x * 1.1f, -.14f, .03f), .075f);
    }

    public static void BerryBunch(Model m, Dye c)
    {
        m.Yarn(c.Answer).Strand(.04f, .025f, V(0, -.34f, 0), V(.05f, .20f, 0), V(0, .66f, 0), V(.10f, 1.0f, 0));
        var berries = m.Felt(c.Accent);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(.16f, .34f), (-.14f, .50f), (.16f, .64f), (-.12f, .80f), (.06f, .94f), (.22f, .86f)])
            berries.Ball(V(x, y, .03f), .11f, .01f);
    }

    /// <summary>An umbrella that the rain is meant to fill.</summary>
    public static void Umbel(Figure f, Dye c)
    {
        Vector3 foot = V(0, f.Waist + .04f, -.40f), hub = V(0, f.Height + .12f, -.32f);
        var stalks = f.M.At("Cape").Yarn(c.Answer).Cone(foot, hub, .06f, .05f);
        var flowers = f.M.Felt(c.Large);
        for (var i = 0; i < 9; i++)
        {
            // The first eight stalks form a circle an eighth of a turn apart. The ninth has radius
            // 0, so its turn does not matter, and it stands .04 lower in the middle.
            var (turn, wide) = (i / 8f, i == 8 ? 0 : .66f);
            var end = hub + Around.Waist(turn, wide, i == 8 ? .52f : .56f);
            stalks.Strand(.028f, .02f, hub, Maths.Lerp(hub, end, .5f) - V(0, .05f, 0), end);
            flowers.Ball(end, V(.21f, .09f, .21f), .02f).Ball(end + V(.10f, .05f, .06f), .085f, .02f).Ball(end + V(-.09f, .05f, -.05f), .08f, .02f);
        }
    }

    public static void SeedHead(Model m, Dye c)
    {
        m.Yarn(c.Answer).Cone(V(0, -.34f, 0), V(0, .56f, 0), .035f, .03f);
        var (rays, seeds) = (m.Yarn(c.Answer), m.Felt(c.Accent));
        // All rays start from one point at .54, inside the stalk's end, and the outer ones end
        // lower: .88, .93 and .98 towards the middle.
        for (var i = -2; i <= 2; i++)
        {
            var end = V(i * .17f, .98f - Abs(i) * .05f, 0);
            rays.Cone(V(0, .54f, 0), end, .02f, .015f);
            seeds.Ball(end, V(.08f, .11f, .07f), .01f);
        }
    }

    /// <summary>Rolls in every width, on a rack.</summary>
    public static void BandageRack(Figure f, Dye c)
    {
        var at = V(0, f.Waist + .04f, -.48f);
        foreach (var x in Figure.Sides)
            f.M.At("Cape").Wood(Wood).Cone(at + V(x * .46f, -.12f, 0), at + V(x * .46f, 1.78f, 0), .05f, .045f);
        for (var i = 0; i < 4; i++)
        {
            // The rolls get thinner and shorter upwards, from a radius of .22 to .16. Turned by 90
            // degrees, a roll's half height lies along X: .36 at the bottom, .21 at the top, both
            // within the posts at .46. The rods reach exactly to the posts.
            var (y, r) = (.14f + i * .50f, .22f - i * .02f);
            f.M.Felt(i == 1 ? c.Accent : Cream).Skirt(at + V(0, y, 0), .36f - i * .05f, r, r, .03f, Turned(0, 0, 90));
            f.M.Wood(Wood).Cone(at + V(-.46f, y, 0), at + V(.46f, y, 0), .04f, .04f);
        }
        f.M.Felt(Cream).Strand(.07f, .07f, at + V(.12f, .14f, .18f), at + V(.16f, -.10f, .22f), at + V(.10f, -.30f, .14f));
    }

    public static void BandageRoll(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.34f, 0), V(0, .30f, 0), .04f, .04f);
        m.Felt(Cream).Skirt(V(0, .58f, 0), .16f, .26f, .26f, .03f, Turned(90, 0, 0))
            .Strand(.09f, .08f, V(.24f, .56f, 0), V(.40f, .30f, 0), V(.34f, .02f, 0));
        m.Felt(c.Accent).Ring(V(0, .58f, .17f), .12f, .03f, Turned(90, 0, 0)).Ball(V(0, .58f, .17f), V(.05f, .05f, .02f));
    }

    /// <summary>Both arms are needed for it, and all her patience.</summary>
    public static void TallPot(Figure f, Dye c)
    {
        var at = V(0, f.Waist + f.B.Torso * .16f, f.B.Belly + .26f);
        f.M.At("Spine").Felt(c.Answer).Skirt(at, .42f, .21f, .28f, .08f).Ring(at + V(0, .42f, 0), .27f, .05f);
        f.M.Felt(c.Large).Ring(at + V(0, .10f, 0), .27f, .035f);
        var herb = f.M.Felt(Leaf);
        // The factors .5, 1.6 and 3.2 bend each herb outwards: x = .12 goes from .06 over .19 to
        // .38. The third has x = 0, so it stays in the middle and only moves back.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.12f, .04f), (.12f, .06f), (0, -.08f)])
            herb.Strand(.08f, .03f, at + V(x * .5f, .40f, z), at + V(x * 1.6f, .52f, z), at + V(x * 3.2f, .50f, z * 2));
        // At this height the pot is about .23 thick, so .27 puts the bell just before its wall.
        f.BellPlace = at + V(0, -.16f, .27f);
    }

    public static void PotLid(Model m, Dye c) =>
        m.Felt(c.Answer).Skirt(V(0, .52f, 0), .05f, .40f, .40f, .04f, Turned(90, 0, 0)).Ball(V(0, .52f, .10f), .10f)
            .Cone(V(0, -.34f, 0), V(0, .16f, 0), .05f, .05f);

    /// <summary>A quiver full of runners.</summary>
    public static void IvyQuiver(Figure f, Dye c)
    {
        Vector3 low = V(.30f, f.Waist + .04f, -.36f), high = V(-.34f, f.Neck + .40f, -.44f);
        f.M.At("Cape").Wood(Wood).Cone(low, high, .15f, .18f);
        var leaves = f.M.Felt(c.Large);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.08f, .22f), (.12f, .30f), (-.26f, .34f), (-.02f, .50f)])
            leaves.Ball(high + V(x, y, 0), V(.15f, .12f, .05f), .01f).Cone(high, high + V(x, y, 0), .02f, .02f);
    }

    /// <summary>A bow taller than she is; it grew that way.</summary>
    public static void VineBow(Model m, Dye c)
    {
        m.Yarn(c.Answer).Strand(.07f, .04f, V(-.10f, -.56f, 0), V(.26f, -.26f, 0), V(.34f, .34f, 0), V(.26f, 1.00f, 0), V(-.10f, 1.46f, 0));
        // The string ends .01 and .02 inside the bow's two tips, so it must move along with the
        // first and last points of the strand above.
        m.Yarn(Cream).Cone(V(-.09f, -.54f, 0), V(-.09f, 1.44f, 0), .014f, .014f);
        var leaves = m.Felt(c.Large);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(.36f, -.24f), (.46f, .36f), (.36f, .82f), (.08f, 1.22f)])
            leaves.Ball(V(x, y, .02f), V(.13f, .09f, .04f), .01f);
    }

    /// <summary>A hoop over her head, and everything that hangs from it.</summary>
    public static void BlossomHoop(Figure f, Dye c)
    {
        var y = f.Height + .30f;
        f.M.At("Cape").Wood(Wood).Cone(V(0, f.Waist, -.40f), V(0, y, -.44f), .05f, .04f);
        f.M.Yarn(Wood).Ring(V(0, y, 0), .66f, .05f);
        var (blossoms, pale) = (f.M.Felt(c.Large), f.M.Felt(Dye.Pale(c.Large, .4f)));
        for (var i = 0; i < 10; i++)
        {
            // The face is free.
            var turn = (i + .5f) / 10;
            // Turns run from .05 to .95. Only these two lie .45 from the back and get short
            // strings of two; the other eight, from .15 to .85, get four. The limit .38 falls
            // between .35 and .45.
            var length = Abs(turn - .5f) < .38f ? 4 : 2;
            for (var k = 0; k < length; k++)
                (k % 2 == 0 ? blossoms : pale).Ball(Around.Waist(turn, .66f, y - .12f - k * .15f), .115f - k * .015f, .02f);
        }
    }

    public static void PaperLantern(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.34f, 0), V(0, .96f, 0), .035f, .03f).Cone(V(0, .94f, 0), V(.32f, .94f, 0), .03f, .025f);
        m.Felt(Cream).Ball(V(.32f, .58f, 0), V(.23f, .27f, .23f)).Lit(.7f);
        m.Felt(c.Large).Ring(V(.32f, .82f, 0), .10f, .035f).Ring(V(.32f, .34f, 0), .10f, .035f);
    }

    /// <summary>A flower as large as the rest of her.</summary>
    public static void GreatPeony(Figure f, Dye c)
    {
        var hub = V(0, f.Neck + .22f, -.46f);
        Solid[] petals = [f.M.At("Cape").Felt(c.Large), f.M.At("Cape").Felt(Dye.Pale(c.Large, .35f))];
        // ring serves as the index into petals, as the step of .06 towards the front and as the
        // half step that sets the inner petals off, so it has to be 0 or 1 while there are two
        // solids.
        foreach (var (ring, count, far, size) in (ReadOnlySpan<(int, int, float, float)>)[(0, 8, .70f, .34f), (1, 6, .44f, .30f)])
        {
            for (var i = 0; i < count; i++)
                petals[ring].Ball(Around.Wheel(hub + V(0, 0, ring * .06f), (i + ring * .5f) / count, far), V(size, size, .12f), .02f);
        }
        // The heart lies .10 behind the hub and reaches .22 back, past the outer petals' .12, so
        // it shows from behind.
        f.M.Felt(0xFFD25A).Ball(hub + V(0, 0, -.10f), V(.30f, .30f, .12f));
    }

    public static void PetalBlade(Model m, Dye c) =>
        m.Felt(c.Large).Ball(V(0, .56f, 0), V(.22f, .46f, .06f)).Cone(V(0, .92f, 0), V(.04f, 1.16f, 0), .12f, .02f, .06f)
            .Cone(V(0, -.34f, 0), V(0, .18f, 0), .05f, .07f, .05f);

    public static void AsterFence(Figure f, Dye c)
    {
        var (sticks, heads, eyes) = (f.M.At("Hips").Wood(Wood), f.M.At("Hips").Felt(c.Large), f.M.At("Hips").Felt(0xFFD25A));
        for (var i = 0; i < 9; i++)
        {
            var turn = (i + .5f) / 9;
            // The tops lean out from .56 to .62 and go up and down by .10. With nine sticks the
            // first and the last are both low, so the two beside the front match.
            Vector3 foot = Around.Waist(turn, .56f, f.Waist - .22f), top = Around.Waist(turn, .62f, f.Waist + .40f + i % 2 * .10f);
            sticks.Cone(foot, top, .035f, .03f);
            heads.Ball(top, V(.14f, .12f, .14f), .01f);
            eyes.Ball(top + V(0, .09f, 0), V(.06f, .05f, .06f), .005f);
        }
        sticks.Ring(V(0, f.Waist + .02f, 0), .58f, .03f);
    }

    public static void StickAster(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.36f, 0), V(0, .66f, 0), .035f, .03f);
        var petals = m.Felt(c.Large);
        for (var i = 0; i < 9; i++)
            petals.Ball(Around.Wheel(V(0, .82f, 0), i / 9f, .20f), V(.085f, .085f, .04f), .01f);
        m.Felt(0xFFD25A).Ball(V(0, .82f, .03f), V(.11f, .11f, .05f));
    }

    /// <summary>A ball of burrs with eyes.</summary>
    public static void BurBall(Figure f, Dye c)
    {
        Vector3 middle = f.H(0, -.24f, 0), half = V(.56f, .54f, .52f);
        var ball = f.M.At("Head").Felt(c.Large).Ball(middle, half);
        f.M.Face(ball, middle + V(0, -.02f, 0), 1.9f, 1.4f);
        var hooks = f.M.Yarn(c.Answer);
        for (var row = 0; row < 6; row++)
        {
            // Rows go from -.80 to .90. The two at the ends have half as many hooks, since the
            // ball is narrower there.
            var (up, count) = (-.80f + row * .34f, row is 0 or 5 ? 5 : 10);
            for (var i = 0; i < count; i++)
            {
                var turn = (i + row % 2 * .5f) / count;
                // Leaves out the hooks that would grow through the face. Rows 1 to 3, at -.46,
                // -.12 and .22, lose 2, 3 and 2 of their ten; row 4 lies at .56, just over the
                // limit, and stays whole.
                if (up is > -.5f and < .55f && turn is < .14f or > .86f)
                    continue;
                var root = Around.Ball(middle, half, turn, up);
                var way = Maths.Normal(root - middle);
                hooks.Strand(.03f, .015f, root, root + way * .16f, root + way * .20f + V(.05f, -.05f, 0));
            }
        }
        // The ball hangs on Head, so the bell set next is given that bone as well as a place.
        f.Legs(c.Answer, c.Accent, 1.1f);
        (f.BellPlace, f.BellBone) = (middle + V(0, -.40f, .46f), "Head");
    }

    public static void BurStick(Model m, Dye c)
    {
        m.Yarn(c.Answer).Cone(V(0, -.34f, 0), V(0, .50f, 0), .035f, .03f);
        m.Felt(c.Large).Ball(V(0, .72f, 0), .21f);
        var hooks = m.Yarn(c.Answer);
        for (var i = 0; i < 14; i++)
        {
            // The height climbs evenly from -1 at i = 0 to 1 at i = 13; 6.5 is half of 13, so a
            // change to the count needs a change here. Each hook goes .381 of a turn on, which
            // keeps neighbours from standing above each other. Roots at .19 lie inside the burr's
            // .21.
            var way = Around.Ball(V(0, 0, 0), V(1, 1, 1), i * .381f, i / 6.5f - 1);
            hooks.Cone(V(0, .72f, 0) + way * .19f, V(0, .72f, 0) + way * .34f, .025f, .005f);
        }
    }

    /// <summary>Leaves up to the eyes. She says that she is not there.</summary>
    public static void LeafHeap(Figure f, Dye c)
    {
        Solid[] greens = [f.M.At("Spine").Felt(c.Large), f.M.At("Spine").Felt(Dye.Deep(c.Large, .8f))];
        for (var row = 0; row < 4; row++)
        {
            for (var i = 0; i < 8; i++)
            {
                // Odd rows are set off by half a leaf, so that leaves cover the gaps of the row
                // below. Rows are .19 apart and a leaf is .34 high, which makes them overlap.
                var turn = (i + row % 2 * .5f) / 8;
                greens[row % 2].Ball(Around.Waist(turn, .58f - row * .035f, f.Waist - .12f + row * .19f), V(.24f, .17f, .10f), .01f,
                    Turned(0, turn * 360, 0) * Turned(-20, 0, 0));
            }
        }
        f.M.Felt(c.Accent).Ball(Around.Waist(.08f, .60f, f.Waist + .30f), .07f).Ball(Around.Waist(.93f, .62f, f.Waist + .08f), .06f);
        // The lowest leaves reach .58 + .10 = .68 forward, so the bell at .70 hangs just clear of
        // them.
        f.BellPlace = V(.10f, f.Waist + .10f, .70f);
    }

    public static void WideHat(Figure f, Dye c)
    {
        f.M.At("Head").Yarn(c.Answer).Skirt(f.H(0, .62f, 0), .10f, .92f, .40f, .04f).Skirt(f.H(0, .98f, 0), .14f, .38f, .14f, .05f);
        f.M.Felt(c.Accent).Ring(f.H(0, .84f, 0), .40f, .045f);
    }

    public static void LeafKnife(Model m, Dye c) =>
        m.Felt(c.Large).Ball(V(0, .48f, 0), V(.15f, .40f, .04f)).Cone(V(0, .80f, 0), V(.02f, 1.04f, 0), .07f, .01f, .05f)
            .Cone(V(0, -.34f, 0), V(0, .16f, 0), .05f, .05f, .03f);

    /// <summary>A long reed with a peephole.</summary>
    public static void ReedTube(Model m, Dye c)
    {
        m.Wood(Straw).Cone(V(0, -.52f, 0), V(0, 1.24f, 0), .085f, .11f);
        foreach (var y in (ReadOnlySpan<float>)[-.30f, .12f, .56f, 1.0f])
            m.Wood(Dye.Deep(Straw)).Ring(V(0, y, 0), .10f, .022f);
        m.Metal(Dye.Brass).Ring(V(0, 1.24f, 0), .115f, .035f);
        m.Felt(0xA9D8F5).Ball(V(0, 1.25f, 0), V(.09f, .03f, .09f)).Lit(.7f);
    }

    /// <summary>A lark's crest, and spare tubes.</summary>
    public static void LarkCap(Figure f, Dye c)
    {
        // The crest is added after the Cut, so only the cap is opened for the face.
        f.M.At("Head").Felt(c.Large).Ball(f.H(0, .30f, -.06f), f.B.Head * V(1.10f, .86f, 1.10f))
            .Ball(f.H(0, -.22f, 1.0f), f.B.Head * V(.92f, .74f, .9f), .04f).Cut()
            .Cone(f.H(0, .96f, -.10f), f.H(0, 1.56f, -.74f), .17f, .03f, .08f);
        f.M.Felt(Dye.Ink).Ball(f.H(0, .42f, 1.04f), V(.26f, .035f, .18f), .01f, Turned(14, 0, 0));
        var tubes = f.M.At("Cape").Wood(Straw);
        // The tubes share one slant, from right to left on their way up. Abs(x) makes the two
        // outer ones .16 taller than the middle one.
        foreach (var x in (ReadOnlySpan<float>)[-.16f, 0, .16f])
            tubes.Cone(V(x + .16f, f.Waist - .06f, -.38f), V(x - .20f, f.Neck + .52f + Abs(x), -.40f), .06f, .07f);
    }
}
