using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using Vantoria.Game.Data.SharedRules;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Players;

/// <summary>
/// All accounts of the players' file. A request changes them in memory; then <see cref="Keep"/> turns its changes into
/// writes, or <see cref="Undo"/> takes them back.
/// </summary>
internal sealed class Accounts
{
    /// <summary>Players tell each other their codes, which have nine digits.</summary>
    internal const int FirstCode = 300000001, LastCode = 999999999;

    const int KeptReplies = 20;

    static readonly JsonSerializerOptions form = new()
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
        RespectNullableAnnotations = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    readonly Store store;
    readonly Dictionary<string, Account> byLogin = [];
    readonly Dictionary<int, Account> byCode = [];
    readonly HashSet<Account> touched = [];

    /// <summary>Codes of accounts that were told another login id, by that. Some have arrived or were deleted since.</summary>
    readonly Dictionary<string, int> moving = [];
    int nextCode;
    int undoTo;

    /// <summary>A damaged account goes on as a copy knows it.</summary>
    public bool IsBehind { get; private set; }

    /// <summary>Writes of the requests since the last commit.</summary>
    public List<Action<Store>> Writes { get; } = [];

    public Accounts(Store store)
    {
        this.store = store;
        nextCode = Math.Max(FirstCode, store.HighestCode() + 1);
        foreach (var (code, stored, document) in store.Accounts())
        {
            if (Read(code, document) is not { } player)
            {
                Replace(code);
                continue;
            }
            var login = Known(stored);
            if (login != stored)
                Writes.Add(store => store.Write(code, login, document));
            byCode[code] = byLogin[login] = new Account(login, player) { Kept = (login, document) };
            // Earlier versions forgot the codes of deleted players, which old friends still store.
            nextCode = Math.Max(nextCode, player.Friends.Keys.LastOrDefault(friend => IsCode(friend)) + 1);
        }
        foreach (var player in Players.Where(player => player.NextLogin != ""))
            moving[player.NextLogin] = player.Code;
        undoTo = Writes.Count;
    }

    /// <summary>All players, for reading only.</summary>
    public IEnumerable<Player> Players => byCode.Values.Select(account => account.Player);

    /// <inheritdoc cref="Players"/>
    public Player? Look(int code) => byCode.GetValueOrDefault(code)?.Player;

    public Account? Find(string login) => Touch(byLogin.GetValueOrDefault(HashOf(login)) ?? Arrived(HashOf(login)));

    /// <summary>Also gives another player's account: changes of a request there are saved or undone together with all others.</summary>
    public Account? Find(int code) => Touch(byCode.GetValueOrDefault(code));

    public Account Add(string login, Player player)
    {
        (player.Code, player.Slot) = (nextCode++, 0);
        var account = new Account(HashOf(login), player);
        byCode[player.Code] = byLogin[account.Login] = account;
        return Touch(account)!;
    }

    public void Remove(Account account)
    {
        byLogin.Remove(account.Login);
        byCode.Remove(account.Player.Code);
        account.IsRemoved = true;
    }

    /// <summary>Begins an account anew under its login id and code. The old document is kept aside for a day.</summary>
    public void Replace(Account account, Player player)
    {
        var code = player.Code = account.Player.Code;
        player.Slot = account.Player.Slot;
        account.Player = player;
        Writes.Add(store => store.KeepErased(code));
    }

    /// <summary>The stored reply to a request that comes again; null for a new one.</summary>
    public StoredReply? ReplyTo(Account account, string clientKey, string action)
    {
        if (account.Answered == null)
        {
            account.Answered = new (string, string)[KeptReplies];
            foreach (var reply in store.Answered(account.Player.Code))
            {
                account.Answered[reply.Number % KeptReplies] = (reply.ClientKey, reply.Action);
                account.NextReply = Math.Max(account.NextReply, reply.Number + 1);
            }
        }
        var place = Array.IndexOf(account.Answered, (clientKey, action));
        if (place < 0)
            return null;
        // The request may stand right before this one, among those that are written together.
        Write();
        return store.Reply(account.Player.Code, place);
    }

    /// <exception cref="Refused">A player would have a negative count.</exception>
    public void Keep(Account? asked = null, StoredReply? reply = null)
    {
        if (touched.Select(account => account.Player.Debt).FirstOrDefault(debt => debt != null) is { } fault)
            throw new Refused(fault);
        foreach (var account in touched)
        {
            var code = account.Player.Code;
            if (account.IsRemoved)
            {
                Writes.Add(store => store.KeepErased(code));
                Writes.Add(store => store.Remove(code));
                continue;
            }
            var kept = (account.Login, Document: SealedText.Seal(JsonSerializer.Serialize(account.Player, form)));
            if (kept != account.Kept)
                Writes.Add(store => store.Write(code, kept.Login, kept.Document));
            account.Kept = kept;
        }
        touched.Clear();

        // A request that has changed nothing is answered anew when it comes again.
        if (reply != null && Writes.Count > undoTo && asked is { IsRemoved: false })
        {
            var numbered = reply with { Number = asked.NextReply++ };
            var (code, place) = (asked.Player.Code, numbered.Number % KeptReplies);
            asked.Answered![place] = (reply.ClientKey, reply.Action);
            Writes.Add(store => store.Write(code, place, numbered));
        }
        undoTo = Writes.Count;
    }

    public void Undo()
    {
        foreach (var account in touched)
        {
            byLogin.Remove(account.Login);
            byCode.Remove(account.Player.Code);
            if (account.Kept is not { } kept)
                continue;
            account.Login = kept.Login;
            account.Player = Read(account.Player.Code, kept.Document)!;
            account.IsRemoved = false;
            byCode[account.Player.Code] = byLogin[account.Login] = account;
        }
        touched.Clear();
        Writes.RemoveRange(undoTo, Writes.Count - undoTo);
    }

    /// <summary>Writes all that was kept; it is on the disk when this returns.</summary>
    public void Write()
    {
        if (Writes.Count > 0)
            store.Commit(Writes);
        Writes.Clear();
        undoTo = 0;
    }

    /// <summary>Begins a take-over by another installation, which gets this login id.</summary>
    public void Move(Account account, string login) => moving[account.Player.NextLogin = HashOf(login)] = account.Player.Code;

    /// <summary>Replaces a login id that its device has lost.</summary>
    public void ChangeLogin(Account account, string login)
    {
        byLogin.Remove(account.Login);
        byLogin[account.Login = HashOf(login)] = account;
    }

    /// <summary>Finishes a take-over: a client that logs in with the new id has received it, so that the old one can end.</summary>
    Account? Arrived(string login)
    {
        if (byCode.GetValueOrDefault(moving.GetValueOrDefault(login)) is not { } account || account.Player.NextLogin != login)
            return null;
        byLogin.Remove(account.Login);
        byLogin[login] = account;
        // It is nobody's here any more, until the owner's device names it again.
        (account.Login, account.Player.NextLogin, account.Player.Slot) = (login, "", 0);
        return account;
    }

    /// <summary>Login ids are stored as hashes, so that a leaked file lets no one log in.</summary>
    public static string HashOf(string login) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(login)));

    /// <summary>Earlier versions stored the id itself, which ends in the number of a slot.</summary>
    internal static string Known(string stored) => stored.Contains('-') ? HashOf(stored) : stored;

    Account? Touch(Account? account)
    {
        if (account != null)
            touched.Add(account);
        return account;
    }

    /// <summary>False for a damaged number.</summary>
    internal static bool IsCode(long code) => code is >= FirstCode and <= LastCode;

    /// <summary>Null for a damaged document, which must not keep the others from being read.</summary>
    internal static Player? Read(long code, string document)
    {
        try
        {
            if (!SealedText.IsSound(document) || JsonSerializer.Deserialize<Player>(document, form) is not { IsSound: true } player)
                return null;
            if (IsCode(code))
                player.Code = (int)code;
            else if (!IsCode(player.Code))
                return null;
            player.Name = PlainText.Of(player.Name);
            player.NextLogin = Known(player.NextLogin);
            return player;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Replaces a damaged account by that of a backup, if there is one.</summary>
    void Replace(int code)
    {
        Writes.Add(store => store.SetAside(code));
        if (Rescue.FromCopy(store, code) is not { } copy || byLogin.ContainsKey(copy.Login) || Read(code, copy.State) is not { } player)
        {
            ServerLog.Write($"Local server: account {code} is damaged and was set aside.");
            return;
        }
        byCode[code] = byLogin[copy.Login] = new Account(copy.Login, player) { Kept = (copy.Login, copy.State) };
        Writes.Add(store => store.Write(code, copy.Login, copy.State));
        IsBehind = true;
        ServerLog.Write($"Local server: account {code} is damaged; it goes on as it was on {copy.Day}.");
    }
}
