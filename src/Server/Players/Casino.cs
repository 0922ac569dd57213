namespace Vantoria.Server.Players;

/// <summary>The player's table and reels in the medal house.</summary>
internal sealed class Casino
{
    public int Stamina { get; set; }
    public DateTime StaminaAt { get; set; }
    public int BetLimit { get; set; }
    public int CardBetLimit { get; set; }
    public int ExtraMedals { get; set; }
    public int Enemy { get; set; }
    public int EnemyHp { get; set; }
    public int Defeats { get; set; }

    /// <summary>The guest has had enough, and another comes.</summary>
    public bool HasLeft { get; set; }

    /// <summary>Laid for the next spin; the same until another is told.</summary>
    public int Bet { get; set; }

    /// <summary>0 without a game.</summary>
    public int Token { get; set; }
    public List<string> Planned { get; set; } = [];

    /// <summary>Medals that the game has taken for its first spin; 0 for one whose bets come with the report.</summary>
    public int Stake { get; set; }

    /// <summary>Token of the game that was reported last.</summary>
    public int Reported { get; set; }
}
