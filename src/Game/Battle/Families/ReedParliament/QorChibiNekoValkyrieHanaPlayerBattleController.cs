using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Teal: Attacks foes that hide behind something, and throws at it from above. Then it is home again.</summary>
public partial class QorChibiNekoValkyrieHanaPlayerBattleController : QorZedureFlightPlayerBattleController
{
    public QorSkillTargetSelector targetSelector = new();

    /// <summary>Objects behind which a foe counts as hidden.</summary>
    public BuffType[] BarrierBuffTypes = [];

    /// <summary>Skill that is played on each of its ways.</summary>
    public string movingSkillName = "";

    /// <summary>Aims at the middle of its target, not at its feet.</summary>
    public bool useTargetPoint;

    /// <summary>Range of its distance from the target.</summary>
    public float minDistance, maxDistance;

    /// <summary>Degrees by which it looks down on its target.</summary>
    public float attackAngle;

    /// <summary>Seconds of a move, and the pause after it.</summary>
    public float attackMoveTime, attackMoveWaitTime;
    public EaseType attackMoveEaseType;

    public bool enableReturnMove;
    public float returnMoveTime, returnMoveWaitTime;
    public EaseType returnMoveEaseType;

    /// <summary>Least distance to the goal for which the companion moves.</summary>
    public float moveSkipMinDistance = 1;

    /// <summary>Target of its bullets.</summary>
    QorBattleController2? prey;

    public override void GoTapSkill(int index)
    {
        if (Battle?.CheckStageOut(Transform.Position) != true)
            Begin(GetTapSKillName(index));
    }

    public override void GoNormalSkill(int index, bool isMain) => Begin(GetNormalSkillName(index));

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (prey.Alive() is { } target
            && UnitOf(bulletID) is QorExBulletBattleController { moveType: QorExBulletBattleController.MoveType.Homing100 } bullet)
            bullet.Seek(target);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () =>
        {
            prey = null;
            SetMuteki(false);
        };
    }

    void Begin(string? skill)
    {
        Attack.End();
        Attack.Play(Dash(skill));
    }

    IEnumerator Dash(string? skill)
    {
        if (FindTarget() is not { } target)
            yield break;
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        SetMuteki(true);
        SetEnemyTargetData(target.GetID());
        var (home, goal) = (Transform.Position, useTargetPoint ? target.GetTargetPoint() : target.Transform.Position);
        FixedTargetLeftRightTransform(goal);
        prey = target;
        var place = calcMoveTargetPosition(goal);
        if (Vector3.Distance(home with { X = 0 }, place) > moveSkipMinDistance)
        {
            yield return Go(place, attackMoveTime, attackMoveEaseType);
            yield return Attack.WaitTime(attackMoveWaitTime);
        }
        yield return Attack.WaitTime(goSkill(skill, true, false).Alive()?.Get<QorSkill2>()?.intervalTime ?? 0);
        prey = null;
        if (!enableReturnMove)
            yield break;
        yield return Go(home, returnMoveTime, returnMoveEaseType);
        yield return Attack.WaitTime(returnMoveWaitTime);
    }

    IEnumerator Go(Vector3 place, float time, EaseType ease)
    {
        goSkill(movingSkillName, true, false);
        Attack.Mover.Move(Transform.Position, place, time, ease);
        return Attack.WaitMove();
    }

    QorBattleController2? FindTarget()
    {
        targetSelector.SearchTarget(Transform.Position, GetHitLayerMask(false, true, false, false), 1, searchCoin: true);
        QorBattleController2? first = null;
        for (var left = targetSelector.GetTargetCount(); left > 0; left--)
        {
            if (UnitOf(targetSelector.ChoiceTarget()) is not { } target || !target.IsRunning())
                continue;
            if (target.IsBuff(BarrierBuffTypes) != BuffType.None)
                return target;
            if (first == null)
                first = target;
        }
        return first;
    }

    /// <summary>On its own side of the target, and above it: the steeper it would look down, the less that counts.</summary>
    Vector3 calcMoveTargetPosition(Vector3 goal)
    {
        var away = MathF.Min(MathF.Max(MathF.Abs(Transform.Position.Z - goal.Z), minDistance), maxDistance);
        var place = new Vector3(0, goal.Y + away * MathF.Atan(attackAngle * MathF.PI / 180), goal.Z + (Transform.Position.Z < goal.Z ? -away : away));
        if (Battle is not { } battle || battle.GetBoundsStageOut() is not { } stage)
            return place;
        place = battle.ClampStageOut(stage, place);
        return place with { X = 0, Y = MathF.Min(place.Y, stage.Center.Y + stage.Extents.Y) };
    }
}
