using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>What the game says of a battle, held against its plan.</summary>
internal static class BattleReport
{
    /// <summary>The waves won, an extra one included.</summary>
    public static List<Wave> Waves(Request request, Battle battle)
    {
        var (cleared, withExtra) = (request.Int("clear_wave"), request.Int("ex") == 1);
        var most = battle.Waves.Count - (battle.HasExtra && !withExtra ? 1 : 0);
        return cleared >= 1 && cleared <= most ? battle.Waves[..cleared] : throw new Refused(Code.BattleReport);
    }

    /// <summary>Tickets for continues and waves; the client has taken them already. Returns the bet.</summary>
    public static int TakeTickets(Request request, Player player, List<Wave> waves)
    {
        var (red, forContinues, navigation) = (request.ScrambledAmount("con"), request.ScrambledAmount("t_con"), request.ScrambledAmount("untn"));
        var (paidWith, bet) = (request.ScrambledInt("useticket"), request.ScrambledAmount("t_bet"));
        var forWaves = bet * waves.Count(wave => wave.Tickets > 0);
        if (paidWith == 1)
            red += forWaves;
        else if (paidWith == 2)
            forContinues += forWaves;
        Bag.PayRed(player, red);
        if (bet > 100 || forContinues > player.Wallet.Continue || navigation > player.Wallet.Navigation)
            throw new Refused(Code.Tickets);
        player.Wallet.Continue -= (int)forContinues;
        player.Wallet.Navigation -= (int)navigation;
        // Where no wave takes tickets there is nothing to bet on.
        return forWaves > 0 && paidWith is 1 or 2 ? (int)bet : 0;
    }

    /// <summary>Tickets for more of everything. Returns how many times as much the player gets.</summary>
    public static int TakeIncrease(Request request, Player player, Table offers)
    {
        if (!request.Has("mtn"))
            return 1;
        if (request.ScrambledInts("mtn") is not [> 0 and var tickets, var rate] || !offers.Has(tickets) || offers[tickets].Int("rate") != rate)
            throw new Refused(Code.Items);
        Bag.PayRed(player, tickets);
        return rate;
    }

    /// <summary>Coins and tiaras of the stage are reported as numbers taken.</summary>
    /// <param name="bonus">For each coin; tiaras have none.</param>
    public static long Coins(Request request, int bonus, List<Wave> waves, int bet) =>
        Worth(request.ScrambledAmount("small_coin"), waves, wave => wave.Coins.Count(coin => coin == 1), 1, bonus)
        + Worth(request.ScrambledAmount("big_coin"), waves, wave => wave.Coins.Count(coin => coin == 2), BattlePlans.BigCoin, bonus)
        + Worth(request.ScrambledAmount("tiara"), waves, wave => wave.Tiaras, BattlePlans.Tiara * Math.Max(bet, 1), 0);

    // The report doesn't say in which wave; all waves of a stage have one price.
    static long Worth(long taken, List<Wave> waves, Func<Wave, int> placed, int times, int bonus)
    {
        var sum = 0L;
        foreach (var wave in waves)
        {
            var here = Math.Min(taken, placed(wave));
            sum += here * ((long)wave.CoinPrice * times + bonus);
            taken -= here;
        }
        return taken == 0 ? sum : throw new Refused(Code.Coins);
    }

    /// <summary>Items that a thief took back: for each put point a number of its boxes.</summary>
    public static IEnumerable<int> TakenBack(Request request, List<Wave> waves)
    {
        var counts = request.ScrambledInts("ths");
        for (var i = 0; i < counts.Count; i++)
        {
            if (counts[i] == 0)
                continue;
            var foe = i / 10 < waves.Count ? waves[i / 10].Foes.Find(foe => foe.Place == i % 10) : null;
            if (foe == null || foe.Drops.Length <= BattlePlans.ThiefSlots[^1] || counts[i] < 0 || counts[i] > BattlePlans.ThiefSlots.Length)
                throw new Refused(Code.Items);
            foreach (var slot in BattlePlans.ThiefSlots.Take(counts[i]))
                if (BattlePlans.Split(foe.Drops[slot]).Item is > 0 and var item)
                    yield return item;
        }
    }

    /// <summary>What a party that gets on with thieves has beside those items: all of them twice, and some once more.</summary>
    public static IEnumerable<int> MoreOfThieves(Request request, Battle battle, List<int> taken)
    {
        var chosen = request.ScrambledInts("ptb");
        if (chosen.Count != (taken.Count == 0 ? 0 : battle.SecondThieves) || chosen.Except(taken).Any())
            throw new Refused(Code.Items);
        return battle.HasDoubleThieves ? taken.Concat(chosen) : chosen;
    }

    /// <summary>Lives of the player in this battle: cards and wheels begin anew with each.</summary>
    public static long Lives(Request request, Battle battle) => battle.FreeLives + request.ScrambledAmount("con") + request.ScrambledAmount("t_con");

    /// <summary>What the party has found beside others: that of the extra boss once it has fallen, the rest once all other waves are won.</summary>
    public static IEnumerable<int> SecondBoxes(Request request, Battle battle, List<Wave> waves)
    {
        return [.. Found("ebd", battle.MorePlatinum, battle.Waves.Count), .. Found("ejbd", battle.MoreJewels, battle.OrdinaryWaves),
            .. Found("ebbd", battle.MoreRags, battle.OrdinaryWaves), .. Found("ftbd", battle.SureThieves, battle.OrdinaryWaves)];

        List<int> Found(string member, int[] planned, int needed)
        {
            var found = request.ScrambledInts(member);
            return found.Count == 0 || waves.Count >= needed && found.SequenceEqual(planned) ? found : throw new Refused(Code.Items);
        }
    }

    /// <summary>The report names the boxes as the plan did; whoever kept one has fallen in the waves that were won.</summary>
    public static IEnumerable<int> OldBoxes(Request request, Battle battle, List<Wave> waves)
    {
        if (!request.ScrambledInts("abd").Where(number => number != 0).SequenceEqual(battle.OldBoxes.SelectMany(box => new[] { box.Enemy, box.Item, 1 })))
            throw new Refused(Code.Items);
        return battle.OldBoxes.Where(box => waves.Exists(wave => wave.Foes.Exists(foe => foe.Enemy == box.Enemy))).Select(box => box.Item);
    }
}
