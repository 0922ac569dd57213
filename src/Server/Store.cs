using Microsoft.Data.Sqlite;

namespace Vantoria.Server;

/// <summary>A sent reply, which is repeated when its request comes again.</summary>
/// <param name="ServerKey">The key with which its members are scrambled.</param>
internal sealed record StoredReply(string ClientKey, string Action, string ServerKey, string Members, int Number = 0);

/// <summary>The players' file. Changes survive a crash of the process or the machine after <see cref="Commit"/>.</summary>
internal sealed class Store : IDisposable
{
    /// <summary>Raised when documents are written that an older server can't read.</summary>
    const long Version = 2;

    /// <summary>Highest plausible version; a higher number is damaged.</summary>
    const long HighestVersion = 99;

    /// <summary>Condition for the rows of accounts whose number is damaged.</summary>
    internal static readonly string HasImpossibleCode = $"code NOT BETWEEN {Players.Accounts.FirstCode} AND {Players.Accounts.LastCode}";

    /// <summary>Nobody asks so often; a higher number of a reply is damaged.</summary>
    const int HighestReply = 1_000_000_000;

    /// <summary>Error codes of the database for other processes or a full disk; all others mean a damaged file.</summary>
    const int Busy = 5, ReadOnly = 8, DiskFault = 10, Full = 13, CannotOpen = 14;

    /// <summary>Until changes move from the journal into the file.</summary>
    static readonly TimeSpan longestInJournal = TimeSpan.FromMinutes(2);

    SqliteConnection connection;
    LastChange last;
    DateTime? journalBegun;

    /// <summary>The file has disappeared and could not be written anew so far: what is written now would end with the program.</summary>
    bool isLost;
    (int Code, int Number)? newest;
    readonly SqliteCommand writeAccount, writeReply, removeAccount, noteGone, keepErased, setAside;

    public string File { get; }

    /// <summary>See <see cref="FileMark"/>.</summary>
    public int Mark { get; }

    /// <summary>Changes that were written before the last end are missing.</summary>
    public bool IsBehind { get; }

    internal SQLitePCL.sqlite3 Handle => connection.Handle!;

    public bool HasPlayers => Ask("SELECT EXISTS (SELECT 1 FROM account)") is 1L;

    /// <param name="isNew">Nobody has played in it, whatever copies lie beside it.</param>
    /// <exception cref="RecordsException">The file can't be used.</exception>
    public Store(string file, bool isNew = false)
    {
        File = file;
        last = new LastChange(file);
        connection = Connection();
        try
        {
            if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
                Directory.CreateDirectory(folder);
            Rescue.Finish(file);
            // Before it is opened: the database would throw away a journal without its file, from which a rescue still reads.
            if (new FileInfo(file) is not { Exists: true, Length: > 0 })
            {
                if (!isNew)
                    RefuseLoss();
                System.IO.File.Delete(LastChange.FileOf(file));
            }
            else
                Rescue.PutAsideOthers(file);
            OwnFiles.Prepare(file);
            Open();
            Prepare();
            if (HighestCode() == 0 && !isNew)
                RefuseLoss();
            IsBehind = IsOlderThanNoted();
            // As long as the note names no mark, the journal counts as the file's own: wherever the program ends here, nothing is lost.
            last.Clear();
            Mark = FileMark.After((int)(long)Ask("PRAGMA application_id")!);
            Run($"PRAGMA application_id = {Mark}");
            if (ShortenJournal())
                last.Begin(Mark);
        }
        catch (Exception fault) when (fault is SqliteException or UnauthorizedAccessException or IOException and not RecordsException)
        {
            connection.Dispose();
            last.Dispose();
            throw Told(fault);
        }
        catch
        {
            connection.Dispose();
            last.Dispose();
            throw;
        }
        writeAccount = Command(
            "INSERT INTO account (code, login, state) VALUES ($1, $2, $3) ON CONFLICT (code) DO UPDATE SET login = $2, state = $3", 3);
        writeReply = Command(
            "INSERT OR REPLACE INTO reply (code, place, number, client_key, action, server_key, members) VALUES ($1, $2, $3, $4, $5, $6, $7)", 7);
        removeAccount = Command("DELETE FROM account WHERE code = $1", 1);
        noteGone = Command("INSERT OR IGNORE INTO gone (code) VALUES ($1)", 1);
        keepErased = Command("INSERT INTO erased (code, at, state) SELECT code, unixepoch(), state FROM account WHERE code = $1", 1);
        setAside = Command("INSERT INTO damaged (code, at, login, state) SELECT code, unixepoch(), login, state FROM account WHERE code = $1", 1);
    }

    public IEnumerable<(int Code, string Login, string State)> Accounts()
    {
        using var command = connection.CreateCommand();
        command.CommandText = "SELECT code, login, state FROM account";
        using var reader = command.ExecuteReader();
        while (reader.Read())
            yield return (reader.GetInt32(0), reader.GetString(1), reader.GetString(2));
    }

    /// <summary>The requests of an account that have a stored reply.</summary>
    public IEnumerable<(int Number, string ClientKey, string Action)> Answered(int code)
    {
        using var command = connection.CreateCommand();
        command.CommandText = $"SELECT number, client_key, action FROM reply WHERE code = {code} AND number BETWEEN 0 AND {HighestReply}";
        using var reader = command.ExecuteReader();
        while (reader.Read())
            yield return (reader.GetInt32(0), reader.GetString(1), reader.GetString(2));
    }

    public StoredReply? Reply(int code, int place)
    {
        using var command = connection.CreateCommand();
        command.CommandText = $"SELECT client_key, action, server_key, members, number FROM reply WHERE code = {code} AND place = {place}";
        using var reader = command.ExecuteReader();
        return reader.Read() ? new(reader.GetString(0), reader.GetString(1), reader.GetString(2), reader.GetString(3), reader.GetInt32(4)) : null;
    }

    /// <summary>Runs the writes as one transaction, which is on the disk when this returns.</summary>
    public void Commit(IReadOnlyList<Action<Store>> writes)
    {
        if (isLost)
            throw new RecordsException(RecordsFault.NotWritable, $"{File} has disappeared.");
        newest = null;
        Run("BEGIN IMMEDIATE");
        try
        {
            foreach (var write in writes)
                write(this);
            Run("COMMIT");
        }
        catch
        {
            // A full disk may have ended the transaction already.
            if (SQLitePCL.raw.sqlite3_get_autocommit(connection.Handle) == 0)
                Run("ROLLBACK");
            throw;
        }
        if (newest is { } reply)
            last.Note(reply.Code, reply.Number);
        journalBegun ??= DateTime.UtcNow;
    }

    /// <summary>To be called every few seconds, between the commits: looks whether the file is still there, and keeps the journal short.</summary>
    public void LookAfter(DateTime now)
    {
        // The open database knows its place behind links.
        if (isLost || FileIdentity.HasMoved(Handle) || !System.IO.File.Exists(connection.DataSource + "-wal"))
            Return();
        // The clock may have been turned back.
        if (!isLost && (now - journalBegun)?.Duration() > longestInJournal)
            ShortenJournal();
    }

    /// <summary>
    /// Writes the journal into the file: as long as something stands only there, one bad bit takes back all that came after it. False when it can't.
    /// </summary>
    public bool ShortenJournal()
    {
        try
        {
            journalBegun = null;
            Run("PRAGMA wal_checkpoint(TRUNCATE)");
            return true;
        }
        catch (SqliteException fault)
        {
            // On a full disk it stays as it is, and is as good as before.
            ServerLog.Report("shortening the journal", fault);
            return false;
        }
    }

    public void Write(int code, string login, string state) => Run(writeAccount, code, login, state);

    public void Write(int code, int place, StoredReply reply)
    {
        Run(writeReply, code, place, reply.Number, reply.ClientKey, reply.Action, reply.ServerKey, reply.Members);
        newest = (code, reply.Number);
    }

    public void Remove(int code)
    {
        Run(removeAccount, code);
        Run(noteGone, code);
    }

    /// <summary>Highest account code ever assigned, also to deleted accounts.</summary>
    public int HighestCode() =>
        Ask($"SELECT max(code) FROM (SELECT code FROM account UNION ALL SELECT code FROM gone) WHERE code <= {Players.Accounts.LastCode}")
            is long code ? (int)code : 0;

    /// <summary>Copies an account as it stands before it is emptied; the copy is kept for a day.</summary>
    public void KeepErased(int code)
    {
        Run("DELETE FROM erased WHERE at < unixepoch() - 86400");
        Run(keepErased, code);
    }

    /// <summary>Restores an account, replacing any other with its login id.</summary>
    public void Restore(int code, string login, string state)
    {
        using var command = Command("INSERT OR REPLACE INTO account (code, login, state) VALUES ($1, $2, $3)", 3);
        Run(command, code, login, state);
    }

    /// <summary>Moves a damaged account to a table of its own, so that it can be repaired, and frees its code.</summary>
    public void SetAside(int code)
    {
        Run(setAside, code);
        Remove(code);
    }

    public void Dispose()
    {
        foreach (var command in Commands)
            command.Dispose();
        connection.Dispose();
        last.Dispose();
    }

    /// <summary>Nobody has ever played in a new player's file, but then there is no copy either.</summary>
    void RefuseLoss()
    {
        if (Copies.Last(File) != null)
            throw new RecordsException(RecordsFault.Missing, $"{File} has lost all its players, but a copy has them.");
    }

    SqliteCommand[] Commands => [writeAccount, writeReply, removeAccount, noteGone, keepErased, setAside];

    SqliteConnection Connection() =>
        new(new SqliteConnectionStringBuilder { DataSource = File, Pooling = false, ForeignKeys = true, DefaultTimeout = 1 }.ToString());

    void Open()
    {
        connection.Open();
        // Accounts are kept in memory, so no second server may write the same file.
        Run("PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL;");
        // Moving the journal into the file holds up the requests of that moment: seldom enough for 99 of 100 not to notice.
        Run("PRAGMA wal_autocheckpoint = 8000");
    }

    /// <summary>
    /// Writes the whole file anew after its folder was emptied or moved, or another file put in its place. The open one can still be read,
    /// but ends with this program; where that fails, nothing is confirmed any more until it succeeds.
    /// </summary>
    void Return()
    {
        var former = connection;
        try
        {
            // The journal that lies there may still be the open file's, and would be played into any other one.
            Run("PRAGMA wal_checkpoint(TRUNCATE)");
            Rescue.PutBack(File, former);
            connection = Connection();
            Open();
            foreach (var command in Commands)
                command.Connection = connection;
            former.Dispose();
            last.Dispose();
            last = new LastChange(File);
            last.Begin(Mark);
            isLost = false;
            ServerLog.Write("Local server: the players' file had disappeared and was written anew.");
        }
        catch (Exception fault) when (fault is SqliteException or UnauthorizedAccessException or IOException)
        {
            if (connection != former)
                connection.Dispose();
            connection = former;
            if (!isLost)
                ServerLog.Report("writing the players' file anew", fault);
            isLost = true;
        }
    }

    bool IsOlderThanNoted()
    {
        var (code, number, _) = last.Read();
        return code != 0 && Ask($"""
            SELECT NOT EXISTS (SELECT 1 FROM gone WHERE code = {code}) AND NOT EXISTS (SELECT 1 FROM reply WHERE code = {code} AND number >= {number})
            """) is 1L;
    }

    void Prepare()
    {
        if (Ask("PRAGMA user_version") is > Version and <= HighestVersion)
            throw new RecordsException(RecordsFault.Newer, $"{File} belongs to a newer server.");
        // A damaged page shows only when it is needed, and would then refuse every write.
        if (Ask("PRAGMA integrity_check(1)") is not "ok" and var fault)
            throw new RecordsException(RecordsFault.Damaged, $"{File} is damaged: {fault}");
        Run($"""
            CREATE TABLE IF NOT EXISTS account (code INTEGER PRIMARY KEY, login TEXT NOT NULL UNIQUE, state TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS reply (
                code INTEGER NOT NULL REFERENCES account ON DELETE CASCADE, place INTEGER NOT NULL, number INTEGER NOT NULL,
                client_key TEXT NOT NULL, action TEXT NOT NULL, server_key TEXT NOT NULL, members TEXT NOT NULL,
                PRIMARY KEY (code, place)) WITHOUT ROWID;
            CREATE TABLE IF NOT EXISTS erased (code INTEGER NOT NULL, at INTEGER NOT NULL, state TEXT NOT NULL);
            CREATE INDEX IF NOT EXISTS erased_at ON erased (at);
            CREATE TABLE IF NOT EXISTS damaged (code INTEGER NOT NULL, at INTEGER NOT NULL, login TEXT NOT NULL, state TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS gone (code INTEGER PRIMARY KEY);
            PRAGMA user_version = {Version};
            """);
        if (Ask($"SELECT code FROM account WHERE {HasImpossibleCode} LIMIT 1") is { } code)
            throw new RecordsException(RecordsFault.Damaged, $"{File} is damaged: no account has the number {code}.");
    }

    RecordsException Told(Exception fault) => (fault as SqliteException)?.SqliteErrorCode switch
    {
        Busy => new(RecordsFault.InUse, $"{File} is in use by another server.", fault),
        null or DiskFault or Full or CannotOpen => new(RecordsFault.NotWritable, $"{File} cannot be written: {fault.Message}", fault),
        ReadOnly when !IsWritable() => new(RecordsFault.NotWritable, $"{File} is locked.", fault),
        _ => new(RecordsFault.Damaged, $"{File} is damaged.", fault),
    };

    bool IsWritable()
    {
        try
        {
            System.IO.File.OpenHandle(File, FileMode.Open, FileAccess.Write, FileShare.ReadWrite).Dispose();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    SqliteCommand Command(string text, int parameters)
    {
        var command = connection.CreateCommand();
        command.CommandText = text;
        for (var i = 1; i <= parameters; i++)
            command.Parameters.Add(new SqliteParameter { ParameterName = $"${i}" });
        return command;
    }

    static void Run(SqliteCommand command, params ReadOnlySpan<object> values)
    {
        for (var i = 0; i < values.Length; i++)
            command.Parameters[i].Value = values[i];
        command.ExecuteNonQuery();
    }

    object? Ask(string query)
    {
        using var command = connection.CreateCommand();
        command.CommandText = query;
        return command.ExecuteScalar();
    }

    void Run(string text)
    {
        using var command = connection.CreateCommand();
        command.CommandText = text;
        command.ExecuteNonQuery();
    }
}
