namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Makes the helpers of the game's own available again for a ticket.</summary>
[StillToCome]
public class QorNPCFriendCountResetPopup : Component
{
    internal int tempSelectDeckIndex = -1;
    internal bool IsOpen;

    public void OpenPopup() { }

    public void ClosePopup() { }

    public void UpdateTicket() { }
}
