namespace Vantoria.Engine.Drawing;

/// <summary>Lighting of the figures in a place, while it is active. Figures without a place get the light of a workshop.</summary>
public sealed class PlaceLight : Component
{
    static readonly int lightId = Shader.PropertyId("_LightCol"), shadeId = Shader.PropertyId("_ShadeCol"), rimId = Shader.PropertyId("_RimCol"),
        behindId = Shader.PropertyId("_BehindCol");

    /// <summary>The last one that was switched on counts, and after it the one before.</summary>
    static readonly List<PlaceLight> lights = [];

    public Color Light = Color.White, Shade = new(0.718f, 0.561f, 0.706f), Rim = new(1, 0.914f, 0.753f);

    /// <summary>Light from behind, such as moonlight: it draws a rim on all figures, also on dark ones.</summary>
    public Color Behind = Color.Black;

    protected internal override void EnableStep()
    {
        lights.Add(this);
        Apply(Light, Shade, Rim, Behind);
    }

    protected internal override void DisableStep()
    {
        lights.Remove(this);
        if (lights is [.., var other])
            Apply(other.Light, other.Shade, other.Rim, other.Behind);
        else
            Apply(Color.White, new(0.718f, 0.561f, 0.706f), new(1, 0.914f, 0.753f), Color.Black);
    }

    static void Apply(Color light, Color shade, Color rim, Color behind)
    {
        Shader.SetGlobalColor(lightId, light);
        Shader.SetGlobalColor(shadeId, shade);
        Shader.SetGlobalColor(rimId, rim);
        Shader.SetGlobalColor(behindId, behind);
    }
}
