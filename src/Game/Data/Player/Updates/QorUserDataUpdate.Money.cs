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

    public void saveContinueTicket(int num) => ContinueTicketNum = num;

    public void setContinueTicket(int num) => ContinueTicketNum += num;

    public int getContinueTicket() => ContinueTicketNum;

    public void saveGoldTicket(int num) => GoldTicketNum = num;

    public void setGoldTicket(int num) => GoldTicketNum += num;

    public int getGoldTicket() => GoldTicketNum;

    public void saveNavigatingTicket(int num) => NavigatingTicketNum = num;

    public void setNavigatingTicket(int num) => NavigatingTicketNum += num;

    public int getNavigatingTicket() => NavigatingTicketNum;

    public void saveGoldHammer(int num) => GoldHammerNum = num;

    public void setGoldHammer(int num) => GoldHammerNum += num;

    public int getGoldHammer() => GoldHammerNum;

    public void saveIronHammerCanUseCount(int num) => IronHammerCanUseCount = num;

    public int getIronHammerCanUseCount() => IronHammerCanUseCount;

    public void saveEventIronHammerCanUseCount(int num) => EventIronHammerCanUseCount = num;

    public int getEventIronHammerCanUseCount() => EventIronHammerCanUseCount;

    public void saveIronHammerResetTime(long time) => IronHammerResetTime = time;

    public long getIronHammerResetTime() => IronHammerResetTime;

    public void saveIronHammerEventInfo(int id) => IronHammerEventInfo = id;

    public int getIronHammerEventInfo() => IronHammerEventInfo;

    public void SaveGold(long gold) => Gold = gold;

    public void SetGold(long gold) => Gold += gold;

    public long GetGold() => Gold;

    public void SaveMaterialPoint(long point) => MaterialPoint = point;

    public void SetMaterialPoint(long point) => MaterialPoint += point;

    public long GetMaterialPoint() => MaterialPoint;

    public void SaveFriendPoint(int point) => FriendPoint = point;

    public void SetFriendPoint(int point) => FriendPoint += point;

    public int GetFriendPoint() => FriendPoint;

    void SetPoolEXP(List<int> exp) => PoolEXP = exp;

    void SetPoolEXP(int exp, int index)
    {
        if (index < PoolEXP.Count)
            PoolEXP[index] = exp;
    }

    public List<int> GetPoolEXP() => PoolEXP;

    public int GetPoolEXP(int index) => index < PoolEXP.Count ? PoolEXP[index] : 0;

    public void SetCasinoMedal(long medal) => CasinoMedal = medal;

    public long GetCasinoMedal() => CasinoMedal;

    public void SetPlumoraPoint(long point) => PlumoraPoint = point;

    public long GetPlumoraPoint() => PlumoraPoint;

    public void SetQZExchangeremainingNumber(int num) => QZExchangeremainingNumber = num;

    public int GetQZExchangeremainingNumber() => QZExchangeremainingNumber;
}
