/*
 * Lets the counter system see each hit before the damage step: one that it answers is refused, any
 * other goes on to the base class unchanged.
 */
namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Vetch: Another leaf stood there.</summary>
public class QorNINjaGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    public QorCounterSkillSystem m_CounterSkillSystem = new();

    /// <summary>
    /// The refusal takes the place of the base result, so nothing that base.execDamage does happens
    /// for an answered hit.
    /// </summary>
    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        m_CounterSkillSystem.Answers(this, addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);
}
