using System.Diagnostics;
using Vantoria.Content;
using Vantoria.Content.Packing;
using Vantoria.Content.Shipped;
using Vantoria.Content.World;
using Vantoria.Server;
using Vantoria.Server.Players;

namespace Vantoria.Game.Tests.Net;

/// <summary>The game's side of the connection, and a real server of its own when a test starts one.</summary>
sealed class NetRun : IDisposable
{
    /// <summary>No hour ends in a test.</summary>
    static readonly DateTime today = new(2026, 12, 24, 12, 1, 0, DateTimeKind.Utc);

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vantoria-net-");
    readonly RulesRun rules = new();
    readonly HttpClient wire = new();
    readonly long begin = Stopwatch.GetTimestamp();
    RunningServer? server;

    public NetRun()
    {
        // Created as in the game's main scene.
        Security = Objects.Instantiate(ProtocolManagers.Make(ContentBuild.FindFolder()).GetBelow<QorSecurityManager>(inactive: true)!);
        Network = rules.Run.Make<ToldNetwork>();
        User.setLoginID("test-1", 0);
    }

    string Players => Path.Combine(folder.FullName, "players.db");

    public HeadlessRun Run => rules.Run;

    public QorDataTableManager Tables => rules.Tables;

    /// <summary>Folder of the server's tables, when they are not those of the sample world.</summary>
    public string? World { get; init; }

    public QorSecurityManager Security { get; }

    public ToldNetwork Network { get; }

    public QorUserStatusManager User => rules.User;

    public QorGenericFunction Rules => rules.Rules;

    public QorDynamicStatusManager State => rules.State;

    /// <summary>Ends of the actions asked for with <see cref="Heard"/>, in the order in which they were heard.</summary>
    public List<ErrorCode> Ends { get; } = [];

    public void Heard(ErrorCode end) => Ends.Add(end);

    /// <param name="failOnce">"action=code" for the first request of that action.</param>
    /// <param name="late">"action=500": requests of that action are read so many milliseconds later.</param>
    public void StartServer(string? failOnce = null, string? late = null)
    {
        server?.Stop().Wait();
        server = GameServer.Start(new(World ?? PackedWorld.Tables, "", Players, Port: 0, Seed: 1, WaveSeconds: 0, FailOnce: failOnce, Late: late,
            HasDemo: true, Clock: () => today + Stopwatch.GetElapsedTime(begin))).GetAwaiter().GetResult();
        Network.ServerURL = server.Address + "api/";
    }

    /// <summary>Makes an account and logs in.</summary>
    public void Enter() => Enter(() => Network.Regist(Heard, 0, "Lumi"));

    /// <summary>Logs in to the account that owns everything: that of the third slot.</summary>
    public void EnterRich()
    {
        User.SelectSlot = 2;
        User.setLoginID("test-3", 2);
        Enter(() => Network.Login(Heard, 2));
    }

    /// <summary>The server's record of an account, with an optional change, which is saved. Its sessions end.</summary>
    public Player Stored(string login, Action<Player>? change = null)
    {
        server!.Stop().Wait();
        server = null;
        Player player;
        using (var store = new Store(Players))
        {
            var accounts = new Accounts(store);
            player = accounts.Find(login)!.Player;
            change?.Invoke(player);
            accounts.Keep();
            store.Commit(accounts.Writes);
        }
        StartServer();
        return player;
    }

    public void Table(string name, string columns, params string[] rows) => rules.Table(name, columns, rows);

    public void WaitForEnds(int count = 1) => Run.Until(() => Ends.Count >= count);

    /// <summary>Sends a request of the game, again if it gets lost, and tells how it ended.</summary>
    public ErrorCode Ask(Action<NetWorkCallBack> send)
    {
        ErrorCode? end = null;
        send(code => end = code);
        Run.Until(() => end != null || Network.Dialog != "", seconds: 5000);
        if (Network.Dialog.StartsWith("YES_NO"))
        {
            Network.Press(CallBackType.YES);
            Run.Until(() => end != null || Network.Dialog != "", seconds: 5000);
        }
        if (end == null)
        {
            end = Network.ErrorCode;
            Network.Press(CallBackType.OK);
            Network.StartAnew();
        }
        return end.Value;
    }

    /// <summary>The next request gets lost, or only its answer.</summary>
    public void Cut(bool arrives)
    {
        var isCut = false;
        WebRequest.Answer = call =>
        {
            if (isCut)
                return null;
            isCut = true;
            if (arrives)
                wire.PostAsync(call.Address, new FormUrlEncodedContent(call.Form)).Result.Dispose();
            return new() { Error = "cut" };
        };
    }

    /// <summary>Replaces the server by these answers, and returns the requests.</summary>
    public List<WebCall> Answer(params WebReply[] replies)
    {
        var calls = new List<WebCall>();
        WebRequest.Answer = call =>
        {
            calls.Add(call);
            return replies[Math.Min(calls.Count, replies.Length) - 1];
        };
        return calls;
    }

    /// <summary>A reply as the server signs it.</summary>
    public WebReply Signed(string members = "") =>
        Reply($"{{\"stat\":1,\"csum\":\"{Security.combineQZkane($"{{\"stat\":1{members}}}")}\"{members}}}");

    public static WebReply Reply(string text) => new() { Body = Encoding.UTF8.GetBytes(text) };

    public void Dispose()
    {
        rules.Dispose();
        wire.Dispose();
        server?.Stop().Wait();
        folder.Delete(true);
    }

    void Enter(Action makeAccount)
    {
        makeAccount();
        Network.ReLogin(Heard);
        WaitForEnds(2);
        Assert.Equal([ErrorCode.s_OK, ErrorCode.s_OK], Ends);
        Ends.Clear();
    }
}
