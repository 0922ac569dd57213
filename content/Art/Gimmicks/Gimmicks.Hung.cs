/*
 * Builds a crate on a crane and a bell muffled by a scarf, which both come down when they are hit.
 * Whatever has to stay up, such as the crane and the ropes above, is drawn on nodes that the
 * moments don't name, while the falling parts have nodes of their own. Both go through "hangs",
 * "falls" and "lies", and each of these is given as a difference from the hanging pose.
 * GimmickPlaces uses the same gimmick names and starts them with "hangs", so these words must
 * agree in both places.
 */
using static System.MathF;
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks that hang over the foes of the first isle, and over bosses.
internal static partial class Gimmicks
{
    static readonly Dictionary<string, (int Triangles, Action<Gimmick> Make)> hung = new()
    {
        // Its crane has been leaning since the bells fell silent.
        ["Crane Load"] = (3800, g =>
        {
            g.Swing = 8;
            g.Node("Load", P(0, 3.9f)).Node("Hook", P(0, 5.0f));
            // The second beam props the first: at height 3.2 the long one has come to about x =
            // 1.6, and the prop ends at 1.7, inside its thickness. Both stand at -.5, behind the
            // load.
            g.M.At("Turn").Wood(DarkWood).Cone(P(3.0f, .1f, -.5f), P(.1f, 6.6f, -.5f), .19f, .13f).Cone(P(3.9f, .1f, -.5f), P(1.7f, 3.2f, -.5f), .11f, .10f);
            g.M.Wood(Wood).Box(P(3.35f, .14f, -.5f), V(.95f, .14f, .40f), .05f);
            g.M.Metal(Brass).Ring(P(.1f, 6.6f, -.3f), .25f, .07f, Turned(90, 0, 0));
            g.M.Felt(0xC84A5A).Ring(P(2.55f, 1.1f, -.25f), .30f, .09f, Turned(90, 0, 0));
            g.M.Yarn(Rope).Cone(P(0, 6.5f, -.1f), P(0, 5.1f), .06f, .06f).Cone(P(.2f, 6.4f, -.3f), P(2.5f, 1.2f, -.2f), .04f, .04f);
            g.HitMe("Hook", P(0, 5.0f, .14f), .2f);
            g.M.At("Load").Wood(Wood).Box(P(0, 3.84f), V(.80f, .62f, .60f), .06f);
            foreach (var y in (ReadOnlySpan<float>)[3.32f, 4.36f])
                g.M.Wood(0xE0A868).Box(P(0, y, .04f), V(.86f, .10f, .62f), .04f);
            foreach (var x in sides)
            {
                g.M.Wood(0xE0A868).Box(P(x * .72f, 3.84f, .06f), V(.10f, .46f, .60f), .04f);
                // These ropes belong to Load and fall with it; the one from the crane is on Turn
                // and stays.
                g.M.Yarn(Rope).Cone(P(x * .74f, 4.44f, .3f), P(0, 4.92f), .05f, .05f);
            }
            // A straight band at .68, just before the lower batten, whose front is at .66. This is
            // the gimmick's own method, not the static Careful, which bends its band round
            // something.
            g.Careful("Load", P(-.74f, 3.32f, .68f), P(.74f, 3.32f, .68f), .09f);
            g.Moment("hangs");
            g.Moment("falls", new Change("Load", P(.05f, -1.3f), V(0, 0, 11)), new("Hook", P(0, .25f)));
            // The lower batten's underside is at 3.22, so a fall of 3.14 leaves .08, and the tilt
            // of 5 degrees uses that up at one corner. Another height for the load needs another
            // number here.
            g.Moment("lies", new Change("Load", P(.15f, -3.14f), V(0, 0, 5)), new("Hook", P(0, .25f)));
        }),

        // Somebody has wound a scarf around it, so that it can't ring.
        ["Hushed Bell"] = (3600, g =>
        {
            g.Swing = 6;
            // Scarf is a child of Bell and falls with it; its own change in "falls" comes on top
            // of that.
            g.Node("Bell", P(0, 5.0f)).Node("Scarf", P(0, 5.2f), "Bell").Node("Rope", P(0, 6.1f)).Node("Stars", P(0, 1.6f));
            g.M.At("Rope").Yarn(Rope).Cone(P(0, 6.02f), P(0, OutOfSight), .08f, .08f);
            g.M.At("Bell").Metal(Brass).Ball(P(0, 5.26f), V(.62f, .58f, .62f)).Skirt(P(0, 4.90f), .38f, .92f, .60f, .08f, blend: .16f);
            g.M.Metal(0xD08A2A).Ring(P(0, 5.92f), .13f, .05f, Turned(90, 0, 0)).Ring(P(0, 4.74f), .80f, .04f);
            g.M.Felt(DarkWood).Ball(P(0, 4.44f), V(.21f, .20f, .21f));
            g.M.At("Scarf").Yarn(0x8A78B8).Ring(P(0, 5.24f), .66f, .15f, Turned(6, 0, 8)).Cone(P(.42f, 5.14f, .56f), P(.66f, 4.46f, .78f), .14f, .12f);
            g.M.Yarn(0xB8A8DC).Cone(P(.62f, 4.58f, .76f), P(.67f, 4.42f, .79f), .15f, .14f);
            g.HitMe("Bell", P(-.1f, 5.66f, .44f), .17f);
            for (var i = 0; i < 9; i++)
            {
                float a = -1.25f + i * .3125f, b = a + .3125f, m = (a + b) / 2;
                g.M.At("Bell").Felt(Cream).Cone(P(Sin(a) * .93f, 4.58f, Cos(a) * .93f), P(Sin(b) * .93f, 4.58f, Cos(b) * .93f), .09f, .09f);
                // The stitch crosses the middle of its piece, .07 farther out than the band, so
                // that it isn't buried in it.
                g.M.Yarn(Warning).Cone(P(Sin(m) * 1.0f - .04f, 4.50f, Cos(m) * 1.0f), P(Sin(m) * 1.0f + .04f, 4.67f, Cos(m) * 1.0f), .04f, .04f);
            }
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-2.3f, 1.9f), (2.3f, 2.0f), (-1.8f, 2.9f), (1.8f, 3.0f)])
                g.M.At("Stars").Felt(0xFFF0B0).Star(P(x, y, .4f), .24f).Lit(1);
            // The stars are hidden here and in "lies", so they show just while the bell falls.
            g.Moment("hangs", new Change("Stars", P(0, 0, -.5f), Size: 0));
            g.Moment("falls", new Change("Bell", P(0, -1.4f), V(0, 0, 7)), new("Scarf", P(.3f, .7f), V(0, 0, 30)));
            // It rolls a little.
            g.Moment("lies", new Change("Bell", P(-.4f, -4.05f), V(0, 0, 64)), new("Scarf", Size: 0), new("Stars", P(0, 0, -.5f), Size: 0));
        }),
    };
}
