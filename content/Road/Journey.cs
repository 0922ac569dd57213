namespace Vantoria.Content.Road;

/// <summary>Plays the whole game and tells what it took.</summary>
internal static class Journey
{
    /// <param name="args">How many battles, 0 for all; a seed; "clumsy", "careless", "ordinary" or "good" for the player's skill; "told" for a line about each; "beyond" for a week on planets and visiting isles after it; "hunter" for a player who owns everything, on the hunters' boards only.</param>
    public static int Run(string outFolder, string[] args)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        var screen = Console.Out;
        // What the game logs would tear the diary apart.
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
