namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Vetch: Another leaf stood there.</summary>
public class QorNINjaGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    public QorCounterSkillSystem m_CounterSkillSystem = new();

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (addDamageData.TopAssailantBc.Alive() is not { } assailant
            || !m_CounterSkillSystem.UseCounterSkill(this, assailant, addDamageData.AttackFeature))
            return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);
        NotifyBlock(NotifyBlockType.BattleController, addDamageData.Hitpos);
        if (!IsSkillInterval())
        {
            KeepEnemyTarget(assailant.GetID());
            goSkill(m_CounterSkillSystem.GetCounterSkillName(skillLevel), true, false);
        }
        return QorDamageData.Refused(NotifyBlockType.BattleController);
    }
}
