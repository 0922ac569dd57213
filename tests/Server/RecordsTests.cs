/*
 * Checks that players' records survive damage, loss and interrupted writing. A Store opens the
 * players' file together with what lies beside it: the journal "-wal", the note "-last", a
 * finished repair "-ready" and copies with a date in their name. Most tests stop the server,
 * change these files and open them again. Where the file can't be used, opening throws a
 * RecordsException with a fault, Rescue.Replace puts a usable file in its place, and the next
 * start goes on with it. IsBehind tells that something newer may have been lost.
 */
using Microsoft.Data.Sqlite;
using Vantoria.Server.Players;

namespace Vantoria.Server.Tests;

public class RecordsTests
{
    /// <summary>Each day has a copy of its own, so none may begin in the middle of a test.</summary>
    public RecordsTests()
    {
        // Local time, as the dates in the names of the copies are local too. xUnit runs the
        // constructor before each test case, so a case that would begin in the last minute of a
        // day waits for the next one.
        var left = TimeSpan.FromDays(1) - DateTime.Now.TimeOfDay;
        if (left < TimeSpan.FromMinutes(1))
            Thread.Sleep(left);
    }

    /// <summary>Any single damaged byte of the players' file.</summary>
    [Fact]
    public async Task A_damaged_byte_locks_nobody_out()
    {
        string[] names = ["Lumi", "Mira", "Tam"];
        await using var server = await TestServer.Start();
        foreach (var name in names)
            await server.Client(name + "-1").Enter(name);
        await server.Stop();
        var file = server.Options.Database;
        var sound = File.ReadAllBytes(file);

        // The seed is fixed, so a failure can be repeated. Every fifth byte of the first 100,
        // which are SQLite's file header, makes 20 places, and 60 more are spread over the whole
        // file.
        var random = new Random(6);
        foreach (var place in Enumerable.Range(0, 100).Where(i => i % 5 == 0).Concat(Enumerable.Range(0, 60).Select(_ => random.Next(sound.Length))))
        {
            Damage(place);
            // Both outcomes are allowed: the damage is noticed on opening and mended from the
            // copy, or the file opens as it is. In either case all three names must be there
            // afterwards.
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
            // The other operand is 1 to 255 and never 0, so the byte really changes. Each call
            // begins with the sound bytes, so damage doesn't add up.
            damaged[place] ^= (byte)random.Next(1, 256);
            File.WriteAllBytes(file, damaged);
        }
    }

    /// <summary>Impossible values of one row, with a copy beside the file and without; the others play on either way.</summary>
    [Theory]
    [InlineData("UPDATE account SET code = 5000000000 WHERE code = 300000002", "Lumi Mira Tam", "Lumi Mira Tam")]
    [InlineData("UPDATE account SET code = -1 WHERE code = 300000002", "Lumi Mira Tam", "Lumi Mira Tam")]
    [InlineData("UPDATE account SET code = 5000000000, state = replace(state, '300000002', '1') WHERE code = 300000002", "Lumi Mira Tam", "Lumi Tam")]
    [InlineData("""
        PRAGMA writable_schema = ON; UPDATE sqlite_schema SET sql = replace(sql, 'state TEXT NOT NULL', 'state TEXT'); PRAGMA writable_schema = RESET;
        UPDATE account SET state = NULL WHERE code = 300000002;
        PRAGMA writable_schema = ON; UPDATE sqlite_schema SET sql = replace(sql, 'state TEXT', 'state TEXT NOT NULL'); PRAGMA writable_schema = RESET
        """, "Lumi Mira Tam", "Lumi Tam")]
    // With the number by which copies of another file are known.
    [InlineData("UPDATE account SET code = -1 WHERE code = 300000002; PRAGMA application_id = 2019571560", "Lumi Mira Tam", "Lumi Mira Tam")]
    [InlineData("INSERT INTO gone VALUES (5000000000); UPDATE reply SET number = 5000000000", "Lumi Mira Tam", "Lumi Mira Tam", false)]
    public async Task An_impossible_value_takes_one_record_at_most(string damage, string withCopy, string without, bool isTold = true)
    {
        await using var server = await TestServer.Start();
        foreach (var name in (string[])["Lumi", "Mira", "Tam"])
            await server.Client(name + "-1").Enter(name);
        // Tam's row isn't the damaged one. He plays before and after the damage, under the same
        // name, so the list of names stays as expected.
        var client = server.Client("Tam-1");
        await client.LogIn();
        await client.Ask("change_user_name", new() { ["user_name"] = "Tam" });
        await server.Stop();
        var file = server.Options.Database;
        // Without pooling the file is really closed at the end of the block; a pooled connection
        // would keep it open while it is read and replaced below.
        using (var connection = new SqliteConnection($"Data Source={file};Pooling=False"))
        {
            connection.Open();
            using var command = connection.CreateCommand();
            // With foreign keys enforced SQLite could refuse to change a code to which other rows
            // refer.
            command.CommandText = "PRAGMA foreign_keys = OFF; " + damage;
            command.ExecuteNonQuery();
        }
        var damaged = File.ReadAllBytes(file);

        // The same damage is tried twice. The first round still has the copy, the second doesn't,
        // as the first deletes it at its end. Where code and state both lost Mira's number, her
        // record comes back in the first round and is missing in the second.
        foreach (var names in (string[])[withCopy, without])
        {
            // In the last case the damage isn't in an account, and the server has to start without
            // a word.
            if (isTold)
            {
                Assert.Equal(RecordsFault.Damaged, (await Assert.ThrowsAsync<RecordsException>(() => server.StartAgain())).Fault);
                Rescue.Replace(file);
            }
            await server.StartAgain();
            await client.LogIn();
            await client.Ask("change_user_name", new() { ["user_name"] = "Tam" });
            Assert.Equal(0, client.Error);
            await server.Stop();
            using (var store = new Store(file))
                Assert.Equal(names.Split(' '), new Accounts(store).Players.Select(player => player.Name).Order());
            // Listed completely before the first is deleted, so that the search doesn't run over a
            // folder that changes.
            foreach (var copy in Copies.Of(file).ToList())
                File.Delete(copy);
            File.WriteAllBytes(file, damaged);
        }
    }

    /// <summary>Most bad bits leave a record readable, with another number or without one of its members.</summary>
    [Fact]
    public async Task Each_bad_bit_of_a_record_is_noticed_and_the_copy_asked()
    {
        await using var server = await TestServer.Start();
        await server.Client("test-1").Enter("Lumi");
        await server.Stop();
        var file = server.Options.Database;
        var sound = File.ReadAllBytes(file);
        var coins = sound.AsSpan().IndexOf("Coins\":500"u8);
        // Flipping the lowest bit turns the C of the name into a B, so the member is no longer
        // found, and the 5 seven bytes further into a 4, which makes 400 coins. Both still are
        // readable JSON, so reading alone wouldn't notice.
        foreach (var place in (int[])[coins, coins + 7])
        {
            var damaged = sound.ToArray();
            damaged[place] ^= 1;
            File.WriteAllBytes(file, damaged);
            using var store = new Store(file);
            var accounts = new Accounts(store);
            // The file opens without an exception; the record is replaced while the accounts are
            // read, which gives 500 coins again and sets IsBehind.
            Assert.Equal((500, true), (accounts.Players.Single().Wallet.Coins, accounts.IsBehind));
        }
    }

    /// <summary>A copy can lie on the same bad place of the disk.</summary>
    [Fact]
    public async Task A_damaged_copy_gives_way_to_an_older_one()
    {
        await using var server = await TestServer.Start();
        await server.Client().Enter();
        await server.Stop();
        var file = server.Options.Database;
        // Made while today's copy is still sound. Copies are listed from the newest, so First in
        // the next line is still today's, and damaging it leaves the older one as the last sound
        // file.
        File.Copy(Copies.Of(file).First(), Path.ChangeExtension(file, null) + "-2020-01-01.db");
        File.WriteAllText(Copies.Of(file).First(), "damaged");
        File.WriteAllText(file, "damaged");
        Assert.Equal("2020-01-01", Rescue.NewestCopy(file));
        Rescue.Replace(file);
        using var store = new Store(file);
        Assert.Single(store.Accounts());
    }

    /// <summary>The program may end at any moment of a repair; the next start uses the finished parts.</summary>
    [Fact]
    public async Task A_mended_file_is_used_however_the_mending_ended()
    {
        await using var server = await TestServer.Start();
        await server.Client().Enter();
        await server.Stop();
        var file = server.Options.Database;
        // The state between two steps of a repair: the mended file is complete, but the damaged
        // one still has its place, with a journal that must not be applied to the mended one.
        File.Copy(file, file + "-ready");
        File.WriteAllText(file, "damaged");
        File.WriteAllText(file + "-wal", "of the damaged one");
        using var store = new Store(file);
        Assert.Single(store.Accounts());
        // Nothing was lost, so the store isn't behind, and the mended file has been moved or
        // removed, so that a later start can't take it again.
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
        // Read while the server runs, because a clean stop may move the journal's content into the
        // file. The three files together are what a killed server would leave.
        var journal = Read(file + "-wal");
        var (database, last) = (Read(file), Read(file + "-last"));
        await server.Stop();

        // The sound journal comes first, since the bit is flipped in the same array. Either way
        // the player is there and the journal is empty after opening; the bad bit shows only in
        // IsBehind.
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
    }

    /// <summary>Some keep their records in another folder, with a link in the usual one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task The_journal_is_shortened_within_minutes(bool isLinked)
    {
        await using var server = await TestServer.Start();
        await server.Client().Enter();
        await server.Stop();
        var file = server.Options.Database;
        var link = file + "-link";
        if (isLinked)
            File.CreateSymbolicLink(link, file);
        using var store = new Store(isLinked ? link : file);
        var accounts = new Accounts(store);
        // A change made past the server: Keep takes it over and Write brings it to the disk, so
        // the journal has something in it.
        accounts.Find(Accounts.FirstCode)!.Player.Name = "Mira";
        accounts.Keep();
        accounts.Write();
        foreach (var (minutes, isShort) in ((int, bool)[])[(1, false), (3, true)])
        {
            // The time is handed in, so the test needn't wait: after one minute the journal still
            // has its length, after three it is empty. It lies beside the real file even if the
            // store was opened by the link, and the link must still be a link.
            store.LookAfter(DateTime.UtcNow.AddMinutes(minutes));
            Assert.Equal((isShort, isLinked), (new FileInfo(file + "-wal").Length == 0, new FileInfo(link).LinkTarget != null));
        }
    }

    /// <summary>What can happen to the data folder while somebody plays. Windows doesn't allow any of it.</summary>
    [Theory]
    [InlineData("emptied")]
    [InlineData("deleted")]
    [InlineData("moved")]
    [InlineData("replaced")]
    [InlineData("without journal")]
    public async Task A_file_that_disappears_while_somebody_plays_is_written_anew(string what)
    {
        if (OperatingSystem.IsWindows())
            return;
        // The file gets a folder of its own, so that this can be moved or deleted while the one
        // around it, with the world and the other test files, remains.
        await using var server = await TestServer.Start(options =>
            options with { Database = Path.Combine(Path.GetDirectoryName(options.Database)!, "data", "players.db") });
        var client = await server.Client().Enter();
        var file = server.Options.Database;
        var folder = Path.GetDirectoryName(file)!;
        Directory.CreateDirectory(folder + "-other");
        switch (what)
        {
            case "emptied":
                foreach (var each in Directory.GetFiles(folder))
                    File.Delete(each);
                break;
            case "deleted":
                Delete();
                break;
            case "moved":
                Directory.Move(folder, folder + "-moved");
                break;
            case "replaced":
                // The foreign file is finished under another name and then moved over the players'
                // file. The server's open handle still belongs to the old one, so it has to notice
                // that the path leads elsewhere.
                File.WriteAllText(file + "-other", "another file");
                File.Move(file + "-other", file, overwrite: true);
                break;
            default:
                File.Delete(file + "-wal");
                break;
        }
        // The player mustn't notice the loss: this request has to succeed although the file has
        // just gone. The wait after it lets the server finish the new file before the next change.
        await Rename("Mira");
        await BackAgain();
        await Rename("Oriane");

        // As a killed game leaves it.
        var killed = Path.Combine(folder + "-other", "players.db");
        // File and journal are copied without a stop, so the last name must be found from what was
        // already on the disk when the reply came.
        foreach (var part in (string[])["", "-wal"])
            File.WriteAllBytes(killed + part, Read(file + part));
        using (var store = new Store(killed))
            Assert.Equal("Oriane", new Accounts(store).Players.Single().Name);
        // What somebody else put there is kept under a new name and not overwritten; in the other
        // cases no such file may hold this text.
        Assert.Equal(what == "replaced", Directory.GetFiles(folder, "players-replaced-*").Select(File.ReadAllText).Contains("another file"));

        // Where it can't be written, nothing is confirmed; and as soon as it can, the game goes on.
        await Patience.Until(CanBlock);
        // A new name at each try, so that there is something to write each time. The first ones
        // may still succeed, hence isSure is false; the loop ends when the server refuses with
        // 10000160.
        var tries = 0;
        await Patience.Until(async () =>
        {
            await Rename($"Tam{tries++}", isSure: false);
            return client.Error == 10000160;
        });
        // A plain file has the folder's name here, so File.Delete removes it and the server can
        // make the folder again.
        File.Delete(folder);
        await BackAgain();
        await client.LogIn();
        await Rename("Lumi");
        // Deleted right before the stop, so stopping alone must write the file with the last name.
        Delete();
        await server.Stop();
        using (var store = new Store(file))
            Assert.Equal("Lumi", new Accounts(store).Players.Single().Name);

        // In one step: the server writes into the folder whenever it likes, and one that gets a new file can't be deleted.
        void Delete()
        {
            Directory.Move(folder, folder + "-deleted");
            Directory.Delete(folder + "-deleted", true);
        }

        // False when the server was quicker and has written the folder anew.
        bool CanBlock()
        {
            Delete();
            try
            {
                // If the server has already made the folder again, there is a directory at this
                // path, and writing to it as a file throws UnauthorizedAccessException.
                File.WriteAllText(folder, "in the way");
                return true;
            }
            catch (UnauthorizedAccessException)
            {
                return false;
            }
        }

        // A file that has just been created can exist and still be almost empty, so its length is
        // asked as well as the journal.
        Task BackAgain() => Patience.Until(() => File.Exists(file + "-wal") && new FileInfo(file) is { Exists: true, Length: > 1000 });

        async Task Rename(string name, bool isSure = true)
        {
            await client.Ask("change_user_name", new() { ["user_name"] = name });
            if (isSure)
                Assert.Equal(0, client.Error);
        }
    }

    /// <summary>Most requests only look, and their replies are long.</summary>
    [Fact]
    public async Task Only_requests_that_change_something_are_written()
    {
        // Away from a full hour, which is a change as well.
        await using var server = await TestServer.Start(options => options with { Now = new DateTime(2026, 7, 1, 12, 30, 0, DateTimeKind.Utc) });
        var client = await server.Client().Enter();
        // Asked once before the length is taken, so that whatever a first look at the map brings
        // doesn't count as a change later.
        await client.Ask("world_map", new() { ["news_id"] = "0" });
        var journal = new FileInfo(server.Options.Database + "-wal");
        var length = journal.Length;
        foreach (var action in (string[])["world_map", "getstartgamedata", "getfriendlist", "getuserdeck"])
            await client.Ask(action, new() { ["news_id"] = "0" });
        // FileInfo remembers the length from its first reading; without Refresh the comparison
        // would hold whatever was written.
        journal.Refresh();
        Assert.Equal((0, length), (client.Error, journal.Length));

        await client.Ask("change_user_name", new() { ["user_name"] = "Oriane" });
        journal.Refresh();
        Assert.NotEqual(length, journal.Length);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("", "-wal")]
    [InlineData("", "-last")]
    [InlineData("SQLite format 3\0 and a first page of which nothing can be read, not even whose file it was")]
    public async Task Lost_records_come_back_from_the_copy(string? left, string? beside = null)
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter();
        await client.Ask("change_user_name", new() { ["user_name"] = "Mira" });
        await server.Stop();
        var file = server.Options.Database;
        // The note is read before it is deleted, because one case puts it back without the file to
        // which it belongs.
        var note = File.ReadAllBytes(file + "-last");
        var copy = File.ReadAllBytes(Assert.Single(Copies.Of(file)));
        foreach (var part in (string[])["", "-wal", "-shm", "-last"])
            File.Delete(file + part);
        if (left != null)
            File.WriteAllText(file, left);
        if (beside != null)
            File.WriteAllBytes(file + beside, beside == "-last" ? note : []);

        // Asked again after each start that was given up.
        for (var i = 0; i < 2; i++)
            Assert.Equal(left is { Length: > 0 } ? RecordsFault.Damaged : RecordsFault.Missing,
                (await Assert.ThrowsAsync<RecordsException>(() => server.StartAgain())).Fault);
        // The refused starts have neither changed the copy nor added another, so it is still fit
        // for the repair.
        Assert.Equal(copy, File.ReadAllBytes(Copies.Of(file).Single()));
        Rescue.Replace(file);
        await server.StartAgain();
        await client.LogIn();
        Assert.Equal(500, (int)(await client.Ask("getstartgamedata"))["coin"]!);

        // Without a copy there is nothing to ask, nor a game that "goes on".
        await server.Stop();
        File.Delete(file);
        File.Delete(Copies.Of(file).Single());
        // With neither file nor copy this is a first start: it opens without an exception and
        // begins empty.
        using var store = new Store(file);
        Assert.False(store.IsBehind);
    }

    /// <summary>What the last game there has left beside its own file belongs to none that is put in its place.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Records_can_be_taken_to_a_machine_on_which_others_were_played(bool wasKilledThere)
    {
        await using var server = await TestServer.Start();
        var file = server.Options.Database;
        await server.Client().Enter("Lumi");
        await server.Stop();
        var taken = File.ReadAllBytes(file);

        // Lumi's copies go as well, so everything that later lies beside the file comes from
        // Mira's game.
        foreach (var own in Directory.GetFiles(Path.GetDirectoryName(file)!))
            File.Delete(own);
        await server.StartAgain();
        var client = await server.Client("there-1").Enter("Mira");
        // Nine changes give the journal enough content to do harm if it were applied to Lumi's
        // file.
        for (var i = 0; i < 9; i++)
            await client.Ask("change_user_name", new() { ["user_name"] = $"Mira{i}" });
        var journal = Read(file + "-wal");
        await server.Stop();
        File.WriteAllBytes(file, taken);
        if (wasKilledThere)
            File.WriteAllBytes(file + "-wal", journal);
        // Mira's journal, note and copies are there, but they don't belong to this file: Lumi is
        // read unchanged, and nothing is told as lost.
        using (var store = new Store(file))
            Assert.Equal(("Lumi", false), (new Accounts(store).Players.Single().Name, store.IsBehind));

        // Both players have the first number, but Mira is no copy of Lumi.
        taken[taken.AsSpan().IndexOf("Coins\":500"u8)] ^= 1;
        File.WriteAllBytes(file, taken);
        using (var store = new Store(file))
            Assert.Empty(new Accounts(store).Players);
    }

    /// <summary>The game was killed, and its players' file is lost: what stands only in the journal is newer than any copy.</summary>
    [Fact]
    public async Task A_journal_without_its_file_still_tells_the_last_changes()
    {
        await using var server = await TestServer.Start();
        var client = await server.Client().Enter("Lumi");
        var file = server.Options.Database;
        await server.Stop();
        // Kept from the time before the renaming, as the second stop may renew the copy. Put back
        // below, it knows only Lumi, so the name Mira can come from nowhere but the journal.
        var copy = File.ReadAllBytes(Copies.Last(file)!);
        await server.StartAgain();
        await client.LogIn();
        await client.Ask("change_user_name", new() { ["user_name"] = "Mira" });
        var journal = Read(file + "-wal");
        await server.Stop();
        File.WriteAllBytes(Copies.Last(file)!, copy);
        File.Delete(file);
        File.WriteAllBytes(file + "-wal", journal);

        // Opening refuses although the journal is there: SQLite needs the file to which it
        // belongs. Replace then brings copy and journal together.
        Assert.Equal(RecordsFault.Missing, Assert.Throws<RecordsException>(() => new Store(file)).Fault);
        Rescue.Replace(file);
        using var store = new Store(file);
        Assert.Equal("Mira", new Accounts(store).Players.Single().Name);
    }

    /// <summary>An earlier version began anew where the file was lost.</summary>
    [Fact]
    public async Task A_file_in_which_nobody_ever_played_gives_way_to_a_copy()
    {
        await using var server = await TestServer.Start();
        await server.Stop();
        var file = server.Options.Database;
        // A sound file without players, taken before anybody entered. Later it is put back where a
        // copy with Lumi exists, and that alone makes it Missing rather than a fresh start.
        var empty = File.ReadAllBytes(file);
        await server.StartAgain();
        await server.Client().Enter("Lumi");
        await server.Stop();
        File.WriteAllBytes(file, empty);
        Assert.Equal(RecordsFault.Missing, Assert.Throws<RecordsException>(() => new Store(file)).Fault);
    }

    [Fact]
    public async Task A_copy_begins_with_the_first_player_and_outlives_the_last()
    {
        await using var server = await TestServer.Start();
        var file = server.Options.Database;
        var client = server.Client();
        // The server now knows a log-in id, but no player has entered, and this isn't yet worth a
        // copy, even over a restart.
        await client.Ask("slotchk", new() { ["loginid1"] = client.LogInId });
        await server.Restart();
        Assert.Empty(Copies.Of(file));
        await client.Enter("Lumi");
        // The copy is made some time after the reply, so the test waits for it.
        await Patience.Until(() => Copies.Last(file) != null);

        // Who deletes his records is asked nothing at the next starts, and may still change his mind.
        await client.Ask("userdelete");
        Assert.Equal(0, client.Error);
        // A file without players beside a copy would otherwise be told as lost, but here the
        // player deleted himself: two restarts must go through, and the copy must stay.
        for (var i = 0; i < 2; i++)
            await server.Restart();
        Assert.NotNull(Copies.Last(file));
    }

    /// <summary>The clock was years ahead for some evenings; the folder may have been copied since, which gives all files a new time.</summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(4, 4)]
    [InlineData(4, -1)]
    public async Task Copies_from_the_future_are_in_nobodys_way(int yearsOfFile, int yearsOfName)
    {
        await using var server = await TestServer.Start();
        var file = server.Options.Database;
        await server.Client().Enter("Lumi");
        await server.Stop();
        var today = Assert.Single(Copies.Of(file));
        // Three copies with wrong times. The cases set the date in the name, the time of the file,
        // or both ahead; in the last one the name is a year old and only the file's time lies in
        // the future.
        foreach (var days in (int[])[0, 1, 2])
        {
            var ahead = $"{Path.ChangeExtension(file, null)}-{DateTime.Now.AddYears(yearsOfName).AddDays(days):yyyy-MM-dd}.db";
            File.Copy(today, ahead);
            File.SetLastWriteTimeUtc(ahead, DateTime.UtcNow.AddYears(yearsOfFile));
        }
        File.Delete(today);

        await server.StartAgain();
        await server.Client("test-2").Enter("Mira");
        await server.Stop();
        // Today's copy is written although others seem newer, and it counts as the last one. The
        // three others are still there, which makes four.
        Assert.Equal((today, 4), (Copies.Last(file), Copies.Of(file).Count()));
    }

    /// <summary>Also while the server has it open.</summary>
    static byte[] Read(string file)
    {
        // The server holds the file open for writing, so the reader must allow others to write;
        // File.ReadAllBytes allows them only to read, which Windows enforces.
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
