namespace Vantoria.Game.Screens.StageSelect;

// Requests after an absence.
public partial class QorStageSelectNetwork
{
    const int AllAges = 3;

    public void ResumeStartWorldMapAPI() => AskWorldAgain(() => Achievements.SetCheckAchievementList(), () =>
    {
        sManager.sResumeController.UpdateResumeScene();
        sManager.NotifyFinishResumeUpdate();
    });

    static void AskWorldAgain(Action worldCame, Action allCame)
    {
        Net.WorldMap(OnSuccess(() =>
        {
            Rules.SetTimeOffset(true);
            worldCame();
            Net.GetTicketData(OnSuccess(() => Net.GetSearchInfo(OnSuccess(() =>
            {
                Rules.SetTimeOffset(false);
                allCame();
            }))), AllAges);
        }));
    }

    static NetWorkCallBack OnSuccess(Action next) => eCode =>
    {
        if (eCode == ErrorCode.s_OK)
            next();
    };
}
