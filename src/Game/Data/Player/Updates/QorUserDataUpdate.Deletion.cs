namespace Vantoria.Game.Data.Player.Updates;

// Data that a save slot loses when it is deleted or gets another account.
public partial class QorUserDataUpdate
{
    /// <summary>The quest manager's list of new quests.</summary>
    public void DeleteNewQuestIDList() => DeleteFromSlot(QorQuestAchievementManagerParamater.NewQuestIDList);

    public void DeleteTrnasJobEffect()
    {
        DeleteFromSlot(nameof(PlayerTransmigrationEffectList), PlayerTransmigrationEffectList);
        DeleteFromSlot(nameof(MemberTransmigrationEffectList), MemberTransmigrationEffectList);
    }

    public void DeleteCheckNewAchievementList() => DeleteFromSlot(nameof(CheckNewAchievementList), CheckNewAchievementList);

    /// <summary>A saved game and mini game of the casino.</summary>
    public void DeleteCasinoInfo()
    {
        QorDynamicStatusManager.Instance.casinoInfo.Delete(SelectSlot);
        QorDynamicStatusManager.Instance.casinoInfo.DeleteMini(SelectSlot);
    }

    public void DeleteWorldMapHelp()
    {
        foreach (var help in (ReadOnlySpan<SlotMark>)[SlotMark.EventIconHelp, SlotMark.SpecialRaidHelp, SlotMark.TicketGuideHelp,
            SlotMark.RetryButtonHelp])
            help.Delete();
    }

    public void DeleateTreasureChallengeData()
    {
        Crypt.SetString(SlotKey("ltotcnot"), "");
        Crypt.SetString(SlotKey("nutcnot"), "");
        Crypt.SetIntCrypt(SlotKey("ltotcoaid"), 0);
        Crypt.Flash();
    }

    /// <summary>The places that the player has been to and the ranks tapped there.</summary>
    public void DeleateSelectStageIDRank()
    {
        DeleteFromSlot(nameof(ChallengedStageIDList));
        Crypt.SetString(SlotKey(TappedRanksKey), "");
        foreach (var galaxy in LoginedPlanetDic.Keys)
            Preferences.Delete(PlanetsKey(galaxy));
    }

    /// <summary>Goes by the friend code, so before that is deleted.</summary>
    public void DeleateSelectBattleTutorialData()
    {
        for (var tutorial = 0; tutorial < 5; tutorial++)
            Preferences.Delete($"TC{GetFriendCode()}{tutorial}");
    }

    /// <summary>
    /// Deletes the princess's looks, favourites, names of parties, positions on the maps, marks of bells, and all that the game remembers to have
    /// told.
    /// </summary>
    public void DeleateVariousLocalSaveData()
    {
        foreach (var name in (ReadOnlySpan<string>)[nameof(PrincessAppearanceDress), PrincessAppearanceGoodsKey(0),
            PrincessAppearanceGoodsKey(1), nameof(UsePrincessAppearance), nameof(EquipItemIDList), nameof(FavoriteDressIDList),
            nameof(FavoriteWeaponIDList),
            nameof(FavoriteAccseIDList), nameof(FavoritePrincessAccseIDList)])
            DeleteFromSlot(name);
        SlotMark.DeleteAll();
        Preferences.DeleteAll(DeckNames);
        Preferences.DeleteAll(QorGenericFunction.ToldMasters);
        Preferences.DeleteAll(Run.SlotData.Marks);
        Crypt.DeleteKey(SlotKey("frbtlresult"));
    }

    public void DeleetSSSBonusStageCheckTime() => QorOptionSettings.Instance?.ForgetSSSBonusStageCheckTime(SelectSlot);

    public void DeleteFilterSortSettings()
    {
        for (var list = 0; list < ItemLists.Count; list++)
        {
            DeleteFromSlot(ItemLists[list].Sort);
            DeleteFromSlot(ItemLists[list].Filter);
        }
        // Earlier versions had one setting for all items of a screen.
        foreach (var name in (ReadOnlySpan<string>)["ItemSortType", "ItemFilterSettings", "ItemUpGradeSortType", "ItemUpGrageFilterSettings",
            "ItemSellSortType", "ItemSellFilterSettings", nameof(FilterSortAutoHelpFlg), nameof(MemberUpgradeSortType),
            nameof(MemberUpgradFilterSettings), nameof(MemberUpgradAttributeSettings), nameof(MemberFormSortType),
            nameof(MemberFormFilterSettings), nameof(MemberFormAttributeSettings), nameof(MemberFilterSortAutoHelpFlg),
            nameof(PartyDeckSelectAutoHelpFlg), FriendDressFilterKey, nameof(SortHelperType), nameof(SortFrendType), FriendDressHelpKey,
            RankFilterDoneKey, TypeFilterDoneKey])
            DeleteFromSlot(name);
        LoadListSettings();
    }
}
