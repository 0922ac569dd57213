using System.Diagnostics.CodeAnalysis;
using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Draws.Reveal;
using Vantoria.Game.Screens.StagePopups;
using Vantoria.Game.Screens.StagePopups.Days;
using Player = Vantoria.Server.Players.Player;
using StageRecord = Vantoria.Server.Players.StageRecord;

namespace Vantoria.Content.Preview.Promises.Prizes;

/// <summary>The whole game with a server of its own, whose player's purse and bag are counted before and after each deed.</summary>
internal sealed class PrizeGame : IDisposable
{
    /// <summary>Stand beside the items, since they are none.</summary>
    public const int Coins = 0, Medals = -1, Shells = -2;

    /// <summary>Their number in the medal house.</summary>
    public const int Reels = 14000;

    /// <summary>Frames: between two taps on a card, in which the map is quiet before it counts as read, and at most.</summary>
    const int TapFrames = 12, QuietFrames = 30, MostFrames = 20_000;

    /// <summary>Cards that tell of something that has come.</summary>
    static readonly STAGE_PHASE[] paying =
    [
        STAGE_PHASE.ACHIEVEMENT_CLEAR, STAGE_PHASE.REWARD_CLEAR, STAGE_PHASE.LOGIN_BONUS,
    ];

    /// <summary>Of a day: together they see all isles of a day that come and go by the hour.</summary>
    static readonly int[] hours = [7, 12, 15, 18, 19, 22];

    readonly List<string> news = [];
    readonly List<(int Item, int Count)> promised = [];
    Dictionary<int, long> before = [];

    readonly string outFolder;

    public PrizeGame(string outFolder, DateTime day)
    {
        this.outFolder = outFolder;
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        World = new(Path.Combine(outFolder, "world"));
        Begin(day);
    }

    public RoadGame Game { get; private set; }

    /// <summary>The tables of the server.</summary>
    public Vantoria.Server.Tables.World World { get; }

    /// <summary>What the cards over the map have said since <see cref="Receive"/> began its deed, line by line.</summary>
    public string News => string.Join('\n', news);

    static QorStageSelectManager Map => Objects.First<QorStageSelectManager>()!;

    public void Dispose() => Game.Dispose();

    /// <summary>After a question that has ended a deed, with a new record.</summary>
    public void Restart()
    {
        var day = Clock.Utc;
        Game.Dispose();
        Begin(day);
    }

    [MemberNotNull(nameof(Game))]
    void Begin(DateTime day)
    {
        Game = new(outFolder, 1, isRich: true, day);
        Game.BeginRich();
        Read();
    }

    /// <summary>Plays a deed, and compares what it has brought with what was promised: in the records, and by what the game was told.</summary>
    /// <param name="gifts">Prices count below 0.</param>
    /// <param name="again">Must bring nothing more.</param>
    public (bool IsKept, string Seen) Receive(IEnumerable<(int Item, int Count)> gifts, Action deed, Action? again = null)
    {
        promised.Clear();
        promised.AddRange(gifts);
        before = Booked();
        news.Clear();
        deed();
        var told = Known();
        var booked = Booked();
        var expected = Sum(promised.Select(Worth));
        var gained = Between(before, booked);
        List<string> seen = [$"came: {Tell(gained)}"];
        var isKept = Tell(gained) == Tell(expected);
        if (!isKept)
            seen.Add($"promised: {Tell(expected)}");
        if (Between(told, booked) is { Count: > 0 } untold)
        {
            isKept = false;
            seen.Add($"the game was not told of: {Tell(untold)}");
        }
        if (again != null)
        {
            again();
            if (Between(booked, Booked()) is { Count: > 0 } more)
            {
                isKept = false;
                seen.Add($"and once more: {Tell(more)}");
            }
        }
        return (isKept, string.Join("; ", seen));
    }

    /// <summary>Every stage was won there, with all missions.</summary>
    public static void WinAll(Player player)
    {
        foreach (var stage in Stages.Everywhere)
        {
            var known = player.StageOf(stage.Id);
            (known.Cleared, known.OpenRank) = (true, Math.Max(known.OpenRank, 2));
            Array.Fill(known.Missions, StageRecord.AllMissions);
        }
    }

    /// <summary>Waits until a stage that comes and goes is there.</summary>
    public bool GoTo(int stage)
    {
        if (!World["events"].Has(stage))
            return true;
        var month = World["events"][stage].Int("month");
        var today = month > 0 ? new DateTime(Clock.Utc.Year + (month < Clock.Utc.Month ? 1 : 0), month, 1, 0, 0, 0, DateTimeKind.Utc) : Clock.Utc.Date;
        for (var day = today; day < today.AddDays(7); day = day.AddDays(1))
            foreach (var hour in hours)
            {
                Clock.Fix(day.AddHours(hour).AddMinutes(1));
                Game.Ask(RoadGame.Server.WorldMap);
                if (Run.StageEventData!.Tables().FirstOrDefault(row => row.Int("stage_id") == stage) is not { } visit)
                    continue;
                if (visit.Int("spnc") is > 0 and var fee)
                    Game.Ask(told => RoadGame.Server.BuyCoinStage(stage, fee, User.Gold - fee, told));
                // The open map notices the new hour by itself, and would ask in the middle of the deed.
                OpenMap();
                return true;
            }
        return false;
    }

    /// <summary>Until a day late in that month, and reads what it brings. Does nothing in that month itself.</summary>
    public void WaitFor(int month)
    {
        const int day = 25;
        if (Clock.Utc.Month == month)
            return;
        Clock.Fix(new(Clock.Utc.Year + (month < Clock.Utc.Month ? 1 : 0), month, day, 12, 0, 0, DateTimeKind.Utc));
        OpenMap();
    }

    /// <summary>Called within a deed: what came or was paid until now is not a part of it.</summary>
    public void BeginHere() => before = Booked();

    /// <summary>Called within a deed: so many days later, which brings the gift of that day, too.</summary>
    public void Sleep(int days)
    {
        Clock.Fix(Clock.Utc.AddDays(days));
        var gift = World["login_days"][Clock.Utc.Month * 100 + Clock.Utc.Day];
        Expect(gift.Int("item_id"), gift.Int("item_num"));
    }

    /// <summary>Called within a deed that announces by itself what it brings.</summary>
    public void Expect(int item, int count = 1) => promised.Add((item, count));

    /// <summary>Opens the map anew, as after a battle, and reads all cards over it.</summary>
    public void OpenMap()
    {
        Game.ReturnToMap();
        Read();
    }

    /// <summary>For the first time: a card greets the player.</summary>
    public void EnterMedalHouse()
    {
        Map.sBattle.WelcomeToCasino();
        Game.Until(() => Map.StagePhase == STAGE_PHASE.CASINO_WELCOME);
        news.Add(Said(Map.MedalGetPopUp!));
        Map.RemoveTask(STAGE_PHASE.CASINO_WELCOME);
    }

    void Read()
    {
        var quiet = 0;
        for (var frame = 0; quiet < QuietFrames; frame++)
        {
            if (frame > MostFrames)
                throw new InvalidOperationException($"The map never gets quiet: {Map.StagePhase}, {string.Join(' ', Map.GetTask() ?? [])}");
            Game.Step();
            quiet++;
            // The others bring nothing, and some of them ask something.
            Map.GetTask()?.RemoveAll(phase => phase != Map.StagePhase && !paying.Contains(phase));
            if (QorPopUpManager.Instance.CheckDrawtutorials())
                QorPopUpManager.Instance.CloseHelp();
            if (Objects.First<QorNewItemGet>() is { } reveal)
            {
                Objects.Destroy(reveal.Object);
                Map.LoginBonus.Alive()?.FinNewGetEffect();
            }
            var card = Map.sController.Notice;
            if (card == null && Map.StagePhase == STAGE_PHASE.SELECT_STAGE && !Map.sController.GeteffectFlg())
                continue;
            quiet = 0;
            if (frame % TapFrames != 0)
                continue;
            if (card == null)
            {
                if (Map.sController.GeteffectFlg() && !paying.Contains(Map.StagePhase))
                    Map.sController.CheckNextStageEffect();
                continue;
            }
            var said = Said(card);
            if (news.LastOrDefault() != said)
                news.Add(said);
            card.TapCloseButton();
        }
    }

    static string Said(Component card) => string.Join(' ', card.GetAllBelow<Label>().Select(label => label.Text).Where(text => text != ""));

    /// <summary>A purse is worth what lies in it.</summary>
    static (int Item, long Count) Worth((int Item, int Count) gift) =>
        gift.Item > 0 && User.GetItemCategory(gift.Item) == (int)ItemCategory.SlotGold ? (Coins, (long)User.GetItemClearance(gift.Item) * gift.Count)
        : gift;

    Dictionary<int, long> Booked()
    {
        Game.Refresh();
        Game.Ask(RoadGame.Server.GetBlacksmithInfo);
        Game.Ask(told => RoadGame.Server.CasinoInfo(Reels, told));
        return Known();
    }

    static Dictionary<int, long> Known() => Sum(
    [
        (Coins, User.Gold), (Medals, User.CasinoMedal), (Shells, User.PlumoraPoint), (Items.RedTicket, User.ChargedTicketNum),
        (Items.WhiteTicket, User.FriendPoint), (Items.ContinueTicket, User.ContinueTicketNum), (Items.GoldTicket, User.GoldTicketNum),
        (Items.NavigationTicket, User.NavigatingTicketNum), (Items.GoldHammer, User.GoldHammerNum),
        .. User.InventoryInfoDict.Values.Where(owned => owned.itemId != Items.GoldHammer).Select(owned => (owned.itemId, (long)owned.itemNum)),
    ]);

    static Dictionary<int, long> Sum(IEnumerable<(int Item, long Count)> things) =>
        things.GroupBy(thing => thing.Item, thing => thing.Count).ToDictionary(counts => counts.Key, counts => counts.Sum());

    static Dictionary<int, long> Between(Dictionary<int, long> before, Dictionary<int, long> after) => before.Keys.Union(after.Keys)
        .Select(item => (item, Count: after.GetValueOrDefault(item) - before.GetValueOrDefault(item))).Where(change => change.Count != 0)
        .ToDictionary();

    static string Tell(Dictionary<int, long> things) => things.Values.All(count => count == 0) ? "nothing"
        : string.Join(", ", things.Where(thing => thing.Value != 0).OrderBy(thing => thing.Key).Select(thing => $"{thing.Value:+0;-0} {thing.Key switch
        {
            Coins => "coins",
            Medals => "medals",
            Shells => "shells",
            var item => Tables.GetItemNameFromID(item),
        }}"));
}
