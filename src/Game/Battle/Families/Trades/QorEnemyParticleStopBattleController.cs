/*
 * Pauses the listed particle systems when a hit stop starts and plays them when it ends, after the
 * base has handled each notice.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Frost Lamp: Its particles pause together with it during a hit stop.</summary>
public class QorEnemyParticleStopBattleController : QorEnemyBattleController2
{
    public ParticleSystem?[] stopParticleLists = [];

    public override void NotifyStartHitStop()
    {
        base.NotifyStartHitStop();
        PauseParticle(true);
    }

    public override void NotifyEndHitStop()
    {
        base.NotifyEndHitStop();
        PauseParticle(false);
    }

    public void PauseParticle(bool sw)
    {
        foreach (var particles in stopParticleLists)
        {
            // Empty slots in the list are allowed and skipped.
            if (particles == null)
                continue;
            // False calls Play on each system, also on one that was not running before the hit
            // stop.
            if (sw)
                particles.Pause();
            else
                particles.Play();
        }
    }
}
