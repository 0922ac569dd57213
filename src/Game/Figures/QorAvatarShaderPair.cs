namespace Vantoria.Game.Figures;

/// <summary>Two shaders that draw the same stuff, one of them also when it fades.</summary>
public class QorAvatarShaderPair
{
    public Shader avatarNonAlphaShader, avatarAlphaShader;
}
