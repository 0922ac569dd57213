namespace Vantoria.Content;

/// <summary>Animations of screens' parts.</summary>
internal static class Motions
{
    // These stand still until the game starts them.
    public static PositionTween Slides(this SceneObject o, Vector3 from, Vector3 to, float seconds, TweenMethod method = TweenMethod.EaseOut) =>
        o.With<PositionTween>(t =>
        {
            t.From = from;
            t.To = to;
            t.Duration = seconds;
            t.Method = method;
            t.Enabled = false;
        });

    public static ScaleTween Grows(this SceneObject o, Vector3 from, Vector3 to, float seconds, TweenMethod method = TweenMethod.EaseOut) =>
        o.With<ScaleTween>(t =>
        {
            t.From = from;
            t.To = to;
            t.Duration = seconds;
            t.Method = method;
            t.Enabled = false;
        });

    public static AlphaTween Fades(this SceneObject o, float from, float to, float seconds) =>
        o.With<AlphaTween>(t =>
        {
            t.From = from;
            t.To = to;
            t.Duration = seconds;
            t.Enabled = false;
        });

    /// <summary>From nothing to its size; windows close by playing it backwards.</summary>
    public static ScaleTween PopIn(this SceneObject o, float seconds = 0.2f) => o.Grows(new(0.001f), Vector3.One, seconds);

    /// <summary>Slides in to its present position.</summary>
    public static PositionTween SlideIn(this SceneObject o, float fromX, float fromY, float seconds = 0.3f)
    {
        var place = o.Transform.LocalPosition;
        return o.Slides(place + new Vector3(fromX, fromY, 0), place, seconds);
    }

    /// <summary>A mark that swells and shrinks once the screen enables the tween.</summary>
    public static ScaleTween Pulse(this Widget widget)
    {
        var size = widget.Transform.LocalScale;
        var pulse = widget.Object.Grows(size, size * new Vector3(1.15f, 1.15f, 1), 0.5f, TweenMethod.EaseInOut);
        pulse.Style = TweenStyle.PingPong;
        return pulse;
    }

    /// <summary>Swings back and forth from the start.</summary>
    public static void Swings(this SceneObject o, float degrees, float seconds) => o.Swings(new(0, 0, -degrees), new(0, 0, degrees), seconds);

    public static void Swings(this SceneObject o, Vector3 from, Vector3 to, float seconds) => o.With<RotationTween>(t =>
    {
        t.From = from;
        t.To = to;
        t.Duration = seconds;
        t.Style = TweenStyle.PingPong;
        t.Method = TweenMethod.EaseInOut;
    });
}
