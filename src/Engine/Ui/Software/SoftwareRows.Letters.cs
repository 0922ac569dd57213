using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;

namespace Vantoria.Engine.Ui.Software;

// Letters, whose source is a field of distances to their edges.
sealed unsafe partial class SoftwareRows
{
    /// <summary>A row of the source, and for each pixel the share of the right one of the two that it lies between.</summary>
    readonly float* distances, rights;

    /// <summary>How deep within a letter each pixel lies, in the field's pixels, and how far within the panel.</summary>
    readonly float* depths, seen;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    ulong FillLetters(in SoftwareQuad quad, in Row row)
    {
        if (quad.IsTilted)
            for (var x = row.Start; x < row.End; x++)
                depths[x] = DepthOfTilted(quad, row, x);
        else
            FindDepths(quad, row);
        if (quad.IsClipped)
            for (var x = row.Start; x < row.End; x++)
                seen[x] = Seen(quad, row, x);
        FindCovers(quad, row);

        var color = Four(quad.Color.R, quad.Color.G, quad.Color.B, quad.Additive ? 0 : 255);
        ulong hidden = 0;
        for (var open = row.Open; open != 0; open &= open - 1)
        {
            var x = row.Pixel(open);
            if (*(ulong*)(covers + x) != 0 && LayBehind(row.Pixels + x, (color * Covers(x) + Vector256.Create((ushort)Half)) >>> 8))
                hidden |= open & ~(open - 1);
        }
        return hidden;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void FindDepths(in SoftwareQuad quad, in Row row)
    {
        int one = places[row.Start], other = places[row.End - 1];
        var v = Math.Clamp(quad.From.Y + row.Y * quad.StepY.Y, 0, quad.Height - 1);
        var low = (int)v;
        var below = quad.Source + (long)low * quad.Width;
        var part = Vector256.Create(v - low);
        for (var i = Math.Min(one, other); i < Math.Max(one, other) + 2; i += 8)
        {
            var a = Vector256.ConvertToSingle(Avx2.ConvertToVector256Int32(below + i));
            var b = Vector256.ConvertToSingle(Avx2.ConvertToVector256Int32(below + quad.Width + i));
            (a + (b - a) * part).Store(distances + i);
        }
        for (var x = row.Start; x < row.End; x += 8)
        {
            var place = Vector256.Load(places + x);
            var left = Avx2.GatherVector256(distances, place, sizeof(float));
            var right = Avx2.GatherVector256(distances + 1, place, sizeof(float));
            (left + (right - left) * Vector256.Load(rights + x)).Store(depths + x);
        }
        // Pixels beside the quad are not covered.
        int before = quad.X0 % Step, after = before + quad.X1 - quad.X0;
        for (var x = row.Start; x < before; x++)
            depths[x] = float.NegativeInfinity;
        for (var x = after; x < row.End; x++)
            depths[x] = float.NegativeInfinity;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void FindCovers(in SoftwareQuad quad, in Row row)
    {
        var sharpness = 2 / (quad.StepX.Length() + quad.StepY.Length());
        Vector256<float> one = Vector256<float>.One, half = Vector256.Create(0.5f), color = Vector256.Create(quad.Color.A / 255f);
        for (var x = row.Start; x < row.End; x += 8)
        {
            // The edge lies at 128 of 255.
            var depth = (Vector256.Load(depths + x) - Vector256.Create((float)Half)) * (GlyphPicture.Reach / 127.5f);
            var letter = Vector256.Clamp(depth * sharpness + half, Vector256<float>.Zero, one);
            var alpha = quad.IsClipped ? color * Vector256.Load(seen + x) : color;
            if (quad.Outline > 0)
            {
                // A letter is drawn over its outline, so the part of the outline below a transparent letter is left out.
                var wide = Vector256.Clamp((depth + Vector256.Create(quad.Outline)) * sharpness + half, Vector256<float>.Zero, one);
                alpha *= wide * (one - letter) / Vector256.Max(Vector256.Create(0.0001f), one - letter * alpha);
            }
            else
                alpha *= letter;
            var parts = Vector256.ConvertToInt32(alpha * Whole + half);
            Sse41.PackUnsignedSaturate(parts.GetLower(), parts.GetUpper()).Store(covers + x);
        }
    }
}
