namespace Vantoria.Game.Battle.Cameras;

// Camera requests of skills and units. Requests are not queued: while the camera is locked or in the player's hand, they are dropped,
// except for the few with a flag that forces them.
public partial class Qor2DCameraController
{
    const float LongestLock = 10;

    /// <summary>A move shorter than this is shown at once.</summary>
    const float AtOnce = 0.01f;

    /// <summary>The princess's face above her feet.</summary>
    const float PrincessHeight = 2.5f;

    /// <summary>
    /// Upright screens look to the left of the players' side, so that a pull has room: this far, but no more than this part of the view.
    /// </summary>
    const float Aside = 3, AsideInView = 0.125f;

    /// <summary>Beyond the finger at a full pull: half of it is still on the screen.</summary>
    internal const float BesideFinger = 0.3f;

    /// <summary>Most that an upright view grows beyond its usual size.</summary>
    const float Farthest = 4.5f;

    /// <summary>Room behind and before an enemy's collider, for hats and tails that stick out of it.</summary>
    const float BesideEnemy = 0.8f, BeforeEnemy = 0.3f;

    /// <summary>Units that a blow throws a foe back.</summary>
    const float KnockedOn = 2.5f;

    /// <summary>When the camera cannot show all units, the most important one stays in this part of the view.</summary>
    const float KeptInLandscape = 0.85f, KeptInPortrait = 0.5f;

    /// <summary>Seconds to somebody at the edge of the view or beyond it: he has to be seen before his blow lands.</summary>
    const float ToStriker = 0.15f;

    float autoCameraLockTime;

    float besidePrincess;

    /// <summary>An ordinary request may move the camera now.</summary>
    bool checkAutoCameraMove() => !CheckAutoCameraLock() && (!CheckCameraOperation() || isAutoCamera && !cameraMove);

    /// <summary>Locks the camera for all others, for at most ten seconds.</summary>
    public void SetAutoCameraLockTime(float addtime)
    {
        if (addtime > 0)
            autoCameraLockTime = Time.Now + Math.Min(addtime, LongestLock);
    }

    public void ResetAutoCameraLockTime() => autoCameraLockTime = 0;

    public bool CheckAutoCameraLock() => autoCameraLockTime > Time.Now;

    public void setAutoCameraNone() => autoCameraMode = AutoMode.None;

    /// <summary>The players' side is in view and at rest, so the wheel of the shot may open.</summary>
    public bool IsRouletteDraw() =>
        !cameraMove && inPlayerArea && (autoCameraMode != AutoMode.TargetPosition || forcusArea == Forcus.Player);

    /// <summary>Moves the camera in any mode.</summary>
    /// <param name="enearea">The position is that of an enemy area; the battle is told so.</param>
    public void setAutoCameraToPosition(Vector3 tpos, float tsize, float htime, bool enearea, bool notify, bool freeY = false,
        bool limitOff = false, EndLimitMode endLimitMode = EndLimitMode.None)
    {
        userAllLimitOff = limitOff;
        var target = CalcCameraPosition(tpos, ref tsize, AutoMode.TargetPosition, freeY, endLimitMode);
        Follow(null, AutoMode.TargetPosition);
        autoCameraTargetPos = target;
        autoCameraStartPos = nowCameraPos;
        autoCameraTargetSize = tsize;
        autoCameraHokanTime = htime;
        ForgetMove();
        autoCameraYRailDisable = freeY;
        if (htime < AtOnce)
        {
            (nowCameraPos.Y, nowCameraPos.Z, nowCameraSize) = (target.Y, target.Z, tsize);
            UpdateLimitCamera(true);
        }
        if (notify)
            QorBattleManager.Instance.Alive()?.NotifyCameraPositionForcus(enearea);
    }

    public void SetAutoCameraToPosition(Vector3 pos, float tsize, float htime, bool freeY = false, bool limitOff = false)
    {
        if (checkAutoCameraMove())
            setAutoCameraToPosition(pos, tsize, htime, false, false, freeY, limitOff);
    }

    /// <summary>Moves the camera without changing its size.</summary>
    public void SetAutoCameraToPosition(Vector3 pos, float htime, bool freeY, bool limitOff, EndLimitMode endLimitMode)
    {
        if (checkAutoCameraMove())
            setAutoCameraToPosition(pos, nowCameraSize, htime, false, false, freeY, limitOff, endLimitMode);
    }

    public void SetAutoCameraToEnemyArea(float htime, float size, bool notify)
    {
        if (!checkAutoCameraMove() || enemyArea == null)
            return;
        forcusArea = Forcus.Enemy;
        setAutoCameraToPosition(enemyArea.Position, size, htime, true, notify);
    }

    /// <summary>To their middle, from as near as the players are seen.</summary>
    void setAutoCameraToAllEnemy(float htime)
    {
        if (!checkAutoCameraMove() || enemyArea == null)
            return;
        forcusArea = Forcus.Enemy;
        setAutoCameraToPosition(new(0, enemyArea.Position.Y, EnemyBounds.Center.Z), playerCameraSize, htime, true, true);
    }

    /// <param name="isInit">The battle begins: the camera starts far away.</param>
    public void SetAutoCameraToPlayerArea(float htime, bool notify, bool isInit = false)
    {
        if (!checkAutoCameraMove() || playerArea == null)
            return;
        forcusArea = Forcus.Player;
        var place = playerArea.Position;
        if (isInit)
        {
            playerCameraSize = cameraMaxSize;
            place.Y = GetCameraCenterY(nowCameraPos);
        }
        if (isInit || IsPortrait)
            place.Z -= Math.Min(Aside, AsideInView * 2 * HalfWidth(playerCameraSize));
        var size = playerCameraSize;
        var more = IncludeEnemies(ref place.Z, ref size);
        setAutoCameraToPosition(place, size, htime, false, notify);
        (farther, isAtPlayers) = (more, !IsPortrait && !inPreview);
    }

    /// <summary>Always obeyed, and without limits from then on.</summary>
    /// <param name="beside">Leaves so much room between her and the middle of a screen that lies, where a window opens.</param>
    public void SetAutoCameraToPrincess(float htime, float size, bool notify, float beside = 0)
    {
        if (QorBattleManager.Instance is not { } battle || battle.princessUnit == null)
            return;
        forcusArea = Forcus.Princess;
        allLimitOff = true;
        besidePrincess = beside;
        // Starts from the camera's real place, not from the one the limits prevented.
        nowCameraPos = Transform.Position;
        var way = new Vector3(0, PrincessHeight + UprightLift, IsPortrait ? 0 : beside);
        setAutoCameraToPosition(battle.princessUnit.Transform.Position + way, size, htime, false, notify);
    }

    /// <param name="target">Stays in view when not all fit.</param>
    /// <param name="csize">Room around them.</param>
    public void SetAutoCameraToAllCharacter(float htime, Transform? target, float csize, bool freeY = false, bool limitOff = false,
        EndLimitMode endLimitMode = EndLimitMode.None, bool limitPlayerCameraSize = true)
    {
        var all = CharacterBounds;
        all.Extents += new Vector3(csize / 2);
        SetAutoCameraToBoundingBox(all, htime, target, freeY, limitOff, endLimitMode, limitPlayerCameraSize);
    }

    /// <inheritdoc cref="SetAutoCameraToAllCharacter"/>
    /// <param name="limitPlayerCameraSize">No nearer than the players' side is shown.</param>
    public void SetAutoCameraToBoundingBox(Bounds bound, float htime, Transform? target, bool freeY = false, bool limitOff = false,
        EndLimitMode endLimitMode = EndLimitMode.None, bool limitPlayerCameraSize = true)
    {
        if (!checkAutoCameraMove() || enemyArea == null)
            return;
        var place = CenterOf(bound, target);
        var size = (NeededWidth(bound) / 2 + AttackPhaseCameraIdleSize) / nowCamera.Aspect;
        if (limitPlayerCameraSize)
            size = Math.Max(size, playerCameraSize);
        var more = FartherFor(size, cameraMaxSize);
        size = Math.Min(size, cameraMaxSize);
        forcusArea = Forcus.Enemy;
        if (target != null && MathF.Abs(target.Position.Z - Transform.Position.Z) > KeptInLandscape * nowCamera.Aspect * nowCamera.Size)
            htime = Math.Min(htime, ToStriker);
        if (endLimitMode != EndLimitMode.None)
            place = CalcCameraPosition(place, ref size, AutoMode.TargetPosition, freeY, endLimitMode);
        setAutoCameraToPosition(place, size, htime, true, false, freeY, limitOff);
        farther = more;
    }

    /// <summary>Keeps its place as seen from the object, but no further away than that.</summary>
    public void SetAutoCameraToObjectLock(SceneObject? obj, float maxLength)
    {
        if (!checkAutoCameraMove() || obj == null || autoCameraMode == AutoMode.TargetObject && autoCameraTargetObject == obj)
            return;
        Follow(obj, AutoMode.TargetObject);
        autoCameraTargetPos = NoLonger(nowCameraPos - obj.Transform.Position, maxLength);
        autoCameraTargetSize = playerCameraSize;
        autoCameraSizeFix = false;
        userAllLimitOff = false;
    }

    /// <param name="fixSize">The size stays when the unit rises or falls.</param>
    /// <param name="cameraSize">Below 1: that of the players' side.</param>
    public void SetAutoCameraToCharacterLock(SceneObject? obj, float maxLength, float customMoveHokanTime, float customDistHokanTime,
        bool fixSize, float cameraSize, bool freeY = false, bool limitOff = false, EndLimitMode endLimitMode = EndLimitMode.None)
    {
        if (!checkAutoCameraMove() || obj == null)
            return;
        userAllLimitOff = limitOff;
        autoCameraYRailDisable = freeY;
        autoCameraSizeFix = fixSize;
        this.customMoveHokanTime = customMoveHokanTime > 0 ? customMoveHokanTime : cameraMoveHokanTime;
        this.customDistHokanTime = customDistHokanTime > 0 ? customDistHokanTime : cameraDistHokanTime;
        var size = cameraSize >= 1 ? cameraSize : playerCameraSize;
        if (autoCameraMode != AutoMode.TargetCharacter || autoCameraTargetObject != obj)
        {
            var place = CalcCameraPosition(obj.Transform.Position, ref size, AutoMode.TargetCharacter, freeY, endLimitMode);
            Follow(obj, AutoMode.TargetCharacter);
            autoCameraTargetPos = NoLonger(nowCameraPos - place, maxLength);
        }
        autoCameraTargetSize = size;
    }

    /// <summary>
    /// The followed unit bounces back from what it has struck: an upright view is too narrow to go with it and still show the blow.
    /// </summary>
    public void StayAtBlow() => staysAtBlow = autoCameraMode == AutoMode.TargetObject;

    /// <summary>Always obeyed. From now on a change of the size leaves this point where it is on the screen.</summary>
    public void SetAutoCameraLockPosition(Vector3 pos)
    {
        lockStartPos = pos with { X = 0 };
        lockStartRelativeCameraPos = (Transform.Position - pos) with { X = 0 };
        lockStartCameraSize = nowCamera.Size;
        Follow(null, AutoMode.LockPosition);
        fartherBefore = farther;
        sizeForAll = (EndOfAll() - lockStartPos.Z) / (nowCamera.Aspect + lockStartRelativeCameraPos.Z / lockStartCameraSize);
        userAllLimitOff = false;
    }

    /// <summary>Whoever pulls sees all that he could aim at: an upright view, which begins with the nearest, draws back until the last is in it.</summary>
    /// <param name="share">Of that way. It never comes nearer again: a view that breathes with the finger makes aiming impossible.</param>
    public void DrawBack(float share) => farther = MathF.Max(farther, Maths.Lerp(fartherBefore, FartherFor(sizeForAll, nowCameraSize), share));

    /// <summary>The pull has been given up.</summary>
    public void ComeBack() => farther = fartherBefore;

    /// <summary>
    /// Locks the view about the launch mark for a pull, there where it shows the players' side. A hasty finger begins before the view has come back
    /// from the blows or the enemies: it would else stay where the mark is so near to the edge that nobody can be pulled far enough.
    /// </summary>
    /// <returns>Where the camera comes to rest.</returns>
    public Vector3 LockBesidePlayers(Vector3 mark)
    {
        var (at, size) = (Transform.Position, nowCamera.Size);
        if (screenObject != null && playerArea != null && !CheckAutoCameraLock())
            GoBesidePlayers();
        SetAutoCameraLockPosition(mark);
        var rest = Transform.Position;
        nowCamera.Size = size;
        lockWay = at - AboutLockedPoint(at, size);
        lockWayVelocity = default;
        Place(at.Y, at.Z);
        return rest;
    }

    /// <summary>At once, and to the same place to which it is perhaps on the way.</summary>
    void GoBesidePlayers()
    {
        cameraMove = false;
        if (forcusArea != Forcus.Player || autoCameraMode is not (AutoMode.TargetPosition or AutoMode.LockPositionRelease))
            SetAutoCameraToPlayerArea(cameraMoveHokanTime, false);
        if (autoCameraMode == AutoMode.TargetPosition)
            (nowCameraPos.Y, nowCameraPos.Z, nowCameraSize) = (autoCameraTargetPos.Y, autoCameraTargetPos.Z, autoCameraTargetSize);
        (nearer, nearerVelocity, lockWay) = (-farther, 0, default);
        UpdateLimitCamera(true);
    }

    public void ReleaseAutoCameraLockPosition(float csize)
    {
        autoCameraMode = AutoMode.LockPositionRelease;
        userAllLimitOff = false;
        SetNowCameraSize(csize);
    }

    /// <summary>Moves to the players or to the enemies, whichever is nearer.</summary>
    void setAutoCameraToNearArea()
    {
        if (!checkAutoCameraMove())
            return;
        var enemies = EnemyBounds;
        var (playerZ, cameraZ) = (playerArea != null ? playerArea.Position.Z : nowCameraPos.Z, Transform.Position.Z);
        var halfWidth = nowCamera.Aspect * nowCamera.Size;
        // A view of the enemies that shows the players' side too is not worth a move of its own.
        var isBeyondPlayers = Math.Min(enemies.Center.Z, cameraZ) - halfWidth > playerZ;
        var reach = isBeyondPlayers ? MathF.Abs(cameraZ - playerZ) / 2 : 0;
        if (MathF.Abs(cameraZ - enemies.Center.Z) <= reach)
            setAutoCameraToAllEnemy(0.5f);
        else
            SetAutoCameraToPlayerArea(0.5f, true);
    }

    /// <summary>The window of a preview lies, however the screen is held.</summary>
    bool IsPortrait => screenAspect == QorSceneManager.SCREEN_ACPECT.VERTICAL && !inPreview;

    static Bounds EnemyBounds => QorBattleManager.Instance.Alive()?.allEnemyBounds ?? default;

    static Bounds CharacterBounds => QorBattleManager.Instance.Alive()?.allCharacterBounds ?? default;

    /// <summary>
    /// How far a view that needs this size grows beyond the largest usual one: only upright, where it is so narrow that blows would land out of
    /// sight.
    /// </summary>
    float FartherFor(float needed, float largest) => IsPortrait ? Math.Clamp(needed - screenOffsetSize - largest, 0, Farthest) : 0;

    float HalfWidth(float size) => nowCamera.Aspect * (size + screenOffsetSize);

    /// <summary>
    /// Moves ahead and zooms out until the nearest enemy is in view, and as many others as fit. At the other
    /// edge there is room to pull.
    /// </summary>
    /// <returns>How much larger the view must be than it usually may: an upright one is so narrow that an enemy at the wall would be out of
    /// sight, and others would be cut in two by the edge.</returns>
    float IncludeEnemies(ref float z, ref float size)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle || battle.FindNextEnemy() is not { } nearest
            || battle.nowStageScr.Alive()?.playerComaAreaObject.Alive() is not { } mark)
            return 0;
        var first = mark.Transform.Position.Z - battle.maxPullDistance - BesideFinger;
        // The line of this kick may tell of a thing behind them.
        var last = Math.Max(EndOf(nearest), battle.Hints.Unit.Alive() is { } told ? EndOf(told) : float.MinValue);
        last = Math.Max(last, EndOfBystanders(battle));
        // At the wrong tide one aims at somebody behind the nearest.
        if (IsPortrait && battle.FindNextEnemy(feelsBlows: true) is { } soft)
            last = Math.Max(last, EndOf(soft));
        var view = ViewUntil(last, first, z, size, battle.enemyUnits);
        var widest = first + 2 * HalfWidth(Math.Max(size, cameraMaxSize) + Farthest);
        while (IsPortrait && view.Z + HalfWidth(view.Size + view.More) is var edge
            && (FindCut(battle.enemyUnits, edge) ?? FindCut(battle.playerUnits, edge)).Alive() is { } cut && EndOf(cut) > last && EndOf(cut) <= widest)
        {
            last = EndOf(cut);
            view = ViewUntil(last, first, z, size, battle.enemyUnits);
        }
        (z, size) = (view.Z, view.Size);
        return view.More;
    }

    /// <summary>
    /// A view that leaves room for a full pull ends before the right wall, and whoever is knocked against that is cut in two or out of sight,
    /// also when he still flies there while the next one gets ready. The view moves over to him, as to a watchman: a pull with less room goes further
    /// for the same way of the finger.
    /// </summary>
    void ReachLastEnemy()
    {
        var last = EndOfEnemies();
        if (QorBattleManager.Instance.Alive() is { } battle)
            last = MathF.Max(last, EndOfBystanders(battle));
        last = MathF.Min(last, screenBounds.Max.Z + BehindWall);
        if (last <= autoCameraTargetPos.Z + HalfWidth(autoCameraTargetSize) + Arrived)
            return;
        autoCameraTargetSize = LargestSize(Math.Max(autoCameraTargetSize, cameraMaxSize));
        autoCameraTargetPos.Z = Math.Max(autoCameraTargetPos.Z, last - HalfWidth(autoCameraTargetSize));
    }

    /// <param name="last">The view reaches at least so far, if it may become so large.</param>
    /// <param name="first">The other edge at a full pull.</param>
    (float Z, float Size, float More) ViewUntil(float last, float first, float z, float size, List<QorBattleController2> enemies)
    {
        var largest = Math.Max(size, cameraMaxSize);
        var more = FartherFor((last - first) / 2 / nowCamera.Aspect, largest);
        var farthest = first + 2 * HalfWidth(largest + more);
        foreach (var unit in enemies)
        {
            if (unit.Alive() is { } enemy && enemy.IsRunning() && EndOf(enemy) <= farthest)
                last = Math.Max(last, EndOf(enemy));
        }
        z = Math.Min(z, first + HalfWidth(size));
        if (last > z + HalfWidth(size))
        {
            size = Math.Clamp((last - first) / 2 / nowCamera.Aspect - screenOffsetSize, size, largest);
            z = Math.Max(z, last - HalfWidth(size + more));
        }
        return (Math.Min(z, first + HalfWidth(size + more)), size, more);
    }

    /// <summary>
    /// A watchman has to be seen before each kick: who comes into his light is sent home. Helpers and members who stand behind the enemies would be cut
    /// in two; an upright view has no room for them.
    /// </summary>
    float EndOfBystanders(QorBattleManager battle)
    {
        var last = float.MinValue;
        foreach (var unit in battle.gimmickUnits)
        {
            if (unit is QorSearchRobotGimmick && unit.Alive()?.IsRunning() == true)
                last = MathF.Max(last, EndOf(unit));
        }
        if (IsPortrait)
            return last;
        foreach (var unit in battle.supporterUnits)
        {
            if (unit.Alive()?.IsRunning() == true)
                last = MathF.Max(last, EndOf(unit));
        }
        return MathF.Max(last, EndOfParty(battle));
    }

    static float EndOfParty(QorBattleManager battle)
    {
        var last = float.MinValue;
        foreach (var unit in battle.playerUnits)
        {
            if (unit.Alive()?.nowMode == CharaMode.Standby)
                last = MathF.Max(last, EndOf(unit));
        }
        return last;
    }

    static QorBattleController2? FindCut(List<QorBattleController2> enemies, float edge)
    {
        foreach (var unit in enemies)
        {
            if (unit.Alive() is { } enemy && enemy.IsRunning() && EndOf(enemy) > edge + Arrived
                && enemy.GetTargetPoint().Z - enemy.GetTargetRadius() - BeforeEnemy < edge)
                return enemy;
        }
        return null;
    }

    /// <summary>Of all that can be aimed at, and of those who were thrown before.</summary>
    static float EndOfAll()
    {
        var last = EndOfEnemies();
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return last;
        last = MathF.Max(last, EndOfParty(battle));
        foreach (var unit in battle.gimmickUnits)
        {
            if (unit.Alive()?.IsRunning() == true && (unit as QorInvisibleGimmickBattleController).Alive()?.IsVisible() != false)
                last = MathF.Max(last, EndOf(unit));
        }
        return last;
    }

    static float EndOfEnemies()
    {
        var last = float.MinValue;
        foreach (var unit in QorBattleManager.Instance.Alive()?.enemyUnits ?? [])
        {
            if (unit.Alive()?.IsRunning() == true)
                last = MathF.Max(last, EndOf(unit));
        }
        return last;
    }

    static float EndOf(QorBattleController2 enemy) => enemy.GetTargetPoint().Z + enemy.GetTargetRadius() + BesideEnemy;

    void Follow(SceneObject? obj, AutoMode mode)
    {
        autoCameraMode = mode;
        autoCameraTargetObject = obj;
        autoCameraTargetTransform = obj.Alive()?.Transform;
        staysAtBlow = isAtPlayers = false;
        // A pull keeps the view that it begins with.
        if (mode != AutoMode.LockPosition)
            farther = 0;
    }

    void ForgetMove() => autoCameraHokanVelocityZ = autoCameraHokanVelocitySize = oldTargetPosZ = oldMovePosZ = 0;

    float NeededWidth(Bounds bound) => Math.Max(bound.Size.Z, nowCamera.Aspect * bound.Size.Y);

    Vector3 CenterOf(Bounds bound, Transform? target)
    {
        var place = bound.Center with { X = 0 };
        var widest = IsPortrait ? HalfWidth(cameraMaxSize + Farthest) : nowCamera.Aspect * cameraMaxSize;
        if (target == null || NeededWidth(bound) <= widest * 2)
            return place;
        var half = widest * (IsPortrait ? KeptInPortrait : KeptInLandscape);
        var z = target.Position.Z;
        place.Z = Math.Clamp(place.Z, z - half, z + half);
        // Whoever of the party strikes is seen with his foes, also when they are knocked on, rather than with those who wait for their turn.
        if (IsPortrait && target.Object.Get<QorBattleController2>() is { myUnitType: UnitType.Player } && EnemyBounds is var foes && foes.Center.Z > z)
            place.Z = Math.Max(place.Z, Math.Min(foes.Max.Z + KnockedOn - widest, Math.Min(foes.Min.Z, z) - BesideEnemy + widest));
        return place;
    }

    static Vector3 NoLonger(Vector3 way, float length) => way.Length() > length ? Maths.Normal(way) * length : way;
}
