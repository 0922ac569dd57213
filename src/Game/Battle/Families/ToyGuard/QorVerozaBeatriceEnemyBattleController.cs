using System.Collections;

namespace Vantoria.Game.Battle.Families.ToyGuard;

/// <summary>Static: Some of its attacks charge it: sparks run over it until another one has let them go.</summary>
public partial class QorVerozaBeatriceEnemyBattleController : QorEnemyBattleController2
{
    public ParticleSystem[] ps = [];

    internal PARTICLE_STATE ParticleState = PARTICLE_STATE.STOP;

    public enum PARTICLE_STATE
    {
        PLAY = 0,
        STOP = 1,
        PAUSE = 2,
    }

    /// <summary>Number of the attack with which it also opens a wave.</summary>
    const int Charge = 2;

    /// <summary>Null for an attack after which it is as before.</summary>
    bool? IsCharged => normalSkillIndex switch
    {
        Charge or 4 => true,
        3 or 5 => false,
        _ => null,
    };

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        if (IsCharged is not { } isCharged)
            return;
        StopRoutine(nameof(UpdateLightningEffect));
        StartRoutine(nameof(UpdateLightningEffect), UpdateLightningEffect(isCharged));
    }

    /// <summary>Charged by its first attack as by any other of that kind: the next one lets go.</summary>
    public override void SetDoneLeadAttackSkill()
    {
        base.SetDoneLeadAttackSkill();
        normalSkillIndex = Charge;
        UpdateParticle(PARTICLE_STATE.PLAY);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (IsRunning())
            return;
        StopRoutine(nameof(UpdateLightningEffect));
        UpdateParticle(PARTICLE_STATE.STOP);
    }

    public override void RecoveryAfter()
    {
        base.RecoveryAfter();
        if (IsCharged == true && IsRunning())
            UpdateParticle(PARTICLE_STATE.PLAY);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        UpdateParticle(PARTICLE_STATE.STOP);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (ParticleState == PARTICLE_STATE.PLAY && IsInHitStop())
            UpdateParticle(PARTICLE_STATE.PAUSE);
        else if (ParticleState == PARTICLE_STATE.PAUSE && !IsInHitStop())
            UpdateParticle(PARTICLE_STATE.PLAY);
    }

    /// <summary>The lightning ends with the attack.</summary>
    IEnumerator UpdateLightningEffect(bool isPlay)
    {
        while (GetSkillManager() is { } skills && (skills.nowSkillFlag || IsInHitStop()))
            yield return Wait.FrameEnd;
        UpdateParticle(isPlay ? PARTICLE_STATE.PLAY : PARTICLE_STATE.STOP);
    }

    void UpdateParticle(PARTICLE_STATE state)
    {
        if (ps.Length > 0)
            ParticleState = state;
        foreach (var sparks in ps)
        {
            switch (state)
            {
                case PARTICLE_STATE.PLAY:
                    sparks.Play();
                    break;
                case PARTICLE_STATE.STOP:
                    sparks.Stop(clear: !IsRunning());
                    break;
                case PARTICLE_STATE.PAUSE:
                    sparks.Pause();
                    break;
            }
        }
    }
}
