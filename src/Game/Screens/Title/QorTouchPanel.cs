namespace Vantoria.Game.Screens.Title;

/// <summary>
/// Lets a finger move a list whose cells lie a fixed distance apart: the list follows the drag, comes to rest on a cell, and a fast flick
/// carries it over several.
/// For template authors; no template uses it yet.
/// </summary>
public partial class QorTouchPanel : Component
{
    /// <summary>Part of a cell that the finger has to travel for the next one.</summary>
    const float StepShare = 0.25f;

    /// <summary>The moving object, and its position with the first cell in place, which is read at the start.</summary>
    public SceneObject animTarget;
    public Vector3 targetFirstPosition;

    /// <summary>From one cell to the next, and how far the list may go from its first place.</summary>
    public Vector2 moveInterval = new(200, 50), moveRangeMin, moveRangeMax = new(3600, 420);

    /// <summary>A 0 keeps the list from moving that way.</summary>
    public Vector2 moveDirection = Vector2.One;

    /// <summary>Touches count where they hit this, seen by this camera.</summary>
    public Collider inputAreaCollider;
    public Camera uiCamera;

    public QorRangeSpecification Range;

    // For the wide and for the upright aspect.
    public Vector2[] RangeSize = new Vector2[2], RangePos = new Vector2[2];

    /// <summary>Told "OnTouchPanelChanged" after each move.</summary>
    public SceneObject? onChangedMessageReciever;

    /// <summary>Most cells of a flick.</summary>
    public int maxAnimMoveIndexOffset = 5;

    /// <summary>Seconds to the next cell, and the addition for each further one, which gets smaller each time.</summary>
    public float AnimBaseTime = 0.5f, AnimTimeIncrease = 0.5f, AnimExpRate = 0.8f;

    /// <summary>Pixels a second that count as one.</summary>
    public float flickBaseSpeed = 1000;

    /// <summary>The touch began on the list.</summary>
    internal bool isInputValid;

    internal bool isPlayingFlickAnim;

    internal Vector2 touchDownPos;

    /// <summary>The cell to which it moved last.</summary>
    internal int currentIndexX, currentIndexY;

    Vector2 moveDirectionAuto = Vector2.One;
    TouchMoveDirection touchMoveDirection;

    /// <summary>A touch has stopped the list on its way.</summary>
    bool cancelPlayingFlick;

    Vector2 currentFlickDirection;

    bool listens;

    public enum TouchMoveDirection
    {
        unknown = 0,
        x = 1,
        y = 2,
    }

    bool IsDragged => isInputValid && !isPlayingFlickAnim;

    protected override void StartStep()
    {
        UpdateTargetFirstPosition();
        Range.HoseiVector = new(-192, 0);
        ChangeScreenRotation();
    }

    protected override void EnableStep()
    {
        listens = Get<Collider>() != null;
        if (!listens)
            return;
        QorInputManager.inputTouchDownEvent += TouchDown;
        QorInputManager.inputTouchMoveAndTimeDeltaEvent += TouchMove;
        QorInputManager.inputTouchUpEvent += TouchUp;
        QorInputManager.inputTouchCancelEvent += TouchCancel;
        QorInputManager.inputTouchFlickEvent += Flick;
    }

    protected override void DisableStep()
    {
        if (!listens)
            return;
        QorInputManager.inputTouchDownEvent -= TouchDown;
        QorInputManager.inputTouchMoveAndTimeDeltaEvent -= TouchMove;
        QorInputManager.inputTouchUpEvent -= TouchUp;
        QorInputManager.inputTouchCancelEvent -= TouchCancel;
        QorInputManager.inputTouchFlickEvent -= Flick;
    }

    public void ChangeScreenRotation()
    {
        var aspect = QorSceneManager.IsUpright ? 1 : 0;
        (Range.RangeSize, Range.RangePos) = (RangeSize[aspect], RangePos[aspect]);
        InitRangeCheck();
    }

    internal void TouchDown(Vector2 place)
    {
        if (cancelPlayingFlick)
            return;
        touchDownPos = place;
        if (isPlayingFlickAnim)
        {
            Tween.Stop(animTarget, TweenKind.Move);
            isPlayingFlickAnim = false;
            isInputValid = cancelPlayingFlick = true;
            return;
        }
        isInputValid = Array.Exists(PhysicsWorld.RayCastAll(uiCamera.ScreenRay(place), uiCamera.Far - uiCamera.Near),
            hit => hit.Collider == inputAreaCollider);
    }

    internal void TouchMove(Vector2 delta, float time)
    {
        if (!IsDragged)
            return;
        if (touchMoveDirection == TouchMoveDirection.unknown)
            touchMoveDirection = currentFlickDirection.X != 0 ? TouchMoveDirection.x
                : currentFlickDirection.Y != 0 || currentIndexY != 0 || Math.Abs(delta.Y) > Math.Abs(delta.X) ? TouchMoveDirection.y
                : TouchMoveDirection.x;
        var way = touchMoveDirection == TouchMoveDirection.x ? new Vector3(Allowed(delta.X, moveDirection.X, moveDirectionAuto.X), 0, 0)
            : new(0, Allowed(delta.Y, moveDirection.Y, moveDirectionAuto.Y), 0);
        animTarget.Transform.LocalPosition += way;

        static float Allowed(float way, float always, float now) => always == 0 || now == 0 ? 0 : way;
    }

    internal void TouchUp(Vector2 place)
    {
        moveDirectionAuto = Vector2.One;
        if (!IsDragged)
            return;
        var way = place - touchDownPos;
        switch (touchMoveDirection)
        {
            case TouchMoveDirection.y:
                MoveToNearTargetPos(0, Steps(way.Y, moveInterval.Y));
                break;
            case TouchMoveDirection.x:
                // A finger that went up or down meant no other column.
                MoveToNearTargetPos(Steps(way.Y, moveInterval.Y) != 0 || currentIndexY != 0 ? 0 : Steps(way.X, moveInterval.X), 0);
                break;
            default:
                MoveToNearTargetPos();
                break;
        }

        static int Steps(float way, float interval) => Math.Abs(way) > interval * StepShare ? Math.Sign(way) : 0;
    }

    internal void Flick(Vector2 speed)
    {
        if (!IsDragged)
            return;
        var isSideways = Math.Abs(speed.X) >= Math.Abs(speed.Y);
        if (cancelPlayingFlick && touchMoveDirection == (isSideways ? TouchMoveDirection.y : TouchMoveDirection.x))
            return;
        if (isSideways && currentIndexY == 0)
        {
            MoveToNearTargetPos(Cells(speed.X), 0);
            currentFlickDirection = Vector2.UnitX;
        }
        else
        {
            MoveToNearTargetPos(0, isSideways ? -currentIndexY : Cells(speed.Y));
            currentFlickDirection = Vector2.UnitY;
        }

        int Cells(float speed) => Math.Sign(speed) * Math.Min(GetTouchPanelMoveNumer(speed), maxAnimMoveIndexOffset);
    }

    void TouchCancel(Vector2 place) => moveDirectionAuto = Vector2.One;
}
