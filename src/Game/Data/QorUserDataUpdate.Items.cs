namespace Vantoria.Game.Data;

// What an item is: category, job, equipment slot, power, and what it is called as a prize.
public partial class QorUserDataUpdate
{
    public int GetItemCategory(int _itemId) => throw new NotImplementedException();

    public int GetJobFromWeaponID(int _weaponId) => throw new NotImplementedException();

    /// <summary>False for what cannot be equipped.</summary>
    public bool GetEquipItemCategory(int _itemId, out QorItemEquipChangeParamater.ITEM_CATEGORY out_category) => throw new NotImplementedException();

    public bool CheckUpgradeBallCategory(int _category) => throw new NotImplementedException();

    public bool CheckUpgradeBallItem(int _itemId) => throw new NotImplementedException();

    public int GetItemClearance(int _itemId) => throw new NotImplementedException();

    public int GetItemRank(int _itemId) => throw new NotImplementedException();

    /// <summary>At the level at which the player owns it.</summary>
    public int GetItemPower(int itemid) => throw new NotImplementedException();

    public string GetPrincessDressModelID(int itemId) => throw new NotImplementedException();

    /// <summary>Coins of a prize whose amount grows with the player's level.</summary>
    public int GetCoinClearanceRateLevel(int _itemId, int _slotType, bool _unitTenThousand) => throw new NotImplementedException();

    public string GetCoinClearanceRateLevelString(int _itemId, int _slotType, bool _unitTenThousand, string itemname) => throw new NotImplementedException();

    public string GetCoinClearanceRateLevelStringMultiple(int _slotType, bool _unitTenThousand, string itemname) => throw new NotImplementedException();
}
