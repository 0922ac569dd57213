namespace Vantoria.Engine.Ui;

/// <summary>Brings widgets and what places them into order, first of all when a frame is drawn.</summary>
static class Layout
{
    static readonly List<Component> waiting = [];

    public static void Connect()
    {
        Host.OnStart(_ => Font.Script = FontScript.Japanese);
        Host.On(FramePhase.Draw, Run);
    }

    public static void Later(Component gridOrTable)
    {
        if (!waiting.Contains(gridOrTable))
            waiting.Add(gridOrTable);
    }

    public static void Children(Transform parent, bool sorted, bool hideInactive, List<Transform> into)
    {
        into.Clear();
        foreach (var child in parent)
            if (!hideInactive || child.Object.ActiveSelf)
                into.Add(child);
        if (!sorted)
            return;
        // Stable: rows of one name keep their order.
        var ordered = into.OrderBy(child => child.Name, StringComparer.Ordinal).ToArray();
        into.Clear();
        into.AddRange(ordered);
    }

    static void Run()
    {
        WorldSize.ApplyAll();
        Anchor.ApplyChanged();
        waiting.RemoveAll(static component => Reposition(component));
        Viewport.ApplyAll();
        DrawnWidgets.Update();
    }

    /// <summary>False while it is switched off: it is laid out when it comes back.</summary>
    static bool Reposition(Component component)
    {
        if (component == null)
            return true;
        if (!component.Running)
            return false;
        if (component is Grid grid)
            grid.Reposition();
        else
            ((Table)component).Reposition();
        return true;
    }
}
