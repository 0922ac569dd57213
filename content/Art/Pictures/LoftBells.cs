/*
 * Builds the meshes of the bells from a table of looks, each with three colours and an action that
 * models its sign. Shapes names each look by its place in the table, from loft_bell0 on, so
 * inserting or moving a row renames the bells after it. A mesh is only built when its function is
 * called, and anew with each call. Make models the body that all bells share and then runs the
 * sign's action, which places its parts relative to front. Shapes reads the table while the class
 * is initialised, so it must stay below it.
 */
using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The great bells of the loft. Each has a ribbon and a sign of its own, so that one knows it from afar.</summary>
internal static class LoftBells
{
    const int Triangles = 3600, Brass = 0xF6BE3E, Copper = 0xC07A2A;

    /// <summary>On the ribbon, in front.</summary>
    static readonly Vector3 front = V(0, .07f, -.60f);

    /// <summary>By the picture that a bell names; the first one is for bells without.</summary>
    static readonly (int Metal, int Rim, int Ribbon, Action<Model> Sign)[] looks =
    [
        (Brass, Copper, 0xC8506E, _ => { }),
        (0xDDE2EE, 0x8E9AB8, 0xE05A6E, m => m.Felt(0xFFF3DC).Ball(front + V(-.08f, .05f, 0), V(.11f, .11f, .06f))
            .Ball(front + V(.08f, .05f, 0), V(.11f, .11f, .06f))
            .Cone(front + V(0, .02f, 0), front + V(0, -.16f, 0), .12f, .02f, .08f)),
        (Brass, Copper, 0x7A55C8, m => m.Felt(0xFFF0C8).Star(front, .25f)),
        (0xE0864A, 0x9A4A2A, 0x5E9A4A, Apple),
        (0xFFD645, 0xE08A1E, 0xFFF6E4, m => m.Metal(0xF2A01E).Box(front + V(0, -.09f, 0), V(.19f, .05f, .04f), .03f)
            .Cone(front + V(-.15f, -.08f, 0), front + V(-.19f, .13f, 0), .06f, .035f, .05f)
            .Cone(front + V(0, -.08f, 0), front + V(0, .18f, 0), .08f, .035f, .05f)
            .Cone(front + V(.15f, -.08f, 0), front + V(.19f, .13f, 0), .06f, .035f, .05f)),
        (0xE8C46A, 0x8A6A34, 0x3E7FC0, Wheel),
        (0xF296B0, 0xE8B43C, 0x58B8B0, m => m.Felt(0xFFE27A).Ball(front, V(.19f, .19f, .07f))),
        (0xB8C8E8, 0x6A7AB0, 0x4A4E8E,
            m => m.Felt(0xFFE9B0).Cone(front + V(0, .17f, 0), front, .13f, .03f).Cone(front, front + V(0, -.17f, 0), .03f, .13f)),
        (0x8A6AB8, 0xE8B43C, 0xF0A040, m => m.Felt(0xFFF3DC).Ball(front, .19f).Ball(front + V(.10f, .05f, -.05f), .17f).Cut()),
        (0x58606E, 0xD8B25A, 0xD8B25A, m => m.Metal(0xFFE9A8).Ring(front, .14f, .045f, Turned(90, 0, 0)).Ball(front, .06f)),
        (0xC98AD8, 0xF6D06A, 0x4E9AC0, Button),
        (0x6CC0AC, 0xF0DCA8, 0xE8784A, Suitcase),
    ];

    /// <summary>Models by the names under which they are shipped.</summary>
    public static IReadOnlyDictionary<string, Func<ModelMesh>> Shapes { get; } =
        looks.Index().ToDictionary(look => "loft_bell" + look.Index, look => (Func<ModelMesh>)(() => Make(look.Item)));

    /// <summary>
    /// The viewer looks from negative z, and y points up. Body, rings and ribbon are fitted to each
    /// other by numbers, so a new outline needs new radii for them too.
    /// </summary>
    static ModelMesh Make((int Metal, int Rim, int Ribbon, Action<Model> Sign) look)
    {
        var m = new Model(null, Triangles);
        m.Metal(look.Metal).Skirt(V(0, .10f, 0), .50f, .60f, .40f, .06f).Ball(V(0, .56f, 0), V(.41f, .24f, .41f), .08f)
            .Skirt(V(0, -.42f, 0), .12f, .80f, .60f, .04f, blend: .10f);
        m.Metal(look.Metal).Ring(V(0, -.53f, 0), .80f, .065f);
        m.Metal(look.Rim).Ring(V(0, .42f, 0), .44f, .05f);
        m.Metal(look.Rim).Ring(V(0, -.30f, 0), .615f, .05f);
        // Rings lie flat unless turned; this one stands upright as a loop, with its lower part
        // sunk into the dome, which ends at .56 + .24 = .80.
        m.Metal(look.Metal).Ring(V(0, .88f, 0), .15f, .055f, Turned(90, 0, 0));
        // The clapper reaches down to -.83, so it shows below the mouth at about -.53.
        m.Metal(0x9A5A2A).Ball(V(0, -.66f, 0), .17f);
        // About .03 wider than the body at the same height: .565 against .532 at its lower edge.
        // The signs at z = -.60 sit just in front of it, so its size and front belong together.
        m.Felt(look.Ribbon).Skirt(V(0, .07f, 0), .13f, .565f, .51f, .03f);
        look.Sign(m);
        return m.Build();
    }

    static void Button(Model m)
    {
        // The ring and the four dots are moved towards the viewer by .04 and .05, about half the
        // depth of the disc, or they would vanish inside it.
        m.Felt(0xFFF3DC).Ball(front, V(.20f, .20f, .05f), .02f);
        m.Felt(0x8A4A6A).Ring(front + V(0, 0, -.04f), .16f, .02f, Turned(90, 0, 0));
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, -1), (-1, 1), (1, -1), (1, 1)])
            m.Felt(0x8A4A6A).Ball(front + V(.055f * x, .055f * y, -.05f), V(.025f, .025f, .02f));
    }

    static void Suitcase(Model m)
    {
        m.Felt(0xA0643C).Box(front + V(0, -.03f, 0), V(.20f, .13f, .06f), .03f);
        // A whole ring, of which the case hides the lower part, so that a handle remains.
        m.Felt(0x6A3A22).Ring(front + V(0, .11f, 0), .07f, .02f, Turned(90, 0, 0));
        // The straps are slightly taller than the case and .02 nearer to the viewer, so they stand
        // out from it.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            m.Felt(0xF6D06A).Box(front + V(.11f * side, -.03f, -.02f), V(.02f, .135f, .06f), .01f);
    }

    static void Apple(Model m)
    {
        // Two balls .10 apart overlap into one fruit with a dent at the top, where the stalk
        // begins inside it.
        m.Felt(0xE8483C).Ball(front + V(-.05f, -.02f, 0), V(.13f, .15f, .08f)).Ball(front + V(.05f, -.02f, 0), V(.13f, .15f, .08f));
        m.Felt(0x6A4A2A).Cone(front + V(0, .08f, 0), front + V(.03f, .22f, 0), .02f, .025f);
        m.Felt(0xBEE07A).Cone(front + V(.04f, .15f, -.01f), front + V(.15f, .21f, -.01f), .03f, .05f);
    }

    static void Wheel(Model m)
    {
        var wood = m.Wood(0xF0D8A8).Ring(front, .15f, .04f, Turned(90, 0, 0)).Ball(front, .06f);
        for (var i = 0; i < 3; i++)
        {
            // Each cone runs through the hub to both sides, so three of them at steps of 60
            // degrees give six spokes. At .24 they end outside the rim, which reaches to .19, and
            // form the grips.
            var spoke = V(Sin(i * PI / 3), Cos(i * PI / 3), 0) * .24f;
            wood.Cone(front - spoke, front + spoke, .024f, .024f);
        }
    }
}
