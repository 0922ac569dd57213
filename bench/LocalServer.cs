/*
 * Starts the real server on a temporary folder and lets eight clients send it 25 requests each at
 * the same time. Prepare starts the server and has each client enter, Round runs Play once per
 * player and waits for all, and End stops everything and prints how long answers took. PlainRound
 * writes comparable blocks to a file with a flush each, to show what the disk alone costs. The
 * mark of 100 ms for 200 requests stands for 2,000 a second.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;
using Vantoria.Server;
using Vantoria.Server.Tests;
using Vantoria.Server.Wire;

namespace Vantoria.Bench;

/// <summary>
/// Eight players ask the local server for a mixture of everything, at 2,000 requests a second. Each reply is on the disk before it leaves.
/// </summary>
sealed class LocalServer() : Benchmark($"{Players * Requests} requests of {Players} players", Players * Requests / 2.0)
{
    const int Players = 8, Requests = 25;
    const double LongestAnswer = 20;

    /// <summary>About as much as the server writes for eight requests.</summary>
    static readonly byte[] written = new byte[32 * 1024];

    readonly string folder = Directory.CreateTempSubdirectory("vantoria-bench-").FullName;
    /// <summary>
    /// Collects the times of all rounds, including those that Measurement runs to warm up.
    /// </summary>
    readonly List<double> answers = [];
    RunningServer server = null!;
    Client[] clients = [];
    /// <summary>
    /// Holds each player's latest reply to battleplanning. A player's task touches its own place
    /// only, so no lock is needed.
    /// </summary>
    JsonObject[] plans = [];
    FileStream plainFile = null!;

    public override void Prepare()
    {
        var world = Path.Combine(PackedWorld.Folder, "world");
        server = GameServer.Start(new ServerOptions(world, "", Path.Combine(folder, "players.db"), 0, WaveSeconds: 0)).Result;
        var protocol = Protocol.Read(Path.Combine(world, "protocol.json"));
        clients = [.. Enumerable.Range(1, Players).Select(i => new Client(server.Address, $"bench{i}-1", protocol))];
        plans = new JsonObject[Players];
        // All players must have entered before the first round, which asks for their data at once.
        Task.WaitAll([.. clients.Select(client => client.Enter())]);
        plainFile = new FileStream(Path.Combine(folder, "plain"), FileMode.Create);
    }

    public override void Round() => Task.WaitAll([.. Enumerable.Range(0, Players).Select(Play)]);

    public override void PlainRound()
    {
        for (var i = 0; i < Requests; i++)
        {
            // Going back to the start keeps the file at 32 KB however many rounds there are.
            // Flush(true) makes the system write to the disk and not just to its cache.
            plainFile.Position = 0;
            plainFile.Write(written);
            plainFile.Flush(true);
        }
    }

    public override void End()
    {
        plainFile.Dispose();
        foreach (var client in clients)
            client.Dispose();
        // The server has its database in the folder, so it must have stopped before the folder is
        // deleted.
        server.Stop().Wait();
        Directory.Delete(folder, true);
        // The places below are right in a sorted list only: of 200 answers, 200 * 99 / 100 = 198
        // picks the second longest.
        answers.Sort();
        Console.Error.WriteLine(
            $"99 of 100 requests were answered within {answers[answers.Count * 99
                / 100]:0.0} ms (mark {LongestAnswer}), the median within {answers[answers.Count / 2]:0.0} ms");
    }

    async Task Play(int player)
    {
        var client = clients[player];
        var times = new List<double>();
        for (var i = 0; i < Requests; i++)
        {
            var start = Stopwatch.GetTimestamp();
            // A battle's result needs the plan from the request before it, so case 2 must come
            // before case 3 and each request is awaited before the next. With 25 requests case 0
            // occurs four times and the others three times.
            var reply = await ((i % 8) switch
            {
                0 => client.Ask("world_map", new() { ["news_id"] = "0" }),
                1 => client.Ask("getuserdeck"),
                2 => client.Ask("battleplanning", Reports.Entry(101, 1)),
                3 => client.Ask("battleresult", Reports.Won(plans[player])),
                4 => client.Ask("changecurrentdeck", new() { ["deck_id"] = "1" }),
                5 => client.Ask("getnewslist", new() { ["news_id"] = "0" }),
                6 => client.Ask("slot_lineup", new() { ["hash"] = "-1", ["slot_id"] = "1" }),
                _ => client.Ask("casino_info", new() { ["stage_id"] = "14000" }),
            });
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            if (client.Error != 0)
                throw new InvalidDataException($"Refused with {client.Error}");
            if (i % 8 == 2)
                plans[player] = reply;
        }
        // The players' tasks may finish on different threads. Each gathers its times in a list of
        // its own and takes the lock once.
        lock (answers)
            answers.AddRange(times);
    }
}
