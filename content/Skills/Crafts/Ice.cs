/*
 * Holds the skills of several fighters who mostly rush, leap or teleport to a foe. For each there
 * are up to three pieces: a Knack with the words and any change to the attack, a method that sets
 * up the battle controller, and a method that yields the templates. A set-up refers to skills by
 * name only, so it has to be used with the method that builds those names for the same unit.
 * GoesHome and Slides are the shared pair for those who dash out and jump back, and Skates and
 * SellsHot change its values after calling it. Effects and blows are separate templates whose
 * times are matched by hand.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using Vantoria.Game.Battle.Families.FrostFair;
using Vantoria.Game.Battle.Units.Traits;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;
using Leap = Vantoria.Game.Battle.Families.FrostFair.Somersaults;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the people of the Frost Fair. Most of them slide.</summary>
internal static class Ice
{
    /// <summary>
    /// Far is the Sight of those who have to notice a foe well before they reach it.
    /// </summary>
    const float Middle = CompanionSkills.Middle, Far = 12;

    /// <summary>How often he gets up who turns over thrice.</summary>
    const int Rising = 2;

    public static readonly Knack VisitsThem =
        new(("On a tap, does so at 1 to 5 foes, one more with each level.", "タップすると、同じ攻撃を1～5体の敵に続ける。レベルごとに1体増える。"));

    public static readonly Knack OneLongLine = new(("Slips behind the nearest foe, and strikes it and all around it.", "いちばん近い敵の後ろへ回り、その敵とまわりを攻撃。"))
        { IsInsteadOfPattern = true, Sight = Far };

    /// <summary>Their classes carry them to a foe, however far away it is.</summary>
    public static readonly Knack RunsToThem = new(Whom.NearestAndAround) { IsInsteadOfPattern = true };

    /// <summary>
    /// The way back that these words promise is set up by GoesHome, with HopsBack as the jump.
    /// </summary>
    public static readonly Knack BurnsHisFingers = new(("Returns to a safe place after each attack.", "攻撃のあと安全な所へ戻る。")) { Sight = Far };

    public static readonly Knack CarvesAnew = new(Lives.FeelsBetter) { Sight = Far, Levels = Lives.BetterByLevel };

    /// <summary>Leaps of ten thousand that are great ones.</summary>
    const int Luck = 1500;

    /// <summary>
    /// Quotes Luck and Rising, which TurnsThrice hands to the controller. Change the constants and
    /// not the words: 1500 of ten thousand is 15 in a hundred.
    /// </summary>
    public static readonly Knack TurnsOver = new(Words.Joined([
        Whom.AtItsWeakSpot, EffectWords.MorePiercingCriticals(Luck), Words.Around(Lives.GetsUpAgain, Rising)]))
        { IsInsteadOfPattern = true, Sight = Far };

    public static readonly Knack OneLargeOne = new(("With the weapon made for her, strikes the nearest foe hard instead, others little.",
        "専用の武器なら、代わりにいちばん近い敵を強く攻撃。ほかの敵には少しだけ。"));

    /// <summary>
    /// Adds a scarf to the ordinary attack at .12 seconds. The Scarf template carries a wire, which
    /// uses Wraps on the foe it hits and Unwraps when it is taken back. Needs builds all three.
    /// </summary>
    public static readonly Knack ScarfHolds = new(("Her scarf also strikes the nearest foe, and picks up things.",
        "マフラーもいちばん近い敵を攻撃し、物を拾う。"))
    {
        Adds = (skill, unit) => skill.At<QorSkillNodeSpawnElement>(.12f, scarf =>
        {
            scarf.spawnAssetNames = [Wards.Own(unit, "Scarf")];
            scarf.targetType = QorSkillNodeSpawnElement.TargetType.DependOnBattleController;
        }).From(1.1f, .3f),
        Needs = unit =>
        [
            Author.Template("Scarf", o =>
            {
                // Neither gravity nor collisions move the carrier.
                o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
                o.With<QorSkillManager2>();
                // The class name is written with its namespace because this class has a method
                // called Lines, which the short name would mean here. The line is woven first, as
                // the controller below takes it as its wire.
                var line = Crafts.Lines.Weave(o.Child("Line"), unit.Name.En);
                o.With<QorWireExBulletBattleController>(scarf =>
                {
                    // The carrier doesn't fly. Reaching the foe is left to the wire, with its own
                    // wireSpeed.
                    scarf.moveType = Flight.MoveType.None;
                    scarf.enterWaitTime = 0;
                    scarf.maxMoveTime = .6f;
                    scarf.exitFadeOutTime = -1;
                    scarf.exitWaitTime = .2f;
                    scarf.myWireScr = line;
                    scarf.wireSpeed = 32;
                    scarf.isItemHit = true;
                    scarf.isUseCoinSearch = true;
                    (scarf.targetHitSkillName, scarf.wireRemoveSkillName) = (Wards.Own(unit, "Wraps"), Wards.Own(unit, "Unwraps"));
                });
            }),
            SkillKit.Skill("Wraps", .5f, skill =>
            {
                skill.Sound(0, "P_SE_Bounce_Felt_1");
                skill.Strikes(.02f, 1.1f, .78f, CommonSkills.Struck).GrowsWithOwner();
            }, skill => skill.hitEnemy = true),
            SkillKit.Skill("Unwraps", .3f, skill => skill.Sound(0, "P_SE_Whoosh_1")),
        ],
    };

    public static readonly Knack ThrowsItOff = new(("No foe strikes back.", "敵に反撃されない。"));

    /// <summary>
    /// Skewers(1) puts 2 into the words, and each level adds one, up to 6 at level 5. Worth and the
    /// fans themselves count with the same method. The attack only spawns the fan of its level, and
    /// the skewers do the striking.
    /// </summary>
    public static readonly Knack OpensHisFan = new(Words.Around(("Strikes all foes in a row ahead {0} times, and once more with each level.",
        "前に並んだ敵をすべて{0}回攻撃。レベルごとに1回増える。"), Skewers(1)))
    {
        Sight = Far,
        Worth = level => Skewers(level),
        Moves = move =>
        {
            move.Skill.Motion(0, "attack2");
            move.Skill.Sound(.1f, "P_SE_Whoosh_1");
            move.Skill.At<QorSkillSphereSpawnElement2>(.1f, fan =>
            {
                // Fans builds "Fan1" to "Fan5", so the level has to lie in that range.
                fan.spawnAssetNames = [move.Own("Fan" + move.Level)];
                fan.isBulletSpawn = true;
                // With no radius the fan appears at the given place and isn't scattered around it.
                fan.radius = 0;
            }).From(1.1f);
        },
    };

    /// <summary>
    /// Sets up the one who teleports to each foe. Whirl builds the four names used here: Whirls for
    /// taps, Storms for the three large slots, IsGone and IsThere for the two ends of the way.
    /// </summary>
    public static void Whirls(QorFateCasterPlayerBattleController unit, UnitDef who)
    {
        unit.tapSkillNames = who.SkillNames("Whirls");
        unit.largeTapSkillNames = who.SkillNames("Storms");
        unit.largeAttackSkillNames = who.SkillNames("Storms");
        unit.leftLargeAttackSkillNames = who.SkillNames("Storms");
        // Another name for the unit's own system, so what is set below belongs to the unit. Fading
        // out, moving and fading in take .12 + .08 + .1 = .3 seconds, which fits into the
        // tapIntervalTime of .4.
        var wind = unit.teleportSys;
        (wind.type, wind.offsetPos) = (QorTeleportSystem.TeleportType.ToTargetWeak, new(0, .3f, -1.6f));
        (wind.startMoveSkillName, wind.endMoveSkillName) = (Wards.Own(who, "IsGone"), Wards.Own(who, "IsThere"));
        (wind.fadeOutTime, wind.teleportTime, wind.fadeInTime) = (.12f, .08f, .1f);
        (unit.tapIntervalTime, unit.endIntervalTime) = (.4f, .5f);
    }

    public static IEnumerable<Template> Whirl(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Whirls", .6f, 1), .. CompanionSkills.Again(unit, "Storms", 1.3f, 1.4f),
        Puffs("IsGone", "P_SE_Whoosh_1"), Puffs("IsThere", "P_SE_Bounce_Felt_1"),
    ];

    public static void Skates(QorFateLancerPlayerBattleController unit, UnitDef who)
    {
        // Has to come first: it sets a search for the landing place behind the fighter, and the
        // lines below replace position and width with ones ahead. Called later, it would undo
        // them.
        GoesHome(unit, who);
        // Behind her foe she has turned round, so home is ahead.
        (unit.Home.landingSearchPos, unit.Home.landingSearchWidth) = (new(0, 4, 5), new(6, -2));
        (unit.m_MoveToOffsetPosition, unit.m_MoveTargetHeight, unit.m_MoveEaseType) = (new(0, .1f, 1.8f), .3f, EaseType.easeInOutQuad);
        (unit.m_WaitTimeAfterDashSkill, unit.m_RollUpTimeDashEnd) = (.1f, 0);
        (unit.m_GaeBolgSkillNames, unit.m_BackWeaponSkillName) = (who.SkillNames(CompanionSkills.OwnTurn), Wards.Own(who, "Rings"));
    }

    /// <summary>
    /// Adds Rings, which Skates names as m_BackWeaponSkillName, to the dash and jump that GoesHome
    /// needs.
    /// </summary>
    public static IEnumerable<Template> Lines(UnitDef unit) =>
    [
        .. Slides(unit),
        SkillKit.Skill("Rings", .6f, skill =>
        {
            skill.Shows(0, "Toll", Middle);
            skill.Sound(0, "P_SE_Bounce_Brass_2");
        }),
    ];

    public static void SellsHot(QorFateAssasinPlayerBattleController unit, UnitDef who)
    {
        // Has to come first, since m_TapDashSkillName below is copied from the m_DashSkillName
        // that this call sets. Called later, it would leave the tap with whatever name was there
        // before.
        GoesHome(unit, who);
        (unit.m_MoveToOffsetPosition, unit.m_MoveTargetHeight, unit.m_MoveEaseType) = (new(0, .2f, -1.4f), 1, EaseType.easeOutQuad);
        (unit.m_TapDashSkillName, unit.m_WaitTimeAfterDashSkill, unit.m_WaitTimeAfterTapDashSkill) = (unit.m_DashSkillName, .1f, .04f);
    }

    /// <summary>
    /// The templates for whoever dashes. GoesHome and Carves both name SetsOff, so each unit set up
    /// by them needs this list, directly or through Lines or Carvings.
    /// </summary>
    public static IEnumerable<Template> Slides(UnitDef unit) =>
    [
        SkillKit.Skill("SetsOff", .8f, skill =>
        {
            skill.Motion(0, "run", WrapMode.Loop);
            skill.Shows(0, "Puff", .1f);
            skill.Sound(0, "P_SE_Whoosh_2");
            // The trail lasts from .05 to .65, just longer than the slowest dash of GoesHome,
            // which takes .6.
            skill.At<QorSkillTrailElement>(.05f, wind => (wind.trailEffectPrefab, wind.linkMode, wind.linkTime) =
                (BattleEffects.Wind(unit.Attribute), QorSkillTrailElement.TrailLinkMode.CenterTrace, .6f));
        }, skill => skill.linkMode = LinkMode.RootTrace),
        Stagecraft.Jumps("HopsBack", "P_SE_Whoosh_1"), Stagecraft.Down(),
    ];

    /// <summary>
    /// Sets up the carver. He doesn't use GoesHome, so the dash skill is named here and no landing
    /// place is set. Carvings builds all the names.
    /// </summary>
    public static void Carves(QorFateShirouPlayerBattleController unit, UnitDef who)
    {
        unit.m_TraceOnSkillName = Wards.Own(who, "Carves");
        unit.m_DashSkillName = Wards.Own(who, "SetsOff");
        unit.m_RegenerateSkillNames = who.SkillNames("Anew");
        unit.m_MoveToOffsetPosition = new(0, .3f, -1.2f);
        unit.m_MoveTargetHeight = 1.4f;
        unit.m_WaitTimeAfterDashSkill = .12f;
        unit.m_MoveSpeed = 22;
        // He strikes only on arrival, because the carving falls where he stands when he raises his knife.
        unit.m_ActionAnimationLength = 0;
    }

    /// <summary>
    /// Chips makes the carving as well as the five Anew skills. The first needs nothing beyond the
    /// common part, the others add healing by level and a glad face.
    /// </summary>
    public static IEnumerable<Template> Carvings(UnitDef unit) =>
    [
        .. Slides(unit), Chips("Carves", .4f, _ => { }),
        .. Enumerable.Range(1, 5).Select(level => Chips("Anew" + level, .45f, skill =>
        {
            skill.At<QorSkillRecoveryElement2>(.1f, better => better.recoveryRitu = Lives.BetterAt(level));
            skill.Face(0, QorAvatar.LooksType.Joy, .6f);
        })),
    ];

    /// <summary>His blow falls where he is when it begins, so he has to be there.</summary>
    public static Leap Thrice =>
        new() { m_DashSkillAnimationLength = .3f, m_WaitTimeAfterDashSkill = .2f, m_RotationAnimationLength = .25f, m_AttackAnimationLength = 0 };

    /// <summary>
    /// Sets up the one who turns over in the air. Somersaults builds TurnsOver, Great and the
    /// skills for getting up.
    /// </summary>
    public static void TurnsThrice(QorFateBerserkerPlayerBattleController unit, UnitDef who)
    {
        Lives.GetsUp(unit.Lives, who, QorReviveController.SpriteRevivalTypes.FateBerserker);
        // One entry for each level, all the same, so he gets up as often at level 1 as at the
        // highest. Set after GetsUp, so this count stands whatever that call puts there.
        unit.Lives.reviveCounts = [.. Enumerable.Repeat(Rising, CompanionSkills.Levels)];
        (unit.m_DashSkillName, unit.enableEscapeCollider) = (Wards.Own(who, "TurnsOver"), true);
        (unit.m_MoveToOffsetPosition, unit.m_MoveTargetHeight, unit.m_MoveEaseType) = (new(0, .2f, -.6f), 5, EaseType.easeInQuad);
        // Thrice makes a new object each time it is read, so a change to one unit's leap doesn't
        // touch another's.
        unit.Leap = Thrice;
        var luck = unit.m_CriticalSystem;
        luck.m_IsPenetration = true;
        luck.m_AddCriticalPower = Luck;
        // Taps and turns share the names of the great blow, but each gets a list of its own.
        luck.m_CriticalTapSkillNames = [.. who.SkillNames("Great")];
        luck.m_CriticalNormalSkillNames = [.. who.SkillNames("Great")];
    }

    public static IEnumerable<Template> Somersaults(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Great", 1.2f, 1.3f),
        SkillKit.Skill("TurnsOver", 1.2f, skill =>
        {
            skill.Motion(0, "charge");
            // He crouches for .2 seconds, then the jump loops for as long as he is in the air.
            skill.Motion(.2f, "jump", WrapMode.Loop);
            skill.Shows(.2f, "Puff", .1f);
            // One whoosh for each of the three turns, .25 apart like m_RotationAnimationLength in
            // Thrice. Change both together.
            foreach (var time in (ReadOnlySpan<float>)[.2f, .45f, .7f])
                skill.Sound(time, "P_SE_Whoosh_3");
            // When somebody else fells the last foe he has nowhere to leap.
            skill.At<QorSkillCancelElement2>(0, end => end.keepTime = 1.2f);
        }, skill => skill.stopAnimationAtTheEnd = true),
        Wards.Shown(unit, "Rises", "P_SE_Bounce_Felt_3", 1, skill => skill.Face(0, QorAvatar.LooksType.Attack, 1)),
        Wards.Leaps(unit, "RisesShown", .9f, 2, 0),
    ];

    /// <summary>
    /// Puts Great into the tap slot and GreatTurn into the other. GreatSnowball builds both for
    /// every level.
    /// </summary>
    public static void Throws(QorFateArcherPlayerBattleController unit, UnitDef who) =>
        (unit.caladbolgSkillNames_Tap, unit.caladbolgSkillNames) = (who.SkillNames("Great"), who.SkillNames("GreatTurn"));

    /// <summary>
    /// Two sets of blows that differ only in strength, .6 for Great and .15 for GreatTurn, and one
    /// picture, GreatShown, used by both.
    /// </summary>
    public static IEnumerable<Template> GreatSnowball(UnitDef unit) =>
    [
        .. LandsOnAll(unit, "Great", .6f), .. LandsOnAll(unit, "GreatTurn", .15f),
        SkillKit.Effect("GreatShown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            score.Piece("Thing", unit.Name.En, 1.9f,
                [new(0, -.4f, 1.4f, .2f), new(.3f, 1, 4.2f, 1, 120), new(.54f, 2.6f, 1.5f, 1, 290), new(.6f, 2.7f, 1.2f, 1.15f, 300),
                    new(.8f, 3, 1.2f, .9f, 330), new(.9f, 3.1f, 1, 0, 340)]);
            score.Play(1);
            BattleEffects.Add(o.Child("Where").At(0, .6f, 2.6f), "Scraps", BattleEffects.Wool, 14, .7f, .6f, p =>
            {
                BattleEffects.Scatter(p, 1.6f, SkillThings.ScrapsOf(unit.Name.En));
                // Holds the scraps back until the ball comes down: the same .55 as lands in
                // LandsOnAll, which can't be read from here, so the two have to be changed
                // together.
                p.StartDelay = .55f;
            });
        }),
    ];

    /// <summary>
    /// Passes on a copy of the unit without its verb, which leaves the definition itself unchanged.
    /// The lambda still sees the unit with its verb, and builds the whole move by hand.
    /// </summary>
    static IEnumerable<Template> LandsOnAll(UnitDef unit, string name, float strength) =>
        CompanionSkills.Again(unit with { Verb = SkillVerb.None }, name, strength, 1.3f, move =>
        {
            const float lands = .55f;
            // Given the full unit and not the copy, so the knacks see its real verb.
            CompanionMove.AddKnacks(move.Skill, unit);
            move.Skill.Motion(0, "attack2");
            move.Skill.Keeps(move.Own("GreatShown"), 1).offsetX = SkillKit.Front;
            move.Skill.Sound(.2f, "P_SE_Whoosh_3");
            move.Skill.Sound(lands, "P_SE_Hit_Heavy_2");
            move.Skill.Quake(lands, .35f);
            // The wide blow, at .6 of the move's power. The narrow one below adds 4.7, .02 seconds
            // later and within .6 of its target, so a foe struck by both takes 5.3 times the
            // power, before other effects.
            move.Skill.Strikes(lands, 3.4f * move.Reach, .6f * move.Power, move.StruckHard, move.StruckWeak).From(Middle, 2.6f);
            // It comes down on one of them: a single foe would take more of the many.
            var under = move.Brings("Under", .4f, core => core.Strikes(.02f, .6f, 4.7f * move.Power, move.Struck, move.StruckWeak),
                core => core.hitEnemy = core.hitGimmick = true);
            move.Skill.StartsAtTarget(lands, under);
        });

    /// <summary>
    /// A chain of names: the fan uses Opens as a skewer appears and Goes as it leaves, Goes spawns
    /// Spit, and Spit is what flies and strikes. Removing one of them breaks those before it.
    /// </summary>
    public static IEnumerable<Template> Fans(UnitDef unit) =>
    [
        .. Enumerable.Range(1, 5).Select(level => Author.Template("Fan" + level, o => Opens(o, unit, Skewers(level)))),
        SkillKit.Skill("Opens", .3f, skill => skill.Sound(0, "P_SE_Bounce_Brass_2")),
        SkillKit.Skill("Goes", .3f, skill =>
        {
            skill.Sound(0, "P_SE_Whoosh_2");
            skill.At<QorSkillSphereSpawnElement2>(0, goes =>
            {
                goes.spawnAssetNames = [Wards.Own(unit, "Spit")];
                goes.isBulletSpawn = true;
                // No scatter, so the shot starts where the skewer was.
                goes.radius = 0;
                // Each from its own place in the fan, and the way that it points.
                goes.inWorldSpace = true;
            });
        }, skill => skill.hitEnemy = true),
        .. Sent.Straight(unit, "Spit", .95f, turnsToNext: true),
    ];

    /// <summary>
    /// The one place that decides the number: 2 at level 1, 6 at level 5. The words, Worth and the
    /// fans all ask here.
    /// </summary>
    static int Skewers(int level) => 1 + level;

    /// <summary>From above his head to behind his knees, and all look at the same foe.</summary>
    static void Opens(SceneObject o, UnitDef unit, int count)
    {
        // Seconds between one skewer and the next, both when they open and when they go. The
        // waiting times below are worked out from it.
        const float next = .05f;
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.With<QorSkillManager2>();
        var root = o.Child("Fan").Transform;
        var things = new QorAvatarNodeDirection[count];
        for (var i = 0; i < count; i++)
        {
            // Shares half a circle among the skewers, at the middle of each share, so none stands
            // exactly at the top or bottom. With two the angles are 45 and 135 degrees: heights of
            // about .85 and -.85, both .64 behind.
            var (sin, cos) = MathF.SinCos((i + .5f) / count * MathF.PI);
            var thing = root.Object.Child("Skewer" + i).At(0, cos * 1.2f, -sin * .9f);
            var model = thing.Child("Model").Scaled(.6f, .6f, .6f);
            model.With<MeshHolder>(holder => holder.SharedMesh = SkillThings.Of(unit.Name.En));
            model.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
            // Kept in the order of the fan from top to bottom, which is also the order of the list
            // that the controller gets.
            things[i] = thing.With<QorAvatarNodeDirection>(aim =>
            {
                aim.baseTransform = root;
                aim.myTransform = thing.Transform;
                aim.rotationSpeed = -1;
            });
            // Hidden once it is complete, so that the fan doesn't stand open before the controller
            // shows its skewers one by one.
            thing.SetActive(false);
        }
        // weaponDirections and weaponUse have to be equally long, one entry for each skewer, which
        // is why both come from count.
        o.With<QorBabyloneExBulletBattleController>(fan =>
        {
            (fan.nodeRoot, fan.weaponDirections, fan.weaponUse) = (root, things, [.. Enumerable.Repeat(true, count)]);
            (fan.weaponSpawnSkillName, fan.weaponRemoveSkillName) = (Wards.Own(unit, "Opens"), Wards.Own(unit, "Goes"));
            fan.weaponAnimationDelay = next;
            fan.weaponMoveAnimationDelay = 0;
            fan.weaponMoveAnimationTime = .15f;
            fan.weaponMoveStartOffset = new(0, 0, -.8f);
            // A target straight ahead needs no aim. Each opens fully before the first one goes.
            (fan.idolSize, fan.weaponEffectRemoveStartTime, fan.weaponRemoveStartTime) = (.25f, .04f, .06f);
            // The outer ones look inwards, or they would miss.
            (fan.weaponRemoveDelayTime, fan.weaponHoseiAngle) = (next, -5);
            // The fan itself stays where it is and has practically no flight: its life is the two
            // waiting times.
            fan.moveType = Flight.MoveType.None;
            fan.maxMoveTime = .02f;
            // Long enough for the last skewer to open: of six it begins at .25 and takes .15, so
            // it is done at .4, and the wait is .5. A fixed time would cut off the larger fans.
            fan.enterWaitTime = next * count + .2f;
            // The last of six goes at .06 + .25 = .31, within the .5 seconds that the fan remains.
            // If it vanished sooner, the last skewers would not be sent.
            fan.exitWaitTime = next * count + .2f;
        });
    }

    /// <summary>
    /// Sets up the one who throws her coat. Coats builds Sheds and OwnSheds.
    /// </summary>
    public static void ThrowsCoat(QorFateSaberPlayerBattleController unit, UnitDef who)
    {
        (unit.alwaysThrows, unit.exculiburSkillNames) = (true, who.SkillNames("Sheds"));
        // One list serves both slots, so tapping makes no difference to the blow here.
        unit.ownTapSkillNames = unit.ownSkillNames = who.SkillNames("OwnSheds");
        (unit.invisibleAirFadeOutTime, unit.winEnableTime) = (.1f, .3f);
    }

    /// <summary>
    /// OwnSheds differs from Sheds in its strength and in a coat one and a half times as large.
    /// Both show the same CoatShown, which Sheds scales.
    /// </summary>
    public static IEnumerable<Template> Coats(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Sheds", 1.15f, 1.2f, move => Sheds(move, 1)),
        .. CompanionSkills.Again(unit, "OwnSheds", 1.4f, 1.6f, move => Sheds(move, 1.5f)),
        SkillKit.Effect("CoatShown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // The first two keys are alike, so nothing changes until .24. The sound in Sheds, at
            // .25, is matched to that moment.
            score.Piece("Thing", unit.Name.En, 1,
                [new(0, 0, .7f, 0), new(.24f, 0, .7f, 0), new(.28f, .3f, 1, 1.1f), new(.5f, 3.6f, 1.9f, 1.7f, 200), new(.62f, 4.4f, 1.2f, 0, 300)]);
            score.Play(.7f);
        }),
    ];

    /// <summary>
    /// Fills the move as usual and lays the flying coat over it. The size changes the picture only,
    /// not the reach of the blow.
    /// </summary>
    static void Sheds(CompanionMove move, float size)
    {
        move.Fill();
        var coat = move.Skill.Keeps(move.Own("CoatShown"), 1);
        (coat.offsetX, coat.size) = (SkillKit.Front, size);
        move.Skill.Sound(.25f, "P_SE_Hit_Critical_1");
    }

    /// <summary>The coat hangs on her shoulders.</summary>
    public static void HasCoat(SceneObject body)
    {
        // Inactive nodes are searched too, and a body without a node called Spine fails here. The
        // child takes its name from the controller's constant, so both sides use the same one.
        var coat = Array.Find(body.GetAllBelow<Transform>(inactive: true),
            node => node.Name == "Spine")!.Object.Child(QorFateSaberPlayerBattleController.Coat);
        var ice = coat.Child("Ice").At(0, .12f, 0).Scaled(.62f, .62f, .62f);
        ice.With<MeshHolder>(holder => holder.SharedMesh = SkillThings.Of("Icicle"));
        ice.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
    }

    /// <summary>
    /// The common part for those who dash to a foe and jump back to a safe place. Callers change
    /// single values afterwards, so it has to be their first call. The unit also needs the
    /// templates from Slides.
    /// </summary>
    static void GoesHome(ThereAndBack unit, UnitDef who)
    {
        unit.m_DashSkillName = Wards.Own(who, "SetsOff");
        (unit.m_DashTimeDistanceMinMax, unit.m_DashTimeMinMax) = (new(2, 14), new(.25f, .6f));
        (unit.Home.safeJumpSkillName, unit.Home.safeJumpEndSkillName) = (Wards.Own(who, "HopsBack"), Wards.Own(who, "Lands"));
        (unit.Home.safeJumpWait, unit.Home.safeJumpTime, unit.Home.safeJumpHeight) = (.05f, .45f, 2);
        (unit.Home.landingSearchPos, unit.Home.landingSearchHeight, unit.Home.landingSearchWidth) = (new(0, 4, -3), 20, new(-7, 2));
    }

    static Template Puffs(string name, string sound) => SkillKit.Skill(name, .4f, skill =>
    {
        skill.Shows(0, "Puff", Middle);
        skill.Sound(0, sound);
    });

    /// <summary>
    /// The knife work shared by the carving and the healing: one movement, a puff and three knocks.
    /// The last knock is at .3, so a shorter skill would lose it. What more adds is timed from the
    /// same start.
    /// </summary>
    static Template Chips(string name, float seconds, Action<SceneObject> more) => SkillKit.Skill(name, seconds, skill =>
    {
        skill.Motion(0, "attack3");
        skill.Shows(.1f, "Puff", Middle, .6f);
        foreach (var time in (ReadOnlySpan<float>)[.05f, .18f, .3f])
            skill.Sound(time, "P_SE_Bounce_Wood_1");
        more(skill);
    });
}
