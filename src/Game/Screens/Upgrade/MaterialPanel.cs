using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>
/// A panel of the dressing loft on which materials are chosen for an item, a pet or a companion. Price and gain are shown before anything is paid.
/// </summary>
public abstract class MaterialPanel : Component, ILoftPanel
{
    const int CoinsText = 20000006, FullText = 20000007, NothingPassesText = 2095802;

    /// <summary>From this rank on a material is worth a question of its own.</summary>
    const int Rare = 2;

    public QorItemEquipUpgrade EquipScene;
    public QorMaterialSetDialog MaterialSetDialog;
    public QorUpGradeConfirmationDialog UpGradeConfirmationDialog;
    public Template SortFilterPrefab;

    /// <summary>Parent in front of which the window for the order opens.</summary>
    public SceneObject Front;

    /// <summary>Missing experience.</summary>
    public Label Point;

    public MaterialShelf Shelf;
    public IconGrid Grid;

    /// <summary>Shown instead of materials, with the reason why there are none.</summary>
    public SceneObject EmptyMessageObj;
    public Label EmptyMessage;

    /// <summary>There while something is chosen.</summary>
    public SceneObject ClearButton;

    /// <summary>Grey while there is nothing that would be chosen.</summary>
    public RestingButton AutoButton;

    public PriceButton UpGradeButton;
    public QorCostOffPopUp CostOffPopUp;

    QorSortController? sort;

    /// <summary>The target of the next material; null when none needs any.</summary>
    internal abstract MaterialChoice? Target { get; }

    protected virtual int NothingChosenText => 20000008;

    /// <summary>Materials; those that pass the player's filter come first.</summary>
    protected abstract OwnedItems Ready { get; }

    /// <summary>Category of the item to improve; it selects the settings of the list.</summary>
    protected abstract int Category { get; }

    /// <summary>Says that there is nothing for them.</summary>
    protected abstract int NothingText { get; }

    /// <summary>Says why nothing is chosen without the player.</summary>
    protected virtual int NothingToChooseText => EmptyText;

    /// <summary>The chosen materials.</summary>
    protected abstract List<QorItemIconData> Used { get; }

    /// <summary>Everything that is used, for whomever, seen or not.</summary>
    protected virtual IEnumerable<QorItemIconData> AllUsed => Used;

    /// <summary>There is something that is chosen without the player.</summary>
    protected virtual bool CanChooseByItself => Ready.Passed > 0;

    protected abstract long Price { get; }

    protected virtual bool IsBusy => EquipScene.IsBusy;

    bool ILoftPanel.IsAtWork => false;

    int EmptyText => Ready.Items.Count == 0 ? NothingText : NothingPassesText;

    protected static QorPopUpManager PopUps => QorPopUpManager.Instance;

    protected override void CreationStep() => (Grid.Make, Grid.Tapped) = (i => CreateIcon(Ready.Items[i]), i => Tap(Ready.Items[i]));

    protected override void DisableStep() => Grid.Clear();

    public abstract void TapBackButton();

    public virtual bool CloseWindow()
    {
        if (UpGradeConfirmationDialog.DrawUpGradeConfirmationDialog)
            UpGradeConfirmationDialog.CloseUpGradeConfirmationDialog();
        else if (sort.Alive() is { } window)
            window.InputBackButton();
        else
            return MaterialSetDialog.GoBack();
        return true;
    }

    public void TapResetButton()
    {
        if (IsBusy)
            return;
        Clear();
        ShowChoice();
    }

    public void TapRandomSelectionButton()
    {
        if (IsBusy)
            return;
        if (!CanChooseByItself)
        {
            Say(NothingToChooseText);
            return;
        }
        ChooseByItself();
        ShowChoice();
    }

    public virtual void TapSortButton()
    {
        if (IsBusy || sort.Alive() != null || Instantiate(SortFilterPrefab, Front.Transform) is not { } made)
            return;
        sort = made.Get<QorSortController>()!;
        sort.OpenSortFilterPopUp(Object, nameof(CloseSortFilter), SCENE_TYPE.ITEM_UPGRADE, Category);
        SortLesson.Explain(SortLesson.List.Materials);
    }

    /// <summary>Told by the window.</summary>
    public void CloseSortFilter(bool isChange)
    {
        Destroy(sort.Alive()?.Object);
        sort = null;
        if (!isChange)
            return;
        Sort();
        ShowMaterials(fromTop: true);
    }

    public void TapUpGradeButton()
    {
        if (!IsBusy)
            AskForIt();
    }

    /// <summary>Called with the player's answer about the price.</summary>
    public abstract void FinCheckUpGrade(bool ok);

    /// <summary>Shows the present experience, and the addition by the choice.</summary>
    internal virtual void ShowGrowth(GrowthGauge gauge, int reached, bool atOnce = false)
    {
        float needed = Math.Max(Target?.Needed ?? 0, 1);
        var had = Target?.Had ?? 0;
        gauge.Show(had / needed, (reached - had) / needed, atOnce);
    }

    /// <summary>The missing experience as text.</summary>
    internal abstract string Missing(int reached);

    /// <summary>Sets the number of pieces of a material.</summary>
    internal virtual void SetMaterialItemData(QorItemClass material, int count)
    {
        Target!.Use(material.itemId, count);
        ShowChoice();
    }

    internal static void TellTooPoor() => Say(CoinsText);

    protected static void Say(int text) => PopUps.CreateDialog(DialogType.OK, _ => PopUps.RemoveDialog(), text, null);

    protected abstract void Clear();

    protected abstract void ChooseByItself();

    protected abstract void Sort();

    /// <summary>Everything that has to be known is there, and can be paid.</summary>
    /// <param name="rare">Pieces among the materials that the player may regret.</param>
    protected abstract void Ask(int rare);

    protected virtual void ShowChoice()
    {
        foreach (var (place, icon) in Grid.Shown)
            icon.SelectIconSet(IsUsed(Ready.Items[place]));
        Shelf.Show(Used);
        ClearButton.SetActive(AllUsed.Any());
        if (AllUsed.Any())
            UpGradeButton.Show(Price, User.Gold);
        else
            UpGradeButton.Rest();
    }

    protected void ShowMaterials(bool fromTop)
    {
        // Those that fail the filter are dimmed, and alone they would lie below the words about it.
        Grid.Show(Ready.Passed == 0 ? 0 : Ready.Items.Count, Ready.Passed, 0, fromTop);
        AutoButton.Show(!CanChooseByItself);
        EmptyMessageObj.SetActive(Ready.Passed == 0);
        EmptyMessage.Text = Tables.GetText(EmptyText);
    }

    protected void AskForIt()
    {
        if (!Refuses())
            Ask(AllUsed.Where(used => User.GetItemRank(used.ItemId) >= Rare).Sum(used => used.UseNum));
    }

    /// <summary>True when something is missing; the player has been told.</summary>
    protected virtual bool Refuses()
    {
        if (!AllUsed.Any())
            Say(NothingChosenText);
        else if (User.Gold < Price)
            TellTooPoor();
        else
            return false;
        return true;
    }

    /// <summary>A material was tapped: how many of it?</summary>
    protected virtual void Tap(QorItemClass material)
    {
        if (IsBusy)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        if (Target is not { } target || target.IsFull && target.UsedOf(material.itemId) == 0)
            Say(FullText);
        else
            MaterialSetDialog.SetMaterialSetDialog(this, material);
    }

    protected virtual bool IsWorthDouble(int material) => material == Target?.Item;

    protected QorItemIcon? CreateIcon(QorItemClass material)
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(material.itemId, false, false, 0, MaterialChoice.SpareOf(material), 0,
            IsWorthDouble(material.itemId), null)?.Get<QorItemIcon>();
        if (icon == null)
            return null;
        icon.SetDisableUse(true);
        icon.DisableMaxSprite();
        icon.DisableZIcon();
        icon.SelectIconSet(IsUsed(material));
        return icon;
    }

    bool IsUsed(QorItemClass material) => Used.Exists(used => used.ItemId == material.itemId);
}
