using System.Globalization;
using System.Text.Json.Serialization;

namespace Vantoria.Server.Players;

/// <summary>Everything the server keeps of one account: one document in the database.</summary>
internal sealed class Player
{
    public const int MostCopiesOfMember = 12;

    public int Code { get; set; }
    public string Name { get; set; } = "";
    public int Language { get; set; }

    /// <summary>Seconds from UTC.</summary>
    public int TimeZone { get; set; }

    /// <summary>Moves the account to another installation.</summary>
    public string TakeOverCode { get; set; } = "";

    /// <summary>The next login tells the client to begin anew.</summary>
    public bool MustReset { get; set; }

    public int Level { get; set; }
    public int Experience { get; set; }

    /// <summary>The achievement whose title is worn.</summary>
    public int Title { get; set; }

    public Wallet Wallet { get; set; } = new();

    /// <summary>Experience that the worn weapon, accessory, dress and princess accessory could not take.</summary>
    public int[] Pool { get; set; } = new int[4];

    public SortedDictionary<int, Thing> Things { get; set; } = [];

    /// <summary>Weapons chosen for members; others use the weapon of their level.</summary>
    public SortedDictionary<int, int> MemberWeapons { get; set; } = [];
    public SortedDictionary<int, int> SkillLevels { get; set; } = [];

    public List<Deck> Decks { get; set; } = [];

    /// <summary>Counted from 1.</summary>
    public int DeckInUse { get; set; }

    public SortedDictionary<int, StageRecord> Stages { get; set; } = [];
    public string Tutorials { get; set; } = "0";

    public void Learn(int lesson) =>
        Tutorials = (ulong.Parse(Tutorials, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) | 1UL << lesson).ToString("x");

    public SortedSet<int> Achievements { get; set; } = [];
    public SortedSet<int> Quests { get; set; } = [];

    /// <summary>Local date of the last request as yyyyMMdd.</summary>
    public int Today { get; set; }
    public DateTime LastSeen { get; set; }
    public Day Day { get; set; } = new();
    public Month Month { get; set; } = new();

    public List<Letter> Letters { get; set; } = [];
    public int LastLetter { get; set; }
    public SortedDictionary<int, Friendship> Friends { get; set; } = [];

    public Battle? Battle { get; set; }

    /// <summary>Waves of hunted ships that got away, by stage.</summary>
    public SortedDictionary<int, List<Wave>> Hunted { get; set; } = [];
    public Search? Search { get; set; }
    public SortedDictionary<int, int> Rings { get; set; } = [];
    public Redraw? Redraw { get; set; }
    public Casino Casino { get; set; } = new();

    /// <summary>Coin stages by id.</summary>
    public SortedDictionary<int, BoughtStage> BoughtStages { get; set; } = [];

    /// <summary>Honey gathered, and when a bonus stage closes, by bonus stage.</summary>
    public SortedDictionary<int, Planet> Planets { get; set; } = [];

    /// <summary>Gifts that come once: for a review, for visiting a partner.</summary>
    public SortedSet<string> OnceGiven { get; set; } = [];

    [JsonIgnore]
    public Deck Deck => Decks[DeckInUse - 1];

    public int CountOf(int item) => Things.TryGetValue(item, out var thing) ? thing.Count : 0;
}

/// <summary>Coins, tickets and points.</summary>
internal sealed class Wallet
{
    public long Coins { get; set; }
    public int Red { get; set; }

    /// <summary>White tickets, which the wire calls friend points.</summary>
    public int White { get; set; }
    public int Gold { get; set; }
    public int Navigation { get; set; }
    public int Continue { get; set; }
    public long Points { get; set; }
    public long Medals { get; set; }
}

/// <summary>An owned thing or member.</summary>
internal sealed class Thing
{
    public int Count { get; set; }
    public int Level { get; set; }

    /// <summary>Within the level.</summary>
    public int Experience { get; set; }
    public bool Mastered { get; set; }
    public int Gauge { get; set; }
}

internal sealed class Deck
{
    public int[] Members { get; set; } = new int[4];
    public int Weapon { get; set; }
    public int Accessory { get; set; }
    public int Dress { get; set; }
    public int[] DressAccessories { get; set; } = new int[2];
    public int Pet { get; set; }

    public bool Wears(int item) =>
        item == Weapon || item == Accessory || item == Dress || item == Pet || DressAccessories.Contains(item);
}

internal sealed class StageRecord
{
    /// <summary>The marks of a rank whose three missions are done.</summary>
    public const int AllMissions = 0b111;

    public bool Cleared { get; set; }
    public int OpenRank { get; set; }
    public int BestScore { get; set; }

    /// <summary>Three marks for each rank, as bits.</summary>
    public int[] Missions { get; set; } = new int[15];
    public int Plays { get; set; }

    /// <summary>Of a damage trial.</summary>
    public long BestDamage { get; set; }
}

/// <summary>What begins anew each day.</summary>
internal sealed class Day
{
    public bool BonusGiven { get; set; }
    public int IronHammersUsed { get; set; }

    /// <summary>Friend codes of today's helpers.</summary>
    public List<int> Helpers { get; set; } = [];

    /// <summary>Those of them whom the player has been asked to befriend.</summary>
    public List<int> Introduced { get; set; } = [];
    public int RecommendedHelper { get; set; }
    public int RecommendedUses { get; set; }
    public int MedalsBought { get; set; }
    public int HelpersUsed { get; set; }
}

/// <summary>What begins anew each month.</summary>
internal sealed class Month
{
    /// <summary>Days of the login calendar already collected, as bits.</summary>
    public int Calendar { get; set; }
    public int PointTrades { get; set; }
    public SortedDictionary<int, int> PrizesTaken { get; set; } = [];
}

/// <summary>Kinds of letters, numbered as the client does.</summary>
internal enum LetterKind
{
    FriendRequest = 0,
    GiftOfPlayer = 1,
    GiftOfMakers = 2,
    Message = 3,
    Notice = 4,
    PictureNotice = 5,
    Achievement = 6,
}

internal sealed class Letter
{
    public int Id { get; set; }
    public LetterKind Kind { get; set; }
    public DateTime At { get; set; }
    public int Title { get; set; }
    public int Details { get; set; }

    /// <summary>Friend code of the sender.</summary>
    public int From { get; set; }
    public string Message { get; set; } = "";
    public int Item { get; set; }
    public bool Taken { get; set; }
}

internal sealed class Friendship
{
    /// <summary>A request of a made-up player is answered from then on; until then it is only asked.</summary>
    public DateTime Since { get; set; }
    public bool Accepted { get; set; }
    public DateTime LastLetter { get; set; }
}

internal sealed class Search
{
    public int Token { get; set; }
    public int Pet { get; set; }
    public int Map { get; set; }

    /// <summary>-1 none.</summary>
    public int Aid { get; set; }
    public int Duration { get; set; }
    public DateTime End { get; set; }
}

/// <summary>Rolls of which the player may keep one.</summary>
internal sealed class Redraw
{
    public int Token { get; set; }
    public int Bell { get; set; }
    public DateTime Until { get; set; }
    public List<int[]> Rolls { get; set; } = [];
}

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

    /// <summary>0 without a game.</summary>
    public int Token { get; set; }
    public List<string> Planned { get; set; } = [];
}

internal sealed class BoughtStage
{
    public DateTime Until { get; set; }

    /// <summary>Seconds left after a stop, for the same day.</summary>
    public int Left { get; set; }
}

internal sealed class Planet
{
    public int Honey { get; set; }
    public int Openings { get; set; }
    public DateTime OpenUntil { get; set; }
    public int Tries { get; set; }
}
