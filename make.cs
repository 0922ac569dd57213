// Builds and packs what is out of date; play, on every system, begins with it. With "title" it ends as soon as the game can show its title, and
// the packing goes on: the game waits for it, and tells how far it is.
using System.Diagnostics;

const string Game = "out/game/Vantoria.dll", Made = "out/made", Packing = "out/packing", Compiled = "out/compiled";
const string Packer = "content/bin/Release/net10.0/Vantoria.Content.dll";

Directory.SetCurrentDirectory((string)AppContext.GetData("EntryPointFileDirectoryPath")!);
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
// Two at a time: there are never more projects that could be built at once.
string[] how = ["-c", "Release", "--nologo", "-v", "quiet", "-m:2"];
// The rules for developers take a fifth of the time, and nobody has changed anything yet.
if (!File.Exists(Made))
    how = [.. how, "-p:RunAnalyzers=false"];
// Compilers run for seconds: watching their methods to compile them once more costs more than it brings.
Environment.SetEnvironmentVariable("DOTNET_TieredPGO", "0");
Directory.CreateDirectory("out");
File.Delete(Compiled);
var packer = new Work("build", "src/make.proj", how);
if (!packer.Ends("Building the game", () => File.Exists(Compiled)))
    return 1;
// What both consist of is compiled: making the program's machine code takes as long as compiling the packer.
var program = new Work("publish", "src/Desktop", [.. how, "-p:BuildProjectReferences=false", "-p:TakesWorldAlong=false"]);
if (!packer.Ends("Building the packer"))
    return 1;

// What is packed for the program comes into its folder afterwards.
Console.WriteLine("Packing the world: art, music and tables");
File.WriteAllText(Packing, "");
var packing = new ProcessStartInfo("dotnet", [Packer, .. args]);
// Bytes between two collections, each of which halts all eight paintings. The runtime takes this setting from nowhere else.
packing.Environment["DOTNET_GCgen0size"] = "0x8000000";
using var world = Process.Start(packing)!;
// The first number in it says that all is there that the program itself needs.
while (!world.WaitForExit(100) && !(args is ["title"] && new FileInfo(Packing) is { Exists: true, Length: > 0 })) ;
if (!program.Ends("Making it ready to start") || world is { HasExited: true, ExitCode: not 0 })
    return 1;
Directory.CreateDirectory("out/game/content");
try
{
    foreach (var file in Directory.GetFiles("out/program"))
        File.Copy(file, Path.Combine("out/game/content", Path.GetFileName(file)), overwrite: true);
}
catch (IOException)
{
    Console.Error.WriteLine("A game that is still open uses the files that have changed: close it and start again.");
    return 1;
}
File.WriteAllText(Made, "");
File.SetLastWriteTimeUtc(Made, begin);
return 0;

// Asking the compiler whether anything changed takes longer than the game takes to open.
static bool IsUpToDate()
{
    if (!File.Exists(Game) || !File.Exists(Made))
        return false;
    var made = File.GetLastWriteTimeUtc(Made);
    return !Files(new("src")).Concat(Files(new("content"))).Concat(new DirectoryInfo(".").EnumerateFiles()).Any(file => file.LastWriteTimeUtc > made);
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
sealed class Work
{
    readonly Process process;
    readonly Task<string> told;

    public Work(string verb, string project, string[] how)
    {
        process = Process.Start(new ProcessStartInfo("dotnet", [verb, project, .. how]) { RedirectStandardOutput = true })!;
        told = process.StandardOutput.ReadToEndAsync();
    }

    /// <summary>Waits for it, or until enough is done, and counts the seconds in the terminal. False when it has failed.</summary>
    public bool Ends(string what, Func<bool>? isEnough = null)
    {
        var isSilent = process.HasExited;
        if (!isSilent)
            Console.Write(what);
        var watch = Stopwatch.StartNew();
        while (!process.WaitForExit(200) && isEnough?.Invoke() != true)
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
}
