namespace Vantoria.Game.Ui.Lists;

/// <summary>
/// Shows a list of thousands with the few pooled rows or icons that its window has room for. It lies behind them, so that the player also
/// takes the list between them: to drag it, to flick it, or to turn the wheel.
/// </summary>
public abstract partial class ListWindow<T> : Component where T : Component
{
    /// <summary>Things that come in a frame while the list opens.</summary>
    const int OpeningThings = 3;

    static readonly QorCalcIconRowArea area = new();

    /// <summary>Carries the things, and holds the list between its ends.</summary>
    public QorRangeSpecification Range;

    /// <summary>Clips the rows to the window.</summary>
    public Panel Window;

    public ScrollBar? Bar;
    public QorScrollBarController? BarController;

    /// <summary>Shown in place of an empty list.</summary>
    public SceneObject? Nothing;

    /// <summary>While the screen lies, and while it is upright.</summary>
    public GridShape Lying = new(), Upright = new();

    /// <summary>Objects that exist now, by their index in the list.</summary>
    internal readonly Dictionary<int, T> Shown = [];

    /// <summary>Creates the entry at an index of the list; null leaves its slot empty.</summary>
    internal Func<int, T?>? Make;

    /// <summary>Stands before all things, where the screen leaves a slot free for it.</summary>
    internal SceneObject? First
    {
        get;
        set
        {
            if (field != value)
                field.Alive()?.SetActive(false);
            field = value;
        }
    }

    /// <summary>Grid for which the objects were placed.</summary>
    GridShape? shape;

    Vector3 origin;
    int count, passed, free, gap;

    /// <summary>Slots that are filled; the last one is not among them.</summary>
    int start, end;

    bool opens;

    GridShape Shape => QorSceneManager.IsUpright ? Upright : Lying;

    int Slots => free + count + gap;

    protected Transform List => Range.Transform;

    /// <summary>How far the list is scrolled, in design units.</summary>
    internal float Scrolled
    {
        get => List.LocalPosition.Y - origin.Y;
        set => List.LocalPosition = origin with { Y = origin.Y + value };
    }

    /// <summary>Length of the way to the last row.</summary>
    internal float Way { get; private set; }

    /// <summary>False for those that are kept ready above and below the window.</summary>
    internal bool IsInWindow(T thing) =>
        Math.Abs(List.LocalPosition.Y + thing.Transform.LocalPosition.Y - Window.ClipRange.Y) < Window.ClipRange.W / 2;

    protected override void CreationStep()
    {
        origin = List.LocalPosition;
        Bar.Alive()?.Changed.Add(FollowBar);
    }

    protected override void FrameStep()
    {
        if (Make == null)
            return;
        // The device was turned.
        if (shape != null && !ReferenceEquals(shape, Shape))
            Show(count, passed, free);
        Glide();
        Follow();
    }

    protected override void DestructionStep() => Clear();

    /// <summary>Shows a list. Showing the same list again keeps the scrolled position.</summary>
    /// <param name="passed">Number of items that pass the filter. They come first; the others begin on a new line.</param>
    /// <param name="free">Slots at the beginning for entries before all items.</param>
    internal void Show(int count, int passed, int free = 0, bool fromTop = false)
    {
        var before = shape;
        shape = Shape;
        // Held another way, the list shows the same first row.
        var place = fromTop || before == null ? 0
            : ReferenceEquals(before, shape) ? Scrolled
            : (int)(Scrolled / before.Pitch.Y) * before.Columns / shape.Columns * shape.Pitch.Y;
        opens = Shown.Count == 0;
        Clear();

        (this.count, this.passed, this.free) = (count, passed, free);
        var lastLine = (free + passed) % shape.Columns;
        gap = passed < count && lastLine > 0 ? shape.Columns - lastLine : 0;
        PlaceFirst(shape);
        MeasureWay(shape);
        Scrolled = Math.Clamp(place, 0, Way);
        Nothing.Alive()?.SetActive(count == 0);
        Follow();
    }

    internal void Show(int count, bool fromTop = false) => Show(count, count, 0, fromTop);

    /// <summary>Scrolls to a thing that is out of sight.</summary>
    /// <param name="place">In the list; -1 for one that is not there.</param>
    internal void Reveal(int place)
    {
        if (place < 0)
            return;
        var fromMiddle = List.LocalPosition.Y + Shape.PlaceOf(free + place + (place < passed ? 0 : gap)).Y - Window.ClipRange.Y;
        if (Math.Abs(fromMiddle) > Window.ClipRange.W / 2)
            Scrolled = Math.Clamp(Scrolled - fromMiddle, 0, Way);
    }

    /// <summary>Returns all objects to the pool.</summary>
    internal void Clear()
    {
        gliding = false;
        Range.Alive()?.reMove = false;
        for (var slot = start; slot < end; slot++)
        {
            if (Shown.Remove(ThingAt(slot), out var thing))
                GiveBack(thing);
        }
        start = end = count = passed = free = gap = 0;
    }

    protected abstract void GiveBack(T thing);

    /// <summary>Called when an object scrolls into the window.</summary>
    /// <param name="passes">The filter.</param>
    protected virtual void Dress(T thing, bool passes) { }

    void PlaceFirst(GridShape shape)
    {
        if (First.Alive() is not { } first)
            return;
        first.SetActive(true);
        first.Transform.SetParent(List, keepWorld: false);
        (first.Transform.LocalPosition, first.Transform.LocalScale) = (shape.PlaceOf(0), new(shape.Scale, shape.Scale, 1));
    }

    void MeasureWay(GridShape shape)
    {
        var window = Window.ClipRange;
        var below = origin.Y + shape.PlaceOf(Math.Max(Slots - 1, 0)).Y - shape.Pitch.Y / 2;
        var hidden = window.Y - window.W / 2 - below;
        // Only the space below the last things lies in the faded edge: there is nothing to scroll to.
        Way = hidden > Window.ClipSoftness.Y ? hidden : 0;
        Scrolled = 0;
        Range.ResetOriginPos();
        Range.SetLimitPos(0, Way, 0, 0);
        if (Bar != null)
            BarController.Alive()?.SetScrollBar(List, Bar, (int)window.W, (int)(window.W + Way), isH: false, Way);
    }

    /// <summary>Fills the rows in and near the window, and no others.</summary>
    void Follow()
    {
        if (shape is not { } now)
            return;
        area.GetDrawIconIndex(out var newStart, out var newEnd, (int)Scrolled, 0, (int)now.Pitch.Y, now.Columns, now.Rows, Slots);
        if (opens)
        {
            if (end == 0)
                start = end = newStart;
            opens = newStart == start && end + OpeningThings < newEnd;
            if (opens)
                newEnd = end + OpeningThings;
        }
        if (newStart == start && newEnd == end)
            return;

        int from = 0, to = 0;
        area.GetDeleteIconIndex(ref from, ref to, newStart, newEnd, start, end);
        for (var slot = from; slot < to; slot++)
        {
            if (Shown.Remove(ThingAt(slot), out var thing))
                GiveBack(thing);
        }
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
        var place = ThingAt(slot);
        if (place < 0 || Make!(place) is not { } thing)
            return;
        thing.Transform.SetParent(List, keepWorld: false);
        thing.Transform.LocalPosition = Shape.PlaceOf(slot);
        thing.Transform.LocalScale = new(Shape.Scale, Shape.Scale, 1);
        Shown.Add(place, thing);
        Dress(thing, place < passed);
    }
}
