/*
 * Drives one sale through the real screen by touches and checks it against the player's own data.
 * Goods are marked by rank and by hand, the question is first cancelled and then accepted, and
 * each outcome is compared with values noted beforehand. The gold, the sum and the expected stock
 * must be read before selling, because the counter's choice is emptied by a sale.
 */
using Vantoria.Engine.Ui;
using Vantoria.Game.Screens.Shop.Selling;

namespace Vantoria.Goods.Tests;

/// <summary>Over the counter: marked by hand and by the page, asked, and sold.</summary>
public sealed class SaleWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_is_marked_becomes_coins_once_the_player_has_said_yes()
    {
        game.EnterRichMap();
        var counter = game.OpenRoom<QorShopSell>("ItemSell");
        var gold = Player.Gold;

        game.Touch("TapRankButton");
        var plain = counter.Choice.Sum.Pieces;
        game.Touch("TapIcon");
        game.Until(() => !counter.NumberSelection.IsBusy);
        game.Tap("ArrowButtonR");
        game.Touch("TapOKButton");
        game.Until(() => !counter.NumberSelection.DialogTween.Enabled);
        var sum = counter.Choice.Sum;
        Assert.True(plain > 0 && sum.Coins > 0);
        // The thing picked by hand adds two pieces to those the page had marked: after 5 from the
        // page, 7 are expected.
        Assert.Equal(plain + 2, sum.Pieces);
        var owned = counter.Choice.Marked.ToDictionary(thing => thing.itemId, thing => thing.itemNum - thing.SellNum);

        // The counter has been open since last month, when everything had been swapped.
        (QorDynamicStatusManager.Instance.Calendar.today, Player.QZExchangeremainingNumber) = (20261130, 0);
        Ask();
        Assert.Equal("50", counter.Question.TradesLeft.Text);
        game.Touch("TapCancelButton");
        game.Run.Seconds(1);
        Assert.Equal((gold, sum), (Player.Gold, counter.Choice.Sum));

        Ask();
        game.Touch("TapSellButton");
        // The emptied choice is the sign that the sale is through; gold and stock are compared
        // only then.
        game.Until(() => counter.Choice.Sum.Pieces == 0);
        Assert.Equal(gold + sum.Coins, Player.Gold);
        Assert.Equal(owned, owned.Keys.ToDictionary(item => item, Player.GetItemNumInfo));
        Assert.Empty(game.Run.Errors);

        // Polls because another pop-up may come before the question. Such a pop-up is answered
        // with yes, and the wait goes on until the question itself can be tapped.
        void Ask()
        {
            game.Touch("TapSell");
            // Something rare may be among it.
            game.Until(() =>
            {
                if (counter.Question.CanTap)
                    return true;
                if (QorPopUpManager.Instance.CheckDrawPopUp() && Taps.FindButton("TapYes", out var yes))
                    game.TouchAt(yes);
                return false;
            });
        }
    }
}
