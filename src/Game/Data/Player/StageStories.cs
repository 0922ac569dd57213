namespace Vantoria.Game.Data.Player;

/// <summary>The stories around a stage's first battles come by themselves once. Afterwards the stitch book tells them.</summary>
internal static class StageStories
{
    static readonly SlotMark told = SlotMark.ToldStories;

    public static bool IsTold(int stage, int rank, bool isAfter) => told.Values.Contains(KeyOf(stage, rank, isAfter));

    public static void Note(int stage, int rank, bool isAfter)
    {
        if (!IsTold(stage, rank, isAfter))
            told.Values = [.. told.Values, KeyOf(stage, rank, isAfter)];
    }

    /// <summary>Stories are told at the first rank and, rarely, at the sixth.</summary>
    static int KeyOf(int stage, int rank, bool isAfter) => (stage * 10 + rank) * (isAfter ? -1 : 1);
}
