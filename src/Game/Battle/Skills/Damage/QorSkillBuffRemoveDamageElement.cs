namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Takes effects away from the unit by chance, and may strike it then.</summary>
public class QorSkillBuffRemoveDamageElement : QorSkillDamageElement2
{
    public BuffType[] m_RemoveBuffs = [];

    /// <summary>Percent.</summary>
    public int m_RemoveBuffSuccessRate = 100;

    public bool m_RunDamageElement;

    /// <summary>Strikes only when the effects could be taken away.</summary>
    public bool m_RunDamageElementSuccess;

    public string m_RemoveBuffSuccessSkillName = "";
    public string m_RemoveBuffFailureSkillName = "";

    /// <summary>The skill that tells the outcome is a main skill.</summary>
    public bool m_IsMainSkillRemoveBuffResult;

    public bool m_IsInvalidReflect;

    /// <summary>The hit can't be dodged or miss.</summary>
    public bool m_CertainHit;

    protected override bool IsUseBlock() => !m_CertainHit;

    protected override bool IsInvalidReflect() => m_IsInvalidReflect;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange([m_RemoveBuffSuccessSkillName, m_RemoveBuffFailureSkillName]);
    }

    protected override void AddDamage(QorBattleController2 unit)
    {
        if (onceFlag)
            return;

        var succeeds = !QorSkillBuffElement2.IsVoid(GetTopOwnerBattleController()) && Rand.Range(0, 100) < m_RemoveBuffSuccessRate;
        if (succeeds)
            unit.DeleteSkillBuff(m_RemoveBuffs, isShow: true);
        unit.GoDirectSkill(succeeds ? m_RemoveBuffSuccessSkillName : m_RemoveBuffFailureSkillName, m_IsMainSkillRemoveBuffResult, false);
        if (m_RunDamageElement && (succeeds || !m_RunDamageElementSuccess))
            base.AddDamage(unit);
    }
}
