/*
 * Builds large costumes and tools out of simple solids, placed by measures of the figure such as
 * its waist, neck and height, so they follow its build. A costume method works through f.M: At
 * chooses the part of the body, a material call such as Felt or Wood begins a run, shapes are
 * chained to it, and Cut takes the shape just before it out of the run. The part chosen by At
 * stays in force for later runs, so the order of statements matters. Some methods also set
 * f.BellPlace where the costume covers the chest. FaceOf and ThingOf build nothing themselves but
 * look the companion up in Trades. The class holds no state.
 */
using Vantoria.Content.Art.Figures;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Clothes and tools of the evolved first companions: larger forms of their earlier ones.</summary>
internal static class TwiceAsLarge
{
    /// <summary>
    /// Read from the same Trades entry that ThingOf takes its tool from, so face and tool stay
    /// together under one companion name.
    /// </summary>
    public static FaceLook FaceOf(string companion) => Trades.Of(companion).Face;

    /// <summary>The thing that the first form holds.</summary>
    public static Held ThingOf(string companion) => (m, _) => Trades.Of(companion).Tool(m);

    /// <summary>Out of the harbour, with an anchor on its hook.</summary>
    public static void Crane(Figure f, Dye c)
    {
        // Negative z is behind the figure, so the mast stands at its back. The boom's tip lies on
        // the other side, at x 1.20 against -.34, and .27 higher than the top of the mast.
        Vector3 foot = V(-.34f, f.Waist + .1f, -.40f), top = V(-.34f, f.Height + 1.05f, -.40f), end = V(1.20f, f.Height + 1.32f, -.34f);
        // The boom starts .42 beyond the mast, which leaves a short arm for the counterweight. The
        // last cone is a brace from 55% up the mast to a point 45% of the way from its top to the
        // tip.
        f.M.At("Cape").Wood(c.Large).Cone(foot, top, .10f, .085f).Cone(top - V(.42f, .10f, 0), end, .095f, .06f)
            .Cone(Maths.Lerp(foot, top, .55f), Maths.Lerp(top, end, .45f), .05f, .045f);
        f.M.Metal(c.Answer).Box(top - V(.52f, .14f, 0), V(.20f, .20f, .17f), .05f).Skirt(top, .06f, .20f, .20f, .02f, Turned(90, 0, 0));
        f.M.Felt(c.Accent).Cone(end + V(-.02f, .04f, 0), end + V(-.02f, .42f, 0), .02f, .02f).Ball(end + V(.15f, .34f, 0), V(.17f, .09f, .03f));
        f.M.Yarn(0xF2D9A0).Cone(end - V(.06f, .04f, 0), end - V(.06f, .62f, 0), .024f, .024f);
        // The rope ends .62 below the tip and the ring, of radius .08, is centred at .66, so the
        // two overlap and no gap shows.
        var hook = end - V(.06f, .66f, 0);
        // The anchor goes on HairTip while its rope stays on Cape. Both flukes start at the foot
        // of the shank, .62 under the ring, and mirror each other in x; move that number in all
        // three shapes together.
        f.M.At("HairTip").Metal(Dye.Tin).Ring(hook, .08f, .035f, Turned(90, 0, 0)).Cone(hook - V(0, .06f, 0), hook - V(0, .62f, 0), .05f, .055f)
            .Strand(.06f, .035f, hook + V(0, -.62f, 0), hook + V(.22f, -.54f, 0), hook + V(.36f, -.30f, 0))
            .Strand(.06f, .035f, hook + V(0, -.62f, 0), hook + V(-.22f, -.54f, 0), hook + V(-.36f, -.30f, 0))
            .Cone(hook + V(-.15f, -.16f, 0), hook + V(.15f, -.16f, 0), .04f, .04f);
    }

    /// <summary>Large enough for two, and it knows.</summary>
    public static void SailKite(Figure f, Dye c)
    {
        // Centre of the kite; the spars, the sail and the tail are all measured from here.
        var hub = V(0, f.Height + .06f, -.46f);
        // Offsets from the hub to the four tips. Here left is positive x and right is negative x.
        Vector3 up = V(.08f, 1.12f, 0), down = V(-.08f, -1.50f, 0), left = V(1.16f, .16f, 0), right = V(-1.16f, .30f, 0);
        // Each pass makes the whole sail in one colour and cuts it down to one half. The boxes at
        // z 1.07 have a half depth of 1, so a sheet of .07 to each side remains. The last box is
        // centred 2 to the other side with a half width of 2, so it ends exactly at the middle,
        // where the two colours meet.
        foreach (var x in Figure.Sides)
            f.M.At("Cape").Felt(x < 0 ? Dye.Cream : c.Large).Cone(hub, hub + up, .62f, .02f, .10f).Cone(hub, hub + down, .62f, .02f, .10f)
                .Cone(hub, hub + left, .52f, .02f, .10f).Cone(hub, hub + right, .52f, .02f, .10f)
                .Box(hub + V(0, 0, 1.07f), V(3, 3, 1), .01f, .02f).Cut().Box(hub - V(0, 0, 1.07f), V(3, 3, 1), .01f, .02f).Cut()
                .Box(hub - V(x * 2, 0, 0), V(2, 3, 1), .01f, .01f).Cut();
        // The spars lie .09 in front of the hub and the cloth reaches .07, so with a radius of
        // .038 they are partly sunk in it and still show.
        f.M.Wood(Dye.Oak).Cone(hub + up + V(0, 0, .09f), hub + down + V(0, 0, .09f), .038f, .038f)
            .Cone(hub + left + V(0, 0, .09f), hub + right + V(0, 0, .09f), .038f, .038f);
        Vector3[] tail = [hub + left, hub + left + V(.16f, -.42f, 0), hub + left + V(-.02f, -.80f, 0), hub + left + V(.20f, -1.16f, 0)];
        f.M.At("HairTip").Yarn(c.Accent).Strand(.028f, .022f, tail);
        // Skips the first point, which is the tip of the kite, so three bows are tied. The halves
        // of a bow are .22 apart and .12 wide to each side, which makes them overlap in the
        // middle.
        foreach (var bow in tail.AsSpan(1))
            f.M.Felt(c.Accent).Ball(bow + V(.11f, .02f, 0), V(.12f, .08f, .04f)).Ball(bow - V(.11f, .02f, 0), V(.12f, .08f, .04f));
        // A reel on each hip, turned so that its axis runs along x. Its half length is .10 and its
        // centre .12 beyond the belly, which leaves .02 between them.
        foreach (var x in Figure.Sides)
            f.M.At("Hips").Wood(Dye.Oak).Skirt(V(x * (f.B.Belly + .12f), f.Waist, .08f), .10f, .15f, .15f, .03f, Turned(0, 0, 90));
    }

    /// <summary>A piece of the town with a gate in it.</summary>
    public static void TownWall(Figure f, Dye c)
    {
        // Both wide and gate are half widths: the wall is 2.04 across and the opening 1.
        float top = f.Height + .10f, wide = 1.02f, gate = .50f;
        // The arch is centred on a point of the head, so the opening follows the face when the
        // build changes.
        var hole = f.H(0, -.04f, .2f);
        // Centre and half height are chosen so that the wall runs from y .14 up to top. The turned
        // skirt cuts the round arch, and the box cuts the way below it from the arch's centre down
        // to .1, lower than the wall's foot, so no sill is left standing.
        f.M.At("Spine").Felt(c.Large).Box(V(0, (top + .14f) / 2, -.02f), V(wide, (top - .14f) / 2, .25f), .04f)
            .Skirt(hole, .8f, gate, gate, .02f, Turned(90, 0, 0)).Cut()
            .Box(V(0, (hole.Y + .1f) / 2, .2f), V(gate, (hole.Y - .1f) / 2, .8f), .02f, .002f).Cut();
        // Battlements at x -.84, -.28, .28 and .84. The outer ones end at 1.025, level with the
        // wall's side, and their feet are sunk .05 into it.
        for (var i = 0; i < 4; i++)
            f.M.Felt(c.Large).Box(V((i - 1.5f) * .56f, top + .13f, -.02f), V(.185f, .18f, .27f), .04f);
        var stones = f.M.Felt(Dye.Pale(c.Large, .45f));
        // The wall's front is at z .23 and the stones reach .26, so they stand out by .03. The
        // smallest distance from the middle is .70, less a half width of .15, which keeps them
        // clear of the gate's .50. Their heights are fixed and do not follow f.Height.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.80f, .34f), (.78f, .50f), (-.72f, .76f), (.84f, .98f), (-.84f, 1.20f), (.70f, 1.40f),
            (.74f, .22f), (-.70f, 1.52f)])
            stones.Box(V(x, y, .22f), V(.15f, .08f, .04f), .03f, .002f);
        // The gate is up: its teeth are seen above him.
        var teeth = f.M.Wood(c.Accent).Cone(hole + V(-gate, gate * .62f, 0), hole + V(gate, gate * .62f, 0), .045f, .045f);
        // Five teeth, .19 apart. They start at .49 above the arch's centre, just under its crown
        // at .50, and end at .13, above the centre of the face.
        for (var i = -2; i <= 2; i++)
            teeth.Cone(hole + V(i * .19f, gate * .98f, 0), hole + V(i * .19f, gate * .62f - .18f, 0), .045f, .02f);
        // The pole rises from inside the outermost battlement, whose upper edge is at top + .31.
        f.M.At("HairTip").Wood(Dye.Oak).Cone(V(-.84f, top + .2f, 0), V(-.84f, top + .86f, 0), .03f, .03f);
        f.M.Felt(c.Accent).Cone(V(-.80f, top + .72f, 0), V(-.30f, top + .64f, 0), .14f, .02f);
        // Puts the bell on the wall, .04 in front of its face, beside the gate.
        f.BellPlace = V(.78f, .74f, .27f);
    }

    public static void Chandelier(Figure f, Dye c)
    {
        const int arms = 6;
        var foot = f.H(0, 1.02f, -.04f);
        f.M.At("Head").Metal(Dye.Brass).Skirt(foot, .09f, .42f, .30f, .05f).Cone(foot, foot + V(0, .72f, 0), .075f, .05f)
            .Ball(foot + V(0, .34f, 0), V(.17f, .12f, .17f)).Ring(foot + V(0, .84f, 0), .11f, .035f, Turned(90, 0, 0));
        for (var i = 0; i < arms; i++)
        {
            // A point on the arm of this pass, given its distance from the middle and its height
            // above foot. The angle is a fraction of a full turn; the added .25 sets the arms at
            // 15, 75, 135 degrees and so on.
            Vector3 At(float radius, float y) => foot + Around.Waist((i + .25f) / arms, radius, y);
            f.M.Metal(Dye.Brass).Strand(.045f, .045f, At(.08f, .20f), At(.48f, .02f), At(.90f, .10f), At(.96f, .26f))
                .Skirt(At(.96f, .29f), .03f, .10f, .15f, .02f);
            f.M.Felt(Dye.Cream).Cone(At(.96f, .30f), At(.96f, .66f), .075f, .07f);
            // The flames go on HairTip, apart from the brass and the candles. The flame's ball
            // begins at .70, a little above the candle's end at .66.
            f.M.At("HairTip").Felt(0xFFB03A).Ball(At(.96f, .80f), V(.065f, .10f, .065f)).Cone(At(.96f, .82f), At(.98f, .98f), .05f, .01f).Lit(1.3f);
            // Goes back to the head, since the next arm and the ring after the loop name no part
            // and would otherwise land on HairTip.
            f.M.At("Head");
        }
        f.M.Felt(c.Large).Ring(foot - V(0, .06f, 0), .42f, .06f);
    }

    /// <summary>On a long pole: one has to reach the last one, too.</summary>
    public static void Snuffer(Model m, Dye c)
    {
        // Drawn into a bare model and not on a figure, so the measures are fixed numbers along the
        // pole.
        m.Wood(Dye.Oak).Cone(V(0, -.66f, 0), V(0, 1.22f, 0), .038f, .034f);
        // The cap is wide below and narrow above, and ends at 1.37; the brass hook comes over from
        // the pole and meets it at 1.38.
        m.Metal(c.Large).Skirt(V(.20f, 1.22f, 0), .15f, .17f, .03f, .02f);
        m.Metal(Dye.Brass).Strand(.03f, .03f, V(0, 1.20f, 0), V(.06f, 1.42f, 0), V(.20f, 1.38f, 0));
        m.Felt(c.Accent).Cone(V(0, .12f, 0), V(0, .26f, 0), .055f, .055f);
    }

    public static void SoupKettle(Figure f, Dye c)
    {
        Vector3 middle = V(0, f.Neck + .30f, -.86f), half = V(1.06f, .90f, .80f);
        // The box begins .47 above the middle and takes off the top of the ball, which opens the
        // kettle. The ring at .50 is thick enough to cover that cut edge, so change the two
        // heights together.
        f.M.At("Cape").Metal(c.Large).Ball(middle, half).Box(middle + V(0, 1.02f, 0), V(2, .55f, 2), .02f, .03f).Cut();
        var rim = middle + V(0, .50f, 0);
        f.M.Metal(Dye.Deep(c.Large)).Ring(rim, .88f, .085f);
        f.M.Felt(c.Accent).Ball(rim + V(0, -.02f, 0), V(.84f, .10f, .66f)).Lit(.3f);
        // The soup's surface is .08 above rim and the leaves are centred at .09, so they float
        // half sunk.
        var greens = f.M.Felt(Dye.Leaf);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.46f, .1f), (.20f, .24f), (.50f, -.1f)])
            greens.Ball(rim + V(x, .09f, z), V(.13f, .05f, .08f), .002f);
        f.M.Wood(Dye.Oak).Cone(rim + V(.36f, -.1f, 0), rim + V(.86f, .92f, 0), .05f, .06f);
        foreach (var x in Figure.Sides)
            f.M.Metal(Dye.Brass).Ring(middle + V(x * 1.08f, .12f, .1f), .17f, .05f, Turned(90, 0, 0));
        OnTheHead.Steam(f, rim + V(-.34f, .14f, 0));
        OnTheHead.Steam(f, rim + V(.10f, .20f, 0));
    }

    /// <summary>Folded out of one sheet of paper, wheels and all.</summary>
    public static void MailCoach(Figure f, Dye c)
    {
        Vector3 middle = V(0, f.Neck - .30f, -.04f), half = V(.66f, .36f, .74f);
        // The lid reuses the body's half size: .07 wider to each side, and .36 - .32 = .04 thin,
        // laid on the body's upper edge.
        f.M.At("Spine").Felt(0xFFF8EA).Box(middle, half, .05f).Box(middle + V(0, .36f, 0), half + V(.07f, -.32f, .07f), .03f);
        // The edge of a letter that goes by air.
        foreach (var (color, first) in (ReadOnlySpan<(int, int)>)[(c.Large, 0), (c.Accent, 1)])
        {
            var stripes = f.M.Felt(color);
            // Eight places round the middle, shared by the two colours: one takes 0, 2, 4, 6 and
            // the other 1, 3, 5, 7. Each step puts one stripe on the front and one on the side of
            // positive x.
            for (var i = first; i < 8; i += 2)
                stripes.Box(middle + V((i - 3.5f) * .165f, -.30f, half.Z), V(.055f, .06f, .025f), .01f, .002f, Turned(0, 0, -18))
                    .Box(middle + V(half.X, -.30f, (i - 3.5f) * .18f), V(.025f, .06f, .055f), .01f, .002f);
        }
        f.M.Felt(c.Accent).Ball(middle + V(.30f, .04f, half.Z), V(.13f, .13f, .04f));
        foreach (var x in Figure.Sides)
            foreach (var z in (ReadOnlySpan<float>)[-.46f, .48f])
            {
                // The height is fixed, not taken from the figure: .34 less the ring's .27 and its
                // thickness of .06 leaves the wheel .01 above zero. At x .76 it stands outside the
                // body's .66.
                var hub = V(x * .76f, .34f, z);
                f.M.Felt(c.Large).Ring(hub, .27f, .06f, Turned(0, 0, 90)).Cone(hub - V(0, .24f, 0), hub + V(0, .24f, 0), .03f, .03f)
                    .Cone(hub - V(0, 0, .24f), hub + V(0, 0, .24f), .03f, .03f);
                f.M.Felt(0xFFF8EA).Ball(hub + V(x * .03f, 0, 0), V(.06f, .09f, .09f));
            }
        // The flap is still open.
        var flap = V(0, f.Neck + .06f, -.76f);
        // A cone narrowing upwards, pressed to a sheet by two cuts that leave .06 to each side of
        // flap. The third cut removes what reaches below the fold, to give a straight lower edge.
        f.M.At("Cape").Felt(0xFFF8EA).Cone(flap, flap + V(0, 1.16f, 0), .74f, .05f).Box(flap + V(0, 0, 1.06f), V(2, 3, 1), .01f, .02f).Cut()
            .Box(flap - V(0, 0, 1.06f), V(2, 3, 1), .01f, .02f).Cut().Box(flap - V(0, .5f, 0), V(2, .5f, 2), .01f, .02f).Cut();
        f.M.Felt(c.Accent).Ball(flap + V(0, .76f, .07f), V(.15f, .15f, .04f));
        f.BellPlace = middle + V(-.26f, .06f, half.Z + .04f);
    }

    /// <summary>The whole roof, down to the shoulders. Where he looks out there used to be an attic.</summary>
    public static void Ridge(Figure f, Dye c)
    {
        var ridge = f.Height + .74f;
        foreach (var x in Figure.Sides)
        {
            // One slope is slightly darker, so the two sides of the roof can be told apart.
            var thatch = f.M.At("Head").Yarn(x < 0 ? c.Large : Dye.Deep(c.Large, .92f));
            for (var i = 0; i < 7; i++)
            {
                var z = (i - 3) * .20f;
                // Seven bundles at .20 apart, each at least .13 in radius, so they overlap and
                // close the roof. Every second one hangs .07 lower, which makes the eaves uneven.
                thatch.Cone(V(x * .05f, ridge, z), V(x * 1.18f, f.Neck + .02f - i % 2 * .07f, z), .13f, .15f, .08f);
            }
            // The gable beam lies at z .76, just past the last bundle, which is centred at .60 and
            // reaches .75.
            f.M.Felt(Dye.Deep(c.Large, .62f)).Cone(V(x * .40f, ridge - .34f, .76f), V(x * 1.04f, f.Neck + .20f, .76f), .05f, .05f);
        }
        f.M.Yarn(Dye.Pale(c.Large, .4f)).Cone(V(0, ridge + .10f, -.72f), V(0, ridge + .10f, .72f), .15f, .15f);
        var knots = f.M.Yarn(c.Accent);
        // The rings have a radius of .16 round a roll of .15, so they show as cords tied about it.
        for (var i = 0; i < 4; i++)
            knots.Ring(V(0, ridge + .08f, (i - 1.5f) * .40f), .16f, .035f, Turned(90, 0, 0));
        // The rake is the mast, with a shirt as its sail.
        f.M.At("HairTip").Wood(Dye.Oak).Cone(V(.1f, ridge, -.1f), V(.16f, ridge + 1.0f, -.1f), .04f, .036f)
            .Cone(V(-.22f, ridge + 1.02f, -.1f), V(.54f, ridge + .98f, -.1f), .045f, .045f);
        // Five tines from x -.18 to .50, inside the bar's -.22 to .54, pointing down because the
        // rake stands on its handle.
        for (var i = 0; i < 5; i++)
            f.M.Wood(Dye.Oak).Cone(V(-.18f + i * .17f, ridge + 1.02f, -.1f), V(-.18f + i * .17f, ridge + .84f, -.1f), .024f, .018f);
        f.M.Felt(c.Answer).Cone(V(-.02f, ridge + .50f, -.1f), V(-.50f, ridge + .42f, -.1f), .15f, .10f);
    }

    public static void ChimneyBrush(Figure f, Dye c)
    {
        Vector3 foot = V(.12f, f.Waist, -.36f), top = V(-.10f, f.Height + .52f, -.42f);
        f.M.At("Cape").Wood(Dye.Oak).Cone(foot, top, .055f, .055f);
        f.M.Wood(c.Large).Box(top, V(1.04f, .11f, .19f), .06f);
        var bristles = f.M.Yarn(0x4A3E50);
        // The feet are .185 apart and the tips .235, so the bristles fan out: the last one goes
        // from x .925 to 1.175. Odd ones are .07 shorter.
        for (var i = 0; i < 11; i++)
            bristles.Cone(top + V((i - 5) * .185f, .08f, 0), top + V((i - 5) * .235f, .62f - i % 2 * .07f, 0), .105f, .085f, .02f);
        foreach (var x in Figure.Sides)
            f.M.Metal(Dye.Brass).Ball(top + V(x * .82f, 0, .19f), .055f);
    }

    public static void Soot(Figure f, Dye c)
    {
        // The colour is taken from the skin, so the smudges suit any skin tone. Those on cheeks
        // and forehead are also scaled by the size of the head.
        var soot = f.M.At("Head").Felt(Dye.Deep(c.Skin, .5f));
        foreach (var x in Figure.Sides)
            soot.Ball(f.H(x * .80f, -.42f, .60f), f.B.Head * V(.20f, .17f, .14f)).Ball(f.H(x * 1.02f, -.12f, 0), V(.085f, .12f, .085f));
        soot.Ball(f.H(.12f, .52f, .86f), f.B.Head * V(.17f, .10f, .10f));
    }

    public static void Fountain(Figure f, Dye c)
    {
        // Foot of the current basin. The loop raises it by .42 each time, and the jets after the
        // loop rely on where it ends.
        var at = f.H(0, 1.0f, -.04f);
        float[] wide = [1.02f, .70f, .40f];
        for (var i = 0; i < 3; i++)
        {
            f.M.At(i == 0 ? "Head" : "HairTip").Felt(c.Answer).Cone(at - V(0, .06f, 0), at + V(0, .12f, 0), .17f - i * .03f, .15f - i * .03f)
                .Skirt(at + V(0, .16f, 0), .08f, wide[i] * .52f, wide[i], .04f);
            f.M.Metal(c.Large).Ball(at + V(0, .24f, 0), V(wide[i] * .95f, .055f, wide[i] * .95f)).Lit(.6f);
            var runs = f.M.Metal(c.Large);
            for (var k = 0; k < 5; k++)
            {
                // Each basin shifts its five streams by half a step: the first stream is at .05 of
                // a turn below, then .15, then .25. So streams do not fall in line with those
                // beneath.
                var turn = (k + i * .5f + .25f) / 5;
                // From the upper basins a stream ends .16 below its own foot, about where the
                // water of the next basin lies (.24 - .42 = -.18). The lowest basin has none under
                // it, and its streams fall .58 and .42 by turns.
                var fall = i == 0 ? .58f - k % 2 * .16f : .36f;
                runs.Strand(.05f, .06f, at + Around.Waist(turn, wide[i] * .93f, .25f), at + Around.Waist(turn, wide[i] * 1.07f, .18f),
                    at + Around.Waist(turn, wide[i] * 1.10f, .20f - fall)).Ball(at + Around.Waist(turn, wide[i] * 1.10f, .18f - fall), .075f);
            }
            runs.Lit(.6f);
            // After the third pass this is one step above the last basin, so the jets, starting
            // .12 lower, rise from its water.
            at += V(0, .42f, 0);
        }
        f.M.At("HairTip").Metal(Dye.Pale(c.Large))
            .Strand(.05f, .03f, at - V(0, .12f, 0), at + V(.02f, .22f, 0), at + V(.18f, .28f, 0), at + V(.26f, .12f, 0))
            .Strand(.05f, .03f, at - V(0, .12f, 0), at + V(-.02f, .24f, 0), at + V(-.18f, .30f, 0), at + V(-.27f, .14f, 0)).Lit(.8f);
    }

    /// <summary>All verses of one song, as long as a street.</summary>
    public static void LongSong(Figure f, Dye c)
    {
        Vector3[] way = [V(-1.60f, .34f, -.50f), V(-1.10f, .86f, -.52f), V(-.86f, 1.56f, -.50f), V(-.30f, 2.20f, -.46f), V(.42f, 2.12f, -.46f),
            V(.88f, 1.62f, -.50f), V(1.42f, 1.66f, -.52f), V(1.86f, 2.14f, -.54f)];
        const int parts = 22;
        // Three runs are kept open so that the loop can add to each in turn. The part is named
        // once, here, and holds for the other two.
        var paper = f.M.At("Cape").Felt(Dye.Cream);
        var lines = f.M.Felt(c.Accent);
        var notes = f.M.Felt(Dye.Ink);
        for (var i = 0; i < parts; i++)
        {
            // Neighbouring pieces share a point of the path, as the end of one is the start of the
            // next; the last one ends at exactly 1.
            Vector3 a = Around.Path(way, i / (float)parts), b = Around.Path(way, (i + 1f) / parts), along = b - a;
            // The slope of the piece in the x-y plane, changed from radians to the degrees that
            // Turned takes: a piece going equally right and up gives 45. The small change in z is
            // left out.
            var lean = Turned(0, 0, Atan2(along.Y, along.X) * 180 / PI);
            var across = Vector3.Transform(Vector3.UnitY, lean);
            // Each sheet is .04 longer at both ends than its piece of the path, so the joints stay
            // closed where the song bends.
            paper.Box((a + b) / 2, V(along.Length() / 2 + .04f, .25f, .025f), .02f, .02f, lean);
            lines.Cone(a + across * .215f + V(0, 0, .03f), b + across * .215f + V(0, 0, .03f), .024f, .024f, .002f)
                .Cone(a - across * .215f + V(0, 0, .03f), b - across * .215f + V(0, 0, .03f), .024f, .024f, .002f);
            // Only odd pieces carry a note. The remainder by 3 picks one of three heights: piece 1
            // sits in the middle, 3 at -.10 and 5 at +.10. The stem is always .16 long.
            if (i % 2 == 1)
                notes.Ball(a + across * (i % 3 * .10f - .10f) + V(0, 0, .03f), V(.062f, .05f, .03f), .002f, lean)
                    .Cone(a + across * (i % 3 * .10f - .10f) + V(.05f, 0, .035f),
                        a + across * (i % 3 * .10f + .06f) + V(.05f, 0, .035f), .016f, .016f, .002f);
        }
    }

    public static void RisenPot(Figure f, Dye c)
    {
        var rim = f.Neck - .14f;
        // The pot runs from y .12 up to rim and widens from .46 to .70, the radius of the ring
        // that closes it.
        f.M.At("Spine").Felt(c.Answer).Skirt(V(0, (rim + .12f) / 2, 0), (rim - .12f) / 2, .46f, .70f, .05f).Ring(V(0, rim, 0), .70f, .07f);
        f.M.Felt(c.Accent).Ring(V(0, rim - .20f, 0), .655f, .035f);
        var dough = f.M.Felt(c.Large).Ball(V(0, rim + .06f, -.05f), V(.80f, .22f, .76f));
        // The remainder is taken before the product with .07, so the lumps hang 0, .21, .14, .07,
        // 0, .21 and .14 below the rim, which looks irregular but is the same each time.
        for (var i = 0; i < 7; i++)
            dough.Ball(Around.Waist((i + .3f) / 7, .72f, rim - i * 3 % 4 * .07f), V(.25f, .27f, .25f), .08f);
        // Dough above his head.
        dough.Ball(V(0, f.HeadHeight + .02f, -.50f), V(.62f, .70f, .34f), .12f);
        dough.Lit(.25f);
        f.M.At("HairTip").Felt(c.Large).Ball(f.H(0, 1.20f, -.22f), V(.58f, .36f, .50f), .08f)
            .Ball(f.H(-.40f, 1.95f, -.22f), V(.38f, .28f, .36f), .08f)
            .Ball(f.H(.22f, 2.5f, -.22f), V(.24f, .20f, .24f), .06f).Lit(.25f);
        f.BellPlace = V(.20f, rim - .34f, .62f);
    }

    public static void ForgeChimney(Figure f, Dye c)
    {
        var foot = f.H(0, .78f, -.05f);
        // The shaft ends .90 above foot, and the collar spans .85 to 1.01, covering its edge.
        f.M.At("Head").Felt(c.Large).Skirt(foot + V(0, .44f, 0), .46f, .47f, .36f, .05f).Skirt(foot + V(0, .93f, 0), .08f, .46f, .46f, .04f);
        var bricks = f.M.Felt(Dye.Pale(c.Large, .3f));
        // Each row is shifted by half a brick, as masonry is. The radius shrinks by .034 a row to
        // follow the narrowing shaft, and the 60 degrees match a sixth of a turn, so each brick
        // faces outwards.
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 6; i++)
                bricks.Ball(Around.Waist((i + row * .5f) / 6, .465f - row * .034f, foot.Y + .16f + row * .26f), V(.125f, .075f, .05f), .002f,
                    Turned(0, (i + row * .5f) * 60, 0));
        var fire = f.M.At("HairTip").Felt(0xFF9A2E).Ball(foot + V(0, 1.02f, 0), V(.34f, .10f, .34f));
        // The tips are .06 of a turn further and wider out than the feet, so the flames twist. Odd
        // ones are .18 lower.
        for (var i = 0; i < 5; i++)
            fire.Cone(foot + Around.Waist(i / 5f, .18f, 1.0f), foot + Around.Waist(i / 5f + .06f, .24f, 1.46f - i % 2 * .18f), .14f, .02f, .05f);
        fire.Lit(1.2f);
        // A run of its own, because the core glows more strongly, at 1.5, than the fire round it
        // at 1.2.
        f.M.Felt(0xFFE07A).Cone(foot + V(0, 1.0f, .06f), foot + V(.04f, 1.62f, .04f), .15f, .02f).Ball(foot + V(.36f, 1.62f, 0), .05f)
            .Ball(foot + V(-.30f, 1.78f, 0), .045f).Ball(foot + V(.10f, 1.94f, 0), .04f).Lit(1.5f);
    }

    /// <summary>Sparks where others have hair.</summary>
    public static void Sparks(Figure f, Dye c)
    {
        f.Cap(c.Hair, .34f, 1.07f);
        var sparks = f.Hair(0xFF8A2E);
        // Three sparks a side, from the top down. Each lower one reaches less far out, 1.62, 1.50
        // and 1.38, and rises less above its root.
        foreach (var x in Figure.Sides)
            for (var i = 0; i < 3; i++)
                sparks.Cone(f.H(x * .88f, .30f - i * .34f, -.1f), f.H(x * (1.62f - i * .12f), .62f - i * .42f, -.14f), .13f, .02f, .03f);
        sparks.Lit(.9f);
    }

    public static void CardTable(Figure f, Dye c)
    {
        var top = V(0, f.Neck + .04f, .04f);
        f.M.At("Spine").Wood(Dye.Oak).Skirt(top - V(0, .05f, 0), .055f, 1.02f, 1.08f, .04f);
        f.M.Felt(c.Large).Skirt(top + V(0, .02f, 0), .02f, .98f, .98f, .01f);
        f.M.Wood(Dye.Brass).Ring(top + V(0, .01f, 0), 1.06f, .05f);
        // Turn, distance from the middle and colour of each card. The turn also sets the angle,
        // plus 12 degrees so that the cards lie a little askew. They rest just over the cloth:
        // .043 against .04.
        foreach (var (turn, radius, color) in (ReadOnlySpan<(float, float, int)>)[(.06f, .72f, Dye.Cream),
            (.17f, .70f, c.Accent), (.86f, .74f, Dye.Cream),
            (.30f, .74f, Dye.Cream), (.72f, .72f, c.Accent)])
            f.M.Felt(color).Box(top + Around.Waist(turn, radius, .055f), V(.115f, .012f, .165f), .01f, .002f, Turned(0, turn * 360 + 12, 0));
        // A stack that leans outwards by .02 a coin. The step of .075 is more than a coin's
        // thickness of .064, so the coins stay distinct.
        for (var i = 0; i < 3; i++)
            f.M.Metal(0xE08A4A).Skirt(top + Around.Waist(.95f, .62f + i * .02f, .08f + i * .075f), .032f, .12f, .12f, .02f);
        var cloth = f.M.Felt(Dye.Deep(c.Large));
        for (var i = 0; i < 12; i++)
            cloth.Cone(top + Around.Waist(i / 12f, 1.0f, -.08f), top + Around.Waist(i / 12f, 1.0f, -.26f), .12f, .05f, .03f);
        // The table hides the chest, so the bell hangs at the front, just beyond the edge's 1.08.
        f.BellPlace = top + V(0, -.16f, 1.10f);
    }

    /// <summary>A tower of coins that has never fallen.</summary>
    public static void CoinHat(Figure f, Dye c)
    {
        var at = f.H(0, .94f, -.05f);
        // The remainder gives sideways shifts of -.05, .05 and 0, then the same again, so the
        // tower looks unsteady. The upper three coins go on HairTip.
        for (var i = 0; i < 6; i++)
            f.M.At(i < 3 ? "Head" : "HairTip").Metal(i % 2 == 0 ? 0xE08A4A : Dye.Brass)
                .Skirt(at + V(i * 5 % 3 * .05f - .05f, i * .135f, 0), .058f, .46f - i * .022f, .46f - i * .022f, .03f);
    }

    /// <summary>Every key that was ever lost.</summary>
    public static void KeyCrown(Figure f, Dye c)
    {
        var rim = f.H(0, .72f, -.03f);
        f.M.At("Head").Metal(Dye.Brass).Skirt(rim, .11f, .50f, .56f, .03f);
        for (var i = 0; i < 7; i++)
        {
            f.M.Metal(Dye.Brass).Cone(rim + Around.Waist(i / 7f, .52f, .05f), rim + Around.Waist(i / 7f, .66f, .52f), .11f, .03f, .04f)
                .Ball(rim + Around.Waist(i / 7f, .67f, .58f), .07f);
            // These three are neighbours, point 0 and one to each side, so the keys leave one open
            // stretch. The points themselves are already drawn by then.
            if (i is 0 or 1 or 6)
                continue;
            var at = rim + Around.Waist(i / 7f, .64f, -.12f);
            // 51 degrees is about a seventh of a turn, which makes each key's ring face outwards
            // like its point.
            f.M.Metal(Dye.Tin).Ring(at, .075f, .028f, Turned(90, i * 51, 0)).Cone(at - V(0, .07f, 0), at - V(0, .38f, 0), .028f, .028f)
                .Box(at - V(0, .34f, 0), V(.07f, .035f, .07f), .01f);
        }
        f.M.Felt(c.Accent).Ball(rim + V(0, .02f, .56f), .075f).Lit(.5f);
    }

    public static void LongTail(Figure f, Dye c)
    {
        var foot = V(-.06f, f.Waist + .14f, -.28f);
        (float Out, float Up)[] ends = [(1.56f, .16f), (1.62f, .62f), (1.46f, 1.08f)];
        for (var i = 0; i < ends.Length; i++)
        {
            var end = V(-ends[i].Out, ends[i].Up, -.40f);
            // The tails share a foot and part from there. The third point lies two thirds of the
            // way out and .16 below the straight line, so the tail sags before its tip.
            Vector3[] way = [foot, foot + V(-.40f, -.16f + i * .10f, -.12f), Maths.Lerp(foot, end, .66f) - V(0, .16f, 0), end];
            // Each piece ends with the radius the next begins with (.063 after the first), so the
            // tail thickens to .127 without steps.
            for (var part = 0; part < 9; part++)
                f.M.At("Cape").Felt(i == 1 ? c.Answer : c.Large)
                    .Cone(Around.Path(way, part / 9f), Around.Path(way, (part + 1) / 9f), .055f + part * .008f, .063f + part * .008f, .02f);
            f.M.Felt(c.Accent).Ball(end, V(.16f, .13f, .10f));
        }
    }

    /// <summary>Two more, and something to hold on to.</summary>
    public static void MoreBarrels(Figure f, Dye c)
    {
        var at = f.H(0, .84f, -.05f);
        for (var i = 0; i < 2; i++)
        {
            var wide = .48f - i * .12f;
            var middle = at + V(i * .08f, .28f + i * .50f, 0);
            // The cuts turn an egg shape into a barrel: .59 - .34 leaves .25 above and below the
            // middle for the first, and .20 for the second. So the lower spans .03 to .53 and the
            // upper .58 to .98.
            f.M.At(i == 0 ? "Head" : "HairTip").Wood(i == 0 ? c.Large : Dye.Pale(c.Large, .25f))
                .Ball(middle, V(wide * 1.12f, .40f - i * .06f, wide * 1.12f))
                .Box(middle + V(0, .59f - i * .05f, 0), V(1, .34f, 1), .02f).Cut().Box(middle - V(0, .59f - i * .05f, 0), V(1, .34f, 1), .02f).Cut();
            foreach (var y in (ReadOnlySpan<float>)[-.14f, .14f])
                f.M.Metal(c.Accent).Ring(middle + V(0, y, 0), wide * 1.06f, .038f);
        }
        var kite = at + V(-.62f, 1.30f, 0);
        // The string starts at the middle of the upper barrel's lid, so its .08 and .98 must
        // change along with the barrels.
        f.M.At("HairTip").Yarn(c.Accent).Cone(at + V(.08f, .98f, 0), kite - V(0, .1f, 0), .018f, .018f);
        // Two cones joined at their wide ends, cut to a sheet of .04 to each side (.30 - .26).
        f.M.Felt(c.Answer).Cone(kite, kite + V(0, .44f, 0), .25f, .03f, .06f).Cone(kite, kite - V(0, .46f, 0), .25f, .03f, .06f)
            .Box(kite + V(0, 0, .30f), V(1, 1, .26f), .01f, .02f).Cut().Box(kite - V(0, 0, .30f), V(1, 1, .26f), .01f, .02f).Cut();
        f.M.Yarn(c.Accent)
            .Strand(.024f, .018f, kite - V(0, .42f, 0), kite + V(-.30f, -.50f, 0), kite + V(-.52f, -.34f, 0), kite + V(-.78f, -.44f, 0));
    }
}
