namespace Vantoria.Server;

/// <summary>The server's log. It must never contain data that a player has sent.</summary>
public static class ServerLog
{
    /// <summary>The game puts its own log in this place.</summary>
    public static Action<string> Write { get; set; } = Console.Error.WriteLine;

    // Without the exception's message, which may quote the player's data.
    internal static void Report(string where, Exception fault) =>
        Write($"Local server, {where}: {fault.GetType().Name}{Environment.NewLine}{fault.StackTrace}");
}
