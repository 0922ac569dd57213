/*
 * Builds the alternative skills of units that choose among several: three bells, a blade or a
 * purse, a dial's result, and a rotation of tunes. Bells, Purses, Soot and Tunes each return the
 * skills of one unit, and the small helpers below them share blows between variants. A skill that
 * starts another does so by name, either one returned by Brings or one built in the same list. The
 * variants for a unit's own weapon mostly call Fill and then add effects to it. Sweep and Slam
 * hold the moments at which the motions touch, and most other times are counted from them.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Order = Vantoria.Game.Battle.Skills.Targets.Search.QorSkillAreaTargetElement2.TargetSelectMode;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions with several skills, of which the player, a dial or their turn picks one.</summary>
internal static class ByChoice
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Times at which the blows of the clips touch.</summary>
    const float Sweep = .33f, Slam = .58f;

    /// <summary>Names of the cameras that show her ringing for thunder, by the way she faces.</summary>
    const string Belfry = "Belfry", BelfryLeft = "BelfryLeft";

    /// <summary>Blade and purse at once, with the glass that is made for him.</summary>
    public const string Both = "Both";

    public static readonly Knack ThreeBells = new(("Tap her before the kick for another bell: it pushes foes away, or strikes only the nearest, harder.",
        "キックの前にタップで別の鐘に：敵を遠くへ押しやるか、いちばん近い敵だけをより強く攻撃。"));

    public static readonly Knack BladeOrPurse =
        new(("Tap him before the kick: softer blows, but he steals and collects what lies ahead. With the weapon made for him, both.",
            "キックの前にタップ：攻撃は弱まるが、ぬすんで前の落とし物を集める。専用の武器なら両方。"));

    /// <summary>The number by which the game knows how much harder such a blow is.</summary>
    const int FarBeyond = 800001701;

    /// <summary>Percent of such blows, by the result of the dial.</summary>
    public static readonly int[] Dial = [28, 50, 100];

    /// <summary>
    /// The first placeholder takes the game's own multiplier, and the next three take the entries
    /// of Dial in order, so the text reads 28, 50 and 100%. A fourth entry in Dial would need a new
    /// placeholder.
    /// </summary>
    public static readonly Knack DialDecides =
        new(Words.Around(("Your kick stops a dial: damage ×{0} in {1}, {2} or {3}% of blows. With the weapon made for him, always strikes hard.",
            "キックで文字盤が止まる：{1}・{2}・{3}%の確率でダメージ{0}倍。専用の武器なら、いつでも強く攻撃。"),
            [EffectWords.Setting(FarBeyond), .. Dial.Select(percent => (Words)percent)]))
    {
        // Adds extra damage of the over-critical kind to the blow itself, at its start.
        Wounds = blow => blow.At<QorSkillExtraDamageElement2>(0, brush => brush.critical.m_CriticalType = QorCriticalData.Type.OverCritical),
    };

    public static readonly Knack ThreeTunes = new(("Later turns by rotation: the same again, random foes, all nearby.",
        "あとのターン：同じ攻撃、ランダムな敵、近くの敵すべての順。"));

    public static IEnumerable<Template> Bells(UnitDef unit) =>
    [
        SkillShows.Deals(unit, "ShowStorm", 0), SkillShows.Deals(unit, "ShowThunder", 2),
        .. CompanionSkills.Again(unit, "Storm", 1.2f, 1, move =>
        {
            // Has to be the name that was given to SkillShows.Deals above; the same goes for
            // "ShowThunder".
            move.Show = "ShowStorm";
            move.Skill.Motion(0, "attack1");
            // The whoosh starts .1 before the blow touches, at .23, so that it leads into it.
            move.Skill.Sound(Sweep - .1f, "P_SE_Whoosh_3");
            move.Skill.Every<QorSkillParticleElement2>(.07f, 6, Sweep, wind => wind.particleName = BattleEffects.Bundle + ":Wave").From(Middle, 1.5f);
            move.Skill.Quake(Sweep, .2f);
            // Ordinary and weak hits both lead to "Blown", so the push and the stun don't depend
            // on the foe's colour. The blow lands at .43, when the first waves are already out.
            move.Skill.Strikes(Sweep + .1f, 4.6f * move.Reach, 1.2f * move.Power, Wards.Own(unit, "Blown"), Wards.Own(unit, "Blown"))
                .From(Middle, 1.5f);
        }),
        CommonSkills.Blow("Blown", "P_SE_Hit_Light_2", .06f, .3f, blow =>
        {
            // "Blown" stands in place of the usual hit skill, so it has to deal the damage itself;
            // without this element foes would only be moved and stunned.
            blow.At<QorSkillDamageElement2>(0);
            // A positive distance pushes away from her. "Drawn" below uses a negative one to pull.
            blow.Carries(.08f, 2.6f, .4f);
            Marks.Stuns.Leaves!(blow);
        }),
        .. CompanionSkills.Again(unit, "Thunder", 1.2f, 1, move =>
        {
            // The moment at which the bolt is sent. The camera's return is counted back from it,
            // so both move together.
            const float strikes = .62f;
            move.Show = "ShowThunder";
            // Brings builds the bolt as a skill of its own and returns its name, which the
            // targeting element below starts at the chosen foe. The bolt strikes .1 after that, so
            // at .72 of the whole skill.
            var bolt = move.Brings("Bolt", .8f, sky =>
            {
                sky.Keeps(Wards.Own(unit, "BoltShown"), .5f).offsetX = SkillKit.Front;
                sky.Shows(.1f, "Crack");
                sky.Sound(.1f, "P_SE_Hit_Heavy_3");
                sky.Quake(.1f, .45f);
                sky.Strikes(.1f, 1.9f * move.Reach, 2.1f * move.Power, move.StruckHard, move.StruckWeak);
            }, sky => sky.hitEnemy = sky.hitGimmick = true);
            move.Skill.Motion(0, "attack2");
            // The eye goes to her, and is back when it strikes.
            move.Skill.At<QorSkillCameraElement2>(.08f, eye =>
                (eye.cameraName, eye.leftCameraName, eye.useLeftCamera, eye.useMainCameraSetting) = (Belfry, BelfryLeft, true, true));
            // This element is left as it comes, which ends the near view at .5. That is .22 before
            // the bolt strikes, so the blow is seen by the main camera.
            move.Skill.At<QorSkillCameraElement2>(strikes - .12f);
            move.Skill.At<QorSkillAreaTargetElement2>(strikes, sky =>
            {
                // Foes are sought within 11, nearest first, and only once, so a single bolt falls.
                // Others are hit only if they stand within the bolt's own radius.
                sky.areaLength = 11;
                sky.generateSkillAssetNames = [bolt];
                sky.targetSelectMode = Order.NearToFar;
            });
        }),
        SkillKit.Effect("BoltShown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // Four lines make a zigzag from top to bottom: heights 7.4, 5.4, 3.4 and 1.4, with
            // sides of -.45 and .45 and tilts of -38 and 38 by turns. They reach full size at .03,
            // .05, .07 and .09, just before the crack and the blow at .1.
            for (var i = 0; i < 4; i++)
                score.Piece("Part" + i, "Line", 1.15f, [new(0, 0, 7.4f - i * 2, 0),
                    new(.03f + i * .02f, i % 2 * .9f - .45f, 7.4f - i * 2, 1.3f, i % 2 * 76 - 38),
                    new(.2f, i % 2 * .9f - .45f, 7.4f - i * 2, 1, i % 2 * 76 - 38),
                    new(.3f, i % 2 * .9f - .45f, 7.4f - i * 2, 0, i % 2 * 76 - 38)], straight: true);
            score.Play(.4f);
        }),
        // With her great bell she knows for each foe which colour it can't bear.
        .. CompanionSkills.Again(unit, "Great", 1.5f * SkillWeights.WithOwnWeapon(unit).Power, 1.35f, move =>
        {
            move.Skill.Motion(0, "attack1");
            move.Skill.Sound(Sweep, "P_SE_Gift_Ring");
            move.Skill.Every<QorSkillParticleElement2>(.18f, 3, Sweep, toll => toll.particleName = BattleEffects.Bundle + ":Toll").From(Middle);
            // Three hits at .38, .56 and .74, each .05 after its toll is seen. At .55 each, a foe
            // that takes all of them gets 1.65 times the move's power.
            move.Skill.Every<QorSkillSphereHitElement2>(.18f, 3, Sweep + .05f, ring =>
            {
                ring.hitRadius = 5.2f * move.Reach;
                ring.atkPowerRate = .55f * move.Power;
                ring.normalHitSkillAssetName = Wards.Own(unit, "Rung");
                ring.weakHitSkillAssetName = Wards.Own(unit, "Rung");
                ring.hitSkillPosition = HitSkillPos.HitPoint;
            }).From(Middle);
        }),
        CommonSkills.Blow("Rung", "P_SE_Hit_Light_2", .06f, .3f, blow =>
        {
            // The colour is settled here, where a foe takes the damage, and not in the ring. That
            // is why the ring sends ordinary and weak hits to this same skill.
            blow.At<QorSkillDamageElement2>(0, ring => ring.attributeChangeMode = QorSkillDamageElement2.AttributeChangeMode.ToStrong);
            Marks.Stuns.Leaves!(blow);
        }),
    ];

    /// <summary>Sees her from near while she rings.</summary>
    public static void WatchesHerRing(SceneObject unit)
    {
        // Distance of the cameras from her, to either side. They are orthographic, so it doesn't
        // change how large she looks.
        const float before = 9;
        var view = unit.Child("View");
        // The cameras turn round with her: a single one would look at her from behind the scenery.
        unit.With<QorSkillCameraComponent>(views => (views.skill3DCameraRoot, views.myCameras) = (view.Transform, [Eye(Belfry, 1), Eye(BelfryLeft, -1)]));

        // With way 1 the camera stands at x 9 and is turned by -90 degrees, with -1 at x -9 and by
        // 90, so both look back at her. The names must be those that the "Thunder" skill asks for.
        Camera Eye(string name, int way)
        {
            var eye = view.Child(name).At(way * before, 1.3f, .2f).Turned(0, -90 * way, 0);
            // An upright screen would cut off her cards and the foe.
            eye.With<WholeWidth>(whole => whole.side = 2.3f);
            return eye.With<Camera>(camera =>
            {
                camera.Orthographic = true;
                // Half of the height that is seen, so 4.2 in all.
                camera.Size = 2.1f;
                camera.Far = 200;
                // Starts switched off, so that it draws nothing until a skill calls for it by
                // name.
                camera.Enabled = false;
            });
        }
    }

    /// <summary>Both look at the foe from near; only one of them wants to hurt it. With his own glass he needs no choice.</summary>
    public static IEnumerable<Template> Purses(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Purse", .9f, 1, move =>
        {
            move.Skill.Motion(0, "attack3");
            move.Skill.Sound(Sweep - .1f, "P_SE_Whoosh_1");
            // Collects items along a capsule of radius 2.5 and length 11 at the same moment as the
            // blow. Its size follows the model, not the move's reach as the strike does.
            move.Skill.At<QorSkillItemCapsuleHitElement3>(Sweep, glass => (glass.hitRadius, glass.hitLength, glass.scaleMode) =
                (2.5f, 11, QorSkillItemCapsuleHitElement3.ScaleMode.ModelScale));
            move.Skill.Strikes(Sweep, 5 * move.Reach, move.Power, Wards.Own(unit, "Taken"), Wards.Own(unit, "Taken")).From(Middle, 1);
        }),
        .. CompanionSkills.Again(unit, Both, CompanionSkills.Tap * SkillWeights.WithOwnWeapon(unit).Power, CompanionSkills.WithOwnWeapon, move =>
        {
            move.Fill();
            // Strength 0, as Fill already brings the real attack. This second hit only reaches the
            // foes for "Emptied", which steals but has no damage element.
            move.Skill.Strikes(Sweep, 5 * move.Reach, 0, Wards.Own(unit, "Emptied"), Wards.Own(unit, "Emptied")).From(Middle, 1);
        }),
        CommonSkills.Blow("Taken", "P_SE_Coin_1", .05f, .2f, blow =>
        {
            // Here the theft comes with a real blow, so the damage is dealt first and the rest is
            // left to Takes.
            blow.At<QorSkillDamageElement2>(0);
            Takes(unit, blow);
        }),
        SkillKit.Skill("Emptied", .7f, blow => Takes(unit, blow)),
        Wards.Leaps(unit, "CoinShown", .4f, 2.4f, -1.2f, "Copper"),
    ];

    /// <summary>
    /// Shared by "Taken" and "Emptied". It needs "CoinShown", which Purses builds, so it works only
    /// for units that have those skills.
    /// </summary>
    static void Takes(UnitDef unit, SceneObject blow)
    {
        // The small, middle and large kinds of stolen effect all end with the same skill.
        blow.At<QorSkillStealBuffElement2>(0,
            theft => theft.buffTurnEndSkillNameS = theft.buffTurnEndSkillNameM = theft.buffTurnEndSkillNameL = CommonSkills.Stolen);
        blow.Keeps(Wards.Own(unit, "CoinShown"), .6f).offsetX = SkillKit.Front;
    }

    /// <summary>Soot comes down with the heaviest of all strokes.</summary>
    public static IEnumerable<Template> Soot(UnitDef unit) =>
    [
        SkillKit.Skill("Soot", 1.2f, skill =>
        {
            skill.Sound(Slam, "P_SE_Hit_Heavy_2");
            skill.Every<QorSkillParticleElement2>(.05f, 4, Slam, cloud => cloud.particleName = BattleEffects.Bundle + ":Dust").From(.6f, 3);
            // A weak blow of .3, wide at 5, that comes on top of the main attack and carries the
            // blinding. It lands at .63, just after the first cloud of dust at .58.
            skill.Strikes(Slam + .05f, 5, .3f, Wards.Own(unit, "Sooty"), Wards.Own(unit, "Sooty")).From(Middle, 2);
        }, skill => skill.hitEnemy = true),
        CommonSkills.Blow("Sooty", "P_SE_Hit_Light_2", .05f, .2f, blow =>
        {
            CommonSkills.Scratches(blow);
            Marks.Blinds.Leaves!(blow);
        }),
        .. Golden(unit, "Golden", CompanionSkills.Tap), .. Golden(unit, "GoldenTurn", CompanionSkills.Turn),
    ];

    /// <summary>As after the best result of the dial, soot included. Members have a part of it as strength from the poker itself.</summary>
    static IEnumerable<Template> Golden(UnitDef unit, string name, float strength) =>
        CompanionSkills.Again(unit, name, 1.7f * strength * SkillWeights.WithOwnWeapon(unit).Power, 1.3f, move =>
        {
            move.Fill();
            // Started at 0 although soot falls late: "Soot" itself waits until Slam, so another
            // delay here would make it miss the stroke. It doesn't take over the target, as it
            // strikes around its own place.
            move.Skill.At<QorSkillSpawnElement2>(0, soot => (soot.copyTargetID, soot.spawnAssetNames) = (false, [Wards.Own(unit, "Soot")]));
        });

    /// <summary>With the silver bucket none of them waits for another turn.</summary>
    public const string AllTunes = "AllTurn";

    public static IEnumerable<Template> Tunes(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Shower", 1, 1, move =>
        {
            move.Skill.Motion(0, "attack2");
            // Alone, the shower has .5 for each drop and starts without delay; in the skill with
            // all tunes it has .18.
            Showers(move, 0, .5f);
        }),
        .. CompanionSkills.Again(unit, "Whirl", 1, 1, move =>
        {
            move.Skill.Motion(0, "attack1");
            Whirls(move, 0, .65f);
        }),
        .. CompanionSkills.Again(unit, AllTunes, CompanionSkills.Turn, CompanionSkills.WithOwnWeapon, move =>
        {
            move.Fill();
            // Multiplied, so it lowers whatever share the skill already has to six tenths.
            move.Skill.Get<QorSkill2>()!.sentShare *= .6f;
            // The drops begin at .55 and the whirl at .93, so they follow one another. Each has
            // little more than a third of its usual strength (.18 for .5, .24 for .65), since they
            // come on top of what Fill adds.
            Showers(move, .25f, .18f);
            Whirls(move, .6f, .24f);
        }),
        CommonSkills.Blow("Drawn", "P_SE_Hit_Light_2", .05f, .2f, blow =>
        {
            CompanionSkills.Harm(unit, blow);
            // The negative distance draws the foe in, after the harm has been done.
            blow.Carries(.06f, -1.2f, .3f);
        }),
        // Grown by sweets, and with her silver bucket: as strong as that makes her anyway, and larger.
        .. CompanionSkills.Again(unit, "OwnFlood", CompanionSkills.Tap * SkillWeights.WithOwnWeapon(unit).Power, 1.6f, move =>
        {
            move.Fill();
            // The weapon's power is already in the strength passed to Again; the share is raised
            // by it as well, so that what the skill sends grows too.
            move.Skill.Get<QorSkill2>()!.sentShare *= SkillWeights.WithOwnWeapon(unit).Power;
        }),
    ];

    static void Showers(CompanionMove move, float from, float strength)
    {
        // One drop as a skill of its own, with from and strength as the only differences between
        // callers. Splash and blow both wait for Falling, the time the drop needs to come down.
        var falls = move.Brings("Falls", .8f, drop =>
        {
            drop.Shows(0, "Drop").rotationFix = true;
            drop.Shows(CompanionSkills.Falling, "Splash");
            drop.Strikes(CompanionSkills.Falling, 1.2f, strength * move.Power, move.Struck, move.StruckWeak);
        }, drop => drop.hitEnemy = true);
        move.Skill.Sound(from + .2f, "P_SE_Wave");
        // Five drops at level 1 and nine at level 5, .1 apart. With from at 0 the ninth starts at
        // 1.1.
        move.Skill.Every<QorSkillAreaTargetElement2>(.1f, 4 + move.Level, from + .3f, sky =>
        {
            sky.areaLength = 11;
            sky.generateSkillAssetNames = [falls];
            // A foe is picked at random for each drop, so one may be struck several times and
            // another not at all.
            sky.targetSelectMode = Order.Random1;
        });
    }

    static void Whirls(CompanionMove move, float from, float strength)
    {
        // Counted from the touch of the motion, so from is the delay of the whole whirl: 0 gives
        // .33, and .6 gives .93. The rings are shown .1 earlier.
        var begins = from + Sweep;
        move.Skill.Sound(begins, "P_SE_Wave");
        move.Skill.Every<QorSkillParticleElement2>(.12f, 5, begins - .1f, ring => ring.particleName = BattleEffects.Bundle + ":Toll")
            .From(.5f, 2.6f);
        // Two hits, .2 apart, each of full strength: a foe caught by both takes 1.3 when strength
        // is .65, and is pulled in twice by "Drawn".
        move.Skill.Every<QorSkillSphereHitElement2>(.2f, 2, begins, pool =>
        {
            pool.hitRadius = 5 * move.Reach;
            pool.atkPowerRate = strength * move.Power;
            pool.normalHitSkillAssetName = pool.weakHitSkillAssetName = Wards.Own(move.Unit, "Drawn");
            pool.hitSkillPosition = HitSkillPos.HitPoint;
        }).From(Middle, 2);
    }
}
