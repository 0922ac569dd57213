// Builds and packs what is out of date; play, on every system, begins with it. With "title" it ends as soon as the game can show its title, and
// the packing goes on: the game waits for it, and tells how far it is.
using System.Diagnostics;

const string Game = "out/game/Vantoria.dll", Made = "out/made", Packing = "out/packing";

Directory.SetCurrentDirectory((string)AppContext.GetData("EntryPointFileDirectoryPath")!);
if (IsUpToDate())
    return 0;
// The compiler's folders come first: made later, they would look like a change.
foreach (var project in Directory.GetFiles("src", "*.csproj", SearchOption.AllDirectories).Append("content/Content.csproj"))
    foreach (var folder in (string[])["bin", "obj"])
        Directory.CreateDirectory(Path.Combine(Path.GetDirectoryName(project)!, folder));
// What changes from now on is made the next time.
var begin = DateTime.UtcNow;
string[] how = ["-c", "Release", "--nologo", "-v", "quiet"];
// The rules for developers take a fifth of the time, and nobody has changed anything yet.
if (!File.Exists(Made))
    how = [.. how, "-p:RunAnalyzers=false"];
// Compilers run for seconds: watching their methods to compile them once more costs more than it brings.
Environment.SetEnvironmentVariable("DOTNET_TieredPGO", "0");
if (!Ends(Start(["build", "content", .. how]), "Building the game"))
    return 1;

// The program is made ready beside the packing, so what is packed for it comes afterwards.
Console.WriteLine("Packing the world: art, music and tables");
Directory.CreateDirectory("out");
File.WriteAllText(Packing, "");
using var program = Start(["publish", "src/Desktop", .. how, "-p:TakesWorldAlong=false"]);
var packing = new ProcessStartInfo("dotnet", ["content/bin/Release/net10.0/Vantoria.Content.dll"]);
// Bytes between two collections, each of which halts all eight paintings. The runtime takes this setting from nowhere else.
packing.Environment["DOTNET_GCgen0size"] = "0x8000000";
using var world = Process.Start(packing)!;
// The first number in it says that all is there that the program itself needs.
while (!world.WaitForExit(100) && !(args is ["title"] && new FileInfo(Packing) is { Exists: true, Length: > 0 })) ;
if (!Ends(program, "Making it ready to start") || world is { HasExited: true, ExitCode: not 0 })
    return 1;
Directory.CreateDirectory("out/game/content");
foreach (var file in Directory.GetFiles("out/program"))
    File.Copy(file, Path.Combine("out/game/content", Path.GetFileName(file)), overwrite: true);
File.WriteAllText(Made, "");
File.SetLastWriteTimeUtc(Made, begin);
return 0;

// Asking the compiler whether anything changed takes longer than the game takes to open.
static bool IsUpToDate()
{
    if (!File.Exists(Game) || !File.Exists(Made) || File.Exists(Packing))
        return false;
    var made = File.GetLastWriteTimeUtc(Made);
    return !Files(new("src")).Concat(Files(new("content"))).Concat(new DirectoryInfo(".").EnumerateFiles()).Any(file => file.LastWriteTimeUtc > made);
}

// A folder changes when a file in it comes or goes.
static IEnumerable<FileSystemInfo> Files(DirectoryInfo folder) => folder.EnumerateFileSystemInfos()
    .Where(entry => entry.Name is not ("bin" or "obj"))
    .SelectMany(entry => entry is DirectoryInfo inner ? Files(inner) : [entry]).Prepend(folder);

// What the compiler says is shown only when it fails.
static Process Start(string[] words) => Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;

// What says nothing itself gets a line that counts the seconds.
static bool Ends(Process process, string what = "")
{
    if (what != "" && Console.IsOutputRedirected)
        Console.WriteLine(what);
    var isCounted = what != "" && !Console.IsOutputRedirected;
    var told = process.StartInfo.RedirectStandardOutput ? process.StandardOutput.ReadToEndAsync() : null;
    var watch = Stopwatch.StartNew();
    do
    {
        if (isCounted)
            Console.Write($"\r{what}: {watch.Elapsed.TotalSeconds:0} s");
    }
    while (!process.WaitForExit(1000));
    if (isCounted)
        Console.WriteLine();
    if (process.ExitCode != 0 && told != null)
        Console.Error.WriteLine(told.Result);
    return process.ExitCode == 0;
}
