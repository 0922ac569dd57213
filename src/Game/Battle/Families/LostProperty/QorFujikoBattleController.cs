/*
 * Adds a second attack to a skill, as a routine that BesideSkill hands to the base class.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.LostProperty;

/// <summary>Odd Glove: Waves, and then comes the other hand.</summary>
public class QorFujikoBattleController : QorLT3BattleController
{
    /// <summary>By skill level.</summary>
    public string[] secondAttackSkillNames = [];

    protected override IEnumerator BesideSkill(int index) => SecondAttack(index);

    IEnumerator SecondAttack(int index)
    {
        while (IsBattle() && GetSkillManager()?.IsSkillInterval() == true)
            yield return null;
        // Checked again after the wait, since the unit may have dropped out or the battle been won
        // meanwhile.
        if (!IsBattle() || Battle?.CheckWinGeneral() == true)
            yield break;
        GetSkillManager()?.EndSkill();
        if (goSkill(secondAttackSkillNames.ElementAtOrDefault(index), true, false)?.Get<QorSkill2>() is { } other)
            yield return waitTime(other.intervalTime);
    }
}
