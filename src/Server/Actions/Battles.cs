using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Plans battles, compares the report with the plan and grants what the plan says.</summary>
internal sealed class Battles(Realm realm)
{
    /// <summary>Members that the report names only for boxes that a plan has announced; ours announces none.</summary>
    static readonly string[] unplannedBoxes = ["ebd", "ebdex", "ejbd", "ejbdex", "ebbd", "ebbdex", "ftbd", "mtb", "ptb", "abd", "rtddi"];

    const int NoHelper = 0;
    const int HelperOfTheStage = -1;
    const int ScoreRank = 15;
    const int MostKicks = 10_000;

    readonly BattlePlans plans = new(realm);
    readonly EventStages events = new(realm);
    readonly Frontier frontier = new(realm);

    World World => realm.World;

    public JsonObject Plan(Request request, Player player)
    {
        var (stage, rank, type, helper) = (request.Int("stage_id"), request.Int("stage_rank"), request.Int("battle_type"), request.Int("friend_cd"));
        if (!World.Stages.Has(stage) || rank < 1 || !IsOpen(player, stage, rank))
            throw new Refused(Code.StageClosed);
        var isRecommended = helper == player.Day.RecommendedHelper && player.Day.RecommendedUses > 0;
        if (helper is not (NoHelper or HelperOfTheStage) && !isRecommended && !player.Day.Helpers.Contains(helper))
            throw new Refused(Code.Friend);
        // Both stand at their usual values in every stage.
        if (request.ScrambledInt("ratio_coin") != 100 || request.ScrambledInt("ratio_ent") != 0)
            throw new Refused(Code.BattleRatio);

        var price = World.Stages[stage].Int($"need_coin_rank{rank}");
        if (player.Wallet.Coins < price)
            throw new Refused(Code.Coins);
        player.Wallet.Coins -= price;

        // An open battle that nobody will report any more ends here.
        var helperJob = request.Has("hji") ? request.ScrambledInt("hji") : 0;
        player.Battle = plans.Make(player, stage, rank, type, [.. player.Deck.Members, helperJob, realm.Status.JobOf(player.Deck.Weapon)]);
        player.Battle.Helper = helper;
        player.Battle.HelperJob = helperJob;
        PayMaterials(player, player.Battle);
        if (type == Frontier.BattleType)
            frontier.Begin(player, player.Battle);
        if (isRecommended)
            player.Day.RecommendedUses--;
        return new() { ["battle_planning"] = BattlePlans.Record(request, player.Battle, player) };
    }

    public JsonObject Recover(Request request, Player player) => new() { ["battle_recovery"] = BattlePlans.Record(request, OpenBattle(request, player), player) };

    public JsonObject Result(Request request, Player player)
    {
        var battle = OpenBattle(request, player);
        var withExtra = battle.HasExtra && request.Int("ex") == 1;
        var waves = Reported(battle, request.Int("clear_wave"), withExtra);
        if (realm.Now - battle.At < TimeSpan.FromSeconds(realm.WaveSeconds * waves.Count))
            throw new Refused(Code.BattleTime);
        var marks = request.Ints("missions");
        if (request.ScrambledAmount("zubo") > MostKicks || marks.Count > battle.Missions.Length || marks.Any(mark => mark is not (0 or 1)))
            throw new Refused(Code.BattleReport);
        if (unplannedBoxes.Any(member => request.ScrambledInts(member).Any(number => number != 0)))
            throw new Refused(Code.Items);

        if (battle.SecondToken != 0 && battle.SecondToken != request.IntOr("otr_token", 0))
            throw new Refused(Code.BattleToken);

        var bet = TakeTickets(request, player, waves);
        player.Wallet.Coins += Coins(request, waves, bet);
        if (battle.Helper > 0)
            player.Wallet.White += player.Friends.ContainsKey(battle.Helper) ? People.PointsOfFriend : People.PointsOfStranger;

        var gambled = Gamblers.Won(request, battle.Gamble);
        player.Wallet.Coins += gambled.Coins;
        var drops = waves.SelectMany(wave => wave.Foes.SelectMany(foe => Raids.Taken(request, battle, wave, foe).Take(BattlePlans.OrdinaryDrops)))
            .Select(BattlePlans.Split).Concat(gambled.Drops).ToList();
        player.Wallet.Coins += (long)battle.Waves[0].CoinPrice * drops.Count(drop => drop.Kind == BattlePlans.Coin);
        var learned = Learn(player, drops, Math.Max(battle.Waves[0].Experience, 1), out var experience);
        var found = drops.Where(drop => drop.Kind is >= BattlePlans.WoodenBox and <= BattlePlans.GoldenBox).Select(drop => drop.Item)
            .Concat(TakenBack(request, waves)).ToList();
        foreach (var item in found)
            realm.Bag.Give(player, item);
        if (battle.Type == Frontier.BattleType)
            found.AddRange(frontier.Earn(request, player, battle));

        GainExperience(player, experience);
        var (changed, rewards, gifts) = BookStage(request, player, battle, marks);
        Raids.Remember(request, player, battle);
        player.Battle = null;

        var (attack, hp) = realm.Status.Of(player);
        learned["chara"] = new JsonObject
        {
            ["chara_level"] = player.Level,
            ["chara_exp"] = player.Experience,
            ["chara_atk"] = attack,
            ["chara_hp"] = hp,
        };
        learned["item"] = Records.Items(player, found.Concat(gifts).Where(player.Things.ContainsKey));
        var result = new JsonObject
        {
            ["chara_data"] = new JsonArray(learned),
            ["stage_data"] = Records.List(changed.Select(id => Records.Stage(id, player.Stages[id], events.Has(id)))),
            ["ep"] = Records.List(player.Pool),
            ["ml"] = player.Wallet.Medals,
        }.WithWallet(player);
        if (rewards.Count > 0)
        {
            result["crl"] = Records.List(rewards);
            result["crl_item"] = Records.Items(player, gifts.Where(player.Things.ContainsKey));
        }
        if (battle.Paid.Count > 0)
            result["um_item"] = Records.Items(player, battle.Paid);
        return new() { ["battle_result"] = result };
    }

    public JsonObject Abort(Request request, Player player)
    {
        var reply = new JsonObject();
        // Unknown tokens pass, so that a client can always get rid of a battle.
        if (player.Battle is { } battle && battle.Token == request.Int("token"))
        {
            TakeTickets(request, player, [.. battle.Waves.Take(request.IntOr("wave", 0) + 1)]);
            if (battle.Paid.Count > 0)
                reply["um_item"] = Records.Items(player, battle.Paid);
            player.Battle = null;
        }
        reply["coin"] = player.Wallet.Coins;
        reply["cticket"] = player.Wallet.Continue;
        reply["charged_ticket"] = player.Wallet.Red;
        reply["nticket"] = player.Wallet.Navigation;
        return reply;
    }

    static Battle OpenBattle(Request request, Player player) =>
        player.Battle is { } battle && battle.Token == request.Int("token") ? battle : throw new Refused(Code.BattleToken);

    bool IsOpen(Player player, int stage, int rank) =>
        frontier.IsBonusStageOpen(player, stage)
        ?? (events.Has(stage) ? events.IsRunning(player, stage) && rank <= (player.Stages.GetValueOrDefault(stage)?.OpenRank ?? 1)
            : player.Stages.TryGetValue(stage, out var record) && rank <= record.OpenRank);

    void PayMaterials(Player player, Battle battle)
    {
        var row = World["mst_stage_event_use_material"][battle.Stage];
        foreach (var (item, i) in row.List("item_id_{0}").Select((item, i) => (item, i + 1)))
        {
            realm.Bag.Take(player, item, row.Int($"item_num_{i}"));
            battle.Paid.Add(item);
        }
    }

    // Counted up to the last wave won, an extra one included.
    static List<Wave> Reported(Battle battle, int cleared, bool withExtra)
    {
        var most = battle.Waves.Count - (battle.HasExtra && !withExtra ? 1 : 0);
        return cleared >= 1 && cleared <= most ? battle.Waves[..cleared] : throw new Refused(Code.BattleReport);
    }

    /// <summary>Tickets for continues and waves; the client has taken them already. Returns the bet.</summary>
    static int TakeTickets(Request request, Player player, List<Wave> waves)
    {
        var (red, white, navigation) = (request.ScrambledAmount("con"), request.ScrambledAmount("t_con"), request.ScrambledAmount("untn"));
        var (paidWith, bet) = (request.ScrambledInt("useticket"), request.ScrambledAmount("t_bet"));
        var forWaves = bet * waves.Count(wave => wave.Tickets > 0);
        if (paidWith == 1)
            red += forWaves;
        else if (paidWith == 2)
            white += forWaves;
        Bag.PayRed(player, red);
        if (bet > 100 || white > player.Wallet.Continue || navigation > player.Wallet.Navigation)
            throw new Refused(Code.Tickets);
        player.Wallet.Continue -= (int)white;
        player.Wallet.Navigation -= (int)navigation;
        return (int)bet;
    }

    /// <summary>Coins and tiaras of the stage are reported as numbers taken.</summary>
    static long Coins(Request request, List<Wave> waves, int bet) =>
        Worth(request.ScrambledAmount("small_coin"), waves, wave => wave.Coins.Count(coin => coin == 1), 1)
        + Worth(request.ScrambledAmount("big_coin"), waves, wave => wave.Coins.Count(coin => coin == 2), BattlePlans.BigCoin)
        + Worth(request.ScrambledAmount("tiara"), waves, wave => wave.Tiaras, BattlePlans.Tiara * Math.Max(bet, 1));

    // The report doesn't say in which wave; all waves of a stage have one price.
    static long Worth(long taken, List<Wave> waves, Func<Wave, int> placed, int times)
    {
        var sum = 0L;
        foreach (var wave in waves)
        {
            var here = Math.Min(taken, placed(wave));
            sum += here * wave.CoinPrice * times;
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

    /// <summary>
    /// Balls fill what the player wears, then the pool of their kind, and the pool fills what has room. The player learns
    /// what his things learn: the result screen counts it up in the same way.
    /// </summary>
    /// <param name="ball">Worth of one ball.</param>
    JsonObject Learn(Player player, List<(int Kind, int Item)> drops, int ball, out int learned)
    {
        var deck = player.Deck;
        var record = new JsonObject();
        learned = 0;
        (string Name, string Id, int Item, int Kind)[] worn =
        [
            ("weapon", "weapon_item_id", deck.Weapon, BattlePlans.WeaponExperience),
            ("acce", "acce_item_id", deck.Accessory, BattlePlans.AccessoryExperience),
            ("princess", "hime_item_id", deck.Dress, BattlePlans.DressExperience),
            ("hacce", "hacce_item_id", deck.DressAccessories[0], BattlePlans.DressAccessoryExperience),
        ];
        foreach (var ((name, id, item, kind), pool) in worn.Select((place, i) => (place, i)))
        {
            player.Pool[pool] += ball * drops.Count(drop => drop.Kind == kind);
            if (!player.Things.TryGetValue(item, out var thing))
                continue;
            var taken = Experience.Give(World, item, thing, player.Pool[pool]);
            player.Pool[pool] -= taken;
            learned += taken;
            record[name] = new JsonObject { [id] = item, ["expball_count"] = thing.Experience, ["master_flg"] = thing.Mastered ? 1 : 0 };
        }
        return record;
    }

    void GainExperience(Player player, int experience)
    {
        player.Experience += experience;
        while (World.Levels[player.Level].Int("exp_ball_0") is > 0 and var needed && player.Experience >= needed)
        {
            player.Experience -= needed;
            player.Level++;
        }
    }

    /// <summary>Marks the stage, opens what it leads to and gives what its first clear brings.</summary>
    (List<int> Changed, List<int> Rewards, List<int> Gifts) BookStage(Request request, Player player, Battle battle, List<int> marks)
    {
        if (!player.Stages.TryGetValue(battle.Stage, out var stage))
            player.Stages[battle.Stage] = stage = new StageRecord { OpenRank = 1 };
        var (changed, rewards, gifts) = (new List<int> { battle.Stage }, new List<int>(), new List<int>());

        if (!stage.Cleared)
            foreach (var reward in World["mst_rewards"].Rows.Where(row => row.Int("mStageID1") == battle.Stage && row.Int("mflg") == 1))
            {
                rewards.Add(reward.Int("reward_id"));
                foreach (var (item, i) in reward.List("item_id_{0}").Select((item, i) => (item, i + 1)))
                {
                    realm.Bag.Give(player, item, Math.Max(reward.Int($"item_num_{i}"), 1));
                    gifts.Add(item);
                }
            }
        stage.Cleared = true;
        stage.Plays++;
        stage.OpenRank = Math.Min(Math.Max(stage.OpenRank, battle.Rank + 1), World.HighestRank(battle.Stage));
        if (battle.Rank == ScoreRank && request.Has("sc"))
            stage.BestScore = Math.Max(stage.BestScore, (int)Math.Min(request.ScrambledAmount("sc"), int.MaxValue));
        if (battle.Type == EventStages.DamageTrial)
            stage.BestDamage = Math.Max(stage.BestDamage, request.ScrambledAmount("total_damage"));

        const int allThree = 0b111;
        var before = stage.Missions[battle.Rank - 1];
        var after = before | marks.Select((mark, i) => mark << i).Sum();
        stage.Missions[battle.Rank - 1] = after;
        if (before != allThree && after == allThree && World["perfectclearbonus"][battle.Stage].Int($"clearbonus_rank{battle.Rank}") is > 0 and var bonus)
        {
            realm.Bag.Give(player, bonus);
            gifts.Add(bonus);
        }

        foreach (var next in World.Stages.Rows.Where(row => row.Int("clear_stage_id") == battle.Stage).Select(row => row.Int("stagedata_id")))
            if (player.Stages.TryAdd(next, new StageRecord { OpenRank = 1 }))
                changed.Add(next);
        return (changed, rewards, gifts);
    }
}
