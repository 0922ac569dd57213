namespace Vantoria.Server.Players;

/// <summary>An open battle: its plan stays with the server, which compares the report with it.</summary>
internal sealed class Battle
{
    public int Token { get; set; }

    /// <summary>Hunts and trials are reported with two; 0 for other battles.</summary>
    public int SecondToken { get; set; }
    public int Stage { get; set; }
    public int Rank { get; set; }
    public int Type { get; set; }
    public int Helper { get; set; }
    public int HelperJob { get; set; }
    public DateTime At { get; set; }

    /// <summary>Added to each coin, a big one too; set at the start, since what is worn may change before the report comes.</summary>
    public int CoinBonus { get; set; }
    public List<Wave> Waves { get; set; } = [];

    /// <summary>The last wave is an extra one, which the player may leave out.</summary>
    public bool HasExtra { get; set; }
    public int[] Missions { get; set; } = [];
    public int[] MissionValues { get; set; } = [];

    public Gamble? Gamble { get; set; }

    /// <summary>Things paid on entering; their counts go out with the result.</summary>
    public List<int> Paid { get; set; } = [];
}

internal sealed class Wave
{
    /// <summary>Worth of one ball; that of the first wave counts for the whole battle.</summary>
    public int Experience { get; set; }
    public int CoinPrice { get; set; }

    /// <summary>1 a small coin, 2 a big one.</summary>
    public int[] Coins { get; set; } = [];
    public int Tiaras { get; set; }
    public int Tickets { get; set; }
    public List<Foe> Foes { get; set; } = [];
}

internal sealed class Foe
{
    /// <summary>Counted from 0, while the put points of a stage count from 1.</summary>
    public int Place { get; set; }
    public int Enemy { get; set; }
    public int HpDrops { get; set; }
    public int DeathDrops { get; set; }
    public int[] Drops { get; set; } = [];

    /// <summary>Hit points left and the like after an earlier battle; empty for a fresh enemy.</summary>
    public long[] Wounds { get; set; } = [];
}

/// <summary>The luck of a coin flipper in one battle.</summary>
internal sealed class Gamble
{
    /// <summary>One digit for each draw.</summary>
    public string Results { get; set; } = "";

    /// <summary>Drops in golden boxes.</summary>
    public int[] Boxes { get; set; } = [];
    public int Coin { get; set; }
}
