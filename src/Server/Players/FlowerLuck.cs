namespace Vantoria.Server.Players;

/// <summary>Planned results of the gambling women of the Terraces in one battle. The skill level of an absent one is 0.</summary>
internal sealed class FlowerLuck
{
    public int ReelSkill { get; set; }
    public int WheelSkill { get; set; }

    /// <summary>Results of the reels: one digit for each draw.</summary>
    public string Results { get; set; } = "";

    /// <summary>Drops in boxes of each kind.</summary>
    public int[] Woods { get; set; } = [];
    public int[] Silvers { get; set; } = [];
    public int[] Golds { get; set; } = [];
    public int[] Platinums { get; set; } = [];

    /// <summary>Those that are won in the extra wave.</summary>
    public int[] ExtraGolds { get; set; } = [];
    public int[] ExtraPlatinums { get; set; } = [];
    public int Coin { get; set; }
}
