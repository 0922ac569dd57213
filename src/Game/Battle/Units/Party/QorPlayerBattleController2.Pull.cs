using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

// The pull: from the finger on the launch mark to its release.
public partial class QorPlayerBattleController2
{
    /// <summary>A pull that has shrunk to this share of its longest is cancelled; a longer one counts as a corrected aim.</summary>
    const float GiveUpShare = 1 / 3f;

    /// <summary>Distance that the camera shows behind the last enemy.</summary>
    const float ViewBehindEnemies = 5;

    /// <summary>Share of a full pull from which on all enemies are in view: nobody aims with a shorter one.</summary>
    const float AllSeen = 0.3f;

    /// <summary>Seconds until a turned device shows all that it should.</summary>
    const float ViewTime = 0.5f;

    /// <summary>More would turn a trembling finger into another aim.</summary>
    const float MostEase = 5;

    const string PullClip = "pull";

    /// <summary>Seconds.</summary>
    const float PullBlend = 0.15f;

    /// <summary>Where the unit stood when the finger came down, and where it is pulled to.</summary>
    internal Vector3 pullPos, pullTargetPos;

    /// <summary>World point of the finger that began the pull.</summary>
    internal Vector3 tapWallPosition;

    /// <summary>
    /// How much farther the unit is pulled than the finger moves: a finger that took it near the edge of the screen can pull it fully, too.
    /// </summary>
    internal float PullEase { get; private set; } = 1;

    /// <summary>The finger's first and latest place, in pixels.</summary>
    Vector2 pullScreenPos, pullScreenTargetPos;

    float pullStartCameraSize;

    /// <summary>The longest that this pull has been.</summary>
    [Passing]
    float arrowLen;

    /// <summary>The pull as it stands: from where the unit is pulled to where it stood.</summary>
    public Vector3 GetShotVector() => new(0, pullPos.Y - pullTargetPos.Y, pullPos.Z - pullTargetPos.Z);

    /// <summary>
    /// The shot if the finger were released now; it sets the arrow's angle and the aim guide. A tutorial's shot grows with the pull,
    /// and stays far from its target until the pull is long enough: the guide must not promise a hit that won't come.
    /// </summary>
    public Vector3 GetAimVector()
    {
        const float Halfway = 0.6f;
        if (tutorialShot is not { } wanted)
            return GetShotVector();
        var pulled = nowMode == CharaMode.Pull && Battle is { } battle ? PullLength / ShortestPull(battle) : 1;
        return pulled >= 1 ? wanted.Vector : wanted.Vector * (Halfway * pulled);
    }

    /// <summary>Length of the pull, from 0 to 1.</summary>
    public float GetPullRatio() => Battle is { maxPullDistance: > 0 and var longest } ? Math.Clamp(PullLength / longest, 0, 1) : 0;

    /// <summary>
    /// A tutorial may ask for a longer pull than this scene allows, so the vector is clamped. Half of the longest pull is enough:
    /// a first-time player doesn't know how far to pull, and a kick that fails without a reason would be the first thing the game does.
    /// </summary>
    public void SetTutorialShootVector(Vector3 v, float len)
    {
        var longest = Battle?.maxPullDistance ?? len;
        tutorialShot = (Maths.MoveTowards(Vector3.Zero, v, longest), MathF.Min(len, longest / 2));
    }

    public void SetPlayerComaTransform(Transform? node) => playerComaTransform = node;

    protected override void EnableStep()
    {
        QorInputManager.inputTouchDownEvent += inputTouchDownEvent;
        QorInputManager.inputTouchMoveEvent += inputTouchMoveEvent;
        QorInputManager.inputTouchUpEvent += inputTouchUpEvent;
        QorInputManager.inputTouchCancelEvent += inputTouchCancelEvent;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;
        QorInputManager.inputTouchMoveEvent -= inputTouchMoveEvent;
        QorInputManager.inputTouchUpEvent -= inputTouchUpEvent;
        QorInputManager.inputTouchCancelEvent -= inputTouchCancelEvent;
    }

    /// <summary>The finger may be anywhere when the player comes back.</summary>
    protected override void PauseStep(bool paused)
    {
        if (paused || nowMode != CharaMode.Pull || Battle is not { } battle)
            return;
        cancelPull();
        if (battle.CheckShotNavigation())
            battle.battleShotLineManagerGUI.Alive()?.ClearNavigate();
    }

    protected virtual void inputTouchDownEvent(Vector2 pos)
    {
        if (nowMode is not (CharaMode.Shot or CharaMode.Set) || Battle is not { } battle || battle.IsRunningOtherProcess())
            return;
        if (nowMode == CharaMode.Shot)
            TapInFlight(pos, battle);
        else if (battle.CheckTutorialPlayerPullOperation() && GetBuff(BuffType.ForbidShot) == null && !IsSkillWindowPlaying(battle)
            && FindPress(pos, battle) is { } press)
            BeginPull(press, pos, battle);
    }

    protected virtual void inputTouchMoveEvent(Vector2 pos)
    {
        if (IsPullOpen)
            pullScreenTargetPos = pos;
    }

    protected virtual void inputTouchUpEvent(Vector2 pos)
    {
        if (!IsPullOpen)
            return;
        // A quick finger moves and lifts within one frame: its last place counts, too.
        pullScreenTargetPos = pos;
        calcPullTargetPos(pos);
        if (PointsBack)
            GiveUpPull();
        else
            SetNowMode(CharaMode.ShotWait);
    }

    protected virtual void inputTouchCancelEvent(Vector2 pos)
    {
        if (IsPullOpen)
            cancelPull();
    }

    /// <summary>Follows the finger. Each frame is worked off before it is drawn, so arrow and guide never lag behind.</summary>
    protected IEnumerator startPull()
    {
        if (nowMode != CharaMode.Pull || Battle is not { } battle)
            yield break;
        var camera = battle.battleCameraScr;
        var guide = battle.CheckShotNavigation() || CanUseNavi() ? battle.battleShotLineManagerGUI.Alive() : null;
        ShowPullWindows(battle);
        battle.UpdateArrowPosition();
        battle.GetArrowObject().Alive()?.SetActive(true);
        // Bodies without such a clip just stand.
        GetAvatar()?.SetSkillAnimation(PullClip, WrapMode.Loop, PullBlend, false);

        arrowLen = 0;
        var lockPoint = playerComaTransform.Alive() is { } mark ? mark.Position + new Vector3(0, 0.7f, 0) : Transform.Position;
        var rest = camera.LockBesidePlayers(lockPoint);
        pullStartCameraSize = camera.GetNowCameraSize();
        var largest = pullStartCameraSize * WidestView(battle, lockPoint, rest);
        var widest = pullStartCameraSize;
        var isUpright = QorSceneManager.IsUpright;

        while (nowMode == CharaMode.Pull)
        {
            // On a turned device the place where the finger began lies elsewhere: the shot would go astray.
            if (QorSceneManager.IsUpright != isUpright)
            {
                cancelPull();
                camera.SetAutoCameraToPlayerArea(ViewTime, true);
                break;
            }
            battle.UpdateArrowPosition();
            calcPullTargetPos(pullScreenTargetPos);
            var length = PullLength;
            if (length < arrowLen * GiveUpShare || PointsBack)
            {
                GiveUpPull();
                break;
            }
            arrowLen = MathF.Max(arrowLen, length);
            ShowAim(battle, guide, length);

            // Only ever wider: a view that breathes with the finger makes aiming impossible.
            var size = pullStartCameraSize + GetPullRatio() * (largest - pullStartCameraSize);
            if (size > widest)
                camera.SetNowCameraSize(widest = size);
            camera.DrawBack(MathF.Min(GetPullRatio() / AllSeen, 1));
            yield return null;
        }
        HidePullWindows(battle, guide);
        if (nowMode == CharaMode.Set)
            GetAvatar()?.StopSkillAnimation(PullClip, true);
    }

    /// <summary>The finger has let go: either the princess comes to kick, or the pull was too short.</summary>
    protected IEnumerator startShotWait()
    {
        if (Battle is not { } battle)
            yield break;
        battle.battleCameraScr.ReleaseAutoCameraLockPosition(pullStartCameraSize);
        battle.GetArrowObject().Alive()?.SetActive(false);

        shootVector = GetShotVector();
        var length = shootVector.Length();
        if (length <= ShortestPull(battle))
        {
            ExplainShortPull(battle);
            SetNowMode(CharaMode.Set);
            battle.SetCameraControl(true);
        }
        else
        {
            shootVector = GetAimVector();
            // Nothing holds it any more: it jerks upright before the kick comes.
            GetAvatar()?.StopSkillAnimation(PullClip, true);
        }
    }

    void GiveUpPull()
    {
        if (Battle is { } battle)
            ExplainShortPull(battle);
        cancelPull();
    }

    /// <summary>A pull that was long enough before has been shortened on purpose, so the player needs no hint.</summary>
    void ExplainShortPull(QorBattleManager battle)
    {
        // A tap picks another skill of whoever has a choice.
        var isPicking = GetShotVector().Length() < battle.minPullDistance && battle.battleShotUIManager.Alive()?.IsChoosing(this) == true;
        if (!isPicking && arrowLen <= ShortestPull(battle))
            battle.battleSystemGUI.Alive()?.shortPull.Alive()?.Show(pullScreenTargetPos, PointsBack);
    }

    /// <summary>Shorter pulls cancel the shot.</summary>
    float ShortestPull(QorBattleManager battle) => MathF.Max(battle.shotCancelDistance, tutorialShot?.Shortest * 0.9f ?? 0);

    protected void cancelPull()
    {
        if (Battle is not { } battle)
            return;
        battle.battleCameraScr.SetNowCameraSize(pullStartCameraSize);
        battle.battleCameraScr.ComeBack();
        battle.GetArrowObject().Alive()?.SetActive(false);
        SetNowMode(CharaMode.Set);
        // Listeners to the new mode may have moved the camera.
        battle.battleCameraScr.SetNowCameraSize(pullStartCameraSize);
        battle.SetCameraControl(true);
        if (IsOrdered(battle))
            battle.PauseMenu.Offer(true);
    }

    protected void calcPullTargetPos(Vector2 screenPos)
    {
        if (Battle is not { } battle)
            return;
        var camera = battle.battleCameraScr.GetCamera();
        tapWallPosition = camera.ScreenToWorld(new(pullScreenPos, 0));
        var room = Vector3.Distance(tapWallPosition, camera.ScreenToWorld(new(0, pullScreenPos.Y, 0))) - Qor2DCameraController.BesideFinger;
        PullEase = Math.Clamp(battle.maxPullDistance / MathF.Max(room, 0.01f), 1, MostEase);
        var way = (camera.ScreenToWorld(new(screenPos, 0)) - tapWallPosition) with { X = 0 } * PullEase;
        var length = way.Length();
        // Also a quick finger that is back at its start in a single frame takes the pull back.
        pullTargetPos = length > battle.minPullDistance ? pullPos + way * MathF.Min(1, battle.maxPullDistance / length) : pullPos;
    }

    float PullLength => MathF.Max(GetShotVector().Length(), 0.1f);

    /// <summary>The finger is in front of the unit.</summary>
    bool PointsBack => GetShotVector().Z < -0.1f;

    bool IsPullOpen => nowMode == CharaMode.Pull && Battle?.CheckTutorialPlayerPullOperation() == true;

    static bool IsOrdered(QorBattleManager battle) =>
        battle.princessUnit.Alive() is { } princess && princess.UsingPrincessOrder() != QorPrincessBattleController2.PrincessType.None;

    static bool IsSkillWindowPlaying(QorBattleManager battle) =>
        battle.battleNpcSkillGUIWindow.Alive()?.IsSkillPlay() == true || battle.battlePrincessSkillGUIWindow.Alive()?.IsSkillPlay() == true;

    /// <summary>Where the finger took the unit; null when it went down elsewhere.</summary>
    Vector2? FindPress(Vector2 pos, QorBattleManager battle)
    {
        // Only a pull goes back from there: whoever clicks elsewhere soon after must not throw anybody.
        if (Device.Kind == DeviceKind.Desktop && Input.PointerBefore is var before && pos.X < before.X && IsOnLaunchMark(before, battle))
            return before;
        return IsOnLaunchMark(pos, battle) ? pos : null;
    }

    bool IsOnLaunchMark(Vector2 pos, QorBattleManager battle)
    {
        var camera = battle.battleCameraScr.GetCamera();
        var tapped = camera.ScreenToWorld(new(pos, 0));
        var mark = shotSetPosition with { Y = LaunchMarkHeight };
        // A grown body can be touched up to its head.
        var head = mark + new Vector3(0, 2 * colliderHeight * (GrownScale - 1), 0);
        var (finger, low, high) = (camera.WorldToViewport(tapped), camera.WorldToViewport(mark), camera.WorldToViewport(head));
        var nearest = new Vector2(low.X, Math.Clamp(finger.Y, low.Y, high.Y));
        if (Vector2.Distance(new(finger.X, finger.Y), nearest) > battle.tapRadius2)
            return false;
        tapWallPosition = tapped;
        return true;
    }

    void BeginPull(Vector2 press, Vector2 now, QorBattleManager battle)
    {
        pullPos = pullTargetPos = Transform.Position;
        (pullScreenPos, pullScreenTargetPos) = (press, now);
        SetNowMode(CharaMode.Pull);
        battle.SetCameraControl(false);
    }

    void ShowAim(QorBattleManager battle, QorBattleShotLineManagerGUI? guide, float length)
    {
        if (battle.GetArrowObject().Alive()?.Transform is not { } arrow)
            return;
        var (from, aim) = (arrow.Position with { X = 0 }, GetAimVector());
        arrow.LocalScale = new(0.9f * length);
        var start = battle.battleShotLineManagerGUI.Alive()?.GetNavigateDirection(from, aim, 11) ?? aim;
        arrow.Rotation = Maths.FromTo(Vector3.UnitZ, Maths.Normal(start));
        var (radius, height) = FirstCapsule is { } body ? (body.Radius, body.Height) : (0, 0);
        guide.Alive()?.SetNavigate(from, aim, length, GrownScale * height / 2, GrownScale * (height - radius), LeansIntoFlight);
    }

    /// <summary>How many times wider the view gets at a full pull, to show the last enemy.</summary>
    float WidestView(QorBattleManager battle, Vector3 lockPoint, Vector3 cameraPlace)
    {
        var camera = battle.battleCameraScr;
        var enemies = battle.allEnemyBounds;
        var toLast = enemies.Center.Z + enemies.Extents.Z + ViewBehindEnemies - lockPoint.Z;
        var toEdge = cameraPlace.Z - lockPoint.Z + camera.getNowCameraAspect() * pullStartCameraSize;
        return toEdge > 0 ? MathF.Max(toLast / toEdge, 1) : 1;
    }

    void ShowPullWindows(QorBattleManager battle)
    {
        battle.battleHpManagerGUI.Alive()?.ShowRunningCharaccter();
        battle.battleSystemGUI.Alive()?.EndBonuses();
        if (battle.battleRouletteGUI.Alive() is not { } roulette)
            return;
        roulette.OpenMemberCharacteristicGraph(GetID());
        roulette.OpenAttributeGraph();
    }

    static void HidePullWindows(QorBattleManager battle, QorBattleShotLineManagerGUI? guide)
    {
        if (guide != null)
            guide.ClearNavigate();
        battle.battleHpManagerGUI.Alive()?.ShowAll(false);
        battle.battleShotLineManagerGUI.Alive()?.HideWeakPoint();
        if (battle.battleRouletteGUI.Alive() is not { } roulette)
            return;
        roulette.CloseMemberCharacteristicGraph();
        if (roulette.GetisGraphOpen())
            roulette.CloseAttributeGreaph();
    }
}
