using System.Runtime.InteropServices;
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

    const int LeastTile = 32;

    /// <summary>Pixels that an outline reaches beyond the bounds of its mesh.</summary>
    const int Reach = 4;

    // Both sides of a question are computed for each pixel, but a loop without rounds is left out: so the work stands in a loop.
    const string Pixel = """
        #version 330
        uniform sampler2D uPicture;
        in vec2 at;
        out vec4 oColor;
        void main() {
            // Between four pixels the driver gives their mean: two such places know of all neighbours.
            vec2 size = vec2(textureSize(uPicture, 0));
            float around = texture(uPicture, at + .5 / size).a + texture(uPicture, at - .5 / size).a;
            int rows = around < 1.9 ? 3 : 0;
            if (rows == 0)
                discard;
            ivec2 p = ivec2(at * size), last = ivec2(size) - 1;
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

    static readonly WindowTiles tiles = new(LeastTile);

    static uint program, corners, picture;
    static int generation, width, height, partsPlace;

    public static bool IsOn => Window.DrawsInSoftware && Graphics.Samples > 0 && OperatingSystem.IsLinux();

    /// <summary>Forgets the outlines of the last picture.</summary>
    public static void Begin()
    {
        Prepare();
        tiles.Begin(width, height);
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
        tiles.Mark(new((int)low.X, (int)low.Y, (int)top.X + 1, (int)top.Y + 1));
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
        tiles.Draw(partsPlace);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Takes the tiles and the pixels around them.</summary>
    static void Copy()
    {
        var (left, low, right, high) = tiles.Around(margin: 1);
        glCopyTexSubImage2D(Flat, 0, left, low, left, low, right - left, high - low);
    }

    static void Prepare()
    {
        int w = Raylib.GetRenderWidth(), h = Raylib.GetRenderHeight();
        if (generation == Gpu.Generation && (width, height) == (w, h))
            return;
        if (generation != Gpu.Generation)
        {
            (program, partsPlace) = WindowTiles.Load(Pixel);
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
    }

    [LibraryImport(Library)]
    private static partial void glCopyTexSubImage2D(uint target, int copy, int toX, int toY, int x, int y, int width, int height);
}
