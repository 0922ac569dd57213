namespace Vantoria.Engine;

/// <summary>The tree of live objects, and the steps when parts of it are created, activated, deactivated and destroyed.</summary>
static class Scene
{
    // Steps may themselves create, switch and destroy, so each pass takes a list of its own; they are used again.
    static readonly Stack<List<Component>> spareLists = [];
    static readonly List<EngineObject> marked = [];
    static readonly PriorityQueue<EngineObject, (double Due, int Order)> later = new();
    static int lastAge, laterOrder;

    // Managers that make each other anew in their last steps would never come to an end.
    static bool isEnding;

    internal static List<Transform> Roots { get; } = [];

    /// <summary>Brings trees that were built outside the scene to life, all together.</summary>
    internal static void Enter(params ReadOnlySpan<SceneObject> trees)
    {
        if (isEnding)
            return;
        // Managers reach each other while a scene is made, so everything can be found before the first step runs.
        foreach (var tree in trees)
            Admit(tree);
        var entering = Rent();
        foreach (var tree in trees)
            if (tree.Active)
                Collect(tree, entering);
        SwitchOn(entering);
    }

    /// <summary>The component was just added to an object that lives.</summary>
    internal static void Enter(Component component)
    {
        if (isEnding)
            return;
        Admit(component);
        if (!component.Object.Active)
            return;
        var entering = Rent();
        entering.Add(component);
        SwitchOn(entering);
    }

    /// <summary>Updates the active state of a tree after a change of the flag of its root or of a parent.</summary>
    internal static void SetTreeActive(SceneObject tree, bool on)
    {
        if (!tree.IsLive)
        {
            Spread(tree, on);
            return;
        }
        var touched = Rent();
        if (on)
        {
            Spread(tree, true);
            Collect(tree, touched);
            SwitchOn(touched);
            return;
        }
        Collect(tree, touched);
        Spread(tree, false);
        foreach (var component in touched)
            if (!component.Object.Active)
                component.SwitchOff();
        foreach (var component in touched)
            if (!component.Object.Active)
                component.StopRoutines();
        Return(touched);
    }

    internal static void Destroy(EngineObject? x, float delay)
    {
        if (x == null || x.IsMarked)
            return;
        if (x is Transform node)
            x = node.Object;
        if (delay > 0)
            later.Enqueue(x, (Time.NowExact + Time.Exact(delay), laterOrder++));
        else if (Host.IsRunning)
            Mark(x);
        else
            DestroyNow(x);      // The content program has no frames, so the object is destroyed at once.
    }

    internal static void DestroyNow(EngineObject? x)
    {
        if (x == null)
            return;
        switch (x)
        {
            case Transform node:
                DestroyTree(node.Object);
                break;
            case SceneObject o:
                DestroyTree(o);
                break;
            case Component component:
                DestroyComponent(component);
                break;
            default:
                x.MarkDestroyed();
                break;
        }
    }

    /// <summary>Marks objects whose delayed destruction is due.</summary>
    internal static void MarkDue()
    {
        while (later.TryPeek(out var x, out var when) && when.Due <= Time.NowExact + Time.Tolerance)
        {
            later.Dequeue();
            if (x != null && !x.IsMarked)
                Mark(x);
        }
    }

    internal static void DestroyMarked()
    {
        // Destruction steps may mark more, which goes in the same sweep.
        for (var i = 0; i < marked.Count; i++)
            DestroyNow(marked[i]);
        marked.Clear();
    }

    /// <summary>Whether it or something it belongs to goes at the frame's end.</summary>
    internal static bool IsGoing(Component component)
    {
        if (marked.Count == 0)
            return false;
        if (component.IsMarked)
            return true;
        for (var node = component.Transform; node is not null; node = node.ParentNode)
            if (node.Object.IsMarked)
                return true;
        return false;
    }

    internal static void DestroyAll()
    {
        isEnding = true;
        while (Roots.Count > 0)
        {
            var root = Roots[^1].Object;
            // A fault may have broken off its destruction.
            root.IsGoing = false;
            DestroyTree(root);
        }
        isEnding = false;
        marked.Clear();
        later.Clear();
        SearchList.ClearAll();
        lastAge = laterOrder = 0;
    }

    /// <summary>Every component whose object is active, parents first.</summary>
    internal static List<Component> RentActive()
    {
        var all = Rent();
        foreach (var root in Roots)
            if (root.Object.Active)
                Collect(root.Object, all);
        return all;
    }

    internal static void Return(List<Component> list)
    {
        list.Clear();
        spareLists.Push(list);
    }

    static List<Component> Rent() => spareLists.TryPop(out var list) ? list : [];

    static void Mark(EngineObject x)
    {
        x.IsMarked = true;
        marked.Add(x);
    }

    static void Admit(SceneObject tree)
    {
        if (tree.Transform.ParentNode is null)
            Roots.Add(tree.Transform);
        AdmitTree(tree);
    }

    static void AdmitTree(SceneObject o)
    {
        o.IsLive = true;
        o.GiveId();
        foreach (var component in o.Components)
            Admit(component);
        foreach (var child in o.Transform)
            AdmitTree(child.Object);
    }

    static void Admit(Component component)
    {
        component.GiveId();
        component.Age = ++lastAge;
        SearchList.Add(component);
    }

    static void Collect(SceneObject o, List<Component> into)
    {
        into.AddRange(o.Components);
        foreach (var child in o.Transform)
            if (child.Object.Active)
                Collect(child.Object, into);
    }

    static void Spread(SceneObject o, bool on)
    {
        o.SetActiveInTree(on);
        foreach (var child in o.Transform)
            if (child.Object.ActiveSelf)
                Spread(child.Object, on);
    }

    // All creation steps, then all enable steps. Takes the list back.
    static void SwitchOn(List<Component> entering)
    {
        foreach (var component in entering)
            component.IsEntering = true;
        foreach (var component in entering)
            if (component.Object.Active)
                component.Create();
        foreach (var component in entering)
        {
            component.IsEntering = false;
            if (component.Object.Active)
                component.SwitchOn();
        }
        Return(entering);
    }

    static void DestroyTree(SceneObject tree)
    {
        if (tree.IsDestroyed || tree.IsGoing)
            return;
        tree.IsGoing = true;
        if (tree.IsLive)
        {
            var going = Rent();
            CollectAll(tree, going);
            // Deactivated first, so that objects created below it by the last steps never become active.
            Spread(tree, false);
            // Its last steps may save a child by giving it another parent.
            var node = tree.Transform;
            foreach (var component in going)
                if (component.Transform.IsBelow(node))
                    component.SwitchOff();
            foreach (var component in going)
                if (component.Transform.IsBelow(node))
                    component.Finish();
            foreach (var component in going)
                if (component.Transform.IsBelow(node))
                    component.EndRoutinesAndCalls();
            Return(going);
        }
        tree.Transform.Leave();
        MarkTree(tree);
    }

    static void DestroyComponent(Component component)
    {
        var o = component.Object;
        if (o.IsLive)
        {
            component.SwitchOff();
            component.Finish();
            component.EndRoutinesAndCalls();
        }
        // Its last step may have destroyed the whole object.
        if (component.IsDestroyed)
            return;
        o.Components.Remove(component);
        component.MarkDestroyed();
        if (o.IsLive)
            SearchList.Remove(component);
    }

    static void CollectAll(SceneObject o, List<Component> into)
    {
        into.AddRange(o.Components);
        foreach (var child in o.Transform)
            CollectAll(child.Object, into);
    }

    static void MarkTree(SceneObject o)
    {
        foreach (var component in o.Components)
        {
            component.MarkDestroyed();
            if (o.IsLive)
                SearchList.Remove(component);
        }
        o.Components.Clear();
        foreach (var child in o.Transform)
            MarkTree(child.Object);
        o.Transform.ForgetFamily();
        o.MarkDestroyed();
        o.Transform.MarkDestroyed();
    }
}
