/*
 * Multiplies the inherited attack power by a rate asked of the flock at each call; every recovery
 * notice feeds the flock, whichever id it names.
 */
namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Tallow: Each healing brings a moth.</summary>
public partial class QorNightStarEnemyBattleController : QorRankUpEnemyBattleController
{
    public MothFlock papillons = new();

    public override float GetAtkPower() => base.GetAtkPower() * papillons.RateOf(this, skillLevel);

    public override void NotifyRecoveryHP(int useid, float recoveryValue)
    {
        base.NotifyRecoveryHP(useid, recoveryValue);
        papillons.AddPapillon(skillLevel);
    }
}
