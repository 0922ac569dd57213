using System.Text;
using Raylib_cs;

namespace Vantoria.Engine.Drawing;

/// <summary>
/// Marks where in the window something lies, and draws a picture there and nowhere else: a processor takes its time for each pixel, also for an empty
/// one.
/// </summary>
/// <param name="least">Pixels at the side of a tile, unless the window is too large for that.</param>
sealed unsafe class WindowTiles(int least)
{
    /// <summary>Parts of the window that one call draws.</summary>
    const int MostParts = 64;

    /// <summary>For a pixel program that takes its place in the window, from 0 to 1, as "at".</summary>
    static readonly string vertex = $$"""
        #version 330
        uniform vec4 uParts[{{MostParts}}];
        out vec2 at;
        void main() {
            vec4 part = uParts[gl_VertexID / 6];
            int corner = gl_VertexID % 6;
            bool right = corner == 1 || corner == 2 || corner == 4, top = corner == 2 || corner == 4 || corner == 5;
            at = vec2(right ? part.z : part.x, top ? part.w : part.y);
            gl_Position = vec4(at * 2 - 1, 0, 1);
        }
        """;

    static readonly Vector4[] parts = new Vector4[MostParts];

    // A bit for each tile, the lowest row first.
    ulong[] rows = [];
    int side, width, height;

    /// <summary>Makes the program that draws a picture there; gives its id and the place of its parts for <see cref="Draw"/>.</summary>
    public static (uint Id, int Parts) Load(string pixel)
    {
        fixed (byte* v = Encoding.UTF8.GetBytes(vertex + "\0"), p = Encoding.UTF8.GetBytes(pixel + "\0"), name = "uParts[0]\0"u8)
        {
            var program = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)p);
            return (program, Rlgl.GetLocationUniform(program, (sbyte*)name));
        }
    }

    /// <summary>Pixels of all marked tiles.</summary>
    public int Size
    {
        get
        {
            var tiles = 0;
            foreach (var row in rows)
                tiles += BitOperations.PopCount(row);
            return tiles * side * side;
        }
    }

    /// <summary>Forgets all marks.</summary>
    public void Begin(int windowWidth, int windowHeight)
    {
        if ((width, height) != (windowWidth, windowHeight))
        {
            (width, height) = (windowWidth, windowHeight);
            side = Math.Max(least, (width + 63) / 64);
            rows = new ulong[(height + side - 1) / side];
        }
        rows.AsSpan().Clear();
    }

    public void Mark(in PixelArea area)
    {
        var row = RowOf(area);
        for (var i = area.Low / side; i <= (area.High - 1) / side; i++)
            rows[i] |= row;
    }

    /// <summary>Whether something may lie there.</summary>
    public bool Meets(in PixelArea area)
    {
        var row = RowOf(area);
        for (var i = area.Low / side; i <= (area.High - 1) / side; i++)
            if ((rows[i] & row) != 0)
                return true;
        return false;
    }

    /// <summary>The smallest area with all marked tiles and so many pixels around them.</summary>
    public PixelArea Around(int margin)
    {
        int low = rows.Length, high = 0;
        var all = 0ul;
        for (var i = 0; i < rows.Length; i++)
        {
            if (rows[i] == 0)
                continue;
            (low, high) = (Math.Min(low, i), i + 1);
            all |= rows[i];
        }
        return new(
            Math.Max(0, BitOperations.TrailingZeroCount(all) * side - margin), Math.Max(0, low * side - margin),
            Math.Min(width, (64 - BitOperations.LeadingZeroCount(all)) * side + margin), Math.Min(height, high * side + margin));
    }

    /// <summary>Draws all marked tiles with the program and the viewport that are set.</summary>
    public void Draw(int partsPlace)
    {
        var count = 0;
        for (int from = 0, to; from < rows.Length; from = to)
        {
            for (to = from + 1; to < rows.Length && rows[to] == rows[from];)
                to++;
            for (var row = rows[from]; row != 0;)
            {
                int first = BitOperations.TrailingZeroCount(row), last = first + BitOperations.TrailingZeroCount(~(row >> first));
                row = last < 64 ? row >> last << last : 0;
                parts[count++] = new Vector4(first * side, from * side, last * side, to * side) / new Vector4(width, height, width, height);
                if (count == MostParts)
                    Draw(partsPlace, ref count);
            }
        }
        Draw(partsPlace, ref count);
    }

    static void Draw(int partsPlace, ref int count)
    {
        if (count == 0)
            return;
        fixed (Vector4* p = parts)
            Rlgl.SetUniform(partsPlace, p, (int)ShaderUniformDataType.Vec4, count);
        Rlgl.DrawVertexArray(0, count * 6);
        count = 0;
    }

    /// <summary>The tiles between its left and its right side.</summary>
    ulong RowOf(in PixelArea area)
    {
        int from = area.Left / side, to = (area.Right - 1) / side;
        return ulong.MaxValue >> 63 - (to - from) << from;
    }
}

/// <summary>An area of the window's pixels, counted from the lower left; those at Right and High lie beyond it.</summary>
readonly record struct PixelArea(int Left, int Low, int Right, int High)
{
    public int Size => (Right - Left) * (High - Low);

    public bool Meets(in PixelArea other) => Left < other.Right && other.Left < Right && Low < other.High && other.Low < High;

    public PixelArea With(in PixelArea other) =>
        new(Math.Min(Left, other.Left), Math.Min(Low, other.Low), Math.Max(Right, other.Right), Math.Max(High, other.High));
}
