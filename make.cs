// Builds and packs what is out of date; play, on every system, begins with it.
using System.Diagnostics;

const string Game = "out/game/Vantoria.dll", Made = "out/made";

Directory.SetCurrentDirectory((string)AppContext.GetData("EntryPointFileDirectoryPath")!);
if (IsUpToDate())
    return 0;
// What changes from now on is made the next time.
var begin = DateTime.UtcNow;
Console.WriteLine("Building the game. The first time takes a minute or two.");
if (!Run("build", "content", "-c", "Release", "--nologo", "-v", "quiet", "-clp:ErrorsOnly"))
    return 1;
Console.WriteLine("Packing the world: art, music and tables.");
// The build of the program takes along what was packed for it.
if (!Run("content/bin/Release/net10.0/Vantoria.Content.dll")
    || !Run("publish", "src/Desktop", "-c", "Release", "--nologo", "-v", "quiet", "-clp:ErrorsOnly"))
    return 1;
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

// A folder changes when a file in it comes or goes.
static IEnumerable<FileSystemInfo> Files(DirectoryInfo folder) => folder.EnumerateFileSystemInfos()
    .Where(entry => entry.Name is not ("bin" or "obj"))
    .SelectMany(entry => entry is DirectoryInfo inner ? Files(inner) : [entry]).Prepend(folder);

static bool Run(params string[] words)
{
    using var process = Process.Start("dotnet", words);
    process.WaitForExit();
    return process.ExitCode == 0;
}
