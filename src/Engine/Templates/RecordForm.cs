using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>Plain records, copied and written field by field.</summary>
sealed class RecordForm(Type type) : ValueForm
{
    StoredType? fields;
    bool? isPlain;

    // Asked for late: a record may hold lists of its own type.
    StoredType Fields => fields ??= StoredType.Of(type);

    /// <summary>A structure of numbers alone.</summary>
    public override bool IsPlain => isPlain ??= type.IsValueType && Fields.Fields.TrueForAll(f => f.Info.FieldType.IsValueType && f.Form.IsPlain);

    /// <summary>A plain class or structure of the game or the engine.</summary>
    public static bool IsRecord(Type type) =>
        !type.IsAbstract && !type.IsByRefLike && !type.IsPointer && !type.IsArray && !type.IsSubclassOf(typeof(Delegate))
        && type.Namespace?.StartsWith("System") != true;

    public static bool Fits(Type type) => IsRecord(type) && (type.IsValueType || type.GetConstructor(Type.EmptyTypes) != null);

    /// <summary>Itself or in one of its records.</summary>
    public bool Holds(Type record, HashSet<Type>? seen = null)
    {
        seen ??= [];
        return type == record || seen.Add(type) && StoredType.FieldsOf(type).Any(f => f.Form is RecordForm held && held.Holds(record, seen));
    }

    public override object Empty()
    {
        var made = Activator.CreateInstance(type)!;
        Fields.FillEmpty(made);
        return made;
    }

    public override object Copy(object? value, CopyMap map)
    {
        if (value == null)
            return Empty();
        var copy = Activator.CreateInstance(type)!;
        Fields.Copy(value, copy, map);
        return copy;
    }

    public override void Write(object? value, TemplateWriter to) => Fields.Write(value ?? Empty(), to);

    public override object? Read(JsonElement from, TemplateReader reader)
    {
        // Written for a field that stays null.
        if (from.ValueKind == JsonValueKind.Null)
            return null;
        var made = Activator.CreateInstance(type)!;
        Fields.Read(made, from, reader);
        return made;
    }
}
