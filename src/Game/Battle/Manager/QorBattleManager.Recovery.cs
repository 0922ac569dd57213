/*
 * Declares the steps for taking a stored battle up again: a routine that can run over several
 * frames, and plain calls for data members, stage, characters and windows. The look-up of an HP
 * window by instance id may give null, so its callers must check the result.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Takes a stored battle up again.
public partial class QorBattleManager
{
    internal IEnumerator startResumeRecoveryState() => throw new NotImplementedException();

    public void ResumeRecoveryDataMember() => throw new NotImplementedException();

    internal void ResumeRecoveryStageData() => throw new NotImplementedException();

    internal void resumeRecoveryCharacter() => throw new NotImplementedException();

    internal void resumeRecoveryOnePlayerCharacter(QorPlayerBattleController2 unit, bool owner, int playerUnitIndex) => throw new NotImplementedException();

    internal void resumeRecoveryGUI() => throw new NotImplementedException();

    internal QorBattleHpGUI? GetBattleHpGUI(int instanceId) => throw new NotImplementedException();
}
