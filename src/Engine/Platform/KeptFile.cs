namespace Vantoria.Engine;

/// <summary>A small file in the data folder that survives a crash in the middle of writing: the version before stays beside it.</summary>
sealed class KeptFile(string path)
{
    readonly string backup = Path.ChangeExtension(path, ".bak");

    /// <summary>The newest version that can be parsed; the default when there is none.</summary>
    public T? Read<T>(Func<byte[], T> parse)
    {
        if (TryRead(path, parse, out var newest))
            return newest;
        if (!TryRead(backup, parse, out var older))
            return default;
        // Put back at once, or the next writing would keep the damaged one as the backup.
        Attempt("put back", () => File.Copy(backup, path, overwrite: true));
        return older;
    }

    /// <summary>False, after an error line, when it could not be written; what was there before is still there then.</summary>
    public bool Write(byte[] content) => Attempt("write", () =>
    {
        var fresh = path + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var file = new FileStream(fresh, FileMode.Create, FileAccess.Write))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(path))
            File.Replace(fresh, path, backup, ignoreMetadataErrors: true);
        else
            File.Move(fresh, path);
    });

    static bool TryRead<T>(string path, Func<byte[], T> parse, out T? value)
    {
        value = default;
        if (!File.Exists(path))
            return false;
        try
        {
            value = parse(File.ReadAllBytes(path));
            return true;
        }
        catch (Exception e) when (e is System.Text.Json.JsonException or FormatException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} cannot be read: {e.Message}");
            // Aside, for a person to look at: nothing else will ever open it.
            Attempt("move aside", () => File.Move(path, path + ".damaged", overwrite: true));
            return false;
        }
    }

    static bool Attempt(string what, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Could not {what}: {e.Message}");
            return false;
        }
    }
}
