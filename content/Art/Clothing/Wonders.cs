/*
 * Builds worn and hand-held props from simple solids, with places, sizes and turns worked out in
 * plain numbers. Methods that take a Figure measure from that figure and put solids on named parts
 * of f.M. Those that take a Model build one thing around the origin, with its handle reaching
 * below y 0. At names a part, and many later f.M calls name none, so keep statements in their
 * order. The methods share no changing state and do not call each other.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Tools of the women of the Terraces who sell no goods: soap bubbles, games, shade, and tricks.</summary>
internal static class Wonders
{
    const int Wood = 0x9A6A44, Soap = 0xCDEBFA, Cream = 0xFFF4DC;

    /// <summary>Hair that takes root when she stands too long.</summary>
    public static void WillowHair(Figure f, Dye c)
    {
        // The second ball is there for the Cut: it sits low and far forward (y -.66, z .85), so
        // the hair opens around the face.
        f.M.At("Head").Yarn(c.Large).Ball(f.H(0, .10f, -.06f), f.B.Head * 1.12f)
            .Ball(f.H(0, -.66f, .85f), f.B.Head * V(1.08f, 1.0f, 1.0f), .06f).Cut();
        Solid[] greens = [f.M.At("Head").Yarn(c.Large), f.M.At("Head").Yarn(Dye.Pale(c.Large, .35f))];
        for (var i = 0; i < 13; i++)
        {
            // Thirteen strands run from turn .15 to .15 + .70 = .85, which leaves .30 of a turn
            // free around turn 0.
            var turn = .15f + i * .70f / 12;
            Vector3 crown = Around.Ball(f.H(0, .12f, -.06f), f.B.Head * 1.08f, turn, .72f),
                side = Around.Ball(f.H(0, .04f, -.06f), f.B.Head * 1.26f, turn, -.10f);
            // The remainders of 2 and 3 repeat together only after six strands, so the tips do not
            // form an even hem. Strand 0 ends at radius .78 and height .14, strand 5 at .86 and
            // .46.
            Vector3 low = Around.Waist(turn, .62f, f.Neck - .30f), tip = Around.Waist(turn, .78f + i % 2 * .08f, .14f + i % 3 * .16f);
            greens[i % 2].Strand(.10f, .03f, crown, side, low, tip);
        }
        // The strands begin on the head and end near the ground, so both solids are tied to Head
        // and to Cape, once all strands are in them.
        foreach (var green in greens)
            green.On("Head", f.H(0, .3f, 0), f.H(0, -.4f, 0)).On("Cape", V(0, f.Neck - .3f, 0), V(0, .3f, 0));
        f.M.At("Head").Felt(c.Accent).Ball(f.H(.62f, .80f, .42f), .07f).Ball(f.H(.78f, .62f, .46f), .055f);
    }

    public static void WillowRod(Model m, Dye c)
    {
        m.Wood(Wood).Strand(.035f, .012f, V(0, -.42f, 0), V(.02f, .50f, 0), V(.12f, 1.16f, 0), V(.40f, 1.66f, 0));
        var leaves = m.Felt(c.Large);
        // The x values follow the bend of the rod and the turns change sign from leaf to leaf, so
        // the leaves lean to either side in turn.
        foreach (var (x, y, turn) in (ReadOnlySpan<(float, float, float)>)[(.12f, .58f, -40), (-.04f, .82f, 34), (.22f, 1.04f, -48),
            (.06f, 1.26f, 24), (.38f, 1.42f, -60)])
            leaves.Ball(V(x, y, 0), V(.035f, .12f, .02f), .005f, Turned(0, 0, turn));
    }

    public static void BubbleStand(Figure f, Dye c)
    {
        // Everything above the legs is measured from this point, where the three legs meet, so the
        // stand grows with f.Height.
        var top = V(.10f, f.Height + .30f, -.52f);
        var legs = f.M.At("Cape").Wood(Wood);
        foreach (var foot in (ReadOnlySpan<Vector3>)[V(-.62f, .06f, -.46f), V(.74f, .06f, -.46f), V(.06f, .06f, -1.02f)])
            legs.Cone(foot, top, .05f, .045f);
        // The ring lies 45 hundredths of the way up from a ground point amid the feet; its x of
        // .06 is the mean of -.62, .74 and .06.
        f.M.Metal(Dye.Brass).Ring(Maths.Lerp(V(.06f, 0, -.6f), top, .45f), .30f, .03f);
        // The cut skirt reaches from top + .18 to top + .38, past the outer rim at top + .31, so
        // the bowl is open above and keeps a floor. The spout is added after the Cut.
        f.M.Felt(c.Large).Skirt(top + V(0, .14f, 0), .17f, .15f, .30f, .05f).Skirt(top + V(0, .28f, 0), .10f, .20f, .24f, .02f).Cut()
            .Strand(.06f, .045f, top, top + V(-.30f, -.10f, .04f), top + V(-.56f, .02f, .10f), top + V(-.66f, -.20f, .26f));
        f.M.Felt(c.Accent).Ring(top + V(0, .30f, 0), .29f, .045f);
        var bubbles = f.M.Metal(Soap);
        bubbles.Ball(top + V(0, .52f, 0), .30f, .01f).Ball(top + V(.30f, .86f, .04f), .17f, .01f).Ball(top + V(-.24f, .98f, 0), .11f, .01f).Lit(.85f);
    }

    public static void BubblePipe(Model m, Dye c)
    {
        m.Wood(Wood).Strand(.045f, .04f, V(0, -.34f, 0), V(0, .30f, 0), V(.05f, .56f, 0), V(.20f, .62f, 0));
        m.Felt(c.Large).Skirt(V(.26f, .74f, 0), .13f, .11f, .20f, .04f);
        m.Metal(Soap).Ball(V(.26f, 1.00f, 0), .19f, .01f).Ball(V(.48f, 1.22f, 0), .09f, .01f).Lit(.85f);
    }

    /// <summary>Soap in round frames. Everything she sees has a rainbow.</summary>
    public static void SoapGlasses(Figure f, Dye c)
    {
        foreach (var x in Figure.Sides)
        {
            // Only the places go through f.H; the radii are fixed numbers, the same for each
            // figure. The quarter turn about x makes the frame face forwards.
            f.M.At("Head").Metal(c.Accent).Ring(f.H(x * .44f, .02f, 1.10f), .165f, .030f, Turned(90, 0, 0))
                .Cone(f.H(x * .80f, .04f, 1.02f), f.H(x * 1.04f, .04f, .10f), .022f, .022f);
            f.M.Metal(Soap).Ball(f.H(x * .92f, .44f, 1.02f), .06f, .01f).Lit(.85f);
        }
        f.M.At("Head").Metal(c.Accent).Cone(f.H(-.10f, .06f, 1.16f), f.H(.10f, .06f, 1.16f), .022f, .022f);
    }

    /// <summary>Under the arm, as pipers have theirs.</summary>
    public static void SoapBag(Figure f, Dye c)
    {
        // The bag's distance from the middle grows with f.B.Belly, so it stays beside the body and
        // not in it.
        var at = V(-f.B.Belly - .24f, f.Waist + f.B.Torso * .50f, -.06f);
        f.M.At("Spine").Felt(c.Large).Ball(at, V(.30f, .26f, .38f));
        f.M.Yarn(c.Accent).Ring(at, .30f, .035f, Turned(90, 0, 0));
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.06f, -.22f), (-.24f, -.06f), (.04f, -.46f)])
        {
            // The pipes spread from the bag, and those further out are shorter. For x = -.24 the
            // end is .53 further out and .78 up, and its bubble has a radius of .16 - .048 = .112.
            var end = at + V(x * 2.2f, 1.02f + x, z * 1.5f);
            f.M.Wood(Wood).Cone(at + V(x, .12f, z * .5f), end, .045f, .055f);
            f.M.Felt(c.Large).Skirt(end, .09f, .07f, .15f, .03f);
            f.M.Metal(Soap).Ball(end + V(0, .20f, 0), .16f + x * .2f, .01f).Lit(.85f);
        }
    }

    public static void BubbleRing(Model m, Dye c)
    {
        m.Wood(Wood).Cone(V(0, -.36f, 0), V(0, .36f, 0), .04f, .035f);
        m.Metal(c.Accent).Ring(V(0, .64f, 0), .26f, .045f, Turned(90, 0, 0));
        // The film's half width of .23 is more than the ring's inner opening of .26 - .045 = .215,
        // so no gap shows between them.
        m.Metal(Soap).Ball(V(0, .64f, 0), V(.23f, .23f, .05f), .01f).Lit(.85f);
    }

    /// <summary>A frond that unrolls, and goes on until it is twice as high as she.</summary>
    public static void UnrolledFern(Figure f, Dye c)
    {
        Vector3 foot = V(0, f.Waist - .04f, -.40f);
        // The stem and its leaves both follow these points, so a change here moves them together.
        // The last three turn back below the highest one and make the curl.
        ReadOnlySpan<Vector3> way =
        [
            foot, V(0, f.Neck + .30f, -.66f), V(0, f.Height + .42f, -.62f), V(0, f.Height + 1.02f, -.24f), V(0, f.Height + 1.06f, .26f),
            V(0, f.Height + .74f, .40f),
            V(0, f.Height + .60f, .14f), V(0, f.Height + .78f, .02f),
        ];
        f.M.At("Cape").Yarn(c.Answer).Strand(.085f, .04f, way);
        Solid[] greens = [f.M.At("Cape").Felt(c.Large), f.M.At("Cape").Felt(Dye.Pale(c.Large, .3f))];
        for (var i = 0; i < 15; i++)
        {
            // The share of the way runs from .10 to .912, and half shrinks with it from .42 to
            // about .10. Each leaf is centred half away from the stem and is as wide to either
            // side, so its inner end meets the stem.
            var share = .10f + i * .058f;
            var (at, half) = (Around.Path(way, share), .46f * (1 - share * .86f));
            foreach (var x in Figure.Sides)
                greens[i % 2].Ball(at + V(x * half, .03f, 0), V(half, .075f, .05f), .008f, Turned(0, 0, x * 14));
        }
    }

    /// <summary>Small ones, rolled up, where others have buns.</summary>
    public static void FernCurls(Figure f, Dye c)
    {
        f.Cap(c.Hair, .36f);
        f.Fringe(c.Hair, .36f, -.6f, -.15f, .3f);
        // The quarter turn about z makes the ring face sideways. The ball of .07 fits in its
        // opening of .15 - .06 = .09.
        foreach (var x in Figure.Sides)
            f.M.At("Head").Yarn(c.Large).Ring(f.H(x * 1.16f, .22f, -.06f), .15f, .06f, Turned(0, 0, 90)).Ball(f.H(x * 1.18f, .22f, -.06f), .07f);
    }

    public static void FernFrond(Model m, Dye c)
    {
        m.Yarn(c.Answer).Strand(.04f, .02f, V(0, -.36f, 0), V(0, .40f, 0), V(.05f, 1.06f, 0), V(.22f, 1.34f, 0));
        var leaves = m.Felt(c.Large);
        for (var i = 0; i < 7; i++)
        {
            // The leaves shrink from .30 to .108 towards the tip. The small shift of i * .012
            // below keeps the pairs on the stem, which bends to that side.
            var half = .30f - i * .032f;
            foreach (var x in Figure.Sides)
                leaves.Ball(V(x * half + i * .012f, .16f + i * .16f, 0), V(half, .07f, .03f), .006f, Turned(0, 0, x * 20));
        }
    }

    public static void FoldedScreen(Figure f, Dye c)
    {
        Solid panels = f.M.At("Hips").Felt(c.Large), frames = f.M.At("Hips").Wood(Dye.Deep(c.Answer, .7f)), moon = f.M.At("Hips").Felt(c.Accent),
            hills = f.M.At("Hips").Felt(c.Answer);
        float middle = f.Waist + f.B.Torso * .52f, half = f.B.Torso * .64f;
        // Seven corners make six panels. They must run from the side of negative x round the front
        // to positive x, because ahead is worked out from that direction and would otherwise point
        // at the wearer.
        ReadOnlySpan<(float X, float Z)> corners =
        [
            (-.76f, -.34f), (-.64f, .22f), (-.28f, .50f), (0, .34f), (.32f, .56f), (.66f, .24f), (.78f, -.34f),
        ];
        for (var i = 0; i < corners.Length - 1; i++)
        {
            var ((x, z), (nextX, nextZ)) = (corners[i], corners[i + 1]);
            // Box takes half sizes, hence width = length / 2. Atan2 gives radians and Turned takes
            // degrees. ahead stands at right angles to the panel, .03 long, and lifts the picture
            // off its outer face.
            var length = Sqrt((nextX - x) * (nextX - x) + (nextZ - z) * (nextZ - z));
            var (width, turn, ahead) = (length / 2, Turned(0, -Atan2(nextZ - z, nextX - x) * 180 / PI, 0),
                V(z - nextZ, 0, nextX - x) / length * .03f);
            var at = V((x + nextX) / 2, middle, (z + nextZ) / 2);
            panels.Box(at, V(width, half, .025f), .015f, .005f, turn);
            frames.Box(at + V(0, half, 0), V(width + .01f, .03f, .04f), .015f, .005f, turn)
                .Box(at - V(0, half, 0), V(width + .01f, .03f, .04f), .015f, .005f, turn)
                .Cone(V(x, middle - half, z), V(x, middle + half + .03f, z), .035f, .035f);
            // The picture continues across all panels.
            hills.Ball(at + ahead - V(0, half * (.72f + i % 2 * .12f), 0), V(width * .96f, half * .26f, .02f), .005f, turn);
            // Panel 2 runs from (-.28, .50) to (0, .34). Its half width is about .16, so the
            // moon's radius of .125 fits on it.
            if (i == 2)
                moon.Ball(at + ahead + V(0, half * .40f, 0), V(.125f, .125f, .02f), .005f, turn);
        }
        // The bell hangs .05 in front of the corner at (-.28, .50), clear of its post of .035.
        // Move both together.
        f.BellPlace = V(-.28f, middle + half * .30f, .55f);
    }

    /// <summary>The smallest screen of all, with a point.</summary>
    public static void ScreenPin(Model m, Dye c)
    {
        m.Wood(Dye.Deep(c.Answer, .7f)).Cone(V(0, -.34f, 0), V(0, .14f, 0), .05f, .05f);
        // The middle panel is the tallest (.40 against .34) and turns 12 degrees one way while its
        // neighbours turn 12 the other, which gives the folds.
        for (var i = 0; i < 3; i++)
            m.Felt(i == 1 ? c.Accent : c.Large)
                .Box(V((i - 1) * .17f, .56f, i % 2 * .05f), V(.08f, .40f - Abs(i - 1) * .06f, .02f), .015f, .005f,
                    Turned(0, i % 2 * 24 - 12, (1 - i) * 9));
        // The middle panel ends at .56 + .40 = .96, so the point starts a little inside it, at
        // .94.
        m.Metal(Dye.Brass).Cone(V(0, .94f, .03f), V(0, 1.22f, .03f), .05f, .008f);
    }

    /// <summary>Seven cards that she never plays, each with another flower.</summary>
    public static void CardFan(Figure f, Dye c)
    {
        ReadOnlySpan<int> flowers = [0xE8485E, 0xF6B63E, 0x8A6AD8, 0xF48AB8, 0x4E9AD8, 0xF08A3E, 0x5AA85A];
        var hub = V(0, f.Neck + .20f, -.40f);
        for (var i = 0; i < flowers.Length; i++)
        {
            // The 3 centres seven cards, from -.282 to .282 of a turn. Another colour in the list
            // needs another middle.
            var turn = (i - 3) * .094f;
            // Each card lies .022 behind the one before, so that overlapping faces do not share a
            // plane.
            var at = Around.Wheel(hub, turn, 1.06f) - V(0, 0, i * .022f);
            f.M.At("Cape").Felt(i % 2 == 0 ? Cream : Dye.Pale(c.Large, .72f)).Box(at, V(.24f, .46f, .02f), .04f, .005f, Around.Spoke(turn));
            // This back is .03 larger than the card and shows as its border. Its front ends at
            // .002, behind the card's face at .02.
            f.M.Felt(c.Large).Box(at - V(0, 0, .012f), V(.27f, .49f, .014f), .05f, .005f, Around.Spoke(turn));
            // The flower keeps the card's own step back, and .02 more puts it on the card's face.
            var (petals, middle) = (f.M.Felt(flowers[i]), Around.Wheel(hub, turn, 1.20f) + V(0, 0, .02f - i * .022f));
            for (var petal = 0; petal < 5; petal++)
                petals.Ball(Around.Wheel(middle, petal / 5f, .085f), V(.065f, .065f, .025f), .005f);
            f.M.Felt(0xFFE08A).Ball(middle + V(0, 0, .015f), V(.045f, .045f, .025f), .005f);
        }
    }

    public static void FlowerCard(Model m, Dye c)
    {
        m.Felt(Cream).Box(V(0, .50f, 0), V(.27f, .42f, .025f), .04f);
        // The border is larger but thinner (.015 against .025), so the cream stands out of it on
        // both faces.
        m.Felt(c.Large).Box(V(0, .50f, 0), V(.30f, .45f, .015f), .05f).Cone(V(0, -.30f, 0), V(0, .10f, 0), .05f, .05f);
        // Here the sides are front and back, so the flower shows whichever way the card is held.
        foreach (var z in Figure.Sides)
        {
            var petals = m.Felt(c.Answer);
            for (var i = 0; i < 5; i++)
                petals.Ball(Around.Wheel(V(0, .54f, z * .035f), i / 5f, .13f), V(.095f, .095f, .02f), .005f);
            m.Felt(c.Accent).Ball(V(0, .54f, z * .05f), V(.07f, .07f, .02f), .005f);
        }
    }
}
