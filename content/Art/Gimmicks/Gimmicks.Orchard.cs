/*
 * Builds the mushroom ring as one table entry: its name leads to a count of triangles and a
 * function that puts shapes, a sheer and a single moment on the Gimmick handed to it.
 */
using static System.MathF;
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// Gimmicks among the lanterns.
internal static partial class Gimmicks
{
    static readonly Dictionary<string, (int Triangles, Action<Gimmick> Make)> orchard = new()
    {
        // Units inside are not reached by effects from outside.
        ["Mushroom Ring"] = (3600, g =>
        {
            g.Swing = 0;
            for (var i = 0; i < 9; i++)
            {
                // Nine steps of 40 degrees, begun at .2 radians. The sizes .8, 1.02 and 1.24 come
                // round three times in the ring.
                float a = i * PI * 2 / 9 + .2f, x = Sin(a) * 2.0f, near = Cos(a) * 1.5f, size = .8f + i % 3 * .22f;
                g.M.At("Turn").Felt(Cream).Cone(P(x, 0, near), P(x, .42f * size, near), .10f * size, .08f * size, .03f);
                // The box reaches up to .43 of the size and the ball from .30 to .70, so cutting
                // leaves a cap with a flat underside.
                g.M.Felt(i % 2 == 0 ? Warning : 0xE8603E).Ball(P(x, .50f * size, near), V(.31f, .20f, .28f) * size)
                    .Box(P(x, .26f * size, near), V(.5f, .17f, .5f) * size, .02f, .03f).Cut();
                foreach (var (dx, dy) in (ReadOnlySpan<(float, float)>)[(-.14f, .56f), (.12f, .60f), (0, .50f)])
                    g.M.Felt(Cream).Ball(P(x + dx * size, dy * size, near + .20f * size), V(.055f, .05f, .04f) * size);
            }
            g.Sheers.Add(new("Turn", () => Shape.Circle(0, 80, 210) & Shape.Box(0, 150, 440, 300), 0xFFD0DC, .6f, 6, new(-2.4f, -.1f),
                new(2.4f, 3), InFront: true) { Rim = 50 });
            g.Moment("stands");
        }),
    };
}
