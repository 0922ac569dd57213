using System.Collections.Concurrent;
using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>
/// A small value in the data folder that survives a crash in the middle of writing: the version before stays beside it. In a run
/// without a folder it lives in memory only.
/// </summary>
sealed class KeptFile<T> : IKeptFile where T : class, new()
{
    const int LongestWaitForOthers = 1000;

    readonly string? path, backup;
    readonly ConcurrentQueue<Action<T>> changes = [];

    // Waiting writes are merged: the writer always takes the newest content.
    byte[]? waiting;

    /// <summary>The last merged value: where the file can't be read any more, it has to do.</summary>
    byte[]? written;

    Task writer = Task.CompletedTask;
    volatile bool failed;

    public KeptFile(string name)
    {
        if (App.DataFolder == "")
            return;
        path = Path.Combine(App.DataFolder, name + ".json");
        backup = Path.ChangeExtension(path, ".bak");
        Value = Read();
        Storage.Files.Add(this);
    }

    /// <summary>Changed in place, then saved.</summary>
    public T Value { get; } = new();

    /// <summary>The last writing did not succeed, as on a full disk.</summary>
    public bool IsBehind => failed;

    /// <summary>Hands the present value to a writer thread and returns.</summary>
    public void Save()
    {
        if (path == null)
            return;
        failed = false;
        if (Interlocked.Exchange(ref waiting, JsonSerializer.SerializeToUtf8Bytes(Value)) == null)
            writer = writer.ContinueWith(_ => failed = !Attempt(() => Write(Interlocked.Exchange(ref waiting, null)!)), TaskScheduler.Default);
    }

    /// <summary>The same for a file that other copies of the game write, too: only the change is brought into it.</summary>
    public void Save(Action<T> change)
    {
        if (path == null)
            return;
        failed = false;
        changes.Enqueue(change);
        written ??= JsonSerializer.SerializeToUtf8Bytes(Value);
        writer = writer.ContinueWith(_ => failed = !Attempt(Merge), TaskScheduler.Default);
    }

    /// <summary>Reads the file again, including all saved changes of this copy of the game; null in a run without a folder.</summary>
    public T? ReadAgain()
    {
        Wait();
        return path == null ? null : TryRead(path);
    }

    public void Wait() => writer.Wait();

    void Merge()
    {
        var waiting = changes.ToArray();
        if (waiting.Length == 0)
            return;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var turn = TakeTurn();
        var present = TryRead(path!) ?? JsonSerializer.Deserialize<T>(written)!;
        Array.ForEach(waiting, change => change(present));
        written = JsonSerializer.SerializeToUtf8Bytes(present);
        Write(written);
        foreach (var _ in waiting)
            changes.TryDequeue(out var _);
    }

    /// <summary>No other copy reads and writes between this one's reading and writing; null when one of them hangs.</summary>
    FileStream? TakeTurn()
    {
        for (var waited = 0; waited < LongestWaitForOthers; waited += 10)
        {
            try
            {
                return new FileStream(path + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException)
            {
                Thread.Sleep(10);
            }
        }
        return null;
    }

    T Read()
    {
        if (TryRead(path!) is { } newest)
            return newest;
        if (TryRead(backup!) is not { } older)
            return new();
        if (!File.Exists(path))
            Attempt(() => File.Copy(backup!, path!));
        return older;
    }

    // The earlier content survives a failure at any step.
    void Write(byte[] content)
    {
        var fresh = path + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var file = new FileStream(fresh, FileMode.Create, FileAccess.Write))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(path))
            File.Replace(fresh, path, backup, ignoreMetadataErrors: true);
        else
            File.Move(fresh, path!);
    }

    static T? TryRead(string path)
    {
        if (!File.Exists(path))
            return null;
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllBytes(path)) ?? throw new JsonException("It holds nothing.");
        }
        catch (JsonException e)
        {
            Log.Error($"{path} is damaged: {e.Message}");
            // Aside, for a person to look at; in its place it would become the backup of the next writing.
            Attempt(() => File.Move(path, path + ".damaged", overwrite: true));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e.Message);
        }
        return null;
    }

    static bool Attempt(Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e.Message);
            return false;
        }
    }
}

interface IKeptFile
{
    /// <summary>Returns when all that was saved is on disk.</summary>
    void Wait();
}
