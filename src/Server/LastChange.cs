using System.Buffers.Binary;
using Microsoft.Win32.SafeHandles;

namespace Vantoria.Server;

/// <summary>
/// The number of the reply that was written last, noted beside the players' file. When a journal is damaged, the database goes on without
/// a word as it was before the damage; only this note tells.
/// </summary>
sealed class LastChange(string database) : IDisposable
{
    const int Size = 2 * sizeof(int);

    readonly string file = FileOf(database);
    SafeFileHandle? open;

    public static string FileOf(string database) => database + "-last";

    /// <summary>Null before the first reply.</summary>
    public (int Code, int Number)? Read()
    {
        if (!File.Exists(file) || File.ReadAllBytes(file) is not { Length: Size } bytes)
            return null;
        return (BinaryPrimitives.ReadInt32LittleEndian(bytes), BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(sizeof(int))));
    }

    /// <summary>Notes the last change. Call it after the change is on disk; replies don't wait for the note.</summary>
    public void Note(int code, int number)
    {
        Span<byte> bytes = stackalloc byte[Size];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, code);
        BinaryPrimitives.WriteInt32LittleEndian(bytes[sizeof(int)..], number);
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
