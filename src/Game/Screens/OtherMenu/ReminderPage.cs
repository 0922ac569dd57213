namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>A page of boxes for the device's reminders. They count when the player leaves it, or the program rests: a cancelled reminder can't be restored.</summary>
public abstract class ReminderPage : OptionBoxPage
{
    public override void TapBackButton()
    {
        if (IsWaiting)
            return;
        Keep();
        base.TapBackButton();
    }

    protected abstract void Keep();

    protected override void PauseStep(bool paused)
    {
        if (paused && Object.Active)
            Keep();
    }
}
