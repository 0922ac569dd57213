/*
 * Checks what the battle record books while a battle is played: coins, drops, buffs, skill counts,
 * damage, the state of enemies and the gamblers' cards. Most tests skip the plan and build just
 * the waves they need with AddWaveData, then set fields by hand. Several calls both answer and
 * change the record, so the order of the calls in a test is part of what it checks. Waves are
 * counted from 0 and enemies from 1.
 */
namespace Vantoria.Game.Tests.Data;

public sealed class BattleRecordTests : IDisposable
{
    readonly BattleRun run = new();

    QorBattleData2 Battle => run.Battle;

    public void Dispose() => run.Dispose();

    [Fact]
    public void Coins_lie_on_the_stage_and_are_booked_when_taken()
    {
        var wave = Battle.AddWaveData();
        (wave.stageCoinCountA, wave.stageCoinCountB, wave.stageCoinValue) = (2, 1, 10);
        Battle.SetStageCoin(0, 5);
        // Two coins of type A and one of type B lie on five places. The list is sorted for the
        // comparison because the test does not rely on where each coin lies.
        Assert.Equal([StageCoin.None, StageCoin.None, StageCoin.TypeA, StageCoin.TypeA, StageCoin.TypeB], wave.coinList!.Order());

        Battle.AddNpcBuff(new() { Type = QorNpcBuff.Types.CoinUp, Value = 3 });
        var big = Array.IndexOf(wave.coinList!, StageCoin.TypeB);
        // A coin of type B is worth 50 at a stageCoinValue of 10, and the CoinUp buff adds its 3.
        Assert.Equal(53, Battle.GetStageCoin(0, StageCoin.TypeB));
        Battle.RemoveStageCoin(0, big);
        // Taking from the same place again must book nothing, so one coin of type B is counted
        // below and totalCoin stays at 53.
        Battle.RemoveStageCoin(0, big);
        Assert.Equal((50, 53, 50), (wave.stageCoin, wave.totalCoin, wave.totalCoinWithoutBuff));
        Assert.Equal((1, 3), (Battle.GetTotalStageCoin(StageCoin.TypeB), Battle.GetStageCoinPutCount()));

        wave.stageTiaraPrice = 1_000_000_000;
        Assert.Equal(1_000_000_000, Battle.GetStageCoinValue(0, StageCoin.Tiara));
        // Three tickets triple the tiara from 1,000,000,000 to 3,000,000,000, which is more than
        // an int holds, and the buff of 3 is not added to it.
        run.Manager.Tickets.BetOnWave(BattleTickets.Payment.RedTickets, 3);
        Assert.Equal(3_000_000_000, Battle.GetStageCoin(0, StageCoin.Tiara));
        Assert.Equal(53, Battle.GetTotalCoinValueWithoutTiara());

        (wave.stageCoinCountA, wave.stageCoinCountB) = (0, 0);
        // With no places and no coins the list becomes null, not an empty array.
        Battle.SetStageCoin(0, 0);
        Assert.Null(wave.coinList);
    }

    /// <summary>
    /// The columns are the slot, whether a thief took the drop, the type returned, and how far
    /// getCount and getThiefCount rise. The type alone does not tell whether something was taken: a
    /// stolen weapon keeps its type but counts 0, while slot 1 gives None and still counts 1. Slots
    /// 58 and -1 give None and count nothing.
    /// </summary>
    [Theory]
    [InlineData(0, false, DropItemType.ExpWeapon, 1, 0)]
    [InlineData(0, true, DropItemType.ExpWeapon, 0, 0)]    // a thief has it
    [InlineData(56, false, DropItemType.ThiefBox, 0, 1)]    // holds the planned content of the first thief box
    [InlineData(53, false, DropItemType.RagBag, 0, 0)]    // an empty bag is not taken
    [InlineData(1, false, DropItemType.None, 1, 0)]    // no enemy drops such a thing
    [InlineData(58, false, DropItemType.None, 0, 0)]
    [InlineData(-1, false, DropItemType.None, 0, 0)]
    public void A_drop_is_taken_from_its_slot(int slot, bool stolen, DropItemType type, int taken, int thiefBoxes)
    {
        Battle.AddWaveData();
        var pop = Battle.GetEnemyPopInfo(0, 1)!;
        (pop.dropinfo[0], pop.dropinfo[1], pop.dropinfo[50], pop.dropinfo[53]) = (1000123, 160000001, 100000007, 120000000);

        Assert.Equal(type, Battle.GetDropItemType(0, 1, slot, 0, stolen));
        Assert.Equal((taken, thiefBoxes, false), (pop.getCount, pop.getThiefCount, pop.getRagBag));
        // Each thing taken sets one flag in getinfo, so the flags must add up to the two counters.
        Assert.Equal(taken + thiefBoxes, pop.getinfo.Sum(flag => flag));

        // The enemy has got up and is felled again.
        Battle.GetDropItemType(0, 1, slot, 0, stolen);
        // Felling the enemy a second time asks for the same slot again, which must not raise the
        // counters.
        Assert.Equal((taken, thiefBoxes), (pop.getCount, pop.getThiefCount));
    }

    [Fact]
    public void Drops_of_every_source_are_counted()
    {
        Battle.SetPlan(run.Plan());
        Battle.ResetData();
        // Of the enemy's four drops one is a coin; three boxes, two dresses.
        Assert.Equal(3 + 3 + 2, Battle.GetDropItemCount(trueFlg: false));
        // With trueFlg 5 of the 8 count before anything was taken, and the number grows with what
        // the battle yields, as the ancient box shows next.
        Assert.Equal(3 + 2, Battle.GetDropItemCount(trueFlg: true));

        // The plan's entry 7,2,900 gives enemy 900 two boxes. Enemy 901 has no entry and gets no
        // item.
        var (box, count) = Battle.GetAncientBoxDrop(900, new(0, 1, 2));
        Assert.Equal((DropItemType.AncientBox, 2), (box!.Type, count));
        Assert.Null(Battle.GetAncientBoxDrop(901, default).Item);
        // The 5 in the summary stays out of the count until IndexGamblerSlot is raised to 1 below.
        Battle.summaryGamblerSlot[6] = 5;
        Assert.Equal(3 + 2 + 2, Battle.GetDropItemCount(trueFlg: true));
        Battle.IndexGamblerSlot = 1;
        Assert.Equal(3 + 2 + 2 + 5, Battle.GetDropItemCount(trueFlg: true));
    }

    /// <summary>
    /// The special look needs a row of the selected stage, box_design_flg set to 1 and a box_design
    /// column. The later cases each break one of these and fall back to the plain box.
    /// </summary>
    [Theory]
    [InlineData("stage_id enemy_id drop_item_id box_design_flg box_design", "10101 900 7 1 egg01", DropItemType.AncientBoxEgg01)]
    [InlineData("stage_id enemy_id drop_item_id box_design_flg box_design", "10101 900 7 0 egg01", DropItemType.AncientBox)]
    [InlineData("stage_id enemy_id drop_item_id box_design_flg box_design", "10102 900 7 1 egg01", DropItemType.AncientBox)]
    [InlineData("stage_id enemy_id drop_item_id box_design_flg other", "10101 900 7 1 egg01", DropItemType.AncientBox)]
    public void The_table_tells_how_an_ancient_box_looks(string columns, string row, DropItemType type)
    {
        run.Rules.Table("mst_ancient_box_drops", columns, row);
        run.State.SelectStageID = 10101;
        Assert.Equal(type, Battle.GetAncientBoxIconDropItemType([900, 7, 2]));
    }

    [Fact]
    public void Buffs_that_do_not_add_up_count_once()
    {
        Battle.AddNpcBuff(new() { Type = QorNpcBuff.Types.NonRecovery });
        Battle.AddNpcBuff(new() { Type = QorNpcBuff.Types.NonRecovery });
        Battle.AddNpcBuff(new() { Type = QorNpcBuff.Types.CoinUp, IsOverlap = true, Value = 2 });
        Battle.AddNpcBuff(new() { Type = QorNpcBuff.Types.CoinUp, IsOverlap = true, Value = 2 });
        foreach (var weapon in (int[])[6000001, 6000001, 6000002])
            Battle.AddNpcBuff(new() { Type = QorNpcBuff.Types.SkillChange, IsOverlap = true, EquipID = weapon });
        // NonRecovery counts once because it lacks IsOverlap, CoinUp counts twice, and SkillChange
        // counts once for each of two weapons despite IsOverlap: 1 + 2 + 2 = 5.
        Assert.Equal(5, Battle.NpcBuffs.Count);

        // The princess brings 10 and 20; of the friend's princess only the main effect counts.
        const int coinUp = (int)QorPrincessEquipItem.MainEffectType.CoinUp;
        const int subCoinUp = (int)QorPrincessEquipItem.SubEffectType.CoinUp;
        Battle.PlayerPrincessBuff.set(QorItemEquipPrincessStatus.PRINCESS_TYPE.DRESS, 980001, coinUp, 10, subCoinUp, 20);
        Battle.FriendPrincessBuff.set(QorItemEquipPrincessStatus.PRINCESS_TYPE.DRESS, 980001, coinUp, 100, subCoinUp, 1000);
        // The 4 comes from the two CoinUp buffs of 2 each, and the friend's sub effect of 1000 is
        // left out.
        Assert.Equal(4 + 30 + 100, Battle.GetBuffValueByCoinUp());

        // Where a coin is worth ten times as much, so is the bonus.
        Battle.waveDatas = [new() { stageCoinValue = 800 }];
        Assert.Equal(10 * (4 + 30 + 100), Battle.GetBuffValueByCoinUp());
    }

    [Fact]
    public void A_dress_has_its_skill_count_to_itself()
    {
        Battle.AddPlayerPrincessOrderSkillCount(1);
        Battle.AddPlayerPrincessOrderSkillCount(2);
        Battle.AddPlayerPrincessOrderSkillCount(1);
        Battle.AddFriendPrincessOrderSkillCount(1);
        // Dress 1 reaches 3 from two player calls and one friend call. The call for dress 2 came
        // after dress 1 had been counted and is not booked, so it reads 0.
        Assert.Equal((3, 0), (Battle.GetPrincessOrderSkillCount(1), Battle.GetPrincessOrderSkillCount(2)));
        Assert.Equal(-1, Battle.GetPlayerPuchiHermeSkillCount(5));
    }

    [Fact]
    public void Damage_to_the_party_is_booked_except_in_the_extra_wave_and_during_an_order()
    {
        Battle.AddWaveData();
        // With exWaveFlag set, the second of these two waves is the extra one, so the damage given
        // for wave 1 below is ignored.
        Battle.AddWaveData();
        Battle.exWaveFlag = true;
        Battle.GetWaveData(0)!.firstMaxHp = 4000;
        run.Manager.battleMenuMissionGUI = run.Rules.Run.Make<QorBattleMenuMissionGUI>(missions => missions.isMissionLowDamageClear = true);
        var label = run.Rules.Run.Make<Label>();
        run.Manager.battleStageGUI = run.Rules.Run.Make<QorBattleStageGUI>(stage => stage.DamageStockLabel = label);
        run.Rules.Text(2095972, "受けたダメージ %p0%");

        Battle.DamageToPlayerTypeTotalHp(0, 2000, 1500);
        Battle.DamageToPlayerTypeTotalHp(1, 2000, 1500);
        var princess = run.Manager.Field.Princess = run.Rules.Run.Make<QorPrincessBattleController2>();
        // From here on an order is running, which keeps the next two calls from being booked,
        // while the last one, with null before the princess, still counts.
        princess.m_PrincessOrderState = QorPrincessBattleController2.PrincessOrderStates.Shot;
        Battle.DamageToPlayerTypeTotalHp(0, 2000, 1500);
        Battle.DamageToPlayerTypeTotalHp(0, 2000, 1500, princess, princess);
        Battle.DamageToPlayerTypeTotalHp(0, 30, 20, null, princess);

        // The third argument is what gets booked, here 1500 from the first call and 20 from the
        // last. Against the firstMaxHp of 4000 that makes 1520 / 4000 = 38 percent on the label.
        Assert.Equal(1520, Battle.GetTotalPlayerDamage());
        Assert.Equal("受けたダメージ 38%", label.Text);
    }

    [Fact]
    public void The_server_learns_how_the_enemies_stand()
    {
        Assert.Equal("", Battle.GetEnemyPopInfosForServer());
        Battle.AddWaveData();
        Battle.AddWaveData();
        var enemy = run.Rules.Run.Make<QorEnemyBattleController2>(unit => (unit.hpPower, unit.nowDropCount) = (5_000_000_000, 2));
        var pop = Battle.GetEnemyPopInfo(1, 3)!;
        pop.enemyID = 900;
        // Copies the living unit's HP and drop count into the record, from where the text for the
        // server is made.
        pop.UpdateDataForRecovery(enemy);

        var waves = (JsonList)QorJsonDecoder.JsonDecode(Battle.GetEnemyPopInfosForServer())!;
        // A wave without enemies is still sent as an empty list, so that the position in the outer
        // list remains the number of the wave.
        Assert.Empty((JsonList)waves[0]!);
        var told = (JsonTable)((JsonList)waves[1]!)[0]!;
        // Enemy 3 comes back as pop_id 2 and stands first in its list, because the empty places
        // before it are left out.
        Assert.Equal((2, 900), (told.Int("pop_id"), told.Int("enemy_id")));
        var again = new EnemyPopInfo2();
        again.SetEnemyPopInfo(told);
        // Reading the sent entry into a fresh object proves that SetEnemyPopInfo understands the
        // format. The HP of part 1, which the unit was not given, stays at -1.
        Assert.Equal((5_000_000_000, 2, -1), (again.TotalHpForRecovery, again.NowDropCountForRecovery, again.NowParts1HpForRecovery));
    }

    [Fact]
    public void Boxes_of_cards_are_exchanged_for_those_of_the_extra_wave()
    {
        var cards = Battle.EvolvedGamblerSlotData;
        cards.SetExGoldCards(run.Scrambled("11,12"));
        cards.SetExWaveBlackBox(run.Scrambled("130000099"));
        cards.SetDropGold(1, EvolvedGamblerCardUI.CardType.gold, 0);
        cards.SetDropGold(2, EvolvedGamblerCardUI.CardType.black, 0);
        cards.SetDropGold(3, EvolvedGamblerCardUI.CardType.gold, 2);
        // The exchange runs twice because repeating it must give the same boxes and not exchange
        // or add them again.
        for (var i = 0; i < 2; i++)
        {
            cards.ChangeExItem();
            Assert.Equal([11, 961021], cards.dropGoldBox.Select(box => box.itemId));    // nothing was dealt to the third gambler
            Assert.Equal([99], cards.dropPlatinumBox.Select(box => box.itemId));
        }
    }
}
