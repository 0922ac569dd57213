using Vantoria.Content.Preview.Trials;
using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Results;
using Vantoria.Game.Battle.Results.Treasures;
using Find = Vantoria.Game.Data.BattleRecord.QorNpcBuff.Types;
using Worn = Vantoria.Game.Data.Player.QorPrincessEquipItem.MainEffectType;

namespace Vantoria.Content.Tests.Companions;

/// <summary>Battles on a real server with all companions that find something: what was announced lies there, the result shows it, and the player owns it.</summary>
public sealed class FindLedgerTests : IDisposable
{
    const int Battles = 20, Party = 4, FullPool = 999_999, CoinsForExperience = 10;

    static readonly int[] stages = [101, 201, 301, 307];

    static readonly int[] finders = [.. Finds.All.Select(find => Units.Named(find.Who).Job).Distinct(), (int)Job.Thief, (int)Job.Van];

    /// <summary>Of trades that bring something themselves.</summary>
    static readonly int[] weapons = [Units.Named("Tam").PlayersWeaponId, Units.Named("Cobb").PlayersOwnWeaponId, Units.Named("Magpie").PlayersWeaponId, Units.Named("Magpie Royal").PlayersWeaponId,
        Units.Named("Magpie Royal").PlayersOwnWeaponId];

    readonly RoadGame game = new(SharedBundles.Packed(), seed: 1, isRich: true);
    RandState chance = new(5);

    static QorBattleData2 Record => Run.BattleData;

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_a_party_promises_is_dealt_shown_and_booked()
    {
        game.BeginRich();
        var booked = 0;
        for (var i = 0; i < Battles; i++)
        {
            Dress();
            var (stage, before, gold, told, shown) = (stages[i % stages.Length], Owned(), User.Gold, "", "");
            var (isWon, _, _, _, _) = RoadBattle.Play(game, stage, 1, new(Wayfarer.Aim, i), won: () =>
            {
                told = $"{i}: {stage} with {string.Join(' ', User.GetDeckInfo(0).NpcIDs)}: {string.Join(' ', Record.NpcBuffs.Select(buff => buff.Type))}";
                Assert.Equal((told, Promised()), (told, Dealt()));
                var drops = new ResultDrops(isResult: true);
                shown = Tell(drops.cheap.Concat(drops.normal).Concat(drops.rich).Concat(drops.rainbow).CountBy(drop => drop.itemID));
                gold += Record.GetTotalCoinValue() + PaidExperience(drops);
            });
            Assert.True(isWon, told);
            // Feats and first victories pay besides.
            if (Record.BattleResultHash!.ContainsKey("cal") || Record.BattleResultHash.ContainsKey("crl"))
                continue;
            booked++;
            // The client has taken over what the server says that the player owns now.
            Assert.Equal((told, gold), (told, User.Gold));
            Assert.Equal((told, shown), (told, Tell(Owned().Select(thing => KeyValuePair.Create(thing.Key, thing.Value - before.GetValueOrDefault(thing.Key))))));
        }
        Assert.InRange(booked, Battles / 2, Battles);
    }

    void Dress()
    {
        var deck = User.GetDeckInfo(0);
        var left = finders.ToList();
        for (var place = 0; place < Party; place++)
        {
            deck.NpcIDs[place] = left[chance.Range(0, left.Count)];
            left.Remove(deck.NpcIDs[place]);
        }
        DressDef[] all = Dresses.All;
        deck.WeaponID = weapons[chance.Range(0, weapons.Length)];
        (deck.DressID, deck.AccesID) = (Pick(all.Where(dress => dress.IsDress)), Pick(all.Where(dress => dress.Item.Category == (int)ItemCategory.ACCSE)));
        deck.PrincessAccesID[0] = Pick(all.Where(dress => dress.IsGoods));
        deck.SupporterID = Pets.All[chance.Range(0, Pets.All.Length)].Id;
        Assert.Equal(ErrorCode.s_OK, game.Ask(told => RoadGame.Server.ChangeNPCFormation(Rules.CreatePostFormString([deck]), told)));
        game.Refresh();

        int Pick(IEnumerable<DressDef> from) => from.ElementAt(chance.Range(0, from.Count())).Id;
    }

    static (int Jewels, int Rags, int Thieves, int Boxes) Promised()
    {
        var (jewels, rags) = (Count(Find.JewelPlus), Count(Find.RagBagPlus));
        return (jewels, rags, Count(Find.ForcedThiefPlus), jewels + rags + Count(Find.DetectiveDropUp) + Record.GetBuffValue(Worn.GoldBoxUp)
            + Record.GetBuffValue(QorPrincessEquipItem.SubEffectType.GoldBoxUp) + Record.GetBuffValue(Worn.WoodenBoxUp) + Record.GetBuffValue(Worn.RedBoxUp));

        static int Count(Find find) => Record.NpcBuffs.Count(buff => buff.Type == find);
    }

    /// <summary>Boxes beyond what such enemies leave.</summary>
    static (int Jewels, int Rags, int Thieves, int Boxes) Dealt()
    {
        var foes = Record.waveDatas!.SelectMany(wave => wave.enemyPops).Where(pop => pop.enemyID > 0).ToList();
        return (Count(DropItemType.JewelBox), Count(DropItemType.RagBag), Record.extend_box_drops_ftbd?.Length ?? 0,
            foes.Sum(foe => foe.deadDropCount - EnemyRows.LeftBy(Enemies.All.First(enemy => enemy.Id == foe.enemyID))));

        int Count(DropItemType kind) => foes.SelectMany(foe => foe.dropinfo).Count(drop =>
        {
            QorDynamicStatusManager.DivideDropItemKindAndId(drop, out var found, out _);
            return found == kind;
        });
    }

    /// <summary>This player's things have learned everything, and what no pool can hold is paid.</summary>
    static long PaidExperience(ResultDrops drops) => ((List<ST_BATTLE_RESULT_ITEM_DATA>[])[drops.weapon, drops.acce, drops.prince, drops.princeAcce]).Select((balls, pool) =>
    {
        var (worn, members, beginner) = QorBattleResultSubParam.Rates((PrincessDressSubPowType)(pool + 1));
        var percent = worn + members + beginner is > 0 and var raised ? raised : 100;
        var learned = (Record.GetStageExpValue() * balls.Count * percent + 99) / 100;
        return Math.Max(Record.poolEXP[pool] + learned - Math.Max(Record.poolEXP[pool], FullPool), 0) * CoinsForExperience;
    }).Sum(coins => (long)coins);

    static Dictionary<int, int> Owned() => User.InventoryInfoDict.ToDictionary(thing => thing.Key, thing => thing.Value.itemNum);

    static string Tell(IEnumerable<KeyValuePair<int, int>> things) => string.Join(' ', things.Where(thing => thing.Value != 0).OrderBy(thing => thing.Key).Select(thing => $"{thing.Key}×{thing.Value}"));
}
