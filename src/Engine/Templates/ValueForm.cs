using System.Collections.Concurrent;
using System.Text.Json;
using Vantoria.Engine.Animation;

namespace Vantoria.Engine;

/// <summary>How values of one type are copied with a template, and written to and read from its file.</summary>
abstract class ValueForm
{
    static readonly ConcurrentDictionary<Type, ValueForm?> forms = new();

    /// <summary>Values are copied by plain assignment.</summary>
    public virtual bool IsPlain => false;

    /// <summary>Null when values of the type are not stored.</summary>
    public static ValueForm? Of(Type type)
    {
        if (forms.TryGetValue(type, out var form))
            return form;
        // Not inside GetOrAdd: a record asks for the forms of its fields, which may be records of its own type.
        return forms.GetOrAdd(type, Make(type));
    }

    /// <summary>Replacement for null in a template.</summary>
    public virtual object? Empty() => null;

    public abstract object? Copy(object? value, CopyMap map);

    /// <param name="made">What the constructor has put there. Forms that can fill it spare another object.</param>
    public virtual object? Copy(object? value, object? made, CopyMap map) => Copy(value, map);

    public abstract void Write(object? value, TemplateWriter to);

    public abstract object? Read(JsonElement from, TemplateReader reader);

    static ValueForm? Make(Type type)
    {
        if (PlainForm.Make(type) is { } plain)
            return plain;
        if (type.IsSubclassOf(typeof(EngineObject)) || type == typeof(EngineObject))
            return new ReferenceForm(type);
        if (type == typeof(Curve))
            return new CurveForm();
        if (type == typeof(Gradient))
            return new GradientForm();
        if (type.IsAssignableTo(typeof(IEventList)) && type.IsClass)
            return new EventForm(type);
        if (type.IsSZArray)
            return Of(type.GetElementType()!) is { } element ? new ArrayForm(type.GetElementType()!, element) : null;
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return Of(type.GetGenericArguments()[0]) is { } item ? new ListForm(type, item) : null;
        return RecordForm.Fits(type) ? new RecordForm(type) : null;
    }
}
