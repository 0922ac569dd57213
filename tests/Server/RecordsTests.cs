using Vantoria.Server.Players;

namespace Vantoria.Server.Tests;

public class RecordsTests
{
    /// <summary>Any single damaged byte of the players' file.</summary>
    [Fact]
    public async Task A_damaged_byte_locks_nobody_out()
    {
        string[] names = ["Lumi", "Mira", "Tam"];
        await using var server = await TestServer.Start();
        foreach (var name in names)
            await server.Client(name + "-1").Enter(name);
        await CopyAnew(server);
        var file = server.Options.Database;
        var sound = File.ReadAllBytes(file);

        var random = new Random(6);
        foreach (var place in Enumerable.Range(0, 100).Where(i => i % 5 == 0).Concat(Enumerable.Range(0, 60).Select(_ => random.Next(sound.Length))))
        {
            Damage(place);
            try
            {
                new Store(file).Dispose();
            }
            catch (RecordsException fault)
            {
                Assert.Equal(RecordsFault.Damaged, fault.Fault);
                Rescue.Replace(file);
            }
            using var store = new Store(file);
            Assert.Equal(names, new Accounts(store).Players.Select(player => player.Name));
        }

        // The whole way: the start is refused by its right name, and after it all players can play on.
        Damage(0);
        Assert.Equal(RecordsFault.Damaged, (await Assert.ThrowsAsync<RecordsException>(() => server.StartAgain())).Fault);
        Rescue.Replace(file);
        await server.StartAgain();
        foreach (var name in names)
        {
            var client = server.Client(name + "-1");
            await client.LogIn();
            Assert.Equal(500, (int)(await client.Ask("getstartgamedata"))["coin"]!);
        }

        void Damage(int place)
        {
            var damaged = sound.ToArray();
            damaged[place] ^= (byte)random.Next(1, 256);
            File.WriteAllBytes(file, damaged);
        }
    }

    /// <summary>The program may end at any moment of a repair; the next start uses the finished parts.</summary>
    [Fact]
    public async Task A_mended_file_is_used_however_the_mending_ended()
    {
        await using var server = await TestServer.Start();
        await server.Client().Enter();
        await server.Stop();
        var file = server.Options.Database;
        File.Copy(file, file + "-ready");
        File.WriteAllText(file, "damaged");
        File.WriteAllText(file + "-wal", "of the damaged one");
        using var store = new Store(file);
        Assert.Single(store.Accounts());
        Assert.False(store.IsBehind || File.Exists(file + "-ready"));
    }

    [Fact]
    public async Task A_bad_bit_in_the_journal_is_told_and_takes_little()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await server.Stop();
        await server.StartAgain();
        await client.LogIn();
        var file = server.Options.Database;
        for (var i = 0; i < 5; i++)
            await client.Ask("change_user_name", new() { ["user_name"] = $"Lumi{i}" });
        var journal = Read(file + "-wal");
        var (database, last) = (Read(file), Read(file + "-last"));
        await server.Stop();

        foreach (var isDamaged in (bool[])[false, true])
        {
            if (isDamaged)
                journal[journal.Length / 2] ^= 1;
            File.WriteAllBytes(file, database);
            File.WriteAllBytes(file + "-wal", journal);
            File.WriteAllBytes(file + "-last", last);
            using var store = new Store(file);
            Assert.Single(store.Accounts());
            Assert.Equal((isDamaged, 0), (store.IsBehind, new FileInfo(file + "-wal").Length));
        }

        static byte[] Read(string file)
        {
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            var bytes = new byte[stream.Length];
            stream.ReadExactly(bytes);
            return bytes;
        }
    }

    /// <summary>Most requests only look, and their replies are long.</summary>
    [Fact]
    public async Task Only_requests_that_change_something_are_written()
    {
        // Away from a full hour, which is a change as well.
        await using var server = await TestServer.Start(options => options with { Now = new DateTime(2026, 7, 1, 12, 30, 0, DateTimeKind.Utc) });
        var client = await server.Client().Enter();
        await client.Ask("world_map", new() { ["news_id"] = "0" });
        var journal = new FileInfo(server.Options.Database + "-wal");
        var length = journal.Length;
        foreach (var action in (string[])["world_map", "getstartgamedata", "getfriendlist", "getuserdeck"])
            await client.Ask(action, new() { ["news_id"] = "0" });
        journal.Refresh();
        Assert.Equal((0, length), (client.Error, journal.Length));

        await client.Ask("change_user_name", new() { ["user_name"] = "Oriane" });
        journal.Refresh();
        Assert.NotEqual(length, journal.Length);
    }

    /// <summary>Ends the server with a copy of all that has happened.</summary>
    static async Task CopyAnew(TestServer server)
    {
        await server.Stop();
        foreach (var copy in Copies.Of(server.Options.Database).ToList())
            File.SetLastWriteTimeUtc(copy, DateTime.UtcNow.AddHours(-2));
        await server.StartAgain();
        await server.Client().LogIn();
        await server.Stop();
    }
}
