namespace Vantoria.Game.Figures;

/// <summary>Makes a trail transparent. For template authors; no template uses it yet.</summary>
public class QorTrailFadeout : TrailFader
{
    static readonly int colorId = Shader.PropertyId("_Color");

    /// <summary>Alphas that the materials were made with.</summary>
    float[] startAlphas = [];

    protected override void CreationStep()
    {
        base.CreationStep();
        startAlphas = new float[GetMaterialCount()];
        for (var i = 0; i < startAlphas.Length; i++)
            startAlphas[i] = GetMaterial(i) is { } material && material.Has(colorId) ? material.Color.A : 0;
    }

    protected override void Fade(Material material, int index, float faded)
    {
        var left = fadeTime <= ShortestFade ? 0 : 1 - Math.Clamp(faded / fadeTime, 0, 1);
        if (material.Has(colorId))
            material.Color = material.Color with { A = left * startAlphas[index] };
    }
}
