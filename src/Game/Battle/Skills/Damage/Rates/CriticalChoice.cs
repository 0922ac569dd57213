namespace Vantoria.Game.Battle.Skills.Damage.Rates;

/// <summary>Rate and strength of a critical hit, and the skill that follows it.</summary>
public class CriticalChoice
{
    /// <summary>A super critical element draws between super and over critical for each blow.</summary>
    public QorCriticalData.Type m_CriticalType = QorCriticalData.Type.Critical;

    /// <summary>Chance of a super critical hit, in ten-thousandths.</summary>
    public int m_SuperCriticalRate;

    public CriticalRateMode m_CriticalRateMode;

    /// <summary>Critical rate for the modes other than the default, in ten-thousandths.</summary>
    public int m_CriticalRate = Chance.Sure;

    public BuffType[] m_TargetBuffList = [];
    public List<QorBattleHpGUI.RareType> m_TargetRareType = [];

    /// <summary>Skill that the target plays after a critical hit.</summary>
    public string m_ExtraCriticalSkillName = "";

    public string m_OverwriteSuperCriticalSkillName = "";

    public enum CriticalRateMode
    {
        Default = 0,
        Add = 1,
        Overwrite = 2,
        OverwriteIfHaveTargetBuff = 3,
        OverwriteIfTargetRareType = 4,
    }

    public void AddSkills(List<string> list) => list.AddRange([m_ExtraCriticalSkillName, m_OverwriteSuperCriticalSkillName]);

    public QorCriticalData.Type DrawType() =>
        m_CriticalType == QorCriticalData.Type.SuperCritical ? GetSuperCriticalLottery(m_SuperCriticalRate) : m_CriticalType;

    static QorCriticalData.Type GetSuperCriticalLottery(int rate) =>
        Rand.Range(0, Chance.Sure) < rate ? QorCriticalData.Type.SuperCritical : QorCriticalData.Type.OverCritical;

    /// <summary>Critical rate in ten-thousandths, for a hit of this kind.</summary>
    public int GetRate(QorCriticalData.Type type, int ofSkill, QorBattleController2? assailant, QorBattleController2? unit)
    {
        var rate = type switch
        {
            QorCriticalData.Type.SuperCritical => assailant.Alive()?.GetSuperCriticalPower() ?? 0,
            QorCriticalData.Type.OverCritical => assailant.Alive()?.GetOverCriticalPower() ?? 0,
            QorCriticalData.Type.Critical => ofSkill,
            _ => 0,
        };
        return m_CriticalRateMode switch
        {
            CriticalRateMode.Add => rate + m_CriticalRate,
            CriticalRateMode.Overwrite => m_CriticalRate,
            CriticalRateMode.OverwriteIfHaveTargetBuff when HasBuff(unit, m_TargetBuffList) => m_CriticalRate,
            CriticalRateMode.OverwriteIfTargetRareType when IsOfRarity(unit, m_TargetRareType) => m_CriticalRate,
            _ => rate,
        };
    }

    public void StartExtraSkill(QorDamageData damageData, QorCriticalData? criticalData, QorBattleController2? unit)
    {
        if (unit == null || criticalData == null || m_ExtraCriticalSkillName == "" || !damageData.IsSuccessDamage || !criticalData.IsCriticalAttack())
            return;
        unit.GoDirectSkill(criticalData.type == QorCriticalData.Type.SuperCritical ? m_OverwriteSuperCriticalSkillName : m_ExtraCriticalSkillName,
            false, false);
    }

    internal static bool HasBuff(QorBattleController2? unit, BuffType[] buffs) =>
        unit != null && buffs.Any(buff => buff != BuffType.None && unit.GetBuff(buff) != null);

    internal static bool IsOfRarity(QorBattleController2? unit, List<QorBattleHpGUI.RareType> rarities) =>
        unit != null && rarities.Contains((QorBattleHpGUI.RareType)unit.rare);
}
