namespace Vantoria.Game.Net;

// The report of a won battle.
public partial class QorNetWorkAPI
{
    public void BattleResult(int _token, int _otr_token, long _totalDamage, long _totalStageCoinA, long _totalStageCoinB, int[] _missions, int[] _getDrops,
        int _retry, int _zubo, int _continue, int _continueticket, bool _exWave, int[]? _gets, int[]? _dis, int _totalStageTiara, int _clearWave,
        int _useticket, int _useNavigatingTicket, int _t_bet, List<List<int>>? _thiefGets, int[]? slotSummary, int numOfGamblerAtk, int[] ep,
        string? ebd, string? ejbd, string? ebbd, string? mtn, string? _mtb, string? _ptb, string? ebdEx, string? ejbdEx, string? ebbdEx, string? _ftbd,
        string? _abd, string? _rtddi, string? _deids, NetWorkCallBack _cb) => throw new NotImplementedException();
}
