using Vantoria.Server;

namespace Vantoria.Desktop;

/// <summary>The server that the game talks to: the one that the player named, or one of the game's own inside this process.</summary>
sealed class ServerLink : IDisposable
{
    const string UsualAddress = "http://127.0.0.1:8620/";

    /// <summary>What managers are told until there is a server. At the usual address another one may answer.</summary>
    const string Nowhere = "http://127.0.0.1:1/";

    /// <summary>Downloads are tried again once a second before the player is asked.</summary>
    const int SecondsToTakeOver = 5;

    const int CannotSaveText = 2000000218, DamagedText = 2000000219, MissingText = 2000000228, NewerText = 2000000220,
        NoAnswerText = 2000000221, WorldText = 2000000222, FolderText = 2000000229;

    /// <summary>Seconds between two looks at how far the packing is.</summary>
    const float LookPause = 0.25f;

    const int YesText = 2000000110, NoText = 2000000111, NotPackedText = 2000000223, BehindText = 2000000224,
        QuitText = 2000000002, CloseText = 2000000217;

    readonly CommandLine line;
    readonly string players = Path.Combine(App.DataFolder, "players.db");

    /// <summary>What the game waits for, and plays on without another server. Null when there is nothing to wait for, and no own server.</summary>
    string? packed;

    OwnServer? own;

    /// <summary>Null until there is a server to play on.</summary>
    string? address;

    bool isAsking, hasToldLoss;
    float nextLook;

    // They come with the main scene, and anew with each restart of the game.
    QorPatchManager? toldPatches;
    QorNetWorkVariable? toldNetwork;

    public ServerLink(CommandLine line)
    {
        this.line = line;
        packed = line.Server == null || BuiltIn.IsIncomplete ? FindWorld() : null;
    }

    /// <summary>True when the game's managers know the server's address.</summary>
    public bool IsReady => address != null && toldPatches != null;

    /// <summary>Called in each frame, because managers must know the address before they first use it.</summary>
    public void TellManagers()
    {
        if (packed != null && own == null)
            StartWhenPacked(packed);
        // The texts come with the managers.
        if (own is { Fault: { } fault } && !isAsking && QorPatchManager.Instance != null)
            AskToStartAgain(fault);
        if (own is { IsBehind: true } && !hasToldLoss && QorPatchManager.Instance != null)
            TellLoss();
        // This game may have used the server of another copy, which has been closed.
        if ((packed == null ? line.Server : own?.Address) is { } present && present != address)
        {
            Log.Write($"Plays on {present}");
            (address, toldPatches, toldNetwork) = (present, null, null);
            // Only now, because downloads would fail before.
            QorPatchManager.Packing = null;
        }
        // News, terms and their like are texts and tables of the world, which was packed for the usual place.
        var server = address ?? Nowhere;
        App.Server = (UsualAddress, server);
        if (QorPatchManager.Instance is { } patches && patches != toldPatches)
        {
            toldPatches = patches;
            patches.SaleUrl = server + "patch/";
            // One of these servers is back within seconds when another copy of the game closes that has served both.
            if (own != null)
                patches.autoRetryCount = SecondsToTakeOver;
        }
        if (QorNetWorkVariable.Instance is { } network && network != toldNetwork)
        {
            toldNetwork = network;
            network.ServerURL = network.serverUrlDefine[0] = network.serverUrlDefineHTTPS[0] = server + "api/";
            if (own != null)
                network.OwnServer = (network.ServerURL, own.OwnerKey);
        }
    }

    public void Dispose() => own?.Stop();

    /// <summary>The window may have been opened while the world was still being packed.</summary>
    void StartWhenPacked(string packed)
    {
        if (Time.RealNow < nextLook)
            return;
        nextLook = Time.RealNow + LookPause;
        if (PackingSign.Read(packed) is not { } progress)
        {
            BuiltIn.Complete();
            if (line.Server != null)
            {
                this.packed = null;
                return;
            }
            ServerLog.Write = Log.Warn;
            own = new(new(Path.Combine(packed, "world"), Path.Combine(packed, "patch"), players, FailOnce: line.FailOnce,
                HasDemo: line.HasDemo, ReadsAhead: true));
            own.Start();
            return;
        }
        QorPatchManager.Packing ??= new();
        QorPatchManager.Packing.Look(progress.Made, progress.All, progress.Seconds, Time.RealNow);
        if (isAsking || QorPatchManager.Instance == null || !PackingSign.IsDeserted(packed))
            return;
        isAsking = true;
        Log.Error("Packing ended before the game's world was whole");
        QorOptionSettings.Instance.Alive()?.LoadOptionLaungage();
        var texts = QorDataTableManager.Instance;
        Device.Alerts.Show(Graphics.Title, texts.GetText(NotPackedText), texts.GetText(QuitText), null, _ => App.Quit());
    }

    void TellLoss()
    {
        hasToldLoss = true;
        QorOptionSettings.Instance.Alive()?.LoadOptionLaungage();
        var texts = QorDataTableManager.Instance;
        Device.Alerts.Show(Graphics.Title, texts.GetText(BehindText), texts.GetText(CloseText), null, _ => { });
    }

    /// <summary>Asks the player to start again: without its server the game would only complain about the connection.</summary>
    void AskToStartAgain(Exception cause)
    {
        isAsking = true;
        Log.Exception(cause);
        var fault = (cause as RecordsException)?.Fault;
        // The title does it later, and the question comes before.
        QorOptionSettings.Instance.Alive()?.LoadOptionLaungage();
        var (texts, yes) = (QorDataTableManager.Instance, QorDataTableManager.Instance.GetText(YesText));
        var text = texts.GetText(fault switch
        {
            null when cause is InvalidDataException => WorldText,
            RecordsFault.Damaged => DamagedText,
            RecordsFault.Missing => MissingText,
            RecordsFault.Newer => NewerText,
            RecordsFault.InUse => NoAnswerText,
            RecordsFault.Folder => FolderText,
            _ => CannotSaveText,
        });
        var canMend = fault is RecordsFault.Damaged or RecordsFault.Missing;
        if (canMend && Rescue.NewestCopy(players) is { } day)
            text += $" ({day})";
        // Whoever installs the game anew must not take the folder with his records for the damaged one.
        var place = cause is InvalidDataException ? packed : App.DataFolder;
        Device.Alerts.Show(Graphics.Title, $"{text}\n{place}", yes, texts.GetText(NoText), answer =>
        {
            isAsking = false;
            if (answer == yes)
                own!.Start(mendsRecords: canMend);
            else
                App.Quit();
        });
    }

    /// <summary>The folder out beside the program, or that of the working copy from which it was built. Null without a world.</summary>
    public static string? FindWorld()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var packed = Path.Combine(folder.FullName, "out");
            if (Directory.Exists(Path.Combine(packed, "world")) || PackingSign.Read(packed) != null)
                return packed;
        }
        return null;
    }
}
