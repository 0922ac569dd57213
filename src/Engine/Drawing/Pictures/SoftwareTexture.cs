using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>
/// Hands a picture to the driver that stands in for a graphics card. Most of that work is to get memory, which it takes for the first copy
/// and then anew for all, unless it is told before how many will come.
/// </summary>
static unsafe partial class SoftwareTexture
{
    const string Library = "libGL.so.1";

    const uint Flat = 0x0DE1, Rgba8 = 0x8058, Rgba = 0x1908, UnsignedByte = 0x1401;

    /// <summary>Loads a texture from a picture followed by its mipmaps; gives its id.</summary>
    public static uint Load(byte* pixels, int width, int height, int copies)
    {
        uint id;
        glGenTextures(1, &id);
        Rlgl.EnableTexture(id);
        glTexStorage2D(Flat, copies, Rgba8, width, height);
        for (var copy = 0; copy < copies; copy++)
        {
            glTexSubImage2D(Flat, copy, 0, 0, width, height, Rgba, UnsignedByte, pixels);
            pixels += width * height * 4;
            (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        }
        Rlgl.DisableTexture();
        return id;
    }

    /// <summary>Reads a copy of a texture, the lowest row first.</summary>
    public static void Read(uint id, int copy, byte* pixels)
    {
        Rlgl.EnableTexture(id);
        glGetTexImage(Flat, copy, Rgba, UnsignedByte, pixels);
        Rlgl.DisableTexture();
    }

    [LibraryImport(Library)]
    private static partial void glGetTexImage(uint target, int copy, uint format, uint type, byte* pixels);

    [LibraryImport(Library)]
    private static partial void glGenTextures(int count, uint* ids);

    [LibraryImport(Library)]
    private static partial void glTexStorage2D(uint target, int copies, uint format, int width, int height);

    [LibraryImport(Library)]
    private static partial void glTexSubImage2D(uint target, int copy, int x, int y, int width, int height, uint format, uint type, byte* pixels);
}
