using System.Globalization;
using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Vantoria.Server;

/// <summary>
/// Copies of the players' file, one from each of the last days with changes, that of today renewed every hour. They are made
/// a little at a time, between the requests, and lie beside it.
/// </summary>
internal sealed class Copies(Store store) : IAsyncDisposable
{
    const int Kept = 3;

    /// <summary>Copied within a millisecond, so that requests aren't delayed.</summary>
    const int PagesAtOnce = 64;

    const string DayForm = "yyyy-MM-dd";

    static readonly TimeSpan renewal = TimeSpan.FromHours(1);

    DateTime next;
    Copy? running;
    Task ending = Task.CompletedTask;

    sealed record Copy(string File, SqliteConnection Target, SQLitePCL.sqlite3_backup Steps);

    /// <summary>The newest first.</summary>
    public static IEnumerable<string> Of(string file) => Directory
        .GetFiles(Path.GetDirectoryName(Path.GetFullPath(file))!, $"{Path.GetFileNameWithoutExtension(file)}-????-??-??.db")
        .OrderDescending(StringComparer.Ordinal);

    /// <summary>The day of a copy, as a player reads it.</summary>
    public static string DayOf(string copy) => Path.GetFileNameWithoutExtension(copy)[^DayForm.Length..];

    /// <summary>Begins a copy when it is time and does the next bit of one. False when nothing is left to do.</summary>
    public bool Continue()
    {
        try
        {
            if (running == null && !IsDue())
                return false;
            running ??= Begin();
            var state = sqlite3_backup_step(running.Steps, PagesAtOnce);
            if (state == SQLITE_OK)
                return true;
            End(isWhole: state == SQLITE_DONE);
        }
        catch (Exception fault)
        {
            // For example a full disk. Requests go on after any error, and the next copy is tried in an hour.
            ServerLog.Report("copying", fault);
            End(isWhole: false);
        }
        return false;
    }

    public async ValueTask DisposeAsync()
    {
        End(isWhole: false);
        await ending;
    }

    bool IsDue()
    {
        var now = DateTime.UtcNow;
        if (now < next)
            return false;
        var newest = Of(store.File).Select(File.GetLastWriteTimeUtc).FirstOrDefault();
        next = (newest + renewal > now ? newest : now) + renewal;
        return newest + renewal <= now;
    }

    Copy Begin()
    {
        var file = $"{Path.ChangeExtension(store.File, null)}-{DateTime.Now.ToString(DayForm, CultureInfo.InvariantCulture)}.db";
        File.Delete(Unfinished(file));
        OwnFiles.Prepare(Unfinished(file));
        // Nothing of it is of use before it is whole.
        var target = Open(Unfinished(file), "PRAGMA synchronous = OFF; PRAGMA journal_mode = OFF", out _);
        return new(file, target, sqlite3_backup_init(target.Handle, "main", store.Handle, "main"));
    }

    void End(bool isWhole)
    {
        if (running is not { } copy)
            return;
        running = null;
        sqlite3_backup_finish(copy.Steps);
        copy.Target.Dispose();
        if (isWhole)
            store.ShortenJournal();
        ending = Task.Run(() => Keep(copy.File, isWhole));
    }

    /// <summary>Takes the place of the oldest one once it is on the disk, if it is sound: the disk may have begun to fail since the start.</summary>
    void Keep(string copy, bool isWhole)
    {
        try
        {
            if (!isWhole || !IsSound(Unfinished(copy)))
            {
                File.Delete(Unfinished(copy));
                return;
            }
            using (var whole = File.OpenHandle(Unfinished(copy), FileMode.Open, FileAccess.ReadWrite))
                RandomAccess.FlushToDisk(whole);
            File.Move(Unfinished(copy), copy, overwrite: true);
            foreach (var old in Of(store.File).Skip(Kept).ToList())
                File.Delete(old);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or SqliteException)
        {
            ServerLog.Report("copying", fault);
        }
    }

    static bool IsSound(string copy)
    {
        using var connection = Open(copy, "PRAGMA integrity_check(1)", out var answer);
        return answer is "ok";
    }

    static SqliteConnection Open(string file, string command, out object? answer)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        try
        {
            connection.Open();
            using var first = connection.CreateCommand();
            first.CommandText = command;
            answer = first.ExecuteScalar();
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    static string Unfinished(string copy) => copy + "-unfinished";
}
