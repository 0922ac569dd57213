namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>A shadow that acts when it is told.</summary>
[StillToCome]
public partial class QorNecromancerSummonBattleController : QorSummonBattleController2
{
    public OverwriteSetting m_PlayerOverwriteSetting;
    public OverwriteSetting m_NPCOverwriteSetting;
    public UnitFeature[] m_AlignUnitFeature = [];
    public float m_AlphaFadeTargetAlpha = 1;
    public float m_AlphaFadeAnimationTime = 0.1f;
    public bool m_StartColliderHit = true;
    public bool m_RecoveryColliderHit = true;
    public List<string> m_PlayerCommandedAttackSkillNames = [];
    public List<string> m_NPCCommandedAttackSkillNames = [];
    public List<string> m_ExPlayerTapCommandedAttackSkillNames = [];
    public List<string> m_ExPlayerNormalCommandedAttackSkillNames = [];
    public BuffType[] m_AllowBuffs = [];
    public Vector3 m_MinHpScale = new(1, 1, 1);
    public Vector3 m_MaxHpScale = new(1, 1, 1);
    public Vector3 m_ScalingSpeed = new(1, 1, 1);
    public float m_MaxHpRateOnScaling = 1;
    public string m_SubstituteDamageSkillName = "";
    public string m_SelfDamageSkillName = "";
    public bool m_InvalidRecovery = true;
    public string m_InvalidRecoverySkillName = "";
    public bool m_IsFailureDemeritSatanRecovery = true;
    public byte m_PlayerType;
    public Vector3 m_ToScale = new(1, 1, 1);
    public float m_HpRate = 1;
    public float m_AtkRate = 1;

    internal float m_StartAlpha;
    internal float m_AlphaFadeRunTime;
    internal bool m_IgnoreSkillScale;
    internal float m_MinHpRateOnScaling;
    internal int m_SubstituteDamagePriority;
    internal float m_PlayerSelfDamageRate;
    internal float m_NPCSelfDamageRate;
    internal bool m_InvalidRecoveryAddBlock;
    internal bool m_AlphaFaded;
    internal float m_ElapsedTime;
    internal bool m_IsExSkill;
    internal bool m_IsTapSkill;
    internal int m_DestroyTurnCount;

    /// <summary>What a shadow is worth to one kind of owner.</summary>
    public class OverwriteSetting
    {
        /// <summary>Turns until it goes; 0 for never.</summary>
        public int m_DestroyTurnCount;

        public float m_HpRate = 1, m_AtkRate = 1;
    }
}
