using Vantoria.Content.Skills.Knacks;

namespace Vantoria.Content.Skills;

// What comes into the light, and who sits without.
internal static partial class TrickSkills
{
    public static IEnumerable<Template> Lamplit =>
    [
        SkillKit.Skill("IsSeen", .6f, skill =>
        {
            skill.Motion(0, "hop");
            skill.Face(0, QorAvatar.LooksType.Hurt, .5f);
            skill.Shows(0, "Rise", .4f);
            skill.Sound(0, "P_SE_Star_1");
        }),
        // It is no use to look for the switch.
        SkillKit.Skill("SitsInTheDark", .8f, skill =>
        {
            skill.At<QorSkillPercentBuffElement>(0, dark => dark.Lays(BuffType.Darkness, .5f, 100, "dark"));
            skill.Sound(0, "P_SE_Debuff");
        }),
    ];
}
