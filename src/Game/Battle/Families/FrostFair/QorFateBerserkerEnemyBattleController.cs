/*
 * Turns the normal attack into a timed leap. GoNormalSkill starts the Strike coroutine, which
 * judges the critical once, plays the dash skill, sends the body along an arc and starts the
 * inherited blow shortly before the move ends. GetAtkCriticalPower reads the same critical system,
 * so the dash and the attack's power follow one judgement.
 */
using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>Hushed Bruin: Leaps with three somersaults, and goes back to its own side. It gets up again.</summary>
public class QorFateBerserkerEnemyBattleController : QorRevivalEnemyBattleController
{
    public string m_DashSkillName = "";
    public Somersaults Leap = new();
    public QorCriticalSystem m_CriticalSystem = new();

    /// <summary>Distance from the foe to the landing place: this side of the foe when z is below 0.</summary>
    public Vector3 m_MoveToOffsetPosition;

    public float m_MoveTargetHeight;
    public EaseType m_MoveEaseType = EaseType.easeInQuart;

    public override int GetAtkCriticalPower() => m_CriticalSystem.GetCriticalPower();

    public override void GoNormalSkill()
    {
        // Stays down during the attack; the Ended handler added in CreationStep raises it again.
        m_BackPositionOverLine.ManualSkillEndFlag = false;
        Attack.Play(Strike());
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Attack.Ended += () => m_BackPositionOverLine.ManualSkillEndFlag = true;
    }

    IEnumerator Strike()
    {
        if (UnitOf(targetId) is not { } foe)
            yield break;
        m_CriticalSystem.Judge();
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        var great = m_CriticalSystem.IsCritical() ? m_CriticalSystem.GetCriticalDashSkillName() : "";
        GoDirectSkill(great != "" ? great : m_DashSkillName);
        yield return Attack.WaitTime(Leap.m_WaitTimeAfterDashSkill);

        var (place, offset) = (Transform.Position, m_MoveToOffsetPosition * (GetSkillManager()?.skillScaleSize ?? 1));
        // The offset is meant for a foe at higher Z and mirrored otherwise: from Z 5 towards a foe
        // at 0, an offset of -1 becomes 1, so the landing is at 1, on the near side.
        var goal = targetPos + (targetPos.Z < place.Z ? offset with { Z = -offset.Z } : offset);
        if (foe is QorPlayerBattleController2 member)
            goal.Y -= member.colliderHeight;
        var time = Leap.InTheAir + Leap.m_AttackAnimationLength;
        Attack.Mover.Move(place, goal with { X = 0 }, time, m_MoveEaseType);
        Attack.Mover.Arc(m_MoveTargetHeight, time, m_MoveEaseType);
        yield return Attack.WaitTime(Leap.InTheAir);
        // Needs base, as this class's own override would start Strike again.
        base.GoNormalSkill();
        yield return Attack.WaitTime(Leap.m_AttackAnimationLength + Leap.m_AfterEffectAnimationLength);
    }
}
