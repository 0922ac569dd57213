using Vantoria.Game.Screens.Party.PlusOne;

namespace Vantoria.Game.Tests.Screens;

/// <summary>The companions who may open a gift box, and its effect on their traits.</summary>
public sealed class GiftBoxTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_box_is_opened_by_whom_it_is_made_for_while_his_plus_fits_and_lists_nobody_twice()
    {
        world.Table("itemdatas", "id category sort", "3 0 9", "4 0 8", "5 0 7", "6 0 6", "7 0 5", "2570001 257 2", "2570002 257 1", "1000001 100 0");
        world.Table("mst_plusone_datas", "id group_01 group_02 plus_cap_min plus_cap_max", "2570001 1 2 1 3");
        world.Table("mst_plusone_group_datas", "id chara_01 chara_02 chara_03", "1 3 4 5", "2 4 6 7");
        foreach (var item in (int[])[2570001, 2570002, 1000001])
            world.Own(item);
        // The player lacks the last one; the others have a plus of 0, 1, 3 and 4.
        foreach (var (member, copies) in ((int, int)[])[(3, 1), (4, 2), (5, 4), (6, 5)])
            world.Own(member, copies, level: 10);

        var boxes = GiftBox.AllOwned();
        Assert.Equal([2570002, 2570001], boxes.Select(box => box.Id));
        Assert.Equal([7, 6, 5, 4, 3], boxes[1].Targets());
        Assert.Equal([5, 4], boxes[1].Openers().Select(member => member.ID));
    }

    [Theory]
    // Nothing changes.
    [InlineData(12, 2, "1 2")]
    // The third further copy changes the second trait; the next one leaves it so.
    [InlineData(13, 3, "1 7!")]
    [InlineData(13, 4, "1 7")]
    // The last copy has its own row.
    [InlineData(12, 11, "9! 2")]
    // These companions get a trait with each copy.
    [InlineData(401, 3, "1 5 6!")]
    public void One_more_gift_leaves_old_traits_and_marks_new_ones(int job, int copies, string expected)
    {
        world.Table("characteristic_list_datas", "id abi_1 abi_2", "10000012 1 2", "10000013 1 2", "10000401 1 0");
        world.Table("characteristic_new_datas", "id abi_1 abi_2", "120000011 9 2");
        world.Table("characteristic_change_datas", "id abi_1 abi_2", "130003 1 7");
        world.Table("characteristic_release_datas", "id abi_1 plus_1 abi_2 plus_2 abi_3 plus_3", "4010000 5 1 6 3 8 5");
        world.State.MaxOriginalNPCID = 599;
        world.Own(job, copies);

        var traits = world.Run.Make<QorCharacteristicInfo>().TraitsAfterGift(job, weapon: 0);
        Assert.Equal(expected, string.Join(' ', traits.Select(trait => $"{trait.Trait}{(trait.IsNew ? "!" : "")}")));
    }
}
