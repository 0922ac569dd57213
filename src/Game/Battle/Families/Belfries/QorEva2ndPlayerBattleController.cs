using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Gable: Every attack ends in a jump: up, and down on the thin spot of a foe with all that he has built on.</summary>
public partial class QorEva2ndPlayerBattleController : QorEvaPlayerBattleController
{
    /// <summary>Start of a strike that doesn't begin in flight; z is ahead.</summary>
    public Vector3 backJumpOffset;
    public float backJumpTime;
    public EaseType backJumpEase = EaseType.linear;

    /// <summary>Range of the kick by skill level. Before farther foes the tower comes down at this distance.</summary>
    public float[] kickRangeByLevel = [5, 5, 10, 10, 15];

    /// <summary>Skills by skill level; the second ones belong to the special weapon.</summary>
    public string[] kickSkillNames = new string[5], thunderSpearSkillNames = new string[5];

    /// <summary>How he gets off again; with that weapon there is no need.</summary>
    public string endKickSkillName = "";

    /// <summary>Seconds before the jump.</summary>
    public float readyWaitTime;

    public float jumpHeight, jumpTime;
    public EaseType jumpEase = EaseType.linear;

    /// <summary>Seconds of the jump after which he comes down at once.</summary>
    public float jumpWaitTime;

    public float kickTime = .1f;
    public EaseType kickEase = EaseType.easeInQuart;

    /// <summary>Distance of the landing place from the point of aim.</summary>
    public Vector3 adjustPosition;

    public SafeJump Home = new();
    public ItemCheckData itemCheckData = new();

    internal KickState kickState;

    public enum KickState
    {
        None = 0,
        Waiting = 1,
        Jump = 2,
        Kick = 3,
        End = 4,
    }

    string GetFinishSkillName(int useSkillIndex) =>
        (IsEquippingSpecialWeapon() ? thunderSpearSkillNames : kickSkillNames).ElementAtOrDefault(useSkillIndex) ?? "";

    protected override IEnumerator Strike(int index, bool isTap)
    {
        kickState = KickState.Waiting;
        yield return CutIn(isTap);
        GoUsualSkill(index, isTap);
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        Attack.TakeItems(itemCheckData.Mode, itemCheckData.HitRadius);
        if (!isTap)
        {
            Attack.Mover.Move(Transform.Position, Transform.Position + Ahead(backJumpOffset), backJumpTime, backJumpEase);
            yield return Attack.WaitMove();
        }
        yield return SkillEnd();
        if (UnitOf(targetId)?.IsRunning() != true)
            SearchingTarget();
        var kicks = isTargetPos;
        if (kicks)
            yield return Kick(index, isTap);
        yield return Home.Leave(this, isOnFoe: kicks);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => kickState = KickState.None;
    }

    IEnumerator Kick(int index, bool isTap)
    {
        yield return Attack.WaitTime(readyWaitTime);
        kickState = KickState.Jump;
        // In a flight he looks ahead, also past a foe behind him.
        FixedTargetLeftRightTransform(GetKickTargetPosition());
        var (from, range) = (Transform.Position, kickRangeByLevel.ElementAtOrDefault(index));
        var way = GetKickTargetPosition() - from;
        var isNear = (way with { Y = FoundTargets.HeightTo(way.Y, isTap) }).Length() <= range;
        Attack.Mover.Move(from, Goal(), jumpTime, jumpEase);
        Attack.Mover.Arc(jumpHeight, jumpTime, jumpEase);
        yield return Attack.WaitTime(jumpWaitTime);

        kickState = KickState.Kick;
        // The foe may have moved meanwhile.
        Attack.Mover.Move(Transform.Position, Goal(), kickTime, kickEase);
        yield return Attack.WaitMove();
        goSkill(GetFinishSkillName(index), true, false);
        yield return Attack.WaitBlow();

        kickState = KickState.End;
        if (!IsEquippingSpecialWeapon())
            goSkill(endKickSkillName, true, false);

        Vector3 Goal() =>
            (isNear ? GetKickTargetPosition() : from + Ahead(new(0, 0, range))) + Ahead(adjustPosition) * (powerUpSweets ? GetPowerUpScale() : 1);
    }

    /// <summary>The last known place when the foe is gone.</summary>
    Vector3 GetKickTargetPosition() =>
        (UnitOf(targetId) is { } target && target.IsRunning() ? target.GetAimTransform(Transform.Position, BodyData?.idList).Position
            : targetPos) with { X = 0 };

    Vector3 Ahead(Vector3 way) => CheckRightDirection() ? way : way with { Z = -way.Z };
}
