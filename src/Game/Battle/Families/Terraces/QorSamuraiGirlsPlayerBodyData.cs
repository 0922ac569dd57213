using MoveParameter = Vantoria.Game.Battle.Units.Traits.Attacks.Dashes.MoveParameter;
using SkillTargetSetMode = Vantoria.Game.Battle.Units.Traits.Attacks.Dashes.SkillTargetSetMode;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Of a body that passes through its foes: its targets, its movement, and its skills.</summary>
public partial class QorSamuraiGirlsPlayerBodyData : QorAssetBundleCollection
{
    /// <summary>Where in its arc a dash begins: from 0.5 it only falls.</summary>
    public float m_HeightFromValueForITweenSystem;

    /// <summary>The targets of the first dash, and of the second.</summary>
    public DashSearch m_Search1stAttack = new(), m_Search2ndAttack = new();

    public MoveParameter m_Move1stAttack = new(), m_Move2ndAttack = new();

    /// <summary>By skill level: of the first dash, by tap and in later turns, and of the second.</summary>
    public List<string> m_1stTapSkillNames = [], m_1stAttackSkillNames = [], m_2ndAttackSkillNames = [];

    /// <summary>First strike without a target.</summary>
    public List<string> m_1stSukaSkillNames = [];

    public SkillTargetSetMode m_SkillTargetSetMode1stAttack, m_SkillTargetSetMode2ndAttack;

    /// <summary>Counter-attack on the unit that has hit her.</summary>
    public QorCounterSkillSystem m_CounterSkillSystem = new();

    /// <summary>After the counter-attack another one follows.</summary>
    public bool m_Enabled2ndCounter;
    public List<string> m_2ndCounterSkillNames = [];

    /// <summary>When the attack ends inside another collider, the unit moves out of it.</summary>
    public bool m_EnableEscapeCollider;

    public string Get1stAttackSkillName(bool isTapSkill, int useSkillIndex) =>
        (isTapSkill ? m_1stTapSkillNames : m_1stAttackSkillNames).ElementAtOrDefault(useSkillIndex) ?? "";

    public string Get1stSukaSkillName(int useSkillIndex) => m_1stSukaSkillNames.ElementAtOrDefault(useSkillIndex) ?? "";

    public string Get2ndAttackSkillName(int useSkillIndex) => m_2ndAttackSkillNames.ElementAtOrDefault(useSkillIndex) ?? "";

    /// <summary>Levels beyond the list use its last skill.</summary>
    public string Get2ndCounterSkillName(int skillLevel) =>
        m_2ndCounterSkillNames.Count == 0 ? "" : m_2ndCounterSkillNames[Math.Clamp(skillLevel - 1, 0, m_2ndCounterSkillNames.Count - 1)];

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(m_CounterSkillSystem.AssetNames);
    }
}
