using System.Diagnostics;
using Vantoria.Server.Players;

namespace Vantoria.Server.Tests;

/// <summary>A server of its own on a free port, with a players' file that is removed afterwards.</summary>
internal sealed class TestServer : IAsyncDisposable
{
    static readonly long begin = Stopwatch.GetTimestamp();

    readonly List<Client> clients = [];
    readonly string folder;
    RunningServer running = null!;

    /// <summary>Of servers that are given no other time. It runs on, but no hour, day or month ends while the tests run.</summary>
    public static DateTime Now => new DateTime(2026, 7, 1, 12, 1, 0, DateTimeKind.Utc) + Stopwatch.GetElapsedTime(begin);

    public ServerOptions Options { get; private init; } = null!;

    /// <summary>Starts a server, with some tables replaced.</summary>
    public static Task<TestServer> Start(params (string Table, string Csv)[] tables) =>
        Start(options => options with { World = PackedWorld.With(Path.Combine(Path.GetDirectoryName(options.Database)!, "world"), tables) });

    public static Task<TestServer> Start() => Start(options => options);

    public static async Task<TestServer> Start(Func<ServerOptions, ServerOptions> change)
    {
        var folder = Directory.CreateTempSubdirectory("vantoria-server-").FullName;
        var options = new ServerOptions(PackedWorld.Tables, PackedWorld.Patch, Path.Combine(folder, "players.db"), 0, Seed: 7,
            WaveSeconds: 0, HasDemo: true);
        var server = new TestServer(folder) { Options = change(options) };
        await server.StartAgain();
        return server;
    }

    TestServer(string folder) => this.folder = folder;

    public string Address => running.Address;

    public IReadOnlyList<string> ForOthers => running.ForOthers;

    /// <summary>Slot 3 begins with the rich account.</summary>
    public Client Client(string login = "test-1")
    {
        var client = new Client(Address, login, PackedWorld.Protocol);
        clients.Add(client);
        return client;
    }

    public async Task<Client> RichClient()
    {
        var client = Client("test-3");
        await client.Choose();
        return client;
    }

    public async Task Restart(Func<ServerOptions, ServerOptions>? change = null)
    {
        await Stop();
        await StartAgain(change?.Invoke(Options));
    }

    public Task Stop() => running.Stop();

    /// <summary>Restarts the server after <see cref="Stop"/>.</summary>
    public async Task StartAgain(ServerOptions? changed = null)
    {
        var options = changed ?? Options;
        running = await GameServer.Start(options is { Now: null, Clock: null } ? options with { Clock = () => Now } : options);
        foreach (var client in clients)
            client.Address = Address;
    }

    /// <summary>Changes an account behind the server's back, to begin a test in the middle of a game.</summary>
    public async Task Arrange(Client client, Action<Player> change)
    {
        await Arrange(accounts => change(accounts.Find(client.LogInId)!.Player));
        await client.LogIn();
    }

    /// <summary>Changes several players' records; they have to log in again.</summary>
    public async Task Arrange(Action<Accounts> change)
    {
        await Stop();
        using (var store = new Store(Options.Database))
        {
            var accounts = new Accounts(store);
            change(accounts);
            accounts.Keep();
            store.Commit(accounts.Writes);
        }
        await StartAgain();
    }

    public async ValueTask DisposeAsync()
    {
        clients.ForEach(client => client.Dispose());
        await running.Stop();
        Directory.Delete(folder, true);
    }
}
