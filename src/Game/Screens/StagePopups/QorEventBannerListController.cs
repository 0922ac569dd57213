namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lists the running events.</summary>
[StillToCome]
public class QorEventBannerListController : Component
{
    internal bool isOpenDetail;

    public void EnabledEventBannerListController() { }

    public void SetUpEventBannerListController() { }

    public void CloseEventBannerListController() { }
}
