namespace Vantoria.Engine.Drawing;

/// <summary>What a place does to the colours of the toys in it, while it is active. Toys without a place stand in the light of a workshop.</summary>
public sealed class PlaceLight : Component
{
    static readonly int lightId = Shader.PropertyId("_LightCol"), shadeId = Shader.PropertyId("_ShadeCol"), rimId = Shader.PropertyId("_RimCol");

    static PlaceLight? last;

    public Color Light = Color.White, Shade = new(0.718f, 0.561f, 0.706f), Rim = new(1, 0.914f, 0.753f);

    protected internal override void EnableStep()
    {
        last = this;
        Apply(Light, Shade, Rim);
    }

    protected internal override void DisableStep()
    {
        // The next place may have been switched on before this one went.
        if (ReferenceEquals(last, this))
            Apply(Color.White, new(0.718f, 0.561f, 0.706f), new(1, 0.914f, 0.753f));
    }

    static void Apply(Color light, Color shade, Color rim)
    {
        Shader.SetGlobalColor(lightId, light);
        Shader.SetGlobalColor(shadeId, shade);
        Shader.SetGlobalColor(rimId, rim);
    }
}
