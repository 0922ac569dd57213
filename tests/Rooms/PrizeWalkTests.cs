/*
 * Buys prizes in the exchange rooms and checks that a purchase takes exactly its price and gives
 * one piece, while a refusal changes nothing. Open brings up a room from the map, FindPayable
 * looks through its shelves and taps a fitting prize, Choose answers the offer, and Receive waits
 * for the thanks. They depend on this order, because each works on the window that the one before
 * has left open.
 */
using Vantoria.Game.Screens.Shop;

namespace Vantoria.Rooms.Tests;

/// <summary>From the shelves into the player's hands, for each currency.</summary>
public sealed class PrizeWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_exchange_gives_what_was_paid_for_and_takes_nothing_for_what_is_refused()
    {
        game.EnterRichMap();
        // Has to come before the rooms, as FindPayable throws when no shelf has a prize the player
        // can pay for.
        EarnShellsAndMedals();
        foreach (var scene in (SCENE[])[SCENE.POINT_EXCHANGE, SCENE.CASINO_PRIZE, SCENE.FRONTIER_EXCHANGE, SCENE.TICKET])
        {
            var room = Open(scene);
            // The second planet has shelves, too.
            if (room is QorFrontierPrizeExchangeScene planets)
                planets.TapPlanetButton(planets.Planets.Tabs[1]);
            var prize = FindPayable(room);
            // Count adds the player's tickets to the number of the item, so a prize that is a
            // ticket also raises it by one.
            var (owned, things) = (room.Owned, Count(prize.Item));

            // Refuses first. No new search follows, so the prize must still be open for the second
            // Choose.
            Choose(takesIt: false);
            Assert.Equal(owned, room.Owned);
            Assert.Equal(things, Count(prize.Item));

            Choose(takesIt: true);
            Receive(room);
            // Amounts and prices go together by position: [50, 3] with prices [10, 0] must leave
            // [40, 3].
            Assert.Equal(owned.Zip(prize.Prices, (had, price) => had - price), room.Owned);
            Assert.Equal(things + 1, Count(prize.Item));
            // First out of the window that shows the prize.
            room.TapBack();
            game.Run.Seconds(1);
            room.TapBack();
            // The medal house has other rooms, too.
            if (scene == SCENE.CASINO_PRIZE)
            {
                game.Run.Seconds(1);
                game.Tap("ToMap");
            }
            game.Until(Eyes.IsOnMap);
        }
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void The_last_one_of_a_planet_is_gone_there_also_after_a_look_at_another()
    {
        game.EnterRichMap();
        var room = (QorFrontierPrizeExchangeScene)Open(SCENE.FRONTIER_EXCHANGE);
        // A prize with one left is sold out by a single purchase.
        var taken = FindPayable(room, prize => prize.Left == 1);
        Choose(takesIt: true);
        Receive(room);
        room.TapBack();
        game.Run.Seconds(1);
        // Looks at planet 1 and ends on planet 0, where the sold prize is searched for again.
        foreach (var planet in (int[])[1, 0])
        {
            room.TapPlanetButton(room.Planets.Tabs[planet]);
            game.Run.Seconds(1);
        }
        // A prize that is gone cannot be paid for, so the search is turned round. If it could
        // still be bought, it would not match and FindPayable would throw.
        Assert.True(FindPayable(room, prize => prize.Entry == taken.Entry, isPayable: false).IsSoldOut);
    }

    void Choose(bool takesIt)
    {
        game.Touch("TapExChangeButton");
        // There is no number to choose where only one can be had.
        if (QorPopUpManager.Instance.CheckDrawPopUp())
            game.Touch(takesIt ? "TapYes" : "TapNo");
        else
            game.Touch(takesIt ? "TapOKButton" : "TapCancelButton");
        game.Run.Seconds(1);
    }

    /// <summary>
    /// The condition touches away each gift that is revealed, since the thanks are awaited behind
    /// it.
    /// </summary>
    void Receive(PrizeExchange room) => game.Until(() =>
    {
        if (Objects.First<QorNewItemGet>() != null)
            game.TouchAt(new(Screen.Width / 2f, 20));
        return room.Thanks.IsShowDialog;
    });

    /// <summary>Tickets do not lie among the things.</summary>
    static int Count(int item) =>
        Player.GetItemNumInfo(item) + Player.ChargedTicketNum + Player.ContinueTicketNum + Player.GoldTicketNum + Player.NavigatingTicketNum;

    void EarnShellsAndMedals()
    {
        const int chips = 1000001, sold = 20, medals = 50, price = 5000;
        var (answers, server) = (0, QorNetWorkAPI.Instance);
        // Sells 20 pieces for 20 points and leaves the gold as it is. Only s_OK raises the count,
        // so a failed sale keeps the next wait from being met.
        server.SellItem(0, Player.Gold, sold, Player.PlumoraPoint + sold, new() { [chips] = sold }, 2,
            code => answers += code == ErrorCode.s_OK ? 1 : 0);
        // The purchase reckons with Player.Gold, so it is sent only after the sale has been
        // answered.
        game.Until(() => answers == 1);
        server.CasinoPurchase((int)CasinoGameType.Exchange, 1, medals, price, Player.Gold - price, -1, -1,
            code => answers += code == ErrorCode.s_OK ? 1 : 0);
        game.Until(() => answers == 2);
    }

    PrizeExchange Open(SCENE scene)
    {
        var map = Objects.First<QorStageSelectManager>()!;
        // The map must be back at choosing a stage before the next scene is added, which matters
        // when one room follows another.
        game.Until(() => map.StagePhase == STAGE_PHASE.SELECT_STAGE);
        game.Run.Seconds(1);
        map.sController.StartRoutine(map.sController.ChangeAddingScene(scene));
        game.Until(() => Objects.First<PrizeExchange>() is { SceneMove: false });
        game.Run.Seconds(1);
        return Objects.First<PrizeExchange>()!;
    }

    /// <summary>On the first shelf that has one.</summary>
    Prize FindPayable(PrizeExchange room, Func<Prize, bool>? fits = null, bool isPayable = true)
    {
        foreach (var tab in room.CategoryButton.Tabs)
        {
            room.TapPrizeCategoryButton(tab);
            game.Run.Seconds(1);
            // The comparison with isPayable lets the same search find prizes that can be paid for
            // or ones that cannot. Without fits the call yields null, which is not false, so
            // nothing more is filtered.
            if (room.Things.Shown.Values.Cast<PrizeMenu>().FirstOrDefault(menu => menu.Prize.MostFor(room.Owned) > 0 == isPayable && fits?.Invoke(menu.Prize) != false) is not { } menu)
                continue;
            // Opens the prize, which Choose needs for its first touch.
            menu.TapAreaCollider();
            return menu.Prize;
        }
        throw new InvalidOperationException($"{room} has nothing for {string.Join(", ", room.Owned)}");
    }
}
