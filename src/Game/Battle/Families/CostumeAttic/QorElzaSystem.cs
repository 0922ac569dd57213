using System.Collections;
using Vantoria.Engine.Tweens;
using AttackType = Vantoria.Game.Battle.Units.Traits.QorBattleCommon.AttackType;

namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>
/// Takes one costume off, flies through a foe and back, and dresses again for the next time. Companion and foe do it in the same way.
/// </summary>
public class QorElzaSystem : UnitPart
{
    /// <summary>Seconds of the attempt without a target.</summary>
    const float WithoutFoe = 1;

    const int Mode_TransformIn = 1, Mode_AttackMove = 2, Mode_TransformOutLanding = 3;

    /// <summary>Towards the eye, until it is over.</summary>
    public float attackOffsetX;

    /// <summary>Skills that play during the change of costume: for a tap, and for later turns.</summary>
    public string transformInTapSkillName = "", transformInNormalSkillName = "";

    /// <summary>How it sets off, and seconds until its feet leave the ground.</summary>
    public string attackMoveSkillName = "";
    public float attackMoveDelayTime;

    /// <summary>Distance from which on the flight has an even speed, and that speed in units a second.</summary>
    public float attackMoveUnifomDistance, attackMoveUnifomSpeed;

    /// <summary>Above the middle of its foe.</summary>
    public float attackMoveOffsetY;

    /// <summary>Way through the target: its skill, distance beyond, seconds, and the pause there.</summary>
    public string attackMove2SkillName = "";
    public float attackMove2Length, attackMove2Time, attackMove2WaitTime;
    public EaseType attackMove2EaseType;

    public ArcLanding Landing = new() { landingAddHeightBy1m = 0 };
    public float landingWaitTime;

    /// <summary>Seconds in which it turns to its foe, before all else.</summary>
    public float landingRotationTime;
    public EaseType landingRotationEaseType = EaseType.linear;

    /// <summary>Costumes at home, on the way, and when the companion falls on the way.</summary>
    public string initCostumeName = "init", attackStartCostumeName = "start_attack", attackEndCostumeName = "end_attack";

    /// <summary>Foes that are so near step back first.</summary>
    public string enemyBackstepSkillName = "";
    public float enemyBackStepLength;

    readonly QorBattleCommon commonSystem = new();
    readonly QorVadiroMove vadiroMove = new();

    /// <summary>Place before the attack.</summary>
    Vector3 home;

    internal override IEnumerable<string> AssetNames => [.. base.AssetNames, .. Landing.AssetNames];

    protected override void CreationStep()
    {
        commonSystem.Init(Unit);
        commonSystem.AddMode(Mode_TransformIn, startModeTransformIn);
        commonSystem.AddMode(Mode_AttackMove, startModeAttackMove);
        commonSystem.AddMode(Mode_TransformOutLanding, startModeTransformOutLanding);
        vadiroMove.Init(Unit.Object);
    }

    public void StartAttack(AttackType atype, int sindex, int slv) => commonSystem.StartAttack(Mode_TransformIn, atype, sindex, slv);

    public bool IsAttack() => commonSystem.IsAttack();

    /// <summary>A waiting unit wears all parts; a falling one has no time to dress. Foes wait on the field, and not in the line.</summary>
    internal override void ModeChanged(CharaMode oldMode)
    {
        if (Unit.nowMode.IsBeforeShot() || Unit is QorEnemyBattleController2 && Unit.nowMode == CharaMode.Standby)
            Unit.GetAvatar()?.ChangeCostume(initCostumeName);
        else if (Unit.nowMode == CharaMode.Dead && Unit.GetAvatar() is { } fallen && fallen.GetNowCostumeName() == attackStartCostumeName)
            fallen.ChangeCostume(attackEndCostumeName);
    }

    internal override void BeginAgain() => Unit.GetAvatar()?.ChangeCostume(initCostumeName);

    IEnumerator startModeTransformIn()
    {
        home = Unit.Transform.Position;
        if (!commonSystem.SetHookTarget(home, Unit.GetEnemyTargetID(), weakPoint: true, trace: true, HookRotationMode.None))
        {
            yield return commonSystem.WaitTime(WithoutFoe);
            yield break;
        }
        commonSystem.StartMove(gravity: false, collision: false, itemHit: true, attackOffsetX);
        var way = commonSystem.GetHookTargetPosition().Z - home.Z;
        if (Unit is not QorPlayerBattleController2 && MathF.Abs(way) <= enemyBackStepLength)
            yield return Play(enemyBackstepSkillName);
        vadiroMove.StartRotation(Unit.Transform, way < 0 ? -Vector3.UnitZ : Vector3.UnitZ, landingRotationTime, landingRotationEaseType);
        yield return Play(commonSystem.IsTapSkill() ? transformInTapSkillName : transformInNormalSkillName);
        commonSystem.ChangeMode(Mode_AttackMove);

        IEnumerator Play(string skill) => commonSystem.WaitTime(commonSystem.ExecSkillReturnIntervalTime(true, skill));
    }

    IEnumerator startModeAttackMove()
    {
        commonSystem.ExecSkill(true, attackMoveSkillName);
        yield return commonSystem.WaitTime(attackMoveDelayTime);

        // Somebody else may have felled the foe while it changed.
        if (!commonSystem.IsHookTarget()
            && QorSkillPoolManager.Instance.GetBattleController(Unit.GetEnemyTargetID()) is { } next && next.IsRunning())
        {
            commonSystem.SetHookTarget(home, next.GetID(), weakPoint: true, trace: true, HookRotationMode.None);
        }
        var goal = commonSystem.GetHookTargetPosition() with { X = 0 } + new Vector3(0, attackMoveOffsetY, 0);
        var from = Unit.Transform.Position with { X = 0 };
        var (ahead, even) = (Maths.Normal(goal - from), Vector3.Distance(goal, from) - attackMoveUnifomDistance);
        if (even > 0)
        {
            var (near, time) = (from + ahead * even, even / attackMoveUnifomSpeed);
            vadiroMove.StartMove(from, near, time, EaseType.linear);
            yield return commonSystem.WaitTime(time);
            from = near;
        }
        commonSystem.ExecSkill(true, attackMove2SkillName);
        vadiroMove.StartMove(from, WayToFoe.GoBeyond(goal, ahead * (attackMove2Length * (Unit.GetSkillManager()?.skillScaleSize ?? 1))),
            attackMove2Time, attackMove2EaseType);
        commonSystem.TraceHookTarget(commonSystem.ExecSkill(false, Unit.GetNormalSkillName(commonSystem.attackSkillIndex)),
            hookTrace: true, rotationFix: true, 0);
        yield return commonSystem.WaitTime(attackMove2Time);
        yield return commonSystem.WaitTime(attackMove2WaitTime);
        commonSystem.ChangeMode(Mode_TransformOutLanding);
    }

    IEnumerator startModeTransformOutLanding()
    {
        if (Landing.Begin(Unit, home))
            commonSystem.ExecSkill(true, Landing.landingSkillName);
        yield return commonSystem.WaitTime(Landing.landingMoveTime);
        yield return commonSystem.WaitTime(landingWaitTime);
    }
}
