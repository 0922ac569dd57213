using Vantoria.Game.Screens.Party.Search;

namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>A pet in a row, with its bonus for the player.</summary>
public class QorPetMenuButton : Component
{
    const int ChosenText = 4000088, AwayText = 2019008;

    public Label PetName, SkillName, Atk, HP, Lebel, NumberLabel;
    public IconPlace Picture;

    /// <summary>Objects shown with a pet, and those shown without one.</summary>
    public SceneObject? Facts, Nobody;

    /// <summary>The party has it already.</summary>
    public Sprite? Mask;

    internal QorPartyScene PartyScene;

    int PetID { get; set; }

    /// <param name="id">0 for none.</param>
    public void SetStatus(int id, int lv)
    {
        PetID = id;
        Facts.Alive()?.SetActive(id > 0);
        Nobody.Alive()?.SetActive(id < 1);
        if (id < 1)
            return;
        Picture.Show(id);
        PetName.Text = Tables.GetItemNameFromID(id);
        Tell(isChosen: false);
        SkillName.Text = QorFriendBase.PetSkillOf(id, lv);
        Lebel.Text = "Lv " + lv;
        (Atk.Text, HP.Text) = ($"+{Rules.GetSupporterPlusParam(id, lv, true, true):N0}", $"+{Rules.GetSupporterPlusParam(id, lv, false, true):N0}");
    }

    public void TapMenu() => PartyScene.TapPetMenu(PetID);

    public void SelectMenu() => Choose(true);

    public void EraseCheckMark() => Choose(false);

    void Choose(bool isChosen)
    {
        Tell(isChosen);
        Mask.Alive()?.Enabled = isChosen;
    }

    /// <summary>The frame tells of a chosen one, too.</summary>
    void Tell(bool isChosen) => NumberLabel.Text =
        QorDisappearSupporterUtl.IsAway(PetID) ? Tables.GetText(AwayText) : isChosen ? Tables.GetText(ChosenText) : "";
}
