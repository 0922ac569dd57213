namespace Vantoria.Game.Data;

// What levelled and mastered equipment and evolved pets add to every character.
public partial class QorUserDataUpdate
{
    /// <summary>By category, ascending: the owned items that give a bonus.</summary>
    internal SortedList<int, List<QorItemSortClass>> masterItemList = [];

    /// <summary>By rank of the pet: attack and hit points.</summary>
    internal SortedList<int, (int Atk, int Hp)> evolutionSupporterBonusList = [];

    /// <summary>The bonus of one level of an item, in attack or hit points.</summary>
    public int GetItemMasterBonus(int _itemId, bool isAtk) => throw new NotImplementedException();

    public int GetTotalMaxBonusValueFromList(List<QorItemSortClass> itemList, bool isAtk) => throw new NotImplementedException();

    public SortedList<int, List<QorItemSortClass>> GetAllMasterItemList() => throw new NotImplementedException();

    public List<QorItemSortClass>? GetCategoryMasterItemList(int category) => throw new NotImplementedException();

    public void ClearMasterItemList() => throw new NotImplementedException();

    public int GetAllItemMasterCount() => throw new NotImplementedException();

    public SortedList<int, (int Atk, int Hp)> GetEvolutionSupporterBonusList() => throw new NotImplementedException();

    public int GetTotalEvolutionSupporterBonus(bool _isAtk) => throw new NotImplementedException();

    /// <summary>Holds the bonuses while a screen goes over all members.</summary>
    public void EnableAcceHPCache() => throw new NotImplementedException();

    public void DisableAcceHPCache() => throw new NotImplementedException();
}
