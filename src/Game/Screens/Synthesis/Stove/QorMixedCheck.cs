/*
 * Keeps one recipe on the stove and redraws it from what the player owns at the moment. Open
 * selects the recipe and drops the choices made for the one before; Show then recomputes Recipe,
 * refills needs and draws ingredients, results, price and hint from them. Taps open dialogs, whose
 * answers change the stone or start the Cook routine, and both end in another Show. The ingredient
 * grid builds its icons through callbacks that index needs, so that list has to be filled before
 * the grid is shown.
 */
namespace Vantoria.Game.Screens.Synthesis.Stove;

/// <summary>
/// The stove with one recipe: above it the ingredients, below it the usual result and that of a great success.
/// </summary>
public partial class QorMixedCheck : Component
{
    const int OwnedText = 2021053, NotOwnedText = 2021015, RecipeText = 2008501, StoneText = 2008532, CookText = 2008506,
        AgainText = 2008550, MissingText = 2095960,
        ReadyText = 2095961;

    /// <summary>
    /// Has to equal None in QorMixedCompUpItemList, whose answer is stored unchanged. The request
    /// for the synthesis carries the same value when no stone is used.
    /// </summary>
    const int NoStone = -1;

    static readonly Color dim = new(0.78f, 0.75f, 0.8f);

    public QorMixedScene qorMixedScene;

    /// <summary>Over the strings with the recipes.</summary>
    public PositionTween Slide;

    public QorMixedItemInfo RecipeItemInfo, CompUpItemInfo;
    public IngredientGrid Ingredients;
    public QorMixedSelectItem NormalResultItem, DaiseikouResultItem;
    public Label NormalHaveLabel, DaiseikouHaveLabel;

    /// <summary>Text about missing ingredients.</summary>
    public Label Hint;

    public PriceButton CreateButton;

    public QorMixedMaterialSetDialog MaterialSetDialog;
    public QorMixedCompUpItemList qorMixedCompUpItemList;
    public QorMixedCheckDaiseikouWindow DaiseikouWindow;
    public QorMixedDialog MixedDialog;
    public QorContinuousCreateCheckDialog ContinuousCreateCheckDialog;
    public QorMixedItemEquipCheckDialog EquipDialog;

    /// <summary>Window with the details of one item.</summary>
    public Template ItemPreview;

    /// <summary>
    /// The active entries of Recipe.material in their order; a place in the grid is an index into
    /// this list. It holds the same objects as the recipe, so a count lowered there is lowered here
    /// too.
    /// </summary>
    readonly List<QorMixedMaterial> needs = [];
    QorSlotScene2ItemPreView? preview;

    internal bool IsOpen { get; private set; }

    /// <summary>
    /// Recipe of the last successful Open. Show recomputes from it, and the ingredient dialog
    /// stores it as part of the player's goal.
    /// </summary>
    internal int SelectItemID { get; private set; }

    /// <summary>
    /// One object for the whole life of the stove, refilled for each recipe and at each Show.
    /// </summary>
    internal QorMixedItemDataUnion Recipe { get; } = new();

    /// <summary>The stone for a great success; <see cref="NoStone"/> for none.</summary>
    int SelectCompUpItemID { get; set; } = NoStone;

    static QorPopUpManager PopUps => QorPopUpManager.Instance;

    /// <summary>
    /// Both callbacks look into needs only when they are called, so they stay valid after each
    /// refill.
    /// </summary>
    protected override void CreationStep() =>
        (Ingredients.Make, Ingredients.Tapped) = (place => CreateIcon(needs[place]), place => TapIngredient(needs[place].mid));

    /// <returns>False when it is no recipe.</returns>
    internal bool Open(int recipe)
    {
        // When this fails, the window and the selected id stay as they were.
        if (!Recipe.updateSelectMixedRecipeItemData(qorMixedScene, recipe))
            return false;
        // This is only logged. The stove opens all the same, but Show refuses the button and
        // TapMixedItemButton starts nothing.
        if (!Recipe.isAllActive())
            Log.Error($"{QorMixedItemDataUnion.mstItemUnionsName} {recipe} can't be cooked");
        (IsOpen, SelectItemID, SelectCompUpItemID, StartContinuousCreation, made) = (true, recipe, NoStone, false, 0);
        Object.SetActive(true);
        // Needs the new SelectItemID and the cleared stone, so it comes after the assignment
        // above.
        Show(fromTop: true);
        Slide.Play();
        return true;
    }

    internal void Close()
    {
        // The selection and the stone are kept; the next Open resets them.
        IsOpen = false;
        Slide.Play(forward: false);
    }

    /// <summary>Called by the back key and the back button: closes the front window. False when there is none.</summary>
    internal bool CloseWindow()
    {
        // The first open window in this order takes the call, so one press reaches one window.
        // True means that a window was there, not that it has closed: a dialog may ignore the tap
        // while its CanTap is false.
        if (preview.Alive() is { } shown)
            shown.TapBackButton();
        else if (MixedDialog.IsOpen)
            MixedDialog.TapCancel();
        else if (ContinuousCreateCheckDialog.IsOpen)
            ContinuousCreateCheckDialog.TapCancel();
        else if (EquipDialog.isShowMove)
            EquipDialog.TapCancelButton();
        else if (DaiseikouWindow.isShowMove)
            DaiseikouWindow.TapCancelButton();
        else if (qorMixedCompUpItemList.isShowMove)
            qorMixedCompUpItemList.TapCancelButton();
        else if (MaterialSetDialog.Object.Active)
            MaterialSetDialog.TapBackButton();
        else
            return false;
        return true;
    }

    /// <summary>Everything as the player has it now.</summary>
    internal void Show(bool fromTop = false)
    {
        // Comes first because all the rest reads Recipe. The subtraction for the stone below also
        // counts on fresh numbers; otherwise each Show would take away one more.
        Recipe.updateSelectMixedRecipeItemData(qorMixedScene, SelectItemID);
        // Cooking may have used up the last piece of the stone. It is dropped before the next
        // step, which would otherwise lower a count for it.
        if (SelectCompUpItemID != NoStone && User.GetItemNumInfo(SelectCompUpItemID) == 0)
            SelectCompUpItemID = NoStone;
        // What is thrown in for luck is no ingredient any more.
        if (Array.Find(Recipe.material, need => need.isActive() && need.mid == SelectCompUpItemID) is { } shared)
            shared.playerHaveNum--;
        RecipeItemInfo.Show(RecipeText, SelectItemID);
        CompUpItemInfo.ShowStone(StoneText, SelectItemID, Math.Max(SelectCompUpItemID, 0));

        needs.Clear();
        needs.AddRange(Recipe.material.Where(need => need.isActive()));
        Ingredients.Show(needs.Count, fromTop);

        NormalResultItem.SetItemInfo(Recipe.rid);
        ShowOwned(NormalHaveLabel, [Recipe.rid]);
        QorMixedUtil.setDaiseikouResultItem(Recipe, DaiseikouResultItem, isSlotPreView: false);
        // Without a great success the list is empty and the label stays blank. Ids of 0 or less
        // are left out so that they don't raise the total: nine entries with two zeros are shown
        // as "owned/7".
        ShowOwned(DaiseikouHaveLabel,
            [.. Recipe.isDaiseikouActive() ? Recipe.daiseikouDataList.data.SelectMany(effect => effect.rid2).Where(item => item > 0) : []]);

        // Counts kinds of ingredients, not pieces.
        var missing = needs.Count(need => !need.isHaveActive());
        Hint.Text = Tables.GetText(missing == 0 ? ReadyText : MissingText).Replace("%d", missing.ToString());
        CreateButton.Words.Text = Tables.GetText(StartContinuousCreation ? AgainText : CookText);
        CreateButton.Show(Recipe.need_coin, qorMixedScene.Gold);
        // Missing ingredients block cooking even if the coins suffice. Refuse follows Show so that
        // the state set from price and gold doesn't replace it.
        if (missing > 0 || !Recipe.isAllActive())
            CreateButton.Refuse();
    }

    /// <summary>The player has another goal.</summary>
    internal void UpdateMaterialTargetIcon()
    {
        // The ingredient dialog calls this after it has stored or cleared the goal.
        foreach (var icon in Ingredients.Shown.Values)
            icon.setEnableTargetIcon();
        qorMixedScene.Pages.Refresh();
    }

    /// <summary>Usable pieces of an ingredient; the same number as on its icon.</summary>
    internal int CountUsable(int item) => needs.Find(need => need.mid == item)?.getPlayerHaveNum() ?? 0;

    /// <summary>The place for a lucky stone.</summary>
    public void TapItemUseButton()
    {
        const int uselessText = 2008536, noneText = 2008544;
        if (qorMixedScene.IsBusy || qorMixedScene.getTutorialsFlag())
            return;
        // A stone only matters for recipes with a great success, so that is checked before the
        // player's stock.
        if (!Recipe.isDaiseikouActive())
            Tell(uselessText);
        else if (!User.InventoryInfoDict.Values.Any(QorMixedCompUpItemList.IsStone))
            Tell(noneText);
        else
            qorMixedCompUpItemList.Ask(SelectCompUpItemID, stone =>
            {
                // May be NoStone when the player takes the stone back. Show has to follow, because
                // a stone that is also an ingredient changes the usable count, and with it the
                // hint and the button.
                SelectCompUpItemID = stone;
                Show();
            });
    }

    public void TapNormalResult() => Preview(Recipe.rid);

    public void TapGreatResult() => Preview([.. Recipe.daiseikouDataList.data.SelectMany(effect => effect.rid2).Where(item => item > 0)]);

    /// <summary>
    /// Opens nothing for an empty list, as for a recipe without great results. The field still
    /// refers to the last preview after that is gone, so Alive() decides whether one is open.
    /// </summary>
    void Preview(params int[] items)
    {
        // With the level of the player's own, as on the card: what is cooked joins them.
        if (!qorMixedScene.IsBusy && items.Length > 0 && preview.Alive() == null)
            preview = QorSlotScene2ItemPreView.Open(ItemPreview, qorMixedScene.Object, QorSlotScene2ItemPreView.SCENE_TYPE.COLLECTION, items);
    }

    void TapIngredient(int item)
    {
        if (qorMixedScene.IsBusy)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        MaterialSetDialog.Ask(item, SelectItemID);
    }

    /// <summary>
    /// Null when the pool yields no icon. The number owned comes from getPlayerHaveNum, as in
    /// CountUsable, so the icon and the ingredient dialog agree.
    /// </summary>
    static QorItemIcon? CreateIcon(QorMixedMaterial need)
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(need.mid, false, false, 0, need.mnum, need.getPlayerHaveNum(), false,
            null)?.Get<QorItemIcon>();
        if (icon == null)
            return null;
        icon.DisableZIcon();
        icon.SetDisableUse(true);
        icon.setEnableTargetIcon();
        icon.DrawPart(need.getPlayerHaveNum(), need.mnum);
        icon.itemNumDraw.Alive()?.Color = need.isHaveActive() ? Color.White : RoomColors.Worse;
        if (!need.isHaveActive())
            icon.SetColor(dim);
        return icon;
    }

    /// <summary>Shows the number owned; of nine possible items some may be missing.</summary>
    static void ShowOwned(Label label, ReadOnlySpan<int> items)
    {
        // Counts items owned at least once, not pieces; an id listed twice counts twice. Nine
        // items of which four are owned give "4/9", while a single item owned three times gives
        // the owned text with "×3".
        var owned = 0;
        foreach (var item in items)
            owned += User.GetItemNumInfo(item) > 0 ? 1 : 0;
        label.Text = items.IsEmpty ? ""
            : items.Length > 1 ? $"{owned}/{items.Length}"
            : owned > 0 ? $"{Tables.GetText(OwnedText)} ×{User.GetItemNumInfo(items[0])}" : Tables.GetText(NotOwnedText);
        // The better colour needs every item of the list; for a single one, one piece is enough.
        label.Color = owned == items.Length ? RoomColors.Better : RoomColors.Worse;
    }

    static void Tell(int text) => PopUps.CreateDialog(DialogType.OK, _ => PopUps.RemoveDialog(), text, null);
}
