/*
 * Builds the recipes for what hangs on threads: a toggle that holds a loop, and four loads that
 * drop to the ground. The loads share one plan: a single node, Load, with its pivot at LoadHeight,
 * parts placed around that height, and the three moments hangs, falls and lies. Make reaches this
 * table through Recipes and runs one recipe on a new Gimmick. Parts are given in heights above the
 * ground, while the changes in a moment count from the hanging pose.
 */
using static System.MathF;
using static Vantoria.Content.Art.Gimmicks.Gimmick;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Gimmicks;

// What hangs on the threads of the Long Yarn.
internal static partial class Gimmicks
{
    /// <summary>Height at which a thimble or a sock hangs: the middle of its load.</summary>
    public const float LoadHeight = 4;

    /// <summary>
    /// A property with an arrow, so each read builds a new dictionary. Recipes reads it whenever
    /// Make looks for a name, and nothing stored here would last until the next call.
    /// </summary>
    static Dictionary<string, (int Triangles, Action<Gimmick> Make)> Yarn => new()
    {
        // The wooden button of a coat, pushed through the loop of a thread.
        ["Toggle"] = (900, g =>
        {
            g.Swing = 22;
            g.Node("Toggle", P(0, 0));
            g.M.At("Toggle").Wood(Wood).Cone(P(-.46f, 0), P(0, 0), .13f, .20f, .06f).Cone(P(0, 0), P(.46f, 0), .20f, .13f, .06f);
            g.M.Wood(DarkWood).Ring(P(-.30f, 0), .175f, .035f, Turned(0, 0, 90)).Ring(P(.30f, 0), .175f, .035f, Turned(0, 0, 90));
            g.M.Yarn(Cream).Ring(P(0, .10f), .25f, .055f, Turned(90, 90, 0));
            g.HitMe("Toggle", P(0, 0, .20f), .16f);
            g.Moment("holds");
            // The last argument is the size: the toggle slips .7 aside and 1.1 down, turns by 160
            // degrees and shrinks to nothing. The thread is not part of this model.
            g.Moment("off", new Change("Toggle", P(.7f, -1.1f), V(0, 0, 160), 0));
        }),
        // As heavy as a bell, and as hollow.
        ["Thimble"] = (2400, g =>
        {
            g.Swing = 8;
            g.Node("Load", P(0, LoadHeight));
            g.M.At("Load").Metal(0xE8C46A).Skirt(P(0, LoadHeight - .1f), .62f, .82f, .60f, .10f).Ball(P(0, LoadHeight + .46f), V(.60f, .26f, .60f), .1f);
            g.M.Metal(0xF8E0A0).Ring(P(0, LoadHeight - .68f), .80f, .10f);
            for (var i = 0; i < 14; i++)
            {
                // Two rows of seven dimples on the front. i % 7 is the column, from -1.3 to 1.28
                // radians, and i / 7 is a whole-number row, 0 or 1. For i = 8 that gives column 1,
                // row 1: angle -.87, height LoadHeight - .18 and radius .76, wider because the
                // thimble widens downwards.
                float a = -1.3f + i % 7 * .43f, y = LoadHeight + .12f - i / 7 * .30f, r = .70f + i / 7 * .06f;
                g.M.Metal(0x9A6A34).Ball(P(Sin(a) * r, y, Cos(a) * r), .065f);
            }
            g.M.Yarn(Rope).Ring(P(0, LoadHeight + .80f), .13f, .05f, Turned(90, 0, 0));
            g.Moment("hangs");
            // Taking LoadHeight away first brings the pivot to the ground, and the rest is its
            // height there. The brim reaches .78 below the pivot, so .74 sets it down on the
            // ground.
            g.Moment("falls", new Change("Load", P(0, -LoadHeight + .74f)));
            g.Moment("lies", new Change("Load", P(.2f, -LoadHeight + .82f), V(0, 0, -72)));
        }),
        ["Purse"] = (2000, g =>
        {
            g.Swing = 8;
            g.Node("Load", P(0, LoadHeight));
            g.M.At("Load").Felt(0xC83A5E).Ball(P(0, LoadHeight - .22f), V(.58f, .48f, .44f)).Cone(P(0, LoadHeight + .1f), P(0, LoadHeight + .46f), .34f, .20f, .1f);
            g.M.Yarn(0xFFE08A).Ring(P(0, LoadHeight + .34f), .25f, .07f).Ring(P(0, LoadHeight + .78f), .12f, .04f, Turned(90, 0, 0));
            g.M.Felt(0xE8607A).Skirt(P(0, LoadHeight + .58f), .12f, .18f, .32f, .04f);
            g.M.Metal(0xFFC83E).Ball(P(0, LoadHeight - .24f, .42f), V(.20f, .20f, .07f));
            g.Moment("hangs");
            g.Moment("falls", new Change("Load", P(0, -LoadHeight + .70f)));
            g.Moment("lies", new Change("Load", P(0, -LoadHeight + .66f), V(0, 0, -28)));
        }),
        // Enough for everybody: whoever stands in its shower is full of crumbs for a while.
        ["Biscuit Tin"] = (2400, g =>
        {
            g.Swing = 10;
            g.Node("Load", P(0, LoadHeight));
            g.M.At("Load").Metal(0xE8607A).Skirt(P(0, LoadHeight - .30f), .40f, .60f, .60f, .06f);
            g.M.Felt(0xFFF1D6).Ring(P(0, LoadHeight - .30f), .61f, .07f);
            g.M.Metal(0xF6BE4A).Ring(P(0, LoadHeight - .66f), .60f, .06f).Ring(P(0, LoadHeight + .08f), .60f, .06f);
            foreach (var (x, y, lean) in (ReadOnlySpan<(float, float, float)>)[(-.28f, .26f, 24), (.22f, .30f, -16), (-.02f, .40f, 4)])
            {
                // The disc is flat when built; 78 degrees about the x axis sets it almost upright,
                // so that one sees its face above the rim of the tin.
                g.M.Felt(0xE0A860).Skirt(P(x, LoadHeight + y, .1f), .07f, .26f, .26f, .04f, Turned(78, 0, lean));
                g.M.Felt(0x7A4A34).Ball(P(x - .07f, LoadHeight + y + .08f, .20f), .045f).Ball(P(x + .08f, LoadHeight + y + .02f, .20f), .045f);
            }
            g.M.Yarn(Rope).Strand(.04f, .04f, P(-.58f, LoadHeight), P(-.30f, LoadHeight + .64f), P(0, LoadHeight + .78f), P(.30f, LoadHeight + .64f), P(.58f, LoadHeight))
                .Ring(P(0, LoadHeight + .84f), .10f, .04f, Turned(90, 0, 0));
            g.Moment("hangs");
            g.Moment("falls", new Change("Load", P(0, -LoadHeight + .8f), V(0, 0, 14)));
            // On its side the tin rests on its wall, so the pivot stays .62 up, close to the
            // radius of .60. A wider tin needs a higher value here.
            g.Moment("lies", new Change("Load", P(0, -LoadHeight + .62f), V(0, 0, 96)));
        }),
        // Soft, warm, and no use at all.
        ["Wool Sock"] = (2200, g =>
        {
            g.Swing = 10;
            g.Node("Load", P(0, LoadHeight));
            g.M.At("Load").Yarn(0xF2E0C0).Cone(P(-.1f, LoadHeight + .5f), P(-.1f, LoadHeight - .3f), .28f, .28f, .1f)
                .Cone(P(-.1f, LoadHeight - .3f), P(.42f, LoadHeight - .46f), .27f, .25f, .14f);
            g.M.Yarn(0xE0607A).Ring(P(-.1f, LoadHeight + .56f), .25f, .10f).Ring(P(-.1f, LoadHeight + .20f), .27f, .05f).Ball(P(.50f, LoadHeight - .48f), V(.23f, .21f, .24f));
            g.M.Yarn(0x3E9A90).Ball(P(-.18f, LoadHeight - .40f), V(.25f, .20f, .25f));
            g.M.Yarn(Rope).Ring(P(-.1f, LoadHeight + .80f), .12f, .04f, Turned(90, 0, 0));
            g.Moment("hangs");
            g.Moment("falls", new Change("Load", P(0, -LoadHeight + .6f), V(0, 0, 20)));
            g.Moment("lies", new Change("Load", P(.1f, -LoadHeight + .34f), V(0, 0, 82)));
        }),
    };
}
