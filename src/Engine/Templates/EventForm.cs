/*
 * Stores a component's event list in templates, keeping its calls and, for each one, the target,
 * the operation name and an optional fixed argument. Copy sends targets and object arguments
 * through the CopyMap. Write and Read pass references to TemplateWriter and TemplateReader, while
 * numbers, texts and flags become plain JSON values. WriteArgument and ReadArgument are a pair: a
 * type added to one needs its counterpart in the other.
 */
using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>Event lists: the bound calls alone, as [{ "to": component, "call": operation, "with": fixed argument }, …].</summary>
sealed class EventForm(Type type) : ValueForm
{
    public override object Empty() => Activator.CreateInstance(type)!;

    public override object Copy(object? value, CopyMap map) => Copy(value, null, map);

    /// <summary>
    /// Fills the list in made, normally the one that the copy's own constructor created, and makes
    /// a new one only if there is none. Calls already in made are replaced, not added to.
    /// </summary>
    public override object Copy(object? value, object? made, CopyMap map)
    {
        var copy = (IEventList)(made ?? Empty());
        copy.Calls = value is IEventList { Calls: { Length: > 0 } calls } ? CopyCalls(calls, map) : [];
        return copy;
    }

    public override void Write(object? value, TemplateWriter to)
    {
        to.Json.WriteStartArray();
        foreach (var call in ((IEventList?)value)?.Calls ?? [])
        {
            to.Json.WriteStartObject();
            to.Json.WritePropertyName("to");
            to.WriteReference(call.Target);
            to.Json.WriteString("call", call.Operation);
            if (call.FixedArgument != null)
            {
                to.Json.WritePropertyName("with");
                WriteArgument(call.FixedArgument, to);
            }
            to.Json.WriteEndObject();
        }
        to.Json.WriteEndArray();
    }

    /// <summary>
    /// A call whose target reads as null is dropped, and the others keep their order. An exception
    /// leaves the method before the list is returned, so StoredType.Read then sets nothing for this
    /// field.
    /// </summary>
    public override object Read(JsonElement from, TemplateReader reader)
    {
        var list = (IEventList)Empty();
        foreach (var call in from.EnumerateArray())
            // Null when its class doesn't exist any more, which has been logged.
            if (reader.ReadReference(call.GetProperty("to"), typeof(Component)) is Component target)
                list.Calls = [.. list.Calls, new(target, call.GetProperty("call").GetString()!,
                    call.TryGetProperty("with", out var argument) ? ReadArgument(argument, reader) : null)];
        return list;
    }

    /// <summary>
    /// Each call is cloned by the with expression, so the source keeps its own targets. Only an
    /// EngineObject argument goes through the map; a number or text is taken over as it is.
    /// </summary>
    static BoundCall[] CopyCalls(BoundCall[] calls, CopyMap map) => Array.ConvertAll(calls, call => call with
    {
        Target = (Component)map.CopyOf(call.Target)!,
        FixedArgument = call.FixedArgument is EngineObject x ? map.CopyOf(x) : call.FixedArgument,
    });

    static void WriteArgument(object argument, TemplateWriter to)
    {
        switch (argument)
        {
            case int number:
                to.Json.WriteNumberValue(number);
                break;
            case string text:
                to.Json.WriteStringValue(text);
                break;
            case bool flag:
                to.Json.WriteBooleanValue(flag);
                break;
            // A real that happens to be whole must not come back as an integer.
            case float real:
                to.Json.WriteStartObject();
                to.Json.WriteNumber("real", real);
                to.Json.WriteEndObject();
                break;
            case EngineObject x:
                to.WriteReference(x);
                break;
            default:
                throw new NotSupportedException($"A bound call cannot have a fixed argument of type {argument.GetType().Name}");
        }
    }

    /// <summary>
    /// The JSON kind alone picks the type: 2 comes back as an int, {"real": 2} as a float, and an
    /// object without "real" is read as a reference.
    /// </summary>
    static object? ReadArgument(JsonElement from, TemplateReader reader) => from.ValueKind switch
    {
        JsonValueKind.Number => from.GetInt32(),
        JsonValueKind.String => from.GetString(),
        JsonValueKind.True or JsonValueKind.False => from.GetBoolean(),
        _ => from.TryGetProperty("real", out var real) ? real.GetSingle() : reader.ReadReference(from, typeof(EngineObject)),
    };
}
