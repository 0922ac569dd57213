using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Skills;

/// <summary>
/// What companions let fall or roll: the thing of their trade, so large that it is the whole skill. Each is a unit in radius around its middle
/// and the same from both sides.
/// </summary>
internal static class SkillThings
{
    const int Triangles = 1400;

    const int Brass = 0xF6BE3E, Cream = 0xFFF1D6, Red = 0xE8483F;

    static readonly float[] sides = [-1, 1];

    static readonly Dictionary<string, (Action<Model> Make, int Scraps)> all = new()
    {
        ["Copper"] = (m =>
        {
            m.Metal(0xE07A3E).Skirt(V(0, 0, 0), .13f, 1, 1, .05f, Turned(0, 0, 90));
            foreach (var x in sides)
            {
                m.Metal(Brass).Ring(V(x * .13f, 0, 0), .86f, .07f, Turned(0, 0, 90));
                // A bell, as on all money of the isles.
                m.Metal(Brass).Cone(V(x * .15f, .34f, 0), V(x * .15f, -.22f, 0), .15f, .36f, .05f).Ball(V(x * .15f, .42f, 0), .12f)
                    .Ball(V(x * .17f, -.34f, 0), .11f);
                m.Metal(Brass).Cone(V(x * .15f, -.24f, -.46f), V(x * .15f, -.24f, .46f), .08f, .08f);
            }
        }, Brass),
        ["Marl"] = (m =>
        {
            m.Felt(0xC4643E).Ball(V(0, -.10f, 0), V(.94f, .86f, .94f)).Cone(V(0, .62f, 0), V(0, .92f, 0), .40f, .54f, .06f);
            m.Felt(0x48A8A0).Ring(V(0, .10f, 0), .93f, .09f).Ring(V(0, .95f, 0), .50f, .08f);
            for (var i = 0; i < 10; i++)
                m.Felt(Cream).Ball(V(Sin(i * PI / 5) * .90f, -.24f, Cos(i * PI / 5) * .90f), .10f);
        }, 0xD9804E),
        ["Hazel"] = (m =>
        {
            m.Wood(0xD99A4E).Ring(V(0, 0, 0), .92f, .10f, Turned(0, 0, 90));
            for (var i = 0; i < 8; i++)
                m.Felt(i % 2 == 0 ? 0x3E9E93 : 0xE8607E).Ball(V(0, Cos(i * PI / 4) * .92f, Sin(i * PI / 4) * .92f), V(.17f, .17f, .17f));
            foreach (var x in sides)
                for (var i = 0; i < 2; i++)
                    m.Yarn(Cream).Cone(V(x * .03f, Cos(i * PI / 2) * .9f, Sin(i * PI / 2) * .9f),
                        V(x * .03f, -Cos(i * PI / 2) * .9f, -Sin(i * PI / 2) * .9f), .035f, .035f);
            m.Metal(Brass).Ball(V(0, 0, 0), .2f);
        }, 0x6DB53E),
        ["Barley"] = (m =>
        {
            m.Felt(Red).Skirt(V(0, 0, 0), .46f, .94f, .94f, .04f, Turned(0, 0, 90));
            foreach (var x in sides)
            {
                m.Wood(0xF5C98A).Ring(V(x * .46f, 0, 0), .93f, .10f, Turned(0, 0, 90));
                m.Felt(Cream).Skirt(V(x * .48f, 0, 0), .04f, .84f, .84f, .02f, Turned(0, 0, 90));
                // A loaf for a drumhead.
                m.Felt(0xE09A4A).Ball(V(x * .52f, 0, 0), V(.16f, .50f, .50f));
                foreach (var z in (ReadOnlySpan<float>)[-.22f, 0, .22f])
                    m.Felt(0xFFE2AE).Cone(V(x * .68f, .22f, z - .05f), V(x * .68f, -.22f, z + .05f), .05f, .05f);
            }
        }, 0xE09A4A),
    };

    public static Mesh Of(string unit)
    {
        var model = new Model(null, Triangles);
        all[unit].Make(model);
        return model.Build().ToMesh("thing_" + unit);
    }

    /// <summary>Of what flies off.</summary>
    public static Color ScrapsOf(string unit) => Kit.Rgb(all[unit].Scraps);
}
