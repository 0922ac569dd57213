namespace Vantoria.Server;

/// <summary>
/// Answers the client on this machine: game requests, bundles and help pages. The game starts it inside its own
/// process; <c>dotnet run --project src/Server</c> runs it alone.
/// </summary>
public static class GameServer
{
    public static Task<RunningServer> Start(ServerOptions options) => throw new NotImplementedException();
}
