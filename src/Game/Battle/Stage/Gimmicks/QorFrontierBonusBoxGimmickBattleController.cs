/*
 * Counts hits instead of passing their damage on: execDamage gives the base zero amounts, and a
 * hit that qualifies raises damageCount and hands the number still missing to Tell.
 */
namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A money box that opens after some good knocks.</summary>
public class QorFrontierBonusBoxGimmickBattleController : FrontierCounter
{
    public int damageCountMAX = 1;

    /// <summary>Seconds after a knock in which no other one counts.</summary>
    public float damageIntervalTime;

    [Lasts("fr_damage_cnt")]
    internal int damageCount;

    float sparedUntil;

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        var counts = Time.Now >= sparedUntil && Counts(addDamageData.TopAssailantBc.Alive());
        var result = base.execDamage(0, 0, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI, addDamageData, 0);
        if (counts)
        {
            // Only a counted hit restarts the pause, so uncounted ones never prolong it.
            sparedUntil = Time.Now + damageIntervalTime;
            // With damageCountMAX at 3 and a fresh count, successive counted hits pass 2, 1 and 0.
            Tell(damageCountMAX - ++damageCount);
        }
        return result;
    }
}
