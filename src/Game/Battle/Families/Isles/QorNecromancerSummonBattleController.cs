using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>A shadow that acts when it is told.</summary>
public partial class QorNecromancerSummonBattleController : StandInBattleController
{
    /// <summary>By skill level; the others with the lamp that is made for its owner.</summary>
    public string[] m_CommandedAttackSkillNames = [], m_ExTapCommandedAttackSkillNames = [], m_ExNormalCommandedAttackSkillNames = [];

    public string m_SelfDamageSkillName = "";

    /// <summary>Share of its hit points that it loses with each turn.</summary>
    public float m_SelfDamageRate;

    public void GoCommandedAttackSkill(bool isExtra, bool isTap)
    {
        // As strong as the moment in which it is told, and not as the one in which it was called.
        if (GetParentBattleController() is { Moment: { } moment })
            (atkPower, sentIn) = (atkPower / (sentIn ?? 1) * moment, moment);
        var names = !isExtra ? m_CommandedAttackSkillNames : isTap ? m_ExTapCommandedAttackSkillNames : m_ExNormalCommandedAttackSkillNames;
        if (names.Length == 0
            || goSkill(names[Math.Clamp(parentSkillLevel - 1, 0, names.Length - 1)], true, false).Alive()?.Get<QorSkill2>() is not { } skill)
            return;
        SetNowMode(CharaMode.SecondSkill);
        StopRoutine(nameof(MonitorCommandedAttack));
        StartRoutine(nameof(MonitorCommandedAttack), MonitorCommandedAttack(skill));
    }

    /// <summary>It has grown thinner. Nothing softens that.</summary>
    public void SelfDamage()
    {
        if (m_SelfDamageRate <= 0 || hpPower <= 0)
            return;
        execDamage(Math.Max(MathF.Ceiling(GetMaxHp() * m_SelfDamageRate), 1), 0, false, BuffType.None, false, QorBattleDamageGUI.AnimeType.None,
            new(null, m_SelfDamageRate, PercentDamageType.MaxHP, null, AttributeType.None, PartsType.Body, Transform.Position,
                false, 1, null, Chance.Sure,
                useBlock: false, AttackFeature.None, allowReflect: false, nonStopRevival: false, nonStopRevivalLimitCount: 0), 0);
        goSkill(m_SelfDamageSkillName, false, false);
    }

    protected override void Join(QorBattleController2? owner)
    {
        if (owner is QorNecromancerPlayerBattleController caller && caller != null)
            caller.m_Summons.Add(this);
    }

    IEnumerator MonitorCommandedAttack(QorSkill2 skill)
    {
        while (skill != null && !skill.IsEnd() && nowMode == CharaMode.SecondSkill)
            yield return Wait.FrameEnd;
        if (nowMode == CharaMode.SecondSkill)
            SetNowMode(CharaMode.Standby);
    }
}
