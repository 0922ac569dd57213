using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The state in which both sides take turns.
public partial class QorBattleManager
{
    internal IEnumerator startBattleState() => throw new NotImplementedException();

    internal IEnumerator startWaitAllPlayerAction() => throw new NotImplementedException();

    internal IEnumerator waitPlayerGroupSkillIntervalTime() => throw new NotImplementedException();

    internal IEnumerator WaitAndNotifyTurnEnd() => throw new NotImplementedException();
}
