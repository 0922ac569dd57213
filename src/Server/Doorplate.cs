using System.Security.Cryptography;
using System.Text;

namespace Vantoria.Server;

/// <summary>A server that writes the same players' file in another process.</summary>
/// <param name="Address">With a slash at its end.</param>
/// <param name="OwnerKey">See <see cref="ServerOptions"/>.</param>
/// <param name="Gone">Completes when that server ends.</param>
public sealed record Neighbour(string Address, string OwnerKey, Task Gone);

/// <summary>
/// A file beside the players' file with the address of its server, for other copies of the game. The id in it distinguishes that server from another
/// program that may have taken its port. Only the player can read the file, so the owner's key stands there too.
/// </summary>
public sealed class Doorplate
{
    internal const string Path = "id";

    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);

    static readonly HttpClient client = new(new SocketsHttpHandler { UseProxy = false, ConnectTimeout = patience }) { Timeout = patience };

    readonly string file;

    /// <summary>Random id, new with each start.</summary>
    internal string Id { get; } = RandomNumberGenerator.GetHexString(32, lowercase: true);

    internal Doorplate(string database, string address, string ownerKey)
    {
        file = FileOf(database);
        OwnFiles.Write(file, $"{address}\n{Id}\n{ownerKey}");
    }

    internal void Remove()
    {
        try
        {
            File.Delete(file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Its folder may have gone. Nobody answers under the address any more, and the server still has to end properly.
        }
    }

    /// <summary>Null when no other server of these records answers.</summary>
    public static async Task<Neighbour?> Find(string database)
    {
        try
        {
            if ((await File.ReadAllTextAsync(FileOf(database))).Split('\n') is not [var address, { Length: 32 } id, .. var rest])
                return null;
            // The answer goes on as long as the server runs.
            var answer = await client.GetStreamAsync(address + Path);
            var told = new byte[id.Length];
            using var end = new CancellationTokenSource(patience);
            await answer.ReadExactlyAsync(told, end.Token);
            if (Encoding.ASCII.GetString(told) == id)
                return new(address, rest.FirstOrDefault(""), WaitForEnd(answer));
            await answer.DisposeAsync();
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or HttpRequestException or OperationCanceledException
            or InvalidOperationException or UriFormatException)
        {
            return null;
        }
    }

    static async Task WaitForEnd(Stream answer)
    {
        try
        {
            await using (answer)
                while (await answer.ReadAsync(new byte[1]) > 0) ;
        }
        catch (IOException)
        {
            // The process has ended.
        }
    }

    static string FileOf(string database) => System.IO.Path.ChangeExtension(database, ".server");
}
