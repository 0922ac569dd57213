/*
 * Checks attack, defence and hit points of members, of the player and of helpers against totals
 * that can be worked out by hand. The constructor fills small tables for levels, items, bonuses,
 * pets and copies, and enters slot 0; tests add what the player owns or replace a table. The
 * status methods give the totals, while PartsOfMember and PartsOfPlayer split a total into
 * reasons, whose sums must agree with it. A change to a number in the constructor's tables
 * therefore moves the expected values of several tests.
 */
namespace Vantoria.Game.Tests.Data;

public sealed class StatusTests : IDisposable
{
    const int Member = 12, Evolved = 612, Weapon = 120001, Accessory = 970001, Dress = 980001, Pet = 2500001;

    readonly PlayerRun run = new();
    readonly QorUserStatusManager player;

    public StatusTests()
    {
        // Each level gives 10 attack, 2 defence and 100 hit points; a weapon of a transmigrated job doubles the player's attack.
        const string Level = """
            "add_atk_0":10, "add_def_0":2, "add_hp_0":100, "t_add_atk":20, "t_add_def":2, "t_add_hp":100,
            "add_atk_12":10, "add_def_12":2, "add_hp_12":100, "npc_weapon_12":120001, "add_atk_612":10, "add_def_612":2, "add_hp_612":100
            """;
        // Fifty equal rows, numbered from 0. A level counts as many rows, so level 3 gives 30
        // attack, 6 defence and 300 hit points before anything else.
        run.Table("levelups", "[" + string.Join(',', Enumerable.Range(0, 50).Select(step => $$"""{"levelup_id":{{step}}, {{Level}}}""")) + "]");
        run.Table("itemdatas", """
            [{"item_id":12, "category":0, "rank":0, "power_lv0":0, "power_lv5":0},
            {"item_id":120001, "category":12, "rank":2, "power_lv0":10, "power_lv5":100},
            {"item_id":8120001, "category":812, "rank":2, "power_lv0":10, "power_lv5":200},
            {"item_id":970001, "category":97, "rank":3, "power_lv0":1, "power_lv5":50},
            {"item_id":980001, "category":98, "rank":0, "power_lv0":0, "power_lv5":0},
            {"item_id":2500001, "category":250, "rank":0, "power_lv0":0, "power_lv5":0}]
            """);
        // A bonus counts once for each level of the owned item, and once more when it is mastered.
        // The 100 of row 300 belong to none of the totals worked out below, so picking that row by
        // mistake is noticed.
        run.Table("item_master_bonus", """
            [{"id":102, "type":1, "rank":2, "atk_bonus":5, "hp_bonus":0},
            {"id":203, "type":1, "rank":3, "atk_bonus":0, "hp_bonus":7},
            {"id":300, "type":1, "rank":3, "atk_bonus":100, "hp_bonus":100},
            {"id":980001, "type":0, "rank":0, "atk_bonus":3, "hp_bonus":4}]
            """);
        run.Table("mst_npc_equip_allow_item_categories", """
            [{"npc_id":12, "item_category_id":12, "item_category_id_2":0, "sort":1},
            {"npc_id":612, "item_category_id":812, "item_category_id_2":0, "sort":1}]
            """);
        // The percentages for further copies: 10 for the second, 20 for the third, 30 for the
        // fourth.
        run.Table("text_startup_data", """[{"id":800001800, "mText_JPN":"10$20$30"}]""");
        run.Table("characteristic_effect_datas", """[{"id":12110, "type_1":2, "rate_1":50, "type_2":1, "rate_2":10}]""");
        run.Table("supporter_data", """[{"id":250000101, "add_atk":6, "add_hp":60}, {"id":250000102, "add_atk":6, "add_hp":60}]""");
        run.Rules.WeaponCategory.Add(Member);
        run.State.CharacterIDList = [Member];
        player = run.Enter(0);
    }

    public void Dispose() => run.Dispose();

    /// <summary>
    /// The first row is 30 from levels and 10 from the weapon. With three copies the defence is 6 *
    /// 1.2 = 7.2, hence 8. Five copies double the values. The mastered weapon gives 30 + 100 + 130
    /// and six times 5, together 290. With twelve copies 155 is doubled to 310 and raised by 50
    /// percent to 465, and 600 hit points are raised by 10 percent to 660.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 40, 6, 300)]       // levels and the weapon that the member brings along
    [InlineData(3, 0, 0, 48, 8, 360)]       // two more copies: 20 percent, rounded up
    [InlineData(5, 0, 0, 80, 12, 600)]      // more copies than the table knows
    [InlineData(1, 5, 0, 155, 6, 300)]      // its own weapon: 100, and 5 for each of its levels
    [InlineData(1, 5, 1, 290, 6, 300)]      // mastered: 130 percent of the weapon once more
    [InlineData(12, 5, 0, 465, 12, 660)]    // from the eleventh copy on each owned weapon of its job adds half the attack
    public void A_member_fights_by_its_level_weapon_and_copies(int copies, int weaponLevel, int mastered, int atk, int def, int hp)
    {
        player.SaveItemData(Member, 3, copies, 0, 0, 0);
        if (weaponLevel > 0)
        {
            player.SetItemInfo(Weapon, new(Weapon, weaponLevel, 1, 0, mastered, 0));
            player.SetNPCWeaponInfo(Member, Weapon);
        }
        player.GetCharacterBaseStatus(Member, 3, out var a, out var d, out var h, isTrans: false);
        Assert.Equal((atk, def, hp), (a, d, h));
        // The reasons are reckoned apart from the base status, so both the totals and the sums of
        // the reasons are held against the expected values.
        var reasons = player.PartsOfMember(Member, 3, 0, out a, out h);
        Assert.Equal((atk, hp, atk, hp), (a, h, reasons.Sum(reason => reason.Atk), reasons.Sum(reason => reason.Hp)));
    }

    [Fact]
    public void The_reasons_tell_of_a_weapon_that_is_made_for_the_member()
    {
        const int made = 8120001;
        Own(Member, 3);
        Own(made, 5);
        player.SetNPCWeaponInfo(Member, made);
        player.GetCharacterBaseStatus(Member, 3, out var atk, out _, out var hp, isTrans: false);
        var reasons = player.PartsOfMember(Member, 3, 0, out var a, out var h);
        // 30 from three levels and 200 from the weapon at level 5; no bonus row belongs to its
        // category.
        Assert.Equal((230, 230, hp, 230), (atk, a, h, reasons.Sum(reason => reason.Atk)));
    }

    [Fact]
    public void A_member_is_stronger_with_each_weapon_that_is_made_for_it()
    {
        run.Table("mst_special_skill_datas",
            """[{"job_id":12, "item_weapon_id":120002, "power_up_rate":120}, {"job_id":12, "item_weapon_id":120001, "power_up_rate":150}]""");
        run.Battle.SetUpSpecialSkillDatas();
        Own(Member, 3);
        Own(Weapon, 5);
        // Owned but not handed to the member, the weapon gives only its bonus of 5 * 5 = 25,
        // beside 30 from levels and 10 from the weapon brought along.
        Assert.Equal((65, 6, 300), Status());
        player.SetNPCWeaponInfo(Member, Weapon);
        // Worn, it raises the level values to 150 percent: 45 attack, 9 defence and 450 hit
        // points. The weapon's 100 and its bonus of 25 are added unraised, which makes 170. The
        // fitting row is the second one, so the search may not stop at the first row of the job.
        Assert.Equal((170, 9, 450), Status());

        (int, int, int) Status()
        {
            player.GetCharacterBaseStatus(Member, 3, out var atk, out var def, out var hp, isTrans: false);
            return (atk, def, hp);
        }
    }

    [Fact]
    public void The_weapons_of_other_guests_strengthen_no_guest()
    {
        const int guest = 248, another = 2480011;
        run.Table("mst_npc_equip_allow_item_categories", """[{"npc_id":248, "item_category_id":2482481}]""");
        run.Table("itemdatas", """[{"item_id":248, "category":0, "rank":0}, {"item_id":2480011, "category":248, "rank":2}]""");
        run.Table("item_master_bonus", """[{"id":60102, "atk_bonus":5}]""");
        Own(guest, 3);
        Own(another, 5, mastered: 1);
        player.GetCharacterBaseStatus(guest, 3, out var atk, out _, out _, isTrans: false);
        // The level table has no columns for this guest, so its levels give nothing. The other
        // weapon has the guest's number as its category and a bonus of 5 in the table; were it
        // counted, the attack would not be 0.
        Assert.Equal(0, atk);
    }

    /// <summary>The player profits from all mastered equipment and from the pet; where the stage fixes the deck, by the stage's level.</summary>
    [Theory]
    [InlineData(false, 173, 520)]
    [InlineData(true, 157, 495)]
    public void The_player_fights_with_the_whole_collection(bool fixedDeck, int atk, int hp)
    {
        Own(Weapon, 5);
        Own(Accessory, 5, mastered: 1);
        Own(Dress, 2);
        Own(Pet, 2);
        player.SaveLevel(6);
        var deck = new QorCharacterInfo { charaLevel = 3, weaponItemId = Weapon, acceItemId = Accessory };
        if (fixedDeck)
            player.SetPlayerFixedDeckCharacterStatus(deck, Pet);
        else
            player.SetPlayerDeckCharacterStatus(deck, Pet);
        // Free deck: the attack is 30 levels + 100 weapon + 25 weapon bonus + 6 dress + 12 pet =
        // 173, and the hit points are 300 + 50 accessory + 42 for its six bonuses + 8 + 120 = 520.
        // In a fixed deck the 31 attack and 50 hit points of bonuses count by 3 of the player's 6
        // levels, cut to 15 and 25, which gives 157 and 495.
        Assert.Equal((atk, 6, hp), (deck.charaAtk, deck.charaDef, deck.charaHp));

        var reasons = player.PartsOfPlayer(new() { WeaponID = Weapon, AccesID = Accessory, SupporterID = Pet }, out var ownAtk, out var ownHp);
        Assert.Equal((ownAtk, ownHp), (reasons.Sum(reason => reason.Atk), reasons.Sum(reason => reason.Hp)));
    }

    /// <summary>
    /// Type 1 caps the helper at the stage's level, type 0 sets that level even above its own. At
    /// level 20, 200 of the 340 attack come from levels and 100 from the weapon; the other 40 grow
    /// with the level. So level 30 gives 300 + 100 + 60 = 460, and level 10 gives 100 + 100 + 20 =
    /// 220.
    /// </summary>
    [Theory]
    [InlineData(30, 1, 20, 340, 2250)]      // its own level at most
    [InlineData(30, 0, 30, 460, 3350)]
    [InlineData(10, 1, 10, 220, 1150)]
    [InlineData(0, 0, 20, 340, 2250)]       // the stage leaves it as it is
    public void A_helper_fights_at_the_level_of_the_stage(int stageLevel, int type, int level, int atk, int hp)
    {
        run.Table("mst_fixed_deck_stage_datas", $$"""[{"stage_id":101, "help_lv":{{stageLevel}}, "type":{{type}}}]""");
        run.State.SelectStageID = 101;
        var helper = new JsonTable
        {
            ["job_id"] = 1, ["level"] = 20, ["weapon_id"] = Weapon, ["weapon_level"] = 5, ["acce_id"] = Accessory, ["acce_level"] = 5,
            ["chara_sup"] = 0, ["atk"] = 340, ["hp"] = 2250,
        };
        Assert.Equal((level, atk, hp), (player.GetFriendFixedDeckParamater(out var a, out var h, helper), a, h));
    }

    [Fact]
    public void Reading_leaves_no_garbage()
    {
        // Twelve copies, a mastered weapon, an accessory and a pet lead the reading through the
        // bonus steps too, not just through the levels.
        player.SaveItemData(Member, 3, 12, 0, 0, 0);
        Own(Weapon, 5, mastered: 1);
        Own(Accessory, 5);
        Own(Pet, 2);
        player.SetNPCWeaponInfo(Member, Weapon);
        var deck = new QorCharacterInfo { charaLevel = 3, weaponItemId = Weapon, acceItemId = Accessory };
        // The first call runs outside the measurement, so that what is set up once, on first use,
        // is not counted.
        Read();
        Assert.Equal(0, Garbage.Of(Read));

        void Read()
        {
            player.GetCharacterBaseStatus(Member, 3, out _, out _, out _, isTrans: false);
            player.GetCharacterStatusCollection(Evolved, 3, out _, out _, out _, isTrans: false);
            player.SetPlayerDeckCharacterStatus(deck, Pet);
            player.GetItemPower(Weapon);
            player.GetEquipItemCategory(Dress, out _);
            player.GetStageClearData(1203);
        }
    }

    /// <summary>
    /// Puts one copy of the item at the given level straight into the player's possession,
    /// replacing what was known of it.
    /// </summary>
    void Own(int item, int level, int mastered = 0) => player.SetItemInfo(item, new(item, level, 1, 0, mastered, 0));
}
