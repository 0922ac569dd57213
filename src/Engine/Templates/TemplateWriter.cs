/*
 * Writes a template as JSON: a flat array of its objects, in which each but the root names its
 * parent by place. WriteTemplate builds the TemplateTree that gives these places and keeps it in
 * tree, so that WriteReference can tell references inside the template from those that need a
 * path. Output goes to the writer in Json, which Into exchanges for the time of one action, so
 * Json must be set that way before anything is written.
 */
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>Writes a template's tree; references inside it become the places of objects and components.</summary>
sealed class TemplateWriter(Func<EngineObject, string> pathOf)
{
    public static readonly JsonWriterOptions JsonOptions = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    TemplateTree? tree;

    public Utf8JsonWriter Json { get; private set; } = null!;

    /// <summary>Redirects the output of the action to another document.</summary>
    public void Into(Utf8JsonWriter json, Action write)
    {
        var kept = Json;
        Json = json;
        write();
        Json = kept;
    }

    public void WriteTemplate(Template template)
    {
        tree = TemplateTree.Of(template);
        Json.WriteStartObject();
        Json.WriteNumber("format", TemplateFile.Format);
        Json.WriteString("name", template.Name);
        Json.WriteStartArray("objects");
        foreach (var o in tree.Objects)
            WriteObject(o);
        Json.WriteEndArray();
        Json.WriteEndObject();
    }

    public void WriteReference(EngineObject? x)
    {
        if (x == null)
        {
            Json.WriteNullValue();
            return;
        }
        // Without a root, x is given by its path alone. In another tree it is the root's path,
        // plus the place there unless x is that root. In the tree being written it is just a
        // place. A component in another tree gives "a" with the path and, say, "c" with [2, 0].
        var root = TemplateTree.RootOf(x);
        Json.WriteStartObject();
        if (root == null)
            Json.WriteString("a", pathOf(x));
        else
        {
            if (root != tree?.Root)
                Json.WriteString("a", pathOf(root));
            if (x != root || root == tree?.Root)
                WritePlace(x, root == tree?.Root ? tree : TemplateTree.Of(root));
        }
        Json.WriteEndObject();
    }

    void WritePlace(EngineObject x, TemplateTree within)
    {
        // The index counts among the object's own components, in the same order in which
        // WriteObject lists them. A Transform is written as its object.
        if (x is Component component)
        {
            Json.WriteStartArray("c");
            Json.WriteNumberValue(within.PlaceOf(component.Object));
            Json.WriteNumberValue(Array.IndexOf(component.Object.GetAll<Component>(), component));
            Json.WriteEndArray();
        }
        else
            Json.WriteNumber("o", within.PlaceOf(x is Transform node ? node.Object : (SceneObject)x));
    }

    void WriteObject(SceneObject o)
    {
        var node = o.Transform;
        Json.WriteStartObject();
        Json.WriteString("n", o.Name);
        if (o != tree!.Root)
            Json.WriteNumber("p", tree.PlaceOf(node.Parent!.Object));
        // Values at their default are left out here and below, so a missing property stands for
        // position zero, no rotation, scale one, layer 0 and switched on.
        if (node.LocalPosition != Vector3.Zero)
            WriteNumbers("at", [node.LocalPosition.X, node.LocalPosition.Y, node.LocalPosition.Z]);
        if (node.LocalRotation != Quaternion.Identity)
            WriteNumbers("turn", [node.LocalRotation.X, node.LocalRotation.Y, node.LocalRotation.Z, node.LocalRotation.W]);
        if (node.LocalScale != Vector3.One)
            WriteNumbers("scale", [node.LocalScale.X, node.LocalScale.Y, node.LocalScale.Z]);
        if (o.Layer != 0)
            Json.WriteNumber("layer", o.Layer);
        if (!o.ActiveSelf)
            Json.WriteBoolean("off", true);
        if (o.KeepOverScenes)
            Json.WriteBoolean("keep", true);
        Json.WriteStartArray("c");
        foreach (var component in o.GetAll<Component>())
            WriteComponent(component);
        Json.WriteEndArray();
        Json.WriteEndObject();
    }

    void WriteComponent(Component component)
    {
        Json.WriteStartObject();
        Json.WriteString("k", component.GetType().Name);
        if (!component.Enabled)
            Json.WriteBoolean("off", true);
        Json.WritePropertyName("f");
        // The property name just written must be followed by one value, which this call has to
        // supply.
        StoredType.Of(component.GetType()).Write(component, this);
        Json.WriteEndObject();
    }

    void WriteNumbers(string name, ReadOnlySpan<float> numbers)
    {
        Json.WritePropertyName(name);
        PlainForm.WriteNumbers(Json, numbers);
    }
}
