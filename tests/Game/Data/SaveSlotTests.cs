/*
 * Checks that the three save slots of one device keep their values apart, across a change of slot,
 * a restart, an update of old settings and the deletion of one player. Change writes a set of
 * values that depend on a number, Tell reads them back as one JSON text, and the tests compare
 * such texts before and after. Entering a slot through PlayerRun makes it the current one, and the
 * setters then write to that slot. Tests that need a restart share a temporary folder between two
 * runs; others look directly at the stored keys, whose names must not change or players lose what
 * they have saved.
 */
using FILTER_TYPE = Vantoria.Game.Ui.Sorting.QorSortMain.FILTER_TYPE;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Tests.Data;

public sealed class SaveSlotTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("slots").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Each_slot_finds_its_own_values_again()
    {
        var kept = new string[3];
        // The block ends before the second run begins, so that run can know the values only from
        // what was stored in the folder.
        using (var run = new PlayerRun(folder))
        {
            // Taken before anything is written, this is the text of a fresh slot.
            var untouched = Tell(run.Enter(0));
            for (var slot = 0; slot < 3; slot++)
            {
                // A slot not yet changed must still tell the fresh values, although the slot
                // before it has just been filled; a value left in memory from there would show
                // here.
                Assert.Equal(untouched, Tell(run.Enter(slot)));
                Change(run.Player, slot + 1);
                kept[slot] = Tell(run.Player);
            }
            Assert.Equal(kept[0], Tell(run.Enter(0)));

            // Some values are read when first asked for, also by screens that only look into another slot.
            run.Player.SelectSlot = 1;
            // SelectSlot was set without entering the slot, so these getters must look under the
            // new slot by themselves. Slot 1 was filled with n = 2, which gives 2 * 100, 2 * 10
            // and 2 * 10 + 1.
            Assert.Equal((200, 20, 21), (run.Player.GetFriendCode(), run.Player.GetMVPBossPosition(4), run.Player.GetTreasureShipPosition(4)));
        }

        using var restarted = new PlayerRun(folder);
        // The slots are entered in falling order, unlike when they were written, so the result
        // cannot hang on the order of entry.
        for (var slot = 2; slot >= 0; slot--)
            Assert.Equal(kept[slot], Tell(restarted.Enter(slot)));
    }

    /// <summary>The names and forms that players have on their devices.</summary>
    [Fact]
    public void Stored_values_keep_their_names()
    {
        using var run = new PlayerRun();
        var player = run.Enter(1);
        Change(player, 2);
        player.SetReadInfoID(9);
        player.setTerminalType(TerminalType.Android);
        player.SetLoginBonusNotificationID(LoginBonusNotificationType.CHALLENGE, "first");
        player.SetLoginBonusNotificationID(LoginBonusNotificationType.CHALLENGE, "second");
        player.SetTapTitleBannerNum(12, 1);

        // The values follow from Change with n = 2 in slot 1, for example 2 * 100 + 5 = 205 for
        // the stage. Read infos are joined by "|" and notification ids by a line break, each new
        // one behind the older. The tapped ranks of a stage are bits: rank 2 is kept as 1 << 2 =
        // 4.
        Assert.Equal(
            ["205", "200", "2|9", "casino2", "3", "2", "2|2|2|2", "2", "980002", "deck2", "0", "{\"1201\":4}", "Android", "first\nsecond", "-1|12"],
            from key in new[]
            {
                "SelectStageID1", "FriendCode1", "ReadInfoID1", "LastSelectCasino1", "slfdss1", "ItemSellGoodsSortType1",
                "ItemUpGrageAccseFilterSettings1", "PrincessAppearanceGoods_21", "PrincessAppearanceDress1", "DeckName1_3", "slot_skip1",
                "trotsl1", "TerminalType", "LoginBonusNotificationIDChallenge", "TapTitleBannerNum_V",
            }
            select Preferences.GetString(key, "missing"));
        // For these keys only the presence is checked, not the stored form. The login id has a
        // hyphen before the slot number, unlike the others.
        Assert.All(["LoginID-1_c", "FriendPassCode1_c", "SNSInviteNum1_c", "MVPBossAppearance41_c", "TreasureShipPosition41_c"],
            key => Assert.True(Preferences.Has(key), key));
    }

    /// <summary>
    /// With the update still to do, 2|5|0|0 becomes 1|21|0|0: the first value turns to 1 and 16 is
    /// added to the second. For sold goods the third value becomes 1 as well. With the update done,
    /// the values stay, but a list that is too short is still filled up from the defaults, so 5|2
    /// becomes 5|2|1|1.
    /// </summary>
    [Theory]
    [InlineData("ItemWeaponFilterSettings", "", false, "1|17|1|1")]
    [InlineData("ItemWeaponFilterSettings", "2|5|0|0", false, "1|21|0|0")]
    [InlineData("ItemSellGoodsFilterSettings", "2|5|0|0", false, "1|21|1|0")]
    [InlineData("ItemWeaponFilterSettings", "5|2", true, "5|2|1|1")]
    [InlineData("FilterSortAutoHelpFlg", "1", true, "1|0|0")]
    public void Settings_of_earlier_versions_are_brought_up_to_date_once(string name, string stored, bool done, string expected)
    {
        using var run = new PlayerRun();
        if (stored != "")
            Preferences.SetString(name + "2", stored);
        // Both marks end in the slot number 2 and tell whether the updates of this slot have run;
        // with 0 they are still due.
        Preferences.SetInt("FIRF2", done ? 1 : 0);
        Preferences.SetInt("FUTF13102", done ? 1 : 0);
        run.Enter(2);
        // The second entry meets settings that are already updated and must not change them again.
        var settings = run.Enter(2);

        var list = name switch
        {
            "FilterSortAutoHelpFlg" => settings.GetFilterSortAutoHelpFlg(),
            "ItemWeaponFilterSettings" => settings.GetItemSortFilterSettings(FILTER_TYPE.ITEM_WEAPON)!,
            _ => settings.GetItemSortFilterSettings(FILTER_TYPE.SELL_GOODS)!,
        };
        Assert.Equal(expected, string.Join('|', list));
    }

    /// <summary>As after a crash at the first start: the server takes no record without one.</summary>
    [Fact]
    public void Only_a_slot_without_a_login_id_gets_one()
    {
        using var run = new PlayerRun();
        var player = run.Player;
        player.CreateLoginIDs("here");
        // This is the id of the slot with index 1; the other two stay stored.
        Preferences.Delete("LoginID-1_c");
        Assert.False(player.HasLoginIDs());

        player.CreateLoginIDs("later");
        Assert.True(player.HasLoginIDs());
        // The number behind an id is the slot index plus one. Only the missing id is made from the
        // new text "later"; the device id and the ids of slots 0 and 2 still come from the first
        // call, as the server knows those players by them.
        Assert.Equal(["here", "here-1", "later-2", "here-3"], [player.getUIID()!, .. Enumerable.Range(0, 3).Select(player.getLoginID)]);
    }

    [Fact]
    public void A_deleted_player_is_forgotten_and_the_others_stay()
    {
        using var run = new PlayerRun(folder);
        for (var slot = 0; slot < 3; slot++)
            Change(run.Enter(slot), slot + 1);
        // The loop ends in slot 2, so this is the player who must come through the deletion
        // unchanged.
        var other = Tell(run.Player);
        // These keys are written directly, as Change does not set them all. Some have the slot
        // number at the end and some in the middle, as in toldmaster1_7, so deletion cannot go by
        // the ending alone.
        foreach (var told in (ReadOnlySpan<string>)["SeenNPCUpGreadeHelp1", "loftlesson_d1", "giftbell1", "sseid1", "toldmaster1_7", "DeckName1_0",
            "SortFrendType1"])
            Preferences.SetInt(told, 1);
        Preferences.SetInt("TC2000", 1);        // a battle tutorial of the player with the friend code 200
        foreach (var opensAt in (ReadOnlySpan<string>)["nutcnot1", "ltotcnot1"])
            QorCryptPlayerPrefs.Instance.SetString(opensAt, "20261228120000");
        QorOptionSettings.Instance.SetLastSlot(1);
        QorNotificationManager.SetLocalNotification(60, "The pet is back", "");

        run.Enter(1).DeleteCharacterData();

        // Checked before the slot is entered again: the deletion itself must withdraw the pending
        // notification.
        Assert.Empty(Device.Notifications.Pending);
        Assert.Equal("login-1", run.Player.getLoginID(0));
        // The deleted slot gets a new login id at once, again with its index plus one at the end,
        // while slot 0 keeps the id given by Change.
        Assert.EndsWith("-2", run.Player.getLoginID());
        var player = run.Enter(1);
        // After a new entry the slot tells the defaults, not the 200 and 205 that Change had
        // stored for it.
        Assert.Equal((0, 101, 0, "", true), (player.GetFriendCode(), player.GetSelectStageID(), player.GetLastNewsID(), player.GetFriendPassCode(),
            player.GetFirstPlayEffect()));
        Assert.Equal((980950, false, 0, true), (player.GetPrincessAppearanceDress(), player.GetTapRankofTheStageList(1201, 2),
            player.GetItemSortType(FILTER_TYPE.SELL_GOODS), player.GetSlotSkipSetting()));
        Assert.Equal([1, 17, 1, 1], player.GetItemSortFilterSettings(FILTER_TYPE.SELL_GOODS)!);
        // The first boxes of the next player open at once.
        Assert.Equal(("", ""), (QorCryptPlayerPrefs.Instance.GetString("nutcnot1"), QorCryptPlayerPrefs.Instance.GetString("ltotcnot1")));
        // Looked up after the slot was entered again, so entering must not write these keys back
        // either.
        Assert.All(["CheckNewAchievementList1", "FavoriteAccseIDList1", "ReadInfoID1", "SeenNPCUpGreadeHelp1", "loftlesson_d1", "giftbell1", "sseid1",
            "toldmaster1_7", "DeckName1_0", "TC2000", "FriendPassCode1_c", "SortFrendType1"],
            key => Assert.False(Preferences.Has(key), key));
        Assert.Equal(other, Tell(run.Enter(2)));
    }

    [Fact]
    public void What_is_taken_back_does_not_return()
    {
        using var run = new PlayerRun();
        var player = run.Enter(0);
        player.SetFavoriteItemIDList(ITEM_CATEGORY.WEAPON, 7, true);
        player.SetFavoriteItemIDList(ITEM_CATEGORY.WEAPON, 7, false);
        player.SetAutoCamBackNotificationID("reminder");
        player.ClearAutoCamBackNotificationID();
        // Entering the slot again loads it from storage. A removal made only in memory would bring
        // back the favourite and the notification id here.
        run.Enter(0);

        Assert.Equal((0, ""), (player.GetFavoriteItemIDNum(ITEM_CATEGORY.WEAPON), player.GetAutoCamBackNotificationID()));
    }

    /// <summary>
    /// Gives the current slot values that differ by n, so that a value from another slot is
    /// noticed. The slot with index n - 1 must be current, because the login id is written to that
    /// index while the other setters take the current slot. Flags are the same for each n; they
    /// differ only from those of a fresh slot.
    /// </summary>
    static void Change(QorUserStatusManager player, int n)
    {
        player.SetFriendCode(n * 100);
        player.setLoginID("login-" + n, n - 1);
        player.SetSelectStageID(n * 100 + 5);
        player.SetLastSelectCasino("casino" + n);
        player.SetChallengedStageIDList(n);
        player.SetLimitStageTime(n, n + 1);
        player.SetMVPBossAppearance(4, n * 10 + 2);
        player.SetMVPBossPosition(4, n * 10);
        player.SetMVPBossEffect(4, n);
        player.SetTreasureShipPosition(4, n * 10 + 1);
        player.SetTapRankofTheStageList(1201, n);
        player.SetFriendPassCode("pass" + n);
        player.SetSNSInviteNum();
        player.SetReadInfoID(n);
        player.SetDeleateInfoID(n);
        player.SetLastNewsID(n);
        player.SetTechnicalBattleOoenNotice(n);
        player.SetUltimateBattleOoenNotice(n);
        player.SetGetQuestID();
        player.SetPreReviewed();
        player.SetFinishCheckPush(n);
        player.SetPetUpgradeCampaignIconFlg(n);
        player.SetItemsCreatedAppealPopupDisplayTime(n);
        player.SetFirstPlayEffect();
        player.SetTutorialsBonusEffect();
        player.SetEquipItemIDList(n);
        player.SetCheckNewAchievementList(n);
        player.SetPlayerTransmigrationEffectList(n);
        player.SetMemberTransmigrationEffectList(n + 1);
        player.SetItemSortType(FILTER_TYPE.SELL_GOODS, n);
        player.SetItemSortFilterSettings(FILTER_TYPE.UPGRADE_ACCSE, [n, n, n, n]);
        player.SetFilterSortAutoHelpFlg(1, n - 1);
        player.SetMemberFormSortType(n);
        player.SetMemberFormAttributeSettings([n, 0, 0, 0, 0]);
        player.SetFriendDressFilterSetting(n + 1);
        player.SetSortHelperType(n);
        player.SetPrincessAppearanceDress(980000 + n);
        player.SetPrincessAppearanceGoods(1, n);
        player.SetUsePrincessAppearance(true);
        player.SetFavoriteItemIDList(ITEM_CATEGORY.ACCSE, n, true);
        player.SetSlotSkipSetting(false);
        player.SetDeckNamePlayerPrefs(3, "deck" + n);
    }

    /// <summary>
    /// Puts what the getters return into one text, so that a whole slot is compared at once and a
    /// difference shows in the message. A value that Change sets needs its getter here to be
    /// covered by the slot tests; the login id is left out and checked on its own. If the encoder
    /// gives null the method throws, since two nulls would otherwise pass as equal slots.
    /// </summary>
    static string Tell(QorUserStatusManager player) => QorJsonDecoder.jsonEncode(new object[]
    {
        player.GetFriendCode(), player.GetSelectStageID(), player.GetLastSelectCasino(), player.ChallengedStageIDList,
        player.GetLimitStageUsedTime(), player.GetLimitSTagePenaltyTime(),
        player.GetMVPBossAppearance(4), player.GetMVPBossPosition(4), player.GetMVPBossEffect(4), player.GetTreasureShipPosition(4),
        player.TapRankofTheStageList, player.GetFriendPassCode(), player.GetSNSInviteNum(), player.GetReadInfoID(), player.DeleateInfoID,
        player.GetLastNewsID(), player.GetTechnicalBattleOoenNotice(), player.GetUltimateBattleOoenNotice(), player.GetQuestID,
        player.GetPreReviewed(), player.GetFinishCheckPush(), player.GetPetUpgradeCampaignIconFlg(),
        player.GetItemsCreatedAppealPopupDisplayTime(), player.GetFirstPlayEffect(), player.GetTutorialsBonusEffect(), player.GetEquipItemIDList(),
        player.GetCheckNewAchievementList(), player.GetPlayerTransmigrationEffectList(), player.GetMemberTransmigrationEffectList(),
        player.ItemSortType, player.ItemFilterSettings, player.GetFilterSortAutoHelpFlg(), player.GetMemberFormSortType(),
        player.GetMemberFormFilterSettings(), player.GetMemberFormAttributeSettings(), player.FriendDressFilterSetting, player.SortHelperType,
        player.GetPrincessAppearanceDress(), player.GetPrincessAppearanceGoods(1), player.GetUsePrincessAppearance(),
        player.GetFavoriteItemIDList(ITEM_CATEGORY.ACCSE)!,
        player.GetSlotSkipSetting(), player.LoadDeckNamePlayerPrefs(3),
    }) ?? throw new InvalidOperationException("A value cannot be told.");
}
