using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine;

/// <summary>Copies trees of scene objects with all their settings. A template's plan is made at its first copy and kept with it.</summary>
sealed class CopyPlan
{
    static readonly ConditionalWeakTable<SceneObject, CopyPlan> plans = [];

    /// <summary>Largest template that is copied in advance; those with more objects are screens, which no battle copies.</summary>
    const int MostObjects = 64;

    /// <summary>Number of objects that the copies made ahead of one template have together, where they are at least two and at most four.</summary>
    const int ObjectsAhead = 24;

    /// <summary>Bytes up to which a frame is filled with copies, and bytes of copies in one behind a cover.</summary>
    const long Room = 7 * 1024, RoomWhileWaiting = 64 * 1024;

    /// <summary>
    /// Plans without a ready copy. Loading threads add to them, and what came last is needed first. Templates that nobody else keeps drop out.
    /// </summary>
    static readonly ConcurrentStack<WeakReference<CopyPlan>> unready = new();

    /// <summary>Plans with at least one ready copy: they come later, because one copy of everything is worth more than several of the same.</summary>
    static readonly Queue<WeakReference<CopyPlan>> incomplete = new(8192);

    /// <summary>The same for expected swarms, whose further copies are needed as much as the first of others.</summary>
    static readonly Queue<WeakReference<CopyPlan>> incompleteSwarms = new();

    /// <summary>The plan of which a copy is being made.</summary>
    static CopyPlan? current;

    static long frameStart;

    readonly Part[] parts;
    readonly CopyMap map;
    readonly string name, cloneName;

    /// <summary>The next copies, taken in turn: things often appear in pairs, and small ones in swarms.</summary>
    Begun[] ahead;

    readonly WeakReference<CopyPlan> weak;

    int next;
    Place place;
    bool isSwarm;

    CopyPlan(SceneObject source)
    {
        (name, cloneName) = (source.Name, source.Name + "(Clone)");
        weak = new(this);
        var tree = TemplateTree.Of(source);
        parts = [.. tree.Objects.Select(o => new Part(o, o == source ? -1 : tree.PlaceOf(o.Transform.ParentNode!.Object)))];
        map = new(parts);
        ahead = new Begun[Math.Clamp(ObjectsAhead / parts.Length, 2, 4)];
        for (var i = 0; i < ahead.Length; i++)
            ahead[i] = new();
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
    internal static void Prepare(Template template) => Of(template).BeginAhead();

    /// <summary>Announces that more copies of a template than usual will appear at almost the same time.</summary>
    internal static void Expect(SceneObject template, int copies)
    {
        var plan = Of(template);
        var known = plan.ahead.Length;
        if (copies <= known)
            return;
        plan.isSwarm = true;
        Array.Resize(ref plan.ahead, copies);
        for (var i = known; i < copies; i++)
            plan.ahead[i] = new();
        foreach (var part in plan.parts)
            part.Expect(copies);
        plan.BeginAhead();
    }

    /// <summary>The list in which a plan waits for its next copies.</summary>
    enum Place
    {
        Nowhere,
        Unready,
        Incomplete,
    }

    internal static void Connect()
    {
        Host.OnStop(() =>
        {
            Objects.AreBegunAhead = false;
            current?.place = Place.Nowhere;
            current = null;
            while (TakeNext(out var plan))
                plan.place = Place.Nowhere;
        });
        Host.On(FramePhase.Input, () => frameStart = GC.GetAllocatedBytesForCurrentThread());
        Host.On(FramePhase.End, BeginCopies);
    }

    /// <summary>
    /// Creates copies in advance, in frames with little work. Most objects that appear in a battle are unchanged copies of templates.
    /// </summary>
    static void BeginCopies()
    {
        if (!Objects.AreBegunAhead)
            return;
        // What loading itself takes behind a cover doesn't count, or the copies would wait for the battle.
        var end = DrawPhase.IsWaiting ? GC.GetAllocatedBytesForCurrentThread() + RoomWhileWaiting : frameStart + Room;
        while (GC.GetAllocatedBytesForCurrentThread() < end && (current != null || TakeNext(out current)))
        {
            var plan = current;
            var copy = plan.parts[0].Source != null && plan.Fits() ? plan.FindUnready() : null;
            if (copy != null)
                plan.GoOn(copy);
            if (copy != null && !plan.IsReady(copy))
                continue;
            current = null;
            plan.place = copy != null ? Place.Incomplete : Place.Nowhere;
            if (copy != null)
                (plan.isSwarm ? incompleteSwarms : incomplete).Enqueue(plan.weak);
        }
    }

    static bool TakeNext([NotNullWhen(true)] out CopyPlan? plan)
    {
        while (unready.TryPop(out var first))
        {
            // One that was used again lies in the stack twice.
            if (first.TryGetTarget(out plan) && plan.place == Place.Unready)
                return true;
        }
        while (incompleteSwarms.TryDequeue(out var spare) || incomplete.TryDequeue(out spare))
        {
            // It may have been used up meanwhile, and so have gone to the others.
            if (spare.TryGetTarget(out plan) && plan.place == Place.Incomplete)
                return true;
        }
        plan = null;
        return false;
    }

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
        var begun = ahead[next];
        while (begun.Count < parts.Length)
            MakeNextObject(begun);
        var copies = map.Copies = begun.Objects;
        for (var i = 0; i < parts.Length; i++)
            parts[i].CopyState(copies[i]);
        for (var i = 0; i < parts.Length; i++)
            parts[i].CopyFields(copies[i], map);
        var copy = copies[0];
        Array.Clear(copies);
        begun.Count = begun.Prepared = 0;
        next = (next + 1) % ahead.Length;
        BeginAhead();
        return copy;
    }

    Begun? FindUnready()
    {
        for (var i = 0; i < ahead.Length; i++)
            if (ahead[(next + i) % ahead.Length] is var copy && !IsReady(copy))
                return copy;
        return null;
    }

    bool IsReady(Begun copy) => copy.Prepared == parts.Length;

    /// <summary>One object a step. What its components prepare may be found anywhere in the tree, so all objects come first.</summary>
    void GoOn(Begun copy)
    {
        if (copy.Count < parts.Length)
        {
            // Types of which many copies will be made get their method before the first of them is used.
            parts[copy.Count].Expect(1);
            MakeNextObject(copy);
        }
        else if (parts[copy.Prepared].Prepare(copy.Objects[copy.Prepared]))
            copy.Prepared++;
    }

    void MakeNextObject(Begun copy)
    {
        copy.Objects ??= new SceneObject[parts.Length];
        var part = parts[copy.Count];
        copy.Objects[copy.Count++] = part.MakeCopy(part.Parent < 0 ? null : copy.Objects[part.Parent]);
    }

    void BeginAhead()
    {
        if (!Objects.AreBegunAhead || !parts[0].Source.IsTemplate || parts.Length > MostObjects)
            return;
        // Without a ready copy it goes to the top, also from further down in the stack: what is used now is soon used again.
        if (place != Place.Nowhere && IsReady(ahead[next]))
            return;
        place = Place.Unready;
        unready.Push(weak);
    }

    /// <summary>The first objects of a copy, still without their settings.</summary>
    sealed class Begun
    {
        public SceneObject[] Objects = null!;
        public int Count, Prepared;
    }

    /// <summary>One object of the tree.</summary>
    internal sealed class Part(SceneObject source, int parent)
    {
        readonly StoredType[] types = [.. source.Components.Select(c => StoredType.Of(c.GetType()))];
        readonly int children = source.Transform.Count;

        public SceneObject Source => source;

        public Component[] Components { get; } = [.. source.Components];

        /// <summary>Index of the parent among the parts, which is before this one; −1 for the root.</summary>
        public int Parent => parent;

        public bool Fits() => source.Transform.Count == children && CollectionsMarshal.AsSpan(source.Components).SequenceEqual(Components);

        public SceneObject MakeCopy(SceneObject? under)
        {
            var copy = new SceneObject(source.Name, isTemplate: false);
            if (under is not null)
                copy.Transform.SetParent(under.Transform, keepWorld: false);
            copy.Transform.Expect(children);
            copy.Components.Capacity = Components.Length;
            foreach (var component in Components)
                copy.AddAlone(component.GetType());
            return copy;
        }

        /// <inheritdoc cref="Component.Prepare"/>
        public bool Prepare(SceneObject copy)
        {
            for (var i = 0; i < Components.Length; i++)
                if (!copy.Components[i].Prepare(Components[i]))
                    return false;
            return true;
        }

        public void Expect(int copies)
        {
            foreach (var type in types)
                type.Expect(copies);
        }

        /// <summary>Copies values that the game may have changed since the copy was created.</summary>
        public void CopyState(SceneObject copy)
        {
            (copy.Name, copy.Layer, copy.KeepOverScenes) = (source.Name, source.Layer, source.KeepOverScenes);
            copy.Transform.LocalPosition = source.Transform.LocalPosition;
            copy.Transform.LocalRotation = source.Transform.LocalRotation;
            copy.Transform.LocalScale = source.Transform.LocalScale;
            copy.SetActive(source.ActiveSelf);
            for (var i = 0; i < Components.Length; i++)
                copy.Components[i].Enabled = Components[i].Enabled;
        }

        public void CopyFields(SceneObject copy, CopyMap map)
        {
            for (var i = 0; i < types.Length; i++)
                types[i].Copy(Components[i], copy.Components[i], map);
        }
    }
}
