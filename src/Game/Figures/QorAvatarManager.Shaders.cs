namespace Vantoria.Game.Figures;

// Shaders that take each other's place while something fades, is lit or has been replaced.
public partial class QorAvatarManager
{
    /// <summary>Alpha from which on something counts as solid, and below which it shows nothing.</summary>
    const float Solid = 0.99f, Visible = 0.01f;

    /// <summary>Shaders that replace older ones of the same names.</summary>
    public Shader[] avatarLatestShaders = [];

    public QorAvatarShaderPair[] avatarShaderPairs = [];
    public QorBgShaderList[] bgShaderLists = [];

    readonly Dictionary<string, Shader> latestShaderDict = [], trans2opaque = [], opaque2trans = [];
    readonly Dictionary<string, int> bg2index = [];

    public enum BgShaderType
    {
        Transparent = 0,
        Ambient = 1,
    }

    void BuildShaderTables()
    {
        foreach (var shader in avatarLatestShaders)
            latestShaderDict[shader.Name] = shader;
        foreach (var pair in avatarShaderPairs)
        {
            opaque2trans[pair.avatarNonAlphaShader.Name] = pair.avatarAlphaShader;
            trans2opaque[pair.avatarAlphaShader.Name] = pair.avatarNonAlphaShader;
        }
        for (var i = 0; i < bgShaderLists.Length; i++)
            bg2index[bgShaderLists[i].bgOriginalShader.Name] = i;
    }

    public Shader? GetLatestAvatarShader(string? nowShaderName) =>
        string.IsNullOrEmpty(nowShaderName) ? null : latestShaderDict.GetValueOrDefault(nowShaderName);

    /// <summary>The shader that has to take over at this alpha; null when the present one may stay.</summary>
    Shader? GetAvatarShader(string? nowShaderName, float alpha) =>
        nowShaderName == null ? null : (alpha >= Solid ? trans2opaque : opaque2trans).GetValueOrDefault(nowShaderName);

    /// <summary>The shader for a background that is changed this much; null when it wears another one than its own.</summary>
    public Shader? GetBgShader(string? originalShaderName, BgShaderType shaderType, float value, Shader? nowShader)
    {
        if (originalShaderName == null || !bg2index.TryGetValue(originalShaderName, out var index))
            return null;
        var list = bgShaderLists[index];
        var changed = (int)shaderType < list.bgChangeShaders.Length ? list.bgChangeShaders[(int)shaderType] : null;
        if (changed != null && (nowShader == null || nowShader.Name != list.bgOriginalShader.Name && nowShader.Name != changed.Name))
            return null;
        return value < Visible ? list.bgOriginalShader : changed;
    }

    /// <summary>Colours all materials of a renderer.</summary>
    internal static void Paint(Renderer renderer, Color color, bool changeEnabled)
    {
        foreach (var material in renderer.Materials)
        {
            if (material != null)
                Paint(material, color);
        }
        if (changeEnabled)
            ShowFor(renderer, color.A);
    }

    /// <summary>For what belongs to a figure without being a part of it, as things that circle it.</summary>
    internal static void Fade(SceneObject thing, float alpha) => Paint(thing, Color.White with { A = alpha });

    internal static void Paint(SceneObject thing, Color color)
    {
        foreach (var renderer in thing.GetAllBelow<Renderer>(inactive: true))
            Paint(renderer, color, changeEnabled: true);
    }

    internal static void Paint(Material material, Color color)
    {
        material.Color = color;
        if (Instance.Alive()?.GetAvatarShader(material.Shader.Name, color.A) is { } twin)
            material.Shader = twin;
    }

    /// <summary>Disables a renderer with an invisibly low alpha.</summary>
    internal static void ShowFor(Renderer renderer, float alpha) => renderer.Enabled = alpha >= Visible;
}
