using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// Things on a rope that fall at the first blow.
internal static partial class StageGimmicks
{
    static Dictionary<string, Part> Hung => new()
    {
        ["Crane Load"] = Falls("Load", (4.1f, .85f, .8f), FallKicks),
        // Over the head of a boss: it takes a high throw, and pays for that.
        ["Hushed Bell"] = Falls("Bell", (5.1f, .8f, .85f), FallKicks * 2),
    };

    static Part Falls(string skill, (float, float, float) body, float kicks) => new(Is<QorHangedGimmick>(thing =>
        (thing.deadSkillName, thing.recoveryDeadSkill) = (GimmickSkills.Of(skill + "Falls"), GimmickSkills.Of(skill + "Lies"))), body, Hits: .5f)
        { Kicks = kicks };
}
