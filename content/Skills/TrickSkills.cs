/*
 * Lists the skills that show a trick: most only move, sound and show something, while Scratch and
 * ShakesSoot also strike. ShakesSoot does its harm through a second skill, Sooted, which it names
 * as the effect of its hit. A length or a count of -1 means without end, as in Dangles and
 * Totters, and such a skill must be stopped from outside.
 */
namespace Vantoria.Content.Skills;

/// <summary>Effects of the tricks of enemies: one effect for each trick, so that a player learns it once.</summary>
internal static partial class TrickSkills
{
    /// <summary>Seconds for which the cat is awake.</summary>
    public const float Awake = 4;

    /// <summary>
    /// Each read builds the templates anew, so keep the result instead of reading it repeatedly.
    /// </summary>
    public static IEnumerable<Template> All =>
    [
        // A hit that did nothing sounds like it, too.
        SkillKit.Skill("Clink", .5f, skill =>
        {
            skill.Shows(0, "Knock", .7f);
            skill.Sound(0, "P_SE_Bounce_Brass_1");
        }),
        SkillKit.Skill("Through", .7f, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Shows(0, "Crack", .9f).offsetX = 3;
            skill.Sound(0, "P_SE_Bounce_Wood_1");
            skill.Sound(.04f, "P_SE_Hit_Weak_1");
        }),
        SkillKit.Skill("Hop", .6f, skill =>
        {
            skill.Motion(0, "hop");
            skill.Shows(0, "Puff", .2f);
            skill.Sound(0, "P_SE_Whoosh_1");
        }),
        SkillKit.Skill("OpensEyes", .6f, skill =>
        {
            skill.Motion(0, "hop");
            // The face is asked for during all of Awake, 4 seconds, though the skill itself ends
            // after .6.
            skill.Face(0, QorAvatar.LooksType.Attack, Awake);
            skill.Shows(0, "Puff", .2f);
            skill.Sound(0, "P_SE_Whoosh_1");
        }),
        SkillKit.Skill("WalksOff", 1, skill =>
        {
            skill.Motion(0, "hop");
            skill.Shows(0, "Puff", .2f);
            skill.Sound(0, "P_SE_Whoosh_1");
            // Fades from .3 to .7 seconds, after the hop has begun and before the skill ends at 1;
            // a shorter skill would have to fade sooner.
            skill.At<QorSkillAvatarAlphaFadeElement2>(.3f, gone => (gone.targetAlpha, gone.alphaAnimationTime) = (0, .4f));
        }),
        SkillKit.Skill("Rises", 1, skill =>
        {
            skill.Motion(0, "hop");
            skill.Shows(0, "Rise", .2f);
            skill.Sound(0, "P_SE_Heal");
        }),
        SkillKit.Skill("Yawn", 1.4f, skill =>
        {
            skill.Motion(0, "yawn");
            skill.Shows(.4f, "Sink", 1);
            skill.Sound(.2f, "P_SE_Debuff");
        }),
        SkillKit.Skill("Sleep", .8f, skill => skill.Shows(0, "Sink", .6f)),
        SkillKit.Skill("Warmed", .8f, skill =>
        {
            skill.Shows(0, "Rise", .6f);
            skill.Sound(0, "P_SE_Buff");
        }),
        // A hanging enemy swings with each blow.
        SkillKit.Skill("Swings", .6f, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Face(0, QorAvatar.LooksType.Hurt, .6f);
            // The turn at the end applies to the object that carries this force, not to the enemy.
            skill.At<QorSkillForceElement3>(0, blow =>
            {
                blow.forcePower = 10;
                blow.inWorldSpace = true;
                blow.useGravity = false;
                blow.notUseSecondForce = true;
            }).Object.Turned(80, 0, 0);
        }),
        // Runs until the enemy lets go.
        SkillKit.Skill("Dangles", -1,
            skill => skill.Every<QorSkillParticleElement2>(.8f, -1, 0, shown => shown.particleName = BattleEffects.Bundle + ":Sink")),
        // He totters when he stands alone.
        SkillKit.Skill("Totters", -1, skill =>
        {
            // Sounds once at the start, while the effect below comes again each .8 seconds.
            skill.Sound(0, "P_SE_Warning");
            skill.Every<QorSkillParticleElement2>(.8f, -1, 0, shown => shown.particleName = BattleEffects.Bundle + ":Sink");
        }),
        SkillKit.Skill("Scratch", .9f, skill =>
        {
            skill.Motion(0, "attack");
            skill.Sound(.3f, "P_SE_Whoosh_3");
            // The whoosh starts .18 seconds before the hit, which lands .7 up and 1 ahead.
            skill.Strikes(.48f, 2.6f, .6f, CommonSkills.Struck).From(.7f, 1);
        }, skill => skill.hitEnemy = true),
        SkillKit.Skill("ShakesSoot", .5f, skill =>
        {
            skill.With<QorSkill2Revenge>(back => back.isRevenge = true);
            skill.Motion(0, "hurt");
            skill.Shows(0, "Dust", .8f);
            skill.Sound(0, "P_SE_Whoosh_3");
            // Both kinds of hit, normal and weak, lead to Sooted; with only one name given, the
            // other kind would not be sure to leave soot.
            skill.Strikes(.05f, 2.7f, 1, CommonSkills.Foes + ":Sooted", CommonSkills.Foes + ":Sooted").From(.9f);
            // Before the usual start at a blow, which would end it.
        }, skill => (skill.hitEnemy, skill.priority) = (true, 1)),
        // Soot can be neither dodged nor reflected.
        SkillKit.Skill("Sooted", .5f, skill =>
        {
            skill.Shows(0, "Puff", .7f);
            skill.At<QorSkillPercentDamageElement2>(0, soot =>
            {
                // A share of the full hit points, not of those left: a unit with a maximum of 500
                // loses 10 each time, whether it is fresh or nearly beaten.
                soot.percentType = PercentDamageType.MaxHP;
                soot.percentDamage = 2;
                soot.useBlock = false;
                soot.invalidReflect = true;
                // Marks the damage as revenge, in keeping with isRevenge in ShakesSoot, which
                // causes it.
                soot.buffMetaData = BuffType.Revenge;
            });
        }),
    ];
}
