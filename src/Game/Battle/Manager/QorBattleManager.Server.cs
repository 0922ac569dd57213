/*
 * Declares the two halves of reporting a result: the sending routine and the handler that receives
 * an error code.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Reports a won battle.
public partial class QorBattleManager
{
    public IEnumerator SendBattleResult() => throw new NotImplementedException();

    internal void FinBattleResult(ErrorCode eCode) => throw new NotImplementedException();
}
