namespace Vantoria.Game.Ui.Frame;

/// <summary>
/// On an area in front of a window that has just opened: takes the second of two quick clicks, which was meant for what has opened the window.
/// </summary>
public class OpeningShield : Component
{
    Collider? area;

    SecondClick secondClick;

    protected override void CreationStep() => area = Get<Collider>();

    protected override void EnableStep()
    {
        secondClick.Expect();
        area.Alive()?.Enabled = true;
    }

    protected override void FrameStep()
    {
        if (secondClick.Pass())
            area.Alive()?.Enabled = false;
    }
}
