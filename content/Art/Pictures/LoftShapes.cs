using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Art.Pictures;

/// <summary>The parts of the loft that are seen in depth when a bell is rung: sheets, lights, bells, and the parcels that fall out of them.</summary>
internal static class LoftShapes
{
    const string Name = "Loft";

    static readonly Dictionary<string, Func<Canvas>> pictures = new()
    {
        ["loft_sky"] = () => LoftArt.Sky(.8f), ["loft_room"] = () => LoftArt.Room(1), ["loft_halo"] = LoftArt.Halo, ["loft_ring"] = LoftArt.Ring,
        ["loft_rays"] = LoftArt.Rays, ["loft_scrap"] = LoftArt.Scrap, ["loft_dark"] = LoftArt.Sheet,
    };

    public static PackStep Step => PackStep.Shipped(Name,
        ["Pictures/LoftShapes", "Pictures/LoftArt", "Pictures/Parcels", "Pictures/LoftBells"], AddTo,
        inputs => inputs.AddFiles("Art/Modelling", "*.cs"));

    /// <summary>For the writers of other bundles: these assets stay out.</summary>
    public static bool Holds(EngineObject asset) =>
        asset is Mesh && (Parcels.Shapes.ContainsKey(asset.Name) || LoftBells.Shapes.ContainsKey(asset.Name))
            || asset is Texture && pictures.ContainsKey(asset.Name);

    public static void AddTo(BundleWriter bundle)
    {
        foreach (var (name, paint) in pictures)
            bundle.Add(name, "texture", paint().ToPicture().ToPng());
        foreach (var (name, model) in Parcels.Shapes.Concat(LoftBells.Shapes))
            bundle.Add(name, "mesh", MeshKind.Write(model().ToMesh(name)));
    }

    /// <summary>Adds one of the shipped models, with the felt material.</summary>
    public static SceneObject Shape(this SceneObject o, string name) => o.Child(name, part =>
    {
        part.With<MeshHolder>(holder => holder.SharedMesh = new() { Name = "loft_" + name });
        part.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
    });

    /// <summary>An upright square of one unit with one of the shipped pictures on it.</summary>
    public static SceneObject Sheet(this SceneObject o, string name, string shader) => o.Child(name, part =>
    {
        part.With<MeshHolder>(holder => holder.SharedMesh = square);
        part.With<MeshRenderer>(renderer => renderer.SharedMaterials = [Sheet(name, shader)]);
    });

    /// <summary>A square of light that looks at the player. It is switched on and coloured by rank.</summary>
    public static SceneObject Light(this SceneObject o, string name, float z) => o.Sheet(name, "Effect/Add").At(0, 0, z).Off();

    public static Material Sheet(string picture, string shader) => new(Shader.Find(shader)!)
    {
        Name = "loft_" + picture, MainTexture = new(1, 1, () => null, "loft_" + picture),
    };

    static readonly Mesh square = new()
    {
        Name = "loft_square",
        Vertices = [new(-.5f, -.5f, 0), new(-.5f, .5f, 0), new(.5f, .5f, 0), new(.5f, -.5f, 0)],
        Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
        Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Colors = [Color.White, Color.White, Color.White, Color.White],
        Triangles = [0, 1, 2, 0, 2, 3],
    };
}
