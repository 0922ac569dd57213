using System.Diagnostics;
using System.Text;
using Raylib_cs;

namespace Vantoria.Window.Tests;

/// <summary>
/// The real program on a screen of its own, played with a real mouse and keyboard. Needs Xvfb, openbox, xdotool and ImageMagick, which
/// ./test names or installs.
/// </summary>
sealed class PlayedGame : IDisposable
{
    static readonly string folder = AppContext.BaseDirectory;

    readonly DirectoryInfo home = Directory.CreateTempSubdirectory("played");
    readonly StringBuilder log = new();
    readonly List<Process> running = [];
    readonly string display;
    readonly Process game;

    PlayedGame(string[] options)
    {
        // The server takes a free number for its screen and tells it.
        var screen = Start("Xvfb", "-displayfd", "1", "-screen", "0", "1400x900x24", "-nolisten", "tcp");
        display = ":" + screen.StandardOutput.ReadLine();
        Start("openbox").BeginOutputReadLine();
        game = Start("dotnet", [Path.Combine(folder, "Vantoria.dll"), .. options]);
        game.OutputDataReceived += (_, line) =>
        {
            lock (log)
                log.AppendLine(line.Data);
        };
        game.BeginOutputReadLine();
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
    public static void Play(Action<PlayedGame> steps, params string[] options)
    {
        using var game = new PlayedGame(options);
        try
        {
            steps(game);
            Assert.DoesNotContain("Error: ", game.Log);
            Assert.DoesNotContain("Exception: ", game.Log);
        }
        catch (Exception e)
        {
            var picture = Path.Combine(folder, "failed.png");
            game.TakePicture(picture);
            throw new InvalidOperationException($"{e.Message}\nThe screen: {picture}\nThe log:\n{game.Log}", e);
        }
    }

    public void WaitFor(string logged, int seconds = 30) => WaitFor(() => Log.Contains(logged), $"\"{logged}\" in the log", seconds);

    public static void WaitFor(Func<bool> test, string what, int seconds = 30)
    {
        var watch = Stopwatch.StartNew();
        while (!test())
        {
            Assert.True(watch.Elapsed.TotalSeconds < seconds, $"No {what} within {seconds} seconds");
            Thread.Sleep(50);
        }
    }

    /// <summary>In the window's pixels, from the upper left.</summary>
    public void Click(int x, int y)
    {
        Tool("xdotool", "mousemove", "--window", FindWindow(), x.ToString(), y.ToString());
        // The game looks at the mouse once a frame, and frames are slow without a graphics card.
        Tool("xdotool", "mousedown", "1");
        Thread.Sleep(150);
        Tool("xdotool", "mouseup", "1");
    }

    public void Key(string name) => Tool("xdotool", "key", "--delay", "150", name);

    public void Minimise() => Tool("xdotool", "windowminimize", FindWindow());

    public void Restore() => Tool("xdotool", "windowmap", FindWindow(), "windowactivate", FindWindow());

    /// <summary>By the window manager, as the button in the window's title does.</summary>
    public void Close() => Key("alt+F4");

    /// <summary>As a system that shuts down does.</summary>
    public void Terminate() => Tool("kill", game.Id.ToString());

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
        Assert.True(game.WaitForExit(TimeSpan.FromSeconds(15)), "The game does not end");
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

    string FindWindow() => Tool("xdotool", "search", "--sync", "--name", "^Vantoria$").Split('\n')[0];

    void TakePicture(string path) => Tool("import", "-window", "root", path);

    string Tool(string name, params string[] arguments)
    {
        using var tool = Start(name, arguments);
        var answer = tool.StandardOutput.ReadToEnd();
        Assert.True(tool.WaitForExit(TimeSpan.FromSeconds(20)), $"{name} does not end");
        running.Remove(tool);
        Assert.True(tool.ExitCode == 0, $"{name} {string.Join(' ', arguments)} fails");
        return answer;
    }

    Process Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, WorkingDirectory = folder };
        start.Environment["DISPLAY"] = display;
        start.Environment["LIBGL_ALWAYS_SOFTWARE"] = "1";
        foreach (var place in (ReadOnlySpan<string>)["HOME", "XDG_CONFIG_HOME", "XDG_DATA_HOME"])
            start.Environment[place] = home.FullName;
        var process = Process.Start(start) ?? throw new InvalidOperationException($"{program} does not start");
        running.Add(process);
        return process;
    }
}
