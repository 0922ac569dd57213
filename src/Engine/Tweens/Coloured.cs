/*
 * Finds what to colour on a scene object and reads or sets its colour. Of fills at most one of the
 * three fields, and Color tests them in the same order. With none found, Exists is false, reading
 * gives white and setting does nothing.
 */
using Vantoria.Engine.Drawing;
using Vantoria.Engine.Ui;

namespace Vantoria.Engine.Tweens;

/// <summary>Target of a colour tween: a widget, else the first material, else a light.</summary>
struct Coloured
{
    Widget? widget;
    Renderer? renderer;
    Light? light;

    internal static Coloured Of(SceneObject o, bool below)
    {
        var widget = below ? o.GetBelow<Widget>() : o.Get<Widget>();
        if (widget != null)
            return new Coloured { widget = widget };
        // The below flag counts for widgets alone; renderer and light must be on the object
        // itself.
        var renderer = o.Get<Renderer>();
        return renderer != null ? new Coloured { renderer = renderer } : new Coloured { light = o.Get<Light>() };
    }

    internal readonly bool Exists => widget != null || renderer != null || light != null;

    internal Color Color
    {
        readonly get
        {
            if (widget != null)
                return widget.Color;
            // Without a material the colour reads as white and setting it has no effect.
            if (renderer != null)
                return renderer.Material is { } material ? material.Color : Color.White;
            return light != null ? light.Color : Color.White;
        }
        set
        {
            if (widget != null)
                widget.Color = value;
            else if (renderer != null)
                renderer.Material?.Color = value;
            else if (light != null)
                light.Color = value;
        }
    }
}
