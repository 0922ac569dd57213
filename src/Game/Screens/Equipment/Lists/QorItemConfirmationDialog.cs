using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>Shows an item of the list of equipment while the figure tries it on, with buttons for its possible uses.</summary>
public partial class QorItemConfirmationDialog : TriedOnDialog
{
    const int FavouritesText = 2017179;

    /// <summary>The list from which it was opened.</summary>
    public QorItemEquipChange EquipChange;

    /// <summary>Ticked for a favourite.</summary>
    public CheckBox CheckBox;

    /// <summary>How many there are and can be; dresses have no limit.</summary>
    public Label FavoriteNum;

    public SkillButton Skill;

    /// <summary>The list has to follow when the window closes.</summary>
    bool ReCreateFlag;

    internal override bool IsAtWork => base.IsAtWork || Skill.IsAtWork;

    protected override QorItemEquipUpgrade Loft => EquipChange.EquipScene;

    ITEM_CATEGORY Category => EquipChange.ItemCategory;

    public void SetSelectItem(int ID)
    {
        if (!EquipChange.Slot.Takes(ID))
            return;
        Show(ID, EquipChange.Slot);
        Skill.Screen = Screen;
        Skill.Offer(ShownSkill.Of(ID, own: true));
        UpGradeButton.Object.SetActive(Loft.HasPanel(SCENE_TYPE.UPGRADE) && !(User.GetItemInfo(ID)?.itemLevel >= Run.MaxItemLevel));
        UpGradeButton.Show(User.GetLevel() < Run.DrawItemUpGradeLevel || User.GetItemInfo(ID)?.itemMaster != 1);
        if (Run.ItemUpGradeCostOff.IsOn && User.GetItemRank(ID) > Plain)
            Rules.SetCostOffPopUp(ID, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
        ShowJar();
        CheckBox.IsChecked = User.GetFavoriteItemIDList(Category, ID);
        ShowFavourites();
    }

    public void TapCheckBox()
    {
        // A full list takes no more.
        if (!User.SetFavoriteItemIDList(Category, SelectItemID, CheckBox.IsChecked))
            CheckBox.IsChecked = false;
        ReCreateFlag = true;
        ShowFavourites();
    }

    protected override void Leave()
    {
        if (Category == ITEM_CATEGORY.PRINCESS && Rules.MakesPrincessSpeak(SelectItemID))
            QorPrincessVoiceManager.Instance.Alive()?.PlayEquipStar8DressVoice(1, 1);
        base.Leave();
    }

    protected override void Closed()
    {
        EquipChange.EndTrying();
        if (ReCreateFlag)
            EquipChange.ReCreateItemListStart();
        ReCreateFlag = false;
    }

    void ShowFavourites()
    {
        FavoriteNum.Text = Category == ITEM_CATEGORY.PRINCESS ? ""
            : Tables.GetText(FavouritesText).Put("%p0", $"{User.GetFavoriteItemIDNum(Category)}").Put("%p1", $"{QorUserDataUpdate.FAVORITE_ID_MAX}");
    }
}
