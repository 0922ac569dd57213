/*
 * Builds a kettle out of two meshes, pot and lid, and hangs them on a scene node as separate
 * children, so that the lid can move alone. AddTo is the way in: it lifts the lid's node to the
 * height at which the pot is cut off. The meshes are made on first use and shared by later
 * kettles.
 */
using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Toys;

/// <summary>The kettle of the Bellhouse, about two units wide. It stands on its feet, and its lid can fly.</summary>
internal static class Kettles
{
    /// <summary>Height of the edge between pot and lid.</summary>
    public const float Edge = 1.42f;

    const int Copper = 0xE08A4E, Bright = 0xFFC07A, Dark = 0x7A4A3A;

    static readonly Lazy<(Mesh Pot, Mesh Lid)> meshes = new(() => (Make("kettle", Pot), Make("kettle_lid", Lid)));

    public static (SceneObject Pot, SceneObject Lid) AddTo(SceneObject o)
    {
        var (pot, lid) = (o.Child("Pot"), o.Child("Lid").At(0, Edge));
        Show(pot, meshes.Value.Pot);
        Show(lid, meshes.Value.Lid);
        return (pot, lid);
    }

    static void Show(SceneObject o, Mesh mesh)
    {
        o.With<MeshHolder>(holder => holder.SharedMesh = mesh);
        o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
    }

    static void Pot(Model m)
    {
        // The underside of the box is at 1.84 - .42 = 1.42, which is Edge written out, so the two
        // must change together. The second cut then hollows the pot from above.
        m.Metal(Copper).Ball(V(0, .90f, 0), V(1, .84f, 1)).Box(V(0, 1.84f, 0), V(1.3f, .42f, 1.3f), .01f, .01f).Cut()
            .Skirt(V(0, 1.4f, 0), .34f, .74f, .74f, .02f).Cut();
        m.Metal(Bright).Ring(V(0, Edge, 0), .82f, .075f);
        // The boiling content.
        m.Felt(0xFFD27A).Skirt(V(0, 1.16f, 0), .05f, .74f, .74f, .02f).Lit(.5f);
        m.Felt(0xD8484A).Ring(V(0, .92f, 0), .985f, .07f);
        // Ten beads, 36 degrees apart. Their outer side, 1.02 + .045, is just beyond the belt's
        // .985 + .07, so they show on it.
        for (var i = 0; i < 10; i++)
            m.Felt(0xFFF1D6).Ball(V(Sin(i * PI / 5) * 1.02f, .92f, Cos(i * PI / 5) * 1.02f), .045f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            m.Metal(Dark).Ring(V(x * 1.02f, 1.14f, 0), .19f, .055f, Turned(0, 0, 90)).Cone(V(x * .52f, .22f, .30f), V(x * .62f, 0, .40f), .12f, .09f);
        m.Metal(Dark).Cone(V(0, .22f, -.5f), V(0, 0, -.62f), .12f, .09f);
    }

    /// <summary>The lid, relative to the middle of the pot's edge.</summary>
    static void Lid(Model m)
    {
        // The box ends at y = 0, so the lid is flat where it meets the pot.
        m.Metal(Copper).Ball(V(0, 0, 0), V(.84f, .34f, .84f)).Box(V(0, -.3f, 0), V(1, .3f, 1), .01f, .01f).Cut();
        m.Metal(Bright).Ring(V(0, .03f, 0), .84f, .06f);
        m.Wood(0xB8743E).Ball(V(0, .45f, 0), V(.15f, .13f, .15f));
        m.Metal(Bright).Cone(V(0, .28f, 0), V(0, .40f, 0), .09f, .07f);
    }

    static Mesh Make(string name, Action<Model> recipe)
    {
        var model = new Model(null, 1500);
        recipe(model);
        return model.Build().ToMesh(name);
    }
}
