/*
 * Collects equally large cut-outs of pictures on one sheet, filled from left to right and then
 * downwards, and saves it as a PNG. Add copies the pixels and lets Write stamp time and beat from
 * a small bit font, whose dots Fill paints. Eye supplies the pictures: set IsOpen before a frame
 * is stepped, then read Seen and pass it to Add.
 */
using System.Collections;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Pictures side by side, each with its time in a corner.</summary>
internal sealed class Strip(int columns, int rows, int width, int height)
{
    /// <summary>Three rows of bits for each column of a digit, the point last.</summary>
    static readonly int[] digits = [0x7B6F, 0x2C97, 0x73E7, 0x73CF, 0x5BC9, 0x79CF, 0x79EF, 0x7249, 0x7BEF, 0x7BCF, 0x0002];

    readonly Picture sheet = new(columns * width, rows * height);
    int count;

    /// <param name="seconds">The time, written into the picture's corner; below 0: none.</param>
    /// <param name="beat">A large number beside the time; 0 for none.</param>
    public void Add(Picture from, Vector2 middle, float seconds, int beat = 0)
    {
        // Shifts the cut-out back inside the source at its edges: with a source 1280 wide and a
        // width of 560, a middle of 1200 gives 920, cut to 720. A source smaller than a cell makes
        // Clamp throw.
        int left = Math.Clamp((int)middle.X - width / 2, 0, from.Width - width);
        int top = Math.Clamp((int)middle.Y - height / 2, 0, from.Height - height);
        // The count rises only after both have used it: with 11 columns, a count of 12 lands in
        // column 1 of row 1, both counted from 0.
        int toLeft = count % columns * width, toTop = count++ / columns * height;
        for (var row = 0; row < height; row++)
            from.Rgba.AsSpan(((top + row) * from.Width + left) * 4, width * 4).CopyTo(sheet.Rgba.AsSpan(((toTop + row) * sheet.Width + toLeft) * 4));
        if (seconds < 0)
            return;
        // The invariant culture guarantees a point, the only sign besides digits that Write can
        // look up.
        Write(seconds.ToString("0.00", System.Globalization.CultureInfo.InvariantCulture), toLeft + (beat > 0 ? 50 : 6), toTop + 6);
        if (beat > 0)
            Write(beat.ToString(System.Globalization.CultureInfo.InvariantCulture), toLeft + 10, toTop + 10, 9);
    }

    public void Save(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, sheet.ToPng());
        Console.WriteLine(path);
    }

    void Write(string text, int left, int top, int dot = 3)
    {
        Fill(left - 4, top - 4, text.Length * 4 * dot + 5, 5 * dot + 8, 0x30);
        foreach (var letter in text)
        {
            // Bit 14 is the top left dot; i runs across three dots, then down five rows, so i = 7
            // is the middle one.
            var bits = digits[letter == '.' ? 10 : letter - '0'];
            for (var i = 0; i < 15; i++)
                if ((bits >> (14 - i) & 1) != 0)
                    Fill(left + i % 3 * dot, top + i / 3 * dot, dot, dot, 0xFF);
            left += 4 * dot;
        }
    }

    void Fill(int left, int top, int w, int h, byte value)
    {
        for (var y = Math.Max(top, 0); y < top + h; y++)
            sheet.Rgba.AsSpan((y * sheet.Width + Math.Max(left, 0)) * 4, w * 4).Fill(value);
        // The fill above wrote the value into alpha too, so this makes the box opaque.
        for (var y = Math.Max(top, 0); y < top + h; y++)
            for (var x = Math.Max(left, 0); x < left + w; x++)
                sheet.Rgba[(y * sheet.Width + x) * 4 + 3] = 255;
    }
}

/// <summary>A picture can be taken only before it is shown.</summary>
internal sealed class Eye : Component
{
    public bool IsOpen;
    public Picture? Seen;

    protected internal override void StartStep() => StartRoutine(Look());

    IEnumerator Look()
    {
        while (true)
        {
            yield return Wait.FrameEnd;
            if (IsOpen)
                Seen = Picture.FromScreen();
        }
    }
}
