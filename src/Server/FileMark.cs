using System.Buffers.Binary;
using Microsoft.Win32.SafeHandles;

namespace Vantoria.Server;

/// <summary>
/// A random number in the head of the players' file, new with each start of its server and named by the note beside it (<see cref="LastChange"/>).
/// Where they differ, journal and note belong to another file, whose place this one has taken: as when records are brought from another machine.
/// Its upper part, the origin, stays with the records and their copies for good.
/// </summary>
static class FileMark
{
    /// <summary>SQLite's "application_id".</summary>
    const int Place = 68;

    const int StartBits = 20, HighestOrigin = int.MaxValue >> StartBits;

    static ReadOnlySpan<byte> Start => "SQLite format 3\0"u8;

    /// <summary>
    /// Null for a damaged or missing file. Not for one that this process has open: the end of any reading takes the database's lock away.
    /// </summary>
    public static int? Read(string database)
    {
        if (!File.Exists(database))
            return null;
        using var file = File.OpenHandle(database, share: FileShare.ReadWrite);
        Span<byte> head = stackalloc byte[Place + sizeof(int)];
        return RandomAccess.Read(file, head, 0) == head.Length && head.StartsWith(Start) ? BinaryPrimitives.ReadInt32BigEndian(head[Place..]) : null;
    }

    /// <summary>The next mark of the file that has this one.</summary>
    public static int After(int mark)
    {
        var origin = OriginOf(mark) is > 0 and var known ? known : Random.Shared.Next(1, HighestOrigin + 1);
        return origin << StartBits | Random.Shared.Next(1, 1 << StartBits);
    }

    /// <summary>0 for files of earlier versions, which may be of any origin.</summary>
    static int OriginOf(int mark) => mark >> StartBits;

    /// <summary>Whether a copy may be one of the file with this mark, and not of another that lay in its place.</summary>
    public static bool Fits(int mark, string copy)
    {
        var (own, other) = (OriginOf(mark), OriginOf(Read(copy) ?? 0));
        return own == other || own == 0 || other == 0;
    }

    /// <summary>A copy has nothing but the origin, so that it is not taken for the file itself if somebody puts it there.</summary>
    public static void Remove(SafeFileHandle copy)
    {
        Span<byte> mark = stackalloc byte[sizeof(int)];
        RandomAccess.Read(copy, mark, Place);
        BinaryPrimitives.WriteInt32BigEndian(mark, OriginOf(BinaryPrimitives.ReadInt32BigEndian(mark)) << StartBits);
        RandomAccess.Write(copy, mark, Place);
    }
}
