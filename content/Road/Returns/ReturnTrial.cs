namespace Vantoria.Content.Road.Returns;

/// <summary>Disturbs a player in each room, and compares what he finds there afterwards with what the server has and with what he would have found.</summary>
internal static class ReturnTrial
{
    /// <param name="words">Names of deeds and of disturbances; without any all of them.</param>
    public static int Run(string outFolder, string[] words)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        var screen = Console.Out;
        // The game's log would interrupt the output.
        Console.SetOut(TextWriter.Null);
        var deeds = Chosen(Evening.Deeds, deed => deed.Name, words);
        var disturbances = Chosen(Disturbance.All, disturbance => disturbance.Name, words);
        using var evening = new Evening(outFolder);
        var faults = 0;
        foreach (var deed in deeds)
        try
        {
            foreach (var (disturbance, remarks) in Compare(evening, deed, disturbances))
            {
                screen.WriteLine($"{deed.Name}, {disturbance.Name}: {(remarks.Length == 0 ? "as it should be" : $"{remarks.Length} differences")}");
                foreach (var remark in remarks)
                    screen.WriteLine($"    {remark}");
                faults += remarks.Length;
            }
        }
        catch (Exception fault)
        {
            screen.WriteLine($"{deed.Name}: {fault}");
        }
        Console.SetOut(screen);
        return faults == 0 ? 0 : 1;
    }

    public static IEnumerable<(Disturbance, string[] Remarks)> Compare(Evening evening, Deed deed, IEnumerable<Disturbance> disturbances)
    {
        var usual = new Dictionary<Disturbance, Sight>();
        foreach (var disturbance in disturbances.Where(disturbance => !disturbance.Spares(deed)))
        {
            if (!usual.ContainsKey(disturbance.Calm))
                usual[disturbance.Calm] = evening.Play(deed, disturbance.Calm);
            yield return (disturbance, Play(disturbance));
        }

        string[] Play(Disturbance disturbance)
        {
            try
            {
                var seen = evening.Play(deed, disturbance, usual[disturbance.Calm]);
                // A card too many may be one that the other player is shown later.
                if (seen.HasMoreWindows(usual[disturbance.Calm]))
                    usual[disturbance.Calm] = evening.Play(deed, disturbance.Calm, comesOften: true);
                return [.. seen.Compare(usual[disturbance.Calm])];
            }
            catch (Exception fault)
            {
                return [$"the player can't go on: {fault}"];
            }
        }
    }

    static T[] Chosen<T>(T[] all, Func<T, string> nameOf, string[] words) =>
        Array.FindAll(all, one => words.Contains(nameOf(one))) is { Length: > 0 } named ? named : all;
}
