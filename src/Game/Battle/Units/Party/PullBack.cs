using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

/// <summary>The pull of one unit: from the finger on the launch mark to its release.</summary>
internal sealed class PullBack(QorPlayerBattleController2 unit)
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

    /// <summary>Told of a unit that can't be thrown again yet.</summary>
    const int RestText = 2005259;

    const string Clip = "pull";

    /// <summary>Seconds.</summary>
    const float Blend = 0.15f;

    /// <summary>Where the unit stood when the finger came down, and where it is pulled to.</summary>
    internal Vector3 From, To;

    /// <summary>The finger's first and latest place, in pixels.</summary>
    Vector2 firstFinger;
    internal Vector2 Finger;

    float cameraSizeBefore;

    /// <summary>The longest that this pull has been.</summary>
    [Passing]
    float longest;

    /// <summary>The device was turned or the window left: the player has not given up this pull himself.</summary>
    [Passing]
    internal bool WasInterrupted;

    /// <summary>The shot that the tutorial wants, and the shortest pull for it.</summary>
    (Vector3 Way, float Shortest)? lesson;

    /// <summary>World point of the finger that began the pull.</summary>
    public Vector3 Grip { get; private set; }

    /// <summary>
    /// How much farther the unit is pulled than the finger moves: a finger that took it near the edge of the screen can pull it fully, too.
    /// </summary>
    public float Ease { get; private set; } = 1;

    /// <summary>From where the unit is pulled to where it stood.</summary>
    public Vector3 Way => new(0, From.Y - To.Y, From.Z - To.Z);

    /// <summary>
    /// The shot if the finger were released now; it sets the arrow's angle and the aim guide. A tutorial's shot grows with the pull,
    /// and stays far from its target until the pull is long enough: the guide must not promise a hit that won't come.
    /// </summary>
    public Vector3 Aim
    {
        get
        {
            const float Halfway = 0.6f;
            if (lesson is not { } wanted)
                return Way;
            var pulled = unit.nowMode == CharaMode.Pull && Battle is { } battle ? Length / Shortest(battle) : 1;
            return pulled >= 1 ? wanted.Way : wanted.Way * (Halfway * pulled);
        }
    }

    /// <summary>Of the longest pull that there is, from 0 to 1.</summary>
    public float Ratio => Battle is { maxPullDistance: > 0 and var full } ? Math.Clamp(Length / full, 0, 1) : 0;

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    float Length => MathF.Max(Way.Length(), 0.1f);

    /// <summary>The finger is in front of the unit.</summary>
    bool PointsBack => Way.Z < -0.1f;

    /// <summary>
    /// A tutorial may ask for a longer pull than this scene allows, so the vector is clamped. Half of the longest pull is enough:
    /// a first-time player doesn't know how far to pull, and a kick that fails without a reason would be the first thing the game does.
    /// </summary>
    public void Teach(Vector3 way, float length)
    {
        var full = Battle?.maxPullDistance ?? length;
        lesson = (Maths.MoveTowards(Vector3.Zero, way, full), MathF.Min(length, full / 2));
    }

    public void ForgetLesson() => lesson = null;

    /// <summary>Begins where the finger has taken the unit; a finger elsewhere changes nothing.</summary>
    public void TryToBegin(Vector2 finger, QorBattleManager battle)
    {
        if (!IsOnLaunchMark(finger, battle))
            return;
        if (unit.GetBuff(BuffType.ForbidShot) != null)
        {
            battle.Hints.TellNow(RestText);
            return;
        }
        From = To = unit.Transform.Position;
        firstFinger = Finger = finger;
        WasInterrupted = false;
        unit.SetNowMode(CharaMode.Pull);
        battle.SetCameraControl(false);
    }

    /// <summary>The finger may be anywhere when the player comes back.</summary>
    public void Interrupt(QorBattleManager battle)
    {
        Cancel();
        if (battle.CheckShotNavigation())
            battle.battleShotLineManagerGUI.Alive()?.ClearNavigate();
    }

    public void LetGo(Vector2 finger)
    {
        // A quick finger moves and lifts within one frame: its last place counts, too.
        Finger = finger;
        Follow(finger);
        if (PointsBack)
            GiveUp();
        else
            unit.SetNowMode(CharaMode.ShotWait);
    }

    public void Cancel(bool isGivenUp = false)
    {
        WasInterrupted = !isGivenUp;
        if (Battle is not { } battle)
            return;
        battle.battleCameraScr.SetNowCameraSize(cameraSizeBefore);
        battle.battleCameraScr.ComeBack();
        battle.GetArrowObject().Alive()?.SetActive(false);
        unit.SetNowMode(CharaMode.Set);
        // Listeners to the new mode may have moved the camera.
        battle.battleCameraScr.SetNowCameraSize(cameraSizeBefore);
        battle.SetCameraControl(true);
        if (IsOrdered(battle))
            battle.PauseMenu.Offer(true);
    }

    /// <summary>Follows the finger. Each frame is worked off before it is drawn, so arrow and guide never lag behind.</summary>
    public IEnumerator Hold()
    {
        if (unit.nowMode != CharaMode.Pull || Battle is not { } battle)
            yield break;
        var camera = battle.battleCameraScr;
        var guide = battle.CheckShotNavigation() || unit.CanUseNavi() ? battle.battleShotLineManagerGUI.Alive() : null;
        ShowWindows(battle);
        battle.UpdateArrowPosition();
        battle.GetArrowObject().Alive()?.SetActive(true);
        // Bodies without such a clip just stand.
        unit.GetAvatar()?.SetSkillAnimation(Clip, WrapMode.Loop, Blend, false);

        longest = 0;
        var lockPoint = unit.playerComaTransform.Alive() is { } mark ? mark.Position + new Vector3(0, 0.7f, 0) : unit.Transform.Position;
        var rest = camera.LockBesidePlayers(lockPoint);
        cameraSizeBefore = camera.GetNowCameraSize();
        var largest = cameraSizeBefore * WidestView(battle, lockPoint, rest);
        var widest = cameraSizeBefore;
        var isUpright = QorSceneManager.IsUpright;

        while (unit.nowMode == CharaMode.Pull)
        {
            // On a turned device the place where the finger began lies elsewhere: the shot would go astray.
            if (QorSceneManager.IsUpright != isUpright)
            {
                Cancel();
                camera.SetAutoCameraToPlayerArea(ViewTime, true);
                break;
            }
            battle.UpdateArrowPosition();
            Follow(Finger);
            var length = Length;
            if (length < longest * GiveUpShare || PointsBack)
            {
                GiveUp();
                break;
            }
            longest = MathF.Max(longest, length);
            ShowAim(battle, guide, length);

            // Only ever wider: a view that breathes with the finger makes aiming impossible.
            var size = cameraSizeBefore + Ratio * (largest - cameraSizeBefore);
            if (size > widest)
                camera.SetNowCameraSize(widest = size);
            camera.DrawBack(MathF.Min(Ratio / AllSeen, 1));
            yield return null;
        }
        HideWindows(battle, guide);
        if (unit.nowMode == CharaMode.Set)
            unit.GetAvatar()?.StopSkillAnimation(Clip, true);
    }

    /// <summary>The finger has let go: either the princess comes to kick, or the pull was too short.</summary>
    public IEnumerator End()
    {
        if (Battle is not { } battle)
            yield break;
        battle.battleCameraScr.ReleaseAutoCameraLockPosition(cameraSizeBefore);
        battle.GetArrowObject().Alive()?.SetActive(false);

        unit.shootVector = Way;
        var length = unit.shootVector.Length();
        if (length <= Shortest(battle))
        {
            ExplainShortness(battle);
            unit.SetNowMode(CharaMode.Set);
            battle.SetCameraControl(true);
        }
        else
        {
            unit.shootVector = Aim;
            // Nothing holds it any more: it jerks upright before the kick comes.
            unit.GetAvatar()?.StopSkillAnimation(Clip, true);
        }
    }

    void GiveUp()
    {
        if (Battle is { } battle)
            ExplainShortness(battle);
        Cancel(isGivenUp: true);
    }

    /// <summary>A pull that was long enough before has been shortened on purpose, so the player needs no hint.</summary>
    void ExplainShortness(QorBattleManager battle)
    {
        // A tap picks another skill of whoever has a choice.
        var isPicking = Way.Length() < battle.minPullDistance && battle.battleShotUIManager.Alive()?.IsChoosing(unit) == true;
        if (!isPicking && longest <= Shortest(battle))
            battle.battleSystemGUI.Alive()?.shortPull.Alive()?.Show(Finger, PointsBack);
    }

    /// <summary>Shorter pulls cancel the shot.</summary>
    float Shortest(QorBattleManager battle) => MathF.Max(battle.shotCancelDistance, lesson?.Shortest * 0.9f ?? 0);

    void Follow(Vector2 finger)
    {
        if (Battle is not { } battle)
            return;
        var camera = battle.battleCameraScr.GetCamera();
        Grip = camera.ScreenToWorld(new(firstFinger, 0));
        var room = Vector3.Distance(Grip, camera.ScreenToWorld(new(0, firstFinger.Y, 0))) - Qor2DCameraController.BesideFinger;
        Ease = Math.Clamp(battle.maxPullDistance / MathF.Max(room, 0.01f), 1, MostEase);
        var way = (camera.ScreenToWorld(new(finger, 0)) - Grip) with { X = 0 } * Ease;
        var length = way.Length();
        // Also a quick finger that is back at its start in a single frame takes the pull back.
        To = length > battle.minPullDistance ? From + way * MathF.Min(1, battle.maxPullDistance / length) : From;
    }

    static bool IsOrdered(QorBattleManager battle) =>
        battle.princessUnit.Alive() is { } princess && princess.UsingPrincessOrder() != QorPrincessBattleController2.PrincessType.None;

    bool IsOnLaunchMark(Vector2 pos, QorBattleManager battle)
    {
        var camera = battle.battleCameraScr.GetCamera();
        var tapped = camera.ScreenToWorld(new(pos, 0));
        var mark = unit.shotSetPosition with { Y = unit.LaunchMarkHeight };
        // A grown body can be touched up to its head.
        var head = mark + new Vector3(0, 2 * unit.colliderHeight * (unit.GrownScale - 1), 0);
        var (finger, low, high) = (camera.WorldToViewport(tapped), camera.WorldToViewport(mark), camera.WorldToViewport(head));
        var nearest = new Vector2(low.X, Math.Clamp(finger.Y, low.Y, high.Y));
        if (Vector2.Distance(new(finger.X, finger.Y), nearest) > battle.tapRadius2)
            return false;
        Grip = tapped;
        return true;
    }

    void ShowAim(QorBattleManager battle, QorBattleShotLineManagerGUI? guide, float length)
    {
        if (battle.GetArrowObject().Alive()?.Transform is not { } arrow)
            return;
        var (from, aim) = (arrow.Position with { X = 0 }, Aim);
        arrow.LocalScale = new(0.9f * length);
        var start = battle.battleShotLineManagerGUI.Alive()?.GetNavigateDirection(from, aim, 11) ?? aim;
        arrow.Rotation = Maths.FromTo(Vector3.UnitZ, Maths.Normal(start));
        var (radius, height) = unit.FirstCapsule is { } body ? (body.Radius, body.Height) : (0, 0);
        // Whoever has grown stands on the same ground, so the feet are no farther below the line.
        guide.Alive()?.SetNavigate(from, aim, length, unit.GrownScale * height / 2, height - radius, unit.LeansIntoFlight);
    }

    /// <summary>How many times wider the view gets at a full pull, to show the last enemy.</summary>
    float WidestView(QorBattleManager battle, Vector3 lockPoint, Vector3 cameraPlace)
    {
        var camera = battle.battleCameraScr;
        var enemies = battle.allEnemyBounds;
        var toLast = enemies.Center.Z + enemies.Extents.Z + ViewBehindEnemies - lockPoint.Z;
        var toEdge = cameraPlace.Z - lockPoint.Z + camera.getNowCameraAspect() * cameraSizeBefore;
        return toEdge > 0 ? MathF.Max(toLast / toEdge, 1) : 1;
    }

    void ShowWindows(QorBattleManager battle)
    {
        battle.battleHpManagerGUI.Alive()?.ShowRunningCharaccter();
        battle.battleSystemGUI.Alive()?.EndBonuses();
        if (battle.battleRouletteGUI.Alive() is not { } roulette)
            return;
        roulette.OpenMemberCharacteristicGraph(unit.GetID());
        roulette.OpenAttributeGraph();
    }

    static void HideWindows(QorBattleManager battle, QorBattleShotLineManagerGUI? guide)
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
