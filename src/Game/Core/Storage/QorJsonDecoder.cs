namespace Vantoria.Game.Core.Storage;

/// <summary>Reads and writes JSON as the game server and the stored values use it.</summary>
public static partial class QorJsonDecoder
{
    static int lastErrorIndex = -1;
    static string lastDecode = "";

    [ThreadStatic] static StringBuilder? written;

    /// <summary>Null for a text that does not start with a value, and for a container with a fault inside.</summary>
    public static object? JsonDecode(string? json)
    {
        lastDecode = json ?? "";
        if (json == null)
            return null;

        var index = 0;
        var success = true;
        reported = -1;
        var value = ParseValue(json, ref index, ref success, 0);
        lastErrorIndex = success ? -1 : index;
        return value;
    }

    public static bool LastDecodeSuccessful() => lastErrorIndex == -1;

    /// <summary>The text around the last parse error.</summary>
    public static string GetLastErrorSnippet() => lastErrorIndex == -1 ? "" : Around(lastDecode, lastErrorIndex, 5, 15);

    /// <summary>Null when a value of an unsupported kind occurs anywhere in it.</summary>
    public static string? jsonEncode(object? json)
    {
        written ??= new(BUILDER_CAPACITY);
        written.Clear();
        return serializeValue(json, written) ? written.ToString() : null;
    }

    static string Around(string text, int index, int before, int after)
    {
        var from = Math.Clamp(index - before, 0, text.Length);
        return text[from..Math.Clamp(index + after + 1, from, text.Length)];
    }
}
