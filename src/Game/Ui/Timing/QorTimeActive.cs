namespace Vantoria.Game.Ui.Timing;

/// <summary>Appears after a while. For whoever builds templates; none uses it so far.</summary>
public class QorTimeActive : Component
{
    /// <summary>Seconds.</summary>
    public float activeTime = 10;

    protected override void CreationStep()
    {
        Object.SetActiveTree(false);
        CallLater(nameof(setActive), activeTime);
    }

    void setActive() => Object.SetActiveTree(true);
}
