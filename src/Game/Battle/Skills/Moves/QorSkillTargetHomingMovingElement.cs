using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Slides its unit to a place just before or behind the target, at its own height unless it follows the target's, and may bring it back.</summary>
public class QorSkillTargetHomingMovingElement : QorSkillBaseElement2
{
    const float LeastCap = 0.001f;

    public MoveType moveType = MoveType.HoraizonGo;

    /// <summary>Distance behind the target; below 0 before it.</summary>
    public float moveOffsetLength;

    /// <summary>Measured from the target's surface.</summary>
    public bool addEnemyTargetPointRadius = true;

    /// <summary>Large targets count as no larger; 0 for without a limit.</summary>
    public float addEnemyTargetRadiusMax;

    public float moveMinLength, moveMaxLength = 10;

    /// <summary>The unit looks at the target.</summary>
    public bool changeDirection;

    /// <summary>Down out of the air, or up to a ledge: it leads to where the target stands.</summary>
    public bool findsHeight;

    /// <summary>Seconds there, at the target, and back.</summary>
    public float goMoveTime = 1, moveWaitTime = 1, returnMoveTime = 1;
    public EaseType goMoveEaseType = EaseType.linear, returnMoveEaseType = EaseType.linear;

    Routine? moving;

    /// <summary>Seconds of the present slide.</summary>
    float gone;

    /// <summary>Where that ends, and the part of its owner's chase that is in it.</summary>
    Vector3 end, chased;

    public enum MoveType
    {
        HoraizonGo = 1,
        HoraizonGoAndReturn = 2,
    }

    public override void RunElement()
    {
        if (!IsLive || parentSkill.Alive() == null || parentSkillManagerScr == null || parentBattleController.Alive() is not { } owner)
            return;
        StopRoutine(moving);
        if (QorSkillPoolManager.Instance.GetBattleController(owner.GetEnemyTargetID()) is { } target)
            moving = StartRoutine(Move(owner, target));
    }

    /// <summary>The unit stays where it is when the skill ends.</summary>
    public override void EndElement()
    {
        base.EndElement();
        StopRoutine(moving);
    }

    IEnumerator Move(QorBattleController2 owner, QorBattleController2 target)
    {
        var (start, wait) = (owner.Transform.Position, moveWaitTime);
        end = FindEnd(owner, target);
        yield return StartRoutine(Slide(owner, start, goMoveTime, goMoveEaseType, target.GetID()));
        if (gone < goMoveTime && owner.NextAfter(target.GetID()) is { } next)
        {
            // The way home has to begin in time, so nothing is left of the stay.
            end = FindEnd(owner, next);
            yield return StartRoutine(Slide(owner, owner.Transform.Position, goMoveTime - gone + wait, EaseType.linear));
            wait = 0;
        }
        if (moveType != MoveType.HoraizonGoAndReturn)
        {
            // Its blow may come later, and the foe be thrown away until then.
            while (owner != null && parentSkill.Alive()?.HasBlowLeft == true)
            {
                owner.Transform.Position += ChaseOf(owner);
                yield return Wait.FrameEnd;
            }
            yield break;
        }
        yield return StartRoutine(Slide(owner, end, wait, EaseType.linear));
        (var there, end) = (end, start);
        yield return StartRoutine(Slide(owner, there, returnMoveTime, returnMoveEaseType, isHomeward: true));
    }

    Vector3 FindEnd(QorBattleController2 owner, QorBattleController2 target)
    {
        chased = owner.Chase;
        var start = owner.Transform.Position;
        var aim = target.GetTargetPoint() with { Y = start.Y };
        if (changeDirection && owner.isTargetPos)
        {
            owner.FixedTargetLeftRightTransform(aim);
            parentSkill!.myObjectTracer.Alive()?.UpdateTracer();
        }
        var way = aim + Maths.Normal(aim - start) * GetOffset(owner) - start;
        var end = start + Maths.Normal(way) * Math.Clamp(way.Length(), moveMinLength, moveMaxLength);
        return findsHeight ? end with { Y = target.Transform.Position.Y } : end;
    }

    Vector3 ChaseOf(QorBattleController2 owner) => owner.ChaseSince(ref chased) is var way && findsHeight ? way : way with { Y = 0 };

    float GetOffset(QorBattleController2 owner)
    {
        if (!addEnemyTargetPointRadius)
            return moveOffsetLength;
        var radius = owner.GetEnemyTargetRadius();
        if (addEnemyTargetRadiusMax > LeastCap)
            radius = Math.Min(radius, addEnemyTargetRadiusMax);
        return moveOffsetLength >= 0 ? moveOffsetLength + radius : moveOffsetLength - radius;
    }

    /// <summary>Before it was struck: what is left of the skill goes to the next one.</summary>
    bool IsFelledByOthers(QorBattleController2 owner, int target) =>
        target != 0 && parentSkill.Alive()?.HasBlowLeft == true && owner.NextAfter(target) != null;

    /// <summary>Stands still while the unit does for the weight of a blow.</summary>
    /// <param name="target">It ends at once when somebody else fells that one.</param>
    IEnumerator Slide(QorBattleController2 owner, Vector3 from, float time, EaseType ease, int target = 0, bool isHomeward = false)
    {
        for (gone = 0; gone < time && owner != null;)
        {
            if (IsFelledByOthers(owner, target))
                yield break;
            if (!isHomeward)
                end += ChaseOf(owner);
            if (!owner.IsInHitStop())
            {
                gone += Time.Frame;
                owner.Transform.Position = Maths.Lerp(from, end, Tween.Ease(ease, Math.Min(gone / time, 1)));
            }
            yield return Wait.FrameEnd;
        }
        if (owner == null)
            yield break;
        owner.Transform.Position = end;
        // Tapped in flight, it would fly on with its old speed, away from the blow.
        owner.Halt();
    }
}
