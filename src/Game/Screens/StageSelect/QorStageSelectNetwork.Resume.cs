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

    /// <param name="over">Also after a refusal: the map goes on with what it has, and can be touched again.</param>
    static void AskWorldAgain(Action worldCame, Action over)
    {
        Net.WorldMap(GoOn(() =>
        {
            Rules.SetTimeOffset(true);
            worldCame();
            Net.GetTicketData(GoOn(() => Net.GetSearchInfo(GoOn(() =>
            {
                Rules.SetTimeOffset(false);
                over();
            }))), AllAges);
        }));

        NetWorkCallBack GoOn(Action next) => eCode => (eCode == ErrorCode.s_OK ? next : over)();
    }

    static NetWorkCallBack OnSuccess(Action next) => eCode =>
    {
        if (eCode == ErrorCode.s_OK)
            next();
    };
}
