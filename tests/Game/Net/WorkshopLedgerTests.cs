/*
 * Plays 3000 random steps of the workshop and the shop against a running server. Each step picks
 * one of five trades, which notes what the screen's own choice classes predict, sends the request
 * through run.Ask, and compares User with the prediction. Every 250 steps BeginDay compares the
 * client with the server, refills the stored player and loads it anew. All draws come from one
 * generator, so a changed draw shifts every step after it.
 */
using Vantoria.Game.Screens.Pets;
using Vantoria.Game.Screens.Shop.Selling;
using Vantoria.Game.Screens.Upgrade.Hammer;
using Vantoria.Server.Players;
using UPGRADE_TYPE = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.UPGRADE_TYPE;

namespace Vantoria.Game.Tests.Net;

/// <summary>
/// Works in the shed at random through the game's own requests: at the anvil, with hammers, out of the jars, at the bowl and at the counter. Some
/// requests pay too little, or get lost on the way. Afterwards the client and the server have the values that the screens predicted.
/// </summary>
public sealed class WorkshopLedgerTests : IDisposable
{
    /// <summary>
    /// Steps is a multiple of StepsOfDay, which makes twelve days; the last one ends with the loop
    /// and not with another BeginDay.
    /// </summary>
    const int Steps = 3000, StepsOfDay = 250, Copies = 400, Highest = 5, Most = 5000;
    /// <summary>
    /// First argument of GetUpgradeResultData, in the place where Beat passes Improvement.OfThing.
    /// </summary>
    const int FromPool = 2, OfPet = 0;

    readonly NetRun run = new() { World = FullWorld.Folder };
    readonly AnvilChoice anvil = new();
    readonly FoodChoice food = new();
    readonly HammerBatch batch = new();
    readonly HammerPicks picks = new();
    /// <summary>
    /// The fixed seed makes a failure repeatable: the step number in an assertion leads to the same
    /// trade on the next run.
    /// </summary>
    RandState chance = new(25);
    int meals, feasts;

    public WorkshopLedgerTests()
    {
        FullWorld.LoadInto(run.Tables);
        run.StartServer();
        run.EnterRich();
        run.Run.Make<QorPatchManager>();
        run.Rules.Categories.Read();
    }

    QorUserStatusManager User => run.User;

    public void Dispose() => run.Dispose();

    [Fact]
    public void Whatever_is_paid_and_gained_is_what_was_told_before()
    {
        // Beat stands twice, so it gets two of six draws.
        Action<int>[] trades = [Beat, Beat, Strike, Fill, Feed, Sell];
        for (var i = 0; i < Steps; i++)
        {
            // True at step 0 as well, so the player is refilled before the first trade.
            if (i % StepsOfDay == 0)
                BeginDay();
            // About one step in eight. The trades make no allowance for a cut: they still expect
            // s_OK and a price taken exactly once, whether or not the request arrived.
            if (chance.Range(0, 8) == 0)
                run.Cut(arrives: chance.Range(0, 2) == 0);
            trades[chance.Range(0, trades.Length)](i);
        }
        // BeginDay compares only the days before it, so the last day needs its own comparison.
        CompareBooks();
        // Five of a hundred meals are a feast.
        Assert.InRange(feasts, meals * .02, meals * .08);
    }

    /// <summary>
    /// Improves a mastered thing below level 5 and expects the level or gauge that the anvil
    /// showed. A request that is one coin short must be refused.
    /// </summary>
    void Beat(int step)
    {
        if (Any(owned => owned.itemMaster == 1 && owned.itemLevel < Highest && WorkshopRates.NeededAt(owned.itemId, 0) > 0) is not { } thing)
            return;
        anvil.Begin(thing);
        if (chance.Range(0, 2) == 0)
            anvil.ChooseByItself();
        else
        {
            var material = anvil.Materials[chance.Range(0, anvil.Materials.Count)];
            // The upper end of Range is exclusive: with a most of 3 this asks for 1 to 3, with a
            // most of 0 still for 1.
            anvil.Use(material.itemId, chance.Range(1, Math.Max(anvil.MostOf(material), 1) + 1));
        }
        if (anvil.UseMaterialList.Count == 0)
            return;
        // One request in six pays too little, except at a price of 0, where one coin less would be
        // negative.
        var isPaid = chance.Range(0, 6) != 0 || anvil.Price == 0;
        // Noted before the request, because Improvement.Take changes the thing and the player's
        // gold.
        var (gold, level, gauge, price, isFull) = (User.Gold, thing.itemLevel, anvil.Gauge, anvil.Price, anvil.IsFull);
        var left = Left(anvil.UseMaterialList);

        // Cleared so that the result of an earlier trade cannot pass for this one.
        run.State.upgradeResultData = null;
        var sent = isPaid ? price : price - 1;
        // The gold left is reckoned from what is sent, so a short request agrees with itself and
        // only its price is wrong.
        var end = run.Ask(told =>
            run.Network.GetUpgradeResultData(Improvement.OfThing, sent, gold - sent, thing.itemId, anvil.List(), 0, null, null, 0, told));
        Assert.True(isPaid == (end == ErrorCode.s_OK),
            $"{step} {end} {thing.itemId} level {level} gauge {gauge} of {anvil.Needed}: {anvil.List()} for {price}");
        // Nothing is compared after a refusal; had the server taken something, the next
        // CompareBooks would show it.
        if (!isPaid)
            return;
        Assert.True(Improvement.Take(thing.itemId));
        Assert.Equal((step, gold - price, isFull ? level + 1 : level), (step, User.Gold, thing.itemLevel));
        if (!isFull)
            Assert.Equal((step, gauge), (step, thing.itemGage));
        Assert.Equal(left, Owned(left.Keys));
    }

    /// <summary>
    /// Finishes several things with one request, paid with gold, materials and the experience
    /// pools.
    /// </summary>
    void Strike(int step)
    {
        picks.Begin(UPGRADE_TYPE.GOLDHAMMER, 30);
        // One time in twenty there are 30 tries, otherwise one to three. Tries that hit a finished
        // or already picked thing add nothing.
        for (var tries = chance.Range(0, 20) == 0 ? 30 : chance.Range(1, 4); tries > 0; tries--)
        {
            var thing = Any(owned => WorkshopRates.NeededAt(owned.itemId, 0) > 0)!;
            if (!HammerPicks.IsFinished(thing) && !picks.Items.Contains(thing.itemId))
                Assert.Equal(0, picks.Toggle(thing));
        }
        if (picks.Items.Count == 0)
            return;
        batch.Begin(picks.Items, Most);
        if (!batch.ChooseByItself() || !batch.IsReady)
            return;
        // Taken from the batch and not from the picks, so that items and details in the request
        // have the same order.
        List<int> items = [.. batch.Things.Select(thing => thing.Item)];
        var (gold, price, used) = (User.Gold, batch.Price, picks.UseExp);
        int[] pools = [.. User.PoolEXP.Select((pool, i) => pool - used[i])];
        var left = Left(batch.Things.SelectMany(thing => thing.UseMaterialList));

        run.State.upgradeResultDataForHammer = new();
        Assert.Equal(ErrorCode.s_OK,
            run.Ask(told => run.Network.Blacksmith(1, price, gold - price, [.. items], [.. batch.Things.Select(thing => thing.ToDetail())], 0, used,
                pools, 0, told)));
        Assert.True(Improvement.TakeHammered(items));
        Assert.Equal((step, gold - price), (step, User.Gold));
        Assert.Equal(pools, User.PoolEXP);
        Assert.All(items, item => Assert.True(HammerPicks.IsFinished(User.GetItemInfo(item)!)));
        Assert.Equal(left, Owned(left.Keys));
    }

    /// <summary>
    /// Masters a thing from its pool alone, at no price. Afterwards itemMaster is 1, which is what
    /// Beat looks for.
    /// </summary>
    void Fill(int step)
    {
        if (Any(owned => WorkshopRates.ToLearn(owned) > 0) is not { } thing)
            return;
        var (pool, learned) = (HammerPicks.PoolOf(thing.itemId), WorkshopRates.ToLearn(thing));
        var used = new int[4];
        // Only the thing's own pool pays; the other three places stay 0.
        used[pool] = learned;
        int[] pools = [.. User.PoolEXP.Select((there, i) => there - used[i])];
        run.State.upgradeResultData = null;
        Assert.Equal(ErrorCode.s_OK,
            run.Ask(told => run.Network.GetUpgradeResultData(FromPool, 0, User.Gold, thing.itemId, "", 0, used, pools, 0, told)));
        Assert.True(Improvement.Take(thing.itemId));
        Assert.Equal(pools, User.PoolEXP);
        Assert.Equal((step, 0, 1), (step, WorkshopRates.ToLearn(thing), thing.itemMaster));
    }

    /// <summary>
    /// Feeds a pet one kind of food. The server decides whether the meal is a feast, so the
    /// expected growth can only be reckoned after its answer.
    /// </summary>
    void Feed(int step)
    {
        if (Any(owned => run.Rules.SupporterCategoryCheck(User.GetItemCategory(owned.itemId))
            && WorkshopRates.FoodNeededAt(owned.itemId, owned.itemLevel) > 0) is not { } pet)
            return;
        food.Begin(pet);
        var biscuit = food.Ready.Items[chance.Range(0, food.Ready.Items.Count)];
        food.Use(biscuit.itemId, chance.Range(1, Math.Clamp(food.MostOf(biscuit), 1, 20) + 1));
        var (gold, price, level, had, gauge) = (User.Gold, food.Price, pet.itemLevel, pet.itemGage, food.Gauge);
        var left = Left(food.UseMaterialList);
        run.State.upgradeResultData = null;
        Assert.Equal(ErrorCode.s_OK,
            run.Ask(told => run.Network.GetUpgradeResultData(OfPet, price, gold - price, pet.itemId, food.List(), 0, null, null, 0, told)));
        var isFeast = run.State.upgradeResultData!.GreatSuccessFlag;
        Assert.True(Improvement.Take(pet.itemId));
        (meals, feasts) = (meals + 1, feasts + (isFeast ? 1 : 0));
        // The told gauge includes what the pet had, and a feast doubles only the gain: from 30 to
        // a told 50 is a gain of 20, so a feast gives 2 * 50 - 30 = 70.
        Assert.Equal((step, WorkshopRates.Grow(pet.itemId, level, isFeast ? 2 * gauge - had : gauge)), (step, (pet.itemLevel, pet.itemGage)));
        Assert.Equal(gold - price, User.Gold);
        Assert.Equal(left, Owned(left.Keys));
    }

    void Sell(int step)
    {
        var counter = new SaleChoice();
        // A thing can be drawn twice; then the later number replaces the earlier one, and Marked
        // has it once.
        for (var kinds = chance.Range(1, 6); kinds > 0; kinds--)
        {
            var things = counter.Pages[chance.Range(0, counter.Pages.Count)].Things.Items;
            var thing = things[chance.Range(0, things.Count)];
            thing.SellNum = chance.Range(1, Math.Min(SaleChoice.SpareOf(thing), 5) + 1);
        }
        var (gold, sum) = (User.Gold, counter.Sum);
        var sold = counter.Marked.ToDictionary(thing => thing.itemId, thing => thing.SellNum);
        var left = sold.ToDictionary(thing => thing.Key, thing => User.GetItemNumInfo(thing.Key) - thing.Value);
        Assert.Equal(ErrorCode.s_OK, run.Ask(told => run.Network.SellItem(sum.Coins, gold + sum.Coins, 0, User.PlumoraPoint, sold, 1, told)));
        Assert.Equal((step, gold + sum.Coins), (step, User.Gold));
        Assert.Equal(left, Owned(left.Keys));
    }

    /// <summary>Everything can be improved again, and there is plenty for it.</summary>
    void BeginDay()
    {
        // Must come before the stored player is changed, or the two sides would differ by the
        // refill. At step 0 there is nothing to compare yet.
        if (meals > 0)
            CompareBooks();
        run.Stored("test-3", player =>
        {
            player.Wallet.Coins = 1_000_000_000;
            player.Pool = [500_000_000, 500_000_000, 500_000_000, 500_000_000];
            // Entered before the loop, which raises it to 400 like the rest.
            player.Things[2470002] = new Thing { Count = StepsOfDay };
            foreach (var (item, thing) in player.Things)
            {
                if (item < 10000 || thing.Count == 0)
                    continue;
                var isPet = item / 10000 is 250 or 260;
                // The right side is read before anything is assigned, so Mastered is still the old
                // value there: a mastered thing of level 3 falls to 0, an unmastered one stays at
                // 3, a pet starts at 1.
                thing.Count = Math.Max(thing.Count, Copies);
                (thing.Level, thing.Gauge, thing.Experience, thing.Mastered) =
                    (isPet ? 1 : thing.Mastered || thing.Level == Highest ? 0 : thing.Level, 0, 0, false);
            }
        });
        ReadServer();
    }

    /// <summary>
    /// Sorted by id, so that the same draw picks the same thing whatever the order of the
    /// dictionary. Null, without a draw, when nothing suits.
    /// </summary>
    QorInventoryInfo? Any(Predicate<QorInventoryInfo> suits)
    {
        var things = User.InventoryInfoDict.Values.Where(owned => owned.itemId >= 10000 && owned.itemNum > 0 && suits(owned))
            .OrderBy(owned => owned.itemId).ToList();
        return things.Count == 0 ? null : things[chance.Range(0, things.Count)];
    }

    /// <summary>
    /// Counts expected after the trade, so call it before the request. Uses of one material are
    /// added up: 10 owned, 2 and 3 used, leaves 5.
    /// </summary>
    Dictionary<int, int> Left(IEnumerable<QorItemIconData> used) =>
        used.GroupBy(material => material.ItemId)
            .ToDictionary(same => same.Key, same => User.GetItemNumInfo(same.Key) - same.Sum(material => material.UseNum));

    Dictionary<int, int> Owned(IEnumerable<int> items) => items.ToDictionary(item => item, User.GetItemNumInfo);

    /// <summary>
    /// Leaves the client with the server's values, so a difference is not carried on.
    /// </summary>
    void CompareBooks()
    {
        var client = Books();
        ReadServer();
        Assert.Equal(client, Books());
    }

    void ReadServer()
    {
        // Without this, a thing that the server no longer sends would stay and hide a difference.
        User.InventoryInfoDict.Clear();
        Assert.Equal(ErrorCode.s_OK, run.Ask(run.Network.GetStartGameData));
    }

    /// <summary>
    /// Things with a count of 0 are left out, so an emptied entry equals a missing one.
    /// </summary>
    string Books() => $"{User.Gold}; {string.Join(',', User.PoolEXP)}; "
        + string.Join(' ', User.InventoryInfoDict.Values.Where(owned => owned.itemNum > 0).OrderBy(owned => owned.itemId)
            .Select(owned => $"{owned.itemId}:{owned.itemNum}:{owned.itemLevel}:{owned.itemGage}:{owned.itemExp}:{owned.itemMaster}"));
}
