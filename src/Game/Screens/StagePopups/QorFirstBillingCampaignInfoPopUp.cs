namespace Vantoria.Game.Screens.StagePopups;

/// <summary>One picture, one text and a way on: for draws, tickets and stages with conditions.</summary>
[StillToCome]
public class QorFirstBillingCampaignInfoPopUp : Component
{
    public PositionTween tPosition;

    public enum INFO_TYPE
    {
        TUTORIAL = 1,
        LIMIT_STAGE = 2,
        ENJOY_SLOT = 3,
        FRONTIRE_TUTORIAL = 4,
        KAKUSEI_MATERIAL = 5,
    }

    public void EnabledFirstBillingCampaignInfoPopUp() { }

    public void DisabledFirstBillingCampaignInfoPopUp() { }

    public void SetUp(INFO_TYPE type) { }

    public void TapCloseButton_eventRet(TapBackButtonType type) { }
}
