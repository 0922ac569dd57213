/*
 * Takes the client's table store through its start: a login scene with built-in tables is loaded
 * first, then the downloaded tables come from a packed folder through a file address. One packed
 * file is deleted beforehand to show that loading still finishes and that only this table is
 * absent. The scene source is static, so it is put back after the test.
 */
using Vantoria.Content.Managers;
using Vantoria.Content.Packing;
using Vantoria.Content.Rows;
using Vantoria.Content.Shipped;
using Vantoria.Content.World;
using Vantoria.Engine;
using Vantoria.Game.Core;

namespace Vantoria.Content.Tests;

public sealed class TableStoreTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("tables").FullName;

    /// <summary>
    /// Kept from before the test replaces it, for Dispose to restore; otherwise later tests would
    /// load their scenes from this one's bundle.
    /// </summary>
    readonly Func<string, SceneAsset?> shipped = Scenes.Source;

    public void Dispose()
    {
        Scenes.Source = shipped;
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>With the managers of the main scene, from the packed files to a text on the screen.</summary>
    [Fact]
    public void The_store_loads_the_world_and_goes_on_without_a_lost_table()
    {
        var world = WorldData.Load(ContentBuild.FindFolder());
        new Packer(folder, folder).Run([.. TableBundles.All(world.Tables)]);
        // Deleted after packing, so the schema still lists the table as downloaded while its file
        // can't be fetched.
        File.Delete(Path.Combine(folder, PatchList.Folder, "P_missions.csv"));

        using var run = new HeadlessRun();
        Scenes.Source = MainScene(world).Load<SceneAsset>;
        Scenes.Load("login");
        run.Frames(1);
        QorPatchManager.Instance.SaleUrl = new Uri(folder).AbsoluteUri + "/patch/";
        var store = QorDataTableManager.Instance;
        // Built-in texts are there as soon as the scene is, but item names give an empty string
        // until LoadAllTable has finished.
        Assert.NotEqual("", store.GetText(2000000000));
        Assert.Equal("", store.GetItemNameFromID(Items.RedTicket));

        store.LoadAllTable();
        run.Until(() => store.FinAllLoad);
        Assert.NotEqual("", store.GetItemNameFromID(Items.RedTicket));
        var absent = world.Schema.Tables.Where(table => table.IsDownloaded && store.GetTableData(table.Name) is null);
        Assert.Equal("missions", Assert.Single(absent).Name);
        Assert.All(run.Errors, line => Assert.Contains("P_missions", line));
    }

    static Bundle MainScene(WorldData world)
    {
        var writer = new BundleWriter("Scenes");
        // In place of the paintings that lie beside the bundle.
        foreach (var painting in BuiltInStep.Beside)
            Art.PaintedAtlas.Add(writer, painting, new(-4, -4, 4, 4, 1), isOpaque: false);
        Art.UiAssets.AddTo(writer, world.Folder);
        // Only built-in tables go into the scene; the others must come through the patch folder.
        var tables = world.Tables.All.Where(table => table.Schema.Bundle == TableSchema.BuiltIn)
            .Select(table => TableBundles.Template(table.Schema.Name, table));
        writer.Add(new SceneAsset("login", CoreServices.Templates(world.Folder, tables)));
        return Bundle.Open(writer.ToBytes());
    }
}
