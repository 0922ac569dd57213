using System.Buffers;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>The stored fields of a component or record, from its first base class down.</summary>
sealed class StoredType
{
    /// <summary>Copies after which a method of its own pays for a type.</summary>
    const int ManyCopies = 8;

    const BindingFlags AnyField = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly ConcurrentDictionary<Type, StoredType> types = new();

    readonly Type type;
    readonly Dictionary<string, StoredField> byName = [];

    // Of a new one: the fields that its constructor leaves null and a template must not, and how each field is written.
    readonly Lazy<StoredField[]> bornNull;
    readonly Lazy<byte[][]> bornAs;

    Action<object, object, CopyMap>? copier;
    int copies;

    StoredType(Type type)
    {
        this.type = type;
        Fields = [.. FieldsOf(type).Select(f => new StoredField(type, f.Info, f.Form))];
        foreach (var field in Fields)
            if (!byName.TryAdd(field.Name, field))
                byName.Add(field.Qualify(), field);
        bornNull = new(FindBornNull);
        bornAs = new(FindBornAs);
    }

    public List<StoredField> Fields { get; }

    /// <summary>Fields that would be stored if a copy could make their values.</summary>
    public IEnumerable<string> Unmakeable => type.GetFields(AnyField).Where(f => IsStored(f) && ValueForm.Of(f.FieldType) == null)
        .Where(f => RecordForm.IsRecord(f.FieldType)).Select(f => f.Name);

    public static StoredType Of(Type type) => types.TryGetValue(type, out var known) ? known : types.GetOrAdd(type, t => new(t));

    public static IEnumerable<(FieldInfo Info, ValueForm Form)> FieldsOf(Type type)
    {
        // Members of the base class are not stored as fields.
        if (type == typeof(Component))
            yield break;
        if (type.BaseType is { } parent)
            foreach (var inherited in FieldsOf(parent))
                yield return inherited;
        foreach (var field in type.GetFields(AnyField | BindingFlags.DeclaredOnly))
            if (IsStored(field) && ValueForm.Of(field.FieldType) is { } form)
                yield return (field, form);
    }

    public StoredField? Find(string name) => byName.GetValueOrDefault(name);

    public void Copy(object from, object to, CopyMap map)
    {
        if (copier == null)
            Expect(1);
        if (copier != null)
            copier(from, to, map);
        else
            foreach (var field in Fields)
                field.Copy(from, to, map);
    }

    /// <summary>Counts copies, also coming ones. With many the type gets its method, beside the game: no frame waits for the compiler.</summary>
    public void Expect(int more)
    {
        if (copies < ManyCopies && (copies += more) >= ManyCopies)
            Task.Run(Compile);
    }

    internal void Compile() => copier = FieldCopier.Make(type, this);

    /// <summary>Texts, lists and records that the constructor leaves null become empty ones.</summary>
    public void FillEmpty(object made)
    {
        foreach (var field in bornNull.Value)
            field.Info.SetValue(made, field.Form.Empty());
    }

    /// <summary>Writes the fields that differ from the defaults.</summary>
    public void Write(object value, TemplateWriter to)
    {
        to.Json.WriteStartObject();
        for (var i = 0; i < Fields.Count; i++)
        {
            var written = Written(Fields[i], value, to);
            if (written.AsSpan().SequenceEqual(bornAs.Value[i]))
                continue;
            to.Json.WritePropertyName(Fields[i].Name);
            to.Json.WriteRawValue(written, skipInputValidation: true);
        }
        to.Json.WriteEndObject();
    }

    public void Read(object into, JsonElement from, TemplateReader reader)
    {
        FillEmpty(into);
        foreach (var member in from.EnumerateObject())
            if (Find(member.Name) is { } field)
                reader.Try(field.Name, () => field.Info.SetValue(into, field.Form.Read(member.Value, reader)));
            else
                reader.Report(member.Name, "there is no such field");
    }

    static bool IsStored(FieldInfo field) =>
        !field.IsInitOnly && !field.IsLiteral && !field.IsDefined(typeof(NotStoredAttribute))
        && (field.IsPublic || field.IsDefined(typeof(StoredAttribute)));

    static byte[] Written(StoredField field, object value, TemplateWriter like)
    {
        var buffer = new ArrayBufferWriter<byte>();
        using (var json = new Utf8JsonWriter(buffer, TemplateWriter.JsonOptions))
            like.Into(json, () => field.Write(value, like));
        return buffer.WrittenSpan.ToArray();
    }

    StoredField[] FindBornNull()
    {
        var made = Activator.CreateInstance(type, nonPublic: true)!;
        return [.. Fields.Where(f => !f.StaysNull && f.Form.Empty() != null && f.Info.GetValue(made) == null)];
    }

    byte[][] FindBornAs()
    {
        var made = Activator.CreateInstance(type, nonPublic: true)!;
        return [.. Fields.Select(f => Written(f, made, new TemplateWriter(_ => "")))];
    }
}
