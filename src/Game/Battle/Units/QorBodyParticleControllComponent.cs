namespace Vantoria.Game.Battle.Units;

/// <summary>Plays the particles around a unit's body, and halts them with the unit.</summary>
public class QorBodyParticleControllComponent : QorCharacterComponentBase
{
    const string ResumeKey = "body_particle_state";

    /// <summary>Prepared.</summary>
    public ParticleSystem[] ps = [];

    public bool StartPlay;

    internal PARTICLE_STATE ParticleState = PARTICLE_STATE.STOP;

    public enum PARTICLE_STATE
    {
        PLAY = 0,
        STOP = 1,
        PAUSE = 2,
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        ps = Object.GetAllBelow<ParticleSystem>(inactive: true);
    }

    public bool IsEnable() => userBC.Alive()?.IsRunning() == true;

    public void UpdateParticleState(PARTICLE_STATE state) => throw new NotImplementedException();

    public void Resume(string key) => throw new NotImplementedException();

    public void Recovery(string key) => throw new NotImplementedException();

    public void OnChangedCharaMode(CharaMode oldMode) => throw new NotImplementedException();
}
