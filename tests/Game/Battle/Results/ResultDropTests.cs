/*
 * Checks how the drops noted in a battle record become the boxes and balls of the result. A
 * ResultRun supplies the record and the user's items, and Drop marks things as taken from an
 * enemy. ResultDrops is then built straight from that state, or the whole screen is opened to
 * question QorBattleResultManager. The tests change the record between two constructions, so the
 * order of their steps is part of what they check.
 */
using Vantoria.Game.Battle.Results;
using TreasureType = Vantoria.Game.Battle.Results.QorBattleResultConst.TreasureType;

namespace Vantoria.Game.Tests.Battle.Results;

/// <summary>Drops of a battle that appear in the result.</summary>
public sealed class ResultDropTests
{
    [Fact]
    public void Boxes_more_hold_what_was_seen_and_both_screens_agree()
    {
        // The two dropped boxes hold 110 and 111, the planned extra ones 140, 110 and 141. On a
        // treasure ship the places 0 and 2 are replaced, since 140 and 141 were not seen in the
        // battle, while 110 at place 1 was. Two boxes and three extra ones make a boxCount of 5.
        using var run = new ResultRun();
        run.State.SelectBattleType = BattleType.TreasureShip;
        run.Battle.Report.seed = 7;
        run.Drop(DropItemType.JewelBox, 2);
        run.Record.extend_box_drops_ejbd_0 = [140, ResultRun.FirstItem, 141];
        var first = Jewels(new(isResult: false));
        var second = new ResultDrops(isResult: true);
        Assert.Equal(first, Jewels(second));
        Assert.Equal(5, second.boxCount);
        Assert.All(first, id => Assert.InRange(id, ResultRun.FirstItem, ResultRun.FirstItem + 1));
        Assert.Equal([0, 2], run.Battle.Report.Jewels.Replaced.Keys.Order());

        // In other battles they hold the planned items.
        run.State.SelectBattleType = BattleType.NormalBattle;
        // The battle type is read anew by each construction, so the same record now gives back its
        // plan unchanged.
        Assert.Equal([140, ResultRun.FirstItem, 141], Jewels(new(isResult: true)));

        static List<int> Jewels(ResultDrops drops) =>
            [.. drops.rainbow.Where(box => box.dropItemtype == DropItemType.plusJewel).Select(box => box.itemID)];
    }

    /// <summary>Balls taken, and whether its icon says that no more fit.</summary>
    [Theory]
    [InlineData(ResultRun.Weapon, 90, true)]
    [InlineData(ResultRun.Weapon, 89, false)]
    [InlineData(ResultRun.Material, 0, false)]      // learns nothing
    public void Only_what_has_learned_all_it_can_is_marked(int item, int taken, bool isFull)
    {
        // The fourth value of the item info is the number of balls taken. The table lets a weapon
        // take 90, so 89 leaves room. The material can take 0, and having taken 0 must not count
        // as being full.
        using var run = new ResultRun();
        run.User.SetItemInfo(item, new(item, 1, 1, taken, 0, 0));
        var icon = new SceneObject("Icon").Add<QorItemIconGUI>();
        icon.maxSprite = new SceneObject("Full").Add<Sprite>();
        icon.Init(item, anime: false, newicon: false, level: 1);
        Assert.Equal(isFull, icon.maxSprite.Enabled);
    }

    [Fact]
    public void Many_thieves_bring_boxes_and_without_any_only_experience_from_skills_is_given()
    {
        // Two calls of Drop fill two enemies, and the lists of carried boxes have one place for
        // each: 150 belongs to the first enemy, 151 to the second.
        using var run = new ResultRun();
        run.Drop(DropItemType.WoodBox, 1);
        run.Drop(DropItemType.WoodBox, 1);
        run.Battle.Report.carried = [150, 151];
        (run.Record.extend_box_drops_mtb_0, run.Record.extend_box_drops_mtb_send_0) = ([150, 151], [0, 0]);
        run.Record.extend_box_drops_ftbd = [152];
        // Places 1 to 4 are the balls given by skills for weapon, prince, acce and princeAcce.
        // Their four different counts would show two places that were swapped.
        run.Record.summaryDropItemSystem = [0, 1, 2, 3, 4, 0, 0, 0];
        var drops = new ResultDrops(isResult: true);
        Assert.Empty(drops.rainbow);
        Assert.Equal((1, 2, 3, 4), (drops.weapon.Count, drops.prince.Count, drops.acce.Count, drops.princeAcce.Count));

        // Only the second enemy now has thieves, so its 151 and the extra 152 appear, and 150
        // stays out. Building the drops also writes to the record: 151 is put into the list to
        // send, at the place of its enemy.
        run.Record.waveDatas![0].enemyPops[1].getThiefCount = 5;
        Assert.Equal([151, 152], new ResultDrops(isResult: true).rainbow.Select(box => box.itemID));
        Assert.Equal([0, 151], run.Record.extend_box_drops_mtb_send_0);
    }

    [Fact]
    public void Of_two_equal_new_things_only_the_first_is_new()
    {
        // The boxes hold 110 and 111 from the first enemy and 110 again from the second, because
        // Drop starts at FirstItem each time.
        using var run = new ResultRun();
        run.Drop(DropItemType.ThiefBox, 2);
        run.Drop(DropItemType.ThiefBox, 1);
        run.Open();
        var result = QorBattleResultManager.Instance;
        Assert.Equal(3, result.getTreasureArray(TreasureType.thief).Count);
        Assert.Empty(result.getTreasureArray(TreasureType.jewel));
        // Asking takes a box out of the queue, so the order of these calls matters. The first 110
        // is new and the second is not. The third call finds no 110 any more, and only 111 is left
        // in the queue.
        Assert.True(result.haveTreasure(TreasureType.thief, ResultRun.FirstItem));
        Assert.False(result.haveTreasure(TreasureType.thief, ResultRun.FirstItem));
        Assert.False(result.haveTreasure(TreasureType.thief, ResultRun.FirstItem));
        Assert.Single(result.rainbowQueue);
    }
}
