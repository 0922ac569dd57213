/*
 * Plays up to a thousand improvements against a running server with the full tables. In each step
 * AnvilChoice gives price, gauge and materials, the request goes out paid in full or one coin
 * short, and the client's inventory must then match what was noted before. At hundredth steps the
 * client's books are compared with those read afresh from the server. All chances come from one
 * seeded generator, so the number in a failed assertion leads to the same step again.
 */
namespace Vantoria.Game.Tests.Net;

/// <summary>
/// Beats materials into things at random through the game's own requests. A part of them pays too little, or gets lost on the way. What the anvil has told
/// before is what the client and the server have afterwards.
/// </summary>
public sealed class AnvilLedgerTests : IDisposable
{
    const int Improvements = 1000, Copies = 400, Highest = 5;

    readonly NetRun run = new() { World = FullWorld.Folder };
    readonly AnvilChoice choice = new();
    /// <summary>
    /// Each call moves the generator on, so one more or one less changes all steps after it.
    /// </summary>
    RandState chance = new(25);

    public AnvilLedgerTests()
    {
        FullWorld.LoadInto(run.Tables);
        run.StartServer();
        run.EnterRich();
        // Changes the player on the server: much money, many copies, and level 0 for things that
        // are mastered or at level 3, so that there is room to rise.
        run.Stored("test-3", player =>
        {
            player.Wallet.Coins = 1_900_000_000;
            foreach (var (item, thing) in player.Things)
                if (item >= 10000 && thing.Count > 0)
                    (thing.Count, thing.Level) = (Copies, thing.Mastered || thing.Level == 3 ? 0 : thing.Level);
        });
        run.Run.Make<QorPatchManager>();
        foreach (var prepare in (Action[])[run.State.SetWeaponNGCategory, run.State.SetWeaponCategory, run.State.SetUpgradeCategory])
            prepare();
        // The stored player was changed after EnterRich, so the client has to read its things
        // again.
        ReadServer();
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void Gauges_materials_and_coins_are_those_that_were_told_before()
    {
        // Sorted, because the order of a dictionary isn't promised and the same seed should pick
        // the same things.
        int[] things = [.. run.User.InventoryInfoDict.Keys.Where(item => item >= 10000 && WorkshopRates.NeededAt(item, 0) > 0).Order()];
        // Guards against a loop that passes because there is hardly anything to improve.
        Assert.True(things.Length > 100);
        for (var i = 1; i <= Improvements; i++)
        {
            var thing = run.User.GetItemInfo(things[chance.Range(0, things.Length)])!;
            if (thing.itemLevel >= Highest)
                continue;
            Choose(thing);
            // One request in eight is cut, and half of those still reach the server. The
            // repetition must not be booked a second time.
            if (chance.Range(0, 8) == 0)
                run.Cut(arrives: chance.Range(0, 2) == 0);
            // A price of 0 can't be paid short, so such a step always counts as paid.
            var isPaid = chance.Range(0, 6) != 0 || choice.Price == 0;
            // Noted before the request, since the answer changes the gold and the thing.
            var (gold, level, gauge, price, isFull) = (run.User.Gold, thing.itemLevel, choice.Gauge, choice.Price, choice.IsFull);
            var left = choice.UseMaterialList.ToDictionary(used => used.ItemId, used => run.User.GetItemInfo(used.ItemId)!.itemNum - used.UseNum);

            // Without this, Take could find the result of an earlier step.
            run.State.upgradeResultData = null;
            var sent = isPaid ? price : price - 1;
            var end = run.Ask(told => run.Network.GetUpgradeResultData(Improvement.OfThing, sent, gold - sent, thing.itemId, choice.List(), 0, null, null, 0, told));
            Assert.True(isPaid == (end == ErrorCode.s_OK), $"{i} {end} {thing.itemId} level {level} gauge {gauge} of {choice.Needed}: {choice.List()} for {price}");
            if (!isPaid)
                continue;
            Assert.True(Improvement.Take(thing.itemId));
            Assert.Equal((i, gold - price, isFull ? level + 1 : level), (i, run.User.Gold, thing.itemLevel));
            // A full gauge becomes a level, so the told gauge holds only for the other case.
            if (!isFull)
                Assert.Equal((i, gauge), (i, thing.itemGage));
            Assert.Equal(left, left.Keys.ToDictionary(item => item, item => run.User.GetItemInfo(item)!.itemNum));
            if (i % 100 != 0)
                continue;
            // Written down before ReadServer, which clears the client's inventory.
            var client = Books();
            ReadServer();
            Assert.Equal(client, Books());
        }
    }

    void Choose(QorInventoryInfo thing)
    {
        choice.Begin(thing);
        if (chance.Range(0, 2) == 0)
            choice.ChooseByItself();
        else
        {
            var material = choice.Materials[chance.Range(0, choice.Materials.Count)];
            // The upper end of Range is excluded, hence the + 1. If nothing more fits, Max still
            // leaves the range from 1 to 1 instead of an empty one.
            choice.Use(material.itemId, chance.Range(1, Math.Max(choice.MostOf(material), 1) + 1));
        }
    }

    void ReadServer()
    {
        run.User.InventoryInfoDict.Clear();
        Assert.Equal(ErrorCode.s_OK, run.Ask(run.Network.GetStartGameData));
    }

    /// <summary>
    /// Things with the count 0 are left out, so that an empty entry equals a missing one; sorting
    /// makes the texts comparable.
    /// </summary>
    string Books() => $"{run.User.Gold}; " + string.Join(' ', run.User.InventoryInfoDict.Values.Where(owned => owned.itemNum > 0).OrderBy(owned => owned.itemId)
        .Select(owned => $"{owned.itemId}:{owned.itemNum}:{owned.itemLevel}:{owned.itemGage}:{owned.itemMaster}"));
}
