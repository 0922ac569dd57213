namespace Vantoria.Game.Data.BattleRecord;

/// <summary>Report to the server about an interrupted battle that the player gives up.</summary>
public class BattleAbortData
{
    public int Token, OtrToken, BattleRetryCount, NowWaveIndex, TotalContinueCount, ClearWaveCount;
    public int UsePremiumTicketNum, UserContinueTicketNum, UsePayWaveTicket, UseNavigatingTicket, UseTiaraTicketBetNum;
    public BattleType SelectBattleType;
}
