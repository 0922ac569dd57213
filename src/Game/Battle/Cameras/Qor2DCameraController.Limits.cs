namespace Vantoria.Game.Battle.Cameras;

// Limits of the picture, and how the camera moves back into them.
public partial class Qor2DCameraController
{
    /// <summary>Seconds in which the camera follows a flying bullet.</summary>
    const float ShotHokanTime = 0.2f;

    /// <summary>Whoever has been knocked against the right wall sticks out of it: so much is seen behind it.</summary>
    internal const float BehindWall = 0.7f;

    /// <summary>The line between the two sides on which the camera runs: a height, where that is, and the slope.</summary>
    float cameraYCenterPosY, cameraYCenterPosZ, cameraYMoveValue;

    /// <summary>So near, and so slow in a second, the camera is where it should be: a fifteenth of a pixel on a large screen.</summary>
    const float Arrived = 0.001f, ArrivedSpeed = 0.01f;

    /// <summary>Seconds in which the view comes nearer to a flight, and draws back.</summary>
    const float NearerTime = 0.3f;

    /// <summary>Amount by which an upright view is smaller than its margin makes it, to follow a flight; below 0 it is larger.</summary>
    float nearer, nearerVelocity;

    /// <summary>What an upright view needs in addition to show the nearest enemy, and what it had when a pull began.</summary>
    float farther, fartherBefore;

    /// <summary>Of the view that shows all enemies during a pull.</summary>
    float sizeForAll;

    float neoDistanceVelocity, neoMoveVelocityZ, neoMoveVelocityY;

    /// <summary>How far the camera may still be beyond the limits.</summary>
    Vector3 outside, outsideVelocity;

    /// <summary>The point that stays in its place on the screen, the camera as seen from it, and the size at that time.</summary>
    Vector3 lockStartPos, lockStartRelativeCameraPos;

    float lockStartCameraSize = 1;

    /// <summary>How far the camera still is from the place that it was to have when it was locked.</summary>
    Vector3 lockWay, lockWayVelocity;

    BoxCollider? screenBoxCollider;

    bool LimitsAreOff => allLimitOff || userAllLimitOff;

    float PortraitMargin => IsPortrait ? verticalCameraSizeOffset : 0;

    /// <summary>The middle between the lowest and the highest place that the camera may show.</summary>
    float MiddleHeight => screenBounds.Center.Y + UprightLift - Lowered;

    /// <summary>A nearer view also lies lower, also while it is still changing, so that the ground keeps its place on the screen.</summary>
    float Lowered => IsPortrait ? (nowCameraSize + screenOffsetSize - nowCamera.Size) * verticalCameraLift : 0;

    float UprightLift => screenOffsetSize * verticalCameraLift;

    public void SetAllLimmit(bool sw) => allLimitOff = !sw;

    public void SetNowCameraSize(float size) => nowCameraSize = Math.Clamp(size, cameraMinSize, cameraMaxSize);

    public void SetEnemyArea(Transform? t) => enemyArea = t;

    public Transform? GetEnemyArea() => enemyArea.Alive();

    void calcCamearMinSize() => screenOffsetSize = PortraitMargin;

    public Camera GetCamera() => nowCamera;

    public float GetNowCameraSize() => nowCameraSize;

    public Transform GetTransform() => Transform;

    public float getNowCameraAspect() => nowCamera.Aspect;

    public Vector3 ClampScreen(Vector3 pos) => HasScreenBox
        ? pos with { Y = Math.Clamp(pos.Y, screenBounds.Min.Y, screenBounds.Max.Y), Z = Math.Clamp(pos.Z, screenBounds.Min.Z, screenBounds.Max.Z) }
        : pos;

    public bool ContainsScreen(Vector3 pos) => !HasScreenBox ||
        MathF.Abs(pos.Y - screenBounds.Center.Y) <= screenBounds.Extents.Y && MathF.Abs(pos.Z - screenBounds.Center.Z) <= screenBounds.Extents.Z;

    bool HasScreenBox => screenObject != null && screenBounds.Extents.Z > 0;

    /// <summary>Draws only inside a box that the main camera sees; null for the whole screen.</summary>
    public void SetViewportBoxCollider(BoxCollider? screenBox)
    {
        screenBoxCollider = screenBox;
        if (screenBox == null)
            SetViewport(new Rect(0, 0, 1, 1));
        else
            UpdateViewport();
    }

    void UpdateViewport()
    {
        if (screenBoxCollider == null || Camera.Main is not { } main)
            return;
        var box = screenBoxCollider.Bounds;
        var lower = main.WorldToViewport(new(box.Min.X, box.Min.Y, box.Center.Z));
        var upper = main.WorldToViewport(new(box.Max.X, box.Max.Y, box.Center.Z));
        SetViewport(new Rect(lower.X, lower.Y, upper.X - lower.X, upper.Y - lower.Y));
    }

    void SetViewport(Rect rect)
    {
        nowCamera.Rect = rect;
        now2DCamera.Alive()?.Rect = rect;
    }

    void calcCameraYParam()
    {
        if (playerArea == null || enemyArea == null)
            return;
        var (players, enemies) = (playerArea.Position, enemyArea.Position);
        cameraYCenterPosY = RailHeight(players.Y);
        cameraYCenterPosZ = players.Z;
        cameraYMoveValue = (RailHeight(enemies.Y) - cameraYCenterPosY) / (enemies.Z - players.Z);
    }

    // The smallest view on either side does not reach below the stage.
    float RailHeight(float areaY) => Math.Max(areaY, screenBounds.Min.Y + cameraMinSize) + UprightLift;

    float GetCameraCenterY(Vector3 pos) => cameraYCenterPosY + (pos.Z - cameraYCenterPosZ) * cameraYMoveValue;

    Vector3 AjustRailY(Vector3 pos) => pos with { Y = GetCameraCenterY(pos) };

    /// <summary>The place nearest to a wanted one where the camera may stand; a view that is too large for the stage gets smaller.</summary>
    Vector3 CalcCameraPosition(Vector3 tarpos, ref float csize, AutoMode amode, bool freeY, EndLimitMode endLimitMode)
    {
        var isLocked = amode is AutoMode.LockPosition or AutoMode.LockPositionRelease;
        if (endLimitMode == EndLimitMode.None && LimitsAreOff)
            return isLocked || amode == AutoMode.LockPositionRelease2 ? AboutLockedPoint(tarpos, csize) : tarpos;

        var onRail = !freeY || endLimitMode == EndLimitMode.LimitAndY;
        if (onRail && !isLocked && amode != AutoMode.WaveMove)
            tarpos = AjustRailY(tarpos);
        csize = LargestSize(csize);
        if (isLocked || amode == AutoMode.LockPositionRelease2)
            tarpos = AboutLockedPoint(tarpos, csize);
        if (isLocked || amode is AutoMode.WaveMove or AutoMode.LockShotObject)
            return tarpos;

        tarpos.Z = InsideWalls(tarpos.Z, nowCamera.Aspect * csize);
        if (onRail && amode is AutoMode.None or AutoMode.TargetPosition or AutoMode.PinchInOut)
            tarpos = AjustRailY(tarpos);
        tarpos.Y = Inside(tarpos.Y, csize, MiddleHeight, screenBounds.Extents.Y);
        return tarpos;
    }

    /// <summary>Moves the camera towards its target.</summary>
    void UpdateLimitCamera(bool instant)
    {
        if (!LimitsAreOff)
            nowCameraSize = LargestSize(nowCameraSize);

        var (sizeTime, yTime, zTime) = autoCameraMode switch
        {
            AutoMode.TargetCharacter => (customDistHokanTime, customMoveHokanTime, customMoveHokanTime),
            AutoMode.LockPosition => (cameraPullHokanTime, 0, 0),
            AutoMode.LockPositionRelease => (cameraShotStartHokanTime, 0, 0),
            // A unit that rises must stay in view; coming closer again has time.
            AutoMode.TargetObject when nowCameraSize + screenOffsetSize - nearer < nowCamera.Size =>
                (cameraShotStartHokanTime, cameraMoveHokanTime, cameraMoveHokanTime),
            AutoMode.LockShotObject => (ShotHokanTime, ShotHokanTime, cameraMoveHokanTime),
            _ => (cameraDistHokanTime, cameraMoveHokanTime, cameraMoveHokanTime),
        };
        nowCamera.Size = Approach(nowCamera.Size, nowCameraSize + screenOffsetSize - nearer, ref neoDistanceVelocity, sizeTime, instant);

        if (autoCameraMode == AutoMode.WaveMove)
        {
            MeasureOutside();
            return;
        }
        if (autoCameraMode is AutoMode.LockPosition or AutoMode.LockPositionRelease or AutoMode.LockPositionRelease2)
        {
            lockWay.Y = Approach(lockWay.Y, 0, ref lockWayVelocity.Y, cameraMoveHokanTime, instant);
            lockWay.Z = Approach(lockWay.Z, 0, ref lockWayVelocity.Z, cameraMoveHokanTime, instant);
            nowCameraPos = AboutLockedPoint(nowCameraPos, nowCamera.Size) + lockWay;
            neoMoveVelocityY = neoMoveVelocityZ = 0;
            Place(nowCameraPos.Y, nowCameraPos.Z);
            if (autoCameraMode != AutoMode.LockPositionRelease2)
            {
                MeasureOutside();
                return;
            }
        }

        FollowTarget(yTime, zTime, instant);
    }

    void ComeNearer()
    {
        var margin = autoCameraMode == AutoMode.TargetObject ? screenOffsetSize * (1 - verticalFlightShare) : -farther;
        nearer = OriginalSmoothDamp(nearer, margin, ref nearerVelocity, NearerTime);
    }

    void FollowTarget(float yTime, float zTime, bool instant)
    {
        var isLimited = !LimitsAreOff && autoCameraMode != AutoMode.LockShotObject;
        if (isLimited)
            ComeInside(instant);
        var wanted = nowCameraPos with { Y = nowCameraPos.Y - Lowered };
        var (at, goal) = (Transform.Position, isLimited ? Limited(wanted) : wanted);
        at.Y = Approach(at.Y, goal.Y, ref neoMoveVelocityY, yTime, instant);
        at.Z = Approach(at.Z, goal.Z, ref neoMoveVelocityZ, zTime, instant);
        if (isLimited)
        {
            var limited = Limited(at);
            // The target does not stay beyond a border at which the camera has stopped.
            if (limited.Z != at.Z)
                nowCameraPos.Z = limited.Z;
            if (limited.Y != at.Y)
                nowCameraPos.Y = limited.Y + Lowered;
            at = limited;
        }
        Place(at.Y, at.Z);
        if (!isLimited)
            MeasureOutside();
        if (instant)
            nowCameraPos = at with { Y = at.Y + Lowered };
    }

    /// <summary>Measures how far the camera is beyond the limits while they are overridden.</summary>
    void MeasureOutside()
    {
        outside = Vector3.Zero;
        outside = Transform.Position - Limited(Transform.Position);
        outsideVelocity = Vector3.Zero;
    }

    /// <summary>Back behind the limits without a jump.</summary>
    void ComeInside(bool instant)
    {
        outside.Y = Approach(outside.Y, 0, ref outsideVelocity.Y, cameraShotStartHokanTime, instant);
        outside.Z = Approach(outside.Z, 0, ref outsideVelocity.Z, cameraShotStartHokanTime, instant);
    }

    Vector3 Limited(Vector3 place) => place with
    {
        Y = Inside(place.Y - outside.Y, nowCamera.Size, MiddleHeight, screenBounds.Extents.Y) + outside.Y,
        Z = InsideWalls(place.Z - outside.Z, nowCamera.Aspect * nowCamera.Size) + outside.Z,
    };

    void Place(float y, float z) => Transform.Position = Transform.Position with { Y = y, Z = z };

    static float Approach(float now, float goal, ref float velocity, float time, bool instant)
    {
        if (!instant)
            return OriginalSmoothDamp(now, goal, ref velocity, time);
        velocity = 0;
        return goal;
    }

    /// <summary>
    /// The last thousandth of a unit would take seconds that nobody sees, and in which the whole scenery is drawn anew for each picture.
    /// </summary>
    static float OriginalSmoothDamp(float now, float tar, ref float vel, float htime)
    {
        var next = Maths.SmoothDamp(now, tar, ref vel, htime);
        if (MathF.Abs(next - tar) > Arrived || MathF.Abs(vel) > ArrivedSpeed)
            return next;
        vel = 0;
        return tar;
    }

    float LargestSize(float size) => Math.Min(size, Math.Min(screenBounds.Extents.Y, screenBounds.Extents.Z / nowCamera.Aspect));

    Vector3 AboutLockedPoint(Vector3 pos, float size)
    {
        var zoom = size / lockStartCameraSize;
        return pos with { Y = lockStartPos.Y + zoom * lockStartRelativeCameraPos.Y, Z = lockStartPos.Z + zoom * lockStartRelativeCameraPos.Z };
    }

    float InsideWalls(float z, float halfView)
    {
        var behind = inPreview ? 0 : BehindWall / 2;
        return Inside(z, halfView, screenBounds.Center.Z + behind, screenBounds.Extents.Z + behind);
    }

    /// <summary>Clamps one axis. A view larger than the stage is centred on it.</summary>
    static float Inside(float place, float halfView, float center, float extent) =>
        halfView >= extent ? center : Math.Clamp(place, center - extent + halfView, center + extent - halfView);
}
