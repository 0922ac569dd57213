using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The start of a battle.
public partial class QorBattleManager
{
    /// <summary>A dress of the princess makes donuts stronger, by this rate.</summary>
    internal bool isDressDonutPowerUp;
    internal float DressDonutPowerUpRate = 1;

    internal bool initErrorDialogClose;

    public void StartBattle(int stageid, int rank, int startWaveIndex, bool resumeRecovery) => throw new NotImplementedException();

    internal IEnumerator startInitState() => throw new NotImplementedException();

    internal IEnumerator StartBattleInitErrorDialog(int messageNo, bool deleteBattleResume) => throw new NotImplementedException();

    internal void initErrorDialogMessage(CallBackType Type) => throw new NotImplementedException();
}
