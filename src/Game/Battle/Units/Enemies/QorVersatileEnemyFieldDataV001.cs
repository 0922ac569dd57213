namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Renews lost buffs of its unit instead of attacking.</summary>
public class QorVersatileEnemyFieldDataV001 : QorVersatileEnemyFieldData
{
    public MonitorBuffType m_MonitorBuffType;
    public List<BuffType> m_MonitoredBuffTypes = [];

    /// <summary>Percent of its turns in which it looks.</summary>
    public int m_MonitorBuffRate = 100;

    /// <summary>Skills for an expired buff; only the first one is played.</summary>
    public List<string> m_SkillNamesForBuffExpired = [];

    public enum MonitorBuffType
    {
        None = 0,
        ExpiredAnyOne = 1,
        ExpiredAll = 2,
    }

    public override IEnumerable<string> GetAssetBundleNames() => m_SkillNamesForBuffExpired.Where(name => name != "");

    public override string ChooseSkill(QorVersatileEnemyBattleController unit)
    {
        if (m_MonitorBuffType == MonitorBuffType.None || m_MonitoredBuffTypes.Count == 0 || Rand.Range(0, 100) >= m_MonitorBuffRate)
            return "";
        var lost = m_MonitoredBuffTypes.Count(type => unit.GetBuff(type) == null);
        return lost >= (m_MonitorBuffType == MonitorBuffType.ExpiredAll ? m_MonitoredBuffTypes.Count : 1)
            ? m_SkillNamesForBuffExpired.FirstOrDefault("") : "";
    }
}
