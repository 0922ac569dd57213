using System.Globalization;
using System.Text.Json.Serialization;

namespace Vantoria.Server.Players;

/// <summary>Everything the server keeps of one account: one document in the database.</summary>
internal sealed class Player
{
    public const int MostCopiesOfMember = 12;

    /// <summary>The dates of two time zones.</summary>
    public const int MostDaysApart = 2;

    public int Code { get; set; }
    public string Name { get; set; } = "";
    public int Language { get; set; }

    /// <summary>Seconds from UTC where the player last logged in, summer time included.</summary>
    public int TimeZone { get; set; }

    /// <summary>Moves the account to another installation.</summary>
    public string TakeOverCode { get; set; } = "";

    /// <summary>Hash of the login id that the other installation got; it takes the place of the old one when it is first used.</summary>
    public string NextLogin { get; set; } = "";

    /// <summary>
    /// The save slot, from 1, in which the player whose server this is has the record; 0 for a guest's. Null where an earlier version has
    /// not noted it.
    /// </summary>
    public int? Slot { get; set; }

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

    /// <summary>The best result in each contest, in the unit of its question.</summary>
    public SortedDictionary<int, int> Contests { get; set; } = [];

    /// <summary>Places in contests that are over. Whoever has one has got his prize.</summary>
    public SortedDictionary<int, int> ContestPlaces { get; set; } = [];
    public string Tutorials { get; set; } = "0";

    ulong Lessons => ulong.Parse(Tutorials, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);

    public void Learn(int lesson) => LearnAll(1UL << lesson);

    /// <summary>Adds finished lessons. None is ever removed, as some bring presents.</summary>
    public void LearnAll(ulong lessons) => Tutorials = (Lessons | lessons).ToString("x");

    public bool HasLearned(int lesson) => (Lessons & 1UL << lesson) != 0;

    public SortedSet<int> Achievements { get; set; } = [];

    /// <summary>Enemies met in won battles that count for a feat.</summary>
    public SortedSet<int> Met { get; set; } = [];

    /// <summary>The same for lost ones: a feat that only asks to meet them counts these, too.</summary>
    public SortedSet<int> LostTo { get; set; } = [];

    /// <summary>When the last box of each chain was opened.</summary>
    public SortedDictionary<int, DateTime> BoxesOpened { get; set; } = [];
    public Tally Tally { get; set; } = new();
    public SortedSet<int> Quests { get; set; } = [];

    /// <summary>Local date of the last request as yyyyMMdd.</summary>
    public int Today { get; set; }

    /// <summary>Gifts, boxes and prizes of a month go by it: a journey to the west doesn't lead back into a month that is over.</summary>
    [JsonIgnore]
    public DateTime Date => new(Today / 10000, Today / 100 % 100, Today % 100);

    public DateTime LastSeen { get; set; }

    /// <summary>Day whose sales and chances the map has told last.</summary>
    public DateTime MapOf { get; set; }
    public Day Day { get; set; } = new();
    public Month Month { get; set; } = new();

    public List<Letter> Letters { get; set; } = [];
    public int LastLetter { get; set; }
    public SortedDictionary<int, Friendship> Friends { get; set; } = [];

    /// <summary>When a made-up neighbour last asked to become a friend.</summary>
    public DateTime LastNeighbour { get; set; }

    /// <summary>Highest level for which the bell-wardens have sent their letters.</summary>
    public int MailLevel { get; set; }

    public Battle? Battle { get; set; }

    /// <summary>The last won battle, until the next begins: the game may have ended before it heard what it has brought.</summary>
    public Battle? Won { get; set; }

    /// <summary>Waves of hunted ships that got away, by stage.</summary>
    public SortedDictionary<int, List<Wave>> Hunted { get; set; } = [];
    public GiantHunt Giant { get; set; } = new();
    public Search? Search { get; set; }

    /// <summary>The one that is over: pet, map and time are suggested for the next.</summary>
    public Search? LastSearch { get; set; }
    public SortedDictionary<int, int> Rings { get; set; } = [];
    public Redraw? Redraw { get; set; }
    public Casino Casino { get; set; } = new();

    /// <summary>Coin stages by id.</summary>
    public SortedDictionary<int, BoughtStage> BoughtStages { get; set; } = [];

    /// <summary>Honey gathered, and when a bonus stage closes, by bonus stage.</summary>
    public SortedDictionary<int, Planet> Planets { get; set; } = [];

    /// <summary>Gifts that come once: for a review, for visiting a partner.</summary>
    public SortedSet<string> OnceGiven { get; set; } = [];

    /// <summary>False when something is missing that every player has: the document was damaged.</summary>
    [JsonIgnore]
    public bool IsSound =>
        DeckInUse >= 1 && DeckInUse <= Decks.Count && Decks.TrueForAll(deck => (deck.Members.Length, deck.DressAccessories.Length) == (4, 2))
        && Pool.Length == 4 && Stages.Values.All(stage => stage.Missions.Length == StageRecord.Ranks)
        && ulong.TryParse(Tutorials, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out _);

    /// <summary>Why a request is refused that took more than there was; null after all others.</summary>
    [JsonIgnore]
    public Wire.Code? Debt =>
        Wallet.Coins < 0 ? Wire.Code.Coins
        : Math.Min(Math.Min(Wallet.Red, Wallet.White), Math.Min(Wallet.Gold, Math.Min(Wallet.Navigation, Wallet.Continue))) < 0 ? Wire.Code.Tickets
        : Wallet.Points < 0 || Wallet.Medals < 0 || Array.Exists(Pool, rest => rest < 0)
            || Things.Values.Any(thing => thing.Count < 0) ? Wire.Code.Items
        : null;

    [JsonIgnore]
    public Deck Deck => Decks[DeckInUse - 1];

    /// <summary>Whether both are friends; false while a request is unanswered.</summary>
    public bool IsFriend(int code) => Friends.TryGetValue(code, out var friend) && friend.Accepted;

    /// <summary>Opens the stage, if the player was never there.</summary>
    public StageRecord StageOf(int stage) => Stages.TryGetValue(stage, out var known) ? known : Stages[stage] = new StageRecord { OpenRank = 1 };

    /// <summary>Codes of those who would help in a battle today. Friends do from the moment on in which they became it.</summary>
    [JsonIgnore]
    public IEnumerable<int> Helpers => Day.Helpers.Union(Friends.Keys.Where(IsFriend));

    public int CountOf(int item) => Things.TryGetValue(item, out var thing) ? thing.Count : 0;
}
