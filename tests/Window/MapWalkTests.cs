/*
 * Walks a new player from the title to the first battle against a real local server, stepping back
 * from each window on the way, then checks the return to the map and a long pause. The constructor
 * starts the server on the packed data and the headless game after it. Until polls the game and
 * keeps its managers pointed at that server, so waits have to go through it and not straight
 * through run. Tap presses buttons by name, and the local functions of the test combine both.
 */
using Vantoria.Server;
using STAGE_PHASE = Vantoria.Game.Screens.StageSelect.QorStageSelectController.STAGE_PHASE;

namespace Vantoria.Window.Tests;

/// <summary>The packed game without a window, on a server of its own.</summary>
public sealed class MapWalkTests : IDisposable
{
    /// <summary>
    /// Holds the players' database and the game's own data, so each test begins without a player.
    /// </summary>
    readonly DirectoryInfo home = Directory.CreateTempSubdirectory("vantoria-walk-");
    readonly RunningServer server;
    readonly HeadlessRun run;

    public MapWalkTests()
    {
        // Port 0 lets the system pick a free one, which is why addresses are taken from
        // server.Address later. The fixed seed is there to make runs alike.
        var packed = FindPacked();
        server = GameServer.Start(new(Path.Combine(packed, "world"), Path.Combine(packed, "patch"), Path.Combine(home.FullName, "players.db"), Port: 0, Seed: 1))
            .GetAwaiter().GetResult();
        run = new(new HostOptions { DataFolder = home.FullName, FrameTime = 1 / 30f, GameAssemblies = [typeof(GameAssembly).Assembly], FirstScene = "Logo" });
    }

    static QorSceneBase? Shown => QorSceneManager.Instance?.DrawScene;

    public void Dispose()
    {
        // The game goes first, while its server still answers, and the folder last, when neither
        // uses its files any more.
        run.Dispose();
        server.Stop().Wait();
        home.Delete(true);
    }

    [Fact]
    public void A_new_player_finds_the_way_into_the_first_battle_and_back_from_every_step()
    {
        Until(() => Shown is QorTitleScene);
        run.Seconds(2);
        // Both terms are marked as accepted before the title is touched.
        foreach (var terms in (string[])["AgreeRule_2", "AgreeRule2_2"])
            QorCryptPlayerPrefs.Instance.SetInt(terms, 1);
        Objects.First<QorTitleScene>()!.TapScreen();
        Until(() => Shown is QorLoginScene);
        run.Seconds(2);
        Tap("Button1");
        run.Seconds(1);
        Tap("Begin");

        Until(() => Shown is QorStageSelectManager { StagePhase: STAGE_PHASE.SELECT_STAGE });
        var map = Objects.First<QorStageSelectManager>()!;
        run.Seconds(1);
        Go("Button", STAGE_PHASE.MENU_OPEN);
        GoBack(STAGE_PHASE.SELECT_STAGE);
        Go("101Button", STAGE_PHASE.RANK_LIST);
        GoBack(STAGE_PHASE.SELECT_STAGE);
        Go("101Button", STAGE_PHASE.RANK_LIST);
        Go("LevelBase1", STAGE_PHASE.SELECT_BACKER);
        GoBack(STAGE_PHASE.RANK_LIST);
        Go("LevelBase1", STAGE_PHASE.SELECT_BACKER);
        Go("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO);
        GoBack(STAGE_PHASE.SELECT_BACKER);
        Go("HelperRow(Clone)", STAGE_PHASE.PARTY_INFO);
        Go("Kick", STAGE_PHASE.GOTO_BATTLE);
        Until(() => Shown is QorBattleScene);
        Assert.True(QorDynamicStatusManager.Instance.BattleData.IsSuccess());

        // A won battle leads back. The stage that it opens can't be entered yet, and must not hold the map.
        var state = QorDynamicStatusManager.Instance;
        // No battle is fought here; the win and the stage it opens are written into the shared
        // state that the map reads when it is entered.
        state.SelectBattleResult = QorDynamicStatusManager.BattleResult.Win;
        (state.OpenStageID, state.OpenStageType) = (102, QorDynamicStatusManager.OPEN_STAGE_TYPE.STAGE);
        QorSceneManager.Instance.ChangeScene(QorSceneManager.SCENE.STAGE_SELECT);
        Until(() => Shown is QorStageSelectManager { InitStageSelect: false });
        map = Objects.First<QorStageSelectManager>()!;
        run.Seconds(8);
        // Eight seconds later the map must be back in plain selection with no task waiting.
        Assert.Equal((STAGE_PHASE.SELECT_STAGE, 0), (map.StagePhase, map.GetTask()!.Count));

        // After a long absence everything is asked for again.
        run.Pause(true);
        map.ResumeTime -= 2 * map.OverResumeTime;
        run.Pause(false);
        run.Frames(2);
        // Input must be blocked while the data is fetched; the wait after it ends only when both
        // the resume and the block are over.
        Assert.True(QorInputManager.Instance.AllStopInput);
        Until(() => !map.IsResume && !QorInputManager.Instance.AllStopInput);
        run.Seconds(1);
        Go("101Button", STAGE_PHASE.RANK_LIST);

        void Go(string button, STAGE_PHASE next)
        {
            Tap(button);
            Reach(next);
        }

        void GoBack(STAGE_PHASE before)
        {
            map.sMenuController.inputBackButtonEvent();
            Reach(before);
        }

        // Reads the variable map anew on each pass, so it follows the map that replaces the first
        // one after the battle.
        void Reach(STAGE_PHASE phase)
        {
            Until(() => map.StagePhase == phase);
            // Whatever slides has arrived.
            run.Seconds(1);
        }
    }

    /// <summary>Downloads take real time, and the game's runs much faster.</summary>
    void Until(Func<bool> reached) => run.Until(() =>
    {
        // Repeated on each pass, because the managers don't exist yet when the game starts.
        TellManagers();
        return reached();
    }, seconds: 5000);

    void Tap(string name)
    {
        // Throws if no button has this name, so the caller must have waited for its window.
        var button = Objects.All<ButtonMessage>().First(button => button.Object.Name == name).Object;
        button.Send("OnPress", true);
        // The press lasts two frames, so that the game sees it held before release and click
        // follow.
        run.Frames(2);
        button.Send("OnPress", false);
        button.Send("OnClick");
    }

    /// <summary>As the program does it.</summary>
    void TellManagers()
    {
        if (QorPatchManager.Instance is { } patches)
            patches.SaleUrl = server.Address + "patch/";
        // An address that already leads to the local server is left alone, so the repeated calls
        // change nothing more.
        if (QorNetWorkVariable.Instance is { } network && !network.ServerURL.StartsWith(server.Address))
            network.ServerURL = network.serverUrlDefine[0] = network.serverUrlDefineHTTPS[0] = server.Address + "api/";
    }

    static string FindPacked()
    {
        // Climbs from the test's binaries towards the root until a folder contains out/world, so
        // it works from any build folder below the project.
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "out", "world")))
                return Path.Combine(folder.FullName, "out");
        throw new DirectoryNotFoundException("Nothing is packed: ./test does it.");
    }
}
