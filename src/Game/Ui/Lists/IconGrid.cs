namespace Vantoria.Game.Ui.Lists;

/// <summary>Icons of items, row by row. Those that fail the filter are dimmed.</summary>
public class IconGrid : ListWindow<QorItemIcon>
{
    static readonly Color dim = new(0.42f, 0.4f, 0.45f);

    /// <summary>Switches off the icons that are kept beside the window.</summary>
    public QorObjectRangeCheckController? RangeCheck;

    /// <summary>The words of <see cref="ListWindow{T}.Nothing"/>.</summary>
    public Label? Reason;

    /// <summary>Longest tap in seconds.</summary>
    public float TapTime = 0.6f;

    /// <summary>A thing was tapped: its place in the list.</summary>
    internal Action<int>? Tapped;

    public void IconClick(SceneObject icon)
    {
        if (!WasTapped(TapTime))
            return;
        foreach (var (thing, shown) in Shown)
        {
            if (shown.Object != icon)
                continue;
            Tapped?.Invoke(thing);
            return;
        }
    }

    protected override void Dress(QorItemIcon icon, bool passes)
    {
        icon.SetIconClick(Object, nameof(IconClick));
        if (!passes)
            icon.SetColor(dim);
        if (icon.RangeCheck != null)
            RangeCheck.Alive()?.child.Add(icon.RangeCheck);
    }

    protected override void GiveBack(QorItemIcon icon)
    {
        if (icon == null)
            return;
        if (icon.RangeCheck != null)
            RangeCheck.Alive()?.child.Remove(icon.RangeCheck);
        QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(icon.Object, isVisible: true);
    }
}
