namespace Vantoria.Game.Screens.StageMap;

/// <summary>
/// Moves a map. All areas stand on one strip, the event stages to the left of them; it follows the finger and comes to rest with one of them
/// in the middle.
/// </summary>
public abstract class IsleStrip : Component
{
    protected const float Pitch = QorStageIconBase.Pitch, RowHeight = QorStageIconBase.RowHeight;

    /// <summary>Seconds from one area to the next, to a ship, and until the strip counts as arrived.</summary>
    protected const float StepTime = 0.3f, ShipTime = 0.1f, ArrivalTime = 0.31f;

    /// <summary>Slowest flick, in parts of the coefficient of the run.</summary>
    const float SlowestFlick = 0.5f;

    internal const float UprightCursorHeight = -310;

    /// <summary>Minus the number of event stages.</summary>
    internal int MinArea;

    /// <summary>A press on the map is being followed.</summary>
    internal bool TapScreen;

    internal bool isFlick;

    /// <summary>The strip moves under a press, a flick or a jump to a ship: taps on stages do nothing.</summary>
    internal bool MoveStage;

    PositionTween? IconBaseTween;

    int MaxArea;

    /// <summary>Objects at which the strip can come to rest.</summary>
    readonly List<SceneObject> GUIList = [];

    /// <summary>Position that the strip moves to.</summary>
    Vector3 MovePos;

    /// <summary>-1 while nothing is pressed.</summary>
    float TapStartTime = -1;

    /// <summary>The area on screen, from 0; negative ones are places of event stages.</summary>
    public int NowArea { get; set; }

    Vector3 NowPlace => NowArea < 0 ? QorStageIconBase.GetEventStageIconPosition(-NowArea - 1) : Areas[NowArea].Transform.LocalPosition;

    protected abstract SceneObject Strip { get; }

    protected abstract List<SceneObject> Areas { get; }

    /// <summary>Scale of the map.</summary>
    protected abstract float Size { get; }

    /// <summary>Arrows to the neighbouring areas.</summary>
    protected abstract (SceneObject? Left, SceneObject? Right) Cursors { get; }

    /// <summary>The player may move the map, and nothing lies over it.</summary>
    protected abstract bool IsFree { get; }

    /// <summary>A lesson shows the way, and the map stays.</summary>
    protected abstract bool IsLesson { get; }

    protected override void CreationStep() => AdjustCursor();

    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += inputTouchDownEvent;
        QorInputManager.inputTouchMoveDeltaEvent += inputTouchMoveDeltaEvent;
        QorInputManager.inputTouchCancelEvent += inputTouchCancelEvent;
        QorInputManager.inputTouchFlickEvent += inputTouchFlickEvent;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;
        QorInputManager.inputTouchMoveDeltaEvent -= inputTouchMoveDeltaEvent;
        QorInputManager.inputTouchCancelEvent -= inputTouchCancelEvent;
        QorInputManager.inputTouchFlickEvent -= inputTouchFlickEvent;
    }

    public void SetAreaGUI()
    {
        GUIList.Clear();
        GUIList.AddRange(Areas.Take(Run.MaxAreaNum));
        MaxArea = GUIList.Count;
        IconBaseTween = Strip.Get<PositionTween>();
    }

    /// <param name="places">Of event stages beside the areas; several isles may share one.</param>
    public void SetEventGUI(IEnumerable<SceneObject?> isles, int places)
    {
        // The strip itself is hidden while the player is among the planets.
        foreach (var isle in isles)
            if (isle != null && isle.ActiveSelf)
                GUIList.Add(isle);
        MinArea = -places;
        UpdateCursorUI();
    }

    public void ReSetEventGUI()
    {
        GUIList.Clear();
        MaxArea = MinArea = 0;
    }

    void AdjustCursor()
    {
        foreach (var cursor in (ReadOnlySpan<SceneObject?>)[Cursors.Left, Cursors.Right])
            if (cursor != null)
                cursor.Transform.LocalPosition = cursor.Transform.LocalPosition with { Y = QorSceneManager.IsUpright ? UprightCursorHeight : 0 };
    }

    public virtual void ChangeScreenRotation() => AdjustCursor();

    /// <summary>The area of a stage becomes the one on screen; the strip stays.</summary>
    public void SetSelectAreaID(int stageID)
    {
        if (stageID == (int)SpecialRaidStageID.VAL)
            NowArea = 0;
        else if (!Rules.IsEventStage(stageID))
            NowArea = stageID / 100 - 1;
        else if (FindIsle(stageID) is { } isle)
            NowArea = (int)MathF.Round(isle.Transform.LocalPosition.X / Pitch);
        UpdateCursorUI();
    }

    /// <summary>Arrows are shown where there is more to see.</summary>
    public virtual void UpdateCursorUI()
    {
        if (!IsLesson)
            ShowCursors(true);
    }

    public void PressScreen()
    {
        if (IsLesson)
            return;
        TapStartTime = Time.RealNow;
        TapScreen = true;
    }

    /// <summary>A press that dragged the map is over. A flick is noticed only after this, in the same frame, and comes first.</summary>
    public void TapHitArea() => CallLater(nameof(EndDrag), 0);

    /// <summary>Called when a tap has chosen a stage: reverts the movement of the finger.</summary>
    public void ClearMoveStageIcon()
    {
        if (isFlick)
            return;
        TapScreen = false;
        TapStartTime = -1;
        CheckNearGUI();
        TweenStageIcon();
    }

    void MoveStageIcon()
    {
        TapScreen = false;
        SetDuration(StepTime);
        if (TapStartTime < 0)
            return;
        CheckNearGUI();
        TweenStageIcon();
        MoveStage = true;
        TapStartTime = -1;
    }

    /// <summary>Comes back to an area at once, unless it has left meanwhile.</summary>
    internal void ComeBackTo(int area)
    {
        if (area < MinArea || area >= MaxArea)
            return;
        NowArea = area;
        StandStill();
        UpdateCursorUI();
    }

    /// <summary>The area on screen stands in the middle of it at once.</summary>
    internal void StandStill()
    {
        Strip.Transform.LocalPosition = new(-NowPlace.X, -RowHeight, 0);
    }

    public void TapAreaCursorLeft() => TapAreaCursor(left: true);

    public void TapAreaCursorRight() => TapAreaCursor(left: false);

    public bool StageSelectStateCheck() => TapScreen && !isFlick && IsFree;

    /// <summary>An event stage, or the isle on which it stands with others.</summary>
    protected abstract SceneObject? FindIsle(int stage);

    /// <summary>Allows or blocks dragging.</summary>
    protected abstract void LetDrag(bool state);

    /// <summary>A finger came down, on the map or elsewhere.</summary>
    protected virtual void Touched() { }

    /// <summary>Hides parts that belong to the visible area.</summary>
    protected virtual void Leaves() { }

    /// <summary>An arrow leads to the next area.</summary>
    protected virtual void Steps() { }

    protected virtual void Arrived() { }

    protected void ShowCursors(bool state)
    {
        Cursors.Right.Alive()?.SetActive(state && NowArea + 1 < MaxArea);
        Cursors.Left.Alive()?.SetActive(state && MinArea < NowArea);
    }

    protected void MoveToNowArea()
    {
        MovePos = MovePos with { X = -NowPlace.X, Y = -NowPlace.Y };
        TweenStageIcon();
    }

    /// <summary>The isle comes to the middle of the screen.</summary>
    protected virtual void JumpTo(SceneObject isle)
    {
        SetDuration(ShipTime);
        MovePos = MovePos with { X = -isle.Transform.LocalPosition.X, Y = -RowHeight };
        TweenStageIcon();
    }

    protected void TweenStageIcon()
    {
        LetDrag(false);
        if (IconBaseTween != null)
        {
            IconBaseTween.From = Strip.Transform.LocalPosition;
            IconBaseTween.To = MovePos with { Z = Strip.Transform.LocalPosition.Z };
            IconBaseTween.Restart();
        }
        CallLater(nameof(WaitMoveStageIconBase), ArrivalTime);
    }

    protected void SetDuration(float seconds) => IconBaseTween.Alive()?.Duration = seconds;

    void EndDrag()
    {
        // Also below a window that has opened under the finger: the map would stay between two isles.
        if (!TapScreen || isFlick || IsLesson)
            return;
        Leaves();
        MoveStageIcon();
    }

    void inputTouchDownEvent(Vector2 at) => Touched();

    void inputTouchMoveDeltaEvent(Vector2 delta)
    {
        if (!UiInput.IsDrag || !StageSelectStateCheck())
            return;
        var strip = Strip.Transform;
        strip.LocalPosition = strip.LocalPosition with { X = strip.LocalPosition.X + ToStrip(delta.X) };
        Leaves();
    }

    void inputTouchCancelEvent(Vector2 at)
    {
        if (StageSelectStateCheck())
            MoveStageIcon();
    }

    void inputTouchFlickEvent(Vector2 velocity)
    {
        if (!StageSelectStateCheck() || !TapDistanceCheck(velocity))
            return;
        Leaves();
        isFlick = MoveStage = true;
        int from = NowArea, steps = Math.Max((int)MathF.Round(Math.Abs(velocity.X) / Run.FlickCoefficient), 1);
        NowArea = Math.Clamp(velocity.X < 0 ? from + steps : from - steps, MinArea, Math.Max(MaxArea - 1, MinArea));
        // Beyond the last area it slides back to where it was.
        SetDuration(StepTime * Math.Max(Math.Abs(NowArea - from), 1));
        MoveToNowArea();
    }

    /// <summary>The map stays under the finger, however large it is drawn.</summary>
    float ToStrip(float x) => QorSceneManager.InUnits(new(x, 0)).X / Size;

    bool TapDistanceCheck(Vector2 velocity) => !isFlick && Math.Abs(velocity.X) / Run.FlickCoefficient >= SlowestFlick;

    void TapAreaCursor(bool left)
    {
        TapScreen = true;
        if (!StageSelectStateCheck())
            return;
        if (left && MinArea < NowArea)
            NowArea--;
        else if (!left && NowArea < MaxArea - 1)
            NowArea++;
        SetDuration(StepTime);
        MoveToNowArea();
        Steps();
    }

    /// <summary>Finds the object nearest to the middle of the screen, where the strip will rest.</summary>
    void CheckNearGUI()
    {
        var nearest = 1e10f;
        foreach (var thing in GUIList)
        {
            if (thing == null || !thing.Active || thing.Transform.Position.LengthSquared() >= nearest)
                continue;
            nearest = thing.Transform.Position.LengthSquared();
            MovePos = MovePos with { X = -thing.Transform.LocalPosition.X, Y = -RowHeight };
        }
    }

    protected void WaitMoveStageIconBase()
    {
        TapScreen = isFlick = MoveStage = false;
        NowArea = -(int)MathF.Round(MovePos.X / Pitch, MidpointRounding.AwayFromZero);
        LetDrag(true);
        Arrived();
        UpdateCursorUI();
    }
}
