/*
 * Puts a skill before the tap skill: GoTapSkill only starts a coroutine, which plays the entry of
 * preTapSkillNames, waits for its endTime and then calls the base GoTapSkill with the same index.
 */
using System.Collections;
using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.WashingLine;

/// <summary>Suds: Foam first, then the swing.</summary>
public class QorKristaPlayerBattleController : QorRozorizPlayerBattleController2
{
    /// <summary>By skill level.</summary>
    public string[] preTapSkillNames = new string[5];

    public override void GoTapSkill(int index) => Attack.Play(GoPreTapSKillAndWait(index));

    IEnumerator GoPreTapSKillAndWait(int index)
    {
        if (goSkill(preTapSkillNames.ElementAtOrDefault(index), true, false)?.Get<QorSkill2>() is not { } foam)
            yield break;
        yield return Attack.WaitTime(foam.endTime);
        // The battle may have ended during the wait; then the swing is left out.
        if (IsBattle())
            base.GoTapSkill(index);
    }
}
