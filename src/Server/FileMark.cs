using System.Buffers.Binary;
using Microsoft.Win32.SafeHandles;

namespace Vantoria.Server;

/// <summary>
/// A random number in the head of the players' file, new with each start of its server and named by the note beside it (<see cref="LastChange"/>).
/// Where they differ, journal and note belong to another file, whose place this one has taken: as when records are brought from another machine.
/// </summary>
static class FileMark
{
    /// <summary>SQLite's "application_id".</summary>
    const int Place = 68;

    static ReadOnlySpan<byte> Start => "SQLite format 3\0"u8;

    /// <summary>Null for a damaged file. Not for one that this process has open: the end of any reading takes the database's lock away.</summary>
    public static int? Read(string database)
    {
        using var file = File.OpenHandle(database, share: FileShare.ReadWrite);
        Span<byte> head = stackalloc byte[Place + sizeof(int)];
        return RandomAccess.Read(file, head, 0) == head.Length && head.StartsWith(Start) ? BinaryPrimitives.ReadInt32BigEndian(head[Place..]) : null;
    }

    /// <summary>A copy has none, so that it is not taken for the file itself if somebody puts it there.</summary>
    public static void Remove(SafeFileHandle copy) => RandomAccess.Write(copy, stackalloc byte[sizeof(int)], Place);
}
