/*
 * Packs the table bundles into a temporary folder and checks them from both ends: the client's
 * QorTableData must read back the values defined in the world, and packing one step twice must
 * give identical files.
 */
using Vantoria.Content.Packing;
using Vantoria.Content.World;
using Vantoria.Engine;

namespace Vantoria.Content.Tests;

public sealed class TableBundleTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each one packs into a folder of its own, which
    /// Dispose deletes.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("bundles").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>The way of a cell from a definition to the client's look-up, for each kind of column.</summary>
    [Fact]
    public void The_client_reads_the_tables_that_were_packed()
    {
        var world = WorldData.Load(ContentBuild.FindFolder());
        new Packer(folder, folder).Run([.. TableBundles.All(world.Tables)]);

        using var run = new HeadlessRun();
        var items = Open("P_itemdatas");
        // The text column holds no text but a text id: the item's id plus 1000000000.
        Assert.Equal(("itemdatas", 1000000000 + Items.RedTicket), (items.tableName, items.GetIntFromId(Items.RedTicket, "text")));
        Assert.Equal("鳴らされなかった鐘", Open("P_text_event_data").GetStringFromId(StageRows.NameTexts + 407, "mText_JPN"));
        Assert.Equal(1.3f, Open("P_character_ratio").GetFloatFromId(34, "character_ratio"));

        var empty = Open("P_battlepausebannerdata");
        // A table without rows must still know its columns.
        Assert.Equal(0, empty.GetDataCount());
        Assert.True(empty.ContainsKey("banner_id"));
    }

    [Fact]
    public void The_same_world_gives_the_same_bytes()
    {
        var step = TableBundles.All(WorldData.Load(ContentBuild.FindFolder()).Tables).Single(step => step.Name == "P_itemdatas");
        byte[] Pack(string name)
        {
            step.Make(new Outputs(Path.Combine(folder, name)));
            return File.ReadAllBytes(Path.Combine(folder, name, PatchList.Folder, "P_itemdatas.csv"));
        }
        Assert.Equal(Pack("first"), Pack("second"));
    }

    QorTableData Open(string name)
    {
        // The file, though named .csv, is a bundle, and its template bears the same name as the
        // file.
        var template = Bundle.OpenFile(Path.Combine(folder, PatchList.Folder, name + ".csv")).Load<Template>(name)!;
        var table = template.Get<QorTableData>()!;
        table.Init();
        return table;
    }
}
