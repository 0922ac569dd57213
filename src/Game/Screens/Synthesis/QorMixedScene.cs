using System.Collections;

namespace Vantoria.Game.Screens.Synthesis;

/// <summary>
/// The kettle kitchen, in which things are cooked out of others: recipes hang on strings, and the one that was taken down lies on the stove.
/// </summary>
public partial class QorMixedScene : RoomScreen
{
    const int Title = 2008500, StoveTitle = 2008507;

    /// <summary>Lent while the player learns to cook; the server gives as much.</summary>
    internal const int TutorialPlusCoinNum = 100, TutorialPlusMaterialNum = 2;

    public RecipePages Pages;
    public QorMixedCheck qorMixedCheck;
    public QorMixedItemListFilterPopup itemListFillterPopup;
    public QorMixedTutorials qorMixedTutorials;

    public QorBackButton BackButton;
    public Label HaveCoin, PageName;

    /// <summary>On the rug.</summary>
    public KitchenKettle Kettle;

    /// <summary>Hidden while there are no recipes.</summary>
    public SceneObject[] PageButtons = [];

    /// <summary>Shown instead: where recipes are found.</summary>
    public SceneObject NoRecipes;

    /// <summary>All recipes of the world, in front of the room.</summary>
    public Template RecipeListPrefab;
    public SceneObject RecipeListParent;

    QorRecipeList? recipeList;

    /// <summary>The player came from the map for one recipe, and goes back there.</summary>
    bool isForOne;

    internal override bool IsBusy => base.IsBusy || Pages.IsMoving || qorMixedCheck.DrawMixedEffect;

    /// <summary>Includes the coins that the tutorial lends.</summary>
    internal long Gold => User.Gold + (getTutorialsFlag() ? TutorialPlusCoinNum : 0);

    RecipePage? Page => Pages.Shown.ElementAtOrDefault(Pages.Page);

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        (Pages.Tapped, Pages.Turned) = (Take, _ => ShowPage());
        qorMixedTutorials.setMixedTutorials();
        BackButton.SetTitleLabel(Title);
        Hang();
        yield break;
    }

    protected override void Begin()
    {
        // The map has sent the player for one recipe.
        var (recipe, isFromMap) = (Run.ItemMixedAppealID, Run.IsBackWorldMapFromMixedCheck);
        (Run.ItemMixedAppealID, Run.IsBackWorldMapFromMixedCheck) = (0, false);
        if (recipe != 0 && User.GetItemNumInfo(recipe) > 0 && !getTutorialsFlag())
            isForOne = OpenStove(recipe) && isFromMap;
        // The note on the map promises recipes.
        else if (isFromMap && Page == null)
            TapMixedRecipeList();
        qorMixedTutorials.setStep(0);
    }

    public void TapFilterButton()
    {
        if (!IsBusy)
            GoUnlessTaught(() => itemListFillterPopup.ShowPopup(() => Hang(fromTop: true)));
    }

    public void TapMixedRecipeList()
    {
        if (!IsBusy && recipeList.Alive() == null)
            GoUnlessTaught(OpenRecipeList);
    }

    /// <summary>Told by the list when it has slid out.</summary>
    public void CloseRecipeList()
    {
        Destroy(recipeList.Alive()?.Object);
        recipeList = null;
    }

    /// <summary>The player learns to cook.</summary>
    public bool getTutorialsFlag() => qorMixedTutorials.Alive()?.TutorialsFlag == true;

    public int getPlayerHaveMaterialNum(int itemid)
    {
        var owned = User.GetItemNumInfo(itemid);
        return itemid < 1 || !getTutorialsFlag() ? owned : owned + TutorialPlusMaterialNum + (owned == 0 ? 1 : 0);
    }

    /// <summary>Whether the last one is kept. The server asks the same.</summary>
    public static bool isMixedMinusItemNumCategoryItemTable(int itemid) => !Rules.CheckAllSellItem(User.GetItemCategory(itemid));

    /// <summary>Something was cooked, or should have been.</summary>
    internal void ShowAnew()
    {
        qorMixedTutorials.setMixedTutorials();
        Hang();
        qorMixedCheck.Show();
    }

    /// <summary>The same has come out once more.</summary>
    internal void Rejoice() => Kettle.Rejoice();

    /// <summary>Back to the recipes, or to the map that has sent the player.</summary>
    internal void LeaveStove()
    {
        if (isForOne)
        {
            Leave();
            return;
        }
        qorMixedCheck.Close();
        BackButton.SetTitleLabel(Title);
        Rest();
    }

    protected override void GoBack()
    {
        if (recipeList.Alive() is { } list)
            list.TapBackButton();
        else if (itemListFillterPopup.isShowMove)
            itemListFillterPopup.ClosePopup();
        else if (!qorMixedCheck.IsOpen)
            // A running lesson ends first.
            GoUnlessTaught(Leave);
        else if (!qorMixedCheck.CloseWindow())
            GoUnlessTaught(qorMixedCheck.HasMade ? qorMixedCheck.EndCooking : LeaveStove);
    }

    /// <summary>During an animation the back key does the same as a tap.</summary>
    public override void inputBackButtonEvent()
    {
        if (qorMixedCheck.DrawMixedEffect)
            qorMixedCheck.GoOn();
        else
            base.inputBackButtonEvent();
    }

    protected override void CleanUp() => Pages.Clear();

    /// <summary>During the lesson there is only one way: the hand beckons the player there.</summary>
    void GoUnlessTaught(Action go)
    {
        if (getTutorialsFlag())
            qorMixedTutorials.Arrow.Beckon();
        else
            go();
    }

    void OpenRecipeList()
    {
        if (Instantiate(RecipeListPrefab, RecipeListParent.Transform) is not { } made)
            return;
        recipeList = made.Get<QorRecipeList>()!;
        recipeList.InitRecipeList(Object, nameof(CloseRecipeList));
    }

    bool OpenStove(int recipe)
    {
        if (!qorMixedCheck.Open(recipe))
            return false;
        BackButton.SetTitleLabel(StoveTitle);
        return true;
    }

    void Take(int recipe)
    {
        if (IsBusy || !OpenStove(recipe))
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        Rest();
        qorMixedTutorials.setStep(1);
    }

    /// <summary>Everything that the player can cook, on its pages.</summary>
    void Hang(bool fromTop = false)
    {
        HaveCoin.Text = $"{Gold:N0}";
        var name = Page?.Name;
        if (fromTop)
            Pages.Clear();
        Pages.Shown = getTutorialsFlag() ? [RecipePage.OfLesson(qorMixedTutorials.TutorialsItemID)] : RecipePage.OfPlayer(RecipeFilter.Stored);
        // The page that was seen may have another place now.
        Pages.Renew(Pages.Shown.Count, Pages.Shown.FindIndex(page => page.Name == name));
    }

    void ShowPage()
    {
        PageName.Text = Page?.Name ?? "";
        NoRecipes.SetActive(Page == null);
        foreach (var button in PageButtons)
            button.SetActive(Page != null);
    }
}
