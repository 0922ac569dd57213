/*
 * Checks the rules about items that QorGenericFunction and its neighbours answer from the master
 * tables: categories, ranks, recipes, decks, supporters, dresses and discounts. The constructor
 * fills the category lists and a small itemdatas table that the tests share, and a test adds the
 * further tables, texts and belongings that it needs. xUnit makes a new instance for each case, so
 * each starts with a world of its own, which Dispose ends. Many expected numbers come from the
 * power columns of that first table.
 */
namespace Vantoria.Game.Tests;

public sealed class ItemRuleTests : IDisposable
{
    const int Sword = 2015101, Stone = 3000001, Dress = 4000001, Pet = 2600001;

    readonly RulesRun world = new();

    public ItemRuleTests()
    {
        Rules.WeaponCategory.AddRange([1, 12, 960]);
        Rules.UpgradeCategory.AddRange([97, 100, 201]);
        Rules.Categories.Recipes.Add(102);
        // The columns power_lv0 to power_lv2 hold the strength by level: the Pet has 5 at level 1
        // and 15 at level 2, the Dress 30 at level 1 and nothing at level 2. Changing them changes
        // what the tests on supporters and dresses expect.
        world.Table("itemdatas", "item_id category rank power_lv0 power_lv1 power_lv2", $"{Sword} 12 6 0 0 0", $"{Stone} 100 7 250 0 0",
            $"{Dress} 98 8 0 30 0", $"{Dress + 1} 98 8 0 0 0", $"{Pet} 250 1 0 5 15", "5 0 0 0 0 0", "650 0 0 0 0 0", "7 96 0 0 0 0");
    }

    QorGenericFunction Rules => world.Rules;

    public void Dispose() => world.Dispose();

    /// <summary>
    /// The results are 2200000 plus a number: for the weapon category 12 it is the job (3), for 96
    /// and 97 the category itself, and for 201, which is listed as upgrade material, 100. Category
    /// 202 is not listed and gets 101; 92 has no text, which is told by 0.
    /// </summary>
    [Theory]
    [InlineData(3, 12, Sword, 2200003)]
    [InlineData(3, 12, 199, 2002095)]    // a member first of all
    [InlineData(0, 97, Stone, 2200097)]    // an accessory, though listed as upgrade material
    [InlineData(0, 201, Stone, 2200100)]
    [InlineData(0, 202, Stone, 2200101)]
    [InlineData(0, 96, Stone, 2200096)]
    [InlineData(0, 92, Stone, 0)]
    public void The_text_under_an_icon_follows_the_category(int job, int category, int item, int text) =>
        Assert.Equal(text, Rules.GetCategoryTextID(job, category, item));

    [Fact]
    public void Stars_count_from_one()
    {
        // The table counts ranks from zero, so the Stone's rank 7 means eight stars and the
        // Sword's 6 means seven. "Over 8" includes 8 itself.
        Assert.Equal((false, true), (Rules.CheckItemRankIsOver8(Sword), Rules.CheckItemRankIsOver8(Stone)));
        Assert.True(Rules.CheckItemRankIsEqualNum(8, Stone));
        Assert.True(Rules.CheckCollaboCharaOnlyWeapon(1));
        Assert.False(Rules.CheckItemRankIsOverNum(0, 1));
        // The result 2 fits the Stone's power_lv0 of 250 over the 100 passed in, without its
        // fraction.
        Assert.True(Rules.GetItemTableDataRateVaule(QorGenericFunction.DataType.DaiseikouStone, "", null, 0, Stone, true, out var percent, true, 100,
            0, ""));
        Assert.Equal(2, percent);
    }

    /// <summary>
    /// Each refused case lacks exactly one thing of what recipe 1 needs: 100 gold, 9 stones and 1
    /// sword. The sword needs a second copy, because the last one may not be used up.
    /// </summary>
    [Theory]
    [InlineData(99, 9, 2, false)]    // gold
    [InlineData(100, 8, 2, false)]    // stones
    [InlineData(100, 9, 1, false)]    // the only sword stays in use
    [InlineData(100, 9, 2, true)]
    public void The_forge_needs_gold_and_materials(int gold, int stones, int swords, bool canCreate)
    {
        world.Table("mst_item_unions", "union_id need_coin mid_1 mnum_1 mid_2 mnum_2 mid_3 mnum_3",
            $"1 100 {Stone} 9 {Sword} 1 0 0", $"2 0 {Stone} 1 {Stone} 1 {Stone} 1");
        world.User.Gold = gold;
        world.Own(Stone, stones);
        world.Own(Sword, swords);
        Assert.Equal(canCreate, Rules.CheckItemCanBeCreated(1));
        // Recipe 2 costs no gold and there are more than enough stones for it, so only the shape
        // of its row can refuse it: all three material slots are filled. Recipe 3 has no row at
        // all.
        Assert.False(Rules.CheckItemCanBeCreated(2));    // a recipe that the table cuts off
        Assert.False(Rules.CheckItemCanBeCreated(3));
    }

    [Fact]
    public void A_recipe_is_done_when_all_its_results_are()
    {
        // A recipe can have a second result in rid2_1, where 0 means none. Recipe 1 therefore
        // counts as had only with both Sword and Stone, and as maxed only when both are at level
        // 5.
        world.Table("mst_item_unions", "union_id rid rid2_1 daiseikou_text_id", $"1 {Sword} {Stone} 0", $"2 {Pet} 0 0", $"3 {Dress} {Dress + 1} 5");
        world.Own(Sword, level: 5, master: 1);
        Assert.False(Rules.CheckHaveResultItem(1));
        world.Own(Stone, level: 4, master: 1);
        Assert.True(Rules.CheckHaveResultItem(1));
        Assert.False(Rules.CheckMaxItem(1));
        world.Own(Stone, level: 5, master: 1);
        Assert.True(Rules.CheckMaxItem(1));

        // A supporter is full at level 80, not at 5 like the things above, so 79 is still short by
        // one.
        world.Own(Pet, level: 79);
        Assert.False(Rules.CheckMaxItem(2));
        world.Own(Pet, level: 80);
        Assert.True(Rules.CheckMaxItem(2));

        // Of the nine variants of a dress only the first is there.
        world.Own(Dress);
        world.Own(Dress + 1);
        Assert.False(Rules.CheckHaveResultItem(3));
    }

    [Fact]
    public void Decks_go_to_the_server_when_they_are_complete()
    {
        // GetDeckInfo takes a position from zero, not a deck id, so GetDeckInfo(2) is deck 3. Deck
        // 2 has a 0 among its members and is left out of what is sent.
        world.User.SetDeckInfo([Deck(1, 12, 7, 33, 41), Deck(2, 5, 0, 7, 9), Deck(3, 1, 2, 3, 4)]);
        world.User.CharaInfo!.weaponItemId = Sword;
        world.User.GetDeckInfo(2).WeaponID = 8;
        // The piece with two dollar signs takes only {{Sword}} as a value, so the single braces of
        // the JSON stay text. The first deck carries the weapon that was set on CharaInfo.
        Assert.Equal("""[{"deck_id":1,"npc_1":12,"npc_2":7,"npc_3":33,"npc_4":41,"weapon":"""
            + $$"""{{Sword}},"acces":0,"dress":0,"chara_p_acc1":0,"chara_p_acc2":0,"suppo":0},"""
            + """{"deck_id":3,"npc_1":1,"npc_2":2,"npc_3":3,"npc_4":4,"weapon":8,"acces":0,"dress":0,"chara_p_acc1":0,"chara_p_acc2":0,"suppo":0}]""",
            Rules.CreatePostFormString(world.User.GetDeckInfo()!));
        Assert.Equal(Sword, world.User.GetDeckInfo(0).WeaponID);
        Assert.Equal("[]", Rules.CreatePostFormString([Deck(2, 5, 0, 7, 9)]));

        // An update changes only what it names: npc_2 becomes 6 while the first member stays 5.
        // The supporter is read from "suppo", not from "chara_sup". An unknown deck, a row without
        // deck_id and a null row must pass without an exception.
        Rules.SaveUserDeckInfo([new JsonTable { ["deck_id"] = 2, ["npc_2"] = 6, ["chara_sup"] = 11, ["suppo"] = 22 },
            new JsonTable { ["deck_id"] = 4 }, new JsonTable { ["npc_1"] = 1 }, null]);
        Assert.Equal((5, 6, 22), (world.User.GetDeckInfo(1).NpcIDs[0], world.User.GetDeckInfo(1).NpcIDs[1], world.User.GetDeckInfo(1).SupporterID));

        static QorDeckInfo Deck(int id, params int[] members) => new() { DeckID = id, NpcIDs = members, PrincessAccesID = new int[2] };
    }

    [Fact]
    public void Each_copy_of_a_new_member_is_shown()
    {
        // The item_num is the new total, not the gain: 3 gives three entries, and 4 afterwards
        // only one more, which makes four. Only the first of them is flagged as new. The Sword
        // gets a single entry even for two copies.
        Assert.True(Rules.SetGetItemInfoForGetNewsList(Got(5, count: 3)));
        Assert.False(Rules.SetGetItemInfoForGetNewsList(Got(5, count: 4)));
        Assert.False(Rules.SetGetItemInfoForGetNewsList(Got(650, count: 1)));
        Assert.False(Rules.SetGetItemInfoForGetNewsList(Got(7, count: 1)));    // coins are counted elsewhere
        Assert.True(Rules.SetGetItemInfoForGetNewsList(Got(Sword, count: 2)));
        Assert.Equal([5, 5, 5, 5, Sword], world.State.GetInfoNewItemList);
        Assert.Equal([true, false, false, false, true], world.State.GetInfoNewFlagItemList);
        // Item 650 is not announced but its number is stored; item 7, of category 96, is neither
        // announced nor stored.
        Assert.Equal((1, 0), (world.User.GetItemNumInfo(650), world.User.GetItemNumInfo(7)));

        static JsonTable Got(int id, int count) => new()
        {
            ["item_id"] = id,
            ["item_level"] = 1,
            ["item_num"] = count,
            ["item_exp"] = 0,
            ["master_flg"] = 0,
            ["item_gage"] = 0,
        };
    }

    /// <summary>
    /// The numbers are the Pet's power in itemdatas, 5 at level 1 and 15 at level 2, and the effect
    /// type decides how they are written. Level 3 gives nothing because its row asks for skilllv 6.
    /// With effect 0 the name keeps its unfilled %d.
    /// </summary>
    [Theory]
    [InlineData(1, 3, "Luck 5", "+5")]
    [InlineData(2, 3, "Luck 15", "+15")]
    [InlineData(2, 2, "Luck 15", "+15 or 19%")]    // of coins that are worth much
    [InlineData(2, 11, "Luck 15", "15%")]
    [InlineData(3, 2, "", "")]    // a skill level beyond the table
    [InlineData(2, 0, "Luck %d", "")]
    public void Supporters_tell_what_they_raise(int level, int effect, string name, string shown)
    {
        world.Table("supporter_data", "id skilllv skill_name_id add_atk", $"{Pet}01 1 70 10", $"{Pet}02 2 70 20", $"{Pet}03 6 70 30");
        world.Table("mst_supporter_effect_datas", "id effect_type", $"{Pet} {effect}");
        world.Text(70, "Luck %d");
        world.Text(1600000002, "Coins +%d or %g%");
        Assert.Equal(shown, Rules.GetSupporterSkillEffect(Pet, level));
        Assert.Equal(name, Rules.GetSupporterSkillName(Pet, level, needEf: true));
        // The attack adds up over the levels: 10 + 20 + 30 = 60. The third row counts here
        // although it yields no skill name.
        Assert.Equal(60, Rules.GetSupporterLvParam(Pet, 3, true));

        // The player's own supporter and the same one of a friend both count.
        world.User.CharaInfo!.supporterItemId = world.State.SelectFrinedSupporter = Pet;
        world.State.SelectFrinedSupporterLV = 2;
        // The own supporter at level 1 brings 5 and the friend's at level 2 brings 15, together
        // 20. This doesn't depend on the level of the case, only on the effect being 2.
        world.Own(Pet, level: 1);
        Assert.Equal(effect == 2 ? 20 : 0, Rules.GetSupporterBuffBalue(QorPrincessEquipItem.MainEffectType.CoinUp));
    }

    /// <summary>
    /// An effect that has a number is told by it, +5 and then +15 from the Pet's power; one without
    /// is told by the level of the skill.
    /// </summary>
    [Theory]
    [InlineData(0, "Nap Lv 1", "Nap Lv 2")]
    [InlineData(2, "Nap +5", "Nap +15")]
    public void A_pet_that_has_learned_more_says_so(int effect, string before, string after)
    {
        world.Table("supporter_data", "id skilllv skill_name_id", $"{Pet}01 1 70", $"{Pet}02 2 70");
        world.Table("mst_supporter_effect_datas", "id effect_type", $"{Pet} {effect}");
        world.Text(70, "Nap");
        world.Text(2000001, "Lv %d");
        world.Text(2095605, "%d");
        Assert.Equal((true, true), (Tells(1, before), Tells(2, after)));

        // Of returns a list of facts, so Contains asks for a whole fact and not for a part of one.
        static bool Tells(int level, string skill) => ThingFacts.Of(Pet, new(Pet, level, 1, 0, 0, 0)).Contains(skill);
    }

    [Fact]
    public void Whom_a_dress_calls_can_be_read_before_a_battle()
    {
        world.Table("princess_skill_datas", "id skill_text_id need_kick_num_0", $"{Dress} 80 12");
        world.Text(80, "Still water");
        world.Text(2095605, "Skill: %d");
        // Offer shows the button only for a dress with a skill row. The same button is first
        // offered Dress + 1, which has none, to prove that it can go off and come back.
        var words = world.Run.Make<SkillDetailButton>();
        Assert.Equal("Skill: Still water", ThingFacts.Explained(Dress));
        words.Offer(Dress + 1);
        Assert.False(words.Object.Active);
        words.Offer(Dress);
        Assert.True(words.Object.Active);
    }

    [Fact]
    public void A_rare_material_says_what_it_is_good_for()
    {
        const int echo = 1030001, broth = 1010006, table = 10008;
        Rules.Categories.UltimateMaterials.Add(103);
        world.Table("itemdatas", "id category text", $"{echo} 103 1", $"{broth} 101 2");
        // The union_id is also the id of the item that is made, and its text gives the name
        // "Broth". The second recipe doesn't use the material and so isn't told.
        world.Table("mst_item_unions", "union_id mid_1 mid_2", $"{broth} 5 {echo}", "1010001 5 6");
        world.Table("mst_stage_event_use_material", "stage_id item_id_1", $"{table} {echo}");
        world.Table("stagedatas", "stagedata_id stage_name_id", $"{table} 3");
        world.Text(2, "Broth");
        world.Text(3, "Swap Table");
        world.Text(2095625, "For %d");
        Assert.Equal(["For Broth、Swap Table"], ThingFacts.Of(echo, null));
    }

    /// <summary>
    /// In the facts "|" parts one fact from the next, in the result one line from the next. Empty
    /// facts are dropped, facts that fit share a line with three spaces between them, a long one
    /// breaks between words, and what finds no room in two lines is left out, like the skill in the
    /// third case.
    /// </summary>
    [Theory]
    [InlineData("Attack +50|Learned 8/9", "Attack +50|Learned 8/9")]
    [InlineData("Party attack +42|Coin value +8||Learned 8,228/9,600", "Party attack +42   Coin value +8|Learned 8,228/9,600")]
    [InlineData("Party HP +720|Goods experience ×1.5|Learned 8,228/9,600|Dodges +4%|Skill: The tide turns (11 kicks needed)",
        "Party HP +720   Goods experience ×1.5|Learned 8,228/9,600   Dodges +4%")]
    [InlineData("Gives a companion at +0 to +10 another plus: more attack and HP, for as long as he is with you, in all battles.",
        "Gives a companion at +0 to +10 another plus: more attack|and HP, for as long as he is with you, in all battles.")]
    public void Facts_make_the_best_of_few_lines(string facts, string shown)
    {
        var card = world.Run.Make<QorMixedCheckItemParam>();
        card.Lines = [Line(), Line()];
        card.Show(Dress, facts.Split('|'));
        Assert.Equal(shown, string.Join('|', card.Lines.Select(line => line.Text)));

        Label Line()
        {
            // Width and scale decide how much fits on a line, so the expected breaks hold only for
            // these values.
            var line = world.Run.Make<Label>();
            (line.LineWidth, line.Transform.LocalScale) = (400, new(18, 18, 1));
            return line;
        }
    }

    [Fact]
    public void A_dress_shows_its_effects()
    {
        var (main, second, sub) = (world.Run.Make<Sprite>(), world.Run.Make<Sprite>(), world.Run.Make<Sprite>());
        var (mainLabel, secondLabel, subLabel) = (world.Run.Make<Label>(), world.Run.Make<Label>(), world.Run.Make<Label>());
        world.Table("mst_princess_datas", "princess_data_id pow_type sub_pow_type sub_pow_param sub_param_icon", $"{Dress} 2 6 4 size_12");
        world.Text(4000052, "-");

        // The +30 is the Dress's power at level 1 and the +4 its sub_pow_param. There is no second
        // main effect, so that sprite is off and its label empty.
        Rules.SetDressParamaterDobuleMain(Dress, 1, main, second, sub, mainLabel, secondLabel, subLabel);
        Assert.Equal((true, "ic_coin_para", "+30"), (main.Enabled, main.SpriteName, mainLabel.Text));
        Assert.Equal((true, "ic_coin_para_sub", "+4"), (sub.Enabled, sub.SpriteName, subLabel.Text));
        Assert.Equal((false, ""), (second.Enabled, secondLabel.Text));

        // At level 2 the power is 0, so the main icon goes off and the label shows text 4000052,
        // while the sub effect stays.
        Rules.SetDressParamater(Dress, 2, main, sub, mainLabel, subLabel);
        Assert.Equal((false, "-", true), (main.Enabled, mainLabel.Text, sub.Enabled));
        Rules.UpdateDressSubParamIcon(Dress, main, 0.5f);
        Assert.Equal(new Vector3(21.5f, 22, 0.5f), main.Transform.LocalScale);

        Rules.UpdateRankStarSpriteIconBig(8, [main]);
        Rules.UpdateRankStarSpriteIconBig(12, [main]);
        Assert.Equal("ic_itemget_star_04", main.SpriteName);
    }

    /// <summary>
    /// The value 999 with patch on sends the lookup to the table: the Sword has category 12 and
    /// seven stars, which leads to item_ratio_7 and 35%. Any other value is shown as it is. With
    /// patch off the second number, 10, counts, and item 0 has no badge.
    /// </summary>
    [Theory]
    [InlineData(true, 999, 2, "35%")]    // by item
    [InlineData(true, 20, 2, "20%")]
    [InlineData(false, 999, 2, "10%")]
    [InlineData(false, 999, 0, "")]
    public void Discounts_are_announced(bool patch, int value, int item, string announced)
    {
        world.Text(2002093, "%d%");
        world.Table("mst_item_upgrade_ratio", "job_id item_ratio_7", "12 35");
        world.State.ItemUpGradeCostOff = new(value, 10);
        var badge = world.Run.Make<QorCostOffPopUp>(b => (b.OffLabel, b.BG) = (world.Run.Make<Label>(), world.Run.Make<Sprite>()));
        Rules.SetCostOffPopUp(item == 0 ? 0 : Sword, badge, patch);
        Assert.Equal(announced, badge.OffLabel.Enabled ? badge.OffLabel.Text : "");

        // A flashing badge comes and goes.
        world.Run.Seconds(1.9f);
        Assert.False(badge.OffLabel.Enabled);
        world.Run.Seconds(1.8f);
        Assert.Equal(announced != "", badge.OffLabel.Enabled);
    }
}
