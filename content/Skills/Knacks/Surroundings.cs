using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Knacks that use gimmicks of the stage.</summary>
internal static class Surroundings
{
    public static readonly Knack TurnsTheVane = new(("A weather vane that stands about turns with it, and throws sparks.", "場に風見があれば、つられて回り、火花を飛ばす。"))
    {
        Adds = (skill, unit) => skill.At<QorSkillStageGimmickElement>(CompanionMove.BlowOf(unit.Pattern), vane =>
        {
            vane.stageGimmickName = "Weather Vane";
            vane.gimmickControllMode = QorSkillStageGimmickElement.GimmickControllMode.EventSkill;
            vane.skillIndex = GimmickSkills.Played;
            vane.isMainSkill = false;
        }),
    };

    public static readonly Knack WakesTheCrab = new(("So loud that even a crab wakes up, and it pinches whoever is near.", "大声にカニまで目をさまし、近くの者をはさむ。"))
    {
        Adds = (skill, unit) =>
            skill.At<QorSkillCyclopsStageGimmickElement2>(CompanionMove.BlowOf(unit.Pattern), horn => horn.searchCharaName = GimmickSkills.Crab),
    };
}
