namespace Vantoria.Game.Screens.Synthesis.Stove;

/// <summary>Shows where an ingredient is found, and lets the player collect for it: the map and all icons mark his goal then.</summary>
public class QorMixedMaterialSetDialog : QorItemRoutePopUp
{
    const int MarkText = 2008545, ClearText = 2008546;

    public QorMixedCheck qorMixedCheck;

    /// <summary>On the button.</summary>
    public Label targetText;

    int recipe;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    bool IsGoal => Options.GetTargetItemId() == SelectItemID && Options.GetTargetMixedRecipeId() == recipe;

    internal void Ask(int item, int recipe)
    {
        this.recipe = recipe;
        SetActive(true);
        SetMaterialSetDialog(item, new QorMixedRouteTextData().getMixedItemRouteTextAll(item));
        UpdateTargetButtonText();
    }

    public void TapTargetButton()
    {
        if (!DrawItemIconDialog)
            return;
        if (IsGoal)
            Options.SetTargetItemAndMixedRecipeId(0, 0);
        else
            Options.SetTargetItemAndMixedRecipeId(SelectItemID, recipe);
        UpdateTargetButtonText();
        qorMixedCheck.UpdateMaterialTargetIcon();
    }

    /// <summary>As the stove counts: the cooking lesson lends some.</summary>
    private protected override int CountUsable() => qorMixedCheck.CountUsable(SelectItemID);

    void UpdateTargetButtonText() => targetText.Text = Tables.GetText(IsGoal ? ClearText : MarkText);
}
