/*
 * Turns two tables of shader names into the shader lists of the avatar manager, one for figures
 * and one for backgrounds. Each name that is given goes through Named, so an unknown one stops
 * Fill with an exception.
 */
namespace Vantoria.Content.Managers;

/// <summary>The manager of all figures, with the shaders that take each other's place.</summary>
internal static class Figures
{
    static readonly (string Solid, string Fading)[] pairs = [("Toon/Figure", "Toon/Figure Fade"), ("Toon/Face", "Toon/Face Fade")];

    static readonly (string Own, string? Fading, string Tinted)[] backgrounds =
    [
        ("Toon/Stage", "Toon/Stage Fade", "Toon/Stage Tint"),
        ("Paper/Layer", "Paper/Layer Fade", "Paper/Layer Tint"),
        // Light that is added fades by itself.
        ("Qor/QZ2/Unlit Add Bg Adapt", null, "Qor/QZ2/Hagane/Bg/Unlit Add Bg Adapt"),
    ];

    public static void Fill(QorAvatarManager manager)
    {
        // Flat, each solid shader followed by its fading one: two pairs give four entries.
        manager.avatarLatestShaders = [.. pairs.SelectMany(pair => (Shader[])[Named(pair.Solid), Named(pair.Fading)])];
        manager.avatarShaderPairs =
            [.. pairs.Select(pair => new QorAvatarShaderPair { avatarNonAlphaShader = Named(pair.Solid), avatarAlphaShader = Named(pair.Fading) })];
        // Both places are kept even without a fading shader: index 0 is then null, and the tinted
        // one stays at index 1.
        manager.bgShaderLists = [.. backgrounds.Select(background => new QorBgShaderList
        {
            bgOriginalShader = Named(background.Own),
            bgChangeShaders = [background.Fading == null ? null : Named(background.Fading), Named(background.Tinted)],
        })];
    }

    static Shader Named(string name) => Shader.Find(name) ?? throw new KeyNotFoundException("There is no shader " + name);
}
