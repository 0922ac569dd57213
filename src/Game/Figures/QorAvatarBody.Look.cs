/*
 * Changes the look of a whole body by walking myRenderers and their materials, and steers its
 * particle effects. Entries that are empty or destroyed are passed over, so the lists need no
 * tidying first. Colours go through QorAvatarManager.Paint, which may also exchange the shader;
 * the effects come from a list that is searched for at first use and then kept.
 */
namespace Vantoria.Game.Figures;

// Renderers, materials and effects.
public partial class QorAvatarBody
{
    /// <summary>
    /// Looked up once by name, because SetEdgeSize needs them for each material.
    /// </summary>
    static readonly int edgeRatioId = Shader.PropertyId("_EdgeRatio"), edgeColor2Id = Shader.PropertyId("_ElsaMariaEdgeColor2");

    /// <summary>The largest extent in the world, at least 1.</summary>
    public float GetModelSize()
    {
        // Starting at 1 sets the lower limit: sides of 0.4 give 1, a side of 2.5 gives 2.5, and a
        // body without renderers gives 1.
        var size = 1f;
        foreach (var renderer in myRenderers)
        {
            if (renderer != null)
                size = Math.Max(size, LargestSide(renderer));
        }
        return size;
    }

    internal static float LargestSide(Renderer renderer)
    {
        var size = renderer.Bounds.Size;
        return Math.Max(size.X, Math.Max(size.Y, size.Z));
    }

    public void SetRendererLayer(int layer)
    {
        foreach (var renderer in myRenderers)
            renderer.Alive()?.Object.Layer = layer;
    }

    /// <summary>
    /// Switches the objects that carry the renderers, and so whatever else sits on them;
    /// SetEnabledRenderersAll touches the renderers alone.
    /// </summary>
    public void SetActiveRenderersAll(bool active)
    {
        foreach (var renderer in myRenderers)
            renderer.Alive()?.Object.SetActive(active);
    }

    public void SetEnabledRenderersAll(bool enabled)
    {
        foreach (var renderer in myRenderers)
            renderer.Alive()?.Enabled = enabled;
    }

    /// <summary>
    /// Null is handed on to the renderers here, while the overload with an index ignores it.
    /// </summary>
    public void ChangeMaterial(Material? newMaterial)
    {
        foreach (var renderer in myRenderers)
            renderer.Alive()?.Material = newMaterial;
    }

    public void ChangeMaterial(Material? newMaterial, int rIndex)
    {
        // The index is a place in myRenderers, and those move up when QorAvatar.DestroyRenderer
        // takes one away: without the first, the former 1 is 0.
        if (newMaterial != null && rIndex >= 0 && rIndex < myRenderers.Length)
            myRenderers[rIndex].Alive()?.Material = newMaterial;
    }

    /// <summary>Solid materials fade with a shader of their own, and renderers that show nothing are switched off.</summary>
    public virtual void SetColor(Color col, bool changeEnabled)
    {
        foreach (var renderer in myRenderers)
        {
            // An alpha of 0.5 brings in the transparent twin of a solid shader, if there is one;
            // 0.005 also disables the renderer, but only with changeEnabled.
            if (renderer != null)
                QorAvatarManager.Paint(renderer, col, changeEnabled);
        }
    }

    /// <summary>Width of the outline, and its second colour.</summary>
    public void SetEdgeSize(float edgeRatio, Color elsaColor, bool force)
    {
        foreach (var renderer in myRenderers)
        {
            if (renderer != null)
                SetEdgeSize(renderer, edgeRatio, elsaColor);
        }
    }

    internal static void SetEdgeSize(Renderer renderer, float edgeRatio, Color elsaColor)
    {
        foreach (var material in renderer.Materials)
        {
            if (material == null)
                continue;
            // Materials whose shader lacks a property are left alone, so bodies may mix outlined
            // and plain ones.
            if (material.Has(edgeRatioId))
                material.SetFloat(edgeRatioId, edgeRatio);
            if (material.Has(edgeColor2Id))
                material.SetColor(edgeColor2Id, elsaColor);
        }
    }

    /// <summary>
    /// Inactive effects are found too, and an empty result is kept like any other, which spares a
    /// body without effects further searches.
    /// </summary>
    QorAvatarParticleScaling[] GetAvatarParticleScalings() =>
        myAvatarParticleScalings ??= Object.GetAllBelow<QorAvatarParticleScaling>(inactive: true);

    public virtual void StopBodyParticle()
    {
        foreach (var effect in GetAvatarParticleScalings())
            effect.Alive()?.Stop();
    }

    public virtual void PlayBodyParticle()
    {
        foreach (var effect in GetAvatarParticleScalings())
            effect.Alive()?.Play();
    }

    public virtual void ClearBodyParticle()
    {
        foreach (var effect in GetAvatarParticleScalings())
            effect.Alive()?.Clear();
    }

    public virtual void EmissonOffBodyParticle()
    {
        foreach (var effect in GetAvatarParticleScalings())
            effect.Alive()?.EmissonOff();
    }

    public virtual void EmissonOnBodyParticle()
    {
        foreach (var effect in GetAvatarParticleScalings())
            effect.Alive()?.EmissonON();
    }

    public virtual void PauseBodyParticle()
    {
        foreach (var effect in GetAvatarParticleScalings())
            effect.Alive()?.Pause();
    }
}
