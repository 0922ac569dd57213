using System.Buffers.Binary;
using Microsoft.Win32.SafeHandles;

namespace Vantoria.Server;

/// <summary>
/// The number of the reply that was written last, noted beside the players' file. When a journal is damaged, the database goes on without
/// a word as it was before the damage; only this note tells.
/// </summary>
sealed class LastChange(string database) : IDisposable
{
    const int Size = 3 * sizeof(int);

    readonly string file = FileOf(database);
    SafeFileHandle? open;
    int mark;

    public static string FileOf(string database) => database + "-last";

    /// <summary>No code before the first reply. No mark (<see cref="FileMark"/>): the note may be about any file.</summary>
    public (int Code, int Number, int Mark) Read()
    {
        var bytes = File.Exists(file) ? File.ReadAllBytes(file) : [];
        // Earlier versions noted no mark.
        Array.Resize(ref bytes, Size);
        return (Number(0), Number(1), Number(2));

        int Number(int place) => BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(place * sizeof(int)));
    }

    /// <summary>Takes the mark away, with all else. When this returns, it stays so whatever happens to the machine.</summary>
    public void Clear()
    {
        File.Delete(file);
        open = Open();
        RandomAccess.Write(open, new byte[Size], 0);
        RandomAccess.FlushToDisk(open);
    }

    /// <summary>Begins anew, with notes about the file with this mark.</summary>
    public void Begin(int mark)
    {
        this.mark = mark;
        Note(0, 0);
    }

    /// <summary>Notes the last change. Call it after the change is on disk; replies don't wait for the note.</summary>
    public void Note(int code, int number)
    {
        Span<byte> bytes = stackalloc byte[Size];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, code);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[sizeof(int)..], number);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[(2 * sizeof(int))..], mark);
        try
        {
            open ??= Open();
            RandomAccess.Write(open, bytes, 0);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // The change itself is safe.
            ServerLog.Report("noting the last change", fault);
        }
    }

    SafeFileHandle Open()
    {
        OwnFiles.Prepare(file);
        return File.OpenHandle(file, FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
    }

    public void Dispose() => open?.Dispose();
}
