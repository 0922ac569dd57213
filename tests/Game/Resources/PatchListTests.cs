/*
 * Covers how the patch manager turns version lists into bundle versions, locations and addresses.
 * A list reaches it as text from the server, as version_info.txt beside installed bundles, or as
 * records on scene objects, and the results are read from file2version and file2loc. Text lists
 * are written before the routine that reads them runs, and that routine has to end before anything
 * is compared.
 */
using static Vantoria.Game.Patches.QorPatchManager;

namespace Vantoria.Game.Tests.Resources;

public sealed class PatchListTests : IDisposable
{
    readonly PatchRun run = new();
    readonly DirectoryInfo installed = new(Path.Combine(App.ContentFolder, "PreInstallAssetBundle"));

    public void Dispose()
    {
        run.Dispose();
        // DirectoryInfo remembers the first answer of Exists, so it must not be asked before the
        // test has created the folder. Bundles left here would be found by later tests that read
        // installed ones.
        if (installed.Exists)
            installed.Delete(true);
    }

    [Fact]
    public void Each_sound_entry_names_a_bundle()
    {
        // The Replace turns the blank after P_D's entry into a carriage return, so that entry ends
        // in one before its newline.
        run.PublishList("""
            P_A.csv:3:N,sub/P_B.csv:5:R P_C: 7:X
            P_D.csv:8:N 
            P_A.csv:9:N,P_E.csv:many:N,MajorVersion:4:0,EngineVersion:2.1:0
            VersionHash:abc,P_F.csv:1:C
            """.Replace(":8:N ", ":8:N\r", StringComparison.Ordinal));
        LoadList();
        // P_A keeps its first version, 3, and not the later 9, and P_B loses its folder. P_D gets
        // None although P_A's plain N gives Network, since a carriage return follows its letter.
        // P_E has no number for a version and is left out, as is P_C.
        Assert.Equal(
            [("P_A", 3, PatchLocation.Network), ("P_B", 5, PatchLocation.Resource), ("P_D", 8, PatchLocation.None), ("P_F", 1, PatchLocation.Common)],
            run.Patches.file2version.Select(entry => (entry.Key, entry.Value, run.Patches.file2loc[entry.Key])));
        Assert.Equal(("2.1", "4"), (run.Patches.networkEngineVersion, run.Patches.networkMajorVersion));
    }

    /// <summary>The list comes from outside: its names become parts of addresses and paths.</summary>
    [Theory]
    [InlineData("../../players.db")]
    [InlineData("..%2F..%2Fplayers")]
    [InlineData(@"..\..\players")]
    [InlineData("players?.csv")]
    [InlineData(".csv")]
    public void No_name_leads_out_of_the_patch_folder(string name)
    {
        run.PublishList($"{name}:1:N\nP_A.csv:1:R");
        LoadList();
        Assert.All(run.Patches.file2version.Keys, key =>
        {
            // LocalPath resolves plain dot segments and decodes %2F, so a name that climbs out
            // changes the parent folder seen here. A name may also be refused altogether, as just
            // the accepted keys are checked.
            Assert.Equal("android", Path.GetFileName(Path.GetDirectoryName(new Uri(run.Patches.GetPlatformPath(key)!).LocalPath)));
            Assert.Equal("android_output", Path.GetFileName(Path.GetDirectoryName(new Uri(run.Patches.GetResourcePath(key)).LocalPath)));
        });
        // Assert.All passes on an empty collection, so this proves that the list was read and that
        // reading went on after the odd name.
        Assert.Contains("P_A", run.Patches.file2version.Keys);
    }

    [Fact]
    public void Installed_bundles_are_taken_unless_the_server_has_newer_or_they_are_damaged()
    {
        string[] names = ["P_Same", "P_Newer", "P_Broken"];
        var folder = installed.CreateSubdirectory("android_output").FullName;
        foreach (var name in names)
        {
            var writer = new BundleWriter(name);
            writer.Add(PatchRun.Text(name, "installed"));
            File.WriteAllBytes(Path.Combine(folder, name + ".csv"), writer.ToBytes());
            // P_Newer is 5 here against 4 installed. The other two are equal, which is enough for
            // an installed copy to be preferred.
            run.Publish(name, name == "P_Newer" ? 5 : 4, PatchRun.Text(name, "from the server"));
        }
        // Has to follow the loop, which wrote a sound bundle under this name.
        File.WriteAllText(Path.Combine(folder, "P_Broken.csv"), "no bundle");
        File.WriteAllText(Path.Combine(folder, "version_info.txt"), "P_Same.csv:4:R,P_Newer.csv:4:C,P_Broken.csv:4:R,P_Here.csv:1:C");

        run.StartGame(patches => patches.loadingResourcePatchList = true);
        Assert.Equal(["installed", "from the server", "from the server"], names.Select(run.Read));
        Assert.Equal(["P_Newer.csv?5", "P_Broken.csv?4"], run.Downloads);
        // P_Here is marked C in the installed list, yet its location is Resource: for installed
        // bundles the list's letter does not decide.
        Assert.Equal(PatchLocation.Resource, run.Patches.file2loc["P_Here"]);
    }

    /// <summary>The same two lists as records on objects.</summary>
    [Fact]
    public void Lists_are_also_read_from_records()
    {
        run.StartGame();
        // The extension of P_A.bytes is dropped, the second P_B is reported and ignored, and the
        // type 7 of P_X becomes None.
        Read(run.Patches.analizeNetworkPatchList(Record(("P_A.bytes", 4, 0), ("P_B", 4, 0), ("P_B", 9, 0), ("P_X", 1, 7))));
        // P_A is as new as the server's and moves to Resource, P_B with 3 against 4 stays on
        // Network, and P_C is added. This depends on the network list having been read to its end
        // first.
        Read(run.Patches.analizeResoucePatchList(Record(("P_A", 4, 2), ("P_B", 3, 1), ("P_C", 1, 1))));
        Read(run.Patches.analizeNetworkPatchList(new SceneObject("Empty")));
        Assert.Equal(
            [("P_A", 4, PatchLocation.Resource), ("P_B", 4, PatchLocation.Network), ("P_X", 1, PatchLocation.None),
                ("P_C", 1, PatchLocation.Resource)],
            run.Patches.file2version.Select(entry => (entry.Key, entry.Value, run.Patches.file2loc[entry.Key])));
        Assert.Equal(["file2version file is found!? ->P_B", "analizeNetworkPatchList() vinfo null error!!"], run.Run.Errors);

        void Read(System.Collections.IEnumerator steps)
        {
            var reading = run.Patches.StartRoutine(steps)!;
            run.Run.Until(() => reading.Done);
        }

        static SceneObject Record(params (string Name, int Version, int Type)[] bundles)
        {
            var record = new SceneObject("Record").Add<QorVersionInfoData>();
            foreach (var (name, version, type) in bundles)
                record.Add(name, version, type);
            record.Encode();
            return record.Object;
        }
    }

    /// <summary>An underscore in the content's hash asks for addresses that no cache on the way knows.</summary>
    [Theory]
    [InlineData("new_content", false)]
    [InlineData("newcontent", true)]
    public void The_hash_decides_whether_addresses_tell_the_version(string hash, bool tellsVersion)
    {
        // Written directly, since PublishList would store an MD5 in hex, which cannot contain an
        // underscore.
        File.WriteAllText(run.PathOf("android/version_hash.txt"), hash);
        LoadList();
        run.Patches.SetupQueryStringMode();
        run.Patches.LoadAssetBundle("P_helplist");
        // Waits for the request alone; its address is recorded before any answer arrives.
        run.Run.Until(() => run.Downloads.Count > 0);
        Assert.Equal(tellsVersion, run.Downloads[0] == $"P_helplist.csv?{run.Patches.file2version["P_helplist"]}");
    }

    [Fact]
    public void A_staging_server_has_a_folder_of_its_own()
    {
        run.StartGame(patches =>
        {
            (patches.urlType, patches.QorDebugUrl, patches.AndroidVersionName) = (UrlType.QorDebug, "https://staging/", "St2");
            patches.stagingFolderNames = ["one", "two", "three", "four"];
        });
        // St2 picks the second of the four folder names and appends it, giving androidSt2two. St5
        // lies beyond the four and gets no suffix.
        Assert.Equal("https://staging/androidSt2two/version_info.txt", run.Patches.GetPlatformPath("version_info.txt"));
        run.Patches.AndroidVersionName = "St5";
        Assert.Equal("https://staging/androidSt5/a", run.Patches.GetPlatformPath("a"));
        (run.Patches.urlType, run.Patches.SaleUrl, run.Patches.isTegra) = (UrlType.Sale, "https://sale/", true);
        Assert.Equal(("https://sale/tegra/a", "https://sale/GameServer/b"),
            (run.Patches.GetPlatformPath("a"), run.Patches.GetGameServerURLPath("b")));
    }

    void LoadList()
    {
        run.StartGame();
        var list = run.Patches.StartRoutine(run.Patches.WaitLoadPatchList())!;
        run.Run.Until(() => list.Done);
    }
}
