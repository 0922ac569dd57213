/*
 * Copies references through the CopyMap, and leaves their JSON shape to TemplateWriter and
 * TemplateReader, which checks what it finds against the field's type.
 */
using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>References to scene objects, nodes, components and assets.</summary>
sealed class ReferenceForm(Type type) : ValueForm
{
    public override object? Copy(object? value, CopyMap map) => map.CopyOf((EngineObject?)value);

    public override void Write(object? value, TemplateWriter to) => to.WriteReference((EngineObject?)value);

    public override object? Read(JsonElement from, TemplateReader reader) => reader.ReadReference(from, type);
}
