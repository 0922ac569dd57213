namespace Vantoria.Server.Players;

/// <summary>Values that are reset each day.</summary>
internal sealed class Day
{
    public bool BonusGiven { get; set; }
    public int IronHammersUsed { get; set; }

    /// <summary>Friend codes of today's helpers.</summary>
    public List<int> Helpers { get; set; } = [];
    public int RecommendedHelper { get; set; }
    public int RecommendedUses { get; set; }
    public int HelpersUsed { get; set; }
}
