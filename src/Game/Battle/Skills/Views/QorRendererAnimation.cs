namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>Lets a clip colour several renderers at once: it changes one colour here.</summary>
public class QorRendererAnimation : Component
{
    public Renderer[] targetRenderers = [];
    public Color targetColor = Color.White;

    /// <summary>What of the colour counts.</summary>
    public bool rgb = true, alpha = true;

    protected override void LateStep()
    {
        foreach (var renderer in targetRenderers)
        {
            if (renderer.Alive()?.Material.Alive() is not { } material || !material.Has("_Color"))
                continue;
            var color = material.Color;
            material.Color = (rgb ? targetColor : color) with { A = (alpha ? targetColor : color).A };
        }
    }
}
