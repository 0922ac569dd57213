namespace Vantoria.Game.Battle.Stage;

// Particles in front of the camera, and those of the waves.
public partial class QorWaveStage
{
    List<Camera>? cameraParticleCameras;

    /// <summary>Plays only the camera particles with this id.</summary>
    public virtual void SetCameraParticle(int cameraParticleID)
    {
        foreach (var particle in cameraParticles)
        {
            if (particle == null)
                continue;
            if (particle.particleID == cameraParticleID)
                particle.Play();
            else
                particle.Stop();
        }
    }

    public virtual void ResetCameraParticle()
    {
        foreach (var particle in cameraParticles)
            particle.Alive()?.Stop();
    }

    /// <summary>The cameras that draw the particles in front of the main camera.</summary>
    List<Camera> GetCameraParticleCameras()
    {
        if (cameraParticleCameras is not null)
            return cameraParticleCameras;
        cameraParticleCameras = [];
        foreach (var particle in cameraParticles)
        {
            if (particle != null && particle.GetAbove<Camera>() is { } camera && !cameraParticleCameras.Contains(camera))
                cameraParticleCameras.Add(camera);
        }
        return cameraParticleCameras;
    }

    public void SetCameraParticleCameraVisible(bool sw)
    {
        foreach (var camera in GetCameraParticleCameras())
            camera.Alive()?.Enabled = sw;
    }

    public void SetBgParticle(bool sw)
    {
        QorBattleManager.Instance.Alive()?.PlayCameraParticle(sw);
        foreach (var stage in waveStages)
            stage.Alive()?.PlayWaveParticle(sw);
    }
}
