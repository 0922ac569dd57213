/*
 * Reads the recipes once per InitRecipeList, sorts them, and shows those of the chosen tab through
 * a recycling row list. CheckRecipeItem fills ItemList, ShowTab copies the matching recipes into
 * shown, and the list's Make callback turns a place in shown into a pooled row. As a book page it
 * is started by Init; as a window, InitRecipeList also plays the mask and the slide, and the back
 * button closes it and then notifies the target.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Synthesis;

/// <summary>All recipes, in tabs by their results: a page of the stitch book, or a window over another screen.</summary>
public class QorRecipeList : BookPage
{
    /// <summary>Seconds between two views of the event marks, and until the window has slid out.</summary>
    const float BlinkTime = 1.1f, CloseTime = 0.21f;

    const float MaskTime = 0.2f, MaskAlpha = 0.5f;

    public RowList List;
    public RoomTabs Tabs;

    // Only for the window.
    public PositionTween? MainTween;
    public QorMaskAnimation? ma;

    readonly List<QorRecipeItemClass> ItemList = [];

    /// <summary>
    /// Kept when the list is set up again, so the last tab stays open.
    /// </summary>
    LISTCATEGORY SortType;

    readonly List<QorRecipeItemClass> shown = [];
    SceneObject? targetObj;
    string functionName = "";
    bool isPopUp, isClosing, showsSecondMark = true;
    float blinked;

    /// <summary>The tabs.</summary>
    public enum LISTCATEGORY
    {
        ALL = 0,
        WEAPON = 1,
        ACCSE = 2,
        DRESS = 3,
        GOODS = 4,
        OTHER = 5,
    }

    public override void Init(BookRoom listScene)
    {
        base.Init(listScene);
        InitRecipeList(null, "", false);
    }

    /// <summary>
    /// Only filters again: ownership marks stay as they were when InitRecipeList last read them.
    /// </summary>
    public override void SetActiveScene() => ShowTab();

    internal override void Leave() => List.Clear();

    /// <param name="function">Method of the target that is called when the window has closed.</param>
    public void InitRecipeList(SceneObject? target, string function, bool isPopUp = true)
    {
        (targetObj, functionName, this.isPopUp, isClosing) = (target, function, isPopUp, false);
        // Both callbacks must be set before ShowTab, which makes the list ask for rows. No row
        // results when the pool gives none.
        List.Make = place => QorRecipeInfoPoolManager.Instance.CreateRecipeInfo()?.Get<QorRecipeListMenu>() is { } row
            ? Fill(row, shown[place]) : null;
        List.Recycle = QorRecipeInfoPoolManager.Instance.RecycleRecipeInfo;
        CheckRecipeItem();
        ShowTab();
        if (!isPopUp)
            return;
        ma.Alive()?.StartMask(MaskTime, MaskAlpha);
        MainTween.Alive()?.Play();
    }

    public void TapTab(SceneObject tab)
    {
        // The tab's position is cast to the enum, so tabs must stand in its order: position 3 is
        // DRESS.
        SortType = (LISTCATEGORY)Tabs.IndexOf(tab);
        ShowTab(fromTop: true);
    }

    public void TapBackButton()
    {
        if (!isPopUp || isClosing || QorPopUpManager.Instance.CheckDrawPopUp())
            return;
        // Stays set until the next InitRecipeList, so a second tap can't start another Close.
        isClosing = true;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        ma.Alive()?.CloseMask(MaskTime);
        MainTween.Alive()?.Play(forward: false);
        StartRoutine(Close());
    }

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += TapBackButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapBackButton;

    protected override void FrameStep()
    {
        // Marks alternate only during one of these events, and at most once every 1.1 seconds.
        if (!Run.RecipeDropUpPatch && !Run.ItemMixedGreatSuccessPatch && !Run.ItemMixedEventFlag || Time.Now - blinked < BlinkTime)
            return;
        (blinked, showsSecondMark) = (Time.Now, !showsSecondMark);
        foreach (var row in List.Shown.Values)
            ((QorRecipeListMenu)row).SetRecipePerLable(showsSecondMark);
    }

    QorRecipeListMenu Fill(QorRecipeListMenu row, QorRecipeItemClass recipe)
    {
        row.SetMenu(recipe);
        // A row that scrolls in takes the current phase and so blinks in step with the others.
        row.SetRecipePerLable(showsSecondMark);
        return row;
    }

    void CheckRecipeItem()
    {
        // Cleared first, so a missing table leaves an empty list instead of old recipes.
        ItemList.Clear();
        if (Tables.GetTableData("itemdatas") is not { } items)
        {
            QorLogManager.Instance?.LogError("ItemDataError");
            return;
        }
        for (var row = 0; row < items.GetDataCount(); row++)
        {
            var id = items.GetIntFromIndex(row, "item_id");
            if (QorRecipeItemClass.Read(id) is { } recipe && Rules.getCalendarCollectOpenItem(id))
                ItemList.Add(recipe);
        }
        ItemList.Sort();
    }

    void ShowTab(bool fromTop = false)
    {
        Tabs.Show((int)SortType);
        shown.Clear();
        shown.AddRange(ItemList.Where(recipe => SortType is LISTCATEGORY.ALL || recipe.Category == SortType));
        List.Show(shown.Count, fromTop);
    }

    IEnumerator Close()
    {
        yield return Wait.Seconds(CloseTime);
        // Rows go back only after the slide's time has passed, and before the target hears of it.
        List.Clear();
        if (functionName != "")
            targetObj.Alive()?.Send(functionName);
    }
}
