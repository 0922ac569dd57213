/*
 * Holds what a summoner needs for its shadows: skill names by kind of attack, chances for
 * something special, and the timing and state of summons that cost it damage. A
 * QorNecromancerSummonBattleController hands itself to its owner's AddSummons when it joins, both
 * on a fresh start and after recovery from an interrupted battle.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Shadows step out, act, and take the blows for him.</summary>
[StillToCome]
public partial class QorNecromancerPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>
    /// Three separate instances, so tuning one leaves the others as they are.
    /// </summary>
    public SpecialRate m_PlayerSpecialRate = new(), m_NPCSpecialRate = new(), m_EvolvedSpecialRate = new();
    public List<string> m_TapSummonSkillNames = [];
    public List<string> m_TapSpecialSummonSkillNames = [];
    public List<string> m_NormalSummonSkillNames = [];
    public List<string> m_NormalSpecialSummonSkillNames = [];
    public List<string> m_CommandSummonSkillNames = [];
    public List<string> m_EndSummonSkillNames = [];
    /// <summary>
    /// These six match the six lists above one for one: tap, normal, command and end, with special
    /// variants for tap and normal.
    /// </summary>
    public List<string> m_ExTapSummonSkillNames = [], m_ExTapSpecialSummonSkillNames = [], m_ExNormalSummonSkillNames = [],
        m_ExNormalSpecialSummonSkillNames = [], m_ExCommandSummonSkillNames = [], m_ExEndSummonSkillNames = [];
    public float m_MaxWaitTimeOnCommandSummon = 30;
    public bool m_CheckCancelBeforeCommandSummon = true;
    public string m_SubstituteDamageSkillName = "";
    public string m_StartSelfDamageSummonSkillName = "";
    public string m_EndSelfDamageSummonSkillName = "";
    public bool m_InvalidRecovery = true;
    public string m_InvalidRecoverySkillName = "";
    public bool m_IsFailureDemeritSatanRecovery = true;
    /// <summary>
    /// Internal run state, unlike the public settings around it.
    /// </summary>
    internal List<QorNecromancerSummonBattleController> m_Summons = [];

    public bool m_CheckCancelCommandSummon;
    public float m_StartTimeOnSelfDamageSummon;
    public float m_AliveWaitTimeOnSelfDamageSummon;
    public float m_DeadWaitTimeOnSelfDamageSummon;
    public float m_EndTimeOnSelfDamageSummon;
    public bool m_RunDestroyOnSkillPreviewSelfDamageSummon;
    public bool m_InvalidRecoveryAddBlock;
    internal bool m_IsTapSkill;
    internal int m_UseSkillIndex;
    internal bool m_DoSelfDamageSummon;

    /// <summary>
    /// None is the zero value, so a SpecialRate that sets no mode forces neither outcome.
    /// </summary>
    public enum ForceMode
    {
        None = 0,
        ForceNormal = 1,
        ForceSpecial = 2,
    }

    /// <summary>How often something special comes.</summary>
    public class SpecialRate
    {
        public bool m_UseTextId = true;
        public int m_TextId;

        /// <summary>Without the text.</summary>
        public int m_DefaultPercent;

        public ForceMode m_ForceMode;
    }
}
