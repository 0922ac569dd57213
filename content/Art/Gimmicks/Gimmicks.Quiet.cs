/*
 * Builds the stone, the glass jelly, the coat rack and the lamp that change when something happens
 * near them. A table leads from a name to a count of triangles and a function that works on the
 * Gimmick it receives. Such a function first sets nodes, then shapes and sheers at them, and at
 * last names the moments. A moment lists how nodes depart from the pose as built, and what it
 * leaves out stays as built. Node names tie these steps together, so a renamed node has to be
 * renamed in shapes, sheers and moments alike.
 */
using static System.MathF;
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks that wait until a unit comes near.
internal static partial class Gimmicks
{
    /// <summary>
    /// Of the lamp's light: how far it reaches, and how high above the ground. Whoever flies below it and strikes a foe jumps up to five, and coins
    /// hang there.
    /// </summary>
    public const float BeamLength = 5.2f, BeamHeight = 6.6f;

    /// <summary>
    /// Made once with the class, while the functions in it run only when called. A name entered
    /// twice would not fail: the later entry replaces the earlier one.
    /// </summary>
    static readonly Dictionary<string, (int Triangles, Action<Gimmick> Make)> quiet = new()
    {
        // Units that strike it are pushed back.
        ["Old Stone"] = (2600, g =>
        {
            // The stone's node lies at its foot, .1 above the ground, so that it tips over its
            // base and not around its middle.
            g.Node("Stone", P(0, .1f)).Node("Dust", P(0, .3f));
            // Kept for the face, which has to know the shape on which it is laid.
            var stone = g.M.At("Stone").Felt(0x98A4AC).Box(P(0, 1.0f), V(.62f, .92f, .42f), .34f).Ball(P(.16f, 1.82f), V(.46f, .36f, .36f), .2f)
                .Ball(P(-.24f, .34f), V(.56f, .34f, .48f), .2f);
            g.M.Face(stone, P(0, 1.34f, -.12f), 1.5f, 1.1f);
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(.30f, 2.08f, .26f), (-.06f, 2.10f, .20f), (-.56f, .98f, .20f),
                (-.60f, .70f, .15f), (.60f, .42f, .18f)])
                g.M.Yarn(0x7FBF5E).Ball(P(x, y, .08f), V(r, r * .6f, r));
            g.M.Felt(0x6E7A86).Strand(.03f, .02f, P(.50f, 1.66f, .36f), P(.34f, 1.52f, .42f), P(.42f, 1.36f, .42f));
            g.HitMe("Stone", P(0, .72f, .46f), .17f);
            g.Careful("Stone", P(-.46f, .30f, .56f), P(.46f, .30f, .56f), .085f);
            // Two puffs on either side of the foot, at a node of their own so that they can be
            // hidden without the stone.
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.86f, .22f, .22f), (-1.16f, .30f, .16f),
                (.86f, .20f, .24f), (1.20f, .32f, .15f)])
                g.M.At("Dust").Yarn(0xE0DCD0).Ball(P(x, y, .3f), r);
            // Shared by the three moments: the eyes stay closed even while it knocks.
            FaceLook asleep = new(0x5A6A78, 0x5A6670, Eyes.Closed, Mouth.Flat, 4, Cheek: null);
            g.Moment("stands", asleep, new Change("Dust", P(0, -.2f), Size: 0));
            // Dust is not mentioned, and so this is the one moment in which the puffs are seen.
            // The other two shrink them to nothing.
            g.Moment("knocks", asleep, new Change("Stone", P(-.24f, .16f), V(0, 0, -16)));
            g.Moment("lies", asleep, new Change("Dust", P(0, -.2f), Size: 0), new("Stone", P(-.8f, .45f), V(0, 0, 86)));
        }),

        // Clear as the water in which it hangs: only a companion with a well can see it.
        ["Glass Jelly"] = (3000, g =>
        {
            g.Swing = 0;
            // The arms hang on the bell and follow it. That is why "bursts" needs to shrink the
            // bell only.
            g.Node("Bell", P(0, 2.9f)).Node("Arms", P(0, 2.6f), "Bell");
            g.M.At("Bell").Metal(0xD8F8FF).Ring(P(0, 2.62f), .66f, .06f).Lit(.6f);
            g.M.Metal(0xFFFFFF).Strand(.06f, .03f, P(-.44f, 2.84f, .4f), P(-.36f, 3.12f, .4f), P(-.12f, 3.28f, .4f)).Lit(1);
            g.M.Felt(0xFFB8D8).Ball(P(-.15f, 2.86f, .1f), V(.14f, .18f, .10f)).Ball(P(.15f, 2.86f, .1f), V(.14f, .18f, .10f)).Lit(.5f);
            for (var i = 0; i < 6; i++)
            {
                // Six arms from -.55 to .55. Their tips end at 1.36, 1.20 and 1.04 in turn, so the
                // fringe is uneven.
                var x = -.55f + i * .22f;
                g.M.At("Arms").Metal(i % 2 == 0 ? 0xC8F0FF : 0xFFD0E4)
                    .Strand(.045f, .025f, P(x, 2.58f), P(x + .12f, 2.16f, .1f), P(x - .10f, 1.74f), P(x + .06f, 1.36f - i % 3 * .16f, .08f)).Lit(.5f);
            }
            g.Careful("Bell", P(-.56f, 2.62f, .34f), P(.56f, 2.62f, .34f), .075f);
            // The shape counts in hundredths from the node, its two corners in whole units. The
            // box cuts the oval off at 40 - 65 = -25, which is 2.9 - .25 = 2.65 and meets the ring
            // at 2.62. Moving one means moving the other.
            g.Sheers.Add(new("Bell", () => Shape.Oval(0, 8, 68, 58) & Shape.Box(0, 40, 160, 130), 0xA8ECFF, .42f, 3, new(-1, -.6f),
                new(1, 1), InFront: true));
            g.Moment("hangs");
            g.Moment("stings", new Change("Bell", P(0, .22f), V(0, 0, 6)), new("Arms", default, V(0, 0, 12), 1.2f));
            g.Moment("bursts", new Change("Bell", Size: 0));
        }),

        // Two coats are visible. A companion who sews also makes the others visible.
        ["Coat Rack"] = (2600, g =>
        {
            g.Swing = 0;
            g.Node("Coats", P(0, 2.1f));
            g.M.At("Turn").Wood(DarkWood).Cone(P(0, .14f), P(0, 2.6f), .10f, .08f).Ball(P(0, 2.72f), V(.15f, .15f, .15f));
            // Three feet: the outer two go sideways, the middle one comes forward to .5 so that
            // the stand does not look flat.
            foreach (var x in (ReadOnlySpan<float>)[-.52f, 0, .52f])
                g.M.Wood(DarkWood).Cone(P(0, .34f), P(x, .06f, x == 0 ? .5f : .14f), .07f, .06f);
            g.M.At("Coats").Wood(Wood).Cone(P(-.66f, 2.30f), P(.66f, 2.30f), .07f, .07f);
            // Both coats, their linings and hooks belong to "Coats" together with the rail, so
            // they move as one while the pole stays.
            foreach (var (x, cloth, lining) in (ReadOnlySpan<(float, int, int)>)[(-.46f, 0x8A5A9A, 0x6A4278), (.46f, 0x3E8A8A, 0x2E6468)])
            {
                g.M.Felt(cloth).Skirt(P(x, 1.54f, .10f), .66f, .40f, .16f, .08f).Ball(P(x, 2.12f, .10f), V(.24f, .16f, .20f), .08f);
                g.M.Felt(lining).Cone(P(x, 2.02f, .32f), P(x, .98f, .50f), .045f, .07f);
                g.M.Metal(Iron).Strand(.04f, .035f, P(x, 2.30f, .08f), P(x, 2.36f, .22f), P(x, 2.20f, .26f));
            }
            g.Careful("Coats", P(-.60f, 2.32f, .12f), P(.60f, 2.32f, .12f), .075f);
            // Two mirrored arms, joined from a line and a round end each. They reach 190 + 20 =
            // 210 hundredths to either side, and the corners at 2.2 must stay outside that.
            g.Sheers.Add(new("Coats",
                () => Shape.Line(48, -30, 172, 8, 17, 22) | Shape.Circle(190, 14, 20) | Shape.Line(-48, -30, -172, 8, 17, 22)
                    | Shape.Circle(-190, 14, 20),
                0xFFC8E4, .62f, 3, new(-2.2f, -.8f), new(2.2f, .6f), InFront: true));
            g.Moment("hangs");
            g.Moment("reaches", new Change("Coats", P(0, .10f), V(0, 0, 7), 1.08f));
            // Lowered and shrunk to nothing, rail included. Pole and feet stand at "Turn" and
            // remain.
            g.Moment("is bare", new Change("Coats", P(0, -1.6f), Size: 0));
        }),

        // The watchman's colleague without legs.
        ["Lamp Beam"] = (2600, g =>
        {
            g.Swing = 0;
            // The light hangs on the lamp, so the tilt in "sees you" swings the beam along with
            // the housing.
            g.Node("Lamp", P(0, BeamHeight)).Node("Light", P(-.5f, BeamHeight), "Lamp");
            g.M.At("Turn").Wood(DarkWood).Cone(P(.1f, .1f, -.3f), P(.1f, BeamHeight - .2f, -.3f), .12f, .09f);
            g.M.Felt(Iron).Skirt(P(.1f, .12f, -.3f), .12f, .40f, .28f, .05f);
            g.M.Yarn(0xC84A5A).Ring(P(.1f, 1.4f, -.3f), .12f, .05f).Ring(P(.1f, 3.4f, -.3f), .11f, .05f);
            g.M.At("Lamp").Felt(0x3E5A94).Skirt(P(.06f, BeamHeight), .44f, .34f, .46f, .08f, Turned(0, 0, -90))
                .Ball(P(.46f, BeamHeight), V(.16f, .34f, .34f));
            g.M.Felt(0xF2D8A0).Ring(P(-.40f, BeamHeight), .46f, .08f, Turned(0, 0, 90));
            g.M.Felt(0x2E3A5E).Ball(P(.06f, BeamHeight + .46f), V(.34f, .10f, .28f));
            g.M.At("Light").Felt(0xFFDC6A).Ball(P(-.46f, BeamHeight), V(.12f, .34f, .34f)).Lit(1.4f);
            // The beam widens to the left, from 26 to 74 hundredths on either side of its axis.
            // Its far end lies BeamLength from the light's node, which itself is .5 left of the
            // lamp's middle.
            g.Sheers.Add(new("Light",
                () => Shape.Polygon(4, new(-8, 26), new(-BeamLength * 100, 74), new(-BeamLength * 100, -74), new(-8, -26)), 0xFFF3A8, .6f, 4,
                new(-BeamLength, -1), new(.2f, 1))
            {
                // The seams run along the long edges: at -20 the edge has widened from 26 to about
                // 27. Their far ends repeat those of the polygon, so both must change together.
                Fades = 150,
                Seams = [(new(-20, 27), new(-BeamLength * 100, 74)), (new(-20, -27), new(-BeamLength * 100, -74))],
            });
            g.Moment("shines");
            g.Moment("sees you", new Change("Lamp", default, V(0, 0, -5)));
        }),
    };
}
