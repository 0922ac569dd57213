using Vantoria.Content.Packing;
using Vantoria.Content.World;
using Vantoria.Engine;
using Vantoria.Game.Core;
using Vantoria.Game.Resources;

namespace Vantoria.Content.Tests;

public sealed class TableStoreTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("tables").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_store_loads_the_world_and_goes_on_without_a_lost_table()
    {
        var world = WorldData.Load(ContentBuild.FindFolder());
        new Packer(folder, folder).Run([.. TableBundles.All(world.Tables)]);
        File.Delete(Path.Combine(folder, PatchList.Folder, "P_missions.csv"));

        using var run = new HeadlessRun();
        run.Make<QorPatchManager>(patches => patches.SaleUrl = new Uri(folder).AbsoluteUri + "/patch/");
        var store = run.Make<QorDataTableManager>(s => s.IsAssetBundleLoading = true);
        Assert.Equal(0, store.GetIntFromLabel("itemdatas", Items.RedTicket, "text"));
        run.Until(() => store.FinAllLoad);

        Assert.Equal(1000000000 + Items.RedTicket, store.GetIntFromLabel("itemdatas", Items.RedTicket, "text"));
        var absent = world.Schema.Tables.Where(table => table.IsDownloaded && store.GetTableData(table.Name) is null);
        Assert.Equal("missions", Assert.Single(absent).Name);
        Assert.All(run.Errors, line => Assert.Contains("P_missions", line));
    }
}
