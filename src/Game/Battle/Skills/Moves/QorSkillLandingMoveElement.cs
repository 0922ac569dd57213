using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Looks for free ground ahead of its unit or behind it, and lets it jump there.</summary>
public class QorSkillLandingMoveElement : QorSkillBaseElement2
{
    /// <summary>Least height of the ground's normal: slopes up to 30°.</summary>
    const float SteepestGround = 0.866f;

    /// <summary>Above so many jump heights a drop takes longer.</summary>
    const float DeepDrop = 4;

    /// <summary>Runs for dead units, too.</summary>
    public bool runAtDead;

    /// <summary>Start of the search for ground, with Z ahead of the unit, and its depth.</summary>
    public Vector3 landingSearchPos = new(0, 5, -20);
    public float landingSearchHeight = 100;

    /// <summary>How far along the stage it is looked for, first to one side and then to the other.</summary>
    public Vector2 landingSearchWidth = new(-7, 3);

    /// <summary>Enemies and gimmicks are ground, and in the way.</summary>
    public bool hitEnemyAndGimmick;

    public float colliderHeight = 0.7f;

    /// <summary>
    /// Of the blow with which it lands. Where the free ground is too far from all foes for it, as on a board above them, the unit comes down where it
    /// was. 0: anywhere.
    /// </summary>
    public float landingReach;

    /// <summary>Above the higher end.</summary>
    public float jumpHeight = 5;

    /// <summary>Seconds before the jump, and of it.</summary>
    public float moveWaitTime, moveTime = 0.75f;

    /// <summary>The skill goes on until the unit has landed.</summary>
    public bool extendSkilEndTime;

    public string moveStartSkillName = "", movingSkillName = "", landingSkillName = "", landingFailedSkillName = "";

    /// <summary>Seconds before the landing at which its skill begins.</summary>
    public float landingStartTime = -0.2f;

    /// <summary>Rounder for wide jumps than for high ones; otherwise as set below.</summary>
    public bool autoAdjust = true;
    public EaseType moveEaseUP = EaseType.easeOutCirc, moveEaseDown = EaseType.easeInCirc;

    /// <summary>A long drop takes the whole time.</summary>
    public bool limitFallSpeed = true;

    MoveState moveState;
    Vector3 startPos, jumpTopPos, landPos;
    bool doneLandingSkill;

    float elapsed, riseTime, fallTime;

    /// <summary>The foe at whom it lands.</summary>
    int foe;

    /// <summary>From its first way to the one that ends at the next foe: at that time, and when it lands.</summary>
    Vector3 aside, fartherAside;
    float turnTime;

    /// <summary>The part of its unit's chase that is in both.</summary>
    Vector3 chased;

    public enum MoveState
    {
        None = 0,
        Ready = 1,
        Jump = 3,
        Fall = 4,
        End = 6,
    }

    /// <summary>A jump that is broken off ends without its skill.</summary>
    protected virtual bool AlwaysLands => false;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange([moveStartSkillName, movingSkillName, landingSkillName, landingFailedSkillName]);
    }

    public override void RunElement()
    {
        base.RunElement();
        if (!IsLive || moveState != MoveState.None || parentBattleController.Alive() is not { } unit || (!runAtDead && !unit.IsRunning())
            || QorBattleManager.Instance.Alive() is not { } battle)
        {
            return;
        }
        var isFound = battle.CalcLandingPosition(unit.mySkillManager, colliderHeight, landingSearchPos, landingSearchWidth.X, landingSearchWidth.Y,
            hitEnemyAndGimmick, landingSearchHeight, out landPos, true, true, SteepestGround, true);
        if (landingReach > 0 && !(isFound && Reaches(landPos)) && Reaches(unit.Transform.Position))
            (isFound, landPos) = (true, unit.Transform.Position with { X = 0 });
        if (!isFound)
        {
            moveState = MoveState.End;
            Log.Note("landing failed..");
            unit.GoDirectSkill(landingFailedSkillName, false, false);
            return;
        }
        (moveState, elapsed, doneLandingSkill, chased) = (MoveState.Ready, -moveWaitTime, false, unit.Chase);
        unit.GoDirectSkill(moveStartSkillName, false, false);

        bool Reaches(Vector3 place) => battle.enemyUnits.Exists(foe => foe.Alive()?.IsRunning() == true
            && Vector3.Distance(place, foe.GetTargetPoint()) < landingReach * (unit.mySkillManager.Alive()?.skillScaleSize ?? 1));
    }

    public override void UpdateElement()
    {
        base.UpdateElement();
        if (moveState is MoveState.None or MoveState.End || parentBattleController.Alive() is not { } unit)
            return;
        if (extendSkilEndTime && parentSkill.Alive() is { endTime: >= 0 } skill)
            skill.endTime = Math.Max(skill.endTime, skill.nowTime + 0.01f);
        if (unit.IsInHitStop())
            return;
        elapsed += Time.Frame;
        if (moveState == MoveState.Ready && elapsed >= 0)
            LeaveGround(unit);
        if (moveState is MoveState.Jump or MoveState.Fall)
            Fly(unit);
    }

    public override void StopElement()
    {
        base.StopElement();
        EndMove();
    }

    public override void EndElement()
    {
        base.EndElement();
        EndMove();
    }

    public override void Recycle()
    {
        base.Recycle();
        moveState = MoveState.None;
    }

    void LeaveGround(QorBattleController2 unit)
    {
        unit.GoDirectSkill(movingSkillName, false, false);
        if (unit.myRigidbody.Alive() is { } body)
        {
            body.UseGravity = false;
            if (!body.IsKinematic)
                body.Stop();
        }
        unit.SetColliderHit(false);

        startPos = unit.Transform.Position;
        jumpTopPos = jumpHeight <= 0 ? startPos
            : new(startPos.X, Math.Max(startPos.Y, landPos.Y) + jumpHeight, (startPos.Z + landPos.Z) / 2);
        riseTime = jumpHeight <= 0 ? 0 : moveTime / 2;
        var isDeep = jumpHeight <= 0 || jumpTopPos.Y - landPos.Y > DeepDrop * jumpHeight;
        fallTime = isDeep && (autoAdjust || limitFallSpeed) ? moveTime : moveTime / 2;
        (moveState, elapsed) = (riseTime > 0 ? MoveState.Jump : MoveState.Fall, 0);
        (foe, aside, fartherAside, turnTime) = (unit.GetEnemyTargetID(), Vector3.Zero, Vector3.Zero, 0);
    }

    /// <summary>Where it is beside its first way.</summary>
    Vector3 Aside => Maths.Lerp(aside, fartherAside, Math.Min((elapsed - turnTime) / (riseTime + fallTime - turnTime), 1));

    /// <summary>Somebody else has felled the foe: it lands as near to the next one.</summary>
    void TurnTo(QorBattleController2 unit, QorBattleController2 next)
    {
        var gap = Math.Abs(landPos.Z + fartherAside.Z - (QorSkillPoolManager.Instance.GetBattleController(foe)?.GetTargetPoint().Z ?? landPos.Z));
        foe = next.GetID();
        var way = Math.Abs(next.GetTargetPoint().Z - unit.Transform.Position.Z);
        if (way > QorSkill2.FarthestNext || unit.mySkillManager.Alive() is not { } manager)
            return;
        unit.FixedTargetLeftRightTransform(next.GetTargetPoint());
        if (QorBattleManager.Instance.CalcLandingPosition(manager, colliderHeight, landingSearchPos with { Z = (way - gap) / manager.skillScaleSize },
            landingSearchWidth.X, landingSearchWidth.Y, hitEnemyAndGimmick, landingSearchHeight, out var place, true, true, SteepestGround, true))
            (aside, fartherAside, turnTime) = (Aside, place - landPos, elapsed);
    }

    void Fly(QorBattleController2 unit)
    {
        if (!doneLandingSkill && elapsed < riseTime + fallTime && unit.NextAfter(foe) is { } next)
            TurnTo(unit, next);
        var farther = new Vector3(0, 0, unit.ChaseSince(ref chased).Z);
        (aside, fartherAside) = (aside + farther, fartherAside + farther);
        if (elapsed < riseTime)
        {
            unit.Transform.Position = Aside + On(startPos, jumpTopPos, elapsed / riseTime,
                Ease(moveEaseUP, EaseType.easeOutCirc, EaseType.easeOutSine));
            return;
        }
        moveState = MoveState.Fall;
        var fallen = elapsed - riseTime;
        unit.Transform.Position = Aside + On(jumpTopPos, landPos, Math.Min(fallen / fallTime, 1),
            Ease(moveEaseDown, EaseType.easeInCirc, EaseType.easeInSine));
        if (fallen >= fallTime - Math.Max(landingStartTime, 0))
            Land(unit);
        if (fallen >= fallTime)
            EndMove();
    }

    /// <summary>Interpolates evenly along the stage, and with the easing in height.</summary>
    static Vector3 On(Vector3 from, Vector3 to, float share, EaseType ease) =>
        new(from.X, Maths.Lerp(from.Y, to.Y, Tween.Ease(ease, share)), Maths.Lerp(from.Z, to.Z, share));

    EaseType Ease(EaseType set, EaseType wide, EaseType high) => !autoAdjust ? set
        : Math.Abs(startPos.Z - landPos.Z) > Math.Abs(startPos.Y - landPos.Y) ? wide : high;

    void Land(QorBattleController2 unit)
    {
        if (doneLandingSkill)
            return;
        doneLandingSkill = true;
        unit.GoDirectSkill(landingSkillName, false, false);
    }

    void EndMove()
    {
        var wasFlying = moveState is MoveState.Jump or MoveState.Fall;
        if (moveState != MoveState.None)
            moveState = MoveState.End;
        if (!wasFlying || parentBattleController.Alive() is not { } unit)
            return;
        unit.Transform.Position = unit.Transform.Position with { X = landPos.X };
        if (unit.myRigidbody.Alive() is { } body)
            body.UseGravity = true;
        if (!unit.IsRunning())
            return;
        unit.EndCarrying();
        if (AlwaysLands)
            Land(unit);
    }
}
