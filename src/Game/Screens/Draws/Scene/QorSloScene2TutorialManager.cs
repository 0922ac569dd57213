namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>Leads a new player through the first draw and on to the equipment.</summary>
public class QorSloScene2TutorialManager : Component
{
    const int HelpPage = 1008;

    public QorSlotScene2 SlotScene;
    public QorTutorialsArrow TutorialsArrow;

    /// <summary>With the button that leads on to the equipment.</summary>
    public PositionTween tPosition;

    /// <summary>The player is taught; that ends only with the room.</summary>
    internal bool NowTutorials;

    /// <summary>-1 nothing is taught, 0 the draw, 1 the way to the equipment.</summary>
    internal int TutorialStep = -1;

    public void CheckTutorials()
    {
        EraseTutorials();
        // Who has spent his tickets already has learnt it.
        if (User.GetTutorialsList(TutorialsType2.SlotRun) || SlotScene.FrameManager.Alive() is not { } board || board.HaveNum < board.useTicketCount)
            return;
        (NowTutorials, TutorialStep) = (true, 0);
        QorPopUpManager.Instance.DrawHelp(HelpPage, () => { });
        UpdateTutorials();
    }

    /// <summary>The finger points at what comes next.</summary>
    public void UpdateTutorials()
    {
        if (TutorialStep == 0)
            TutorialsArrow.PointAt(QorTutorialsArrow.ARROW_TYPE.LEFT, SlotScene.FrameManager!.OneButton.Transform);
    }

    public void EraseTutorials() => TutorialsArrow.DisabledArrow();

    /// <summary>After the draw.</summary>
    public void gotoEquip()
    {
        EraseTutorials();
        tPosition.Play();
    }

    public void TapgotoEquipButton()
    {
        if (TutorialStep != 1)
            return;
        Run.Handover.WearWhatWasDrawn();
        SlotScene.StartChangeScene();
    }
}
