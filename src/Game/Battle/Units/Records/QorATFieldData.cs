namespace Vantoria.Game.Battle.Units.Records;

/// <summary>Skills that show a unit's field taking a hit or giving way to it.</summary>
public class QorATFieldData : Component
{
    public string m_ShieldSkillName = "";
    public string m_BreakShieldSkillName = "";

    /// <summary>The shield skills run as main skills and interrupt the unit's own.</summary>
    public bool m_IsShieldSkillMain;

    public string ShieldSkillName => m_ShieldSkillName;

    public string BreakShieldSkillName => m_BreakShieldSkillName;

    public bool IsShieldSkillMain => m_IsShieldSkillMain;
}
