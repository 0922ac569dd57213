using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The turns of enemies and gimmicks, and what search gimmicks bring about.
public partial class QorBattleManager
{
    /// <summary>Units that a search gimmick has caught, with the automatic unit that comes for them.</summary>
    internal readonly Dictionary<QorBattleController2, string> m_NoticesAutoNPC = [];

    internal Routine? m_CoroutineForAutoNPC;

    /// <summary>The automatic unit that acts now.</summary>
    internal SceneObject? m_SceneObjectAutoNPC;

    /// <summary>Search gimmicks may catch units.</summary>
    public bool EnabledSearchGimmick { get; set; }

    public bool IsRunningAutoNPC() => m_SceneObjectAutoNPC.Alive() != null;

    internal IEnumerator startEnemy2ndSkill() => throw new NotImplementedException();

    internal IEnumerator runEnemy2ndAttack(QorBattleController2 bc) => throw new NotImplementedException();

    internal IEnumerator startGimmick2ndSkill() => throw new NotImplementedException();

    internal IEnumerator runGimmick2ndAttack(QorBattleController2 bc) => throw new NotImplementedException();

    internal IEnumerator CheckAndInterruptAutoNPCs(bool continueSearching) => throw new NotImplementedException();

    public bool IsInvalidatedDamageByAutoNPC(QorBattleController2 battleController) => throw new NotImplementedException();
}
