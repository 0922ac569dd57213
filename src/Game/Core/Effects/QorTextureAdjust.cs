namespace Vantoria.Game.Core.Effects;

/// <summary>
/// Improves the sharpness of a model's textures at a distance. They are changed once, when the model is packed.
/// For template authors; no template uses it yet.
/// </summary>
public class QorTextureAdjust : Component
{
    /// <inheritdoc cref="Texture.MipmapBias"/>
    public float mipmapBias = -1.68f;

    internal void editorSetup()
    {
        foreach (var renderer in GetAllBelow<Renderer>(inactive: true))
        {
            if (renderer.SharedMaterial.Alive()?.MainTexture.Alive() is not { } texture)
                continue;
            texture.MipmapBias = mipmapBias;
            Log.Write("set mipmapBias->" + texture.Name);
        }
    }
}
