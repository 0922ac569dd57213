namespace Vantoria.Game.Core.Effects;

/// <summary>Leads a widget, a material or a light from one colour to another.</summary>
public class WyxTweenColor : Tweener
{
    public Color from = Color.White, to = Color.White;

    TweenedColor target;

    public Color color
    {
        get => target.Color;
        set => target.Color = value;
    }

    /// <summary>Starts a tween from the present colour.</summary>
    public static WyxTweenColor Begin(SceneObject go, float duration, Color color)
    {
        var tween = Begin<WyxTweenColor>(go, duration);
        tween.from = tween.color;
        tween.to = color;
        return tween;
    }

    internal static Color Between(Color from, Color to, float factor) =>
        new(Between(from.R, to.R, factor), Between(from.G, to.G, factor), Between(from.B, to.B, factor), Between(from.A, to.A, factor));

    protected override void CreationStep() => target = new(Object);

    protected override void Apply(float factor, bool finished) => color = Between(from, to, factor);
}
