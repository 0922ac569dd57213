namespace Vantoria.Game.Ui.Timing;

/// <summary>Is hidden after a while. For whoever builds templates; none uses it so far.</summary>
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
