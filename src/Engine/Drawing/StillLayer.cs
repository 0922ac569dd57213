using System.Text;
using Raylib_cs;

namespace Vantoria.Engine.Drawing;

/// <summary>A part of the picture that is drawn once and shown again until it changes. As large as the window.</summary>
sealed unsafe class StillLayer
{
    const string Vertex = """
        #version 330
        uniform vec4 uPort;
        out vec2 at;
        void main()
        {
            vec2 side = vec2(gl_VertexID == 1 ? 2 : 0, gl_VertexID == 2 ? 2 : 0);
            at = uPort.xy + side * uPort.zw;
            gl_Position = vec4(side * 2 - 1, 0, 1);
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

    static uint program, corners;
    static int programGeneration, portPlace;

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

    /// <summary>Draws it over a part of the window, behind what is nearer there. Leaves the state of the card changed.</summary>
    public void Draw(in Port port)
    {
        if (programGeneration != Gpu.Generation)
        {
            fixed (byte* v = Encoding.UTF8.GetBytes(Vertex + "\0"), p = Encoding.UTF8.GetBytes(Pixel + "\0"), name = "uPort\0"u8)
            {
                program = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)p);
                portPlace = Rlgl.GetLocationUniform(program, (sbyte*)name);
            }
            (corners, programGeneration) = (Rlgl.LoadVertexArray(), Gpu.Generation);
        }
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(picture);
        Rlgl.EnableShader(program);
        var area = new Vector4(port.X, port.Y, port.Width, port.Height);
        Rlgl.SetUniform(portPlace, &area, (int)ShaderUniformDataType.Vec4, 1);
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
