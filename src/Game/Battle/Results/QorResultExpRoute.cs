/*
 * Fades a glow in on Enable and out again once its time is up and no cut-in is playing. Enable
 * starts PlayRoute, which switches the tree on, fades through SetAlpha and ends in Disable. Until
 * then FrameStep copies the master's colour and leaves the alpha to the tween.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Results;

/// <summary>Glows between the balls and the thing while experience flows.</summary>
public class QorResultExpRoute : Component
{
    const float GlowTime = 0.9f, InTime = 0.25f, OutTime = 0.15f;

    public QorResultIconController? parentController;
    public SceneObject? objectRoute;
    public ColorTween? routeTC;
    public Sprite? spriteRoute;

    /// <summary>Colour that all routes copy.</summary>
    public ColorTween? TC_MASTER;

    bool isEnable;

    public void Enable() => Enable(0);

    public void Enable(float wait)
    {
        if (!Running)
            return;
        isEnable = true;
        // The glow goes on as long as balls follow.
        StopRoutine(nameof(PlayRoute));
        // Replaces a routine still running, so with a wait of 0.5 the fade-out starts no sooner
        // than 1.4 s after the last call.
        StartRoutine(nameof(PlayRoute), PlayRoute(wait));
    }

    public void Disable()
    {
        isEnable = false;
        SetAlpha(0, OutTime);
    }

    public void SetAlpha(float alpha, float duration)
    {
        // Starting from the present colour lets a fade that interrupts another go on without a
        // jump.
        if (spriteRoute.Alive() is not { } sprite || routeTC.Alive() is not { } tween)
            return;
        (tween.From, tween.To, tween.Duration, tween.Style) = (sprite.Color, sprite.Color with { A = alpha }, duration, TweenStyle.Once);
        tween.Restart();
    }

    IEnumerator PlayRoute(float wait)
    {
        yield return Wait.Seconds(wait);
        objectRoute.Alive()?.SetActiveTree(true);
        SetAlpha(1, InTime);
        // Counted from the start of the fade-in, which leaves about 0.65 s at full alpha.
        yield return Wait.Seconds(GlowTime);
        while (parentController.Alive()?.cutInController.Alive()?.IsAnimation() == true)
            yield return null;
        Disable();
    }

    protected override void CreationStep()
    {
        if (routeTC == null)
            routeTC = objectRoute.Alive()?.Get<ColorTween>();
        if (spriteRoute == null)
            spriteRoute = objectRoute.Alive()?.Get<Sprite>();
        spriteRoute.Alive()?.Alpha = 0;
    }

    protected override void FrameStep()
    {
        // Taking the master's alpha as well would undo the fade.
        if (isEnable && TC_MASTER.Alive() is { } master && spriteRoute.Alive() is { } sprite)
            sprite.Color = master.Color with { A = sprite.Alpha };
    }
}
