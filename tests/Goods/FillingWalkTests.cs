/*
 * Opens one item for each equipment slot, grants it the experience it still lacks, and checks that
 * exactly this amount leaves the jar of its slot. The expected jars are carried along in pools and
 * the amounts in learned, and both are compared again after a restart. One of the requests is cut
 * on the way, so the same sums must come out whether the request or only its answer was lost.
 */
using ITEM_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.ITEM_TYPE;

namespace Vantoria.Goods.Tests;

/// <summary>Experience that waits in the four jars is given to things.</summary>
public sealed class FillingWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);
    QorItemEquipUpgrade loft = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_thing_learns_from_the_jar_of_its_kind_and_the_player_with_it(bool arrives)
    {
        OpenLoft();
        var learned = new Dictionary<int, int>();
        // A copy, since the expected amounts are reduced by hand below.
        var pools = Player.PoolEXP.ToArray();
        // The slot's number is also the index of its jar, so the loop relies on the order of the
        // enum.
        for (var slot = ITEM_TYPE.WEAPON; slot <= ITEM_TYPE.P_ACCSE_1; slot++)
        {
            var thing = Look(slot);
            // Taken before the grant, as nothing is left to learn afterwards.
            var room = WorkshopRates.ToLearn(Player.GetItemInfo(thing)!);
            game.Touch("TapGrantButton");
            // The second request gets lost on its way, or only the answer.
            if (slot == ITEM_TYPE.ACCSE)
            {
                // Checked before the cut, because a cut connection may report errors of its own.
                Assert.Empty(game.Run.Errors);
                game.Cut("refiningitem", arrives);
            }
            game.Touch("TapOkButton");
            if (slot == ITEM_TYPE.ACCSE)
                game.Touch("TapYes");
            game.Until(() => Player.PoolEXP[(int)slot] != pools[(int)slot]);
            pools[(int)slot] -= room;
            learned[thing] = room;
            // All jars are compared, so experience taken from a wrong one is noticed. With 500 in
            // the jar and 120 to learn, 380 must remain and the others stay as they were.
            Assert.Equal(pools, Player.PoolEXP);
            var window = loft.EquipChange!.ItemConfirmationDialog;
            // The back key skips the counting, and then closes the window.
            game.Until(() =>
            {
                loft.inputBackButtonEvent();
                return !window.ItemGrantUpgradeCheckDialog.DrawItemGrantUpgradeCheckDialog;
            });
            game.Run.Seconds(1);
            Assert.True(window.DrawItemConfirmationDialog);
            loft.BackStatusForUpGrade();
            game.Run.Seconds(1);
        }
        var (level, experience) = (Player.GetLevel(), Player.CharaInfo!.charaExp);
        game.Restart();
        OpenLoft();
        Assert.Equal((level, experience), (Player.GetLevel(), Player.CharaInfo!.charaExp));
        Assert.Equal(pools, Player.PoolEXP);
        Assert.All(learned.Keys,
            thing => Assert.Equal((1, 0), (Player.GetItemInfo(thing)!.itemMaster, WorkshopRates.ToLearn(Player.GetItemInfo(thing)!))));
    }

    /// <summary>Opens an item that still has levels to gain.</summary>
    int Look(ITEM_TYPE slot)
    {
        // The list must have an item with levels to gain on the page it opens with, since
        // FindIndex gives -1 otherwise.
        loft.DrawEquipChange(slot);
        game.Run.Seconds(1);
        var list = loft.EquipChange!;
        var things = list.CategoryList[list.Pages.Page].Things.Items;
        var place = things.FindIndex(thing => WorkshopRates.ToLearn(Player.GetItemInfo(thing.itemId)!) > 0);
        list.Pages.Front!.Tapped!(place);
        return things[place].itemId;
    }

    void OpenLoft()
    {
        game.EnterRichMap();
        loft = game.OpenRoom<QorItemEquipUpgrade>("EquipUpGrade");
    }
}
