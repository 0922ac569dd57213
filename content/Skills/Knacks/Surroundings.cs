/*
 * Each knack adds one timed element to a companion's skill and sets off a stage gimmick with it,
 * at the time that BlowOf gives for the unit's own pattern, so a change to that pattern's blow
 * moves the gimmick along with it.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Knacks that use gimmicks of the stage.</summary>
internal static class Surroundings
{
    public static readonly Knack TurnsTheVane = new(("If the field has a weather vane, it strikes foes, too.", "場に風見があれば、それも敵を攻撃。"))
    {
        Adds = (skill, unit) => skill.At<QorSkillStageGimmickElement>(CompanionMove.BlowOf(unit.Pattern), vane =>
        {
            vane.stageGimmickName = "Weather Vane";
            vane.gimmickControllMode = QorSkillStageGimmickElement.GimmickControllMode.EventSkill;
            vane.skillIndex = GimmickSkills.Played;
            vane.isMainSkill = false;
        }),
    };

    /// <summary>
    /// Only the name to search for is set here.
    /// </summary>
    public static readonly Knack WakesTheCrab = new(("Wakes a sleeping crab: it pinches whoever is near.", "眠るカニを起こす。カニは近くにいれば、だれでもはさむ。"))
    {
        Adds = (skill, unit) =>
            skill.At<QorSkillCyclopsStageGimmickElement2>(CompanionMove.BlowOf(unit.Pattern), horn => horn.searchCharaName = GimmickSkills.Crab),
    };
}
