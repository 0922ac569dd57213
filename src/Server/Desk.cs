using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Threading.Channels;
using Vantoria.Server.Actions;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server;

/// <summary>
/// Answers the requests one after the other. Requests that arrive while the disk is busy are written together, and no
/// reply leaves before its changes are on the disk.
/// </summary>
internal sealed class Desk : IAsyncDisposable
{
    /// <summary>Its last letter is a digit that the client repeats; a new one makes it log in again.</summary>
    const string Version = "1.0.0.1";

    const int MostWrittenTogether = 64;

    static readonly TimeSpan pauseOfRounds = TimeSpan.FromSeconds(2);

    static readonly JsonSerializerOptions form = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly Store store;
    readonly Copies copies;
    readonly Realm realm;
    Protocol protocol;
    ActionList actions;
    Days days;
    readonly Dictionary<string, Session> sessions = [];

    /// <summary>Null asks to look after the store, which only the worker may use.</summary>
    readonly Channel<Job?> jobs = Channel.CreateUnbounded<Job?>(new UnboundedChannelOptions { SingleReader = true });
    readonly Timer rounds;
    readonly Task worker;
    (string Action, int Code)? failOnce;

    /// <param name="Token">Changes with each reply; a request that names another one is old.</param>
    sealed class Session(int account, string key)
    {
        public int Account { get; } = account;
        public string Key { get; } = key;
        public int Token { get; set; }

        /// <summary>Client key and action of the last request. Its reply may have got lost, so it may come again with its old token.</summary>
        public (string ClientKey, string Action) Last { get; set; }
    }

    sealed record Job(Request Request, TaskCompletionSource<Reply> Done);

    /// <param name="Envelope">Members before the action's own, with a comma before each.</param>
    sealed record Reply(int Error, string Envelope = "", string Members = "{}");

    public Desk(ServerOptions options, World world, Store store)
    {
        this.store = store;
        copies = new Copies(store);
        protocol = world.Protocol;
        realm = new Realm(options, world, ReadAccounts(world));
        actions = new ActionList(realm);
        days = new Days(realm);
        if (options.FailOnce?.Split('=') is [var action, var code])
            failOnce = (action, int.Parse(code, CultureInfo.InvariantCulture));
        worker = Task.Run(Work);
        rounds = new Timer(_ => jobs.Writer.TryWrite(null), null, pauseOfRounds, pauseOfRounds);
    }

    /// <summary>Changes that were written before the last end are missing.</summary>
    public bool IsBehind => store.IsBehind || realm.Accounts.IsBehind;

    /// <summary>The text of the reply, ready to be sent.</summary>
    public async Task<string> Answer(string action, string clientKey, string checksum, string json)
    {
        if (clientKey.Length is 0 or > 32 || !protocol.Fits(json, checksum))
            return Refusal((int)Code.Checksum);
        if (!actions.Knows(action))
            return Refusal((int)Code.NoSuchAction);

        Request request;
        try
        {
            request = new Request(protocol, action, clientKey, json);
        }
        catch (JsonException)
        {
            return Refusal((int)Code.Checksum);
        }

        var job = new Job(request, new(TaskCreationOptions.RunContinuationsAsynchronously));
        if (!jobs.Writer.TryWrite(job))
            return Refusal((int)Code.Busy);
        var reply = await job.Done.Task;
        return reply.Error != 0 ? Refusal(reply.Error) : Signed(reply);
    }

    public async ValueTask DisposeAsync()
    {
        await rounds.DisposeAsync();
        jobs.Writer.TryComplete();
        await worker;
        await copies.DisposeAsync();
        store.Dispose();
    }

    static string Refusal(int code) => $$"""{"stat":0,"errcode":{{code}}}""";

    // The checksum stands second: the client takes out the first "csum" that it finds, and a player may be called so.
    string Signed(Reply reply)
    {
        const string start = """{"stat":1""";
        var rest = reply.Envelope + (reply.Members == "{}" ? "}" : "," + reply.Members[1..]);
        return $"{start},\"csum\":\"{protocol.Sign(start + rest)}\"{rest}";
    }

    async Task Work()
    {
        var notSaved = new Reply((int)Code.NotSaved);
        var batch = new List<(Job Job, Reply Reply)>();
        var (isSound, isRound, isCopying) = (true, false, false);
        while (await jobs.Reader.WaitToReadAsync())
        {
            // After a failed write the memory is ahead of the disk: reload from the disk.
            isSound = isSound || Try("reading", Reload);
            while (batch.Count < MostWrittenTogether && jobs.Reader.TryRead(out var job))
                if (job == null)
                    isRound = true;
                else
                    batch.Add((job, isSound ? Handle(job.Request) : notSaved));
            isSound = isSound && Try("writing", realm.Accounts.Write);
            foreach (var (job, reply) in batch)
                job.Done.SetResult(isSound || reply.Error != 0 ? reply : notSaved);
            if (isRound)
            {
                LookAfterStore();
                isSound = isSound && Try("taking the new world", TakeNewWorld);
            }
            isRound = false;
            // The backup goes on while the queue is empty, and by one piece after each batch when it isn't. A game that only stands open begins none:
            // the copies of earlier days would go.
            if (batch.Count > 0 || isCopying)
                while ((isCopying = copies.Continue()) && !jobs.Reader.TryPeek(out _) && !jobs.Reader.Completion.IsCompleted) ;
            batch.Clear();
        }
        // Before the last copy, which lies beside the file.
        LookAfterStore();
    }

    void LookAfterStore() => Try("looking after the players' file", () => store.LookAfter(DateTime.UtcNow));

    /// <summary>All of them before the first request: a player is met by others before he logs in himself.</summary>
    Accounts ReadAccounts(World world)
    {
        var accounts = new Accounts(store);
        foreach (var code in accounts.Players.Where(player => !world.Levels.Has(player.Level)).Select(player => player.Code).ToList())
            Experience.KeepWithin(world, accounts.Find(code)!.Player);
        accounts.Keep();
        return accounts;
    }

    /// <summary>Games notice by themselves that the world was packed anew, and begin again with its prices.</summary>
    void TakeNewWorld()
    {
        if (realm.World.Next() is not { } world)
            return;
        realm.Take(world);
        (protocol, actions, days) = (world.Protocol, new ActionList(realm), new Days(realm));
        Reload();
    }

    void Reload()
    {
        realm.Accounts = ReadAccounts(realm.World);
        sessions.Clear();
    }

    static bool Try(string what, Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception fault)
        {
            ServerLog.Report(what, fault);
            return false;
        }
    }

    Reply Handle(Request request)
    {
        try
        {
            if (failOnce is { } failure && failure.Action == request.Action)
            {
                failOnce = null;
                return new Reply(failure.Code);
            }
            return request.Action == "login" ? LogIn(request)
                : actions.WithoutSession(request.Action) is { } open ? Open(request, open)
                : InSession(request);
        }
        catch (Refused refused)
        {
            realm.Accounts.Undo();
            return new Reply((int)refused.Code);
        }
        catch (OverflowException)
        {
            // No honest request makes a sum overflow.
            realm.Accounts.Undo();
            return new Reply((int)Code.Items);
        }
        catch (Exception fault)
        {
            ServerLog.Report(request.Action, fault);
            realm.Accounts.Undo();
            return new Reply((int)Code.Busy);
        }
    }

    Reply LogIn(Request request)
    {
        // A code that makes the client log in again would do so for ever here.
        if ((realm.Accounts.Find(request.Text("loginid")) ?? actions.Entrance.Begin(request)) is not { } account)
            throw new Refused(Code.Unknown);
        if (request.Has("slot") && realm.IsFromOwner(request))
            OwnRecords.Note(realm.Accounts, account.Player, request.Int("slot"));
        days.Begin(account.Player, request.Has("time_zone") ? request.Int("time_zone") : null);
        realm.Accounts.Keep();

        sessions.Remove(account.SessionKey);
        var session = new Session(account.Player.Code, Protocol.NewKey() + Protocol.NewKey() + Protocol.NewKey());
        sessions[account.SessionKey = session.Key] = session;
        return new Reply(0, Envelope(request.ServerKey, session), account.Player.MustReset ? $$"""{"errcode":{{(int)Code.MustReset}}}""" : "{}");
    }

    // These requests need neither key nor token, so they may run beside those of a session.
    Reply Open(Request request, OpenHandler handler)
    {
        var members = handler(request);
        realm.Accounts.Keep();
        return new Reply(0, Envelope(request.ServerKey, null), members.ToJsonString(form));
    }

    Reply InSession(Request request)
    {
        if (!sessions.TryGetValue(request.TextOr("skey", ""), out var session) || realm.Accounts.Find(session.Account) is not { } account)
            throw new Refused(Code.Session);

        // Before the token is compared: a repeated request names an old one, or a new one after a silent login.
        if (realm.Accounts.ReplyTo(account, request.ClientKey, request.Action) is { } stored)
            return new Reply(0, Envelope(stored.ServerKey, session), stored.Members);

        var isBeside = request.Action == "ticker";
        var key = (request.ClientKey, request.Action);
        if (!isBeside && session.Last != key && request.TextOr("ott", "") != session.Token.ToString(CultureInfo.InvariantCulture))
            throw new Refused(Code.Token);

        days.Begin(account.Player);
        realm.Reader = account.Player;
        var members = actions.InSession(request.Action)(request, account.Player).ToJsonString(form);
        if (isBeside)
        {
            realm.Accounts.Keep();
            return new Reply(0, "", members);
        }
        realm.Accounts.Keep(account, new StoredReply(request.ClientKey, request.Action, request.ServerKey, members));
        session.Last = key;
        return new Reply(0, Envelope(request.ServerKey, session), members);
    }

    string Envelope(string serverKey, Session? session)
    {
        var envelope = $",\"ver\":\"{Version}\",\"ckey\":\"{serverKey}\"";
        if (session == null)
            return envelope;
        session.Token = Random.Shared.Next(1, int.MaxValue);
        return $"{envelope},\"skey\":\"{session.Key}\",\"ott\":{session.Token}";
    }
}
