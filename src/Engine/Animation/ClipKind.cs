/*
 * Stores clips as JSON and builds them again from it. Read and Write must agree on the property
 * names, and ReadCurve and WriteCurve on the order of the four numbers, because nothing in a row
 * names them. Read throws when a property is missing, so a clip without tracks or events still has
 * empty lists. An event's argument carries no type: ReadArgument tells it from the kind of the
 * JSON value.
 */
using System.Text.Json;

namespace Vantoria.Engine.Animation;

/// <summary>Clips as JSON; a curve is a row of numbers, four for each key: time, value, slope before and after.</summary>
sealed class ClipKind() : AssetKind<Clip>("clip", ".clip.json")
{
    protected override Clip Read(AssetSource from)
    {
        // The document is disposed on return; the spreads below run their lazy queries at once, so
        // nothing reads from it afterwards.
        using var json = JsonDocument.Parse(from.Data);
        var root = json.RootElement;
        return new()
        {
            Length = root.GetProperty("length").GetSingle(),
            Wrap = Enum.Parse<WrapMode>(root.GetProperty("wrap").GetString()!),
            Tracks = [.. root.GetProperty("tracks").EnumerateArray().Select(track => new Track
            {
                Path = track.GetProperty("path").GetString()!,
                Target = track.GetProperty("target").GetString()!,
                Curves = [.. track.GetProperty("curves").EnumerateArray().Select(ReadCurve)],
            })],
            Events = [.. root.GetProperty("events").EnumerateArray().Select(e => new ClipEvent
            {
                Time = e.GetProperty("time").GetSingle(),
                Operation = e.GetProperty("operation").GetString()!,
                Argument = ReadArgument(e.GetProperty("argument")),
            })],
        };
    }

    protected override void Write(Clip clip, AssetTarget to)
    {
        using var stream = new MemoryStream();
        // The inner block ends before the stream is read, because disposing the writer flushes
        // what it still buffers.
        using (var json = new Utf8JsonWriter(stream))
        {
            json.WriteStartObject();
            json.WriteNumber("length", clip.Length);
            json.WriteString("wrap", clip.Wrap.ToString());
            json.WriteStartArray("tracks");
            foreach (var track in clip.Tracks)
            {
                json.WriteStartObject();
                json.WriteString("path", track.Path);
                json.WriteString("target", track.Target);
                json.WriteStartArray("curves");
                foreach (var curve in track.Curves)
                    WriteCurve(json, curve, clip);
                json.WriteEndArray();
                json.WriteEndObject();
            }
            json.WriteEndArray();
            json.WriteStartArray("events");
            foreach (var e in clip.Events)
            {
                json.WriteStartObject();
                json.WriteNumber("time", e.Time);
                json.WriteString("operation", e.Operation);
                json.WritePropertyName("argument");
                // Writes only a value, by the argument's runtime type, or null; the name has to
                // come first.
                JsonSerializer.Serialize(json, e.Argument);
                json.WriteEndObject();
            }
            json.WriteEndArray();
            json.WriteEndObject();
        }
        to.Data = stream.ToArray();
    }

    static void WriteCurve(Utf8JsonWriter json, Curve curve, Clip clip)
    {
        // A row has no place for wrap modes, so a curve that has them is refused instead of losing
        // them silently.
        if (curve.Before != WrapMode.Default || curve.After != WrapMode.Default)
            throw new NotSupportedException($"Clip {clip.Name}: curves in clips hold their ends; the clip itself repeats");
        json.WriteStartArray();
        foreach (var key in curve.Keys)
            foreach (var number in (ReadOnlySpan<float>)[key.Time, key.Value, key.In, key.Out])
                PlainForm.WriteNumber(json, number);
        json.WriteEndArray();
    }

    static Curve ReadCurve(JsonElement from)
    {
        // Eight numbers make two keys and an empty row makes none, but six are refused.
        if (from.GetArrayLength() % 4 != 0)
            throw new FormatException("A key of a curve has four numbers");
        var keys = new CurveKey[from.GetArrayLength() / 4];
        var numbers = from.EnumerateArray();
        // C# evaluates arguments from left to right, so the calls take time, value, In and Out in
        // the order in which WriteCurve puts them.
        for (var i = 0; i < keys.Length; i++)
            keys[i] = new(Next(), Next(), Next(), Next());
        return new(keys);

        float Next()
        {
            numbers.MoveNext();
            return PlainForm.ReadNumber(numbers.Current);
        }
    }

    /// <summary>
    /// 3 comes back as an int and 2.5 as a float; without the cast to object the conditional would
    /// turn both into floats. Arrays and objects end in GetBoolean, which throws.
    /// </summary>
    static object? ReadArgument(JsonElement from) => from.ValueKind switch
    {
        JsonValueKind.Null => null,
        JsonValueKind.String => from.GetString(),
        JsonValueKind.Number => from.TryGetInt32(out var whole) ? (object)whole : from.GetSingle(),
        _ => from.GetBoolean(),
    };
}
