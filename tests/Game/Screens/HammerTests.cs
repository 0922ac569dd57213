/*
 * Checks two ways of improving weapons, and the wording of the time that the work takes.
 * HammerPicks spends experience from the player's pools on the things that are toggled on.
 * HammerBatch lays copies or materials under several things in turn, within a limit of pieces, and
 * keeps the price. The constructor fills the tables that both read, and Lay gives the player his
 * things and materials before it begins a batch.
 */
using Vantoria.Game.Screens.Upgrade.Hammer;
using UPGRADE_TYPE = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.UPGRADE_TYPE;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Items that can be hammered, and the needed materials.</summary>
public sealed class HammerTests : IDisposable
{
    const int Sword = 10001, Foil = 10002, Pole = 10003, Stone = 1000001, Rock = 1000002;

    readonly RulesRun world = new();

    public HammerTests()
    {
        world.Rules.WeaponCategory.Add(1);
        world.Rules.UpgradeCategory.Add(100);
        world.Table("itemmasters", "item_id gage_lv3 gage_lv4 price_lv4", $"{Sword} 100 150 1000", $"{Foil} 100 150 1000", $"{Pole} 100 150 1000");
        // The three weapons are of category 1 and the two materials of category 100, as registered
        // above. The expball columns hold what each level takes to learn: 100 at level 3, 200 at 4
        // and 300 at 5.
        world.Table("itemdatas", "item_id category rank refining_value expball_lv3 expball_lv4 expball_lv5",
            $"{Sword} 1 3 40 100 200 300", $"{Foil} 1 3 30 100 200 300", $"{Pole} 1 2 10 100 200 300", $"{Stone} 100 0 50 0 0 0",
            $"{Rock} 100 0 400 0 0 0");
        world.User.PoolEXP = [1500, 0, 0, 0];
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_pools_give_what_is_left_to_learn_and_no_more()
    {
        var picks = new HammerPicks();
        picks.Begin(UPGRADE_TYPE.IRONHAMMER, 3);
        // 60 at this level, and 200 and 300 for the next.
        Assert.Equal(0, picks.Toggle(Thing(Sword, 3, 40)));
        // 100 less the 40 already learned leaves 60, and 60 + 200 + 300 = 560.
        Assert.Equal(560, picks.UseExp[0]);
        // The Foil starts from nothing and takes 100 + 200 + 300 = 600. That leaves 340 in the
        // pool, too little for the 600 of the Pole, which is therefore refused with a code other
        // than 0.
        Assert.Equal(0, picks.Toggle(Thing(Foil, 3, 0)));
        // 1160 of 1500 are gone.
        Assert.NotEqual(0, picks.Toggle(Thing(Pole, 3, 0)));
        // Toggling a picked thing again takes it out and gives its 560 back, so only the Foil's
        // 600 stay in use.
        picks.Toggle(Thing(Sword, 3, 40));
        Assert.Equal((600, "10002"), (picks.UseExp[0], string.Join(' ', picks.Items)));
        Assert.True(HammerPicks.IsFinished(Thing(Sword, 5, 300)));
    }

    [Theory]
    [InlineData("copies fill it from the start", 4, 0, 0, "10001:3")]
    [InlineData("too few copies wait until the player asks", 3, 0, 0, "")]
    public void Copies_cost_nothing(string why, int copies, int stones, int rocks, string expected)
    {
        // The thing itself counts as one of the copies. Of 4, three can be used up; of 3, only two
        // could be, which is too few, and TakeCopies then lays none at all.
        var batch = Lay(copies, stones, rocks, 5000, Thing(Sword, 3, 0, gauge: 30));
        batch.TakeCopies();
        Assert.True(expected == Used(batch), why);
        Assert.Equal(0, batch.Price);
    }

    /// <summary>
    /// Five stones of 50 give 250, which is gage_lv3 and gage_lv4 together (100 + 150); one rock of
    /// 400 covers that alone. Running out of materials still counts as fitting, but reaching the
    /// limit of pieces does not: with 8 allowed, the second thing gets only 8 - 5 = 3.
    /// </summary>
    [Theory]
    // Two things share one heap; the plain one needs nothing.
    [InlineData(1, 10, 0, 5000, true, "1000001:5 1000001:5")]
    [InlineData(1, 5, 1, 5000, true, "1000001:5 1000002:1")]
    // There is not enough for the second.
    [InlineData(1, 7, 0, 5000, true, "1000001:5 1000001:2")]
    // No more fits under the hammer.
    [InlineData(1, 10, 0, 8, false, "1000001:5 1000001:3")]
    public void Materials_go_to_one_thing_after_the_other(int copies, int stones, int rocks, int most, bool fits, string expected)
    {
        var batch = Lay(copies, stones, rocks, most, Thing(Sword, 3, 0), Thing(Foil, 3, 0), Thing(Pole, 3, 0));
        Assert.Equal((fits, expected), (batch.ChooseByItself(), Used(batch)));
        var pieces = batch.Things.Sum(thing => thing.UseMaterialList.Sum(used => used.UseNum));
        Assert.Equal((pieces, pieces * 3000L), (batch.Pieces, batch.Price));
        batch.Clear();
        // Clear also has to give back the room and the shared heap, or the next choice would start
        // with too little.
        Assert.Equal((0, most, 0), (batch.Pieces, batch.Room, batch.UsedOf(Stone)));
    }

    /// <summary>
    /// Once there are whole days, the smaller units are dropped: 90061 seconds are a day, an hour,
    /// a minute and a second. Below a minute the time is rounded up, so it never reads as nothing.
    /// </summary>
    [Theory]
    [InlineData(90061, "1d")]
    [InlineData(7260, "2h1m")]
    [InlineData(7200, "2h")]
    [InlineData(59, "1m")]
    public void The_smith_tells_how_long_it_takes(int seconds, string expected)
    {
        foreach (var (text, unit) in (ReadOnlySpan<(int, string)>)[(2002083, "d"), (2002084, "h"), (2002085, "m")])
            world.Text(text, unit);
        Assert.Equal(expected, QorUpGradeHammerConfirmationDialog.Words(seconds));
    }

    static QorInventoryInfo Thing(int item, int level, int learned, int gauge = 0) => new(item, level, 1, learned, 0, gauge);

    /// <summary>
    /// Keeps the order of the things and of their materials, and leaves out entries with a count of
    /// 0.
    /// </summary>
    static string Used(HammerBatch batch) =>
        string.Join(' ',
            batch.Things.SelectMany(thing => thing.UseMaterialList).Where(used => used.UseNum > 0).Select(used => $"{used.ItemId}:{used.UseNum}"));

    HammerBatch Lay(int copies, int stones, int rocks, int most, params QorInventoryInfo[] things)
    {
        foreach (var thing in things)
            world.User.SetItemInfo(thing.itemId, thing);
        // Set after the things are stored, since it changes the stored Sword; Lay therefore needs
        // the Sword among its things.
        world.User.GetItemInfo(Sword)!.itemNum = copies;
        (int Item, int Count)[] materials = [(Stone, stones), (Rock, rocks)];
        foreach (var (item, count) in materials)
            world.Own(item, count);
        var batch = new HammerBatch();
        batch.Begin(things.Select(thing => thing.itemId), most);
        return batch;
    }
}
