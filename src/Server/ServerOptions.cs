namespace Vantoria.Server;

/// <summary>Start options of a server.</summary>
/// <param name="World">Folder of the packed tables, of protocol.json and of the help pages ("out/world").</param>
/// <param name="Patch">Folder of the bundles that the client downloads ("out/patch").</param>
/// <param name="Database">File that holds the players; made when missing.</param>
/// <param name="Port">0 takes any free port.</param>
/// <param name="Listen">Addresses of this machine at which others reach it too, and names under which they do. Without any, only this machine is
/// answered.</param>
/// <param name="Seed">Makes draws and battle plans repeatable.</param>
/// <param name="Now">The moment at which the server's clock starts, to replay a day.</param>
/// <param name="Clock">Returns the time in UTC, instead of the system's clock and of <paramref name="Now"/>; used for simulated players.</param>
/// <param name="IsLuckEven">While it returns true, each throw of the dice is the first one that <paramref name="Seed"/> brings.</param>
/// <param name="WaveSeconds">Least time a reported battle must have taken for each wave.</param>
/// <param name="FailOnce">"action=code": the first request of that action is refused with that code.</param>
/// <param name="Late">"action=500": each request of that action is read so many milliseconds later, as over a slow line.</param>
/// <param name="HasDemo">The last save slot of a new installation owns all items, for a look around.</param>
/// <param name="ReadsAhead">Reads the world's tables when it starts, and not when a request first needs them.</param>
/// <param name="OwnerKey">
/// Known only to the player whose server this is: who names it gets his records back when his device has lost their login ids. Empty for a
/// server that serves everybody alike.
/// </param>
public record ServerOptions(string World, string Patch, string Database, int Port = 8620,
    int? Seed = null, DateTime? Now = null, int WaveSeconds = 3, string? FailOnce = null, string? Late = null, bool HasDemo = false,
    bool ReadsAhead = false, Func<DateTime>? Clock = null, string OwnerKey = "",
    string[]? Listen = null, Func<bool>? IsLuckEven = null);

/// <summary>A running server. The client sends requests to Address + "api/" and downloads from Address + "patch/".</summary>
/// <param name="Address">With a slash at its end.</param>
/// <param name="IsBehind">The disk has lost some of the last changes of earlier games.</param>
/// <param name="ForOthers">Addresses that players on other machines need.</param>
public record RunningServer(string Address, Func<Task> Stop, bool IsBehind, IReadOnlyList<string> ForOthers);
