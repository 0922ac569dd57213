using System.Collections;

namespace Vantoria.Game.Screens.Party;

/// <summary>The older menu before a battle: equipment, party and quests. For template authors; no template uses it yet.</summary>
public partial class QorStrategyScene : TaughtMenuScene
{
    const int NoPartyYet = 20000041;

    const float EquipFade = 0.5f;

    /// <summary>Position of the hidden equipment page.</summary>
    static readonly Vector3 parked = new(0, -5000, 0);

    public QorSceneBase? Equip, Party, Quest;
    public Panel? TopMenuPanel;
    public BoxCollider?[] TopMenuCollider = [];

    /// <summary>One for each step of the tutorial.</summary>
    public Vector3[] ArrowPos = [new(280, 85, -500), new(-80, 195, -500), new(280, -25, -500)];

    SCENETYPE SceneType;

    public enum SCENETYPE
    {
        TOP = 0,
        EQUIP = 1,
        PARTY = 2,
        QUEST = 3,
    }

    public override void SceneRelease()
    {
        Release(Party);
        base.SceneRelease();
    }

    public override void TapBackButton()
    {
        if (QorAvatarManager.Instance is { } figures)
        {
            figures.RecycleAvatar("princess");
            figures.RecycleAvatar("player");
        }
        base.TapBackButton();
    }

    public void TapEquipButton()
    {
        if (SceneType != SCENETYPE.TOP)
            return;
        UpdateTopMenuButton(false);
        StartRoutine(ChangeEquipScene());
        EraseTutorials();
    }

    void NotPartyMenber(CallBackType Type) => QorPopUpManager.Instance.RemoveDialog();

    IEnumerator ChangeEquipScene()
    {
        yield return QorFadeSingleton.Instance.WaitTipsOut(EquipFade, true);
    }

    // The party page hides itself.
    void WaitEraseParty() { }

    void WaitEraseQuest() => Erase(Quest);

    void UpdateTopMenu(bool state) => TopMenuPanel.Alive()?.Enabled = state;

    public void UpdateTopMenuButton(bool state) => Enable(TopMenuCollider, state);

    /// <summary>Only the button of this step can be pressed; the finger points at it.</summary>
    public void UpdateTutorials()
    {
        EraseTutorials();
        for (var i = 0; i < TutorialsCross.Length; i++)
        {
            TutorialsCross[i].Alive()?.Enabled = i != TutorialsStep;
            if (i < TopMenuCollider.Length)
                TopMenuCollider[i].Alive()?.Enabled = i == TutorialsStep;
        }
        if (TutorialsStep >= 0 && TutorialsStep < ArrowPos.Length)
            TutorialsArrow.Alive()?.SetArrow(QorTutorialsArrow.ARROW_TYPE.LEFT, ArrowPos[TutorialsStep]);
    }

    void BackToTop(string erase)
    {
        UpdateTopMenuButton(true);
        SceneType = SCENETYPE.TOP;
        SlideBack(erase);
    }
}
