namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>The attack that an enemy or a gimmick makes once, before the first turn.</summary>
public class QorLeadAttackSkillData : Component
{
    public string m_LeadAttackSkillName = "";

    internal bool m_IsDoneLeadAttackSkill;

    public string LeadAttackSkillName => m_LeadAttackSkillName;

    public bool IsDoneLeadAttackSkill { get => m_IsDoneLeadAttackSkill; set => m_IsDoneLeadAttackSkill = value; }
}
