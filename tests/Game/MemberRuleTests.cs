/*
 * Checks the rules that turn the player's things and the master tables into answers about members,
 * weapons, skills, titles and bonuses. A test first writes rows into the tables it needs, with the
 * column names in one text and a row in each text after it, then gives the player members or
 * weapons, and only then asks the rules. World and rules belong to one test case, since xUnit
 * makes a new instance for each case and disposes it afterwards. The last test asks many of the
 * same questions again, to see that they allocate nothing.
 */
namespace Vantoria.Game.Tests;

public sealed class MemberRuleTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    QorGenericFunction Rules => world.Rules;

    /// <summary>
    /// In these rows an evolved job lies 600 above its base: 12 and 612, 905 and 1505. Asked for an
    /// evolved job, the rule gives that job back instead of adding 600 again. The normal job can
    /// lie another 200 lower: 1005 has the base 405 and the normal job 205, and 850 goes to 250 and
    /// 50. But 905 is its own base and normal job, so the size of a number alone doesn't decide.
    /// </summary>
    [Theory]
    [InlineData(12, 612, 12, 12)]
    [InlineData(612, 612, 12, 12)]
    [InlineData(905, 1505, 905, 905)]
    [InlineData(1005, 1005, 405, 205)]
    [InlineData(850, 850, 250, 50)]
    public void Evolved_jobs_know_where_they_came_from(int job, int evolved, int basis, int normal) =>
        Assert.Equal((evolved, basis, normal), (Rules.GetEvolvedJobID(job), Rules.GetBaseJobID(job), Rules.ChangeTransJobIDtoNormalJobID(job)));

    /// <summary>
    /// There is a gap between two ranges: 6000000 is the first of the lower one, 9100000 is outside
    /// again, and 10000000 is inside. A single lower limit would fail the third row.
    /// </summary>
    [Theory]
    [InlineData(5_999_999, false)]
    [InlineData(6_000_000, true)]
    [InlineData(9_100_000, false)]
    [InlineData(10_000_000, true)]
    public void Evolved_weapons_have_high_ids(int weapon, bool isEvolved) => Assert.Equal(isEvolved, Rules.IsEvolvedWeapon(weapon));

    /// <summary>
    /// The rows stand on both sides of a limit: rank 3 opens at 60 and rank 4 at 100. The last row
    /// has rank 0, so its refusal comes from the level and not from a good weapon.
    /// </summary>
    [Theory]
    [InlineData(59, 3, false)]
    [InlineData(60, 3, true)]
    [InlineData(99, 4, false)]
    [InlineData(100, 4, true)]
    [InlineData(550, 7, true)]
    [InlineData(1000, 0, false)]    // beyond the highest level
    public void Better_weapons_need_higher_levels(int level, int rank, bool may)
    {
        world.Table("itemdatas", "item_id rank", $"8 {rank}");
        Assert.Equal(may, Rules.CheckLevelLimit(8, level));
    }

    [Fact]
    public void A_member_carries_its_own_weapon_or_that_of_its_level()
    {
        world.Table("levelups", "levelup_id npc_weapon_12 npc_skilllv t_npc_skilllv", "0 0 1 1", "30 88 2 4");
        world.Table("itemdatas", "item_id category", "88 12", "99 960");
        // Member 12 is at index 11, since the array starts at 0 and the members at 1. Until the
        // member is owned the weapon is 0, even if a level is passed.
        world.User.NPCWeaponInfo[11] = new QorNPCWeaponClass.NPCWeaponStr { ID = 12 };
        Assert.Equal((0, 1), (Rules.GetNPCWeapon(12, 30), Rules.GetNPCSkillLevel(12)));
        // Now the row of level 30 counts: its npc_weapon_12 gives 88 and its npc_skilllv gives 2.
        world.Own(12, level: 30);
        Assert.Equal((88, 2), (Rules.GetNPCWeapon(12, 30), Rules.GetNPCSkillLevel(12)));
        // A weapon of its own goes before that of the level. With 99, of category 960, the skill
        // level comes from t_npc_skilllv and is 4, while GetNPCSkillLevelforID still answers 2.
        world.User.NPCWeaponInfo[11].Weapon = 99;
        Assert.Equal((99, 4, 2), (Rules.GetNPCWeapon(12, 30), Rules.GetNPCSkillLevel(12), Rules.GetNPCSkillLevelforID(12)));
        // Member 450 is neither owned nor in a table, and still has skill level 5.
        Assert.Equal(5, Rules.GetNPCSkillLevel(450));
    }

    [Theory]
    [InlineData(11, 0, 5, false, false)]
    [InlineData(12, 101, 101, true, true)]
    public void Eleven_more_copies_open_element_weapons(int copies, int attribute, int shown, bool canEquip, bool isNew)
    {
        world.Table("itemdatas", "item_id category", "12 0");
        world.Table("mst_npc_equip_allow_item_categories", "npc_id attribute", "12 5");
        world.Table("newattributesettingdata", "id targetattribute1", "101 102", "102 101");
        // The first copy doesn't count towards plus_cap_min: 12 copies are 11 more, which reaches
        // the row of attribute 101 but not that of 104, which needs 12 more. With 11 copies only
        // the row of 103 is reached, and as 103 isn't in newattributesettingdata, nothing is
        // given.
        world.Table("mst_special_skill_datas", "id job_id item_weapon_id attribute plus_cap_min",
            "1 12 77 103 0", "2 12 77 104 12", "3 12 77 101 11");
        world.Own(12, copies);

        Assert.Equal(canEquip, Rules.CanEquipElementWeapons(12, 77, out var given));
        Assert.Equal((attribute, shown), (given, Rules.GetCharaAttributeIDByJobAndWeapon(12, 77, true)));
        // With false as the last argument the weapon isn't looked at, so the member keeps its own
        // attribute 5 in both cases.
        Assert.Equal(5, Rules.GetCharaAttributeIDByJobAndWeapon(12, 77, false));
        Assert.Equal(isNew, Rules.IsNewAttributeType(given));

        // A member that can't be received any more becomes a coin.
        world.Table("mst_achievements", "id npc_coin_id", "1 55", "2 99999999");
        // Twelve copies are the limit. Below it the member itself comes back. At it achievement 1
        // gives its coin 55, and achievement 2, whose column holds 99999999, gives 960003.
        var isComplete = copies == 12;
        Assert.Equal((isComplete ? 55 : 12, isComplete), (Rules.CheckNPCMAX(12, 1, out var isForced), isForced));
        Assert.Equal(isComplete ? 960003 : 12, Rules.CheckNPCMAX(12, 2));
    }

    [Theory]
    [InlineData(101, 102, true)]
    [InlineData(102, 101, true)]
    [InlineData(101, 101, false)]
    [InlineData(101, 2, true)]    // every old attribute is weaker
    [InlineData(2, 101, false)]
    public void New_attributes_beat_each_other(int attack, int defence, bool isGood)
    {
        // An attribute beats those in both target columns: 102 beats 103 by the first and 101 by
        // the second. As 101 also beats 102, the first two cases are both true.
        world.Table("newattributesettingdata", "id targetattribute1 targetattribute2", "101 102 0", "102 103 101");
        Assert.Equal(isGood, Rules.IsGoodNewAttributeTypeAtk(attack, defence));
    }

    [Fact]
    public void A_weapon_can_rename_the_special_skill()
    {
        // The row of a member is found by its number times 100 plus 1, so 1201 belongs to member
        // 12. A zero in textB falls back to text, which is why member 13 keeps "name 1" with
        // weapon 77.
        world.Table("skilldatas", "skilldata_id text textB textB2 skill_previewB_loop", "1201 1 2 3 4", "1301 1 0 0 0");
        world.Table("skill_text_updata_datas", "item_weapon_id name_text_id skill_icon_name", "90 4 'skill_special");
        world.Table("mst_special_skill_datas", "id job_id item_weapon_id skill_preview_type skill_icon_name", "1 12 77 1 'skill_b", "2 13 77 1 '");
        foreach (var id in (int[])[1, 2, 3, 4])
            world.Text(id, $"name {id}");
        world.Run.MakeBattle().SetUpSpecialSkillDatas();

        Assert.Equal(["name 1", "name 2", "name 1", "name 4"],
            [Rules.GetSkillName(12, 0), Rules.GetSkillName(12, 77), Rules.GetSkillName(13, 77), Rules.GetSkillName(12, 90)]);
        // The last argument picks the column: 2 reads textB2, which is text 3. The loop count
        // comes from skill_previewB_loop.
        Assert.Equal(("name 3", 4), (Rules.GetSkillNamePreview(12, 77, 2), Rules.GetSkillPreviewLoopCount(12, 77)));
        Assert.Equal(["skill_000012", "skill_b", "skill_special"],
            [Rules.GetSpecialSkillIcon(12, 0), Rules.GetSpecialSkillIcon(12, 77), Rules.GetSpecialSkillIcon(12, 90)]);
        // Member 14 has no row, which gives an empty name and no exception.
        Assert.Equal("", Rules.GetSkillName(14, 0));
    }

    [Fact]
    public void A_leader_skill_is_described_with_its_percentages()
    {
        // The numbers are hundredths. Level 0 reads data2 and data8, so 500 and 100 become "5 and
        // 1"; level 1 reads data3 and data9, so 550 and 200 become "5.5 and 2". Type 0 fills only
        // %p0 and leaves %p1 in the text.
        world.Table("leader_skill_datas", "id item_weapon_id type data2 data3 data8 data9 name_text_id info_text_id",
            "1 77 6 500 550 100 200 5 6", "2 78 0 500 0 0 0 5 6");
        world.Text(5, "Courage");
        world.Text(6, "%p0 and %p1");
        world.Text(2008519, "none");
        world.Own(77, level: 1);
        Assert.Equal(("Courage", "5.5 and 2", "5 and 1"),
            (Rules.GetLeaderSkillNameText(77), Rules.GetLeaderSkillInfoText(77), Rules.GetLeaderSkillInfoText(77, 0)));
        Assert.Equal("5 and %p1", Rules.GetLeaderSkillInfoText(78));
        // A weapon without a row gets text 2008519 and the name number 0.
        Assert.Equal(("none", 0), (Rules.GetLeaderSkillInfoText(79), Rules.GetLeaderSkillNameID(79)));
    }

    [Fact]
    public void Titles_achievements_and_bonuses()
    {
        // The user type is a set of bits: 5 is 1 + 4, so types 1 and 3 fit and types 2 and 4
        // don't. The name number 9999999 leads to text 9104000, but an achievement without a row
        // has an empty title.
        world.Table("mst_achievements", "id mGetNameTxtID m_user_type", "1 9100005 5", "2 9999999 0");
        world.Text(9100005, "Ringer");
        world.Text(9104000, "Nobody");
        Assert.Equal(("Ringer", "Nobody", ""), (Rules.GetTitleName(1), Rules.GetTitleName(2), Rules.GetTitleName(3)));
        Assert.Equal([true, false, true, false], Enumerable.Range(1, 4).Select(type => Rules.CheckAchievementCharaType(1, type)));

        world.User.AppVersion = "3.12.5";
        // The digits of the version, without its dots, are added to 10100000: 3.12.5 gives 3125.
        // An empty version adds nothing.
        Assert.Equal(10103125, Rules.GetEnjoySlotAchienvementID());
        world.User.AppVersion = "";
        Assert.Equal(10100000, Rules.GetEnjoySlotAchienvementID());
        // The second 9 is dropped, and the result isn't in numerical order: 4 comes before 2.
        Assert.Equal([4, 2, 17, 9], Rules.BuffListComparerSmall([9, 4, 17, 9, 2]));

        world.Text(800002081, "30");
        world.User.SaveLevel(3);
        Assert.False(Rules.IsBeginnerExpUpBuff());
        world.User.SaveLevel(4);
        Assert.True(Rules.IsBeginnerExpUpBuff());
        // The level stays at 4, so only the kind of battle takes the bonus away.
        world.State.SelectBattleType = BattleType.EventStage;
        Assert.False(Rules.IsBeginnerExpUpBuff());
    }

    /// <summary>Each unit asks these in each frame or at each hit.</summary>
    [Fact]
    public void Rules_of_the_battle_leave_no_garbage()
    {
        world.Table("itemdatas", "item_id category rank power_lv1", "12 0 0 1", "77 12 3 1", "90 250 0 9");
        world.Table("levelups", "levelup_id npc_weapon_12 npc_skilllv t_npc_skilllv", "30 77 2 4");
        world.Table("mst_npc_equip_allow_item_categories", "npc_id attribute sort", "12 1 0");
        world.Table("mst_special_skill_datas", "id job_id item_weapon_id attribute plus_cap_min", "1 12 77 101 11");
        world.Table("newattributesettingdata", "id targetattribute1", "101 102", "102 101");
        world.Table("mst_supporter_effect_datas", "id effect_type", "90 2");
        world.User.CharaInfo!.supporterItemId = 90;
        world.User.CreateNPCWeaponInfo();
        // Twelve copies at level 30 match the rows above, so that the questions find something and
        // don't end at a missing row.
        world.Own(12, 12, 30);
        world.Own(90, 1, 1);

        // The first round isn't measured, because whatever is made only once, at first use, may
        // allocate. From the second round on a single allocated byte fails the test.
        Ask();
        Assert.Equal(0, Garbage.Of(Ask));

        void Ask()
        {
            Rules.GetNPCWeapon(12, 30);
            Rules.GetNPCSkillLevel(12, 30);
            Rules.CanEquipElementWeapons(12, 77);
            Rules.IsElementWeapon(12, 77);
            Rules.GetCharaAttributeIDByJobAndWeapon(12, 77, true);
            Rules.GetCharaAttributeIcon(12);
            Rules.IsGoodNewAttributeTypeAtk(101, 102);
            Rules.CheckOnlyNormalJob(12);
            Rules.CheckEquipPossibleMemberEvolutionWeapon(12);
            Rules.GetSupporterBuffBalue(QorPrincessEquipItem.MainEffectType.CoinUp);
            Rules.GetCategoryTextID(1, 12, 77);
            Rules.CheckAllSellItem(12);
            Rules.GetSSSHeroBonusValue(1, 901);
        }
    }
}
