namespace Vantoria.Content;

/// <summary>Puts one thing below the other, so that callers don't compute positions.</summary>
internal sealed class Card(SceneObject body, float width, Label heading)
{
    const float Gap = 8, Top = 44, Side = 32, Bottom = 20;

    /// <summary>Height of a line of text in parts of its size.</summary>
    const float Line = 1.2f;

    float used = Top;

    public Label Heading => heading;

    public SceneObject Body => body;

    /// <summary>Width of the content.</summary>
    public float Inner => width - 2 * Side;

    public float Height => used + Bottom;

    /// <summary>The middle of the next strip, for anything that the other operations do not offer.</summary>
    public SceneObject Strip(string name, float height)
    {
        var strip = body.Child(name).At(0, -used - height / 2);
        used += height + Gap;
        return strip;
    }

    public void Space(float height = 16) => used += height;

    public Label Text(string name, ScreenText text, int lines = 1, float size = 24, Ink ink = Ink.Body) =>
        Strip(name, size * Line * lines).Text("Text", text, 0, 0, size, ink, Inner, lines);

    /// <summary>A message, sunk into the paper.</summary>
    public Label Message(string name, ScreenText text, int lines, float size = 24)
    {
        var height = size * Line * lines + 28;
        var strip = Strip(name, height);
        strip.Box("well", 0, 0, Inner, height);
        return strip.Text("Text", text, 0, 0, size, Ink.Body, Inner - 32, lines);
    }

    /// <summary>A line with a caption on the left and a value on the right.</summary>
    public Label Value(string name, ScreenText caption, ScreenText value)
    {
        var strip = Strip(name, 30);
        strip.Text("Caption", caption, -Inner / 2, 0, 22, Ink.Soft, Inner * 0.55f, pivot: Pivot.Left);
        return strip.Text("Value", value, Inner / 2, 0, 24, Ink.Body, Inner * 0.42f, pivot: Pivot.Right);
    }

    public Slider Gauge(string name, int fill) => Strip(name, 22).Gauge("Bar", 0, 0, Inner, fill);

    public CheckBox Check(string name, ScreenText text, Component target, string call) =>
        Strip(name, 56).Check("Box", text, 0, 0, Inner, target, call);

    public TextInput Input(string name, int maxChars, Component target, string call) =>
        Strip(name, 56).Input("Field", 0, 0, Inner, maxChars, target, call);

    /// <summary>The last line: cancel on the left, the main action on the right.</summary>
    public SceneObject[] Buttons(Component target, params (string Name, Look Look, ScreenText Text, string Call)[] buttons)
    {
        Space(8);
        return Strip("Buttons", 64).Buttons(0, 0, Inner, target, buttons);
    }
}
