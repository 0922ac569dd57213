/*
 * Loads the sample content, puts one fault into its tables in memory, and expects the checks to
 * name the place. The tests of table rows go through WorldCheck.Run, which takes tables and texts
 * together; the one about stages calls CheckPlaces on definitions made in code. Each test that
 * writes to a table loads the world for itself first.
 */
using Vantoria.Content.Rows;
using Vantoria.Content.World;

namespace Vantoria.Content.Tests;

public class WorldCheckTests
{
    /// <summary>
    /// The last argument is the field that gets the blame, which is not always the changed one. A
    /// prob_001 of 1000 is reported at prob_sum, and an emptied mid_2 at mnum_2.
    /// </summary>
    [Theory]
    [InlineData("itemdatas", 10001, "text", 1999999999, "text")]
    [InlineData("stagedatas", 101, "stage_boss_id", 5, "stage_boss_id")]
    [InlineData("dropgroups", 15, "item_001", 444, "item_001")]
    [InlineData("dropgroups", 15, "prob_001", 1000, "prob_sum")]
    [InlineData("enemypops", 1010101, "prob_01", 0, "prob_total_val")]
    [InlineData("stagedatas", 101, "max_wave", 9, "max_wave")]
    [InlineData("draw_items", 1001, "weight", 0, "weight")]
    [InlineData("prizes", 4, "item_id", 950001, "item_id")]
    [InlineData("mst_item_unions", 1010001, "rid", 0, "rid")]
    [InlineData("mst_item_unions", 1010001, "mid_2", 0, "mnum_2")]
    [InlineData("mst_stage_event_use_material", 10031, "item_id_1", 1000001, "item_id_1")]
    [InlineData("itemmasters", 10001, "price_lv2", 0, "price_lv2")]
    [InlineData("textdata", 2000001, "mText_ENG", "Level", "mText_ENG")]
    [InlineData("text_startup_data", 800000921, "mText_ENG", "6", "mText_ENG")]
    public void A_fault_is_found_and_named(string table, int row, string column, object value, string field)
    {
        var world = WorldData.Load(ContentBuild.FindFolder());
        // The two arms share no type, so each converts to the type of the cell. A value that is
        // neither int nor string would fail at the cast.
        world.Tables[table].Find(row)![column] = value is int number ? number : (string)value;

        // Only the first problem counts, so a fault with consequences must be reported before
        // them.
        var problem = WorldCheck.Run(world.Tables, world.Texts).First();

        Assert.Equal(($"{table} {row}", field), (problem.Row, problem.Field));
    }

    [Fact]
    public void An_enemy_outside_the_ten_put_points_is_found()
    {
        var world = WorldData.Load(ContentBuild.FindFolder());
        var pop = world.Tables["enemypops"].Add(1010111, "test");
        // One enemy with weight 1 and a total of 1 agree with each other, so the sum gives no
        // cause for complaint.
        pop["enemy_id_01"] = Enemies.Mothling.Id;
        pop["prob_01"] = 1;
        pop["prob_total_val"] = 1;

        Assert.Contains(WorldCheck.Run(world.Tables, world.Texts), problem => problem.Row == "enemypops 1010111");
    }

    [Fact]
    public void A_stage_needs_a_field_for_each_wave()
    {
        Pop?[] wave = [Enemies.Mothling];
        // The guest stage has three waves and names 101 as its place, while 101 has two. Listed
        // before 101 it passes; listed after it, wave 3 is missed. The order of the list is thus
        // part of the rule.
        StageDef first = new(101, ("First", "一"), Items.Stone, [wave, wave]), guest = new(102, ("Guest", "客"), Items.Stone, [wave, wave, wave]) { Place = 101 };

        Assert.Empty(WorldCheck.CheckPlaces([guest, first]));
        Assert.Contains("wave 3", Assert.Single(WorldCheck.CheckPlaces([first, guest])).Message, StringComparison.Ordinal);
    }
}
