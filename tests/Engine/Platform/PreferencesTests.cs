/*
 * Checks how preferences are converted, saved, recovered from a damaged file and merged with what
 * another copy has written. Play runs an action in a run of its own on the shared folder, so a
 * value passes from one Play to the next only through the disk. Tests damage or replace the main
 * file between or during such runs and then look at the values and the number of errors.
 */
namespace Vantoria.Engine.Tests;

public sealed class PreferencesTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so no case sees the files of another.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("preferences").FullName;

    string Main => Path.Combine(folder, "preferences.json");

    [Fact]
    public void Values_carry_no_type()
    {
        using var run = new HeadlessRun();
        Preferences.SetString("level", "12");
        Preferences.SetFloat("volume", 0.5f);
        Preferences.SetInts("stages", [3, 5, 7]);
        // An empty list is not stored: the 3, 5, 7 from the line before must still be there.
        Preferences.SetInts("stages", []);
        Preferences.SetStrings("ids", ["a", ""]);
        Preferences.SetString("empty", "");

        // "12" reads as a whole number and as a float. "0.5" is no whole number, so GetInt falls
        // back to the given 9.
        Assert.Equal((12, 12f, "0.5", 9), (Preferences.GetInt("level"), Preferences.GetFloat("level"), Preferences.GetString("volume"),
            Preferences.GetInt("volume", 9)));
        Assert.Equal([3, 5, 7], Preferences.GetInts("stages"));
        Assert.Equal(["a", ""], Preferences.GetStrings("ids"));
        // A stored empty text is a list of one empty string, while a missing key gives an empty
        // list.
        Assert.Equal([""], Preferences.GetStrings("empty"));
        Assert.Equal([-1, -1], Preferences.GetInts("none", -1, 2));
        Assert.Empty(Preferences.GetStrings("none"));
    }

    /// <summary>Content of the disk after the second run, and value that the third one reads.</summary>
    [Theory]
    [InlineData("nothing", 2, 0)]
    [InlineData("torn", 1, 1)]          // half of a file: the version before it counts
    [InlineData("empty", 1, 1)]
    [InlineData("null", 1, 1)]
    [InlineData("null inside", 0, 1)]
    [InlineData("missing", 1, 0)]       // the machine stopped between two renames
    [InlineData("both torn", 0, 2)]
    public void A_torn_write_costs_at_most_the_last_one(string damage, int expected, int errors)
    {
        // The second save moves the first aside: gold is 2 in the main file and 1 in the backup.
        Play(() => Save(1));
        Play(() => Save(2));
        var content = File.ReadAllText(Main);
        if (damage is "torn" or "both torn")
            File.WriteAllText(Main, content[..^3]);
        if (damage == "both torn")
            File.WriteAllText(Path.ChangeExtension(Main, ".bak"), "{\"gold\"");
        if (damage == "empty")
            File.WriteAllText(Main, "");
        if (damage == "null")
            File.WriteAllText(Main, "null");
        // This is still a readable object, so the backup is not asked. Only the value is dropped,
        // which gives 0 and not 1, with one error.
        if (damage == "null inside")
            File.WriteAllText(Main, """{"gold":null}""");
        if (damage == "missing")
            File.Delete(Main);

        Assert.Equal(errors, Play(() => Assert.Equal(expected, Preferences.GetInt("gold"))));
        // The damaged file must not become the backup of the next write.
        Assert.Equal(0, Play(() => Save(4)));
        // With the main file emptied again, the value must come from the backup that Save(4) made:
        // the state that the run before had read.
        File.WriteAllText(Main, "");
        Play(() => Assert.Equal(expected, Preferences.GetInt("gold")));
    }

    [Fact]
    public void Copies_of_the_game_leave_each_others_values_alone()
    {
        Play(() => Save(1));
        Play(() =>
        {
            // Another running copy of the game writes the file.
            File.WriteAllText(Main, """{"gold":"1","slot":"Lumi"}""");
            Assert.Equal("", Preferences.GetString("slot"));
            Save(2);
            Preferences.SetInt("silver", 3);
            // Own changes win over the file, saved (gold 2) or not (silver 3); keys unknown here,
            // such as slot, are taken from it.
            Preferences.Refresh();
            Assert.Equal((2, 3, "Lumi"), (Preferences.GetInt("gold"), Preferences.GetInt("silver"), Preferences.GetString("slot")));
            Preferences.Delete("gold");
        });
        // No Save followed the Delete, yet the next run must find gold gone and silver kept.
        Play(() => Assert.Equal((0, 3, "Lumi"), (Preferences.GetInt("gold"), Preferences.GetInt("silver"), Preferences.GetString("slot"))));
    }

    [Fact]
    public void A_disk_that_cannot_be_written_loses_nothing()
    {
        Play(() => Save(1));
        // A folder with the name of the new file makes the write fail before the main file is
        // touched.
        var inTheWay = Directory.CreateDirectory(Main + ".new");
        using var run = new HeadlessRun(new() { DataFolder = folder });
        Save(2);
        run.Pause(true);
        run.Pause(false);
        run.Frames(1);
        // One error in all, though there were several occasions to save.
        Assert.Single(run.Errors);
        Assert.Contains("\"1\"", File.ReadAllText(Main));

        inTheWay.Delete();
        Preferences.Save();
        run.Pause(true);
        Assert.Contains("\"2\"", File.ReadAllText(Main));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static void Save(int gold)
    {
        Preferences.SetInt("gold", gold);
        Preferences.Save();
    }

    int Play(Action action)
    {
        using var run = new HeadlessRun(new() { DataFolder = folder });
        action();
        // The count is taken before the run is disposed, so errors during disposal are not in it.
        return run.Errors.Count;
    }
}
