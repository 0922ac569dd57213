/*
 * Builds the bundle of skills that stage gimmicks run. Step is the way in: it hands
 * CommonSkills.Step the templates listed here, followed by the lists Moon, Shore, Quiet, Below,
 * Yarn, Quarry, Burrow and Tides. Moment, Vane, Drop and Rides build whole templates, while
 * Center, ReachesParty, ThrowsSparks and FreesStage only add elements to a skill that is being
 * built. Skills start one another by name through Of, so a new name has to be carried to each
 * place that uses it. In the flags hitFriend means the party and hitEnemy the Hush.
 */
using Vantoria.Content.Packing;

namespace Vantoria.Content.Skills;

/// <summary>Skills of the stages' gimmicks. They hit units of both sides.</summary>
internal static partial class GimmickSkills
{
    const string Bundle = "P_Skill_Gimmicks";

    /// <summary>Places among the skills that others start in gimmicks: when all enemies are gone, and when a unit touches it.</summary>
    public const int Freed = 0, Played = 1;

    /// <summary>Name with which other units wake it.</summary>
    public const string Crab = "Sleeping Crab";

    /// <summary>
    /// Of("Spark") gives "P_Skill_Gimmicks:Spark". Nobody checks here that such a skill exists, so
    /// a misspelt name still compiles.
    /// </summary>
    public static string Of(string skill) => $"{Bundle}:{skill}";

    /// <summary>
    /// The files under Art/Gimmicks are named as inputs because the list also draws on that code,
    /// as with the template of the Watchman.
    /// </summary>
    public static PackStep Step => CommonSkills.Step(Bundle, () =>
    [
        SkillKit.Skill("Hurt", .4f, skill => Center(skill, "Knock"), skill => skill.hitStopRunning = true),
        Moment("TurnsFlame", "Weather Vane flame", "P_SE_Page"), Moment("TurnsWater", "Weather Vane water", "P_SE_Page"),
        SkillKit.Skill("VaneSpins", .9f, skill =>
        {
            skill.Sound(0, "P_SE_Whoosh_2");
            Center(skill, "Ring");
            // Two sparks, at .1 and .25. Each is a skill of its own that strikes .35 after its
            // start, at .45 and .6.
            ThrowsSparks(skill, .1f, 2);
        }, skill => skill.hitEnemy = true),
        // It has its sound again.
        SkillKit.Skill("Hums", .9f, skill =>
        {
            Center(skill, "Greeting");
            skill.Sound(0, "P_SE_Star_1");
        }),
        // It rises as a light.
        SkillKit.Skill("Lights", .8f, skill =>
        {
            Center(skill, "Ring");
            Center(skill, "Rise");
            skill.Sound(0, "P_SE_Star_1");
        }),
        Moment("GoesOut", "Lantern out", "P_SE_Debuff"),
        Moment("JarShuts", "Bell Jar shut", "P_SE_Window_Close"), Moment("JarOpens", "Bell Jar open", "P_SE_Window_Open"),
        Vane("VaneFlame", "water", skill => ThrowsSparks(skill, .4f, 3)),
        Vane("VaneWater", "flame", skill => ReachesParty(skill, .4f, CommonSkills.Heal), isForParty: true),
        SkillKit.Skill("Spark", .9f, skill =>
        {
            skill.Shows(0, "Ember");
            // Scratched stands for normal and weak hits, so a foe's weakness does not change what
            // a spark does to it.
            skill.Strikes(.35f, 1.1f, .6f, CommonSkills.Scratched, CommonSkills.Scratched);
        }, skill => skill.hitEnemy = true),
        SkillKit.Skill("RingWithers", .6f, skill =>
        {
            skill.Shows(0, "Dust", .2f);
            skill.Sound(0, "P_SE_Debuff");
        }),
        Moment("BeamTiltsLeft", "Bell Beam one rope cut", "P_SE_Bounce_Brass_2"),
        Moment("BeamTiltsRight", "Bell Beam other rope cut", "P_SE_Bounce_Brass_2"),
        Moment("BeamLies", "Bell Beam falls", "P_SE_Page"), Moment("KettleLies", "Hanging Kettle served", "P_SE_Page"),
        Moment("PotsLie", "Pot Rack lies", "P_SE_Page"),
        SkillKit.Skill("RopeSnaps", .6f, skill =>
        {
            skill.Shows(0, "Puff");
            skill.Sound(0, "P_SE_Release");
        }),
        Drop("BeamFalls", "Bell Beam falls", "", "P_SE_Bounce_Brass_1", 3.4f),
        Drop("KettleFalls", "Hanging Kettle falls", "Hanging Kettle served", "P_SE_Hit_Heavy_1", 1.8f),
        Drop("LoadFalls", "Crane Load falls", "Crane Load lies", "P_SE_Bounce_Wood_1", 2), Moment("LoadLies", "Crane Load lies", "P_SE_Page"),
        Drop("BellFalls", "Hushed Bell falls", "Hushed Bell lies", "P_SE_Bounce_Brass_1", 2.4f, Of("Rung"), Of("Rung")), Rung(), Moment("BellLies", "Hushed Bell lies", "P_SE_Page"),
        Drop("PotsFall", "Pot Rack falls", "Pot Rack lies", "P_SE_Bounce_Brass_1", 2),
        Moment("Sees", "Night Watchman sees you", "P_SE_Warning"),
        SkillKit.Skill("Seen", 1, skill => Center(skill, "Ring"), skill => skill.hitStopRunning = true),
        SkillKit.Skill("RunsIn", 1, skill => skill.Sound(0, "P_SE_Warning")), SkillKit.Skill("RunsOut", 1, skill => skill.Sound(0, "P_SE_Whoosh_2")),
        Art.Gimmicks.StageGimmicks.Watchman,
        // All three burn: sparks rain on the Hush, which cannot bear light.
        SkillKit.Skill("AllLit", 1.8f, skill =>
        {
            skill.Sound(0, "P_SE_LevelUp");
            skill.Shows(0, "Shower", 4, 2);
            // A single strike with a radius of 6 instead of many small ones: the shower is only
            // for show. Sparkles is named twice so that weak hits, too, run it.
            skill.Strikes(.5f, 6, 1, Of("Sparkles"), Of("Sparkles")).From(1, 5);
        }, skill => skill.hitEnemy = true),
        // Light is everywhere: nobody steps out of its way, not even soap.
        CommonSkills.Blow("Sparkles", "P_SE_Hit_Heavy_1", stop: .125f, push: .45f, skill => skill.At<QorSkillBuffRemoveDamageElement>(0, blow =>
            (blow.m_RemoveBuffSuccessRate, blow.m_RunDamageElement, blow.m_CertainHit) = (0, true, true))),
        SkillKit.Skill("Shivers", .5f, skill =>
        {
            skill.Quake(0, .12f, .5f);
            skill.Sound(0, "P_SE_Warning");
        }),
        SkillKit.Skill("Stamps", .8f, skill =>
        {
            skill.Quake(0, .6f);
            skill.Shows(0, "Dust", .2f);
            skill.Sound(0, "P_SE_Hit_Heavy_3");
            // The blow comes at 0, together with quake, dust and sound. Whoever starts this skill
            // has to do so when the foot is already down.
            skill.Strikes(0, 1.5f, 1, CommonSkills.StruckHard).From(.6f);
        }, skill => skill.hitEnemy = true),
        Rides("Rides", .8f), Rides("RidesBelow", -.75f),
        .. Moon, .. Shore, .. Quiet, .. Below, .. Yarn, .. Quarry, .. Burrow, .. Tides,
    ], inputs => inputs.AddFiles("Art/Gimmicks", "*.cs"));

    /// <summary>
    /// Along all of its rails: the Hush is also pushed to the left, where the party stands. The party steps aside when it hoots.
    /// </summary>
    /// <param name="middle">Height of the middle of what it strikes.</param>
    static Template Rides(string name, float middle) => SkillKit.Skill(name, 1.6f, skill =>
    {
        skill.Sound(0, "P_SE_Whoosh_3");
        // Eight blows, .17 apart from .1 on: the last comes at .1 + 7 × .17 = 1.29, within the
        // skill's 1.6. A longer ride needs more blows, or its end strikes nobody.
        skill.Every<QorSkillSphereHitElement2>(.17f, 8, .1f, blow =>
        {
            blow.hitRadius = 1.6f;
            blow.atkPowerRate = 1;
            blow.normalHitSkillAssetName = CommonSkills.Struck;
            blow.weakHitSkillAssetName = CommonSkills.StruckWeak;
            // The skill that answers a hit appears where the blow touched, unlike in ReachesParty,
            // which puts it at the middle of the unit.
            blow.hitSkillPosition = HitSkillPos.HitPoint;
        }).From(middle);
    }, skill => (skill.hitEnemy, skill.linkMode) = (true, LinkMode.RootTrace));

    /// <summary>
    /// Shows returns the element it has added, so the link can be set on it afterwards. The time is
    /// fixed at 0; an effect that comes later has to call Shows itself.
    /// </summary>
    static void Center(SceneObject skill, string effect) => skill.Shows(0, effect).linkMode = LinkMode.CenterPosition;

    /// <summary>Also those who wait to be thrown.</summary>
    static void ReachesParty(SceneObject skill, float time, string gift)
    {
        // The gift is named for normal and weak hits, so nobody goes without it. This adds only
        // the wave: the skill around it must set hitFriend itself, as FlourBursts, GravyPours and
        // BiscuitsFall do, and as Vane does for isForParty.
        var wave = skill.Strikes(time, WholeField, 0, gift, gift);
        (wave.reachesWaiting, wave.hitSkillPosition) = (true, HitSkillPos.HitCharacterCenter);
    }

    /// <summary>
    /// The first spark flies at time and the others follow .15 apart. VaneFlame asks for 3 from .4
    /// on: they start at .4, .55 and .7, and the last strikes at 1.05, just before the vane turns
    /// at 1.1.
    /// </summary>
    static void ThrowsSparks(SceneObject skill, float time, int count) => skill.Every<QorSkillAreaTargetElement2>(.15f, count, time, throws =>
    {
        throws.areaLength = 30;
        throws.targetSelectMode = QorSkillAreaTargetElement2.TargetSelectMode.Random2;
        throws.generateSkillAssetNames = [Of("Spark")];
    });

    /// <summary>When the last of the Hush has gone, all that stands about sounds again.</summary>
    public static void FreesStage(SceneObject skill, float time) => skill.At<QorSkillStageGimmickConditionElement>(time, free =>
    {
        // Only gimmicks in this list of names are reached. A new one that should sound again has
        // to be entered there.
        free.m_TargetStageGimmickNames = Art.Gimmicks.StageGimmicks.Names;
        free.m_ConditionType = QorSkillStageGimmickConditionElement.ConditionType.AllEnemyDead;
        free.m_TargetSkillType = QorSkillStageGimmickConditionElement.TargetSkillType.EventSkill;
        // Freed is a place, not a name: 0, the first of a gimmick's event skills. A gimmick that
        // lists them in another order would start the wrong one here.
        free.m_TargetSkillIndex = Freed;
        free.m_IsTargetSkillMain = false;
    });

    /// <summary>Changes the gimmick to another state.</summary>
    internal static Template Moment(string name, string moment, string sound) => SkillKit.Skill(name, .6f, skill =>
    {
        // ClampForever holds the end of the clip, and this is what makes the new state last. The
        // name must be that of a clip of the gimmick.
        skill.Motion(0, moment, WrapMode.ClampForever, .35f);
        skill.Sound(0, sound);
    });

    /// <param name="next">The next direction of the vane.</param>
    static Template Vane(string name, string next, Action<SceneObject> blows, bool isForParty = false) => SkillKit.Skill(name, 1.6f, skill =>
    {
        skill.Sound(0, "P_SE_Whoosh_2");
        // Runs while the vane still points in its old direction. The flags below open just one
        // side, the party if isForParty and the Hush otherwise, so the callback has to suit that
        // side.
        blows(skill);
        skill.Motion(1.1f, "Weather Vane turns", WrapMode.ClampForever, .2f);
        // The turn is the same for both, so the direction is set by a second clip. VaneFlame
        // passes "water" and VaneWater "flame", which lets the two alternate.
        skill.Motion(1.3f, "Weather Vane " + next, WrapMode.ClampForever, .2f);
    }, skill => (skill.hitEnemy, skill.hitFriend, skill.intervalTime) = (!isForParty, isForParty, 1.4f));

    /// <summary>Such a toll shakes off whatever they have wound around themselves.</summary>
    static Template Rung() => CommonSkills.Blow("Rung", "P_SE_Hit_Heavy_1", .125f, .45f, blow =>
    {
        blow.At<QorSkillBuffRemoveElement>(0, wool => wool.targetBuffTypes = [BuffType.BehemothShield, BuffType.ATField]);
        // Comes .02 after the shields are taken off, so that the damage finds them gone. With the
        // two times exchanged a shield could still catch it.
        blow.At<QorSkillDamageElement2>(.02f);
    });

    /// <summary>Falls onto the units below.</summary>
    static Template Drop(string name, string falls, string lies, string sound, float radius, string struck = CommonSkills.StruckHard,
        string struckWeak = CommonSkills.StruckWeak) => SkillKit.Skill(name, 1.4f, skill =>
    {
        skill.Motion(0, falls, WrapMode.ClampForever, .3f);
        skill.Sound(.3f, sound);
        skill.Quake(.3f, .5f);
        skill.Shows(.3f, "Dust", .2f);
        // Sound, quake, dust and strike all come at .3, when the thing lands, and have to be moved
        // together. The bell passes Rung for both kinds of hit; other drops keep the hard blow and
        // its weak counterpart.
        skill.Strikes(.3f, radius, 1, struck, struckWeak).From(.6f);
        // An empty name means that the fall already ends in the lying pose. The beam does this,
        // and BeamLies plays the same "Bell Beam falls" again; the kettle, in contrast, changes to
        // "Hanging Kettle served".
        if (lies != "")
            skill.Motion(.45f, lies, WrapMode.ClampForever, .25f);
    }, skill => skill.hitEnemy = true);
}
