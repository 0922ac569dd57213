/*
 * Gourds stand in for her on two separate paths. execDamage covers a blow that would take her last
 * hit points, and CheckDeadOutBlock covers a fall. Both draw on m_Baloons, play the same
 * substitute skill and report UnitFeature, and both leave the outcome to the usual rules if no
 * gourd takes it.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Gourda: Gourds swell around her. A hit that would defeat her, or a fall out of the stage, destroys the oldest gourd instead.</summary>
public class QorMikuVadirol2018PlayerBattleController : QorHatsunePlayerBattleController
{
    public int m_OverCriticalPower = 1000;

    /// <summary>Played when a gourd takes something for her.</summary>
    public string m_SubstituteBaloonSkillName = "";

    internal readonly StandIns<QorMM2018BaloonSummonBattleController> m_Baloons = new();

    public override int GetOverCriticalPower() => Math.Clamp(m_OverCriticalPower, 0, Chance.Sure);

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        // The order matters: SubstituteDamage spends a gourd, so it comes last and is reached only
        // by a blow that would defeat her while nothing else protects her. With hpPower 500, a
        // blow of 499 goes to the base and one of 500 goes to the gourd. No gourd, or one that
        // fails, also leads to the base.
        if (alldamage < hpPower || IsMuteki() || IsEnabledSweetsShield()
            || m_Baloons.Foremost?.SubstituteDamage(addDamageData).IsSuccessDamage != true)
            return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);
        goSkill(m_SubstituteBaloonSkillName, false, false);
        NotifyBlock(NotifyBlockType.UnitFeature, addDamageData.Hitpos);
        return QorDamageData.Refused(NotifyBlockType.UnitFeature);
    }

    public override NotifyBlockType CheckDeadOutBlock()
    {
        // Asked first, so that no gourd is spent on a fall that the base already blocks.
        if (base.CheckDeadOutBlock() is not NotifyBlockType.None and var block)
            return block;
        if (!m_Baloons.TakeFall(this))
            return NotifyBlockType.None;
        goSkill(m_SubstituteBaloonSkillName, false, false);
        return NotifyBlockType.UnitFeature;
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        // This method is no iterator, so the flag is set at the call itself, before the returned
        // routine takes its first step.
        if (CheckSpecualWeapon())
            ReduceCriticalData.Alive()?.ignoreReduceCritical = true;
        return base.NotifyBattleInitialize();
    }
}
