/*
 * Walks all components of a template and collects readable messages in Faults instead of throwing.
 * The constructor does the whole check, so Faults is complete once the object exists. CheckFields
 * goes through the stored fields and calls itself for records, extending the path, while
 * CheckCalls and CheckPlace look at event targets and references.
 */
namespace Vantoria.Engine;

/// <summary>Finds missing values in a template's fields at packing time.</summary>
sealed class TemplateCheck
{
    public TemplateCheck(Template template)
    {
        foreach (var o in TemplateTree.Of(template).Objects)
            foreach (var component in o.Components)
                CheckFields(component, $"{TemplateTree.PathOf(o)} {component.GetType().Name}");
    }

    public List<string> Faults { get; } = [];

    void CheckFields(object owner, string place)
    {
        var type = StoredType.Of(owner.GetType());
        foreach (var field in type.Fields)
        {
            var value = field.Info.GetValue(owner);
            var path = $"{place}.{field.Name}";
            switch (field.Form)
            {
                // A destroyed object counts as missing. This case must stay before the general
                // ReferenceForm one, which takes the value as not null.
                case ReferenceForm when value is null or EngineObject { IsDestroyed: true }:
                    if (!field.MayBeNull())
                        Faults.Add($"{path} is not set");
                    break;
                case ReferenceForm:
                    CheckPlace((EngineObject)value!, path);
                    break;
                case EventForm when value is IEventList events:
                    CheckCalls(events, path);
                    break;
                case RecordForm when value != null:
                    CheckFields(value, path);
                    break;
            }
        }
        // These fields have no form and so are not among type.Fields, which is why they are asked
        // for separately.
        foreach (var name in type.Unmakeable)
            Faults.Add($"{place}.{name} is of a type without public constructor");
    }

    void CheckCalls(IEventList events, string path)
    {
        foreach (var call in events.Calls)
            if (call.Target == null)
                Faults.Add($"{path} calls {call.Operation} of nothing");
            else if (!Operations.Has(call.Target.GetType(), call.Operation))
                Faults.Add($"{path} calls {call.Target.GetType().Name}.{call.Operation}, which does not exist");
            else
                CheckPlace(call.Target, path);
    }

    void CheckPlace(EngineObject x, string path)
    {
        // Assets have no root and pass. So does anything under the root of a template, be it this
        // one or another; only objects of an ordinary scene are reported.
        if (TemplateTree.RootOf(x) is { } root && root is not Template)
            Faults.Add($"{path} leads out of the template");
    }
}
