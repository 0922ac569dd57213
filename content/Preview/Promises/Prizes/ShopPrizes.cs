/*
 * Buys, rings and spins on the server of the PrizeGame, and checks that the goods arrive and that
 * just the price is gone. Shelves, Bells and Guests each call Fill first, so that the player can
 * pay, then play a deed within PrizeGame.Receive and yield one promise for it. Prices are promised
 * as counts below 0 beside the goods. Shelves takes its wares from Offers, which asks three shops
 * and hands out each offer with the action that pays for it. A refused purchase or ring throws,
 * which ends the enumeration.
 */
using Vantoria.Content.Road;
using Vantoria.Content.World;
using Player = Vantoria.Server.Players.Player;

namespace Vantoria.Content.Preview.Promises.Prizes;

/// <summary>Everything on the shelves for medals, shells and honey, at its price, and what the bells give beside what was paid for.</summary>
internal static class ShopPrizes
{
    /// <summary>
    /// Shelves fills the purse only once a month, so Much has to last for all that is bought in
    /// that month.
    /// </summary>
    const int Much = 1_000_000, Months = 12;

    public static IEnumerable<Promise> Shelves(PrizeGame game, Func<string, bool> isChosen)
    {
        // The fifth of each month of one year, from January to December. Entries are remembered
        // together with their shop, because two shops may use the same number.
        var (month, seen) = (new DateTime(Clock.Utc.Year + 2, 1, 5, 12, 0, 0, DateTimeKind.Utc), new HashSet<(string, int)>());
        for (var i = 0; i < Months; i++)
        {
            Clock.Fix(month.AddMonths(i));
            Fill(game);
            // The array is complete before the first purchase. Otherwise things would be bought
            // while Offers still walks through the lists of the game, and the later shops would be
            // asked only afterwards.
            foreach (var (shop, entry, item, price, pay) in Offers(game).ToArray())
            {
                var name = Tables.GetItemNameFromID(item);
                // An offer that stands on the shelf for several months is bought in the first of
                // them only.
                if (!isChosen(name) || !seen.Add((shop, entry)))
                    continue;
                // A thing for 300 medals is promised as +1 of it and -300 medals. There is no
                // second try here, since paying again would rightly bring the thing again.
                var (isKept, came) = game.Receive([(item, 1), .. price], () =>
                {
                    if (game.Game.Ask(pay) is not ErrorCode.s_OK and var refused)
                        throw new InvalidOperationException($"{name} is refused: {refused}");
                });
                yield return Promise.Played(shop, $"{name} for {string.Join(" + ", price.Select(part => -part.Count))}", came, isKept);
            }
        }
    }

    /// <summary>Rings each bell as often as its largest button does.</summary>
    public static IEnumerable<Promise> Bells(PrizeGame game, Func<string, bool> isChosen)
    {
        const int many = 10;
        foreach (var bell in Draws.All.Where(bell => isChosen(bell.Name.En) && bell.Type is not (QorSlotTypes.Enjoy or QorSlotTypes.RedrawSlotPlus)
            && bell.BoughtRings == 0))
        {
            if (bell.Month > 0)
                Clock.Fix(new DateTime(Clock.Utc.Year, bell.Month, 5, 12, 0, 0, DateTimeKind.Utc));
            // For a companion who can't come once more there is a coin.
            Fill(game, bell.Type == QorSlotTypes.PremiumSlot ? Player.MostCopiesOfMember : 1);
            var isGenerous = bell.Type is QorSlotTypes.PremiumSlotPlus or QorSlotTypes.EventSlotPlus or QorSlotTypes.NavigationSlotPlus;
            // A bell with one free ring is played twice, as (1, 1) and (10, 0): the first costs no
            // tickets, the second ten times bell.Tickets. A bell without free rings is played only
            // the second way.
            foreach (var (rings, free) in bell.FreeRings > 0 ? ((int, int)[])[(bell.FreeRings, bell.FreeRings), (many, 0)] : [(many, 0)])
            {
                var came = 0;
                // Only the tickets are known beforehand. The things are added by Expect during the
                // deed, which works because Receive sums up its promises after the deed has
                // returned.
                var (isKept, seen) = game.Receive([(TicketOf(bell.Type), -bell.Tickets * (rings - free))], () =>
                {
                    if (game.Game.Ask(told => RoadGame.Server.SlotRun((int)bell.Type, bell.SlotId, rings, bell.SlotId, told, false))
                        is not ErrorCode.s_OK and var refused)
                        throw new InvalidOperationException($"{bell.Name.En} is refused: {refused}");
                    var result = Run.SlotData.SlotResultData!;
                    // Either list may be missing from the reply and then counts as empty.
                    foreach (var thing in (result.List("item") ?? []).Tables().Concat((result.List("item_plus") ?? []).Tables()))
                    {
                        // One is expected for each row, so a thing that is drawn twice adds up to
                        // 2.
                        game.Expect(thing.Int("item_id"));
                        came++;
                    }
                    // The bell's own screen takes the parcels out of the reply.
                    game.Game.Refresh();
                });
                // Ten rings of a generous bell bring 11 things; fewer rings bring one each.
                var wanted = rings == many && isGenerous ? many + 1 : rings;
                // Receive compares the bag with what the reply itself has named, so it can't
                // notice a reply that names too few things. The count does that.
                yield return Promise.Played(bell.Name.En, $"{rings} rings{(free > 0 ? " for nothing" : "")}: {wanted} things", $"{came} things; {seen}",
                    isKept && came == wanted);
            }
        }
    }

    /// <summary>Each guest of the reels, as often as he comes again: one spin more, and he goes and leaves medals.</summary>
    public static IEnumerable<Promise> Guests(PrizeGame game, Func<string, bool> isChosen)
    {
        const int bet = 1, any = 1, win = 8, symbols = 3;
        foreach (var visit in game.World["mst_casino_slot_defeat"].Rows.ToArray())
        {
            var (guest, times, medals) = (visit.Int("enemy_id"), visit.Int("defeat_count"), visit.Int("reward"));
            var name = Tables.GetText(Tables.GetIntFromLabel("mst_casino_enemy_model", guest, "name"));
            if (!isChosen(name))
                continue;
            Fill(game);
            // With one point of health left, the guest goes at the first win, and the planned
            // reels "888" are that win.
            game.Game.Arrange(player => player.Casino = new()
            {
                BetLimit = bet,
                CardBetLimit = bet,
                Stamina = 100,
                StaminaAt = Clock.Utc,
                Enemy = guest,
                Defeats = times,
                EnemyHp = 1,
                Token = any,
                Planned = [string.Concat(Enumerable.Repeat(win, symbols))],
            });
            // What the spin itself brings, less the bet: odds of 5 would make 5 × 3 × 1 - 1 = 14
            // medals, on top of those the guest leaves.
            var paid = game.World["mst_casino_slot_odds"][win].Int("odds") * symbols * bet - bet;
            var (isKept, seen) = game.Receive([(PrizeGame.Medals, medals + paid)], () => game.Game.TurnReels(1));
            yield return Promise.Played("Medal House", $"{name} leaves {medals} medals when he goes for the {times + 1}. time", seen, isKept);
        }
    }

    /// <summary>A player who can pay for all, and has each companion once or as often as can be.</summary>
    static void Fill(PrizeGame game, int companions = 1) => game.Game.Arrange(player =>
    {
        (player.Wallet.Medals, player.Wallet.Points, player.Wallet.White, player.Wallet.Red) = (Much, Much, Much, Much);
        (player.Wallet.Gold, player.Wallet.Navigation) = (Much, Much);
        foreach (var honey in Planets.All.SelectMany(planet => planet.Honeys.Items))
            player.Things[honey.Id] = new() { Count = Much };
        player.Rings.Clear();
        // With all feats already had, none can pay in the middle of a deed and spoil the count.
        player.Achievements = [.. Feats.All.Select(feat => feat.Id)];
        // Only companions who already have an entry get the count; the others are not added, and
        // looking them up would fail.
        foreach (var unit in Units.All.Where(unit => player.Things.ContainsKey(unit.Job)))
            player.Things[unit.Job].Count = companions;
    });

    /// <summary>
    /// Every type not named here is paid in red tickets, so a bell with another ticket needs a line
    /// of its own.
    /// </summary>
    static int TicketOf(QorSlotTypes bell) => bell switch
    {
        QorSlotTypes.FriendSlot => Items.WhiteTicket,
        QorSlotTypes.GoldSlot => Items.GoldTicket,
        QorSlotTypes.NavigationSlot => Items.NavigationTicket,
        _ => Items.RedTicket,
    };

    /// <summary>
    /// Pay works out what is left when it is called, not when the offer is listed, so earlier
    /// purchases are taken into account: 1,000,000 medals and a price of 300 send 999,700.
    /// </summary>
    static IEnumerable<(string Shop, int Entry, int Item, (int, int Count)[] Price, Action<NetWorkCallBack> Pay)> Offers(PrizeGame game)
    {
        var server = RoadGame.Server;
        game.Game.Ask(server.CasinoPrizeExchangeInfo);
        foreach (var offer in Run.casinoInfo.Prizes.Offers)
            yield return ("Medal House", offer.eID, offer.ItemID, [(PrizeGame.Medals, -offer.MedalCost)], told =>
                server.CasinoPrizeExchange(offer.ItemID, offer.eID, 1, offer.MedalCost, User.CasinoMedal - offer.MedalCost, told));
        game.Game.Ask(server.PointPrizeExchangeInfo);
        foreach (var offer in Run.PointPrizes.Offers)
            yield return ("For shells", offer.eID, offer.ItemID, [(PrizeGame.Shells, -offer.PointCost)], told =>
                server.PointPrizeExchange(offer.ItemID, offer.eID, 1, offer.PointCost, User.PlumoraPoint - offer.PointCost, told));
        game.Game.Ask(told => server.FrontierPrizeExchangeInfo(1, told));
        // Offers that ask for no honey are left out. Kinds and amounts are two lists that belong
        // together by position, hence the Zip.
        foreach (var offer in Run.FrontierPrizes.Offers.Where(offer => offer.MaterialNum.Count > 0))
            yield return ("For honey", offer.eID, offer.ItemID, [.. offer.MaterialID.Zip(offer.MaterialNum, (honey, asked) => (honey, -asked))],
                told => server.FrontierPrizeExchange(offer.ItemID, offer.eID, offer.planetID, 1, [.. offer.MaterialID], [.. offer.MaterialNum],
                    [.. offer.MaterialID.Zip(offer.MaterialNum, (honey, asked) => User.GetItemNumInfo(honey) - asked)], told));
    }
}
