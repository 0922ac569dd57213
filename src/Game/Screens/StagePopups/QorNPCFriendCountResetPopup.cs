namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Makes the helpers of the game's own available again for a ticket.</summary>
public class QorNPCFriendCountResetPopup : Component
{
    internal int tempSelectDeckIndex = -1;
    internal bool IsOpen;

    public void OpenPopup() => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();

    public void UpdateTicket() => throw new NotImplementedException();
}
