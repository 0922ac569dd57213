namespace Vantoria.Server.Players;

/// <summary>An owned thing or member.</summary>
internal sealed class Thing
{
    public int Count { get; set; }
    public int Level { get; set; }

    /// <summary>Experience within the present level.</summary>
    public int Experience { get; set; }
    public bool Mastered { get; set; }
    public int Gauge { get; set; }
}
