using System.Globalization;
using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Vantoria.Server;

/// <summary>
/// Copies of the players' file, one from each of the last days with changes, that of today renewed every hour. They are made
/// a little at a time, between the requests, the last one when the server ends, and lie beside it.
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
    bool isClosing;

    /// <summary>Rows that had been written when the last copy was made.</summary>
    int copied;

    sealed record Copy(string File, SqliteConnection Target, SQLitePCL.sqlite3_backup Steps);

    /// <summary>The newest first, and behind them those from the future.</summary>
    /// <param name="mark">Of the players' file: copies of another that lay in its place are left out. 0 gives all.</param>
    public static IEnumerable<string> Of(string file, int mark = 0) => Directory
        .GetFiles(Path.GetDirectoryName(Path.GetFullPath(file))!, $"{Path.GetFileNameWithoutExtension(file)}-????-??-??.db")
        .Where(copy => mark == 0 || FileMark.Fits(mark, copy))
        .OrderBy(IsFromFuture).ThenByDescending(copy => copy, StringComparer.Ordinal);

    /// <summary>The newest one that can take the place of the players' file; null when there is none.</summary>
    /// <inheritdoc cref="Of"/>
    public static string? Last(string file, int mark = 0) => Of(file, mark).FirstOrDefault(IsOfUse);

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
        await ending;
        isClosing = true;
        while (Continue()) ;
        await ending;
    }

    bool IsDue()
    {
        if (isClosing)
            return sqlite3_total_changes(store.Handle) != copied && store.HasPlayers;
        var now = DateTime.UtcNow;
        // Further away than an hour it is only when the clock has been set back.
        if (now < next && next <= now + renewal || !store.HasPlayers)
            return false;
        var newest = Present(store.File).Select(File.GetLastWriteTimeUtc).FirstOrDefault();
        next = (newest + renewal > now ? newest : now) + renewal;
        return newest + renewal <= now;
    }

    Copy Begin()
    {
        var file = $"{Path.ChangeExtension(store.File, null)}-{Today}.db";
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
        {
            copied = sqlite3_total_changes(store.Handle);
            store.ShortenJournal();
        }
        ending = Task.Run(() => Keep(copy.File, isWhole));
    }

    /// <summary>Takes the place of the oldest one once it is on the disk, if it is sound: the disk may have begun to fail since the start.</summary>
    void Keep(string copy, bool isWhole)
    {
        try
        {
            if (!isWhole || !IsOfUse(Unfinished(copy)))
            {
                File.Delete(Unfinished(copy));
                return;
            }
            using (var whole = File.OpenHandle(Unfinished(copy), FileMode.Open, FileAccess.ReadWrite))
            {
                FileMark.Remove(whole);
                RandomAccess.FlushToDisk(whole);
            }
            File.Move(Unfinished(copy), copy, overwrite: true);
            foreach (var old in Present(store.File).Skip(Kept).ToList())
                File.Delete(old);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or SqliteException)
        {
            ServerLog.Report("copying", fault);
        }
    }

    static string Today => DateTime.Now.ToString(DayForm, CultureInfo.InvariantCulture);

    /// <summary>Without those from the future: a single evening with a wrong clock would end the copying, or push out the right ones.</summary>
    static IEnumerable<string> Present(string file) => Of(file).Where(copy => !IsFromFuture(copy));

    static bool IsFromFuture(string copy) =>
        string.CompareOrdinal(DayOf(copy), Today) > 0 || File.GetLastWriteTimeUtc(copy) > DateTime.UtcNow;

    /// <summary>It is sound and knows a player: an empty one must neither replace a copy nor be offered to anybody.</summary>
    static bool IsOfUse(string copy)
    {
        try
        {
            using var connection = Open(copy, $"""
                SELECT EXISTS (SELECT 1 FROM account) AND NOT EXISTS (SELECT 1 FROM account WHERE {Store.HasImpossibleCode})
                FROM pragma_integrity_check WHERE integrity_check = 'ok'
                """, out var answer);
            return answer is 1L;
        }
        catch (SqliteException)
        {
            return false;
        }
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
