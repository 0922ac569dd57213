/*
 * Builds a lamp that can be lit and a sugar loaf that melts. Both work by swapping: separate nodes
 * hold the state before and the state after, and the moments shrink away whichever isn't wanted,
 * so a new moment has to name what it hides.
 */
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks of the Lantern Burrow.
internal static partial class Gimmicks
{
    /// <summary>
    /// A property, not a field: each read builds a new dictionary.
    /// </summary>
    static Dictionary<string, (int Triangles, Action<Gimmick> Make)> Burrow => new()
    {
        // The shade is its face: one sees to where it looks, also when it is dark.
        ["Hill Lamp"] = (1600, g =>
        {
            g.Swing = 0;
            g.Node("Shade", P(0, .3f)).Node("Lit", P(0, -.2f), "Shade").Node("Cold", P(0, -.2f), "Shade");
            // The lamp is drawn round height 0, from about -.5 to .6, while the loaf below stands
            // on 0.
            g.M.At("Shade").Felt(0x3E8A8E).Skirt(P(0, .02f), .30f, .58f, .22f, .05f);
            g.M.Metal(Brass).Ring(P(0, -.28f), .57f, .065f).Skirt(P(0, .36f), .09f, .20f, .14f, .04f).Ring(P(0, .50f), .10f, .035f, Turned(90, 90, 0));
            g.M.Felt(Cream).Ring(P(0, -.06f), .46f, .035f);
            // Cold and Lit are the same ball in the same place, and both are children of Shade, so
            // they go along when it turns. Each moment has to hide one of them, or the two would
            // overlap.
            foreach (var (node, color, light) in (ReadOnlySpan<(string, int, float)>)[("Cold", 0x8E86AC, 0), ("Lit", 0xFFE88A, 1.5f)])
                g.M.At(node).Felt(color).Ball(P(0, -.26f), V(.27f, .24f, .27f)).Lit(light);
            g.HitMe("Shade", P(0, .06f, .44f), .13f);
            g.Sheers.Add(new("Lit", () => Shape.Circle(0, -6, 40), 0xFFD878, .6f, 55, new(-1.1f, -1.1f), new(1.1f, 1.1f)));
            g.Moment("dark", new Change("Lit", P(0, 0, -.2f), Size: 0));
            g.Moment("lit", new Change("Cold", P(0, 0, -.2f), Size: 0));
        }),
        // In its blue paper, as from the grocer's. By lamplight it runs.
        ["Sugar Loaf"] = (2000, g =>
        {
            g.Node("Loaf", P(0, .1f)).Node("Syrup", P(0, .05f));
            g.M.At("Turn").Wood(Wood).Skirt(P(0, .10f), .08f, .62f, .66f, .05f);
            g.M.At("Loaf").Felt(0xFFFAEC).Cone(P(0, .66f), P(0, 1.62f), .46f, .17f, .04f).Lit(.15f);
            g.M.Felt(0x4E7AB8).Skirt(P(0, .56f), .38f, .54f, .47f, .06f);
            g.M.Yarn(0xE8705A).Ring(P(0, .60f), .53f, .05f).Ball(P(.04f, .60f, .55f), .09f);
            var syrup = g.M.At("Syrup").Felt(0xF0A03A).Ball(P(0, .20f), V(.82f, .13f, .60f)).Cone(P(-.5f, .2f, .3f), P(-.62f, .03f, .42f), .12f, .16f)
                .Cone(P(.4f, .2f, .4f), P(.46f, .03f, .52f), .12f, .15f);
            syrup.Lit(.6f);
            g.Moment("stands", new Change("Syrup", P(0, 0, -.2f), Size: 0));
            // Half way both show, the loaf sunk and at .8 of its size, the pool at .7. "is syrup"
            // doesn't name the pool, which then has its full size.
            g.Moment("melts", new Change("Loaf", P(.1f, -.24f), V(0, 0, 9), .8f), new("Syrup", Size: .7f));
            g.Moment("is syrup", new Change("Loaf", P(0, 0, -.2f), Size: 0));
        }),
    };
}
