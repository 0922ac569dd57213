using System.Collections;
using Vantoria.Content.Preview.Pictures;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;
using Vantoria.Server;
using Vantoria.Server.Players;
using SLOT_STATE = Vantoria.Game.Data.Running.QorCasinoSlotData.SLOT_STATE;

namespace Vantoria.Content.Road;

/// <summary>
/// The packed game, without a window unless it is filmed, on a server of its own. Both live by the game's clock, which runs much faster than the real
/// one.
/// </summary>
internal sealed class RoadGame : IDisposable
{
    /// <summary>The server notes for its owner in which save slot a record is: whoever copies the record to his own game finds it there.</summary>
    const string OwnerKey = "road";

    /// <summary>The save slot that owns everything.</summary>
    const int RichSlot = 3;

    readonly DirectoryInfo home;
    readonly bool isKept;
    readonly Func<string, SceneAsset?> shipped = Scenes.Source;
    readonly ServerOptions served;
    readonly HostOptions options;
    readonly Bundle built;
    HeadlessRun run;
    RunningServer server;
    bool isLuckEven;

    /// <param name="isRich">The third save slot owns the greatest possible number of all items.</param>
    /// <param name="day">Date of the simulation.</param>
    /// <param name="isHalfWay">Its items can still be upgraded, as in the demo slot for players.</param>
    /// <param name="arrange">Changes the world's files before the server reads them; gets their folder.</param>
    /// <param name="keep">Folder in which the record stays afterwards, in place of one that is deleted.</param>
    public RoadGame(string outFolder, int seed, bool isRich = false, DateTime? day = null, Vector2? film = null, bool isHalfWay = false,
        Action<string>? arrange = null, string? keep = null)
    {
        isKept = keep != null;
        home = keep != null ? Directory.CreateDirectory(keep) : Directory.CreateTempSubdirectory("vantoria-road-");
        BattleGround.PutBesideProgram(outFolder);
        built = Bundle.OpenFile(Path.Combine(outFolder, "program", "BuiltIn.bundle"));
        Scenes.Source = built.Load<SceneAsset>;
        options = new HostOptions
        {
            DataFolder = home.FullName,
            FrameTime = 1 / 40f,
            Seed = seed,
            GameAssemblies = [typeof(GameAssembly).Assembly, typeof(RoadGame).Assembly],
            FirstScene = "login",
        };
        if (film is { } size)
            (options.IsFilmed, options.Width, options.Height) = (true, (int)size.X, (int)size.Y);
        run = Start(day);
        var world = Path.Combine(outFolder, "world");
        if (isRich && !isHalfWay)
        {
            world = Fullest(world, Path.Combine(home.FullName, "world"));
            arrange?.Invoke(world);
        }
        served = new(world, Path.Combine(outFolder, "patch"), Path.Combine(home.FullName, "players.db"), Port: 0, Seed: seed, HasDemo: isRich,
            Clock: () => Clock.Utc, OwnerKey: OwnerKey, IsLuckEven: () => isLuckEven);
        server = GameServer.Start(served).GetAwaiter().GetResult();
    }

    public static QorNetWorkManager Server => QorNetWorkManager.Instance;

    /// <summary>Logged errors and warnings.</summary>
    public IEnumerable<string> Errors => run.Errors;

    static QorSceneBase? Shown => QorSceneManager.Instance?.DrawScene;

    /// <summary>Starts a new player and opens the map.</summary>
    public void Begin(string name)
    {
        LeaveTitle();
        Until(() => Shown is QorLoginScene { isNameInput: true });
        run.Seconds(2);
        var login = Objects.First<QorLoginScene>()!;
        login.NameInput!.Text = name;
        login.NameChangeOK();
        Until(() => Shown is QorStageSelectManager { InitStageSelect: false });
        run.Seconds(1);
        // Lessons lock the map and the first battles.
        for (var lesson = TutorialsType2.StartTutorial; lesson <= TutorialsType2.FinishTutorial; lesson++)
            User.SetTutorialsList(lesson);
        // Whoever plays on by hand finds the whole map.
        SlotMark.Novelties.Delete();
        Ask(Server.SaveUserTutorial);
    }

    /// <summary>Starts with the save slot that owns all items.</summary>
    public void BeginRich()
    {
        LeaveTitle();
        Until(() => Shown is QorLoginScene { SceneMove: false, StopAllTap: false } login && login.SLotName[2].Text != "");
        Objects.First<QorLoginScene>()!.TapSlotButton(Objects.First<QorLoginScene>()!.Button[2].Object);
        Until(() => Shown is QorStageSelectManager { InitStageSelect: false });
        run.Seconds(1);
    }

    /// <summary>Changes the aspect, as when a player turns the device.</summary>
    public static void TurnUpright()
    {
        QorSceneManager.Instance.FollowDevice();
        Screen.TurnDevice(Orientation.Portrait);
    }

    /// <summary>A room over the map, until all that slides has arrived.</summary>
    public void Open(SCENE room)
    {
        var map = Objects.First<QorStageSelectManager>()!;
        map.sController.StartRoutine(map.sController.ChangeAddingScene(room));
        Until(() => QorSceneManager.Instance is { AddScene: not null, isCreate: false } && QorSceneManager.Instance.AddScene.SceneMove == false);
        run.Seconds(3);
    }

    /// <summary>Opens a new map, so that parts left open by a room disappear.</summary>
    public void ReturnToMap()
    {
        QorSceneManager.Instance.ChangeScene(SCENE.STAGE_SELECT);
        run.Seconds(1);
        Until(() => Shown is QorStageSelectManager { InitStageSelect: false });
        run.Seconds(1);
    }

    public void Step(int frames = 1) => run.Frames(frames);

    /// <summary>One frame, whatever the game asks.</summary>
    public void Go()
    {
        TellManagers();
        run.Frames(1);
    }

    public void TakePicture(string path)
    {
        // Closes the explanations of a first visit.
        while (QorPopUpManager.Instance.CheckDrawtutorials())
        {
            QorPopUpManager.Instance.CloseHelp();
            run.Seconds(1);
        }
        // The map may have begun to tell something when the room was opened, which no player could do; its shade stays.
        foreach (var mask in Enum.GetValues<QorMaskManager.MaskType>())
            QorMaskManager.Instance.CloseMask(mask, 0);
        run.Frames(2);
        var eye = new SceneObject("Eye").With<Eye>(eye => eye.IsOpen = true);
        Until(() => eye.Seen != null);
        File.WriteAllBytes(path, eye.Seen!.ToPng());
        Objects.Destroy(eye.Object);
    }

    /// <summary>Asks the server, as a screen does, and waits for the answer.</summary>
    public ErrorCode Ask(Action<NetWorkCallBack> request)
    {
        ErrorCode? answer = null;
        request(code => answer = code);
        Until(() => answer != null);
        return answer!.Value;
    }

    /// <summary>Requests the player's inventory from the server.</summary>
    public void Refresh() => Ask(Server.GetStartGameData);

    /// <summary>Changes the player's record behind the game's back, to go on from the middle of a long game.</summary>
    public void Arrange(Action<Player> change)
    {
        server.Stop().Wait();
        Change(accounts => accounts.Look(User.GetFriendCode())!, change);
        server = GameServer.Start(served).GetAwaiter().GetResult();
        TellManagers();
        // The new server doesn't know the session: the game logs in again by itself.
        Refresh();
    }

    /// <summary>The player closes the game and begins it again at once.</summary>
    public void Restart()
    {
        var now = Clock.Utc;
        run.Dispose();
        run = Start(now);
    }

    /// <summary>The program dies and is started again: what it has not yet brought to the disk is lost, and the server hears nothing more.</summary>
    public void Crash()
    {
        // Waits for what is being written.
        Preferences.Refresh();
        var left = Kept(isOfServer: false);
        var now = Clock.Utc;
        WebRequest.Answer = _ => new() { Error = "The program has ended" };
        run.Dispose();
        PutBack(left, isOfServer: false);
        run = Start(now);
    }

    /// <summary>Records and settings as they are on the disk, to begin the same evening again with <see cref="Return"/>.</summary>
    public Dictionary<string, byte[]> Remember()
    {
        run.Dispose();
        server.Stop().Wait();
        var evening = Kept(null);
        server = GameServer.Start(served).GetAwaiter().GetResult();
        run = Start(null);
        return evening;
    }

    /// <inheritdoc cref="Remember"/>
    /// <param name="change">Of the rich player's record.</param>
    public void Return(Dictionary<string, byte[]> evening, DateTime time, Action<Player>? change)
    {
        run.Dispose();
        server.Stop().Wait();
        isLuckEven = false;
        PutBack(evening, null);
        if (change != null)
            Change(accounts => accounts.Players.Single(player => player.Slot == RichSlot), change);
        server = GameServer.Start(served).GetAwaiter().GetResult();
        run = Start(time);
    }

    /// <summary>From here on each throw of the server's dice falls alike, however many came before it.</summary>
    public void EvenLuck() => isLuckEven = true;

    /// <summary>Time in which a player reads, chooses and looks.</summary>
    public static void Pass(int seconds) => Clock.Fix(Clock.Utc.AddSeconds(seconds));

    public void Enter(SCENE scene, Func<bool> isThere)
    {
        QorSceneManager.Instance.ChangeScene(scene);
        Until(isThere);
        run.Seconds(1);
    }

    /// <summary>Plays in the medal house, each time for one medal, and leaves it.</summary>
    public void TurnReels(int spins)
    {
        Enter(SCENE.CASINO_SLOT, () => Objects.First<QorCasinoSlotScene>() is { SceneMove: false });
        for (var spin = 0; spin < spins; spin++)
        {
            Until(IsStill);
            Press("Lever");
        }
        Until(IsStill);
        Wait(Leave());

        static bool IsStill() =>
            Run.casinoInfo.casinoSlotData.slotState == SLOT_STATE.SS_BET && Objects.First<QorCasinoSlotScene>() is { IsBusy: false };

        static IEnumerator Leave()
        {
            yield return Vantoria.Engine.Wait.Seconds(1);
            Objects.First<QorCasinoSlotScene>()!.TapBack();
            yield return Vantoria.Engine.Wait.Seconds(2);
        }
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
        // Frames without a picture needn't be drawn.
        Graphics.IsWaiting = Host.Options.IsFilmed;
        if (QorPopUpManager.Instance?.DialogManager.Alive() is { isDialog: true })
            throw new InvalidOperationException(
                $"The game asks something after {Server.ErrorCode}: {string.Join(" | ",
                    Objects.All<Label>().Select(label => label.Text).Where(text => text != ""))}");
        return reached();
    }, seconds: 1500);

    public void Dispose()
    {
        run.Dispose();
        server.Stop().Wait();
        Scenes.Source = shipped;
        if (!isKept)
            home.Delete(true);
    }

    HeadlessRun Start(DateTime? time)
    {
        var started = new HeadlessRun(options);
        BattleGround.ReadLayers(built);
        if (time != null)
            Clock.Fix(time);
        return started;
    }

    /// <param name="isOfServer">Only the players' files, or only those of the device; null for both. What was downloaded is left out.</param>
    Dictionary<string, byte[]> Kept(bool? isOfServer) => home.GetFiles()
        .Where(file => file.Extension != ".lock" && (isOfServer ?? IsOfServer(file)) == IsOfServer(file))
        .ToDictionary(file => file.Name, file => File.ReadAllBytes(file.FullName));

    void PutBack(Dictionary<string, byte[]> files, bool? isOfServer)
    {
        foreach (var name in Kept(isOfServer).Keys.Except(files.Keys))
            File.Delete(Path.Combine(home.FullName, name));
        foreach (var (name, content) in files)
            File.WriteAllBytes(Path.Combine(home.FullName, name), content);
    }

    bool IsOfServer(FileInfo file) => file.Name.StartsWith(Path.GetFileNameWithoutExtension(served.Database), StringComparison.Ordinal);

    void Change(Func<Accounts, Player> find, Action<Player> change)
    {
        using var store = new Store(served.Database);
        var accounts = new Accounts(store);
        change(accounts.Find(find(accounts).Code)!.Player);
        accounts.Keep();
        store.Commit(accounts.Writes);
    }

    internal void LeaveTitle()
    {
        Until(() => Shown is QorTitleScene);
        run.Seconds(2);
        foreach (var terms in (string[])["AgreeRule_2", "AgreeRule2_2"])
            QorCryptPlayerPrefs.Instance.SetInt(terms, 1);
        for (var slot = 0; slot < QorUserData.SLOTS; slot++)
            QorOptionSettings.Instance.SetOptionLaungage(ScreenText.Language, slot);
        Objects.First<QorTitleScene>()!.TapScreen();
    }

    /// <summary>The world with a rich record at the top of everything.</summary>
    static string Fullest(string world, string copy)
    {
        const string rich = "2", levelOfPlayer = "100", levelOfThing = "5", copies = "99", mostOfMember = "12";
        Directory.CreateDirectory(copy);
        foreach (var file in Directory.GetFiles(world))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        Change("accounts.csv", "id", row =>
            (row["level"], row["coin"], row["charged_ticket"], row["friend_point"], row["medals"], row["shells"]) =
                (levelOfPlayer, "2000000000", "99999", "99999", "3000", "1000"));
        Change("account_items.csv", "account", row =>
        {
            var isGrowing = int.Parse(row["item_id"]) < 10_000;
            (row["item_level"], row["item_num"],
                row["master_flg"]) = (isGrowing ? levelOfPlayer : row["item_level"] is "" or "0" or "30" ? row["item_level"] : levelOfThing,
                    isGrowing ? mostOfMember : copies, "1");
        });
        // Guests and their weapons only come from their own bells.
        const int firstOfGuests = 25_000;
        File.AppendAllLines(Path.Combine(copy, "account_items.csv"), Units.All.Where(unit => unit.IsGuest)
            .SelectMany(unit => (string[])[$"{unit.Job},{mostOfMember},{levelOfPlayer}", $"{unit.WeaponId},{copies},{levelOfThing}"]).Distinct()
            .Select((thing, i) => $"{firstOfGuests + i},{rich},{thing},1"));
        return copy;

        void Change(string name, string key, Action<Dictionary<string, string>> change) => RoadGame.Change(Path.Combine(copy, name), row =>
        {
            if (row[key] == rich)
                change(row);
        });
    }

    /// <summary>Each row of a table of the server, by its columns.</summary>
    public static void Change(string path, Action<Dictionary<string, string>> change)
    {
        var lines = File.ReadAllLines(path);
        string[] columns = [.. lines[0].Split(',').Select(column => column.TrimStart('*').Split(':')[0])];
        for (var i = 1; i < lines.Length; i++)
        {
            var row = columns.Zip(lines[i].Split(',')).ToDictionary();
            change(row);
            lines[i] = string.Join(',', columns.Select(column => row[column]));
        }
        File.WriteAllLines(path, lines);
    }

    /// <summary>Gives the managers the server's address, as the program does.</summary>
    void TellManagers()
    {
        if (QorPatchManager.Instance is { } patches)
            patches.SaleUrl = server.Address + "patch/";
        if (QorNetWorkVariable.Instance is { } network && !network.ServerURL.StartsWith(server.Address, StringComparison.Ordinal))
        {
            network.ServerURL = network.serverUrlDefine[0] = network.serverUrlDefineHTTPS[0] = server.Address + "api/";
            network.OwnServer = (network.ServerURL, OwnerKey);
        }
    }
}
