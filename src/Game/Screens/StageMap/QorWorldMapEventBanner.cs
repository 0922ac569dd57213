namespace Vantoria.Game.Screens.StageMap;

/// <summary>Turns the banners of the running events.</summary>
public class QorWorldMapEventBanner : Component
{
    public void SetUpWorldMapEventBanner() => throw new NotImplementedException();

    public void UpdateProgressRateList() => throw new NotImplementedException();

    public void ResetEventBanner() => throw new NotImplementedException();

    public void UpdateAutoBannerMove(bool _start) => throw new NotImplementedException();

    public void StopWaitBannerMove() => throw new NotImplementedException();

    public void ResetWorldMapBannerAtlas() => throw new NotImplementedException();
}
