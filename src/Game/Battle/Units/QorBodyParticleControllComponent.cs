/*
 * Drives all particle systems in ps as one group and keeps their shared state in ParticleState.
 * Each frame it pauses or plays them with the unit's hit stop, while the unit's events save,
 * restore or reset the state. Listen subscribes to those events from EnableStep or SetUp,
 * whichever first finds a unit, and DisableStep undoes it.
 */
namespace Vantoria.Game.Battle.Units;

/// <summary>Plays the particles around a unit's body, and halts them with the unit.</summary>
public class QorBodyParticleControllComponent : QorCharacterComponentBase
{
    const string ResumeKey = "body_particle_state";

    /// <summary>Prepared.</summary>
    public ParticleSystem[] ps = [];

    /// <summary>
    /// Chooses the state at creation, and again when a mode change resets the particles.
    /// </summary>
    public bool StartPlay;

    internal PARTICLE_STATE ParticleState = PARTICLE_STATE.STOP;

    /// <summary>The unit whose events this component is subscribed to.</summary>
    QorBattleController2? heard;

    public enum PARTICLE_STATE
    {
        PLAY = 0,
        STOP = 1,
        PAUSE = 2,
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        UpdateParticleState(StartPlay ? PARTICLE_STATE.PLAY : PARTICLE_STATE.STOP);
    }

    protected override void EnableStep() => Listen();

    protected override void FrameStep()
    {
        // Stopped particles stay stopped; without this check the next frame would start them,
        // since below only PLAY and PAUSE are chosen.
        if (ParticleState == PARTICLE_STATE.STOP || userBC.Alive() is not { } unit)
            return;
        var wanted = unit.IsInHitStop() ? PARTICLE_STATE.PAUSE : PARTICLE_STATE.PLAY;
        if (wanted != ParticleState)
            UpdateParticleState(wanted);
    }

    protected override void DisableStep()
    {
        // Unsubscribes from heard, not userBC, because SetUp can replace userBC after the handlers
        // were added.
        if (heard.Alive() is { } unit)
        {
            unit.OnResume.Remove(Resume);
            unit.OnRecovery.Remove(Recovery);
            unit.OnChangedCharaMode.Remove(OnChangedCharaMode);
        }
        heard = null;
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        ps = Object.GetAllBelow<ParticleSystem>(inactive: true);
    }

    /// <summary>A component on a body gets its unit only after it was enabled.</summary>
    public override void SetUp(QorBattleController2 bc)
    {
        base.SetUp(bc);
        if (Running)
            Listen();
    }

    public bool IsEnable() => userBC.Alive()?.IsRunning() == true;

    public void UpdateParticleState(PARTICLE_STATE state)
    {
        // Without systems ParticleState keeps its value.
        if (ps.Length == 0)
            return;
        foreach (var system in ps)
        {
            switch (state)
            {
                case PARTICLE_STATE.PLAY:
                    system.Play();
                    break;
                case PARTICLE_STATE.STOP:
                    system.Stop();
                    break;
                case PARTICLE_STATE.PAUSE:
                    system.Pause();
                    break;
            }
        }
        ParticleState = state;
    }

    /// <summary>
    /// Stores true only for PLAY, so a state saved as PAUSE or STOP comes back from Recovery as
    /// STOP.
    /// </summary>
    public void Resume(string key) => QorBattleResume.Instance.Alive()?.SetBool(key + ResumeKey, ParticleState == PARTICLE_STATE.PLAY);

    public void Recovery(string key)
    {
        if (QorBattleResume.Instance.Alive() is { } store)
            UpdateParticleState(store.GetBool(key + ResumeKey) ? PARTICLE_STATE.PLAY : PARTICLE_STATE.STOP);
    }

    /// <summary>A skill that was cut off by the end of a wave has not halted what it began.</summary>
    public void OnChangedCharaMode(CharaMode oldMode)
    {
        // Decided by the current mode, not oldMode. With StartPlay set, a running unit in line
        // gives PLAY and one not running gives STOP; a running unit in another mode changes
        // nothing.
        if (userBC.Alive() is { } unit && (unit.nowMode.IsInLine() || !unit.IsRunning()))
            UpdateParticleState(StartPlay && unit.IsRunning() ? PARTICLE_STATE.PLAY : PARTICLE_STATE.STOP);
    }

    void Listen()
    {
        // A live heard means the handlers are already added, so a second call can't subscribe
        // twice.
        if (heard.Alive() != null || userBC.Alive() is not { } unit)
            return;
        heard = unit;
        unit.OnResume.Add(Resume);
        unit.OnRecovery.Add(Recovery);
        unit.OnChangedCharaMode.Add(OnChangedCharaMode);
    }
}
