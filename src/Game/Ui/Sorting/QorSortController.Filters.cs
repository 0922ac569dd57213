/*
 * Keeps one bit mask per filter category in FilterSettings and shows it on the buttons. Bit 0
 * stands for everything, the higher bits for single buttons. CountButtons has to run once
 * FilterButton is filled and before ReadFilters, which widens stored masks with its results;
 * DrawFilters then needs the masks that ReadFilters made. After that TapFilterButton changes one
 * mask at a time and redraws its category.
 */
using FILTER_CATEGORY = Vantoria.Game.Ui.Sorting.QorSortMain.FILTER_CATEGORY;

namespace Vantoria.Game.Ui.Sorting;

// The buttons of the filters. With all buttons of a category on, every item passes, also one without a button.
public partial class QorSortController
{
    const int Everything = 1;

    /// <summary>
    /// Rows of FilterButton that RowOf picks instead of the category's own number.
    /// </summary>
    const int AccseEffectRow = 3, OptionFilterTypeIndex = 4, FilterTypeGoodsEffectIndex = 5;

    /// <summary>Bit of the button for material, which only the upgrade screen has.</summary>
    const int MaterialBit = 3;

    /// <summary>
    /// The place of a name in its row is its bit, so a new name in the middle would change what
    /// stored masks mean. The three effect rows share the same bits: bit 4 is CoinUp in the first
    /// but NoEffect in the other two. The option row starts at bit 1 because it has no button for
    /// everything.
    /// </summary>
    static readonly Dictionary<string, (FILTER_CATEGORY Category, int Bit)> ButtonInfo = Buttons(
        (FILTER_CATEGORY.RANK, 0, ["StarAll", "Star1", "Star2", "Star3", "Star4", "Star5", "Star6", "Star7", "Star8", "Star9", "Star10"]),
        (FILTER_CATEGORY.TYPE, 0, ["TypeAll", "UpgradeOK", "MasterMAX", "TypeGeneral", "ExpAddOK"]),
        (FILTER_CATEGORY.EFFECT, 0,
        [
            "EffectAll", "PlatinumUp", "MaterialUp", "GoldBoxUp", "CoinUp", "AtkUp", "HPUp", "CriticalUp", "AvoidanceUp", "ReflectionDown",
            "PenetrationUp", "WeaponEXPUp", "AccseEXPUp", "DressEXPUp", "GoodsEXPUp", "RareEnemyUp", "BigCrownUp",
            "EnemyHPDown", "DonutUp",
        ]),
        (FILTER_CATEGORY.EFFECT, 0,
        [
            "EffectAll_ACCSE", "MaterialUp_ACCSE", "ReflectionDown_ACCSE", "JewelUp_ACCSE", "NoEffect_ACCSE", "ATKUp_ACCSE",
            "HPUp_ACCSE", "CoinUp_ACCSE",
            "CriticalUp_ACCSE", "BoxUp_ACCSE", "AccseEXPUp_ACCSE",
        ]),
        (FILTER_CATEGORY.EFFECT, 0,
        [
            "EffectAll_GOODS", "ATKUP_GOODS", "JewelUp_GOODS", "HPUp_GOODS", "NoEffect_GOODS", "CoinUp_GOODS",
            "CriticalUp_GOODS", "AvoidanceUp_GOODS",
            "ReflectionDown_GOODS", "BoxUp_GOODS", "RareEnemyUp_GOODS",
        ]),
        (FILTER_CATEGORY.OPTION, 1, ["EffectExists_Enable", "EffectExists_Disable"]));

    /// <summary>
    /// Rows of buttons: rank, state, effect of dresses, of accessories, option, effect of goods; and their marks. Null where a filter would find
    /// nothing.
    /// </summary>
    public Sprite?[][] FilterButton = [], CheckMark = [];

    public Label TypeGeneralLabel;
    public SceneObject TypeGeneralButton;

    /// <summary>
    /// One mask for each FILTER_CATEGORY, used as the index.
    /// </summary>
    internal List<int> FilterSettings = [];

    /// <summary>The filters with all buttons on.</summary>
    internal int RankAllTapVal, GeneralAllTapVal, EffectAllTapVal, OptionAllTapVal;

    /// <summary>
    /// Finds the button by its object's name and ignores unknown names. Only the mask in
    /// FilterSettings changes here.
    /// </summary>
    public void TapFilterButton(SceneObject button)
    {
        if (!ButtonInfo.TryGetValue(button.Name, out var tapped))
            return;
        var (category, bit) = tapped;
        var all = AllOnOf(category);
        var filter = FilterSettings[(int)category];
        if (bit == 0)
            filter = (filter & Everything) != 0 ? 0 : all;
        else
        {
            // Any single tap clears bit 0, since the choice may no longer be complete. With eleven
            // rank buttons all is 2047: tapping Star2 gives 2042, and tapping it again gives 2046,
            // which the check below raises to 2047.
            filter = (filter ^ 1 << bit) & ~Everything;
            // A button that is not there counts as on.
            var missing = category == FILTER_CATEGORY.TYPE && SceneType != SCENE_TYPE.ITEM_UPGRADE ? 1 << MaterialBit : 0;
            // Bit 0 is added for the comparison only, as it was just cleared. Outside the upgrade
            // screen, bits 1, 2 and 4 of the state row (22) become 22 + 8 + 1 = 31 and count as
            // complete.
            if (((filter | missing | Everything) & all) == all)
                filter = all;
        }
        FilterSettings[(int)category] = filter;
        DrawFilter(category);
    }

    static Dictionary<string, (FILTER_CATEGORY, int)> Buttons(params (FILTER_CATEGORY Category, int First, string[] Names)[] rows) =>
        rows.SelectMany(row => row.Names.Select((name, i) => (name, (row.Category, row.First + i)))).ToDictionary();

    /// <summary>Place of an effect's button in its row.</summary>
    internal static int PlaceOf(string button) => ButtonInfo[button].Bit;

    /// <summary>
    /// A null button adds no bit but keeps its place, so the buttons after it don't shift: button,
    /// null, button gives 1 + 4 = 5. Two option buttons with firstBit 1 give 1 + 2 + 4 = 7.
    /// </summary>
    int AllOn(int row, int firstBit = 0) =>
        FilterButton[row].Select((button, i) => button == null ? 0 : 1 << i + firstBit).Aggregate(Everything, (all, bit) => all | bit);

    void CountButtons()
    {
        (RankAllTapVal, GeneralAllTapVal, EffectAllTapVal) = (AllOn(0), AllOn(1), AllOn(2));
        // The option has no button for all.
        OptionAllTapVal = AllOn(OptionFilterTypeIndex, firstBit: 1);
    }

    int AllOnOf(FILTER_CATEGORY category) => category switch
    {
        FILTER_CATEGORY.RANK => RankAllTapVal,
        FILTER_CATEGORY.TYPE => GeneralAllTapVal,
        FILTER_CATEGORY.EFFECT => EffectAllTapVal,
        _ => OptionAllTapVal,
    };

    int RowOf(FILTER_CATEGORY category) => category switch
    {
        FILTER_CATEGORY.OPTION => OptionFilterTypeIndex,
        FILTER_CATEGORY.EFFECT when ItemType == ITEM_TYPE.ACCSE => AccseEffectRow,
        FILTER_CATEGORY.EFFECT when ItemType == ITEM_TYPE.GOODS => FilterTypeGoodsEffectIndex,
        _ => (int)category,
    };

    void ReadFilters()
    {
        // The spread makes a new list, so taps don't reach the stored one. Missing settings give
        // an empty list, which is filled up with Everything.
        FilterSettings = [.. User.GetItemSortFilterSettings(fType) ?? []];
        while (FilterSettings.Count < (int)FILTER_CATEGORY.MAX)
            FilterSettings.Add(Everything);
        for (var i = 0; i < FilterSettings.Count; i++)
        {
            // A stored mask with bit 0 is rebuilt from the buttons of this screen, so a rank mask
            // of 1 becomes 2047 when all eleven buttons exist. Masks without bit 0 stay as they
            // are.
            if ((FilterSettings[i] & Everything) != 0)
                FilterSettings[i] = AllOnOf((FILTER_CATEGORY)i);
        }
    }

    void DrawFilters()
    {
        var upgrades = SceneType == SCENE_TYPE.ITEM_UPGRADE;
        TypeGeneralButton.SetActive(upgrades);
        TypeGeneralLabel.Text = upgrades ? Text(2090077) : ItemType switch
        {
            ITEM_TYPE.WEAPON => Text(2017157),
            ITEM_TYPE.DRESS => Text(2017162),
            ITEM_TYPE.GOODS => Text(2017158),
            _ => TypeGeneralLabel.Text,
        };
        // The upgrade screen leaves the label's scale untouched.
        if (!upgrades)
        {
            var size = ItemType == ITEM_TYPE.WEAPON ? 20 : 27;
            TypeGeneralLabel.Transform.LocalScale = new(size, size, 1);
        }
        for (var category = FILTER_CATEGORY.RANK; category < FILTER_CATEGORY.MAX; category++)
            DrawFilter(category);
    }

    void DrawFilter(FILTER_CATEGORY category)
    {
        var row = RowOf(category);
        // Has to match the first bit of the option in ButtonInfo and CountButtons, or the marks
        // would show the neighbouring button's state.
        var firstBit = category == FILTER_CATEGORY.OPTION ? 1 : 0;
        for (var i = 0; i < FilterButton[row].Length; i++)
        {
            // CheckMark needs a mark wherever FilterButton has a button; places with a null button
            // are skipped.
            if (FilterButton[row][i] is var button && button != null)
                ChoiceLook.Show(button, CheckMark[row][i]!, (FilterSettings[(int)category] & 1 << i + firstBit) != 0);
        }
    }
}
