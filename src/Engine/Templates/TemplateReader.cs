/*
 * Builds a template from its JSON in two passes. MakeObject and MakeComponent first create every
 * object and component, then FillComponents reads the fields, so a reference may point to
 * something later in the file. ReadReference resolves places in this tree or in another asset. Try
 * and Report turn a bad field into a log entry, while errors in the first pass mostly end the
 * reading. The lists and the present place are kept in the instance, so each template needs a
 * reader of its own.
 */
using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>Reads a template's tree. Values that don't fit the code are logged with their place and keep their defaults.</summary>
sealed class TemplateReader(Func<string, Type, EngineObject?> find)
{
    // Trees are walked level by level on the stack, which a file from outside must not exhaust.
    const int MostLevels = 500;

    /// <summary>
    /// These three lists run in parallel, indexed by an object's position in the file. The "p", "o"
    /// and "c" entries refer to those positions.
    /// </summary>
    readonly List<SceneObject> objects = [];
    readonly List<int> levels = [];
    readonly List<Component?[]> components = [];

    // The present object, for error messages.
    SceneObject? at;
    /// <summary>
    /// Set only while a component's fields are read. Together with member, the dotted path inside
    /// it, it tells Report where a fault lies.
    /// </summary>
    Component? within;
    string member = "";
    Template? template;

    /// <summary>Made is called when all objects are there and no reference is followed yet: two templates may refer to each other.</summary>
    public Template ReadTemplate(JsonElement document, Action<Template>? made)
    {
        if (document.GetProperty("format").GetInt32() is var format and not TemplateFile.Format)
            throw new InvalidDataException($"format {format} is unknown");
        var entries = document.GetProperty("objects");
        if (entries.GetArrayLength() == 0)
            throw new InvalidDataException("the template has no objects");

        template = new Template(document.GetProperty("name").GetString()!);
        foreach (var entry in entries.EnumerateArray())
            MakeObject(entry);
        made?.Invoke(template);

        var i = 0;
        foreach (var entry in entries.EnumerateArray())
            FillComponents(entry, i++);
        return template;
    }

    /// <summary>
    /// Takes null, an asset as {"a": path}, or a place in this tree: {"o": 2} is its third object
    /// and {"c": [2, 0]} that object's first component. With "a" as well, the place is counted in
    /// the other template.
    /// </summary>
    public object? ReadReference(JsonElement from, Type type)
    {
        if (from.ValueKind == JsonValueKind.Null)
            return null;
        EngineObject? x;
        if (from.TryGetProperty("a", out var path))
        {
            // Objects, components and nodes can't be assets themselves, so the template that holds
            // them is looked up instead.
            var inTree = type.IsAssignableTo(typeof(Component)) || type.IsAssignableTo(typeof(SceneObject)) || type == typeof(Transform);
            x = FindAsset(path.GetString()!, inTree ? typeof(Template) : type);
            if (x is Template other && (from.TryGetProperty("o", out _) || from.TryGetProperty("c", out _)))
            {
                var tree = TemplateTree.Of(other);
                x = Place(from, i => tree.Objects[i], (i, j) => tree.Objects[i].GetAll<Component>()[j]);
            }
        }
        else
            x = Place(from, i => objects[i], (i, j) => components[i][j]);

        // A node is stored as its object, and only the wanted type tells them apart.
        if (type == typeof(Transform) && x is SceneObject o)
            x = o.Transform;
        if (x is not null && !type.IsInstanceOfType(x))
            throw new FormatException($"{x.GetType().Name} is no {type.Name}");
        return x;
    }

    /// <summary>
    /// Calls nest for records, so the innermost one catches the fault and only that field is lost.
    /// A bad list index counts too, as its exception is an ArgumentException. Other exceptions pass
    /// through and end the reading.
    /// </summary>
    public void Try(string name, Action read)
    {
        var kept = member;
        member = member == "" ? name : member + "." + name;
        try
        {
            read();
        }
        catch (Exception e) when (e is FormatException or InvalidOperationException or ArgumentException or KeyNotFoundException
            or IndexOutOfRangeException)
        {
            Report(null, e.Message);
        }
        member = kept;
    }

    public void Report(string? name, string fault)
    {
        var place = string.Join('.', new[] { within?.GetType().Name, member, name }.Where(part => !string.IsNullOrEmpty(part)));
        Log.Error($"Template {TemplateTree.PathOf(at!)} {place}: {fault}");
    }

    EngineObject? FindAsset(string path, Type type)
    {
        try
        {
            return find(path, type);
        }
        catch (FileNotFoundException e)
        {
            // A missing file is logged and replaced by the neutral asset of its kind, or null if
            // there is none, so reading goes on.
            Report(null, e.Message);
            return AssetKind.Of(type)?.NeutralAsset();
        }
    }

    static EngineObject? Place(JsonElement from, Func<int, SceneObject> objectAt, Func<int, int, Component?> componentAt) =>
        from.TryGetProperty("c", out var place) ? componentAt(place[0].GetInt32(), place[1].GetInt32()) : objectAt(from.GetProperty("o").GetInt32());

    void MakeObject(JsonElement entry)
    {
        var name = entry.GetProperty("n").GetString()!;
        // The first entry is the root, which is the template itself: it has no parent to read and
        // takes its name from the document.
        if (objects.Count == 0)
        {
            at = template!;
            levels.Add(0);
        }
        else
        {
            // The parent must stand earlier in the file, since its level and object are looked up
            // here. A child of an object at level 500 would get 501 and is refused.
            var parent = entry.GetProperty("p").GetInt32();
            levels.Add(levels[parent] + 1);
            if (levels[^1] > MostLevels)
                throw new FormatException($"{name} lies too deep");
            at = new SceneObject(name, isTemplate: true);
            at.Transform.SetParent(objects[parent].Transform, keepWorld: false);
        }
        objects.Add(at);

        if (Numbers("at", 3) is { } p)
            at.Transform.LocalPosition = new(p[0], p[1], p[2]);
        if (Numbers("turn", 4) is { } q)
            at.Transform.LocalRotation = new(q[0], q[1], q[2], q[3]);
        if (Numbers("scale", 3) is { } s)
            at.Transform.LocalScale = new(s[0], s[1], s[2]);
        if (entry.TryGetProperty("layer", out var layer))
            at.Layer = layer.GetInt32();
        // The presence of "keep" or "off" is what counts; the value is not looked at.
        if (entry.TryGetProperty("keep", out _))
            at.KeepOverScenes = true;
        if (entry.TryGetProperty("off", out _))
            at.SetActive(false);
        components.Add([.. entry.GetProperty("c").EnumerateArray().Select(MakeComponent)]);

        float[]? Numbers(string key, int count) => entry.TryGetProperty(key, out var numbers) ? PlainForm.ReadNumbers(numbers, count) : null;
    }

    Component? MakeComponent(JsonElement entry)
    {
        var name = entry.GetProperty("k").GetString()!;
        if (ComponentTypes.Find(name) is not { } type)
        {
            Report(name, "there is no such component");
            // The null keeps the slot, so the component numbers in references still fit.
            return null;
        }
        var made = at!.AddAlone(type);
        if (entry.TryGetProperty("off", out _))
            made.Enabled = false;
        return made;
    }

    void FillComponents(JsonElement entry, int i)
    {
        at = objects[i];
        var j = 0;
        // The counter moves on for missing components too, which keeps entries and components in
        // step.
        foreach (var component in entry.GetProperty("c").EnumerateArray())
            if (components[i][j++] is { } made)
            {
                within = made;
                StoredType.Of(made.GetType()).Read(made, component.GetProperty("f"), this);
                within = null;
            }
    }
}
