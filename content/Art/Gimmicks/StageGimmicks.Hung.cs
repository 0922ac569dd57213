using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// Things on a rope that fall at the first blow.
internal static partial class StageGimmicks
{
    static Dictionary<string, Part> Hung => new()
    {
        ["Crane Load"] = Falls("Load", (4.1f, .85f, .8f), FallKicks),
        // Before the head of a boss, who would hide it.
        ["Hushed Bell"] = Falls("Bell", (5.1f, .8f, .85f), FallKicks),
    };

    static Part Falls(string skill, (float, float, float) body, float kicks) => new(Is<QorHangedGimmick>(thing =>
        (thing.deadSkillName, thing.recoveryDeadSkill) = (GimmickSkills.Of(skill + "Falls"), GimmickSkills.Of(skill + "Lies"))), body, Hits: .5f)
        { Kicks = kicks };
}
