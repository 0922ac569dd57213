using System.Net.Sockets;
using Vantoria.Server;

namespace Vantoria.Desktop;

/// <summary>The server that the game talks to: the one that the player named, or one of the game's own inside this process.</summary>
sealed class ServerLink : IDisposable
{
    const string UsualAddress = "http://127.0.0.1:8620/";

    static readonly TimeSpan patience = TimeSpan.FromSeconds(5);

    const int CannotSaveText = 2000000218, DamagedText = 2000000219, NewerText = 2000000220, YesText = 2000000110, NoText = 2000000111;

    readonly ServerOptions? options;
    Task<RunningServer>? own;
    string? address;

    // They come with the main scene, and anew with each restart of the game.
    QorPatchManager? toldPatches;
    QorNetWorkVariable? toldNetwork;

    public ServerLink(CommandLine line)
    {
        address = line.Server;
        if (address != null)
            return;
        var packed = FindWorld();
        if (packed == null)
        {
            Log.Error("The game's world has not been packed: start it with ./play");
            return;
        }
        var players = Path.Combine(App.DataFolder, "players.db");
        options = new(Path.Combine(packed, "world"), Path.Combine(packed, "patch"), players, FailOnce: line.FailOnce);
        own = Start(options);
    }

    /// <summary>Its managers know where it is.</summary>
    public bool IsReady => address != null && toldPatches != null;

    /// <summary>Each frame: managers learn the address before they first use it.</summary>
    public void TellManagers()
    {
        address ??= own is { IsCompletedSuccessfully: true } ? own.Result.Address : null;
        // The texts come with the managers.
        if (own is { IsFaulted: true } && QorPatchManager.Instance != null)
            AskToStartAgain();
        if (address == null)
            return;
        // News, terms and their like are texts and tables of the world, which was packed for the usual place.
        App.Server = (UsualAddress, address);
        if (QorPatchManager.Instance is { } patches && patches != toldPatches)
        {
            toldPatches = patches;
            patches.SaleUrl = address + "patch/";
        }
        if (QorNetWorkVariable.Instance is { } network && network != toldNetwork)
        {
            toldNetwork = network;
            network.ServerURL = network.serverUrlDefine[0] = network.serverUrlDefineHTTPS[0] = address + "api/";
        }
    }

    public void Dispose()
    {
        if (own is { IsCompletedSuccessfully: true })
            own.Result.Stop().Wait(patience);
    }

    /// <summary>Without its server the game would only complain about the connection.</summary>
    void AskToStartAgain()
    {
        var cause = own!.Exception!.GetBaseException();
        var fault = (cause as RecordsException)?.Fault ?? RecordsFault.NotWritable;
        Log.Exception(cause);
        own = null;
        var (texts, yes) = (QorDataTableManager.Instance, QorDataTableManager.Instance.GetText(YesText));
        var text = texts.GetText(fault switch { RecordsFault.Damaged => DamagedText, RecordsFault.Newer => NewerText, _ => CannotSaveText });
        if (fault == RecordsFault.Damaged && Rescue.NewestCopy(options!.Database) is { } day)
            text += $" ({day})";
        Device.Alerts.Show(Graphics.Title, $"{text}\n{App.DataFolder}", yes, texts.GetText(NoText), answer =>
        {
            if (answer == yes)
                own = Start(options!, mends: fault == RecordsFault.Damaged);
            else
                App.Quit();
        });
    }

    static async Task<RunningServer> Start(ServerOptions options, bool mends = false)
    {
        // The window's first frames do not wait for it.
        await Task.Yield();
        if (mends)
            Rescue.Replace(options.Database);
        try
        {
            return await GameServer.Start(options);
        }
        catch (Exception e) when (e is IOException or SocketException)
        {
            // Another copy of the game has the usual port, or some other program.
            return await StartBeside(options);
        }
    }

    static async Task<RunningServer> StartBeside(ServerOptions options)
    {
        try
        {
            return await GameServer.Start(options with { Port = 0 });
        }
        catch (IOException) when (IsServed(options.Port))
        {
            // Only one server may write the players' file: this copy plays on the other one's.
            return new RunningServer($"http://127.0.0.1:{options.Port}/", () => Task.CompletedTask);
        }
    }

    static bool IsServed(int port)
    {
        try
        {
            using var visit = new TcpClient("127.0.0.1", port);
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }

    /// <summary>The out folder of the working copy from which the program was built.</summary>
    static string? FindWorld()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var packed = Path.Combine(folder.FullName, "out");
            if (Directory.Exists(Path.Combine(packed, "world")))
                return packed;
        }
        return null;
    }
}
