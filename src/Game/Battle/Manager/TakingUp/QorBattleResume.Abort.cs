namespace Vantoria.Game.Battle.Manager;

public partial class QorBattleResume
{
    /// <summary>What the server is told of a stored battle that is given up.</summary>
    public class BattleAbortData
    {
        public int Token, OtrToken, BattleRetryCount, NowWaveIndex, TotalContinueCount, ClearWaveCount;
        public int UsePremiumTicketNum, UserContinueTicketNum, UsePayWaveTicket, UseNavigatingTicket, UseTiaraTicketBetNum;
        public BattleType SelectBattleType;
    }
}
