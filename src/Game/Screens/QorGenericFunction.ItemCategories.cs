namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public bool CategoryCheck(int category) => throw new NotImplementedException();

    public bool WeaponCategoryCheck(int category) => throw new NotImplementedException();

    public bool CheckWeaponCategory(int category) => throw new NotImplementedException();

    public bool UpgradeCategoryCheck(int category) => throw new NotImplementedException();

    public bool RecipeCategoryCheck(int category) => throw new NotImplementedException();

    public bool NonSaleCategoryCheck(int category) => throw new NotImplementedException();

    public bool MixedSucssesUpItemCategoryCheck(int category) => throw new NotImplementedException();

    public bool UltimateMaterialCategoryCheck(int category) => throw new NotImplementedException();

    public bool MemberTransmigrationCategoryCheck(int category) => throw new NotImplementedException();

    public bool PlayerTransmigrationCategoryCheck(int category) => throw new NotImplementedException();

    public bool PlayerTransmigrationRecipeIDCheck(int id) => throw new NotImplementedException();

    public bool SupporterSpecialEvolutionMaterialIDCheck(int id) => throw new NotImplementedException();

    public bool EquipItemCategoryCheck(int category) => throw new NotImplementedException();

    public bool CheckPrincessDressCategory(int category) => throw new NotImplementedException();

    public bool CheckPrinncessAccseCategory(int category) => throw new NotImplementedException();

    public bool SupporterCategoryCheck(int category) => throw new NotImplementedException();

    public bool SupporterSearchCategoryCheck(int category) => throw new NotImplementedException();

    public bool SupporterUpgradeStoneCategoryCheck(int category) => throw new NotImplementedException();

    public bool SupporterEvolutionMaterialCategoryCheck(int category) => throw new NotImplementedException();

    public bool SearchMapCategoryCheck(int category) => throw new NotImplementedException();

    public bool AuxiliaryItemCategoryCheck(int category) => throw new NotImplementedException();

    public bool TicketCategoryCheck(int category) => throw new NotImplementedException();

    public bool CoinCategoryCheck(int category) => throw new NotImplementedException();

    public bool PlusOneBoxCategoryCheck(int category) => throw new NotImplementedException();

    public bool CheckStackItem(int category) => throw new NotImplementedException();

    public bool CheckAllSellItem(int category) => throw new NotImplementedException();

    public bool IsMember(int itemid) => throw new NotImplementedException();

    public int RoundingPrincessAccseCategory(int category) => throw new NotImplementedException();

    public int RoundingPrincessDressCategory(int category) => throw new NotImplementedException();

    public int GetCategoryTextID(int job, int category, int itemID) => throw new NotImplementedException();

    public string GetCategoryText(int job, int category, int itemID) => throw new NotImplementedException();

    public string GetItemIDToCategoryText(int itemID, int set_job) => throw new NotImplementedException();
}
