using Vantoria.Content.Preview.Trials;

namespace Vantoria.Content.Road;

/// <summary>Simulates the whole game and prints statistics.</summary>
internal static class Journey
{
    /// <param name="args">Number of battles, 0 for all; a seed; the player's skill "clumsy", "careless", "ordinary" or "good"; "told" for a line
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
            using var rich = new RoadGame(outFolder, seed, isRich: true, isHalfWay: isHalfWay);
            rich.BeginRich();
            // An area or a stage in place of the number of battles.
            if (most > 0)
                BoardClimb.RunRanks(rich, Sparring.Chosen($"{most}"), Sparring.NumberOf(args, "rank", 0), seed, screen.WriteLine);
            else
                BoardClimb.Run(rich, seed, screen.WriteLine);
            return 0;
        }
        var diary = new Diary { Told = args.Contains("told") ? screen.WriteLine : null };
        using var game = new RoadGame(outFolder, seed);
        try
        {
            game.Begin("Robin");
            new Wayfarer(game, diary, seed)
            {
                IsClumsy = args.Contains("clumsy"),
                Hand = Hand.In(args),
                IsCurious = args.Contains("beyond"),
            }.Travel(most);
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
}
