using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;
using Order = Vantoria.Game.Battle.Skills.Targets.Search.QorSkillAreaTargetElement2.TargetSelectMode;
using Way = Vantoria.Game.Battle.Skills.Moves.QorSkillSunMovingElement2.FitMoveDirection;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>
/// Companions who send the thing of their trade, in place of a pattern. Each thing flies in its own way. A skill of a higher level sends more of
/// them.
/// </summary>
internal static class Sent
{
    const float Middle = CompanionSkills.Middle, Far = 12;

    /// <summary>Time in the clip at which the thing leaves the hand.</summary>
    const float From = .2f;

    /// <summary>From the air a straight line would miss all targets.</summary>
    public static readonly Knack FindTheirReader = Things(Whom.Nearest(Letters(1)), .6f, 2,
        letter =>
        {
            letter.moveType = Flight.MoveType.Homing100;
            letter.moveSpeed = 12;
            letter.maxMoveTime = 2;
            letter.startHomingPower = .2f;
            letter.accelerationHomingPower = .03f;
        },
        (move, thing) => move.Skill.Every<QorSkillTargetSpawnElement2>(.12f, move.Number(Letters), From, bag =>
        {
            (bag.spawnAssetNames, bag.rotationRandomAngle, bag.isEnabledTargetSelector) = ([thing], 20, true);
            (bag.setTargetType, bag.upRangeAngle, bag.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 90, 90);
        }).From(1.2f, .4f));

    /// <summary>It hangs above the field for as long as it has stars, and carries the anchor of its skipper.</summary>
    public static readonly Knack CallsTheBoat = new(Words.Around(
        ("A boat in the air strikes {0} times at foes nearby, and draws them closer.", "空に浮かぶ舟が近くの敵を{0}回攻撃し、引き寄せる。"), MoonBoat.Stars(1)))
    {
        Levels = (("boat strikes {0} times", "舟の攻撃{0}回"), EffectWords.EachLevel(MoonBoat.Stars)),
        Sight = Far,
        Moves = move =>
        {
            move.Skill.Motion(0, "attack2");
            move.Skill.Sound(.1f, "P_SE_Skill_2");
            move.Skill.At<QorSkillShipSpawnElement2>(.2f, boat =>
            {
                boat.spawnAssetNames = [move.Own("Boat")];
                boat.skillLevel = move.Level;
                boat.ignoreRightLeftDirection = false;
            }).From(4.4f, 1.8f);
        },
        Needs = unit =>
        [
            MoonBoat.Make(unit), .. MoonBoat.Broadsides(unit),
            .. Aimed(unit, "Star", 1.1f, "Pike Star", Flight.MoveType.Homing100, Own(unit, "Struck")),
        ],
    };

    /// <summary>The things land among the foes, one at each.</summary>
    public static readonly Knack InAnArch = Things(Whom.Nearest(Aims.ForWholeRow(Arches(1)).Count), .8f, 1,
        thing =>
        {
            thing.moveType = Flight.MoveType.Homing100;
            thing.moveSpeed = 13;
            thing.enableAparabola = true;
            thing.aparabolaHeightBy100mMin = 45;
            thing.aparabolaHeightBy100mMax = 70;
        },
        (move, thing) =>
        {
            (var count, move.Skill.Get<QorSkill2>()!.sentShare) = Aims.ForWholeRow(Arches(move.Level));
            move.Skill.Every<QorSkillAreaTargetSpawnElement>(.13f, count, From, throws =>
            {
                throws.areaLength = Far;
                throws.targetSelectMode = Order.NearToFar;
                throws.generateSkillAssetNames = [thing];
                throws.isLockTargetPosition = true;
                throws.randomBulletSpeed = .1f;
            }).From(1.2f, .4f);
        });

    public static readonly Knack InAFlock = Things(
        Words.Around(("Strikes the nearest foes {0} times in all, at weak spots.", "近い敵の弱点を、合わせて{0}回攻撃。"), Flock(1)), .5f, .7f,
        thing =>
        {
            thing.moveType = Flight.MoveType.Missile;
            thing.moveSpeed = 15;
            thing.minLaunchRange = 20;
            thing.maxLaunchRange = 80;
            thing.minHoming = .25f;
            thing.maxHoming = .4f;
            thing.homingStartTime = .25f;
            thing.defaultAngle = 50;
            // Missiles fly on until they hit a unit.
            (thing.collisionMoveStop, thing.collisionRadius, thing.collisionCastType) = (true, .3f, Flight.CollisionCastType.SphereCast);
            (thing.collisionTarget.useData, thing.collisionTarget.hitEnemy) = (true, true);
        },
        (move, thing) => move.Skill.Every<QorSkillTargetZedareSpawnElement>(.07f, Flock(move.Level), From, flock =>
        {
            flock.spawnAssetNames = [thing];
            flock.targetMode = QorSkillTargetZedareSpawnElement.TargetMode.AreaSearch;
            flock.searchWeakMode = QorSkillTargetZedareSpawnElement.SearchWeakMode.MultiWeakPoint;
            flock.searchSize = new(Far, Far, Far);
            flock.randomXAngle = 30;
            flock.reTargetMode = QorSkillTargetZedareSpawnElement.ReTargetMode.TargetDead;
            flock.reTargetTimes = [.3f];
            flock.reTargetEndTimes = [1.5f];
        }).From(1.3f, .3f)) with { FindsWeakSpots = true };

    public static readonly Knack FromAllSides = Things(Whom.AroundOne(Runs(1)), .8f, 1,
        thing => (thing.moveType, thing.moveSpeed, thing.enterFadeInTime) = (Flight.MoveType.Homing100, 14, .1f),
        (move, thing) => move.Skill.Every<QorSkillVectorSpawnElement2>(.12f, Runs(move.Level), From, door =>
        {
            (door.spawnAssetNames, door.spawnType, door.spawnBasePosition) =
                ([thing], QorSkillVectorSpawnElement.SpawnType.Bullet, QorSkillVectorSpawnElement.SpawnBasePosition.ParentCharacterTargetPosition);
            door.minVectorLength = 5;
            door.maxVectorLength = 7;
            (door.rotationIntervalAngle, door.staysAbove) = (36, true);
            door.bulletCopyTargetMode = QorSkillVectorSpawnElement2.BulletCopyTargetMode.ParentCharacter;
            door.spawnObjectSetType = QorSkillVectorSpawnElement.SpawnObjectSetType.TargetData;
        }));

    /// <summary>It strikes at its turning point.</summary>
    public static readonly Knack AndHome = ComesHome(_ => 1);

    public static readonly Knack AndHomeInArmfuls = ComesHome(level => 1 + level / 3);

    // So many at each level.
    static int Letters(int level) => 2 + (level + 1) / 2;
    static int Arches(int level) => 2 + level;
    static int Flock(int level) => 4 + level;
    static int Runs(int level) => 2 + level;
    static int Beetles(int level) => 2 + level;
    static int Wings(int level) => 1 + level;
    static int Flips(int level) => 1 + (level + 1) / 2;
    static int Balls(int level) => 1 + (level + 1) / 2;

    static Knack ComesHome(Func<int, int> count) => Things(Whom.OnTheWay, 1, 1.5f, thing =>
        {
            thing.moveType = Flight.MoveType.Homing100;
            thing.moveSpeed = 14;
            // In the middle of its foe: turning before him it would often miss the next one, and not at the same place at each length of pictures.
            thing.moveEndRadius = .05f;
            thing.moveEndMode = Flight.MoveEndMode.BackToOwner;
            thing.backMaxMoveTime = 1.2f;
            thing.backHomingPower = .25f;
            thing.backMoveEndRadius = .9f;
            thing.moveEndOwnerDirection = Flight.MoveEndOwnerDirection.None;
        },
        (move, thing) => move.Skill.Every<QorSkill2WayTargetSpawnElement>(.25f,
            move.NumberAndOwn(count), From, throws =>
        {
            (throws.spawnAssetNames, throws.spawnMultiHitAssetNames, throws.isEnabledTargetSelector) = ([thing], [thing], true);
            (throws.setTargetType, throws.upRangeAngle, throws.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 90, 90);
        }).From(1.2f, .4f), bites: true);

    /// <summary>It hops over the first two foes, and comes down on the third.</summary>
    public static readonly Knack HasTricksOnItsWay = new(Whom.OnTheWay)
    {
        Sight = Far,
        Moves = move => Sends(move, (sent, thing) => sent.Skill.Every<QorSkill2WayTargetSpawnElement>(.25f,
            sent.NumberAndOwn(level => 1 + level / 3), From, throws =>
        {
            throws.spawnAssetNames = [thing];
            throws.spawnMultiHitAssetNames = [thing];
            throws.isEnabledTargetSelector = true;
            throws.setTargetType = QorSkillTargetSpawnElement2.SetTargetType.Transform;
        }).From(.5f, .6f)),
        Needs = unit =>
        [
            Author.Template("Thing", o =>
            {
                Show(o, unit, .55f);
                o.With<Vantoria.Game.Battle.Families.Allotments.QorMikuSnow2019ExBulletBattleController>(turnip =>
                {
                    turnip.moveType = Flight.MoveType.Homing100;
                    turnip.moveSpeed = 12;
                    turnip.maxMoveTime = 2;
                    // It bursts right in the middle of its foe: from before him it would not reach the one behind.
                    turnip.moveEndRadius = .1f;
                    turnip.stopMovingAtTheEnd = true;
                    (turnip.enterWaitTime, turnip.exitFadeOutTime, turnip.exitWaitTime) = (0, -1, .8f);
                    Crafts.Garden.HasTricks(turnip, name => Own(unit, name));
                });
            }),
            SkillKit.Skill("Hops", .4f, skill =>
            {
                skill.Shows(0, "Puff");
                skill.Sound(0, "P_SE_Bounce_Felt_1");
                skill.At<QorSkillSphereHitElement2>(0, hit => Struck(hit, unit, .5f, 1.2f));
            }, skill => skill.hitEnemy = true),
            SkillKit.Skill("Bursts", .7f, skill =>
            {
                skill.Shows(0, "Knock");
                skill.Sound(0, "P_SE_Hit_Heavy_1");
                skill.At<QorSkillSphereHitElement2>(0, hit => Struck(hit, unit, 1.3f, 1.6f));
            }, skill => skill.hitEnemy = true),
        ],
    };

    public static readonly Knack OffTheEdges = Things(Words.Around(("Throws {0} times, off the edges of the screen, and strikes every foe on the way.",
        "{0}回投げる。画面の端ではね返り、途中の敵をすべて攻撃。"), Flips(1)), .7f, .45f, thing =>
            (thing.moveType, thing.moveSpeed, thing.maxMoveTime, thing.skims) = (Flight.MoveType.Reflection, 25, 1.8f, .7f),
        (move, thing) => move.Skill.Every<QorSkillTargetSpawnElement2>(.15f, move.Number(Flips), From, flip =>
        {
            // She goes off on the foe that she touches, or behind it.
            (flip.spawnAssetNames, flip.rotationRandomAngle) = ([thing], 20);
            (flip.setTargetType, flip.upRangeAngle, flip.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 180, 180);
        }).From(1.4f, .5f), bites: true);

    /// <summary>They light up passing units, and end with the wave.</summary>
    public static readonly Knack InASpiral =
        Things<QorWaveDestroyExBulletBattleController>(("Strikes all foes around, in wider and wider circles.",
            "まわりの敵を、だんだん広がる輪で攻撃。"), .8f, .75f, thing =>
                {
                    thing.moveType = Flight.MoveType.ArchimedeanSpiral;
                    thing.moveSpeed = 26;
                    thing.maxMoveTime = 3;
                    thing.spiralRadius = 1;
                    thing.spiralPower = 1.2f;
                    // From below him, so that it comes up ahead of him on either side.
                    thing.spiralStartAngle = 270;
                    thing.isNextWaveDeath = true;
                    thing.skims = .5f;
                    // However it turns, no oil is spilt.
                    thing.Object.With<QorBulletRotationPerservation>(level =>
                    {
                        level.ParentTransform = thing.Transform;
                        level.ChildTransform = [thing.Transform.Find("Model")!];
                    });
                },
            (move, thing) => move.Skill.Every<QorSkillNodeSpawnElement>(.2f, move.Number(level => 1 + (level + 1) / 2), From, lamp =>
                (lamp.spawnAssetNames, lamp.targetType) = ([thing], QorSkillNodeSpawnElement.TargetType.None)).From(1, .3f), bites: true)
            with { Sight = Knack.Near };

    /// <summary>The bucket is never quite empty. It strikes both sides.</summary>
    public static readonly Knack SpillsOver = new(("Then strikes foes on both sides.", "そのあと自分の左右の敵も攻撃。"))
    {
        SendsMore = true,
        Adds = (skill, unit) =>
        {
            foreach (var side in (ReadOnlySpan<string>)["Ahead", "Behind"])
                skill.Every<QorSkillSpawnElement2>(.1f, 3, .4f, spills =>
                {
                    spills.spawnAssetNames = [Own(unit, side)];
                    spills.rotationRandomAngle = 14;
                }).From(1.5f).Object.Turned(-90, 0, 0);
        },
        Needs = unit => [Spilt(unit, "Ahead", 190), Spilt(unit, "Behind", -190), Lands(unit, .35f, "Wets")],
    };

    static Template Spilt(UnitDef unit, string side, float bend) => Author.Template(side, o =>
    {
        Show(o, unit, .26f, thing: "Water drop");
        o.With<QorCurveExBulletBattleController>(drop =>
        {
            drop.moveType = Flight.MoveType.Curve;
            drop.moveSpeed = 9;
            drop.curveAngle = bend;
            drop.rotationMode = Flight.RotationMode.MoveDirection;
            drop.maxMoveTime = 1.5f;
            drop.enterWaitTime = 0;
            drop.exitFadeOutTime = -1;
            drop.exitWaitTime = .8f;
            drop.moveEndSkillName = Own(unit, "Wets");
            drop.collisionMoveStop = true;
            drop.collisionRadius = .2f;
            drop.collisionCastType = Flight.CollisionCastType.SphereCast;
            drop.stopMovingAtTheEnd = true;
            (drop.collisionTarget.useData, drop.collisionTarget.hitEnemy, drop.collisionTarget.hitGround) = (true, true, true);
        });
    });

    /// <summary>It looks for its way by itself: along the ground, up the steps and over them.</summary>
    public static readonly Knack Crawling = Runners(Words.Around(("Strikes the nearest foe {0} times, also over walls and steps.", "いちばん近い敵を{0}回、壁や段をこえて攻撃。"), Beetles(1)), .55f, .9f,
        (run, lands) => run.At<QorSkillPolygonFitMovingElement2>(0, beetle =>
        {
            beetle.keepTime = 3;
            beetle.moveSpeed = 9;
            beetle.hitRadius = .5f;
            beetle.fitMovingTime = 2.5f;
            beetle.hitAttackSkillAssetName = lands;
        }),
        (move, thing) => SendsAtFoe(move, thing, .16f, Beetles(move.Level), .9f, .7f)) with { Sight = 7, NeedsFreeWay = true };

    /// <summary>One to each side, since a pudding does not know where its cook looks.</summary>
    public static readonly Knack RollingDown = new()
    {
        Sight = Far,
        Moves = move => Sends(move, (move, thing) =>
        {
            // They fall on whoever stands before her, also when she has flown past.
            move.Skill.TurnsToTarget();
            // So low that they don't land on a board above her.
            move.Skill.Every<QorSkillSpawnElement2>(.05f, 2, From, lid => lid.spawnAssetNames = [thing + "Left", thing + "Right"]).From(2.4f, .5f);
        }),
        Needs = unit => [.. Rolls(unit, "Left", Way.Left), .. Rolls(unit, "Right", Way.Right), Lands(unit, 1)],
    };

    static Template[] Rolls(UnitDef unit, string name, Way way) => Runner(unit, 1.5f, (run, lands) =>
        // It falls along its own axis first.
        run.At<QorSkillSunMovingElement2>(0, pudding =>
        {
            pudding.keepTime = 3;
            pudding.fitMoveSpeed = 12;
            pudding.fitMovingTime = .8f;
            pudding.downQuakeStopTime = .1f;
            pudding.hitPlayer = false;
            pudding.downMoveTimeScale = 4;
            pudding.hitRadius = 1.4f;
            pudding.offsetNormal = 1.2f;
            pudding.fitMoveDirection = way;
            pudding.hitAttackSkillAssetName = lands;
        }).Object.Turned(90, 0, 0), name: name);

    /// <summary>Mushroom rings name whoever has it.</summary>
    public static readonly Knack StrikesIntoRings = new(("Also strikes foes inside mushroom rings.", "キノコの輪の中の敵も攻撃。"));

    public static readonly Knack OnFeltWings = new(Whom.CloseTogether(Wings(1)))
    {
        Sight = Far,
        // Every other one flutters past things, or a crate before a foe would take them all.
        Moves = move => Sends(move, (move, thing) => move.Skill.Every<QorSkillTargetHomingSpawnElement2>(.15f, Wings(move.Level), From, cup =>
            (cup.spawnAssetNames, cup.rotationRandomAngle) = ([thing, thing + "Past"], 50)).From(1.3f, .3f)),
        Needs = unit =>
        [
            .. Runner(unit, .6f, (run, lands) => Flutters(run, lands)),
            .. Runner(unit, .6f, (run, lands) => Flutters(run, lands).Gimmick = false, name: "Past"),
            Lands(unit, .8f),
        ],
    };

    static QorSkillHitCollisionElement2 Flutters(SceneObject run, string lands)
    {
        Follows(run);
        run.At<QorSkillHomingMoveElement2>(0, bat =>
        {
            bat.keepTime = 3;
            bat.targetRealtimeHorming = true;
            bat.targetRandomAngle = 0;
            bat.homingPowerMin = 300;
            bat.homingPowerMax = 420;
            bat.homingUpward = true;
            bat.moveSpeedScale = 11;
            bat.moveSpeedCurve = Curve.Line(0, .6f, 1, 1.2f);
            bat.lifeMoveMinLength = Far;
            bat.lifeMoveMaxLength = Far + 1;
            bat.lifeEndSkillAssetName = lands;
        });
        return Bursts(run, 0, .5f, lands);
    }

    public static readonly Knack InALine = Runners(Whom.FirstInTheWay(Balls(1)), .8f, 1.2f,
        (run, lands) =>
        {
            Follows(run);
            run.At<QorSkillLineForceElement2>(0, line => line.lineSpeed = .5f);
            run.Every<QorSkillCollisionElement2>(0, -1, .02f, clang => (clang.skillEnd, clang.ganerateSkillAssetName) = (true, lands));
        },
        (move, thing) => SendsAtFoe(move, thing, .2f, move.Number(Balls), .9f, .8f, 2));

    public static readonly Knack OffTheWheel = Thrown(Whom.FirstInTheWay(Balls(1)),
        .62f, 1.3f,
        (clay, lands) =>
        {
            Pushes<QorSkillForceElement3>(clay, 80, push => (push.forcePower, push.useAngularPower, push.angularPower) = (13, true, new(9, 0, 0)));
            // The collision begins a little later, since its owner stands in the way, too.
            Bursts(clay, .08f, .7f, lands).Default = true;
        },
        (move, thing) => SendsAtFoe(move, thing, .18f, move.Number(Balls), 1.2f, .6f)) with { Sight = 4, NeedsFreeWay = true };

    public static readonly Knack BoilsOver = Thrown(("Strikes all foes nearby, some of them several times.", "近くの敵をすべて攻撃。何度も当たる敵もいる。"), .36f,
        .6f,
        (drop, lands) =>
        {
            Pushes<QorSkillForceRandomElement>(drop, 20, push => (push.minforcePower, push.maxforcePower, push.rotationRandomAngle) = (6, 12, 35));
            // Not on its way up: from a board overhead it falls back.
            drop.At<QorSkillCollisionElement3>(.45f, hot =>
            {
                hot.keepTime = 3;
                hot.skillEnd = true;
                hot.ganerateSkillAssetName = lands;
                hot.useMultiplyVector = true;
            });
        },
        (move, thing) =>
        {
            const float boils = .35f;
            move.Skill.Sound(0, "P_SE_Threat");
            // Drops may all miss a single foe. What runs over the rim doesn't.
            move.Skill.Shows(boils, "Ring", Middle);
            move.Skill.Strikes(boils, 3.2f * move.Reach, .5f * move.Power, move.Struck, move.StruckWeak).From(Middle);
            move.Skill.Every<QorSkillSpawnElement2>(.06f, 4 + 2 * move.Level, boils, lid => lid.spawnAssetNames = [thing]).From(1.9f, .2f);
        }) with { Sight = 3 };

    /// <summary>Its class has it let down.</summary>
    public static readonly Knack DropsAnchor = new(("Strikes one foe and all around it. A ring on the ground goes ahead of him: a foe in it is struck first, and harder.",
        "敵1体とそのまわりを攻撃。前の地面を輪が進む。輪の中の敵を優先し、より強く攻撃。")) { IsInsteadOfPattern = true, Sight = Far };

    /// <summary>Hats that she throws beside those of her level, before any gift.</summary>
    public const int SpareHats = 1;

    /// <summary>Slower and slower through the honey.</summary>
    public static readonly Knack OneHatMore = Thrown(Words.Around(("Strikes the nearest foe {0} times, and once more with each level and each plus.",
        "いちばん近い敵を{0}回攻撃。レベルとプラスごとに1回増える。"), 1 + SpareHats), .6f, .9f,
        (hat, lands) =>
        {
            Pushes<QorSkillForceElement2>(hat, 90, push => (push.forcePower, push.useAngularPower, push.angularPower) = (15, true, new(0, 12, 0)));
            hat.At<QorSkillDragElement>(.05f, air => (air.m_TargetType, air.m_AddDrag) = (QorSkillDragElement.TargetType.Self, .8f));
            hat.At<QorSkillCollisionElement2>(.03f, head => (head.keepTime, head.skillEnd, head.ganerateSkillAssetName) = (3, true, lands));
        },
        (move, thing) =>
        {
            // Over boards between her and a foe.
            const float offHerHead = 2.2f;
            move.Skill.Every<QorSkillTargetSpawnElement2>(.13f, move.Level, From, throws =>
            {
                throws.spawnAssetNames = [thing];
                Aims(throws);
            }).From(offHerHead, .5f);
            // Her class sets their number by the gifts that she has got.
            move.Skill.Every<QorSkillRuncountTargetSpawnElement2>(.13f, SpareHats, From + .13f * move.Level, gifts =>
            {
                gifts.spawnAssetGroup = [new() { startRunCount = 1, endRunCount = 99, assetList = [new() { assetPath = thing, rate = 1 }] }];
                Aims(gifts);
            }).From(offHerHead, .5f);

            // At a head, however low it is: most foes are smaller than she. In flight some are below her or behind her.
            static void Aims(QorSkillTargetSpawnElement2 hand)
            {
                hand.rotationRandomAngle = 4;
                (hand.upRangeAngle, hand.downRangeAngle, hand.oneMeterHoseiAngle, hand.changeOwnerDirection) = (180, 180, 1.5f, true);
            }
        }) with { Sight = 5, NeedsFreeWay = true };

    /// <summary>A projectile that seeks its target, for owners that send several kinds.</summary>
    public static Template[] Flipped(UnitDef unit, string name, float power) => Aimed(unit, name, power, unit.Name.En, Flight.MoveType.Homing100);

    /// <summary>A thing that flies where it looks, and through whoever is in its way: its target may stand behind others.</summary>
    public static Template[] Straight(UnitDef unit, string name, float power, bool turnsToNext = false) =>
    [
        Author.Template(name, o =>
        {
            Show(o, unit, .55f);
            o.With<Flight>(flight =>
            {
                flight.moveType = Flight.MoveType.StraightZ;
                flight.moveSpeed = 16;
                flight.maxMoveTime = 1;
                flight.stopMovingAtTheEnd = true;
                flight.enterWaitTime = 0;
                (flight.turnsToNext, flight.skims) = (turnsToNext, .5f);
                flight.normalSkillNames = [Own(unit, name + "Flies")];
            });
        }),
        SkillKit.Skill(name + "Flies", 1, skill => skill.At<QorSkillMovingHitElement2>(0, hit =>
        {
            (hit.keepTime, hit.itemHit) = (1, false);
            Struck(hit, unit, power, .7f);
        }), skill => (skill.hitEnemy, skill.hitGimmick, skill.linkMode) = (true, true, LinkMode.RootTrace)),
    ];

    /// <summary>Seconds in the air.</summary>
    public const float Toss = .7f;

    public static Template[] Tossed(UnitDef unit, float power) =>
    [
        Author.Template("Tossed", o =>
        {
            Show(o, unit, .75f, isHeavy: true);
            o.With<QorParabolaBulletBattleController2>(toss =>
            {
                toss.deadTime = Toss + .1f;
                toss.timeUntilDestroy = .1f;
                toss.normalSkillNames = [Own(unit, "Falls")];
            });
        }),
        // This runs as its last skill: a skill that started at the very end would play too early and hit no unit.
        SkillKit.Skill("Falls", Toss + .2f, skill =>
        {
            skill.Shows(Toss, "Puff");
            skill.At<QorSkillSphereHitElement2>(Toss, hit => Struck(hit, unit, power, 1.3f));
        }, skill => (skill.hitEnemy, skill.hitGimmick, skill.linkMode) = (true, true, LinkMode.RootTrace)),
    ];

    /// <param name="struck">In place of the skill that runs on all targets of its owner.</param>
    /// <remarks>Some fly back at whoever has struck, which may still be on its way home.</remarks>
    public static Template[] Aimed(UnitDef unit, string name, float power, string thing, Flight.MoveType way,
        string? struck = null, float size = .55f, bool passes = false) =>
        [
            Author.Template(name, o =>
            {
                Show(o, unit, size, thing: thing);
                o.With<Flight>(flight =>
                {
                    flight.moveType = way;
                    flight.moveSpeed = 16;
                    flight.maxMoveTime = 1;
                    flight.moveEndRadius = .6f;
                    flight.stopMovingAtTheEnd = true;
                    flight.enterWaitTime = 0;
                    flight.exitFadeOutTime = -1;
                    flight.exitWaitTime = .8f;
                    flight.moveEndSkillName = Own(unit, name + "Lands");
                    (flight.collisionMoveStop, flight.collisionRadius, flight.collisionCastType) = (true, .3f, Flight.CollisionCastType.SphereCast);
                    (flight.collisionTarget.useData, flight.collisionTarget.hitEnemy) = (true, !passes);
                });
            }),
            Lands<QorSkillSphereHitElement3>(unit, power, name + "Lands", struck, 1.3f * size / .55f),
        ];

    /// <param name="size">Radius of the thing.</param>
    /// <param name="power">Strength of each thing.</param>
    /// <param name="sends">Adds elements to a skill that spawn the thing with this name.</param>
    /// <param name="bites">The thing strikes the units that it passes, and not where it lands.</param>
    static Knack Things(Words note, float size, float power, Action<Flight> flies, Action<CompanionMove, string> sends, bool bites = false) =>
        Things<Flight>(note, size, power, flies, sends, bites);

    static Knack Things<T>(Words note, float size, float power, Action<T> flies, Action<CompanionMove, string> sends, bool bites = false)
        where T : Flight, new() => new(note)
        {
            Sight = Far,
            Moves = move => Sends(move, sends),
            Needs = unit =>
            [
                Author.Template("Thing", o =>
                {
                    Show(o, unit, size);
                    o.With<T>(flight =>
                    {
                        flight.rotationMode = Flight.RotationMode.MoveDirection;
                        flight.maxMoveTime = 2;
                        flight.moveEndRadius = .6f;
                        flight.stopMovingAtTheEnd = true;
                        (flight.enterWaitTime, flight.exitFadeOutTime, flight.exitWaitTime) = (0, -1, .8f);
                        if (bites)
                            flight.normalSkillNames = [Own(unit, "Flies")];
                        else
                            flight.moveEndSkillName = Own(unit, "Lands");
                        flies(flight);
                    });
                }),
                bites ? SkillKit.Skill("Flies", 3,
                    // It may wait beside a foe: each is bitten once on the way there, and once on the way home.
                    skill => skill.At<QorSkillMovingHitElement2>(0, hit =>
                    {
                        (hit.keepTime, hit.itemHit) = (3, false);
                        Struck(hit, unit, power, 1.1f);
                    }),
                    skill => (skill.hitEnemy, skill.hitGimmick, skill.linkMode) = (true, true, LinkMode.RootTrace)) : Lands(unit, power),
            ],
        };

    /// <summary>Things with a weight of their own, which fly as they are pushed.</summary>
    static Knack Thrown(Words note, float size, float power, Action<SceneObject, string> runs, Action<CompanionMove, string> sends) =>
        Runners(note, size, power, (skill, lands) =>
        {
            Follows(skill);
            runs(skill, lands);
        }, sends, isHeavy: true);

    /// <summary>High above a foe straight ahead is only air, and small ones it would miss from afar.</summary>
    static void SendsAtFoe(CompanionMove move, string thing, float every, int count, float up, float ahead, float scatter = 0) =>
        move.Skill.Every<QorSkillTargetSpawnElement2>(every, count, From, throws =>
        {
            (throws.spawnAssetNames, throws.rotationRandomAngle) = ([thing], scatter);
            throws.setTargetType = QorSkillTargetSpawnElement2.SetTargetType.Transform;
            // Below and behind, too: in flight its owner has passed some by then.
            (throws.upRangeAngle, throws.downRangeAngle, throws.changeOwnerDirection) = (180, 180, true);
        }).From(up, ahead);

    /// <param name="degrees">Angle from straight up, forwards.</param>
    static void Pushes<T>(SceneObject skill, float degrees, Action<T> set) where T : PushingElement =>
        skill.At<T>(0, push =>
        {
            // The skill is turned with its thing already.
            push.inWorldSpace = true;
            set(push);
        }).Object.Turned(degrees, 0, 0);

    /// <summary>Things that a skill of their own moves.</summary>
    /// <param name="runs">Adds the movement to that skill, with the name of the skill for a hit.</param>
    static Knack Runners(Words note, float size, float power, Action<SceneObject, string> runs, Action<CompanionMove, string> sends,
        bool isHeavy = false) => new(note)
        {
            Sight = Far,
            Moves = move => Sends(move, sends),
            Needs = unit =>
            [
                .. Runner(unit, size, runs, isHeavy),
                Lands(unit, power),
            ],
        };

    /// <returns>The thing and its movement.</returns>
    static Template[] Runner(UnitDef unit, float size, Action<SceneObject, string> runs, bool isHeavy = false, string name = "") =>
    [
        Author.Template("Thing" + name, o =>
        {
            Show(o, unit, size, isHeavy);
            if (isHeavy)
                o.Child("Body").On((int)Layer.PlayerBullet).With<SphereCollider>(ball => ball.Radius = size * .6f);
            o.With<QorBulletBattleController2>(runner => (runner.isPierce, runner.normalSkillNames) = (false, [Own(unit, "Runs" + name)]));
        }),
        SkillKit.Skill("Runs" + name, 3, skill => runs(skill, Own(unit, "Lands")),
            skill => (skill.hitEnemy, skill.ownerDestroyAtTheEnd) = (true, true)),
    ];

    /// <summary>Ends the way of a thing at the first foe whom it touches, also one whom it touches from the start.</summary>
    static QorSkillHitCollisionElement2 Bursts(SceneObject run, float from, float radius, string lands)
    {
        run.Get<QorSkill2>()!.linkMode = LinkMode.RootTrace;
        var touch = run.At<QorSkillHitCollisionElement2>(from, burst =>
        {
            burst.keepTime = 3;
            burst.skillEnd = true;
            burst.ganerateSkillAssetName = lands;
            burst.Enemy = true;
            burst.Gimmick = true;
        });
        touch.Object.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        touch.Object.With<SphereCollider>(ball => ball.Radius = radius);
        return touch;
    }

    /// <summary>The thing stays after this skill, since the same thing lands.</summary>
    static void Follows(SceneObject run) => run.Get<QorSkill2>()!.ownerDestroyAtTheEnd = false;

    static void Sends(CompanionMove move, Action<CompanionMove, string> sends)
    {
        move.Skill.Motion(0, "attack3");
        move.Skill.Sound(From - .1f, "P_SE_Whoosh_1");
        sends(move, move.Own("Thing"));
    }

    static Template Lands(UnitDef unit, float power, string name = "Lands") => Lands<QorSkillSphereHitElement2>(unit, power, name, null, 1.3f);

    static Template Lands<T>(UnitDef unit, float power, string name, string? struck, float radius) where T : QorSkillSphereHitElement2 =>
        SkillKit.Skill(name, .7f, skill =>
        {
            skill.Shows(0, "Puff");
            skill.At<T>(0, hit =>
            {
                Struck(hit, unit, power, radius);
                if (struck != null)
                    hit.normalHitSkillAssetName = hit.weakHitSkillAssetName = struck;
            });
        }, skill => (skill.hitEnemy, skill.hitGimmick, skill.ownerDestroyAtTheEnd) = (true, true, true));

    static void Struck(StrikingElement hit, UnitDef unit, float power, float radius)
    {
        hit.atkPowerRate = power * SkillWeights.Of(unit);
        hit.hitSkillPosition = HitSkillPos.HitPoint;
        hit.normalHitSkillAssetName = CompanionMove.StruckBy(unit, CommonSkills.Struck);
        hit.weakHitSkillAssetName = CompanionMove.StruckBy(unit, CommonSkills.StruckWeak);
        if (hit is QorSkillSphereHitElement2 ball)
            ball.hitRadius = radius;
        else if (hit is SweepingElement sweep)
            sweep.hitRadius = radius;
    }

    public static void Show(SceneObject o, UnitDef unit, float size, bool isHeavy = false, string? thing = null)
    {
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (!isHeavy, isHeavy));
        var model = o.Child("Model").Scaled(size, size, size);
        model.With<MeshHolder>(holder => holder.SharedMesh = SkillThings.Of(thing ?? unit.Name.En));
        model.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        o.With<QorSkillManager2>();
    }

    static string Own(UnitDef unit, string name) => $"{CompanionSkills.Bundle(unit.Job)}:{name}";
}
