using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Vantoria.Engine.Drawing;

/// <summary>
/// Smooths the outlines of solid things where a processor draws: there, several samples for each pixel would take half of its time.
/// </summary>
/// <remarks>
/// Outlines leave an alpha of 0 in the window and everything else one of 1, so only their own borders are mixed: faces and textures stay as
/// they are.
/// </remarks>
static unsafe partial class EdgeSmoother
{
    const string Library = "libGL.so.1";

    const uint Flat = 0x0DE1;

    /// <summary>Parts of the window that one call draws.</summary>
    const int MostParts = 64;

    const int LeastTile = 32;

    /// <summary>Pixels that an outline reaches beyond the bounds of its mesh.</summary>
    const int Reach = 4;

    static readonly string vertex = $$"""
        #version 330
        uniform vec4 uParts[{{MostParts}}];
        void main() {
            vec4 part = uParts[gl_VertexID / 6];
            int corner = gl_VertexID % 6;
            bool right = corner == 1 || corner == 2 || corner == 4, top = corner == 2 || corner == 4 || corner == 5;
            gl_Position = vec4(right ? part.z : part.x, top ? part.w : part.y, 0, 1);
        }
        """;

    // Both sides of a question are computed for each pixel, but a loop without rounds is left out: so the work stands in a loop.
    const string Pixel = """
        #version 330
        uniform sampler2D uPicture;
        out vec4 oColor;
        void main() {
            // Between four pixels the driver gives their mean: two such places know of all neighbours.
            vec2 size = vec2(textureSize(uPicture, 0));
            float around = texture(uPicture, (gl_FragCoord.xy + .5) / size).a + texture(uPicture, (gl_FragCoord.xy - .5) / size).a;
            int rows = around < 1.9 ? 3 : 0;
            if (rows == 0)
                discard;
            ivec2 p = ivec2(gl_FragCoord.xy), last = ivec2(size) - 1;
            float own = texelFetch(uPicture, p, 0).a;
            vec4 line = vec4(0), rest = vec4(0);
            for (int y = 0; y < rows; y++)
                for (int x = 0; x < 3; x++) {
                    vec4 c = texelFetch(uPicture, clamp(p + ivec2(x - 1, y - 1), ivec2(0), last), 0);
                    float weight = float((2 - abs(x - 1)) * (2 - abs(y - 1))) / 16.;
                    if (c.a < .5)
                        line += vec4(c.rgb, 1) * weight;
                    else
                        rest += vec4(c.rgb, 1) * weight;
                }
            // Straight borders stay sharp.
            float part = clamp(line.a * 2. - .5, 0., 1.);
            vec3 self = texelFetch(uPicture, p, 0).rgb;
            vec3 inside = own < .5 ? self : line.rgb / max(line.a, .01), outside = own < .5 ? rest.rgb / max(rest.a, .01) : self;
            oColor = vec4(mix(outside, inside, part), 1);
        }
        """;

    static readonly Vector4[] parts = new Vector4[MostParts];

    // A bit for each tile with outlines, the lowest row first.
    static ulong[] tiles = [];

    static uint program, corners, picture;
    static int generation, width, height, tile, partsPlace;

    public static bool IsOn => Window.DrawsInSoftware && Graphics.Samples > 0 && OperatingSystem.IsLinux();

    /// <summary>Forgets the outlines of the last picture.</summary>
    public static void Begin()
    {
        Prepare();
        tiles.AsSpan().Clear();
    }

    /// <summary>Something with an outline is drawn there, in an area of the window's pixels.</summary>
    public static void Expect(in Bounds box, in Matrix4x4 view, int x, int y, int wide, int high)
    {
        Vector2 low = new(float.MaxValue), top = new(float.MinValue);
        for (var i = 0; i < 8; i++)
        {
            var way = new Vector3((i & 1) * 2 - 1, (i & 2) - 1, (i >> 2) * 2 - 1);
            var at = Vector4.Transform(box.Center + box.Extents * way, view);
            // A corner behind the camera: it may be seen anywhere.
            var place = at.W > 0 ? at.AsVector2() / at.W : new Vector2(MathF.CopySign(9, at.X), MathF.CopySign(9, at.Y));
            (low, top) = (Vector2.Min(low, place), Vector2.Max(top, place));
        }
        Vector2 start = new(x, y), size = new(wide, high);
        // A camera's area may reach beyond the window.
        Vector2 first = Vector2.Max(start, Vector2.Zero), last = Vector2.Min(start + size, new(width, height)) - Vector2.One;
        if (last.X < first.X || last.Y < first.Y)
            return;
        low = Vector2.Clamp(start + (low + Vector2.One) / 2 * size - new Vector2(Reach), first, last);
        top = Vector2.Clamp(start + (top + Vector2.One) / 2 * size + new Vector2(Reach), first, last);
        int from = (int)low.X / tile, to = (int)top.X / tile;
        var row = ulong.MaxValue >> 63 - (to - from) << from;
        for (var i = (int)low.Y / tile; i <= (int)top.Y / tile; i++)
            tiles[i] |= row;
    }

    /// <summary>Smooths all that was expected and is drawn by now. Leaves the state of the card changed, also its viewport.</summary>
    public static void Smooth()
    {
        // The tiles are those of the window, also for a camera that fills only a part of it.
        Rlgl.Viewport(0, 0, width, height);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(picture);
        Copy();
        Rlgl.EnableShader(program);
        Rlgl.EnableVertexArray(corners);
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        Rlgl.DisableBackfaceCulling();
        var count = 0;
        for (int from = 0, to; from < tiles.Length; from = to)
        {
            for (to = from + 1; to < tiles.Length && tiles[to] == tiles[from];)
                to++;
            for (var row = tiles[from]; row != 0;)
            {
                int first = BitOperations.TrailingZeroCount(row), last = first + BitOperations.TrailingZeroCount(~(row >> first));
                row = last < 64 ? row >> last << last : 0;
                parts[count++] = new Vector4(first * tile, from * tile, last * tile, to * tile) / new Vector4(width, height, width, height) * 2
                    - Vector4.One;
                if (count == MostParts)
                    Draw(ref count);
            }
        }
        Draw(ref count);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Takes the tiles and the pixels around them.</summary>
    static void Copy()
    {
        int low = tiles.Length, high = 0;
        var all = 0ul;
        for (var i = 0; i < tiles.Length; i++)
        {
            if (tiles[i] == 0)
                continue;
            (low, high) = (Math.Min(low, i), i + 1);
            all |= tiles[i];
        }
        int left = Math.Max(0, BitOperations.TrailingZeroCount(all) * tile - 1), bottom = Math.Max(0, low * tile - 1);
        int right = Math.Min(width, (64 - BitOperations.LeadingZeroCount(all)) * tile + 1), top = Math.Min(height, high * tile + 1);
        glCopyTexSubImage2D(Flat, 0, left, bottom, left, bottom, right - left, top - bottom);
    }

    static void Draw(ref int count)
    {
        if (count == 0)
            return;
        fixed (Vector4* p = parts)
            Rlgl.SetUniform(partsPlace, p, (int)ShaderUniformDataType.Vec4, count);
        Rlgl.DrawVertexArray(0, count * 6);
        count = 0;
    }

    static void Prepare()
    {
        int w = Raylib.GetRenderWidth(), h = Raylib.GetRenderHeight();
        if (generation == Gpu.Generation && (width, height) == (w, h))
            return;
        if (generation != Gpu.Generation)
        {
            fixed (byte* v = Encoding.UTF8.GetBytes(vertex + "\0"), p = Encoding.UTF8.GetBytes(Pixel + "\0"), name = "uParts[0]\0"u8)
            {
                program = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)p);
                partsPlace = Rlgl.GetLocationUniform(program, (sbyte*)name);
            }
            corners = Rlgl.LoadVertexArray();
        }
        else
            Rlgl.UnloadTexture(picture);
        picture = Rlgl.LoadTexture(null, w, h, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(picture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(picture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(picture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(picture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        (generation, width, height) = (Gpu.Generation, w, h);
        tile = Math.Max(LeastTile, (w + 63) / 64);
        tiles = new ulong[(h + tile - 1) / tile];
    }

    [LibraryImport(Library)]
    private static partial void glCopyTexSubImage2D(uint target, int copy, int toX, int toY, int x, int y, int width, int height);
}
