using System.Collections;

namespace Vantoria.Game.Screens.Draws.Pulls;

// While a bell is rung nothing else can be tapped. However that ends, the loft is given back here.
public partial class QorSlotRun
{
    /// <summary>Seconds in which the great bell begins to come down again.</summary>
    const float Lowering = .2f;

    /// <summary>Takes all touches that are not meant for the pull.</summary>
    public QorMaskAnimation? ma;

    /// <summary>The results include an item that the help page <see cref="TutorialID"/> explains.</summary>
    bool DrawTransmigrationTutorial;

    int TutorialID;

    bool holdsLoft, isTaught;

    static bool IsForFun => Run.SlotType == QorSlotScene2Paramater.SLOT_TYPE.ENJOY;

    /// <summary>Until <see cref="GiveLoftBack"/> only the draw itself reacts to taps.</summary>
    void TakeLoft()
    {
        holdsLoft = Device.Notifications.IsQuiet = true;
        (serverError, DrawTransmigrationTutorial) = (false, false);
        ma.Alive()?.StartMaskColliderOnly();
        SetHelpButton(false);
        SlotScene.HoldCoins();
        SlotScene.ChangeCollider(false);
        isTaught = !User.GetTutorialsList(TutorialsType2.SlotRun);
        if (isTaught)
            SlotScene.TutorialManager.EraseTutorials();
    }

    /// <summary>The bells can be rung again. Does nothing when the loft was unlocked before.</summary>
    IEnumerator GiveLoftBack()
    {
        if (!holdsLoft)
            yield break;
        holdsLoft = Device.Notifications.IsQuiet = false;
        Unseen.Forget();
        SlotScene.CountCoins();
        SlotScene.Stage.Close();
        ma.Alive()?.CloseMask(0);
        SetHelpButton(true);
        if (DrawTransmigrationTutorial)
            QorPopUpManager.Instance.DrawHelp(TutorialID, CloseTutorial);
        yield return Wait.Seconds(Lowering);

        SlotScene.ChangeSlotMode(QorSlotScene2Paramater.SlotMode.SlotMenu);
        if (isTaught && User.GetTutorialsList(TutorialsType2.SlotRun))
            SlotScene.TutorialManager.GoOnToParty();
        else
            SlotScene.TutorialManager.CheckTutorials();
        if (IsForFun && !serverError && !DrawTransmigrationTutorial)
            gotoBackWorldMapsoEnjoySlot();
    }

    /// <summary>Remembers that a category of results needs its help page.</summary>
    void NoteTransmigration(int category)
    {
        if (TransmigrationLesson.PageFor(category) is not 0 and var page)
            (DrawTransmigrationTutorial, TutorialID) = (true, page);
    }

    public void CloseTutorial() => TransmigrationLesson.Learn(TutorialID, FinSaveUserTutorial);

    void FinSaveUserTutorial(ErrorCode eCode)
    {
        if (eCode == ErrorCode.s_OK && IsForFun)
            gotoBackWorldMapsoEnjoySlot();
    }

    /// <summary>The one draw that an achievement has offered on the map is over.</summary>
    void gotoBackWorldMapsoEnjoySlot()
    {
        User.SetClearAchievementList(Rules.GetEnjoySlotAchienvementID());
        Run.SlotType = QorSlotScene2Paramater.SLOT_TYPE.NORMAL;
        QorNetWorkAPI.Instance.SlotView(FinSlotView);
    }

    /// <summary>Also after a refusal: this bell can't be rung again.</summary>
    void FinSlotView(ErrorCode eCode) => SlotScene.Alive()?.TapBackButton();

    void SetHelpButton(bool on) => SlotScene.HelpButton.Alive()?.bCollider.Alive()?.Enabled = on;
}
