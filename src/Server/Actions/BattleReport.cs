using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>
/// The client's report of a won battle, checked against the plan. Code that books or grants something reads it here and never sees the
/// request: an unchecked claim brings nothing.
/// </summary>
internal sealed class BattleReport
{
    /// <summary>Upper limits for values that only the client knows; no honest battle reaches them.</summary>
    const int MostKicks = 10_000, HighestScore = 20_000, LongestOfAll = 999;
    const long HighestDamage = 9_999_999_999;

    /// <summary>The rank that is played for a score.</summary>
    const int ScoreRank = 15;

    /// <summary>Members that name only boxes that a plan has announced; ours announces none.</summary>
    static readonly string[] unplannedBoxes = ["ebdex", "ejbdex", "ebbdex"];

    public Battle Battle { get; }

    /// <summary>Done or not, mission by mission.</summary>
    public List<int> Missions { get; }

    public long Kicks { get; }

    /// <summary>0 unless the battle was played for one.</summary>
    public int Score { get; }
    public long Damage { get; }

    /// <summary>
    /// What only contests ask for: the most damage of one blow, the most blows after one kick, and the kicks of this win, without those of the tries
    /// before it.
    /// </summary>
    public int HeaviestBlow { get; }
    public int LongestChain { get; }
    public long KicksOfWin { get; }

    /// <summary>Of the clock that the player sees in the battle; 0 where there is none.</summary>
    public int Seconds { get; }

    /// <summary>All waves were won.</summary>
    public bool IsWhole { get; }

    /// <summary>Level of the hunted enemy that the player chose; 0 for battles other than hunts.</summary>
    public int HuntLevel { get; }

    /// <summary>Kicks as the bonus of a planet counts them, and the techniques that it asks for, done or not.</summary>
    public long PlanetKicks { get; }
    public List<int> Techniques { get; }

    public long Coins { get; }

    /// <summary>Drops of enemies, reels and cards: boxes and balls.</summary>
    public List<(int Kind, int Item)> Drops { get; }

    /// <summary>The things in all boxes.</summary>
    public List<int> Found { get; }

    /// <summary>Takes the tickets that the player has spent.</summary>
    /// <exception cref="Refused">No battle of this plan can have brought it.</exception>
    public BattleReport(Request request, Player player, Battle battle, Realm realm)
    {
        Battle = battle;
        var waves = WavesOf(request, battle);
        // A clock that was put back since tells nothing.
        if (realm.Now - battle.At is { Ticks: >= 0 } time && time < TimeSpan.FromSeconds(realm.WaveSeconds * waves.Count))
            throw new Refused(Code.BattleTime);
        if (battle.SecondToken != 0 && battle.SecondToken != request.IntOr("otr_token", 0))
            throw new Refused(Code.BattleToken);
        (Missions, Kicks) = (request.Ints("missions"), request.ScrambledAmount("zubo"));
        if (Kicks > MostKicks || Missions.Count > battle.Missions.Length || Missions.Any(mark => mark is not (0 or 1)))
            throw new Refused(Code.BattleReport);
        if (unplannedBoxes.Any(member => request.ScrambledInts(member).Any(number => number != 0)))
            throw new Refused(Code.Items);
        HuntLevel = new HuntersBoard(realm).Fought(request, battle, player.StageOf(battle.Stage));
        Score = battle.Rank == ScoreRank && request.Has("sc") ? (int)Math.Min(request.ScrambledAmount("sc"), HighestScore) : 0;
        Damage = Math.Min(request.ScrambledAmount("total_damage"), HighestDamage);
        IsWhole = waves.Count >= battle.OrdinaryWaves;
        KicksOfWin = Kicks;
        if (request.ScrambledInts("marks") is [>= 0 and var blow, >= 0 and var chain, .. var more])
        {
            (HeaviestBlow, LongestChain) = (blow, Math.Min(chain, LongestOfAll));
            // Missing in the reports of older games.
            if (more is [>= 0 and var kicks, >= 0 and var seconds])
                (KicksOfWin, Seconds) = (kicks, seconds);
        }
        (PlanetKicks, Techniques) = (request.Has("fkc") ? request.ScrambledAmount("fkc") : 0, request.ScrambledInts("fctt"));

        var bet = TakeTickets(request, player, waves);
        var rate = TakeIncrease(request, player, realm.World["mst_drop_increase_setting"]);
        var (gambled, flowers) = (Gamblers.Won(request, battle.Gamble), FlowerGames.Won(request, battle));
        Drops = [.. waves.SelectMany(wave => wave.Foes.SelectMany(foe => Raids.Taken(request, battle, wave, foe).Take(BattlePlans.OrdinaryDrops)))
            .Select(BattlePlans.Split)
            .Concat(gambled.Drops).Concat(flowers.Drops).Concat(CardDealers.Won(request, battle, waves.Count))
            .SelectMany(drop => Enumerable.Repeat(drop, rate))];
        Coins = (CoinsOf(request, battle.CoinBonus, waves, bet) + WashedCoins.Won(request, battle) + gambled.Coins + flowers.Coins) * rate
            + ((long)battle.Waves[0].CoinPrice + battle.CoinBonus) * Drops.Count(drop => drop.Kind == BattlePlans.Coin);

        var stolen = TakenBack(request, waves).Concat(Further(request, battle, waves)).ToList();
        // The result page shows every box as many times.
        var special = stolen.Concat(MoreOfThieves(request, battle, stolen)).Concat(OldBoxes(request, battle, waves))
            .Concat(SecondBoxes(request, battle, waves)).Concat(DreamGifts.Taken(request, battle)).SelectMany(item => Enumerable.Repeat(item, rate));
        Found =
        [
            .. Drops.Where(drop => drop.Kind is >= BattlePlans.WoodenBox and <= BattlePlans.GoldenBox
                or >= BattlePlans.JewelBox and <= BattlePlans.PlatinumBox)
                .Select(drop => drop.Item), .. special,
        ];
        Raids.Wound(request, battle);
    }

    /// <summary>The waves won, an extra one included.</summary>
    static List<Wave> WavesOf(Request request, Battle battle)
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
    static int TakeIncrease(Request request, Player player, Table offers)
    {
        if (!request.Has("mtn"))
            return 1;
        if (request.ScrambledInts("mtn") is not [> 0 and var tickets, var rate] || !offers.Has(tickets) || offers[tickets].Int("rate") != rate)
            throw new Refused(Code.Items);
        Bag.PayRed(player, tickets);
        return rate;
    }

    /// <summary>Coins and tiaras of the stage are reported as numbers taken.</summary>
    /// <param name="bonus">Bonus for each coin; tiaras have none.</param>
    static long CoinsOf(Request request, int bonus, List<Wave> waves, int bet) =>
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
    static IEnumerable<int> TakenBack(Request request, List<Wave> waves)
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

    /// <summary>Further boxes from whoever was robbed again and again: all of the first kind, then all of the second.</summary>
    static List<int> Further(Request request, Battle battle, List<Wave> waves)
    {
        var found = request.ScrambledInts("mtb").Where(item => item != 0).ToList();
        if (found.Count == 0)
            return found;
        var counts = request.ScrambledInts("ths");
        var planned = Enumerable.Range(0, Foe.MostFurther).SelectMany(i => waves.Index().SelectMany(wave => wave.Item.Foes
            .Where(foe => foe.Further.Length > i && counts.ElementAtOrDefault(wave.Index * 10 + foe.Place) >= BattlePlans.ThiefSlots.Length - 1 + i)
            .Select(foe => foe.Further[i])));
        return battle.HasFurther && found.SequenceEqual(planned) ? found : throw new Refused(Code.Items);
    }

    /// <summary>Additional stolen items: some members find all of them again, others a part of them.</summary>
    static IEnumerable<int> MoreOfThieves(Request request, Battle battle, List<int> taken)
    {
        var chosen = request.ScrambledInts("ptb");
        if (chosen.Count != (taken.Count == 0 ? 0 : battle.SecondThieves) || chosen.Except(taken).Any())
            throw new Refused(Code.Items);
        return battle.HasDoubleThieves ? taken.Concat(chosen) : chosen;
    }

    /// <summary>Lives of the player in this battle: cards and wheels begin anew with each.</summary>
    public static long Lives(Request request, Battle battle) => battle.FreeLives + request.ScrambledAmount("con") + request.ScrambledAmount("t_con");

    /// <summary>Additional boxes of the party: that of the extra boss once it has fallen, the others once all other waves are won.</summary>
    static IEnumerable<int> SecondBoxes(Request request, Battle battle, List<Wave> waves)
    {
        return [.. Found("ebd", battle.MorePlatinum, battle.Waves.Count), .. Found("ejbd", battle.MoreJewels, battle.OrdinaryWaves),
            .. Found("ebbd", battle.MoreRags, battle.OrdinaryWaves), .. Found("ftbd", battle.SureThieves, battle.OrdinaryWaves)];

        List<int> Found(string member, int[] planned, int needed)
        {
            var found = request.ScrambledInts(member);
            return found.Count == 0 || waves.Count >= needed && found.SequenceEqual(planned) ? found : throw new Refused(Code.Items);
        }
    }

    /// <summary>Old boxes in the report, which must match the plan; only those from won waves count.</summary>
    static IEnumerable<int> OldBoxes(Request request, Battle battle, List<Wave> waves)
    {
        if (!request.ScrambledInts("abd").Where(number => number != 0)
            .SequenceEqual(battle.OldBoxes.SelectMany(box => new[] { box.Enemy, box.Item, 1 })))
            throw new Refused(Code.Items);
        return battle.OldBoxes.Where(box => waves.Exists(wave => wave.Foes.Exists(foe => foe.Enemy == box.Enemy))).Select(box => box.Item);
    }
}
