using System.Diagnostics;

namespace Vantoria.Server.Tests;

public class OwnServerTests
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(20);

    /// <summary>Copies of the game open and close in any order, while another program has the usual port.</summary>
    [Fact]
    public async Task Copies_of_the_game_share_their_own_records_beside_a_stranger()
    {
        await using var stranger = await TestServer.Start();
        var folder = Directory.CreateTempSubdirectory("vantoria-copies-");
        var options = new ServerOptions(PackedWorld.Tables, PackedWorld.Patch, Path.Combine(folder.FullName, "players.db"),
            new Uri(stranger.Address).Port);
        var copies = Enumerable.Range(0, 3).Select(_ => new OwnServer(options)).ToList();
        // Simulates the file of an earlier run that was killed: the address of another server, under another id.
        File.WriteAllText(Path.Combine(folder.FullName, "players.server"), $"{stranger.Address}\n{new string('0', 32)}");
        try
        {
            copies.ForEach(copy => copy.Start());
            foreach (var copy in copies)
                await Until(() => copy.Address != null);
            var address = Assert.Single(copies.Select(copy => copy.Address).Distinct());
            Assert.NotEqual(stranger.Address, address);
            using var client = new Client(address!, "test-1", PackedWorld.Protocol);
            await client.Enter();

            while (copies.Count > 1)
            {
                // The copy that runs the server closes first.
                var serving = copies.Find(copy => copy.IsServing)!;
                copies.Remove(serving);
                serving.Stop();
                var closed = Stopwatch.GetTimestamp();
                await Until(() => copies.Exists(copy => copy.IsServing));
                Assert.True(Stopwatch.GetElapsedTime(closed) < TimeSpan.FromSeconds(5));
                await client.LogIn();
                Assert.Equal((0, address), (client.Error, copies[0].Address));
            }

            using var lost = new Client(stranger.Address, "test-1", PackedWorld.Protocol);
            await lost.LogIn();
            Assert.Equal(10000072, lost.Error);
        }
        finally
        {
            copies.ForEach(copy => copy.Stop());
            folder.Delete(true);
        }
    }

    static async Task Until(Func<bool> holds)
    {
        for (var start = Stopwatch.GetTimestamp(); !holds(); await Task.Delay(20))
            Assert.True(Stopwatch.GetElapsedTime(start) < patience);
    }
}
