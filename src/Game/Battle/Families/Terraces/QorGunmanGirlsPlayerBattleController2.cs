/*
 * Lets the counter system of her body decide about each blow. A blow that it accepts is blocked
 * and answered with a skill, whose bullet NotifySpawnedBullet then places; any other takes the
 * usual damage path.
 */
namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Pearl: Answers every blow with a bubble, straight at her target.</summary>
public class QorGunmanGirlsPlayerBattleController2 : QorGirlsPlayerBattleController
{
    QorGunmanGirlsPlayerBodyData? Body => GetAvatar()?.GetAvatarBody()?.Object.Get<QorGunmanGirlsPlayerBodyData>();

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        // Without a living assailant or a counter system on the body, the blow does its normal
        // damage.
        if (addDamageData.TopAssailantBc.Alive() is not { } assailant || Body?.m_CounterSkillSystem is not { } counter
            || !counter.UseCounterSkill(this, assailant, addDamageData.AttackFeature))
        {
            return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);
        }
        NotifyBlock(NotifyBlockType.BattleController, addDamageData.Hitpos);
        // During a skill interval the blow is still refused, only no bubble answers it.
        if (!IsSkillInterval())
        {
            // Set before the skill starts, so the target is known when its bullet spawns.
            counter.SetTargetId(GetEnemyTargetID());
            GoAnswer(counter.GetCounterSkillName(skillLevel));
        }
        return QorDamageData.Refused(NotifyBlockType.BattleController);
    }

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        // A bullet that Aim takes on is moved right to the target's point.
        if (Body?.m_CounterSkillSystem.Aim(this, bulletID) is { } bubble)
            bubble.Transform.Position = GetEnemyTargetPoint();
    }

    public override void NortifySetupNextWaveState()
    {
        base.NortifySetupNextWaveState();
        Body?.m_CounterSkillSystem.Initialize();
    }
}
