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

    internal readonly PrizeList<PrizeInfo> Prizes = new("pil", row => new(row));

    // Of each game: the highest bet of all, by how much tickets raise it, and how many tickets that takes.
    int openBetMaxNumSlot, oneTimeOpenBetNumSlot, needOpenBetTicketNumSlot;
    int openBetMaxNumPoker, oneTimeOpenBetNumPoker, needOpenBetTicketNumPoker;

    internal readonly struct PrizeInfo(JsonTable row)
    {
        public readonly int eID = row.Int("eid");
        public readonly int ItemID = row.Int("iid");
        public readonly int MedalCost = row.Int("mc");
        public readonly int RemainingNumber = row.Int("rn");
        public readonly string? StartTime = row.Text("st");
        public readonly string? EndTime = row.Text("et");
        public readonly int SortID = row.Int("sort");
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
