using System.Text.Json.Nodes;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Players;

/// <summary>An open battle: its plan stays with the server, which compares the report with it.</summary>
internal sealed class Battle
{
    public int Token { get; set; }

    /// <summary>Hunts and trials are reported with two; 0 for other battles.</summary>
    public int SecondToken { get; set; }
    public int Stage { get; set; }
    public int Rank { get; set; }
    public BattleKind Type { get; set; }
    public int Helper { get; set; }
    public int HelperJob { get; set; }

    /// <summary>Helpers used before on the same day.</summary>
    public int HelpersBefore { get; set; }
    public DateTime At { get; set; }

    /// <summary>The player's day, which decides about contests. Missing in battles planned by older servers.</summary>
    public DateTime? Day { get; set; }

    /// <summary>No blow of the party can be heavier. Missing in battles planned by older servers.</summary>
    public long? HeaviestBlow { get; set; }

    /// <summary>Bonus for each coin, also for a big one. Stored at the start, because the equipment may change before the report comes.</summary>
    public int CoinBonus { get; set; }

    /// <summary>Experience for balls of each kind in percent, also stored at the start. Missing in battles planned by older servers.</summary>
    public int[] ExperienceRates { get; set; } = [100, 100, 100, 100];
    public List<Wave> Waves { get; set; } = [];

    /// <summary>The last wave is an extra one, which the player may leave out.</summary>
    public bool HasExtra { get; set; }
    public int[] Missions { get; set; } = [];
    public int[] MissionValues { get; set; } = [];

    /// <summary>The party has no member who washes coins out of enemies.</summary>
    public bool IsDry { get; set; }

    public Gamble? Gamble { get; set; }
    public CardPlan? Cards { get; set; }
    public FlowerLuck? Flowers { get; set; }

    /// <summary>Number of waves without the last one where the player may leave it out: an extra one, or one that takes tickets.</summary>
    public int OrdinaryWaves => Waves.Count - (HasExtra || Waves is [.., { Tickets: > 0 }] ? 1 : 0);

    /// <summary>Additional boxes of the party: a platinum box of the extra boss, and jewels and rags of some visiting stages.</summary>
    public int[] MorePlatinum { get; set; } = [];
    public int[] MoreJewels { get; set; } = [];
    public int[] MoreRags { get; set; } = [];

    /// <summary>Found as if a thief had been there.</summary>
    public int[] SureThieves { get; set; } = [];

    /// <summary>Boxes that a thief takes back are there twice.</summary>
    public bool HasDoubleThieves { get; set; }

    /// <summary>Number of members who each find one of those boxes again.</summary>
    public int SecondThieves { get; set; }

    /// <summary>Number of free continues, for players who have never lost before. Missing in battles planned by older servers.</summary>
    public int FreeLives { get; set; } = 2;

    /// <summary>Old boxes that the enemies keep for this party.</summary>
    public List<OldBox> OldBoxes { get; set; } = [];

    /// <summary>What the dream of a finest dress leaves, if it comes true.</summary>
    public int[] DreamGifts { get; set; } = [];

    /// <summary>
    /// Whoever is robbed again and again has further boxes. Where nobody was robbed the list of treasures ends with them, so battles do without whose list would
    /// go on.
    /// </summary>
    public bool HasFurther => SureThieves.Length == 0 && DreamGifts.Length == 0 && Waves.Exists(wave => wave.Foes.Exists(foe => foe.Further.Length > 0));

    /// <summary>How many times as much the stage gives at this hour; battles planned by older servers have none.</summary>
    public int CoinRush { get; set; } = 1;
    public int DropRush { get; set; } = 1;

    /// <summary>Things paid on entering; their counts go out with the result.</summary>
    public List<int> Paid { get; set; } = [];

    /// <summary>What the game was told of the win; null before.</summary>
    public JsonObject? Result { get; set; }
}

internal sealed record OldBox(int Enemy, int Item);
