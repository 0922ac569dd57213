namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Fades the colours of an effect while its manager ends it.</summary>
public class QorParticleFadeOutController : Component
{
    /// <summary>Colours of the materials.</summary>
    public List<string> m_PropertyNames = ["_TintColor"];

    /// <summary>Share of the manager's fade in which the colours are gone.</summary>
    public float m_FadeOutTimeRate = 1;

    public float m_MinFadeOutAlpha;

    /// <summary>Effects are drawn half as strong as their alpha says, so this is full strength.</summary>
    public float m_MaxFadeOutAlpha = 0.5f;

    State m_State;

    QorParticleManager? m_ParticleManager;
    Renderer[] m_Renderers = [];

    /// <summary>Seconds, and the game time of the beginning.</summary>
    float m_FadeOutTime, m_StartFadeOutTime;

    public enum State
    {
        None = 0,

        /// <summary>Waits for the manager's fade.</summary>
        Monitor = 1,

        FadeOut = 2,
    }

    protected override void StartStep()
    {
        m_ParticleManager = Get<QorParticleManager>();
        if (m_ParticleManager != null)
            m_FadeOutTime = m_ParticleManager.fadeOutTime * m_FadeOutTimeRate;
        m_Renderers = Object.GetAllBelow<Renderer>(inactive: true);
        m_State = State.Monitor;
    }

    protected override void FrameStep()
    {
        if (m_State == State.Monitor && m_ParticleManager.Alive()?.GetMode() == 1)
            (m_State, m_StartFadeOutTime) = (State.FadeOut, Time.Now);
    }

    protected override void LateStep()
    {
        if (m_State != State.FadeOut)
            return;
        var passed = Time.Now - m_StartFadeOutTime;
        float? alpha = m_FadeOutTime > 0 ? Math.Clamp(Math.Clamp(1 - passed / m_FadeOutTime, 0, 1), m_MinFadeOutAlpha, m_MaxFadeOutAlpha) : null;
        foreach (var renderer in m_Renderers)
        {
            if (renderer != null && alpha is { } value)
                Fade(renderer, value);
        }
        if (passed >= m_FadeOutTime)
            m_State = State.None;
    }

    void Fade(Renderer renderer, float alpha)
    {
        foreach (var material in renderer.Materials)
        {
            foreach (var property in m_PropertyNames)
            {
                if (material != null && material.Has(property))
                    material.SetColor(property, material.GetColor(property) with { A = alpha });
            }
        }
    }
}
