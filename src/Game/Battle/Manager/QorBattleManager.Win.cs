/*
 * Holds the message ids and entry points for a won battle; Celebrate calls goWinSkill with true
 * when another wave follows.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The party has won.
public partial class QorBattleManager
{
    /// <summary>Texts of two special wins.</summary>
    public int patissierWinMessageID = 2080000, vadirolSakuraWinMessageID = 2080002;

    internal IEnumerator startWinState() => throw new NotImplementedException();

    internal void goWinSkill(bool nextwave) => throw new NotImplementedException();

    internal void snedBattleWinToAllPlayer() => throw new NotImplementedException();

    public bool CheckWinGeneral() => throw new NotImplementedException();
}
