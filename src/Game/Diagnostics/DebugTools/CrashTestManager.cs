namespace Vantoria.Game.Diagnostics.DebugTools;

/// <summary>Fails on purpose, so that developers see how failures are reported.</summary>
public static class CrashTestManager
{
    static readonly int[]? ptr;
    static readonly int zero;

    public static void crash() => ptr![0] = 100;

    public static void leak()
    {
        int[] numbers = [0, 1, 2];
        numbers[zero + 5] = 0;
    }
}
