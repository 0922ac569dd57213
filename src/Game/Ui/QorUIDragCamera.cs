namespace Vantoria.Game.Ui;

/// <summary>
/// Turns pages: the player drags a strip in front of a camera, which then settles on a page.
/// For template authors; no template uses it yet.
/// </summary>
public partial class QorUIDragCamera : Component
{
    /// <summary>Longest duration of a flick, in seconds.</summary>
    static float QuickDragResponseTime = 0.15f;

    /// <summary>Pixels that a flick needs to turn the page.</summary>
    static float QuickDragCheckPixel = 10;

    static float CommonMoveAnimTime = 0.3f, CommonMoveAnimMinTime = 0.1f;

    /// <summary>Shared by all strips: only one can be dragged, and none while a page settles.</summary>
    static bool bePressed, isTweenAnimPlay;

    public Camera targetCamera;

    /// <summary>Decoration at the edge towards the next page.</summary>
    public SceneObject? backFrame;

    public DraggableCamera? draggableCamera;

    /// <summary>Object with the draggable camera; read once.</summary>
    public Component? target;

    /// <summary>Whether it works without an owner, for tests.</summary>
    public bool isDebug;

    /// <summary>The page that is seen, and the last one.</summary>
    int index, lastIndex = 7;

    /// <summary>Places of the camera for the page that is seen and its neighbours.</summary>
    Vector3 cameraTargetCenterLocalPos, cameraTargetCenterLocalPos_Next, cameraTargetCenterLocalPos_Pre;

    bool isDragDirectionVertical = true;

    float onDragTime;

    /// <summary>Pixels along the strip since the press.</summary>
    float onDragDeltaSum;

    /// <summary>True for the strip that settles.</summary>
    bool settling;

    bool CanMove => draggableCamera != null && Running && !isTweenAnimPlay;

    protected override void CreationStep()
    {
        if (isDebug)
            init();
    }

    protected override void DisableStep()
    {
        // The end of the tween will not be heard, and every other strip waits for it.
        if (settling)
            onCompleteTween();
    }

    public void init()
    {
        draggableCamera = targetCamera.Alive()?.Get<DraggableCamera>();
        if (draggableCamera == null && target != null)
        {
            draggableCamera = target.Get<DraggableCamera>() ?? target.Object.Add<DraggableCamera>();
            target = null;
        }
        draggableCamera = draggableCamera.Alive() ?? GetAbove<DraggableCamera>();
        ReadDirection();
    }

    public void OnPress(bool pressed)
    {
        if (!CanMove)
            return;
        if (pressed)
            Begin();
        else
            Settle();
    }

    public void OnDrag(Vector2 delta)
    {
        if (!CanMove)
            return;
        Log.Write("DraggableCamera is dragged.");
        if (!bePressed)
            Begin();
        onDragTime += Time.Frame;
        onDragDeltaSum += isDragDirectionVertical ? delta.Y : delta.X;
        draggableCamera!.Drag(delta);
    }

    public void OnScroll(float delta)
    {
        if (CanMove)
            draggableCamera!.Scroll(delta);
    }

    void onCompleteTween()
    {
        settling = isTweenAnimPlay = false;
        draggableCamera.Alive()?.Press(false);
    }

    void ReadDirection()
    {
        if (draggableCamera != null)
            isDragDirectionVertical = draggableCamera.Scale.Y == 1;
    }

    void Begin()
    {
        bePressed = true;
        onDragTime = onDragDeltaSum = 0;
        draggableCamera!.Press(true);
    }

    void Settle()
    {
        bePressed = false;
        var way = cameraTargetCenterLocalPos_Next - cameraTargetCenterLocalPos;
        var page = way.Length();
        var isFlick = onDragTime < QuickDragResponseTime;
        var step = isFlick ? FlickStep() : DragStep(page);
        if ((step > 0 && index == lastIndex) || (step < 0 && index == 0))
            step = 0;

        var goal = step switch { > 0 => cameraTargetCenterLocalPos_Next, < 0 => cameraTargetCenterLocalPos_Pre, _ => cameraTargetCenterLocalPos };
        var time = CommonMoveAnimMinTime;
        if (isFlick)
            time += CommonMoveAnimTime;
        else if (page != 0)
            time += CommonMoveAnimTime * Vector3.Distance(targetCamera.Transform.LocalPosition, goal) / page;

        Log.Write($"{Name}^^^^^^^^^^^^^^^^^^moveIndex = {step} || targetCameraNextPos= {goal}");
        settling = isTweenAnimPlay = true;
        Tween.Move(targetCamera.Object, new()
        {
            To = goal, Local = true, Time = time, Ease = EaseType.easeOutCubic, OnComplete = nameof(onCompleteTween), OnCompleteTarget = Object,
        });
    }

    int FlickStep() => Math.Abs(onDragDeltaSum) <= QuickDragCheckPixel ? 0
        : onDragDeltaSum < 0 ? 1 : -1;

    int DragStep(float page) => page / 2 > Math.Abs(onDragDeltaSum) ? 0
        : onDragDeltaSum > 0 ? -1 : 1;
}
