namespace Vantoria.Engine;

/// <summary>The handlers of an event: methods bound in a template, and handlers added at run time.</summary>
/// <remarks>Each change replaces the arrays, so a running raise uses the old ones.</remarks>
public abstract class EventEntries<THandler> : IEventList where THandler : Delegate
{
    BoundCall[] calls = [];

    /// <summary>Bound calls and handlers.</summary>
    public int Count => calls.Length + Handlers.Length;

    BoundCall[] IEventList.Calls
    {
        get => calls;
        set => calls = value;
    }

    private protected BoundCall[] Calls => calls;

    private protected THandler[] Handlers { get; private set; } = [];

    /// <summary>Binds a call that is stored in the template.</summary>
    public void Bind(Component target, string operation) => calls = [.. calls, new(target, operation)];

    /// <summary>Binds a call with a fixed argument: an int, float, string, bool or engine object.</summary>
    public void Bind(Component target, string operation, object fixedArgument) => calls = [.. calls, new(target, operation, fixedArgument)];

    public void Add(THandler handler) => Handlers = [.. Handlers, handler];

    /// <summary>Takes out the entry added last; no error when there is none.</summary>
    public void Remove(THandler handler)
    {
        var last = Array.LastIndexOf(Handlers, handler);
        if (last >= 0)
            Handlers = [.. Handlers[..last], .. Handlers[(last + 1)..]];
    }

    public void ClearHandlers() => Handlers = [];
}

/// <summary>Access for templates, which store only the bound calls.</summary>
interface IEventList
{
    BoundCall[] Calls { get; set; }
}
