namespace Vantoria.Game.Screens.Title;

// Sixty pictures a second or thirty.
public partial class QorOptionSettings
{
    // Above 0 for sixty.
    internal int System60FPS;
    internal int Battle60FPS = 1;

    public void ReflectionOptionFrameRate(bool isBattle) => App.TargetFrameRate = GetOptionFrameRate(isBattle) ? 60 : 30;

    /// <summary>True for sixty, in the battle or on the other screens.</summary>
    public bool GetOptionFrameRate(bool isBattle) => (isBattle ? Battle60FPS : System60FPS) > 0;
}
