/*
 * Gives other code one place to reach Watch, which keeps all the state. Noting a unit and pursuing
 * are separate steps: CheckAndInterruptAutoNPCs only hands back a routine, which the caller has to
 * run, and StopCoroutineForAutoNPC ends the pursuit.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Forwards to <see cref="StageWatch"/> for gimmicks and units.
public partial class QorBattleManager
{
    public bool EnabledSearchGimmick { get => Watch.IsAwake; set => Watch.IsAwake = value; }

    public bool NotifySearchUnitByGimmick(QorBattleController2 bc, string toAutoNPCName) => Watch.Note(bc, toAutoNPCName);

    internal IEnumerator CheckAndInterruptAutoNPCs(bool continueSearching) => Watch.Pursue(continueSearching);

    internal void StopCoroutineForAutoNPC() => Watch.EndPursuit();

    public bool IsRunningAutoNPC() => Watch.IsPursuing;

    public bool IsInvalidatedDamageByAutoNPC(QorBattleController2? battleController) => Watch.IsSafe(battleController);
}
