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
    public static string? NewestCopy(string database) => Copies.Last(database) is { } copy ? Copies.DayOf(copy) : null;

    /// <summary>
    /// Puts the newest copy in the place of a damaged players' file. Accounts that can still be read in the damaged one are newer and come
    /// along; the damaged file is kept under another name.
    /// </summary>
    public static void Replace(string database)
    {
        Finish(database);
        var mended = database + "-mended";
        Delete(mended);
        var copy = Copies.Last(database);
        if (copy != null)
            File.Copy(copy, mended);
        using (var store = new Store(mended))
            store.Commit([.. ReadDamaged(database, copy).Select(account => (Action<Store>)(store => store.Restore(account.Code, account.Login, account.State)))]);

        var time = DateTime.Now.ToString("yyyy-MM-dd-HHmmssfff", CultureInfo.InvariantCulture);
        foreach (var part in parts)
            if (File.Exists(database + part))
                File.Copy(database + part, $"{Path.ChangeExtension(database, null)}-damaged-{time}.db{part}");
        // The new name marks the file as finished: whenever the program ends after this, the next start continues from here.
        File.Move(mended, ReadyFor(database), overwrite: true);
        Finish(database);
    }

    /// <summary>Puts a mended file in the place of the damaged one; nothing happens where none was left waiting.</summary>
    internal static void Finish(string database)
    {
        if (!File.Exists(ReadyFor(database)))
            return;
        // The journal of the damaged file would be played into the new one.
        Delete(database);
        File.Delete(LastChange.FileOf(database));
        File.Move(ReadyFor(database), database);
    }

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
    internal static (string Day, string Login, string State)? FromCopy(string database, int code)
    {
        foreach (var copy in Copies.Of(database))
            if (Read(copy, code) is [var account])
                return (Copies.DayOf(copy), Accounts.Known(account.Login), account.State);
        return null;
    }

    /// <summary>Reads each account separately, so that a damaged page loses only its own accounts.</summary>
    static List<(int Code, string Login, string State)> Read(string file, int? only = null)
    {
        using var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        var accounts = new List<(int, string, string)>();
        var codes = new SortedSet<int>();
        // Reads from both ends up to the damaged place.
        foreach (var order in only == null ? (string[])["code", "code DESC"] : [])
            Try($"SELECT code FROM account ORDER BY {order}", row => codes.Add(row.GetInt32(0)));
        foreach (var code in only == null ? codes : [only.Value])
            Try($"SELECT login, state FROM account WHERE code = {code}", row =>
            {
                if (Accounts.Read(code, row.GetString(1)) != null)
                    accounts.Add((code, row.GetString(0), row.GetString(1)));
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
            catch (SqliteException)
            {
                // Rows that were read before the damage are kept.
            }
        }
    }
}
