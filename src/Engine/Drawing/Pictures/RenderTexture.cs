using Raylib_cs;

namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>A texture that a camera draws into.</summary>
public sealed unsafe class RenderTexture : Texture
{
    // The card smooths edges only in the window; here each pixel is the mean of four.
    const int Fineness = 2;

    uint frame, colour, depth;
    int generation;

    public RenderTexture(int width, int height) : base(width, height)
    {
    }

    ~RenderTexture() => FreeFrame();

    internal override uint Card
    {
        get
        {
            if ((frame == 0 || generation != Gpu.Generation) && Gpu.IsOpen && this != null)
                Make();
            return generation == Gpu.Generation ? colour : 0;
        }
    }

    int Scale => Graphics.Samples > 0 ? Fineness : 1;

    /// <summary>From now on drawing goes into this texture.</summary>
    internal void Enable()
    {
        if (Card != 0)
            Rlgl.EnableFramebuffer(frame);
    }

    /// <summary>Makes the mipmaps once the picture is complete.</summary>
    internal void Finish()
    {
        Rlgl.DisableFramebuffer();
        int levels;
        Rlgl.GenTextureMipmaps(colour, Width * Scale, Height * Scale, PixelFormat.UncompressedR8G8B8A8, &levels);
        SetParameters(colour);
    }

    internal (int X, int Y, int Width, int Height) ToPixels(Rect area) =>
        ((int)(area.X * Scale), (int)(area.Y * Scale), (int)(area.Width * Scale), (int)(area.Height * Scale));

    internal void Read(Picture into)
    {
        if (Card == 0)
            return;
        var pixels = (byte*)Rlgl.ReadTexturePixels(colour, Width * Scale, Height * Scale, PixelFormat.UncompressedR8G8B8A8);
        into.Take(pixels, Width * Scale, 0, Width * Scale, Height * Scale, fromBottom: true);
        Raylib.MemFree(pixels);
    }

    internal override void Free()
    {
        FreeFrame();
        base.Free();
    }

    void Make()
    {
        generation = Gpu.Generation;
        frame = Rlgl.LoadFramebuffer();
        colour = Rlgl.LoadTexture(null, Width * Scale, Height * Scale, PixelFormat.UncompressedR8G8B8A8, 1);
        depth = Rlgl.LoadTextureDepth(Width * Scale, Height * Scale, true);
        Rlgl.FramebufferAttach(frame, colour, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(frame, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        SetParameters(colour);
    }

    void FreeFrame()
    {
        // The depth goes with the frame that it is attached to.
        Gpu.FreeFrame(generation, frame);
        Gpu.FreeTexture(generation, colour);
        frame = colour = 0;
    }
}
