/*
 * Builds the Knack values for companion skills that search out their own targets. A knack made by
 * Aim, directly or through Branch, holds words for the player and a Moves function that fills in
 * the skill of a given CompanionMove. Aim first lays down the shared motion and sound, then runs
 * the knack's own lambda. That lambda makes smaller skills with At, Falls or move.Brings, which
 * hand back names, and puts those names into a searching element that spawns them on the foes it
 * finds. Words quote the count at level 1 and the lambda the count at the move's level, both from
 * the same small methods, so a change there reaches both.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;
using Fan = Vantoria.Game.Battle.Skills.Targets.QorSkillTriangleTargetSpawnElement2;
using Lot = Vantoria.Game.Battle.Skills.Targets.QorSkillTargetChoiceCountSpawnElement;
using Select = Vantoria.Game.Battle.Skills.Targets.Search.QorSkillTargetSelector.TargetSelectMode;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Skills with a rule of their own for choosing targets, in place of a pattern.</summary>
internal static class Aims
{
    /// <summary>
    /// Far is both the Sight that Aim gives a knack and the width of its searches, so the two
    /// change together; a knack with a shorter Sight sets its own. From is the moment in the skill
    /// when the first target is sought, after the motion of Aim has begun at 0.
    /// </summary>
    const float Middle = CompanionSkills.Middle, Far = 11, From = .3f;

    /// <summary>A large foe is found by its edge, and the distance to it is that to its middle.</summary>
    const float Beyond = 2 * Far;

    /// <summary>Degrees from straight ahead: whoever flies has passed some foes by then.</summary>
    const float AllRound = 180;

    /// <summary>
    /// These counts do not grow with the level, so the words and the skill read the same constant.
    /// Counts that do grow come from the methods further down.
    /// </summary>
    const int Planets = 5, Watered = 3, Lots = 4;

    /// <summary>Strength of shears at arm's length, and of the spark that they send farther.</summary>
    const float Snipped = 1.2f, Sparked = .9f;

    /// <summary>Share of the damage that gets through to whoever has found no foe.</summary>
    const float Barred = .6f;

    public static readonly Knack EachAnother = Aim(Whom.Nearest(Pinches(1)), (move, skill) =>
        skill.At<QorSkillSearchTargetsOneSpawnElement>(From, pinch =>
        {
            // The blow is made first, because Finds needs its name. At level 1 this asks for 4
            // targets, .1 apart.
            Finds(pinch, Falls(move, "Pinch", "Ember", .36f), Pinches(move.Level), .1f);
            pinch.m_MaxLoopSpawnCount = 2;
        }));

    public static readonly Knack PinsAndPulls = Aim(Whom.NearestTwice(ForWholeRow(Pins(1)).Count), (move, skill) =>
        skill.At<QorSkillSearchTargetsSpawnElement>(From, pins =>
        {
            // Share weakens only the first blow. At level 1 the count of 3 becomes 4 pins at .75,
            // so each has .4 * .75 = .3 and all four 1.2, as three full ones would. Pull and Tear
            // below keep their full power at every level.
            var (count, share) = ForWholeRow(Pins(move.Level));
            Finds(pins, At(move, "Pin", "Spark", .4f * share), count, .09f);
            pins.m_2ndSpawnSkillName = At(move, "Pull", "Ring", 1);
            pins.m_2ndSpawnDelayTime = .25f;
            pins.m_2ndSpawnSpecialSkillName = At(move, "Tear", "Crack", 2);
            pins.m_2ndSpawnSpecialSkillRate = 15;
        }));

    /// <summary>They leave their ring one by one, and each falls on another target.</summary>
    public static readonly Knack OnePlanetEach = Aim(Whom.Nearest(Planets), (move, skill) =>
    {
        // Brought once, outside the element: its name alone goes into the list, and all five
        // planets spawn this same skill.
        var planet = Falls(move, "Planet", "Drop", .5f);
        skill.Every<QorSkillAreaTargetElement2>(CompanionMove.CallEvery, Planets, CompanionMove.RainFrom, sky =>
        {
            sky.areaLength = Far;
            sky.generateSkillAssetNames = [planet];
            sky.targetSelectMode = QorSkillAreaTargetElement2.TargetSelectMode.NearToFar;
        });
        // A body grows more than its skills, and the chart opens above it.
        skill.Get<QorSkill2>()!.linkMode = LinkMode.RootTraceModelScale;
        var chart = skill.At<QorSkillModelAnimationElement2>(0, opens =>
        {
            opens.keepTime = 1.2f;
            opens.fadeInTime = .12f;
            opens.stayTime = .85f;
            // Opening, staying and closing take .12 + .85 + .2 = 1.17, just inside the keepTime of
            // 1.2. Lengthen one of them and keepTime must grow too, or the chart is gone before it
            // has faded.
            opens.fadeOutTime = .2f;
        }).From(2.25f);
        // The sky turns above her.
        SkillScore.Model(chart.Object, "Juniper Chart", 1.3f).With<QorObjectRandomRotation>(sky =>
            (sky.axisType, sky.rotationSpeedMin, sky.rotationSpeedMax) = (QorObjectRandomRotation.AxisType.LocalY, 150, 150));
    });

    public static readonly Knack InBundles = Aim(Whom.InTurn(Bundles(1)), (move, skill) =>
        skill.At<QorSkillSearchTargetsSpawnElementRand>(From, straw =>
        {
            // The count grows by one a level from 5 on, while each bundle keeps its .6, so a level
            // adds another blow and not a harder one.
            Finds(straw, Falls(move, "Bundle", "Leaf", .6f), Bundles(move.Level), .08f);
            straw._randRds = 1.2f;
        }));

    /// <summary>
    /// The percentage comes from the two strengths themselves, 1.2 / .9 - 1, or about 33%, so the
    /// words stay true when either is changed.
    /// </summary>
    public static readonly Knack SnipsAhead = Aim(
        Words.Around(("Strikes the {0} nearest foes, and {1}% harder when they are close.", "近い敵{0}体を攻撃。すぐそばの敵には+{1}%。"), Snips(1), EffectWords.Share(Snipped / Sparked - 1)), (move, skill) =>
        skill.Every<Fan>(.17f, Snips(move.Level), From, shears =>
        {
            // Bands run from near to far: up to 3 the snip strikes at full strength, and from
            // there to Beyond the weaker spark falls. Beyond is 22 while the search ends at 11, so
            // a large foe whose edge is at 10 and whose middle is at 13 still has a band.
            Opens(shears, (3, At(move, "Snip", "Spark", Snipped)), (Beyond, Falls(move, "Spark", "Ember", Sparked)));
            shears.targetSelectMode = Fan.TargetSelectMode.NearToFar;
        }).From(Middle));

    public static readonly Knack UpFromTheGround = Aim(Whom.Nearest(Streamers(1)), (move, skill) =>
        skill.Every<QorSkillExTriangleTargetSpawnElement2>(.14f, Streamers(move.Level), From, streamer =>
        {
            // One band is enough, since the blow is the same at any distance; it still ends at
            // Beyond and not at Far, for the sake of large foes.
            Opens(streamer, (Beyond, At(move, "Streamer", "Rise", .75f)));
            streamer.adjustMode = QorSkillExTriangleTargetSpawnElement2.AdjustMode.TargetGround;
            streamer.targetSelectMode = Fan.TargetSelectMode.NearToFar;
        }).From(Middle));

    /// <summary>The next target of the camera is the next one struck.</summary>
    public static readonly Knack LooksAtEach = Aim(Words.Around(("Strikes the {0} nearest foes at their weak spots.", "近い敵{0}体の弱点を攻撃。"), ForWholeRow(Faces(1)).Count), (move, skill) =>
    {
        // Three rows of events share this interval and count: one sets the target, one strikes it,
        // one sounds. They must stay equal, or blows and targets drift apart.
        const float each = .2f;
        var (count, share) = ForWholeRow(Faces(move.Level));
        skill.Every<QorSkillTriangleTargetSetElement>(each, count, From, glass =>
        {
            (glass.targetRange, glass.targetUpAngle, glass.targetDownAngle) = (Far, AllRound, AllRound);
        }).From(Middle);
        // Each blow comes .06 after its target is set: targets at .3, .5, .7 and blows at .36,
        // .56, .76. Without the delay, or with one longer than the interval, a blow could fall on
        // the wrong target.
        skill.Every<QorSkillRunTargetSkillElement>(each, count, From + .06f, tap =>
            (tap.runSkillName, tap.atkPowerRate, tap.hitSkillPosition) = (move.StruckHard, .9f * share * move.Power, HitSkillPos.HitCharacterCenter));
        skill.Every<QorSkillSoundElement2>(each, count, From, tap => tap.audioName = "P_SE_Star_1");
    }) with { FindsWeakSpots = true };

    public static readonly Knack WearsEveryFace = Aim(Whom.Nearest(ForWholeRow(Faces(1)).Count),
        (move, skill) =>
        {
            // At level 1 two faces become four copies at half strength, each with 1.1 * .5 = .55
            // of the move's power.
            var (count, share) = ForWholeRow(Faces(move.Level));
            skill.Every<QorSkillTriangleTargetCopyAvatarElement2>(.15f, count, From, masks =>
            {
                (masks.targetRange, masks.targetUpAngle, masks.targetDownAngle) = (Far, AllRound, AllRound);
                (masks.generateCopyAvatarAssetName, masks.copyAvatarSkillAssetNames) = (move.Own("Copy"), [move.Brings("Mask", .8f, mask =>
                {
                    mask.Motion(0, "attack2", blend: 0);
                    mask.Shows(0, "Puff", Middle);
                    mask.Sound(.2f, "P_SE_Whoosh_1");
                    mask.Strikes(.3f, 1.8f, 1.1f * share * move.Power, move.StruckHard, move.StruckWeak).From(Middle);
                    // The copy turns to its foe at once and in full, well before its blow at .3.
                    mask.At<QorSkillDirectionElement2>(0, look => (look.changeDirMode, look.changeInstant) = (DirMode.TargetEnemy, true));
                    // Paper burns from its thin places on, and so does the face.
                    for (var part = 0; part < 2; part++)
                        mask.At<QorSkillFadeDissolveElement2>(.5f, burns =>
                        {
                            // Burning starts at .5 and takes .28, so it is over at .78, just
                            // before the mask skill ends at .8 and takes its owner, the copy, with
                            // it.
                            burns.dissolveTime = .28f;
                            burns.dissolveShader = Shader.Find("Effect/Dissolve");
                            burns.dissolveTexture = BattleEffects.Thin;
                            burns.dissolveColor = new(1, .6f, .2f);
                            burns.dissolveSize = .12f;
                            // A for loop has one variable for all its turns, and the lambda
                            // captures that variable, not its value. It reads 0 and then 1 only as
                            // long as it is run within its own turn, so do not put it off until
                            // later.
                            burns.targetMaterialIndex = part;
                        });
                }, mask => (mask.hitEnemy, mask.ownerDestroyAtTheEnd) = (true, true))]);
            }).From(Middle);
        }) with
    {
        Needs = _ =>
        [
            UnitRoots.Make("Copy", fights: o =>
            {
                // The copy stands where it is put: a kinematic body without gravity neither falls
                // nor is pushed about by blows.
                o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
                o.With<QorSkillManager2>();
                // Longer than the .8 of the mask skill, which already destroys the copy at its
                // end; this limit matters only for a copy whose skill does not get that far.
                o.With<QorCopyAvatarBattleController2>(copy => copy.maxLifeTime = 1.5f);
            }),
        ],
    };

    public static readonly Knack OnlyTheNearest = Aim(Whom.Nearest(Watered), (move, skill) =>
    {
        // Only the look of the rain: seven bursts from .2 on, just ahead of the first blow. The
        // blows come from the element below.
        skill.Every<QorSkillParticleElement2>(.1f, 7, From - .1f, rain => rain.particleName = BattleEffects.Bundle + ":Drop").From(.5f, 2.5f);
        // Armour would swallow more and weaker drops.
        var drops = 1 + move.Level / 3;
        // The strength of a level is divided among its drops, so a further drop adds none by
        // itself. Level 2 has one drop of 1.0 and level 3 two of .55, together 1.1; each level
        // adds .1 to the sum.
        var power = (.8f + .1f * move.Level) / drops * move.Power;
        skill.Every<QorSkillAreaRangeTargetElement2>(.25f, drops, From, can =>
        {
            (can.hitRadius, can.HitEnemyNum, can.hitSkillPosition) = (7, Watered, HitSkillPos.HitCharacterCenter);
            // Ordinary and critical hits take the same bands: full power up to 3, three quarters
            // up to 9. The last band reaches past the hitRadius of 7, so a foe found near the rim
            // still has one.
            can.generateNormalSkills = can.generateCriticalSkills =
            [
                new() { range = 3, atkPowerRate = power, generateSkillAssetName = move.Struck },
                new() { range = 9, atkPowerRate = .75f * power, generateSkillAssetName = move.Struck },
            ];
        }).From(Middle);
    }) with { Sight = 6 };

    public static readonly Knack DrawsLots = Aim(
        Words.Around(("Shares out {0} blows by lot: one foe may get them all.", "{0}回の攻撃をくじで敵に分ける。1体に集まることもある。"), Lots), (move, skill) =>
        skill.At<Lot>(From, lots =>
        {
            lots.m_IsSearchEnemy = true;
            lots.m_TargetChoiceCount = Lots;
            lots.m_SpawnIntervalTime = .12f;
            // The strengths of the entries below already count how many blows fell together, so
            // the power is not multiplied again.
            lots.isMultiplyAtkPower = false;
            (lots.m_SkillTargetSelector.areaWidth, lots.m_SkillTargetSelector.targetSelectMode, lots.m_SpawnPositionMode) =
                (Far, Select.PerfectRandom, Lot.SpawnPositionMode.Target);
            // As many entries as there are lots; a change to Lots needs a change here. Strength
            // rises faster than the number: 2.1 for two is 1.05 a blow, 3.4 for three about 1.13,
            // and 5 for four 1.25, so a foe who gets them all suffers most.
            lots.m_SpawnAssetDatas = [Luck("One", "Leaf", 1), Luck("Two", "Leaf", 2.1f), Luck("Three", "Ring", 3.4f), Luck("Four", "Confetti", 5)];

            Lot.SpawnAssetData Luck(string name, string effect, float power) =>
                new() { name = At(move, name, effect, power), type = Lot.SpawnAllType.ParallelSkill };
        }));

    /// <summary>The last one is always heads.</summary>
    public static readonly Knack HeadsOrTails =
        Aim(Whom.Nearest(Coins(1)), (move, skill) =>
        {
            const float each = .2f;
            // With three coins the throws come at .3, .5 and .7, and the skill ends at .3 + .2 *
            // 3.5 = 1.0. The time follows the count, so that a higher level does not cut off its
            // last throw.
            var count = move.Number(Coins);
            // Then he bows, and whatever he has not thrown by then never flies.
            skill.Get<QorSkill2>()!.intervalTime = From + each * (count + .5f);
            skill.Every<QorSkillRuncountTargetSpawnElement2>(each, count, From, flip =>
            {
                flip.isEnabledTargetSelector = true;
                flip.setTargetType = QorSkillTargetSpawnElement2.SetTargetType.Transform;
                flip.upRangeAngle = flip.downRangeAngle = AllRound;
                flip.changeOwnerDirection = true;
                // Until the last throw both sides are in the list at the same rate, so a throw is
                // worth (1.7 + .7) / 2 = 1.2 on average. The second group begins at the last throw
                // and holds heads alone.
                flip.spawnAssetGroup = [new() { startRunCount = 1, endRunCount = count, assetList = [Side("Heads"), Side("Tails")] },
                    new() { startRunCount = count, endRunCount = 99, assetList = [Side("Heads")] }];
            }).From(1.3f, .4f);

            QorSkillRuncountTargetSpawnElement2.SpawnAssetList Side(string name) => new() { assetPath = move.Own(name), rate = 1 };
        }) with
        {
            // He has one throw in a wave, and his hardest blow reaches no farther.
            Sight = 6,
            Needs = unit => [.. Sent.Flipped(unit, "Heads", 1.7f), .. Sent.Flipped(unit, "Tails", .7f)],
        };

    public static readonly Knack ToAllSides = Aim(
        Words.Around(("Strikes the {0} nearest foes, and all before and behind them.", "近い敵{0}体と、その前後の敵を攻撃。"), Sparks(1)), (move, skill) =>
        skill.Every<QorSkillAllRangeRotationSpawnElement2>(.08f, move.Number(Sparks), From, sparks =>
        {
            // The name must match the one that Needs gives to Sent.Straight below, which makes the
            // object and holds its strength. The same tie joins Heads, Tails, Jet, Tossed and Copy
            // to their Needs; rename both ends together.
            sparks.spawnAssetNames = [move.Own("Spark")];
            sparks.targetRange = Far;
            sparks.targetSelectMode = QorSkillTriangleRotationSpawnElement2.TargetSelectMode.NearToFar;
        })
            .From(1.3f, .2f)) with { Needs = unit => [.. Sent.Straight(unit, "Spark", .9f)] };

    public static readonly Knack JetAfterJet = Aim(
        Words.Around(("Strikes {0} random foes, and all before and behind them.", "ランダムな敵{0}体と、その前後の敵を攻撃。"), Jets(1)), (move, skill) =>
        skill.Every<QorSkillTriangleRotationSpawnElement2>(.13f, move.Number(Jets) + (move.IsOwn ? 1 : 0), From, jet =>
        {
            jet.spawnAssetNames = [move.Own("Jet")];
            jet.targetRange = Far;
            jet.targetUpAngle = jet.targetDownAngle = AllRound;
            // Unlike the searches from near to far, this one draws at random and passes over those
            // it has already chosen, so that the jets spread out.
            jet.targetSelectMode = QorSkillTriangleRotationSpawnElement2.TargetSelectMode.RandomIgnoreOldSelect;
        })
            .From(2.2f, .2f)) with
            {
                // The whirlpool of its owner reaches less far than the jets.
                Sight = 6,
                Needs = unit => [.. Sent.Straight(unit, "Jet", .8f)],
            };

    public static readonly Knack TossedSoftly = Aim(Whom.AroundOne(Tosses(1)), (move, skill) =>
        // Each takes a share of what is left, which no strength raises: only another one makes a level better.
        skill.Every<QorSkillParabolaSpawnElement2>(.16f, Tosses(move.Level), From, toss =>
        {
            toss.spawnAssetNames = [move.Own("Tossed")];
            toss.vx_ratio = 1 / Sent.Toss;
            toss.small_size_offset = .3f;
            toss.middle_size_offset = .6f;
            toss.large_size_offset = 1;
        }).From(1.4f, .4f)) with { Needs = unit => [.. Sent.Tossed(unit, 1.6f)] };

    /// <summary>
    /// The width of 5 keeps this search close by itself, so a found foe leads straight to the blow
    /// and no measuring is needed.
    /// </summary>
    public static readonly Knack ShutsTheDoor = Branch<QorSkillSearchByTargetSelectorElement>(door => door.m_SkillTargetSelector.areaWidth = 5);

    public static readonly Knack LowersTheBar = Branch<QorSkillSearchTargetByEnemySeartchBoxElement>(_ => { },
        // It finds targets anywhere.
        seesFar: true);

    /// <summary>Words of those with a bar or a door, after what they leave on foes.</summary>
    public static readonly Knack OrGuards = new(Words.Around(
        ("If no foe is near: {0}", "近くに敵がいなければ{0}"), EffectWords.Of(BuffType.ReduceDamage, strength: Barred)));

    // So many at each level.
    static int Pinches(int level) => 3 + level;
    static int Pins(int level) => 2 + level;
    /// <summary>
    /// Whole-number division: levels 1 to 4 give 2, 3, 3, 4, so only even levels add one.
    /// </summary>
    static int Snips(int level) => 2 + level / 2;
    /// <summary>
    /// Both users pass this through ForWholeRow. Levels 1 to 5 therefore all strike four foes, with
    /// shares of .5, .75, .75, 1 and 1, and a fifth foe comes at level 6.
    /// </summary>
    static int Faces(int level) => 2 + level / 2;
    static int Streamers(int level) => 2 + level;
    static int Bundles(int level) => 4 + level;
    /// <summary>
    /// Here odd levels add one: levels 1 to 4 give 3, 3, 4, 4.
    /// </summary>
    static int Coins(int level) => 2 + (level + 1) / 2;
    static int Sparks(int level) => 2 + level / 2;
    /// <summary>
    /// Steps at odd levels like the coins, from 2 at level 1 to 3 at level 3.
    /// </summary>
    static int Jets(int level) => 1 + (level + 1) / 2;
    static int Tosses(int level) => 1 + level;

    /// <summary>
    /// Makes a knack with two outcomes: a heavy blow if the element T finds a foe, a guard if not.
    /// The caller's set touches only what is special to T; the names of the skills are filled in
    /// afterwards, so set cannot choose them.
    /// </summary>
    static Knack Branch<T>(Action<T> set, bool seesFar = false) where T : BranchElement => Aim(SkillPatterns.Widely, (move, skill) => skill.At<T>(.4f, bar =>
    {
        // Whoever is near enough for the blow is also reached by it: with a shorter reach he would neither strike nor guard.
        const float near = 4.6f;
        set(bar);
        // The reach of the blow never drops below 4.6 - .8 = 3.8. A move.Reach of 1 would give 3
        // and is raised to 3.8, while 1.5 gives 4.5 and stays.
        var shuts = move.Brings("Shut", .8f, shut =>
        {
            shut.Shows(.1f, "Wave", Middle, 1.5f);
            shut.Quake(.1f, .3f);
            shut.Sound(.1f, "P_SE_Hit_Heavy_3");
            shut.Strikes(.1f, MathF.Max(3 * move.Reach, near - .8f), 1.5f * move.Power, move.StruckHard, move.StruckWeak).From(Middle, 1.2f);
        }, shut => shut.hitEnemy = shut.hitGimmick = true);
        // Barred is also what OrGuards tells the player, so the words and the guard cannot differ.
        var guards = move.Brings("Bars", .8f, bars =>
        {
            bars.Shows(0, "Rise", Middle);
            bars.Sound(0, "P_SE_Buff");
            bars.At<QorSkillBuffElement2>(0, guard => guard.Lays(BuffType.ReduceDamage, Barred));
        });
        (bar.m_IsGenerateSkillMain, bar.m_GenerateSkillName, bar.m_NoTargetSkillName) = (false, shuts, guards);
        // A search without a limit would send the blow at foes out of reach. So a found foe first
        // leads to a short skill that measures: nearer than 4.6 it strikes, farther off it guards,
        // and it also guards if the target has gone meanwhile.
        if (seesFar)
            bar.m_GenerateSkillName = move.Brings("Measure", .2f, eye => eye.At<QorSkillChangeByDistanceElement>(0, way =>
            {
                // The bar also reaches who stands on a board above him.
                way.m_CheckDistanceMode = QorSkillChangeByDistanceElement.CheckDistanceMode.HorizontalOnly;
                (way.m_DistanceToUseFarSkill, way.m_NearSkillName, way.m_FarSkillName, way.m_NoTargetSkillName) = (near, shuts, guards, guards);
            }));
    })) with { Sight = 4 };

    static Knack Aim(Words note, Action<CompanionMove, SceneObject> moves) => new(note)
    {
        Sight = Far,
        Moves = move =>
        {
            // Laid down before the knack's own events, so that what a knack adds or sets
            // afterwards has the last word.
            move.Skill.Motion(0, "attack3");
            move.Skill.Sound(.15f, "P_SE_Whoosh_1");
            moves(move, move.Skill);
        },
    };

    /// <summary>Blows for each foe of a long row, from the first level on; together they are no harder than the few that the level gives.</summary>
    public static (int Count, float Share) ForWholeRow(int count)
    {
        const int row = 4;
        // A count of 2 gives (4, .5), 3 gives (4, .75) and 6 gives (6, 1). Count times share is
        // thus always the count asked for. The cast to float is needed, since 3 / 4 in whole
        // numbers would be 0 and the blows would do nothing.
        return (Math.Max(count, row), Math.Min((float)count / row, 1));
    }

    static void Finds(QorSkillSearchTargetsSpawnElement all, string skill, int count, float interval)
    {
        // Targets and spawns have the same limit, so a full row of foes gets one blow each.
        all.m_MaxTargetCount = count;
        all.m_MaxSpawnCount = count;
        all.m_SpawnSkillName = skill;
        all.m_SpawnDelayTime = interval;
        (all.m_SkillTargetSelector.areaWidth, all.m_SkillTargetSelector.targetSelectMode) = (Far, Select.NearToFar);
    }

    /// <summary>
    /// Gives any kind of fan the full circle and one entry for each band, in the order given, so
    /// callers list them from near to far. The order in which foes are chosen is left to the
    /// caller. A span lasts only for the call, which is why its bands are copied into an array of
    /// their own.
    /// </summary>
    static void Opens(Fan fan, params ReadOnlySpan<(float Reach, string Skill)> bands)
    {
        (fan.targetRange, fan.targetUpAngle, fan.targetDownAngle) = (Far, AllRound, AllRound);
        fan.useSukaSkill = false;
        fan.generateSkills = new QorSkillTriangleTargetRange[bands.Length];
        for (var i = 0; i < bands.Length; i++)
            fan.generateSkills[i] = new() { range = bands[i].Reach, generateSkillAssetName = bands[i].Skill };
    }

    /// <summary>A blow that begins where its target is.</summary>
    static string At(CompanionMove move, string name, string effect, float power) => move.Brings(name, .7f, skill =>
    {
        skill.Shows(0, effect);
        // The power given is a factor on that of the move, so callers pass only the strength of
        // this blow among its fellows. The strike follows the effect almost at once, as nothing
        // has to fly first.
        skill.Strikes(.04f, 1, power * move.Power, move.Struck, move.StruckWeak);
    }, skill => skill.hitEnemy = true);

    /// <summary>
    /// Like At, but the blow waits until CompanionSkills.Falling, so that the thing is seen to land
    /// before it hurts. A companion with a fall of its own shows that and ignores the thing passed
    /// in; the strike is the same either way.
    /// </summary>
    static string Falls(CompanionMove move, string name, string thing, float power) => move.Brings(name, .8f, skill =>
    {
        // Some companions drop their own thing on each target.
        if (SkillShows.FallsOnEach(move.Unit.Verb))
            SkillShows.PlayFall(skill, move.Unit);
        else
            skill.Shows(0, thing).rotationFix = true;
        skill.Strikes(CompanionSkills.Falling, 1.1f, power * move.Power, move.Struck, move.StruckWeak);
    }, skill => skill.hitEnemy = true);
}
