namespace Vantoria.Server;

/// <summary>Reason why the players' file can't be used.</summary>
public enum RecordsFault
{
    /// <summary>Another server uses the file.</summary>
    InUse,
    Damaged,

    /// <summary>The file is gone or knows nobody, but a copy has players.</summary>
    Missing,

    /// <summary>A newer version of the game has written it.</summary>
    Newer,

    /// <summary>The disk is full, or the folder locked.</summary>
    NotWritable,

    /// <summary>A folder has the file's name.</summary>
    Folder,
}

/// <summary>The players' file can't be used.</summary>
public sealed class RecordsException(RecordsFault fault, string message, Exception? cause = null) : IOException(message, cause)
{
    public RecordsFault Fault { get; } = fault;
}
