/*
 * Lists short skills that answer an event with a look, a sound or a movement; none of them strikes
 * or takes hit points. Two of them do more: Glazed changes the material of the skin for a while,
 * and the ShakesFruit skills spawn a heart. Those come from the table fruitHangs, one skill for
 * each place, and the property ShakesFruit gives their full names from the same table, so that a
 * new row there extends both.
 */
using Vantoria.Content.Art.Toys;

namespace Vantoria.Content.Skills;

// Sweets that harden, and paper that turns round its owner.
internal static partial class TrickSkills
{
    /// <summary>Seconds for which a sweet is hard after a hit.</summary>
    public const float Hard = 1.2f;

    /// <summary>In the orchard below fruit falls up: over whoever stands there, and into the way of a throw. In sizes of whoever drops it.</summary>
    static readonly (float Ahead, float Up)[] fruitHangs = [(1.6f, 2.3f), (2.6f, 2), (3.5f, 2.5f)];

    /// <summary>
    /// Full asset names, with the bundle in front, while the templates below carry the bare ones.
    /// The number is the index in fruitHangs, so both must keep the pattern ShakesFruit0,
    /// ShakesFruit1 and so on.
    /// </summary>
    public static string[] ShakesFruit => [.. fruitHangs.Select((_, index) => $"{CommonSkills.Foes}:ShakesFruit{index}")];

    public static IEnumerable<Template> Sticky =>
    [
        SkillKit.Skill("Glazed", Hard + .1f, skill =>
        {
            skill.Shows(0, "Ring", .7f);
            skill.Sound(0, "P_SE_Bounce_Brass_2");
            // Glaze at 0 and felt at 1.2 seconds. The skill lasts 1.3, so that the second change
            // still falls within it; without that change the sweet would go on looking hard.
            foreach (var (time, stuff) in (ReadOnlySpan<(float, Material)>)[(0, ToyParts.Glaze()), (Hard, ToyParts.Felt())])
                skill.At<QorSkillChangeMaterialElement2>(time, skin => skin.changeMaterial = stuff);
        }),
        // Honey keeps it soft for a moment.
        SkillKit.Skill("Melts", .5f, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Shows(0, "Blob", .7f);
            skill.Sound(0, "P_SE_Hit_Light_2");
        }),
        .. fruitHangs.Select((place, index) => SkillKit.Skill($"ShakesFruit{index}", .8f, skill =>
        {
            skill.Shows(0, "Leaf", .8f);
            skill.Sound(0, "P_SE_Bounce_Wood_1");
            // From takes the height first, but the table holds the distance first: (1.6, 2.3)
            // hangs 2.3 up and 1.6 ahead. Both are floats, so a swap would compile.
            skill.At<QorSkillItemSpawnElement>(.2f, fruit =>
                (fruit.putItemType, fruit.spawnAnimation) = (StageItem.HeartItem, QorSkillItemSpawnElement.SpawnAnimation.ScaleIn))
                .From(place.Up, place.Ahead);
        })),
        SkillKit.Skill("EatsFruit", .8f, skill =>
        {
            // Only the look and sound of healing; no element here gives hit points.
            skill.Shows(0, "Heal", .8f);
            skill.Sound(0, "P_SE_Heal");
        }),
        // It likes this attribute.
        SkillKit.Skill("Licks", .8f, skill =>
        {
            skill.Motion(0, "hop");
            skill.Shows(0, "Heal", .4f);
            skill.Sound(0, "P_SE_Heal");
        }),
        SkillKit.Skill("Muffled", .4f, skill =>
        {
            skill.Shows(0, "Puff", .9f);
            skill.Sound(0, "P_SE_Bounce_Felt_1");
        }),
        SkillKit.Skill("QuiltTears", .7f, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Shows(0, "Puff", 1, .4f);
            skill.Shows(0, "Confetti", 1);
            skill.Sound(0, "P_SE_Bounce_Felt_3");
        }),
        SkillKit.Skill("PaperTears", .6f, skill =>
        {
            skill.Shows(0, "Puff", 1);
            skill.Sound(0, "P_SE_Page");
        }),
        SkillKit.Skill("PaperRustles", .4f, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Sound(0, "P_SE_Page");
        }),
        SkillKit.Skill("PaperCuts", .7f, skill =>
        {
            skill.Shows(0, "Knock", .9f);
            skill.Sound(0, "P_SE_Whoosh_3");
        }),
        SkillKit.Skill("Wraps", .8f, skill =>
        {
            skill.Shows(0, "Rise", .6f);
            skill.Sound(0, "P_SE_Buff");
        }),
    ];
}
