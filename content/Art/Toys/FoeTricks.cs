using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.Trades;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Toys;

/// <summary>Which enemies dodge, count, harden or get up again. Without a trick of its own an enemy only bears and strikes.</summary>
internal static partial class FoeTricks
{
    const string Clink = CommonSkills.Foes + ":Clink", Hop = CommonSkills.Foes + ":Hop", Rises = CommonSkills.Foes + ":Rises",
        Cracks = CommonSkills.Foes + ":PartBreaks";

    /// <summary>One of so many blows misses soap, and a draught.</summary>
    public const int Soapy = 3, Draughty = 5;

    /// <summary>Blows that patches stop, and that run off an umbrella.</summary>
    public const int Patches = 2, RunOff = 2;

    /// <summary>How many times as much flames hurt tin.</summary>
    public const int Bends = 3;

    /// <summary>Seconds for which butter stays soft: they run on while the player aims.</summary>
    const float Soft = 40;

    /// <summary>Against whom some companions are stronger.</summary>
    static readonly (UnitFeature Mark, string[] Models)[] prey =
    [
        // The song about the coats that were never collected.
        (UnitFeature.Douwa, ["P_Muff", "P_OldMuffler", "P_EndlessScarf", "P_LockKeepersCoat", "P_CoatWithTooManySleeves"]),
        (UnitFeature.Zedure, ["P_Reedling", "P_Siltback", "P_ClimbingFrog", "P_TinMinnow", "P_BroodingHush"]),
        (UnitFeature.ReZero, ["P_DoorDraught", "P_StoveDoor", ManySleeves, "P_Drumskin"]),
        (UnitFeature.Inucurry, ["P_Scribble"]),
        (UnitFeature.Lilith, ["P_Wickmoth", "P_LampMoth", "P_Sootwing"]),
    ];

    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> all = new()
    {
        ["P_Sockling"] = Is<QorRevivalEnemyBattleController>(sock =>
        {
            // At most levels it has one clean side left; later on, two.
            sock.m_StatusRankDatas = [.. Enumerable.Range(1, 15).Select(level =>
                new QorRevivalEnemyBattleController.StatusRankData { RevivalCount = level < 6 ? 1 : 2, RevivalValue = 60 })];
            sock.m_ReviveController.m_RevivalSkillName = Rises;
            sock.m_ReviveController.m_SpriteRevivalType = QorReviveController.SpriteRevivalTypes.Common;
        }),
        // Flies up and down while the player aims.
        ["P_Wickmoth"] = Is<QorEnemyBattleController2>(moth => (moth.isMoveEnemy, moth.endY, moth.moveSpeed) = (true, .7f, 16)),
        ["P_LampMoth"] = Is<QorEnemyBattleController2>(moth => (moth.isMoveEnemy, moth.endY, moth.moveSpeed) = (true, .7f, 16)),
        ["P_Soapling"] = Is<QorAvoidableEnemyBattleController>(soap =>
        {
            (soap.m_DefBlockPower, soap.blockedSkillName) = (Chance.Sure / Soapy, Hop);
            // Mushrooms only stand where it keeps the grass wet.
            soap.Object.With<QorFairyBarrierData>();
        }),
        ["P_Sidler"] = Is<QorBackPositionEnemyBattleController>(curtain => StepsBack(curtain.m_BackPositionOverLine)),
        ["P_Stairling"] = Is<QorStepGutsEnemyBattleController>(stairs =>
        {
            stairs.GutsHpRate = [66, 33];
            stairs.MutekiTime = .4f;
            stairs.MutekiStartSkillName = Hop;
            stairs.MutekiDamageSkillName = Clink;
        }),
        ["P_Nutling"] = Is<QorClashEnemyBattleController>(HasShell),
        ["P_Rootling"] = Is<QorClashEnemyBattleController>(HasShell),
        ["P_BrickHeap"] = Is<QorTowerCollapseDamageOneEnemyBattleController>(),
        ["P_ChessPebble"] = Is<QorCheckerKingEnemyBattleController>(),
        ["P_Butterball"] = Is<QorSoftEnemyBattleController>(butter =>
        {
            (butter.nankaCountList, butter.NankaTime) = ([.. Enumerable.Range(1, 15).Select(level => 2 + level / 4)], Soft);
            (butter.MutekiDamageSkillName, butter.NankaStartSkillName, butter.NankaEndSkillName) = (Clink, Cracks, Hop);
        }),
        // Flames melt the cream; water only makes it wet.
        ["P_LayerCake"] = Is<QorExAttributeAndRevivalBattlteController>(cake =>
        {
            cake.resistGoo = 100;
            cake.resistChoki = 150;
            cake.resistPar = 0;
            cake.noDamageSkillName = Clink;
        }),
        // The drum begins.
        ["P_Drumskin"] = Is<QorHitSkillOnlyEnemyBattleController>(drum =>
        {
            drum.MutekiDamageSkillName = Clink;
            Opens(drum, CommonSkills.Foes + ":DrumRoll");
        }),
        ["P_SkittleKing"] = Is<QorCheckerKingEnemyBattleController>(king => king.aloneSkillName = CommonSkills.Foes + ":Totters"),
        ["P_BigTop"] = Is<QorDreamCircusTentEnemyBattleController>(),
        ["P_NaptimeCat"] = Is<QorCheshireCatEnemyBattleController>(cat =>
        {
            cat.m_StatusRankDatas = [new() { awakeTime = TrickSkills.Awake, minSleepTime = 8, maxSleepTime = 14 }];
            (cat.revengeSkillName, cat.targetType) = (CommonSkills.Foes + ":Scratch", [UnitType.Player]);
            (cat.awakeAnimetionMotionName, cat.sleepingAnimetionMotionName) = ("idle", "sleep");
            cat.awakeMotionSkillName = CommonSkills.Foes + ":OpensEyes";
            cat.akubiMotionSkillName = CommonSkills.Foes + ":Yawn";
            cat.sleepingMotionSkillName = CommonSkills.Foes + ":Sleep";
            cat.signSleepingMotionSkillName = CommonSkills.Foes + ":Yawn";
        }),
        // Half unravelled it throws everything at once, and a sleeve that is off stamps no more.
        ["P_LockKeepersCoat"] = Is<QorExEnemyBattleController2>(coat =>
        {
            string[] habits = [.. FoeSkills.Names("P_LockKeepersCoat")];
            coat.exNormalSkillSets =
            [
                new()
                {
                    aiSet = [new() { aiType = EnemyAI.HpLessPercent, aiParameter = 50 }],
                    skillSelectMode = QorExNormalSkillSet.SkillSelectMode.Random2,
                    normalSkillSets = [Row(habits[1], habits[0]), Row(habits[2])],
                },
                new() { normalSkillSets = [.. habits.Select(habit => Row(habit))] },
            ];
            coat.exSwitchSkillSets = [new()
            {
                skillSwitchType = EnemyAI.PartsBreake,
                skillSwitchParameter = 1,
                skillSwitchBefore = habits[1],
                skillSwitchAfter = habits[2],
            }];
        }),
        // Smoke closes again, however much of it a blow would take.
        ["P_Snuffer"] = Is<QorEnemyBattleController2>(smoke => smoke.Object.With<QorReducePercentDamageData2>(part =>
            (part.reduceRate, part.targetTypes) = (.5f, [PercentDamageType.MaxHP, PercentDamageType.NowHP]))),
        // It has so many hit points only because nobody may beat it: poison would count a thousand times as much as any blow. The party's own blows
        // that take a share are weighed by strength.
        ["P_OldThickcap"] = Is<QorEnemyBattleController2>(cap => cap.Object.With<QorReducePercentDamageData2>(part =>
            (part.reduceRate, part.ignoreBuffType) = (1f / Visitors.Thickcap.HpTimes, [BuffType.None]))),
        // Under its muffs the loudest knocks are less loud.
        ["P_TheGreatHush"] = Is<QorEnemyBattleController2>(hush =>
        {
            hush.Object.With<QorReduceCriticalData>(muffs =>
            {
                muffs.m_ReduceCriticalType = QorReduceCriticalData.ReduceCriticalTypes.AllCritical;
                muffs.m_ReduceRate = .3f;
            });
            // The player can't skip its entrance.
            hush.Object.With<NonStopEnterComponent>(comes => comes.isWaitEnter = true);
        }),
        // No blow finds a soft spot in thick clay: a critical one is worth as much as any other, and never less.
        ["P_Claybell"] = Is<QorEnemyBattleController2>(bell => bell.Object.With<QorReduceCriticalData>(clay =>
            (clay.m_ReduceCriticalType, clay.m_ReduceRate) = (QorReduceCriticalData.ReduceCriticalTypes.AllCritical, .33f))),
        // It turns small circles in the smoke, where others see nothing, and answers only while its feathers stand up.
        ["P_Sootwing"] = Is<QorEnemyBattleController2>(wing =>
        {
            wing.isMoveEnemy = true;
            wing.moveEnemyType = MoveEnemyType.Rotate;
            wing.isReverseRotate = true;
            wing.rotateRadius = .4f;
            wing.moveSpeed = .8f;
            wing.Object.With<QorResistBuffData>(eyes => eyes.m_ResistDatas = [new() { m_TargetBuffType = BuffType.Darkness, m_ResistRate = 100 }]);
            wing.Object.With<QorRevengeSystemComponent>(soot =>
            {
                soot.revengeSkillName = CommonSkills.Foes + ":ShakesSoot";
                soot.targetType = [UnitType.Player];
                soot.isMainSkill = true;
                soot.m_CannotUseCounterByBuffTypes = [.. Lives.Held];
            });
        }),
        // While it listens, every blow comes back.
        ["P_LostEcho"] = Is<QorEnemyBattleController2>(echo => echo.Object.With<QorRevengeSystemComponent>(answer =>
            (answer.revengeSkillName, answer.targetType, answer.isMainSkill, answer.m_CannotUseCounterByBuffTypes) =
                (CommonSkills.Foes + ":Answers", [UnitType.Player], true, [.. Lives.Held]))),
        ["P_ClimbingFrog"] = Is<QorOdateButaEnemyBattleController2>(frog => frog.treeHeigth = 1.45f),
        // Silt takes up any poison, and does well on it.
        ["P_Siltback"] = Is<QorEnemyBattleController2>(silt =>
        {
            silt.isAbsorptionDeBuf = true;
            silt.AbsorptionDeBufType = BuffType.Poison;
            silt.AbsorptionAfterSkillName = CommonSkills.Foes + ":Mended";
        }),
        ["P_LastStitch"] = Is<QorNeedFinishBlowEnemyBattleController>(button =>
        {
            (button.MutekiDamageSkillName, button.CrisisEffectSkillName) = (Clink, CommonSkills.Foes + ":Dangles");
            HangsByAThread(button);
        }),
        ["P_Muff"] = Is<QorGuardGimmickBattleController>(muff =>
        {
            muff.guardHitSkillName = CommonSkills.Foes + ":Warmed";
            muff.guardBuffDamageSkillName = Clink;
            muff.buffSphereRadius = 8;
            muff.buffAtkPowerRate = .35f;
            // Warm hands are not warmed themselves: felling the muff first makes the others easier.
            muff.ignoreEnemyIds = [World.Enemies.Muff.Id];
            // A muff is only a seam to them.
            muff.weakJobIDArray = [.. WhoKnow(World.Craft.Sewing).Select(job => (int)job)];
        }),
    };

    /// <summary>Of the planets, and behind the last waves.</summary>
    static readonly Dictionary<string, Action<SceneObject, Action<QorEnemyBattleController2>>> beyond =
        new([.. Latecomers, .. Below, .. Yarn, .. Quarry, .. Burrow, .. Tides]);

    public static void Add(SceneObject o, string name, Action<QorEnemyBattleController2> common)
    {
        foreach (var (mark, models) in prey)
            if (models.Contains(name))
                common += foe => foe.unitFeature |= mark;
        if (all.TryGetValue(name, out var add) || sticky.TryGetValue(name, out add) || hushed.TryGetValue(name, out add)
            || visiting.TryGetValue(name, out add) || quilted.TryGetValue(name, out add)
            || followers.TryGetValue(name, out add) || lodgers.TryGetValue(name, out add) || cousins.TryGetValue(name, out add)
            || sought.TryGetValue(name, out add) || beyond.TryGetValue(name, out add))
            add(o, common);
        else
            o.With(common);
    }

    /// <summary>It clinks under most blows; some go right through.</summary>
    static void HasShell(QorClashEnemyBattleController foe) =>
        (foe.MutekiDamageSkillName, foe.ThroughSkillName, foe.GaugeBreakSkillName) = (Clink, CommonSkills.Foes + ":Through", Cracks);

    /// <summary>Blows set it swinging, the wider the more of the thread is gone. Once that is cut, it falls.</summary>
    static void HangsByAThread(QorEnemyBattleController2 foe)
    {
        var body = foe.Object.Get<RigidBody>()!;
        (body.IsKinematic, body.Mass, body.Freeze) = (false, 3, Freeze.PositionX | Freeze.RotationX | Freeze.RotationY | Freeze.RotationZ);
        foe.Object.With<SpringJoint>(thread => (thread.Spring, thread.Damper) = (16, .4f));
        foe.damageSpringJoint = true;
        foe.minSpringPower = 2;
        foe.recoverySpringPower = 3;
        foe.normalDamageSkillName = CommonSkills.Foes + ":Swings";
    }

    static QorExNormalSkills Row(params string[] skills) => new() { normalSkills = skills };

    static Action<SceneObject, Action<QorEnemyBattleController2>> Is<T>(Action<T>? trick = null) where T : QorEnemyBattleController2, new() =>
        (o, common) => o.With<T>(foe =>
        {
            common(foe);
            trick?.Invoke(foe);
        });
}
