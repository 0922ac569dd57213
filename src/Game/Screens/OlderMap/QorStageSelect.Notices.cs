/*
 * Declares the calls for what is told in front of the map, such as messages, bonuses, tickets,
 * finished quests and friend requests. They take no arguments and return nothing, so they can hand
 * something to one another only through the fields of the class. Many names pair an opening with a
 * closing or a tap, but the code itself ties no pair together and checks no order. Each one throws
 * NotImplementedException when called.
 */
namespace Vantoria.Game.Screens.OlderMap;

// What the player is told in front of the map.
public partial class QorStageSelect
{
    public void startAdminMessage() => throw new NotImplementedException();

    public void startRequestCount() => throw new NotImplementedException();

    public void startNewNewsNum() => throw new NotImplementedException();

    public void TapOkButton() => throw new NotImplementedException();

    public void startLoginBonus() => throw new NotImplementedException();

    public void TapLoginBonusdButton() => throw new NotImplementedException();

    public void startGetFreeTicket() => throw new NotImplementedException();

    public void startGetRedTicket() => throw new NotImplementedException();

    public void startGetTutorialsBonus() => throw new NotImplementedException();

    public void DrawTutorialsBonus() => throw new NotImplementedException();

    public void closeBonusPopUp() => throw new NotImplementedException();

    public void gotoSlot() => throw new NotImplementedException();

    public void startPremiumSlotLimit() => throw new NotImplementedException();

    public void TapSlotOKButton() => throw new NotImplementedException();

    public void TapSlotGotoButton() => throw new NotImplementedException();

    public void startTicketTutorial() => throw new NotImplementedException();

    public void TapClose() => throw new NotImplementedException();

    public void startQuestClear() => throw new NotImplementedException();

    public void CloseSNSPopUp() => throw new NotImplementedException();

    public void startDrawReView() => throw new NotImplementedException();

    public void PostReView() => throw new NotImplementedException();

    public void CloseDrawReView() => throw new NotImplementedException();

    public void startDrawCollabo() => throw new NotImplementedException();

    public void CloseDrawCollabo() => throw new NotImplementedException();

    public void startOpenRank6() => throw new NotImplementedException();

    public void startCloseRank6() => throw new NotImplementedException();

    public void startDrawLimitStageUsed() => throw new NotImplementedException();

    public void TapUsedOkButton() => throw new NotImplementedException();

    public void startFriendRequest() => throw new NotImplementedException();

    public void closeFriendRequest() => throw new NotImplementedException();
}
