using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The party has lost: the player continues, tries again or leaves.
public partial class QorBattleManager
{
    internal IEnumerator startLoseState() => throw new NotImplementedException();

    internal IEnumerator startLoseToWorldState() => throw new NotImplementedException();

    internal void goLoseSkill() => throw new NotImplementedException();

    internal IEnumerator continueOkProcess() => throw new NotImplementedException();

    internal IEnumerator continueTicketOkProcess() => throw new NotImplementedException();

    internal IEnumerator continueProcess(bool powerUpFlag) => throw new NotImplementedException();

    internal void snedBattleContinueToAllPlayer(bool powerUpFlag) => throw new NotImplementedException();

    internal IEnumerator startRetryBattle1() => throw new NotImplementedException();

    internal IEnumerator startRetryBattle2() => throw new NotImplementedException();

    internal IEnumerator endProcess() => throw new NotImplementedException();

    internal IEnumerator startGoMapSelect() => throw new NotImplementedException();

    internal IEnumerator startContinueState()
    {
        yield break;
    }

    internal IEnumerator startRestartState()
    {
        yield break;
    }
}
