/*
 * Replaces the unit's drop with a pressing skill for a limited number of uses. Heat fills the
 * count at battle start, retry, continue, wave setup and preview restart; IsHot asks for uses left
 * and a special weapon; startDeviceMoveDrop spends one. While hot, the normal and tap skill names
 * come from a table of their own.
 */
using System.Collections;
using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.WashingLine;

/// <summary>Starch: With the iron that is made for him he presses foes flat where others only drop, a few times in each wave.</summary>
public class QorErwinSmithPlayerBattleController : QorRozorizPlayerBattleController2
{
    public int m_RestraintWeaponMaxUsageCount;

    /// <summary>By skill level: the skill that he uses instead of falling, and the strike before it.</summary>
    public List<string> m_RestraintWeaponSkillNames = [], m_TapAndNormalSkillNamesByRestraintWeapon = [];

    /// <summary>Uses in this wave.</summary>
    [Lasts("restraintWeaponUsageCount", Late = true)]
    internal int m_RestraintWeaponUsageCount;

    bool IsHot => m_RestraintWeaponUsageCount > 0 && SpecialWeapon != null;

    public override QorNpcBuff? GetSpecialBuffAbility() =>
        SpecialWeapon != null ? new(QorNpcBuff.Types.AttackOnTitanErwinTrick, m_RestraintWeaponMaxUsageCount, charaJob, charaNpcFlag: true) : null;

    public override string GetNormalSkillName() => IsHot ? Pressed : base.GetNormalSkillName();

    public override string GetTapSkillName() => IsHot ? Pressed : base.GetTapSkillName();

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        Heat();
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        Heat();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        OnBattleInitialize.Add(Heat);
        OnBattleRetry.Add(Heat);
        OnContinue.Add(_ => Heat());
    }

    protected override IEnumerator startDeviceMoveDrop()
    {
        if (!IsHot)
        {
            yield return base.startDeviceMoveDrop();
            yield break;
        }
        endWireShot();
        yield return Attack.WaitTime(rotatoinAttackEndTime);
        ResetDirLockTime();
        SetDirMode(DirMode.TargetEnemy, false);
        FixedTargetLeftRightTransform(GetEnemyTargetPoint());
        // The battle may end during the wait above, so a use is spent only while it goes on and is
        // not yet won. With a maximum of 2, two drops press and the third goes to the base class.
        if (!IsBattle() || Battle is not { } battle || battle.CheckWinGeneral())
            yield break;
        m_RestraintWeaponUsageCount--;
        // Level 1 reads entry 0. Without a living skill to give its interval, the wait lasts
        // skillEndWaitTime.
        var played = goSkill(m_RestraintWeaponSkillNames.ElementAtOrDefault(skillLevel - 1), true, false)?.Get<QorSkill2>();
        yield return Attack.WaitTime(played.Alive()?.intervalTime ?? skillEndWaitTime);
    }

    /// <summary>
    /// Looked up by deviceAttackIndex, not by skill level; past the end it gives an empty name.
    /// </summary>
    string Pressed => m_TapAndNormalSkillNamesByRestraintWeapon.ElementAtOrDefault(deviceAttackIndex) ?? "";

    void Heat() => m_RestraintWeaponUsageCount = m_RestraintWeaponMaxUsageCount;
}
