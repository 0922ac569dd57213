using System.Runtime.InteropServices;

namespace Vantoria.Engine.Drawing;

/// <summary>Puts all that decides how something looks into one number, which tells whether it has changed.</summary>
static class LookHash
{
    public static ulong Mix(ulong look, ulong value) => ulong.RotateLeft((look ^ value) * 0x9E3779B97F4A7C15, 29);

    public static ulong Mix(ulong look, ReadOnlySpan<ulong> values)
    {
        foreach (var value in values)
            look = Mix(look, value);
        return look;
    }

    public static ulong Mix<T>(ulong look, in T value) where T : unmanaged =>
        Mix(look, MemoryMarshal.Cast<T, ulong>(new ReadOnlySpan<T>(in value)));
}
