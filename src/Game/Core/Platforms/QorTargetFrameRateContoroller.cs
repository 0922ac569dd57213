namespace Vantoria.Game.Core.Platforms;

/// <summary>Keeps one frame rate, even when other screens set another. For template authors; no template uses it yet.</summary>
public class QorTargetFrameRateContoroller : Component
{
    public int m_TargetFrameRate = 60;

    protected override void FrameStep() => App.TargetFrameRate = m_TargetFrameRate;
}
