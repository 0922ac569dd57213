using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;
using Vantoria.Content.World.Tables;
using Vantoria.Game.Battle.Results;
using Vantoria.Game.Battle.Results.Treasures;
using Vantoria.Server.Actions;
using Find = Vantoria.Game.Data.BattleRecord.QorNpcBuff.Types;
using Worn = Vantoria.Game.Data.Player.QorPrincessEquipItem.MainEffectType;

namespace Vantoria.Content.Road;

/// <summary>
/// Plays battles on a real server with parties and helpers who find additional items. Compares the announcement, the drops on the stage, the result
/// screen, the report and the inventory after each battle, and returns the differences.
/// </summary>
internal sealed class FindLedger : IDisposable
{
    const int Party = 4, FullPool = 999_999, CoinsForExperience = 10, Runaway = 10111;

    /// <summary>
    /// Stages in turn. They include the runaway, which keeps its drops for the next battle, and a hunt, whose enemy is chosen from a board.
    /// </summary>
    static readonly int[] stages = [101, 201, 301, 307, 407, Hunts.All[0].Stage.Id, Runaway, 207];

    /// <summary>A day on which the runaway can be met.</summary>
    static readonly DateTime friday = new(2026, 12, 25, 18, 0, 0, DateTimeKind.Utc);

    static readonly int[] finders = [.. Finds.All.Select(find => Units.Named(find.Who).Job).Distinct(), (int)Job.Thief, (int)Job.Van];

    /// <summary>Jobs with a bonus of their own.</summary>
    static readonly (int Job, int Weapon)[] trades =
    [
        Trade("Tam"), OwnTrade("Cobb"), Trade("Magpie"), Trade("Magpie Royal"), OwnTrade("Magpie Royal"),
    ];

    /// <summary>Whose skills draw prizes while the battle goes on, and stages whose extra wave has prizes of its own for them.</summary>
    static readonly int[] gamblers = [Units.Named("Copper").Job, CardDealers.Job, FlowerGames.ReelJob, FlowerGames.WheelJob],
        withExtraWave = [202, 303, 107, 404, 207, 306];

    readonly int[] who, where;
    readonly RoadGame game;
    RandState chance;
    int battles;

    /// <param name="gambles">With those who draw prizes, where there are extra waves.</param>
    public FindLedger(string outFolder, int seed, bool gambles = false)
    {
        (who, where) = gambles ? (gamblers, withExtraWave) : (finders, stages);
        chance = new(seed);
        game = new(outFolder, seed, isRich: true, friday, arrange: DressPeople);
        game.BeginRich();
    }

    /// <summary>Battles in which nothing else was paid, so that every coin and thing could be compared.</summary>
    public int Booked { get; private set; }

    static QorBattleData2 Record => Run.BattleData;

    public static int Compare(string outFolder, int count, int seed, bool gambles)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        var (screen, different) = (Console.Out, 0);
        // The game's log would interrupt the list.
        Console.SetOut(TextWriter.Null);
        using var ledger = new FindLedger(outFolder, seed, gambles);
        for (var battle = 0; battle < count; battle++)
        {
            if (ledger.Next() is not { } difference)
                continue;
            different++;
            screen.WriteLine(difference);
        }
        foreach (var fault in ledger.game.Errors.Distinct())
            screen.WriteLine(fault);
        screen.WriteLine($"{different} of {count} battles differ; the coins and things of {ledger.Booked} were counted");
        Console.SetOut(screen);
        return different == 0 ? 0 : 1;
    }

    public void Dispose() => game.Dispose();

    /// <returns>The difference and its battle; null when all numbers agree.</returns>
    public string? Next()
    {
        Dress();
        var (stage, before, gold, told, shown, differences) = (where[battles % where.Length], Owned(), User.Gold, "", "", new List<string>());
        var prey = Array.Find(Hunts.All, hunt => hunt.Stage.Id == stage) is { } hunted
            ? (stage * 10 + chance.Range(0, hunted.Foes.Length), Math.Max(User.GetStageClearData(stage)?.SubjugationLevel ?? 0, Hunts.FirstLevel))
            : default;
        var (isWon, _, _, _, _) = RoadBattle.Play(game, stage, 1, new(Wayfarer.Aim, battles), prey, won: () =>
        {
            told = $"battle {battles
                + 1}, stage {stage}, {Units.Of(User.GetJobID()).Name.En} with {string.Join(", ",
                    User.GetDeckInfo(0).NpcIDs.Append(Record.friendInfo!.charaJob)
                        .Select(job => Units.Of(job).Name.En))}: {string.Join(' ', Record.NpcBuffs.Select(buff => buff.Type))}";
            Expect("dealt", $"{Promised()}", $"{Dealt()}");
            var (things, coins) = Shown();
            shown = Tell(things.CountBy(thing => thing));
            gold += coins;
        }, helper: helpers => helpers[chance.Range(0, helpers.Length)]);
        battles++;
        if (!isWon)
            return $"battle {battles}, stage {stage}: lost";
        // Feats and first victories pay besides.
        if (!Record.BattleResultHash!.ContainsKey("cal") && !Record.BattleResultHash.ContainsKey("crl"))
        {
            Booked++;
            // The client has the server's new number.
            Expect("booked coins", $"{gold}", $"{User.Gold}");
            Expect("booked things", shown,
                Tell(Owned().Select(thing => KeyValuePair.Create(thing.Key, thing.Value - before.GetValueOrDefault(thing.Key)))));
        }
        return differences.Count == 0 ? null : $"{told}\n  {string.Join("\n  ", differences)}";

        void Expect(string what, string expected, string actual)
        {
            if (expected != actual)
                differences.Add($"{what}: {actual}, and not {expected}");
        }
    }

    /// <summary>A chest of coins, and what comes in place of a companion that is owned often enough.</summary>
    static readonly int[] paidAtOnce = [Items.CoinChest, Items.MemberCoin];

    /// <summary>Of the battle that has just been won, as its result shows it: the things in all boxes, and the coins.</summary>
    internal static (IEnumerable<int> Things, long Coins) Shown()
    {
        var drops = new ResultDrops(isResult: true);
        int[] things = [.. drops.cheap.Concat(drops.normal).Concat(drops.rich).Concat(drops.rainbow).Select(drop => drop.itemID)];
        return (things.Where(thing => !paidAtOnce.Contains(thing)),
            Record.GetTotalCoinValue() + PaidExperience(drops) + things.Where(paidAtOnce.Contains).Sum(thing => (long)User.GetItemClearance(thing)));
    }

    /// <summary>Gives the helpers jobs and clothes with bonuses, too.</summary>
    void DressPeople(string world) => RoadGame.Change(Path.Combine(world, "people.csv"), person =>
    {
        var (job, weapon) = Pick(trades);
        (person["job_id"], person["weapon_id"], person["princess_id"]) =
            ($"{job}", $"{weapon}", $"{Pick(Dresses.All.Where(dress => dress.IsDress)).Id}");
        (person["acce_id"], person["chara_sup"]) = ($"{Pick(Dresses.All.Where(IsAccessory)).Id}", $"{Pick(Pets.All).Id}");
    });

    void Dress()
    {
        var deck = User.GetDeckInfo(0);
        var left = who.ToList();
        for (var place = 0; place < Party; place++)
        {
            // One member is chosen from all companions.
            deck.NpcIDs[place] = Pick(place == 0 && chance.Range(0, 2) == 0
                ? Units.All.Select(unit => unit.Job).Where(job => User.GetItemNumInfo(job) > 0) : left);
            left.Remove(deck.NpcIDs[place]);
        }
        deck.WeaponID = Pick(trades).Weapon;
        (deck.DressID, deck.AccesID) = (Pick(Dresses.All.Where(dress => dress.IsDress)).Id, Pick(Dresses.All.Where(IsAccessory)).Id);
        deck.PrincessAccesID[0] = Pick(Dresses.All.Where(dress => dress.IsGoods)).Id;
        deck.SupporterID = Pick(Pets.All).Id;
        if (game.Ask(told => RoadGame.Server.ChangeNPCFormation(Rules.CreatePostFormString([deck]), told)) is not ErrorCode.s_OK and var refused)
            throw new InvalidOperationException($"The party is refused: {refused}");
        game.Refresh();
    }

    T Pick<T>(IEnumerable<T> from) => from.ElementAt(chance.Range(0, from.Count()));

    static (int, int) Trade(string name) => Units.Named(name) is var unit ? (unit.Job, unit.PlayersWeaponId) : default;

    /// <summary>The job with the weapon that is made for its companion.</summary>
    static (int, int) OwnTrade(string name) => Units.Named(name) is var unit ? (unit.Job, unit.PlayersOwnWeaponId) : default;

    static bool IsAccessory(DressDef dress) => dress.Item.Category == (int)ItemCategory.ACCSE;

    static (int Jewels, int Rags, int Thieves, int Boxes) Promised()
    {
        var (jewels, rags) = (Count(Find.JewelPlus), Count(Find.RagBagPlus));
        return (jewels, rags, Count(Find.ForcedThiefPlus), jewels + rags + Count(Find.DetectiveDropUp) + Record.GetBuffValue(Worn.GoldBoxUp)
            + Record.GetBuffValue(QorPrincessEquipItem.SubEffectType.GoldBoxUp) + Record.GetBuffValue(Worn.WoodenBoxUp)
            + Record.GetBuffValue(Worn.RedBoxUp));
    }

    /// <summary>Boxes in addition to the enemies' usual drops.</summary>
    static (int Jewels, int Rags, int Thieves, int Boxes) Dealt()
    {
        var foes = Record.waveDatas!.SelectMany(wave => wave.enemyPops).Where(pop => pop.enemyID > 0).ToList();
        var hunted = Array.Find(Hunts.All, hunt => hunt.Stage.Id == Run.SelectStageID)?.Stage.Boss;
        var boxes = foes.Select((foe, i) => foe.deadDropCount - EnemyRows.LeftBy(hunted == null
            ? Enemies.All.First(enemy => enemy.Id == foe.enemyID) : i == 0 ? hunted : Enemies.Muff)).Sum();
        var (promised, jewels) = (Promised(), Lying(DropItemType.JewelBox));
        // Some bonuses depend on chance.
        if (Count(Find.JewelDropUp) + Count(Find.MaterialDropUp) > 0)
            boxes = Math.Min(boxes, promised.Boxes);
        if (Count(Find.JewelDropUp) > 0)
            jewels = Math.Min(jewels, promised.Jewels);
        return (jewels, Lying(DropItemType.RagBag), Record.extend_box_drops_ftbd?.Length ?? 0, boxes);

        int Lying(DropItemType kind) => foes.SelectMany(foe => foe.dropinfo).Count(drop =>
        {
            QorDynamicStatusManager.DivideDropItemKindAndId(drop, out var found, out _);
            return found == kind;
        });
    }

    static int Count(Find find) => Record.NpcBuffs.Count(buff => buff.Type == find);

    /// <summary>Experience that was paid in coins: all items of this player are mastered, and the pools are full.</summary>
    static long PaidExperience(ResultDrops drops) =>
        ((List<ST_BATTLE_RESULT_ITEM_DATA>[])[drops.weapon, drops.acce, drops.prince, drops.princeAcce]).Select((balls, pool) =>
        {
            var (worn, members, beginner) = QorBattleResultSubParam.Rates((PrincessDressSubPowType)(pool + 1));
            var percent = worn + members + beginner is > 0 and var raised ? raised : 100;
            var learned = (Record.GetStageExpValue() * balls.Count * percent + 99) / 100;
            return Math.Max(Record.poolEXP[pool] + learned - Math.Max(Record.poolEXP[pool], FullPool), 0) * CoinsForExperience;
        }).Sum(coins => (long)coins);

    static Dictionary<int, int> Owned() => User.InventoryInfoDict.ToDictionary(thing => thing.Key, thing => thing.Value.itemNum);

    static string Tell(IEnumerable<KeyValuePair<int, int>> things) =>
        string.Join(' ', things.Where(thing => thing.Value != 0).OrderBy(thing => thing.Key).Select(thing => $"{thing.Key}×{thing.Value}"));
}
