/*
 * Builds the skills that rare finds run when a unit touches them, and the full names by which they
 * are asked for. All is the one list: simple skills are written out in place, while ForAll and
 * FromFoes each return a pair. The first of a pair, made by Reaches, is a sphere over the field
 * that names the second as its hit skill, and the second carries the actual effect. Templates are
 * made under bare names but referred to with the bundle prefix, so both spellings must stay in
 * step.
 */
namespace Vantoria.Content.Skills;

/// <summary>Skills of rare items on a battlefield. The unit that touches one runs its skill; most of them affect all units on the field.</summary>
internal static class FoundSkills
{
    public const string Shield = Bundle + "FoundShield", Dye = Bundle + "FoundDye", Spool = Bundle + "FoundSpool", Snuffer = Bundle + "FoundSnuffer",
        Ripper = Bundle + "FoundRipper";

    /// <summary>A bite is taken out of the biscuit, or the last of it.</summary>
    public const string ShieldHolds = Bundle + "FoundShieldHolds", ShieldBreaks = Bundle + "FoundShieldBreaks";

    const string Bundle = "P_Common:";

    /// <summary>Covers the whole field.</summary>
    const float Field = 26;

    /// <summary>
    /// Each number is both the strength and the end of the skill's name, so changing one also
    /// renames its skills. Horns take only the first two, 100 and 50.
    /// </summary>
    static readonly int[] shares = [100, 50, 25];

    public static IEnumerable<Template> All =>
    [
        SkillKit.Skill("FoundShield", 1, skill =>
        {
            skill.At<QorSkillBuffElement2>(0, biscuit => biscuit.Lays(BuffType.SweetsShield, 0));
            Glad(skill, "Ring", "P_SE_Buff");
        }),
        SkillKit.Skill("FoundShieldHolds", .5f, skill =>
        {
            skill.Shows(0, "Knock", .7f);
            skill.Sound(0, "P_SE_Bounce_Wood_1");
        }),
        SkillKit.Skill("FoundShieldBreaks", .7f, skill =>
        {
            skill.Shows(0, "Puff", .7f);
            skill.Sound(0, "P_SE_Page");
        }),
        // The change shows itself.
        SkillKit.Skill("FoundDye", 1, skill => skill.At<QorSkillAttributeChangeElement>(0, dye =>
        {
            dye.changeMode = QorSkillAttributeChangeElement.ChangeMode.ToStrong;
            dye.changeGooSkillName = Bundle + "Change_type_01_M";
            dye.changeChokiSkillName = Bundle + "Change_type_02_M";
            dye.changeParSkillName = Bundle + "Change_type_03_M";
            dye.changeOtherSkillName = Bundle + "Change_type_03_M";
        })),
        SkillKit.Skill("FoundSpool", 1, skill =>
        {
            skill.At<QorSkillAddReviveCountElement>(0, life => (life.addCount, life.isOverwriteIcon) = (1, false));
            Glad(skill, "Heal", "P_SE_Gift_3");
        }),
        .. shares.SelectMany(percent => ForAll("FoundTea", percent, "Heal", "P_SE_Heal", skill =>
            skill.At<QorSkillRecoveryElement2>(0, tea => tea.recoveryRitu = percent / 100f))),
        .. shares.SelectMany(percent => ForAll("FoundUmbrella", percent, "Ring", "P_SE_Buff", skill =>
            skill.At<QorSkillBuffElement2>(0, dry => dry.Lays(BuffType.ReduceDamage, 1 - percent / 100f)))),
        .. shares[..2].SelectMany(percent => ForAll("FoundHorn", percent, "Rise", "P_SE_Buff", skill =>
            skill.At<QorSkillBuffElement2>(0, loud => loud.Lays(BuffType.AttackUp, 1 + percent / 100f)))),
        .. FromFoes("FoundSnuffer", BuffType.PermanentAttackUp), .. FromFoes("FoundRipper", BuffType.PermanentDefenceUp),
    ];

    /// <summary>Of tea, umbrellas and horns there are several sizes.</summary>
    public static string Sized(string thing, int percent) => $"{Bundle}Found{thing}{percent}";

    static void Glad(SceneObject skill, string effect, string sound)
    {
        skill.Face(0, QorAvatar.LooksType.Joy, 1);
        skill.Shows(0, effect, .7f);
        skill.Sound(0, sound);
    }

    /// <summary>
    /// The percentage goes into both names: FoundTea with 50 gives FoundTea50, which reaches
    /// friends, and FoundTea50Shared, which recovers .5. From the same 50 an umbrella lays 1 - .5 =
    /// .5 and a horn 1 + .5 = 1.5. Dividing by 100f keeps the fraction that whole-number division
    /// would drop.
    /// </summary>
    static Template[] ForAll(string name, int percent, string effect, string sound, Action<SceneObject> gives) =>
    [
        Reaches(name + percent, $"{name}{percent}Shared", skill => skill.hitFriend = true, sound),
        SkillKit.Skill($"{name}{percent}Shared", 1, skill =>
        {
            gives(skill);
            skill.Shows(0, effect, CompanionSkills.AboveCenter);
        }),
    ];

    /// <summary>Removes a permanent effect of some enemies.</summary>
    static Template[] FromFoes(string name, BuffType worn) =>
    [
        Reaches(name, name + "Strips", skill => skill.hitEnemy = true, "P_SE_Debuff"),
        SkillKit.Skill(name + "Strips", 1, skill =>
        {
            // Just the one type is listed: PermanentAttackUp for the snuffer, PermanentDefenceUp
            // for the ripper.
            skill.At<QorSkillDeleteBuffElement>(0, off => off.DeleteBuffs = [worn]);
            skill.Shows(0, "Sink");
        }),
    ];

    /// <summary>
    /// Takes the second skill as a bare name and adds the prefix itself, so a skill of exactly that
    /// name must be made beside it. The side that is hit comes from whom, since nothing in the body
    /// sets it.
    /// </summary>
    static Template Reaches(string name, string each, Action<QorSkill2> whom, string sound) => SkillKit.Skill(name, 1, skill =>
    {
        skill.At<QorSkillSphereHitElement2>(0, all =>
        {
            // At a wave's first throws most of the party still waits in the line.
            all.reachesWaiting = true;
            all.hitRadius = Field;
            all.normalHitSkillAssetName = Bundle + each;
            // Weak hits name the same skill as normal ones, so a unit gets the same effect
            // whichever way the hit counts.
            all.weakHitSkillAssetName = Bundle + each;
            all.hitSkillPosition = HitSkillPos.HitCharacterCenter;
        });
        skill.Face(0, QorAvatar.LooksType.Joy, 1);
        skill.Sound(0, sound);
    }, whom);
}
