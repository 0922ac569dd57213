namespace Vantoria.Game.Battle.Cameras;

// The stage of a wave, the way to the next one, and the turning of the screen.
public partial class Qor2DCameraController
{
    /// <summary>Part of the half width within which a followed unit is after the screen has turned.</summary>
    const float NearMiddle = 0.3f;

    /// <summary>Position between the players (0) and the enemies (1) at which the camera waits for its first move.</summary>
    const float FirstPlace = 0.9f;

    /// <summary>The camera of a wave, as its stage wants it.</summary>
    public void SetupStageParam(bool preview, float minsize, float maxsize, float startsize, float depth, ClearMode cflag)
    {
        AttackPhaseCameraSize = playerCameraSize = cameraMinSize = minsize;
        cameraMaxSize = maxsize;
        startCameraSize = initCameraSize = nowCameraSize = startsize;
        (nowCamera.Depth, nowCamera.Clear) = (depth, cflag);
        inPreview = preview;
        resetCameraParam();
        SetAutoCameraToEnemyArea(preview ? 0 : 1, startCameraSize, true);
    }

    /// <summary>Takes over the present stage and stands still in it.</summary>
    void resetCameraParam()
    {
        nowCameraPos = initCameraPos;
        cameraMove = pinchMove = false;
        isOperation = isAutoCamera = true;
        playerArea = enemyArea = null;
        cameraYCenterPosY = cameraYCenterPosZ = cameraYMoveValue = 0;

        var battle = QorBattleManager.Instance;
        screenObject = battle.Alive()?.GetCameraScreenObject();
        if (screenObject.Alive()?.Get<Collider>() is { } box)
            screenBounds = box.Bounds;
        if (battle.Alive()?.nowStageScr.Alive() is { } stage)
        {
            playerArea = PlaceOf(stage.playerAreaObject);
            enemyArea = PlaceOf(stage.enemyAreaObject);
            calcCamearMinSize();
            calcCameraYParam();
        }
        if (playerArea != null && enemyArea != null)
        {
            var place = Maths.Lerp(playerArea.Position, enemyArea.Position, FirstPlace);
            Transform.Position = place with { X = initCameraPos.X };
        }
        else
        {
            Transform.Position = initCameraPos;
        }
        nowCamera.Size = screenOffsetSize + initCameraSize;

        static Transform? PlaceOf(SceneObject? area) => area.Alive()?.Transform;
    }

    public void SetAutoCameraNextWave(float minsize, float maxsize, float startsize, FocusData? focusData) =>
        SetAutoCameraNextWave(minsize, maxsize, startsize, focusData, -1);

    public void SetAutoCameraNextWave(float minsize, float maxsize, float startsize, float overrideCameraWaveMoveHokanTime = -1) =>
        SetAutoCameraNextWave(minsize, maxsize, startsize, null, overrideCameraWaveMoveHokanTime);

    /// <summary>
    /// Always obeyed: travels to the new stage's enemies, or to the place that the stage wants to show. The player can't look around meanwhile.
    /// </summary>
    /// <param name="overrideCameraWaveMoveHokanTime">Below 0: as long as the focus or the camera says.</param>
    public void SetAutoCameraNextWave(float minsize, float maxsize, float startsize, FocusData? focusData, float overrideCameraWaveMoveHokanTime)
    {
        AttackPhaseCameraSize = cameraMinSize = minsize;
        cameraMaxSize = maxsize;
        playerCameraSize = Math.Clamp(playerCameraSize, minsize, maxsize);
        startCameraSize = initCameraSize = Math.Max(startsize, playerCameraSize);

        // The camera goes to the end of its way and back in this one frame: only there its limits are known.
        var (start, startHeight) = (Transform.Position, nowCamera.Size);
        resetCameraParam();
        // The height at the start has it already.
        nearer = nearerVelocity = 0;
        // The limits may still be off from the last move.
        if (focusData is null)
            allLimitOff = userAllLimitOff = false;
        var goal = focusData is null ? enemyArea.Alive()?.Position ?? start
            : focusData.ToPosition with { Y = focusData.ToPosition.Y + LiftFor(focusData.ToOrthoGraphicSize) };
        nowCameraPos = goal with { X = start.X };
        nowCameraSize = startCameraSize;
        autoCameraMode = AutoMode.None;
        UpdateLimitCamera(true);
        goal = nowCameraPos;
        var goalHeight = focusData?.ToOrthoGraphicSize ?? nowCamera.Size;

        isOperation = false;
        allLimitOff = true;
        userAllLimitOff = false;
        Travel(start, goal, focusData, overrideCameraWaveMoveHokanTime);

        Transform.Position = nowCameraPos = start;
        nowCamera.Size = startHeight;
        Follow(null, AutoMode.WaveMove);
        autoCameraHokanTime = 0.5f;
        ForgetMove();
        waveCameraStartSize = nowCameraSize = startHeight - screenOffsetSize;
        autoCameraTargetSize = goalHeight - screenOffsetSize;
    }

    /// <summary>Half the height seen on the players' side.</summary>
    internal float UsualHeight => playerCameraSize + screenOffsetSize;

    /// <summary>An upright view shows the more of the sky, the larger it is: below the ground is nothing to be seen.</summary>
    float LiftFor(float size) => IsPortrait ? (size - playerCameraSize) * verticalCameraLift : 0;

    void Travel(Vector3 from, Vector3 to, FocusData? focusData, float time)
    {
        if (tweenPosition == null)
            return;
        (tweenPosition.From, tweenPosition.To) = (from, to);
        tweenPosition.Method = focusData is { m_TweenerMethod: >= 0 } ? (TweenMethod)focusData.m_TweenerMethod : originalTweenerMethod;
        tweenPosition.Duration = time >= 0 ? time : focusData?.m_TimeSeconds ?? cameraWaveMoveHokanTime;
        tweenPosition.Restart();
    }

    public void ResetTweenerMethod() => tweenPosition.Alive()?.Method = originalTweenerMethod;

    /// <param name="autoupdate">Also moves the camera so that its target is in the picture again.</param>
    public void SetScreenRotation(QorSceneManager.SCREEN_ACPECT sa, bool autoupdate)
    {
        screenAspect = sa;
        // The screen may turn while the battle is still being loaded.
        if (!autoupdate || nowCamera.Alive() == null)
            return;
        calcCamearMinSize();
        calcCameraYParam();
        // An upright view is so large that the other one would see beyond the scenery while it glides back.
        nearer = nearerVelocity = neoDistanceVelocity = 0;
        outside = outsideVelocity = Vector3.Zero;
        if (autoCameraMode == AutoMode.WaveMove)
            nowCameraSize = playerCameraSize;
        else if (HasScreenBox && !LimitsAreOff)
            nowCameraSize = LargestSize(nowCameraSize);
        nowCamera.Size = nowCameraSize + screenOffsetSize;
        switch (autoCameraMode)
        {
            case AutoMode.TargetObject or AutoMode.TargetCharacter:
                if (autoCameraTargetTransform != null)
                    autoCameraTargetPos.Z *= ShareNearMiddle(autoCameraTargetTransform.Position);
                break;
            case AutoMode.LockPosition or AutoMode.LockPositionRelease:
                KeepLockedPointInView();
                break;
            case AutoMode.TargetPosition when forcusArea == Forcus.Princess:
                SetAutoCameraToPrincess(cameraMoveHokanTime, autoCameraTargetSize, false, besidePrincess);
                break;
            case AutoMode.WaveMove when tweenPosition.Alive() is { } way:
                // It leads to the height of the other aspect.
                way.Enabled = false;
                GoOn(way.To);
                break;
            // Turned once more on that way.
            case AutoMode.TargetPosition when allLimitOff:
                GoOn(autoCameraTargetPos);
                break;
            default:
                // A move that a border ends early keeps some of the height at its start, which was that of the other aspect.
                nowCameraPos = AjustRailY(nowCameraPos);
                setAutoCameraToNearArea();
                break;
        }
    }

    void GoOn(Vector3 place)
    {
        nowCameraPos = AtUsualHeight(Transform.Position);
        Place(nowCameraPos.Y, nowCameraPos.Z);
        setAutoCameraToPosition(AtUsualHeight(place), playerCameraSize, cameraMoveHokanTime, true, false, limitOff: true);
    }

    Vector3 AtUsualHeight(Vector3 place) => place with { Y = Limited(AjustRailY(place)).Y };

    void KeepLockedPointInView()
    {
        nowCameraPos.Z = lockStartPos.Z + (Transform.Position.Z - lockStartPos.Z) * ShareNearMiddle(lockStartPos);
        // The height of the other aspect is one at which only sky is seen, or only ground.
        nowCameraPos.Y = AtUsualHeight(nowCameraPos).Y;
        Place(nowCameraPos.Y, nowCameraPos.Z);
        lockStartRelativeCameraPos = Transform.Position with { X = 0 } - lockStartPos;
        (lockStartCameraSize, lockWay, lockWayVelocity) = (nowCamera.Size, default, default);
        if (autoCameraMode == AutoMode.LockPositionRelease)
            autoCameraMode = AutoMode.LockPositionRelease2;
    }

    /// <summary>How much of the way between a point and the camera is left when the point is to be near the middle.</summary>
    float ShareNearMiddle(Vector3 point)
    {
        var fromMiddle = MathF.Abs(nowCamera.WorldToViewport(point).X - 0.5f) * 2;
        return fromMiddle > NearMiddle ? NearMiddle / fromMiddle : 1;
    }

    /// <summary>A place that the camera visits between two waves.</summary>
    public class FocusData
    {
        public bool m_IsSkip;
        public Transform? m_ToTransform;

        /// <summary>Half the height seen; 0 for that at the beginning.</summary>
        public float m_ToOrthoGraphicSize;

        /// <summary>Seconds of the camera's move.</summary>
        public float m_TimeSeconds;

        /// <summary>A <see cref="TweenMethod"/>; below 0 the camera keeps its own.</summary>
        public int m_TweenerMethod = -1;

        public Vector3 ToPosition => m_ToTransform.Alive()?.Position ?? Vector3.Zero;

        public float ToOrthoGraphicSize
        {
            get => m_ToOrthoGraphicSize;
            set => m_ToOrthoGraphicSize = value;
        }
    }

    /// <summary>A background that begins or ends between two waves.</summary>
    public class CameraBGData
    {
        public bool m_On, m_Off;
        public SceneObject? m_BgPrefab;
        public int m_BgId;

        /// <summary>Seconds.</summary>
        public float m_Time;

        public bool IsOn => m_On;

        public bool IsOff => m_Off;

        public SceneObject? BgPrefab => m_BgPrefab.Alive();

        public int BgId => m_BgId;

        public float Time => m_Time;
    }
}
