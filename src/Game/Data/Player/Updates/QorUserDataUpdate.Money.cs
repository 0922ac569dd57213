/*
 * Changes and reads the player's currencies; the ticket methods share one counter pair, with
 * isCharged choosing ChargedTicketNum or FriendPoint.
 */
namespace Vantoria.Game.Data.Player.Updates;

// Coins, tickets, hammers, points and medals.
public partial class QorUserDataUpdate
{
    public void saveTicket(bool isCharged, int num)
    {
        if (isCharged)
            ChargedTicketNum = num;
        else
            FriendPoint = num;
    }

    public void setTicket(bool isCharged, int num) => saveTicket(isCharged, getTicket(isCharged) + num);

    public int getTicket(bool isCharged) => isCharged ? ChargedTicketNum : FriendPoint;

    /// <summary>
    /// Adds to the balance, so a negative amount lowers it; SetCasinoMedal replaces its value
    /// instead.
    /// </summary>
    public void SetGold(long gold) => Gold += gold;

    public int GetPoolEXP(int index) => index < PoolEXP.Count ? PoolEXP[index] : 0;

    public void SetCasinoMedal(long medal) => CasinoMedal = medal;
}
