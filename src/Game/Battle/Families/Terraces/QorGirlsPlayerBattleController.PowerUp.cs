/*
 * Handles her growth by sweets and the two particle effects that go with it, one for the grown
 * state and one for idling. NortifyLoaded looks up rates and nodes; StartBodyScalingIn and
 * StartBodyScalingOut then switch m_IsPowerUp. LateStep compares the model's alpha with Faintest
 * in every step and turns the effects on or off to match, so a hidden model shows none. Hit stops
 * pause both effects, and retry, continue and destruction reset them. Most of the event handlers
 * do nothing beyond their base call unless enabledGirlsSystem is set.
 */
namespace Vantoria.Game.Battle.Families.Terraces;

// What sweets do to her, and what is seen of it.
public partial class QorGirlsPlayerBattleController
{
    /// <summary>A fainter model counts as gone.</summary>
    const float Faintest = 0.01f;

    /// <summary>Whether all of it is there.</summary>
    public bool TrySetUp()
    {
        // Each half is remembered once it succeeds, so a further call only repeats what is
        // missing. The node is looked for even when the rates fail.
        getRateFinished = getRateFinished || TryGetPowerUpRate();
        getNodeFinishded = getNodeFinishded || TryGetPowerUpNode();
        return getRateFinished && getNodeFinishded;
    }

    public bool TryGetPowerUpRate()
    {
        // The table holds percent: 150 and 120 become 1.5 and 1.2. With fewer than two numbers the
        // old rates stay.
        if (Tables.Alive()?.GetIntArrayFromTextStartupData(powerUpRateID, '$') is not [var hp, var atk, ..])
            return false;
        (powerUpRateHP, powerUpRateAtk) = (hp * 0.01f, atk * 0.01f);
        return true;
    }

    public bool TryGetPowerUpNode()
    {
        powerUpEffect = GetAvatar()?.GetNode(powerUpEffectName)?.Object.Get<QorAvatarParticleScaling>();
        if (powerUpEffect == null)
            return false;
        // Finding the node also resets her to not grown and clears the effect, which is one more
        // reason why TrySetUp doesn't repeat it after a success.
        m_IsPowerUp = false;
        StopPowerUpEffect(true);
        return true;
    }

    /// <summary>
    /// False for an empty name, a missing node or a node without particles. The same
    /// AvatarNodeParticles is kept, and its list is filled anew.
    /// </summary>
    public bool TryGetIdleNode() => !string.IsNullOrEmpty(m_IdleEffectName) && GetAvatar()?.GetNode(m_IdleEffectName) is { } node
        && (m_IdleEffect ??= new()).GetParticles(node);

    public override void StartBodyScalingIn(PowerUpType powtype, bool instant)
    {
        m_IsPowerUp = true;
        if (!enabledGirlsSystem)
        {
            base.StartBodyScalingIn(powtype, instant);
            return;
        }
        if (!IsRunning())
            return;
        SetPowerUp(powerUpRateHP, powerUpRateAtk, 1);
        // If she has already grown, a further sweet only sets the rates again and makes sure that
        // the effect plays; the scaling isn't repeated unless instant is asked for.
        if (!powerUpSweets || instant)
        {
            SetPowerUpSweets(true);
            if (instant)
                setBodyScaling(GrownBody, GrownSkills);
            else
                StartBodyScaling("BodyScalingIn", GrownBody, GrownBody, GrownSkills);
        }
        // The player whose transform she uses grows along at once, without the animation. The
        // comparison with this keeps her from calling herself without end.
        if (GetTransformOwnerPlayerBattleController() is { } owner && owner != this)
            owner.StartBodyScalingIn(powtype, true);
        PlayPowerUpEffect();
    }

    public override void StartBodyScalingOut(bool instant)
    {
        base.StartBodyScalingOut(instant);
        // Cleared before the effect stops, or the next LateStep would start it again.
        m_IsPowerUp = false;
        if (enabledGirlsSystem)
            StopPowerUpEffect(false);
    }

    public void InitializePowerUpEffect(bool isPowerUp)
    {
        m_IsPowerUp = isPowerUp;
        if (isPowerUp)
            PlayPowerUpEffect();
        else
            StopPowerUpEffect(true);
    }

    public void PlayPowerUpEffect()
    {
        // Enabled serves as the mark for a running effect. Calls in every frame therefore do
        // something only when the state changes, here as in StopPowerUpEffect.
        if (powerUpEffect.Alive() is not { Enabled: false } effect)
            return;
        effect.Enabled = true;
        effect.EmissonON();
    }

    /// <param name="immediateClear">Also takes away what flies already.</param>
    public void StopPowerUpEffect(bool immediateClear)
    {
        if (powerUpEffect.Alive() is not { Enabled: true } effect)
            return;
        effect.EmissonOff();
        if (immediateClear)
            effect.Clear();
        effect.Enabled = false;
    }

    public void ResumePowerUpEffect()
    {
        // Tied to m_IsPowerUp, so the end of a hit stop can't start the effect on a woman who
        // hasn't grown.
        if (m_IsPowerUp)
            powerUpEffect.Alive()?.Play();
    }

    public void PausePowerUpEffect()
    {
        if (m_IsPowerUp)
            powerUpEffect.Alive()?.Pause();
    }

    public void UpdatePowerUpEffect(Color modelColor)
    {
        if (!m_IsPowerUp)
            return;
        // Fading out leaves m_IsPowerUp alone, so the effect returns by itself once alpha is 0.01
        // or more.
        if (modelColor.A >= Faintest)
            PlayPowerUpEffect();
        else
            StopPowerUpEffect(true);
    }

    public void UpdateIdleEffect(Color modelColor)
    {
        if (modelColor.A >= Faintest)
        {
            m_IdleEffect?.EmissonON();
        }
        else
        {
            m_IdleEffect?.EmissionOFF();
            m_IdleEffect?.Clear();
        }
    }

    /// <summary>It goes on with the first frame in which she is seen.</summary>
    public void InitializeIdleEffect()
    {
        // Leaves the systems playing but empty and without emission, so UpdateIdleEffect only has
        // to switch emission on.
        m_IdleEffect?.Play();
        m_IdleEffect?.EmissionOFF();
        m_IdleEffect?.Clear();
    }

    public void ResumeIdleEffect() => m_IdleEffect?.Play();

    public void PauseIdleEffect() => m_IdleEffect?.Pause();

    /// <summary>Models without such nodes never get any: one look at each is enough.</summary>
    public override void NortifyLoaded()
    {
        base.NortifyLoaded();
        if (!enabledGirlsSystem)
            return;
        setUpFinished = TrySetUp();
        m_GetIdleEffectNodeFinishded = TryGetIdleNode();
    }

    public override void NotifyStartHitStop()
    {
        base.NotifyStartHitStop();
        if (!enabledGirlsSystem)
            return;
        PauseIdleEffect();
        PausePowerUpEffect();
    }

    public override void NotifyEndHitStop()
    {
        base.NotifyEndHitStop();
        if (!enabledGirlsSystem)
            return;
        ResumeIdleEffect();
        ResumePowerUpEffect();
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        ResetEffects(false);
    }

    public override void NotifyBattleDestroy()
    {
        base.NotifyBattleDestroy();
        ResetEffects(false);
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        base.NotifyBattleContinue(powerUpFlag);
        // Unlike after a retry, she may go on grown here, and the effect follows the flag.
        ResetEffects(powerUpFlag);
    }

    protected override void LateStep()
    {
        base.LateStep();
        // One found node is enough to go on, since the update methods pass over an effect that is
        // missing.
        if (!enabledGirlsSystem || !m_GetIdleEffectNodeFinishded && !getNodeFinishded || GetAvatar() is not { } avatar)
            return;
        var color = avatar.GetNowModelColor();
        UpdateIdleEffect(color);
        UpdatePowerUpEffect(color);
    }

    void ResetEffects(bool isPowerUp)
    {
        if (!enabledGirlsSystem)
            return;
        InitializePowerUpEffect(isPowerUp);
        InitializeIdleEffect();
    }

    /// <summary>All particles of one node of a model and of what hangs from it.</summary>
    public class AvatarNodeParticles
    {
        public List<ParticleSystem> m_Particles = [];

        public bool GetParticles(Transform node)
        {
            m_Particles = [.. node.Object.GetAllBelow<ParticleSystem>()];
            return m_Particles.Count > 0;
        }

        public void Play() => Each(static particles =>
        {
            // Systems already playing are left alone, so resuming doesn't disturb them.
            if (!particles.Playing)
                particles.Play(false);
        });

        public void Pause() => Each(static particles =>
        {
            if (particles.Playing)
                particles.Pause(false);
        });

        public void Stop() => Each(static particles => particles.Stop(false, clear: true));

        public void Clear() => Each(static particles => particles.Clear(false));

        public void EmissionOFF() => Each(static particles => particles.EmissionOn = false);

        public void EmissonON() => Each(static particles => particles.EmissionOn = true);

        void Each(Action<ParticleSystem> act)
        {
            foreach (var particles in m_Particles)
            {
                // The list is only filled by GetParticles, so an entry may be gone by now; it is
                // skipped and the others still get their turn.
                if (particles != null)
                    act(particles);
            }
        }
    }
}
