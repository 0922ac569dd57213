namespace Vantoria.Engine;

/// <summary>The delayed calls by name.</summary>
static class Calls
{
    // The earliest stands last, where taking it out costs nothing.
    static readonly List<Call> calls = [];
    static long lastNumber;

    internal static void Add(Component target, string name, float delay)
    {
        var call = new Call(target, name, Time.NowExact + Math.Max(0, Time.Exact(delay)), ++lastNumber);
        var place = calls.Count;
        while (place > 0 && calls[place - 1].Due <= call.Due)
            place--;
        calls.Insert(place, call);
        target.CallCount++;
    }

    /// <summary>Cancels a component's delayed calls of this name; null cancels all.</summary>
    internal static void Cancel(Component target, string? name)
    {
        // Asked of each component that goes, and few have calls.
        if (target.CallCount > 0)
            Remove(target, name);
    }

    internal static bool Has(Component target, string name) =>
        target.CallCount > 0 && calls.Exists(c => ReferenceEquals(c.Target, target) && c.Name == name);

    internal static void Run()
    {
        // A call made by one of these waits for the next frame, also without a delay.
        var last = lastNumber;
        while (calls.Count > 0 && calls[^1] is var call && call.Due <= Time.NowExact + Time.Tolerance && call.Number <= last)
        {
            calls.RemoveAt(calls.Count - 1);
            call.Target.CallCount--;
            if (!Operations.Call(call.Target, call.Name))
                Log.Error($"{call.Target.GetType().Name} of {call.Target.Name} has no operation {call.Name} for a delayed call.");
        }
    }

    internal static void Clear() => calls.Clear();

    static void Remove(Component target, string? name) =>
        target.CallCount -= calls.RemoveAll(c => ReferenceEquals(c.Target, target) && (name == null || c.Name == name));

    readonly record struct Call(Component Target, string Name, double Due, long Number);
}
