namespace Vantoria.Game.Core.Trials;

/// <summary>Shows how much memory the game uses. For template authors; no template uses it yet.</summary>
public class QorMemoryMonitor : Component
{
    public Label? m_MemoryLabel;

    // A text is only made when its numbers change.
    (long Allocated, long Reserved) shown = (-1, -1);

    protected override void FrameStep()
    {
        var now = (Device.AllocatedBytes >> 20, Device.ReservedBytes >> 20);
        if (m_MemoryLabel == null || now == shown)
            return;
        shown = now;
        m_MemoryLabel.Text = $"{shown.Allocated} / {shown.Reserved}MB";
    }
}
