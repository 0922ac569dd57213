/*
 * Extends the time stop of the base stage to its bullet spawns and particle systems, which pause
 * in StartTimeStop and play again in EndTimeStop. The spawns must have been collected by
 * editorSetup, inactive ones included.
 */
namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>The stage of a wave whose particles also pause when time is stopped.</summary>
public class QorStageParticleStop : QorStage2
{
    /// <summary>Prepared.</summary>
    public QorStageBulletSpawn?[] stageBulletSpawns = [];

    protected override void editorSetup()
    {
        base.editorSetup();
        stageBulletSpawns = GetAllBelow<QorStageBulletSpawn>(inactive: true);
    }

    public override void StartTimeStop()
    {
        base.StartTimeStop();
        // A spawn may be gone since it was collected, so each is checked before the call.
        foreach (var spawn in stageBulletSpawns)
            spawn.Alive()?.StartTimeStop();
        foreach (var system in myParticleSystems)
        {
            if (system != null)
                system.Pause();
        }
    }

    public override void EndTimeStop()
    {
        base.EndTimeStop();
        foreach (var spawn in stageBulletSpawns)
            spawn.Alive()?.EndTimeStop();
        foreach (var system in myParticleSystems)
        {
            if (system != null)
                system.Play();
        }
    }
}
