/*
 * Runs a named tween from 0 to 1 on its own object and turns each value into a texture offset
 * between uvStart and uvEnd for every target renderer. CreationStep has to come first, because it
 * finds the texture id and the renderers that SetOffset uses; StartStep then starts the movement.
 */
namespace Vantoria.Game.Core.Effects;

/// <summary>Moves a picture over its surface from one place to another, with a tween.</summary>
public class QorUVScrollEx : Component
{
    const string TweenName = "uvScrollEx";

    public Vector2 uvStart, uvEnd;

    /// <summary>Seconds.</summary>
    public float startDelayTime, animationTime = 1;

    public EaseType animationEaseType = EaseType.linear;
    public LoopType animationLoopType;
    public string textureName = "_MainTex";

    /// <summary>Empty: the one on its own object.</summary>
    public Renderer?[] targetRenderers = [];

    int texture;

    public void StartAnimation()
    {
        // Shows the start place at once, so that the picture already stands there while
        // startDelayTime runs.
        SetOffset(uvStart);
        Tween.Value(Object, new()
        {
            Name = TweenName,
            From = 0f,
            To = 1f,
            Delay = startDelayTime,
            Time = animationTime,
            Ease = animationEaseType,
            Loop = animationLoopType,
            OnUpdate = nameof(updatePos),
        });
    }

    public void StopAnimation() => Tween.Stop(Object, TweenName);

    public void Restart()
    {
        // Stopping by name first keeps an earlier tween from writing the same offset alongside the
        // new one.
        StopAnimation();
        StartAnimation();
    }

    protected override void CreationStep()
    {
        texture = Shader.PropertyId(textureName);
        if (targetRenderers.Length == 0 && Get<Renderer>() is { } own)
            targetRenderers = [own];
        if (targetRenderers.Length == 0)
            Enabled = false;
    }

    protected override void StartStep() => StartAnimation();

    /// <summary>
    /// With uvStart (0, 0) and uvEnd (1, 0.5), a value of 0.5 gives (0.5, 0.25).
    /// </summary>
    void updatePos(float value) => SetOffset(Maths.Lerp(uvStart, uvEnd, value));

    void SetOffset(Vector2 offset)
    {
        foreach (var target in targetRenderers)
        {
            // Empty entries and renderers without a living material are passed over, and the rest
            // still move.
            if (target != null)
                target.Material.Alive()?.SetOffset(texture, offset);
        }
    }
}
