namespace Vantoria.Game.Battle.Results;

/// <summary>Offers a wave that costs tickets.</summary>
public partial class QorBattleExShipBonusGUI : QorBattleGUIBase
{
    /// <summary>The bet.</summary>
    internal int useTicketNum;

    public void SetAllActive(bool sw) => throw new NotImplementedException();

    public void ticketShopCancel() => throw new NotImplementedException();

    /// <summary>The offer of a wave.</summary>
    public class TiaraParam
    {
        public int playerLevel = 100;

        /// <summary>Coins for one tiara.</summary>
        public int price = 10000;

        /// <summary>Tiaras in the wave.</summary>
        public int allNum = 100;

        public int needTicketNum = 1;
    }

    public void Open(TiaraParam tiaraParam) => throw new NotImplementedException();
}
