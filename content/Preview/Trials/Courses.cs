using System.Runtime.InteropServices;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Keeps the course of battles in a file and compares later ones with it: whoever rebuilds the battle without changing it sees at once whether that
/// is so.
/// </summary>
internal static class Courses
{
    /// <summary>Without a choice: so many, taken evenly from each kind.</summary>
    const int EachKind = 9;

    static readonly string[] kinds = ["isles", "events", "hunts", "ships", "planets"];

    /// <param name="file">Written if it isn't there, otherwise compared with what is played now.</param>
    /// <param name="more">Stages, chosen as for "fight", and "seed3" for another course of chance.</param>
    public static int Run(string outFolder, string file, string[] more)
    {
        var seed = Sparring.NumberOf(more, "seed");
        string[] wanted = [.. more.Where(word => !word.StartsWith("seed", StringComparison.Ordinal))];
        if (Array.Find(wanted, word => !Sparring.IsStage(word)) is { } unknown)
        {
            Console.Error.WriteLine($"There is no stage {unknown}.");
            return 1;
        }
        StageDef[] stages = [.. wanted.Length > 0 ? wanted.SelectMany(Sparring.Chosen) : kinds.SelectMany(Some)];
        var former = File.Exists(file) ? File.ReadAllText(file).Split("\n\n") : null;
        var (courses, others) = (new List<string>(), 0);
        var screen = Console.Out;
        foreach (var (i, stage) in stages.Index())
        {
            Console.SetOut(TextWriter.Null);
            string course;
            try
            {
                course = Play(outFolder, stage, i, seed);
            }
            finally
            {
                Console.SetOut(screen);
            }
            courses.Add(course);
            if (former == null)
                Console.WriteLine(course[(course.LastIndexOf('\n') + 1)..]);
            else if (Difference(former.ElementAtOrDefault(i) ?? "", course) is { } difference)
            {
                Console.WriteLine($"{stage.Id} goes otherwise:\n{difference}");
                others++;
            }
        }
        if (former == null)
            File.WriteAllText(file, string.Join("\n\n", courses));
        Console.WriteLine(former == null ? $"{courses.Count} battles are kept in {file}."
            : $"{courses.Count - others} of {courses.Count} battles go as before.");
        return others > 0 ? 1 : 0;
    }

    static IEnumerable<StageDef> Some(string kind)
    {
        StageDef[] all = [.. kind == "isles" ? Stages.All : Sparring.Chosen(kind)];
        var count = Math.Min(EachKind, all.Length);
        return Enumerable.Range(0, count).Select(i => all[i * all.Length / count]);
    }

    /// <summary>Hands, helpers and ranks take turns, so that some are lost and continued and some have an extra wave.</summary>
    static string Play(string outFolder, StageDef stage, int place, int seed)
    {
        var hand = Hand.All[place % Hand.All.Length];
        var lines = new List<string> { $"{stage.Id} {stage.Name.En}, {hand.Name} hand" };
        var sum = 0u;
        var rank = Stages.All.Contains(stage) && place % 3 == 2 ? 6 : 1;
        // A third of the level is too little for a stage: that party falls, and goes on for a ticket.
        var level = place % 5 == 3 ? Math.Max(BattleGround.LevelFor(stage.Id, rank) / 3, 1) : 0;
        var result = new Bout(outFolder, stage.Id, level, hand.Spread, seed)
        {
            IsCareless = hand.IsCareless,
            GoesOn = true,
            HasExtra = place % 4 == 1,
            Rank = rank,
            // All that has happened up to now is in the number: a battle that parts unseen is found at its next line.
            Told = line => lines.Add($"{line} #{sum:x8}"),
            Seen = battle => Add(battle, ref sum),
        }.Play();
        lines.AddRange(result.Faults);
        lines.Add($"{stage.Id}: {result.Word} after {result.Shots} kicks and {result.Length:0.00} s, {result.Marks.Damage} damage, "
            + $"missions {string.Concat(result.Missions.Select(isDone => isDone ? 1 : 0))} #{sum:x8}");
        return string.Join('\n', lines);
    }

    /// <summary>Where everybody is and how he fares, what is seen, and all chance, also that of effects: to the last bit.</summary>
    static void Add(QorBattleManager battle, ref uint sum)
    {
        Span<RandState> chance = [Rand.State, Rand.Aside];
        Mix(MemoryMarshal.AsBytes(chance), ref sum);
        foreach (var unit in battle.playerUnits.Concat(battle.enemyUnits).Concat(battle.supporterUnits).Concat(battle.gimmickUnits))
        {
            if (unit.Alive() != null)
                MixNumbers([unit.Transform.Position.Y, unit.Transform.Position.Z, unit.hpPower, (int)unit.nowMode], ref sum);
        }
        if (battle.mainBattleCamera.Alive() is { } camera)
            MixNumbers([camera.Transform.Position.Y, camera.Transform.Position.Z, camera.Size], ref sum);

        static void MixNumbers(ReadOnlySpan<float> numbers, ref uint sum) => Mix(MemoryMarshal.AsBytes(numbers), ref sum);

        // Unlike HashCode it gives the same in another run of the program.
        static void Mix(ReadOnlySpan<byte> bytes, ref uint sum)
        {
            foreach (var one in bytes)
                sum = unchecked((sum ^ one) * 16777619);
        }
    }

    static string? Difference(string former, string course)
    {
        var (before, now) = (former.Split('\n'), course.Split('\n'));
        var alike = before.Zip(now).TakeWhile(pair => pair.First == pair.Second).Count();
        return alike == before.Length && alike == now.Length ? null
            : $"  was {before.ElementAtOrDefault(alike) ?? "over"}\n  is  {now.ElementAtOrDefault(alike) ?? "over"}";
    }
}
