namespace Vantoria.Engine.Ui.Lists;

/// <summary>Places its children in cells: all alike in a <see cref="Grid"/>, as large as their content in a <see cref="Table"/>.</summary>
public abstract class CellLayout : Component
{
    /// <summary>Whether cells are sorted by object name, ordinal.</summary>
    public bool Sorted;

    /// <summary>Inactive children take no cell.</summary>
    public bool HideInactive;

    bool hasAppeared;

    public abstract void Reposition();

    /// <summary>Schedules a layout before the next drawing.</summary>
    public void RepositionLater() => Layout.Later(this);

    // Objects from the template are placed at once.
    internal override void Appear()
    {
        if (hasAppeared)
            return;
        hasAppeared = true;
        RepositionLater();
    }

    private protected void CollectCells(List<Transform> into)
    {
        into.Clear();
        foreach (var child in Transform)
            if (!HideInactive || child.Object.ActiveSelf)
                into.Add(child);
        if (!Sorted)
            return;
        // Stable: rows of one name keep their order.
        var ordered = into.OrderBy(child => child.Name, StringComparer.Ordinal).ToArray();
        into.Clear();
        into.AddRange(ordered);
    }
}
