using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;

namespace Vantoria.Engine.Ui.Software;

/// <summary>
/// Fills rows of quads from front to back, in steps of four pixels; steps behind which nothing can be seen are left out. Each thread has its own, for
/// the working memory.
/// </summary>
/// <remarks>
/// Colours have 255 as the highest value, their shares and alphas are counted in 256ths. Code with such wide vectors can't be compiled before the
/// start. What runs for each row is compiled as well as possible at once: otherwise it would take many times as long until the game has been calm for
/// a while, and each new screen would begin with a few slow pictures.
/// </remarks>
sealed unsafe partial class SoftwareRows
{
    /// <summary>Pixels that are filled at a time.</summary>
    public const int Step = 4;

    /// <summary>Steps of which one number tells whether they are hidden, a bit for each.</summary>
    public const int Word = 64;

    const int Whole = 256, Half = 128;

    /// <summary>The most pixels side by side, in a texture or in the window; the driver has the same limit.</summary>
    public const int Widest = 16384;

    /// <summary>Whole vectors are written, also at the end.</summary>
    const int Room = Widest + 64;

    /// <summary>The colours of a row of the source, and for each pixel the shares of the two that it lies between.</summary>
    readonly ushort* colors, shares;

    /// <summary>Where the left one of those two is.</summary>
    readonly int* places;

    /// <summary>How far each pixel is covered by a letter and lies within the panel.</summary>
    readonly ushort* covers;

    readonly void* memory;

    public SoftwareRows()
    {
        const int bytes = sizeof(ushort) * (4 + 8 + 1) + sizeof(int) + sizeof(float) * 4;
        memory = NativeMemory.AlignedAlloc(Room * bytes, 64);
        colors = (ushort*)memory;
        shares = colors + Room * 4;
        covers = shares + Room * 8;
        places = (int*)(covers + Room);
        distances = (float*)(places + Room);
        rights = distances + Room;
        depths = rights + Room;
        seen = depths + Room;
    }

    // With the thread.
    ~SoftwareRows() => NativeMemory.AlignedFree(memory);

    static Vector256<byte> AlphaOfEach => Vector256.Create(
        (byte)6, 7, 6, 7, 6, 7, 6, 7, 14, 15, 14, 15, 14, 15, 14, 15, 6, 7, 6, 7, 6, 7, 6, 7, 14, 15, 14, 15, 14, 15, 14, 15);

    static Vector256<byte> FourTimesEach => Vector256.Create(
        (byte)0, 1, 0, 1, 0, 1, 0, 1, 2, 3, 2, 3, 2, 3, 2, 3, 4, 5, 4, 5, 4, 5, 4, 5, 6, 7, 6, 7, 6, 7, 6, 7);

    /// <summary>Fills the quad's part between two rows of the window.</summary>
    public void Fill(in SoftwareQuad quad, SoftwareCanvas canvas, int from, int to)
    {
        (from, to) = (Math.Max(from, quad.Y0), Math.Min(to, quad.Y1));
        int first = (quad.X0 - canvas.Left) / Step, last = (quad.X1 - 1 - canvas.Left) / Step;
        var isPrepared = quad.IsTilted;
        for (var y = from; y < to; y++)
        {
            var hidden = canvas.Hidden(y);
            for (var word = first / Word; word <= last / Word; word++)
            {
                var open = ~hidden[word];
                if (word == first / Word)
                    open &= ulong.MaxValue << first;
                if (word == last / Word)
                    open &= ulong.MaxValue >> Word - 1 - last % Word;
                if (open == 0)
                    continue;
                if (!isPrepared)
                    FindPlaces(quad, (last - first + 1) * Step);
                isPrepared = true;
                var row = new Row(canvas.Row(y) + first * Step, y - quad.Y0, word * Word - first, open);
                hidden[word] |= quad.IsLetter ? FillLetters(quad, row) : FillPicture(quad, row);
            }
        }
    }

    /// <summary>Finds the columns of the source between which each pixel lies, from the one where the first step begins.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void FindPlaces(in SoftwareQuad quad, int count)
    {
        int before = quad.X0 % Step, end = before + quad.X1 - quad.X0;
        Vector256<float> start = Vector256.Create(quad.From.X - before * quad.StepX.X), step = Vector256.Create(quad.StepX.X);
        var highest = Vector256.Create(quad.Width - 1f);
        // Letters take eight at a time, from any step on.
        for (var x = 0; x < count + Step; x += 8)
        {
            var (lefts, part) = Find(Vector256<int>.Indices + Vector256.Create(x));
            if (quad.IsLetter)
            {
                lefts.Store(places + x);
                part.Store(rights + x);
                continue;
            }
            (lefts * 4).Store(places + x);
            // Of four pixels the first and the third lie side by side, as their colours will.
            var order = Vector256.Create(0, 1, 4, 5, 2, 3, 6, 7) + Vector256.Create(x);
            // Pixels beside the quad take nothing from the picture, and so change nothing.
            var areInside = Vector256.GreaterThanOrEqual(order, Vector256.Create(before)) & Vector256.LessThan(order, Vector256.Create(end));
            StoreShares(shares + x * 8, Find(order).Part, areInside);
        }

        (Vector256<int> Left, Vector256<float> Part) Find(Vector256<int> pixel)
        {
            // In this order it is 0 also for what is not a number, so that nothing is read beside the picture.
            var u = Avx.Min(Avx.Max(start + Vector256.ConvertToSingle(pixel) * step, Vector256<float>.Zero), highest);
            var left = Avx.ConvertToVector256Int32WithTruncation(u);
            return (left, u - Vector256.ConvertToSingle(left));
        }
    }

    /// <summary>Stores for eight pixels what they take from the left and from the right, four times each: once for each part of a colour.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void StoreShares(ushort* to, Vector256<float> part, Vector256<int> areInside)
    {
        const int twice = 0x10001;
        var right = Avx.ConvertToVector256Int32WithTruncation(part * Whole) * twice & areInside;
        var left = Vector256.Create(Whole * twice) - right & areInside;
        Vector256<ulong> low = Avx2.UnpackLow(left, left).AsUInt64(), high = Avx2.UnpackHigh(left, left).AsUInt64();
        Vector256<ulong> lowRight = Avx2.UnpackLow(right, right).AsUInt64(), highRight = Avx2.UnpackHigh(right, right).AsUInt64();
        Avx2.UnpackLow(low, lowRight).AsUInt16().Store(to);
        Avx2.UnpackHigh(low, lowRight).AsUInt16().Store(to + 16);
        Avx2.UnpackLow(high, highRight).AsUInt16().Store(to + 32);
        Avx2.UnpackHigh(high, highRight).AsUInt16().Store(to + 48);
    }

    /// <summary>Fills the open steps; gives those behind which nothing can be seen any more.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    ulong FillPicture(in SoftwareQuad quad, Row row)
    {
        if (!quad.IsTilted)
            MixColors(quad, row);
        if (quad.IsClipped)
            for (var x = row.Start; x < row.End; x++)
                covers[x] = (ushort)(Seen(quad, row, x) * Whole);
        var (isTilted, isClipped) = (quad.IsTilted, quad.IsClipped);
        var isPlain = quad.Color == new Color32(255, 255, 255, 255) && !quad.Additive;
        Vector256<ushort> tint = isPlain ? default : Tint(quad), rounding = Vector256.Create((ushort)Half);
        ulong hidden = 0;
        for (var open = row.Open; open != 0; open &= open - 1)
        {
            var x = row.Pixel(open);
            var pixels = MultiplyByAlpha(isTilted ? TakeTilted(quad, row, x) : Take(x));
            if (!isPlain)
                pixels = (pixels * tint + rounding) >>> 8;
            if (isClipped)
                pixels = (pixels * Covers(x) + rounding) >>> 8;
            if (LayBehind(row.Pixels + x, pixels))
                hidden |= open & ~(open - 1);
        }
        return hidden;
    }

    /// <summary>Mixes the two rows of the source between which a row of the screen lies, as far as the open steps need it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void MixColors(in SoftwareQuad quad, in Row row)
    {
        int one = places[row.Start], other = places[row.End - 1], first = Math.Min(one, other);
        var v = Math.Clamp(quad.From.Y + row.Y * quad.StepY.Y, 0, quad.Height - 1);
        var low = (int)v;
        var above = Vector256.Create((ushort)((v - low) * Whole));
        Vector256<ushort> rest = Vector256.Create((ushort)Whole) - above, rounding = Vector256.Create((ushort)Half);
        var stride = quad.Width * 4;
        var below = quad.Source + (long)low * stride + first;
        var mixed = colors + first;
        for (var end = below + Math.Max(one, other) - first + 8; below < end; below += 16, mixed += 16)
        {
            var a = Avx2.ConvertToVector256Int16(below).AsUInt16();
            var b = Avx2.ConvertToVector256Int16(below + stride).AsUInt16();
            ((a * rest + b * above + rounding) >>> 8).Store(mixed);
        }
    }

    /// <summary>Takes four pixels from the mixed row.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    Vector256<ushort> Take(int x)
    {
        int* from = places + x;
        ushort* part = shares + x * 8;
        var even = Vector256.Create(Vector128.Load(colors + from[0]), Vector128.Load(colors + from[2])) * Vector256.Load(part);
        var odd = Vector256.Create(Vector128.Load(colors + from[1]), Vector128.Load(colors + from[3])) * Vector256.Load(part + 16);
        return Join(even, odd);
    }

    /// <summary>Adds the left and the right shares of four pixels: the first and the third, the second and the last.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<ushort> Join(Vector256<ushort> even, Vector256<ushort> odd)
    {
        var left = Avx2.UnpackLow(even.AsUInt64(), odd.AsUInt64()).AsUInt16();
        var right = Avx2.UnpackHigh(even.AsUInt64(), odd.AsUInt64()).AsUInt16();
        return (left + right + Vector256.Create((ushort)Half)) >>> 8;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<ushort> MultiplyByAlpha(Vector256<ushort> pixels)
    {
        var alpha = Avx2.Shuffle(pixels.AsByte(), AlphaOfEach).AsUInt16();
        var part = Avx2.Blend(alpha + (alpha >>> 7), Vector256.Create((ushort)Whole), 0b1000_1000);
        return (pixels * part + Vector256.Create((ushort)Half)) >>> 8;
    }

    /// <summary>Lays four pixels behind those that are there; true when nothing can be seen through them.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static bool LayBehind(uint* there, Vector256<ushort> pixels)
    {
        var before = Avx2.ConvertToVector256Int16((byte*)there).AsUInt16();
        var alpha = Avx2.Shuffle(before.AsByte(), AlphaOfEach).AsUInt16();
        // An alpha of 255 covers all.
        var open = Vector256.Create((ushort)Whole) - (alpha + (alpha >>> 7));
        var sum = (before + ((pixels * open + Vector256.Create((ushort)Half)) >>> 8)).AsInt16();
        var result = Sse2.PackUnsignedSaturate(sum.GetLower(), sum.GetUpper()).AsUInt32();
        result.Store(there);
        return Vector128.GreaterThanOrEqualAll(result, Vector128.Create(0xFF000000));
    }

    /// <summary>How far a pixel lies within its panel, up to 1.</summary>
    static float Seen(in SoftwareQuad quad, in Row row, int x)
    {
        var clip = quad.Clip + row.Y * quad.ClipY + (x - quad.X0 % Step) * quad.ClipX;
        return Math.Clamp(Math.Min(Math.Min(clip.X, clip.Y), Math.Min(clip.Z, clip.W)), 0, 1);
    }

    /// <summary>What four pixels are multiplied by.</summary>
    Vector256<ushort> Covers(int x) => Avx2.Shuffle(Vector256.Create(*(ulong*)(covers + x)).AsByte(), FourTimesEach).AsUInt16();

    static Vector256<ushort> Tint(in SoftwareQuad quad)
    {
        var c = quad.Color;
        var strength = c.A / 255f * Whole;
        return Four(c.R / 255f * strength, c.G / 255f * strength, c.B / 255f * strength, quad.Additive ? 0 : strength);
    }

    /// <summary>Four times the same pixel.</summary>
    static Vector256<ushort> Four(float r, float g, float b, float a) =>
        Vector256.Create((ulong)(r + 0.5f) | (ulong)(g + 0.5f) << 16 | (ulong)(b + 0.5f) << 32 | (ulong)(a + 0.5f) << 48).AsUInt16();

    /// <summary>A part of a row that has open steps.</summary>
    /// <param name="pixels">Where the quad's first step begins.</param>
    /// <param name="y">Counted from the quad's lowest row.</param>
    /// <param name="before">Steps from there to the first that <paramref name="open"/> tells of.</param>
    readonly struct Row(uint* pixels, int y, int before, ulong open)
    {
        public uint* Pixels => pixels;

        public int Y => y;

        public ulong Open => open;

        public int Start => Pixel(open);

        public int End => (before + Word - BitOperations.LeadingZeroCount(open)) * Step;

        /// <summary>The first pixel of the first step of these.</summary>
        public int Pixel(ulong steps) => (before + BitOperations.TrailingZeroCount(steps)) * Step;
    }
}
