/*
 * Checks what StageAdvice recommends for a stage, from the boxes of its enemies or from its
 * intruders, and what becomes of that advice. ForBoxes and ForIntruders turn table rows into a
 * list of things; CheckHave asks whether the player owns enough of it, CheckNotEquip whether
 * something owned should still be put on, and AdviceWalk leads through the things one by one. Each
 * test writes its rows first and then changes what is owned or worn.
 */
using Vantoria.Game.Data.Player;
using Vantoria.Game.Screens.Equipment.Advice;
using Vantoria.Game.Screens.WorldMap;
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater;
using static Vantoria.Game.Screens.WorldMap.QorEquipRecommendController;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Recommended equipment of a stage. 70001 is a weapon of trade 7; 970001 an accessory, 980001 a dress, 2010001 and 2010002 goods.</summary>
public sealed class StageAdviceTests : IDisposable
{
    const int Weapon = 70001, Accessory = 970001, Dress = 980001, Goods = 2010001, MoreGoods = 2010002;
    const EquipRecommendState Boxes = EquipRecommendState.RecommendItemState, Intruders = EquipRecommendState.IntrusionBattleState;
    /// <summary>
    /// Column order of the box rows below. The tests vary mostly check_type, check_method,
    /// chara_job_id and equip_item_id.
    /// </summary>
    const string Columns = "stage_id enemy_id drop_rate rank_category check_type check_method chara_job_id equip_item_id box_design_flg adv_flg";

    readonly RulesRun run = new();

    public StageAdviceTests()
    {
        run.Rules.WeaponCategory.Add(7);
        run.Table("itemdatas", "id category", $"{Weapon} 7", $"{Accessory} 97", $"{Dress} 98", $"{Goods} 201", $"{MoreGoods} 203");
    }

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(5, "1 4")]
    [InlineData(6, "2 4")]
    [InlineData(10, "2 4")]
    [InlineData(11, "3 4")]
    public void Each_band_of_ranks_has_its_boxes(int rank, string enemies)
    {
        run.Table("mst_ancient_box_drops", Columns, $"9 1 50 0 '101 0 0 '{Weapon} 1 1", $"9 2 50 1 '101 0 0 '{Weapon} 1 1",
            $"9 3 50 2 '101 0 0 '{Weapon} 1 1",
            $"9 4 50 9 '105 0 0 '{Accessory} 1 1", $"9 5 0 9 '103 0 0 '{Dress} 1 1", $"8 6 50 9 '103 0 0 '{Dress} 1 1");
        // Category 0 reaches up to rank 5, 1 covers 6 to 10, 2 begins at 11, and 9 fits each rank
        // tried here. Enemy 5 is left out for its drop rate of 0 and enemy 6 because it belongs to
        // stage 8.
        Assert.Equal(enemies, string.Join(' ', StageAdvice.ForBoxes(9, rank).Select(thing => thing.EnemyId)));
    }

    [Fact]
    public void A_trade_is_followed_with_any_of_its_weapons_by_who_has_learned_it()
    {
        run.Table("mst_ancient_box_drops", Columns, $"9 1 50 9 '100,101,104 0 7 '{Weapon},{MoreGoods} 1 1");
        var advised = StageAdvice.ForBoxes(9, 1);
        // One row gives three things: check 100 adds trade 7 itself as a character, and the two
        // listed items follow.
        Assert.Equal([(7, ITEM_TYPE.WEAPON, true), (Weapon, ITEM_TYPE.WEAPON, false), (MoreGoods, ITEM_TYPE.P_ACCSE_1, false)],
            advised.Select(thing => (thing.ItemID, thing.iTEM_TYPE, thing.IsChara)));
        run.Own(Weapon);
        // Owning the weapon is not enough while nobody has learned the trade. The same advice is
        // asked again after each gain, so IsUsable has to follow what is owned at that moment.
        Assert.DoesNotContain(advised, thing => thing.IsUsable);
        run.Own(7);
        Assert.Equal([true, true, false], advised.Select(thing => thing.IsUsable));
    }

    [Fact]
    public void A_pet_is_taken_along_as_what_it_has_become()
    {
        const int snail = 2500001, grown = 2600011;
        run.Table("mst_ancient_box_drops", Columns, $"9 1 50 9 '104 0 0 '{snail} 1 1");
        run.Table("mst_supporter_evolution", "id s_id evol_id", $"1 {snail} {grown}");
        // While the evolved pet is not owned, the advice names the pet of the row.
        Assert.Equal(snail, StageAdvice.ForBoxes(9, 1).Single().ItemID);
        run.Own(grown);
        Assert.Equal(grown, StageAdvice.ForBoxes(9, 1).Single().ItemID);
    }

    [Fact]
    public void Intruders_are_met_by_members_and_helpful_dresses()
    {
        run.Table("mst_special_stage_npc", "s_id npc_id enable_flg adv_flg hide_flg", "9 12 1 1 0", "8 13 1 1 0");
        run.Table("mst_special_stage_dress", "id s_id d_id type enable_flg adv_flg", $"1 9 {Dress} 3 1 1", $"2 9 {Goods} 4 1 1",
            $"3 9 {Accessory} 3 1 0");
        var advised = StageAdvice.ForIntruders(9);
        // The member comes first. Of the dress rows, type 4 is dropped, while the accessory
        // without adv_flg stays in the list and merely carries a false Advflg.
        Assert.Equal([(12, true, true), (Accessory, false, false), (Dress, false, true)],
            advised.Select(thing => (thing.ItemID, thing.IsNpc, thing.Advflg)));
        Assert.False(StageAdvice.CheckHave(advised, Intruders));
        run.Own(12);
        Assert.True(StageAdvice.CheckHave(advised, Intruders));
        Assert.True(StageAdvice.CheckNotEquip(advised, Intruders, new()));
        // A member already in the party is not asked for again.
        Assert.False(StageAdvice.CheckNotEquip(advised, Intruders, new() { NpcIDs = [1, 12, 3, 4] }));
    }

    [Theory]
    [InlineData("1 1 2010001,2010002", "2010001", false)]                        // both goods are needed
    [InlineData("1 1 2010001,2010002", "2010001 2010002", true)]
    [InlineData("1 0 2010001,2010002", "2010001", true)]                         // one will do
    [InlineData("1 1 970001,980001", "980001", false)]                           // a thing for each slot
    [InlineData("1 1 970001,980001;2 0 2010001", "2010001", true)]               // one of two enemies is content
    [InlineData("1 1 970001,980001;2 1 980001;3 1 2010001", "980001", false)]    // an enemy without things of its own is not
    public void What_the_player_owns_is_enough_for_some_enemy(string boxes, string owned, bool isEnough)
    {
        // Each box is written as enemy, check_method and items. Method 1 asks for all of the
        // items, method 0 for one of them.
        run.Table("mst_ancient_box_drops", Columns,
            [.. boxes.Split(';').Select(box => box.Split(' ')).Select(box => $"9 {box[0]} 50 9 '101 {box[1]} 0 '{box[2]} 1 1")]);
        foreach (var item in owned.Split(' '))
            run.Own(int.Parse(item));
        // Enough for one enemy is enough for the stage. In the last case enemy 2 wants the dress
        // that is owned, but enemy 1 already asks for it, so enemy 2 has nothing of its own and
        // cannot be the content one.
        Assert.Equal(isEnough, StageAdvice.CheckHave(StageAdvice.ForBoxes(9, 1), Boxes));
    }

    [Fact]
    public void What_is_worn_is_not_asked_for_again()
    {
        run.Table("mst_ancient_box_drops", Columns, $"9 1 50 9 '103,105 1 0 '{Dress},{Accessory} 1 1");
        var advised = StageAdvice.ForBoxes(9, 1);
        run.Own(Dress);
        var deck = new QorDeckInfo { DressID = Dress };
        // The accessory is missing from the deck too, but it is not owned yet, so there is nothing
        // to put on.
        Assert.False(StageAdvice.CheckNotEquip(advised, Boxes, deck));
        run.Own(Accessory);
        Assert.True(StageAdvice.CheckNotEquip(advised, Boxes, deck));
    }

    [Theory]
    [InlineData("'103,105 2 0 '980001,970001", 0, 0, true)]
    [InlineData("'103,105 2 0 '980001,970001", 980001, 0, false)]    // one of them is enough
    [InlineData("'100 0 7 0", 0, 0, true)]
    [InlineData("'100 0 7 0", 70001, 0, false)]                      // the player has the trade
    [InlineData("'100 0 7 0", 0, 7, false)]                          // a companion has it
    public void Whoever_has_what_a_box_asks_for_is_not_asked_again(string box, int worn, int member, bool asks)
    {
        run.Table("mst_ancient_box_drops", Columns, $"9 1 50 9 {box} 1 1");
        foreach (var item in (int[])[7, Weapon, Dress, Accessory])
            run.Own(item);
        // All the things are owned, so only the deck decides. The worn id goes into the slot that
        // fits it, and the member takes the second place in the party.
        QorDeckInfo deck = new() { DressID = worn == Dress ? worn : 0, WeaponID = worn == Weapon ? worn : 0, NpcIDs = [1, member, 3, 4] };
        Assert.Equal(asks, StageAdvice.CheckNotEquip(StageAdvice.ForBoxes(9, 1), Boxes, deck));
    }

    /// <summary>
    /// Each word of the expected text is one step, with the things offered in it. In the last case
    /// the first step offers things of both enemies; taking 970001 settles on enemy 1, so 2010001
    /// is no longer offered and 980001 remains.
    /// </summary>
    [Theory]
    [InlineData("1 1 980001,970001", 0, "970001 980001")]         // one hook after the other
    [InlineData("1 1 980001,970001", 980001, "970001")]           // worn items are left out
    [InlineData("1 2 980001,970001", 0, "970001,980001")]         // one thing is enough
    [InlineData("1 1 970001,980001;2 1 2010001", 0, "970001,980001,2010001 980001")]    // the first thing decides for an enemy
    public void The_loft_leads_to_every_hook_that_is_still_open(string boxes, int dress, string offers)
    {
        run.Table("mst_ancient_box_drops", Columns,
            [.. boxes.Split(';').Select(box => box.Split(' ')).Select(box => $"9 {box[0]} 50 9 '101 {box[1]} 0 '{box[2]} 1 1")]);
        int[] things = [Accessory, Dress, Goods];
        foreach (var item in things)
            run.Own(item);
        var walk = new AdviceWalk(StageAdvice.ForBoxes(9, 1), Boxes, new() { DressID = dress });
        List<string> seen = [];
        while (!walk.IsOver)
        {
            int[] offered = [.. things.Where(walk.Offers)];
            seen.Add(string.Join(',', offered));
            // Takes the lowest id on offer. A walk that is not over but offers nothing would fail
            // here instead of looping forever.
            walk.Take(offered[0]);
        }
        Assert.Equal(offers, string.Join(' ', seen));
    }
}
