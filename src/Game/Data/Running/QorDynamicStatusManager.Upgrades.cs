namespace Vantoria.Game.Data.Running;

// Results of upgrades and syntheses, and temporary bonuses on them.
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
    bool SkillUpGradeCostOffGM;
    internal int SkillUpGradeCostOffVal;
    internal int SkillUpGradeCostOffValGM;
    internal bool MemberUpGradeCostOffPatch;
    internal bool MemberUpGradeCostOff;
    internal bool MemberUpGradeCostOffGM;
    internal int MemberUpGradeCostOffVal;
    internal int MemberUpGradeCostOffValGM;
    internal bool PetUpGradeCostOffPatch;
    internal bool PetUpGradeCostOff;
    bool PetUpGradeCostOffGM;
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

    // Specials of the medal house on this day.
    internal bool HasLuckyReels;
    internal bool HasLuckyCards;
    internal bool HasNewPrizes;

    internal bool ItemEquipUpGradeHammerEvent;
    internal bool ItemMixedEventFlag;
    internal List<int> ItemMixedEventItemIDList = [];
    internal bool GaveExperienceValueFlag;

    // Status before an upgrade, and the increase, for the result screens.
    internal int BfAtk;
    internal int BfHp;
    internal int AddbonusAtk;
    internal int AddbonusHp;

    /// <summary>The recipe that the kitchen opens with; 0 for none.</summary>
    internal int ItemMixedAppealID;

    internal Dictionary<int, bool> UpgradeBallGetFlags = [];

    /// <summary>Remembers for this save slot that the player has had the upgrade ball.</summary>
    public void SetUpgradeBallGetFlag(int _itemId)
    {
        UpgradeBallGetFlags[_itemId] = true;
        QorCryptPlayerPrefs.Instance.SetIntCrypt(UpgradeBallKey(_itemId), 1);
    }

    public bool GetUpgradeBallGetFlag(int _itemId)
    {
        if (!UpgradeBallGetFlags.TryGetValue(_itemId, out var isGot))
            UpgradeBallGetFlags[_itemId] = isGot = QorCryptPlayerPrefs.Instance.GetIntCrypt(UpgradeBallKey(_itemId)) > 0;
        return isGot;
    }

    /// <summary>Reads the upgrade discounts from the reply that opens the world map.</summary>
    public void SetUpGradeOffStatus(JsonTable _ht)
    {
        (ItemUpGradeCostOffPatch, ItemUpGradeCostOffVal) = CostOffOfTexts(800000912);
        (ItemUpGradeCostOffGM, ItemUpGradeCostOffValGM) = CostOffOfServer(_ht, "1");
        ItemUpGradeCostOff = ItemUpGradeCostOffPatch || ItemUpGradeCostOffGM;
        (SkillUpGradeCostOffPatch, SkillUpGradeCostOffVal) = CostOffOfTexts(800000919);
        (SkillUpGradeCostOffGM, SkillUpGradeCostOffValGM) = CostOffOfServer(_ht, "2");
        SkillUpGradeCostOff = SkillUpGradeCostOffPatch || SkillUpGradeCostOffGM;
        (MemberUpGradeCostOffPatch, MemberUpGradeCostOffVal) = CostOffOfTexts(800000915);
        (MemberUpGradeCostOffGM, MemberUpGradeCostOffValGM) = CostOffOfServer(_ht, "3");
        MemberUpGradeCostOff = MemberUpGradeCostOffPatch || MemberUpGradeCostOffGM;
        (PetUpGradeCostOffPatch, PetUpGradeCostOffVal) = CostOffOfTexts(800002002);
        (PetUpGradeCostOffGM, PetUpGradeCostOffValGM) = CostOffOfServer(_ht, "4");
        PetUpGradeCostOff = PetUpGradeCostOffPatch || PetUpGradeCostOffGM;

        (PetUpGradeEXPPlusPatch, PetUpGradeEXPPlusVal) = Boost(800002014);
        (PetUpGradeSuperGrowthPatch, PetUpGradeSuperGrowthVal) = Boost(800002015);
        (PetUpGradeSuperGrowthMagnificationPatch, PetUpGradeSuperGrowthMagnificationVal) = Boost(800002016);
        (ItemMixedGreatSuccessPatch, ItemMixedGreatSuccessVal) = Boost(800002020);
        (MaterialDropUpPatch, MaterialDropUpVal) = Boost(800002021);
        (RecipeDropUpPatch, RecipeDropUpVal) = Boost(800002022);
        ItemMixedGreatSuccessPatch |= CostOffOfServer(_ht, "5").IsOn;
        MaterialDropUpPatch |= CostOffOfServer(_ht, "6").IsOn;
        if (CostOffOfServer(_ht, "7") is (true, var growth))
            (PetUpGradeSuperGrowthPatch, PetUpGradeSuperGrowthVal) = (true, growth);
        (HasLuckyReels, HasLuckyCards) = (CostOffOfServer(_ht, "8").IsOn, CostOffOfServer(_ht, "9").IsOn);

        User.PlayerPrefsSave();
    }

    static string UpgradeBallKey(int item) => $"UB_{User.GetFriendCode()}_{item}_{User.SelectSlot}";

    // The value stands in the text after the switch.
    static (bool IsOn, int Percent) CostOffOfTexts(int switchText) => SwitchedValue(switchText, switchText + 1);

    // The value stands three texts after the switch.
    static (bool IsOn, int Value) Boost(int switchText) => SwitchedValue(switchText, switchText + 3);

    static (bool, int) SwitchedValue(int switchText, int valueText) => IsSwitchedOn(switchText) ? (true, NumberOfText(valueText)) : default;

    static (bool IsOn, int Percent) CostOffOfServer(JsonTable reply, string key)
    {
        var percent = reply.GetValueOrDefault(key) switch
        {
            int plain => plain,
            string scrambled => Rules.GetCoinRatio(Rules.RatioDecript(scrambled), 0),
            _ => 0,
        };
        return (percent != 0, percent);
    }

    void ClearUpgrades()
    {
        upgradeResultData = null;
        mixedResultData = null;
        questListData = null;
        LockTutorialsType = LOCK_TUTORIALS_TYPE.NONE;
        UpgradeBallGetFlags.Clear();
    }
}
