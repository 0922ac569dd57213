using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Ui.Software;

/// <summary>Copies of a texture in the process's own memory, each half as large as the one before.</summary>
sealed unsafe class SoftwarePicture(Texture texture)
{
    // Whole vectors are read, also at the end.
    const int Spare = 16;

    const uint Grey = 0xFF808080;

    readonly uint[]?[] copies = new uint[CardPicture.Copies(texture.Width, texture.Height)][];

    /// <summary>One bit for each copy that was taken since the last call of <see cref="Tidy"/>.</summary>
    int taken;

    /// <summary>Gives the copy for these steps in texture coordinates from one pixel of the screen to the next.</summary>
    public byte* Take(Vector2 stepX, Vector2 stepY, out int width, out int height)
    {
        var size = new Vector2(texture.Width, texture.Height);
        var finer = Math.Max((stepX * size).LengthSquared(), (stepY * size).LengthSquared());
        if (texture.MipmapBias != 0)
            finer *= MathF.Pow(4, texture.MipmapBias);
        // Art is drawn up to twice as large as it is shown; the smaller copies would only blur it.
        var copy = finer < 4 ? 0 : Math.Min(BitOperations.Log2((uint)finer) / 2, copies.Length - 1);
        (width, height) = (Math.Max(1, texture.Width >> copy), Math.Max(1, texture.Height >> copy));
        var pixels = copies[copy] ??= Read(copy, width, height);
        taken |= 1 << copy;
        return (byte*)Unsafe.AsPointer(ref MemoryMarshal.GetArrayDataReference(pixels));
    }

    /// <summary>Between two frames: forgets the copies that were not drawn since the last call.</summary>
    public void Tidy()
    {
        for (var i = 0; i < copies.Length; i++)
            if ((taken >> i & 1) == 0)
                copies[i] = null;
        taken = 0;
    }

    /// <summary>Gets a copy from the driver.</summary>
    uint[] Read(int copy, int width, int height)
    {
        var pixels = GC.AllocateUninitializedArray<uint>((height + 1) * width + Spare, pinned: true);
        // Of a damaged picture the driver has a single pixel.
        pixels.AsSpan().Fill(Grey);
        fixed (uint* all = pixels)
            SoftwareTexture.Read(texture.Card, copy, (byte*)all);
        return pixels;
    }
}
