/*
 * Lists the reactions of woolen things, from a mere sway to coming undone, as short skills of
 * looks, sounds and movement without any damage.
 */
namespace Vantoria.Content.Skills;

// What is wound, unwound, and hangs on a thread.
internal static partial class TrickSkills
{
    public static IEnumerable<Template> Woolen =>
    [
        SkillKit.Skill("Sways", .5f, skill =>
        {
            // Held as long as the skill lasts.
            skill.Face(0, QorAvatar.LooksType.Hurt, .5f);
            skill.Shows(0, "Puff", .8f);
            skill.Sound(0, "P_SE_Bounce_Felt_2");
        }),
        SkillKit.Skill("Winds", .6f, skill =>
        {
            skill.Shows(0, "Ring", .8f);
            skill.Sound(0, "P_SE_Bounce_Felt_1");
        }),
        SkillKit.Skill("Unwinds", .7f, skill =>
        {
            skill.Shows(0, "Crack", 1).offsetX = 3;
            skill.Sound(0, "P_SE_Release");
        }),
        SkillKit.Skill("ComesUndone", 1, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Face(0, QorAvatar.LooksType.Hurt, 1);
            skill.Shows(0, "Crack", 2).offsetX = 3;
            skill.Quake(0, .5f);
            skill.Sound(0, "P_SE_Release");
            // A tenth of a second after the release, so that the two sounds are heard one after
            // the other.
            skill.Sound(.1f, "P_SE_Hit_Weak_1");
        }),
    ];
}
