/*
 * Stores curves and gradients in a template's JSON, reads them back and supplies the value for a
 * copied object. In both forms Write and Read must agree on the order of the numbers in a key,
 * since these carry no names. A missing value is written and copied as an empty one, while a JSON
 * null is read as null.
 */
using System.Text.Json;
using Vantoria.Engine.Animation;

namespace Vantoria.Engine;

/// <summary>Curves as { "k": [[time, value, in, out], …], "before": …, "after": … }.</summary>
sealed class CurveForm : ValueForm
{
    public override object Empty() => new Curve();

    /// <summary>
    /// The keys go into a new array and the modes are carried over by hand; a further setting of
    /// the curve would have to be added here, in Write and in Read.
    /// </summary>
    public override object? Copy(object? value, CopyMap map) =>
        value is Curve c ? new Curve(c.Keys.ToArray()) { Before = c.Before, After = c.After } : Empty();

    public override void Write(object? value, TemplateWriter to)
    {
        var curve = (Curve?)value ?? new();
        to.Json.WriteStartObject();
        to.Json.WriteStartArray("k");
        foreach (var key in curve.Keys)
            PlainForm.WriteNumbers(to.Json, [key.Time, key.Value, key.In, key.Out]);
        to.Json.WriteEndArray();
        // Default modes are left out, and Read puts them back when the property is missing.
        if (curve.Before != WrapMode.Default)
            to.Json.WriteString("before", curve.Before.ToString());
        if (curve.After != WrapMode.Default)
            to.Json.WriteString("after", curve.After.ToString());
        to.Json.WriteEndObject();
    }

    public override object? Read(JsonElement from, TemplateReader reader)
    {
        if (from.ValueKind == JsonValueKind.Null)
            return null;
        // The keys are required: without "k" this throws, unlike the two modes.
        var keys = from.GetProperty("k");
        var made = new CurveKey[keys.GetArrayLength()];
        for (var i = 0; i < made.Length; i++)
        {
            var n = PlainForm.ReadNumbers(keys[i], 4);
            made[i] = new(n[0], n[1], n[2], n[3]);
        }
        return new Curve(made) { Before = Mode("before"), After = Mode("after") };

        // Modes are stored by name, so renaming a member of WrapMode makes files with the old name
        // fail in Enum.Parse.
        WrapMode Mode(string name) => from.TryGetProperty(name, out var mode) ? Enum.Parse<WrapMode>(mode.GetString()!) : WrapMode.Default;
    }
}

/// <summary>Gradients as [[time, r, g, b, a], …].</summary>
sealed class GradientForm : ValueForm
{
    // Curves are immutable, so copies share them.
    public override bool IsPlain => true;

    public override object Empty() => new Gradient();

    /// <summary>
    /// Hands on the same instance, not a new one as for curves.
    /// </summary>
    public override object? Copy(object? value, CopyMap map) => value ?? Empty();

    public override void Write(object? value, TemplateWriter to)
    {
        to.Json.WriteStartArray();
        foreach (var (t, c) in ((Gradient?)value ?? new()).Keys)
            PlainForm.WriteNumbers(to.Json, [t, c.R, c.G, c.B, c.A]);
        to.Json.WriteEndArray();
    }

    public override object? Read(JsonElement from, TemplateReader reader)
    {
        if (from.ValueKind == JsonValueKind.Null)
            return null;
        // The gradient is the bare array, with no object around it; an empty array gives a
        // gradient made from no keys.
        var keys = new (float, Color)[from.GetArrayLength()];
        for (var i = 0; i < keys.Length; i++)
        {
            var n = PlainForm.ReadNumbers(from[i], 5);
            keys[i] = (n[0], new(n[1], n[2], n[3], n[4]));
        }
        return new Gradient(keys);
    }
}
