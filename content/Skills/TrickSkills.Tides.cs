namespace Vantoria.Content.Skills;

// What the sea does for those who live in it.
internal static partial class TrickSkills
{
    /// <summary>Place of the feat among those of its stage.</summary>
    const int VainThrow = 2;

    public static IEnumerable<Template> Salty =>
    [
        SkillKit.Skill("Bubbles", .5f, skill =>
        {
            skill.Shows(0, "Splash", .2f);
            skill.Sound(0, "P_SE_Splash_1");
        }),
        SkillKit.Skill("Clonks", .5f, skill =>
        {
            skill.Shows(0, "Ring", .8f);
            skill.Sound(0, "P_SE_Bounce_Brass_2");
        }),
        // Nobody threw at the right time.
        SkillKit.Skill("TooEarly", .2f, skill => skill.At<QorFrontierAchieveSetSkillElement>(0, feat =>
            (feat.achiveFlagIndex, feat.setMode) = (VainThrow, QorFrontierAchieveSetSkillElement.AchieveSetMode.Remove))),
        SkillKit.Skill("Draws", 1.2f, skill =>
        {
            skill.Motion(0, "attack");
            skill.Shows(0, "Wave", .3f);
            skill.Quake(0, .3f, .8f);
            skill.Sound(0, "P_SE_Tide");
        }),
    ];
}
