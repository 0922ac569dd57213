namespace Vantoria.Game.Ui.Frame;

/// <summary>
/// On an area in front of a window that has just opened: takes the second of two quick clicks, which was meant for what has opened the window.
/// </summary>
public class OpeningShield : Component
{
    Collider? area;

    /// <summary>Seconds until the window can be touched.</summary>
    float left;

    protected override void CreationStep() => area = Get<Collider>();

    protected override void EnableStep() => Hold(QorDialogBase.SecondClick);

    protected override void FrameStep()
    {
        if (left > 0)
            Hold(left - Math.Min(Time.RealFrame, QorDialogBase.LongestFrame));
    }

    void Hold(float seconds)
    {
        left = seconds;
        area.Alive()?.Enabled = seconds > 0;
    }
}
