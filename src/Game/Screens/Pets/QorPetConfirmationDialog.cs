using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater;

namespace Vantoria.Game.Screens.Pets;

/// <summary>Tells about a pet while it sits on the rug, and offers what can be done with it.</summary>
public class QorPetConfirmationDialog : TriedOnDialog
{
    const int LevelText = 2000001, GrownText = 2017128, KindText = 2017028, AlongText = 20000099, FullyGrownText = 20000094, OneFormText = 20000106;

    public QorPetChange PetChange;

    /// <summary>There as long as the place is where pets change their form.</summary>
    public SceneObject EvolutionButton;

    protected override QorItemEquipUpgrade Loft => PetChange.EquipScene;

    bool IsFullyGrown => User.GetItemLevel(SelectItemID) >= Rules.GetSupporterMaxLevel(User.GetItemRank(SelectItemID));

    public void SetSelectItem(int id)
    {
        var (level, highest) = (User.GetItemLevel(id), Rules.GetSupporterMaxLevel(User.GetItemRank(id)));
        var shown = level >= highest ? Tables.GetText(GrownText) : level.ToString();
        var owned = User.GetItemInfo(id);
        var needed = Tables.GetIntFromLabel("supporter_data", Tables.GetSupporterDataID(id, level), "exp");
        Show(id, QorPetChange.Slot, $"{With(LevelText, shown)}/{highest}", (owned?.itemGage ?? 0, needed),
            [.. ThingFacts.Of(id, owned), With(KindText, Rules.GetSupporterType(id))]);
        UpGradeButton.SetActive(Loft.HasPanel(SCENE_TYPE.PET_UPGRADE));
        EvolutionButton.SetActive(Loft.HasPanel(SCENE_TYPE.PET_EVOLITION));
    }

    public void TapEquipButton()
    {
        if (CanTap && !Loft.IsBusy)
            PetChange.TakeAlong(SelectItemID);
    }

    /// <summary>In place of the button that takes it along.</summary>
    public void TapEquipButtonGray() => Tell(AlongText);

    public void TapUpGradeButton() => Lead(IsFullyGrown ? FullyGrownText : 0, Loft.DrawSupporterItemUpGrade);

    public void TapEvolutionButton() => Lead(Run.EvolutionPossibleSupporterList.Contains(SelectItemID) ? 0 : OneFormText, Loft.DrawSupporterEvolution);

    protected override void Closed() => PetChange.EndLooking();

    static string With(int text, string value) => Tables.GetText(text).Replace("%d", value);
}
