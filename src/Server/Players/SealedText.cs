using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Vantoria.Server.Players;

/// <summary>
/// A stored document that begins with a checksum of all its other letters. Most damage leaves it readable, with another number or without one of its
/// members.
/// </summary>
static class SealedText
{
    const string Start = "{\"Sum\":";

    public static string Seal(string document)
    {
        var rest = document.AsSpan(1);
        return $"{Start}{SumOf(rest)},{rest}";
    }

    /// <summary>Documents of earlier versions have no checksum and are taken as they are.</summary>
    public static bool IsSound(string document)
    {
        if (!document.StartsWith(Start, StringComparison.Ordinal))
            return true;
        var end = Math.Max(Start.Length, document.IndexOf(','));
        return uint.TryParse(document.AsSpan(Start.Length..end), NumberStyles.None, CultureInfo.InvariantCulture, out var sum)
            && sum == SumOf(document.AsSpan(end + 1));
    }

    static uint SumOf(ReadOnlySpan<char> text)
    {
        var sum = uint.MaxValue;
        var fours = MemoryMarshal.Cast<char, ulong>(text);
        foreach (var four in fours)
            sum = BitOperations.Crc32C(sum, four);
        foreach (var letter in text[(fours.Length * sizeof(ulong) / sizeof(char))..])
            sum = BitOperations.Crc32C(sum, letter);
        return sum;
    }
}
