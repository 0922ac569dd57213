namespace Vantoria.Engine;

/// <summary>The running components of one engine class, stepped in the order in which they were enabled.</summary>
sealed class RunningList<T>(Action<T> step) where T : Component
{
    readonly List<T?> components = [];
    bool isStepping, hasHoles;

    public void Add(T component) => components.Add(component);

    public void Remove(T component)
    {
        var at = components.IndexOf(component);
        if (at < 0)
            return;
        if (isStepping)
            (components[at], hasHoles) = (null, true);
        else
            components.RemoveAt(at);
    }

    /// <summary>Runs all steps; components enabled meanwhile wait for the next time.</summary>
    public void Step()
    {
        isStepping = true;
        var count = components.Count;
        for (var i = 0; i < count; i++)
        {
            if (components[i] is not { } component)
                continue;
            try
            {
                step(component);
            }
            catch (Exception e)
            {
                Host.Report(e);
            }
        }
        isStepping = false;
        if (hasHoles)
            components.RemoveAll(static c => c is null);
        hasHoles = false;
    }
}
