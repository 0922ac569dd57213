using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Units come in, the wave and its missions are announced.
public partial class QorBattleManager
{
    internal IEnumerator startEnterState() => throw new NotImplementedException();

    internal IEnumerator startLeadAttack() => throw new NotImplementedException();

    internal IEnumerator startMissionDisplay() => throw new NotImplementedException();

    internal IEnumerator startStageGUIOpen(float delay) => throw new NotImplementedException();
}
