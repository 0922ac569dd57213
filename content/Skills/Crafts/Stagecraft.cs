/*
 * Arranges the fights of three puppet controllers and builds the skills they call. GoesRound pairs
 * with RoundTheStage, Curtseys with Springs, and ByTheHatch with Hatches: the first of a pair
 * writes names, times and offsets into the controller, the second makes templates under those
 * names, so a rename must reach both. Lands needs Down in the same list, and Jumps with a
 * spellbinder needs Breath. Touches, ByLevel and Hits are the common ground of the blows: their
 * timing, their strength by level, and the weight and struck skills of the unit.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using Vantoria.Game.Battle.Families.CupboardTheatre;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>How the puppets before the curtain play: the prompter, the leading lady and the villain.</summary>
internal static class Stagecraft
{
    const float Middle = CompanionSkills.Middle, Far = 12;

    /// <summary>Foes over whom one sees that they hold still.</summary>
    const int Audience = 8;

    /// <summary>Out of one hatch, and into the next.</summary>
    const int Passes = 2;

    /// <summary>
    /// Touches gives one blow, .28 s into the clip. What the text promises beyond it is the
    /// controller's part: GoesRound names the later blows, Over and Last, and the crackers.
    /// </summary>
    public static readonly Knack TurnsNoPage =
        new(("Strikes the nearest foe and all around it, then the next if it stands apart. At higher levels strikes more often, and with crackers.",
            "いちばん近い敵とそのまわりを攻撃し、離れた敵がいれば続けて攻撃。レベルが上がると回数が増え、爆竹も加わる。"))
        {
            Sight = Far,
            Worth = _ => 0,
            Moves = move => Touches(move.Skill, "attack1", .28f, .38f, 2.4f * move.Reach, 1.1f * move.Power, move.StruckHard),
        };

    /// <summary>She leaps to her foe before she does what the pattern says.</summary>
    public static readonly Knack CurtseysInMidAir = new(Words.Joined([Whom.NearestAndAround, .. EffectWords.Of(blow => Marks.Holds(blow, 0))]))
        { IsInsteadOfPattern = true, Sight = Far };

    /// <summary>
    /// The constant Passes goes into the text, and Levels tells of the recovery that the Breath
    /// skills in Hatches give through Lives.BetterAt. The blow lands almost at once, at .02 s; the
    /// approach is the controller's part and is set in ByTheHatch.
    /// </summary>
    public static readonly Knack ComesUpBehind =
        new(Words.Joined([Whom.AroundOne(Passes), ("With the weapon made for him, a hill then rolls over the foes ahead.", "専用の武器なら、そのあと書き割りの丘が転がり、前の敵を攻撃。"),
            Lives.FeelsBetter]))
        {
            Sight = Far,
            Levels = Lives.BetterByLevel,
            Moves = move => Touches(move.Skill, "", .02f, .2f, 2.2f * move.Reach, move.Power, move.StruckHard),
        };

    /// <summary>Common to all puppets: the lid springs open when their turn comes, and shuts before a blow.</summary>
    public static IEnumerable<Template> Lid(UnitDef unit) =>
    [
        SkillKit.Skill("Opens", .5f, skill =>
        {
            skill.Shows(0, "Puff", .4f);
            skill.Sound(0, "P_SE_Draw_Open_1");
        }),
        SkillKit.Skill("Shuts", .4f, skill =>
        {
            skill.Shows(0, "Spark", Middle, .6f);
            skill.Sound(0, "P_SE_Bounce_Wood_2");
        }),
    ];

    /// <summary>As far from the last foe's place as two of them need.</summary>
    static void StaysBehind(Spellbinder unit)
    {
        // Takes a Spellbinder, so one set of values serves both GoesRound and Curtseys, and a
        // change here alters two kinds of puppet. ByTheHatch does not use it.
        unit.zedareWinWaitTime = .6f;
        unit.zedareWinMoveSpeed = .25f;
        unit.zedareWinBoxSize = 2.4f;
        unit.zedareWinEyeCloseWaitTime = 1.5f;
    }

    /// <summary>
    /// RoundTheStage must supply Tiptoes, Over, Last, Cracker and, through Down, the landing skill.
    /// </summary>
    public static void GoesRound(QorZedarePlayerBattleController unit, UnitDef who)
    {
        StaysBehind(unit);
        // Move, rise and start of the attack share .3 s, so that the attack begins when the move
        // is over. Change the three together.
        unit.Dash = new()
        {
            dashMoveSkillName = Wards.Own(who, "Tiptoes"), dashMoveTime = .3f, dashAttackStartTime = .3f, dashMoveEaseType = EaseType.easeOutQuad,
            dashMoveOffset = new(0, .2f, -1.3f), dashAttackMinHeight = 1, dashAttackHeightTime = .3f,
        };
        // The offset changes sign against Dash, from -1.3 to 1.3, so this jump ends on the other
        // side of the foe, and its least height is 2.2 instead of 1. Its move, rise and start of
        // attack are all .35, and belong together as in Dash.
        unit.BackJump = new()
        {
            dashMoveSkillName = Wards.Own(who, "Tiptoes"), dashDelayTime = .05f, dashMoveTime = .35f, dashAttackStartTime = .35f,
            dashMoveOffset = new(0, .2f, 1.3f),
            dashAttackHeightBy1m = 0, dashAttackMinHeight = 2.2f, dashAttackHeightTime = .35f,
        };
        unit.attack1SkillName = who.SkillNames("Tap");
        // Over and Last come from ByLevel, which adds the level to the name: Over1 to Over5, Last1
        // to Last5.
        unit.attack2SkillName = who.SkillNames("Over");
        unit.attack3SkillName = who.SkillNames("Last");
        (unit.attack2BackMoveOffset, unit.attack2BackMoveHeight, unit.attack2MoveStartTime) = (new(0, .3f, -1), .4f, .15f);
        unit.attack2EndPoint = new(0, 1.6f, 2.4f);
        unit.attack2MoveMaxHeight = -.2f;
        unit.attack2MoveEaseType = EaseType.easeInOutSine;
        unit.attack2EndTime = .02f;
        // There is one Cracker, without a level, so its name fills all five entries, and Bang
        // strikes with the same 1.2 whichever entry is used.
        unit.attack4BulletName = [.. Enumerable.Repeat(Wards.Own(who, "Cracker"), 5)];
        unit.attack4BombOffsetX = 2;
        unit.attack4BombRandomSize = .5f;
        unit.attack4BombOffsetTime = .12f;
        unit.attack4EndTime = .4f;
        Lands(unit.Landing, who);
    }

    public static IEnumerable<Template> RoundTheStage(UnitDef unit) =>
    [
        .. Lid(unit), Jumps("Tiptoes", "P_SE_Page", unit), .. Breath(unit), Down(),
        .. ByLevel("Over", 1, (skill, _) =>
        {
            // This skill has no blow of its own and leaves the strength that ByLevel offers
            // unused. Half-way through its .84 s it starts the skill Passes at the foe's place,
            // which strikes with a fixed 1.1. That skill has nothing to do with the constant
            // Passes.
            skill.Motion(.1f, "attack3");
            // He passes far in front of them, where his own blow would meet nobody.
            skill.StartsAtTarget(.42f, Wards.Own(unit, "Passes")).spawnBasePosition =
                QorSkillVectorSpawnElement.SpawnBasePosition.SkillTargetPosition;
        }, .84f),
        .. ByLevel("Last", 1, (skill, power) =>
        {
            skill.Motion(0, "attack2");
            // ByLevel hands in 1.7 at level 1 and 2.72 at level 5, so the blow grows from .8 * 1.7
            // = 1.36 to .8 * 2.72 = 2.18, before Hits multiplies it by the unit's weight. It lands
            // at .26, inside the interval of .36.
            skill.At<QorSkillSphereHitElement2>(.26f, hit => Hits(hit, unit, 2.4f, .8f * power)).From(Middle);
        }, .36f),
        SkillKit.Skill("Passes", .5f, skill => skill.At<QorSkillSphereHitElement2>(0, hit => Hits(hit, unit, 1.6f, 1.1f)),
            skill => skill.hitEnemy = true),
        Author.Template("Cracker", o =>
        {
            Sent.Show(o, unit, .42f, thing: "Prompt cracker");
            o.With<Flight>(cracker =>
            {
                // No skill is named for the flight itself, only moveEndSkillName, so the blow is
                // all in Bang.
                cracker.moveType = Flight.MoveType.TargetLock;
                cracker.maxMoveTime = 6;
                cracker.enterWaitTime = 0;
                cracker.exitFadeOutTime = -1;
                // As long as Bang, which is made with .7 s.
                cracker.exitWaitTime = .7f;
                cracker.moveEndSkillName = Wards.Own(unit, "Bang");
            });
        }),
        SkillKit.Skill("Bang", .7f, skill =>
        {
            skill.Shows(0, "Confetti");
            skill.Shows(0, "Knock");
            skill.Sound(0, "P_SE_Hit_Heavy_1");
            skill.Quake(0, .15f);
            // Bang and Passes are made straight through SkillKit.Skill, so they have to set
            // hitEnemy themselves; for Over and Last, ByLevel does it.
            skill.At<QorSkillSphereHitElement2>(0, hit => Hits(hit, unit, 1.8f, 1.2f));
        }, skill => skill.hitEnemy = true),
    ];

    public static void Curtseys(QorMeganeZedarePlayerBattleController unit, UnitDef who)
    {
        StaysBehind(unit);
        // Tap and normal leap share one skill, made in Springs. The longest leap, .65 s, stays
        // under the .7 s that Jumps gives to the skill; a longer one would outlast it.
        unit.jumpTapMoveSkillName = unit.jumpNormalMoveSkillName = Wards.Own(who, "Springs");
        (unit.jumpTapMoveWaitTime, unit.jumpNormalMoveWaitTime, unit.attackEndWaitTime) = (.05f, .1f, .2f);
        (unit.jumpTimeLengthMinMax, unit.jumpTimeMinMax) = (new(2, 12), new(.4f, .65f));
    }

    /// <summary>
    /// Breath has to be in the list because Jumps is given the unit and starts Held from it. Down
    /// is not needed, since Curtseys sets no landing.
    /// </summary>
    public static IEnumerable<Template> Springs(UnitDef unit) => [.. Lid(unit), Jumps("Springs", "P_SE_Whoosh_1", unit), .. Breath(unit)];

    /// <summary>On a body: how much oftener a great blow succeeds with each skill level, of 10000.</summary>
    public static void KnowsHerPart(SceneObject body) => body.With<QorVadiroPlayerBodyData>(numbers => numbers.idatas = [200, 400, 600, 800, 1000]);

    /// <summary>
    /// Pairs with Hatches, which makes Drops, Hatch, Through, Back, Breath1 to Breath5, Calls, Hill
    /// and the landing skill.
    /// </summary>
    public static void ByTheHatch(QorSayakaPlayerBattleController unit, UnitDef who)
    {
        // The loop writes through to the unit's own leap objects. Both leaps become alike but for
        // the wait: .1 s for the normal one, none for a tap.
        foreach (var (leap, wait) in new[] { (unit.normalLeap, .1f), (unit.tapLeap, 0) })
        {
            (leap.magicJumpAttackSkillName, leap.magicJumpWaitTime, leap.magicJumpMoveVector) = (Wards.Own(who, "Drops"), wait, new(0, 1.4f, -2));
            (leap.magicJumpMoveTime, leap.magicJumpMoveDashStartTime) = (.25f, .32f);
        }
        unit.magicJumpEffectSkillName = Wards.Own(who, "Hatch");
        unit.magicJumpEffect02SkillName = Wards.Own(who, "Hatch");
        unit.magicCircleOffsetTime = -.2f;
        (unit.dashMoveSpeed, unit.dashAttackHitSkillName, unit.dashAttackEndSkillName) = (30, who.SkillNames("Tap"), Wards.Own(who, "Through"));
        (unit.dashEndLength, unit.dashEndMoveTime, unit.dashEndEaseType) = (2.4f, .25f, EaseType.easeOutQuad);
        unit.secondAttackSkillName = Wards.Own(who, "Back");
        unit.secondAttackHitSkillName = who.SkillNames("Turn");
        unit.secondAttackShiftLength = new(0, .5f, .9f);
        unit.secondAttackRotTime = .1f;
        unit.secondAttackDelayTime = .05f;
        // Step and height share .25 s; set apart, the arc would end before or after the step.
        unit.secondAttackMoveTime = .25f;
        unit.secondAttackHeightTime = .25f;
        unit.secondAttackWaitTime = .2f;
        (unit.rijeneSkillName, unit.rijeneDelayTime, unit.rijeneWaitTime) = (who.SkillNames("Breath"), .05f, .25f);
        unit.magicJumpMoveEaseType = EaseType.easeOutQuad;
        unit.magicJumpRotEaseType = EaseType.easeOutQuad;
        unit.secondAttackMoveEaseType = EaseType.easeInQuad;
        Lands(unit.Landing, who);

        // This is written for each unit that comes here, with or without the weapon of which the
        // text of ComesUpBehind speaks; nothing here tests for it. The search is as wide as that
        // knack's Sight, since both are Far.
        var hill = unit.octavia;
        (hill.octaviaAssetName, hill.octaviaSummonSkillName, hill.octaviaSummonDelayTime) = (Wards.Own(who, "Hill"), Wards.Own(who, "Calls"), .2f);
        hill.octaviaSummonOffset = new(0, .9f, 5.5f);
        hill.octaviaCameraBodyY = 1;
        hill.octaviaCameraBodySize = 4;
        hill.octaviaCameraFocusSize = 2;
        hill.octaviaTargetSelector.areaWidth = Far;
    }

    public static IEnumerable<Template> Hatches(UnitDef unit) =>
    [
        .. Lid(unit), Down(),
        SkillKit.Skill("Drops", .8f, skill =>
        {
            skill.Motion(0, "jump");
            skill.Shows(0, "Puff", .2f);
            skill.Sound(0, "P_SE_Whoosh_1");
            // The trail starts at .25 s, which is magicJumpMoveTime in ByTheHatch, and ends at .25
            // + .5 = .75, inside the skill's .8.
            skill.At<QorSkillTrailElement>(.25f, way => (way.trailEffectPrefab, way.linkMode, way.linkTime) =
                (BattleEffects.Wind(unit.Attribute), QorSkillTrailElement.TrailLinkMode.CenterTrace, .5f));
        }),
        SkillKit.Skill("Hatch", .8f, skill =>
        {
            // Kept for .7 s, exactly as long as the score of HatchShown plays. Its last key is at
            // .6, so the hatch has run through all its keys before it is taken away.
            skill.Keeps(Wards.Own(unit, "HatchShown"), .7f).offsetX = -1;
            skill.Sound(0, "P_SE_Bounce_Wood_1");
        }),
        SkillKit.Effect("HatchShown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            score.Piece("Hatch", unit.Name.En, 1.25f,
                [new(0, 0, 0, 0), new(.08f, 0, 0, 1.15f), new(.14f, 0, 0), new(.24f, 0, 0, 1, 0, .5f), new(.42f, 0, 0, 1, 0, .5f),
                    new(.5f, 0, 0), new(.6f, 0, 0, 0)]);
            score.Play(.7f);
        }),
        SkillKit.Skill("Through", .5f, skill =>
        {
            // Through and Back carry pose and sound but no blow. The blows are Tap and Turn, which
            // ByTheHatch names as the hit skills of the same two attacks.
            skill.Motion(0, "attack3");
            skill.Sound(0, "P_SE_Whoosh_3");
        }),
        SkillKit.Skill("Back", .6f, skill =>
        {
            skill.Motion(0, "attack2");
            skill.Sound(.1f, "P_SE_Whoosh_2");
        }),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Breath" + level, .6f, skill =>
        {
            // One skill for each level, with the amount from Lives.BetterAt. Despite the name,
            // these are not the Breath effect that Held keeps over foes; that one is not in this
            // list.
            skill.At<QorSkillRecoveryElement2>(0, breath => breath.recoveryRitu = Lives.BetterAt(level));
            skill.Face(0, QorAvatar.LooksType.Joy, .8f);
        })),
        SkillKit.Skill("Calls", 1, skill =>
        {
            skill.Motion(0, "win");
            skill.Sound(0, "P_SE_Curtain");
        }, skill => skill.intervalTime = 1.3f),
        Author.Template("Hill", o =>
        {
            Sent.Show(o, unit, 2.1f, thing: "Trapdoor hill");
            PaintHill(o);
            o.With<Flight>(hill =>
            {
                hill.moveType = Flight.MoveType.StraightZ;
                hill.moveSpeed = 11;
                // At speed 11 for at most .9 s, the hill rolls up to 11 * .9 = 9.9 far. Its start
                // is set apart from this, by octaviaSummonOffset in ByTheHatch.
                hill.maxMoveTime = .9f;
                hill.enterWaitTime = .35f;
                hill.exitFadeOutTime = -1;
                hill.exitWaitTime = .3f;
                (hill.normalSkillNames, hill.moveEndSkillName) = ([Wards.Own(unit, "Rolls")], Wards.Own(unit, "Folds"));
            });
        }),
        SkillKit.Skill("Rolls", 1, skill =>
        {
            skill.Sound(0, "P_SE_Tide");
            // Five blows of .65, so a foe who meets all of them takes 5 * .65 = 3.25 times the
            // unit's weight. RootTrace below lets them go along with the hill instead of staying
            // where it began.
            skill.Every<QorSkillSphereHitElement2>(.2f, 5, .02f, hit => Hits(hit, unit, 2.2f, .65f));
        }, skill => (skill.hitEnemy, skill.linkMode) = (true, LinkMode.RootTrace)),
        SkillKit.Skill("Folds", .5f, skill => skill.Shows(0, "Puff")),
    ];

    /// <summary>A village on both sides of the boards. Whichever way the hill rolls, its picture is not seen in a mirror.</summary>
    static void PaintHill(SceneObject hill)
    {
        const float before = .34f, high = -1.22f, width = 2.9f;
        // The canvas runs from -58 to 58 and from -20 to 20, so the picture is 116 wide and 40
        // high. Other bounds need another scale for the boards below.
        var village = BattleEffects.Ink("hill", new Canvas(-58, -20, 58, 20, 2)
            .Fill(Shape.Path(1.5f, 5, new(-16, 16), new(-6, 8), new(-24, -2), new(-10, -18)), 0xF6E2B0)
            .Fill(Shape.Circle(-43, -3, 8) | Shape.Circle(-34, -7, 6), 0x4E8A5E).Fill(Shape.Circle(45, -6, 8), 0x4E8A5E)
            .Fill(Shape.Box(17, -4, 22, 14, 1), 0xFFF4DC).Fill(Shape.Polygon(1, new(2, 2), new(17, 15), new(32, 2)), 0xD2503C)
            .Fill(Shape.Box(11, -7, 5, 9, 2), 0x8A5434).Fill(Shape.Box(22, -4, 6, 6, 1), 0x7AC8E8));
        // Name and picture of the ink are taken over into a new material with another shader;
        // whatever else the ink has set is not carried along. Both boards share this material, so
        // a change to it shows on both.
        Material paint = new(Shader.Find("Effect/Facing")!) { Name = village.Name, MainTexture = village.MainTexture };
        paint.SetFloat("_Depth", .004f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The mesh lies in the plane of y and z, so the scale on y is its height and on z its
            // width: 2.9 * 20 / 58 = 1 high and 2.9 wide, the 40 to 116 of the canvas. The scale
            // on x does nothing, since all points of the mesh have x = 0. The two boards stand at
            // -.34 and .34.
            var board = hill.Child("Village").At(side * before, high).Scaled(1, width * 20 / 58, width);
            board.With<MeshHolder>(holder => holder.SharedMesh = Board);
            board.With<MeshRenderer>(renderer => renderer.SharedMaterial = paint);
            board.With<QorParticleBillboardDirection>();
        }
    }

    /// <summary>Upright along the stage.</summary>
    static Mesh Board { get; } = new()
    {
        Name = "painted board",
        Vertices = [new(0, -.5f, -.5f), new(0, .5f, -.5f), new(0, .5f, .5f), new(0, -.5f, .5f)],
        Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Triangles = [0, 1, 2, 0, 2, 3],
    };

    /// <summary>
    /// Used by GoesRound and ByTheHatch, whose lists both contain Down, the maker of this skill.
    /// </summary>
    public static void Lands(ArcLanding landing, UnitDef who)
    {
        landing.landingSkillName = Wards.Own(who, "Lands");
        (landing.landingSearchPos, landing.landingSearchWidth, landing.landingSearchHeight) = (new(0, .8f, -2.4f), new(-4, 3), 14);
        // Step and height take .38 s alike, and Down is timed to them.
        landing.landingMoveTime = .38f;
        landing.landingHeightTime = .38f;
        landing.landingHeight = 1.2f;
        landing.landingMoveEaseType = EaseType.easeOutQuad;
    }

    public static Template Down() => SkillKit.Skill("Lands", .4f, skill =>
    {
        skill.Motion(.2f, "land");
        // Just before the .38 s that Lands gives to the way down; a longer landing needs a later
        // puff and pose.
        skill.Shows(.36f, "Puff", .1f);
    });

    /// <param name="spellbinder">Who holds everybody's breath with this jump.</param>
    public static Template Jumps(string name, string sound, UnitDef? spellbinder = null) => SkillKit.Skill(name, .7f, skill =>
    {
        skill.Motion(0, "jump");
        skill.Shows(0, "Puff", .1f);
        skill.Sound(0, sound);
        // Without a spellbinder the jump is only seen and heard. With one, it searches the whole
        // field after .15 s and starts Held for up to Audience foes, 8 at most. Held is made by
        // Breath, so whoever passes a unit here must also put Breath of that unit into the list.
        if (spellbinder != null)
            skill.At<QorSkillSearchTargetsSpawnElement>(.15f, all =>
            {
                (all.m_MaxTargetCount, all.m_MaxSpawnCount, all.m_SkillTargetSelector.areaWidth) = (Audience, Audience, SkillKit.WholeField);
                (all.spawnAsTargetSkill, all.m_SpawnSkillName) = (true, Wards.Own(spellbinder, "Held"));
            });
    });

    /// <summary>Over each foe that stands still: its own skills do, too, but for this one.</summary>
    static IEnumerable<Template> Breath(UnitDef unit) =>
    [
        SkillKit.Skill<QorSkill2Zedare>("Held", 1, skill =>
        {
            // The bubble is kept for .9 s, a little less than the 1 s of Held, so it does not
            // outlast the skill that shows it.
            var breath = skill.Keeps(Wards.Own(unit, "Breath"), .9f, 1.7f);
            (breath.offsetX, breath.rotationFix, breath.overHead) = (6, true, true);
        }),
        SkillKit.Effect("Breath", 0, o => BattleEffects.Add(o, "Dots", BattleEffects.Ink("breath", false, 24, c =>
        {
            c.Fill(Shape.Box(0, 2, 40, 22, 11) | Shape.Polygon(1, new(-5, -6), new(5, -6), new(0, -15)), 0xFFFBF0);
            // x takes the values -10, 0 and 10: three dots, which with their radius of 3 stay well
            // inside the bubble's width of 40.
            for (var x = -10; x <= 10; x += 10)
                c.Fill(Shape.Circle(x, 2, 3), 0x5A4668);
        }), 1, .85f, 1.2f, p => p.SizeOverLife =
            new() { Enabled = true, Curve = Curve.Of((0, .2f), (.12f, 1.1f), (.2f, 1), (.85f, 1), (1, 0)), XMultiplier = 1 })),
    ];

    /// <summary>One blow about its owner, wherever the act has taken it.</summary>
    public static void Touches(SceneObject skill, string clip, float touch, float interval, float reach, float power, string struck)
    {
        // The skill must already hold a QorSkill2. endTime never falls below .7, so an interval of
        // .38 or .2 does not end the skill early, while an interval of 1 would raise it to 1. Give
        // a touch smaller than the interval, as both knacks above do.
        var played = skill.Get<QorSkill2>()!;
        (played.endTime, played.intervalTime, played.linkMode) = (MathF.Max(interval, .7f), interval, LinkMode.RootTrace);
        if (clip != "")
            skill.Motion(0, clip);
        skill.Sound(touch, "P_SE_Whoosh_2");
        skill.Strikes(touch, reach, power, struck).From(Middle);
    }

    /// <param name="power">Strength at the first level.</param>
    public static IEnumerable<Template> ByLevel(string name, float power, Action<SceneObject, float> fill, float interval,
        LinkMode linkMode = LinkMode.RootTrace) =>
        Enumerable.Range(1, 5)
            .Select(level => SkillKit.Skill(name + level, interval + .2f, skill => fill(skill, power * 1.7f * (.85f + .15f * level)),
                skill =>
                {
                    // The strength handed to fill is power * 1.7 * (.85 + .15 * level): for a
                    // power of 1 that is 1.7, 1.955, 2.21, 2.465 and 2.72. So level 1 already
                    // stands at 1.7 times the given power. The skill is made .2 s longer than its
                    // interval.
                    skill.hitEnemy = true;
                    skill.hitGimmick = true;
                    skill.intervalTime = interval;
                    skill.linkMode = linkMode;
                }));

    public static void Hits(StrikingElement hit, UnitDef unit, float radius, float power)
    {
        // Assigned, not multiplied into what was there: callers hand in the bare strength, and the
        // unit's weight is applied here once. Do not weigh it before.
        hit.atkPowerRate = power * SkillWeights.Of(unit);
        hit.hitSkillPosition = HitSkillPos.HitPoint;
        hit.normalHitSkillAssetName = CompanionMove.StruckBy(unit, CommonSkills.Struck);
        hit.weakHitSkillAssetName = CompanionMove.StruckBy(unit, CommonSkills.StruckWeak);
        // The radius reaches sphere hits alone. Another StrikingElement takes strength and struck
        // skills from here but drops the radius without a word, so its caller must set the size
        // itself.
        if (hit is QorSkillSphereHitElement2 ball)
            ball.hitRadius = radius;
    }
}
