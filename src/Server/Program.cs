/*
 * Starts the server from the command line and keeps it running until a signal ends it. A call to
 * mend is handled first and starts no server; otherwise the arguments become options, the place of
 * the records is settled, and GameServer.Start gets the result. The program then only waits, and
 * stops the server before it returns. It ends with 0 normally, 1 after a failed mend or start, and
 * 2 for options it can't read.
 */
using System.Globalization;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Vantoria.Server;

// Not in the folder out: it may be deleted at any time.
var players = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify),
    "Vantoria.server", "players.db");
var usage = $"""
    Serves the game on this machine. Options, each with a value:
      --world out/world  --patch out/patch
      --database {players}
      --port 8620        0 takes any free port
      --listen ADDRESS   answers other machines too, at this address of yours, as 192.168.0.5, or 0.0.0.0 for all; more than one with commas between.
                         A proxy's name among them, as vantoria.home, is a name under which players come. Nothing is encrypted on the way:
                         for a home, or behind a proxy that does it. Players start with --server http://192.168.0.5:8620/
      --seed N           repeatable draws and battles
      --now 2026-07-01   the day at which the server's clock starts
      --wave-seconds 3   least time of a wave
      --demo 1           a player without a third record gets one that owns everything
      --fail action=code refuses the first request of that action
      --late action=500  reads each request of that action so many milliseconds later
      --mend players.db  mends a damaged or lost file with its last copy and ends; the damaged one is kept
    """;

// Matches only when these two are the sole arguments; among other options --mend is unknown and
// brings up the usage.
if (args is ["--mend", var damaged])
{
    try
    {
        Rescue.Replace(damaged);
        return 0;
    }
    catch (IOException fault)
    {
        Console.Error.WriteLine(fault.Message);
        return 1;
    }
}

var options = new ServerOptions("out/world", "out/patch", players);
// Arguments go in pairs, and a later option replaces an earlier one of the same name. A last name
// without a value gets an empty text, which the numeric options refuse.
for (var i = 0; i < args.Length; i += 2)
{
    var value = i + 1 < args.Length ? args[i + 1] : "";
    // A value that fails its condition falls through to null, just like an unknown name. For
    // instance, --late takes "action=500" but neither "action=soon" nor a text with two equals
    // signs.
    var next = args[i] switch
    {
        "--world" => options with { World = value },
        "--patch" => options with { Patch = value },
        "--database" => options with { Database = value },
        "--port" when int.TryParse(value, out var port) => options with { Port = port },
        "--listen" when value.Split(',') is var hosts && Array.TrueForAll(hosts, Hosts.IsOne) => options with { Listen = hosts },
        "--seed" when int.TryParse(value, out var seed) => options with { Seed = seed },
        "--now" when DateTime.TryParse(value, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var now) =>
            options with { Now = now },
        "--wave-seconds" when int.TryParse(value, out var seconds) => options with { WaveSeconds = seconds },
        "--demo" when value is "0" or "1" => options with { HasDemo = value == "1" },
        "--fail" when value.Contains('=') => options with { FailOnce = value },
        "--late" when value.Split('=') is [_, var time] && int.TryParse(time, out _) => options with { Late = value },
        _ => null,
    };
    if (next == null)
    {
        Console.Error.WriteLine(usage);
        return 2;
    }
    options = next;
}

const string former = "out/players.db";
// The former place counts only while the default one is in use and has no file yet; once the files
// are moved, the new place wins.
if (options.Database == players && !File.Exists(players) && File.Exists(former))
{
    options = options with { Database = former };
    Console.WriteLine($"""
        The records are in {former}, where earlier versions kept them. Whoever deletes the folder out deletes them, too:
        end the server and move all files from there whose names begin with "players" to {Path.GetDirectoryName(players)}.
        """);
}

RunningServer server;
try
{
    server = await GameServer.Start(options);
}
catch (SocketException fault)
{
    Console.Error.WriteLine($"Cannot listen on {string.Join(", ", options.Listen ?? [])}: {fault.Message}.");
    return 1;
}
catch (Exception fault) when (fault is IOException or InvalidDataException)
{
    // RecordsException is an IOException and so arrives here, too. Only a damaged or missing file
    // can be helped by a copy; with other faults, such as a file in use, the message stands alone.
    Console.Error.WriteLine(fault is RecordsException { Fault: RecordsFault.Damaged or RecordsFault.Missing }
        ? $"{fault.Message} --mend {options.Database} mends it." : fault.Message);
    return 1;
}
Console.WriteLine(server.Address);
foreach (var address in server.ForOthers)
    Console.WriteLine($"Players on other machines start with --server {address}");

var end = new TaskCompletionSource();
// Both registrations last until the program returns, so a second signal while the server stops
// doesn't cut that short.
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
await end.Task;
await server.Stop();
return 0;

void End(PosixSignalContext context)
{
    // Without this the system would end the process at once, before server.Stop has run. The
    // signal comes on another thread and may come twice, hence TrySetResult, which ignores the
    // second call where SetResult would throw.
    context.Cancel = true;
    end.TrySetResult();
}
