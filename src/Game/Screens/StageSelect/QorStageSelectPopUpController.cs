namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Opens and closes the small pop-ups over the map, and goes on with what comes next.</summary>
public partial class QorStageSelectPopUpController : Component
{
    public QorStageSelectManager sManager;

    public void StartDrawLoginBonus() => throw new NotImplementedException();

    public void startRequestCount() => throw new NotImplementedException();

    public void startNewNewsNum() => throw new NotImplementedException();

    public void startFriendRequest() => throw new NotImplementedException();

    public void startDrawReView() => throw new NotImplementedException();

    public void startDrawCollabo() => throw new NotImplementedException();

    public void startGetFreeTicket() => throw new NotImplementedException();

    public void startGetRedTicket() => throw new NotImplementedException();

    public void startDrawLimitStageUsed() => throw new NotImplementedException();

    public void startPremiumSlotLimit() => throw new NotImplementedException();

    public void startOpenRank6() => throw new NotImplementedException();

    public void startOpenRank11() => throw new NotImplementedException();

    public void startTicketTutorial() => throw new NotImplementedException();

    public void startLimitStageCheckPopUp() => throw new NotImplementedException();

    public void startKakuseiMaterialFloorCheckPopUp() => throw new NotImplementedException();

    public void startEnjoySlotPopUp() => throw new NotImplementedException();

    public void startRecipeList() => throw new NotImplementedException();

    public void startItemMixedAppeal() => throw new NotImplementedException();

    public void startItemMasterNotice(bool isTask, int index) => throw new NotImplementedException();

    public void StartStageConnectNotice(bool isTask) => throw new NotImplementedException();

    public void startSearchEndPopUp() => throw new NotImplementedException();

    public void startAdDisplayPopUp() => throw new NotImplementedException();

    public void startTreasureChallengeListPopUp() => throw new NotImplementedException();

    public void StartTargetItemRoot() => throw new NotImplementedException();

    public void TapLoginBonusdButton() => throw new NotImplementedException();

    public void TapAdminOkButton() => throw new NotImplementedException();

    public void closeFriendRequest() => throw new NotImplementedException();

    public void CloseDrawReView() => throw new NotImplementedException();

    public void CloseDrawCollabo() => throw new NotImplementedException();

    public void closeBonusPopUp() => throw new NotImplementedException();

    public void TapUsedOkButton() => throw new NotImplementedException();

    public void TapClosePremiumSlotLimit() => throw new NotImplementedException();

    public void startCloseRank6() => throw new NotImplementedException();

    public void startCloseRank11() => throw new NotImplementedException();

    public void TapCloseLimitStageCheckPopUp() => throw new NotImplementedException();

    public void TapCloseKakuseiMaterialFloorCheckPopUp() => throw new NotImplementedException();

    public void CloseRecipeList() => throw new NotImplementedException();

    public void CloseItemMixedAppeal() => throw new NotImplementedException();

    public void CloseItemMasterNotice(bool isTask, bool gotoBattle) => throw new NotImplementedException();

    public void CloseStageConnectNotice(bool isTask, bool gotoBattle) => throw new NotImplementedException();

    public void TapCloseAdDisplayPopUp() => throw new NotImplementedException();

    public void CloseTargetItemRoot() => throw new NotImplementedException();

    public void TapCloseFirstBillingInfo(TapBackButtonType type) => throw new NotImplementedException();

    public void RemoveNowEffect() => throw new NotImplementedException();
}
