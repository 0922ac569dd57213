namespace Vantoria.Game.Screens.Equipment.Hub;

/// <summary>Brings a panel of the dressing loft into sight and takes it away again. What is out of sight is off.</summary>
public class LoftSlide : Component
{
    public PositionTween Tween;

    bool isOpen;

    internal void Open()
    {
        isOpen = true;
        Object.SetActive(true);
        // The device may have been turned since it was last seen.
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        Tween.Play();
    }

    internal void Close()
    {
        isOpen = false;
        Tween.Play(forward: false);
    }

    protected override void FrameStep()
    {
        if (!isOpen && !Tween.Enabled)
            Object.SetActive(false);
    }
}
