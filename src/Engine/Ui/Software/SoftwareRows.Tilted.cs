using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;

namespace Vantoria.Engine.Ui.Software;

// Quads whose sides are not level: each pixel is looked up by itself.
sealed unsafe partial class SoftwareRows
{
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<ushort> TakeTilted(in SoftwareQuad quad, in Row row, int x) =>
        Join(Vector256.Create(SharesOf(quad, row, x), SharesOf(quad, row, x + 2)),
            Vector256.Create(SharesOf(quad, row, x + 1), SharesOf(quad, row, x + 3)));

    /// <summary>The shares of the left and of the right colour of a pixel.</summary>
    static Vector128<ushort> SharesOf(in SoftwareQuad quad, in Row row, int x)
    {
        if (!TryFind(quad, row, x, out var place, out var part))
            return default;
        var from = quad.Source + place * 4;
        var below = Sse41.ConvertToVector128Int16(from).AsUInt16();
        var above = Sse41.ConvertToVector128Int16(from + quad.Width * 4).AsUInt16();
        var up = (ushort)(part.Y * Whole);
        var right = (ulong)(part.X * Whole) * 0x0001_0001_0001_0001;
        var mixed = (below * (ushort)(Whole - up) + above * up + Vector128.Create((ushort)Half)) >>> 8;
        return mixed * Vector128.Create(0x0100_0100_0100_0100 - right, right).AsUInt16();
    }

    static float DepthOfTilted(in SoftwareQuad quad, in Row row, int x)
    {
        if (!TryFind(quad, row, x, out var place, out var part))
            return float.NegativeInfinity;
        var from = quad.Source + place;
        float below = from[0] + (from[1] - from[0]) * part.X, above = from[quad.Width] + (from[quad.Width + 1] - from[quad.Width]) * part.X;
        return below + (above - below) * part.Y;
    }

    /// <summary>Finds the pixel of the source at the lower left of a pixel's middle, and how far it lies from there; false beside the quad.</summary>
    static bool TryFind(in SoftwareQuad quad, in Row row, int x, out long place, out Vector2 part)
    {
        float right = x - quad.X0 % Step, up = row.Y;
        var inside = quad.Inside + right * quad.InsideX + up * quad.InsideY;
        if (Math.Min(Math.Min(inside.X, inside.Y), Math.Min(inside.Z, inside.W)) < 0)
        {
            (place, part) = (0, default);
            return false;
        }
        var at = Vector2.Clamp(quad.From + right * quad.StepX + up * quad.StepY, Vector2.Zero, new(quad.Width - 1, quad.Height - 1));
        var (left, low) = ((int)at.X, (int)at.Y);
        (place, part) = ((long)low * quad.Width + left, at - new Vector2(left, low));
        return true;
    }
}
