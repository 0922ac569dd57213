namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Shared by stages and backgrounds: changes of their renderers and animations.</summary>
static class StageLook
{
    /// <summary>Speed of clips during a time stop: too slow to be visible, but not 0, which would end them.</summary>
    public const float StoppedSpeed = 0.0001f;

    /// <summary>Change from which on a faded background is not drawn at all.</summary>
    const float Gone = 0.99f;

    static readonly int color = Shader.PropertyId("_Color");

    /// <summary>Fades or tints; false when nothing is left to be seen.</summary>
    /// <param name="shaderName">Of the material with which the renderer was made.</param>
    public static void Change(Renderer renderer, string shaderName, QorAvatarManager.BgShaderType shaderType, float value, bool valueOneInvisible)
    {
        renderer.Enabled = !valueOneInvisible || value <= Gone;
        if (!renderer.Enabled)
            return;
        foreach (var material in renderer.Materials)
        {
            if (material == null)
                continue;
            if (QorAvatarManager.Instance.Alive()?.GetBgShader(shaderName, shaderType, value, material.Shader) is { } shader
                && shader != material.Shader)
                material.Shader = shader;
            if (shaderType == QorAvatarManager.BgShaderType.Transparent && material.Has(color))
                material.SetColor(color, material.GetColor(color) with { A = Math.Clamp(1 - value, 0, 1) });
        }
    }

    public static void StopTime(Animator?[] animators, ClipPlayer?[] animations, bool stops)
    {
        foreach (var animator in animators)
            animator.Alive()?.Enabled = !stops;
        foreach (var animation in animations)
        {
            if (animation == null)
                continue;
            foreach (var state in animation.States)
                state.Speed = stops ? StoppedSpeed : 1;
        }
    }

    /// <summary>The renderers that use a material.</summary>
    public static Renderer[] With(Renderer[] renderers, Material? material) =>
        material == null ? [] : Array.FindAll(renderers, renderer => renderer.SharedMaterial == material);

    public static void Wear(Renderer?[] renderers, Material? material)
    {
        if (material == null)
            return;
        foreach (var renderer in renderers)
        {
            if (renderer != null && renderer.SharedMaterial != material)
                renderer.SharedMaterial = material;
        }
    }

    public static string ShaderNameOf(Renderer renderer) => renderer.SharedMaterial.Alive()?.Shader.Name ?? "";
}
