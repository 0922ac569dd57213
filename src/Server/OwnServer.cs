using System.Net.Sockets;
using System.Security.Cryptography;

namespace Vantoria.Server;

/// <summary>
/// Serves the player's own records. Only one server may write them: while another copy of the game does, this one plays on that server, and
/// takes its place when that copy is closed.
/// </summary>
public sealed class OwnServer(ServerOptions options)
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(5), pause = TimeSpan.FromMilliseconds(100);

    /// <summary>For another copy that has taken the records and is still starting, which takes long on a busy machine.</summary>
    static readonly TimeSpan longestStart = TimeSpan.FromSeconds(60);

    readonly CancellationTokenSource end = new();
    Task work = Task.CompletedTask;
    RunningServer? server;

    /// <summary>Address with a trailing slash; null until the server runs.</summary>
    public string? Address { get; private set; }

    /// <summary>Tells the server that its owner is asking. All copies of the game use that of the first, as each may go on with its server.</summary>
    public string OwnerKey { get; private set; } = RandomNumberGenerator.GetHexString(32, lowercase: true);

    /// <summary>The server runs in this process.</summary>
    public bool IsServing => server != null;

    /// <summary>The disk has lost some of the last changes of earlier games.</summary>
    public bool IsBehind => server is { IsBehind: true };

    /// <summary>Why there is no server; it can be started again then.</summary>
    public Exception? Fault { get; private set; }

    public void Start(bool mendsRecords = false)
    {
        Fault = null;
        // The window's first frames do not wait for it.
        work = Task.Run(async () =>
        {
            try
            {
                if (mendsRecords)
                    Rescue.Replace(options.Database);
                await Serve();
            }
            catch (OperationCanceledException)
            {
                // The game ends.
            }
            catch (Exception fault)
            {
                (Address, Fault) = (null, fault);
            }
        });
    }

    public void Stop()
    {
        end.Cancel();
        if (work.Wait(patience))
            server?.Stop().Wait(patience);
    }

    async Task Serve()
    {
        var port = options.Port;
        var giveUp = DateTime.UtcNow + longestStart;
        while (true)
        {
            // Asked first: the players' file tells only after a second that it is in use.
            if (await Doorplate.Find(options.Database) is { } neighbour)
            {
                if (neighbour.OwnerKey != "")
                    OwnerKey = neighbour.OwnerKey;
                Address = neighbour.Address;
                await neighbour.Gone.WaitAsync(end.Token);
                // The new server takes over the old one's port, so that its clients find it.
                port = new Uri(neighbour.Address).Port;
                giveUp = DateTime.UtcNow + longestStart;
            }
            try
            {
                server = await StartOn(port);
                Address = server.Address;
                return;
            }
            catch (RecordsException fault) when (fault.Fault == RecordsFault.InUse && DateTime.UtcNow < giveUp)
            {
                // The other server is just starting or closing.
            }
            await Task.Delay(pause, end.Token);
        }
    }

    async Task<RunningServer> StartOn(int port)
    {
        var own = options with { Port = port, OwnerKey = OwnerKey };
        try
        {
            return await GameServer.Start(own);
        }
        catch (Exception fault) when (fault is IOException and not RecordsException or SocketException)
        {
            // Another program uses the port.
            return await GameServer.Start(own with { Port = 0 });
        }
    }
}
