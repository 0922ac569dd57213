/*
 * Builds the family of the isles' other people and holds the setup methods for several of their
 * battle controllers. An entry names its controller through By, Grown or Armed and may pass one of
 * these methods, which then fills the controller's fields from the unit's definition. Skill names
 * such as "Lid", "Bell" and "Once" are looked up there, and the same entries bring further skills
 * from SmallTrades through MoreSkills. The public constants and tables hold the numbers that those
 * methods use.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Art.Clothing.WholeShapes;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The other people of the isles, who have heard of the journey.</summary>
internal static class Neighbours
{
    /// <summary>
    /// Has to be initialised before Family, whose entries for Tumble and Auntie Cosy copy or use it
    /// at once. Static fields are set in the order in which they are written, so moving this line
    /// below the list would leave those two without their build.
    /// </summary>
    static readonly Build tub = Build.Round with { Chest = .56f };

    /// <summary>
    /// Made with the constructor and not with OfGuests, so no Blow is given for the family. Garnet
    /// goes through Grown and Turnpike through Armed; the rest use By. Knows, Treat, CallTurns,
    /// Body and HasFlock are set just on the entries that need them, and the others keep the
    /// defaults.
    /// </summary>
    public static readonly Family Family = new("Neighbours",
    [
        new(35, ("Figgy", "フィギー"), ("Pudding cook", "プディング職人"), Flame, 2, Tough, ("Pudding Spoon", "プディングのさじ"), ("Lid Off", "ふたが飛ぶ"), Blast)
        {
            // The craft is given person by person: Stoking to Figgy and Pasty, Sewing to Auntie
            // Cosy and Thimble. There is no Knowing call for the family as a whole, so a new
            // neighbour has no craft from here unless the entry says so.
            Knows = Craft.Stoking,
            Look = As(Build.Round, Faces.Merry, new(0x8E4E34, 0x3E9A86, 0xE8384A, Dye.Rosy, 0x5A3A2E), Manner.Round.In(Proud, Sniff),
                Spoon, Smock, Bob, Pudding),
            Plays = By<QorDevilManPlayerBattleController2>(LosesTheLid), MoreSkills = SmallTrades.Lids, Treat = 5,
        },
        new(36, ("Garnet", "ガーネット"), ("Mask player", "面の役者"), Flame, 3, Even, ("Laughing Mask", "笑いの面"), ("Never Was Down", "倒れてなどいない"), Ring, Deal)
        {
            Look = As(Build.Common, Faces.Sly, new(0xC8384A, 0x4A4A7A, 0xF0A03A, Dye.Tan, 0x2E2230), Manner.Common.In(Spread, Bow),
                Mask, Gown(.12f), Bun, Masks),
            Plays = Grown<QorKabukimonoPlayerBattleController>(ChangesMasks), MoreSkills = Lives.Masks,
        },
        new(37, ("Vesper", "ヴェスパ"), ("Dusk taster", "夕暮れの味見役"), Water, 3, Slow, ("Evening Cup", "夕べのカップ"), ("One More Sip", "もうひと口"), Homing, Close)
        {
            Look = As(Build.Tall, Faces.Sleepy, new(0x5A6AA8, 0x3E3A5E, 0xC8485A, Dye.Fair, 0x2A2636), Manner.Tall.In(Leaning, Yawn),
                Cup, Suit, Crop, Shutters),
            Plays = By<QorVampirePlayerBattleController2>(Lives.GathersBats), MoreSkills = Lives.Full,
        },
        new(38, ("Tinker", "ティンカ"), ("Toy winder", "ぜんまい職人"), Wood, 2, Swift, ("Winding Key", "ねじまき鍵"), ("Off You Go", "いってらっしゃい"), Homing)
        {
            Look = As(Build.Small with { Legs = .66f }, Faces.Amazed, new(0x4EA898, 0xE8A84A, 0xD8503A, Dye.Rosy, 0xA85A2E),
                Manner.Small.In(AtEase, WindUp), Key, Tights, Spring, Curls, TinHat),
            Plays = By<QorCyborgBattleController2>(), Body = SmallTrades.IsFollowed, HasFlock = true,
        },
        new(39, ("Tolly", "トリー"), ("Strength tester", "力だめし屋"), Flame, 2, Strong, ("Fairground Mallet", "縁日の木槌"),
            ("All the Way Up", "てっぺんまで"), Blast, Drop)
        {
            Look = As(Build.Common, Faces.Bold, new(0xE8503F, 0x3E72A8, 0xF6BE3E, Dye.Brown, 0x2E2230), Manner.Common.In(Shouldered, Stretch), Mallet,
                Suit, Whiskers, Striker),
            Plays = By<QorHammerPlayerBattleController2>(RingsTheBell), MoreSkills = SmallTrades.Bells,
        },
        new(40, ("Pasty", "ペイスティ"), ("Pie seller", "パイ売り"), Water, 1, Even, ("Pie Slice", "パイべら"), ("Still Warm", "まだ温かいよ"), Rain, Close)
        {
            Knows = Craft.Stoking,
            Look = As(Build.Common, Faces.Bright, new(0x5E9ACB, 0x5E9ACB, 0xC83A5A, Dye.Olive, 0x4A2E2A), Manner.Common.In(Proud, LookAbout), Slice,
                Smock, Bun, Pies), CallTurns = 5,
            Plays = By<QorPiedoraPlayerBattleController2>(FeedsTheNext), Treat = 6,
        },
        new(41, ("Whizz", "ウィズ"), ("Bottle rocket", "びんロケット"), Flame, 1, Swift, ("Long Match", "長いマッチ"), ("Up and Away", "打ち上げ"), Rain, Close)
        {
            Look = Whole(Build.Common with { Chest = .46f }, Faces.Amazed, new(0xE8503F, 0x5AB09A, 0x3E72C8),
                Manner.Common.In(Ready, Hop), Match, Feet, Rocket),
            Plays = By<QorHanabidamaPlayerBattleController>(GoesOffOnce), MoreSkills = SmallTrades.Once,
        },
        new(42, ("Ribbons", "リボンズ"), ("Paper ball", "くす玉"), Wood, 1, Even, ("Pull Cord", "引きひも"), ("Streamers", "紙テープ"), Pull)
        {
            Look = Whole(Build.Round with { Legs = .30f }, Faces.Merry, new(0x6AB860, 0xF6C85A, 0xE8507A), Manner.Round.In(AtEase, Sway),
                PullCord, Feet, PaperBall),
            Plays = By<QorKusudamaPlayerBattleController>(GoesOffOnce), MoreSkills = SmallTrades.Once,
        },
        new(43, ("Penny Clay", "ペニー"), ("Savings pig", "貯金ぶた"), Flame, 1, Tough, ("First Coin", "はじめての一枚"), ("All at Once", "ぜんぶ一度に"), Blast)
        {
            Look = Whole(Build.Round with { Legs = .24f }, Faces.Shy, new(0xE08A6A, 0x5AA0B0, 0xC8603A),
                Manner.Round.In(AtEase, Rock), Coin, ClayPig),
            Plays = By<QorOdateButaPlayerBattleController2>(GoesOffOnce), MoreSkills = SmallTrades.Once,
        },
        new(44, ("Magpie", "マグパイ"), ("Finder", "見つけ屋"), Wood, 2, Swift, ("Magnifying Glass", "虫めがね"), ("Finders Keepers", "見つけた者勝ち"), Line, Dash)
        {
            Look = As(Build.Tall, Faces.Sly, new(0x4A4A6A, 0x5A5A86, 0xE8F0F8, Dye.Fair, 0x2A2636), Manner.Tall.In(Leaning, Peek),
                MagnifyingGlass, Suit, Crop),
            Plays = By<QorThiefPlayerBattleController2>((finder, _) => finder.useCoinSearchBox = true),
        },
        new(48, ("Turnpike", "ターンパイク"), ("Toll keeper", "関所の番人"), Flame, 1, Tough, ("Toll Bar", "通行止めの棒"), ("Nobody Passes Twice", "二度は通さぬ"), Shove)
        {
            Look = As(Build.Common, Faces.Stern, new(0xD8483F, 0x3E5E8E, 0xF6BE3E, Dye.Olive, 0x4A3A3A), Manner.Common.In(Ready, Count), TollBar,
                Suit, Whiskers, PeakedCap),
            Plays = Armed<QorTWPlayerBattleController>(),
        },
        new(51, ("Tumble", "タンブル"), ("Barrel roller", "樽ころがし"), Wood, 2, Swift, ("Barrel Tap", "樽の栓"), ("Floor, Wall and Roof", "床も壁も天井も"), Ring)
        {
            Look = As(tub, Faces.Winking, new(0xC8844A, 0x4E9A9A, 0xE8A83A, Dye.Tan, 0x3A2A2E), Manner.Round.In(Ready, Rock),
                Tap, Tights, Curls, Barrel),
            Plays = By<QorPerformerPlayerBattleController2>(),
        },
        new(950, ("Auntie Cosy", "コージーおばさん"), ("Tea hostess", "お茶の女主人"), Water, 3, Tough, ("Knitting Needles", "編み針"), ("Come Under", "お入りなさい"), Heal)
        {
            Knows = Craft.Sewing,
            Look = As(tub with { Torso = .78f }, Faces.Merry, new(0xD8607E, 0xF0B8A0, 0x4EA8A0, Dye.Rosy, 0xD8D4E0), Manner.Round.In(AtEase, Yawn),
                KnittingNeedles, Tights, Cosy), CallTurns = 6,
            Plays = By<QorDouwaRedRidingHoodPlayerBattleController>(Covers),
        },
        new(951, ("Thimble", "シンブル"), ("Needle knight", "針の騎士"), Flame, 3, Strong, ("Long Needle", "長い針"), ("One Long Seam", "長いひと縫い"), Line)
        {
            Knows = Craft.Sewing,
            Look = As(Build.Small, Faces.Bold, new(0xF6BE3E, 0x4E72B8, 0xE8483F, Dye.Fair), Manner.Small.In(Ready, Bow), Needle,
                Suit, OnTheHead.Thimble),
            Plays = By<QorDouwaPlayerBattleController>(),
        },
    ]);

    /// <summary>How often she gets up with the mask that is made for her.</summary>
    public const int SpareMasks = 3;

    /// <summary>
    /// Prepares two revival systems, her own and the one that comes with the equipped mask, with
    /// the same revival type, and then two tables of coins in the same way.
    /// </summary>
    static void ChangesMasks(QorKabukimonoPlayerBattleController unit, UnitDef who)
    {
        Lives.GetsUp(unit.kabukimonoReviveSystem, who, QorReviveController.SpriteRevivalTypes.Kabukimono);
        Lives.GetsUp(unit.equippedKabukimonoReviveSystem, who, QorReviveController.SpriteRevivalTypes.Kabukimono);
        // Set after GetsUp, so this count stands whatever that call has written. Just the equipped
        // system is given it here.
        unit.equippedKabukimonoReviveSystem.npcReviveCount = SpareMasks;
        // Coins are thrown to her, as at any fair.
        unit.Object.With<QorOhineriComponentForEquip>(hat =>
            (hat.ohineriSystem.atkUpRateSettings, hat.ohineriSystemEquip.atkUpRateSettings) = (Thrown(Lives.Thrown), Thrown(Lives.ThrownToMasks)));

        // Gives one row for each throw: the limit grows with the square of the step and the rate
        // in equal parts. With each at .1, the first three rows are 50 and 1.1, 200 and 1.2, 450
        // and 1.3. Rows come out in rising order, and with Lives.Throws at 0 the table is empty.
        static QorOhineriSystem.AtkUpRateAsCoin[] Thrown(float each) =>
            [.. Enumerable.Range(1, Lives.Throws)
                .Select(step => new QorOhineriSystem.AtkUpRateAsCoin { limitCoinRate = 50 * step * step, atkUpRate = 1 + each * step })];
    }

    /// <summary>
    /// Looks "Lid" up once and gives the one result to both the normal and the tap field, so the
    /// two cannot differ.
    /// </summary>
    static void LosesTheLid(QorDevilManPlayerBattleController2 unit, UnitDef who) =>
        unit.specialSkillNames = unit.specialTapSkillNames = who.SkillNames("Lid");

    /// <summary>
    /// Splits the critical blows: the tap and normal fields share the "Bell" skills, while her own
    /// skill has "OwnBell". Renaming either means changing the skills that Tolly's entry brings
    /// with MoreSkills as well.
    /// </summary>
    static void RingsTheBell(QorHammerPlayerBattleController2 unit, UnitDef who)
    {
        unit.criticalTapSkillName = unit.criticalNormalSkillName = who.SkillNames("Bell");
        unit.ownCriticalSkillName = who.SkillNames("OwnBell");
        unit.addCriticalPower = 1500;
        // Works on the unit's object and its definition, not on the controller's fields, so it
        // stands apart from the bell settings above.
        Lines.Arms(unit.Object, who);
    }

    /// <summary>
    /// Sets the four fields of the drop together, since they describe one thing: a heart item that
    /// looks like a pie, comes .6 after the kill and has CommonSkills.Taken as its effect.
    /// </summary>
    static void FeedsTheNext(QorPiedoraPlayerBattleController2 unit, UnitDef who) =>
        (unit.killDropItem, unit.killDropAssetName, unit.killDropDelayTime, unit.killDropEffectSkillAssetPath) =
            (StageItem.HeartItem, Art.Toys.Treasures.Pie, .6f, CommonSkills.Taken);

    /// <summary>
    /// Shared by Whizz, Ribbons and Penny Clay. It is written for Penny Clay's controller type, and
    /// the other two can use it because their controllers are of that type as well; a controller
    /// outside that line would not compile here. The tap becomes the "Once" skill, and
    /// forceRestoreNextWave is switched on with it.
    /// </summary>
    static void GoesOffOnce(QorOdateButaPlayerBattleController2 unit, UnitDef who) =>
        (unit.tapSkillNames, unit.forceRestoreNextWave) = (who.SkillNames("Once"), true);

    /// <summary>By skill level: percent of damage that the party is spared, and the factor of the blows of a party of small ones.</summary>
    public static readonly float[] Covered = [6, 8, 10, 12, 15], SmallOnes = [1.05f, 1.06f, 1.07f, 1.08f, 1.1f];

    /// <summary>
    /// Hands over the whole tables, not one value, so the level is picked by the controller. Both
    /// have five entries and must stay equally long: the first level gives 6 percent and 1.05, the
    /// fifth 15 percent and 1.1.
    /// </summary>
    static void Covers(QorDouwaRedRidingHoodPlayerBattleController unit, UnitDef who) =>
        (unit.RedRidingHoodProtectEffectRate, unit.CuteIsJusticeEffectRate) = (Covered, SmallOnes);
}
