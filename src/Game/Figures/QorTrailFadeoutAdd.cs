namespace Vantoria.Game.Figures;

/// <summary>Fades a trail with additive blending. For template authors; no template uses it yet.</summary>
public class QorTrailFadeoutAdd : TrailFader
{
    protected override void Fade(Material material, int index, float faded)
    {
        // Without a time to fade in, the trail keeps its light.
        var left = fadeTime <= ShortestFade ? 1 : Math.Clamp(1 - faded / fadeTime, 0, 1);
        material.Color = new(left, left, left);
    }
}
