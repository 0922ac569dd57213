/*
 * Prefixes messages with a tag and the time and passes them to the engine's log. The Log,
 * LogWarning and LogError overloads turn their value into text and end in Write, which drops
 * everything while FreeLog is off and cuts up long text. Assert and WriteAndRead use the engine's
 * log directly, so FreeLog does not silence them.
 */
namespace Vantoria.Game.Core;

/// <summary>The game's own log lines. Only debug builds write them.</summary>
public class QorLogManager : Component
{
    // Device logs cut off much longer messages.
    const int LongestPiece = 10000;

    public bool FreeLog;

    static QorLogManager? instance;

    public static QorLogManager Instance => Objects.Only(ref instance);

    /// <summary>
    /// Can only switch FreeLog off: a stored true survives in a debug build alone, and a false
    /// stays false.
    /// </summary>
    protected override void CreationStep() => FreeLog &= App.IsDebugBuild;

    public void Log(string? text) => Write(text, Engine.Log.Write);

    public void Log(int value) => Log(value.ToString());

    public void Log(float value) => Log(value.ToString());

    public void Log(SceneObject? value) => Log(TextOf(value));

    /// <summary>One line for each value.</summary>
    public void Log(IEnumerable<object?> values)
    {
        // Write would drop the lines anyway; leaving here spares walking the sequence and making
        // the texts.
        if (!FreeLog)
            return;
        foreach (var value in values)
            Log(TextOf(value));
    }

    public void LogWarning(string? text) => Write(text, Engine.Log.Warn);

    public void LogWarning(int value) => LogWarning(value.ToString());

    public void LogWarning(float value) => LogWarning(value.ToString());

    public void LogWarning(SceneObject? value) => LogWarning(TextOf(value));

    public void LogError(string? text) => Write(text, Engine.Log.Error);

    public void LogError(int value) => LogError(value.ToString());

    public void LogError(float value) => LogError(value.ToString());

    public void LogError(SceneObject? value) => LogError(TextOf(value));

    /// <summary>
    /// A text of 25000 characters becomes pieces of 10000, 10000 and 5000, each logged with its own
    /// prefix.
    /// </summary>
    List<string> SeparateLog(string text) => [.. text.Chunk(LongestPiece).Select(piece => new string(piece))];

    public DateTime GetTime() => Clock.Local;

    /// <summary>Throws if the condition is false, also in release builds.</summary>
    public void Assert(bool condition) => Assert(condition, "Assert Failed!", null);

    /// <inheritdoc cref="Assert(bool)"/>
    public void Assert(bool condition, string text) => Assert(condition, "Assert Failed! - ", text);

    /// <summary>Appends the text to a file for testing and logs the whole file.</summary>
    public void WriteAndRead(string text)
    {
        var path = Path.Combine(App.DataFolder, "debugtest.txt");
        File.AppendAllText(path, text + "\n");
        // Lines from earlier calls are still in the file, so three one-line calls on a new file
        // log 1, 2 and 3 lines.
        foreach (var line in File.ReadLines(path))
            Engine.Log.Write(line);
    }

    static void Assert(bool condition, string heading, string? text)
    {
        if (condition)
            return;
        Engine.Log.Error(heading + text);
        throw new InvalidOperationException(heading + text);
    }

    /// <summary>
    /// The type pattern already rules out a null reference, so the == test matters only for an
    /// object that EngineObject's own comparison treats as null.
    /// </summary>
    static string TextOf(object? value) => value is EngineObject thing && thing == null ? "null" : value?.ToString() ?? "null";

    void Write(string? text, Action<string> write)
    {
        if (!FreeLog || string.IsNullOrEmpty(text))
            return;
        foreach (var piece in SeparateLog(text))
            write($"QOR : {GetTime().ToString(Device.Culture)} : {piece}");
    }
}
