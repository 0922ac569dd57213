/*
 * Walks through the game by touch, improves one accessory in two rounds and checks its level,
 * gauge and price. OpenLoft enters the map and sets loft, Lay puts the thing on the anvil, and the
 * test then picks materials and confirms. The first round fills the gauge in part; the second
 * completes it while the answer to its request is cut off. After the restart OpenLoft has to run
 * again, since loft still points to the room of the former run.
 */
using ITEM_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.ITEM_TYPE;
using SCENE_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.SCENE_TYPE;

namespace Vantoria.Goods.Tests;

/// <summary>A thing of the list of equipment is improved on the anvil.</summary>
public sealed class AnvilWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);
    QorItemEquipUpgrade loft = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_was_beaten_into_a_thing_is_in_it_after_a_restart_and_paid_once()
    {
        OpenLoft();
        var thing = Player.InventoryInfoDict.Values.First(owned => owned is { itemMaster: 1, itemLevel: 3 } && Player.GetItemRank(owned.itemId) > 2
            && Player.GetItemCategory(owned.itemId) == (int)ItemCategory.ACCSE).itemId;
        Lay(thing);
        var choice = loft.ItemUpGrade!.Choice;
        var gold = Player.Gold;

        // One piece is not enough, and the player keeps to it.
        loft.ItemUpGrade.Grid.Tapped!(choice.Materials.FindIndex(material => material.itemId != thing
            && choice.WorthOf(material.itemId) < choice.Needed));
        game.Touch("TapOKButton");
        game.Touch("TapUpGradeButton");
        // Both are noted before the confirmation, to be compared with what is then booked.
        var (price, gauge) = (choice.Price, choice.Gauge);
        game.Touch("TapOkButton");
        game.Touch("TapYes");
        game.Until(() => Player.Gold != gold);
        Assert.Equal((gold - price, gauge, 3), (Player.Gold, Player.GetItemInfo(thing)!.itemGage, Player.GetItemLevel(thing)));

        Assert.Empty(game.Run.Errors);

        // The answer gets lost on its way.
        game.Touch("TapRandomSelectionButton");
        Assert.True(choice.IsFull);
        price += choice.Price;
        game.Touch("TapUpGradeButton");
        // The request itself arrives, so the level can rise to 4, but the gold check below allows
        // its price to be taken just once.
        game.Cut("refiningitem", arrives: true);
        game.Touch("TapOkButton");
        game.Touch("TapYes");
        game.Until(() => Player.GetItemLevel(thing) == 4);
        game.Until(() =>
        {
            loft.inputBackButtonEvent();
            return loft.SceneType == SCENE_TYPE.CHANGE;
        });
        Assert.Equal(gold - price, Player.Gold);

        game.Restart();
        OpenLoft();
        Assert.Equal((gold - price, 4), (Player.Gold, Player.GetItemLevel(thing)));
    }

    /// <summary>Takes an item from the list to the anvil.</summary>
    void Lay(int thing)
    {
        loft.DrawEquipChange(ITEM_TYPE.ACCSE);
        game.Run.Seconds(1);
        loft.EquipChange!.ItemConfirmationDialog.SetSelectItem(thing);
        game.Touch("TapUpGradeButton");
        game.Until(() => loft.SceneType == SCENE_TYPE.UPGRADE);
        game.Run.Seconds(1);
    }

    void OpenLoft()
    {
        game.EnterRichMap();
        loft = game.OpenRoom<QorItemEquipUpgrade>("EquipUpGrade");
    }
}
