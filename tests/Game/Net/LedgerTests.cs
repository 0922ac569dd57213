/*
 * Plays random purchases at the bells against a real server and predicts their outcome in a ledger
 * of its own. The constructor loads the tables, starts the server, fills the account and fetches
 * the catalogue. Ring and BuyPatiently send a request, let the bells' Fin methods read the reply,
 * compare success with what Books can pay, and book what was received. TakeGifts has to run before
 * Compare, because gifts change the stock too. At the end CompareChances holds the counted draws
 * against the chances that the game shows.
 */
using Vantoria.Game.Screens.Draws.Frames;
using Vantoria.Game.Screens.Draws.Pulls;
using Vantoria.Game.Screens.Draws.Scene;

namespace Vantoria.Game.Tests.Net;

/// <summary>
/// Buys at random through the game's own requests: possible and impossible purchases, and some whose request or answer gets lost. The client, the
/// server and the test keep books, and all three agree.
/// </summary>
public sealed class LedgerTests : IDisposable
{
    /// <summary>
    /// Pulls is the least number of things to draw, not of purchases: a ring for ten counts as ten
    /// or eleven.
    /// </summary>
    const int Pulls = 20_000, RedrawTicket = 9900001, RedrawBell = 7;

    readonly NetRun run = new() { World = FullWorld.Folder };
    readonly QorSlotRun bells;
    readonly Dictionary<(int Bell, int Item), int> drawn = [];
    readonly Dictionary<int, int> pulls = [];
    /// <summary>
    /// The fixed seed makes a failing purchase number come up again. One more or one fewer call of
    /// Range changes everything that follows.
    /// </summary>
    RandState chance = new(21);
    Books books = null!;
    /// <summary>
    /// Rolls of the redraw bell that wait for a decision; 0 means that the next roll is a first
    /// one, paid with the bell's own price.
    /// </summary>
    int rolls;

    public LedgerTests()
    {
        FullWorld.LoadInto(run.Tables);
        run.StartServer();
        run.Enter();
        // Comes after Enter, which makes the account that is changed here. The client doesn't
        // learn the new numbers from this, so both tests ask for GetStartGameData before they open
        // their books.
        run.Stored("test-1", player =>
        {
            (player.Wallet.Red, player.Wallet.White, player.Wallet.Gold, player.Wallet.Navigation) = (80_000, 40_000, 6_000, 1_500);
            player.Things[RedrawTicket] = new() { Count = 150 };
        });
        run.Run.Make<QorPatchManager>();
        // Only the parts that read answers: nothing of the room is there.
        var room = new SceneObject("Loft");
        room.SetActive(false);
        bells = room.Add<QorSlotRun>();
        bells.SlotScene = room.Add<QorSlotScene2>();
        bells.SlotScene.FrameManager = room.Add<QorSlotFrameManager>();
        foreach (var lesson in (TutorialsType2[])[TutorialsType2.SlotRun, TutorialsType2.FinishTutorial])
            run.User.SetTutorialsList(lesson);
        run.Ask(run.Network.SaveUserTutorial);
        run.Ask(run.Network.SlotView);
    }

    QorSlotInfo[] Catalogue => run.State.SlotData.SlotInfos!;

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_draw_action_is_done_once_when_the_connection_breaks(bool arrives)
    {
        run.Ask(run.Network.GetStartGameData);
        books = Books.Of(run.User);
        // Cut loses one post and lets later ones through, so it is set again before each action.
        // Ask then presses YES, and the same action is posted a second time.
        run.Cut(arrives);
        Ring(place: 1, count: 1);
        run.Cut(arrives);
        // No roll is waiting yet, so this makes a first roll and can't keep one.
        BuyPatiently();
        // Single fails if the repeated post had made a second roll.
        var roll = bells.slotRedrawRedumeItemDatas.Single();

        run.Cut(arrives);
        bells.FinSlotRedrawRedume(run.Ask(run.Network.SlotRedrawRedume));
        // Resuming has to bring back the roll already made, not draw a new one.
        Assert.Equal(roll, bells.slotRedrawRedumeItemDatas.Single());
        run.Cut(arrives);
        Assert.Equal(ErrorCode.s_OK, Decide(0));
        Assert.Equal(roll.Select(thing => thing.ItemId), bells.m_ResultSlotItemDatas.Select(thing => thing.ItemId));
        books.Take(roll.Select(thing => thing.ItemId), run.User);
        TakeGifts();
        Compare(1);
    }

    [Fact]
    public void Books_agree_whatever_is_bought_and_lost()
    {
        run.Ask(run.Network.GetStartGameData);
        books = Books.Of(run.User);
        // Goes on past the wanted number until a full hundred has been compared: if the 20000th
        // thing comes with purchase 2340, the loop runs through 2400 and stops at 2401.
        for (var purchase = 1; pulls.Values.Sum() < Pulls || purchase % 100 != 1; purchase++)
        {
            // Of 25 values, 0 loses the answer and 1 the request itself. The books don't care
            // which, since Ask sends again.
            var cut = chance.Range(0, 25);
            if (cut < 2)
                run.Cut(arrives: cut == 0);
            if (chance.Range(0, 8) == 0)
                BuyPatiently();
            else
                Buy();
            TakeGifts();
            if (purchase % 100 == 0)
                Compare(purchase);
        }
        foreach (var bell in Catalogue)
            CompareChances(bell.slotId);
    }

    /// <summary>
    /// Seven times in eight the bell is one of the first five. Of 30 values for the count, 26 give
    /// 10, two give 1, and one each gives 0 and 11, which have to be refused.
    /// </summary>
    void Buy()
    {
        // The last bells are no use here, but a player may try.
        var place = chance.Range(0, chance.Range(0, 8) == 0 ? Catalogue.Length : 5);
        // Sometimes a number that no button offers.
        Ring(place, chance.Range(0, 30) switch { 0 => 0, 1 => 11, 2 or 3 => 1, _ => 10 });
    }

    void Ring(int place, int count)
    {
        var bell = Catalogue[place];
        bells.SlotScene.FrameManager!.info = bell;
        run.State.SlotData.nowLvInterval = bell.lvInterval;
        // Once in 30 times the type is 3 whatever the bell, which is refused unless that is its
        // type. FirstFreeFlag holds the count whose first ring is free; this is settled before the
        // request, because the reply may change the number of rings.
        var (type, isFree) = (chance.Range(0, 30) == 0 ? 3 : bell.slotType, bell.FirstFreeFlag == count && bell.SlotRunTotalCount == 0);
        bells.m_ResultSlotItemDatas = [];
        var end = run.Ask(told => run.Network.SlotRun(type, bell.slotId, count, bell.slotBtnId, told, false));
        bells.FinSlotRun(end);
        // The Collector's Bell rings only while enough is missing.
        var bringsMissing = bell.slotId is >= 9100 and <= 9199;
        // The test doesn't foretell whether enough is missing: a refusal is accepted, and nothing
        // is taken from the books.
        if (bringsMissing && end != ErrorCode.s_OK)
            return;

        // Pay stands last because it takes the price from the books at once; it may be reached
        // only when the rest permits the ring and the ring isn't free.
        var canBe = count is 1 or 10 && type == bell.slotType && bell.slotId != RedrawBell
            && (isFree || books.Pay(type, bell.useTicketCount * count));
        Assert.Equal(canBe, end == ErrorCode.s_OK);
        if (!canBe)
            return;
        // The eleventh thing is a bonus: the price above was still that of ten.
        Assert.Equal(count == 10 && type > (int)QorSlotTypes.Enjoy && run.State.IsEnableTenSlotPlusOne() ? 11 : count,
            bells.m_ResultSlotItemDatas.Count);
        // Has must be asked before Take books the new things. These draws depend on what the
        // player owns, so they stay out of the statistics.
        if (bringsMissing)
            Assert.DoesNotContain(bells.m_ResultSlotItemDatas, thing => books.Has(thing.ItemId));
        else
            Note(bell.slotId, bells.m_ResultSlotItemDatas.Select(thing => thing.ItemId));
        books.Take(bells.m_ResultSlotItemDatas.Select(thing => thing.ItemId), run.User);
    }

    /// <summary>Rings the bell whose rolls may be refused, rings it again, or keeps a roll.</summary>
    void BuyPatiently()
    {
        var (bell, draws) = (Array.Find(Catalogue, bell => bell.slotId == RedrawBell)!, run.State.SlotData);
        bells.SlotScene.FrameManager!.info = bell;
        // While rolls wait, one is kept in half of the cases. Its number counts from 0, and the
        // others are dropped.
        if (rolls > 0 && chance.Range(0, 2) == 0)
        {
            var kept = chance.Range(0, rolls);
            Assert.Equal(ErrorCode.s_OK, Decide(kept));
            rolls = 0;
            books.Take(bells.m_ResultSlotItemDatas.Select(thing => thing.ItemId), run.User);
            return;
        }
        var isFirst = rolls == 0;
        var end = Roll(bell, isFirst);
        // The waiting rolls include the first one, so a limit of 3 permits redraws at 1, 2 and 3
        // rolls, four rolls in all. The limit is tested before PayWith, which takes a ticket.
        var canBe = isFirst ? books.Pay(bell.slotType, bell.useTicketCount * 10)
            : rolls <= run.Tables.GetIntFromLabel("mst_redraw_ticket_info", RedrawBell, "max_redraw_num") && books.PayWith(RedrawTicket);
        Assert.Equal(canBe, end == ErrorCode.s_OK);
        if (!canBe)
            return;
        rolls++;
        Assert.Equal(rolls, bells.slotRedrawRedumeItemDatas.Count);
        // Counts each roll once, kept or not, as refused rolls were drawn with the same chances.
        Note(RedrawBell, bells.slotRedrawRedumeItemDatas[^1].Select(thing => thing.ItemId));
    }

    ErrorCode Roll(QorSlotInfo bell, bool isFirst)
    {
        var end = run.Ask(told => run.Network.SlotRedrawRun(bell.slotType, bell.slotId, 10, bell.slotBtnId,
            run.State.SlotData.SlotRedrawRedumeToken, told, false, isFirst));
        bells.FinSlotRedrawRun(end);
        return end;
    }

    ErrorCode Decide(int roll)
    {
        var end = run.Ask(told => run.Network.SlotRedrawDecide(RedrawBell, roll, run.State.SlotData.SlotRedrawRedumeToken, told));
        bells.FinSlotRedrawDecide(end);
        return end;
    }

    /// <summary>Drawn items may complete feats, whose gifts come with the reply.</summary>
    void TakeGifts()
    {
        const string feats = "mst_achievements";
        // Gifts are numbered from 1, and the first item_id that isn't positive ends the list. An
        // item_num below 1 counts as one.
        foreach (var feat in run.State.Untold.Feats)
            for (var gift = 1; run.Tables.GetIntFromLabel(feats, feat.AcievementID, $"item_id_{gift}") is > 0 and var item; gift++)
                books.Take(Enumerable.Repeat(item, Math.Max(run.Tables.GetIntFromLabel(feats, feat.AcievementID, $"item_num_{gift}"), 1)), run.User);
        // Emptied so that the next purchase doesn't book the same gifts again.
        run.State.Untold.Feats.Clear();
    }

    void Note(int bell, IEnumerable<int> items)
    {
        foreach (var item in items)
        {
            drawn[(bell, item)] = drawn.GetValueOrDefault((bell, item)) + 1;
            pulls[bell] = pulls.GetValueOrDefault(bell) + 1;
        }
    }

    /// <summary>Compares the client's values, the server's values at a new login, and those of the test.</summary>
    void Compare(int purchase)
    {
        var client = Books.Of(run.User);
        // The client's books are already read. Without clearing, things that the server doesn't
        // report could linger and hide a difference.
        run.User.InventoryInfoDict.Clear();
        run.Ask(run.Network.GetStartGameData);
        var server = Books.Of(run.User);
        // The purchase number stands on both sides just so that a failure names it.
        Assert.Equal((purchase, books.Describe()), (purchase, client.Describe()));
        Assert.Equal((purchase, books.Describe()), (purchase, server.Describe()));
    }

    /// <summary>
    /// Superfluous copies of a companion are replaced by a coin, so companions are counted together. Rolls contain the drawn companions themselves.
    /// </summary>
    void CompareChances(int bell)
    {
        if (!pulls.TryGetValue(bell, out var all))
            return;
        run.Ask(told => run.Network.SlotLineup("", bell, told));
        // A row holds an item and its chance in ten-thousandths, so 250 means 2.5 %. Chances of
        // items of one kind are added up.
        var shown = run.State.TempSlotLineupInfo!.Cast<string>().Select(row => row.Split(','))
            .GroupBy(row => KindOf(int.Parse(row[0])), row => int.Parse(row[1]));
        foreach (var thing in shown)
        {
            var (chance, count) = (thing.Sum() / 10_000.0,
                drawn.Where(entry => entry.Key.Bell == bell && KindOf(entry.Key.Item) == thing.Key).Sum(entry => entry.Value));
            // Five times the standard deviation, and the rounding error of the shown figures.
            var spread = 5 * Math.Sqrt(all * chance * (1 - chance)) + all * 0.0001;
            // With 10000 draws and a chance of 1 %, 100 are expected and the spread is 5 * 9.95 +
            // 1, so about 50 more or fewer still pass.
            Assert.True(Math.Abs(count - all * chance) <= spread,
                $"Bell {bell} gave {thing.Key} {count} times in {all}, with a chance of {chance:P}");
        }

        int KindOf(int item) => bell != RedrawBell && (item < 1000 || item == 960003) ? 0 : item;
    }

    sealed class Books
    {
        readonly SortedDictionary<int, int> things = [];
        /// <summary>
        /// Keyed by item category. Of sets the same five keys in the same order and no others join
        /// them, so the texts of Describe can be compared.
        /// </summary>
        readonly Dictionary<int, int> tickets = [];
        long coins;

        public static Books Of(QorUserStatusManager player)
        {
            var books = new Books { coins = player.Gold };
            (books.tickets[91], books.tickets[90], books.tickets[94], books.tickets[95], books.tickets[249]) =
                (player.ContinueTicketNum, player.GoldTicketNum, player.FriendPoint, player.ChargedTicketNum, player.NavigatingTicketNum);
            foreach (var (item, owned) in player.InventoryInfoDict)
                books.things[item] = owned.itemNum;
            return books;
        }

        /// <summary>False when there is not enough.</summary>
        public bool Pay(int bellType, int price)
        {
            var kind = (QorSlotTypes)bellType switch
            {
                QorSlotTypes.FriendSlot => 94,
                QorSlotTypes.GoldSlot => 90,
                QorSlotTypes.NavigationSlot => 249,
                _ => 95,
            };
            // A price equal to the stock can be paid. On refusal nothing changes.
            if (bellType == (int)QorSlotTypes.Enjoy || tickets[kind] < price)
                return false;
            tickets[kind] -= price;
            return true;
        }

        public bool Has(int thing) => things.GetValueOrDefault(thing) > 0;

        public bool PayWith(int thing)
        {
            if (!Has(thing))
                return false;
            things[thing]--;
            return true;
        }

        public void Take(IEnumerable<int> items, QorUserStatusManager player)
        {
            foreach (var item in items)
            {
                var category = player.GetItemCategory(item);
                // Categories 93 and 96 turn into coins at once, a ticket category raises its
                // counter, and the rest goes to the stock by item number.
                if (category == 93)
                    coins += player.GetCoinClearanceRateLevel(item, QorSlotTypes.FriendSlot, false);
                else if (category == 96)
                    coins += player.GetItemClearance(item);
                else if (tickets.TryGetValue(category, out var owned))
                    tickets[category] = owned + 1;
                else
                    things[item] = things.GetValueOrDefault(item) + 1;
            }
        }

        public string Describe() => $"{coins} coins, tickets {string.Join(' ', tickets)}, things {string.Join(' ', things)}";
    }
}
