using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using static System.MathF;

namespace Vantoria.Content.Preview;

/// <summary>A camera that sees depth and agrees with the screens' own at depth 0: what lies there stands where its design units say.</summary>
internal static class DeepSight
{
    /// <summary>Design units of a unit here.</summary>
    public const float Unit = 65;

    const float Distance = 17.6f;

    public static Camera Look(Transform root, int width, int height) => root.Object.Child("Eye").At(0, 0, -Distance).With<Camera>(camera =>
        (camera.FieldOfView, camera.Clear, camera.Background, camera.Far, camera.IsMain) =
        (Atan(614f * height / Math.Min(width, height) / 2 / Unit / Distance) * 360 / PI, ClearMode.Color, Color.Black, 100, true));

    /// <summary>What is seen at this place of the screen, at any depth.</summary>
    public static Vector3 At(float x, float y, float z) => new Vector3(x / Unit, y / Unit, 0) * ((Distance + z) / Distance) + new Vector3(0, 0, z);

    public static SceneObject Shape(this SceneObject o, string name, ModelMesh model, int color) => o.Child(name, part =>
    {
        part.With<MeshHolder>(holder => holder.SharedMesh = model.Dyed(Kit.Rgb(color)).ToMesh(name));
        part.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
    });

    /// <summary>A square of light that looks at the player.</summary>
    public static SceneObject Light(this SceneObject o, string name, Texture picture, float z) => o.Sheet(name, picture, "Effect/Add").At(0, 0, z);

    /// <summary>Bits that fly about when the system is started.</summary>
    public static ParticleSystem Scraps(this SceneObject o, Texture picture, Action<ParticleSystem> set)
    {
        var scraps = o.Child("Scraps").At(0, 0, -.8f).With<ParticleSystem>(p =>
        {
            (p.PlayAtStart, p.Loop, p.Rate, p.InWorld, p.Maximum) = (false, false, 0, true, 160);
            (p.StartSize, p.StartRotation, p.Spin) = (MinMax.Between(.14f, .30f), MinMax.Between(0, 360), MinMax.Between(-320, 320));
            set(p);
        });
        scraps.Object.Get<ParticleRenderer>()!.SharedMaterials = [new(Shader.Find("Effect/Blend")!) { MainTexture = picture }];
        return scraps;
    }

    /// <summary>An upright square of one unit with a picture on it.</summary>
    public static SceneObject Sheet(this SceneObject o, string name, Texture picture, string shader) => o.Child(name, part =>
    {
        part.With<MeshHolder>(holder => holder.SharedMesh = square.Value);
        part.With<MeshRenderer>(renderer => renderer.SharedMaterials = [new(Shader.Find(shader)!) { MainTexture = picture }]);
    });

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
