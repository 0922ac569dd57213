using Vantoria.Content.Preview.Promises;
using Vantoria.Content.Preview.Trials;

namespace Vantoria.Content.Road;

/// <summary>Simulates the whole game and prints statistics.</summary>
internal static class Journey
{
    /// <summary>Enough for the story, and for a week beyond it: a record that is played on must not come from the future.</summary>
    const int DaysOfStory = 3, DaysBeyond = 8;

    /// <param name="args">"climb" and stages, whose ranks are won one after the other behind the last isle; otherwise number of battles, 0 for all; a seed; the player's skill "clumsy", "careless", "ordinary" or "good"; "told" for a line
    /// about each battle; "beyond" for a week on planets and visiting isles afterwards; "hunter" for a player who owns all items and only fights on
    /// the hunters' boards, or at the higher ranks of the stage or area that the first number names, optionally at "rank9" only; with "halfway" these
    /// items can still be
    /// upgraded.</param>
    public static int Run(string outFolder, string[] args)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        var screen = Console.Out;
        // The game's log would interrupt the output.
        Console.SetOut(TextWriter.Null);
        var numbers = args.Where(word => char.IsDigit(word[0])).Select(int.Parse).ToArray();
        var (most, seed) = (numbers.ElementAtOrDefault(0), numbers.ElementAtOrDefault(1));
        if (args.Contains("hunter"))
        {
            var isHalfWay = args.Contains("halfway");
            using var rich = new RoadGame(outFolder, seed, isRich: true, day: StageDesk.NewYear, isHalfWay: isHalfWay);
            rich.BeginRich();
            // An area or a stage in place of the number of battles.
            if (most > 0)
            {
                using var desk = new StageDesk(outFolder);
                BoardClimb.RunRanks(rich, desk, Sparring.Chosen($"{most}"), Sparring.NumberOf(args, "rank", 0), seed, screen.WriteLine);
            }
            else
            {
                BoardClimb.Run(rich, seed, screen.WriteLine);
            }
            return 0;
        }
        var diary = new Diary { Told = args.Contains("told") ? screen.WriteLine : null };
        var keep = ProfileFolder(args);
        if (Directory.Exists(keep))
        {
            screen.WriteLine($"There is something in {keep} already.");
            return 1;
        }
        var isCurious = args.Contains("beyond");
        StageDef[] climbed = args.Contains("climb") ? [.. numbers.Select(World.Stages.Of)] : [];
        using var game = new RoadGame(outFolder, seed, keep: keep,
            day: keep != null ? Clock.Utc.AddDays(-DaysOfStory - (isCurious ? DaysBeyond : 0)) : null);
        try
        {
            game.Begin("Robin");
            var wayfarer = new Wayfarer(game, diary, seed)
            {
                IsClumsy = args.Contains("clumsy"),
                Hand = Hand.In(args),
                IsCurious = isCurious,
            };
            wayfarer.Travel(climbed.Length > 0 ? 0 : most);
            if (climbed.Length > 0)
                wayfarer.Climb(climbed);
            return 0;
        }
        finally
        {
            diary.Write(screen);
            foreach (var fault in game.Errors.Distinct())
                screen.WriteLine(fault);
            Console.SetOut(screen);
        }
    }

    /// <summary>Where the game looks for its records when it is started with the profile that follows this word.</summary>
    static string? ProfileFolder(string[] args) =>
        Array.IndexOf(args, "profile") is >= 0 and var at && at + 1 < args.Length ? $"{App.DataFolder}-{args[at + 1]}" : null;
}
