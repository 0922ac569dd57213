namespace Vantoria.Game.Screens.Synthesis;

/// <summary>A framed place on the stove: for the recipe, or for the stone that raises the chance of a great success.</summary>
public class QorMixedItemInfo : Component
{
    const int ChanceText = 2008540, NoneText = 4000052;

    /// <summary>Chances are stored in hundredths of a percent, those of an event in tenths.</summary>
    const int Unit = 100, EventUnit = 10;

    public IconPlace ItemIcon;
    public Label titleLabel;

    /// <summary>Name of the item, when there is room for it.</summary>
    public Label? ItemName;

    // Only for the stone's place.
    public Label? kakurituValueLabel;
    public SceneObject? UpArrowImage;

    /// <summary>Of the recipe: it is found or succeeds more often just now.</summary>
    public QorCostOffPopUp? CostOffPopUp;

    /// <summary>The chance with the stone and today's event, in percent; -1 for a recipe that never succeeds greatly.</summary>
    internal int TotalRatio { get; private set; } = -1;

    /// <summary>By how many percent a lucky stone makes a great success likelier.</summary>
    internal static int BonusOf(int stone) => Tables.GetIntFromLabel("itemdatas", stone, "power_lv0") / Unit;

    public void Show(int title, int item)
    {
        titleLabel.Text = Tables.GetText(title);
        ItemName.Alive()?.Text = Tables.GetItemNameFromID(item);
        ItemIcon.Show(item);
        CostOffPopUp.Alive()?.ShowRecipe(item);
    }

    /// <param name="stone">0 for none.</param>
    public void ShowStone(int title, int recipe, int stone)
    {
        Show(title, stone);
        var odds = Value("odds");
        var bonus = stone == 0 || odds < 0 ? 0 : BonusOf(stone);
        var today = Run.ItemMixedGreatSuccessPatch ? Value("pro_up") / EventUnit : 0;
        TotalRatio = odds < 0 ? -1 : Math.Min(odds / Unit + today + bonus, 100);
        kakurituValueLabel.Alive()?.Text = Tables.GetText(TotalRatio < 0 ? NoneText : ChanceText).Replace("%d", TotalRatio.ToString());
        UpArrowImage.Alive()?.SetActive(bonus > 0);
        if (stone == 0)
            ItemIcon.Clear();
        int Value(string column) => Tables.GetIntFromLabel(QorMixedItemDataUnion.mstItemUnionsName, recipe, column);
    }
}
