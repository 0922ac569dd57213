namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>Points a new player at the rope of the first bell, and leads on to the party with whoever has come.</summary>
public class QorSloScene2TutorialManager : Component
{
    const int FirstHelp = 1008, SomebodyNewText = 20000148;

    public QorSlotScene2 SlotScene;
    public QorTutorialsArrow TutorialsArrow;

    /// <summary>The first ring is taught.</summary>
    internal bool NowTutorials { get; private set; }

    public void CheckTutorials()
    {
        var wasTold = NowTutorials;
        NowTutorials = !User.GetTutorialsList(TutorialsType2.SlotRun);
        UpdateTutorials();
        if (NowTutorials && !wasTold)
            QorPopUpManager.Instance.DrawHelp(FirstHelp, () => { });
    }

    /// <summary>After the first ring. The other bells only hang here at the next visit.</summary>
    internal void GoOnToParty() => QorPopUpManager.Instance.CreateDialog(DialogType.OK_AREA_OUTSIDE_TAP, _ =>
    {
        QorPopUpManager.Instance.RemoveDialog();
        Run.Handover.NextAddScene = QorSceneManager.SCENE.MEMBER_CHANGE;
        SlotScene.StartChangeScene();
    }, SomebodyNewText, null);

    public void UpdateTutorials()
    {
        if (NowTutorials)
            TutorialsArrow.PointAt(QorTutorialsArrow.ARROW_TYPE.LEFT, SlotScene.FrameManager!.OneButton.Transform, fromSide: true);
        else
            EraseTutorials();
    }

    public void EraseTutorials() => TutorialsArrow.DisabledArrow();

    /// <summary>The player leaves. The lesson ends with that, as it would lock the map otherwise.</summary>
    internal void End()
    {
        if (NowTutorials && !User.GetTutorialsList(TutorialsType2.SlotRun))
        {
            User.SetTutorialsList(TutorialsType2.SlotRun);
            QorNetWorkAPI.Instance.SaveUserTutorial(_ => { });
        }
    }
}
