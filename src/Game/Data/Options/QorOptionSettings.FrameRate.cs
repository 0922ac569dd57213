namespace Vantoria.Game.Data.Options;

// Sixty pictures a second or thirty.
public partial class QorOptionSettings
{
    /// <summary>Above 0 for 60 frames a second on the screens between battles.</summary>
    int System60FPS;

    public void SetOptionFrameRateSystem(int systemHiFrameRate) => Store(nameof(System60FPS), System60FPS = systemHiFrameRate);

    /// <summary>Above 0 for 60 frames a second in battles.</summary>
    int Battle60FPS = 1;

    public void SetOptionFrameRateBattle(int battleHiFrameRate) => Store(nameof(Battle60FPS), Battle60FPS = battleHiFrameRate);

    void LoadOptionFrameRate() =>
        (System60FPS, Battle60FPS) = (Stored(nameof(System60FPS), 0), Stored(nameof(Battle60FPS), 1));

    public void ReflectionOptionFrameRate(bool isBattle) => App.TargetFrameRate = GetOptionFrameRate(isBattle) ? 60 : 30;

    /// <summary>True for sixty, in the battle or on the other screens.</summary>
    public bool GetOptionFrameRate(bool isBattle) => (isBattle ? Battle60FPS : System60FPS) > 0;
}
