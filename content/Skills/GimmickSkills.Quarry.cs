/*
 * Supplies the templates under Quarry, which Step spreads into the gimmick bundle. Each entry
 * gives a name, a length and a callback that places sounds, effects and strikes by their start
 * times. ComesDown and RunsInto strike with hitEnemy set, while the flour goes to the party with
 * hitFriend.
 */
namespace Vantoria.Content.Skills;

// What weighs something in the Button Quarry, and what it does to others.
internal static partial class GimmickSkills
{
    static IEnumerable<Template> Quarry =>
    [
        SkillKit.Skill("ComesOffSpring", 1.9f, skill =>
        {
            skill.Shows(0, "Puff", .6f);
            skill.Sound(0, "P_SE_Release");
            skill.Sound(.55f, "P_SE_Bounce_Wood_2");
        }),
        SkillKit.Skill("ScalesTip", 1.2f, skill =>
        {
            skill.Sound(0, "P_SE_Whoosh_2");
            skill.Sound(.1f, "P_SE_Bounce_Brass_1");
            skill.Quake(.1f, .25f);
        }),
        // On the far pan, and whoever stands beside it.
        SkillKit.Skill("ComesDown", 1, skill =>
        {
            skill.Sound(0, "P_SE_Hit_Heavy_1");
            skill.Quake(0, .5f);
            skill.Shows(0, "Dust", .2f);
            skill.Strikes(.02f, 1.3f, 1, CommonSkills.StruckHard).From(.4f);
        }, skill => skill.hitEnemy = true),
        SkillKit.Skill("RunsInto", .7f, skill =>
        {
            skill.Sound(0, "P_SE_Hit_Weak_1");
            skill.Strikes(.02f, .3f, 1, CommonSkills.StruckHard);
        }, skill => skill.hitEnemy = true),
        // Flour gets everywhere, as chalk does.
        SkillKit.Skill("FlourBursts", 1.4f, skill =>
        {
            skill.Sound(0, "P_SE_Bounce_Felt_1");
            skill.Shows(0, "Shower", 1.5f);
            // Of puts the bundle's name in front, so Treated4 has to exist under exactly this name
            // among the gimmick skills.
            ReachesParty(skill, .2f, Of("Treated4"));
        }, skill => skill.hitFriend = true),
        SkillKit.Skill("TooMuch", .5f, skill =>
        {
            skill.Sound(0, "P_SE_Debuff");
            // Removes the feat at place VainThread, which is 2. SockCosts removes the same one, so
            // a change to that constant moves both.
            skill.At<QorFrontierAchieveSetSkillElement>(0, feat => (feat.achiveFlagIndex, feat.setMode) =
                (VainThread, QorFrontierAchieveSetSkillElement.AchieveSetMode.Remove));
        }),
    ];
}
