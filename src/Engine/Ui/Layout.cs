namespace Vantoria.Engine.Ui;

/// <summary>Brings widgets and what places them into order, first of all when a frame is drawn.</summary>
static class Layout
{
    static readonly List<Component> waiting = [];
    static readonly List<Widget> widgets = [];

    public static void Run()
    {
        WorldSize.ApplyAll();
        Anchor.ApplyChanged();
        // Objects that were switched off meanwhile are laid out when they come back.
        for (int i = 0; i < waiting.Count; i++)
            if (waiting[i] is { Running: true } component)
                Reposition(component);
        waiting.Clear();
        Viewport.ApplyAll();
        DrawnWidgets.Update();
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

    /// <summary>What all active widgets on and below a node cover, in the space of another one; null when there are none.</summary>
    public static Bounds? Content(Transform node, Transform space)
    {
        node.Object.GetAllBelow(widgets);
        Bounds? content = null;
        foreach (var widget in widgets)
        {
            if (!widget.Enabled)
                continue;
            var place = widget.Transform.LocalToWorld * space.WorldToLocal;
            var (size, pivot) = (widget.RelativeSize, widget.PivotOffset);
            for (int corner = 0; corner < 4; corner++)
            {
                var at = Vector3.Transform(new Vector3(((corner & 1) + pivot.X) * size.X, (pivot.Y - (corner >> 1)) * size.Y, 0), place);
                var grown = content ?? new(at, Vector3.Zero);
                grown.Include(at);
                content = grown;
            }
        }
        return content;
    }

    static void Reposition(Component component)
    {
        if (component is Grid grid)
            grid.Reposition();
        else
            ((Table)component).Reposition();
    }
}
