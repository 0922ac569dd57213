/*
 * Builds attacks made of several linked skills: a fall on the strongest foe, a row of rattles, two
 * bites and a pitched haystack. A knack shapes the first skill through Moves, or adds to it
 * through Adds and Needs, while the methods that return templates supply the later skills and the
 * effects that these call by name. Shakes, Lunges, Snaps and Hears are shared by first and later
 * skills, so that a change to one shows in both. Each movement is timed to arrive at the very
 * moment its blow falls, and those times have to be changed together.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>How some women of the Terraces sell: not one skill, but several that follow each other.</summary>
internal static class Market
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Seconds of a rattle, and of the way to a bite.</summary>
    const float Rattled = .27f, There = .2f;

    /// <summary>Seconds for which a haystack is in the air.</summary>
    const float Pitch = .4f;

    /// <summary>She hangs over her foe already, and has only to come down.</summary>
    public static readonly Knack VisitsTheStrongest = new(("Strikes the strongest foe and all around it.", "いちばん強い敵とそのまわりを攻撃。"))
    {
        Sight = 12,
        Moves = move =>
        {
            // Landing, sound, quake and blow all use this time. The Shade effect in Shades has the
            // same .42 written into its keys and has to be changed with it.
            const float lands = .42f;
            var skill = move.Skill;
            // The world waits for her.
            (skill.Get<QorSkill2>()!.intervalTime, skill.Get<QorSkill2>()!.linkMode) = (lands + .2f, LinkMode.RootTrace);
            // Loops because the fall has no fixed pose; the landing motion cuts it off.
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Motion(lands, "land", blend: .02f);
            skill.At<QorSkillTargetGoAndReturnMovingElement3>(.2f, down =>
            {
                // The fall starts at .2 and takes .22 seconds, so she arrives at .42, just when
                // the blow falls. It is kept .02 longer than the way itself, so that it does not
                // end before she is there.
                down.keepTime = lands - .18f;
                down.movingInTime = lands - .2f;
                down.stopTime = 0;
                // She stays where she came down instead of going back.
                down.m_DisableReturn = true;
                down.targetOffset = new(0, 1, 0);
                down.startNowPosition = true;
                down.useSkillPositionNoTarget = true;
            });
            // Lasts as long as the score of "Shade" plays.
            skill.Keeps(move.Own("Shade"), 1.1f).offsetX = SkillKit.Front;
            skill.Sound(.2f, "P_SE_Whoosh_3");
            skill.Sound(lands, "P_SE_Hit_Heavy_3");
            skill.Quake(lands, .3f);
            skill.Strikes(lands, 2.4f * move.Reach, 1.7f * move.Power, move.StruckHard, move.StruckWeak);
        },
    };

    /// <summary>After the first one.</summary>
    public const int MoreRattles = 3;

    /// <summary>Above the middle of her foe.</summary>
    public const float Over = 4.2f;

    /// <summary>
    /// The count is the first rattle and the three more, so 4. The guard in the text is that of
    /// level 1, where .7 of the damage still gets through; Levels gets the function itself and so
    /// follows the same formula as the buffs in Rattling.
    /// </summary>
    public static readonly Knack Rattles = new(Words.Joined(
        [Words.Around(("Strikes {0} times, foe after foe, then the nearest and all around it, harder.",
            "敵を順に{0}回攻撃し、最後にいちばん近い敵とそのまわりを強く攻撃。"), 1 + MoreRattles),
            EffectWords.Of(BuffType.ReduceDamage, strength: Shut(1))]))
    {
        Sight = 12,
        Levels = EffectWords.GuardByLevel(Shut),
        Moves = move =>
        {
            (move.Skill.Get<QorSkill2>()!.intervalTime, move.Skill.Get<QorSkill2>()!.endTime) = (Rattled, Rattled + .2f);
            // The same shake as in the later rattles, so that the first cannot be told from them.
            Shakes(move.Skill);
            // The blow is not in her own skill but in a second one that starts at the foe. It
            // strikes at about .05 + .2 = .25 seconds, just within the .27 of a rattle.
            move.Skill.StartsAtTarget(.05f, move.Brings("Felt", .7f, felt =>
            {
                Hears(move.Unit, felt);
                felt.Strikes(.2f, 1.4f * move.Reach, .22f * move.Power, move.Struck, move.StruckWeak);
            }, felt => felt.hitEnemy = felt.hitGimmick = true));
        },
    };

    /// <summary>What still gets through her shut skirt.</summary>
    static float Shut(int level) => .75f - .05f * level;

    /// <summary>How much harder she bites with each moth, and how many stay with her.</summary>
    const float Moth = .08f;
    /// <summary>
    /// Sets both the length of WithMoths and the limit in the text: the factors run 1.08, 1.16,
    /// 1.24, 1.32 and 1.4, and the words say 8% and at most 40%.
    /// </summary>
    const int MostMoths = 5;

    /// <summary>Factors of her attack, from the first moth on.</summary>
    public static float[] WithMoths => [.. Enumerable.Range(1, MostMoths).Select(moths => 1 + Moth * moths)];

    /// <summary>One in her skill, and one that her class adds.</summary>
    const int Bites = 2;

    /// <summary>
    /// This skill holds only the first bite. The second is one of the "Again" skills from Moths, so
    /// Bites changes the words and not the number of blows.
    /// </summary>
    public static readonly Knack BitesTwice =
        new(Words.Joined([Whom.AroundOne(Bites), Words.Around(("Each blow of hers: Attack +{0}%, at most +{1}%.",
            "攻撃するたび、攻撃+{0}%（最大+{1}%）。"), EffectWords.Share(Moth), EffectWords.Share(MostMoths * Moth)), Lives.NeverStaysDown]))
        {
            Sight = 12,
            Moves = move =>
            {
                // Lunges brings her to the foe at There, and Snaps gets the same time for its
                // blow. With different times she would bite on the way or too late.
                Lunges(move.Skill);
                Snaps(move.Skill, There, 1.7f * move.Reach, .6f * move.Power, move.Struck, move.StruckWeak);
            },
        };

    /// <summary>It keeps its size and falls on her target, however long that takes.</summary>
    public static readonly Knack PitchesTheStack = new(("Then strikes one of them again, and all around it.", "そのあと、そのうち1体とまわりの敵をもう一度攻撃。"))
    {
        Adds = (skill, unit) => skill.At<QorSkillSpawnElement2>(.6f, last => last.spawnAssetNames = [Wards.Own(unit, "Stack")]).From(2.6f, .4f),
        Needs = unit =>
        [
            Author.Template("Stack", o =>
            {
                // The stack is an object of its own with its own skill, so its flight does not
                // depend on how long hers lasts.
                Sent.Show(o, unit, 1.5f);
                o.With<Flight>(stack =>
                {
                    stack.moveType = Flight.MoveType.CommanderWeapon;
                    stack.enterWaitTime = 0;
                    stack.maxMoveTime = 3;
                    // Names the skill built just below, which does the flying and the striking.
                    stack.normalSkillNames = [Wards.Own(unit, "Pitched")];
                });
            }),
            SkillKit.Skill("Pitched", Pitch + .4f, skill =>
            {
                skill.At<QorSkillTargetGoAndReturnMovingElement3>(0, way =>
                {
                    // The way takes .4 seconds and is kept for .42, so the stack has arrived when
                    // dust, sound, quake and blow come at .4. The skill then runs on to .8 and
                    // takes its owner with it at the end.
                    way.keepTime = Pitch + .02f;
                    way.movingInTime = Pitch;
                    way.stopTime = 0;
                    way.m_DisableReturn = true;
                    way.startNowPosition = true;
                    way.useSkillPositionNoTarget = true;
                });
                skill.Shows(Pitch, "Puff", 0, 1.4f);
                skill.Sound(Pitch, "P_SE_Hit_Heavy_1");
                skill.Quake(Pitch, .2f);
                // There is no move to ask here, so the width is fixed and the power takes its
                // weight straight from the unit.
                skill.Strikes(Pitch, 1.8f, .8f * SkillWeights.Of(unit), CommonSkills.StruckHard, CommonSkills.StruckWeak);
            }, skill => (skill.hitEnemy, skill.linkMode, skill.ownerDestroyAtTheEnd) = (true, LinkMode.RootTrace, true)),
        ],
    };

    /// <summary>She opens her parasol and is gone; a sprig stays where a foe fell.</summary>
    public static IEnumerable<Template> Shades(UnitDef unit) =>
    [
        SkillKit.Skill("Opens", .5f, skill =>
        {
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Shows(0, "Puff", .1f);
            skill.Sound(0, "P_SE_Whoosh_1");
            // The shade falls on the whole place until she has struck.
            skill.At<QorSkillCameraBgElement>(0, shade =>
            {
                shade.bgID = unit.Job;
                shade.bgPrefabAssetName = BattleEffects.Bundle + ":Spotlight";
                // Longer than the skill of .5 seconds that opens it, since the shade has to last
                // into the strike that follows.
                shade.dispTime = 1.6f;
            });
        }),
        SkillKit.Skill("Sprig", -1, skill => SkillScore.Model(skill.At<QorSkillSoundElement2>(0, grows =>
        {
            // The element that plays this sound is also what carries the sprig: its object gets
            // the unit's model at half size.
            grows.audioName = "P_SE_Buff";
            grows.audioVolume = .3f;
        }).Object, unit.Name.En, .5f)),
        SkillKit.Effect("Shade", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // She grows out of nothing, has made a full turn by .42, when the blow of
            // VisitsTheStrongest lands, and is down to size 0 at 1, before the score ends at 1.1.
            score.Piece("Thing", unit.Name.En, 1.3f, [new(0, 0, 2.6f, 0), new(.1f, 0, 3, 1.3f, 0, .7f), new(.2f, 0, 2.9f),
                new(.42f, 0, 2.2f, 1, 360, 1.2f), new(.5f, 0, 2.2f, 1.2f, 360, .7f),
                new(.8f, 0, 2.6f, 1, 360), new(1, 0, 3, 0, 360)]);
            score.Play(1.1f);
        }),
        .. Honey.Hops(unit),
    ];

    public static IEnumerable<Template> Rattling(UnitDef unit) =>
    [
        .. InSteps.AtFoe(unit, "Rattle", Rattled, .22f, 1.3f, Shakes, felt => Hears(unit, felt)),
        .. InSteps.AtFoe(unit, "Bang", .5f, .5f, 2.8f, skill =>
        {
            // Harder and wider than the rattles before it, with a motion of its own in place of
            // Shakes.
            skill.Motion(0, "attack2", blend: .05f);
            skill.Sound(.2f, "P_SE_Hit_Heavy_3");
            skill.Quake(.25f, .35f);
        }, felt =>
        {
            // "Petals" is built further down in this list and plays for the same .7 seconds.
            felt.Keeps(Wards.Own(unit, "Petals"), .7f).offsetX = SkillKit.Front;
            felt.Shows(.2f, "Ring", .3f);
        }),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Shuts" + level, .6f, skill =>
        {
            skill.Motion(0, "win");
            skill.Shows(0, "Rise", Middle);
            skill.Sound(0, "P_SE_Buff");
            // One skill for each of the five levels. What still gets through falls from .7 at
            // level 1 to .5 at level 5, so a smaller number is the better guard.
            skill.At<QorSkillBuffElement2>(0, shut => shut.Lays(BuffType.ReduceDamage, Shut(level)));
        })),
        SkillKit.Effect("Heard", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // The turn swings between -30 and 30 in time with the rattle. The size is 0 at both
            // ends, so it neither pops in nor is cut off at .45.
            score.Piece("Thing", unit.Name.En, 1, [new(0, -.6f, 3.2f, 0), new(.06f, -.5f, 3, 1.2f, -30), new(.12f, .4f, 2.9f, 1, 30),
                new(.18f, -.4f, 2.7f, 1, -30), new(.24f, .4f, 2.8f, 1, 30),
                new(.32f, 0, 3, .8f), new(.4f, 0, 3.2f, 0)]);
            score.Play(.45f);
        }),
        SkillKit.Effect("Petals", 0, o =>
        {
            const int count = 6;
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            for (var i = 0; i < count; i++)
            {
                // Sine goes to the side and cosine up, so petal 0 points straight up and the
                // others follow 60 degrees apart. The turn in degrees matches that angle, so each
                // petal points along its own ray.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
                var turn = i * 360f / count;
                // The petals rush in from 4.6 to .9 by .2 seconds, when the hit of "Bang" sounds,
                // then drift out and vanish.
                score.Piece("Petal" + i, "Poppy petal", 1.3f,
                    [At(0, 4.6f, 0), At(.08f, 4, 1.1f), At(.2f, .9f, 1), At(.3f, 1.2f, .95f), At(.5f, 1, .9f), At(.62f, 1.8f, 0)], x: i * .05f);

                // Turns a distance along the ray into a place around a centre 1.1 high. For petal
                // 1 at 4.6 that is 3.98 to the side and 3.4 up.
                SkillScore.Key At(float time, float far, float size) => new(time, sin * far, 1.1f + cos * far, size, turn);
            }
            score.Play(.7f);
        }),
    ];

    public static IEnumerable<Template> Moths(UnitDef unit) =>
    [
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Again" + level, .5f, skill =>
        {
            // Her foe may have fallen at the first bite, and the next one be far away.
            Lunges(skill);
            // Width and power both grow with the level: 2.2 and 1.5 at level 1, 2.6 and 2.4 at
            // level 5.
            Snaps(skill, There, 2.1f + .1f * level, 1.5f * (.85f + .15f * level), CompanionMove.StruckBy(unit, CommonSkills.StruckHard),
                CompanionMove.StruckBy(unit, CommonSkills.StruckWeak));
        }, skill => (skill.hitEnemy, skill.hitGimmick) = (true, true))),
        SkillKit.Skill("Comes", .5f, skill =>
        {
            skill.Shows(0, "Rise", Middle);
            skill.Sound(0, "P_SE_Star_1");
        }),
        SkillKit.Skill("Wakes", 1.3f, skill =>
        {
            skill.Shows(.2f, "Rise", .2f);
            skill.Motion(.5f, "rise");
            skill.Shows(.7f, "Rise", Middle);
            skill.Sound(.2f, "P_SE_Heal");
        }),
        .. Honey.Hops(unit),
    ];

    /// <summary>
    /// Both knocks fall within the .27 seconds of a rattle, so they are over before the next may
    /// begin.
    /// </summary>
    static void Shakes(SceneObject skill)
    {
        skill.Motion(0, "attack3", blend: .05f);
        skill.Sound(0, "P_SE_Bounce_Wood_2");
        skill.Sound(.12f, "P_SE_Bounce_Wood_1");
    }

    /// <summary>
    /// Needs an object that already has its QorSkill2, whose times it overwrites: .4 until the next
    /// skill and .5 to its end. It gives no damage; the caller adds Snaps for that.
    /// </summary>
    static void Lunges(SceneObject skill)
    {
        var lunge = skill.Get<QorSkill2>()!;
        (lunge.linkMode, lunge.intervalTime, lunge.endTime) = (LinkMode.RootTrace, There + .2f, There + .3f);
        skill.Motion(0, "charge", WrapMode.Loop, .05f);
        skill.Sound(0, "P_SE_Whoosh_2");
        skill.At<QorSkillTargetGoAndReturnMovingElement3>(0, way =>
        {
            // Kept .02 longer than the way, as with the other movements here, so that she is there
            // before it ends.
            way.keepTime = There + .02f;
            way.movingInTime = There;
            way.stopTime = 0;
            way.m_DisableReturn = true;
            way.targetOffset = new(0, -.3f, -1);
            way.useSkillPositionNoTarget = true;
        });
        // Five puffs, .04 apart, cover the .2 seconds of the way. If There changes, so must they.
        skill.Every<QorSkillParticleElement2>(.04f, 5, 0, dust => dust.particleName = BattleEffects.Bundle + ":Trail").From(Middle);
    }

    /// <summary>
    /// Kept as long as the score of "Heard" plays.
    /// </summary>
    static void Hears(UnitDef unit, SceneObject felt) => felt.Keeps(Wards.Own(unit, "Heard"), .45f).offsetX = SkillKit.Front;

    /// <summary>
    /// The bite motion starts .1 before the blow so that the jaws close on time, hence time must be
    /// at least .1. Callers pass There, which starts it at .1.
    /// </summary>
    static void Snaps(SceneObject skill, float time, float wide, float power, string struck, string struckWeak)
    {
        skill.Motion(time - .1f, "attack1", blend: .03f);
        skill.Shows(time, "Knock", Middle, 1);
        skill.Sound(time, "P_SE_Hit_Critical_1");
        skill.Strikes(time, wide, power, struck, struckWeak).From(Middle, .8f);
    }
}
