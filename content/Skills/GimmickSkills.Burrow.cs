/*
 * Lists the skills of the burrow's lamps and sugar loaf. A change that is watched has a full skill
 * with effect and sound, while a short companion such as LampIsLit goes straight to the same end
 * pose. Melting sugar also hands the party on to Sugared, which lays the treat.
 */
namespace Vantoria.Content.Skills;

// What gimmicks of the Lantern Burrow do.
internal static partial class GimmickSkills
{
    static IEnumerable<Template> Burrow =>
    [
        SkillKit.Skill("LampLights", .7f, skill =>
        {
            skill.Motion(0, "Hill Lamp lit", WrapMode.ClampForever, .12f);
            Center(skill, "Ring");
            skill.Sound(0, "P_SE_Star_2");
        }),
        SkillKit.Skill("LampGoesOut", .7f, skill =>
        {
            skill.Motion(0, "Hill Lamp dark", WrapMode.ClampForever, .12f);
            Center(skill, "Puff");
            skill.Sound(0, "P_SE_Debuff");
        }),
        SkillKit.Skill("LampIsLit", .2f, skill => skill.Motion(0, "Hill Lamp lit", WrapMode.ClampForever, .05f)),
        SkillKit.Skill("LampIsDark", .2f, skill => skill.Motion(0, "Hill Lamp dark", WrapMode.ClampForever, .05f)),
        SkillKit.Skill("SugarMelts", 1.6f, skill =>
        {
            skill.Motion(0, "Sugar Loaf melts", WrapMode.ClampForever, .4f);
            skill.Sound(0, "P_SE_Heal");
            skill.Shows(.3f, "Rise", .4f);
            // Falls at .5, while the loaf is still melting; the syrup pose follows at .7. Sugared
            // must stay in this list under that name, as it is found by its text.
            ReachesParty(skill, .5f, Of("Sugared"));
            skill.Motion(.7f, "Sugar Loaf is syrup", WrapMode.ClampForever, .4f);
        }, skill => skill.hitFriend = true),
        Moment("SugarIsSyrup", "Sugar Loaf is syrup", "P_SE_Page"),
        SkillKit.Skill("Sugared", 1, skill => Treat(skill, 5)),
    ];
}
