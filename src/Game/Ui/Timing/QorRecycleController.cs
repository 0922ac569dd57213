namespace Vantoria.Game.Ui.Timing;

/// <summary>Ends a pooled effect: its parts fade, then it goes back. For template authors; no template uses it yet.</summary>
public class QorRecycleController : Component
{
    /// <summary>Seconds; without the first it stays, without the second nothing fades.</summary>
    public float destroyTime, fadeOutTime;

    public SceneObject?[] recycleNotifyObjects = [];

    public void Recycle()
    {
        CancelCalls();
        Tell("Recycle");
    }

    void autoDestroy()
    {
        CancelCalls();
        if (fadeOutTime <= 0)
        {
            setDestroy();
            return;
        }
        Tell("FadeOut");
        CallLater(nameof(setDestroy), fadeOutTime);
    }

    public void setDestroy() => QorObjectPoolManager.Instance.DestroyPooled(Object);

    protected override void StartStep()
    {
        if (destroyTime > 0)
            CallLater(nameof(autoDestroy), destroyTime);
    }

    void Tell(string message)
    {
        foreach (var part in recycleNotifyObjects)
            part.Alive()?.Send(message);
    }
}
