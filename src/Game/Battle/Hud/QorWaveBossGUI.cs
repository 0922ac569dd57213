namespace Vantoria.Game.Battle.Hud;

/// <summary>A tape across the screen that warns of a boss: it comes in, then runs on.</summary>
public class QorWaveBossGUI : Component
{
    public PositionTween? posInTween, posLoopTween;
    public Transform? scrollTransform;

    /// <summary>Degrees.</summary>
    public float rotationBase, rotationMin, rotationMax;

    protected override void CreationStep() => Object.SetActiveTree(false);

    public void StartEvent(bool disp, bool randang)
    {
        Object.SetActiveTree(disp);
        if (!disp)
            return;
        if (scrollTransform != null)
        {
            if (posInTween != null)
                scrollTransform.LocalPosition = posInTween.From;
            Transform.LocalEuler = new(0, 0, randang ? Maths.Lerp(rotationMin, rotationMax, Random()) : rotationBase);
        }
        posInTween.Alive()?.Restart();
        if (posLoopTween != null)
            posLoopTween.Enabled = false;
    }

    /// <summary>Called by the first tween.</summary>
    public void FinishIn() => posLoopTween.Alive()?.Restart();

    // Doesn't draw from the battle's random numbers, because those must not depend on what is shown.
    static float Random() => Time.Now * 7.31f % 1;
}
