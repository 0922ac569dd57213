namespace Vantoria.Game.Screens.StageSelect;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStageSelectNetwork
{
    public void ResumeStartWorldMapAPISecond() => AskWorldAgain(() => { }, () =>
    {
        sManager.IsStartResumeAction = false;
        sManager.sResumeController.UpdateResumeScene();
    });
}
