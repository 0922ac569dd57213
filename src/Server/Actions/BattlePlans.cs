using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Draws the enemies in the waves of a stage and their drops.</summary>
internal sealed class BattlePlans(Realm realm)
{
    const int KindStep = 1_000_000;

    public const int WeaponExperience = 1;
    public const int AccessoryExperience = 2;
    public const int DressExperience = 3;
    public const int Coin = 4;
    public const int WoodenBox = 5;
    public const int GoldenBox = 7;
    public const int DressAccessoryExperience = 8;
    public const int ThiefBox = 10;
    public const int JewelBox = 11;
    public const int RagBag = 12;
    public const int PlatinumBox = 13;

    /// <summary>Kinds of experience balls, in the order of gamblers' reports.</summary>
    public static readonly int[] Balls = [WeaponExperience, DressExperience, AccessoryExperience, DressAccessoryExperience];

    /// <summary>A big coin is worth so many small ones, a tiara so many for each ticket bet.</summary>
    public const int BigCoin = 5, Tiara = 10;

    /// <summary>Number of drop slots before those for thieves.</summary>
    public const int OrdinaryDrops = 50;

    /// <summary>Slots of a drop list that only a thief opens.</summary>
    public static readonly int[] ThiefSlots = [50, 51, 52, 55, 56, 57];

    const int DropSlots = 58;
    public const int PutPoints = 10;

    /// <summary>What a thing to wear does on its stage.</summary>
    const int OpensExtraWave = 3, BringsRareFoes = 5;

    /// <summary>
    /// With each further tier those who stand there seldom come more often, and so does the offer of an extra wave: whoever repeats a stage that
    /// often knows the others.
    /// </summary>
    const int RanksOfTier = 5;

    /// <summary>Effect of clothes and pets, which has the same number among the second ones; and the label of those that it brings.</summary>
    const int MoreRareFoes = 8, Rare = 1;

    readonly Gamblers gamblers = new(realm);
    readonly FlowerGames flowerGames = new(realm);
    readonly HuntersBoard hunts = new(realm);
    readonly StageGifts gifts = new(realm);
    PartyFinds? finds;

    /// <summary>How many times as often as usual another foe than the first one of a place stands there.</summary>
    int rareTimes = 1;

    /// <summary>An ingredients bonus is active today: more boxes hold ingredients.</summary>
    bool isHarvest, isForCooks;

    /// <summary>For whom the boxes are packed. A second paper with the same recipe is of no use, so there is something else in its place.</summary>
    Player? finder;

    World World => realm.World;

    /// <summary>Missions of a stage, which are the same at every rank.</summary>
    public static (int[] Missions, int[] Values) MissionsOf(World world, int stage)
    {
        var first = world["stagelvs"][stage * 100 + 1];
        return ([first.Int("mission_01"), first.Int("mission_02"), first.Int("mission_03")],
            [first.Int("mission_value_01"), first.Int("mission_value_02"), first.Int("mission_value_03")]);
    }

    /// <param name="player">His things decide which balls of experience fall.</param>
    public Battle Make(Player player, int stage, int rank, BattleKind kind, Team party)
    {
        finder = player;
        (isHarvest, isForCooks) = (realm.BringsMore(Upgrade.Ingredients, player), realm.BringsMore(Upgrade.Recipes, player));
        var withThief = party.Has(Kinds.IsThief);
        var battle = new Battle
        {
            Token = realm.NewToken(),
            Stage = stage,
            Rank = rank,
            Type = kind,
            At = realm.Now,
            Day = player.Date,
            FreeLives = player.HasLearned(Beginnings.DefeatLesson) ? 1 : 2,
        };
        var waves = World["stagelvs"];
        var first = waves[stage * 100 + 1];
        (battle.Missions, battle.MissionValues) = MissionsOf(World, stage);
        (battle.CoinRush, battle.DropRush) = gifts.Rush(stage);
        var tier = (rank - 1) / RanksOfTier;
        rareTimes = (1 + tier) * Math.Max(1, Worn(stage, player.Deck, BringsRareFoes).Select(row => row.Int("val")).DefaultIfEmpty().Max());
        for (var wave = 1; waves.Has(stage * 100 + wave); wave++)
        {
            var row = waves[stage * 100 + wave];
            if (row.Int("extra") == 1)
            {
                // Who loses there loses the whole battle, and the first victory over a boss opens the way.
                var isDrawn = realm.Dice.Next(100) < World.Stages[stage].Int("ex_prob") * (1 + tier);
                if (!isDrawn && !WearsKeyTo(stage, player.Deck) || player.Stages.GetValueOrDefault(stage) is not { Cleared: true })
                    break;
                battle.HasExtra = true;
            }
            battle.Waves.Add(MakeWave(row, battle, wave, withThief, party.Effect(MoreRareFoes, MoreRareFoes)));
        }
        battle.IsDry = !party.Has(WashedCoins.CanWash);
        battle.OldBoxes = gifts.Boxes(battle, party);
        if (battle.HasExtra && battle.Waves[^1].Foes is [var boss, ..])
            Guard(boss, stage, rank);
        Raids.Resume(player, battle);
        (finds ??= new(realm, BoxItem)).Add(battle, party);
        if (Raids.HasSecondToken(kind))
            battle.SecondToken = realm.NewToken();
        if (player.Deck.DressAccessories[0] != 0)
            ShareWithAccessory(battle);
        if (gamblers.Skills(Gamblers.Job, party).Max() is > 0 and var skill)
            battle.Gamble = gamblers.Plan(skill, () => Boxed(stage, GoldenBox), first.Int("stage_coin_price"));
        battle.Cards = CardDealers.Plan(World, gamblers.Skills(CardDealers.Job, party), () => BoxItem(stage, GoldenBox));
        battle.Flowers = flowerGames.Plan(gamblers.Skills(FlowerGames.ReelJob, party).Max(), gamblers.Skills(FlowerGames.WheelJob, party).Max(),
            kind => BoxItem(stage, kind), first.Int("stage_coin_price"));
        // The client has a single list of golden boxes for all gambling units.
        if (battle.Flowers != null && battle.Gamble != null)
            (battle.Flowers.Golds, battle.Flowers.ExtraGolds) = (battle.Gamble.Boxes, battle.Gamble.ExtraBoxes);
        return battle;
    }

    /// <summary>Something that he or his princess wears opens the extra wave of a stage.</summary>
    bool WearsKeyTo(int stage, Deck deck) => Worn(stage, deck, OpensExtraWave).Any();

    /// <summary>What he and his princess wear that has the effect on this stage.</summary>
    IEnumerable<Row> Worn(int stage, Deck deck, int effect) => World["mst_special_stage_dress"].Rows.Where(row => row.Int("enable_flg") == 1
        && row.Int("s_id") == stage && row.Int("type") == effect
        && row.Int("d_id") is > 0 and var thing && (thing == deck.Dress || thing == deck.DressAccessories[0] || thing == deck.Accessory));

    /// <summary>Puts the announced prize of an extra boss into the last boxes that it drops.</summary>
    void Guard(Foe boss, int stage, int rank)
    {
        var first = rank <= 5 ? 1 : rank <= 10 ? 3 : 5;
        var slot = boss.HpDrops + boss.DeathDrops;
        for (var number = first; number < first + 2 && slot > boss.HpDrops; number++)
        {
            if (World.Stages[stage].Int($"ex_boss_item_id{number}") is > 0 and var item)
                boss.Drops[--slot] = Join(PlatinumBox, item);
        }
    }

    /// <summary>Kind and item in one number. Long items need the longer step.</summary>
    public static int Join(int kind, int item) => kind * (kind < 10 && item < KindStep ? KindStep : 10 * KindStep) + item;

    public static (int Kind, int Item) Split(int drop) =>
        drop < 10 * KindStep ? (drop / KindStep, drop % KindStep) : (drop / (10 * KindStep), drop % (10 * KindStep));

    /// <summary>The plan as the client takes it.</summary>
    public JsonObject Record(Request request, Battle battle, Player player)
    {
        var record = new JsonObject
        {
            ["token"] = battle.Token,
            ["stage_exp"] = Records.List(battle.Waves.Select(wave => wave.Experience)),
            ["coin_price"] = Records.List(battle.Waves.Select(wave => wave.CoinPrice)),
            ["coin_pops"] = Records.List(battle.Waves.Select(wave => (JsonNode?)Records.List(wave.Coins))),
            ["missions"] = Records.List(battle.Missions),
            ["mission_values"] = Records.List(battle.MissionValues),
            ["enemy_popinfos"] = Records.List(battle.Waves.Select(
                wave => (JsonNode?)Records.List(wave.Foes.Select(foe => Record(request, foe, wave))))),
            ["ex"] = battle.HasExtra ? 1 : 0,
            ["coin_buff"] = battle.CoinRush,
            ["drop_buff"] = battle.DropRush,
            ["ep"] = Records.List(player.Pool),
            ["mtnb"] = Records.List(World["mst_drop_increase_setting"].Rows.Select(
                row => (JsonNode?)request.Scramble($"{row.Int("id")},{row.Int("rate")}"))),
        };
        if (battle.Waves.Any(wave => wave.Tiaras > 0))
        {
            record["tiara_count"] = Records.List(battle.Waves.Select(wave => wave.Tiaras));
            record["tiara_price"] = Records.List(battle.Waves.Select(wave => wave.CoinPrice * Tiara));
        }
        if (battle.Waves.Any(wave => wave.Tickets > 0))
            record["pay_ticket_num"] = Records.List(battle.Waves.Select(wave => wave.Tickets));
        // An extra wave changes nothing for jewels and rags.
        foreach (var (member, items) in (ReadOnlySpan<(string, int[])>)[("ebd1", battle.MorePlatinum), ("ejbd0", battle.MoreJewels),
            ("ejbd1", battle.MoreJewels),
            ("ebbd0", battle.MoreRags), ("ebbd1", battle.MoreRags), ("ftbd", battle.SureThieves)])
        {
            if (items.Length > 0)
                record[member] = request.Scramble(string.Join(',', items));
        }
        if (battle.HasFurther)
            record["mtb"] = Records.List(Enumerable.Range(0, Foe.MostFurther).Select(i => (JsonNode?)request.Scramble(string.Join(',',
                battle.Waves.SelectMany(wave => wave.Foes).Select(foe => foe.Further.Length > i ? Join(ThiefBox, foe.Further[i]) : 0)))));
        if (battle.OldBoxes.Count > 0)
            record["abd"] = Records.List(battle.OldBoxes.Select(box => (JsonNode?)request.Scramble($"{box.Item},1,{box.Enemy}")));
        if (battle.DreamGifts.Length > 0)
            record["rtddi"] = request.Scramble(string.Join(',', battle.DreamGifts));
        if (battle.SecondToken != 0)
            record["otr_token"] = battle.SecondToken;
        if (battle.Gamble is { } gamble)
            Gamblers.Write(request, gamble, record);
        if (battle.Cards is { } cards)
            CardDealers.Write(request, cards, record);
        if (battle.Flowers is { } flowers)
            FlowerGames.Write(request, flowers, record);
        return record;
    }

    static JsonObject Record(Request request, Foe foe, Wave wave)
    {
        var record = new JsonObject
        {
            ["pop_id"] = foe.Place,
            ["enemy_id"] = foe.Enemy,
            ["drop_ids"] = Records.List(foe.Drops),
            ["hpdropcount"] = foe.HpDrops,
            ["deaddropcount"] = foe.DeathDrops,
            ["dropcoinvalue"] = wave.CoinPrice,
        };
        Raids.Write(request, foe, record);
        return record;
    }

    /// <summary>Half of the balls for a dress are for the accessory worn with it; the tables know only the dress.</summary>
    void ShareWithAccessory(Battle battle)
    {
        foreach (var drops in battle.Waves.SelectMany(wave => wave.Foes).Select(foe => foe.Drops))
            for (var i = 0; i < drops.Length; i++)
                if (drops[i] == Join(DressExperience, 0) && realm.Dice.Next(2) == 0)
                    drops[i] = Join(DressAccessoryExperience, 0);
    }

    /// <param name="moreRare">Percent by which rare ones come more often.</param>
    Wave MakeWave(Row row, Battle battle, int number, bool withThief, int moreRare)
    {
        var wave = new Wave
        {
            Experience = AtRank(row.Int("stage_exp")),
            CoinPrice = AtRank(row.Int("stage_coin_price")) * battle.CoinRush,
            Tiaras = row.Int("stage_tiara_num"),
            Tickets = row.Int("pay_ticket_num"),
        };
        int[] coinWeights = [row.Int("coin_none_prob"), row.Int("coin_small_prob"), row.Int("coin_big_prob")];
        wave.Coins = [.. Enumerable.Range(0, row.Int("stage_coin_num")).Select(_ => realm.Draw(coinWeights)).Where(coin => coin > 0)];

        for (var point = 1; point <= PutPoints; point++)
        {
            var pops = World["enemypops"][battle.Stage * 10000 + number * 100 + point];
            if (!pops.Exists || realm.Draw([.. Enumerable.Range(1, 10).Select(choice => WeightOf(pops, choice))]) is not (>= 0 and var drawn))
                continue;
            if (pops.Int($"enemy_id_{drawn + 1:D2}") is > 0 and var enemy)
                wave.Foes.Add(MakeFoe(point - 1, enemy, battle, withThief));
        }
        return wave;

        // One dress brings whoever stands there seldom, other clothes only the rare ones.
        int WeightOf(Row pops, int choice) => pops.Int($"prob_{choice:D2}") * (choice > 1 ? rareTimes : 1)
            * (100 + (moreRare > 0 && World["enemys"][pops.Int($"enemy_id_{choice:D2}")].Int("rare") == Rare ? moreRare : 0));

        int AtRank(int worth) => worth * (100 + row.Int("rank_percent") * (battle.Rank - 1)) / 100;
    }

    Foe MakeFoe(int place, int enemy, Battle battle, bool withThief)
    {
        var (stage, rank) = (battle.Stage, battle.Rank);
        // All who are hunted are as hard to beat, so each leaves what the stage's boss would; whoever comes with them stands behind.
        var row = World["enemydrops"][place == 0 && hunts.Has(stage) ? World.Stages[stage].Int("stage_boss_id") : enemy];
        var foe = new Foe
        {
            Place = place,
            Enemy = enemy,
            HpDrops = row.Int("hp_drop_count"),
            DeathDrops = row.Int("dead_drop_count") * battle.DropRush,
        };
        var drops = new List<int>();
        for (var i = 0; i < foe.HpDrops; i++)
            drops.Add(Drop(row, "", stage, rank));
        for (var i = 0; i < foe.DeathDrops; i++)
            drops.Add(Drop(row, "_death", stage, rank));
        if (withThief)
        {
            drops.AddRange(Enumerable.Repeat(0, DropSlots - drops.Count));
            foreach (var slot in ThiefSlots)
                if (BoxItem(stage, GoldenBox) is > 0 and var item)
                    drops[slot] = Join(ThiefBox, item);
            foe.Further = [.. Enumerable.Range(0, Foe.MostFurther).Select(_ => BoxItem(stage, GoldenBox)).Where(item => item > 0)];
        }
        foe.Drops = [.. drops];
        return foe;
    }

    int Drop(Row row, string when, int stage, int rank)
    {
        int[] weights =
        [
            row.Int("empty" + when), row.Int("weapon_exp" + when), row.Int("acce_exp" + when), row.Int("hime_exp" + when), row.Int("coin" + when),
            row.Int($"wood_box{when}_rank{rank}"), row.Int($"silver_box{when}_rank{rank}"), row.Int($"gold_box{when}_rank{rank}"),
        ];
        var kind = realm.Draw(weights);
        return kind < WoodenBox ? Join(Math.Max(kind, 0), 0) : Boxed(stage, kind);
    }

    int Boxed(int stage, int kind) => BoxItem(stage, kind) is > 0 and var item ? Join(kind, item) : 0;

    int BoxItem(int stage, int kind)
    {
        var group = Pick(World["stagedrops"][stage * 100 + kind - WoodenBox + 1], "group_");
        return group == 0 ? 0 : Pick(World["dropgroups"][group], "item_", isHarvest, isForCooks);
    }

    /// <summary>Picks one of a row's items at random by their weights.</summary>
    /// <param name="isHarvest">Ingredients weigh as much more as they announce, in thousandths.</param>
    /// <param name="isForCooks">So do recipes.</param>
    public int Pick(Row row, string column, bool isHarvest = false, bool isForCooks = false)
    {
        var choices = new List<int>();
        var weights = new List<int>();
        for (var i = 1; row.Int($"{column}{i:D3}") is > 0 and var choice; i++)
        {
            var isRecipe = World["mst_item_unions"].Has(choice);
            // Neither is ever used up.
            if ((isRecipe || World.CategoryOf(choice) == Kinds.SearchMap) && finder?.CountOf(choice) > 0)
                continue;
            choices.Add(choice);
            var isMore = isRecipe ? isForCooks : isHarvest;
            weights.Add(row.Int($"prob_{i:D3}") * (1000 + (isMore ? World["mixed_itemdatas"][choice].Int("drop_up") : 0)));
        }
        return realm.Draw(weights) is >= 0 and var drawn ? choices[drawn] : 0;
    }
}
