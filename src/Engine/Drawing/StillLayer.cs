using System.Text;
using Raylib_cs;

namespace Vantoria.Engine.Drawing;

/// <summary>A part of the picture that is drawn once and shown again until it changes. As large as the window.</summary>
sealed unsafe class StillLayer
{
    const string Vertex = """
        #version 330
        void main() { gl_Position = vec4(gl_VertexID == 1 ? 3 : -1, gl_VertexID == 2 ? 3 : -1, 0, 1); }
        """;

    const string Pixel = """
        #version 330
        uniform sampler2D uPicture;
        out vec4 oColor;
        void main() { oColor = texelFetch(uPicture, ivec2(gl_FragCoord.xy), 0); }
        """;

    static uint program, corners;
    static int programGeneration;

    /// <summary>What is drawn comes into such a layer, not into the window.</summary>
    public static bool IsOpen { get; private set; }

    uint frame, picture;
    int generation, width, height;
    ulong look;

    /// <summary>Whether it already shows what has this hash.</summary>
    public bool Shows(ulong wanted) =>
        look == wanted && generation == Gpu.Generation && (width, height) == (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>From now on drawing goes into this layer, with the window's viewport.</summary>
    public void Begin(ulong newLook)
    {
        if (!Shows(look))
            Make();
        look = newLook;
        IsOpen = true;
        Rlgl.EnableFramebuffer(frame);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    public static void End()
    {
        IsOpen = false;
        Rlgl.DisableFramebuffer();
    }

    /// <summary>Draws it over the window, behind what is nearer there. Leaves the state of the card changed.</summary>
    public void Draw()
    {
        if (programGeneration != Gpu.Generation)
        {
            fixed (byte* v = Encoding.UTF8.GetBytes(Vertex + "\0"), p = Encoding.UTF8.GetBytes(Pixel + "\0"))
                program = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)p);
            (corners, programGeneration) = (Rlgl.LoadVertexArray(), Gpu.Generation);
        }
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(picture);
        Rlgl.EnableShader(program);
        Rlgl.EnableVertexArray(corners);
        Rlgl.EnableDepthTest();
        Rlgl.DisableDepthMask();
        Rlgl.EnableColorBlend();
        Rlgl.DisableBackfaceCulling();
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
    }

    void Make()
    {
        if (generation == Gpu.Generation)
        {
            Rlgl.UnloadFramebuffer(frame);
            Rlgl.UnloadTexture(picture);
        }
        (generation, width, height) = (Gpu.Generation, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        frame = Rlgl.LoadFramebuffer();
        picture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.FramebufferAttach(frame, picture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
    }
}
