namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>How long a leap takes that turns over several times.</summary>
public class Somersaults
{
    /// <summary>
    /// Seconds of the run, until he leaves the ground in it, of one somersault, of the blow at the end, and until he has got over it.
    /// </summary>
    public float m_DashSkillAnimationLength, m_WaitTimeAfterDashSkill, m_RotationAnimationLength, m_AttackAnimationLength = .1f,
        m_AfterEffectAnimationLength = .35f;

    public int m_RotationCount = 3;

    internal float InTheAir => m_DashSkillAnimationLength - m_WaitTimeAfterDashSkill + m_RotationAnimationLength * m_RotationCount;
}
