using System.Collections;
using Vantoria.Game.Battle.Families.MendingStreet;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>Bruin: Three somersaults, and down on the thin spot. Whether it is a great leap is decided before he runs. He gets up again.</summary>
public class QorFateBerserkerPlayerBattleController : FairRunner
{
    public LivesByLevel Lives = new();
    public Somersaults Leap = new();
    public QorCriticalSystem m_CriticalSystem = new();

    /// <summary>He does not stay in the middle of foes.</summary>
    public bool enableEscapeCollider;

    public override QorReviveController GetReviveController() => Lives.ReviveController;

    /// <summary>Whoever he runs into on his way has not been judged by the leap.</summary>
    public override int GetAtkCriticalPower() => nowMode == CharaMode.HitSkill ? base.GetAtkCriticalPower() : m_CriticalSystem.GetCriticalPower();

    public override string GetTapSKillName(int index) =>
        Great(m_CriticalSystem.GetCriticalTapSkillName(index)) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) =>
        Great(m_CriticalSystem.GetCriticalNormalSkillName(index)) ?? base.GetNormalSkillName(index);

    protected override IEnumerator Strike(int index, bool isTap)
    {
        if (!FindsFoe(weakPoint: true))
            yield break;
        m_CriticalSystem.Judge();
        FixedTargetLeftRightTransform(Attack.Hook.Position);
        TakeOff();
        Start(Great(m_CriticalSystem.GetCriticalDashSkillName()) ?? m_DashSkillName);
        yield return Attack.WaitTime(Leap.m_WaitTimeAfterDashSkill);
        Fly(Leap.InTheAir + Leap.m_AttackAnimationLength);
        yield return Attack.WaitTime(Leap.InTheAir);
        GoUsualSkill(index, isTap);
        yield return Attack.WaitTime(Leap.m_AttackAnimationLength + Leap.m_AfterEffectAnimationLength);
        TouchDown();
        if (enableEscapeCollider)
            Battle?.EscaleColisionCharacter(this);
    }

    /// <summary>Null for a leap like any other, and where there is nothing better.</summary>
    string? Great(string skill) => m_CriticalSystem.IsCritical() && skill != "" ? skill : null;
}
