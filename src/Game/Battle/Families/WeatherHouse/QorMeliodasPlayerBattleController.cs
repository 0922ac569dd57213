/*
 * Offers incoming damage, direct or by percent, to one counter skill system before the unit takes
 * it. If that answers, the base is skipped and the caller gets a refused result. Bullets the unit
 * spawns go to the same system for aiming.
 */
namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Gust: The great ones get their own blow back.</summary>
public class QorMeliodasPlayerBattleController : Qor7SinPlayerBattleController
{
    public QorCounterSkillSystem fullCounter = new();

    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        fullCounter.Answers(this, addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddDamage(addDamageData);

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData) =>
        fullCounter.Answers(this, addDamageData) ? QorDamageData.Refused(NotifyBlockType.BattleController) : base.AddPercentDamage(addDamageData);

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        fullCounter.Aim(this, bulletID);
    }
}
