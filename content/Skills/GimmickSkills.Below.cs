/*
 * Lists the orchard's skills: a net that falls, a pot that tips and treats the party, and short
 * skills that put each into its spent pose.
 */
namespace Vantoria.Content.Skills;

// Nets and pots of the orchard below.
internal static partial class GimmickSkills
{
    /// <summary>The orchard's place on the ring.</summary>
    const int Orchard = 2;

    static IEnumerable<Template> Below =>
    [
        Drop("NetFalls", "Apple Net falls", "Apple Net spilt", "P_SE_Hit_Heavy_1", 1.9f), Moment("NetIsSpilt", "Apple Net spilt", "P_SE_Page"),
        SkillKit.Skill("PotTips", 1.4f, skill =>
        {
            skill.Motion(0, "Nougat Pot tips", WrapMode.ClampForever, .3f);
            skill.Motion(.5f, "Nougat Pot empty", WrapMode.ClampForever, .3f);
            skill.Sound(.2f, "P_SE_Bounce_Brass_2");
            skill.Shows(.2f, "Shower", 1.5f);
            // Gives Treated2, which the Moon list makes from the planet's place; place 1 is named
            // differently there, so Orchard could not be 1.
            ReachesParty(skill, .4f, Of("Treated" + Orchard));
        }, skill => skill.hitFriend = true),
        Moment("PotIsEmpty", "Nougat Pot empty", "P_SE_Page"),
    ];
}
