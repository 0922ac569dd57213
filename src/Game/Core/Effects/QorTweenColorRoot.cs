namespace Vantoria.Game.Core.Effects;

/// <summary>Fades a whole window: every object in it gets a tweener of its own.</summary>
public class QorTweenColorRoot : Component
{
    public TweenMethod method;
    public TweenStyle style;
    public float duration = 1;
    public Color from = Color.White, to = Color.White;

    Transform[] Children = [];
    readonly List<TweenColorText> List = [];

    void AddTweenColor(TweenColorText tc) => List.Add(tc);

    public void RemoveTweenColor(TweenColorText tc) => List.Remove(tc);

    public void Play(bool forward)
    {
        foreach (var tween in List)
            tween.Play(forward);
    }

    protected override void CreationStep()
    {
        Children = GetAllBelow<Transform>();
        foreach (var child in Children)
        {
            // New tweeners run, so the window fades in as it appears.
            var tween = child.Object.Add<TweenColorText>();
            (tween.Method, tween.Style, tween.Duration) = (method, style, duration);
            (tween.from, tween.to) = (from, to);
            AddTweenColor(tween);
        }
    }
}
