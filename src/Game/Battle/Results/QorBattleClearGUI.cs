namespace Vantoria.Game.Battle.Results;

/// <summary>What the player has won.</summary>
public partial class QorBattleClearGUI : QorBattleGUIBase
{
    internal bool DropIncreaseOpenFlag;

    public void OpenDropIncerease(int ticketNum) => throw new NotImplementedException();

    public void CloseDropIncerease() => throw new NotImplementedException();

    public int GetDropIncreaseUseTicket() => throw new NotImplementedException();

    public void UpdateDropIncreaseEnd() => throw new NotImplementedException();

    public void ticketShopCancel() => throw new NotImplementedException();

    public void UpdateExp(DropItemType type, int count) => throw new NotImplementedException();
}
