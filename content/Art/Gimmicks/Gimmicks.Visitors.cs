/*
 * Builds the recipes for four gimmicks of the temporary isles: three winged lanterns and a punt.
 * The table is one of those that Recipes lists, so Make finds an entry by its name, makes a
 * Gimmick with the triangle number and runs the recipe on it. LanternFly lets the shared Lantern
 * build nodes, paper and moments, then adds its own parts.
 */
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks on the temporary isles.
internal static partial class Gimmicks
{
    static readonly Dictionary<string, (int Triangles, Action<Gimmick> Make)> visiting = new()
    {
        // Lanterns that cannot sit still.
        ["Lantern Fly 1"] = (3000, g => LanternFly(g, 1, 0xFF9A5A)),
        ["Lantern Fly 2"] = (3000, g => LanternFly(g, 2, 0xFFD04A)),
        ["Lantern Fly 3"] = (3000, g => LanternFly(g, 3, 0x9ADC6A)),

        // A punt with a flat deck: units on it stay dry.
        ["Boat"] = (2600, g =>
        {
            g.Swing = 0;
            var hull = g.M.At("Turn").Wood(0xC8743E).Box(P(0, .22f), V(1.12f, .20f, .62f), .10f)
                .Cone(P(-1.0f, .26f), P(-1.56f, .52f), .30f, .10f, .12f).Cone(P(1.0f, .26f), P(1.56f, .52f), .30f, .10f, .12f);
            // This box starts at .80 - .22 = .58 and is cut away, which levels the bow and stern
            // tips that reach .52 + .12 = .64.
            hull.Box(P(0, .80f), V(1.7f, .22f, 1), .02f, .03f).Cut();
            g.M.Felt(0x3E9E93).Box(P(0, .40f, .04f), V(1.36f, .07f, .66f), .05f);
            for (var i = 0; i < 6; i++)
                g.M.Wood(i % 2 == 0 ? 0xF0C888 : 0xE0B070).Box(P(-1.12f + i * .45f, .54f), V(.21f, .06f, .60f), .03f);
            foreach (var x in sides)
            {
                g.M.Metal(Brass).Ball(P(x * 1.46f, .56f, .1f), .10f);
                g.M.Yarn(Cream).Ring(P(x * .66f, .26f, .66f), .16f, .055f, Turned(90, 0, 0));
            }
            g.M.Felt(0xF4E4D0).Box(P(0, .24f, .64f), V(.18f, .10f, .03f), .03f);
            g.Moment("lies");
        }),
    };

    static void LanternFly(Gimmick g, int number, int glow)
    {
        Lantern(g, number, glow, isHung: false);
        foreach (var x in sides)
        {
            // These heights are not lifted by .9 as in Lantern: 3.50 here is 2.60 there. On Paper
            // the wings tilt with it.
            g.M.At("Paper").Felt(0xE8F6FF).Ball(P(x * .86f, 3.50f, -.16f), V(.44f, .21f, .045f), .03f, Lean(x * -26))
                .Ball(P(x * .74f, 3.06f, -.16f), V(.30f, .15f, .045f), .03f, Lean(x * 18)).Lit(.4f);
            g.M.Yarn(Plum).Strand(.035f, .025f, P(x * .08f, 3.80f, .06f), P(x * .16f, 4.02f, .10f), P(x * .30f, 4.12f, .12f));
        }
    }
}
