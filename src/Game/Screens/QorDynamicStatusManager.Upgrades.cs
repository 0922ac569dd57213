namespace Vantoria.Game.Screens;

// Results of upgrades and syntheses, and what makes them cheaper or better for a while.
public partial class QorDynamicStatusManager
{
    public enum LOCK_TUTORIALS_TYPE
    {
        NONE = 0,
        ITEM = 1,
        SKILL = 2,
        NPC = 3,
        PRINCESS = 4,
        DRESS = 5,
    }

    internal UpgradeResultData? upgradeResultData;
    internal UpgradeResultDataForHammer upgradeResultDataForHammer = new();
    internal QorMixedResultData? mixedResultData;
    internal QuestListData? questListData;

    /// <summary>The upgrade tutorial that holds the player on its screen.</summary>
    internal LOCK_TUTORIALS_TYPE LockTutorialsType;

    // Cheaper upgrades. Patch and Val come from the texts, GM and ValGM from the server; CostOff is on with either.
    internal bool ItemUpGradeCostOffPatch;
    internal bool ItemUpGradeCostOff;
    internal bool ItemUpGradeCostOffGM;
    internal int ItemUpGradeCostOffVal;
    internal int ItemUpGradeCostOffValGM;
    internal bool SkillUpGradeCostOffPatch;
    internal bool SkillUpGradeCostOff;
    internal bool SkillUpGradeCostOffGM;
    internal int SkillUpGradeCostOffVal;
    internal int SkillUpGradeCostOffValGM;
    internal bool MemberUpGradeCostOffPatch;
    internal bool MemberUpGradeCostOff;
    internal bool MemberUpGradeCostOffGM;
    internal int MemberUpGradeCostOffVal;
    internal int MemberUpGradeCostOffValGM;
    internal bool PetUpGradeCostOffPatch;
    internal bool PetUpGradeCostOff;
    internal bool PetUpGradeCostOffGM;
    internal int PetUpGradeCostOffVal;
    internal int PetUpGradeCostOffValGM;

    internal bool PetUpGradeEXPPlusPatch;
    internal int PetUpGradeEXPPlusVal;
    internal bool PetUpGradeSuperGrowthPatch;
    internal int PetUpGradeSuperGrowthVal;
    internal bool PetUpGradeSuperGrowthMagnificationPatch;
    internal int PetUpGradeSuperGrowthMagnificationVal;
    internal bool ItemMixedGreatSuccessPatch;
    internal int ItemMixedGreatSuccessVal;
    internal bool MaterialDropUpPatch;
    internal int MaterialDropUpVal;
    internal bool RecipeDropUpPatch;
    internal int RecipeDropUpVal;

    internal bool ItemEquipUpGradeHammerEvent;
    internal bool ItemMixedEventFlag;
    internal List<int> ItemMixedEventItemIDList = [];
    internal float ItemMixedEventItemAlpha;
    internal bool GaveExperienceValueFlag;

    // Status before an upgrade and what it added, for the result screens.
    internal int BfAtk;
    internal int BfHp;
    internal int AddbonusAtk;
    internal int AddbonusHp;

    // Handed from one upgrade screen to the next; 0 nothing.
    internal int MixedItemCategory;
    internal int MemberPlusUpGradeCharaID;
    internal int ItemMixedAppealID;

    internal Dictionary<int, bool> UpgradeBallGetFlags = [];

    /// <summary>Remembers for this save slot that the player has had the upgrade ball.</summary>
    public void SetUpgradeBallGetFlag(int _itemId) => throw new NotImplementedException();

    public bool GetUpgradeBallGetFlag(int _itemId) => throw new NotImplementedException();

    /// <summary>From the reply that opens the world map.</summary>
    public void SetUpGradeOffStatus(JsonTable _ht) => throw new NotImplementedException();
}
