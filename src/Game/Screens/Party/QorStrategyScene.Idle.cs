/*
 * Ways into and out of the menu's pages. The tap methods react only in the TOP state, and either
 * change SceneType or explain in a dialog why the party stays shut. The Back methods return to TOP
 * and free the buttons.
 */
namespace Vantoria.Game.Screens.Party;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStrategyScene
{
    public SceneObject? EquipTemplate, PartyTemplate, QuestTemplate;
    internal bool InitParty = true, InitEquip = true, InitQuest = true;

    public void TapPartyButton()
    {
        if (SceneType != SCENETYPE.TOP)
            return;
        if (Run.OpenPartyScene)
            SceneType = SCENETYPE.PARTY;
        else
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, NotPartyMenber, NoPartyYet, null);
    }

    public void TapQuestButton()
    {
        if (SceneType == SCENETYPE.TOP)
            SceneType = SCENETYPE.QUEST;
    }

    public void WaitInitParty() => BaseTween.Alive()?.Play();

    public void BackEquipScene()
    {
        SceneType = SCENETYPE.TOP;
        UpdateTopMenu(true);
        UpdateTopMenuButton(true);
        Equip.Alive()?.Transform.LocalPosition = parked;
        QorFadeSingleton.Instance.FadeIn(EquipFade);
        // Must come last: UpdateTopMenuButton(true) frees the menu's buttons, and at step 1
        // UpdateTutorials then narrows them to the one with index 1.
        if (TutorialsStep == 1)
            UpdateTutorials();
    }

    public void BackPartyScene() => BackToTop(nameof(WaitEraseParty));

    public void BackQuestScene() => BackToTop(nameof(WaitEraseQuest));

    public void FinishPartyTutorials()
    {
        EraseTutorials();
        UpdateTopMenuButton(true);
    }
}
