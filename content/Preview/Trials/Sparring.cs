using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Plays stages without a window: a battle can be heard before it is seen, and stages can be compared.</summary>
internal static class Sparring
{
    /// <summary>Degrees by which a good and a clumsy hand miss.</summary>
    public const float Good = 2, Clumsy = 20;

    /// <summary>Number of battles in each stage for the table.</summary>
    const int Rounds = 3;

    /// <summary>Higher levels need better equipment: "road hunter" has it.</summary>
    static readonly int[] huntedLevels = [Hunts.FirstLevel, 50, 100];

    /// <param name="which">A stage such as 101, an area such as 1, "events", "hunts", "ships", "planets", or "all".</param>
    /// <param name="more">
    /// The party's level; seconds to film, optionally "upright"; the player's skill "clumsy", "careless", "ordinary" or "good"; "hands20" for a table
    /// of the last three skills, or of those that are named, with that number of battles each; "rank9" for that rank of the stage, also in that
    /// table; "rates7" to compare so many battles with themselves at other frame rates; "extra" for the extra boss; "strong" for the best equipment; "hard" for the strongest enemies on the hunters' boards; "first" for a player's first battle;
    /// "wave3" to begin with the third wave; "round2" to repeat the second round of the table; a companion who fights alone, such as "Copper", or two to
    /// four who go in place of the usual ones, also in that table; "own" for the first one's own weapon; an enemy that replaces all others, such as
    /// "Frost Lamp".
    /// </param>
    public static int Run(string outFolder, string which, string[] more)
    {
        if (!IsStage(which))
        {
            Console.Error.WriteLine($"There is no stage {which}.");
            return 1;
        }
        var spread = more.Contains("clumsy") ? Clumsy : Hand.In(more)?.Spread ?? Good;
        var isCareless = Hand.In(more)?.IsCareless == true;
        var isFirst = more.Contains("first");
        float[] numbers = [.. more.Where(word => char.IsDigit(word[0])).Select(float.Parse)];
        var rank = NumberOf(more, "rank");
        var level = (int)numbers.ElementAtOrDefault(0);
        int[] party = [.. more.Select(word => Array.Find(Units.All, unit => unit.Name.En == word)).OfType<UnitDef>().Select(unit => unit.Job)];
        if (NumberOf(more, "hands") is > 1 and var rounds)
            return CompareHands(outFolder, Chosen(which), Hand.Of(more), rounds, rank, level, more.Contains("extra"), party);
        if (NumberOf(more, "rates", 0) is > 0 and var battles)
            return FrameRates.Compare(outFolder, Chosen(which), level, Hand.In(more) ?? Hand.All[1], battles);
        if (which.Length >= 3 && int.TryParse(which, out var stage))
        {
            var result = new Bout(outFolder, stage, level, spread, NumberOf(more, "round"))
            {
                IsFirst = isFirst, IsCareless = isCareless, IsOnTheRoad = Hand.In(more) != null, Rank = rank, Told = Console.WriteLine,
                Film = numbers.ElementAtOrDefault(1), IsUpright = more.Contains("upright"),
                HasExtra = more.Contains("extra"), IsStrong = more.Contains("strong"), FirstWave = NumberOf(more, "wave"),
                Party = party,
                HasOwnWeapon = party.Length > 0 && more.Contains("own"),
                Foe = Array.Find(Enemies.All, foe => more.Contains(foe.Name.En))?.Id ?? 0,
            }.Play();
            Console.WriteLine(Row(result));
            Console.WriteLine($"heaviest blow {result.Marks.Blow:N0}, longest chain {result.Marks.Chain}, damage {result.Marks.Damage:N0}");
            return 0;
        }

        if (which == "hunts")
            return Compare(Hunted(outFolder, spread, more.Contains("hard")));

        return Compare(
            from one in Chosen(which)
            from round in Enumerable.Range(1, Rounds)
            select (new Bout(outFolder, one.Id, level, spread, round) { IsFirst = isFirst, IsCareless = isCareless, Rank = rank }, one.Name.En));
    }

    internal static bool IsStage(string which) => which is "all" or "ships" or "events" or "hunts" or "planets"
        || int.TryParse(which, out var id) && Stages.Everywhere.Any(one => (which.Length > 1 ? one.Id : one.Area) == id);

    internal static IEnumerable<StageDef> Chosen(string which) => which switch
    {
        "all" => Stages.Everywhere,
        "ships" => Ships.All.Select(ship => ship.Stage),
        "events" => Stages.Events.Select(visitor => visitor.Stage),
        "hunts" => Hunts.All.Select(hunt => hunt.Stage),
        "planets" => Planets.All.SelectMany(planet => planet.Stages.Select(one => one.Stage).Append(planet.Guardian).OfType<StageDef>()),
        { Length: > 1 } => [Stages.Of(int.Parse(which))],
        _ => Stages.All.Where(one => one.Area == int.Parse(which)),
    };

    /// <summary>
    /// How much it matters on each stage how one throws, for a party that has come there by the usual way, or elsewhere and at higher ranks for one
    /// of the stage's level.
    /// </summary>
    /// <param name="given">Level of the party; 0 for that one.</param>
    /// <param name="hasExtra">Only the last wave is played, and the extra boss after it.</param>
    static int CompareHands(string outFolder, IEnumerable<StageDef> stages, Hand[] hands, int rounds, int rank, int given, bool hasExtra, int[] party)
    {
        var screen = Console.Out;
        screen.WriteLine($"stage level | won, kicks, HP left, stars of a {string.Join(", ", hands.Select(hand => hand.Name))} hand");
        foreach (var stage in stages)
        {
            var firstWave = hasExtra ? stage.Waves.Length : 1;
            var level = given > 0 ? given : rank == 1
                && Stages.All.Contains(stage) ? BattleGround.ArrivalAt(stage) : BattleGround.LevelFor(stage.Id, rank);
            // The hunt decides which enemies appear.
            var isHunt = Hunts.All.Any(hunt => hunt.Stage == stage);
            screen.Write($"{stage.Id,5} {level,5}");
            foreach (var hand in hands)
            {
                Console.SetOut(TextWriter.Null);
                var results = Enumerable.Range(1, rounds)
                    .Select(round => new Bout(outFolder, stage.Id, isHunt ? 0 : level, hand.Spread, round)
                    {
                        IsCareless = hand.IsCareless,
                        IsOnTheRoad = true,
                        Rank = rank,
                        HasExtra = hasExtra,
                        FirstWave = firstWave,
                        Party = party,
                    }.Play()).ToArray();
                Console.SetOut(screen);
                var won = results.Where(result => result.IsWon).DefaultIfEmpty(results[0]).ToArray();
                screen.Write($" | {results.Average(result => result.IsWon ? 1
                    : 0),4:0%} {won.Average(result => result.Shots),4:0.0} {won.Average(result => result.Health),4:0%} "
                    + $"{won.Average(result => result.Missions.Count(isDone => isDone)),3:0.0}");
            }
            screen.WriteLine($"  of {stage.Kicks}  {stage.Name.En}");
        }
        return 0;
    }

    /// <summary>All enemies of the board, against a party that matches their level.</summary>
    /// <param name="isHardest">They are as much stronger as the hardest of the three on a board usually is.</param>
    static IEnumerable<(Bout, string)> Hunted(string outFolder, float spread, bool isHardest) =>
        from level in huntedLevels
        from foe in Hunts.Wanted.Index()
        // The enemies are distributed over all hunts.
        let boards = Hunts.All.Where(hunt => hunt.Foes.Contains(foe.Item)).ToArray()
        let hunt = boards[foe.Index % boards.Length]
        let own = isHardest ? level * (100 + 3 * hunt.Rise) / 400 : level
        select (new Bout(outFolder, hunt.Stage.Id, (int)Hunts.PartyFor(level), spread,
            foe.Index + 1) { Prey = (Array.IndexOf(hunt.Foes, foe.Item), own) }, $"{foe.Item.Name.En}, level {own}");

    internal static int NumberOf(string[] more, string what, int otherwise = 1) =>
        Array.Find(more, word => word.StartsWith(what, StringComparison.Ordinal)) is { } word
            && int.TryParse(word[what.Length..], out var number) ? number : otherwise;

    static int Compare(IEnumerable<(Bout Bout, string Name)> bouts)
    {
        var screen = Console.Out;
        var results = new List<BoutResult>();
        screen.WriteLine("stage level  result  shots  HP left  foes'  missions  errors  game s  real s  speed");
        foreach (var (bout, name) in bouts)
        {
            // The log of the battles would interrupt the table.
            Console.SetOut(TextWriter.Null);
            try
            {
                results.Add(bout.Play());
            }
            finally
            {
                Console.SetOut(screen);
            }
            screen.WriteLine($"{Row(results[^1])}  {name}");
        }
        foreach (var fault in results.SelectMany(result => result.Faults).Distinct())
            screen.WriteLine(fault);
        var speed = results.Sum(result => result.Length) / results.Sum(result => result.Took);
        screen.WriteLine($"{results.Count(result => result.IsWon)} of {results.Count} won, {speed:0} times as fast as real time");
        return results.Exists(result => !result.IsOver || result.Faults.Count > 0) ? 1 : 0;
    }

    static string Row(BoutResult result) =>
        $"{result.Stage,5} {result.Level,5}  {result.Word,-6} {result.Shots,6} "
        + $"{result.Health,8:0%} {result.Foes,6:0%} {string.Concat(result.Missions.Select((isDone, i) => isDone ? $"{i + 1}"
            : "-")),9} {result.Faults.Count,7} {result.Length,7:0} {result.Took,7:0.0} {result.Length / result.Took,6:0}";
}
