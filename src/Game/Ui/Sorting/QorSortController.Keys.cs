namespace Vantoria.Game.Ui.Sorting;

// The buttons of the order: the player chooses a key, then its direction.
public partial class QorSortController
{
    const int Keys = 4, DescendingText = 2017127, AscendingText = 2017126;

    // Names of the keys: rarity, power, upgrade, possession.
    static readonly int[] SortButtonTextIDPower = [2017123, 2017124, 2017125, 2090044];
    static readonly int[] SortButtonTextIDPoint = [2017123, 2017124, 2017013, 2090044];
    static readonly int[] SortButtonTextIDValue = [2017123, 2017124, 2018038, 2090044];
    static readonly int[] SortButtonTextIDQZ = [2017123, 2018039, 2018038, 2090044];

    public Sprite[] SortButton = [];
    public Label[] SortButtonLabel = [];

    /// <summary>Name of the key whose direction is being chosen.</summary>
    public Label SortTypeLabel;

    int SortType;

    /// <summary>The key that was tapped.</summary>
    int ProvisionalSortType;

    /// <summary>The order: the keys descending, then the keys ascending.</summary>
    public enum SORT_TYPE
    {
        RARE_D = 0,
        POWER_D = 1,
        UPGRADE_D = 2,
        POSSE_D = 3,
        RARE_A = 4,
        POWER_A = 5,
        UPGRADE_A = 6,
        POSSE_A = 7,
    }

    int[] KeyTexts => SceneType switch
    {
        SCENE_TYPE.ITEM_UPGRADE => SortButtonTextIDPoint,
        SCENE_TYPE.ITEM_SELL when Run.OpenPointExchangeSystem => SortButtonTextIDQZ,
        SCENE_TYPE.ITEM_SELL => SortButtonTextIDValue,
        _ => SortButtonTextIDPower,
    };

    /// <summary>What a thing to be sold is worth in an order by price or by shells; null in all others.</summary>
    internal static Func<QorItemClass, long>? WorthIn(int order) => (SORT_TYPE)(order % Keys) switch
    {
        SORT_TYPE.POWER_D when Run.OpenPointExchangeSystem => thing => thing.QZ,
        SORT_TYPE.UPGRADE_D => thing => thing.SellValue,
        _ => null,
    };

    public void TapSortButton(SceneObject button)
    {
        ProvisionalSortType = button.Name switch
        {
            "RareButton" => 0,
            "PowerButton" => 1,
            "UpGradeValueButton" => 2,
            "PossessionButton" => 3,
            _ => ProvisionalSortType,
        };
        SortTypeLabel.Text = Text(KeyTexts[ProvisionalSortType]);
        StopRoutine(nameof(HideQuestion));
        Open(ROOT_TYPE.SORT_POPUP);
    }

    public void TapDescendingButton() => ChooseDirection(0);

    public void TapAscendingButton() => ChooseDirection(Keys);

    void ChooseDirection(int offset)
    {
        SortType = ProvisionalSortType + offset;
        AfterCloseSelectSortDialog();
    }

    void DrawKeys()
    {
        for (var key = 0; key < Keys; key++)
        {
            var chosen = SortType % Keys == key;
            ChoiceLook.Show(SortButton[key], chosen);
            SortButtonLabel[key].Text = Text(KeyTexts[key]) + (chosen ? Text(SortType < Keys ? DescendingText : AscendingText) : "");
        }
    }
}
