using System.Collections.Concurrent;
using System.Reflection;

namespace Vantoria.Engine;

/// <summary>Cached facts about a component class: the steps that it overrides, and the searches that find it.</summary>
sealed class ComponentKind
{
    static readonly ConcurrentDictionary<Type, ComponentKind> kinds = [];

    readonly Type type;
    readonly List<SearchList> searches = [];
    int searchesSeen;

    ComponentKind(Type type)
    {
        this.type = type;
        Starts = Overrides(nameof(Component.StartStep));
        HasPhysicsStep = Overrides(nameof(Component.PhysicsStep));
        HasFrameStep = Overrides(nameof(Component.FrameStep));
        HasLateStep = Overrides(nameof(Component.LateStep));
        // Each later step waits for the start, so all of them pass through the queue.
        Starts |= HasPhysicsStep | HasFrameStep | HasLateStep;
        HasDebugPanelStep = Overrides(nameof(Component.DebugPanelStep));
        AnyHasDebugPanelStep |= HasDebugPanelStep;
    }

    internal bool Starts { get; }

    internal bool HasPhysicsStep { get; }

    internal bool HasFrameStep { get; }

    internal bool HasLateStep { get; }

    internal bool HasDebugPanelStep { get; }

    /// <summary>One of the classes seen so far draws into the debug panel; spares games without test scenes the search for such components.</summary>
    internal static bool AnyHasDebugPanelStep { get; private set; }

    internal static ComponentKind Of(Type type) => kinds.GetOrAdd(type, static t => new ComponentKind(t));

    /// <summary>The lists that were asked for and take this kind.</summary>
    internal List<SearchList> Searches()
    {
        for (; searchesSeen < SearchList.Lists.Count; searchesSeen++)
            if (SearchList.Lists[searchesSeen].Type.IsAssignableFrom(type))
                searches.Add(SearchList.Lists[searchesSeen]);
        return searches;
    }

    bool Overrides(string step)
    {
        for (var t = type; t != typeof(Component); t = t.BaseType!)
            if (t.GetMethod(step, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly, []) is
                { IsVirtual: true } method && method.GetBaseDefinition().DeclaringType == typeof(Component))
                return true;
        return false;
    }
}
