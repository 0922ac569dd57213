/*
 * Packs tiny steps into a folder of its own and checks which bundles are made again, which
 * versions they get and which steps hide an input. Bundle makes a step, Pack runs some with a new
 * Packer, and Versions reads the list that is left on disk. What one run knows of the last
 * therefore comes from outside the Packer object.
 */
using Vantoria.Content.Packing;

namespace Vantoria.Content.Tests;

public sealed class PackerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("pack").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// The content is both input and output, so a changed text is noticed as a changed input.
    /// </summary>
    static PackStep Bundle(string name, string content) =>
        new(name, inputs => inputs.Add(content), outputs => outputs.Bundle(name, System.Text.Encoding.UTF8.GetBytes(content)));

    /// <summary>
    /// Gives the names of what was really packed, sorted, so tests don't depend on the order of
    /// work.
    /// </summary>
    IEnumerable<string> Pack(params PackStep[] steps) => new Packer(folder, folder).Run(steps).Order();

    Dictionary<string, int> Versions() =>
        File.ReadAllText(Path.Combine(folder, PatchList.Folder, "version_info.txt")).Split('\n', StringSplitOptions.RemoveEmptyEntries)
            // Sizes have entries of two parts.
            .Select(line => line.Split(':')).Where(entry => entry.Length == 3).ToDictionary(entry => entry[0], entry => int.Parse(entry[1]));

    [Fact]
    public void Only_what_changed_is_packed_and_gets_a_new_version()
    {
        Assert.Equal(["P_a", "P_b", "P_c"], Pack(Bundle("P_a", "one"), Bundle("P_b", "two"), Bundle("P_c", "three")));
        var first = Versions();
        Assert.Empty(Pack(Bundle("P_a", "one"), Bundle("P_b", "two"), Bundle("P_c", "three")));

        // P_c is left out here, so its entry and its file have to disappear, while P_b keeps its
        // version.
        Assert.Equal(["P_a"], Pack(Bundle("P_a", "changed"), Bundle("P_b", "two")));

        var second = Versions();
        Assert.Equal((first["P_a.csv"] + 1, first["P_b.csv"]), (second["P_a.csv"], second["P_b.csv"]));
        Assert.False(second.ContainsKey("P_c.csv"));
        Assert.False(File.Exists(Path.Combine(folder, PatchList.Folder, "P_c.csv")));
    }

    [Fact]
    public void A_step_that_forgets_an_input_is_found()
    {
        var word = "old";
        // The output follows the variable, but the input is always the same "b". Changing the word
        // is thus invisible to an ordinary run.
        PackStep forgetful = new("P_b", inputs => inputs.Add("b"), outputs => outputs.Bundle("P_b", System.Text.Encoding.UTF8.GetBytes(word)));
        Pack(Bundle("P_a", "one"), forgetful);
        word = "new";
        // P_c was never packed, so there is nothing to compare it with and it isn't reported.
        Assert.Equal(["P_b"], new Packer(folder, folder).FindForgetful([Bundle("P_a", "one"), forgetful, Bundle("P_c", "not packed yet")]));
    }

    /// <summary>All of them take minutes. Each day another part has its turn, in the world that was packed from one change to the next.</summary>
    [Fact]
    public void Steps_of_the_world_name_all_that_they_depend_on()
    {
        const int parts = 30, cheap = 10;
        var part = Clock.Utc.DayOfYear % parts;
        // The letters of a name add up to its part: P_a gives 80 + 95 + 97 = 272, and 272 % 30 =
        // 2, so it has its turn on days 2, 32, 62 and so on. Steps that cost more than 10 are left
        // out.
        Assert.Empty(ContentBuild.FindForgetful(ContentBuild.FindFolder(), step => step.Cost <= cheap && step.Name.Sum(letter => letter) % parts == part));
    }

    [Fact]
    public void A_cleared_folder_does_not_reuse_the_version_of_other_contents()
    {
        Pack(Bundle("P_a", "one"));
        var before = Versions()["P_a.csv"];
        // The list of versions goes too, so the next run can't count on from it. Packing makes the
        // folder again, which Dispose needs.
        Directory.Delete(folder, recursive: true);

        Pack(Bundle("P_a", "two"));
        Assert.NotEqual(before, Versions()["P_a.csv"]);
    }

    [Fact]
    public void A_source_changed_after_the_build_does_not_name_what_the_old_program_makes()
    {
        var path = Path.Combine(ContentBuild.FindFolder(), "Art", "Canvas.cs");
        var compiled = File.ReadAllBytes(path);
        Assert.Equal(compiled, CompiledSources.Content(path));
        Assert.Empty(CompiledSources.Content(path + ".new"));

        var checksum = System.Security.Cryptography.SHA256.HashData(compiled);
        // One byte more no longer fits the checksum, so the checksum takes the place of the
        // content, as it does when there is no source at all.
        Assert.Equal(checksum, CompiledSources.Choose([.. compiled, 1], checksum));
        Assert.Equal(checksum, CompiledSources.Choose(null, checksum));
    }
}
