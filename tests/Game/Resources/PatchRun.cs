/*
 * Provides the server and the game that the patch tests work with. The constructor copies the
 * packed bundles into a temporary folder and starts a server on it; StartGame builds a headless
 * game whose player folder lies in the same place, so its cache outlives a restart. Tests change
 * what the server offers by rewriting its files, load through Patches or Read, and inspect
 * Downloads, CachedFiles and Dialog. Run, Patches, Tables and Dialog can be used only after a
 * first StartGame.
 */
using System.Security.Cryptography;
using Vantoria.Server;

namespace Vantoria.Game.Tests.Resources;

/// <summary>A real patch server, and a game that can be started again and again on the same disk.</summary>
sealed class PatchRun : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vantoria-patch-");
    readonly string bundles;
    readonly RunningServer server;
    HeadlessRun? run;
    QorDialogManager dialogs = null!;

    public PatchRun()
    {
        bundles = folder.CreateSubdirectory("patch/android").FullName;
        // Tests overwrite bundles and lists, so they work on copies and leave the packed world as
        // it is for the others.
        foreach (var file in Directory.GetFiles(PackedWorld.Bundles))
            File.Copy(file, Path.Combine(bundles, Path.GetFileName(file)));
        // Port 0 lets the system choose a free port, so the address is known only from the running
        // server. A constructor cannot await, hence the blocking call.
        server = GameServer.Start(new(PackedWorld.Tables, Path.Combine(folder.FullName, "patch"),
            Path.Combine(folder.FullName, "players.db"), Port: 0))
            .GetAwaiter().GetResult();
    }

    public HeadlessRun Run => run!;

    public QorPatchManager Patches { get; private set; } = null!;

    public QorDataTableManager Tables { get; private set; } = null!;

    /// <summary>Bundles that this run of the game has downloaded, by the ends of their addresses.</summary>
    public List<string> Downloads { get; } = [];

    /// <summary>Replacements for the server's next answers about bundles.</summary>
    public Queue<WebReply> Faults { get; } = [];

    /// <summary>
    /// Searches the whole folder, yet finds just the game's cache, because the published bundles
    /// end in .csv.
    /// </summary>
    public string[] CachedFiles => Directory.GetFiles(folder.FullName, "*.bundle", SearchOption.AllDirectories);

    public void StartGame(Action<QorPatchManager>? set = null)
    {
        run?.Dispose();
        Downloads.Clear();
        run = new HeadlessRun(new() { DataFolder = Path.Combine(folder.FullName, "player") });
        // Null lets a request go on to the real server. Addresses with .csv are recorded even when
        // a fault replaces the answer, so a failed attempt and its repetition count as two.
        WebRequest.Answer = call =>
        {
            if (!call.Address.StartsWith(server.Address, StringComparison.Ordinal) || !call.Address.Contains(".csv", StringComparison.Ordinal))
                return null;
            Downloads.Add(call.Address.Split('/')[^1]);
            return Faults.TryDequeue(out var fault) ? fault : null;
        };
        run.Make<QorCryptPlayerPrefs>();
        run.Make<QorOptionSettings>();
        Tables = run.Make<QorDataTableManager>(tables =>
        {
            (tables.IsAssetBundleLoading, tables.noAwakeLoading) = (true, true);
            tables.textDataEntryArray = [new() { textTableName = "texts", andOverId = 0, andUnderId = int.MaxValue }];
        });
        // Each text is its own name.
        var texts = Enum.GetValues<QorPatchManager.ErrorTextCode>().Select(id => $"{{\"id\":{(int)id},\"mText_JPN\":\"{id}\"}}");
        Tables.LoadTextTable("texts", "id", Text("texts", $"[{string.Join(',', texts)}]"));
        dialogs = run.Make<QorDialogManager>(manager => (manager.YesNO, manager.OK) = (DialogOf<QorDialogYesNO>(), DialogOf<QorDialogOK>()));
        run.Make<QorPopUpManager>(popUps => popUps.DialogManager = dialogs);
        Patches = run.Make<QorPatchManager>(patches =>
        {
            patches.SaleUrl = server.Address + "patch/";
            (patches.enableMD5HashCheck, patches.loadingResourcePatchList, patches.systemRetryDialog) = (true, false, false);
            // Runs last, so a test can override the settings above or build on them, as with
            // SaleUrl.
            set?.Invoke(patches);
        });
    }

    /// <summary>Kind and text of the open dialog; empty when there is none.</summary>
    public string Dialog => dialogs.isDialog ? $"{dialogs.DialogType} {dialogs.DialogBaseList[^1].Text.Text}" : "";

    /// <summary>
    /// Needs an open dialog with a callback: on an empty list the index throws.
    /// </summary>
    public void Press(CallBackType button) => dialogs.DialogBaseList[^1].cb!(button);

    static Template DialogOf<T>() where T : QorDialogBase => Author.Template(typeof(T).Name, o =>
        o.With<T>(dialog => (dialog.Text, dialog.Title) = (o.Child("Text").With<Label>(), o.Child("Title").With<Label>())));

    /// <summary>Puts a bundle on the server, with these assets or as it was.</summary>
    public void Publish(string name, int version, params EngineObject[] assets)
    {
        if (assets.Length > 0)
        {
            var writer = new BundleWriter(name);
            foreach (var asset in assets)
                writer.Add(asset);
            File.WriteAllBytes(Path.Combine(bundles, name + ".csv"), writer.ToBytes());
        }
        // The old line has to go, because the manager keeps the first entry it reads for a name.
        // The colon in the prefix keeps P_Noise1 from removing P_Noise10 as well.
        var list = File.ReadAllLines(Path.Combine(bundles, "version_info.txt"))
            .Where(line => !line.StartsWith(name + ".csv:", StringComparison.Ordinal));
        PublishList(string.Join('\n', [.. list, $"{name}.csv:{version}:N"]));
    }

    /// <summary>Tells the size of a bundle, and by how much it is wrong.</summary>
    public void PublishSize(string name, int error) =>
        PublishList(
            $"{File.ReadAllText(Path.Combine(bundles, "version_info.txt"))}\n{name}.csv:{new FileInfo(Path.Combine(bundles, name + ".csv")).Length
                + error}");

    public void PublishList(string list)
    {
        File.WriteAllText(Path.Combine(bundles, "version_info.txt"), list);
        // The hash is taken from the same UTF-8 bytes that WriteAllText stores, as it adds no byte
        // order mark. Both files have to change together to stay in agreement.
        File.WriteAllText(Path.Combine(bundles, "version_hash.txt"), Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(list))));
    }

    /// <summary>Relative to the folder that the server gives out.</summary>
    public string PathOf(string file) => Path.Combine(folder.FullName, "patch", file);

    /// <summary>
    /// The target is relative to the patch folder and may lead out of it with "..", for instance
    /// into the player folder. Names without an extension get .csv. A file that is already there
    /// makes the copy throw.
    /// </summary>
    public void CopyBundles(string target, params string[] names)
    {
        Directory.CreateDirectory(PathOf(target));
        foreach (var name in names)
        {
            var file = Path.HasExtension(name) ? name : name + ".csv";
            File.Copy(Path.Combine(bundles, file), Path.Combine(PathOf(target), file));
        }
    }

    public static TextAsset Text(string name, string text) => new(Encoding.UTF8.GetBytes(text)) { Name = name };

    /// <summary>The text of an asset as the game gets it; null when it fails.</summary>
    public string? Read(string path)
    {
        // The path is bundle:asset, as in P_Tale:First, or one name when both are called the same.
        // An asset of another type also gives null.
        var holder = new SceneObject("Reader");
        Patches.LoadAssetBundleObject(holder, path, false);
        Run.Until(() => Patches.IsDoneAssetBundleObject(path));
        return Patches.GetAssetBundleObject(holder, path) is TextAsset asset ? asset.Text : null;
    }

    public void Dispose()
    {
        // The game and the server work with files in this folder, so both end before it is
        // deleted.
        run?.Dispose();
        server.Stop().Wait();
        folder.Delete(true);
    }
}
