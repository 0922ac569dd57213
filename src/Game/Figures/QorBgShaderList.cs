namespace Vantoria.Game.Figures;

/// <summary>A background shader and its replacements.</summary>
public class QorBgShaderList
{
    public Shader bgOriginalShader;

    /// <summary>By <see cref="QorAvatarManager.BgShaderType"/>.</summary>
    public Shader?[] bgChangeShaders = [];
}
