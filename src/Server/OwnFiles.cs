namespace Vantoria.Server;

/// <summary>Creates files that only the user who started the server can open, because they contain login ids and codes.</summary>
static class OwnFiles
{
    const UnixFileMode owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>Makes the file when it is missing, and closes one to others that an earlier version has left open.</summary>
    public static void Prepare(string file)
    {
        Open(file, FileMode.OpenOrCreate).Dispose();
        if (OperatingSystem.IsWindows())
            return;
        try
        {
            File.SetUnixFileMode(file, owner);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Some disks know no rights, and a file that can be written is of use without them.
        }
    }

    public static void Write(string file, string text)
    {
        Prepare(file);
        File.WriteAllText(file, text);
    }

    static FileStream Open(string file, FileMode mode)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Share = FileShare.ReadWrite };
        // Folders of the user are closed to others on Windows.
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = owner;
        return new FileStream(file, options);
    }
}
