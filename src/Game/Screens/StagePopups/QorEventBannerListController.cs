namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lists the running events.</summary>
public class QorEventBannerListController : Component
{
    internal bool isOpenDetail;

    public void EnabledEventBannerListController() => throw new NotImplementedException();

    public void SetUpEventBannerListController() => throw new NotImplementedException();

    public void CloseEventBannerListController() => throw new NotImplementedException();
}
