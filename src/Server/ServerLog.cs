namespace Vantoria.Server;

/// <summary>What the server has to say of itself. Nothing that a player has sent may stand there.</summary>
public static class ServerLog
{
    /// <summary>The game puts its own log in this place.</summary>
    public static Action<string> Write { get; set; } = Console.Error.WriteLine;

    // No message of the fault: it may quote what the player sent.
    internal static void Report(string where, Exception fault) =>
        Write($"Local server, {where}: {fault.GetType().Name}{Environment.NewLine}{fault.StackTrace}");
}
