namespace Vantoria.Game.Core.Platforms;

/// <summary>Holds the game at one frame rate, whatever other screens set. For template authors; no template uses it yet.</summary>
public class QorTargetFrameRateContoroller : Component
{
    public int m_TargetFrameRate = 60;

    protected override void FrameStep() => App.TargetFrameRate = m_TargetFrameRate;
}
