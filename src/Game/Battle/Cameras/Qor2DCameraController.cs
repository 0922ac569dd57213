namespace Vantoria.Game.Battle.Cameras;

/// <summary>
/// Shows the battle: follows a target place and size that others set, and never leaves the stage.
/// The battle lies in the plane x = 0, with z to the right and y up. A camera size is half the height seen, without the margin of upright screens.
/// </summary>
public partial class Qor2DCameraController : Component
{
    /// <summary>Part of the picture's width in which the players' side counts as in view.</summary>
    const float InView = 0.35f;

    /// <summary>Room above or below a unit that the camera follows.</summary>
    const float FollowMargin = 3;

    /// <summary>
    /// Part of an upright view's half width within which a flight is seen before its middle: farther away whatever it strikes would be cut off. Whoever
    /// has struck may bounce back farther: his foe is seen, too.
    /// </summary>
    const float BesideFlight = 0.45f, BesideBlow = 0.75f;

    /// <summary>Draws into the same part of the screen.</summary>
    public Camera? now2DCamera;

    /// <summary>Half the height that the camera is going to show.</summary>
    public float nowCameraSize = 8;

    public float cameraMinSize = 4;
    public float cameraMaxSize = 50;
    public float startCameraSize = 8;
    public float AttackPhaseCameraSize = 10;

    /// <summary>Room beside a group of units.</summary>
    public float AttackPhaseCameraIdleSize = 6;

    /// <summary>Seconds in which the size and the place follow their targets.</summary>
    public float cameraDistHokanTime = 0.1f, cameraMoveHokanTime = 0.1f;

    /// <summary>Smoothing times of the size, while a unit is pulled and after its kick.</summary>
    public float cameraPullHokanTime = 0.2f, cameraShotStartHokanTime = 0.5f;

    /// <summary>Seconds of the way to the next wave.</summary>
    public float cameraWaveMoveHokanTime = 1;

    /// <summary>Carries the camera to the next wave; added when the scene has none.</summary>
    public PositionTween? tweenPosition;

    /// <summary>The player may move the camera; it may also move by itself while the player may.</summary>
    public bool isOperation = true, isAutoCamera = true;

    /// <summary>Shows each target at once.</summary>
    public bool isQuickAdjust;

    public float LoseCameraSize = 3;

    /// <summary>An upright screen shows this much more above and below, because it is so narrow.</summary>
    public float verticalCameraSizeOffset = 10;

    /// <summary>Part of that margin by which an upright screen looks higher: with 1 all of it lies above the stage.</summary>
    public float verticalCameraLift;

    /// <summary>Part of that margin that is left while a thrown companion flies: nobody needs room for a pull then.</summary>
    public float verticalFlightShare = 1;

    internal Camera nowCamera;

    /// <summary>All limits are off, for the whole battle or for the present move.</summary>
    internal bool allLimitOff, userAllLimitOff;

    internal float screenOffsetSize;

    /// <summary>Its collider is the part of the stage that may be seen.</summary>
    SceneObject? screenObject;

    Bounds screenBounds;

    /// <summary>Position towards which the camera is interpolated.</summary>
    Vector3 nowCameraPos;

    /// <summary>Camera size on the players' side, which the player sets by pinching.</summary>
    float playerCameraSize;

    Transform? playerArea, enemyArea;
    Forcus forcusArea;
    AutoMode autoCameraMode;

    /// <summary>Object that the camera follows in its present mode.</summary>
    SceneObject? autoCameraTargetObject;

    Transform? autoCameraTargetTransform;

    /// <summary>End of the present move; while the camera follows an object, its offset from that object.</summary>
    Vector3 autoCameraTargetPos;

    float autoCameraTargetSize;

    /// <summary>A followed character does not change the size.</summary>
    bool autoCameraSizeFix;

    /// <summary>The present move leaves the line between the two sides.</summary>
    bool autoCameraYRailDisable;

    /// <summary>The followed unit has struck.</summary>
    bool staysAtBlow;

    /// <summary>A lying view of the players' side, from which somebody is about to be thrown.</summary>
    bool isAtPlayers;

    float customMoveHokanTime, customDistHokanTime;

    /// <summary>The players' side is near the middle of the picture.</summary>
    bool inPlayerArea;

    QorSceneManager.SCREEN_ACPECT screenAspect;

    /// <summary>Shows a skill in the window of a room.</summary>
    bool inPreview;

    Vector3 autoCameraStartPos;
    float autoCameraHokanTime, autoCameraHokanVelocityZ, autoCameraHokanVelocitySize;
    float oldTargetPosZ, oldMovePosZ;
    float waveCameraStartSize;

    Vector3 initCameraPos;
    float initCameraSize;
    TweenMethod originalTweenerMethod;

    internal Transform myTransform => Transform;

    /// <summary>Target of the last move.</summary>
    public enum Forcus
    {
        None = 0,
        Player = 1,
        Enemy = 2,
        Princess = 3,
        Other = 4,
    }

    public enum AutoMode
    {
        None = 0,
        TargetPosition = 1,
        TargetObject = 2,

        /// <summary>Zooms about a point that stays where it is on the screen.</summary>
        LockPosition = 3,

        LockPositionRelease = 4,
        LockShotObject = 5,
        WaveMove = 6,

        /// <summary>Like LockPositionRelease, but stays inside the stage.</summary>
        LockPositionRelease2 = 7,

        TargetCharacter = 8,
        PinchInOut = 9,
    }

    /// <summary>How a move treats the limits when they are switched off.</summary>
    public enum EndLimitMode
    {
        None = 0,
        Limit = 1,

        /// <summary>Also keeps the camera on the line between the two sides.</summary>
        LimitAndY = 2,
    }

    protected override void CreationStep()
    {
        if (Get<Camera>() is not { } found)
        {
            Enabled = false;
            return;
        }
        nowCamera = found;
        initCameraPos = nowCameraPos = Transform.Position;
        initCameraSize = startCameraSize;
        playerCameraSize = nowCameraSize;
        if (tweenPosition == null)
        {
            tweenPosition = Object.Add<PositionTween>();
            tweenPosition.Enabled = false;
        }
        originalTweenerMethod = tweenPosition.Method;
        Shader.SetGlobalColor(overlayCol, overlayColor);
    }

    protected override void EnableStep() => ListenToTouches(true);

    protected override void DisableStep() => ListenToTouches(false);

    protected override void FrameStep()
    {
        if (screenObject == null)
            return;
        if (!CheckCameraOperation())
            cameraMove = isTap = false;
        UpdateViewport();
        calcCameraYParam();
        ComeNearer();
        UpdateTarget();
        UpdateLimitCamera(isQuickAdjust);
        inPlayerArea = playerArea != null && MathF.Abs(nowCamera.WorldToViewport(playerArea.Position).X - 0.5f) < InView;
    }

    void UpdateTarget()
    {
        switch (autoCameraMode)
        {
            case AutoMode.TargetPosition:
                MoveToTarget();
                break;
            case AutoMode.TargetObject or AutoMode.TargetCharacter or AutoMode.LockShotObject:
                FollowTarget();
                break;
            case AutoMode.WaveMove:
                nowCameraPos = Transform.Position;
                // The size arrives before the camera does.
                nowCameraSize = Maths.Lerp(waveCameraStartSize, autoCameraTargetSize, tweenPosition.Alive()?.Factor * 1.5f ?? 1);
                break;
            case AutoMode.PinchInOut:
                nowCameraPos = AjustRailY(nowCameraPos);
                break;
            case AutoMode.None when cameraMove:
                // The touched place of the world stays under the finger.
                nowCameraPos.Z -= nowScreenToWorldPos(targetScreenPos).Z - tapWorldPos.Z;
                nowCameraPos = CalcCameraPosition(nowCameraPos, ref nowCameraSize, autoCameraMode, autoCameraYRailDisable, EndLimitMode.None);
                break;
        }
    }

    void MoveToTarget()
    {
        if (autoCameraTargetTransform != null)
            autoCameraTargetPos = autoCameraTargetTransform.Position;
        if (isAtPlayers)
            ReachLastEnemy();

        var z = OriginalSmoothDamp(nowCameraPos.Z, autoCameraTargetPos.Z, ref autoCameraHokanVelocityZ, autoCameraHokanTime);
        // Far from the origin a slow move ends early, in steps too small for a float.
        if (oldTargetPosZ != 0 && z == oldTargetPosZ && z != autoCameraTargetPos.Z)
            z += oldMovePosZ;
        oldMovePosZ = z - oldTargetPosZ;
        oldTargetPosZ = z;

        // Interpolates the height linearly along the way.
        var way = autoCameraTargetPos.Z - autoCameraStartPos.Z;
        var progress = way == 0 ? 1 : (z - autoCameraStartPos.Z) / way;
        nowCameraPos = nowCameraPos with { Y = Maths.Lerp(autoCameraStartPos.Y, autoCameraTargetPos.Y, progress), Z = z };
        nowCameraSize = OriginalSmoothDamp(nowCameraSize, autoCameraTargetSize, ref autoCameraHokanVelocitySize, autoCameraHokanTime);
    }

    void FollowTarget()
    {
        if (autoCameraTargetTransform == null)
        {
            autoCameraMode = AutoMode.None;
            return;
        }

        var isShot = autoCameraMode == AutoMode.LockShotObject;
        var followed = autoCameraTargetTransform.Position;
        if (isShot || !autoCameraSizeFix)
        {
            var largest = isShot ? float.PositiveInfinity : Math.Max(cameraMaxSize, autoCameraTargetSize);
            // From where it really is: the height that it wants may lie beyond a border, which it reaches in one frame and not in the next. An upright
            // view has room above and below.
            var height = IsPortrait ? nowCameraPos.Y : Transform.Position.Y;
            nowCameraSize = Math.Clamp(MathF.Abs(followed.Y - height) + FollowMargin, autoCameraTargetSize, largest);
        }
        var at = (followed + autoCameraTargetPos) with { X = nowCameraPos.X };
        if (IsPortrait && autoCameraMode == AutoMode.TargetObject)
        {
            if (staysAtBlow)
                at.Z = Math.Max(at.Z, nowCameraPos.Z);
            at.Z = Math.Min(at.Z, followed.Z + (staysAtBlow ? BesideBlow : BesideFlight) * nowCamera.Aspect * nowCamera.Size);
        }
        nowCameraPos = at;
        if (!isShot && !autoCameraYRailDisable)
            nowCameraPos = AjustRailY(nowCameraPos);
    }
}
