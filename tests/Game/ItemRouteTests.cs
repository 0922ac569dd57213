/*
 * Checks that QorMixedRouteTextData names the stages where an item drops, using small drop, stage
 * and text tables.
 */
namespace Vantoria.Game.Tests;

public sealed class ItemRouteTests
{
    [Fact]
    public void An_item_is_found_where_its_stage_lists_it()
    {
        using var world = new RulesRun();
        // Row 1203 gives stage 12 with the text for 3, and row 1501 stage 15 with the text for 1.
        // Item 7 stands twice in 1203, yet the Mill is named once.
        world.Table("world_map_drop_item_list", "id dflg item_id_1 item_id_2 item_id_3", "1203 1 5 7 7", "1301 0 7 0 0",
            "1401 1 5 0 7", "1501 1 7 0 0");
        world.Table("stagedatas", "id stage_name_id", "12 900", "15 901");
        foreach (var (id, text) in (ReadOnlySpan<(int, string)>)[(900, "Mill"), (901, "Field"), (2008553, " normal"), (2008555, " ultimate"),
            (2008556, "nowhere"), (2008557, "*")])
            world.Text(id, text);

        var routes = new QorMixedRouteTextData();
        Assert.Equal("*Mill ultimate*Field normal", routes.getMixedItemRouteTextAll(7).Describe());
        Assert.Equal("nowhere", routes.getMixedItemRouteTextAll(8).Describe());
        Assert.Equal("nowhere", routes.getMixedItemRouteTextAll(-1).Describe());
    }
}
