/*
 * Builds the table of the first companions, and holds the methods that fit a battle controller to
 * one of them. The table keeps only references to these methods; each takes a unit and its
 * UnitDef, and writes skill names, counts and delays into the unit's fields. Grown can take a
 * second method, which fills the data of the evolved weapon, so Stings goes with StingsTwice and
 * WearsATree with GrowsThicker. A row without Plays is data alone. PricksGiants serves several
 * companions, one of them in the Hedges.
 */
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;
using ShotUIType = Vantoria.Game.Battle.Hud.Aiming.QorBattleShotUIManager.ShotUIType;

namespace Vantoria.Content.World.Families;

/// <summary>The first companions of the isles.</summary>
internal static class Isles
{
    /// <summary>
    /// The numbers run from 1 to 34 without a gap, and no guest family here repeats one. Names are
    /// pairs of English and Japanese, and the English one is more than a label: Folds and
    /// SplashesBack pass it on to Wards.Surround. The type given to By, Grown or Armed must fit the
    /// first parameter of the method beside it, or the row does not compile. Methods such as
    /// Callers.Sails or Lives.Dances stand in for one written below when the setup lives with its
    /// skills.
    /// </summary>
    public static readonly Family Family = new("Isles",
    [
        new(1, ("Tam", "タム"), ("Ferry lad", "渡しの子"), Water, 0, Even, ("Ferry Pole", "渡しの竿"), ("Long Push", "ひと押し"), Shove),
        new(2, ("Brisa", "ブリサ"), ("Kite maker", "凧作り"), Wood, 0, Swift, ("Kite Reel", "凧の糸巻き"), ("Upwind", "風のぼり"), Leap),
        new(3, ("Odo", "オド"), ("Stone mason", "石工"), Wood, 0, Tough, ("Mason's Mallet", "石工の木槌"), ("Dry Wall", "空積み"), Wall),
        new(4, ("Pell", "ペル"), ("Wick trimmer", "灯心切り"), Flame, 0, Even, ("Wick Shears", "灯心ばさみ"), ("Snip and Spark", "火花切り"),
            Blast) { CallTurns = 6 },
        new(5, ("Sorrel", "ソレル"), ("Herb cook", "薬草の料理人"), Wood, 1, Tough, ("Soup Ladle", "スープのおたま"),
            ("Second Helping", "おかわり"), Heal) { Knows = Craft.Stoking, CallTurns = 6, Plays = Grown<QorEvolvedPlayerBattleController>() },
        new(6, ("Quill", "クイル"), ("Letter runner", "文の走り手"), Water, 1, Swift, ("Post Horn", "郵便らっぱ"), ("Express", "速達"), Line)
        {
            Plays = By<QorFlightPlayerBattleController>(Posts),
            MoreSkills = RoleSkills.Letters,
        },
        new(7, ("Hazel", "ヘーゼル"), ("Hoop roller", "輪回し"), Wood, 1, Even, ("Willow Hoop", "柳の輪"), ("Rolling Ring", "ころがる輪"), Ring, Roll)
        {
            Plays = By<QorTeraReveduzidBattleController>(BodyParts.Swings),
            MoreSkills = BodyParts.Hoops,
        },
        new(8, ("Dunnock", "ダノック"), ("Roof thatcher", "屋根ふき"), Wood, 0, Tough, ("Roof Ladder", "屋根ばしご"),
            ("Falling Straw", "わらの雨"), Rain) { CallTurns = 5 },
        new(9, ("Ember", "エンバ"), ("Kiln tender", "窯番"), Flame, 1, Strong, ("Fire Poker", "火かき棒"),
            ("Open the Kiln", "窯開き"), Blast) { Knows = Craft.Stoking },
        new(10, ("Rill", "リル"), ("Well keeper", "井戸守り"), Water, 1, Even, ("Well Bucket", "井戸の桶"), ("Draw Water", "水くみ"), Pull),
        new(11, ("Barley", "バーリー"), ("Drum baker", "太鼓のパン屋"), Flame, 2, Tough, ("Bread Drum", "パンの太鼓"), ("Crust Beat", "皮のひびき"), Ring, Roll)
        {
            Knows = Craft.Stoking,
            Plays = Grown<QorAssaultCaptainPlayerBattleController>(BakesAWall),
            MoreSkills = Walls.Loaves, Treat = 4,
        },
        new(12, ("Wren", "レン"), ("Bell ringer", "鐘つき"), Wood, 2, Swift, ("Hand Bell", "手持ちの鐘"), ("Clear Note", "澄んだ音"), Ring, Deal)
        {
            Choice = ShotUIType.SkillSwitch,
            Plays = Grown<QorHawkManPlayerBattleController>(RingsOneOfThree, RingsTheGreatOne),
            MoreSkills = ByChoice.Bells,
        },
        new(13, ("Cobb", "コブ"), ("Cart pusher", "荷車押し"), Wood, 2, Tough, ("Cart Shaft", "荷車の柄"), ("Downhill", "坂下り"), Line)
        {
            Plays = Grown<QorKnightPlayerBattleController>(Leaps.WithTheCart, Leaps.CrushesGiants),
            MoreSkills = Leaps.Carts,
        },
        new(14, ("Sedge", "セッジ"), ("Reed weaver", "葦編み"), Water, 2, Even, ("Weaving Hook", "編み鉤"), ("Fine Mesh", "細かい網"), Pull)
        {
            Plays = By<QorRozorizPlayerBattleController2>(Lines.Hooks),
            MoreSkills = Lines.SwingsAndNets,
        },
        new(15, ("Linnet", "リネット"), ("Song seller", "歌売り"), Flame, 1, Swift, ("Song Sheets", "歌の紙束"), ("Catchy Tune", "耳に残る歌"),
            Homing) { CallTurns = 5 },
        new(16, ("Marl", "マール"), ("Clay thrower", "ろくろ師"), Wood, 1, Strong, ("Clay Ball", "土の玉"), ("Off the Wheel", "ろくろ飛ばし"), Blast),
        new(17, ("Tansy", "タンジー"), ("Charm folder", "お守り折り"), Flame, 2, Slow, ("Folded Charm", "折り守り"), ("Hush a While", "しばしの静けさ"), TimeStop, Still)
        {
            Plays = By<QorOnmyoujiPlayerBattleController2>(Folds),
            MoreSkills = Wards.Charms,
        },
        new(18, ("Juniper", "ジュニパ"), ("Star reader", "星読み"), Water, 2, Slow, ("Star Chart", "星の図"), ("Shooting Stars", "流れ星"), Rain, Orbit)
        {
            CallTurns = 6,
            Plays = Grown<QorAstrologerPlayerBattleController>(ReadsStars, ReadsAllSkies),
            MoreSkills = Callers.Planets,
        },
        new(19, ("Moss", "モス"), ("Frog friend", "蛙の友"), Water, 2, Even, ("Lily Pad", "睡蓮の葉"), ("Big Hop", "大きなひと跳び"), Leap,
            Drop) { Plays = By<QorKappaBattleController>(BodyParts.Throws) },
        new(20, ("Bracken", "ブラッケン"), ("Shield carver", "盾彫り"), Wood, 2, Tough, ("Oak Shield", "樫の盾"), ("Standing Oak", "立つ樫"), Wall)
        {
            Plays = Grown<QorPaladinPlayerBattleController>(WearsATree, GrowsThicker),
            MoreSkills = Walls.Barks,
            Body = Walls.PutsOnTree,
        },
        new(21, ("Flint", "フリント"), ("Spark smith", "火花鍛冶"), Flame, 2, Strong, ("Spark Hammer", "火花の槌"), ("Shower of Sparks", "火花の雨"), Rain)
        {
            Knows = Craft.Stoking,
            Plays = Grown<QorMechanicEVPlayerBattleController>(FallsApart),
            MoreSkills = Lives.Mends,
        },
        new(22, ("Otter", "オッタ"), ("Raft racer", "いかだ乗り"), Water, 2, Swift, ("Raft Paddle", "いかだの櫂"), ("White Water", "早瀬"), Line)
        {
            Plays = By<QorAcceleratorPlayerBattleController2>(SplashesBack),
            MoreSkills = Wards.Splashes,
        },
        new(23, ("Yarrow", "ヤロウ"), ("Shadow player", "影絵師"), Wood, 3, Slow, ("Shadow Lamp", "影絵の灯"), ("Borrowed Shapes", "借りた形"), Homing, Summon)
        {
            Plays = Grown<QorNecromancerPlayerBattleController>(Callers.StepOut),
            MoreSkills = Callers.Shadows,
        },
        new(24, ("Thistle", "シスル"), ("Thorn fencer", "とげの剣士"), Wood, 3, Strong, ("Thorn Foil", "とげの細剣"), ("One Fine Cut", "ひとすじの技"), Line)
        {
            Plays = Grown<QorKengouPlayerBattleController>(Stings, StingsTwice),
            MoreSkills = Thorns.Of,
            Body = Thorns.HasOdds,
        },
        new(25, ("Copper", "コッパー"), ("Coin flipper", "コイン投げ"), Flame, 2, Even, ("Lucky Copper", "幸運の銅貨"), ("Heads or Tails", "裏か表か"), Blast, Drop)
        {
            Plays = By<QorGamblerPlayerBattleController2>(Luck.Spins),
            MoreSkills = Luck.Reels,
        },
        new(26, ("Larch", "ラーチ"), ("Tool trader", "道具の商人"), Wood, 2, Even, ("Folding Ruler", "折り尺"), ("Everything Must Go", "大安売り"), Rain, Close)
        {
            Plays = Grown<QorWeaponDealerPlayerBattleController>(OpensHisPack),
            MoreSkills = Callers.Tools,
        },
        new(27, ("Swift", "スウィフト"), ("Roof leaper", "屋根跳び"), Water, 3, Swift, ("Chimney Rope", "煙突の綱"), ("From the Gable", "屋根の上から"), Leap)
        {
            Plays = Grown<QorCyberHeroPlayerBattleController>(Leaps.FromRoofToRoof),
            MoreSkills = Leaps.Roofs,
        },
        new(28, ("Fennel", "フェンネル"), ("Step dancer", "足ぶみの踊り手"), Flame, 2, Strong, ("Clapper Shoes", "鳴り靴"), ("All Together", "みんなで"), Ring, Guard)
        {
            Plays = Grown<QorOuenBanchoPlayerBattleController>(Lives.Dances),
            MoreSkills = Lives.Steps,
        },
        new(29, ("Bramble", "ブランブル"), ("Hedge giant", "生け垣の大男"), Wood, 3, Tough, ("Hedge Roller", "生け垣の丸太"), ("Make Way", "道をあけて"), Shove, Guard)
        {
            Plays = Armed<QorBehemothPlayerBattleController2>(StandsBehindHurdles),
            MoreSkills = Wards.Hurdles,
        },
        new(30, ("Kestrel", "ケストレル"), ("Sail pilot", "帆の操り手"), Water, 3, Swift, ("Sail Boom", "帆桁"), ("Tailwind", "追い風"), Line)
        {
            Plays = By<QorPilotPlayerBattleController2>(Sails),
            MoreSkills = RoleSkills.Sails,
        },
        new(31, ("Tallow", "タロウ"), ("Night candle", "夜の灯"), Flame, 3, Slow, ("Long Candle", "長いろうそく"), ("Warm Dark", "あたたかな闇"), Poison)
        {
            Plays = Grown<QorNightStarPlayerBattleController>(Gathers, BurnsHigh),
            MoreSkills = Callers.Lights,
        },
        new(32, ("Reed", "リード"), ("Flute teacher", "笛の先生"), Water, 2, Even, ("Reed Flute", "葦笛"), ("First Lesson", "はじめの稽古"), Heal, Deal)
        {
            CallTurns = 6,
            Plays = Grown<QorIemotoPlayerBattleController>(Lives.Teaches, Lives.TeachesMore),
            MoreSkills = Lives.Lessons,
        },
        new(33, ("Gorse", "ゴース"), ("Door guard", "門番"), Flame, 2, Tough, ("Door Bar", "かんぬき"), ("Closed Today", "本日休み"), Shove)
        {
            Plays = By<QorDidaziPlayerBattleController2>((unit, who) => Wards.StandsBehind(unit.Door, who)),
            MoreSkills = Wards.Doors,
        },
        new(34, ("Pike", "パイク"), ("Moon skipper", "月の船長"), Water, 3, Strong, ("Moon Anchor", "月の錨"), ("High Tide", "満ち潮"), Pull)
        {
            Plays = Grown<QorSPiratePlayerBattleController>(Callers.Sails, FliesTheMoon),
            MoreSkills = Callers.Stars,
            Body = Callers.IsLuckier,
        },
    ]);

    /// <summary>
    /// Does three things for Barley: it places the loaves, sets up the field that they form, and
    /// times his jump and crossing. unit.wall must exist before this runs, as its step is written
    /// directly.
    /// </summary>
    static void BakesAWall(QorAssaultCaptainPlayerBattleController unit, UnitDef who)
    {
        // The name is a fixed text, so it does not follow when the companion is renamed, unlike
        // the name that Folds passes.
        Wards.Surround(unit.Object, unit.wall, "Barley loaf", .34f, 1.35f, 0, from: 45);
        // Written after Surround, which receives the same wall, so this step holds whatever
        // Surround has set.
        unit.wall.archStep = 45;
        Walls.Build(unit.ATFieldSys, who, Walls.Many);
        // A rate, where the tree of Bracken has plain numbers, 20 and 40, as its limits.
        unit.FieldLimitDamageRate = .04f;
        // Tap and turn open with the same skill. Own gives the one name that these fields take,
        // while the hits below take whole lists from SkillNames.
        unit._shinTapOpeningSkillName = unit._shinNormalOpeningSkillName = Wards.Own(who, "Rolls");
        (unit._shinCrossHitSkillNames, unit._shinMissileSkillNames) = (who.SkillNames("Cross"), who.SkillNames("Beat"));
        // The waits for tap and normal are equal in pairs, .3 before the jump and .12 before the
        // crossing, so both ways of attacking keep one rhythm. Change both numbers of a pair to
        // keep it so.
        unit._jumpBeforeWaitTap = .3f;
        unit._jumpBeforeWaitNormal = .3f;
        unit._jumpTargetHeight = 7;
        unit._jumpMoveTime = .35f;
        unit._crossMoveBeforeWaitTap = .12f;
        unit._crossMoveBeforeWaitNormal = .12f;
        unit._crossMoveTime = .3f;
        unit._crossMoveAfterWait1 = .1f;
        (unit._crossLen, unit._downMoveTime) = (13, .4f);
    }

    /// <summary>
    /// Gives Bracken his bark and the tree that he unites with. The unit knows the tree by the node
    /// name in Walls.Tree, and its attack, its damage and its win each have a skill of their own.
    /// The trunk is built here as a child of the unit, because blows need something larger to hit
    /// than the companion himself.
    /// </summary>
    static void WearsATree(QorPaladinPlayerBattleController unit, UnitDef who)
    {
        // Added without a setup, so the component keeps its own defaults.
        unit.Object.With<QorReduceCriticalData>();
        unit.addBlockPower = 1500;
        Wards.Surround(unit.Object, unit.wall, "Bracken bark", .36f, 1.75f, 30);
        Walls.Build(unit.ATFieldSys, who, 5);
        // The Shin values are double the plain ones, 40 to 20 for the limit and 2 to 1 for the
        // count, while the waiting time is 1 for both. Keep the pairs in proportion when one of
        // them changes.
        unit.ATLimitDamage = 20;
        unit.ShinATLimitDamage = 40;
        unit.ATAddCount = 1;
        unit.ShinATAddCount = 2;
        (unit.WaitAddTime, unit.ShinWaitAddTime) = (1, 1);
        (unit.unionAttackSkillNames, unit.unionNodeName) = (who.SkillNames("Fells"), Walls.Tree);
        (unit.unionDamageSkillName, unit.unionWinSkillName) = (Wards.Own(who, "Creaks"), Wards.Own(who, "Rustles"));
        // It has no collider for units, but blows hit all of it.
        unit.unionColliders = [unit.Object.Child("Trunk").On((int)Layer.Player).With<CapsuleCollider>(trunk =>
        {
            // The capsule is 2.2 wide and 3.2 high. With its centre at 1.6, half of the height, it
            // reaches from 0 to 3.2 and so stands on the origin of its node. A new height needs a
            // new centre, or the trunk sinks or floats.
            trunk.Radius = 1.1f;
            trunk.Height = 3.2f;
            trunk.Center = new(0, 1.6f, 0);
            // A trigger pushes nothing away, so the trunk does not block other bodies.
            trunk.IsTrigger = true;
        })];
    }

    /// <summary>
    /// Replaces the whole expansion list of the oak with one entry. Its skills come from
    /// Walls.OwnFells, while the unit unites with "Fells", so each can be tuned without the other.
    /// </summary>
    static void GrowsThicker(QorEvolvedPlayerSpecialWeaponData oak, UnitDef who) =>
        oak.m_ExpansionSkillNames = [new() { m_SkillNames = who.SkillNames(Walls.OwnFells) }];

    /// <summary>Large ones for a tap of her own chart, and the sun at the end.</summary>
    static void ReadsAllSkies(QorEvolvedPlayerSpecialWeaponData chart, UnitDef who) => chart.m_ExpansionSkillNames =
        [.. ((string[])["Green", "Red", "Blue", "GreenOnes", "RedOnes", "BlueOnes"]).Select(who.SkillNames)
            .Concat(((string[])["Largest", "Night"]).Select(list => Enumerable.Repeat(Wards.Own(who, list), 5).ToArray()))
            .Select(names => new QorEvolvedPlayerSpecialWeaponData.ExpansionSkillName { m_SkillNames = names })];

    /// <summary>
    /// Sets the planets and their delays on the unit; the chart gets its lists from ReadsAllSkies.
    /// Those are eight, and their order is fixed by the code: three plain colours, the same three
    /// as "Ones", then "Largest" and "Night", where one skill name is repeated five times to fill
    /// the list.
    /// </summary>
    static void ReadsStars(QorAstrologerPlayerBattleController unit, UnitDef who)
    {
        Callers.Fall(unit.planets, who);
        unit.delaySearchEnemy = .3f;
        unit.delayLastPlanet = .5f;
        unit.waitXLSpawnInterval = .8f;
        unit.extendIntervalTimeXL = .4f;
    }

    /// <summary>
    /// Only the large attacks are named here, "HighTap" for a tap and "HighTurn" for the turn. The
    /// list "Highest" is not the unit's but the candle's, and comes with BurnsHigh.
    /// </summary>
    static void Gathers(QorNightStarPlayerBattleController unit, UnitDef who)
    {
        Callers.Gathers(unit.papillons, unit.Object);
        (unit.largeTapSkillNames, unit.largeAttackSkillNames) = (who.SkillNames("HighTap"), who.SkillNames("HighTurn"));
    }

    /// <summary>
    /// Fills two expansion entries with the same skills. Repeat receives one finished element, so
    /// "Highest" is looked up once and both entries share the result; giving them different skills
    /// means writing out two elements.
    /// </summary>
    static void BurnsHigh(QorEvolvedPlayerSpecialWeaponData candle, UnitDef who) =>
        candle.m_ExpansionSkillNames = [.. Enumerable.Repeat(
            new QorEvolvedPlayerSpecialWeaponData.ExpansionSkillName { m_SkillNames = who.SkillNames("Highest") }, 2)];

    /// <summary>
    /// Fills four packs, a tap pack and a turn pack for the plain weapon and again for the evolved
    /// one, and then sets Larch's shields and his strength against bosses.
    /// </summary>
    static void OpensHisPack(QorWeaponDealerPlayerBattleController unit, UnitDef who)
    {
        // The cast gives the list in brackets its type; foreach cannot take it without one.
        foreach (var pack in (ToolsByFoe[])[unit.tapTools, unit.tools])
            Callers.Packs(pack, who);
        // Only these two packs are called with own: "Own". Joining the two loops would lose that
        // difference.
        foreach (var pack in (ToolsByFoe[])[unit.evolvedTapTools, unit.evolvedTools])
            Callers.Packs(pack, who, own: "Own");
        (unit.startShieldCounts, unit.shieldPower) = ([1, 1, 1, 2, 2], .06f);
        unit.Object.With<QorReduceCriticalData>();
        // The same three kinds of boss as in PricksGiants, but at Packed, 130, instead of Pricked,
        // 140. A further kind of boss has to be added in both places.
        unit.Object.With<QorGiantKillingSystemComponent>(rule => (rule.giantKillingSystem.atkUpPercent, rule.giantKillingSystem.targetRareType) =
            (Packed, [QorBattleHpGUI.RareType.Boss, QorBattleHpGUI.RareType.ExBoss, QorBattleHpGUI.RareType.MVPBoss]));
    }

    /// <summary>
    /// Gives the anchor four expansion entries: the companion's own skill, the lucky ones twice,
    /// and the blazes from Callers.
    /// </summary>
    static void FliesTheMoon(QorEvolvedPlayerSpecialWeaponData anchor, UnitDef who)
    {
        // Looked up once and kept, because the lucky list fills two entries; both hold the same
        // list, so it should not be changed in place later.
        var (own, lucky) = (who.SkillNames(CompanionSkills.OwnSkill), who.SkillNames("Lucky"));
        anchor.m_ExpansionSkillNames = [new() { m_SkillNames = own }, new() { m_SkillNames = lucky }, new() { m_SkillNames = lucky },
            new() { m_SkillNames = Callers.Blazes(who) }];
    }

    /// <summary>
    /// The right side is read before anything is written, so nonBreakSkillNames keeps the old tap
    /// skills and only then does the tap get "Apart". As two statements in the other order, the old
    /// list would be lost. tapSkillNames must already be filled when this runs, and a second run on
    /// the same unit would store "Apart" in both.
    /// </summary>
    static void FallsApart(QorMechanicEVPlayerBattleController unit, UnitDef who)
    {
        (unit.nonBreakSkillNames, unit.tapSkillNames) = (unit.tapSkillNames!, who.SkillNames("Apart"));
        Lives.Hammers(unit.spRobotReviveSys, who);
    }

    /// <summary>
    /// Places the charms around the unit first, then gives them their counts and skills, so that
    /// these values stand whatever Surround does with the same system.
    /// </summary>
    static void Folds(QorOnmyoujiPlayerBattleController2 unit, UnitDef who)
    {
        var charms = unit.onmyoujiSystem;
        Wards.Surround(unit.Object, charms, who.Name.En, .3f, 1.25f, 90);
        charms.ofudaCounts = Walls.Charms;
        // A charm that breaks has another skill than one that is only hit: "Charm" here, "Rustle"
        // below.
        charms.buffBreakSkillName = Wards.Own(who, "Charm");
        charms.buffDamageSkillName = Wards.Own(who, "Rustle");
    }

    /// <summary>
    /// Puts a ring of water around Otter and names the skill for damage that is thrown back. Both
    /// directions use the one skill, "Splash".
    /// </summary>
    static void SplashesBack(QorAcceleratorPlayerBattleController2 unit, UnitDef who)
    {
        Wards.Surround(unit.Object, unit.waterRing, who.Name.En, .26f, 1.2f, 140);
        unit.reflectDamageSkillName = unit.reflectDamageSkillNameLeft = Wards.Own(who, "Splash");
    }

    /// <summary>
    /// Bramble takes his counts from the same table as Privet in the Hedges, Walls.Hurdles. Where
    /// Privet's barriers go through Surround, his go through Fence, which gets the whole UnitDef.
    /// </summary>
    static void StandsBehindHurdles(QorBehemothPlayerBattleController2 unit, UnitDef who)
    {
        unit.shieldCounts = Walls.Hurdles;
        Wards.Fence(unit.Object, unit.shields, who, from: 30);
        // A hedge that was cut down grows again, but only one time.
        unit.Object.With<QorGutsSystemComponent>(guts => (guts.MaxReviveCount, guts.gutsReviveSkillName) = (1, CommonSkills.Survives));
    }

    /// <summary>Strength against the great ones in percent: of whoever finds them with a thorn, and of a packed tool.</summary>
    public const int Pricked = 140, Packed = 130;

    /// <summary>The larger the foe, the better a thorn finds it.</summary>
    public static void PricksGiants(QorPlayerBattleController2 unit, UnitDef who) => unit.Object.With<QorGiantKillingSystemComponent>(thorn =>
        (thorn.giantKillingSystem.atkUpPercent, thorn.giantKillingSystem.targetRareType) =
            (Pricked, [QorBattleHpGUI.RareType.Boss, QorBattleHpGUI.RareType.ExBoss, QorBattleHpGUI.RareType.MVPBoss]));

    /// <summary>
    /// Each of the three kicks gets a list of its own, from "Tap", "Storm" and "Thunder". In her
    /// row, Choice is set to SkillSwitch, so the player picks between them, and WatchesHerRing is
    /// attached to the same unit at the end.
    /// </summary>
    static void RingsOneOfThree(QorHawkManPlayerBattleController unit, UnitDef who)
    {
        PricksGiants(unit, who);
        // The left field receives the list first and passes it on, so both sides share it.
        unit.sunKickSkillName = unit.sunKickSkillNameLeft = who.SkillNames("Tap");
        unit.stormKickSkillName = unit.stormKickSkillNameLeft = who.SkillNames("Storm");
        unit.thunderKickSkillName = unit.thunderKickSkillNameLeft = who.SkillNames("Thunder");
        ByChoice.WatchesHerRing(unit.Object);
    }

    /// <summary>
    /// Tap and attack of the evolved bell are one and the same collection, a copy of "Great"; the
    /// expansion entry looks the list up again and does not share that copy.
    /// </summary>
    static void RingsTheGreatOne(QorEvolvedPlayerSpecialWeaponData bell, UnitDef who)
    {
        bell.m_TapSkillNames = bell.m_AttackSkillNames = [.. who.SkillNames("Great")];
        bell.m_ExpansionSkillNames = [new() { m_SkillNames = who.SkillNames("Great") }];
    }

    /// <summary>
    /// Hands out the swords from the third to the sixth, as Plain, Last, Festers and Pins; the
    /// first two are not touched here. It also gives Thistle her strength against bosses, and a
    /// leap that has one skill for the jump and one for the landing.
    /// </summary>
    static void Stings(QorKengouPlayerBattleController unit, UnitDef who)
    {
        PricksGiants(unit, who);
        (unit.the3rdSwordSkillNames, unit.the4thSwordSkillNames) = (who.SkillNames(Thorns.Plain), who.SkillNames(Thorns.Last));
        (unit.the5thSwordSkillNames, unit.the6thSwordSkillNames) = (who.SkillNames(Thorns.Festers), who.SkillNames(Thorns.Pins));
        // Tap and normal wait equally long, .55 with the plain weapon and .4 with the evolved one,
        // which therefore strikes .15 sooner.
        unit.delayAtNormalSkill = .55f;
        unit.delayAtTapSKill = .55f;
        unit.delayAtEvoNormalSkill = .4f;
        unit.delayAtEvoTapSKill = .4f;
        (unit.Home.safeJumpSkillName, unit.Home.safeJumpEndSkillName) = (Wards.Own(who, "Leap"), Wards.Own(who, "Stand"));
        unit.Home.safeJumpWait = .1f;
        unit.Home.safeJumpTime = .5f;
        unit.Home.safeJumpHeight = 2.5f;
        // The search for a landing place starts at a height of 6, well above the 2.5 of the leap.
        unit.Home.landingSearchPos = new(0, 6, 1);
    }

    /// <summary>
    /// Makes three entries, in this order. The first two keys are put together from Thorns.Own and
    /// the name of a plain thorn, so renaming a thorn renames its evolved form too. Thorns.Last has
    /// no such prefix and is the same list that Stings gives to the fourth sword.
    /// </summary>
    static void StingsTwice(QorEvolvedPlayerSpecialWeaponData foil, UnitDef who) =>
        foil.m_ExpansionSkillNames = [.. ((string[])[Thorns.Own + Thorns.Plain, Thorns.Own + Thorns.Festers, Thorns.Last]).Select(thorn =>
            new QorEvolvedPlayerSpecialWeaponData.ExpansionSkillName { m_SkillNames = who.SkillNames(thorn) })];

    /// <summary>
    /// Sets nothing but the hovering skill; the letters themselves come from MoreSkills in the row.
    /// </summary>
    static void Posts(QorFlightPlayerBattleController unit, UnitDef who) => unit.hoveringSkillName = RoleSkills.Hover(who);

    /// <summary>
    /// Does the same as Posts, for another controller type. A change to RoleSkills.Hover therefore
    /// reaches both Quill and Kestrel.
    /// </summary>
    static void Sails(QorPilotPlayerBattleController2 unit, UnitDef who) => unit.hoveringSkillName = RoleSkills.Hover(who);
}
