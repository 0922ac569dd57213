/*
 * Builds the scales, the weights that hang on springs, the cloth with four holes and the terraces.
 * A table leads from a name to a count of triangles and a function, which receives a Gimmick and
 * gives it nodes, shapes and moments. The weights share Sprung, which hangs the shapes of a
 * callback on a spring as long as SpringOf says, and the terraces share Terrace, which stacks
 * steps. A node has to exist before shapes are placed at it, and shapes go to the node last chosen
 * with At until another is chosen.
 */
using static System.MathF;
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// What is weighed in the Button Quarry, and on what.
internal static partial class Gimmicks
{
    /// <summary>Of the scales: the height of the beam, half of it, and the length of the threads on which the pans hang.</summary>
    public const float ScalesHeight = 5.6f, HalfBeam = 2.5f, PanThreads = 4.75f;

    /// <summary>Holes of the button on which the beam turns: so many weights it can ask for.</summary>
    public const int Holes = 4;

    /// <summary>Of one terrace.</summary>
    public const float TerraceStep = .9f;

    /// <summary>Half of the way from hole to hole, from which a button came off.</summary>
    public const float HoleApart = 1.7f;

    /// <summary>
    /// Kept apart from the other colours because the Lead Button alone here is made of it.
    /// </summary>
    const int Lead = 0x6A7296;

    /// <summary>
    /// A property, so each read makes a new table. Whoever looks up often should keep the result.
    /// </summary>
    static Dictionary<string, (int Triangles, Action<Gimmick> Make)> Quarry => new()
    {
        // A tape measure on a pencil, and a button in the middle whose holes want to be filled.
        ["Great Scales"] = (5200, g =>
        {
            g.Swing = 0;
            var pivot = P(0, ScalesHeight);
            // The pans come to rest at 5.6 - 4.75 = .85 above the ground. They are nodes of their
            // own and do not name the beam as theirs, so a tilt of the beam has to be matched by
            // moving the pans.
            g.Node("Beam", pivot).Node("Near Pan", P(-HalfBeam, ScalesHeight - PanThreads)).Node("Far Pan", P(HalfBeam, ScalesHeight - PanThreads));
            g.M.At("Turn").Wood(0xE8685A).Cone(P(0, .3f, -.3f), P(0, ScalesHeight - .7f, -.3f), .15f, .15f);
            g.M.Wood(0xF0CFA0).Cone(P(0, ScalesHeight - .72f, -.3f), P(0, ScalesHeight - .2f, -.3f), .15f, .05f);
            g.M.Felt(0xF08AA0).Box(P(0, .16f, -.3f), V(.52f, .16f, .40f), .08f);
            g.M.Metal(0xD8DCEC).Skirt(P(0, .42f, -.3f), .12f, .18f, .18f, .03f);
            g.M.At("Beam").Felt(0xF8D25A).Box(pivot, V(HalfBeam + .16f, .13f, .06f), .05f);
            // Sixteen marks of the tape, up to 8 * .29 = 2.32 on either side and so short of the
            // beam's end at 2.66. The middle is left out for the dial. Every fourth mark is longer
            // but sits lower, so the upper ends stay nearly level: .02 + .10 against .06 + .055.
            for (var i = -8; i <= 8; i++)
                if (i != 0)
                    g.M.Felt(0x5A3A4A).Box(pivot + P(i * .29f, i % 4 == 0 ? .02f : .06f, .07f), V(.018f, i % 4 == 0 ? .10f : .055f, .012f), .01f);
            foreach (var x in sides)
                g.M.Metal(Brass).Ball(pivot + P(x * HalfBeam, 0, .06f), V(.13f, .13f, .07f));
            foreach (var x in sides)
            {
                // The same two points as the nodes above and the ends of the beam. Both are worked
                // out from the constants, so pans, threads and beam stay together when a measure
                // changes.
                var (pan, end) = (P(x * HalfBeam, ScalesHeight - PanThreads), P(x * HalfBeam, ScalesHeight));
                g.M.At(x < 0 ? "Near Pan" : "Far Pan").Wood(x < 0 ? 0x5AB0A4 : 0xE88A6A).Skirt(pan + P(0, .05f), .09f, .92f, .98f, .05f);
                g.M.Wood(x < 0 ? 0x8AD8C8 : 0xF8B890).Ring(pan + P(0, .13f), .93f, .06f);
                foreach (var side in sides)
                    g.M.Yarn(Cream).Cone(pan + P(side * .88f, .12f, -.1f), end - P(0, .1f), .028f, .028f);
            }
            // its dial
            var (at, flat) = (pivot + P(0, 0, .14f), Turned(90, 0, 0));
            // Placed at "Turn" and not at "Beam", so the dial with its holes does not tilt along
            // with the beam.
            g.M.At("Turn").Wood(0xB48ACC).Skirt(at, .08f, .50f, .50f, .05f, flat);
            g.M.Wood(0xD8B4E8).Ring(at + P(0, 0, .08f), .47f, .07f, flat);
            for (var i = 0; i < Holes; i++)
            {
                // Odd and even choose the column, the first two the lower row: 0 is lower left, 1
                // lower right, 2 upper left, 3 upper right. This layout has room for four only;
                // with a larger Holes, number 4 would land on number 2.
                var hole = at + P(i % 2 == 0 ? -.15f : .15f, i < 2 ? -.15f : .15f, .08f);
                g.M.At("Turn").Felt(0x3E2A4A).Ball(hole, V(.105f, .105f, .03f));
                // Counted from 1, as in the moment below. Both must spell the name alike, or the
                // filling is not found there.
                g.Node($"Filling {i + 1}", hole);
                g.M.At($"Filling {i + 1}").Metal(Brass).Ball(hole + P(0, 0, .03f), V(.115f, .115f, .06f));
            }
            // The fillings are built in their holes and shrunk to nothing here, so the button
            // waits with empty holes.
            g.Moment("waits", [.. Enumerable.Range(1, Holes).Select(i => new Change($"Filling {i}", Size: 0))]);
        }),
        ["Feather Pillow"] = (2600, g => Sprung(g, 0, .78f, () =>
        {
            // Modelled around the origin, because Sprung puts the node "Thing" there and measures
            // the spring from it.
            g.M.Felt(0xFFF6E8).Ball(P(0, 0), V(.86f, .56f, .44f)).Ball(P(-.66f, .40f), V(.20f, .18f, .18f), .14f).Ball(P(.66f, .40f), V(.20f, .18f, .18f), .14f)
                .Ball(P(-.66f, -.40f), V(.20f, .18f, .18f), .14f).Ball(P(.66f, -.40f), V(.20f, .18f, .18f), .14f);
            // The outer stripes are smaller, .47 high instead of .55, to follow the curve of the
            // pillow. At the middle the stripe reaches .06 + .41 = .47 forward and so shows just
            // in front of the felt at .44.
            foreach (var x in (ReadOnlySpan<float>)[-.36f, 0, .36f])
                g.M.Felt(0x8AC4DC).Ball(P(x, 0, .06f), V(.07f, .55f - Abs(x) * .22f, .41f - Abs(x) * .08f));
            g.M.Yarn(0xF4D8B0).Strand(.05f, .02f, P(.74f, .46f, .1f), P(.98f, .62f, .1f), P(1.12f, .56f, .1f));
        })),
        ["Button Crate"] = (2400, g => Sprung(g, 2, .52f, () =>
        {
            g.M.Wood(0xD89A5C).Box(P(0, -.04f), V(.52f, .40f, .40f), .05f);
            foreach (var y in (ReadOnlySpan<float>)[-.36f, .28f])
                g.M.Wood(0xF0C080).Box(P(0, y, .03f), V(.56f, .08f, .42f), .03f);
            // The buttons peak at .40 + .12 = .52, which is the top handed to Sprung, so the
            // spring begins right above them.
            foreach (var (x, color) in (ReadOnlySpan<(float, int)>)[(-.3f, 0xE8607A), (0, 0x5AA8A8), (.3f, 0xF2B84A)])
                g.M.Wood(color).Ball(P(x, .40f), V(.19f, .12f, .19f));
        })),
        ["Lead Button"] = (2000, g => Sprung(g, 3, .34f, () =>
        {
            var flat = Turned(90, 0, 0);
            // Kept in a variable because the ring is made before the holes: the cuts below must go
            // into the disc and not into the ring.
            var disc = g.M.Metal(Lead).Skirt(P(0, 0), .13f, .38f, .38f, .05f, flat);
            g.M.Metal(0x9AA2C4).Ring(P(0, 0, .12f), .33f, .06f, flat);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
                disc.Ball(P(x * .10f, y * .10f, .1f), V(.05f, .05f, .12f)).Cut();
        })),
        ["Cork"] = (1800, g => Sprung(g, 1, .50f, () =>
        {
            g.M.Wood(0xD8A878).Skirt(P(0, 0), .46f, .34f, .42f, .08f);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.14f, .18f), (.18f, .02f), (-.06f, -.22f), (.12f, -.30f)])
                g.M.Wood(0xA87850).Ball(P(x, y, .36f), V(.05f, .035f, .04f));
            g.M.Felt(0xE8607A).Ring(P(0, .40f), .42f, .05f);
        })),
        ["Flour Bag"] = (2200, g => Sprung(g, 1, .62f, () =>
        {
            g.M.Felt(0xFFF8EC).Ball(P(0, -.10f), V(.50f, .44f, .40f)).Cone(P(0, .20f), P(0, .40f), .30f, .16f, .1f);
            g.M.Yarn(0xE8607A).Ring(P(0, .38f), .17f, .06f);
            g.M.Felt(0xFFF8EC).Skirt(P(0, .50f), .09f, .12f, .24f, .04f);
            // an ear of wheat
            g.M.Felt(0xE0A040).Cone(P(0, -.38f, .38f), P(0, .10f, .36f), .03f, .03f);
            // Three pairs of grains at -.14, -.02 and .10, mirrored by the sign of x in both place
            // and lean.
            for (var i = 0; i < 3; i++)
                foreach (var x in sides)
                    g.M.Felt(0xE0A040).Ball(P(x * .09f, -.14f + i * .12f, .39f), V(.08f, .055f, .04f), .02f, Lean(x * -40));
        })),
        // The cloth from which the button came off. The thread still shows the way.
        ["Four Holes"] = (3000, g =>
        {
            g.Swing = 0;
            // The order matters to the pairs below: 0 is lower left, 1 upper right, 2 lower right,
            // 3 upper left. So 0-1 and 2-3 are the crossing stitches, and 1-2 and 3-0 the upright
            // sides.
            Vector3[] holes = [.. ((ReadOnlySpan<(float, float)>)[(-HoleApart, 1.9f), (HoleApart, 4.7f), (HoleApart, 1.9f), (-HoleApart, 4.7f)]).ToArray().Select(at => P(at.Item1, at.Item2))];
            foreach (var hole in holes)
            {
                g.M.At("Turn").Felt(0x4E4478).Ball(hole, V(1.0f, 1.0f, .05f));
                g.M.Yarn(0xFFF1D6).Ring(hole, 1.04f, .085f, Turned(90, 0, 0));
            }
            // over the cloth in front, and behind it between two stitches
            foreach (var (from, to) in (ReadOnlySpan<(int, int)>)[(0, 1), (2, 3)])
                g.M.Yarn(0x3E9AA8).Cone(holes[from] + P(0, 0, .1f), holes[to] + P(0, 0, .1f), .07f, .07f);
            // Three short dashes from .40 to .59 of the way. The holes are 2.8 apart and their
            // rims reach 1.125, about .40 of that, so the dashes stay on the cloth between the
            // rims.
            foreach (var (from, to) in (ReadOnlySpan<(int, int)>)[(1, 2), (3, 0)])
                for (var i = 0; i < 3; i++)
                    g.M.Yarn(0x8AC4CC).Cone(Maths.Lerp(holes[from], holes[to], .40f + i * .08f), Maths.Lerp(holes[from], holes[to], .43f + i * .08f), .045f, .045f);
            g.Moment("gape");
        }),
        // Steps out of which the quarry's buttons are cut.
        ["Low Terrace"] = (2600, g => Terrace(g, 1)),
        ["Terrace"] = (3400, g => Terrace(g, 2)),
        ["High Terrace"] = (4200, g => Terrace(g, 3)),
    };

    /// <summary>How far a spring is drawn out by what hangs on it.</summary>
    public static float SpringOf(int weight) => .32f + weight * .46f;

    /// <param name="top">From its middle up to the spring.</param>
    static void Sprung(Gimmick g, int weight, float top, Action thing)
    {
        // The hook is the upper end of the spring, measured from the thing's middle. For the Lead
        // Button, weight 3 and top .34, the length is .32 + 3 * .46 = 1.70 and the hook lies at
        // 2.04.
        var (hook, length) = (top + SpringOf(weight), SpringOf(weight));
        g.Swing = 14;
        g.Node("Thing", P(0, 0)).Node("Spring", P(0, hook));
        g.M.At("Thing");
        // Draws at the node chosen just before. The callback must leave that choice alone, since
        // the brass eye after it is meant for "Thing" too.
        thing();
        g.M.Metal(Brass).Ring(P(0, top - .04f), .08f, .03f, Turned(90, 0, 0));
        // As many turns for each: a heavy thing draws them apart.
        const int turns = 5, parts = 8;
        // Five turns of eight parts need 41 points, the last one closing the final turn. The wire
        // runs from .04 below the hook to .04 above the top; for the Lead Button that is from 2.00
        // down to .38.
        g.M.At("Spring").Metal(0xE4E8F4).Strand(.042f, .042f, [.. Enumerable.Range(0, turns * parts + 1).Select(i =>
        {
            var (sin, cos) = SinCos(i * PI * 2 / parts);
            return P(sin * .17f, hook - .04f - (length - .08f) * i / (turns * parts), cos * .17f);
        })]);
        // sewn to the sky
        g.M.At("Turn").Wood(0xB48ACC).Skirt(P(0, hook + .10f, -.1f), .05f, .24f, .24f, .04f, Turned(90, 0, 0));
        g.M.Felt(0x4A2A4A).Ball(P(-.07f, hook + .14f, -.04f), V(.035f, .035f, .03f)).Ball(P(.07f, hook + .14f, -.04f), V(.035f, .035f, .03f));
        g.Moment("hangs");
    }

    static void Terrace(Gimmick g, int steps)
    {
        g.Swing = 0;
        ReadOnlySpan<(int Side, int Top)> colors = [(0xD87A74, 0xF4B8A4), (0x5EA8A0, 0xA8DCCC), (0xE0AC58, 0xF8DC9C)];
        for (var i = 0; i < steps; i++)
        {
            // Shifting by the number of steps gives each of the three heights another colour at
            // its foot: one step takes colour 1, two take 2 and 0, three take 0, 1 and 2.
            // Neighbouring steps never match.
            var (side, top) = colors[(i + steps) % colors.Length];
            var y = i * TerraceStep;
            // Each block is .02 short at both ends, which leaves a seam of .04 between two steps.
            g.M.At("Turn").Wood(side).Skirt(P(0, y + TerraceStep / 2), TerraceStep / 2 - .02f, .93f, .93f, .12f);
            g.M.Wood(top).Ring(P(0, y + TerraceStep - .10f), .88f, .10f);
        }
        // Four button holes on the uppermost step only, sunk .02 below its surface: with three
        // steps they lie at 2.68.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.2f, .3f), (.2f, .3f), (-.2f, -.1f), (.2f, -.1f)])
            g.M.Felt(0x4A3A5A).Ball(P(x, steps * TerraceStep - .02f, z), V(.09f, .03f, .09f));
        g.Moment("lies");
    }
}
