namespace Vantoria.Game.Figures;

/// <summary>Takes the materials of a line or trail back after a while.</summary>
public abstract class TrailFader : Component
{
    /// <summary>Seconds; a shorter fade has no way between its ends.</summary>
    protected const float ShortestFade = 0.001f;

    /// <summary>Seconds from the first frame on.</summary>
    public float startTime = 0.3f;

    /// <summary>Seconds.</summary>
    public float fadeTime = 1;

    /// <summary>Whether each material fades.</summary>
    public bool[] targetMaterial = [false];

    float baseTime;
    Renderer? line;

    protected override void CreationStep()
    {
        line = Object.Get<LineRenderer>();
        if (line == null)
            line = Object.Get<TrailRenderer>();
        if (line == null)
            Enabled = false;
    }

    protected override void StartStep() => baseTime = Time.Now;

    protected override void FrameStep()
    {
        var faded = Time.Now - (baseTime + startTime);
        if (faded <= 0)
            return;
        for (var i = 0; i < GetMaterialCount() && i < targetMaterial.Length; i++)
        {
            if (targetMaterial[i] && GetMaterial(i) is { } material)
                Fade(material, i, faded);
        }
        if (faded > fadeTime)
            Enabled = false;
    }

    /// <param name="faded">Seconds since the fade began.</param>
    protected abstract void Fade(Material material, int index, float faded);

    /// <summary>Starts fading at once, without the delay.</summary>
    public void StartFadeOut() => startTime = Time.Now - baseTime;

    public int GetMaterialCount() => line.Alive()?.SharedMaterials.Length ?? 0;

    public Material? GetMaterial(int index) => line.Alive()?.Materials[index].Alive();
}
