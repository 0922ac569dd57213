namespace Vantoria.Game.Screens.Party.Search;

/// <summary>Some supporters do not come back from a search: they leave the inventory, and the party decks with the last of them.</summary>
public static class QorDisappearSupporterUtl
{
    const string Table = "supporter_data";

    public static bool IsDisappearSupporter(int sID)
    {
        if (sID < 0 || QorDataTableManager.Instance.GetTableData(Table) is not { } supporters)
            return false;
        var row = QorDataTableManager.Instance.GetSupporterDataID(sID);
        return supporters.ContainsId(row) && supporters.GetIntFromId(row, "disappear_flg") != 0;
    }

    /// <summary>The pet is out searching, and there is no other of its kind at home. Free ones don't come back: whoever is left is at home.</summary>
    internal static bool IsAway(int pet) => Run.SearchToken != -1 && Run.SSD.SupporterID == pet && !IsDisappearSupporter(pet)
        && User.GetItemNumInfo(pet) <= 1;

    /// <summary>How many the player owns; -1 for a supporter that stays.</summary>
    static int GetDisappearSupporterItemNum(int sID) => IsDisappearSupporter(sID) ? QorUserStatusManager.Instance.GetItemNumInfo(sID) : -1;

    /// <summary>The search has begun: one supporter is gone.</summary>
    public static void ExecFinSearchStart(int sID, QorSearchSelectList selectList)
    {
        var owned = GetDisappearSupporterItemNum(sID);
        if (owned < 1)
            return;
        var player = QorUserStatusManager.Instance;
        player.SetItemNumInfo(sID, owned - 1);
        selectList.CreateItemList();
        if (owned > 1 || player.DeckInfo is not { } decks)
            return;
        RemoveDisapperSupporterFromDeck(decks);
        QorNetWorkVariable.Instance.ChangeNPCFormation(QorGenericFunction.Instance.CreatePostFormString(decks), FinPostChangeNPC);
    }

    public static void RemoveDisapperSupporterFromDeck(QorDeckInfo[] deckInfo)
    {
        foreach (var deck in deckInfo)
        {
            if (IsGone(deck.SupporterID))
                deck.SupporterID = 0;
        }
    }

    /// <summary>Whether any deck still holds a supporter that is gone.</summary>
    public static bool IsDeckDisapperSupporterCountZero() => QorUserStatusManager.Instance.DeckInfo?.Any(deck => IsGone(deck.SupporterID)) ?? false;

    /// <summary>Decks that could not be sent go with the next ones.</summary>
    static void FinPostChangeNPC(ErrorCode eCode) { }

    /// <summary>Whether a pet has run away; false for one that the player never owned.</summary>
    static bool IsGone(int sID) => sID > 0 && IsDisappearSupporter(sID) && QorUserStatusManager.Instance.GetItemInfo(sID) is { itemNum: 0 };
}
