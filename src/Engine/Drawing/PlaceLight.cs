namespace Vantoria.Engine.Drawing;

/// <summary>What a place does to the colours of the toys in it, while it is active. Toys without a place stand in the light of a workshop.</summary>
public sealed class PlaceLight : Component
{
    static readonly int lightId = Shader.PropertyId("_LightCol"), shadeId = Shader.PropertyId("_ShadeCol"), rimId = Shader.PropertyId("_RimCol");

    /// <summary>The last one that was switched on counts, and after it the one before.</summary>
    static readonly List<PlaceLight> lights = [];

    public Color Light = Color.White, Shade = new(0.718f, 0.561f, 0.706f), Rim = new(1, 0.914f, 0.753f);

    protected internal override void EnableStep()
    {
        lights.Add(this);
        Apply(Light, Shade, Rim);
    }

    protected internal override void DisableStep()
    {
        lights.Remove(this);
        if (lights is [.., var other])
            Apply(other.Light, other.Shade, other.Rim);
        else
            Apply(Color.White, new(0.718f, 0.561f, 0.706f), new(1, 0.914f, 0.753f));
    }

    static void Apply(Color light, Color shade, Color rim)
    {
        Shader.SetGlobalColor(lightId, light);
        Shader.SetGlobalColor(shadeId, shade);
        Shader.SetGlobalColor(rimId, rim);
    }
}
