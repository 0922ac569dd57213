namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Cures its unit of effects, or frees it from good ones.</summary>
public class QorSkillRecoveryBuffElement : QorSkillBaseElement2
{
    public RecoveryType m_RecoveryType;

    /// <summary>Has no effect in a party with a member that forbids healing.</summary>
    public bool m_IsDemeritSatan;

    /// <summary>Starts on the unit when something could be taken away.</summary>
    public string m_SuccessSkillName = "";
    public bool m_IsSuccessSkillMain;

    public enum RecoveryType
    {
        None = 0,
        RandomOne = 1,
        PositiveBuffAll = 2,
        NegativeBuffAll = 3,
    }

    /// <summary>Kinds of effects that the unit wears, each as often as it wears it.</summary>
    internal static BuffType[] TypesOf(QorBattleController2 unit, Func<BuffType, bool> which) =>
        [.. unit.buffStatus.Select(buff => buff.buffType).Where(which)];

    public override void GetAssetBundles(List<string> list)
    {
        if (m_SuccessSkillName != "" && !list.Contains(m_SuccessSkillName))
            list.Add(m_SuccessSkillName);
    }

    public override void RunElement()
    {
        if (!IsLive || parentBattleController.Alive() is not { } unit || IsDemeritSatan())
            return;
        BuffType[] types = m_RecoveryType switch
        {
            RecoveryType.NegativeBuffAll => TypesOf(unit, QorBuff2.IsBadBuff),
            RecoveryType.PositiveBuffAll => TypesOf(unit, QorBuff2.IsGoodBuff),
            RecoveryType.RandomOne when TypesOf(unit, QorBuff2.IsBadBuff) is { Length: > 0 } bad => [bad[Rand.Range(0, bad.Length)]],
            _ => [],
        };
        if (types.Length > 0 && unit.DeleteSkillBuff(types, true) && m_SuccessSkillName != "")
            unit.GoDirectSkill(m_SuccessSkillName, m_IsSuccessSkillMain, false);
    }

    bool IsDemeritSatan() => m_IsDemeritSatan && QorBattleManager.Instance.Alive()?.IsExistInParty((int)Job.Satan) == true;
}
