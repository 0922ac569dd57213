namespace Vantoria.Content.Road;

/// <summary>Simulates the whole game and prints statistics.</summary>
internal static class Journey
{
    /// <param name="args">Number of battles, 0 for all; a seed; the player's skill "clumsy", "careless", "ordinary" or "good"; "told" for a line about each
    /// battle; "beyond" for a week on planets and visiting isles afterwards; "hunter" for a player who owns all items and only fights on the hunters'
    /// boards.</param>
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
            using var rich = new RoadGame(outFolder, seed, isRich: true);
            rich.BeginRich();
            BoardClimb.Run(rich, seed, screen.WriteLine);
            return 0;
        }
        var diary = new Diary { Told = args.Contains("told") ? screen.WriteLine : null };
        using var game = new RoadGame(outFolder, seed);
        try
        {
            game.Begin("Robin");
            new Wayfarer(game, diary, seed) { IsClumsy = args.Contains("clumsy"), Hand = Hand.In(args), IsCurious = args.Contains("beyond") }.Travel(most);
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
