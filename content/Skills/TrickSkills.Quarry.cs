/*
 * Lists the reactions of heavy and metal things, each a skill of at most a second made of looks,
 * sounds, faces and shaking. They contain no hit and no damage, so they can be retimed without
 * touching the balance of a battle.
 */
namespace Vantoria.Content.Skills;

// What buttons do, and thimbles.
internal static partial class TrickSkills
{
    public static IEnumerable<Template> Weighed =>
    [
        SkillKit.Skill("Sledges", .9f, skill =>
        {
            // The face is held for .9 seconds, the length of the skill; change both together.
            skill.Face(0, QorAvatar.LooksType.Hurt, .9f);
            skill.Shows(0, "Dust", .8f);
            skill.Sound(0, "P_SE_Whoosh_2");
            skill.Sound(.25f, "P_SE_Bounce_Wood_1");
        }),
        SkillKit.Skill("Rings", .4f, skill =>
        {
            skill.Shows(0, "Ring", .6f);
            skill.Sound(0, "P_SE_Bounce_Brass_2");
        }),
        SkillKit.Skill("Dented", .5f, skill =>
        {
            skill.Shows(0, "Crack", 1).offsetX = 3;
            skill.Sound(0, "P_SE_Bounce_Brass_1");
        }),
        SkillKit.Skill("LetsGo", 1, skill =>
        {
            // Shares its name with the method LetsGo, but has no strike.
            skill.Motion(0, "hurt");
            skill.Face(0, QorAvatar.LooksType.Hurt, 1);
            skill.Shows(0, "Crack", 2).offsetX = 3;
            skill.Sound(0, "P_SE_Release");
        }),
        SkillKit.Skill("RollsThrough", .8f, skill =>
        {
            skill.Sound(0, "P_SE_Whoosh_1");
            skill.Shows(0, "Puff", .8f);
            skill.Sound(.4f, "P_SE_Bounce_Wood_1");
        }),
        SkillKit.Skill("FallsOut", 1, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Hurt, 1);
            skill.Sound(0, "P_SE_Release");
            skill.Shows(0, "Crack", 2).offsetX = 3;
            // The thud and the quake share .4 seconds, the moment of landing, and must move
            // together.
            skill.Sound(.4f, "P_SE_Hit_Heavy_1");
            skill.Quake(.4f, .5f);
        }),
    ];
}
