namespace Vantoria.Server.Players;

/// <summary>A friend, or a player who was asked to become one.</summary>
internal sealed class Friendship
{
    /// <summary>A request of a made-up player is answered from then on; until then it is only asked.</summary>
    public DateTime Since { get; set; }
    public bool Accepted { get; set; }
    public DateTime LastLetter { get; set; }
}
