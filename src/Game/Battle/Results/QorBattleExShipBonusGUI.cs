namespace Vantoria.Game.Battle.Results;

/// <summary>Offers a wave that costs tickets.</summary>
public partial class QorBattleExShipBonusGUI : QorBattleGUIBase
{
    /// <summary>The bet.</summary>
    internal int useTicketNum;

    public void SetAllActive(bool sw) => throw new NotImplementedException();

    public void ticketShopCancel() => throw new NotImplementedException();
}
