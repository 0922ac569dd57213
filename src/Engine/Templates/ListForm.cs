/*
 * Copies, writes and reads arrays and lists by applying the form of their element type to each
 * item. ArrayForm and ListForm differ in how they make the container, but share WriteItems and so
 * the same JSON array. Null is copied as an empty container and written as [].
 */
using System.Collections;
using System.Reflection;
using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>Arrays of stored values.</summary>
sealed class ArrayForm(Type element, ValueForm form) : ValueForm
{
    // Nothing can be changed in it, so all share it.
    readonly Array empty = Array.CreateInstance(element, 0);

    public override object Empty() => empty;

    public override object Copy(object? value, CopyMap map)
    {
        if (value is not Array { Length: > 0 } array)
            return empty;
        // The clone already holds every item, which is enough for plain ones. Others would still
        // be shared with the source, so each is replaced by its own copy.
        var copy = (Array)array.Clone();
        if (!form.IsPlain)
            for (var i = 0; i < copy.Length; i++)
                copy.SetValue(form.Copy(copy.GetValue(i), map), i);
        return copy;
    }

    public override void Write(object? value, TemplateWriter to) => ListForm.WriteItems((Array?)value, form, to);

    public override object Read(JsonElement from, TemplateReader reader)
    {
        var array = Array.CreateInstance(element, from.GetArrayLength());
        var i = 0;
        // A reference that reads as null still takes its slot, so later items keep their index.
        foreach (var item in from.EnumerateArray())
            array.SetValue(form.Read(item, reader), i++);
        return array;
    }
}

/// <summary>Lists of stored values.</summary>
sealed class ListForm(Type type, ValueForm form) : ValueForm
{
    /// <summary>
    /// The constructor that takes an IEnumerable of the element type, looked up once per form. It
    /// makes a shallow copy, whose items Copy then replaces unless they are plain.
    /// </summary>
    readonly ConstructorInvoker copyOf =
        ConstructorInvoker.Create(type.GetConstructor([typeof(IEnumerable<>).MakeGenericType(type.GetGenericArguments())])!);

    public static void WriteItems(IList? items, ValueForm form, TemplateWriter to)
    {
        to.Json.WriteStartArray();
        if (items != null)
            foreach (var item in items)
                form.Write(item, to);
        to.Json.WriteEndArray();
    }

    public override object Empty() => Activator.CreateInstance(type)!;

    public override object Copy(object? value, CopyMap map)
    {
        if (value == null)
            return Empty();
        var copy = (IList)copyOf.Invoke(value);
        if (!form.IsPlain)
            for (var i = 0; i < copy.Count; i++)
                copy[i] = form.Copy(copy[i], map);
        return copy;
    }

    public override void Write(object? value, TemplateWriter to) => WriteItems((IList?)value, form, to);

    public override object Read(JsonElement from, TemplateReader reader)
    {
        var list = (IList)Empty();
        foreach (var item in from.EnumerateArray())
            list.Add(form.Read(item, reader));
        return list;
    }
}
