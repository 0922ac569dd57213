// Builds and packs what is out of date; play, on every system, begins with it. With "title" it ends as soon as the game can show its title, and
// the packing goes on: the game waits for it, and tells how far it is. With "publish" it also makes what is given to players: archives for
// Windows, Linux and the Mac in the folder out/given.
#:property PublishAot=false
using System.Diagnostics;
using System.Formats.Tar;
using System.IO.Compression;

const string Game = "out/game/Vantoria.dll", Made = "out/made", Packing = "out/packing", Restored = "out/restored", Compiled = "out/compiled";
const string Packer = "content/bin/Release/net10.0/Vantoria.Content.dll";

Directory.SetCurrentDirectory((string)AppContext.GetData("EntryPointFileDirectoryPath")!);
if (args is ["await"])
    return Await();
return args is ["publish"] ? Make([]) is not 0 and var fault ? fault : Present.MakeAll() : Make(args);

static int Make(string[] args)
{
    // The game opens while an earlier packing goes on, and shows how far that is.
    if (IsUpToDate() && (!File.Exists(Packing) || args is ["title"] && IsBeingPacked()))
        return 0;
    // Its program must not be replaced while it runs.
    if (IsBeingPacked())
    {
        Console.WriteLine("The world is still being packed by an earlier start: waiting until that is done.");
        while (IsBeingPacked())
            Thread.Sleep(200);
        if (IsUpToDate() && !File.Exists(Packing))
            return 0;
    }
    // The compiler's folders come first: made later, they would look like a change.
    foreach (var project in Directory.GetFiles("src", "*.csproj", SearchOption.AllDirectories).Append("content/Content.csproj"))
        foreach (var folder in (string[])["bin", "obj"])
            Directory.CreateDirectory(Path.Combine(Path.GetDirectoryName(project)!, folder));
    // What changes from now on is made the next time.
    var begin = DateTime.UtcNow;
    // Two at a time: there are never more projects that could be built at once. The rules for developers take a third of the compiler's time:
    // "dotnet build" and ./test tell of them, and here somebody wants to see the game.
    string[] how = ["-c", "Release", "--nologo", "-v", "quiet", "-m:2", "-p:RunAnalyzers=false"];
    // Compilers run for seconds: watching their methods to compile them once more costs more than it brings.
    Environment.SetEnvironmentVariable("DOTNET_TieredPGO", "0");
    Directory.CreateDirectory("out");
    File.Delete(Restored);
    File.Delete(Compiled);
    var isRestored = IsRestored();
    using var packer = new Work("build", "src/make.proj", isRestored ? [.. how, "--no-restore"] : how);
    if (!isRestored && !packer.Ends("Fetching what it is made with", () => File.Exists(Restored)))
        return 1;
    // The program's machine code is made while the packer is compiled. The compiler's own start takes seconds: it comes before that.
    using var program = new Work("publish", "src/Desktop", [.. how, "-p:BuildProjectReferences=false", "-p:AwaitsGame=true"]);
    if (!packer.Ends("Building the game", () => File.Exists(Compiled)) || !packer.Ends("Building the packer"))
        return 1;

    // What is packed for the program stays where it is: older versions had a copy in the program's folder, which would come first.
    if (Directory.Exists("out/game/content"))
        Directory.Delete("out/game/content", recursive: true);
    Console.WriteLine("Packing the world: art, music and tables");
    File.WriteAllText(Packing, "");
    var packing = new ProcessStartInfo("dotnet", [Packer, .. args]);
    // Bytes between two collections, each of which halts all eight paintings. The runtime takes this setting from nowhere else.
    packing.Environment["DOTNET_GCgen0size"] = "0x8000000";
    using var world = Process.Start(packing)!;
    // The first number in it says that all is there that the program itself needs.
    while (!world.WaitForExit(50) && !(args is ["title"] && new FileInfo(Packing) is { Exists: true, Length: > 0 })) ;
    if (!program.Ends("Making it ready to start") || world is { HasExited: true, ExitCode: not 0 })
        return 1;
    File.WriteAllText(Made, "");
    File.SetLastWriteTimeUtc(Made, begin);
    return 0;
}

// Called by the run of the compiler that makes the program ready: its own tasks can't wait for a file.
static int Await()
{
    for (var begin = Stopwatch.StartNew(); begin.Elapsed.TotalMinutes < 10; Thread.Sleep(50))
    {
        if (File.Exists(Compiled))
            return 0;
    }
    return 1;
}

// Asking the compiler whether anything changed takes longer than the game takes to open.
static bool IsUpToDate()
{
    if (!File.Exists(Game) || !File.Exists(Made))
        return false;
    var made = File.GetLastWriteTimeUtc(Made);
    return !Files(new("src")).Concat(Files(new("content"))).Concat(new DirectoryInfo(".").EnumerateFiles()).Any(file => file.LastWriteTimeUtc > made);
}

// Looking whether packages must be fetched takes the compiler a second: they are the same as long as no project has changed.
static bool IsRestored()
{
    if (!File.Exists(Made) || !File.Exists("content/obj/project.assets.json"))
        return false;
    var made = File.GetLastWriteTimeUtc(Made);
    return !Files(new("src")).Concat(Files(new("content")))
        .Any(file => file.Extension is ".csproj" or ".props" or ".proj" && file.LastWriteTimeUtc > made);
}

// The packer keeps this file open; one that it left behind can be opened.
static bool IsBeingPacked()
{
    try
    {
        if (File.Exists(Packing))
            new FileStream(Packing, FileMode.Open, FileAccess.Read, FileShare.None).Dispose();
        return false;
    }
    catch (IOException)
    {
        return File.Exists(Packing);
    }
}

// A folder changes when a file in it comes or goes.
static IEnumerable<FileSystemInfo> Files(DirectoryInfo folder) => folder.EnumerateFileSystemInfos()
    .Where(entry => entry.Name is not ("bin" or "obj"))
    .SelectMany(entry => entry is DirectoryInfo inner ? Files(inner) : [entry]).Prepend(folder);

/// <summary>A run of the compiler. What it says is shown only when it fails.</summary>
sealed class Work : IDisposable
{
    readonly Process process;
    readonly Task<string> told;

    public Work(string verb, string project, string[] how)
    {
        var start = new ProcessStartInfo("dotnet", [verb, project, .. how]) { RedirectStandardOutput = true };
        start.Environment["MAKE"] = Path.Combine(AppContext.BaseDirectory, "make.dll");
        process = Process.Start(start)!;
        told = process.StandardOutput.ReadToEndAsync();
    }

    /// <summary>Waits for it, or until enough is done, and counts the seconds in the terminal. False when it has failed.</summary>
    public bool Ends(string what, Func<bool>? isEnough = null)
    {
        var isSilent = process.HasExited;
        if (!isSilent)
            Console.Write(what);
        var watch = Stopwatch.StartNew();
        while (!process.WaitForExit(50) && isEnough?.Invoke() != true)
        {
            if (!Console.IsOutputRedirected)
                Console.Write($"\r{what}: {watch.Elapsed.TotalSeconds:0} s");
        }
        if (!isSilent)
            Console.WriteLine();
        if (!process.HasExited || process.ExitCode == 0)
            return true;
        Console.Error.WriteLine(told.Result);
        return false;
    }

    /// <summary>Ends it when it is no longer needed, because another has failed.</summary>
    public void Dispose()
    {
        if (!process.HasExited)
            process.Kill(entireProcessTree: true);
        process.Dispose();
    }
}

/// <summary>The game as it is given to players of one system: a folder, and that folder in an archive.</summary>
/// <param name="Runtime">The compiler's name of the system.</param>
/// <param name="Program">What the player starts.</param>
/// <param name="Files">The folder with all that the program needs.</param>
/// <param name="Libraries">Those of the system's own kind, which stay files of their own.</param>
sealed record Present(string System, string Runtime, string Program, string Files, params string[] Libraries)
{
    const string Texts = "src/Desktop/Given";

    static readonly Present[] all =
    [
        new("windows", "win-x64", "Vantoria.exe", "app", "raylib.dll", "e_sqlite3.dll"),
        new("linux", "linux-x64", "Vantoria", "", "libraylib.so", "libe_sqlite3.so"),
        new("mac", "osx-arm64", "Vantoria.app/Contents/MacOS/Vantoria", "Vantoria.app/Contents/MacOS", "libraylib.dylib", "libe_sqlite3.dylib"),
    ];

    string Folder => $"out/given/{System}/Vantoria";

    string Home => Path.Combine(Folder, Files);

    public static int MakeAll() => all.All(present => present.Make()) ? 0 : 1;

    bool Make()
    {
        // What an earlier version had must not stay.
        if (Directory.Exists(Folder))
            Directory.Delete(Folder, recursive: true);
        var work = new Work("publish", "src/Desktop", ["-c", "Release", "--nologo", "-v", "quiet", "-r", Runtime, "--self-contained", "-o", Home]);
        if (!work.Ends($"Making the game for {System}"))
            return false;
        // What players read lies beside the program.
        File.Copy(Texts + "/Read me.txt", Folder + "/Read me.txt");
        if (Files != "")
            Directory.Move(Home + "/licences", Folder + "/licences");
        if (System == "mac")
            MakeBundle(Path.GetDirectoryName(Home)!);
        if (Missing() is { } missing)
        {
            Console.Error.WriteLine($"The game for {System} lacks {missing}.");
            return false;
        }
        Console.WriteLine(Pack());
        return true;
    }

    /// <summary>The Mac shows a folder of this kind as one program with its icon.</summary>
    static void MakeBundle(string contents)
    {
        File.Copy(Texts + "/Info.plist", contents + "/Info.plist");
        Directory.CreateDirectory(contents + "/Resources");
        File.Copy("out/icons/Vantoria.icns", contents + "/Resources/Vantoria.icns");
    }

    string? Missing()
    {
        string[] files = [.. Libraries, "content/BuiltIn.bundle", "content/icon.png", "out/world", "out/patch"];
        string[] licences =
        [
            "Letters/Rounded.LICENSE.txt", "Letters/JP-KR-SC-TC.LICENSE.txt", "Libraries.txt", "Jitter2.txt", "Microsoft.NETCore.App.txt",
        ];
        return files.Select(name => $"{Home}/{name}").Concat(licences.Select(name => $"{Folder}/licences/{name}")).Prepend($"{Folder}/{Program}")
            .FirstOrDefault(path => !Path.Exists(path));
    }

    /// <summary>
    /// Only one of both kinds of archives keeps the right to execute wherever it is made, and only the other can be opened everywhere on Windows.
    /// </summary>
    string Pack()
    {
        var isWindows = System == "windows";
        var archive = $"out/given/Vantoria-{System}{(isWindows ? ".zip" : ".tar.gz")}";
        File.Delete(archive);
        if (isWindows)
        {
            ZipFile.CreateFromDirectory(Folder, archive, CompressionLevel.Optimal, includeBaseDirectory: true);
            return archive;
        }
        using var file = File.Create(archive);
        using var packed = new GZipStream(file, CompressionLevel.Optimal);
        using var writer = new TarWriter(packed);
        foreach (var path in Directory.EnumerateFiles(Folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            const UnixFileMode readable = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.GroupRead | UnixFileMode.OtherRead;
            using var content = File.OpenRead(path);
            writer.WriteEntry(new PaxTarEntry(TarEntryType.RegularFile, Path.GetRelativePath(Path.GetDirectoryName(Folder)!, path).Replace('\\', '/'))
            {
                Mode = Path.GetFullPath(path) == Path.GetFullPath(Path.Combine(Folder, Program))
                    ? readable | UnixFileMode.UserExecute | UnixFileMode.GroupExecute | UnixFileMode.OtherExecute
                    : readable,
                ModificationTime = File.GetLastWriteTimeUtc(path),
                DataStream = content,
            });
        }
        return archive;
    }
}
