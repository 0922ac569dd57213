using System.Text.Json;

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
        if (!File.Exists(path))
            Attempt(() => File.Copy(backup, path));
        return older;
    }

    /// <summary>False, after an error line, when it could not be written; what was there before is still there then.</summary>
    public bool Write(byte[] content) => Attempt(() =>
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
        catch (Exception e) when (e is JsonException or FormatException)
        {
            Log.Error($"{path} is damaged: {e.Message}");
            // Aside, for a person to look at; in its place it would become the backup of the next writing.
            Attempt(() => File.Move(path, path + ".damaged", overwrite: true));
            return false;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e.Message);
            return false;
        }
    }

    static bool Attempt(Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e.Message);
            return false;
        }
    }
}
