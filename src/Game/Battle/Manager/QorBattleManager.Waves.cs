using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// From one wave to the next.
public partial class QorBattleManager
{
    public bool IsExWaveBattle() => QorDynamicStatusManager.Instance.BattleData.CheckExWave(nowWaveIndex);

    internal IEnumerator startNextWaveState() => throw new NotImplementedException();

    internal IEnumerator startSelectExWaveState() => throw new NotImplementedException();

    internal IEnumerator startSelectPayWaveState() => throw new NotImplementedException();

    internal IEnumerator startStageAnimationForNextWave(QorStage2 oldStage) => throw new NotImplementedException();

    internal IEnumerator startWaveCameraAndInactiveCharacter() => throw new NotImplementedException();

    internal void activeWave(int waveIndex) => throw new NotImplementedException();

    internal IEnumerator payWaveOkProcess() => throw new NotImplementedException();

    internal IEnumerator payWaveContinueTicketOkProcess() => throw new NotImplementedException();

    public bool IsResurrectedPlayerNextWave() => throw new NotImplementedException();
}
