namespace Vantoria.Game.Data.Running;

// Prices of medals, stamina and higher bets, and the prizes for medals.
public partial class QorCasinoInfo
{
    /// <summary>Coins that one medal costs.</summary>
    internal int ExchangeRateCoin;

    /// <summary>Medals that coins can buy now, at first, and at most.</summary>
    internal int MedalExChangeNow, firstMedalExChangeNum, MedalExchangeMax;

    /// <summary>Medals by which one upgrade raises the exchange limit, and its price in tickets.</summary>
    internal int oneTimeUpgradeMedalExchangeNum, needUpgradeMedalExchangeTicketNum;

    /// <summary>Tickets that fill up the stamina.</summary>
    internal int needStaminaUpdateTicketNum;

    internal List<PrizeInfo> PrizeInfoList = [];

    // Of each game: the highest bet of all, by how much tickets raise it, and how many tickets that takes.
    int openBetMaxNumSlot, oneTimeOpenBetNumSlot, needOpenBetTicketNumSlot;
    int openBetMaxNumPoker, oneTimeOpenBetNumPoker, needOpenBetTicketNumPoker;

    public struct PrizeInfo
    {
        public int eID;
        public int ItemID;
        public int MedalCost;
        public int RemainingNumber;
        public string? StartTime;
        public string? EndTime;
        public int SortID;
    }

    public void SetPurchaseInfo(JsonTable table)
    {
        if (GemeType == CasinoGameType.Poker)
            ReadBets(table, ref openBetMaxNumPoker, ref oneTimeOpenBetNumPoker, ref needOpenBetTicketNumPoker);
        else if (GemeType == CasinoGameType.Slot)
            ReadBets(table, ref openBetMaxNumSlot, ref oneTimeOpenBetNumSlot, ref needOpenBetTicketNumSlot);
        table.Read("mef", ref firstMedalExChangeNum);
        table.Read("mem", ref MedalExChangeNow);
        table.Read("meem", ref MedalExchangeMax);
        table.Read("meu", ref oneTimeUpgradeMedalExchangeNum);
        table.Read("metp", ref needUpgradeMedalExchangeTicketNum);
        table.Read("stp", ref needStaminaUpdateTicketNum);
        table.Read("erc", ref ExchangeRateCoin);
    }

    /// <summary>A reply without rows says that the list has not changed.</summary>
    public void SetPrizeInfoList(JsonTable table)
    {
        if (table.GetValueOrDefault("pil") is JsonList { Count: > 0 } rows)
            PrizeInfoList = [.. rows.Tables().Select(CreatePrizeInfoData).Where(prize => prize.eID != 0 && prize.ItemID != 0)
                .OrderBy(prize => prize.SortID)];
    }

    PrizeInfo CreatePrizeInfoData(JsonTable table) => new()
    {
        eID = table.Int("eid"),
        ItemID = table.Int("iid"),
        MedalCost = table.Int("mc"),
        RemainingNumber = table.Int("rn"),
        StartTime = table.Text("st"),
        EndTime = table.Text("et"),
        SortID = table.Int("sort"),
    };

    // Settings by game; 0 for games without bets.

    public int GetNowBETMax(CasinoGameType type) => Of(type, maxBet, maxBetPoker);

    public int GetBETMaxLimit(CasinoGameType type) => Of(type, openBetMaxNumSlot, openBetMaxNumPoker);

    public int GetOneTimeOpenBet(CasinoGameType type) => Of(type, oneTimeOpenBetNumSlot, oneTimeOpenBetNumPoker);

    public int GetNeedOpenBetTicketNum(CasinoGameType type) => Of(type, needOpenBetTicketNumSlot, needOpenBetTicketNumPoker);

    public string GetCasinoGameName(CasinoGameType type) => Of(type, 2021017, 2021018) is > 0 and var text ? Tables.GetText(text) : "";

    static int Of(CasinoGameType type, int slot, int poker) => type switch
    {
        CasinoGameType.Slot => slot,
        CasinoGameType.Poker => poker,
        _ => 0,
    };

    static void ReadBets(JsonTable table, ref int most, ref int step, ref int tickets)
    {
        table.Read("bm", ref most);
        table.Read("bu", ref step);
        table.Read("btp", ref tickets);
    }
}
