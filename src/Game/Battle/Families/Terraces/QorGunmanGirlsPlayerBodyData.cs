using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Of a body that blows bubbles: its targets, its skills, and its counter-attack.</summary>
public class QorGunmanGirlsPlayerBodyData : QorAssetBundleCollection
{
    /// <summary>Where in its arc the way past a foe begins: from 0.5 it only falls.</summary>
    public float m_HeightFromValuemForITweenSystem;

    /// <summary>By skill level: of the first bubble, by tap and in later turns, and of the three that follow.</summary>
    public List<string> m_1stTapSkillNames = [], m_1stAttackSkillNames = [], m_2ndAttackSkillNames = [], m_MoveAttackSkillNames = [],
        m_3rdAttackSkillNames = [];

    /// <summary>The targets that the third one passes.</summary>
    public QorSkillTargetSelector m_MoveAttackSkillTargetSelector = new();

    /// <summary>Seconds on that way, and the height of its arc.</summary>
    public float m_MoveTimeMoveAttackSkill, m_HeightMoveAttackSkill;
    public EaseType m_MoveEaseTypeMoveAttackSkill = EaseType.linear, m_HeightEaseTypeMoveAttackSkill = EaseType.linear;

    /// <summary>The targets of the first two.</summary>
    public QorSearchTargetTriangle m_SearchTargetTriangle = new();

    public QorCounterSkillSystem m_CounterSkillSystem = new();

    public string Get1stAttackSkillName(bool isTapSkill, int useSkillIndex) =>
        (isTapSkill ? m_1stTapSkillNames : m_1stAttackSkillNames).ElementAtOrDefault(useSkillIndex) ?? "";

    public string Get2ndAttackSkillName(int useSkillIndex) => m_2ndAttackSkillNames.ElementAtOrDefault(useSkillIndex) ?? "";

    public string GetMoveAttackSkillName(int useSkillIndex) => m_MoveAttackSkillNames.ElementAtOrDefault(useSkillIndex) ?? "";

    public string Get3rdAttackSkillName(int useSkillIndex) => m_3rdAttackSkillNames.ElementAtOrDefault(useSkillIndex) ?? "";

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(m_CounterSkillSystem.AssetNames);
    }
}
