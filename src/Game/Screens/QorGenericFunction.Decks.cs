/*
 * Declares the methods that take in server-style JSON about decks, characters and items, together
 * with the checks on equipped items. Most of them return nothing, so callers can't tell the
 * outcome from a result.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public void SaveUserDeckInfo(JsonList arr) => throw new NotImplementedException();

    public void SetSelectUserDeckInfo() => throw new NotImplementedException();

    public void SetCharacterData(JsonTable ht) => throw new NotImplementedException();

    /// <summary>
    /// The list may be null here, while SaveUserDeckInfo and SetNPCWeaponInfo ask for one that is
    /// not.
    /// </summary>
    public void SetItemData(JsonList? arr) => throw new NotImplementedException();

    public void SetGetItemInfo(JsonTable h) => throw new NotImplementedException();

    public bool SetGetItemInfoForGetNewsList(JsonTable h) => throw new NotImplementedException();

    public void SetNPCWeaponInfo(JsonList _list) => throw new NotImplementedException();

    public void CheckCurrnetEquipItemMaster(out bool weapon, out bool accse, out bool dress, out bool princessaccse) =>
        throw new NotImplementedException();

    /// <summary>
    /// The index stands after the four out arguments. Those are all bools, so their order of
    /// weapon, accse, dress and princessaccse is the only thing that tells them apart.
    /// </summary>
    public void CheckCurrnetEquipItemMaster(out bool weapon, out bool accse, out bool dress, out bool princessaccse, int index) =>
        throw new NotImplementedException();
}
