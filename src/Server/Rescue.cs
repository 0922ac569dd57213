using System.Globalization;
using Microsoft.Data.Sqlite;
using Vantoria.Server.Players;

namespace Vantoria.Server;

/// <summary>Restores players whose records were damaged by a failing disk.</summary>
public static class Rescue
{
    const int SizeOfPage = 4096;

    /// <summary>Endings of the files that belong together: the database, and its write-ahead log.</summary>
    static readonly string[] parts = ["", "-wal"];

    /// <summary>The day of the copy that <see cref="Replace"/> would take, as a player reads it; null when there is none.</summary>
    public static string? NewestCopy(string database) => CopyFor(database) is { } copy ? Copies.DayOf(copy) : null;

    /// <summary>
    /// Puts the newest copy in the place of a damaged players' file. Accounts that can still be read in the damaged one are newer and come
    /// along; the damaged file is kept under another name.
    /// </summary>
    public static void Replace(string database)
    {
        Finish(database);
        var mended = database + "-mended";
        Delete(mended);
        var copy = CopyFor(database);
        if (copy != null)
            File.Copy(copy, mended);
        using (var store = new Store(mended, isNew: copy == null))
            store.Commit([.. ReadDamaged(database, copy)
                .Select(account => (Action<Store>)(store => store.Restore(account.Code, account.Login, account.State)))]);
        File.Delete(LastChange.FileOf(mended));

        Keep(database, "damaged");
        Exchange(database, mended);
    }

    /// <summary>
    /// Copies that seem to be another's are left alone as long as the damaged file still tells of its own players. Otherwise the damage may have struck the
    /// number that says whose they are.
    /// </summary>
    static string? CopyFor(string database) =>
        Copies.Last(database, FileMark.Read(database) ?? 0) ?? (ReadDamaged(database, null).Count == 0 ? Copies.Last(database) : null);

    /// <summary>
    /// Writes an open database anew under its name, after somebody has moved or deleted its file. Another file that lies there now is kept
    /// under another name.
    /// </summary>
    /// <exception cref="IOException">There is no room for it, or another server has begun to use the name.</exception>
    internal static void PutBack(string database, SqliteConnection open)
    {
        // Where only the journal is missing, the file itself is still the open one.
        var isReplaced = File.Exists(database) && FileIdentity.HasMoved(open.Handle!);
        if (isReplaced && IsInUse(database))
            throw new RecordsException(RecordsFault.InUse, $"{database} is in use by another server.");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(database))!);
        var whole = database + "-mended";
        Delete(whole);
        OwnFiles.Prepare(whole);
        using (var target = Connection(whole))
        {
            target.Open();
            open.BackupDatabase(target);
        }
        if (isReplaced)
            Keep(database, "replaced");
        Exchange(database, whole);
    }

    /// <summary>
    /// Keeps journal and note from being taken for those of another file that was put in the place of theirs: the database would play the journal
    /// into it.
    /// </summary>
    internal static void PutAsideOthers(string database)
    {
        using var note = new LastChange(database);
        var noted = note.Read().Mark;
        if (noted == 0 || FileMark.Read(database) is not { } mark || mark == noted)
            return;
        // Another server that begins at this very moment takes its note away before it changes the mark.
        if (note.Read().Mark != noted)
            return;
        // It lies where a link leads to.
        var journal = (new FileInfo(database).ResolveLinkTarget(returnFinalTarget: true)?.FullName ?? database) + "-wal";
        if (File.Exists(journal))
            File.Move(journal, Aside(database, "left") + "-wal");
        File.Delete(LastChange.FileOf(database));
    }

    static bool IsInUse(string database)
    {
        try
        {
            using var connection = Connection(database);
            connection.Open();
            using var command = connection.CreateCommand();
            command.CommandText = "SELECT count(*) FROM sqlite_schema";
            command.ExecuteScalar();
            return false;
        }
        catch (SqliteException fault)
        {
            // All other faults tell of a file that nobody can use.
            return fault.SqliteErrorCode == SQLitePCL.raw.SQLITE_BUSY;
        }
    }

    /// <summary>Copies a database under another name before it is exchanged.</summary>
    static void Keep(string database, string reason)
    {
        var name = Aside(database, reason);
        foreach (var part in parts)
            if (File.Exists(database + part))
                File.Copy(database + part, name + part);
    }

    static string Aside(string database, string reason) =>
        $"{Path.ChangeExtension(database, null)}-{reason}-{DateTime.Now.ToString("yyyy-MM-dd-HHmmssfff", CultureInfo.InvariantCulture)}.db";

    static void Exchange(string database, string finished)
    {
        // The new name marks the file as finished: whenever the program ends after this, the next start continues from here.
        File.Move(finished, ReadyFor(database), overwrite: true);
        Finish(database);
    }

    /// <summary>Puts a mended file in the place of the damaged one; nothing happens where none was left waiting.</summary>
    /// <exception cref="RecordsException">A folder lies there.</exception>
    internal static void Finish(string database)
    {
        if (Directory.Exists(database))
            throw new RecordsException(RecordsFault.Folder, $"{database} is a folder: move it away.");
        if (!File.Exists(ReadyFor(database)))
            return;
        // The journal of the damaged file would be played into the new one.
        Delete(database);
        File.Delete(LastChange.FileOf(database));
        File.Move(ReadyFor(database), database);
    }

    static SqliteConnection Connection(string file) =>
        new(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, DefaultTimeout = 1 }.ToString());

    static string ReadyFor(string database) => database + "-ready";

    /// <summary>Deletes a database with all its side files.</summary>
    static void Delete(string database)
    {
        foreach (var part in (ReadOnlySpan<string>)["-wal", "-shm", ""])
            File.Delete(database + part);
    }

    /// <summary>Reads a second file, since reading may change it.</summary>
    static List<(int Code, string Login, string State)> ReadDamaged(string database, string? copy)
    {
        var second = database + "-read";
        try
        {
            Duplicate();
            var accounts = Read(second);
            if (accounts.Count > 0 || copy == null)
                return accounts;
            // Its first page tells where everything lies, and that hardly ever changes.
            Duplicate();
            using (var page = File.OpenWrite(second))
                page.Write(File.ReadAllBytes(copy).AsSpan(0, SizeOfPage));
            return Read(second);
        }
        finally
        {
            foreach (var part in parts)
                File.Delete(second + part);
        }

        void Duplicate()
        {
            foreach (var part in parts)
                if (File.Exists(database + part))
                    File.Copy(database + part, second + part, overwrite: true);
        }
    }

    /// <summary>The account as the newest copy has it in which it is sound.</summary>
    internal static (string Day, string Login, string State)? FromCopy(Store store, int code)
    {
        foreach (var copy in Copies.Of(store.File, store.Mark))
            if (Read(copy, code) is [var account])
                return (Copies.DayOf(copy), Accounts.Known(account.Login), account.State);
        return null;
    }

    /// <summary>Reads each account separately, so that a damaged page loses only its own accounts.</summary>
    static List<(int Code, string Login, string State)> Read(string file, int? only = null)
    {
        using var connection = Connection(file);
        var accounts = new List<(int, string, string)>();
        var codes = new SortedSet<long>();
        // Reads from both ends up to the damaged place.
        foreach (var order in only == null ? (string[])["code", "code DESC"] : [])
            Try($"SELECT code FROM account ORDER BY {order}", row => codes.Add(row.GetInt64(0)));
        // A damaged number takes nobody's record, because the document names it as well. Where both exist, the sound one is taken last and stays.
        foreach (var code in only == null ? codes.OrderBy(Accounts.IsCode) : (IEnumerable<long>)[only.Value])
            Try($"SELECT login, state FROM account WHERE code = {code}", row =>
            {
                if (Accounts.Read(code, row.GetString(1)) is { } player)
                    accounts.Add((player.Code, row.GetString(0), row.GetString(1)));
            });
        return accounts;

        void Try(string query, Action<SqliteDataReader> take)
        {
            try
            {
                connection.Open();
                using var command = connection.CreateCommand();
                command.CommandText = query;
                using var reader = command.ExecuteReader();
                while (reader.Read())
                    take(reader);
            }
            catch (Exception fault) when (fault is SqliteException or InvalidOperationException)
            {
                // Rows that were read before the damage, or before a value that is missing, are kept.
            }
        }
    }
}
