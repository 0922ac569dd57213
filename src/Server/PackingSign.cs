using System.Text;

namespace Vantoria.Server;

/// <summary>Lies beside the packed world until that is whole, and tells how far it is: the game shows its title meanwhile.</summary>
public sealed class PackingSign(string folder) : IDisposable
{
    // Open while packing runs: another process that can open the file exclusively knows that it has ended.
    readonly FileStream file = new(PathIn(folder), FileMode.Create, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);

    /// <inheritdoc cref="Read"/>
    public void Tell(int made, int all, int seconds)
    {
        file.Position = 0;
        file.Write(Encoding.ASCII.GetBytes($"{made} {all} {seconds}"));
    }

    /// <summary>Removes the file when packing is done.</summary>
    public void Remove() => File.Delete(PathIn(folder));

    /// <summary>A sign that was not removed stays, and the world counts as unfinished.</summary>
    public void Dispose() => file.Dispose();

    /// <summary>How much of the work is done, of how much, and since how many seconds. Null when the world is whole.</summary>
    public static (int Made, int All, int Seconds)? Read(string folder)
    {
        try
        {
            using var file = new StreamReader(new FileStream(PathIn(folder), FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));
            return file.ReadToEnd().Split(' ') is [var made, var all, var seconds]
                ? (int.Parse(made), int.Parse(all), int.Parse(seconds)) : (0, 1, 0);
        }
        catch (IOException fault) when (fault is FileNotFoundException or DirectoryNotFoundException)
        {
            return null;
        }
    }

    /// <summary>The packing process has ended before it was done.</summary>
    public static bool IsDeserted(string folder)
    {
        try
        {
            using var alone = new FileStream(PathIn(folder), FileMode.Open, FileAccess.Read, FileShare.None);
            return true;
        }
        catch (IOException)
        {
            // The file is still open there, or was just removed.
            return false;
        }
    }

    static string PathIn(string folder) => Path.Combine(folder, "packing");
}
