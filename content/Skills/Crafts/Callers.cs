using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;
using Order = Vantoria.Game.Battle.Skills.Targets.Search.QorSkillAreaTargetElement2.TargetSelectMode;
using Setting = Vantoria.Game.Battle.Units.Party.StandInBattleController.OverwriteSetting;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions who call something that acts for them: planets, an anchor, shadows, moths, tools and stars.</summary>
internal static class Callers
{
    /// <summary>
    /// Far is the area length within which a shadow's leap looks for foes.
    /// </summary>
    const float Middle = CompanionSkills.Middle, Far = 12;

    /// <summary>Seconds for which an anchor hangs, and in which it falls.</summary>
    const float Hangs = .4f, Falls = .16f;

    /// <summary>
    /// Three things follow from this height: where the hook appears, how far it falls (RopeLength -
    /// 1, so 3.5) and the weapon height that Watches gives to the crane. Change it here and they
    /// stay in step.
    /// </summary>
    const float RopeLength = 4.5f;

    /// <summary>
    /// Each name is the stem of a whole family: Green gives GreenPlanet, GreenMoon, Green1 to
    /// Green5 and GreenOnes1 to GreenOnes5, as well as the model "Juniper Green". Fall spells the
    /// stems out by hand and pairs them with the same colours, so both places must change together.
    /// </summary>
    static readonly (AttributeType Colour, string Name)[] planets =
    [
        (AttributeType.Goo, "Green"), (AttributeType.Choki, "Red"), (AttributeType.Par, "Blue"),
    ];

    /// <summary>
    /// Holds no blow of its own. The striking is done by the planets, through the skills that Rolls
    /// builds.
    /// </summary>
    public static readonly Knack PlanetsRoll = new(("Then strikes the nearest foe harder, and one foe more with each level.",
        "そのあと、いちばん近い敵をより強く攻撃。レベルごとに1体増える。")) { Worth = _ => 0 };

    /// <summary>Leaps of a shadow, each at another foe.</summary>
    const int Pounces = 2;

    /// <summary>He has no other blow than theirs.</summary>
    public static readonly Knack ShadowsLeap = new(Whom.Nearest(Pounces)) { IsInsteadOfPattern = true };

    /// <summary>
    /// Text alone. What it promises is set up in StepOut and Shadow, with the skills Hides and
    /// Refuses.
    /// </summary>
    public static readonly Knack ShadowsTakeBlows =
        new(("Shadows act for him and take his blows. He can't be healed.", "影が代わりに行動し、攻撃も引き受ける。HPは回復できない。"));

    /// <summary>How much harder she strikes with each moth.</summary>
    const float Moth = .08f;

    /// <summary>
    /// The share comes from Moth, which Gathers also uses for the real rates, so the text can't
    /// drift from the effect.
    /// </summary>
    public static readonly Knack GathersMoths = new(Words.Around(
        ("Own attack +{0}% when a foe is struck ({1} time(s), up to {2} at higher levels).", "敵に当てると自分の攻撃+{0}%（{1}回、レベルが上がると{2}回まで）。"),
        EffectWords.Share(Moth), 1, CompanionSkills.Levels));

    /// <summary>
    /// Text alone, too. Packs sorts the tools by foe, and the saw's power of 2.8 against the rule's
    /// .8 is what makes the blow on a boss harder.
    /// </summary>
    public static readonly Knack KnowsHisTools = new(("Then strikes the nearest foe, but a boss first and harder.",
        "そのあと、いちばん近い敵を攻撃。ボスがいれば先にねらい、より強く攻撃。"));

    /// <summary>Critical hits of ten thousand, and how many the anchor that is made for him brings beside them.</summary>
    const int Luck = 1500;

    /// <summary>
    /// IsLuckier adds this to Luck: 1500 + 1500 = 3000 of ten thousand, or 30 in a hundred.
    /// </summary>
    public const int LuckOfFullMoon = 1500;

    /// <summary>
    /// The number in the text is Luck itself, which Lucky also writes into the critical system.
    /// </summary>
    public static readonly Knack Salutes = new(Words.Joined([
        ("After each kick of a friend, the boat strikes again.", "仲間をキックするたび、そのあと舟も攻撃。"), EffectWords.MoreCriticals(Luck)]));

    /// <summary>
    /// For skills that are built once, without a number in their name, where the controller still
    /// wants a list by level. It repeats the one name five times, so every level finds the same
    /// skill.
    /// </summary>
    static string[] AtAnyLevel(UnitDef who, string skill) => [.. Enumerable.Repeat(Wards.Own(who, skill), 5)];

    /// <summary>
    /// Large planets take the plain stems and small ones the stems with "Ones", which Planets
    /// builds for levels 1 to 5.
    /// </summary>
    public static void Fall(PlanetShower shower, UnitDef who)
    {
        shower.GooBigPlanetSkillNames = who.SkillNames("Green");
        shower.ChokiBigPlanetSkillNames = who.SkillNames("Red");
        shower.ParBigPlanetSkillNames = who.SkillNames("Blue");
        shower.GooSmallPlanetSkillNames = who.SkillNames("GreenOnes");
        shower.ChokiSmallPlanetSkillNames = who.SkillNames("RedOnes");
        shower.ParSmallPlanetSkillNames = who.SkillNames("BlueOnes");
    }

    /// <summary>They come out of the sky behind her. Small ones come three at a time.</summary>
    public static IEnumerable<Template> Planets(UnitDef unit)
    {
        foreach (var (colour, name) in planets)
        {
            yield return Planet(name + "Planet", colour, "Juniper " + name, 1, isSmall: false);
            yield return Planet(name + "Moon", colour, "Juniper " + name, .5f, isSmall: true);
            // One more falls with each level. They seldom find somebody new, since each rolls on over the next foe, so all are stronger then.
            for (var level = 1; level <= 5; level++)
            {
                // The second factor grows by .15 a level: 1 at level 1, 1.3 at level 3 and 1.6 at
                // level 5. It stands in for foes that the additional planets wouldn't reach, on
                // top of what EachOfMore gives.
                var each = CompanionMove.EachOfMore(level) * (1 + .15f * (level - 1));
                // The number sent stays at one large planet, or three small ones, whatever the
                // level. Growth comes through the share alone.
                yield return Calls(name + level, 1, name + "Planet", each);
                yield return Calls($"{name}Ones{level}", 3, name + "Moon", each);
            }
        }
        // Her hushed self has no strength for five blows, and each cost a single hit point.
        foreach (var hushed in CompanionSkills.Again(unit, "Hushed", 1.6f, 1))
        {
            // Until they have fallen on the party nobody pulls.
            if (hushed.Get<QorSkill2>() is { intervalTime: > 0 } calls)
                calls.intervalTime = 2.3f;
            // The interval is changed before the template is handed on. One that has no QorSkill2,
            // or whose interval is not above zero, goes out just as Again made it.
            yield return hushed;
        }
        // The Sun is the one planet of colour Multi, and that colour is how Planet picks
        // RollsLargest for it.
        yield return Planet("Sun", AttributeType.Multi, "Juniper Sun", 2.1f, isSmall: false);
        yield return Calls("Largest", 1, "Sun");
        yield return Rolls("Rolls", 2, .87f);
        yield return Rolls("RollsSmall", 1.2f, .34f);
        yield return Rolls("RollsLargest", 4, .54f);
        yield return SkillKit.Skill("Night", 2.4f, skill =>
        {
            skill.At<QorSkillCameraBgElement>(0, night =>
            {
                night.bgID = unit.Job;
                night.bgPrefabAssetName = BattleEffects.Bundle + ":Night";
                // Ends shortly before the skill's own 2.4 seconds are over.
                night.dispTime = 2.2f;
            });
            skill.Sound(0, "P_SE_Star_2");
        });

        // Sends the named planet count times, .12 seconds apart, from high up and behind. The
        // share is laid on the skill as sentShare and not on the planet, so one planet template
        // serves all levels.
        Template Calls(string name, int count, string planet, float share = 1) => SkillKit.Skill(name, .8f, skill =>
        {
            skill.Get<QorSkill2>()!.sentShare = share;
            skill.Every<QorSkillSpawnElement2>(.12f, count, 0, sky =>
            {
                sky.spawnAssetNames = [Wards.Own(unit, planet)];
                sky.rotationRandomAngle = 0;
            }).From(5.4f, -1.2f);
            skill.Sound(0, "P_SE_Whoosh_2");
        });

        // Hit scale and skimming follow from size, so a planet that is drawn larger also reaches
        // farther: size 1 gives 1.2 and .9, a moon of .5 gives .6 and .45, and the Sun of 2.1
        // gives 2.52 and 1.89. Small ones fly faster but for a shorter time.
        Template Planet(string name, AttributeType colour, string thing, float size, bool isSmall) => Author.Template(name, o =>
        {
            Sent.Show(o, unit, size, thing: thing);
            o.Child("Model").With<QorBattleObjectRotator>(turn => turn.speed = new(300, 0, 0));
            o.With<QorPlanetBulletBattleController>(planet =>
            {
                (planet.planetAttribute, planet.isSmall, planet.moveType, planet.moveSpeed, planet.maxMoveTime) =
                    (colour, isSmall, Flight.MoveType.AstrologicalPlanet, isSmall ? 14 : 11, isSmall ? .9f : 1.2f);
                (planet.hitScale, planet.skims) = (size * 1.2f, size * .9f);
                // The same .4 seconds that a skill from Rolls lasts. Keep the two together.
                planet.skillIntervalTime = .4f;
                planet.enterWaitTime = .1f;
                planet.exitFadeOutTime = -1;
                planet.exitWaitTime = .3f;
                // Size is asked before colour, so a small planet of any colour takes RollsSmall.
                // These names must match the three that are built with Rolls above.
                planet.moveAttackSKillName = Wards.Own(unit, isSmall ? "RollsSmall" : colour == AttributeType.Multi ? "RollsLargest" : "Rolls");
                planet.deadSkillName = CommonSkills.Taken;
            });
        });

        // The blow falls at once, as the planet is already on the foe while it rolls. The quake is
        // a tenth of the power, so .87 shakes by .087.
        Template Rolls(string name, float reach, float power) => SkillKit.Skill(name, .4f, skill =>
        {
            skill.Strikes(0, reach, power, CompanionMove.StruckBy(unit, CommonSkills.Struck));
            skill.Quake(0, power * .1f);
        }, skill => skill.hitEnemy = true);
    }

    /// <summary>
    /// Picks the crane's skill by the distance to the foe. Between 4 and 9 it uses Drops, the
    /// strongest of the ranged ones, and nearer or farther Lowers. At exactly 9 the first range
    /// fails and the second, from 8.9, holds; at exactly 4 the third, up to 4.1, holds. At 4.05
    /// both the first and the third fit, and priority 1 wins.
    /// </summary>
    public static void Watches(QorCharacterCommander crane, UnitDef who)
    {
        (string[] best, string[] usual) = (who.SkillNames("Drops"), who.SkillNames("Lowers"));
        // A foe exactly at a limit is in neither range: they overlap, and the first counts.
        crane.skillRangeSettings =
        [
            new() { priority = 1, minDist = 4, maxDist = 9, skillNames = best },
            new() { priority = 2, minDist = 8.9f, maxDist = 30, skillNames = usual },
            new() { priority = 3, minDist = -1, maxDist = 4.1f, skillNames = usual }, new() { skillNames = usual },
        ];
        // Plunges has the highest power of the three, 1.7 against 1.4 and 1.1, and stands outside
        // the choice by distance.
        crane.equipedSkillNames = who.SkillNames("Plunges");
        crane.priorityRangeSkillName = Wards.Own(who, "Mark");
        crane.hugeWeaponHeight = crane.hugeWeaponHeightEquipped = RopeLength;
    }

    /// <summary>It hangs above the foe, and then it does not. Where his crane reaches best it comes down hardest.</summary>
    public static IEnumerable<Template> Anchors(UnitDef unit) =>
    [
        Author.Template("Hook", o =>
        {
            Sent.Show(o, unit, 1.5f);
            o.With<Flight>(hook =>
            {
                hook.moveType = Flight.MoveType.CommanderWeapon;
                hook.enterWaitTime = 0;
                hook.maxMoveTime = 3;
                // Hangs moves the hook down and removes it when it ends, after .96 seconds. That
                // is well before the 3 seconds of maxMoveTime, so the skill and not the flight
                // decides how long the hook lives.
                hook.normalSkillNames = [Wards.Own(unit, "Hangs")];
            });
        }),
        SkillKit.Skill("Hangs", Hangs + Falls + .4f, skill =>
            skill.At<QorSkillMovingElement2>(Hangs, down =>
            {
                // The hook starts at RopeLength and moves by 1 - 4.5 = -3.5, so it stops at height
                // 1 and not in the ground.
                down.movingPosition = new(0, 1 - RopeLength, 0);
                down.hokanTime = Falls;
            }), skill => skill.ownerDestroyAtTheEnd = true),
        .. Enumerable.Range(1, 5).SelectMany(level => (Template[])
        [
            SkillKit.Skill("Hook" + level, 1.4f, skill =>
            {
                skill.Face(0, QorAvatar.LooksType.Attack, 1.2f);
                skill.Motion(0, "attack3");
                skill.Sound(0, "P_SE_Skill_" + (int)unit.Attribute);
                // Every level sends the same hook, and the hook itself carries no blow. Strength
                // by level is in the skills from Comes.
                skill.At<QorSkillSpawnElement2>(.15f, crane => crane.spawnAssetNames = [Wards.Own(unit, "Hook")]).From(RopeLength, 1);
                CompanionMove.AddKnacks(skill, unit);
            }, skill => (skill.hitEnemy, skill.intervalTime) = (true, 1.1f)),
            Comes(unit, "Drops" + level, level, 1.4f, 2.8f), Comes(unit, "Lowers" + level, level, 1.1f, 2.4f),
            Comes(unit, "Plunges" + level, level, 1.7f, 3.2f),
        ]),
        SkillKit.Skill("Mark", -1,
            skill => skill.Every<QorSkillParticleElement2>(.5f, -1, 0, ring => ring.particleName = BattleEffects.Bundle + ":Ring")),
    ];

    /// <summary>
    /// The blow that belongs to the falling hook. Sound, quake, puff and strike all wait for Hangs
    /// + Falls = .56 seconds, the moment at which the hook is down, so a change to either constant
    /// moves them together. Power grows by .15 a level from 1 at level 1 to 1.6 at level 5: Drops
    /// goes from 1.4 to 2.24.
    /// </summary>
    static Template Comes(UnitDef unit, string name, int level, float power, float reach) => SkillKit.Skill(name, Hangs + Falls + .2f, skill =>
    {
        skill.Sound(Hangs, "P_SE_Whoosh_3");
        skill.Sound(Hangs + Falls, "P_SE_Hit_Heavy_3");
        skill.Quake(Hangs + Falls, .4f);
        skill.Shows(Hangs + Falls, "Puff", .2f, 0);
        skill.Strikes(Hangs + Falls, reach, power * (.85f + .15f * level), CompanionMove.StruckBy(unit, CommonSkills.StruckHard));
    }, skill => (skill.hitEnemy, skill.hitGimmick, skill.linkMode) = (true, true, LinkMode.RootTrace));

    /// <summary>
    /// Fills both sets of the lamp's skills. They differ only in the common call, which brings one
    /// shadow from m_Skills and two from m_ExSkills; the special call brings a single great one
    /// from either. Nothing here depends on the level, since a shadow's strength by level lies in
    /// its leaps.
    /// </summary>
    public static void StepOut(QorNecromancerPlayerBattleController lamp, UnitDef who)
    {
        foreach (var (skills, calls) in new[] { (lamp.m_Skills, "Calls"), (lamp.m_ExSkills, "CallsTwo") })
        {
            // One array goes to both fields, so a later write to an element of one would show in
            // the other.
            skills.m_TapSummonSkillNames = skills.m_NormalSummonSkillNames = AtAnyLevel(who, calls);
            skills.m_TapSpecialSummonSkillNames = skills.m_NormalSpecialSummonSkillNames = AtAnyLevel(who, "CallsGreat");
            (skills.m_CommandSummonSkillNames, skills.m_EndSummonSkillNames) = (AtAnyLevel(who, "Bids"), AtAnyLevel(who, "Rests"));
        }
        (lamp.m_PlayerSpecialRate, lamp.m_NPCSpecialRate, lamp.m_EvolvedSpecialRate) = (20, 15, 30);
        (lamp.m_SubstituteDamageSkillName, lamp.m_InvalidRecoverySkillName) = (Wards.Own(who, "Hides"), Wards.Own(who, "Refuses"));
    }

    /// <summary>Borrowed shapes: as large as they still are, and gone after some turns.</summary>
    public static IEnumerable<Template> Shadows(UnitDef unit)
    {
        // Two of these can come at once, so their own leap is the weaker LeapTwo.
        yield return Shadow("Shadow", .62f, .35f, .55f, "LeapTwo");
        // It comes alone, also out of his own lamp.
        yield return Shadow("GreatShadow", 1.05f, .7f, 1.05f, "Leap");
        yield return Lamp("Calls", "Shadow", 1);
        yield return Lamp("CallsTwo", "Shadow", 2);
        yield return Lamp("CallsGreat", "GreatShadow", 1);
        // A gesture without a blow. The blows come from the shadows, through the commanded skills
        // that Shadow gives them.
        yield return SkillKit.Skill("Bids", .5f, skill =>
        {
            skill.Motion(0, "attack1");
            skill.Sound(0, "P_SE_Skill_" + (int)unit.Attribute);
        });
        yield return SkillKit.Skill("Rests", .3f, skill => skill.Face(0, QorAvatar.LooksType.Joy, .6f), skill => skill.intervalTime = .1f);
        yield return SkillKit.Skill("Hides", .4f, skill => skill.Shows(0, "Sink", Middle, 0));
        yield return SkillKit.Skill("Refuses", .4f, skill =>
        {
            skill.Shows(0, "Puff", Middle);
            skill.Sound(0, "P_SE_Hit_Blocked_1");
        });
        yield return SkillKit.Skill("Thins", .5f, skill => skill.Shows(0, "Sink", .4f));
        // The shadow's deadSkillName. Its end removes the shadow, so without that flag the body
        // would be left behind by this skill.
        yield return SkillKit.Skill("Goes", .4f, skill =>
        {
            skill.Shows(0, "Puff", .4f);
            skill.Sound(0, "P_SE_Hush_Gone_1");
        }, skill => skill.ownerDestroyAtTheEnd = true);
        // Out of the lamp that is made for him two of them leap.
        foreach (var (leaps, pounces, strength) in new[] { ("Leap", "Pounce", 5.2f), ("LeapTwo", "PounceTwo", 3.1f) })
            for (var level = 1; level <= 5; level++)
            {
                // The same growth as the anchor's, 1 to 1.6. Leap goes from 5.2 to 8.32 and
                // LeapTwo from 3.1 to 4.96 a pounce, so two small shadows together strike for 6.2
                // at level 1, a little more than one.
                var (pounce, power) = (pounces + level, strength * (.85f + .15f * level));
                yield return SkillKit.Skill(leaps + level, .9f, skill =>
                {
                    skill.Sound(0, "P_SE_Whoosh_1");
                    // Looks for foes from near to far, Pounces times, and sets off the pounce
                    // skill for each. The same constant is in the text of ShadowsLeap.
                    skill.Every<QorSkillAreaTargetElement2>(.15f, Pounces, 0, leap => (leap.areaLength, leap.generateSkillAssetNames, leap.targetSelectMode) =
                        (Far, [Wards.Own(unit, pounce)], Order.NearToFar));
                }, skill => (skill.hitEnemy, skill.intervalTime) = (true, .5f));
                yield return SkillKit.Skill(pounce, .8f, skill =>
                {
                    // Kept for .7 seconds, as long as the score of the effect Pounces plays.
                    var seen = skill.Keeps(Wards.Own(unit, "Pounces"), .7f);
                    (seen.offsetX, seen.rotationFix) = (6, true);
                    // At .3 seconds the hare's key in the effect has it at 0, after coming from
                    // -2.2. Move that key and this time must move too.
                    skill.Strikes(.3f, 1.3f, power, CompanionMove.StruckBy(unit, CommonSkills.Struck)).From(Middle);
                }, skill => skill.hitEnemy = true);
            }
        yield return SkillKit.Effect("Pounces", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            score.Ribbon(score.Piece("Hare", unit.Name.En, .8f, [new(0, -2.2f, .6f, .2f), new(.1f, -1.9f, 2.2f, 1.1f, -20),
                new(.3f, 0, 1, 1, 30, .8f), new(.4f, .5f, 1.6f, 1, 10), new(.6f, 1.6f, .4f, 0)]), .05f, .5f);
            score.Play(.7f);
        });

        // hp and atk are shares of the owner's. The great shadow is told from the small one by a
        // size above 1, which gives it the higher priority for taking blows; a great one shrunk to
        // 1 or less would lose that place.
        Template Shadow(string name, float size, float hp, float atk, string ownLeap) => Author.Template(name, o =>
        {
            // The same name goes to the template and to StandsIn, which builds the unit's asset
            // path from it.
            var shadow = StandsIn<QorNecromancerSummonBattleController>(o, unit, name, size, hp, atk);
            shadow.m_CommandedAttackSkillNames = unit.SkillNames("Leap");
            // Only the leaps from the Ex lamp differ. There the small shadow uses LeapTwo, while
            // the great one passes Leap and so strikes alike from both lamps.
            shadow.m_ExTapCommandedAttackSkillNames = shadow.m_ExNormalCommandedAttackSkillNames = unit.SkillNames(ownLeap);
            shadow.m_SelfDamageRate = .2f;
            shadow.m_SelfDamageSkillName = Wards.Own(unit, "Thins");
            shadow.m_SubstituteDamageSkillName = Wards.Own(unit, "Hides");
            shadow.deadSkillName = Wards.Own(unit, "Goes");
            // The shadow jumps at the target that it has found.
            (shadow.enableEnemySearch, shadow.searchMode) = (true, [CharaMode.Bullet, CharaMode.Standby]);
            // The greater one steps in front.
            shadow.m_SubstituteDamagePriority = size > 1 ? 1 : 0;
        });

        // A call skill: the owner gestures, the ground effect shows at .25 seconds, and the
        // shadows step out from .3 seconds on.
        Template Lamp(string name, string shadow, int count) => SkillKit.Skill(name, 1, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Attack, 1);
            skill.Motion(0, "attack3");
            skill.Sound(.1f, "P_SE_Star_2");
            skill.Shows(.25f, "Sink", Middle, 1.4f);
            // Beside each other, and none in the way.
            skill.Every<QorSkillSpawnElement2>(.15f, count, .3f, steps =>
            {
                steps.spawnAssetNames = [Wards.Own(unit, shadow)];
                // Spreads them over the box that the scale below sets. It is almost flat, so they
                // stay at one height.
                steps.isAreaSpawn = true;
            })
                .From(0, 1.5f).Transform.LocalScale = new(1, .01f, 1.6f);
        }, skill => (skill.hitEnemy, skill.intervalTime) = (true, .7f));
    }

    /// <summary>The thing of a companion's skill, as a unit that takes its blows for some turns.</summary>
    /// <param name="name">Name of the template.</param>
    /// <param name="hp">Share of the owner's hit points; <paramref name="atk"/> is the same for the attack.</param>
    public static T StandsIn<T>(SceneObject o, UnitDef unit, string name, float size, float hp, float atk) where T : StandInBattleController
    {
        // Shared by everything that is built here. A caller can choose size, hit points and
        // attack, but not how long the unit stays.
        const int turns = 3;
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        SkillScore.Model(o.Child("Stands").At(0, size), unit.Name.En, size);
        o.With<QorSkillManager2>();
        // Comes last, and its controller is what the caller gets back to add skills of its own, as
        // Shadow does.
        return o.With<T>(helper =>
        {
            (helper.m_PlayerOverwriteSetting, helper.m_NPCOverwriteSetting) = (Worth(), Worth());
            (helper.m_MinHpScale, helper.m_MaxHpScale, helper.m_ScalingSpeed) = (.45f, 1, 3);
            (helper.dontUseGravity, helper.myAssetPath) = (true, Wards.Own(unit, name));
        });

        // Called once for the player's setting and once for the other, so that each has its own
        // object with equal values.
        Setting Worth() => new() { m_DestroyTurnCount = turns, m_HpRate = hp, m_AtkRate = atk };
    }

    public static void Gathers(MothFlock moths, SceneObject unit)
    {
        Wards.Surround(unit, moths, "Tallow moth", .24f, 1.15f, 110);
        // One flat list, level after level, each beginning with no moths. Level 1 holds 1 and
        // 1.08, level 2 holds 1, 1.08 and 1.16, and level 5 has six entries up to 1.4, which makes
        // 2 + 3 + 4 + 5 + 6 = 20. The blocks start at 0, 2, 5, 9 and 14, so the order and the
        // lengths must stay as they are.
        moths.papillonAttackRate = [.. Enumerable.Range(1, 5).SelectMany(level => Enumerable.Range(0, level + 1).Select(count => 1 + Moth * count))];
    }

    /// <summary>Lights that go out to the foes and come home.</summary>
    public static readonly Knack SendsLights = new()
    {
        Adds = (skill, unit) => skill.Every<QorSkillTargetSpawnElement2>(.15f, 2, .25f, wick =>
        {
            (wick.spawnAssetNames, wick.rotationRandomAngle, wick.isEnabledTargetSelector) = ([Wards.Own(unit, "Light")], 40, true);
            (wick.setTargetType, wick.upRangeAngle, wick.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 180, 180);
        }).From(1.5f, .3f),
    };

    public static IEnumerable<Template> Lights(UnitDef unit) =>
    [
        // A flame that sweets have made large reaches farther.
        .. CompanionSkills.Again(unit, "HighTap", 1.5f, 1.4f), .. CompanionSkills.Again(unit, "HighTurn", .4f, 1.4f),
        .. CompanionSkills.Again(unit, "Highest", 1.7f, 1.6f),
        Author.Template("Light", o =>
        {
            Sent.Show(o, unit, .3f, thing: "Tallow light");
            o.With<Flight>(light =>
            {
                light.moveType = Flight.MoveType.Homing100;
                light.moveSpeed = 12;
                // At speed 12 this is about 7.2 units outward. With 1.4 seconds for the way home
                // the flight takes 2 seconds at most, and Glows, at 2.6, outlasts it.
                light.maxMoveTime = .6f;
                light.moveEndMode = Flight.MoveEndMode.BackToOwner;
                light.backMaxMoveTime = 1.4f;
                light.backMoveEndRadius = .9f;
                // It heals every unit that it reaches, so it must not reach a foe.
                (light.moveEndRadius, light.excludeMoveEndRadiusZero, light.targetHitSkillName) = (0, true, CommonSkills.Sipped);
                (light.enterWaitTime, light.exitFadeOutTime, light.exitWaitTime) = (0, -1, .5f);
                // It would go on burning, unseen, where it went out.
                light.exitDestroyNormalSkill = true;
                // The harm to foes is done by Glows along the way, and the healing by
                // targetHitSkillName when the light is home.
                light.normalSkillNames = [Wards.Own(unit, "Glows")];
            });
        }),
        SkillKit.Skill("Glows", 2.6f, skill => skill.Every<QorSkillSphereHitElement2>(.3f, 8, .05f, burn =>
        {
            // Eight burns, .3 seconds apart from .05 on, so the last falls at 2.15 seconds. Each
            // has half the power, and RootTrace keeps them with the moving light.
            burn.hitRadius = .9f;
            burn.atkPowerRate = .5f;
            burn.normalHitSkillAssetName = CommonSkills.Struck;
            burn.weakHitSkillAssetName = CommonSkills.Struck;
            burn.hitSkillPosition = HitSkillPos.HitPoint;
        }), skill =>
                {
                    skill.hitEnemy = true;
                    skill.linkMode = LinkMode.RootTrace;
                }),
    ];

    /// <summary>
    /// own is put before each stem: empty for the common tools, "Own" for the set that throws one
    /// more. Tools builds no other prefixes.
    /// </summary>
    public static void Packs(ToolsByFoe pack, UnitDef who, string own = "")
    {
        pack.zakoBulletSkillNames = who.SkillNames(own + "Rule");
        pack.bossBulletSkillNames = who.SkillNames(own + "Saw");
        pack.treasureBulletSkillNames = who.SkillNames(own + "Key");
    }

    /// <summary>A rule for the small, a saw for the great, and a key for locked ones.</summary>
    public static IEnumerable<Template> Tools(UnitDef unit)
    {
        // Goes along with the key alone, as the additional skill that Sent.Aimed is given below.
        yield return CommonSkills.Blow("Unlocks", "P_SE_Hit_Heavy_1", .1f, .2f, blow =>
            blow.At<QorSkillDamageElement2>(0, key => key.attackFeature = AttackFeature.InvalidClashGauge));
        foreach (var (name, thing, power) in new[] { ("Rule", "Larch", .8f), ("Saw", "Larch saw", 2.8f), ("Key", "Larch key", 2) })
        {
            foreach (var template in Sent.Aimed(unit, name, power, thing, Flight.MoveType.Homing100, name == "Key" ? Wards.Own(unit, "Unlocks") : null))
                yield return template;
            // Whole-number division sets the steps: the rule flies 2, 3, 3, 4 and 4 times at
            // levels 1 to 5, saw and key 1, 1, 1, 2 and 2 times.
            int Number(int level) => name == "Rule" ? 2 + level / 2 : 1 + level / 4;
            foreach (var (own, more) in new[] { ("", 0), ("Own", 1) })
                for (var level = 1; level <= 5; level++)
                {
                    // The share is reckoned from Number without the one more, so the additional
                    // tool of the Own set is a true gain and doesn't thin out the others.
                    var (count, share) = (Number(level) + more, CompanionMove.ShareOf(level, Number));
                    yield return SkillKit.Skill(own + name + level, 1.1f, skill =>
                    {
                        // The most that fly are five, for OwnRule at levels 4 and 5. The last of
                        // them leaves at .35 + 4 × .14 = .91 seconds, inside the skill's 1.1.
                        skill.Every<QorSkillTargetSpawnElement2>(.14f, count, .35f, throws =>
                        {
                            throws.spawnAssetNames = [Wards.Own(unit, name)];
                            throws.rotationRandomAngle = 25;
                            throws.isEnabledTargetSelector = true;
                            throws.setTargetType = QorSkillTargetSpawnElement2.SetTargetType.Transform;
                            throws.upRangeAngle = 180;
                            throws.downRangeAngle = 180;
                        }).From(1.5f, .3f);
                        skill.Sound(.35f, "P_SE_Whoosh_1");
                    }, skill => (skill.hitEnemy, skill.sentShare) = (true, share));
                }
        }
    }

    /// <summary>
    /// Salute is the boat's part and grows with the level, while Waves is his own gesture and the
    /// same for either side.
    /// </summary>
    public static void Sails(QorSPiratePlayerBattleController unit, UnitDef who)
    {
        (unit.autoSkillName, unit.myAutoSKillName) = (who.SkillNames("Salute"), [Wards.Own(who, "Waves")]);
        unit.leftMyAutoSKillName = unit.myAutoSKillName;
        Lucky(unit.criticalSys, who);
        unit.criticalShipSkillNames = Blazes(who);
    }

    /// <summary>The moon holds him up.</summary>
    public static void IsLuckier(SceneObject body) => body.With<QorVadiroPlayerBodyData>(numbers => numbers.idatas = [1, Luck + LuckOfFullMoon]);

    /// <summary>A star that a lucky blow sends off strikes where it appears, too.</summary>
    public static string[] Blazes(UnitDef who) => AtAnyLevel(who, "Blazes");

    public static void Lucky(QorCriticalSystem luck, UnitDef who)
    {
        // The three fields share one array.
        luck.m_CriticalTapSkillNames = luck.m_CriticalNormalSkillNames = luck.m_CriticalLeftNormalSkillNames = [.. who.SkillNames("Lucky")];
        luck.m_AddCriticalPower = Luck;
    }

    /// <summary>Stars that the boat fires after a friend's kick.</summary>
    static int Saluting(int level) => 1 + level / 3;

    public static IEnumerable<Template> Stars(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Lucky", 1.4f, 1.15f),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Salute" + level, 1.3f, skill =>
        {
            // The boat is a picture without a blow. It is near the middle of its path at .3
            // seconds, when the first star leaves, and it is kept for the 1.2 seconds that its
            // score plays.
            var boat = skill.Keeps(Wards.Own(unit, "Passes"), 1.2f);
            (boat.offsetX, boat.rotationFix) = (5, true);
            // Saluting gives 1, 1, 2, 2 and 2 stars at levels 1 to 5. ShareOf below gets the same
            // function, so number and strength can't part.
            skill.Every<QorSkillTargetSpawnElement2>(.12f, Saluting(level), .3f, star =>
            {
                (star.spawnAssetNames, star.rotationRandomAngle, star.isEnabledTargetSelector) = ([Wards.Own(unit, "Star")], 30, true);
                (star.setTargetType, star.upRangeAngle, star.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 180, 180);
            }).From(4.2f, .6f);
            skill.Sound(.3f, "P_SE_Star_1");
        }, skill => (skill.hitEnemy, skill.intervalTime, skill.sentShare) = (true, .6f, CompanionMove.ShareOf(level, Saluting)))),
        SkillKit.Effect("Passes", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            score.Piece("Boat", "Pike Boat", 1, [new(0, -2.6f, 5, .2f), new(.22f, -.2f, 4.6f, 1, 8), new(.34f, 0, 4.5f, 1.08f, -6),
                new(.5f, .1f, 4.5f), new(.9f, 1.6f, 4.9f, 1, -8), new(1.1f, 3, 5.4f, 0)]);
            score.Play(1.2f);
        }),
        SkillKit.Skill("Waves", .5f, skill => skill.Motion(0, "attack3"), skill => skill.intervalTime = .3f),
        SkillKit.Skill("Blazes", .5f, skill =>
        {
            skill.Shows(0, "Ring");
            skill.Strikes(.05f, 1.8f, .6f, CommonSkills.Struck);
        }, skill => skill.hitEnemy = true),
    ];
}
