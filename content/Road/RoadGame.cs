using System.Collections;
using Vantoria.Content.Preview;
using Vantoria.Server;

namespace Vantoria.Content.Road;

/// <summary>The packed game without a window, on a server of its own. Both live by the game's clock, which runs much faster than the real one.</summary>
internal sealed class RoadGame : IDisposable
{
    readonly DirectoryInfo home = Directory.CreateTempSubdirectory("vantoria-road-");
    readonly RunningServer server;
    readonly HeadlessRun run;

    public RoadGame(string outFolder, int seed)
    {
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        run = new(new() { DataFolder = home.FullName, FrameTime = 1 / 40f, Seed = seed, GameAssemblies = [typeof(GameAssembly).Assembly, typeof(RoadGame).Assembly], FirstScene = "login" });
        server = GameServer.Start(new(Path.Combine(outFolder, "world"), Path.Combine(outFolder, "patch"), Path.Combine(home.FullName, "players.db"), Port: 0, Seed: seed,
            Clock: () => Clock.Utc)).GetAwaiter().GetResult();
    }

    public static QorNetWorkManager Server => QorNetWorkManager.Instance;

    static QorSceneBase? Shown => QorSceneManager.Instance?.DrawScene;

    /// <summary>From the title to the map, as somebody whom the game has never seen.</summary>
    public void Begin(string name)
    {
        Until(() => Shown is QorTitleScene);
        run.Seconds(2);
        foreach (var terms in (string[])["AgreeRule_2", "AgreeRule2_2"])
            QorCryptPlayerPrefs.Instance.SetInt(terms, 1);
        Objects.First<QorTitleScene>()!.TapScreen();
        Until(() => Shown is QorLoginScene { isNameInput: true });
        run.Seconds(2);
        var login = Objects.First<QorLoginScene>()!;
        login.NameInput!.Text = name;
        login.NameChangeOK();
        Until(() => Shown is QorStageSelectManager { InitStageSelect: false });
        run.Seconds(1);
        // Lessons lock the map and the first battles.
        for (var lesson = TutorialsType2.StartTutorial; lesson <= TutorialsType2.Battle1_3; lesson++)
            User.SetTutorialsList(lesson);
        Ask(Server.SaveUserTutorial);
    }

    /// <summary>Asks the server, as a screen does, and waits for the answer.</summary>
    public ErrorCode Ask(Action<NetWorkCallBack> request)
    {
        ErrorCode? answer = null;
        request(code => answer = code);
        Until(() => answer != null);
        return answer!.Value;
    }

    /// <summary>What the player owns, as the server has it.</summary>
    public void Refresh() => Ask(Server.GetStartGameData);

    /// <summary>Time in which a player reads, chooses and looks.</summary>
    public static void Pass(int seconds) => Clock.Fix(Clock.Utc.AddSeconds(seconds));

    public void Enter(SCENE scene, Func<bool> isThere)
    {
        QorSceneManager.Instance.ChangeScene(scene);
        Until(isThere);
        run.Seconds(1);
    }

    public void Press(string name)
    {
        var button = Objects.All<ButtonMessage>().First(button => button.Object.Name == name).Object;
        button.Send("OnPress", true);
        run.Frames(2);
        button.Send("OnPress", false);
        button.Send("OnClick");
    }

    public void Wait(IEnumerator steps)
    {
        var isOver = false;
        QorBattleManager.Instance.StartRoutine(Steps());
        Until(() => isOver);

        IEnumerator Steps()
        {
            yield return steps;
            isOver = true;
        }
    }

    public void Until(Func<bool> reached) => run.Until(() =>
    {
        TellManagers();
        if (QorPopUpManager.Instance?.DialogManager.Alive() is { isDialog: true })
            throw new InvalidOperationException($"The game asks something after {Server.ErrorCode}: {string.Join(" | ", Objects.All<Label>().Select(label => label.Text).Where(text => text != ""))}");
        return reached();
    }, seconds: 1500);

    public void Dispose()
    {
        run.Dispose();
        server.Stop().Wait();
        home.Delete(true);
    }

    /// <summary>As the program does it.</summary>
    void TellManagers()
    {
        if (QorPatchManager.Instance is { } patches)
            patches.SaleUrl = server.Address + "patch/";
        if (QorNetWorkVariable.Instance is { } network && !network.ServerURL.StartsWith(server.Address, StringComparison.Ordinal))
            network.ServerURL = network.serverUrlDefine[0] = network.serverUrlDefineHTTPS[0] = server.Address + "api/";
    }
}
