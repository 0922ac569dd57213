using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text;
using Raylib_cs;

namespace Vantoria.Window.Tests.Players;

/// <summary>
/// The real program on a screen of its own, played with a real mouse and keyboard. Needs Xvfb, openbox, xdotool, xprop and ImageMagick, which
/// ./test names or installs.
/// </summary>
sealed class PlayedGame : IDisposable
{
    const int UsualDpi = 96;

    /// <summary>Drawing in software beside all other tests, the game may take many seconds for what is a moment on a player's machine.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(2);

    /// <summary>Starts a program with other settings than the tests have.</summary>
    const string GameStarter = "env";

    static readonly string folder = AppContext.BaseDirectory;

    /// <summary>Starts a game that was made to be given away; null for the one beside the tests.</summary>
    static readonly string? given = Environment.GetEnvironmentVariable("VANTORIA_PLAYED");

    readonly DirectoryInfo home = Directory.CreateTempSubdirectory("played");
    readonly StringBuilder log = new();
    readonly BlockingCollection<string> answers = [];
    readonly List<Process> running = [];
    readonly string[] options;
    readonly string display;
    readonly Process screen;
    readonly string pictures;
    Process game;
    int pictureCount;

    PlayedGame(int dpi, string[] options)
    {
        this.options = options;
        pictures = Path.Combine(home.FullName, "pictures");
        Directory.CreateDirectory(pictures);
        // The server takes a free number for its screen and tells it.
        screen = Start("Xvfb", "-displayfd", "1", "-screen", "0", "1400x900x24", "-nolisten", "tcp", "-noreset");
        display = ":" + screen.StandardOutput.ReadLine();
        // Where desktops leave the scale that the player has chosen in their settings.
        Tool("xprop", "-root", "-format", "RESOURCE_MANAGER", "8s", "-set", "RESOURCE_MANAGER", $"Xft.dpi: {dpi}");
        Start("openbox").BeginOutputReadLine();
        game = StartGame();
    }

    public string Log
    {
        get
        {
            lock (log)
                return log.ToString();
        }
    }

    /// <summary>Plays; a failure brings the log and a picture of the screen.</summary>
    public static void Play(Action<PlayedGame> steps, params string[] options) => Play(UsualDpi, steps, options);

    /// <inheritdoc cref="Play(Action{PlayedGame}, string[])"/>
    /// <param name="dpi">Dots per inch of the display: 144 is a scale of 150 %.</param>
    public static void Play(int dpi, Action<PlayedGame> steps, params string[] options)
    {
        using var game = new PlayedGame(dpi, options);
        try
        {
            steps(game);
            Assert.DoesNotContain("Error: ", game.Log);
            Assert.DoesNotContain("Exception: ", game.Log);
            if (given == null)
                return;
            game.TakePicture("end");
            game.KeepPictures("played");
        }
        catch (Exception e)
        {
            if (!game.screen.HasExited)
                game.TakePicture("failed");
            var seen = game.game.HasExited ? "nothing" : game.Describe();
            throw new InvalidOperationException(
                $"{e.Message}\nThe player sees {seen}\nPictures of each step: {game.KeepPictures("failed")}\nThe log:\n{game.Log}", e);
        }
    }

    public void WaitFor(string logged, int seconds = 300) => WaitFor(() => Log.Contains(logged), $"\"{logged}\" in the log", seconds);

    public static void WaitFor(Func<bool> test, string what, int seconds = 300)
    {
        var watch = Stopwatch.StartNew();
        while (!test())
        {
            Assert.True(watch.Elapsed.TotalSeconds < seconds, $"No {what} within {seconds} seconds");
            Thread.Sleep(50);
        }
    }

    /// <summary>
    /// In the window's pixels, x and y from the upper left. As short as a tap on a touchpad: it begins and ends between two frames.
    /// </summary>
    public void Click(params ReadOnlySpan<int> place) =>
        Tool("xdotool", "mousemove", "--window", FindWindow(), place[0].ToString(), place[1].ToString(), "mousedown", "1", "mouseup", "1");

    public void Point(int x, int y)
    {
        Move(x, y);
        WaitFrames();
    }

    void Move(int x, int y) => Tool("xdotool", "mousemove", "--window", FindWindow(), x.ToString(), y.ToString());

    /// <summary>As if its border were dragged.</summary>
    public void Resize(int width, int height) => Tool("xdotool", "windowsize", "--sync", FindWindow(), width.ToString(), height.ToString());

    /// <summary>Presses at the first place, x and y, and lets go at the last.</summary>
    public void Drag(params ReadOnlySpan<int> places)
    {
        for (var i = 0; i < places.Length; i += 2)
        {
            Move(places[i], places[i + 1]);
            if (i == 0)
                Tool("xdotool", "mousedown", "1");
            WaitFrames();
        }
        Tool("xdotool", "mouseup", "1");
    }

    /// <summary>Clicks a button that leads on, as soon as it has come to rest, and again when nothing happens, as people do.</summary>
    public void Touch(string button, int seconds = 300)
    {
        var place = "";
        var clicked = false;
        WaitFor(() =>
        {
            var before = place;
            place = Ask(button);
            if (place == "" && clicked)
                return true;
            if (place != "" && place == before)
            {
                if (!clicked)
                    TakePicture(button);
                Click(Numbers(place));
                clicked = true;
                place = "";
                Thread.Sleep(1000);
            }
            Thread.Sleep(250);
            return false;
        }, $"button {button}, or it does nothing", seconds);
    }

    /// <summary>The game looks at the mouse once a frame, and frames are slow without a graphics card.</summary>
    void WaitFrames()
    {
        for (var i = 0; i < 2; i++)
            Ask("");
    }

    /// <summary>A game that stands still must not hide what has gone wrong before.</summary>
    string Describe()
    {
        try
        {
            return $"{Ask("buttons")} and the words {Ask("texts")}";
        }
        catch (TimeoutException e)
        {
            return e.Message;
        }
    }

    /// <summary>The possible questions are in <see cref="Witness"/>.</summary>
    public string Ask(string question)
    {
        game.StandardInput.WriteLine(question);
        return answers.TryTake(out var answer, patience) ? answer
            : throw new TimeoutException($"The game stands still when asked for {question}");
    }

    public static int[] Numbers(string answer) => [.. answer.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    /// <summary>Ends the process without warning, like a crash or an empty battery.</summary>
    public void Kill()
    {
        TakePicture("killed");
        game.Kill();
        game.WaitForExit();
    }

    /// <summary>Starts again with the last run's files.</summary>
    public void StartAgain()
    {
        lock (log)
            log.Clear();
        game = StartGame();
    }

    /// <summary>
    /// Opens another copy beside this one and plays on there. The returned action closes the first copy, like a system that shuts down.
    /// </summary>
    public Action OpenSecond()
    {
        var first = game;
        StartAgain();
        return () =>
        {
            Tool("kill", first.Id.ToString());
            Assert.True(first.WaitForExit(patience), "The first copy does not end");
        };
    }

    /// <summary>Presses again when nothing happens, as people do: a window that changes is without the keys for a moment.</summary>
    public void Key(string name, Func<bool> until, string what) => WaitFor(() =>
    {
        Key(name);
        for (var watch = Stopwatch.StartNew(); !until(); Thread.Sleep(50))
            if (watch.Elapsed.TotalSeconds > 20)
                return false;
        return true;
    }, what);

    public void Key(string name) => Tool("xdotool", "key", "--delay", "150", name);

    public void Minimise() => Tool("xdotool", "windowminimize", FindWindow());

    public void Restore() => Tool("xdotool", "windowmap", FindWindow(), "windowactivate", FindWindow());

    /// <summary>By the window manager, as the button in the window's title does.</summary>
    public void Close() => Key("alt+F4");

    /// <summary>As when the computer is shut down while somebody plays.</summary>
    public void LoseDisplay() => screen.Kill();

    /// <summary>Whether the settings have been written.</summary>
    public bool HasSaved => Directory.EnumerateFiles(home.FullName, "preferences.json", SearchOption.AllDirectories).Any();

    /// <summary>Closes the terminal that the game was started from.</summary>
    public void HangUp() => Tool("kill", "-HUP", game.Id.ToString());

    public (int Width, int Height) WindowSize()
    {
        var lines = Tool("xdotool", "getwindowgeometry", "--shell", FindWindow()).Split('\n');
        int Value(string name) => int.Parse(lines.Single(line => line.StartsWith(name)).Split('=')[1]);
        return (Value("WIDTH="), Value("HEIGHT="));
    }

    /// <summary>The mean colour of the whole window, each part from 0 to 255.</summary>
    public (int R, int G, int B) MeanColor()
    {
        var file = Path.Combine(home.FullName, "mean.png");
        Tool("import", "-window", FindWindow(), "-resize", "1x1!", "-depth", "8", file);
        var image = Raylib.LoadImage(file);
        var color = Raylib.GetImageColor(image, 0, 0);
        Raylib.UnloadImage(image);
        return (color.R, color.G, color.B);
    }

    public int WaitForEnd()
    {
        Assert.True(game.WaitForExit(patience), "The game does not end");
        return game.ExitCode;
    }

    public void Dispose()
    {
        running.Reverse();
        foreach (var process in running)
        {
            if (!process.HasExited)
                process.Kill(entireProcessTree: true);
            process.WaitForExit();
            process.Dispose();
        }
        home.Delete(recursive: true);
    }

    string FindWindow() => Tool("xdotool", "search", "--sync", "--all", "--pid", game.Id.ToString(), "--name", "^Vantoria$").Split('\n')[0];

    void TakePicture(string name) => Tool("import", "-window", "root", Path.Combine(pictures, $"{++pictureCount:00} {name}.png"));

    /// <summary>Copies them, because folders can't be moved to another disk, where temporary files often lie.</summary>
    string KeepPictures(string name)
    {
        var kept = Path.Combine(folder, name);
        if (Directory.Exists(kept))
            Directory.Delete(kept, recursive: true);
        Directory.CreateDirectory(kept);
        foreach (var picture in Directory.GetFiles(pictures))
            File.Copy(picture, Path.Combine(kept, Path.GetFileName(picture)));
        return kept;
    }

    Process StartGame()
    {
        string[] program = given == null ? ["dotnet", Path.Combine(folder, "Vantoria.dll")] : [given];
        // Tests that are run by nohup ignore a closed terminal and would hand that on.
        var started = Start(GameStarter, ["--default-signal=HUP", .. program, .. options]);
        started.OutputDataReceived += (_, line) => Note(line.Data ?? "");
        started.BeginOutputReadLine();
        return started;
    }

    void Note(string line)
    {
        if (line.StartsWith(Witness.Answer))
            answers.Add(line[Witness.Answer.Length..]);
        else
            lock (log)
                log.AppendLine(line);
    }

    string Tool(string name, params string[] arguments)
    {
        using var tool = Start(name, arguments);
        var answer = tool.StandardOutput.ReadToEndAsync();
        Assert.True(answer.Wait(patience) && tool.WaitForExit(patience), $"{name} does not end");
        running.Remove(tool);
        Assert.True(tool.ExitCode == 0, $"{name} {string.Join(' ', arguments)} fails");
        return answer.Result;
    }

    Process Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments)
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            WorkingDirectory = folder,
        };
        start.Environment["DISPLAY"] = display;
        start.Environment["LIBGL_ALWAYS_SOFTWARE"] = "1";
        if (program == GameStarter)
            start.Environment["DOTNET_STARTUP_HOOKS"] = typeof(Witness).Assembly.Location;
        foreach (var place in (ReadOnlySpan<string>)["HOME", "XDG_CONFIG_HOME", "XDG_DATA_HOME"])
            start.Environment[place] = home.FullName;
        var process = Process.Start(start) ?? throw new InvalidOperationException($"{program} does not start");
        running.Add(process);
        return process;
    }
}
