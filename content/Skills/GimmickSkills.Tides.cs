/*
 * Supplies the templates under Tides, which Step spreads into the gimmick bundle. Poses are held
 * by ClampForever, so a skill that merely interrupts one, such as JellyDrifts, EbbStings or
 * TideCrabPinches, has to set the lasting pose again near its end. LockShuts and GravyPours
 * instead leave their gimmick in a new pose.
 */
namespace Vantoria.Content.Skills;

// What the tide of the Tide Marble carries, and what holds the tide.
internal static partial class GimmickSkills
{
    static IEnumerable<Template> Tides =>
    [
        SkillKit.Skill("JellyDrifts", .7f, skill =>
        {
            skill.Motion(0, "Tide Jelly nudged", WrapMode.ClampForever, .1f);
            skill.Shows(0, "Splash", .2f);
            skill.Sound(0, "P_SE_Splash_1");
            skill.Motion(.4f, "Tide Jelly swims", WrapMode.ClampForever, .25f);
        }),
        SkillKit.Skill("JellyIsStuck", .4f, skill =>
        {
            skill.Shows(0, "Puff", .3f);
            skill.Sound(0, "P_SE_Bounce_Felt_2");
        }),
        // Everybody on whom it has sat down.
        SkillKit.Skill("EbbStings", 1.1f, skill =>
        {
            skill.Motion(0, "Tide Jelly stings", WrapMode.ClampForever, .15f);
            skill.Sound(.1f, "P_SE_Star_2");
            skill.Shows(.2f, "Spark", .2f);
            // Strike and quake share the time .25, so that the shock is felt with the blow. Move
            // them together.
            skill.Strikes(.25f, 1.15f, 1, CommonSkills.StruckHard);
            skill.Quake(.25f, .3f);
            skill.Motion(.7f, "Tide Jelly swims", WrapMode.ClampForever, .3f);
        }, skill => skill.hitEnemy = true),
        SkillKit.Skill("LockShuts", .7f, skill =>
        {
            skill.Motion(0, "Lock Wheel shut", WrapMode.ClampForever, .45f);
            skill.Sound(0, "P_SE_Whoosh_2");
            skill.Sound(.4f, "P_SE_Bounce_Wood_1");
            skill.Quake(.4f, .15f);
        }),
        Moment("LockOpens", "Lock Wheel open", "P_SE_Whoosh_1"),
        Moment("TideCrabWakes", "Tide Crab wakes", "P_SE_Threat"), Moment("TideCrabSleeps", "Tide Crab asleep", "P_SE_Debuff"),
        SkillKit.Skill("TideCrabPinches", 1.2f, skill =>
        {
            skill.Motion(0, "Tide Crab pinches", WrapMode.ClampForever, .2f);
            skill.Sound(.2f, "P_SE_Whoosh_3");
            skill.Strikes(.3f, 2.3f, 1, CommonSkills.StruckHard).From(.8f);
            // The same pose as in TideCrabWakes: after a pinch the crab is still awake, and only
            // TideCrabSleeps lays it down.
            skill.Motion(.7f, "Tide Crab wakes", WrapMode.ClampForever, .3f);
        }, skill => skill.hitEnemy = true),
        SkillKit.Skill("GravyPours", 1.6f, skill =>
        {
            skill.Motion(0, "Gravy Boat tips", WrapMode.ClampForever, .15f);
            skill.Sound(0, "P_SE_Release");
            skill.Sound(.2f, "P_SE_Splash_1");
            skill.Shows(.1f, "Shower", 1.5f);
            // The wave runs Gravied on those it reaches, while the boat still tips. The empty pose
            // follows at .6, and GravyIsGone shows that same pose.
            ReachesParty(skill, .3f, Of("Gravied"));
            skill.Motion(.6f, "Gravy Boat empty", WrapMode.ClampForever, .3f);
        }, skill => skill.hitFriend = true),
        Moment("GravyIsGone", "Gravy Boat empty", "P_SE_Page"),
        SkillKit.Skill("Gravied", 1, skill => Treat(skill, 6)),
    ];
}
