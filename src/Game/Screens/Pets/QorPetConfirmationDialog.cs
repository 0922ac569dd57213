using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater;

namespace Vantoria.Game.Screens.Pets;

/// <summary>Shows a pet while it sits on the rug, with buttons for its possible uses.</summary>
public class QorPetConfirmationDialog : TriedOnDialog
{
    const int FullyGrownText = 20000094, OneFormText = 20000106, AwayText = 2019008;

    public QorPetChange PetChange;

    /// <summary>There as long as the place is where pets change their form; rests for those without another.</summary>
    public RestingButton EvolutionButton;

    protected override QorItemEquipUpgrade Loft => PetChange.EquipScene;

    bool IsGrown => User.GetItemLevel(SelectItemID) >= Rules.GetSupporterMaxLevel(User.GetItemRank(SelectItemID));

    bool HasOtherForm => Run.EvolutionPossibleSupporterList.Contains(SelectItemID);

    public void SetSelectItem(int id)
    {
        Show(id, QorPetChange.Slot);
        if (QorDisappearSupporterUtl.IsAway(id))
            ItemKind.Text += $" · {Tables.GetText(AwayText)}";
        UpGradeButton.Object.SetActive(Loft.HasPanel(SCENE_TYPE.PET_UPGRADE));
        UpGradeButton.Show(IsGrown);
        EvolutionButton.Object.SetActive(Loft.HasPanel(SCENE_TYPE.PET_EVOLITION));
        EvolutionButton.Show(!HasOtherForm);
        if (Run.PetUpGradeCostOff.IsOn)
            Rules.SetCostOffPopUpSupporter(id, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
    }

    public void TapUpGradeButton() => Lead(IsGrown ? FullyGrownText : 0, Loft.DrawSupporterItemUpGrade);

    public void TapEvolutionButton() => Lead(HasOtherForm ? 0 : OneFormText, Loft.DrawSupporterEvolution);

    protected override void Closed() => PetChange.EndLooking();
}
