using Vantoria.Server;

namespace Vantoria.Window.Tests.Players;

/// <summary>The packed game without a window, on a server of its own.</summary>
sealed class WalkedGame : IDisposable
{
    readonly DirectoryInfo home = Directory.CreateTempSubdirectory("vantoria-walk-");
    readonly ServerOptions options;
    readonly bool hasOlderScreens;
    RunningServer server;
    readonly HttpClient wire = new();

    /// <summary>What is packed for the program stays where it is.</summary>
    static WalkedGame() => BuiltIn.Folder = App.ContentFolder = Path.Combine(FindPacked(), "program");

    /// <param name="hasDemo">The third account owns everything.</param>
    /// <param name="failOnce">"action=code": the first request of that action is refused.</param>
    /// <param name="late">"action=500": requests of that action are read so many milliseconds later.</param>
    /// <param name="day">The date of the game; by default a Thursday, since each day of the week has other events.</param>
    /// <param name="hasOlderScreens">Uses the older screens, like the option --older.</param>
    /// <param name="hasOneClock">The server's time passes as fast as the game's.</param>
    public WalkedGame(bool hasDemo = false, string? failOnce = null, string? late = null, DateTime? day = null, bool hasOlderScreens = false,
        bool hasOneClock = false)
    {
        this.hasOlderScreens = hasOlderScreens;
        var packed = FindPacked();
        // Waves last as long as their game time, which is much shorter than the server's.
        options = new(Path.Combine(packed, "world"), Path.Combine(packed, "patch"), Path.Combine(home.FullName, "players.db"), Port: 0, Seed: 1,
            // In the evening the map lists the events that end today.
            Now: day ?? new(2026, 12, 24, 0, 0, 0, DateTimeKind.Utc), WaveSeconds: 0, FailOnce: failOnce, Late: late, HasDemo: hasDemo);
        if (hasOneClock)
            options = options with { Clock = () => Clock.Utc };
        server = GameServer.Start(options).GetAwaiter().GetResult();
        Run = Start();
        if (hasOneClock)
            Clock.Fix(options.Now);
    }

    public static QorSceneBase? Shown => QorSceneManager.Instance?.DrawScene;

    public HeadlessRun Run { get; private set; }

    /// <summary>Enters the map with a new player without lessons, which would lock the map.</summary>
    public void EnterMap()
    {
        EnterFirstMap();
        for (var lesson = TutorialsType2.StartTutorial; lesson <= TutorialsType2.FinishTutorial; lesson++)
            QorUserStatusManager.Instance.SetTutorialsList(lesson);
        // So is the time in which the map shows one thing after the other.
        SlotMark.Novelties.Delete();
        // The gift of the day waits until the lessons are over.
        QorDynamicStatusManager.Instance.Calendar.IsDue = false;
        SlotMark.SeenCalendar.Value = QorDynamicStatusManager.Instance.Calendar.today;
        var isSaved = false;
        QorNetWorkManager.Instance.SaveUserTutorial(_ => isSaved = true);
        Until(() => isSaved);
        QorSceneManager.Instance.ChangeScene(SCENE.STAGE_SELECT);
        ReadMapHelp();
        // With a single rank there would be no list of ranks.
        QorUserStatusManager.Instance.GetStageClearData(QorUserData.FirstStage)!.OpenRank = 2;
    }

    /// <summary>Enters with a new player, who has agreed to the terms.</summary>
    public void EnterFirstMap()
    {
        EnterLogin();
        Touch("Begin");
        ReadMapHelp();
    }

    /// <summary>With the record that owns everything; the game has to know of it.</summary>
    public void EnterRichMap()
    {
        EnterLogin();
        Tap("Button3");
        ReadNews();
    }

    /// <summary>Enters the older map with the same account.</summary>
    public QorStageSelect EnterOlderMap()
    {
        EnterLogin();
        Tap("Button3");
        ReadNews(Eyes.IsOnMap);
        return (QorStageSelect)Shown!;
    }

    /// <summary>Reads messages on the map until there are none.</summary>
    public void ReadNews()
    {
        ReadNews(() => IsMapFree);
        Run.Seconds(1);
    }

    /// <summary>A player with such progress has many notices to see.</summary>
    public void ReadNews(Func<bool> reached) => Until(() =>
    {
        CloseNews();
        return reached();
    });

    /// <summary>Closes the windows over the map.</summary>
    public void CloseNews()
    {
        if (QorPopUpManager.Instance?.CheckDrawtutorials() == true)
            ReadHelp();
        LeaveLetters();
        // Things that an earlier run of the game has not shown.
        if (Objects.First<QorNewItemGet>() != null)
            TouchAt(new(Screen.Width / 2f, 20));
        foreach (var way in (string[])["TapSkipButton", "TapSkipListOkButton", "TapOKButton", "TapCloseButton", "TapCloseLevelBase", "TapMaskScreen",
            nameof(WebViewer.Close)])
            if (Taps.FindButton(way, out var place))
                TouchAt(place);
    }

    /// <summary>A screen behind a button of the map's menu, or behind one of a group.</summary>
    public T OpenRoom<T>(params string[] buttons) where T : RoomScreen
    {
        var map = Objects.First<QorStageSelectManager>()!;
        Until(() => map.StagePhase is STAGE_PHASE.SELECT_STAGE or STAGE_PHASE.MENU_OPEN);
        // After a room the map's menu keeps its state.
        if (map.StagePhase == STAGE_PHASE.SELECT_STAGE)
            Tap("Button");
        Until(() => map.StagePhase == STAGE_PHASE.MENU_OPEN);
        foreach (var button in buttons)
        {
            Run.Seconds(1);
            Tap(button);
        }
        Until(() => Objects.First<T>() is { SceneMove: false });
        return Objects.First<T>()!;
    }

    /// <summary>A screen of the older map, in the place of the one that followed it.</summary>
    public T OpenOlder<T>(SCENE screen) where T : RoomScreen
    {
        var scenes = QorSceneManager.Instance;
        // A copy, since the next game starts with the list in the scene.
        scenes.ScenePrefab = [.. scenes.ScenePrefab];
        scenes.ScenePrefab[(int)screen] = BuiltIn.Load<Template>(nameof(OlderScreens))!.Get<OlderScreens>()!.ScenePrefab[(int)screen];
        scenes.ChangeScene(screen);
        return Enter<T>();
    }

    /// <summary>Waits until the room is open.</summary>
    public T Enter<T>() where T : RoomScreen
    {
        Until(() => Objects.First<T>() is { SceneMove: false });
        Run.Seconds(1);
        return Objects.First<T>()!;
    }

    /// <summary>It may still wait for the server before it tells the next thing.</summary>
    public bool IsMapFree => Shown is QorStageSelectManager { StagePhase: STAGE_PHASE.SELECT_STAGE } map && !map.sController.GeteffectFlg();

    void ReadMapHelp()
    {
        Until(() => QorPopUpManager.Instance.CheckDrawtutorials());
        ReadHelp();
        ReadNews();
    }

    public void EnterLogin()
    {
        Until(() => Shown is QorTitleScene);
        Run.Seconds(2);
        foreach (var terms in (string[])["AgreeRule_2", "AgreeRule2_2"])
            QorCryptPlayerPrefs.Instance.SetInt(terms, 1);
        Objects.First<QorTitleScene>()!.TapScreen();
        Until(() => Shown is QorLoginScene);
        Run.Seconds(2);
    }

    /// <summary>After a pause some notices are shown.</summary>
    public void ReadNotices(Func<bool> reached)
    {
        for (var look = 0; !reached(); look++)
        {
            if (look == 100)
                throw new TimeoutException($"Stays at {string.Join(" | ", Eyes.Texts())}; {string.Join(" ", Eyes.Buttons())}");
            LeaveLetters();
            foreach (var call in (string[])["TapOK", "TapOKButton", "TapOkButton", "TapCloseButton", "TapSkipListOkButton",
                "TapMask", "TapMaskScreen"])
                if (Taps.FindButton(call, out var place))
                    TouchAt(place);
            for (var frame = 0; frame < 30; frame++)
                Step();
        }
    }

    /// <summary>New letters open by themselves once a day, and their gifts are revealed.</summary>
    void LeaveLetters()
    {
        if (Objects.First<QorInfoList>() is not { } letters)
            return;
        if (Objects.First<QorNewItemGet>() != null)
            TouchAt(new(Screen.Width / 2f, 20));
        else
            letters.TapBack();
    }

    public void ReachBattle() => Until(() =>
    {
        SkipStory();
        return Shown is QorBattleScene;
    });

    /// <summary>Some battles begin or end with a story: two quick taps skip it.</summary>
    public void SkipStory()
    {
        if (Shown is QorStoryScene { WaitLoadStory: false, isRelease: false })
            TouchAt(new(5, 5));
    }

    public QorOtherMainScene OpenOtherMenu()
    {
        EnterMap();
        Tap("Button");
        Until(() => Objects.First<QorStageSelectManager>()!.StagePhase == STAGE_PHASE.MENU_OPEN);
        Run.Seconds(1);
        Tap("Other");
        Until(() => Objects.First<QorOtherMainScene>()?.GetSceneMove() == false);
        return Objects.First<QorOtherMainScene>()!;
    }

    /// <summary>Reads the help to its last page.</summary>
    public void ReadHelp()
    {
        while (QorPopUpManager.Instance.CheckDrawtutorials())
            Touch("TapMask");
    }

    /// <summary>The player closes the game and begins it again.</summary>
    public void Restart()
    {
        Run.Dispose();
        Run = Start();
    }

    /// <summary>The player ends the game, and begins it again after hours.</summary>
    public void RestartAfter(int hours)
    {
        Run.Dispose();
        server.Stop().Wait();
        server = GameServer.Start(options with { Now = options.Now!.Value.AddHours(hours) }).GetAwaiter().GetResult();
        Run = Start();
    }

    /// <summary>The next request of an action gets lost, or only its reply.</summary>
    public void Cut(string action, bool arrives) => WebRequest.Answer = call =>
    {
        if (!call.Address.EndsWith("/" + action))
            return null;
        WebRequest.Answer = null;
        return Lose(call, arrives);
    };

    /// <summary>Until the game begins again, every eighth request gets lost, or only its reply.</summary>
    public void Disturb(int seed)
    {
        var dice = new RandState(seed);
        WebRequest.Answer = call => call.Address.Contains("/api/") && dice.Range(0, 8) == 0 ? Lose(call, arrives: dice.Range(0, 2) == 0) : null;
    }

    WebReply Lose(WebCall call, bool arrives)
    {
        if (arrives)
            wire.PostAsync(call.Address, new FormUrlEncodedContent(call.Form)).Result.Dispose();
        return new() { Error = "cut" };
    }

    /// <summary>Downloads take real time, and the game's runs much faster.</summary>
    public void Until(Func<bool> reached)
    {
        try
        {
            Run.Until(() =>
            {
                TellManagers();
                return reached();
            }, seconds: 5000);
        }
        catch (TimeoutException e)
        {
            throw new TimeoutException(
                $"{e.Message}\n{Shown} in {Objects.First<QorStageSelectManager>()?.StagePhase} can be touched at {string.Join(", ",
                    Eyes.Buttons())}\nand shows: {string.Join(" | ", Eyes.Texts())}", e);
        }
    }

    /// <summary>Runs one frame and throws its exceptions.</summary>
    public void Step()
    {
        TellManagers();
        Run.Frames(1);
    }

    public void Tap(string name)
    {
        var button = Objects.All<ButtonMessage>().First(button => button.Object.Name == name).Object;
        button.Send("OnPress", true);
        Run.Frames(2);
        button.Send("OnPress", false);
        button.Send("OnClick");
    }

    /// <summary>With a finger, as soon as the button that calls this can be reached by one.</summary>
    public void Touch(string call)
    {
        Vector2 place = default;
        Until(() => Taps.FindButton(call, out place));
        // All tweens have ended.
        Run.Seconds(1);
        Until(() => Taps.FindButton(call, out place));
        TouchAt(place);
    }

    public void TouchAt(Vector2 place)
    {
        Input.Press(place);
        Run.Frames(3);
        Input.Release();
        Run.Frames(3);
    }

    /// <summary>False when no unit waits to be shot.</summary>
    public bool TryShoot()
    {
        // The lesson about taps holds a new player's flight.
        if (QorBattleManager.Instance.CheckTutorialTapPhase())
        {
            ReadHelp();
            TouchAt(new(Screen.Width / 2f, Screen.Height / 2f));
        }
        if (!Eyes.FindShot(out var from, out var to))
            return false;
        Input.Press(from);
        foreach (var place in (Vector2[])[(from + to) / 2, to])
        {
            Run.Frames(2);
            Input.MoveTo(place);
        }
        Run.Frames(2);
        Input.Release();
        Run.Frames(2);
        return true;
    }

    public void Dispose()
    {
        Run.Dispose();
        wire.Dispose();
        server.Stop().Wait();
        home.Delete(true);
    }

    HeadlessRun Start()
    {
        var run = new HeadlessRun(new HostOptions
        {
            DataFolder = home.FullName,
            FrameTime = 1 / 30f,
            GameAssemblies = [typeof(GameAssembly).Assembly],
            FirstScene = "Logo",
        });
        // As the program does: managers of a game that starts again would ask any other one that runs on this machine.
        App.Server = ("http://127.0.0.1:8620/", server.Address);
        // Resets the last game's options.
        OlderScreens.AreShown = hasOlderScreens;
        return run;
    }

    /// <summary>Gives the managers the server's address, as the program does.</summary>
    void TellManagers()
    {
        if (QorPatchManager.Instance is { } patches)
            patches.SaleUrl = server.Address + "patch/";
        if (QorNetWorkVariable.Instance is { } network && !network.ServerURL.StartsWith(server.Address))
            network.ServerURL = network.serverUrlDefine[0] = network.serverUrlDefineHTTPS[0] = server.Address + "api/";
        // The developers' log contains errors, too.
        if (QorLogManager.Instance is { } log)
            log.FreeLog = true;
    }

    static string FindPacked()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "out", "world")))
                return Path.Combine(folder.FullName, "out");
        throw new DirectoryNotFoundException("Nothing is packed: ./test does it.");
    }
}
