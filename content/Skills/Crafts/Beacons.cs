/*
 * Builds the skills of several lamp and horn units and ties their battle controllers to them. The
 * setup methods take a controller and its unit and store positions, times and skill names; the
 * methods that return templates build skills for the same unit. The two sides meet only by name,
 * as with "LowNote", "Splits", "PutsItDown" and "Lamp", so a rename has to be made on both. Ray
 * count, number of hops and flame strength come from shared helpers, which keeps the knack texts
 * or values in step with the blows.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.Lighthouses;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;
using Order = Vantoria.Game.Battle.Skills.Targets.QorSkillTriangleRotationSpawnElement2.TargetSelectMode;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the keepers of the Nine Lighthouses: lamps, and sounds while they are invisible.</summary>
internal static class Beacons
{
    /// <summary>
    /// Far is both the sight of IsElsewhere and the range in which the beams look for targets.
    /// </summary>
    const float Middle = CompanionSkills.Middle, Far = 14;

    public static readonly Knack IsElsewhere = new(EffectWords.DodgesMost) { Sight = Far };

    public static readonly Knack AnswersTheLull = new(("Stops the first lullaby of “The Great Lull”.", "「大ねんねこ」の最初の子守歌を止める。"));

    /// <summary>
    /// Both numbers come from Rays, which also sets how many beams are sent, so text and skill
    /// change together.
    /// </summary>
    public static readonly Knack SplitsBeams =
        new(Words.Around(("With the weapon made for it, strikes the {0} nearest foes on all sides, up to {1} at higher levels.",
            "専用の武器なら、まわりの近い敵{0}体を攻撃。レベルが上がると{1}体まで。"), Rays(1), Rays(CompanionSkills.Levels)));

    /// <summary>Blows of the lamp.</summary>
    const int Hops = 3;

    /// <summary>
    /// Hops fills the text and also runs the loop of blows in Lamp, but the hop curve there is
    /// written out by hand and has to follow.
    /// </summary>
    public static readonly Knack LampFights =
        new(Words.Around(("His lamp strikes all foes nearby, {0} times.", "ランプが近くの敵をすべて{0}回攻撃。"), Hops))
            { IsInsteadOfPattern = true, Worth = FlameOf };

    /// <summary>Strength of each, by level.</summary>
    static float FlameOf(int level) => .75f + .1f * level;

    public static void Blinks(QorKurokoBattleController unit, UnitDef who)
    {
        (unit.useFlight, unit.enableSoulGem) = (false, false);
        Parliament.Vanishes(unit.Flash, who);
        (unit.Strike.attackTeleportOffset, unit.Strike.attackRotationAngle, unit.Strike.attackDrag) = (new(0, 1.6f, -3.4f), 0, 6);
        unit.Strike.Landing = new() { StartOffset = new(0, 3, -2), RandomZ = 1, Above = new(.3f, .6f), FirstSearchZ = -6, SecondSearchZ = 6 };
    }

    public static IEnumerable<Template> Flashes(UnitDef unit) => [Flash("Gone", "P_SE_Whoosh_1"), Flash("There", "P_SE_Bounce_Brass_2")];

    /// <summary>
    /// The left and the right cancel skill get the same name, so the horn sounds the same either
    /// way.
    /// </summary>
    public static void SoundsTheHorn(QorIndexBattleController unit, UnitDef who) =>
        unit.m_LeftCancelLargeScaleMagicSkillName = unit.m_RightCancelLargeScaleMagicSkillName = Wards.Own(who, "LowNote");

    public static IEnumerable<Template> LowNote(UnitDef unit) =>
    [
        SkillKit.Skill("LowNote", 2, skill =>
        {
            skill.Motion(0, "attack2");
            skill.Face(0, QorAvatar.LooksType.Attack, 1.8f);
            skill.Sound(.2f, "P_SE_Boss");
            // Six rings start at .2 and follow every .22, so the last one comes at 1.3.
            skill.Every<QorSkillParticleElement2>(.22f, 6, .2f, rings => rings.particleName = BattleEffects.Bundle + ":Toll").From(2.4f, .8f);
            skill.Quake(.2f, .3f, 1.4f);
        }),
    ];

    /// <summary>
    /// Tap and normal attack share one set of names, which Beams has to build under "Splits".
    /// </summary>
    public static void HasALens(QorMisakaMikotoPlayerBattleController unit, UnitDef who) =>
        unit.exTapSkillNames = unit.exNormalSkillNames = who.SkillNames("Splits");

    public static IEnumerable<Template> Beams(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Splits", 1.4f, 1.3f, move =>
        {
            move.Skill.Motion(0, "attack3");
            move.Skill.Shows(.1f, "Spark", 1.4f, .6f);
            move.Skill.Sound(.1f, "P_SE_Star_1");
            // The number of rays is worked out from the level by Rays, and near foes are chosen
            // before far ones. Rays leave .07 apart: at level 5, five of them within .28.
            move.Skill.Every<QorSkillAllRangeRotationSpawnElement2>(.07f, move.Number(Rays), .2f, ray =>
                (ray.spawnAssetNames, ray.targetRange, ray.targetSelectMode) = ([move.Own("Ray")], Far, Order.NearToFar)).From(1.3f, .5f);
        }),
        .. Sent.Straight(unit, "Ray", 1.1f),
    ];

    public static void CarriesALamp(QorStiylMagnusPlayerBattleController unit, UnitDef who)
    {
        unit.m_InnocentiusSummonTapSkillName = unit.m_InnocentiusSummonNormalSkillName = Wards.Own(who, "PutsItDown");
        unit.m_InnocentiusAssetName = Wards.Own(who, "Lamp");
        // It gets down before the foe, and not inside of it.
        unit.m_InnocentiusSummonOffsetPosition = new(1.4f, .95f, 1.7f);
        unit.m_InnocentiusAttackDistance = 3.4f;
        (unit.m_DelayTimeInnocentiusSummon, unit.m_WaitTimeInnocentiusAttack, unit.m_EnabledAttentionToTarget) = (.3f, 1.1f, true);
        (unit.m_InnocentiusRotationDelayTime, unit.m_InnocentiusRotationTime, unit.CarryingNode) = (.1f, .15f, "Cape");
    }

    public static IEnumerable<Template> Lamp(UnitDef unit) =>
    [
        SkillKit.Skill("PutsItDown", .9f, skill =>
        {
            skill.Motion(0, "attack2");
            skill.Face(0, QorAvatar.LooksType.Joy, .9f);
            skill.Sound(.25f, "P_SE_Bounce_Brass_1");
            // The puff comes at .3, the same as the summon delay in CarriesALamp, so that it
            // covers the moment at which the lamp appears. Change both together.
            skill.Shows(.3f, "Puff", .1f, 1.7f);
        }),
        Author.Template("Lamp", o =>
        {
            Sent.Show(o, unit, .95f);
            o.With<Flight>(lamp =>
            {
                // The lamp uses the projectile controller but doesn't travel. It stays where it
                // was put until its time of 1.1 is over, which is also the length given to the
                // "Burns" skills.
                lamp.moveType = Flight.MoveType.None;
                lamp.maxMoveTime = 1.1f;
                lamp.enterWaitTime = 0;
                lamp.stopMovingAtTheEnd = true;
                lamp.exitFadeOutTime = .15f;
                lamp.exitWaitTime = .2f;
                // These names have to match the five "Burns" skills below, one for each level from
                // 1 to 5.
                lamp.extraEnterSkillName = unit.SkillNames("Burns");
            });
            // The figure hops with every blow.
            o.With<ClipPlayer>(player => player.Clips = [player.Default = new()
            {
                Name = "lamp",
                Length = 1.2f,
                Wrap = WrapMode.ClampForever,
                Tracks = [new()
                {
                    // The curves are for x, y and z, so only the height changes. It is back at 0
                    // at .12, .4, .68 and .96; the first is the lamp's arrival, the other three
                    // are the blows.
                    Path = "Model",
                    Target = "position",
                    Curves =
                    [
                        Curve.Constant(0),
                        Curve.Of((0, .5f), (.12f, 0), (.25f, .7f), (.4f, 0), (.52f, .8f), (.68f, 0), (.8f, .9f), (.96f, 0)), Curve.Constant(0),
                    ],
                }],
            }]);
        }),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Burns" + level, 1.1f, skill =>
        {
            for (var i = 0; i < Hops; i++)
            {
                // Gives .4, .68 and .96, the times at which the hop curve touches the ground. A
                // change of this spacing or of Hops needs new keys in that curve, or the blows
                // fall while the lamp is in the air.
                var lands = .4f + i * .28f;
                skill.Shows(lands, "Ember");
                skill.Shows(lands, "Ring", .2f);
                skill.Sound(lands, "P_SE_Bounce_Brass_2");
                // Each blow has the full strength of the level: .85 at level 1 and 1.25 at level
                // 5, so a foe hit by all three takes 2.55 or 3.75.
                Stagecraft.Hits(skill.At<QorSkillSphereHitElement2>(lands), unit, 2.8f, FlameOf(level));
            }
        }, skill => (skill.hitEnemy, skill.hitGimmick, skill.linkMode) = (true, true, LinkMode.RootTrace))),
    ];

    /// <summary>
    /// Whole-number division adds a ray at every odd level: 3, 3, 4, 4, 5 for levels 1 to 5.
    /// </summary>
    static int Rays(int level) => 2 + (level + 1) / 2;

    /// <summary>
    /// Leaving and arriving look alike and differ only in name and sound.
    /// </summary>
    static Template Flash(string name, string sound) => SkillKit.Skill(name, .3f, skill =>
    {
        skill.Shows(0, "Ring", 1.6f);
        skill.Shows(0, "Spark", 1.6f);
        skill.Sound(0, sound);
    });
}
