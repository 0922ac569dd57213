namespace Vantoria.Server.Players;

/// <summary>A party with the player's equipment for it.</summary>
internal sealed class Deck
{
    public int[] Members { get; set; } = new int[4];
    public int Weapon { get; set; }
    public int Accessory { get; set; }
    public int Dress { get; set; }
    public int[] DressAccessories { get; set; } = new int[2];
    public int Pet { get; set; }
}
