namespace Vantoria.Server.Tests;

/// <summary>A server of its own on a free port, with a players' file that is removed afterwards.</summary>
internal sealed class TestServer : IAsyncDisposable
{
    readonly List<Client> clients = [];
    readonly string folder;
    RunningServer running = null!;

    public ServerOptions Options { get; private init; } = null!;

    public static async Task<TestServer> Start(Func<ServerOptions, ServerOptions>? change = null)
    {
        var folder = Directory.CreateTempSubdirectory("vantoria-server-").FullName;
        var options = new ServerOptions(PackedWorld.Tables, PackedWorld.Patch, Path.Combine(folder, "players.db"), 0, Seed: 7, WaveSeconds: 0);
        var server = new TestServer(folder) { Options = change?.Invoke(options) ?? options };
        server.running = await GameServer.Start(server.Options);
        return server;
    }

    TestServer(string folder) => this.folder = folder;

    public string Address => running.Address;

    /// <summary>Slot 3 begins with the rich account.</summary>
    public Client Client(string login = "test-1")
    {
        var client = new Client(Address, login);
        clients.Add(client);
        return client;
    }

    public async Task<Client> RichClient()
    {
        var client = Client("test-3");
        await client.Ask("slotchk", new() { ["loginid1"] = "", ["loginid2"] = "", ["loginid3"] = client.LogInId });
        await client.LogIn();
        return client;
    }

    public async Task Restart(Func<ServerOptions, ServerOptions>? change = null)
    {
        await running.Stop();
        running = await GameServer.Start(change?.Invoke(Options) ?? Options);
        foreach (var client in clients)
            client.Address = Address;
    }

    public async ValueTask DisposeAsync()
    {
        clients.ForEach(client => client.Dispose());
        await running.Stop();
        Directory.Delete(folder, true);
    }
}
