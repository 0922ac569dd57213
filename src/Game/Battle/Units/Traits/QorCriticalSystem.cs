namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Decides once for a whole attack whether it is critical, and has other skills for those that are.</summary>
public class QorCriticalSystem : UnitPart
{
    const int Critical = 10000, Penetrating = 20000;

    /// <summary>Added critical rate, of 10000.</summary>
    public int m_AddCriticalPower;

    /// <summary>A critical attack also goes through defence.</summary>
    public bool m_IsPenetration;

    /// <summary>Skills by skill level.</summary>
    public List<string> m_CriticalTapSkillNames = [], m_CriticalNormalSkillNames = [], m_CriticalLeftNormalSkillNames = [];

    public string m_CriticalDashSkillName = "", m_CriticalHitSkillName = "";

    /// <summary>Critical rate from the last judgement. A pet has its master's until he strikes again.</summary>
    [Lasts("critical_rate"), Passing(WithBattle = true)]
    int m_CriticalPower;

    public void SetAddCriticalPower(int addCriticalPower) => m_AddCriticalPower = addCriticalPower;

    /// <summary>Has to be called before the skill of an attack is chosen.</summary>
    public void Judge()
    {
        // Excludes the unit's own addition, which is this method's result.
        var chance = Unit is QorPlayerBattleController2 player ? player.GetAtkCriticalPower(false) : 0;
        m_CriticalPower = Rand.Range(0, Chance.Sure) >= chance + m_AddCriticalPower ? 0 : m_IsPenetration ? Penetrating : Critical;
    }

    public bool IsCritical() => m_CriticalPower != 0;

    public int GetCriticalPower() => m_CriticalPower;

    public string GetCriticalTapSkillName(int index) => At(m_CriticalTapSkillNames, index);

    public string GetCriticalNormalSkillName(int index) => At(m_CriticalNormalSkillNames, index);

    public string GetCriticalLeftNormalSkillName(int index) => At(m_CriticalLeftNormalSkillNames, index);

    public string GetCriticalDashSkillName() => m_CriticalDashSkillName;

    public string GetCriticalHitSkillName() => m_CriticalHitSkillName;

    static string At(List<string> names, int index) => (uint)index < names.Count ? names[index] : "";
}
