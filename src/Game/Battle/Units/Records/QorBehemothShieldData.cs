namespace Vantoria.Game.Battle.Units.Records;

/// <summary>Skills that show hits on a unit behind a behemoth's shield.</summary>
public class QorBehemothShieldData : Component
{
    public string m_ShieldSkillName = "";

    /// <summary>Skill for the last hit that the shield takes.</summary>
    public string m_BreakShieldSkillName = "";

    public string ShieldSkillName => m_ShieldSkillName;

    public string BreakShieldSkillName => m_BreakShieldSkillName;
}
