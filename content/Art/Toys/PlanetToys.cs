/*
 * Models the planets on the ring, their wrapping and its torn pieces, the guards that sit on them,
 * and the hoop. Each public method hands a recipe to Build, which runs it on a fresh Model.
 * Planets are modelled around the origin, and guards are placed above the top of that ball, so the
 * two fit when they share a node. Spread supplies the places for cells, trees, windows and rags.
 */
using Vantoria.Content.Art.Rooms;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Toys;

/// <summary>Worlds beyond the isles as they hang on their ring, one unit wide; a closed one is wrapped.</summary>
internal static partial class PlanetToys
{
    const int Brass = 0xF6BE3E;

    /// <summary>Five wrapped planets hang on the ring at once, and a wrapping falls into nine pieces.</summary>
    const int WrappedTriangles = 3000, RagTriangles = 600;

    public static ModelMesh Honeycomb() => Build(m =>
    {
        var wax = m.Felt(0xF2A438).Ball(V(0, 0, 0), .46f);
        // Cells stay below y = .24, since honey covers the top. They are kept in an array because
        // the cutting and the filling must go over the same places.
        Vector3[] cells = [.. Spread(34, .475f).Where(at => at.Y < .24f)];
        foreach (var at in cells)
            wax.Ball(at, .070f, .02f).Cut();
        // A filling sits at .885 * .475 = .42 from the middle. At the surface, .46, it is about
        // .042 in radius and its hole about .068, so a groove stays around it.
        foreach (var at in cells)
            m.Felt(0xB8602A).Ball(at * .885f, .058f);
        // Honey runs down from the top.
        var honey = m.Felt(0xFFD968).Ball(V(0, .15f, 0), V(.405f, .345f, .405f));
        // Seven runs, .9 radians apart, go once around, as 7 * .9 is close to a full turn. i % 3
        // ends them at .06, -.01 or -.08, so that neighbours differ in length.
        for (var i = 0; i < 7; i++)
            honey.Cone(V(Sin(i * .9f) * .36f, .22f, Cos(i * .9f) * .36f),
                V(Sin(i * .9f) * .455f, .06f - i % 3 * .07f, Cos(i * .9f) * .455f), .07f, .05f, .05f);
        honey.Lit(.25f);
        m.Wood(0xC8844A).Cone(V(.05f, .46f, 0), V(.22f, .80f, -.05f), .022f, .022f);
        // Each disc moves .022 aside for .045 up, which is the slant of the stick, and -26 degrees
        // lays it across the stick.
        for (var i = 0; i < 4; i++)
            m.Wood(0xE0A060).Ball(V(.05f + i * .022f, .47f + i * .045f, -i * .006f), V(.085f, .018f, .085f), turn: Turned(0, 0, -26));
    });

    public static ModelMesh Orchard() => Build(m =>
    {
        m.Felt(0x74B84E).Ball(V(0, 0, 0), .45f);
        foreach (var at in Spread(9, .40f))
            m.Felt(0xB8DC74).Ball(at, .12f);
        var number = 0;
        foreach (var at in Spread(17, .45f))
        {
            m.Wood(0x9A6A44).Cone(at, at * 1.16f, .026f, .022f);
            m.Felt(number++ % 3 == 0 ? 0xF08AA0 : 0x3E8A4A).Ball(at * 1.25f, .075f);
        }
    });

    public static ModelMesh Yarn() => Build(m =>
    {
        m.Yarn(0xE0607E).Ball(V(0, 0, 0), .43f);
        // Unequal steps for the three angles make the windings cross instead of lying side by
        // side. At .435 against the ball's .43, about half of their thickness stands out.
        for (var i = 0; i < 9; i++)
            m.Yarn(i % 3 == 0 ? 0xFFB0B8 : 0xE87088).Ring(V(0, 0, 0), .435f, .032f, Turned(20 + i * 37, i * 55, i * 23));
        m.Wood(0xD8A868).Cone(V(-.62f, .44f, -.1f), V(.50f, -.40f, .1f), .030f, .014f);
        m.Wood(0xD8A868).Cone(V(.60f, .46f, .1f), V(-.44f, -.42f, -.1f), .030f, .014f);
        m.Metal(Brass).Ball(V(-.64f, .455f, -.1f), .06f).Ball(V(.62f, .475f, .1f), .06f);
    });

    /// <summary>A hill that somebody has left a light on in.</summary>
    public static ModelMesh Burrow() => Build(m =>
    {
        m.Felt(0x8A5468).Ball(V(0, 0, 0), .45f);
        // The ball that is cut away reaches up to -.34 + .42 = .08 in the middle and less far
        // towards the sides, so the grass is left as a cap that hangs down over the earth.
        m.Felt(0x9AA85A).Ball(V(0, .12f, 0), V(.455f, .36f, .455f)).Ball(V(0, -.34f, 0), V(.60f, .42f, .60f), .04f).Cut();
        foreach (var at in Spread(22, .45f).Where(at => at.Y is > -.3f and < .2f))
        {
            m.Wood(0x6A4038).Ball(at, .075f);
            m.Felt(0xFFE08A).Ball(at * 1.08f, .052f).Lit(1.2f);
        }
        // roots, and the tree that they belong to
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.30f, -.24f), (.32f, -.18f), (.04f, -.38f), (.1f, .36f)])
            m.Wood(0xA8684A).Strand(.055f, .022f, V(0, .46f, 0), V(x * .8f, .42f, z * .8f), V(x * 1.3f, .24f, z * 1.3f), V(x * 1.34f, .06f, z * 1.34f));
        m.Wood(0xA8684A).Cone(V(0, .42f, 0), V(.03f, .66f, 0), .075f, .05f);
        m.Felt(0x6E9A5A).Ball(V(.03f, .78f, 0), V(.20f, .16f, .19f)).Ball(V(-.12f, .70f, -.04f), .11f).Ball(V(.18f, .70f, -.02f), .12f);
    });

    public static ModelMesh Tides() => Build(m =>
    {
        m.Felt(0x3E8AD0).Ball(V(0, 0, 0), .45f);
        // The radius of each ring comes from the ball, .2025 being .45 squared: at y = -.27 the
        // root of .2025 - .0729 is .36. Heights must stay within .45 of the middle, or the root is
        // not a number.
        for (var i = 0; i < 4; i++)
            m.Felt(0xBFE6FF).Ring(V(0, -.27f + i * .17f, 0), Sqrt(.2025f - Pow(-.27f + i * .17f, 2)), .022f, Turned(i * 5 - 6, 0, 8));
        m.Wood(0xB8743E).Ball(V(.05f, .47f, -.04f), V(.17f, .06f, .09f));
        m.Wood(0x7A4A34).Cone(V(.05f, .48f, -.04f), V(.05f, .80f, -.04f), .016f, .012f);
        m.Felt(0xFFF6E0).Ball(V(.13f, .64f, -.04f), V(.09f, .12f, .02f));
        m.Felt(0xE8584A).Ball(V(.0f, .62f, -.04f), V(.055f, .08f, .02f));
        m.Metal(0xE8D8A8).Ring(V(0, 0, 0), .68f, .035f, Turned(14, 0, 12));
    });

    /// <summary>Felt, tied up, with a lock in front.</summary>
    public static ModelMesh Wrapped(int color) => Build(m =>
    {
        var felt = m.Felt(color).Ball(V(0, -.03f, 0), V(.45f, .43f, .45f)).Cone(V(0, .25f, 0), V(0, .43f, 0), .22f, .10f, .12f);
        for (var i = 0; i < 9; i++)
            felt.Cone(V(Sin(i * .7f) * .08f, .42f, Cos(i * .7f) * .08f), V(Sin(i * .7f) * .36f, .16f, Cos(i * .7f) * .36f), .045f, .05f, .06f);
        for (var i = 0; i < 7; i++)
            m.Felt(color.Times(1.16f)).Cone(V(0, .46f, 0), V(Sin(i * .9f) * .20f, .62f, Cos(i * .9f) * .20f), .06f, .07f);
        m.Yarn(0xD8C08A).Ring(V(0, .45f, 0), .10f, .045f);
        m.Yarn(0xD8C08A).Ring(V(0, -.03f, 0), .445f, .03f, Turned(90, 0, 0)).Ring(V(0, -.03f, 0), .445f, .03f, Turned(90, 90, 0));
        m.Metal(Brass).Box(V(0, -.05f, -.50f), V(.13f, .11f, .05f), .04f);
        m.Metal(0xC8D0E0).Ring(V(0, .07f, -.50f), .085f, .024f, Turned(90, 0, 0));
        m.Felt(0x5A3A4A).Ball(V(0, -.04f, -.555f), V(.03f, .035f, .012f)).Cone(V(0, -.05f, -.555f), V(0, -.10f, -.555f), .014f, .014f);
    }, WrappedTriangles);

    /// <summary>Positions of the pieces into which the wrapping falls.</summary>
    public static Vector3[] Rags { get; } = [.. Spread(9, .44f)];

    /// <summary>A piece of the wrapping with the end of its thread, bent as it lay around the planet.</summary>
    public static ModelMesh Rag(int color, Vector3 at) => Build(m =>
    {
        // Turns the thin z axis of the piece outwards, along at: its height gives the pitch, x and
        // z the heading. A place at (0, 0, .44) needs no turn. at must not be zero, for it is
        // divided by its length.
        var lying = Turned(-float.RadiansToDegrees(Asin(at.Y / at.Length())), float.RadiansToDegrees(Atan2(at.X, at.Z)), 0);
        // The piece is modelled around its own middle, so the planet's middle is at -at. Cutting a
        // ball of .43 there hollows the inside; at a distance of .44 the cloth stays about .09
        // thick, from -.01 to .08.
        m.Felt(color).Ball(V(0, 0, 0), V(.24f, .22f, .08f), turn: lying).Ball(-at, .43f).Cut();
        Vector3 top = at * .16f, along = Vector3.Transform(V(.17f, .05f, 0), lying);
        m.Yarn(0xD8C08A).Cone(top - along, top + along, .022f, .018f);
    }, RagTriangles);

    /// <summary>She sits on the planet that she guards.</summary>
    public static ModelMesh Queen() => Build(m =>
    {
        // Everything in this recipe is placed from at, above the planet's top and somewhat
        // forward, so that the guard can be moved as a whole. The other guards here do the same.
        var at = V(0, .58f, -.14f);
        m.Felt(0xF2A838).Cone(at - V(0, .16f, 0), at + V(0, .10f, 0), .21f, .10f, .04f);
        // The radii of the stripes follow the taper of the body, which is about .20 at .14 below
        // at and about .165 at .05 below it.
        m.Yarn(0x6A3A34).Ring(at - V(0, .14f, 0), .20f, .026f).Ring(at - V(0, .05f, 0), .165f, .024f);
        m.Felt(0xFFD878).Ball(at + V(0, .20f, 0), .13f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            m.Felt(0x5A3040).Ball(at + V(x * .045f, .21f, -.12f), V(.018f, .026f, .012f));
            m.Felt(0xE0F4FF).Ball(at + V(x * .24f, .12f, .08f), V(.15f, .07f, .014f));
        }
        for (var i = 0; i < 5; i++)
            m.Metal(Brass)
                .Cone(at + V(Sin(i * 1.26f) * .07f, .30f, Cos(i * 1.26f) * .07f),
                    at + V(Sin(i * 1.26f) * .09f, .40f, Cos(i * 1.26f) * .09f), .022f, .012f);
    });

    /// <summary>A heap of fruit with a face and a leaf, which guards the planet behind the orchard.</summary>
    public static ModelMesh Windfall() => Build(m =>
    {
        var at = V(0, .56f, -.12f);
        foreach (var (x, y, z, size, color) in (ReadOnlySpan<(float, float, float, float, int)>)[(-.13f, -.06f, -.03f, .11f, 0xD8483E), (.13f, -.06f, -.03f, .11f, 0x9AC04A),
            (0, -.08f, -.12f, .10f, 0xE8A040), (0, -.04f, .09f, .13f, 0xE8803E)])
            m.Felt(color).Ball(at + V(x, y, z), size);
        m.Felt(0xC83A34).Ball(at + V(0, .14f, 0), V(.17f, .15f, .15f));
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            m.Felt(0x4A2A34).Ball(at + V(x * .055f, .16f, -.14f), V(.02f, .028f, .012f));
        m.Felt(0x86B85A).Ball(at + V(0, .05f, -.13f), V(.10f, .05f, .04f));
        m.Wood(0x6A4638).Cone(at + V(0, .27f, 0), at + V(.03f, .38f, 0), .018f, .013f);
        m.Felt(0x5E9A3E).Ball(at + V(.09f, .36f, 0), V(.08f, .016f, .04f), turn: Turned(0, 0, 22));
    });

    public static ModelMesh Knot() => Build(m =>
    {
        var at = V(0, .54f, -.12f);
        m.Yarn(0x2E5684).Ball(at, V(.20f, .17f, .17f)).Ring(at - V(0, .07f, 0), .19f, .04f, Turned(4, 0, -6));
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            m.Felt(0xFFF0A8).Ball(at + V(x * .065f, .03f, -.165f), V(.026f, .03f, .012f));
        foreach (var (x, y, z, color) in (ReadOnlySpan<(float, float, float, int)>)[(0, .34f, -.10f, 0xE8504A), (.12f, .23f, -.04f, 0xF6BE4A), (-.12f, .22f, .02f, 0x8ACEB4)])
            m.Yarn(color).Ring(at + V(x, y, z), .12f, .036f, Turned(90, 0, 0));
    });

    /// <summary>The bulb that guards the planet behind the hill, in its shade.</summary>
    public static ModelMesh LastLight() => Build(m =>
    {
        var at = V(0, .54f, -.12f);
        m.Metal(Brass).Skirt(at - V(0, .13f, 0), .03f, .17f, .11f, .02f);
        m.Felt(0xFFD878).Ball(at + V(0, .05f, 0), V(.17f, .17f, .15f)).Lit(1.1f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            m.Felt(0x6A3A34).Ball(at + V(x * .055f, .06f, -.14f), V(.02f, .028f, .012f));
        m.Felt(0xB84A5A).Skirt(at + V(.01f, .24f, 0), .08f, .20f, .11f, .02f, Turned(0, 0, 8));
        // Trims the lower rim of the shade, at .24 - .08 = .16, and takes the same tilt of 8
        // degrees to stay on it.
        m.Yarn(0xFFE6B0).Ring(at + V(0, .16f, 0), .20f, .022f, Turned(0, 0, 8));
    });

    public static ModelMesh Wave() => Build(m =>
    {
        var at = V(0, .54f, -.12f);
        m.Felt(0x2A6EAE).Ball(at, V(.22f, .18f, .17f)).Cone(at + V(-.04f, .08f, 0), at + V(-.06f, .30f, 0), .15f, .10f, .05f)
            .Strand(.09f, .045f, at + V(-.06f, .30f, 0), at + V(.04f, .42f, -.02f), at + V(.18f, .38f, -.03f), at + V(.22f, .28f, -.03f));
        // Foam with y below 0 lies at the foot and is brought further forward, to -.08; the rest
        // follows the crest at -.03.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(.22f, .24f, .045f), (.26f, .32f, .04f), (.20f, .42f, .045f), (.08f, .47f, .045f), (-.14f, -.13f, .08f),
            (.02f, -.15f, .09f), (.17f, -.13f, .08f)])
            m.Felt(0xF4FFFC).Ball(at + V(x, y, y < 0 ? -.08f : -.03f), size);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            m.Felt(0xFFF6B8).Ball(at + V(x * .065f, .06f, -.165f), V(.026f, .03f, .012f));
    });

    /// <summary>A pennant on top of a planet that was not visited yet.</summary>
    public static ModelMesh Pennant() => Build(m =>
    {
        m.Wood(0xB8743E).Cone(V(-.16f, .40f, -.10f), V(-.26f, .86f, -.12f), .018f, .015f);
        m.Felt(0xE8584A).Cone(V(-.24f, .76f, -.12f), V(-.52f, .72f, -.12f), .09f, .015f, .03f);
    });

    /// <summary>The hoop from which the planets hang.</summary>
    public static ModelMesh Hoop() => Build(m =>
    {
        m.Wood(0xC88A5A).Ring(V(0, 0, 0), .5f, .014f);
        for (var i = 0; i < 6; i++)
            m.Felt(i % 2 == 0 ? 0xF0708A : 0xFFD05A).Ball(V(Sin(i * PI / 3) * .5f, 0, Cos(i * PI / 3) * .5f), .030f);
    });

    /// <summary>Evenly over a ball.</summary>
    static IEnumerable<Vector3> Spread(int count, float radius)
    {
        for (var i = 0; i < count; i++)
        {
            // Equal steps in height cut a ball into bands of equal area, and the golden angle,
            // 2.39996 radians, keeps neighbours from lining up. The half step keeps points off the
            // poles: of nine, the first has y = .89 and the fifth 0. Points come from top to
            // bottom.
            float y = 1 - 2 * (i + .5f) / count, r = Sqrt(1 - y * y), a = i * 2.39996f;
            yield return V(Cos(a) * r, y, Sin(a) * r) * radius;
        }
    }

    /// <summary>
    /// Keeps nothing: each call models anew, so a caller that needs the same model often should
    /// hold on to it.
    /// </summary>
    static ModelMesh Build(Action<Model> recipe, int triangles = 6500)
    {
        var model = new Model(null, triangles);
        recipe(model);
        return model.Build();
    }
}
