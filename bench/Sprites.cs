/*
 * Measures moving sprites in two ways that should give about the same picture. Prepare paints one
 * disc and hands it both to a scene of engine sprites and to PreparePlain, which sets up the bare
 * graphics objects, so it has to run before either round. Round moves the scene's nodes and lets
 * the host step a frame, while PlainRound writes the corners itself, uploads them and swaps the
 * picture. Both take their positions from PlaceOf and Way and advance the same frame counter.
 */
using Raylib_cs;
using Transform = Vantoria.Engine.Transform;

namespace Vantoria.Bench;

/// <summary>Nine thousand sprites that move, beside the least that draws them: one buffer, one shader, one call.</summary>
sealed unsafe class Sprites() : WindowBenchmark("Widgets: 9,000 moving sprites with a picture of 256 × 256", mark: 40)
{
    const int Count = 9000, Columns = 120, Side = 256;

    /// <summary>Pixels that a sprite is wide and high on the screen.</summary>
    const float Shown = 32;

    /// <summary>
    /// Places are pixels from the middle of a picture of 1280 × 720, so dividing by half that size
    /// gives the range from -1 to 1.
    /// </summary>
    const string VertexProgram = """
        #version 330
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 uvIn;
        out vec2 uv;
        void main() { uv = uvIn; gl_Position = vec4(place / vec2(640, 360), 0, 1); }
        """;

    /// <summary>
    /// Colour is multiplied by alpha here because PlainRound blends with AlphaPremultiply, which
    /// doesn't multiply it again.
    /// </summary>
    const string PixelProgram = """
        #version 330
        in vec2 uv;
        out vec4 pixel;
        uniform sampler2D picture;
        void main() { pixel = texture(picture, uv); pixel.rgb *= pixel.a; }
        """;

    readonly List<Transform> nodes = [];
    /// <summary>
    /// Four per sprite, with the place in X and Y and the texture coordinates in Z and W. Filled
    /// anew in each PlainRound, so no array is made there.
    /// </summary>
    readonly Vector4[] corners = new Vector4[Count * 4];
    Raylib_cs.Shader program;
    uint array, buffer, texture;
    int frame;

    public override long GarbageMark => 0;

    public override double? RatioMark => 1 / 3.0;

    Vector2 Way => new(0, 10 * MathF.Sin(frame * 0.1f));

    public override void Prepare()
    {
        base.Prepare();
        var picture = PaintDisc();
        var atlas = new Atlas { Texture = picture.ToTexture(), SpriteList = [new() { Name = "disc", Outer = new(0, 0, Side, Side) }] };
        var root = new SceneObject("Root").With<UiRoot>().Object;
        new SceneObject("Camera").At(0, 0, -100).With<Camera>(c => (c.Orthographic, c.Size, c.Far) = (true, 1, 200));
        // The design is 640 units high.
        const float unit = 640f / 720;
        for (var i = 0; i < Count; i++)
        {
            // Turns pixels into design units: 32 pixels become about 28.4.
            var o = root.Child("Sprite").At(PlaceOf(i).X * unit, PlaceOf(i).Y * unit).Scaled(Shown * unit, Shown * unit);
            o.With<Sprite>(s => (s.Atlas, s.SpriteName) = (atlas, "disc"));
            nodes.Add(o.Transform);
        }
        PreparePlain(picture);
        Host.StepFrame();
    }

    public override void Round()
    {
        frame++;
        for (var i = 0; i < Count; i++)
            nodes[i].LocalPosition = new((PlaceOf(i) + Way) * (640f / 720), 0);
        Host.StepFrame();
    }

    public override void PlainRound()
    {
        frame++;
        const float half = Shown / 2;
        for (var i = 0; i < Count; i++)
        {
            var at = PlaceOf(i) + Way;
            // Y points up, so the lower corners take 1 as their second coordinate and the
            // picture's first row comes out on top.
            corners[i * 4] = new(at.X - half, at.Y - half, 0, 1);
            corners[i * 4 + 1] = new(at.X + half, at.Y - half, 1, 1);
            corners[i * 4 + 2] = new(at.X + half, at.Y + half, 1, 0);
            corners[i * 4 + 3] = new(at.X - half, at.Y + half, 0, 0);
        }
        Rlgl.ClearScreenBuffers();
        fixed (Vector4* all = corners)
            Rlgl.UpdateVertexBuffer(buffer, all, corners.Length * sizeof(Vector4), 0);
        // Neighbours stand 10.5 pixels apart but are 32 wide, so they overlap; without the depth
        // test, later sprites blend over earlier ones.
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableShader(program.Id);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(texture);
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArrayElements(0, Count * 6, null);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Raylib.SwapScreenBuffer();
    }

    /// <summary>
    /// Fills 75 rows of 120 from the lower left: sprite 121 is in column 1 of row 1, at (-614.5,
    /// -330.8).
    /// </summary>
    static Vector2 PlaceOf(int sprite) => new(sprite % Columns * 10.5f - 625, sprite / Columns * 9.2f - 340);

    static Picture PaintDisc()
    {
        var picture = new Picture(Side, Side);
        picture.Rgba.AsSpan().Fill(255);
        for (var i = 0; i < Side * Side; i++)
        {
            // Alpha is full up to 109 pixels from the middle and gone from 110 on, which leaves a
            // soft edge one pixel wide. Red grows with the row; green and blue stay 255.
            var far = new Vector2(i % Side - 127.5f, i / Side - 127.5f).Length();
            (picture.Rgba[i * 4], picture.Rgba[i * 4 + 3]) = ((byte)(i / Side), (byte)(255 * Math.Clamp(110 - far, 0, 1)));
        }
        return picture;
    }

    void PreparePlain(Picture picture)
    {
        program = Raylib.LoadShaderFromMemory(VertexProgram, PixelProgram);
        fixed (byte* pixels = picture.Rgba)
            texture = Rlgl.LoadTexture(pixels, Side, Side, PixelFormat.UncompressedR8G8B8A8, 1);
        int levels;
        Rlgl.GenTextureMipmaps(texture, Side, Side, PixelFormat.UncompressedR8G8B8A8, &levels);
        // 256 pixels shrink to 32, an eighth, so the smaller levels generated above are what gets
        // sampled.
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST);
        array = Rlgl.LoadVertexArray();
        // The array records the attributes and the index buffer loaded while it is bound, so
        // PlainRound only has to enable it again.
        Rlgl.EnableVertexArray(array);
        buffer = Rlgl.LoadVertexBuffer(null, corners.Length * sizeof(Vector4), true);
        Rlgl.SetVertexAttribute(0, 2, Rlgl.FLOAT, false, sizeof(Vector4), 0);
        Rlgl.SetVertexAttribute(1, 2, Rlgl.FLOAT, false, sizeof(Vector4), 8);
        Rlgl.EnableVertexAttribute(0);
        Rlgl.EnableVertexAttribute(1);
        var order = new ushort[Count * 6];
        ReadOnlySpan<int> triangles = [0, 1, 2, 0, 2, 3];
        // Sprite 1 gets 4, 5, 6, 4, 6, 7. The highest index is 35999; beyond 16384 sprites the
        // cast to ushort would wrap.
        for (var i = 0; i < order.Length; i++)
            order[i] = (ushort)(i / 6 * 4 + triangles[i % 6]);
        fixed (ushort* all = order)
            Rlgl.LoadVertexBufferElement(all, order.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }
}
