/*
 * Checks what surrounds a battle: the screen that starts it, the snapshot kept on a pause, the web
 * page opened over it, and the change from one state to the next. The tests share one SmallBattle,
 * which xUnit makes anew for each case and Dispose ends. A test adds the screen or the resume
 * object it needs to that run, then acts on it and lets frames pass where the effect needs them.
 */
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>The screen of a battle, and the states that it starts.</summary>
public sealed class BattleSceneTests : IDisposable
{
    readonly SmallBattle run = new();

    public void Dispose() => run.Dispose();

    /// <summary>
    /// The selected rank is kept within 1 and 15: 0 becomes 1, 9 stays, and 20 becomes 15.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(9, 9)]
    [InlineData(20, 15)]
    public void The_screen_begins_the_selected_battle_and_gives_the_main_camera_back(int selected, int rank)
    {
        var main = run.Run.Make<Camera>(camera => (camera.IsMain, camera.Mask) = (true, 77));
        run.State.SelectStageLV = selected;
        // A count left over from an earlier battle, which has to be 0 again once the new one runs.
        run.Manager.battleShotCount = 5;
        var scene = run.Run.Make<QorBattleScene>();
        Assert.Equal((1 << (int)Layer.UI2D, scene), (main.Mask, run.Manager.battleScene));
        scene.SceneInit();
        run.Until(State.Battle);
        Assert.Equal((SmallBattle.StageId, rank, 0), (run.Manager.nowStageID, run.Manager.nowStageLv, run.Manager.battleShotCount));

        // The old mask of 77 comes back when the screen is destroyed, and the frame lets that take
        // effect.
        Objects.Destroy(scene.Object);
        run.Run.Frames(1);
        Assert.Equal((77, null), (main.Mask, run.Manager.battleScene));
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void A_paused_program_keeps_the_battle_after_the_first_tutorial(bool isTutorialOver, bool isKept)
    {
        var resume = run.Run.Make<QorBattleResume>();
        run.Run.Make<QorBattleScene>();
        if (isTutorialOver)
            run.User.SetTutorialsList(TutorialsType2.FinishTutorial);
        resume.Init();
        // The value is in memory in both cases. Load then shows whether the pause stored it: 200
        // if it did, 0 if not.
        resume.SetInt("resume_mode", 200);
        resume.SettingFinish();
        run.Run.Pause(true);
        run.Run.Pause(false);
        Assert.Equal(isKept, resume.CheckData(0));
        resume.Load(0);
        Assert.Equal(isKept ? 200 : 0, resume.GetResumeMode());
    }

    [Fact]
    public void The_back_key_closes_a_page_and_then_does_nothing()
    {
        WebRequest.Answer = _ => new();
        run.Run.Make<QorInputManager>();
        var scene = run.Run.Make<QorBattleScene>(scene => scene.webViewPrefab = Author.Template("Page", o => o.With<WebViewer>()));
        scene.OpenWebView("http://news/first");
        var first = scene.webViewScr;
        scene.OpenWebView("http://news/second");
        // The second call must not open another page over the first, which stays the current one.
        Assert.True(scene.CheckOpenWebView() && scene.webViewScr == first);

        // The first press closes the page, and the second finds none and must change nothing. The
        // variable is not assigned again, so it equals null because a destroyed object compares
        // so.
        for (var i = 0; i < 2; i++)
        {
            Input.Type(Key.Backspace);
            run.Run.Seconds(0.3f);
            Assert.True(!scene.CheckOpenWebView() && first == null && Objects.Find("WebViewObject") == null);
        }
    }

    [Theory]
    [InlineData(State.Restart, false, true)]
    [InlineData(State.MvpBounus, true, false)]
    [InlineData(State.WinWait, false, false)]
    public void A_new_state_takes_back_what_the_last_one_offered(State state, bool canPause, bool isTakingUp)
    {
        var (battle, resume) = (run.Manager, run.Run.Make<QorBattleResume>());
        // Taking up and the choice are both under way before the change. Restart lets the first go
        // on, the other two states end it, and the choice closes in all three cases.
        resume.StartResumeProcess();
        battle.Choice.Open();
        battle.changeBattleState(state);
        Assert.False(battle.Choice.IsOpen);
        Assert.Equal((canPause, isTakingUp), (battle.PauseMenu.IsOffered, resume.IsResumeProcess()));
        Assert.Equal([state], run.States);
    }
}
