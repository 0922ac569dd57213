/*
 * Builds the large pieces that figures carry behind them, from parasols and petal wheels to
 * drawers, masks and a tub. The pieces with a choice of size or number, Parasol and PetalWheel,
 * are functions that return a Worn, and their shapes are made only when that is called with a
 * figure and its dyes. The others take the figure and the dyes directly. Positions start from the
 * neck, the head or the full height, mostly with a negative Z, which is behind the body. Around
 * turns a part of a full circle into a place on a ring or wheel, and many loops rest on it.
 */
using Vantoria.Content.Art.Figures;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>
/// Cape is the one bone named in this class, and each piece names it before its first shape. The
/// pieces keep no state of their own between calls.
/// </summary>
internal static class OnTheBack
{
    /// <summary>Blossoms over the head, in storeys.</summary>
    public static Worn Parasol(int storeys) => (f, c) =>
    {
        Vector3 foot = V(0, f.Neck - .35f, -.30f), at = V(0, f.Height + .16f, -.22f);
        // The pole grows by .36 for each storey while the roofs climb by .37, so its end stays
        // hidden inside the knob on top.
        f.M.At("Cape").Wood(Dye.Oak).Cone(foot, at + V(0, storeys * .36f, 0), .038f, .034f);
        var wide = 1.06f;
        for (var i = 0; i < storeys; i++)
        {
            // The flat ball is cut from below to hollow out the roof. Its measures follow `wide`,
            // so smaller storeys keep the same shape.
            f.M.Felt(i % 2 == 0 ? c.Large : Dye.Cream).Skirt(at + V(0, .13f, 0), .13f, wide, wide * .30f, .04f)
                .Ball(at - V(0, .09f, 0), V(wide * .93f, .14f, wide * .93f), .02f).Cut();
            var blossoms = f.M.Felt(i % 2 == 0 ? 0xFFE0F0 : c.Large);
            // Blossoms per storey go 9, 7, 5, 3, 1. From a sixth storey on the count is negative
            // and the loop adds none.
            var count = 9 - i * 2;
            for (var k = 0; k < count; k++)
                blossoms.Ball(at + Around.Waist(k / (float)count, wide * .98f, .0f), V(.17f, .125f, .17f), .01f);
            at += V(0, .37f, 0);
            // Each roof has .70 of the width below it: 1.06, .742, .519. This comes after the
            // blossoms, which need the old width.
            wide *= .70f;
        }
        // The loop leaves `at` one step above the last roof, so the knob is lowered again to touch
        // it.
        f.M.Felt(c.Accent).Ball(at - V(0, .08f, 0), .11f);
    };

    public static void Jar(Figure f, Dye c)
    {
        var middle = V(.22f, f.Neck + .20f, -.60f);
        f.M.At("Cape").Metal(c.Large).Skirt(middle, .66f, .60f, .60f, .17f).Skirt(middle + V(0, .66f, 0), .16f, .50f, .50f, .03f, blend: .06f)
            .Lit(.5f);
        f.M.Metal(Dye.Pale(c.Large, .7f)).Ring(middle + V(0, .80f, 0), .50f, .065f);
        f.M.Felt(c.Accent).Ball(middle + V(0, .80f, 0), V(.44f, .10f, .44f)).Lit(.3f);
        f.M.Wood(Dye.Oak).Cone(middle + V(.10f, .60f, 0), middle + V(.46f, 1.36f, 0), .045f, .055f);
        // A direction of nearly unit length, forward and to the side, so that the label is not
        // hidden behind the body. It lies about 51 degrees from Z, and the label's turn of 51 must
        // change with it.
        var front = V(.78f, 0, .62f);
        f.M.Felt(Dye.Cream).Box(middle + front * .59f + V(0, .06f, 0), V(.30f, .25f, .05f), .04f, .02f, Turned(0, 51, 0));
        f.M.Felt(c.Accent).Ball(middle + front * .65f + V(0, .06f, 0), V(.11f, .12f, .06f));
    }

    /// <summary>Petals that turn about their heart.</summary>
    public static Worn PetalWheel(int petals, float length) => (f, c) =>
    {
        // A petal reaches .66 + .36 = 1.02 times `length` from the hub. The second choice lifts
        // the hub so that long petals clear the ground: with a length of 1 the lowest tip just
        // comes to zero.
        var hub = V(0, MathF.Max(f.Neck + .26f, length + .02f), -.46f);
        // One solid for each colour. The loop fills both at once, and the inner ring lies .06 in
        // front of the outer one.
        Solid[] rings = [f.M.At("Cape").Felt(c.Large), f.M.At("Cape").Felt(c.Accent)];
        for (var i = 0; i < petals; i++)
        {
            // Petal widths are divided by the number of petals, so the wheel stays equally full.
            // The inner ring is shifted by half a step: with 8 petals the outer ones stand at 0,
            // .125 and so on, the inner ones at .0625, .1875.
            var turn = i / (float)petals;
            rings[0].Ball(Around.Wheel(hub, turn, length * .66f), V(length * 2.0f / petals, length * .36f, .055f), .006f, Around.Spoke(turn));
            rings[1].Ball(Around.Wheel(hub + V(0, 0, .06f), turn + .5f / petals, length * .46f), V(length * 1.5f / petals, length * .26f, .05f),
                .006f, Around.Spoke(turn + .5f / petals));
        }
        f.M.Yarn(Dye.Deep(c.Accent)).Ball(hub + V(0, 0, .08f), V(.26f, .26f, .10f));
    };

    /// <summary>Four round panels, one for each kind of luck.</summary>
    public static void CloverLeaf(Figure f, Dye c)
    {
        var hub = V(0, f.Neck + .24f, -.40f);
        f.M.At("Cape").Wood(c.Accent).Cone(hub, hub - V(.10f, 1.02f, .1f), .055f, .05f);
        for (var i = 0; i < 4; i++)
        {
            // The extra .125 puts the leaves on the diagonals. Neighbouring centres are .68 *
            // 1.414, about .96, apart, a little less than two radii of .49, so the leaves touch.
            var at = Around.Wheel(hub, i / 4f + .125f, .68f);
            // A Skirt lies flat by itself; the turn of 90 degrees stands it up to face forward.
            f.M.Felt(c.Large).Skirt(at, .045f, .49f, .49f, .03f, Turned(90, 0, 0));
            f.M.Felt(Dye.Pale(c.Large)).Ring(at + V(0, 0, .035f), .37f, .03f, Turned(90, 0, 0));
            f.M.Felt(i % 2 == 0 ? c.Accent : Dye.Cream).Ball(at + V(0, 0, .05f), V(.13f, .13f, .03f));
        }
    }

    public static void Drawers(Figure f, Dye c)
    {
        const float high = .43f, wide = .46f;
        var foot = V(0, .34f, -.50f);
        for (var row = 0; row < 4; row++)
        {
            // Rows are stacked by `high`, and each box has half of that as its half height, so
            // they meet without a gap. The rows hold 4, 3, 2 and 1 drawers.
            var middle = foot + V(0, row * high, 0);
            var count = 4 - row;
            f.M.At("Cape").Wood(c.Accent).Box(middle, V(count * wide / 2 + .05f, high / 2, .18f), .03f)
                .Box(middle + V(0, high / 2, 0), V(count * wide / 2 + .10f, .04f, .23f), .02f);
            var fronts = f.M.Wood(c.Large);
            var knobs = f.M.Metal(Dye.Brass);
            for (var i = 0; i < count; i++)
            {
                // A fixed rule, so the same drawers stand open each time: the first in the lowest
                // row, where 0 % 4 is 0, and the second in the row above, where 5 + 3 = 8.
                var open = (row * 5 + i * 3) % 4 == 0 ? .32f : .03f;
                // X centres the row: four drawers lie at -.69, -.23, .23 and .69. Half of `open`
                // goes into the position and half into the depth, so the back stays at .15 while
                // the front moves out to .19 + `open`.
                var at = middle + V((i - (count - 1) / 2f) * wide, 0, .17f + open / 2);
                fronts.Box(at, V(.19f, .155f, .02f + open / 2), .02f, .002f);
                knobs.Ball(at + V(0, 0, .05f + open / 2), .045f, .002f);
            }
        }
    }

    public static void Striker(Figure f, Dye c)
    {
        // The board's centre and half height are worked out from these two ends, so it grows with
        // the figure. The marks are measured from the figure's height, so they show above the
        // head.
        Vector3 foot = V(0, .22f, -.40f), top = V(0, f.Height + .92f, -.40f), middle = (foot + top) / 2;
        f.M.At("Cape").Wood(c.Large).Box(middle, V(.25f, (top.Y - foot.Y) / 2, .055f), .05f).Box(foot, V(.44f, .09f, .15f), .04f)
            .Ball(top + V(0, .04f, 0), V(.40f, .34f, .06f), .04f);
        var marks = f.M.Felt(Dye.Cream);
        for (var i = 0; i < 6; i++)
            marks.Box(V(0, f.Height - .06f + i * .155f, -.34f), V(i % 2 == 0 ? .16f : .10f, .026f, .02f), .01f, .002f);
        f.M.Felt(c.Accent).Ball(V(0, f.Height + .28f, -.30f), V(.13f, .085f, .07f));
        f.M.Metal(Dye.Brass).Ball(top + V(0, .06f, .08f), V(.20f, .20f, .09f)).Lit(.2f);
    }

    public static void Shell(Figure f, Dye c)
    {
        var foot = V(0, f.Neck - .26f, -.36f);
        // Two solids for two colours, filled in turn by the loop: five ribs of the first and four
        // of the second.
        Solid[] ribs = [f.M.At("Cape").Felt(c.Large), f.M.At("Cape").Felt(Dye.Pale(c.Large, .75f))];
        for (var i = 0; i < 9; i++)
        {
            // The ribs fan out to .212 of a circle, about 76 degrees, on each side. Their outer
            // ends lie some .47 apart and have a radius of .245, so neighbours touch and the fan
            // has no gaps.
            float turn = (i - 4) * .053f;
            var end = Around.Wheel(foot, turn, 1.42f - Abs(i - 4) * .055f) + V(0, 0, .10f);
            ribs[i % 2].Cone(foot, end, .05f, .245f, .01f);
        }
        f.M.Metal(Dye.Brass).Ball(foot + V(0, .02f, .02f), V(.20f, .13f, .12f));
    }

    /// <summary>Two pans as wings, handles up, with today's offer.</summary>
    public static void Pans(Figure f, Dye c)
    {
        foreach (var x in Figure.Sides)
        {
            // `up` is longer than one, about 1.18, so the handle runs from about .45 to 1.15 from
            // the middle of the pan and begins under the rim.
            Vector3 at = V(x * .86f, f.Neck - .16f, -.30f), up = V(x * .62f, 1, 0);
            // The second skirt is smaller and .07 further forward, so cutting it out leaves a
            // floor and a wall.
            f.M.At("Cape").Metal(c.Large).Skirt(at, .075f, .40f, .50f, .03f, Turned(90, 0, 0))
                .Skirt(at + V(0, 0, .07f), .06f, .35f, .44f, .02f, Turned(90, 0, 0)).Cut();
            f.M.Wood(c.Accent).Cone(at + up * .38f, at + up * .98f, .065f, .085f);
            f.M.Felt(0xFFD070).Ball(at + V(0, 0, .02f), V(.33f, .33f, .05f)).Lit(.2f);
            f.M.Felt(0xFFF2B0).Box(at + V(.02f, .02f, .08f), V(.10f, .10f, .05f), .03f, .01f, Turned(0, 0, 20));
        }
    }

    /// <summary>A paper moon on a stick.</summary>
    public static void Moon(Figure f, Dye c)
    {
        var hub = V(0, f.HeadHeight + .10f, -.34f);
        // The cut disc has a half depth of .3 against .07 and goes right through. Its far edge
        // lies .56 + .82 = 1.38 from the hub, beyond the moon's 1.10, so a crescent is left and
        // not a ring.
        f.M.At("Cape").Felt(c.Large).Skirt(hub, .07f, 1.10f, 1.10f, .05f, Turned(90, 0, 0))
            .Skirt(hub + V(.50f, .26f, 0), .3f, .82f, .82f, .02f, Turned(90, 0, 0), .03f).Cut().Lit(.7f);
        f.M.Yarn(Dye.Ink).Cone(hub + V(.52f, .98f, .02f), hub + V(.54f, .62f, .04f), .016f, .016f);
        f.M.Felt(c.Accent).Star(hub + V(.55f, .50f, .05f), .17f).Lit(.7f);
        var craters = f.M.Felt(Dye.Deep(c.Large, .88f));
        // The craters must lie on what is left of the disc: each is more than 1.3 from the centre
        // of the cut, whose radius is .82.
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.86f, .10f, .11f), (-.62f, -.55f, .13f), (-.10f, -.90f, .09f)])
            craters.Ball(hub + V(x, y, .06f), V(r, r, .03f), .002f);
    }

    /// <summary>A flower that can be heard.</summary>
    public static void Trumpet(Figure f, Dye c)
    {
        Vector3 hub = V(.62f, f.Neck + .98f, -.36f);
        // The tilt of the whole flower. Petals and bell are laid out upright and then turned by
        // it, so they stay together when it changes.
        var turn = Turned(58, -24, -22);
        f.M.At("Cape").Felt(Dye.Leaf).Strand(.05f, .065f, V(0, f.Neck - .40f, -.28f), V(.22f, f.Neck + .1f, -.52f), hub);
        // Six petals, 60 degrees apart. In the product the petal's own spin acts first and the
        // tilt of the flower second; the other order would swing the petals out of the flower's
        // plane.
        var petals = f.M.Felt(c.Large);
        for (var i = 0; i < 6; i++)
            petals.Ball(hub + Vector3.Transform(Around.Waist(i / 6f, .50f, 0), turn), V(.22f, .045f, .36f), .01f,
                Quaternion.Normalize(turn * Turned(0, i * 60, 0)));
        f.M.Felt(c.Accent).Skirt(hub + Vector3.Transform(V(0, .26f, 0), turn), .26f, .16f, .38f, .03f, turn)
            .Skirt(hub + Vector3.Transform(V(0, .34f, 0), turn), .24f, .10f, .33f, .02f, turn).Cut();
    }

    public static void Wardrobe(Figure f, Dye c)
    {
        float top = f.Height + .72f;
        var frame = f.M.At("Cape").Metal(Dye.Brass);
        foreach (var x in Figure.Sides)
            frame.Cone(V(x * .96f, .14f, -.46f), V(x * .96f, top, -.46f), .04f, .04f).Ball(V(x * .96f, .09f, -.46f), .09f);
        frame.Cone(V(-1.02f, top, -.46f), V(1.02f, top, -.46f), .04f, .04f).Cone(V(-.96f, .16f, -.46f), V(.96f, .16f, -.46f), .035f, .035f);
        int[] costumes = [c.Large, Dye.Cream, c.Accent, 0x6AB0A8];
        for (var i = 0; i < 4; i++)
        {
            // The factor i - 1.5 centres the four costumes at -.78, -.26, .26 and .78, inside the
            // posts at .96.
            var at = V((i - 1.5f) * .52f, top - .16f, -.46f);
            f.M.Felt(costumes[i]).Skirt(at - V(0, .62f, 0), .36f, .25f, .12f, .05f)
                .Cone(at - V(.16f, .30f, 0), at - V(-.16f, .30f, 0), .10f, .10f).Cone(at - V(0, .3f, 0), at + V(0, .08f, 0), .03f, .02f);
        }
    }

    public static void Tub(Figure f, Dye c)
    {
        var middle = V(0, f.Neck - .26f, -.58f);
        f.M.At("Cape").Wood(Dye.Oak).Skirt(middle, .34f, .56f, .74f, .04f);
        // The tub widens from .56 to .74, which gives about .61 and .70 at the heights of the two
        // hoops. Their radii follow that, and a changed tub needs new ones.
        f.M.Metal(c.Large).Ring(middle - V(0, .16f, 0), .62f, .04f).Ring(middle + V(0, .18f, 0), .69f, .04f);
        var foam = f.M.Felt(0xF8FCFF);
        for (var i = 0; i < 7; i++)
            foam.Ball(middle + Around.Waist(i / 7f, .46f, .38f), .22f + i % 2 * .05f, .03f);
        foam.Lit(.5f);
    }

    public static void Masks(Figure f, Dye c)
    {
        int[] faces = [c.Large, Dye.Cream, c.Accent, 0x6AB0A8, 0xF0C85A];
        var hub = V(0, f.Neck - .10f, -.42f);
        for (var i = 0; i < faces.Length; i++)
        {
            // The middle mask gets turn 0 and the outer ones .208 of a circle, about 75 degrees to
            // each side.
            var turn = (i - 2) * .104f;
            var at = Around.Wheel(hub, turn, 1.42f);
            var lean = Around.Spoke(turn);
            f.M.At("Cape").Wood(Dye.Oak).Cone(hub, at, .03f, .028f);
            f.M.Felt(faces[i]).Ball(at, V(.30f, .37f, .10f), .02f, lean);
            var holes = f.M.Felt(Dye.Ink);
            // Eyes and mouth are offsets in the mask's own frame, turned by `lean` before they are
            // added. Otherwise they would slide off the tilted masks.
            foreach (var x in Figure.Sides)
                holes.Ball(at + Vector3.Transform(V(x * .11f, .07f, .085f), lean), V(.055f, .07f, .03f), .002f, lean);
            // Two laugh, two weep, and one has not made up its mind.
            var smile = i == 2 ? 0 : i % 2 == 0 ? -.06f : .06f;
            // A negative `smile` lowers the middle of the mouth and so lifts its corners. The
            // first and last mask laugh, the second and fourth weep, and the middle one has a
            // straight mouth.
            holes.Strand(.024f, .024f, at + Vector3.Transform(V(-.11f, -.13f, .09f), lean), at + Vector3.Transform(V(0, -.13f + smile, .10f), lean),
                at + Vector3.Transform(V(.11f, -.13f, .09f), lean));
        }
    }
}
