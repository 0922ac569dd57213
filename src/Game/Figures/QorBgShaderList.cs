namespace Vantoria.Game.Figures;

/// <summary>A shader of backgrounds with those that take its place.</summary>
public class QorBgShaderList
{
    public Shader bgOriginalShader;

    /// <summary>By <see cref="QorAvatarManager.BgShaderType"/>.</summary>
    public Shader?[] bgChangeShaders = [];
}
