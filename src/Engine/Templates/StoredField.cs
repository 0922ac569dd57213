using System.Reflection;
using Vantoria.Engine.Animation;

namespace Vantoria.Engine;

/// <summary>A field that templates store.</summary>
sealed class StoredField
{
    public StoredField(Type owner, FieldInfo info, ValueForm form)
    {
        (Info, Form) = (info, form);
        // The field behind a property is called "<Mass>k__BackingField".
        Name = info.Name[0] == '<' ? info.Name[1..info.Name.IndexOf('>')] : info.Name;
        StaysNull = form switch
        {
            CurveForm or GradientForm => MayBeNull(),
            // Filling a record that holds one of its own type would never end.
            RecordForm record => record.Holds(owner),
            _ => false,
        };
    }

    public FieldInfo Info { get; }

    public ValueForm Form { get; }

    public string Name { get; private set; }

    /// <summary>Null has a meaning of its own here and is not turned into an empty value.</summary>
    public bool StaysNull { get; }

    /// <summary>Adds the class to the name, for a field that hides one of a base class.</summary>
    public string Qualify() => Name = Info.DeclaringType!.Name + "." + Name;

    /// <summary>Declared with a question mark, or in code that does not say.</summary>
    public bool MayBeNull() => new NullabilityInfoContext().Create(Info).ReadState != NullabilityState.NotNull;

    public void Copy(object from, object to, CopyMap map)
    {
        // Reflection boxes each number that it reads, so what stands in the copy is read only where it may be used again.
        var made = Form.IsPlain ? null : Info.GetValue(to);
        Info.SetValue(to, CopyOf(Info.GetValue(from), made, map));
    }

    /// <summary>The value of this field in a copy, which may be the one that its constructor made.</summary>
    public object? CopyOf(object? value, object? made, CopyMap map) =>
        (value == null ? StaysNull : Form.IsPlain) ? value : Form.Copy(value, made, map);

    public void Write(object from, TemplateWriter to)
    {
        var value = Info.GetValue(from);
        if (value == null && StaysNull)
            to.Json.WriteNullValue();
        else
            Form.Write(value, to);
    }
}
