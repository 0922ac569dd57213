using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Effects at the end of a turn and at the start of a battle.
public partial class QorBattleManager
{
    /// <summary>The enemy of the special stage has ended the battle; turns counted on that stage.</summary>
    internal bool m_IsBattleFinishedByForcedToaruEndymion;
    internal int m_BattleTurnToaruEndymion;

    internal void InitializeToaruEndymionStage() => (m_IsBattleFinishedByForcedToaruEndymion, m_BattleTurnToaruEndymion) = (false, 0);

    internal IEnumerator startEndTurnBuffSkill(TurnEndBuffUnitType group) => throw new NotImplementedException();

    internal IEnumerator startAbsorptionDeBuffSkill(TurnEndBuffUnitType group) => throw new NotImplementedException();

    internal IEnumerator startAllPlayerHealing(float delay) => throw new NotImplementedException();

    internal IEnumerator startPrincessBuffEvent(float delay) => throw new NotImplementedException();

    internal IEnumerator processForCertainVadirolIndexEndymion() => throw new NotImplementedException();

    internal void DispFreeMessageToaruEndymionStage() => throw new NotImplementedException();

    public QorLadyleeEnemyBattleController? FindLadyleeEnemyBattleController() => throw new NotImplementedException();
}
