/*
 * Takes hold of the object's widget, material and light at creation, then writes a colour to them
 * with each Apply. If the object has a label, only the alpha follows from and to.
 */
namespace Vantoria.Game.Core.Effects;

/// <summary>Fades a text and leaves it its colour; anything else is coloured as given.</summary>
public class TweenColorText : Tweener
{
    public Color from = Color.White, to = Color.White;

    bool isText;
    Color TextColor;

    TweenedColor target;

    public Color color
    {
        get => target.Color;
        set => target.Color = value;
    }

    public static ColorTween Begin(SceneObject go, float duration, Color color) => ColorTween.Begin(go, duration, color);

    protected override void CreationStep()
    {
        target = new(Object);
        if (Get<Label>() is { } label)
        {
            isText = true;
            // Red, green and blue are remembered here once, so a colour given to the label later
            // is overwritten by the next Apply.
            TextColor = label.Color;
        }
    }

    protected override void Apply(float factor, bool finished)
    {
        if (!isText)
        {
            color = WyxTweenColor.Between(from, to, factor);
            return;
        }
        TextColor.A = Between(from.A, to.A, factor);
        color = TextColor;
    }
}
