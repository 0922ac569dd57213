namespace Vantoria.Server.Players;

/// <summary>What the player has reached in one stage.</summary>
internal sealed class StageRecord
{
    /// <summary>The marks of a rank whose three missions are done.</summary>
    public const int AllMissions = 0b111;

    public const int Ranks = 15;

    public bool Cleared { get; set; }
    public int OpenRank { get; set; }
    public int BestScore { get; set; }

    /// <summary>Three marks for each rank, as bits.</summary>
    public int[] Missions { get; set; } = new int[Ranks];
    public int Plays { get; set; }

    /// <summary>Of a damage trial.</summary>
    public long BestDamage { get; set; }
}
