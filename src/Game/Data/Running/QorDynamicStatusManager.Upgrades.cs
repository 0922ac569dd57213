namespace Vantoria.Game.Data.Running;

// Results of upgrades and syntheses, and temporary bonuses on them.
public partial class QorDynamicStatusManager
{
    internal UpgradeResultData? upgradeResultData;
    internal UpgradeResultDataForHammer upgradeResultDataForHammer = new();
    internal QorMixedResultData? mixedResultData;
    internal QuestListData? questListData;

    internal CostOff ItemUpGradeCostOff, SkillUpGradeCostOff, MemberUpGradeCostOff, PetUpGradeCostOff;

    // Announced for pets, with the value in the announcement; null when it isn't on.
    internal int? PetUpGradeEXPPlus, PetUpGradeSuperGrowth, PetUpGradeSuperGrowthMagnification;

    // Recipes succeed more often, and materials and recipes drop more often.
    internal bool ItemMixedGreatSuccessPatch, MaterialDropUpPatch, RecipeDropUpPatch;

    // Specials of the medal house on this day.
    internal bool HasLuckyReels;
    internal bool HasLuckyCards;
    internal bool HasNewPrizes;

    internal bool ItemEquipUpGradeHammerEvent;
    internal bool ItemMixedEventFlag;
    internal List<int> ItemMixedEventItemIDList = [];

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

    /// <summary>Reads what is cheaper or more likely at the moment from the texts and the reply that opens the world map.</summary>
    public void SetUpGradeOffStatus(JsonTable _ht)
    {
        ItemUpGradeCostOff = new(Announced(800000912, 800000913), OfServer("1"));
        SkillUpGradeCostOff = new(Announced(800000919, 800000920), OfServer("2"));
        MemberUpGradeCostOff = new(Announced(800000915, 800000916), OfServer("3"));
        PetUpGradeCostOff = new(Announced(800002002, 800002003), OfServer("4"));

        PetUpGradeEXPPlus = Announced(800002014, 800002017);
        PetUpGradeSuperGrowth = OfServer("7") is not 0 and var growth ? growth : Announced(800002015, 800002018);
        PetUpGradeSuperGrowthMagnification = Announced(800002016, 800002019);
        ItemMixedGreatSuccessPatch = IsSwitchedOn(800002020) || OfServer("5") != 0;
        MaterialDropUpPatch = IsSwitchedOn(800002021) || OfServer("6") != 0;
        RecipeDropUpPatch = IsSwitchedOn(800002022) || OfServer("10") != 0;
        (HasLuckyReels, HasLuckyCards) = (OfServer("8") != 0, OfServer("9") != 0);

        User.PlayerPrefsSave();

        int OfServer(string key) => _ht.GetValueOrDefault(key) switch
        {
            int plain => plain,
            string scrambled => Rules.GetCoinRatio(Rules.RatioDecript(scrambled), 0),
            _ => 0,
        };

        static int? Announced(int switchText, int valueText) => IsSwitchedOn(switchText) ? NumberOfText(valueText) : null;
    }

    static string UpgradeBallKey(int item) => $"UB_{User.GetFriendCode()}_{item}_{User.SelectSlot}";

    void ClearUpgrades()
    {
        upgradeResultData = null;
        upgradeResultDataForHammer = new();
        mixedResultData = null;
        questListData = null;
        UpgradeBallGetFlags.Clear();
    }
}
