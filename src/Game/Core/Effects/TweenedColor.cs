namespace Vantoria.Game.Core.Effects;

/// <summary>Colours the widget, material and light of one object together; missing ones are skipped.</summary>
readonly struct TweenedColor(SceneObject o)
{
    /// <summary>Sum of red, green and blue up to which a light is not worth its cost.</summary>
    const float Dark = 0.01f;

    readonly Widget? widget = o.GetBelow<Widget>();
    readonly Material? material = o.Get<Renderer>()?.Material;
    readonly Light? light = o.Get<Light>();

    public Color Color
    {
        get
        {
            if (widget != null)
                return widget.Color;
            if (light != null)
                return light.Color;
            return material != null ? material.Color : Color.Black;
        }
        set
        {
            if (widget != null)
                widget.Color = value;
            if (material != null)
                material.Color = value;
            if (light != null)
            {
                light.Color = value;
                light.Enabled = value.R + value.G + value.B > Dark;
            }
        }
    }
}
