using System.Runtime.InteropServices;

namespace Vantoria.Server;

/// <summary>Tells whether an open database is still the file that lies under its name. Windows lets nobody move or delete an open one.</summary>
static class FileIdentity
{
    /// <summary>SQLITE_FCNTL_HAS_MOVED.</summary>
    const int MovedQuestion = 20;

    public static bool HasMoved(SQLitePCL.sqlite3 database)
    {
        var hasMoved = 0;
        return Ask(database, "main", MovedQuestion, ref hasMoved) == 0 && hasMoved != 0;
    }

    [DllImport("e_sqlite3", EntryPoint = "sqlite3_file_control")]
    static extern int Ask(SQLitePCL.sqlite3 database, [MarshalAs(UnmanagedType.LPUTF8Str)] string name, int question, ref int answer);
}
