namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>Points a new player at the rope of the first bell.</summary>
public class QorSloScene2TutorialManager : Component
{
    public QorSlotScene2 SlotScene;
    public QorTutorialsArrow TutorialsArrow;

    /// <summary>The first ring is taught.</summary>
    internal bool NowTutorials { get; private set; }

    public void CheckTutorials()
    {
        NowTutorials = !User.GetTutorialsList(TutorialsType2.SlotRun);
        UpdateTutorials();
    }

    public void UpdateTutorials()
    {
        if (NowTutorials)
            TutorialsArrow.PointAt(QorTutorialsArrow.ARROW_TYPE.LEFT, SlotScene.FrameManager!.OneButton.Transform);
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
