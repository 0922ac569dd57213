using System.Security.Cryptography;

namespace Vantoria.Game.Net;

/// <summary>One operation for each server action. Each only queues its request; how that ends, the callback hears.</summary>
public partial class QorNetWorkAPI : QorNetWorkVariable
{
    const string passwordChars = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";

    /// <summary>Filler that makes requests of the same content look different.</summary>
    string GenerateRandomString(int length) => RandomNumberGenerator.GetString(passwordChars, length);

    /// <summary>Queues a request behind all others.</summary>
    void Ask(string action, ConnectType type, NetWorkCallBack callback, Func<JsonTable>? members = null) =>
        Enqueue(Pending.Count, action, type, callback, members);

    void Enqueue(int place, string action, ConnectType type, NetWorkCallBack callback, Func<JsonTable>? members)
    {
        // The key comes first: members are scrambled with it.
        var key = Instance.GeneratePassword();
        Pending.Insert(place, new(action, type, members?.Invoke() ?? [], key, callback) { IsOfRoom = isRoomAsking });
        Instance.StartConnect();
    }

    // Drawn from the system, so that requests leave the game's own random numbers alone.
    static int Filler(int from, int below) => RandomNumberGenerator.GetInt32(from, below);

    static string Scrambled(long value) => Scrambled(value.ToString());

    static string Scrambled(string value) => Rules.RatioEncript(value);

    static string CommaList<T>(IEnumerable<T> values) => string.Join(',', values);

    static string BracketList<T>(IEnumerable<T> values) => $"[{CommaList(values)}]";
}
