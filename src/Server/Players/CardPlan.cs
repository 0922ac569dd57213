namespace Vantoria.Server.Players;

/// <summary>Planned prizes of the cards in a battle, by dealer: the player, the helper and a party member.</summary>
internal sealed class CardPlan
{
    /// <summary>Things of each card; 0 where there is no dealer.</summary>
    public int[] Skills { get; set; } = [];

    /// <summary>Items in the boxes of golden and platinum cards.</summary>
    public int[] Golds { get; set; } = [];
    public int[] Platinums { get; set; } = [];

    /// <summary>All black cards of a battle win the same.</summary>
    public int Black { get; set; }

    /// <summary>The same where an extra wave is won.</summary>
    public int[] ExtraGolds { get; set; } = [];
    public int[] ExtraPlatinums { get; set; } = [];
    public int ExtraBlack { get; set; }
}
