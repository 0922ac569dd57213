using System.Diagnostics;

namespace Vantoria.Server.Tests;

public class OwnServerTests
{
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
            var begun = Stopwatch.GetTimestamp();
            copies.ForEach(copy => copy.Start());
            await Patience.Until(() => copies.TrueForAll(copy => copy.Fault is { } fault ? throw fault : copy.Address != null));
            // On a busy machine every start takes long.
            var longest = TimeSpan.FromSeconds(5) + 3 * Stopwatch.GetElapsedTime(begun);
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
                await Patience.Until(() => copies.Exists(copy => copy.IsServing));
                Assert.InRange(Stopwatch.GetElapsedTime(closed), TimeSpan.Zero, longest);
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
}
