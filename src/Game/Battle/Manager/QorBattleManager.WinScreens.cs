/*
 * Declares the entry points for the screens after a win, such as score, damage trial and result,
 * with IEnumerator as return type, the form in which the manager's states run as routines.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The windows after a win, and the run of the winners.
public partial class QorBattleManager
{
    internal IEnumerator startWinGUIState() => throw new NotImplementedException();

    internal IEnumerator startScoreGUIState() => throw new NotImplementedException();

    internal IEnumerator startDamageTrialGUIState() => throw new NotImplementedException();

    internal IEnumerator startResultState() => throw new NotImplementedException();

    internal IEnumerator runningWinPosition() => throw new NotImplementedException();

    internal IEnumerator startVictoryGuestSupporters(int index) => throw new NotImplementedException();
}
