using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Ui.Writing;

/// <summary>A texture full of glyphs, one byte a pixel: a half on the letter's edge, more inside and less outside.</summary>
sealed class GlyphPage
{
    /// <summary>Holds some 4,400 glyphs, more than a player sees in a long evening, so that texts rarely need a second page.</summary>
    public const int Side = 4096;

    // The card mixes neighbouring pixels, also of two glyphs.
    const int Gap = 1;

    // With two rows more: from the last row whole vectors are read, and the row above.
    readonly byte[] pixels = Window.DrawsInSoftware ? GC.AllocateArray<byte>(Side * (Side + 2), pinned: true) : [];
    int x, y, rowHeight;

    /// <summary>The driver takes the memory as the page fills.</summary>
    public unsafe GlyphPage(int number)
    {
        Number = number;
        Card = Rlgl.LoadTexture(null, Side, Side, PixelFormat.UncompressedGrayscale, 1);
        Rlgl.TextureParameters(Card, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Card, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
    }

    /// <summary>Page number, from 1.</summary>
    public int Number { get; }

    /// <summary>The texture's number on the graphics card.</summary>
    public uint Card { get; }

    /// <summary>The same picture in the process's own memory, where there is no graphics card.</summary>
    public unsafe byte* Pixels => (byte*)Unsafe.AsPointer(ref MemoryMarshal.GetArrayDataReference(pixels));

    /// <summary>False when the page is full. The picture has an empty frame of one pixel, which is not part of the corners.</summary>
    public unsafe bool Add(GlyphPicture picture, out Vector4 uv)
    {
        uv = default;
        if (x + picture.Width > Side)
            (x, y, rowHeight) = (0, y + rowHeight, 0);
        if (y + picture.Height > Side)
            return false;
        fixed (byte* pixels = picture.Pixels)
            Rlgl.UpdateTexture(Card, x, y, picture.Width, picture.Height, PixelFormat.UncompressedGrayscale, pixels);
        for (var row = 0; row < picture.Height && pixels.Length > 0; row++)
            picture.Pixels.AsSpan(row * picture.Width, picture.Width).CopyTo(pixels.AsSpan((y + row) * Side + x));
        uv = new Vector4(x + Gap, y + Gap, x + picture.Width - Gap, y + picture.Height - Gap) / Side;
        x += picture.Width;
        rowHeight = Math.Max(rowHeight, picture.Height);
        return true;
    }
}
