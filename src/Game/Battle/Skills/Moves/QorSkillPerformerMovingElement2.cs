namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>
/// Its unit drops to the ground and rolls along it, up walls and back from the edges of the picture, while skills begin on its way. At the end it is
/// flung ahead.
/// </summary>
public partial class QorSkillPerformerMovingElement2 : SurfaceRunningElement
{
    const float LeastForce = 0.01f;

    /// <summary>Seconds before it falls, and between landing and running.</summary>
    public float downDelayTime = 0.2f, downWaitTime = 0.7f;

    public QorAnimationCurve downSpeedCurveY = new();
    public float fitMoveSpeed = 10;

    /// <summary>Distance after which the run ends on level ground with no enemy near, and distance after which it ends in any case.</summary>
    public float fitMoveLength = 30, fitMoveLimitLength = 30;

    /// <summary>
    /// Turns back so far beyond the last foe and not only at the edges of the picture, so that it passes them as often from either side; 0 for never.
    /// </summary>
    public float turnBeyondFoes;

    /// <summary>Seconds on such ground.</summary>
    public float fitMoveEndCheckTime = 0.1f;

    /// <summary>Degrees from level.</summary>
    public float horizonPlaneAngle = 10;

    public float hitRadius = 0.6f;

    /// <summary>Grown units are as large as they look.</summary>
    public bool hitPowerUpScaling;

    /// <summary>Gimmicks are ground, too.</summary>
    public bool fitMovingHitGimmick = true;

    /// <summary>The model turns along the way, so many degrees in a second.</summary>
    public bool rotationMoveDirection;
    public float rotationSpeed = 360;

    /// <summary>A unit that appears beside each skill on the way.</summary>
    public string fitMovingSpawnAssetName = "";

    /// <summary>Force of the last push ahead, and seconds for which the skill waits for it.</summary>
    public float endForcePower, endForceWaitTime = 1;

    /// <summary>A companion looks for its next target when the run ends.</summary>
    public bool endTargetSearch;

    public Motion startMotion = new(), loopMotion = new(), landingMotion = new(), moveMotion = new(), endMotion = new();

    /// <summary>Focus of the battle's camera in each phase.</summary>
    public QorBattleCameraFocusInfo? downDelayCamera, downCamera, downWaitCamera, fitMovingCamera, endForceCamera;

    internal MovingMode movingMode;

    float nowFitMoveLength;

    float restTime, levelTime;
    bool isLevel, isNearEnemy, isCameraSet;

    /// <summary>The run ends by distance, so it has no time limit.</summary>
    public QorSkillPerformerMovingElement2() => fitMovingTime = 0;

    public enum MovingMode
    {
        None = 0,
        DownDelay = 1,
        Down = 2,
        DownWait = 3,
        FitMoving = 4,
        EndForce = 5,
    }

    protected override int SurfaceLayers =>
        Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet) | (fitMovingHitGimmick ? Layers.Mask((int)Layer.Gimmick) : 0);

    protected override float ProbeLength => fitMoveSpeed * Time.PhysicsFrame + Radius;

    protected override bool IsOnGround => movingMode == MovingMode.FitMoving;

    float Radius => hitRadius * (hitPowerUpScaling ? parentSkillManagerScr.Alive()?.GetModelScale() ?? 1 : 1);

    public override void GetAssetBundles(List<string> list) => list.AddRange([fitMovingSkillAssetName, fitMovingSpawnAssetName]);

    public override void SetupElement()
    {
        base.SetupElement();
        if (!IsLive || parentBattleController.Alive() is not { } unit)
            return;
        (moveDirection, collisionVector, nowFitMoveLength, levelTime) = (-Vector3.UnitY, Vector3.UnitY, 0, 0);
        downSpeedCurveY.ResetTime();
        unit.SetColliderHit(false);
        if (unit.myRigidbody.Alive() is { IsKinematic: false } body)
            body.Velocity = default;
        Enter(MovingMode.DownDelay, startMotion, downDelayTime);
    }

    public override void RunElement()
    {
        if (!IsLive || movingMode == MovingMode.None)
            return;
        if (parentBattleController.Alive() is not { } unit || !unit.IsRunning())
        {
            parentSkill.Alive()?.EndSkill();
            return;
        }
        if (rotationMoveDirection && movingMode is MovingMode.FitMoving or MovingMode.EndForce && !unit.IsInHitStop())
        {
            unit.SetDirMode(DirMode.Free, true);
            unit.Transform.Rotation = Maths.RotateTowards(unit.Transform.Rotation, Maths.Look(moveDirection, collisionVector),
                rotationSpeed * Time.Frame);
        }
        SetCamera(unit);
    }

    public override void StopElement()
    {
        base.StopElement();
        Finish();
    }

    public override void EndElement()
    {
        base.EndElement();
        Finish();
    }

    protected override void Step(QorSkillManager2 manager)
    {
        restTime -= Time.PhysicsFrame;
        switch (movingMode)
        {
            case MovingMode.DownDelay when restTime <= 0:
                Enter(MovingMode.Down, loopMotion);
                break;
            case MovingMode.Down:
                FallDown(manager);
                break;
            case MovingMode.DownWait when restTime <= 0:
                Enter(MovingMode.FitMoving, moveMotion);
                break;
            case MovingMode.FitMoving:
                RunAlong(manager, fitMoveSpeed);
                CheckEnd();
                break;
            case MovingMode.EndForce when restTime <= 0:
                parentSkill.Alive()?.EndSkill();
                break;
            case MovingMode.EndForce:
                StayInPicture(manager);
                break;
        }
    }

    /// <summary>Without ground it falls until it meets some again.</summary>
    protected override void Fall() => moveDirection = -Vector3.UnitY;

    protected override void EndRun() { }

    void Enter(MovingMode mode, Motion motion, float time = 0)
    {
        (movingMode, restTime, isCameraSet) = (mode, time, false);
        if (motion.Name != "")
            parentSkillManagerScr.Alive()?.GetAvatar()?.SetSkillAnimation(motion.Name, motion.WrapMode, motion.FadeTime, false);
    }

    void SetCamera(QorBattleController2 unit)
    {
        var focus = movingMode switch
        {
            MovingMode.DownDelay => downDelayCamera,
            MovingMode.Down => downCamera,
            MovingMode.DownWait => downWaitCamera,
            MovingMode.FitMoving => fitMovingCamera,
            _ => endForceCamera,
        };
        // Once the next one is chosen, the picture is the player's: the party's icons hide where it shows the foes.
        if (isCameraSet || focus == null || unit.nowMode == CharaMode.Standby)
            return;
        unit.AdjustBattleCamera(focus, null);
        isCameraSet = !focus.keep;
    }

    void FallDown(QorSkillManager2 manager)
    {
        downSpeedCurveY.updateMove(Time.PhysicsFrame);
        var (place, length) = (manager.Transform.Position, downSpeedCurveY.GetValue() * Time.PhysicsFrame);
        if (!Cast(place, -Vector3.UnitY, length, out var ground))
        {
            manager.Transform.Position = place - new Vector3(0, length, 0);
            return;
        }
        manager.Transform.Position = Beside(ground);
        // Not before: the skill may have turned it to its targets in the air.
        reverseMove = manager.Transform.Forward.Z < 0;
        Follow(ground);
        FindTurns();
        // Whoever stood ahead may have fallen since it was thrown: it would roll off the stage.
        if (reverseMove ? manager.Transform.Position.Z < firstTurn : manager.Transform.Position.Z > lastTurn)
            TurnBack(manager, (firstTurn + lastTurn) / 2);
        if (parentBattleController.Alive()?.myRigidbody.Alive() is { IsKinematic: false } body)
        {
            body.UseGravity = false;
            body.Stop();
        }
        Enter(MovingMode.DownWait, landingMotion, downWaitTime);
        StartOnWay(manager, fitMovingSkillAssetName);
    }

    void CheckEnd()
    {
        if (nowFitMoveLength < fitMoveLength)
            return;
        levelTime = isLevel && !isNearEnemy ? levelTime + Time.PhysicsFrame : 0;
        if (levelTime < fitMoveEndCheckTime && nowFitMoveLength < fitMoveLength + fitMoveLimitLength)
            return;

        Enter(MovingMode.EndForce, endMotion, endForcePower > LeastForce ? endForceWaitTime : 0);
        if (parentBattleController.Alive() is not { } unit)
            return;
        GiveBack(unit);
        if (endForcePower > LeastForce && Math.Abs(moveDirection.Z) >= LeastForce)
            unit.myRigidbody.Alive()?.AddImpulse(new(0, 0, MathF.CopySign(endForcePower, moveDirection.Z)));
        if (endTargetSearch && unit is QorPlayerBattleController2 player)
            player.SearchingTarget();
    }

    void Finish()
    {
        if (movingMode is not (MovingMode.None or MovingMode.EndForce) && parentBattleController.Alive() is { } unit)
            GiveBack(unit);
        movingMode = MovingMode.None;
    }

    static void GiveBack(QorBattleController2 unit)
    {
        // Also amid the halt of the blow that felled it.
        unit.GetRigidbody()?.UseGravity = true;
        if (unit.IsRunning())
            unit.EndCarrying();
    }

    /// <summary>A clip of the unit's model.</summary>
    public class Motion
    {
        public string Name = "";
        public WrapMode WrapMode = WrapMode.Loop;

        /// <summary>Seconds until it is fully there.</summary>
        public float FadeTime = 0.1f;
    }
}
