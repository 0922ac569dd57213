namespace Vantoria.Game.Screens.Equipment.Hub;

/// <summary>Moves a panel of the dressing loft in and out. Panels out of sight are inactive.</summary>
public class LoftSlide : Component
{
    public PositionTween Tween;

    /// <summary>The card below, which is as large as that of the panel: while it is covered, it is not drawn.</summary>
    public Sprite[] Covered = [];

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
        Uncover(true);
        Tween.Play(forward: false);
    }

    protected override void FrameStep()
    {
        if (Tween.Enabled)
            return;
        if (isOpen)
            Uncover(false);
        else
            Object.SetActive(false);
    }

    void Uncover(bool isSeen)
    {
        foreach (var cloth in Covered)
            cloth.Enabled = isSeen;
    }
}
