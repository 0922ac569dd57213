/*
 * Builds a lift, a hatch of honeycomb and the two ends of a wormhole. The lift is drawn in its own
 * recipe, whereas the hatch and the cells hand their colours to CombDoor and Cell, so that a
 * change there reaches whatever is built with them. Frames are drawn on Turn and stay; the lift,
 * the wheel, the parts of the comb and the swirl are nodes that the moments move.
 */
using static System.MathF;
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks in the halls of the Honeycomb Moon.
internal static partial class Gimmicks
{
    /// <summary>Over the heads of the units below.</summary>
    public const float CellMiddle = 3.5f;

    static readonly Dictionary<string, (int Triangles, Action<Gimmick> Make)> moon = new()
    {
        // Units that lie on it are carried along.
        ["Wax Lift"] = (3000, g =>
        {
            g.Swing = 6;
            // The wheel's node is at the height of its hub, 3.92, so it turns on the spot.
            g.Node("Lift", P(0, .2f)).Node("Wheel", P(0, 3.92f, -.4f));
            foreach (var x in sides)
            {
                g.M.At("Turn").Wood(Wood).Cone(P(x * 1.52f, .05f, -.44f), P(x * 1.52f, 3.9f, -.44f), .11f, .09f);
                g.M.Felt(0xC8702E).Skirt(P(x * 1.52f, .10f, -.40f), .10f, .30f, .22f, .05f);
            }
            g.M.Wood(DarkWood).Cone(P(-1.62f, 3.9f, -.44f), P(1.62f, 3.9f, -.44f), .10f, .10f);
            g.M.At("Wheel").Wood(0xE0B070).Ring(P(0, 3.92f, -.28f), .28f, .09f, Turned(90, 0, 0));
            g.M.Wood(DarkWood).Cone(P(-.26f, 3.92f, -.28f), P(.26f, 3.92f, -.28f), .045f, .045f)
                .Cone(P(0, 3.66f, -.28f), P(0, 4.18f, -.28f), .045f, .045f);
            g.M.At("Lift").Felt(0xE8963E).Box(P(0, .16f, .04f), V(1.36f, .12f, .58f), .06f);
            g.M.Felt(0xFFD878).Box(P(0, .27f, .04f), V(1.40f, .045f, .62f), .04f);
            for (var i = 0; i < 6; i++)
            {
                // Cells 2 and 3 would be at -.23 and .23, where the badge goes.
                if (i is 2 or 3)
                    continue;
                Hexagon(g.M.Felt(0xFFC24A), P(-1.15f + i * .46f, .15f, .62f), .13f, .04f);
            }
            Badge(g, "Lift", P(0, .15f, .66f), .15f);
            g.Moment("down");
            g.Moment("rises", new Change("Lift", P(0, 1.3f)), new("Wheel", default, V(0, 0, 60)));
            // Height and turn are counted from "down" and keep in step: 1.3 up for 60 degrees, 2.6
            // for 120. With other heights the wheel would seem to slip.
            g.Moment("up", new Change("Lift", P(0, 2.6f)), new("Wheel", default, V(0, 0, 120)));
        }),

        // Dark where the other door is light: it is open while that one is shut.
        ["Comb Hatch"] = (4600, g => CombDoor(g, 0x9A5A8A, 0x8A4A7C, 0x6A3462, 0x5E2C58)),

        // Two ends of a wormhole: units that fly into the first cell come out of the second, and are sticky for a moment.
        ["Cell"] = (3000, g => Cell(g, 0xFFB02E, isWayIn: true)),
        ["Far Cell"] = (3000, g => Cell(g, 0xFFD86A, isWayIn: false)),
    };

    /// <summary>
    /// Draws a door of six rows of cells in a frame. The first two colours are for the rows by
    /// turns, the last two for the smaller cells set into them.
    /// </summary>
    static void CombDoor(Gimmick g, int light, int dark, int lightCell, int darkCell)
    {
    string[] parts = ["Low", "Middle", "High"];
    // Folded up like a blind.
    g.Node("Comb", P(0, CombTop));
    for (var i = 0; i < 3; i++)
        g.Node(parts[i], P(0, .7f + i * 1.02f), "Comb");
    foreach (var x in sides)
    {
        g.M.At("Turn").Felt(0xC8702E).Box(P(x * .98f, 2.0f, -.1f), V(.20f, 2.0f, .34f), .10f);
        g.M.Felt(0xE8963E).Box(P(x * .98f, .14f, -.08f), V(.30f, .15f, .42f), .08f);
    }
    g.M.Felt(0xC8702E).Box(P(0, 4.04f, -.1f), V(1.30f, .26f, .38f), .12f);
    g.M.Felt(0xFFD05A).Ball(P(-.5f, 3.80f, .28f), V(.13f, .24f, .08f)).Ball(P(-.24f, 3.86f, .28f), V(.10f, .16f, .08f))
        .Ball(P(.62f, 3.82f, .28f), V(.12f, .20f, .08f)).Lit(.4f);
    Badge(g, "Turn", P(0, 4.06f, .32f), .20f);
    for (var row = 0; row < 6; row++)
        for (var i = 0; i < (row % 2 == 0 ? 2 : 3); i++)
        {
            // Even rows have two cells, at -.30 and .30, odd ones three, at -.60, 0 and .60; this
            // half step makes the comb. Two rows share a part: row 5 is at height 3.12 and belongs
            // to parts[2], "High".
            var at = P((i - (row % 2 == 0 ? .5f : 1)) * .60f, .42f + row * .54f, 0);
            var cell = g.M.At(parts[row / 2]).Felt(row % 2 == 0 ? light : dark);
            Hexagon(cell, at, .345f, .12f);
            Hexagon(g.M.Felt(row % 2 == 0 ? lightCell : darkCell), at + V(0, 0, .09f), .19f, .06f);
        }
    g.Moment("shut");
    g.Moment("folds", new Change("Low", P(0, .95f)), new("Middle", P(0, .55f)), new("High", P(0, .25f)));
    // The lower a part, the farther it rises: the middles of the three, at .69, 1.77 and 2.85, end
    // up between 3.05 and 3.30. As they then overlap, Low and Middle also go back by .12 and .06,
    // or their cells would lie in one plane.
    g.Moment("open", new Change("Low", P(0, 2.36f, -.12f)), new("Middle", P(0, 1.40f, -.06f)), new("High", P(0, .45f)));
    }

    /// <summary>
    /// Draws either end of the wormhole round CellMiddle. Only the way in gets places to hit, and
    /// its swirl winds and turns the other way from that of the far end.
    /// </summary>
    static void Cell(Gimmick g, int honey, bool isWayIn)
    {
        const float up = CellMiddle;
        g.Swing = 0;
        g.Node("Comb", P(0, up)).Node("Swirl", P(0, up, .06f), "Comb");
        var wall = g.M.At("Comb").Felt(0xE8963E);
        Hexagon(wall, P(0, up), 1.22f, .24f);
        // Three boxes, each turned by 60 degrees, together cut a six-sided hole: .87 and .5 are
        // the cosine and sine of 30 degrees, so their corners lie .95 from the middle. The wall
        // reaches to 1.22, which leaves a rim.
        for (var i = 0; i < 3; i++)
            wall.Box(P(0, up, .2f), V(.95f * .87f, .95f * .5f, .30f), .03f, .01f, Lean(i * 60)).Cut();
        g.M.Felt(0x7A3440).Ball(P(0, up, -.16f), V(1, 1, .06f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.92f, .62f), (.98f, .40f), (0, -1.14f)])
            g.M.Felt(0xFFD05A).Ball(P(x, up + y, .22f), V(.17f, .20f, .09f)).Ball(P(x + .03f, up + y - .24f, .22f), V(.10f, .16f, .07f), .06f);
        g.M.Yarn(Rope).Cone(P(0, up + 1.15f), P(0, 9, 0), .06f, .06f);
        if (isWayIn)
        {
            // Three targets on the rim, 120 degrees apart: the first is at the top, 1.12 over the
            // middle, the others .56 below it and .97 to the sides.
            foreach (var i in (ReadOnlySpan<int>)[0, 1, 2])
                g.HitMe("Comb", P(Sin(i * PI * 2 / 3) * 1.12f, up + Cos(i * PI * 2 / 3) * 1.12f, .20f), .13f);
        }
        // honey that turns
        for (var arm = 0; arm < 3; arm++)
        {
            var points = Enumerable.Range(0, 7).Select(i =>
            {
                // An arm goes outwards from .16 to .82, which keeps its line inside the hole, and
                // winds by .42 radians a step, 2.52 in all.
                float far = .16f + i * .11f, a = arm * PI * 2 / 3 + i * (isWayIn ? .42f : -.42f);
                return P(Sin(a) * far, up + Cos(a) * far, .02f);
            }).ToArray();
            g.M.At("Swirl").Felt(honey).Strand(.07f, .13f, points).Lit(.9f);
        }
        g.M.Felt(0xFFF0B0).Ball(P(0, up, .04f), V(.20f, .20f, .08f)).Lit(1.2f);
        g.Sheers.Add(new("Comb", () => Shape.Circle(0, 0, 92), 0xFFE08A, .5f, 70, new(-1.7f, -1.7f), new(1.7f, 1.7f), InFront: true));
        g.Moment("turns");
        // The sign goes with that of the arms above; change both together, or one end would turn
        // against its own spiral.
        g.Moment("swallows", new Change("Swirl", default, V(0, 0, isWayIn ? 200 : -200), 1.15f));
    }
}
