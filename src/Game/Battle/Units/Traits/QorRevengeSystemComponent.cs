namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>While its unit has the revenge effect, it counters hits that it survives.</summary>
public partial class QorRevengeSystemComponent : QorCharacterComponentBase
{
    public string revengeSkillName = "", revengeCriticalSkillName = "";

    /// <summary>Kinds of attackers that are answered.</summary>
    public UnitType[] targetType = [UnitType.None];

    /// <summary>Effects under which the unit puts up with everything.</summary>
    public List<BuffType> m_CannotUseCounterByBuffTypes = [];

    public bool isMainSkill;

    public string GetAssetBundleNames() => revengeSkillName;

    public string GetCriticalSkillAssetBundleNames() => revengeCriticalSkillName;

    public bool GetIsMainSkill() => isMainSkill;

    public bool IsEnable() => userBC.Alive() is { } user && user.IsRunning() && user.GetBuff(BuffType.Revenge) != null;

    public bool CheckRevengeSkill(QorDamageData damage, QorAddDamageData addDamage)
    {
        if (addDamage.TopAssailantBc.Alive() is not { } assailant || !IsEnable() || assailant.GetID() == userBC!.GetID()
            || !damage.IsSuccessDamage || damage.DamageValue == 0)
        {
            return false;
        }
        // Two that avenge themselves would never end.
        if (userBC.GetSkillManager()?.nowSkillScr.Alive()?.Object.Get<QorSkill2Revenge>()?.isRevenge == true)
            return false;
        foreach (var effect in m_CannotUseCounterByBuffTypes)
        {
            if (userBC.GetBuff(effect) != null)
                return false;
        }
        return Array.IndexOf(targetType, assailant.myUnitType) >= 0;
    }
}
