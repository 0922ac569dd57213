/*
 * Lets the player choose a dress and two goods for the princess's look, and switch that look on or
 * off. The look itself is kept in User; here are only the selected slot and the list behind the
 * grid. UpdatePrincessAppearanceInfo repairs the stored look, refills the list and then shows the
 * grid, whose callbacks find their item by its place in that list. Choose stores a pick and
 * refreshes the marks, the figure and the map without refilling the list.
 */
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Equipment.Status;

/// <summary>The princess's look, independent of her equipment: one dress and two accessories from the inventory.</summary>
public class QorItemEquipPrincessAppearanceStatus : Component
{
    const int InUse = 2011009, NotInUse = 2011010;

    public QorItemEquipUpgrade EquipScene;

    /// <summary>The dress and both goods.</summary>
    public RoomTabs Slots;
    public IconGrid Grid;

    /// <summary>Among the goods: none of them.</summary>
    public QorNPCRemoveIcon RemoveIcon;

    /// <summary>Shows whether the look is switched on.</summary>
    public Label AppearanceChangeButtonLabel;

    readonly OwnedItems looks = new();
    ITEM_TYPE selectType;

    /// <summary>
    /// The numbers are also the places of the tabs in Slots, and less one they are places in
    /// PrincessAppearanceGoods: GOODS_SUB is tab 2 and goods 1. Changing them breaks both.
    /// </summary>
    public enum ITEM_TYPE
    {
        DRESS = 0,
        GOODS_MAIN = 1,
        GOODS_SUB = 2,
    }

    int Selected => selectType == ITEM_TYPE.DRESS ? User.PrincessAppearanceDress : User.PrincessAppearanceGoods[(int)selectType - 1];

    protected override void CreationStep()
    {
        (Grid.Make, Grid.Tapped) = (i => CreateIcon(looks.Items[i].itemId), i => Choose(looks.Items[i].itemId));
        RemoveIcon.SetIconClick(Object, nameof(RemoveClick));
    }

    protected override void DisableStep() => Grid.Clear();

    internal void UpdatePrincessAppearanceInfo()
    {
        // Comes first, because the marks on the icons are drawn from the stored ids that it may
        // replace.
        ForgetWhatIsGone();
        ShowUse();
        Slots.Show((int)selectType);
        GetItemList();
        var isDress = selectType == ITEM_TYPE.DRESS;
        // Only goods can be taken off, so a dress gets no icon for removal.
        Grid.First = isDress ? null : RemoveIcon.Object;
        Grid.Show(looks.Items.Count, looks.Items.Count, free: isDress ? 0 : 1, fromTop: true);
    }

    internal void ShowFigure()
    {
        // Repeated here because the princess's own page shows this figure too, without
        // UpdatePrincessAppearanceInfo having run.
        ForgetWhatIsGone();
        EquipScene.Figure.ShowPrincess(User.PrincessAppearanceDress, User.PrincessAppearanceGoods[0], User.PrincessAppearanceGoods[1]);
    }

    public void TapPrincessAppearanceButton(SceneObject slot)
    {
        if (EquipScene.IsBusy)
            return;
        selectType = (ITEM_TYPE)Slots.IndexOf(slot);
        UpdatePrincessAppearanceInfo();
    }

    public void TapAppearanceChangeButton()
    {
        if (EquipScene.IsBusy)
            return;
        // Only the switch changes; the chosen ids stay for the next time. The figure needs no
        // redraw, as this page shows the look either way.
        User.SetUsePrincessAppearance(!User.UsePrincessAppearance);
        ShowUse();
        ShowOnMap();
        EquipScene.Rest();
    }

    public void RemoveClick() => Choose(0);

    void ShowUse() => AppearanceChangeButtonLabel.Text = Tables.GetText(User.UsePrincessAppearance ? InUse : NotInUse);

    static bool IsOwned(int item) => User.GetItemInfo(item) is { itemNum: > 0 };

    /// <summary>Without a chosen look, or after it was sold, the princess shows her equipment.</summary>
    void ForgetWhatIsGone()
    {
        // A missing dress replaces the whole look, goods included, by what the shown deck wears.
        // Missing goods alone only empty their own slot in the loop below, which also checks the
        // goods just copied.
        if (!IsOwned(User.PrincessAppearanceDress))
        {
            var worn = EquipScene.SelectDeckInfo;
            User.SetPrincessAppearanceDress(worn.DressID);
            for (var i = 0; i < User.PrincessAppearanceGoods.Length; i++)
                User.SetPrincessAppearanceGoods(i, worn.PrincessAccesID[i]);
        }
        for (var i = 0; i < User.PrincessAppearanceGoods.Length; i++)
            if (!IsOwned(User.PrincessAppearanceGoods[i]))
                User.SetPrincessAppearanceGoods(i, 0);
    }

    /// <summary>
    /// With the look switched off the map gets the equipment that User reports, not that of the
    /// deck on the screen.
    /// </summary>
    static void ShowOnMap() => QorBattleManager.Instance.Alive()?.UpdatePrincessAppearanceAvatar(
        User.UsePrincessAppearance ? User.PrincessAppearanceDress : User.GetPrincessItemId(),
        User.UsePrincessAppearance ? User.PrincessAppearanceGoods[0] : User.GetPrincessAcceItemId(0),
        User.UsePrincessAppearance ? User.PrincessAppearanceGoods[1] : User.GetPrincessAcceItemId(1));

    /// <summary>Dresses that look alike are listed once.</summary>
    void GetItemList()
    {
        var isDress = selectType == ITEM_TYPE.DRESS;
        looks.Fill(item => new DeckSlot(isDress ? ITEM_CATEGORY.PRINCESS : ITEM_CATEGORY.PRINCESS_ACCSE).Takes(item.itemId));
        looks.Items.Sort(QorItemClass.DescendingOrderCompare);
        if (!isDress)
            return;
        // Add refuses a picture seen before, so the first of each in the sorted order stays: of
        // pictures 7, 7, 9 the second goes. Sorting must therefore come before.
        HashSet<int> pictures = [];
        looks.Items.RemoveAll(item => !pictures.Add(User.GetIconID(item.itemId)));
    }

    QorItemIcon? CreateIcon(int item)
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(item, false, false, 0, -1, -1, false, null)?.Get<QorItemIcon>();
        if (icon == null)
            return null;
        icon.SetDisableAllText();
        icon.DisableMaxSprite();
        icon.DisableZIcon();
        icon.CheckIconSet(IsSelected(item));
        return icon;
    }

    /// <summary>
    /// Dresses are compared by picture, since the stored one may be a double that the list leaves
    /// out. Goods count as selected in either slot.
    /// </summary>
    bool IsSelected(int item) => selectType == ITEM_TYPE.DRESS
        ? User.GetIconID(item) == User.GetIconID(User.PrincessAppearanceDress)
        : Array.IndexOf(User.PrincessAppearanceGoods, item) >= 0;

    void Choose(int item)
    {
        // The same goods can't fill both slots. Removal skips that test: with goods 5 and 0, the
        // empty second slot would make 0 look selected and block emptying the first.
        if (EquipScene.IsBusy || item == Selected || item != 0 && IsSelected(item))
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        if (selectType == ITEM_TYPE.DRESS)
            User.SetPrincessAppearanceDress(item);
        else
            User.SetPrincessAppearanceGoods((int)selectType - 1, item);
        // Whoever chooses a look wants to see it worn.
        User.SetUsePrincessAppearance(true);
        ShowUse();
        // The list is unchanged, so the places still fit; all shown icons are marked anew, which
        // also clears the former pick.
        foreach (var (place, icon) in Grid.Shown)
            icon.CheckIconSet(IsSelected(looks.Items[place].itemId));
        ShowFigure();
        ShowOnMap();
        if (selectType == ITEM_TYPE.DRESS && Rules.MakesPrincessSpeak(item))
            QorPrincessVoiceManager.Instance.Alive()?.PlayEquipStar8DressVoice(1, 1);
    }
}
