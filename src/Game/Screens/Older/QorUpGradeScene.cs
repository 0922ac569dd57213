using System.Collections;

namespace Vantoria.Game.Screens.Older;

/// <summary>The older workshop: the player first chooses an item from pages by kind, then the materials.</summary>
public class QorUpGradeScene : RoomScreen
{
    /// <summary>An item that has reached it is at its end.</summary>
    public static int MaxUpgradeLevel => Run.MaxItemLevel;

    const int Title = 2017000, NothingChosenText = 20000009, HighestText = 20000057, LearnFirstText = 20000071;

    /// <summary>Offset of the name above the item's details.</summary>
    const float NameAbove = 12;

    public QorBackButton BackButtonScr;
    public Label Gold;

    /// <summary>Pages of the card; one of them is shown.</summary>
    public SceneObject MasterPage, SozaiPage;

    public IconPages Pages;
    public Label PageName;

    /// <summary>Scrolls the pages quickly.</summary>
    public Slider sliderBarX;

    /// <summary>Attribute of the companions with such weapons.</summary>
    public QorZokuseiPlate ZokuseiPlate;

    /// <summary>Shown instead of pages.</summary>
    public SceneObject NothingToImprove;

    /// <summary>The chosen item, and the reason why it can't be upgraded.</summary>
    public Label ChosenName, ChosenFacts;

    /// <summary>To the materials. Grey as long as there is no use for them.</summary>
    public ImageButton NextButton;

    public string NextSprite = "", RestingSprite = "";

    public OlderAnvil Anvil;

    /// <summary>Asks whether the upgraded item shall be worn.</summary>
    public QorMixedItemEquipCheckDialog QuickEquip;

    List<SalePage> kinds = [];

    public enum UpgradeStatus
    {
        SelectMasterItem = 0,
        SelectSozai = 1,
    }

    internal UpgradeStatus progressStatus { get; private set; }

    /// <summary>0 for none.</summary>
    internal int SelectedItem { get; private set; }

    internal override bool IsBusy => base.IsBusy || Pages.IsMoving;

    SalePage? Kind => kinds.ElementAtOrDefault(Pages.Page);

    /// <summary>Text with the reason why the chosen item can't be upgraded; 0 for none.</summary>
    int Obstacle => User.GetItemInfo(SelectedItem) is not { } owned ? 0
        : owned.itemLevel >= MaxUpgradeLevel ? HighestText
        : owned.itemMaster != 1 ? LearnFirstText
        : 0;

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        BackButtonScr.SetTitleLabel(Title);
        (Pages.Open, Pages.Turned) = (OpenPage, _ => ShowPage());
        Lay();
        // The first page is that of the player's own weapon.
        var weapon = User.GetItemCategory(User.GetDeckInfo(Math.Max(Run.SelectDeck - 1, 0)).WeaponID);
        Pages.Show(kinds.Count, Math.Max(kinds.FindIndex(kind => kind.Category == weapon), 0));
        Turn(UpgradeStatus.SelectMasterItem);
        Choose(0);
        yield break;
    }

    public void OnSliderChange(float sliderValue)
    {
        var page = (int)MathF.Round((kinds.Count - 1) * sliderValue);
        if (!IsBusy && page != Pages.Page)
            Pages.Show(kinds.Count, page);
    }

    /// <summary>On to the materials.</summary>
    public void GoToSelectItemSozai()
    {
        if (IsBusy)
            return;
        if (SelectedItem == 0)
            Say(NothingChosenText);
        else if (Obstacle is > 0 and var text)
            Say(text, $"{MaxUpgradeLevel}");
        else
        {
            Turn(UpgradeStatus.SelectSozai);
            Anvil.SetUpGradeScene(SelectedItem);
        }
    }

    /// <summary>The smith is done with a thing, and has it at another level or as it was.</summary>
    internal void ReturnToSelectMasterItem(bool hasGrown)
    {
        Lay();
        Pages.Show(kinds.Count, Pages.Page);
        Turn(UpgradeStatus.SelectMasterItem);
        if (hasGrown && QuickEquip.Offers(SelectedItem))
            QuickEquip.Ask(SelectedItem, () => { });
        Choose(0);
    }

    protected override void GoBack()
    {
        if (QuickEquip.isShowMove)
            QuickEquip.TapCancelButton();
        else if (progressStatus == UpgradeStatus.SelectMasterItem)
            Leave();
        else if (!Anvil.CloseWindow())
            Anvil.TapBackButton();
    }

    protected override void CleanUp() => Pages.Clear();

    /// <summary>Lists all items that can be upgraded, in the order of the tables. Temporarily impossible ones come last.</summary>
    void Lay()
    {
        Gold.Text = $"{User.Gold:N0}";
        kinds = SalePage.Of(owned => owned.itemNum > 0 && User.GetEquipItemCategory(owned.itemId, out _));
        foreach (var kind in kinds)
            kind.Things.Sort(thing => thing.itemMaster == 1 && thing.itemLevel < MaxUpgradeLevel);
        Pages.Clear();
    }

    IconPage OpenPage(int index)
    {
        var things = kinds[index].Things;
        return new(things.Items.Count, things.Passed, place => CreateIcon(things.Items[place]),
            place => ChangeSelectedMasterItem(things.Items[place].itemId));
    }

    QorItemIcon? CreateIcon(QorItemClass thing)
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(thing.itemId, false, false, thing.itemLevel, -1, 0, false, null)?.Get<QorItemIcon>();
        if (icon == null)
            return null;
        icon.DisableZIcon();
        icon.SelectIconSet(thing.itemId == SelectedItem);
        return icon;
    }

    void ChangeSelectedMasterItem(int item)
    {
        if (IsBusy)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        Choose(item == SelectedItem ? 0 : item);
    }

    void Choose(int item)
    {
        SelectedItem = item;
        if (Kind is { } kind && Pages.Front is { } front)
        {
            foreach (var (place, icon) in front.Shown)
                icon.SelectIconSet(kind.Things.Items[place].itemId == item);
        }
        ChosenName.Text = item == 0 ? Tables.GetText(NothingChosenText) : Tables.GetItemNameFromID(item);
        // The whole sentence about what it has to learn comes with a tap.
        ChosenFacts.Text = Obstacle == LearnFirstText ? ThingFacts.Learned(item, User.GetItemInfo(item))
            : Obstacle > 0 ? Tables.GetText(Obstacle) : item > 0 ? ThingFacts.KindOf(item) : "";
        ChosenName.Transform.LocalPosition = ChosenName.Transform.LocalPosition with { Y = item == 0 ? 0 : NameAbove };
        NextButton.NormalSprite = item > 0 && Obstacle == 0 ? NextSprite : RestingSprite;
        if (item > 0)
            Anvil.Forge.Lay(item);
        else
            Anvil.Forge.OnAnvil.Remove();
    }

    void ShowPage()
    {
        PageName.Text = Kind?.Name ?? "";
        sliderBarX.Object.SetActive(kinds.Count > 1);
        sliderBarX.Value = kinds.Count > 1 ? Pages.Page / (kinds.Count - 1f) : 0;
        var isWeapon = Kind != null && Rules.WeaponCategoryCheck(Kind.Category);
        ZokuseiPlate.Object.SetActive(isWeapon);
        if (isWeapon)
            ZokuseiPlate.SetZokusei(Kind!.Category);
        NothingToImprove.SetActive(Kind == null);
    }

    void Turn(UpgradeStatus status)
    {
        progressStatus = status;
        MasterPage.SetActive(status == UpgradeStatus.SelectMasterItem);
        SozaiPage.SetActive(status == UpgradeStatus.SelectSozai);
        // Inactive parts didn't get the event when the device was turned.
        ChangeScreenRotation(QorSceneManager.Instance.ScreenAcpect);
        Rest();
    }
}
