/*
 * Checks the state that the game keeps while it runs: what login tables, texts and server replies
 * write into it, and what is cleared for another save slot or player. Most tests fill tables or
 * texts first, then call the method that reads them, and compare the lists that result. The test
 * for a new player uses reflection instead: Values takes a snapshot, Fill writes into the fields,
 * and after ClearAllData a second snapshot shows what was left behind. StateOf picks the fields
 * for both, so they look at the same ones.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Vantoria.Game.Tests.Screens;

public sealed class RunStateTests : IDisposable
{
    readonly RulesRun run = new();

    QorDynamicStatusManager State => run.State;

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Up to 9,999,999 the kind is the millions digit and the item the rest. From 10,000,000 on the
    /// kind counts ten millions instead: 120,000,045 is kind 12 and item 45.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(3_000_123, 3, 123)]
    [InlineData(9_999_999, 9, 999_999)]
    [InlineData(10_000_000, 1, 0)]
    [InlineData(120_000_045, 12, 45)]
    public void A_drop_value_holds_a_kind_and_an_item(int value, int kind, int item)
    {
        QorDynamicStatusManager.DivideDropItemKindAndId(value, out var type, out var id);
        Assert.Equal((kind, item), ((int)type, id));
    }

    [Fact]
    public void Another_save_slot_begins_anew()
    {
        State.SelectStageLV = 5;
        State.SelectFriendData["level"] = 3;
        State.OpenAreaList.Add(101);
        State.LimitRankingDataAll[1] = new();
        State.RankingRequests[(IsOfCoins: true, IsOfFriends: false)] = 90;
        State.BattleData.AddWaveData();
        State.SSD.SupporterID = 4;
        State.CharacterIDList.Add(5);
        State.ClearAllData();

        // Cleared doesn't mean zero throughout: the stage goes back to 101, its level to 1 and the
        // supporter to -1.
        Assert.Equal((101, 1, 0, -1), (State.SelectStageID, State.SelectStageLV, State.RankingRequests.Count, State.SSD.SupporterID));
        Assert.Empty(State.SelectFriendData);
        Assert.Empty(State.OpenAreaList);
        Assert.Empty(State.LimitRankingDataAll);
        Assert.Equal(0, State.BattleData.GetWaveCount());
        Assert.Single(State.CharacterIDList);    // made at login, the same for every slot
    }

    [Fact]
    public void Nothing_of_a_player_is_left_for_the_next_one()
    {
        // Told by every login or every map, read by the title, or the same for all players of the device. A battle's record begins with its plan.
        string[] kept =
        [
            nameof(State.BattleData), nameof(State.subjugationData), nameof(State.PointPrizes), nameof(State.FrontierPrizes),
            "SetScreenOrientationInit", "DeleateCharaData", "FriendCodeList", "LastGetPopUpInfoTime", "HaveMemberNum",
            "TreasureBoxAttackLocalNotificationStageID", "NightMareHalloweenLocalNotificationStageID",
            "TreasureHouseLocalNotificationStageID", "IceLandNotificationStageID", "GuerrillaBossNotificationStageID", "CharacterIDList",
            "EvolutionPossibleSupporterList", "VisitedAdvertisementIDList", "AdvertisementDisplayList", "InSessionLimitRankingID",
            "RankingPercnetDataIndex", "OpenPointExchangeSystem", "OpenFrontierExchangeSystem", "NormalTreasureShipEvent",
            "EventTreasureShipEvent", "MapleShipEvent", "DreamCircusShipEvent", "SearchEventFlag", "CharaIDDictionaryFromCharacteristicID",
            "QZValueDictionaryFromItemID", "LapsFilterSortIDDictionary", "TreasureBoxFilterSortIDDictionary", "BossFilterSortIDDictionary",
            "RewardIDListFromStageID", "WorldMapBannerDataIDList", "LeaderSkillHaveWeaponIDList", "PlayerEvolutionWeaponIDList",
            "MemberEvolutionWeaponIDList", "FrontierExChageIDList", "NowServerTime", "NowServerTimeSecond", "OffsetNowServerTimeSecond",
            "FreeWordNotificationList", "EventStageNotificationList", "MaxNewBannerID", "OpenDeckNum", "SelectDeck", "MaxExtensionDeckNum",
            "NeedExtensionDeckNum", "EvolutionWeaponNumByRank", "isCasinoResume", "isSlotRedrawResume", "HavePlayerTransWeapon",
            "IsDebugAchievement", "UrlSchemePresentStat", "UrlSchemePresentCollabId", "MaxAreaNum", "NowEventStageLocalNotificationHash",
            "ItemMixedGreatSuccessPatch", "MaterialDropUpPatch", "RecipeDropUpPatch", "HasLuckyReels", "HasLuckyCards", "HasNewPrizes",
            "ItemEquipUpGradeHammerEvent", "ItemMixedEventFlag", "ItemMixedEventItemIDList",
        ];
        // ClearAllData leaves the first stage selected, so the snapshot has to be taken with it as
        // well.
        State.SelectStageID = QorUserData.FirstStage;
        // The snapshot is text, so later writes to the same objects can't change it.
        var before = Values(State).ToDictionary();
        Fill(State);
        State.ClearAllData();

        // A private field behind a property is called <Name>k__BackingField, and the trimming
        // brings back Name. Only the first part of a path is compared, so a kept object is exempt
        // with all it holds. State that is meant to outlive a player has to be named in the list
        // above.
        Assert.Equal([], Values(State).Where(value => value.Text != before.GetValueOrDefault(value.Path)).Select(value => value.Path)
            .Where(path => !kept.Contains(path.Split('.')[0].TrimStart('<').Split('>')[0])));
    }

    [Fact]
    public void An_upgrade_ball_is_remembered_by_save_slot()
    {
        QorCryptPlayerPrefs.Instance.cryptKey = new('a', 24);
        State.SetUpgradeBallGetFlag(101);
        // With the list in memory emptied, the answer has to come from what was stored.
        State.UpgradeBallGetFlags.Clear();
        Assert.Equal((true, false), (State.GetUpgradeBallGetFlag(101), State.GetUpgradeBallGetFlag(102)));

        // The list is emptied again after the change of slot, or an answer of slot 0 could be
        // repeated for slot 1.
        run.User.SelectSlot = 1;
        State.UpgradeBallGetFlags.Clear();
        Assert.False(State.GetUpgradeBallGetFlag(101));
    }

    [Fact]
    public void Attributes_have_plates_and_icons()
    {
        // Numbers are padded to two digits, and 103, which has no plate, falls back to 00.
        Assert.Equal(("zname_03", "zname_101", "zname_00", "zicon_m_102"), (State.zName(3), State.zName(101), State.zName(103), State.zIcon(102)));
        // A small movement turns nothing; a larger one turns by 4 in its direction, however large
        // it is.
        Assert.Equal((0, -4, 4), (State.GetModelRotationVal(0.5f), State.GetModelRotationVal(-3), State.GetModelRotationVal(1)));
    }

    [Fact]
    public void Upgrades_are_cheaper_by_the_texts_and_by_the_server()
    {
        run.Text(800000912, "1");
        run.Text(800000913, "30");
        run.Text(800002014, "1");
        run.Text(800002017, "5");
        run.Text(800002020, "1");
        run.Text(800002021, "on");
        // In the server's reply, 1 is the price cut for items and 3 the one for members.
        State.SetUpGradeOffStatus(new() { ["1"] = 50, ["3"] = 20 });
        Assert.Equal((new(30, 50), new(null, 20)), (State.ItemUpGradeCostOff, State.MemberUpGradeCostOff));
        // The percentage from the texts wins: with 30 percent in force the server's 50 for items
        // counts as 0. Members have no percentage, so their 20 stands.
        Assert.Equal((30, 0, 20), (State.ItemUpGradeCostOff.Percent, State.ItemUpGradeCostOff.OffPrice, State.MemberUpGradeCostOff.OffPrice));
        Assert.Equal((5, null, true, false),
            (State.PetUpGradeEXPPlus, State.PetUpGradeSuperGrowth, State.ItemMixedGreatSuccessPatch, State.MaterialDropUpPatch));

        // An empty reply takes away only the server's cuts; the one for items stays on through its
        // text.
        State.SetUpGradeOffStatus([]);
        Assert.Equal((true, false), (State.ItemUpGradeCostOff.IsOn, State.MemberUpGradeCostOff.IsOn));
    }

    [Fact]
    public void Lists_of_the_login_come_from_tables_and_texts()
    {
        // The two texts treat an unreadable part differently. Here x becomes 1, since the position
        // of a rate matters; in the next text it is dropped.
        run.Text(800000929, "1.5$2$x$3$1$1$1$1$1$1$1$9");
        run.Text(800002067, "5$x$7");
        // The ids come out sorted, and 3 is kept twice.
        run.Table("mst_npc_equip_allow_item_categories", "id npc_id", "1 9", "2 3", "3 3");
        // A position is counted from data_1, and a 0 ends the row: in row 4, 22 is second, while
        // 23 stands behind the 0 and isn't found.
        run.Table("member_filter_datas", "id data_1 data_2 data_3 data_4", "4 21 22 0 23", "6 22 0 0 0");
        // Reward 8 is switched off by its mflg of 0.
        run.Table("mst_rewards", "reward_id mStageID1 mflg", "7 101 1", "8 101 0", "9 101 1");
        run.Table("itemdatas", "item_id category", "6000001 600", "8000001 889", "6890001 690");
        // Ranking 1 is switched off. Stage 102 has two rankings, of which the first, 2, is taken.
        run.Table("mst_limit_ranking_datas", "id stage_id mflg", "1 101 0", "2 102 1", "3 102 1", "4 103 1");
        run.Table("limit_rank_percnet_datas", "id rank_id", "2 7");
        // Characteristic 71 is in a different column of each row, so both columns have to be read
        // to find 5 and 6.
        run.Table("characteristic_list_datas", "id abi_1 abi_2", "5 70 71", "6 71 0");
        // Logged in twice, as after a change of the save slot.
        for (var i = 0; i < 2; i++)
        {
            // The second pass would double the lists or fail on a repeated key if a method only
            // added to what the first one left.
            State.SetVampireDrainAtkPowerRate();
            State.CheckItemMixedEventItems();
            State.SetCharacterIDList();
            State.CreateFilterSortIDDictionary();
            State.SetRewardIDListFromStageID();
            State.CreateEvolutionWeaponIDList();
            State.CreateCharaIDDictionaryFromCharacteristicID();
            State.CreateLeaderSkillHaveWeaponIDList();    // its table is missing
            State.CheckInSessionLimitRanking();
        }

        Assert.Equal([1.5f, 2, 1, 3], State.VampireAtkPowerRate[0][..4]);
        Assert.Equal([5, 7], State.ItemMixedEventItemIDList);
        Assert.Equal([3, 3, 9], State.CharacterIDList);
        // 999 is the answer for whatever has no position, so that it sorts last.
        Assert.Equal((2, 999), (State.GetFilterSortIDDictionary(22, 4), State.GetFilterSortIDDictionary(23, 4)));
        Assert.Equal((1, 999), (State.GetFilterSortIDDictionary(22, 6), State.GetFilterSortIDDictionary(22, 1)));
        Assert.Equal([7, 9], State.RewardIDListFromStageID[101]);
        Assert.Equal((6000001, 8000001), (State.PlayerEvolutionWeaponIDList[600].Single(), State.MemberEvolutionWeaponIDList[889].Single()));
        Assert.Equal([5, 6], State.CharaIDDictionaryFromCharacteristicID[71]);
        Assert.Empty(State.LeaderSkillHaveWeaponIDList);
        // The 7 is the rank_id in the row whose id is that of the ranking in session.
        Assert.Equal((2, 7), (State.InSessionLimitRankingID, State.RankingPercnetDataIndex));
        Assert.Equal([(102, 2), (103, 4)], State.InSessionLimitRankingIDList.Select(ranking => (ranking.Key, ranking.Value)));
    }

    [Fact]
    public void Advertisements_show_from_their_first_to_their_last_second()
    {
        Clock.Fix(new(2024, 4, 1, 12, 0, 0));
        // The times in the table name no zone, so the zone is fixed along with the clock.
        Clock.Zone = TimeZoneInfo.Utc;
        run.Text(800002057, "1");
        // The clock stands at noon. Row 1 begins and row 2 ends at that very second, and both
        // count; row 3 ended one second before. Row 4 is switched off, and the start of row 5
        // can't be read.
        run.Table("mst_advertisement_datas", "id type pict_url web_url start_date end_date mflg sort",
            "1 1 'a 'b 2024-04-01T12:00:00 2024-05-01 1 9",
            "2 1 'a 'b 2024-03-01 2024-04-01T12:00:00 1 9",
            "3 1 'a 'b 2024-03-01 2024-04-01T11:59:59 1 1",
            "4 1 'a 'b 2024-03-01 2024-05-01 0 1",
            "5 1 'a 'b soon 2024-05-01 1 1",
            "6 1 'a 'b 2024-03-01 2024-05-01 1 1");
        State.SetAdvertisementDisplayList();
        // Row 6 has the lowest sort; rows 1 and 2 share one and stay in the order of their ids.
        Assert.Equal([6, 1, 2], State.AdvertisementDisplayList);
    }

    [Fact]
    public void The_world_map_marks_only_stages_that_can_be_entered()
    {
        run.Table("areadata", "id x", "1 0");
        run.Table("stagedatas", "stage_id x", "101 0");
        // An id is the stage followed by two digits, so 10103 belongs to stage 101. It counts
        // because the ultimate battle of 101 is open, 10202 waits for a survival battle, 10300 has
        // holding 0, and area 2 of 20100 is closed.
        run.Table("worldmap_event_buff_datas", "id holding gold jewel element_1",
            "10100 1 1 1 0", "10103 1 0 0 1", "10202 1 1 0 0", "10300 0 1 0 0", "20100 1 1 0 0", "5000100 1 1 0 0");
        run.Table("world_map_drop_item_list", "id dflg item_id_1 item_id_2 item_id_3", "10100 1 5 6 0", "10200 1 0 7 0", "10400 0 8 0 0");
        State.OpenAreaList.Add(1);
        State.OpenUltimateBattle.Add(101);
        // Collecting twice must give the same lists as collecting once.
        for (var i = 0; i < 2; i++)
        {
            State.Gains.Collect();
        }

        Assert.Equal([101, 50001], State.Gains.BuffedStages);
        Assert.Equal([10100, 10103], State.Gains.BuffRows[101]);
        // The numbers are the places of the filled columns: gold is 1 and jewel 2.
        Assert.Equal([1, 2], State.Gains.BuffTypes[10100]);
        Assert.Equal([WorldMapEventBuffLargeCategory.Drop, WorldMapEventBuffLargeCategory.element_1], State.Gains.Marks[1]);
        Assert.Equal([1], State.Gains.Marks.Keys);    // the event stage adds none
        // Row 10400 is left out because its dflg is 0.
        Assert.Equal([101, 102], State.Gains.DropStages);
        Assert.Equal([5, 6], State.Gains.Drops[1]);

        // Survival battles open by area.
        State.OpenSurvivalBattle.Add(1);
        // Row 10202, passed over until now, brings in stage 102 once area 1 is open for survival
        // battles.
        State.Gains.Collect();
        Assert.Contains(102, State.Gains.BuffedStages);
    }

    [Fact]
    public void A_bonus_stage_keeps_what_a_reply_leaves_out()
    {
        var bonuses = State.PlanetBonuses;
        // The second reply has no onsn, so the 9 of the first has to stay while nsn moves from 1
        // to 2.
        bonuses.TakeChamber(new() { ["stage_id"] = 203501, ["onsn"] = 9, ["nsn"] = 1 });
        bonuses.TakeChamber(new() { ["stage_id"] = 203501, ["nsn"] = 2 });
        var stage = bonuses.ChamberOf(203501)!;
        // The -1 marks a value that no reply has told yet.
        Assert.Equal((9, 2, -1), (stage.open_need_sweets_num, stage.now_sweets_num, stage.total_release_count));

        bonuses.TakeStage(new() { ["stage_id"] = 203501, ["bsopchk"] = 1 });
        // A stage that was never told about counts as closed and isn't an error.
        Assert.Equal((true, false), (bonuses.IsOpen(203501), bonuses.IsOpen(202501)));
    }

    [Fact]
    public void Prizes_stay_when_the_server_has_no_new_list()
    {
        // The third material is 0 and ends the list, so 72 behind it is not taken.
        run.Table("mst_frontier_item_unions",
            "id item_id planet_id mid_1 mnum_1 mid_2 mnum_2 mid_3 mnum_3 mid_4 mnum_4", "1 123 45 70 2 71 3 0 0 72 4");
        // Has to come before the reply is taken, because the materials of a prize are looked up by
        // its item and planet in what this builds.
        State.CreateFrontierExChangeIDList();
        // Prize 3 has no iid and is left out; the others are ordered by sort, not by eid.
        State.FrontierPrizes.Take(Reply("""
            {"fpil":[{"eid":1,"iid":123,"pid":45,"sort":2},{"eid":2,"iid":9,"pid":45,"sort":1},{"eid":3,"pid":45}]}
            """));
        // An empty list leaves the prizes as they are.
        State.FrontierPrizes.Take(Reply("""{"fpil":[]}"""));
        Assert.Equal([2, 1], State.FrontierPrizes.Offers.Select(prize => prize.eID));
        Assert.Equal([70, 71], State.FrontierPrizes.Offers[1].MaterialID);
        // Item 9 has no row among the unions; its prize is still offered, with no materials.
        Assert.Empty(State.FrontierPrizes.Offers[0].MaterialNum);

        State.PointPrizes.Take(Reply("""{"pil":[{"eid":1,"iid":5,"pc":100,"st":"2024"}]}"""));
        // Here the list is missing altogether, which must keep the prizes just as an empty one
        // does.
        State.PointPrizes.Take([]);
        Assert.Equal((100, "2024"), (State.PointPrizes.Offers.Single().PointCost, State.PointPrizes.Offers.Single().StartTime));
    }

    static JsonTable Reply(string text) => (JsonTable)QorJsonDecoder.JsonDecode(text)!;

    /// <summary>
    /// Tells which objects are opened up field by field. Components and delegates are left closed,
    /// as they lead out of the state and into the scene.
    /// </summary>
    static bool IsOwn(Type type) => type.IsClass && type.Namespace?.StartsWith("Vantoria.Game", StringComparison.Ordinal) == true
        && !typeof(Component).IsAssignableFrom(type) && !typeof(Delegate).IsAssignableFrom(type);

    /// <summary>What replies and screens write. Templates set the public fields.</summary>
    static IEnumerable<FieldInfo> StateOf(object holder) =>
        holder.GetType().GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly)
            .Where(field => holder is not QorDynamicStatusManager || !field.IsPublic);

    /// <summary>
    /// Lists each field with its path and its value as text, going down into the game's own
    /// classes. A collection gives only its count, so an exchanged element goes unnoticed while an
    /// added one is seen. The objects must form a tree, because a field that pointed back to its
    /// holder would never let this end.
    /// </summary>
    static IEnumerable<(string Path, string Text)> Values(object holder, string path = "")
    {
        foreach (var field in StateOf(holder))
        {
            var value = field.GetValue(holder);
            // Collections are excluded first, so a class of the game that can be enumerated is
            // counted and not opened.
            if (value is not null and not IEnumerable && IsOwn(value.GetType()))
            {
                foreach (var inner in Values(value, path + field.Name + "."))
                    yield return inner;
            }
            else
                yield return (path + field.Name, value is IEnumerable and not string ? $"{((IEnumerable)value).Cast<object?>().Count()}" : $"{value}");
        }
    }

    /// <summary>Writes something into everything.</summary>
    static void Fill(object holder)
    {
        foreach (var field in StateOf(holder))
        {
            var value = field.GetValue(holder);
            var type = field.FieldType;
            // The order of the cases matters. Collections and own objects are changed in place,
            // which works for readonly fields too; only what is left is replaced, and that needs a
            // writable field. Adding to a list of fixed size would throw. An added null is enough,
            // since only the count is compared.
            if (value is IList { IsFixedSize: false } list)
                list.Add(Something(type.IsGenericType ? type.GenericTypeArguments[0] : typeof(object)));
            else if (value is IDictionary map)
                map[Something(type.IsGenericType ? type.GenericTypeArguments[0] : typeof(string))!] = Something(
                    type.IsGenericType ? type.GenericTypeArguments[1] : typeof(object));
            else if (value is not null && IsOwn(value.GetType()))
                Fill(value);
            else if (!field.IsInitOnly && Something(type) is { } other)
                field.SetValue(holder, other);
        }
    }

    /// <summary>
    /// Gives a value that mostly differs from the default: x, true, 1 or 7. Other structs get their
    /// default. Null comes back for classes and for nullable types, and Fill then leaves the field
    /// alone; a dictionary therefore needs strings or plain values as keys.
    /// </summary>
    static object? Something(Type type) =>
        type == typeof(string) ? "x" : type == typeof(bool) ? true : type.IsEnum ? Enum.ToObject(type, 1)
        : type.IsPrimitive ? Convert.ChangeType(7, type, CultureInfo.InvariantCulture) : type.IsValueType ? Activator.CreateInstance(type) : null;
}
