using Vantoria.Server.Players;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>A drop of dew washes coins out of the enemies it splashes. The client only reports how often it did.</summary>
public static class WashedCoins
{
    /// <summary>Coins of one splash, and what each of them is worth.</summary>
    public const int Count = 2, Worth = 40;

    const int Dew = 402;

    /// <summary>Limit for one battle.</summary>
    const int MostSplashes = 50;

    internal static bool CanWash(int job) => job == Dew;

    internal static long Won(Request request, Battle battle)
    {
        if (request.ScrambledInts("csc") is not { Count: > 0 } told)
            return 0;
        return told is [Dew, > 0 and <= MostSplashes and var splashes] && !battle.IsDry ? (long)splashes * Count * Worth
            : throw new Refused(Code.Coins);
    }
}
