/*
 * Copies the canvas's pixels into a texture and draws that as one rectangle at the given depth.
 * Draw first remakes the shader and vertex array if the graphics generation has changed, then
 * takes the next texture in a ring, uploads to it and sets the uniforms. Upload must come before
 * the draw call, because it leaves its texture enabled for the shader to read.
 */
using System.Text;
using Raylib_cs;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Ui.Software;

/// <summary>Lets the driver lay a filled canvas over the window's picture.</summary>
sealed unsafe class SoftwareLayer
{
    /// <summary>The driver would wait for its threads before it changes a texture that is still being drawn.</summary>
    const int Textures = 8;

    /// <summary>
    /// No vertex data is read: ids 0 to 5 give corners 0, 1, 2, 1, 2, 3, two triangles that share a
    /// diagonal. Bit 0 of a corner is right, bit 1 is upper.
    /// </summary>
    const string Vertex = """
        #version 330
        uniform vec4 uArea;
        uniform float uDepth;
        uniform vec2 uSize;
        out vec2 at;
        void main()
        {
            int corner = gl_VertexID % 3 + gl_VertexID / 3;
            vec2 side = vec2(corner & 1, corner >> 1);
            at = side * uSize;
            gl_Position = vec4(mix(uArea.xy, uArea.zw, side), uDepth, 1);
        }
        """;

    // The window's own pixel coordinates would be wrong after a resize: the driver still counts them from the old upper edge.
    const string Pixel = """
        #version 330
        uniform sampler2D uPicture;
        in vec2 at;
        out vec4 oColor;
        void main() { oColor = texelFetch(uPicture, ivec2(at), 0); }
        """;

    /// <summary>
    /// Id 0 marks a slot without a texture; the sizes are those allocated, which may exceed the
    /// canvas last uploaded.
    /// </summary>
    readonly (uint Id, int Width, int Height)[] textures = new (uint, int, int)[Textures];
    int generation, turn;
    uint program, corners;
    int area, depth, size;

    public void Draw(SoftwareCanvas canvas, in Port port, float at)
    {
        if (generation != Gpu.Generation)
            Make();
        turn = (turn + 1) % Textures;
        Upload(ref textures[turn], canvas);
        Rlgl.EnableShader(program);
        var place = port.ToView(canvas.Left, canvas.Low, canvas.Left + canvas.Width, canvas.Low + canvas.Height);
        Rlgl.SetUniform(area, &place, (int)ShaderUniformDataType.Vec4, 1);
        Rlgl.SetUniform(depth, &at, (int)ShaderUniformDataType.Float, 1);
        var pixels = new Vector2(canvas.Width, canvas.Height);
        Rlgl.SetUniform(size, &pixels, (int)ShaderUniformDataType.Vec2, 1);
        Rlgl.EnableVertexArray(corners);
        Rlgl.DrawVertexArray(0, 6);
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
    }

    /// <summary>Leaves the texture enabled.</summary>
    static void Upload(ref (uint Id, int Width, int Height) texture, SoftwareCanvas canvas)
    {
        // The shader's uPicture is never set, so it keeps its initial value 0, which is this slot.
        Rlgl.ActiveTextureSlot(0);
        if (texture.Width < canvas.Width || texture.Height < canvas.Height)
        {
            if (texture.Id != 0)
                Rlgl.UnloadTexture(texture.Id);
            // Neither side shrinks: 800 × 100 that must take 640 × 200 becomes 800 × 200, so
            // alternating shapes don't reallocate each time.
            var (width, height) = (Math.Max(texture.Width, canvas.Width), Math.Max(texture.Height, canvas.Height));
            texture = (Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1), width, height);
        }
        Rlgl.UpdateTexture(texture.Id, 0, 0, canvas.Width, canvas.Height, PixelFormat.UncompressedR8G8B8A8, canvas.Pixels);
        Rlgl.EnableTexture(texture.Id);
    }

    void Make()
    {
        generation = Gpu.Generation;
        // Ids from the earlier generation are forgotten without unloading, as they mean nothing in
        // the new one.
        textures.AsSpan().Clear();
        fixed (byte* v = Encoding.UTF8.GetBytes(Vertex + "\0"), p = Encoding.UTF8.GetBytes(Pixel + "\0"))
            program = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)p);
        fixed (byte* a = "uArea\0"u8, d = "uDepth\0"u8, s = "uSize\0"u8)
            (area, depth, size) = (Rlgl.GetLocationUniform(program, (sbyte*)a), Rlgl.GetLocationUniform(program, (sbyte*)d),
                Rlgl.GetLocationUniform(program, (sbyte*)s));
        // Stays empty, but a core profile context needs one bound to draw.
        corners = Rlgl.LoadVertexArray();
    }
}
