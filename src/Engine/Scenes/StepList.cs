using System.Runtime.CompilerServices;

namespace Vantoria.Engine;

/// <summary>The components that get one of the repeated steps, in the order in which they were enabled.</summary>
sealed class StepList<TStep> where TStep : struct, IRepeatedStep
{
    Component?[] components = new Component?[64];
    int holes;

    internal int Count { get; private set; }

    internal void Add(Component component)
    {
        if (Count == components.Length)
            Array.Resize(ref components, Count * 2);
        components[Count++] = component;
        component.Slots[TStep.Slot] = Count;
    }

    internal void Remove(Component component)
    {
        ref var slot = ref component.Slots[TStep.Slot];
        if (slot == 0)
            return;
        components[slot - 1] = null;
        slot = 0;
        holes++;
    }

    /// <summary>Runs the step of the first components; those enabled since then wait for the next call.</summary>
    internal void Run(int count)
    {
        for (var i = 0; i < count;)
        {
            try
            {
                while (i < count)
                    if (components[i++] is { HasStarted: true } component)
                        TStep.Run(component);
            }
            catch (Exception e)
            {
                Host.Report(e);
            }
        }
        if (holes > 0)
            Close();
    }

    internal void Clear()
    {
        Array.Clear(components, 0, Count);
        Count = holes = 0;
    }

    void Close()
    {
        var kept = 0;
        for (var i = 0; i < Count; i++)
        {
            if (components[i] is not { } component)
                continue;
            components[kept++] = component;
            component.Slots[TStep.Slot] = kept;
        }
        Array.Clear(components, kept, Count - kept);
        Count = kept;
        holes = 0;
    }
}

/// <summary>A step that every running component gets again and again.</summary>
interface IRepeatedStep
{
    static abstract int Slot { get; }

    static abstract void Run(Component component);
}

/// <summary>A component's places in the step lists, counted from 1; 0: not listed.</summary>
[InlineArray(3)]
struct StepSlots
{
    int first;
}
