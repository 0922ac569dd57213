using Vantoria.Content.Preview;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

namespace Vantoria.Content.Road;

/// <summary>
/// A simulated player who plays for an hour each evening, sensibly but not perfectly: tries the next stage, cares for the party now and then, and
/// plays other stages after two defeats.
/// </summary>
internal sealed partial class Wayfarer(RoadGame game, Diary diary, int seed)
{
    /// <summary>Number of first battles that a player who only aims roughly must win.</summary>
    const int BattlesOfBeginner = 10;

    /// <summary>Degrees by which a usual player misses.</summary>
    public const float Aim = 8;

    /// <summary>
    /// Hardly aims, keeps the first companions, and cares for them and their things only when the map first leads there and when a defeat tells so.
    /// </summary>
    public bool IsClumsy { get; init; }

    /// <summary>
    /// Throws like this from the first battle on, as one of the skills that "fight all hands20" compares. Without it the player learns on the way.
    /// </summary>
    public Hand? Hand { get; init; }

    /// <summary>Goes on when the last bell has been rung.</summary>
    public bool IsCurious { get; init; }

    /// <summary>Defeats in a row at one stage until the player looks for something else, and how long that takes.</summary>
    const int Patience = 2, Detour = 3;

    /// <summary>Battles from one look at bells, party and things to the next.</summary>
    const int BattlesToVisit = 3;

    /// <summary>Seconds for choosing a stage and a helper, and for looking at the rewards.</summary>
    const int OnTheMap = 35;

    const int SecondsOfEvening = 3600;

    readonly HashSet<(int Stage, int Rank)> won = [];
    readonly Dictionary<int, int> lostInRow = [];

    readonly RandState chance = new(seed);
    int battles, detours;

    /// <summary>The next one on the road.</summary>
    StageDef? aim;
    DateTime evening;

    static int Level => User.GetLevel();

    /// <summary>Plays until the last isle's boss is beaten.</summary>
    /// <param name="most">Number of battles; 0 for no limit.</param>
    public void Travel(int most = 0)
    {
        evening = Clock.Utc;
        foreach (var stage in Stages.All)
        {
            if (stage.Number == 1)
                diary.Begin(Array.Find(Stages.Areas, area => area.Id == stage.Area)!.Name.En, Level);
            while (!won.Contains((stage.Id, 1)))
            {
                if (most > 0 && battles >= most)
                    return;
                Live();
                aim = stage;
                var (next, rank) = Next(stage);
                Fight(next, rank);
            }
        }
        if (IsCurious)
            Explore();
    }

    /// <summary>Wins the ranks of some stages, the easiest first, as they open. Tells for each with which level, and after how many defeats.</summary>
    public void Climb(StageDef[] stages)
    {
        const int most = 120;
        diary.Begin("Higher ranks", Level);
        for (var battle = 0; battle < most && stages.Any(stage => !won.Contains((stage.Id, Stages.TopRankOf(stage)))); battle++)
        {
            Live();
            game.Ask(RoadGame.Server.WorldMap);
            // What is open and won lacks a star: the next rank waits for it.
            var (stage, rank) = stages.SelectMany(Ranks).OrderBy(one => won.Contains((one.Stage.Id, one.Rank)))
                .ThenBy(one => lostInRow.GetValueOrDefault(one.Stage.Id) >= Patience)
                .ThenBy(one => won.Contains((one.Stage.Id, one.Rank)) ? -one.Rank : LevelOf(one)).First();
            Fight(stage, rank);
        }
    }

    /// <summary>Actions between battles.</summary>
    void Live()
    {
        if ((Clock.Utc - evening).TotalSeconds > SecondsOfEvening)
        {
            EndEvening();
            BeginEvening();
        }
        if (IsClumsy ? lostInRow.Count > 0 || battles == BattlesToVisit : battles % BattlesToVisit == 0 || detours == Detour)
            CareForParty();
    }

    (StageDef Stage, int Rank) Next(StageDef wanted)
    {
        if (detours == 0)
            return (wanted, 1);
        detours--;
        // New stages first, the hardest possible one before the others.
        var choices = Visits().Concat(Stages.All.TakeWhile(stage => stage != wanted).SelectMany(Ranks))
            .Where(one => LevelOf(one) <= Level + 1 && lostInRow.GetValueOrDefault(one.Stage.Id) < Patience).ToList();
        var fresh = choices.Where(one => !won.Contains((one.Stage.Id, one.Rank))).ToList();
        return (fresh.Count > 0 ? fresh : choices).OrderByDescending(LevelOf).ThenBy(one => one.Rank).FirstOrDefault((wanted, 1));
    }

    /// <summary>Open ranks of a stage.</summary>
    internal static IEnumerable<(StageDef Stage, int Rank)> Ranks(StageDef stage) =>
        User.GetStageClearData(stage.Id) is { } known
            ? Enumerable.Range(1, Math.Min(known.OpenRank, Stages.TopRankOf(stage))).Select(rank => (stage, rank)) : [];

    static int LevelOf((StageDef Stage, int Rank) one) => one.Stage.Level + 4 * (one.Rank - 1);

    void Fight(StageDef stage, int rank, (int Foe, int Level) prey = default)
    {
        var (part, purse) = (diary.Now, Money());
        var start = Clock.Utc;
        var marksman = new Marksman(Hand?.Spread ?? (IsClumsy ? Sparring.Clumsy : Aim), seed + ++battles)
        {
            IsBeginner = Hand == null && battles <= BattlesOfBeginner,
            IsCareless = Hand?.IsCareless == true,
        };
        // After an earlier defeat there the player continues the battle.
        var (isWon, health, wave, stars, defeats) = RoadBattle.Play(game, stage.Id, rank, marksman, prey,
            pays: stage == aim && lostInRow.ContainsKey(stage.Id));
        RoadGame.Pass(OnTheMap);
        TakeFeats();
        part.Battles++;
        part.Seconds += (Clock.Utc - start).TotalSeconds;
        part.LastLevel = Level;
        Earn(purse);
        int[] worn = [User.GetWeaponItemId(), User.GetAcceItemId(), User.GetPrincessItemId()];
        diary.Told?.Invoke($"{battles,4} {stage.Id,6} rank {rank,2} level {LevelOf((stage, rank)),2} {(isWon ? "won " : "lost")}{(defeats > 0
            ? $" continued {defeats} times,"
            : "")} {marksman.Shots,3} shots, {stars.Count(isDone => isDone)} stars {string.Concat(stars.Select((isDone, i) => isDone ? $"{i + 1}"
                : "-")),3} {health,5:0%} wave {wave} of {stage.Waves.Length} in {(Clock.Utc
                    - start).TotalSeconds,4:0} s  player {Level,2}, {User.GetAtk()} and {User.GetHp()}; "
            + $"with {string.Join(", ",
                worn.Select(thing =>
                    $"{Tables.GetText(Tables.GetIntFromLabel("itemdatas", thing, "text"))} {User.GetItemLevel(thing)}"))}; party {string.Join(' ',
                        User.GetDeckInfo(0).NpcIDs.Select(job =>
                            $"{Units.Of(job).Name.En} {User.GetItemLevel(job)}"))}; coins {User.Gold}, green tickets {User.ContinueTicketNum}");
        if (!isWon)
        {
            Lose(stage, rank);
            return;
        }
        part.Wins++;
        lostInRow.Remove(stage.Id);
        // A hunt is another one each time.
        if (!won.Add((stage.Id, rank)) && prey.Level == 0)
            part.Repeats++;
    }

    void Lose(StageDef stage, int rank)
    {
        var lost = lostInRow[stage.Id] = lostInRow.GetValueOrDefault(stage.Id) + 1;
        if (lost == Patience + 1)
            diary.Now.Troubles.Add(
                $"lost {lost} times running at {stage.Layout} {stage.Name.En}, rank {rank}, with level {Level} against {LevelOf((stage, rank))}");
        if (lost >= Patience && stage == aim)
            detours = Detour;
    }

    /// <summary>The player's currencies, for a later comparison.</summary>
    static (Purse Purse, long Amount)[] Money() =>
        [
            (Purse.Coins, User.Gold), (Purse.White, User.FriendPoint), (Purse.Red, User.ChargedTicketNum), (Purse.Gold, User.GoldTicketNum),
            (Purse.Navigation, User.NavigatingTicketNum), (Purse.Medals, User.CasinoMedal),
        ];

    void Earn((Purse Purse, long Amount)[] before)
    {
        foreach (var (then, now) in before.Zip(Money()))
            diary.Earn(now.Purse, now.Amount - then.Amount);
    }
}
