/*
 * Builds a four-cornered mesh with a material of its own and puts both on a new object.
 * CreateTextureObject is the entry: the polygon type decides the corners, the shader and whether
 * the object is turned. CreationStep must have run before, since it supplies the aspect and the
 * opaque shader.
 */
namespace Vantoria.Game.Ui;

/// <summary>Makes textured quads that fit the screen: backgrounds, masks, figures. For template authors; no template uses it yet.</summary>
public class QorCreatePolygon : Component
{
    /// <summary>Shader for masks and figures.</summary>
    public Shader shaderAlpha;

    /// <summary>Half the size of a figure's card, in parts of the screen's aspect.</summary>
    static readonly Vector2 figure = new(0.28515f, 0.54589f);

    static readonly Vector2 draw = new(0.5f, 1);

    static QorCreatePolygon? instance;

    /// <summary>Width over height.</summary>
    float ScreenAcept, MaskScreenAcept;

    int ScreenWidth, ScreenHeight;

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
        var o = new SceneObject(name).With<MeshHolder>(holder => holder.Mesh = CreateMesh(Type)).Object;
        // Backgrounds and GATYA cards take the shader found by name, the other two the one set in
        // the template.
        var shader = Type is PolygonType.MASK or PolygonType.CHARA ? shaderAlpha : shaderNonAlpha;
        // Each object gets a new material, so changing one picture or colour leaves the others
        // alone.
        o.With<MeshRenderer>(renderer => renderer.Material = new Material(shader) { MainTexture = texture, Color = new(0.5f, 0.5f, 0.5f) });
        o.Transform.Position = pos;
        // A background takes the main camera's rotation; the other types keep the rotation of a
        // new object.
        if (Type == PolygonType.BG)
            o.Transform.Euler = QorGenericFunction.Instance.MainCameraRote;
        return o;
    }

    /// <summary>The whole picture.</summary>
    void CreateTextureUV(out float uvx0, out float uvx1, out float uvy0, out float uvy1) => (uvx0, uvx1, uvy0, uvy1) = (0, 1, 0, 1);

    // Corners clockwise from the lower left.
    Vector3[] CerateTextureObjectSize() => Corners(new(ScreenAcept));

    /// <summary>
    /// Independent of the screen: half sizes of 0.5 and 1 give a card 1 wide and 2 high.
    /// </summary>
    Vector3[] CerateTextureObjectSizeGatya() => Corners(draw);

    /// <summary>
    /// One number serves for both halves, which gives a square: at an aspect of 1.5 the corners lie
    /// at 1.5 and -1.5 in X and Y.
    /// </summary>
    Vector3[] CerateTextureObjectSizeMask() => Corners(new(MaskScreenAcept));

    /// <summary>
    /// At an aspect of 1.5 the half sizes are about 0.43 and 0.82, so the card is about 0.86 wide
    /// and 1.64 high.
    /// </summary>
    Vector3[] CerateTextureObjectSizeChara() => Corners(figure * MaskScreenAcept);

    Vector3[] CerateTextureObjectNormals() => [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ];

    /// <summary>
    /// Must keep the order of Corners, or the picture is twisted: lower left, upper left, upper
    /// right, lower right.
    /// </summary>
    Vector2[] CerateTextureObjectuv(float uvx0, float uvx1, float uvy0, float uvy1) =>
        [new(uvx0, uvy0), new(uvx0, uvy1), new(uvx1, uvy1), new(uvx1, uvy0)];

    protected override void CreationStep()
    {
        var screen = QorGenericFunction.Instance.Display;
        (ScreenWidth, ScreenHeight) = (screen.Width, screen.Height);
        ScreenAcept = MaskScreenAcept = screen.Aspect;
        shaderNonAlpha = Shader.Find("Unlit/Texture")!;
    }

    static Vector3[] Corners(Vector2 half) => [new(-half.X, -half.Y, 0), new(-half.X, half.Y, 0), new(half.X, half.Y, 0), new(half.X, -half.Y, 0)];

    Mesh CreateMesh(PolygonType type)
    {
        CreateTextureUV(out var uvx0, out var uvx1, out var uvy0, out var uvy1);
        // The two triangles share the diagonal from corner 0 to corner 2 and both run clockwise,
        // so their indices depend on the order in Corners.
        return new()
        {
            Vertices = type switch
            {
                PolygonType.GATYA => CerateTextureObjectSizeGatya(),
                PolygonType.MASK => CerateTextureObjectSizeMask(),
                PolygonType.CHARA => CerateTextureObjectSizeChara(),
                _ => CerateTextureObjectSize(),
            },
            Normals = CerateTextureObjectNormals(),
            Uv = CerateTextureObjectuv(uvx0, uvx1, uvy0, uvy1),
            Colors = [Color.White, Color.White, Color.White, Color.White],
            Triangles = [0, 1, 2, 0, 2, 3],
        };
    }
}
