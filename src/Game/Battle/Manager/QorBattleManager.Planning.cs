using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Asks the server for the plan of a battle, and tells it of battles that were given up.
public partial class QorBattleManager
{
    /// <summary>A test scene that wants to hear of a plan instead of the server.</summary>
    internal SceneObject? debugMessageObject;
    internal string? debugMessageFunction;

    public IEnumerator SendBattlePlanning(SceneObject? testTarget = null, string? testMessage = null) => throw new NotImplementedException();

    public IEnumerator SendBattleRecovery() => throw new NotImplementedException();

    internal IEnumerator SendBattleAbort() => throw new NotImplementedException();

    public IEnumerator SendBattleAbort2(QorBattleResume.BattleAbortData abort) => throw new NotImplementedException();

    internal void FinBattlePlanning(ErrorCode eCode) => throw new NotImplementedException();

    internal void FinBattleAbort(ErrorCode eCode) => throw new NotImplementedException();

    public bool IsBattleDataDownload() => throw new NotImplementedException();
}
