/*
 * Converts simple values to and from JSON with a pair of functions for each type. Make finds the
 * form: enumerations get one that stores names, other types come from the table, and null means
 * that the type is not plain. Vectors, colors and the like become arrays of numbers through
 * Numbers, WriteNumbers and ReadNumbers. The static number methods also serve other readers, such
 * as TemplateReader for positions.
 */
using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>Numbers, texts, enumerations and the small structures made of numbers.</summary>
sealed class PlainForm(Action<Utf8JsonWriter, object> write, Func<JsonElement, object> read, object? empty = null) : ValueForm
{
    /// <summary>
    /// Each writer unboxes its value, which works only with the exact type, so the cast must match
    /// the key. The array order in split must likewise match the indices in join.
    /// </summary>
    static readonly Dictionary<Type, PlainForm> simple = new()
    {
        [typeof(bool)] = new((w, v) => w.WriteBooleanValue((bool)v), e => e.GetBoolean()),
        [typeof(byte)] = new((w, v) => w.WriteNumberValue((byte)v), e => e.GetByte()),
        [typeof(sbyte)] = new((w, v) => w.WriteNumberValue((sbyte)v), e => e.GetSByte()),
        [typeof(short)] = new((w, v) => w.WriteNumberValue((short)v), e => e.GetInt16()),
        [typeof(ushort)] = new((w, v) => w.WriteNumberValue((ushort)v), e => e.GetUInt16()),
        [typeof(int)] = new((w, v) => w.WriteNumberValue((int)v), e => e.GetInt32()),
        [typeof(uint)] = new((w, v) => w.WriteNumberValue((uint)v), e => e.GetUInt32()),
        [typeof(long)] = new((w, v) => w.WriteNumberValue((long)v), e => e.GetInt64()),
        [typeof(ulong)] = new((w, v) => w.WriteNumberValue((ulong)v), e => e.GetUInt64()),
        [typeof(float)] = new((w, v) => WriteNumber(w, (float)v), e => ReadNumber(e)),
        [typeof(double)] = new((w, v) => WriteNumber(w, (double)v), e => ReadDouble(e)),
        [typeof(string)] = new((w, v) => w.WriteStringValue((string)v), e => e.GetString() ?? "", ""),
        [typeof(Vector2)] = Numbers<Vector2>(v => [v.X, v.Y], n => new(n[0], n[1])),
        [typeof(Vector3)] = Numbers<Vector3>(v => [v.X, v.Y, v.Z], n => new(n[0], n[1], n[2])),
        [typeof(Vector4)] = Numbers<Vector4>(v => [v.X, v.Y, v.Z, v.W], n => new(n[0], n[1], n[2], n[3])),
        [typeof(Quaternion)] = Numbers<Quaternion>(q => [q.X, q.Y, q.Z, q.W], n => new(n[0], n[1], n[2], n[3])),
        [typeof(Color)] = Numbers<Color>(c => [c.R, c.G, c.B, c.A], n => new(n[0], n[1], n[2], n[3])),
        [typeof(Rect)] = Numbers<Rect>(r => [r.X, r.Y, r.Width, r.Height], n => new(n[0], n[1], n[2], n[3])),
        [typeof(Bounds)] = Numbers<Bounds>(b => [b.Center.X, b.Center.Y, b.Center.Z, b.Extents.X, b.Extents.Y, b.Extents.Z],
            n => new(new(n[0], n[1], n[2]), new(n[3], n[4], n[5]))),
    };

    /// <summary>
    /// Values here are value types or immutable strings, so a copy may share them and callers can
    /// skip Copy for values that aren't null.
    /// </summary>
    public override bool IsPlain => true;

    /// <summary>
    /// Enumerations are stored by name, so their numbers may change but a renamed member no longer
    /// parses. The ArgumentException from that is logged by TemplateReader.Try.
    /// </summary>
    public static PlainForm? Make(Type type) => type.IsEnum
        ? new((w, v) => w.WriteStringValue(v.ToString()), e => Enum.Parse(type, e.GetString() ?? ""))
        : simple.GetValueOrDefault(type);

    // Slopes of curves may be infinite, which JSON has no number for.
    public static void WriteNumber(Utf8JsonWriter to, float v)
    {
        if (float.IsFinite(v))
            to.WriteNumberValue(v);
        else
            to.WriteStringValue(v.ToString());
    }

    /// <summary>
    /// Accepts both shapes that WriteNumber produces: a JSON number, or text for infinity and NaN.
    /// </summary>
    public static float ReadNumber(JsonElement from) =>
        from.ValueKind == JsonValueKind.String ? float.Parse(from.GetString()!) : from.GetSingle();

    public static float[] ReadNumbers(JsonElement from, int count)
    {
        // A wrong count is refused rather than padded or cut. Inside TemplateReader.Try this costs
        // one field; for an object's position, turn or scale it ends the reading of the template.
        if (from.GetArrayLength() != count)
            throw new FormatException($"{count} numbers expected");
        var numbers = new float[count];
        var i = 0;
        foreach (var number in from.EnumerateArray())
            numbers[i++] = ReadNumber(number);
        return numbers;
    }

    public static void WriteNumbers(Utf8JsonWriter to, ReadOnlySpan<float> numbers)
    {
        to.WriteStartArray();
        foreach (var number in numbers)
            WriteNumber(to, number);
        to.WriteEndArray();
    }

    /// <summary>
    /// Null for all but texts. StoredType.FindBornNull relies on that to pick only fields that have
    /// an empty value to fill in.
    /// </summary>
    public override object? Empty() => empty;

    public override object? Copy(object? value, CopyMap map) => value ?? empty;

    public override void Write(object? value, TemplateWriter to) => write(to.Json, value ?? empty!);

    public override object? Read(JsonElement from, TemplateReader reader) => read(from);

    static PlainForm Numbers<T>(Func<T, float[]> split, Func<float[], T> join) where T : struct
    {
        // The default value is split just to count its parts, for example 3 for Vector3 and 6 for
        // Bounds, so the count can't drift from the array.
        var count = split(default).Length;
        return new((w, v) => WriteNumbers(w, split((T)v)), e => join(ReadNumbers(e, count)));
    }

    static void WriteNumber(Utf8JsonWriter to, double v)
    {
        if (double.IsFinite(v))
            to.WriteNumberValue(v);
        else
            to.WriteStringValue(v.ToString());
    }

    static double ReadDouble(JsonElement from) =>
        from.ValueKind == JsonValueKind.String ? double.Parse(from.GetString()!) : from.GetDouble();
}
