/*
 * Supplies the templates under Yarn, which Step spreads into the gimmick bundle. Most falls come
 * in pairs: one skill plays the fall with its consequences, and a Moment shows only the pose in
 * which the thing ends up lying. What the party gains from purse and biscuits is a skill of its
 * own, Gathers or Crumbed, which the fall starts by name.
 */
namespace Vantoria.Content.Skills;

// What comes down when a thread is let go.
internal static partial class GimmickSkills
{
    static IEnumerable<Template> Yarn =>
    [
        SkillKit.Skill("ToggleComesOff", .8f, skill =>
        {
            skill.Motion(0, "Toggle off", WrapMode.ClampForever, .25f);
            skill.Shows(0, "Puff", .6f);
            skill.Sound(0, "P_SE_Release");
            skill.Sound(.3f, "P_SE_Bounce_Wood_2");
        }),
        Moment("ToggleIsOff", "Toggle off", "P_SE_Page"),
        // One of the Hush, on whoever stands below it, and on its own back.
        SkillKit.Skill("Lands", 1.2f, skill =>
        {
            // Nothing happens before .3, which leaves time for the fall. Then sound, quake with
            // dust, and strike follow at .3, .35 and .4.
            skill.Sound(.3f, "P_SE_Hit_Heavy_1");
            skill.Quake(.35f, .3f);
            skill.Shows(.35f, "Dust", .2f);
            skill.Strikes(.4f, 1.3f, 1, CommonSkills.StruckHard).From(.6f);
        }, skill => skill.hitEnemy = true),
        Drop("ThimbleFalls", "Thimble falls", "Thimble lies", "P_SE_Bounce_Brass_1", 1.9f), Moment("ThimbleLies", "Thimble lies", "P_SE_Page"),
        SkillKit.Skill("PurseFalls", 1.8f, skill =>
        {
            skill.Motion(0, "Purse falls", WrapMode.ClampForever, .3f);
            skill.Sound(.3f, "P_SE_Chest");
            skill.Shows(.35f, "Shower", 1.5f);
            // Gathers is given for normal and weak hits alike, so the kind of hit makes no
            // difference. It starts at .6 and its item hit comes .1 later, about .7 after the
            // purse began to fall.
            skill.Strikes(.6f, WholeField, 0, Of("Gathers"), Of("Gathers")).From(1);
            skill.Motion(.45f, "Purse lies", WrapMode.ClampForever, .25f);
        }, skill => skill.hitFriend = true),
        Moment("PurseLies", "Purse lies", "P_SE_Page"),
        SkillKit.Skill("Gathers", 1, skill => skill.At<QorSkillItemHitElement2>(.1f, purse => purse.hitRadius = WholeField)),
        Sock("SockFalls"), Sock("SockCosts", skill => skill.At<QorFrontierAchieveSetSkillElement>(.1f, feat =>
            (feat.achiveFlagIndex, feat.setMode) = (VainThread, QorFrontierAchieveSetSkillElement.AchieveSetMode.Remove))),
        Moment("SockLies", "Wool Sock lies", "P_SE_Page"),
        SkillKit.Skill("BiscuitsFall", 1.6f, skill =>
        {
            skill.Motion(0, "Biscuit Tin falls", WrapMode.ClampForever, .3f);
            skill.Sound(.3f, "P_SE_Star_2");
            skill.Shows(.35f, "Shower", 1.5f);
            ReachesParty(skill, .5f, Of("Crumbed"));
            skill.Motion(.45f, "Biscuit Tin lies", WrapMode.ClampForever, .25f);
        }, skill => skill.hitFriend = true),
        Moment("BiscuitsLie", "Biscuit Tin lies", "P_SE_Page"),
        SkillKit.Skill("Crumbed", 1, skill => Treat(skill, 3)),
    ];

    /// <summary>Place of the feat among those of its stage.</summary>
    const int VainThread = 2;

    /// <summary>
    /// Both socks fall in the same way. SockFalls passes nothing for more, which is then skipped,
    /// while SockCosts uses it to remove the feat, so that only this one costs the player
    /// something.
    /// </summary>
    static Template Sock(string name, Action<SceneObject>? more = null) => SkillKit.Skill(name, 1, skill =>
    {
        skill.Motion(0, "Wool Sock falls", WrapMode.ClampForever, .35f);
        skill.Sound(.35f, "P_SE_Bounce_Felt_1");
        skill.Shows(.35f, "Puff", .2f);
        skill.Motion(.5f, "Wool Sock lies", WrapMode.ClampForever, .25f);
        more?.Invoke(skill);
    });
}
