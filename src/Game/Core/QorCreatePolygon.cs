/*
 * Builds a flat quad with the caller's texture and returns it as a new scene object. CreationStep
 * has to run first: it stores the aspect that HalfSize scales by and finds the shader for BG and
 * GATYA. CreateTextureObject then picks size, shader and rotation by the PolygonType.
 */
namespace Vantoria.Game.Core;

/// <summary>Makes textured quads that fit the screen: backgrounds, masks, figures.</summary>
public class QorCreatePolygon : Component
{
    /// <summary>For masks and figures.</summary>
    public Shader shaderAlpha;

    /// <summary>Half the size of a figure's card, in parts of the screen's aspect.</summary>
    static readonly Vector2 figure = new(0.28515f, 0.54589f);

    static readonly Vector2 draw = new(0.5f, 1);

    static QorCreatePolygon? instance;

    /// <summary>Width over height.</summary>
    internal float ScreenAcept, MaskScreenAcept;

    internal int ScreenWidth, ScreenHeight;

    Shader shaderNonAlpha;

    public enum PolygonType
    {
        BG,
        GATYA,
        MASK,
        CHARA,
    }

    /// <summary>Null in the content program.</summary>
    public static QorCreatePolygon? Instance => App.IsPlaying ? Objects.Only(ref instance) : null;

    /// <summary>The caller owns the object.</summary>
    public SceneObject CreateTextureObject(Texture texture, string name, Vector3 pos, PolygonType Type)
    {
        var o = new SceneObject(name).With<MeshHolder>(holder => holder.Mesh = CreateMesh(HalfSize(Type))).Object;
        o.With<MeshRenderer>(renderer => renderer.Material = new Material(Type is PolygonType.MASK or PolygonType.CHARA ? shaderAlpha : shaderNonAlpha)
        {
            MainTexture = texture,
            Color = new(0.5f, 0.5f, 0.5f),
        });
        o.Transform.Position = pos;
        // Only a background takes over the camera's rotation, so it stays parallel to the view of
        // a tilted camera.
        if (Type == PolygonType.BG)
            o.Transform.Euler = QorGenericFunction.Instance.MainCameraRote;
        return o;
    }

    protected override void CreationStep()
    {
        var rules = QorGenericFunction.Instance;
        (ScreenWidth, ScreenHeight) = (rules.Width, rules.Height);
        // The cast keeps the fraction: 1280 by 720 gives 1.78, where whole-number division would
        // give 1.
        ScreenAcept = MaskScreenAcept = (float)ScreenWidth / ScreenHeight;
        shaderNonAlpha = Shader.Find("Unlit/Texture")!;
    }

    /// <summary>
    /// These are half extents. At an aspect of 1.78 a figure gets about 0.51 by 0.97, BG and MASK
    /// get 1.78 both ways, and GATYA ignores the aspect.
    /// </summary>
    Vector2 HalfSize(PolygonType type) => type switch
    {
        PolygonType.GATYA => draw,
        PolygonType.MASK => new(MaskScreenAcept),
        PolygonType.CHARA => figure * MaskScreenAcept,
        _ => new(ScreenAcept),
    };

    /// <summary>
    /// The two triangles share the diagonal from corner 0 to corner 2. The four corner lists must
    /// keep one order, since an index picks from all of them.
    /// </summary>
    static Mesh CreateMesh(Vector2 half) => new()
    {
        Vertices = [new(-half.X, -half.Y, 0), new(-half.X, half.Y, 0), new(half.X, half.Y, 0), new(half.X, -half.Y, 0)],
        Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
        Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Colors = [Color.White, Color.White, Color.White, Color.White],
        Triangles = [0, 1, 2, 0, 2, 3],
    };
}
