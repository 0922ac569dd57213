using Vantoria.Content;
using Vantoria.Content.Managers;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Game.Tests.Net;

/// <summary>The tables of the sample world, with rows in empty tables, so that every action has something to return.</summary>
static class FullWorld
{
    static readonly (string Table, string Csv)[] more =
    [
        ("events", "*stage_id:int,event_type:int,coin_price:int\n107,16,1000"),
        ("mst_item_unions", "*union_id:int,rid:int,need_coin:int,mid_1:int,mnum_1:int\n1000005,970002,300,1000001,2"),
        ("mst_supporter_evolution", "*id:int,s_id:int,evol_id:int,e_item_id:int,e_item_num:int,coin:int\n1,2500001,2500004,2510001,1,100"),
        ("mst_plusone_datas", "*item_id:int,group_01:int,plus_cap_min:int,plus_cap_max:int\n1000002,1,0,10"),
        ("mst_plusone_group_datas", "*group_id:int,chara_01:int\n1,5"),
        ("mst_frontier_item_unions", "*id:int,item_id:int,planet_id:int,mid_1:int,mnum_1:int\n1,950001,300101,1000001,1"),
        ("mst_achievements", "*id:int,mflg:int,condition1:int,condition1_num_1:int,mGetNameTxtID:int,item_id_1:int\n7,1,1,1,5,1000001"),
        ("mst_quests", "*quest_id:int,mCompletedConditionID:int,mCompletedConditionValue:int\n300,500,1"),
    ];

    static readonly Lazy<(WorldData Data, string Folder)> world = new(() =>
    {
        var data = WorldData.Load(ContentBuild.FindFolder());
        foreach (var (table, csv) in more)
            data.Tables[table].Merge(table, csv, data.Problems);
        Assert.Empty(data.Problems);
        var target = Path.Combine(AppContext.BaseDirectory, "packed-full");
        new Packer(data.Folder, target).Run([.. TableSteps.All(data.Tables), FileSteps.Protocol(data.Folder)]);
        // Prices must not differ from day to day.
        File.WriteAllText(Path.Combine(target, "world", "sales.csv"), "*kind:int,percent:int\n");
        return (data, Path.Combine(target, "world"));
    });

    /// <summary>Folder of the tables, for the server.</summary>
    public static string Folder => world.Value.Folder;

    /// <summary>Gives the game the tables, as the title does it, and the texts as the main scene spreads them.</summary>
    public static void LoadInto(QorDataTableManager tables)
    {
        var data = world.Value.Data;
        foreach (var table in data.Tables.All)
            tables.Register(table.Schema.Name, tables.Object.Child(table.Schema.Name).With<QorTableData>(rows => TableBundles.Fill(rows, table)));
        tables.textDataEntryArray = CoreServices.Templates(data.Folder, [TableBundles.Template("PatchErrorData", data.Tables["PatchErrorData"])])
            .Select(manager => manager.Get<QorDataTableManager>()).First(manager => manager != null)!.textDataEntryArray;
    }
}
