/*
 * Times a fade and leaves its look to derived classes. FadeOut sets the start and end, then
 * FrameStep updates the progress and calls deriveUpdate until the end is reached.
 */
namespace Vantoria.Game.Ui;

/// <summary>Base of components that fade out with their effect.</summary>
public abstract class QorFadeOutBase : Component
{
    /// <summary>Seconds.</summary>
    public float fadeOutTime = 1;

    bool running;
    float startTime, endTime;

    /// <summary>Progress of the fade, 0 to 1.</summary>
    float fadeT;

    public void FadeOut()
    {
        running = true;
        startTime = Time.Now;
        endTime = startTime + fadeOutTime;
    }

    public void Recycle() => deriveRecycle();

    protected override void CreationStep()
    {
        running = false;
        deriveAwake();
    }

    protected override void StartStep()
    {
        // A fade must begin after this step, which cancels a running one.
        running = false;
        deriveStart();
    }

    protected override void FrameStep()
    {
        if (!running)
            return;
        // A fade of zero length counts as finished, which avoids dividing by zero.
        fadeT = endTime == startTime ? 1 : Math.Clamp((Time.Now - startTime) / (endTime - startTime), 0, 1);
        deriveUpdate();
        // Checked after deriveUpdate, so the finished state gets its update too.
        running = fadeT < 1;
    }

    protected abstract void deriveAwake();

    protected abstract void deriveStart();

    protected abstract void deriveUpdate();

    protected abstract void deriveRecycle();
}
