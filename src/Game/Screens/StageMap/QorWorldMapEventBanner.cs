namespace Vantoria.Game.Screens.StageMap;

/// <summary>Turns the banners of the running events.</summary>
[StillToCome]
public class QorWorldMapEventBanner : Component
{
    public void SetUpWorldMapEventBanner() { }

    public void UpdateProgressRateList() { }

    public void ResetEventBanner() { }

    public void UpdateAutoBannerMove(bool _start) { }

    public void StopWaitBannerMove() { }

    public void ResetWorldMapBannerAtlas() { }
}
