namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that everything for a recipe has come together, and leads to the stove with it.</summary>
public class QorItemMixedOKPopUp : LeadingNotice
{
    public IconPlace ItemIcon1, ItemIcon2;

    /// <summary>Names of the recipe and of its result.</summary>
    public Label ItemName1, ItemName2;

    protected override string Screen => "Mixed";

    public void TapMixedButton()
    {
        Run.ItemMixedAppealID = sManager.ItemMixedAppealID;
        Leave();
    }

    protected override bool Fill()
    {
        if (QorRecipeItemClass.Read(sManager.ItemMixedAppealID) is not { } recipe)
            return false;
        ItemIcon1.Show(recipe.itemId);
        ItemIcon2.Show(recipe.Result);
        (ItemName1.Text, ItemName2.Text) = (Tables.GetItemNameFromID(recipe.itemId), Tables.GetItemNameFromID(recipe.Result));
        QorStageSelectDecision.NoteRecipeTold(sManager.ItemMixedAppealID);
        PlaceButtons();
        return true;
    }
}
