using System.Runtime.InteropServices;

namespace Vantoria.Engine.Ui.Software;

/// <summary>
/// A part of the window's picture that is filled from front to back, with a note of what can't be seen through any more. Keeps the memory for the
/// next one.
/// </summary>
sealed unsafe class SoftwareCanvas
{
    uint* pixels;
    ulong* hidden;
    int room, stepRoom;
    int words;

    public int Left { get; private set; }

    public int Low { get; private set; }

    /// <summary>A whole number of steps.</summary>
    public int Width { get; private set; }

    public int Height { get; private set; }

    public uint* Pixels => pixels;

    public void Begin(int left, int low, int right, int high)
    {
        Left = left / SoftwareRows.Step * SoftwareRows.Step;
        Low = low;
        Width = (right - Left + SoftwareRows.Step - 1) / SoftwareRows.Step * SoftwareRows.Step;
        Height = high - low;
        words = Width / SoftwareRows.Step / SoftwareRows.Word + 1;
        if (Width * Height > room)
        {
            room = Width * Height;
            pixels = (uint*)NativeMemory.Realloc(pixels, (nuint)room * sizeof(uint));
        }
        if (words * Height > stepRoom)
        {
            stepRoom = words * Height;
            hidden = (ulong*)NativeMemory.Realloc(hidden, (nuint)stepRoom * sizeof(ulong));
        }
    }

    /// <summary>The first pixel of a row of the window.</summary>
    public uint* Row(int y) => pixels + (y - Low) * Width;

    /// <summary>A bit for each step of a row.</summary>
    public ulong* Hidden(int y) => hidden + (y - Low) * words;

    public void Clear(int from, int to)
    {
        new Span<uint>(Row(from), (to - from) * Width).Clear();
        new Span<ulong>(Hidden(from), (to - from) * words).Clear();
    }
}
