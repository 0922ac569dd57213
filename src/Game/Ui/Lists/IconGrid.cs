namespace Vantoria.Game.Ui.Lists;

/// <summary>
/// Shows thousands of things with the few pooled icons that its window has room for. It lies behind them, so that the player takes the
/// list between the icons, too: to drag it, to flick it, or to turn the wheel.
/// </summary>
public partial class IconGrid : Component
{
    /// <summary>Icons that come in a frame while the list opens.</summary>
    const int OpeningIcons = 3;

    /// <summary>What fails the filter.</summary>
    static readonly Color dim = new(0.2f, 0.2f, 0.2f);

    static readonly QorCalcIconRowArea area = new();

    /// <summary>Carries the icons, and holds the list between its ends.</summary>
    public QorRangeSpecification Range;

    /// <summary>Cuts off what lies outside.</summary>
    public Panel Window;

    public ScrollBar? Bar;
    public QorScrollBarController? BarController;

    /// <summary>Switches off the icons that are kept beside the window.</summary>
    public QorObjectRangeCheckController? RangeCheck;

    /// <summary>The icons that there are now, by the place of their thing in the list.</summary>
    internal readonly Dictionary<int, QorItemIcon> Icons = [];

    /// <summary>Makes the icon of the thing at a place of the list; null leaves its slot empty.</summary>
    internal Func<int, QorItemIcon?>? Make;

    internal GridShape Shape;

    Vector3 origin;
    int count, passed, free, gap;

    /// <summary>Slots that have their icons; the last one is not among them.</summary>
    int start, end;

    bool opens;

    int Slots => free + count + gap;

    Transform List => Range.Transform;

    /// <summary>How far the list is scrolled, in design units.</summary>
    internal float Scrolled
    {
        get => List.LocalPosition.Y - origin.Y;
        set => List.LocalPosition = origin with { Y = origin.Y + value };
    }

    /// <summary>Length of the way to the last row.</summary>
    internal float Way { get; private set; }

    protected override void CreationStep()
    {
        origin = List.LocalPosition;
        Bar.Alive()?.Changed.Add(FollowBar);
    }

    protected override void FrameStep()
    {
        Glide();
        if (Make != null)
            Follow();
    }

    /// <summary>Shows a list, also the same one anew: it stays where it was scrolled to.</summary>
    /// <param name="passed">Things that pass the filter. They come first; the others are dim and begin on a new line.</param>
    /// <param name="free">Slots at the beginning that the screen fills itself.</param>
    internal void Show(in GridShape shape, int count, int passed, int free = 0, bool fromTop = false)
    {
        // The device may have been turned: what stood in the first row that is seen still does.
        var first = fromTop || Shape.Columns == 0 ? 0 : (int)(Scrolled / Shape.Pitch.Y) * Shape.Columns;
        var within = fromTop || Shape != shape ? 0 : Scrolled % shape.Pitch.Y;
        opens = count > 0 && Icons.Count == 0;
        Clear();

        (Shape, this.count, this.passed, this.free) = (shape, count, passed, free);
        var lastLine = (free + passed) % shape.Columns;
        gap = passed < count && lastLine > 0 ? shape.Columns - lastLine : 0;
        MeasureWay();
        Scrolled = Math.Clamp(first / shape.Columns * shape.Pitch.Y + within, 0, Way);
        Follow();
    }

    /// <summary>Gives all icons back.</summary>
    internal void Clear()
    {
        gliding = false;
        Range.reMove = false;
        for (var slot = start; slot < end; slot++)
            Drop(slot);
        start = end = 0;
    }

    /// <summary>Puts something else than an icon into a slot.</summary>
    internal void Put(SceneObject thing, int slot)
    {
        thing.Transform.SetParent(List, keepWorld: false);
        thing.Transform.LocalPosition = Shape.PlaceOf(slot);
    }

    void MeasureWay()
    {
        var window = Window.ClipRange;
        var below = origin.Y + Shape.PlaceOf(Math.Max(Slots - 1, 0)).Y - Shape.Pitch.Y / 2;
        Way = Math.Max(0, window.Y - window.W / 2 - below);
        Scrolled = 0;
        Range.ResetOriginPos();
        Range.SetLimitPos(0, Way, 0, 0);
        if (Bar != null)
            BarController.Alive()?.SetScrollBar(List, Bar, (int)window.W, (int)(window.W + Way), isH: false, Way);
    }

    /// <summary>Has icons for the rows in and near the window, and no others.</summary>
    void Follow()
    {
        area.GetDrawIconIndex(out var newStart, out var newEnd, (int)Scrolled, 0, (int)Shape.Pitch.Y, Shape.Columns, Shape.Rows, Slots);
        if (opens)
        {
            if (end == 0)
                start = end = newStart;
            opens = newStart == start && end + OpeningIcons < newEnd;
            if (opens)
                newEnd = end + OpeningIcons;
        }
        if (newStart == start && newEnd == end)
            return;

        int from = 0, to = 0;
        area.GetDeleteIconIndex(ref from, ref to, newStart, newEnd, start, end);
        for (var slot = from; slot < to; slot++)
            Drop(slot);
        area.GetCreateIconIndex(out from, out to, newStart, newEnd, start, end);
        for (var slot = from; slot < to; slot++)
            Add(slot);
        (start, end) = (newStart, newEnd);
    }

    /// <summary>-1 for a slot without a thing.</summary>
    int ThingAt(int slot)
    {
        var thing = slot - free;
        if (thing < passed)
            return Math.Max(thing, -1);
        return thing - gap >= passed ? thing - gap : -1;
    }

    void Add(int slot)
    {
        var thing = ThingAt(slot);
        if (thing < 0 || Make!(thing) is not { } icon)
            return;
        icon.Transform.SetParent(List, keepWorld: false);
        icon.Transform.LocalPosition = Shape.PlaceOf(slot);
        icon.Transform.LocalScale = new(Shape.Scale, Shape.Scale, 1);
        icon.SetIconDown(Object, nameof(SceneTap));
        icon.SetIconClick(Object, nameof(IconClick));
        if (thing >= passed)
            icon.SetColor(dim);
        Icons.Add(thing, icon);
        if (icon.RangeCheck != null)
            RangeCheck.Alive()?.child.Add(icon.RangeCheck);
    }

    void Drop(int slot)
    {
        if (!Icons.Remove(ThingAt(slot), out var icon) || icon == null)
            return;
        if (icon.RangeCheck != null)
            RangeCheck.Alive()?.child.Remove(icon.RangeCheck);
        QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(icon.Object, isVisible: true);
    }
}
