using System.Runtime.InteropServices;
using Vantoria.Game;
using Vantoria.Server;

namespace Vantoria.Desktop;

/// <summary>Runs the game in a window from its first screen to its clean end.</summary>
static class GameHost
{
    /// <summary>Whether the game was last seen upright, in the player's settings.</summary>
    const string UprightKey = "HeldUpright";

    static string shownScene = "";
    static bool wasUpright;

    public static int Run(CommandLine line)
    {
        var packed = ServerLink.FindWorld();
        // A working copy keeps them where they are packed.
        if (packed != null && !File.Exists(Path.Combine(App.ContentFolder, "BuiltIn.bundle")))
            App.ContentFolder = Path.Combine(packed, "program");
        if (!Directory.Exists(App.ContentFolder) || line.Server == null && packed == null)
            return Fail($"The game's own files are missing. {CommandLine.Remedy}");
        if (line.Battle > 0 && packed != null)
            AwaitWorld(packed);
        // Logs the reason before any exception, in any thread, ends the process.
        AppDomain.CurrentDomain.UnhandledException += (_, crash) => Log.Exception((Exception)crash.ExceptionObject);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        // The terminal that it was started from is closed.
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit);

        BuiltIn.IsIncomplete = packed != null && PackingSign.Read(packed) != null;
        App.Version = typeof(GameHost).Assembly.GetName().Version!.ToString(3);
        App.PackageId = "vantoria.client";
        Device.Kind = line.IsTouch ? DeviceKind.Android : DeviceKind.Desktop;
        TdConsole.awsConfig.Set(line.Diagnostics, Variable("VANTORIA_STORE_KEY"), Variable("VANTORIA_STORE_SECRET"));
        try
        {
            Host.Start(OptionsFor(line));
        }
        catch (InvalidDataException fault)
        {
            // Without its pictures and letters the game can't even ask.
            Log.Write(fault.Message);
            return Fail($"The game's own files are damaged. {CommandLine.Remedy}");
        }
        CloseDataFolder();
        PrepareFirstScreen(line);

        using var server = new ServerLink(line);
        Host.On(FramePhase.Input, server.TellManagers);
        if (line.Battle > 0)
            Host.On(FramePhase.Pointer, () => StartBattle(line, server));
        Host.On(FramePhase.Pointer, TurnDevice);
        Host.On(FramePhase.End, NoteScene);
        Host.On(FramePhase.End, NoteOrientation);
        Host.Loop();
        return 0;
    }

    static HostOptions OptionsFor(CommandLine line) => new()
    {
        Window = true,
        DataFolder = DataFolder(line),
        GameAssemblies = [typeof(GameAssembly).Assembly],
        FirstScene = line.Battle > 0 ? "BattleTest" : "Logo",
        NextScenes = line.Battle > 0 ? [] : ["Caution", "login"],
        NextPictures = line.Battle > 0 ? [] : ["title_scene", "title_word", "title_banner", "ui"],
    };

    /// <summary>The engine runs, and nothing is seen yet.</summary>
    static void PrepareFirstScreen(CommandLine line)
    {
        OlderScreens.AreShown = line.HasOlderScreens;
        if (line.Diagnostics != null)
        {
            // Also for a battle that begins without the title.
            TdConsole.Instance.Initialize();
            DebugConsole.Open();
        }
        Foresight.Open();
        Garbage.IsPostponed = true;
        // The first screens stay as the device was held last; the game unlocks the others with the player's settings.
        wasUpright = Preferences.GetInt(UprightKey) == 1;
        Screen.TurnDevice(Screen.Orientation = wasUpright ? Orientation.Portrait : Orientation.LandscapeLeft);
        if (line.LaunchedFrom is { } partner)
            Preferences.SetInt(partner, 1);
    }

    /// <summary>Without its files the game can't open a window to say it in.</summary>
    static int Fail(string text)
    {
        Log.Open();
        Log.Write(text);
        SystemBox.ShowFault(text);
        return 1;
    }

    /// <summary>No title tells in front of a battle how far the packing is: the window would stay black for a minute.</summary>
    static void AwaitWorld(string packed)
    {
        if (PackingSign.Read(packed) == null)
            return;
        Console.WriteLine("The battle opens when the world is packed.");
        while (PackingSign.Read(packed) != null && !PackingSign.IsDeserted(packed))
            Thread.Sleep(200);
    }

    static string Variable(string name) => Environment.GetEnvironmentVariable(name) ?? "";

    /// <summary>Null for the usual one. A battle without a login leaves the player's own records and interrupted battles alone.</summary>
    static string? DataFolder(CommandLine line)
    {
        var profile = line.Profile ?? line.ServerProfile;
        var suffix = (profile != null ? "-" + profile : "") + (line.Battle > 0 ? "-trial" : "");
        return suffix == "" ? null : App.DataFolder + suffix;
    }

    /// <summary>Closes the data folder to other users of the machine: login ids and records stand in it.</summary>
    static void CloseDataFolder()
    {
        if (OperatingSystem.IsWindows())
            return;
        try
        {
            File.SetUnixFileMode(App.DataFolder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"The data folder stays open to others: {fault.Message}");
        }
    }

    /// <summary>Ends the program as the close button does: at the end of a frame, with everything saved.</summary>
    static void Quit(PosixSignalContext signal)
    {
        signal.Cancel = true;
        App.Quit();
    }

    /// <summary>The scene waits for the server, which gives it the world's bundles.</summary>
    static void StartBattle(CommandLine line, ServerLink server)
    {
        if (!server.IsReady || Objects.First<QorBattleTest3>() is not { Enabled: false } test)
            return;
        (test.startWaveNo, test.exWaveTest) = (line.Wave, line.HasExtraBoss);
        if (line.Party is [_, ..] party)
            (test.npcJob1, test.npcJob2, test.npcJob3, test.npcJob4) = FirstFour(party);
        (test.npcWeapon1, test.npcWeapon2, test.npcWeapon3, test.npcWeapon4) = FirstFour(line.Weapons);
        // Only pets reach higher levels.
        var wornLevel = Math.Min(line.GearLevel, QorDynamicStatusManager.Instance.MaxItemLevel);
        if (line.Weapon > 0)
            (test.playerWeaponItemId, test.playerWeaponItemLevel) = (line.Weapon, wornLevel);
        if (line.Dress > 0)
            (test.playerPrincessItemId, test.playerPrincessItemLevel) = (line.Dress, wornLevel);
        if (line.Pet > 0)
            (test.playerSupporterID, test.playerSupporterLv) = (line.Pet, line.GearLevel);
        test.Begin(line.Battle, line.Level, line.Rank, line.Kind);

        static (int, int, int, int) FirstFour(int[] numbers) =>
            (numbers.ElementAtOrDefault(0), numbers.ElementAtOrDefault(1), numbers.ElementAtOrDefault(2), numbers.ElementAtOrDefault(3));
    }

    static void TurnDevice()
    {
        if (!Input.KeyDown(Key.F9))
            return;
        QorSceneManager.Instance?.FollowDevice();
        // From the way that is seen: a key pressed on a screen that doesn't turn must not have to be taken back.
        Screen.TurnDevice(Screen.Orientation == Orientation.Portrait ? Orientation.LandscapeLeft : Orientation.Portrait);
    }

    static void NoteOrientation()
    {
        var isUpright = Screen.Height > Screen.Width;
        if (isUpright == wasUpright)
            return;
        wasUpright = isUpright;
        Preferences.SetInt(UprightKey, isUpright ? 1 : 0);
    }

    /// <summary>Notes each scene in the log after its first picture, so that a report shows how far the player came.</summary>
    static void NoteScene()
    {
        if (shownScene == Scenes.ActiveName)
            return;
        shownScene = Scenes.ActiveName;
        Log.Note($"Shows {shownScene}");
    }
}
