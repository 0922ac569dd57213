/*
 * Holds the battle manager's routines for supporters and pets, and the thief check that picks a
 * supporter's gauge.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The turns of supporters and pets.
public partial class QorBattleManager
{
    internal IEnumerator startSupporter2ndSkill() => throw new NotImplementedException();

    /// <summary>
    /// Ends at its first step without reading info, so null does no harm here.
    /// </summary>
    internal IEnumerator startSupporterPreProcess(QorStage2.SupporterTimeControll? info)
    {
        yield break;
    }

    internal void setSupporterPreCamera(QorStage2.SupporterTimeControll? info, QorBattleController2 unit) => throw new NotImplementedException();

    internal IEnumerator startPetSkill() => throw new NotImplementedException();

    public bool IsThief(QorBattleController2? unit) => throw new NotImplementedException();
}
