namespace Vantoria.Game.Battle.Manager;

// Who shoots next, and the line in which the others wait.
public partial class QorBattleManager
{
    /// <summary>The next turn begins without one more kick: a princess order was taken back.</summary>
    internal bool m_SkipAddKickCount;

    internal bool checkNextPlayer() => throw new NotImplementedException();

    internal void setNextPlayer() => throw new NotImplementedException();

    internal void forwardMarchPlayer() => throw new NotImplementedException();

    internal void ShiftMarchPlayer(bool escape) => throw new NotImplementedException();

    public QorPlayerBattleController2? GetNextAttackCharacter(QorPlayerBattleController2? pbc, bool checkSupporter) => throw new NotImplementedException();

    public bool ChangeNowShotPlayera(QorPlayerBattleController2 beforePlayerBattleController, QorPlayerBattleController2 afterPlayerBattleController) => throw new NotImplementedException();

    public int GetLatestPlayerOrder() => throw new NotImplementedException();
}
