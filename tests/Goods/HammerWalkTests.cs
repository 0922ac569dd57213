/*
 * Marks two items in the equipment list, one that needs materials and one that doesn't, and
 * improves both with one hammer. The values expected at the end are noted before the work starts,
 * and Check compares them once on the screen and once after a restart. The request is cut in
 * between, and the outcome must be the same whichever half of it is lost. A second test empties
 * the jars and finds the hammer refused.
 */
using Vantoria.Game.Screens.Upgrade.Hammer;
using ITEM_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.ITEM_TYPE;
using SCENE_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.SCENE_TYPE;

namespace Vantoria.Goods.Tests;

/// <summary>Many things of the list go under one hammer.</summary>
public sealed class HammerWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);
    QorItemEquipUpgrade loft = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    QorItemEquipChange List => loft.EquipChange!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Fine_things_get_their_materials_and_everything_is_finished_at_once(bool arrives)
    {
        game.EnterRichMap();
        loft = game.OpenRoom<QorItemEquipUpgrade>("EquipUpGrade");
        loft.DrawEquipChange(ITEM_TYPE.ACCSE);
        game.Run.Seconds(1);
        game.Touch("TapHammerSelectButton");
        // The help appears the first time.
        game.Until(() => QorPopUpManager.Instance.CheckDrawtutorials());
        game.ReadHelp();
        game.Touch("TapIronHammerButton");
        game.Until(() => List.Picks.IsOn);
        game.Run.Seconds(1);

        // One item that needs materials, and one that does not.
        int[] things = [Mark(fine: true), MarkPlainWeapon()];
        Assert.Equal(2, List.Picks.Items.Count);
        // Noted before the hammer falls: the sum is what both items together will take from the
        // jars.
        var (level, learned) = (Player.GetLevel(), List.Picks.UseExp.Sum());
        var pool = Saved();
        game.Touch("TapHammerUpgradeButton");
        game.Until(() => loft.SceneType == SCENE_TYPE.HAMMER);
        game.Run.Seconds(1);
        // Neither without materials nor without money.
        Refused();
        game.Touch("TapRandomSelectionButton");
        var (gold, price) = (Player.Gold, loft.HammerBelt!.Batch.Price);
        Assert.True(loft.HammerBelt.Batch.IsReady && price > 0);
        // One coin short: at a price of 1000 the player has 999, which must still be refused.
        Player.Gold = price - 1;
        Refused();
        // Put back before the work, since Check expects exactly this amount less the price.
        Player.Gold = gold;
        // The weapon needs nothing; the materials for the other item are chosen anyway.
        game.Touch("TapSelectItemListArrowRButton");
        game.Touch("TapUpGradeButton");
        // The refusals must not have caused errors. After the cut below, errors would prove
        // nothing.
        Assert.Empty(game.Run.Errors);

        // The request gets lost on its way, or only the answer.
        game.Cut("blacksmith", arrives);
        game.Touch("TapOkButton");
        game.Touch("TapYes");
        game.Until(() => List.NetWorkForHammer.IsAtWork);
        // The back key is pressed at each look, so the show is skipped and not watched to its end.
        game.Until(() =>
        {
            loft.inputBackButtonEvent();
            return !List.NetWorkForHammer.IsAtWork;
        });
        game.Until(() => loft.SceneType == SCENE_TYPE.CHANGE);
        Check();
        Assert.False(List.Picks.IsOn);

        game.Restart();
        game.EnterRichMap();
        Check();

        // Expects a popup instead of the work, and closes it so that the next touch reaches the
        // screen.
        void Refused()
        {
            game.Touch("TapUpGradeButton");
            game.Run.Seconds(1);
            Assert.True(QorPopUpManager.Instance.CheckDrawPopUp());
            game.Touch("TapOK");
            game.Until(() => !QorPopUpManager.Instance.CheckDrawPopUp());
        }

        // Called before and after the restart, so it reads only the player's data and nothing from
        // the loft, whose object belongs to the first run.
        void Check()
        {
            Assert.Equal((gold - price, pool - learned), (Player.Gold, Saved()));
            // Both must end at level 5 and mastered, so the plain weapon is finished along with
            // the fine item.
            Assert.All(things, thing => Assert.Equal((5, 1), (Player.GetItemLevel(thing), Player.GetItemInfo(thing)!.itemMaster)));
            Assert.True(Player.GetLevel() >= level && learned > 0);
        }
    }

    [Fact]
    public void No_hammer_is_taken_that_the_jars_could_not_feed()
    {
        game.EnterRichMap();
        loft = game.OpenRoom<QorItemEquipUpgrade>("EquipUpGrade");
        loft.DrawEquipChange(ITEM_TYPE.WEAPON);
        game.Run.Seconds(1);
        // With full jars 0 means that nothing stands in the way, so the refusal below comes from
        // the empty jars alone.
        Assert.Equal(0, List.WhyNoHammer());
        Player.PoolEXP = [0, 0, 0, 0];
        // The callback would be run for a chosen hammer, and fails the test if the touch gets
        // through.
        List.HammerSelectDialog.SetUpDialog((_, _) => Assert.Fail("It would improve nothing."));
        game.Run.Seconds(1);
        Assert.Equal("btn_off", List.HammerSelectDialog.Iron.Button.NormalSprite);
        game.Touch("TapIronHammerButton");
        game.Until(() => QorPopUpManager.Instance.CheckDrawPopUp());
    }

    /// <summary>
    /// The four jars have the indices 0 to 3. Only their total is compared, since the two items
    /// draw on different ones.
    /// </summary>
    static int Saved() => Enumerable.Range(0, 4).Sum(Player.GetPoolEXP);

    int MarkPlainWeapon()
    {
        // The last page has the items of all trades.
        List.Pages.Show(List.CategoryList.Count, List.CategoryList.Count - 1);
        game.Run.Seconds(1);
        return Mark(fine: false);
    }

    /// <summary>
    /// Picks the first item on the current page whose need for materials equals the argument, so
    /// the page must have one. The tap only marks it, because the list is in picking mode.
    /// </summary>
    int Mark(bool fine)
    {
        var things = List.CategoryList[List.Pages.Page].Things.Items;
        var place = things.FindIndex(thing => HammerThing.NeedsMaterials(Player.GetItemInfo(thing.itemId)!) == fine);
        List.Pages.Front!.Tapped!(place);
        return things[place].itemId;
    }
}
