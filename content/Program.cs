using Vantoria.Content;

try
{
    // With "title" a player waits for the first screen.
    return args is [] or ["title"] ? ContentBuild.Pack(isBehindGame: args.Length > 0) : Command.Run(args);
}
catch (Exception e) when (e is InvalidDataException or KeyNotFoundException or FormatException)
{
    // A definition or the schema is wrong, and says where.
    Console.Error.WriteLine(e.Message);
    // A dictionary doesn't say who asked it.
    if (e is KeyNotFoundException && e.StackTrace?.Split('\n') is [var thrower, .. var callers] && !IsOurs(thrower))
        Console.Error.WriteLine(Array.Find(callers, IsOurs));
    return 1;

    static bool IsOurs(string step) => step.Contains(nameof(Vantoria), StringComparison.Ordinal);
}
catch (UnauthorizedAccessException e)
{
    // Elsewhere a file can be replaced while it is open.
    Console.Error.WriteLine($"{e.Message} On Windows a game that is still open holds the files that have changed: close it and start again.");
    return 1;
}
