namespace Vantoria.Engine.Ui;

/// <summary>Calculates the area of all widgets below a node.</summary>
static class WidgetArea
{
    static readonly List<Widget> widgets = [];

    /// <summary>Bounding box of all widgets below a node, in a space or the world (null); false without widgets.</summary>
    internal static bool Below(Transform node, Transform? space, out Vector3 lowest, out Vector3 highest)
    {
        lowest = new(float.PositiveInfinity);
        highest = new(float.NegativeInfinity);
        var toSpace = space?.WorldToLocal ?? Matrix4x4.Identity;
        node.Object.GetAllBelow(widgets);
        foreach (var widget in widgets)
        {
            if (!widget.Enabled)
                continue;
            var matrix = widget.Transform.LocalToWorld * toSpace;
            var (from, to) = Corners(widget);
            Include(new(from, 0), matrix, ref lowest, ref highest);
            Include(new(to, 0), matrix, ref lowest, ref highest);
            Include(new(from.X, to.Y, 0), matrix, ref lowest, ref highest);
            Include(new(to.X, from.Y, 0), matrix, ref lowest, ref highest);
        }
        widgets.Clear();
        return lowest.X <= highest.X;
    }

    /// <summary>The middle of a widget in the world.</summary>
    internal static Vector3 Middle(Widget widget)
    {
        var (from, to) = Corners(widget);
        return widget.Transform.ToWorld(new((from + to) / 2, 0));
    }

    /// <summary>Upper left and lower right in the widget's own space.</summary>
    static (Vector2 From, Vector2 To) Corners(Widget widget)
    {
        var size = widget.RelativeSize;
        var from = widget.PivotOffset * size;
        return (from, from + new Vector2(size.X, -size.Y));
    }

    static void Include(Vector3 corner, Matrix4x4 matrix, ref Vector3 lowest, ref Vector3 highest)
    {
        corner = Vector3.Transform(corner, matrix);
        lowest = Vector3.Min(lowest, corner);
        highest = Vector3.Max(highest, corner);
    }
}
