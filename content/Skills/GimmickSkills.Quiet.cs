/*
 * Supplies the templates under Quiet, which Step spreads into the gimmick bundle. KnocksBack and
 * Stings do not strike by themselves: each starts a second skill, Pebble or Sting, and that one
 * carries the strike. HangsUp strikes directly. For each ruined gimmick Breaks and Moment play the
 * same pose, once with an effect and once without.
 */
namespace Vantoria.Content.Skills;

// Skills of gimmicks that wait until a unit comes near.
internal static partial class GimmickSkills
{
    static IEnumerable<Template> Quiet =>
    [
        // A pebble for the attacker only.
        SkillKit.Skill("KnocksBack", 1, skill =>
        {
            skill.Motion(0, "Old Stone knocks", WrapMode.ClampForever, .1f);
            skill.Quake(0, .12f, .3f);
            skill.Sound(0, "P_SE_Bounce_Wood_2");
            skill.At<QorSkillAreaTargetElement2>(.1f, pebble => (pebble.areaMode, pebble.generateSkillAssetNames) =
                (QorSkillAreaTargetElement2.AreaMode.MyTarget, [Of("Pebble")]));
            // ClampForever would leave the stone in its knocking pose, so it is told to stand
            // again. The pebble, started at .1, strikes .35 later, at .45, just before this.
            skill.Motion(.5f, "Old Stone stands", WrapMode.ClampForever, .3f);
        }, skill => skill.hitFriend = true),
        SkillKit.Skill("Pebble", .9f, skill =>
        {
            skill.Shows(0, "Blob");
            // In this class hitFriend stands for the party and hitEnemy for the Hush, as Vane
            // shows with isForParty. With the wrong flag the pebble would look for the other side.
            skill.Strikes(.35f, .8f, 1, CommonSkills.Struck);
        }, skill => skill.hitFriend = true),
        SkillKit.Skill("Drifts", .6f, skill => skill.Sound(0, "P_SE_Bounce_Felt_1")),
        SkillKit.Skill("Stings", 1.3f, skill =>
        {
            skill.Motion(0, "Glass Jelly stings", WrapMode.ClampForever, .25f);
            skill.Sound(.1f, "P_SE_Star_2");
            // Two stings, .2 apart from .3 on, thus at .3 and .5. Each strikes .35 after its
            // start, at .65 and .85, before the jelly hangs again at .9.
            skill.Every<QorSkillAreaTargetElement2>(.2f, 2, .3f, sting => (sting.areaLength, sting.generateSkillAssetNames) = (9, [Of("Sting")]));
            skill.Motion(.9f, "Glass Jelly hangs", WrapMode.ClampForever, .35f);
        }, skill => (skill.hitFriend, skill.intervalTime) = (true, 1.1f)),
        SkillKit.Skill("Sting", .9f, skill =>
        {
            skill.Shows(0, "Drop");
            skill.Strikes(.35f, .9f, 1, CommonSkills.Struck);
        }, skill => skill.hitFriend = true),
        // Catches the unit below it.
        SkillKit.Skill("HangsUp", 1.3f, skill =>
        {
            skill.Motion(0, "Coat Rack reaches", WrapMode.ClampForever, .2f);
            skill.Sound(.1f, "P_SE_Whoosh_2");
            skill.Strikes(.35f, 2.6f, 1, CommonSkills.Struck).From(1.4f);
            skill.Motion(.9f, "Coat Rack hangs", WrapMode.ClampForever, .3f);
        }, skill => (skill.hitFriend, skill.intervalTime) = (true, .7f)),
        Breaks("StoneFalls", "Old Stone lies", "P_SE_Hit_Heavy_1", "Dust"), Moment("StoneLies", "Old Stone lies", "P_SE_Page"),
        Breaks("JellyBursts", "Glass Jelly bursts", "P_SE_Bounce_Felt_1", "Ring"), Moment("JellyIsGone", "Glass Jelly bursts", "P_SE_Page"),
        Breaks("CoatsFall", "Coat Rack is bare", "P_SE_Bounce_Felt_1", "Puff"), Moment("RackIsBare", "Coat Rack is bare", "P_SE_Page"),
        Moment("LampSees", "Lamp Beam sees you", "P_SE_Warning"),
    ];

    /// <summary>It does nothing more, and looks like that.</summary>
    static Template Breaks(string name, string moment, string sound, string effect) => SkillKit.Skill(name, .9f, skill =>
    {
        skill.Motion(0, moment, WrapMode.ClampForever, .3f);
        skill.Sound(.1f, sound);
        Center(skill, effect);
    });
}
