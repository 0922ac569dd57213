using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>The list of equipment, on a ring of pages by kind. The figure tries on a tapped item, and the window about it lets the player wear it.
/// </summary>
public partial class QorItemEquipChange : QorItemEquipChangeParamater, ILoftPanel
{
    const int ImprovedText = 2095800, JarText = 2095965, AllTradesText = 2095805, OneTradeText = 2095806;

    const string Rattle = "P_SE_Bounce_Wood_1";

    const float RattleVolume = 0.6f;

    public QorItemEquipUpgrade EquipScene;
    public QorItemConfirmationDialog ItemConfirmationDialog;

    public IconPages Pages;

    /// <summary>Tabs by slot.</summary>
    public RoomTabs Kinds;

    /// <summary>Switches between the weapons of one trade and all weapons.</summary>
    public SceneObject AllWeaponsButton;
    public Label AllWeaponsLabel;

    public Label ItemCategoryLabel, UpGradeAchievement;

    /// <summary>Experience that can be poured into the things of the page.</summary>
    public Label PoolExp;
    public WornThing NowEquip;

    /// <summary>On the page of the goods, which can be taken off.</summary>
    public QorNPCRemoveIcon RemoveIcon;

    /// <summary>The second place for goods is dressed, and not the first.</summary>
    public int PrincessAccseNo;

    /// <summary>The page that was open last.</summary>
    int seen;

    /// <summary>The thing for which the list was opened. As long as a filter would hide it, its page shows everything.</summary>
    int sought;

    internal List<EquipmentPage> CategoryList { get; private set; } = [];

    /// <summary>The slot that the open page is for.</summary>
    internal ITEM_CATEGORY ItemCategory { get; private set; }

    /// <summary>Category of the open page.</summary>
    internal int SelectCategory => CategoryList[Pages.Page].Category;

    internal DeckSlot Slot => new(ItemCategory, PrincessAccseNo);

    /// <summary>Shows only items that a stage recommends.</summary>
    bool IsAdvised => EquipScene.Advice != null;

    bool ShowsAllWeapons => SelectCategory == (int)Core.Enums.Things.ItemCategory.WEAPON_ALL;

    QorDeckInfo Deck => EquipScene.SelectDeckInfo;

    /// <summary>Something moves, or lies in front of the list.</summary>
    bool IsBusy => EquipScene.IsBusy || Pages.IsMoving || Pages.IsLocked || NetWorkForHammer.IsAtWork;

    bool ILoftPanel.IsAtWork => Pages.IsMoving || ItemConfirmationDialog.IsAtWork;

    protected override void CreationStep()
    {
        Pages.Open = OpenPage;
        Pages.Turned = Arrive;
        RemoveIcon.SetIconClick(Object, nameof(RemoveClick));
    }

    protected override void DisableStep() => Pages.Clear();

    /// <summary>Opens the panel on the page of the worn item.</summary>
    public void ChangeItemCategory(ITEM_CATEGORY category)
    {
        CategoryList = PagesOfPlayer();
        ItemCategory = category;
        Open(PageOf(category));
    }

    /// <summary>The panel has opened, with a page of the caller's.</summary>
    public void ChangeItemCategory(ITEM_CATEGORY category, int itemCategory, int thing)
    {
        CategoryList = PagesOfPlayer();
        ItemCategory = category;
        Open(CategoryList.FindIndex(page => page.Category == itemCategory), thing);
    }

    /// <summary>Things have changed elsewhere.</summary>
    public void AllResetScene()
    {
        CategoryList = PagesOfPlayer();
        Pages.Refresh();
        ShowPage();
    }

    List<EquipmentPage> PagesOfPlayer() => EquipScene.Advice is { } advice ? EquipmentPage.Of(advice) : EquipmentPage.OfPlayer();

    /// <summary>Recommended items pass every filter.</summary>
    int PassedOf(EquipmentPage page) => IsAdvised ? page.Things.Items.Count : page.Things.Passed;

    bool ILoftPanel.CloseWindow()
    {
        if (NetWorkForHammer.IsAtWork)
            NetWorkForHammer.GoOn();
        else if (HammerSelectDialog.DrawHammerSelectDialog)
            HammerSelectDialog.CloseHammerSelectDialog();
        else if (UpGradePerformSelectDialog.DrawUpGradePerformSelectDialog)
            UpGradePerformSelectDialog.CloseUpGradePerformSelectDialog();
        else if (CloseSort() || ItemConfirmationDialog.GoBack())
            return true;
        else if (Picks.IsOn)
            InitHammer();
        else
            return false;
        return true;
    }

    public void TapBackButton()
    {
        Pages.Lock(true);
        EquipScene.UpdateStatus();
    }

    /// <summary>Opens the page of the item worn in a slot. The tabs are still seen beside the card of a thing, which makes way.</summary>
    public void TapTab(SceneObject tab)
    {
        if (EquipScene.IsBusy || Pages.IsMoving || NetWorkForHammer.IsAtWork || Pages.IsLocked && !ItemConfirmationDialog.GoBack())
            return;
        if ((ITEM_CATEGORY)Kinds.IndexOf(tab) is var kind && kind != ItemCategory)
            Pages.Show(CategoryList.Count, PageOf(kind));
    }

    public void TapAllWeapons()
    {
        if (!IsBusy)
            Pages.Show(CategoryList.Count, ShowsAllWeapons ? PageOf(ITEM_CATEGORY.WEAPON) : CategoryList.Count - 1);
    }

    /// <summary>Opens the window about the worn item.</summary>
    public void TapNowEquip()
    {
        if (!IsBusy && Slot.In(Deck) is > 0 and var worn)
            DrawItemConfirmationDialog(worn);
    }

    public void RemoveClick()
    {
        if (IsBusy || Picks.IsOn || Slot.In(Deck) == 0)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        ItemConfirmationDialog.Wear(Slot, 0);
    }

    /// <summary>Nothing is left to improve.</summary>
    internal bool CheckAllItemAchievementMax() => CategoryList.TrueForAll(page => !page.IsLearned || page.Things.Items.TrueForAll(IsFinished));

    /// <summary>The window about a thing has been closed.</summary>
    internal void EndTrying()
    {
        if (EquipScene.SceneType != QorItemEquipUpgradeParamater.SCENE_TYPE.CHANGE)
            return;
        Pages.Lock(false);
        ShowWorn();
    }

    /// <summary>Favourites have changed.</summary>
    internal void ReCreateItemListStart()
    {
        Pages.Refresh();
        ShowPage();
    }

    /// <summary>Where the thing lies that is worn, or else the first page for its slot.</summary>
    int PageOf(ITEM_CATEGORY kind)
    {
        var worn = User.GetItemCategory(new DeckSlot(kind, PrincessAccseNo).In(Deck));
        var category = Rules.RoundingPrincessAccseCategory(Rules.RoundingPrincessDressCategory(worn));
        var page = CategoryList.FindIndex(page => page.Category == category);
        return page >= 0 ? page : CategoryList.FindIndex(page => page.Kind == kind);
    }

    void Open(int page, int thing = 0)
    {
        sought = thing;
        Picks.End();
        Pages.Lock(false);
        Pages.Clear();
        seen = Math.Max(page, 0);
        Pages.Show(CategoryList.Count, seen);
        if (thing > 0)
            Pages.Front.Alive()?.Reveal(CategoryList[Pages.Page].Things.Items.FindIndex(item => item.itemId == thing));
        ShowWorn();
    }

    /// <summary>Before the mirror stands whoever wears the things of this page.</summary>
    internal void ShowWorn() => ItemConfirmationDialog.TryOn(Slot, Slot.In(Deck));

    IconPage OpenPage(int index)
    {
        var page = CategoryList[index];
        var things = page.Things;
        things.Sort(SCENE_TYPE.EQUIP_CHANGE, page.Category, IsFavouritesOnly(page.Kind) ? page.Kind : null);
        page.IsUnfiltered = things.Items.Exists(thing => thing.itemId == sought && !thing.Passes);
        if (page.IsUnfiltered)
            things.Sort(_ => true);
        // Items that fail the filter are dimmed. Alone they would look as if the player had nothing to choose.
        var passed = PassedOf(page);
        return new(passed == 0 ? 0 : things.Items.Count, passed, i => CreateIcon(page, things.Items[i]), i => Tap(page, things.Items[i]),
            // While the page slides in, the open slot is still that of the former one.
            page.Kind == ITEM_CATEGORY.PRINCESS_ACCSE && !IsAdvised && new DeckSlot(page.Kind, PrincessAccseNo).In(Deck) > 0
                ? RemoveIcon.Object : null,
            ReasonFor(page));
    }

    QorItemIcon? CreateIcon(EquipmentPage page, QorItemClass thing)
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(thing.itemId, false, false, thing.itemLevel, thing.itemNum, 0, false,
            null)?.Get<QorItemIcon>();
        if (icon == null)
            return null;
        icon.SetDisableUse(true);
        icon.DisableZIcon();
        if (User.GetLevel() >= Run.DrawItemUpGradeLevel)
            icon.ChkItemUpGrade(User.GetItemInfo(thing.itemId));
        Mark(icon, page, thing);
        if (!new DeckSlot(page.Kind).IsWorn(Deck, thing.itemId) && thing is { itemLevel: 0, itemExp: 0 } && !User.GetEquipItemIDList(thing.itemId))
            icon.ShowNew();
        return icon;
    }

    static bool IsFinished(QorItemClass thing) => thing.itemLevel >= Run.MaxItemLevel && thing.itemExp >= thing.itemMaxExp;

    void Arrive(int page)
    {
        // Hangers rattle on their rail.
        if (page != seen)
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(Rattle, RattleVolume, 1);
        seen = page;
        ShowPage();
    }

    void ShowPage()
    {
        var page = CategoryList[Pages.Page];
        var isSameSlot = ItemCategory == page.Kind;
        ItemCategory = page.Kind;
        EquipScene.UpdateHelpButton();
        Kinds.Show((int)ItemCategory);
        FavoriteButton.Object.SetActive(!IsAdvised);
        ItemCategoryLabel.Text = page.Name;
        AllWeaponsButton.SetActive(ItemCategory == ITEM_CATEGORY.WEAPON && !IsAdvised);
        AllWeaponsLabel.Text = Tables.GetText(ShowsAllWeapons ? OneTradeText : AllTradesText);
        UpGradeAchievement.Text = Tables.GetText(ImprovedText).Replace("%d", $"{page.Improved / 10f:0.0}");
        PoolExp.Text = Tables.GetText(JarText).Replace("%d", $"{User.GetPoolEXP((int)page.Kind):N0}");
        ShowNow();
        ShowPicks();
        ShowFavourites();
        if (!isSameSlot)
            ShowWorn();
    }

    void ShowNow()
    {
        NowEquip.IsForShow = Slot.IsForShow;
        NowEquip.Show(Slot.In(Deck));
    }

    void Tap(EquipmentPage page, QorItemClass thing)
    {
        if (IsBusy)
            return;
        if (!page.IsLearned)
            Say(EquipmentPage.StrangeTradeText, Tables.GetText(page.Category));
        else if (Picks.IsOn)
            Pick(thing.itemId);
        else if (page.Kind == ITEM_CATEGORY.PRINCESS_ACCSE && EquipScene.Advice is { IsChoice: true })
            EquipScene.AskForHook(hook =>
            {
                PrincessAccseNo = hook == QorItemEquipUpgradeParamater.ITEM_TYPE.P_ACCSE_2 ? 1 : 0;
                ShowNow();
                DrawItemConfirmationDialog(thing.itemId);
            });
        else
            DrawItemConfirmationDialog(thing.itemId);
    }

    void DrawItemConfirmationDialog(int item)
    {
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        Pages.Lock(true);
        ItemConfirmationDialog.SetSelectItem(item);
    }
}
