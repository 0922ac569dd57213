using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// What the buttons of the battle's menus do.
public partial class QorBattleManager
{
    public void NortifyMenuButton(BattleMenu id, int data = 0) => throw new NotImplementedException();

    internal void dispPauseMenu(bool sw) => throw new NotImplementedException();

    public void ReCreateNPCBuffList(bool isCloseMenu) => throw new NotImplementedException();

    /// <summary>Continue tickets that the player has left after this battle.</summary>
    public int GetUseContinueTicketNum() => throw new NotImplementedException();

    internal void continueTicketZeroErrorDialogMessage(CallBackType Type) => throw new NotImplementedException();

    internal void ErrorCallBack(CallBackType Type) => throw new NotImplementedException();

    internal IEnumerator dropIncreaseOkProcess() => throw new NotImplementedException();

    internal IEnumerator startClearGUINextButton() => throw new NotImplementedException();

    internal IEnumerator startScoreGUINextButton() => throw new NotImplementedException();

    internal IEnumerator startDamageTrialGUINextButton() => throw new NotImplementedException();
}
