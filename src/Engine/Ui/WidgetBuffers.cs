/*
 * Keeps the corners of quads in vertex buffers of fixed size and draws runs of them with one of
 * two shaders, for pictures or for letters. Quads are numbered through all buffers, so Upload and
 * Draw both turn a number into a buffer and a place in it, and split ranges that cross a border.
 * Upload must have covered a quad before Draw asks for it, since buffers are added only there.
 * Draw belongs between Begin, which sets blending and view, and End, which unbinds everything.
 */
using Raylib_cs;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Ui;

/// <summary>The quads of all widgets on the graphics card, and the one program that draws them.</summary>
sealed unsafe class WidgetBuffers
{
    // Indexes have 16 bits, so a buffer ends there and the next begins.
    const int BufferQuads = 16384;
    const int Float = 0x1406, UnsignedByte = 0x1401;

    /// <summary>
    /// GLSL wants the version before any other directive, so it stands apart and the define for
    /// letters can go between it and the shared text.
    /// </summary>
    const string version = "#version 330\n";

    const string vertexProgram = version + """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec2 uvIn;
        layout(location = 2) in vec4 colorIn;
        layout(location = 3) in vec4 clipIn;
        layout(location = 4) in vec2 modeIn;
        uniform mat4 view;
        out vec2 uv;
        out vec4 color;
        out vec4 clip;
        out vec2 mode;
        void main()
        {
            uv = uvIn;
            color = colorIn;
            clip = clipIn;
            mode = modeIn;
            gl_Position = view * vec4(place, 1.0);
            // Windows are stacked far in front of the camera and behind its view.
            gl_Position.z = clamp(gl_Position.z, -gl_Position.w, gl_Position.w);
        }
        """;

    // Two programs from one text: without a graphics card both sides of a question are computed for each pixel. Nor is anything passed
    // on flat, or that driver draws two triangles for each quad in place of one rectangle.
    static readonly string pixelProgram = $$"""
        in vec2 uv;
        in vec4 color;
        in vec4 clip;
        in vec2 mode;
        out vec4 pixel;
        uniform sampler2D picture;
        void main()
        {
            float seen = clamp(min(min(clip.x, clip.y), min(clip.z, clip.w)), 0.0, 1.0);
        #ifdef LETTERS
            vec2 size = vec2(textureSize(picture, 0));
            float step = max(0.0001, 0.5 * (length(dFdx(uv) * size) + length(dFdy(uv) * size)));
            float depth = (texture(picture, uv).r * 255.0 - 128.0) * {{GlyphPicture.Reach}}.0 / 127.5;
            float letter = clamp(depth / step + 0.5, 0.0, 1.0);
            float alpha = color.a * seen;
            // A letter is drawn over its outline, so the part of the outline below a transparent letter is left out.
            float wide = clamp((depth + mode.y) / step + 0.5, 0.0, 1.0) * (1.0 - letter) / max(0.0001, 1.0 - letter * alpha);
            alpha *= mode.y > 0.0 ? wide : letter;
            pixel = vec4(color.rgb * alpha, alpha);
        #else
            // Art is drawn up to twice as large as it is shown; the smaller copies would only blur it.
            pixel = texture(picture, uv, -0.5) * color;
            pixel.a *= seen;
            pixel.rgb *= pixel.a;
        #endif
            pixel.a *= mode.x;
        }
        """;

    readonly List<(uint Array, uint Vertices)> buffers = [];
    readonly Raylib_cs.Shader pictures = Raylib.LoadShaderFromMemory(vertexProgram, version + pixelProgram);
    readonly Raylib_cs.Shader letters = Raylib.LoadShaderFromMemory(vertexProgram, version + "#define LETTERS\n" + pixelProgram);
    Matrix4x4 view;
    /// <summary>
    /// Id of the program enabled since Begin; 0 before the first Draw.
    /// </summary>
    uint used;

    /// <summary>
    /// From and to count vertices, to being exclusive, and index the span and the buffers alike.
    /// From 65000 to 66000, 536 vertices go to the end of buffer 0 and 464 to the start of buffer
    /// 1.
    /// </summary>
    public void Upload(ReadOnlySpan<WidgetVertex> vertices, int from, int to)
    {
        while (buffers.Count * BufferQuads * 4 < to)
            buffers.Add(NewBuffer());
        fixed (WidgetVertex* all = vertices)
            while (from < to)
            {
                int buffer = from / (BufferQuads * 4), start = from - buffer * BufferQuads * 4;
                var count = Math.Min(to - from, BufferQuads * 4 - start);
                Rlgl.UpdateVertexBuffer(buffers[buffer].Vertices, all + from, count * sizeof(WidgetVertex), start * sizeof(WidgetVertex));
                from += count;
            }
    }

    /// <summary>
    /// Colours arrive multiplied by their alpha, and a vertex with Cover 0 ends with alpha 0, so it
    /// only adds light: additive and normal widgets need no change of blending between them. The
    /// matrix is transposed because Matrix4x4 has its translation in the last row and the library
    /// expects it in the last column.
    /// </summary>
    public void Begin(Matrix4x4 viewProjection)
    {
        // The library flushes and resets its own state here, so the programs come after it.
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.ActiveTextureSlot(0);
        (view, used) = (Matrix4x4.Transpose(viewProjection), 0);
    }

    public void Draw(uint texture, bool hasLetters, int firstQuad, int count)
    {
        Use(hasLetters ? letters : pictures);
        Rlgl.EnableTexture(texture);
        for (var end = firstQuad + count; firstQuad < end;)
        {
            // For 10 quads from 16380 on, 4 come from buffer 0 and then 6 from the start of buffer
            // 1, in two draw calls.
            int buffer = firstQuad / BufferQuads, start = firstQuad - buffer * BufferQuads;
            var part = Math.Min(end - firstQuad, BufferQuads - start);
            Rlgl.EnableVertexArray(buffers[buffer].Array);
            Rlgl.DrawVertexArrayElements(start * 6, part * 6, null);
            Painter.Count(1, part * 2);
            firstQuad += part;
        }
    }

    public void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
    }

    void Use(Raylib_cs.Shader program)
    {
        if (used == program.Id)
            return;
        used = program.Id;
        Rlgl.EnableShader(used);
        // Each program has its own uniforms, so the view is set again at every switch.
        Rlgl.SetUniformMatrix(Raylib.GetShaderLocation(program, "view"), view);
    }

    static (uint Array, uint Vertices) NewBuffer()
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        var vertices = Rlgl.LoadVertexBuffer(null, BufferQuads * 4 * sizeof(WidgetVertex), true);
        // Offsets in bytes must match the fields of WidgetVertex; the last input reads Cover and
        // Outline together as "mode". Colour bytes are normalised to 0 to 1.
        ReadOnlySpan<(int Count, int Type, int Offset)> inputs =
            [(3, Float, 0), (2, Float, 12), (4, UnsignedByte, 20), (4, Float, 24), (2, Float, 40)];
        for (var i = 0; i < inputs.Length; i++)
        {
            var (count, type, offset) = inputs[i];
            Rlgl.SetVertexAttribute((uint)i, count, type, type == UnsignedByte, sizeof(WidgetVertex), offset);
            Rlgl.EnableVertexAttribute((uint)i);
        }

        // Quad 1 gets 4, 5, 6, 4, 6, 7; the last quad ends at 65535, the highest ushort.
        var corners = new ushort[BufferQuads * 6];
        ReadOnlySpan<int> triangles = [0, 1, 2, 0, 2, 3];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = (ushort)(i / 6 * 4 + triangles[i % 6]);
        // The vertex array remembers the index buffer bound while it is enabled, so it may be
        // disabled only afterwards.
        fixed (ushort* all = corners)
            Rlgl.LoadVertexBufferElement(all, corners.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
        return (array, vertices);
    }
}
