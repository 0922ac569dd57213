namespace Vantoria.Engine;

/// <summary>What an event calls. The arrays are replaced by each change, so a raise goes on over those it began with.</summary>
struct EventEntries<T>() where T : Delegate
{
    internal BoundCall[] Calls = [];
    internal T[] Handlers = [];

    internal readonly int Count => Calls.Length + Handlers.Length;

    internal void Bind(BoundCall call) => Calls = [.. Calls, call];

    internal void Add(T handler) => Handlers = [.. Handlers, handler];

    internal void Remove(T handler)
    {
        int last = Array.LastIndexOf(Handlers, handler);
        if (last >= 0)
            Handlers = [.. Handlers[..last], .. Handlers[(last + 1)..]];
    }
}

/// <summary>For templates, which store the bound calls alone.</summary>
interface IEventList
{
    BoundCall[] Calls { get; set; }
}
