using System.Collections;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>Sirocco: Runs in, and hops back before it gets too hot.</summary>
public class QorFateAssasinPlayerBattleController : ThereAndBack
{
    /// <summary>First skill of his dash after a tap.</summary>
    public string m_TapDashSkillName = "";
    public float m_WaitTimeAfterTapDashSkill;

    protected override IEnumerator Strike(int index, bool isTap)
    {
        if (!FindsFoe())
            yield break;
        FixedTargetLeftRightTransform(Attack.Hook.Position);
        TakeOff();
        Start(isTap ? m_TapDashSkillName : m_DashSkillName);
        yield return Attack.WaitTime(isTap ? m_WaitTimeAfterTapDashSkill : m_WaitTimeAfterDashSkill);
        yield return Attack.WaitTime(Dash());
        Start(GetNormalSkillName(index));
        yield return Home.Leave(this);
    }
}
