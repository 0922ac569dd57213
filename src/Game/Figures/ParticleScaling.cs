namespace Vantoria.Game.Figures;

/// <summary>Lets effects follow the size of a node: one group is rescaled, of several the one made for the size is shown.</summary>
public abstract partial class ParticleScaling : Component
{
    /// <summary>The size in the world for which the effects were made.</summary>
    public float baseScale = 1.25f;

    /// <summary>Rescale without starting the particles anew.</summary>
    public bool realTimeScaling;

    /// <summary>Prepared: one for each effect right below.</summary>
    public ParticleGroup[] myParticleGroup = [];

    float oldScale;
    bool autoScaling, autoPlay = true;
    int oldIndex = -1;

    /// <summary>Share of the full size for which a group was made.</summary>
    public enum ScaleSize
    {
        Scale100 = 0,
        Scale40 = 1,
        Scale20 = 2,
        Scale10 = 3,
    }

    /// <summary>Node whose world scale the effects follow; null leaves them unscaled.</summary>
    protected abstract Transform? Followed { get; }

    protected override void CreationStep() => autoScaling = myParticleGroup.Length == 1;

    protected override void FrameStep() => updateScaling();

    // Everything is set again in the first frame after it comes back.
    protected override void DisableStep() => (oldScale, autoPlay, oldIndex) = (0, true, -1);

    protected virtual void editorSetup()
    {
        List<ParticleGroup> groups = [];
        foreach (var child in Transform)
        {
            if (child.Object.Get<ParticleSystem>() is not null)
                groups.Add(ParticleGroup.Of(child.Object));
        }
        myParticleGroup = [.. groups];
    }

    public void Play()
    {
        foreach (var group in myParticleGroup)
            group.Play();
    }

    public void Stop()
    {
        foreach (var group in myParticleGroup)
            group.Stop();
    }

    public void Pause()
    {
        foreach (var group in myParticleGroup)
            group.Pause();
    }

    public void Clear()
    {
        foreach (var group in myParticleGroup)
            group.Clear();
    }

    public void EmissonOff()
    {
        foreach (var group in myParticleGroup)
            group.EmissonOff();
    }

    public void EmissonON()
    {
        foreach (var group in myParticleGroup)
            group.EmissonON();
    }

    public void SetRendererLayer(int layer)
    {
        foreach (var group in myParticleGroup)
            group.SetRendererLayer(layer);
    }

    void updateScaling()
    {
        if (myParticleGroup.Length == 0 || Followed is not { } node)
            return;
        var scale = node.WorldScale.X / baseScale;
        if (Maths.Near(scale, oldScale))
            return;
        if (autoScaling)
            Rescale(myParticleGroup[0], scale);
        else
            ShowVariant(scale);
        oldScale = scale;
    }

    void Rescale(ParticleGroup group, float scale)
    {
        if (!realTimeScaling)
        {
            group.Stop();
            autoPlay = true;
        }
        group.AutoScaling(scale, realTimeScaling);
        if (!autoPlay)
            return;
        autoPlay = false;
        group.SetActive(true);
        group.Play();
    }

    void ShowVariant(float scale)
    {
        var (size, factor) = scale switch
        {
            <= 0.1f => (ScaleSize.Scale10, 0.1f),
            <= 0.3f => (ScaleSize.Scale20, 0.2f),
            <= 0.6f => (ScaleSize.Scale40, 0.4f),
            _ => (ScaleSize.Scale100, 1f),
        };
        var index = Array.FindLastIndex(myParticleGroup, group => group.scaleSize == size);
        if (index < 0)
            return;

        var chosen = myParticleGroup[index];
        if (index != oldIndex)
        {
            oldIndex = index;
            Stop();
            foreach (var group in myParticleGroup)
                group.SetActive(group == chosen);
            chosen.Play();
        }
        if (realTimeScaling)
            chosen.AutoScaling(scale / factor, false);
    }
}
