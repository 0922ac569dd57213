/*
 * Gathers the entry points for the buttons around the map and for going back, beside a link to the
 * map's manager and three flags. Each method body throws NotImplementedException, so a call ends
 * in that exception, returns no value and leaves the flags as they were. The flags are plain
 * fields that start as false; no method here reads or sets them, so their values come from other
 * code in the assembly.
 */
namespace Vantoria.Game.Screens.StageSelect;

/// <summary>What the buttons around the map do, and the way back from everywhere.</summary>
public partial class QorStageSelectMenuController : Component
{
    /// <summary>
    /// Nothing here assigns this link. It has to be set from outside before it is read.
    /// </summary>
    public QorStageSelectManager sManager;
    
    /// <summary>
    /// The key and the button have a flag each, so one can wait without the other. Both start as
    /// false.
    /// </summary>
    internal bool WaitTapBackKey, WaitTapBackButton;
    
    /// <summary>A world is loading: nobody leaves it meanwhile.</summary>
    internal bool resourceLoadWait;

    public void TapMenuButton(SceneObject control) => throw new NotImplementedException();

    public void TapMenuButton(string name) => throw new NotImplementedException();

    public void TapMenuOpenButton() => throw new NotImplementedException();

    public void TapEventButton() => throw new NotImplementedException();

    public void TapTicketButton(SceneObject control) => throw new NotImplementedException();

    public void TapSlotButton() => throw new NotImplementedException();

    public void HelpOpenClose(SceneObject control) => throw new NotImplementedException();

    public void TapMoveWorldButton() => throw new NotImplementedException();

    public void TapMoveUniversButton() => throw new NotImplementedException();

    public void TapTargetItemButton() => throw new NotImplementedException();

    public void PressTargetItemButton() => throw new NotImplementedException();

    public void TapTicketGuideButton() => throw new NotImplementedException();

    public void TapMaskScreen() => throw new NotImplementedException();

    public void TapBackButton() => throw new NotImplementedException();

    public void TapBackButton(TapBackButtonType type) => throw new NotImplementedException();

    public void inputBackButtonEvent() => throw new NotImplementedException();

    public void inputBackButtonEvent(TapBackButtonType type) => throw new NotImplementedException();

    public void SetWaitTapBackKey() => throw new NotImplementedException();

    public void SetWaitTapBackButton() => throw new NotImplementedException();

    /// <summary>
    /// The exception comes before any value, so a caller can't branch on the result.
    /// </summary>
    public bool CheckWaitTap() => throw new NotImplementedException();

    public void DrawFriendStatus() => throw new NotImplementedException();

    public void DrawFriendStatus(int cd) => throw new NotImplementedException();

    public void EraseFriendStatus() => throw new NotImplementedException();

    public void WaitSelectBackerErase() => throw new NotImplementedException();

    public void UpdateCampaignMark() => throw new NotImplementedException();

    public void UpdateUpgradeCostOff() => throw new NotImplementedException();

    public void UpdateSearchStatus() => throw new NotImplementedException();

    public bool CheckNGDeck() => throw new NotImplementedException();
}
