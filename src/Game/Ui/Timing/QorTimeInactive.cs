namespace Vantoria.Game.Ui.Timing;

/// <summary>Hides its object after a delay. For template authors; no template uses it yet.</summary>
public class QorTimeInactive : Component
{
    /// <summary>Seconds; 0 for never.</summary>
    public float inactiveTime = 1;

    public void Recycle() => CancelCalls(nameof(setInactive));

    protected override void StartStep()
    {
        if (inactiveTime > 0)
            CallLater(nameof(setInactive), inactiveTime);
    }

    void setInactive() => Object.SetActive(false);
}
