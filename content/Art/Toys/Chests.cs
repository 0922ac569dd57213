/*
 * Models the chests and hangs them into a scene as a fixed body and a lid on a hinge. AddTo takes
 * both meshes of a look from a shared cache and returns the hinge, which a caller turns to open
 * the chest. Body and Lid are recipes that Make runs on a fresh model.
 */
using Vantoria.Content.Art.Modelling;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Toys;

/// <summary>Boxes that open before the player's eyes, about two units wide: wood, silver, gold, and one for all that is rarer.</summary>
internal static class Chests
{
    const float Wide = .92f, Deep = .60f, High = .46f;

    static readonly (int Wood, int Metal)[] looks = [(0xB8743E, 0x8A5A34), (0x7E9CC8, 0xE0E8F4), (0xE08A2E, 0xFFE08A), (0xD8487A, 0x8ADCF0)];

    /// <summary>
    /// Built for all looks at the first AddTo and then shared, so a change to one of these meshes
    /// shows on each chest of that look.
    /// </summary>
    static readonly Lazy<(Mesh Body, Mesh Lid)[]> meshes = new(() => [.. looks.Select((look, i) =>
        (Make("chest_" + i, look, Body), Make("lid_" + i, look, Lid)))]);

    public static int Count => looks.Length;

    /// <summary>Looks forward; its lid hangs on the node that is given back.</summary>
    public static SceneObject AddTo(SceneObject o, int look)
    {
        var (body, lid) = meshes.Value[look];
        Show(o.Child("Body"), body);
        return o.Child("Hinge", hinge => Show(hinge.Child("Lid"), lid)).At(0, High, -Deep);
    }

    static void Show(SceneObject o, Mesh mesh)
    {
        o.With<MeshHolder>(holder => holder.SharedMesh = mesh);
        o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
    }

    static void Body(Model m, int wood, int metal)
    {
        // The sizes are half lengths. The cut reaches from .12 to .80 in height, which leaves a
        // floor and walls .12 thick and an open top.
        m.Wood(wood).Box(V(0, 0, 0), V(Wide, High, Deep), .07f).Box(V(0, High, 0), V(Wide - .12f, .34f, Deep - .12f), .04f).Cut();
        // The bands stand out a little from the wood. They need the same cut again, or they would
        // run straight through the hollow.
        foreach (var x in (ReadOnlySpan<float>)[-.62f, .62f])
            m.Metal(metal).Box(V(x, 0, 0), V(.085f, High + .02f, Deep + .03f), .04f).Box(V(x, High, 0), V(.2f, .34f, Deep - .12f), .02f).Cut();
        m.Metal(metal).Box(V(0, .20f, Deep + .02f), V(.17f, .19f, .05f), .06f);
        m.Felt(0x4A2F3A).Ball(V(0, .22f, Deep + .07f), V(.05f, .05f, .03f)).Box(V(0, .13f, Deep + .07f), V(.022f, .07f, .03f), .01f);
        // The light inside.
        m.Felt(0xFFF0B0).Box(V(0, .02f, 0), V(Wide - .14f, .10f, Deep - .14f), .05f).Lit(1.2f);
    }

    /// <summary>The lid, relative to the hinge at its back.</summary>
    static void Lid(Model m, int wood, int metal)
    {
        Arch(m.Wood(wood), 0, Wide, 0);
        foreach (var x in (ReadOnlySpan<float>)[-.62f, .62f])
            Arch(m.Metal(metal), x, .085f, .03f);
    }

    /// <summary>
    /// A tube lying along x, its axis at the height of the hinge and Deep in front of it. The first
    /// cut hollows it, the second takes away all below the hinge, so half a tube is left. Metal
    /// passes a larger radius to lie on the wood.
    /// </summary>
    static void Arch(Solid lid, float x, float half, float thicker) =>
        lid.Skirt(V(x, 0, Deep), half - .05f, Deep + thicker, Deep + thicker, .05f, Turned(0, 0, 90))
            .Skirt(V(x, 0, Deep), half + .2f, Deep - .12f, Deep - .12f, .02f, Turned(0, 0, 90)).Cut()
            .Box(V(x, -Deep, Deep), V(half + .3f, Deep, Deep + .3f), .01f, .01f).Cut();

    static Mesh Make(string name, (int Wood, int Metal) look, Action<Model, int, int> recipe)
    {
        var model = new Model(null, 1100);
        recipe(model, look.Wood, look.Metal);
        return model.Build().ToMesh(name);
    }
}
