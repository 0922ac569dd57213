/*
 * Hangs a named child with a mesh and a renderer below a scene object: Shape makes a new mesh from
 * the model at each call, while Sheet reuses one square and makes only the material anew, from a
 * shader and a picture.
 */
namespace Vantoria.Content.Art.Toys;

/// <summary>Shapes and pictures that stand in a scene by themselves.</summary>
internal static class SeenParts
{
    public static SceneObject Shape(this SceneObject o, string name, ModelMesh model, int color) => o.Child(name, part =>
    {
        part.With<MeshHolder>(holder => holder.SharedMesh = model.Dyed(Kit.Rgb(color)).ToMesh(name));
        part.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
    });

    /// <summary>An upright square of one unit with a picture on it.</summary>
    public static SceneObject Sheet(this SceneObject o, string name, Texture picture, string shader) => o.Child(name, part =>
    {
        part.With<MeshHolder>(holder => holder.SharedMesh = square.Value);
        part.With<MeshRenderer>(renderer => renderer.SharedMaterials = [new(Shader.Find(shader)!) { MainTexture = picture }]);
    });

    /// <summary>
    /// Built at the first Sheet and then shared by all of them, so a change to this mesh would show
    /// in each. The normals point to -Z.
    /// </summary>
    static readonly Lazy<Mesh> square = new(() => new()
    {
        Name = "square",
        Vertices = [new(-.5f, -.5f, 0), new(-.5f, .5f, 0), new(.5f, .5f, 0), new(.5f, -.5f, 0)],
        Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
        Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Colors = [Color.White, Color.White, Color.White, Color.White],
        Triangles = [0, 1, 2, 0, 2, 3],
    });
}
