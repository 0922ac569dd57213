namespace Vantoria.Game.Screens.StageMap;

/// <summary>
/// Moves the world map. All areas stand on one strip, the event stages to the left of them; it follows the finger and comes to rest
/// with one of them in the middle.
/// </summary>
public partial class QorStageIconBaseMoveManager : Component
{
    const float Pitch = QorStageIconBase.Pitch, RowHeight = QorStageIconBase.RowHeight;

    /// <summary>Seconds from one area to the next, to a ship, and until the strip counts as arrived.</summary>
    const float StepTime = 0.3f, ShipTime = 0.1f, ArrivalTime = 0.31f;

    /// <summary>Slowest flick, in parts of the coefficient of the run.</summary>
    const float SlowestFlick = 0.5f;

    const float UprightCursorHeight = -310;

    public QorStageSelectManager sManager;

    internal PositionTween? IconBaseTween;

    internal int MaxArea;

    /// <summary>Minus the number of event stages.</summary>
    internal int MinArea;

    /// <summary>Where the strip can come to rest.</summary>
    internal readonly List<SceneObject> GUIList = [];

    /// <summary>A press on the map is being followed.</summary>
    internal bool TapScreen;

    internal bool isFlick;

    /// <summary>The strip moves under a press, a flick or a jump to a ship: taps on stages do nothing.</summary>
    internal bool MoveStage;

    /// <summary>Where the strip goes.</summary>
    internal Vector3 MovePos;

    /// <summary>-1 while nothing is pressed.</summary>
    internal float TapStartTime = -1;

    /// <summary>Pixels.</summary>
    Vector2 pressedAt;

    /// <summary>The area on screen, from 0; negative ones are places of event stages.</summary>
    public int NowArea { get; set; }

    Transform Strip => sManager.StageIconBase.Transform;

    List<SceneObject> Areas => sManager.StageIconBaseScript.AreaTrans;

    public bool GetMoveStage() => MoveStage;

    protected override void CreationStep() => AdjustCursor();

    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += inputTouchDownEvent;
        QorInputManager.inputTouchMoveDeltaEvent += inputTouchMoveDeltaEvent;
        QorInputManager.inputTouchCancelEvent += inputTouchCancelEvent;
        QorInputManager.inputTouchFlickEvent += inputTouchFlickEvent;
        QorInputManager.inputTouchUpEvent += inputTouchUpEvent;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;
        QorInputManager.inputTouchMoveDeltaEvent -= inputTouchMoveDeltaEvent;
        QorInputManager.inputTouchCancelEvent -= inputTouchCancelEvent;
        QorInputManager.inputTouchFlickEvent -= inputTouchFlickEvent;
        QorInputManager.inputTouchUpEvent -= inputTouchUpEvent;
    }

    public void SetAreaGUI()
    {
        GUIList.Clear();
        GUIList.AddRange(Areas.Take(Run.MaxAreaNum));
        MaxArea = GUIList.Count;
        IconBaseTween = sManager.StageIconBase.Get<PositionTween>();
    }

    public void SetEventGUI(Dictionary<string, SceneObject?> table, int EventStageCnt)
    {
        foreach (var stage in table.Values)
            if (stage != null && stage.Active)
                GUIList.Add(stage);
        MinArea = -EventStageCnt;
    }

    public void ReSetEventGUI()
    {
        GUIList.Clear();
        MaxArea = MinArea = 0;
    }

    public void AdjustCursor()
    {
        foreach (var cursor in (ReadOnlySpan<SceneObject?>)[sManager.cursorLeft, sManager.cursorRight])
            if (cursor != null)
                cursor.Transform.LocalPosition = cursor.Transform.LocalPosition with { Y = CreateCursorPos() };
    }

    public void ChangeScreenRotation() => AdjustCursor();

    /// <summary>The area of a stage becomes the one on screen; the strip stays.</summary>
    public void SetSelectAreaID(int stageID)
    {
        if (stageID == (int)SpecialRaidStageID.VAL)
            NowArea = 0;
        else if (stageID < User.StartEventStageID)
            NowArea = stageID / 100 - 1;
        else if (sManager.EventStageIcon.TryGetValue(stageID.ToString(), out var stage) && stage.Alive()?.Get<QorStageIcon>() is { } icon)
            NowArea = (int)MathF.Round(icon.Transform.LocalPosition.X / Pitch);
        UpdateCursorUI();
    }

    /// <summary>Arrows are shown where there is more to see.</summary>
    public void UpdateCursorUI()
    {
        if (sManager.sTutorialManager.IsTutorial)
            return;
        var isWorld = sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP;
        sManager.cursorRight.Alive()?.SetActive(isWorld && NowArea + 1 < MaxArea);
        sManager.cursorLeft.Alive()?.SetActive(isWorld && MinArea < NowArea);
    }

    public void PressScreen()
    {
        pressedAt = Input.Pointer;
        if (sManager.sTutorialManager.IsTutorial)
            return;
        TapStartTime = Time.RealNow;
        TapScreen = true;
    }

    /// <summary>The finger stands where it came down: whatever lies there is meant.</summary>
    internal bool IsTap => Vector2.Distance(pressedAt, Input.Pointer) <= UiInput.DragDistance;

    /// <summary>A press that dragged the map is over. A flick is noticed only after this, in the same frame, and comes first.</summary>
    public void TapHitArea() => CallLater(nameof(EndDrag), 0);

    void EndDrag()
    {
        if (!StageSelectStateCheck())
            return;
        UpdateTopDataDraw(true);
        MoveStageIcon();
    }

    /// <summary>A tap chose a stage; what the finger moved meanwhile is put right.</summary>
    public void ClearMoveStageIcon()
    {
        if (isFlick)
            return;
        TapScreen = false;
        TapStartTime = -1;
        CheckNearGUI();
        TweenStageIcon();
    }

    public void MoveStageIcon()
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

    /// <summary>The recommended stage comes to the middle of the screen, and the party to it.</summary>
    public void MoveOsusumeStage(int ID)
    {
        if (!sManager.EventStageIcon.TryGetValue(ID.ToString(), out var stage) || stage == null)
            return;
        var place = stage.Transform.LocalPosition;
        SetDuration(ShipTime);
        MovePos = MovePos with { X = -place.X, Y = ID < User.StartEventStageID ? -place.Y : -RowHeight };
        TweenStageIcon();
        if (stage.Get<QorStageIcon>() is { } icon)
            sManager.sModel.CheckModelPos(icon);
    }

    public void TapAreaCursorLeft() => TapAreaCursor(left: true);

    public void TapAreaCursorRight() => TapAreaCursor(left: false);

    /// <summary>A step that began ends by itself, so only a routine of this name would be stopped.</summary>
    public void StopWaitMoveStageIconBase() => StopRoutine(nameof(WaitMoveStageIconBase));

    void inputTouchDownEvent(Vector2 at)
    {
        if (sManager.ResultEffectDraw)
            sManager.sBattle.PlayerEndSkill();
        StopWaitMoveStageIconBase();
    }

    void inputTouchMoveDeltaEvent(Vector2 delta)
    {
        if (!StageSelectStateCheck())
            return;
        Strip.LocalPosition = Strip.LocalPosition with { X = Strip.LocalPosition.X + ToStrip(delta.X) };
        UpdateTopDataDraw(true);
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
        UpdateTopDataDraw(true);
        isFlick = MoveStage = true;
        int from = NowArea, steps = Math.Max((int)MathF.Round(Math.Abs(velocity.X) / Run.FlickCoefficient), 1);
        NowArea = Math.Clamp(velocity.X < 0 ? from + steps : from - steps, MinArea, Math.Max(MaxArea - 1, MinArea));
        SetDuration(StepTime * Math.Abs(NowArea - from));
        MoveToNowArea();
    }

    /// <summary>The map stays under the finger, however large it is drawn.</summary>
    float ToStrip(float x)
    {
        // A finger's way comes in units of the interface, the mouse's in pixels.
        if (Device.Kind == DeviceKind.Desktop)
            x *= QorSceneManager.Instance.uiRoot.ManualHeight / (float)Screen.Height;
        return x / sManager.StageScale.Transform.LocalScale.X;
    }

    bool TapDistanceCheck(Vector2 velocity) => !isFlick && Math.Abs(velocity.X) / Run.FlickCoefficient >= SlowestFlick;

    bool StageSelectStateCheck() =>
        TapScreen && !isFlick && !sManager.IsResume && !sManager.sTutorialManager.IsTutorial
        && sManager.StagePhase == STAGE_PHASE.SELECT_STAGE && sManager.PopUpPhase == STAGE_PHASE.NONE
        && !QorPopUpManager.Instance.CheckDrawPopUp() && sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP;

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
        ResetFocusTreasureShip();
        ResetFocusMapleShip();
        UpdateTopDataDraw(NowArea != 0, force: true);
    }

    void MoveToNowArea()
    {
        var place = NowArea < 0 ? QorStageIconBase.GetEventStageIconPosition(-NowArea - 1) : Areas[NowArea].Transform.LocalPosition;
        MovePos = MovePos with { X = -place.X, Y = -place.Y };
        TweenStageIcon();
    }

    /// <summary>What stands nearest to the middle of the screen is where the strip will rest.</summary>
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

    void TweenStageIcon()
    {
        sManager.StageDragArea.Alive()?.Get<BoxCollider>()?.Enabled = false;
        if (IconBaseTween != null)
        {
            IconBaseTween.From = Strip.LocalPosition;
            IconBaseTween.To = MovePos with { Z = Strip.LocalPosition.Z };
            IconBaseTween.Restart();
        }
        CallLater(nameof(WaitMoveStageIconBase), ArrivalTime);
    }

    void WaitMoveStageIconBase()
    {
        TapScreen = isFlick = MoveStage = false;
        NowArea = -(int)MathF.Round(MovePos.X / Pitch, MidpointRounding.AwayFromZero);
        sManager.StageDragArea.Alive()?.Get<BoxCollider>()?.Enabled = true;
        UpdateTopDataDraw(NowArea != 0, force: true);
        UpdateCursorUI();
    }

    void SetDuration(float seconds) => IconBaseTween.Alive()?.Duration = seconds;

    static float CreateCursorPos() => QorSceneManager.IsUpright ? UprightCursorHeight : 0;
}
