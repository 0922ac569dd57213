/*
 * Gives the unit one configured buff each time a preview is set up or set up again, so that skills
 * can be shown against an enemy that has it. Both notifications run the same Initialize, which
 * hands the public fields to SetSkillBuff unchanged.
 */
namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Practice Bag: Stands in pictures of skills that are made for enemies with a certain effect.</summary>
public class QorDamageReflectForPreViewEnemyBattleController : QorEnemyBattleController2
{
    public BuffType m_BuffType;
    public int m_BuffCount;
    public float m_BuffPower;
    public int m_BuffLevel;
    public string m_BuffIdleSkillName = "", m_BuffInvalidSkillName = "", m_BuffBreakSkillName = "", m_BuffDamageSkillName = "",
        m_BuffAttackSkillName = "",
        m_BuffTurnEndSkillName = "";

    public override void NotifySetupPreView() => Initialize();

    public override void NotifyReSetupPreView() => Initialize();

    void Initialize()
    {
        // With None no buff is set, and the other fields have no effect.
        if (m_BuffType != BuffType.None)
        {
            SetSkillBuff(m_BuffType, QorBuff2.RestTurnTypes.Default, m_BuffCount, m_BuffPower, m_BuffLevel,
                m_BuffIdleSkillName, m_BuffInvalidSkillName,
                m_BuffBreakSkillName, m_BuffDamageSkillName, m_BuffAttackSkillName, m_BuffTurnEndSkillName, GetID(),
                AttributeType.None, NewAttributeType.None);
        }
    }
}
