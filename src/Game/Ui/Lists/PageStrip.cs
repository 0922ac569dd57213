namespace Vantoria.Game.Ui.Lists;

/// <summary>
/// Pages side by side, of which the window shows one. They are turned by a drag, a flick, the arrows or the bar. The strip also gets drags that begin
/// on objects below it, such as the icons of a page.
/// </summary>
public class PageStrip : Component
{
    /// <summary>Seconds for each page that passes.</summary>
    const float StepTime = 0.3f;

    /// <summary>Design units by which a page has to be dragged away.</summary>
    const float Turning = 100;

    /// <summary>Beyond an end the strip follows the finger only by this part.</summary>
    const float Resistance = 0.4f;

    /// <summary>Carries the pages.</summary>
    public SceneObject Strip;

    /// <summary>Distance between pages in landscape, and in portrait.</summary>
    public float Lying = 800, Upright = 490;

    /// <summary>The first page follows the last one.</summary>
    public bool EndsMeet;

    /// <summary>Whether pages scroll vertically.</summary>
    public bool GoesDown;

    public SceneObject? ArrowL, ArrowR;
    public ScrollBar? Bar;

    /// <summary>A page has arrived, and with it its neighbours: from now on it can be used.</summary>
    internal Action<int>? Turned;

    /// <summary>The screen shows something in front of the pages.</summary>
    internal bool IsLocked;

    ListDrag drag;
    bool held, showsBar;
    float from, passed, length;

    internal int Page { get; private set; }

    internal int Count { get; private set; }

    /// <summary>Pages are moving, so their icons can't be tapped.</summary>
    internal bool IsMoving { get; private set; }

    internal float Width => QorSceneManager.IsUpright ? Upright : Lying;

    ListDrag.Direction Direction => GoesDown ? ListDrag.Direction.Along : ListDrag.Direction.Across;

    float Goal => -Width * Page;

    float Place
    {
        get => GoesDown ? -Strip.Transform.LocalPosition.Y : Strip.Transform.LocalPosition.X;
        set => Strip.Transform.LocalPosition = GoesDown ? Strip.Transform.LocalPosition with { Y = -value }
            : Strip.Transform.LocalPosition with { X = value };
    }

    protected override void CreationStep() => Bar.Alive()?.Changed.Add(FollowBar);

    protected override void EnableStep() => QorInputManager.FollowFinger(Press, Drag, LetGo);

    protected override void DisableStep()
    {
        QorInputManager.LeaveFinger(Press, Drag, LetGo);
        held = false;
    }

    protected override void FrameStep()
    {
        if (!IsMoving)
            return;
        if (!held)
        {
            passed += Time.Frame;
            var share = Math.Min(passed / length, 1);
            Place = Maths.Lerp(from, Goal, share * share * (3 - 2 * share));
            if (share == 1)
            {
                Arrive();
                return;
            }
        }
        ShowPages();
    }

    /// <summary>Shows so many pages, also the same ones anew or after the device was turned.</summary>
    internal void Show(int count, int page)
    {
        Count = count;
        Page = Math.Clamp(page, 0, Math.Max(count - 1, 0));
        Place = Goal;
        held = false;
        Arrive();
    }

    public void TapArrow(SceneObject arrow)
    {
        if (!IsLocked && !IsMoving)
            Turn(arrow == ArrowR ? 1 : -1);
    }

    internal void Turn(int by)
    {
        var last = Math.Max(Count - 1, 0);
        var to = Math.Clamp(Page + by, 0, last);
        // A quick flick stops at an end; only from there it goes on to the other one.
        if (to == Page && EndsMeet)
        {
            // The strip goes on in the same direction: the page that is seen lies beyond the end to which it comes.
            Place += Math.Sign(by) * Width * Count;
            GoTo(last - Page, 1);
        }
        else
            GoTo(to, Math.Max(Math.Abs(to - Page), 1));
    }

    void GoTo(int page, int steps)
    {
        (Page, from, passed, length, IsMoving) = (page, Place, 0, steps * StepTime, true);
        ShowPlace();
    }

    void Arrive()
    {
        IsMoving = false;
        ShowPlace();
        ShowPages();
        Turned?.Invoke(Page);
    }

    /// <summary>The strip has moved: the pages that are seen now belong on it.</summary>
    private protected virtual void ShowPages() { }

    void ShowPlace()
    {
        ArrowL.Alive()?.SetActive(EndsMeet ? Count > 1 : Page > 0);
        ArrowR.Alive()?.SetActive(EndsMeet ? Count > 1 : Page < Count - 1);
        if (Bar == null)
            return;
        showsBar = true;
        Bar.Alpha = Count > 1 ? 1 : 0;
        Bar.BarSize = 1f / Math.Max(Count, 1);
        Bar.Value = Count > 1 ? Page / (Count - 1f) : 0;
        showsBar = false;
    }

    void FollowBar(ScrollBar bar)
    {
        if (showsBar || IsLocked)
            return;
        var page = (int)MathF.Round(bar.Value * (Count - 1));
        if (page != Page)
            GoTo(page, 1);
    }

    void Press(Vector2 place)
    {
        held = !IsLocked && Count > 1 && UiInput.Pressed is { } pressed && pressed.Transform.IsBelow(Transform);
        drag.Press(place);
    }

    void Drag(Vector2 place)
    {
        if (!held)
            return;
        var way = Along(drag.Move(place));
        if (drag.Going != Direction)
            return;
        IsMoving = true;
        var isBeyond = !EndsMeet && (Place > 0 || Place < -Width * (Count - 1));
        Place += isBeyond ? way * Resistance : way;
    }

    float Along(Vector2 way) => GoesDown ? -way.Y : way.X;

    void LetGo(Vector2 place)
    {
        if (!held)
            return;
        held = false;
        if (!IsMoving)
            return;
        // Includes the distance that it would still glide.
        var way = Place - Goal + Along(drag.LetGo()) * StepTime;
        if (drag.Going != Direction || Math.Abs(way) <= Turning)
            GoTo(Page, 1);
        else
            Turn(-Math.Sign(way) * Math.Max((int)MathF.Round(Math.Abs(way) / Width), 1));
    }
}
