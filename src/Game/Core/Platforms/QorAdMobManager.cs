namespace Vantoria.Game.Core.Platforms;

/// <summary>
/// Knows whether a screen wants an advertisement. The game has no advertiser, so none is ever made or shown.
/// For template authors; no template uses it yet.
/// </summary>
public class QorAdMobManager : Component
{
    static QorAdMobManager? instance;

    internal bool dispBanner;

    public static QorAdMobManager Instance => App.IsPlaying ? Objects.Only(ref instance) : null!;

    public void DispBunner() => dispBanner = true;

    public void HideBunner() => dispBanner = false;

    // Hooks for an advertiser's library.
    public void init() { }

    public void createBannerH() { }

    public void createBannerV() { }

    public void hideBanner(bool hide) { }

    public void destroyBanner() { }
}
