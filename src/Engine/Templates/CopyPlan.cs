using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Vantoria.Engine;

/// <summary>Copies trees of scene objects with all their settings. A template's plan is made at its first copy and kept with it.</summary>
sealed class CopyPlan
{
    static readonly ConditionalWeakTable<SceneObject, CopyPlan> plans = [];

    readonly Part[] parts;
    readonly CopyMap map;
    readonly string name, cloneName;

    CopyPlan(SceneObject source)
    {
        (name, cloneName) = (source.Name, source.Name + "(Clone)");
        var tree = TemplateTree.Of(source);
        parts = [.. tree.Objects.Select(o => new Part(o, o == source ? -1 : tree.PlaceOf(o.Transform.ParentNode!.Object)))];
        map = new(parts);
    }

    /// <summary>The tree without any step run, outside the scene: the caller places and activates it.</summary>
    internal static SceneObject Copy(SceneObject source) => Of(source).Copy();

    /// <summary>Copies like <see cref="Copy(SceneObject)"/>, with a name that tells the copy from its source.</summary>
    internal static SceneObject Clone(SceneObject source)
    {
        var plan = Of(source);
        var copy = plan.Copy();
        copy.Name = plan.cloneName;
        return copy;
    }

    /// <summary>While it is loaded, so that no frame of a battle has to make the plan.</summary>
    internal static void Prepare(Template template) => Of(template);

    static CopyPlan Of(SceneObject source)
    {
        if (!source.IsTemplate)
            return new CopyPlan(source);
        // Content may still add to a template that was copied before.
        if (!plans.TryGetValue(source, out var plan) || !plan.Fits())
            plans.AddOrUpdate(source, plan = new(source));
        return plan;
    }

    bool Fits() => parts[0].Source.Name == name && Array.TrueForAll(parts, part => part.Fits());

    SceneObject Copy()
    {
        var copies = map.Copies;
        for (var i = 0; i < parts.Length; i++)
            copies[i] = parts[i].MakeCopy(parts[i].Parent < 0 ? null : copies[parts[i].Parent]);
        for (var i = 0; i < parts.Length; i++)
            parts[i].CopyFields(copies[i], map);
        var copy = copies[0];
        Array.Clear(copies);
        return copy;
    }

    /// <summary>One object of the tree.</summary>
    internal sealed class Part(SceneObject source, int parent)
    {
        readonly StoredType[] types = [.. source.Components.Select(c => StoredType.Of(c.GetType()))];
        readonly int children = source.Transform.Count;

        public SceneObject Source => source;

        public Component[] Components { get; } = [.. source.Components];

        /// <summary>Its place among the parts, which is before this one; −1 for the root.</summary>
        public int Parent => parent;

        public bool Fits() => source.Transform.Count == children && CollectionsMarshal.AsSpan(source.Components).SequenceEqual(Components);

        public SceneObject MakeCopy(SceneObject? under)
        {
            var copy = new SceneObject(source.Name, isTemplate: false) { Layer = source.Layer, KeepOverScenes = source.KeepOverScenes };
            if (under is not null)
                copy.Transform.SetParent(under.Transform, keepWorld: false);
            copy.Transform.LocalPosition = source.Transform.LocalPosition;
            copy.Transform.LocalRotation = source.Transform.LocalRotation;
            copy.Transform.LocalScale = source.Transform.LocalScale;
            if (!source.ActiveSelf)
                copy.SetActive(false);
            copy.Transform.Expect(children);
            copy.Components.Capacity = Components.Length;
            foreach (var component in Components)
                copy.AddAlone(component.GetType()).Enabled = component.Enabled;
            return copy;
        }

        public void CopyFields(SceneObject copy, CopyMap map)
        {
            for (var i = 0; i < types.Length; i++)
                types[i].Copy(Components[i], copy.Components[i], map);
        }
    }
}
