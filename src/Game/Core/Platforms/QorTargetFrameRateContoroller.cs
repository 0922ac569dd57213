namespace Vantoria.Game.Core.Platforms;

/// <summary>Holds the game at one frame rate, whatever other screens set. For whoever builds templates; none uses it so far.</summary>
public class QorTargetFrameRateContoroller : Component
{
    public int m_TargetFrameRate = 60;

    protected override void FrameStep() => App.TargetFrameRate = m_TargetFrameRate;
}
