namespace Vantoria.Server.Players;

/// <summary>Coins, tickets and points.</summary>
internal sealed class Wallet
{
    public long Coins { get; set; }
    public int Red { get; set; }

    /// <summary>Red tickets that were bought. The others are spent first.</summary>
    public int Bought
    {
        get => Math.Min(field, Red);
        set;
    }


    /// <summary>White tickets, which the wire calls friend points.</summary>
    public int White { get; set; }
    public int Gold { get; set; }
    public int Navigation { get; set; }
    public int Continue { get; set; }
    public long Points { get; set; }
    public long Medals { get; set; }
}
