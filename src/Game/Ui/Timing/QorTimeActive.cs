namespace Vantoria.Game.Ui.Timing;

/// <summary>Shows its object after a delay. For template authors; no template uses it yet.</summary>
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
