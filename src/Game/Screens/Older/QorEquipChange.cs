using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Older;

/// <summary>All equipment on a row of pages. A tapped item is tried on and compared with the worn one.</summary>
public class QorEquipChange : Component
{
    const int AttackText = 2095609, HealthText = 2095610;

    public QorEquipScene EquipScene;
    public IconPages Pages;

    /// <summary>Tabs by slot.</summary>
    public RoomTabs Kinds;

    public Label Title;
    public QorZokuseiPlate ZokuseiPlate;

    /// <summary>The worn item, and the tapped one.</summary>
    public WornThing Now, Selected;

    /// <summary>Shown until an item is tapped.</summary>
    public SceneObject Hint;

    /// <summary>Change of the player's strength.</summary>
    public Label SelectPlusParam;

    public SceneObject EquipButton;

    /// <summary>Shown on an empty page.</summary>
    public SceneObject Nothing;

    List<EquipmentPage> pages = [];

    /// <summary>0 for none.</summary>
    internal int SelectItemID { get; private set; }

    internal bool IsMoving => Running && Pages.IsMoving;

    EquipmentPage Page => pages[Pages.Page];

    DeckSlot Slot => new(Page.Kind);

    QorDeckInfo Deck => EquipScene.Deck;

    /// <summary>Opens the list on the page of the item worn in a slot.</summary>
    /// <param name="itemCategory">Category of another first page; 0 for none.</param>
    public void ChangeItemCategory(ITEM_CATEGORY kind, int itemCategory = 0)
    {
        pages = EquipmentPage.OfPlayer();
        // The last one repeats the weapons of the others.
        pages.RemoveAt(pages.Count - 1);
        foreach (var page in pages)
            page.Things.Items.Sort(QorItemClass.DescendingOrderCompare);
        Pages.Clear();
        if (itemCategory == 0)
            Open(kind);
        else
            Pages.Show(pages.Count, pages.FindIndex(page => page.Category == itemCategory));
    }

    public void TapTab(SceneObject tab)
    {
        if (!EquipScene.IsBusy && !Pages.IsMoving)
            Open((ITEM_CATEGORY)Kinds.IndexOf(tab));
    }

    public void TapEquipButton()
    {
        if (EquipScene.IsBusy || Pages.IsMoving || SelectItemID == 0)
            return;
        if (!Page.IsLearned)
        {
            RoomScreen.Say(EquipmentPage.StrangeTradeText, Tables.GetText(Page.Category));
            return;
        }
        Slot.Put(Deck, SelectItemID);
        User.SetEquipItemIDList(SelectItemID);
        ShowPage();
    }

    protected override void CreationStep()
    {
        Pages.Open = OpenPage;
        Pages.Turned = _ => ShowPage();
    }

    protected override void DisableStep() => Pages.Clear();

    void Open(ITEM_CATEGORY kind)
    {
        var worn = new DeckSlot(kind).In(Deck);
        var open = pages.FindIndex(page => page.Kind == kind && page.Things.Items.Exists(thing => thing.itemId == worn));
        Pages.Show(pages.Count, open >= 0 ? open : pages.FindIndex(page => page.Kind == kind));
    }

    IconPage OpenPage(int index)
    {
        var (things, slot) = (pages[index].Things.Items, new DeckSlot(pages[index].Kind));
        return new(things.Count, things.Count, i => MakeIcon(things[i], slot), i => TapItemIcon(things[i].itemId));
    }

    QorItemIcon? MakeIcon(QorItemClass thing, DeckSlot slot)
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(thing.itemId, false, false, thing.itemLevel, -1, -1, false, null)?.Get<QorItemIcon>();
        if (icon == null)
            return null;
        icon.SetDisableAllText();
        icon.DisableZIcon();
        Mark(icon, thing.itemId, slot);
        return icon;
    }

    void Mark(QorItemIcon icon, int item, DeckSlot slot)
    {
        icon.CheckIconSet(slot.IsWorn(Deck, item));
        icon.SelectIconSet(item == SelectItemID);
    }

    void TapItemIcon(int item)
    {
        if (EquipScene.IsBusy || Pages.IsMoving)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        Select(item);
    }

    /// <summary>Another page, or something else is worn: nothing is chosen any more.</summary>
    void ShowPage()
    {
        Kinds.Show((int)Page.Kind);
        Title.Text = Page.Name;
        ZokuseiPlate.Object.SetActive(Page.Kind == ITEM_CATEGORY.WEAPON);
        if (Page.Kind == ITEM_CATEGORY.WEAPON)
            ZokuseiPlate.SetZokusei(Page.Category);
        Now.Show(Slot.In(Deck));
        Nothing.SetActive(Page.Things.Items.Count == 0);
        Select(0);
    }

    void Select(int item)
    {
        SelectItemID = item;
        foreach (var (place, icon) in Pages.Front?.Shown ?? [])
            Mark(icon, Page.Things.Items[place].itemId, Slot);
        var worn = Slot.In(Deck);
        Hint.SetActive(item == 0 && Page.Things.Items.Count > 0);
        Selected.Object.SetActive(item != 0);
        EquipButton.SetActive(item != 0 && item != worn);
        var tried = Deck.Copy();
        if (item != 0)
        {
            Selected.Show(item);
            Slot.Put(tried, item);
        }
        ShowDifference(tried);
        EquipScene.StatusScene.ShowFigure(Page.Kind, tried);
    }

    /// <summary>Shows the change of attack, or of hit points when the attack stays the same.</summary>
    void ShowDifference(QorDeckInfo tried)
    {
        User.PartsOfPlayer(Deck, out var attack, out var health);
        User.PartsOfPlayer(tried, out var newAttack, out var newHealth);
        var (difference, text) = newAttack != attack ? (newAttack - attack, AttackText) : (newHealth - health, HealthText);
        SelectPlusParam.Text = difference == 0 ? "" : Tables.GetText(text).Replace("%d", $"{(difference < 0 ? '−' : '+')}{Math.Abs(difference):N0}");
        SelectPlusParam.Color = difference < 0 ? RoomColors.Worse : RoomColors.Better;
    }
}
