/*
 * Plays a skill on a unit and ignores further calls to Begin until that skill is gone, another one
 * replaces it, or the time in Longest has passed.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Runs a follow-up skill after an instant kill. Two kills at once start only one.</summary>
public sealed class FollowUp
{
    const float Longest = 5;

    bool isPlaying;

    internal void Begin(QorBattleController2 unit, string skill)
    {
        if (!isPlaying)
            unit.StartRoutine(Play(unit, skill));
    }

    IEnumerator Play(QorBattleController2 unit, string name)
    {
        isPlaying = true;
        try
        {
            unit.goSkill(name, true, false);
            // Read after goSkill; without a current skill the loop ends at once.
            var (skill, end) = (unit.GetSkillManager()?.nowSkillScr, Time.Now + Longest);
            while (skill.Alive() is { } next && unit.GetSkillManager()?.nowSkillScr == next && Time.Now < end)
                yield return null;
        }
        finally
        {
            // Reset even after an exception, since a flag left set would block every later Begin.
            isPlaying = false;
        }
    }
}
