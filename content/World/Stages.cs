/*
 * Holds the tables of the map and the lookups over them. Areas gives each area its boxes, All the
 * fixed stages, Events the visiting ones with their days, prices and rules, and Rooms divides the
 * events of one isle. TopRankOf asks HasLentParty first and goes to AreaOf only without a lent
 * party; Everywhere joins the stages of all sources, and Of searches it by number. Static fields
 * are set in the order of the text, so day lists and isles have to stand above the Rooms and
 * Events that use them, or these would receive null.
 */
using static Vantoria.Content.World.Enemies;
using static Vantoria.Content.World.Sought;

namespace Vantoria.Content.World;

/// <summary>The four areas of the map. Area 1 forgives; area 4 wants good aim and upgraded companions.</summary>
internal static class Stages
{
    /// <summary>
    /// Each box lists pairs of an item and a number. The numbers of a box need not add up to 100:
    /// those of the first wood box, 40, 30, four tens and a 5, come to 115, so they can't be read
    /// as percent. Recipes stand here by the number of the recipe, because its paper is an item
    /// with that same number. Each gold box ends with OtherTools.On for its own area; a copied
    /// entry must get the new area's number there as well as at its start. AreaOf finds an entry by
    /// its Id and takes the first that matches, so the numbers must differ.
    /// </summary>
    public static readonly AreaDef[] Areas =
    [
        new(1, ("Mossgate Quay", "苔門の港"), 5,
            WoodBox: [(Items.SmallStone, 40), (2510001, 30), (10001, 10), (20001, 10), (970002, 10), (2520001, 10), (Items.FairButton, 5)],
            SilverBox: [(Items.Stone, 40), (2510002, 20), (30001, 15), (40001, 15), (2010001, 10), (2500002, 8), (Recipes.Whistle, 6), (Recipes.Pole, 4)],
            GoldBox: [(Items.BigStone, 40), (980002, 15), (970003, 25), (50001, 20), (10002, 10), .. OtherTools.On(1)]),
        new(2, ("Lantern Orchard", "灯の果樹園"), 10,
            WoodBox: [(Items.SmallStone, 35), (2510001, 25), (60001, 15), (80001, 15), (400001, 10), (410001, 10), (2550001, 10), (2520002, 8)],
            SilverBox: [(Items.Stone, 40), (2510002, 20), (90001, 15), (970004, 15), (2030001, 10), (2050001, 10), (2500003, 8), (Recipes.Marble, 6)],
            GoldBox: [(Items.BigStone, 40), (980003, 15), (150001, 25), (2500005, 10), (1020001, 10), (Items.LuckyClover, 10), (Recipes.Compass, 8),
                (Recipes.Patchwork, 8), .. OtherTools.On(2)]),
        new(3, ("Glasswater Locks", "硝子水の水門"), 10,
            WoodBox: [(Items.Stone, 40), (2510002, 25), (100001, 15), (160001, 10), (70001, 8), (420001, 8), (430001, 8), (2550001, 10), (2520003, 8)],
            SilverBox: [(Items.BigStone, 35), (2510003, 20), (140001, 15), (970005, 15), (2040001, 15), (2500004, 8), (2500006, 8), (Items.LuckyClover, 8), (Recipes.Crown, 5)],
            GoldBox: [(Items.BellStone, 35), (980008, 10), (220001, 20), (190001, 15), (2500008, 10), (1030001, 25), (Recipes.Bean, 6), .. OtherTools.On(3)]),
        new(4, ("Thunder Kiln", "雷の窯"), 15,
            WoodBox: [(Items.Stone, 35), (2510003, 25), (110001, 15), (210001, 15), (480001, 10), (2550002, 10), (2530001, 6)],
            SilverBox: [(Items.BellStone, 35), (2510003, 20), (280001, 15), (250001, 10), (260001, 10), (970006, 15), (970008, 15), (2530002, 8)],
            GoldBox: [(1000005, 30), (980009, 10), (240001, 20), (2500009, 10), (1030002, 30), (1020002, 8), (Items.LuckyStar, 8), (2550003, 10),
                (Recipes.Handbell, 6), (Recipes.Storm, 4), .. OtherTools.On(4)]),
    ];

    /// <summary>The area whose boxes are found on the stage.</summary>
    public static AreaDef AreaOf(StageDef stage) =>
        Array.Find(Areas, area => area.Id == stage.Area) ?? Planets.All.Select(planet => planet.Area).Single(area => area.Id == stage.Area);

    /// <summary>Highest rank. Nobody can train a party that is lent, so there it ends with the first five.</summary>
    public static int TopRankOf(StageDef stage) => HasLentParty(stage) ? 5 : AreaOf(stage).TopRank;

    /// <summary>
    /// Only Events are searched, since a lent party is a setting of an event. A fixed stage such as
    /// 101 is not found there and gives false, and so does an event without Lent. For Borrowed
    /// Shoes it gives true, and TopRankOf then answers 5 without looking at the area. Setting or
    /// removing Lent on an event therefore also changes how many ranks it has.
    /// </summary>
    public static bool HasLentParty(StageDef stage) => Array.Exists(Events, visitor => visitor.Stage == stage && visitor.Lent != null);

    /// <summary>
    /// The weekend here lasts three days and includes Monday; midweek is Tuesday to Thursday, and
    /// Friday belongs to neither. The first opens the events of the Odds and Ends, the second those
    /// of the Two Cellars, so these isles take turns. The events share the same two arrays: a day
    /// added here opens all of them at once, while an event that needs other days must get a list
    /// of its own, as the Matinee does.
    /// </summary>
    static readonly DayOfWeek[] weekend = [DayOfWeek.Saturday, DayOfWeek.Sunday, DayOfWeek.Monday],
        midweek = [DayOfWeek.Tuesday, DayOfWeek.Wednesday, DayOfWeek.Thursday];

    /// <summary>Places with rules of their own.</summary>
    public const int HighWaterPlace = 133, MatineePlace = 238, LullabyPlace = 338, DyeingPlace = 331, LadderPlace = 203;

    /// <summary>Area by the number of its only stage: instant death doesn't work on guests of the inn there.</summary>
    public const int InnPlace = 910;

    /// <summary>
    /// Number of the stage in Events that takes a button for each battle. It lies between 10030 and
    /// 10032, which are taken as well. Numbers must not repeat, as Of returns the first stage that
    /// has the number and would hide the second.
    /// </summary>
    const int LuckyDip = 10031;

    /// <summary>
    /// The number is the area times 100 plus the place in its row, so 305 is the fifth of area 3.
    /// Of the nested lists, the outer one holds the waves in order and the inner one the places in
    /// a wave; null keeps a place empty, so [Mothling, null, Mothling] fills the first and the
    /// third. Where Guarded is set, Extra is set too. FirstBlow begins with the kick at which foes
    /// first strike: 1 is at once, 3 leaves two kicks in peace, and its text must say the same.
    /// Offers is plain text, which the compiler can't check.
    /// </summary>
    public static readonly StageDef[] All =
    [
        new(101, ("First Knock", "はじめのひと打ち"), Items.RedTicket, [[Mothling, Mothling], [Mothling, null, Mothling], [Mossling, Mothling]]),
        new(102, ("Crates and Ropes", "木箱と綱"), Items.SmallStone, [[Mothling, Mothling], [Mossling, Mothling], [Mossling, null, Mossling]]),
        new(103, ("Gull Steps", "かもめの階段"), 2510001,
            [[Mossling, Mothling], [Mothling, Mossling.OrOneOf(Scribble, Knotling)],
                // Gulls carry up whatever shines.
                [Buttoncap, Mothling.OrOneOf(Pennymoth, SeaChest)]]) { Ally = (Allies.StepGull, 3) },
        new(104, ("The Leaning Crane", "傾いた起重機"), 970001, [[Mothling, Mothling.Rarely(Pennymoth), Mothling], [Buttoncap, Mossling.Or(Scribble)], [Buttoncap, null, Buttoncap.OrOneOf(SeaChest, Knotling)]]),
        new(105, ("Low Tide Path", "引き潮の道"), 980002, [[Mossling, Mossling], [Knotling, Mothling, Mothling.OrOneOf(Buttoncap, Pennymoth)], [Mossling, Knotling, Mossling.OrOneOf(SeaChest, OldBollard, Scribble)]]),
        new(106, ("Felt on the Moorings", "もやい綱のフェルト"), 970002, [[Knotling, Mossling.Or(Scribble)], [Mossling, Knotling.OrOneOf(OldBollard, SeaChest), Mothling], [Buttoncap, Mothling.Rarely(Pennymoth), Knotling]],
            Extra: [Latecomers.MotherPinch]) { Guarded = [2510003, 970005] },
        new(107, ("The Harbour Bell", "港の鐘"), Items.RedTicket, [[Mossling, Mossling.Or(Scribble)], [Buttoncap, Mossling, Buttoncap.OrOneOf(OldBollard, SeaChest)], [Buttoncap, null, Buttoncap, Mothling.Or(Knotling)], [OldMuffler]], Extra: [QuayEcho]),

        new(201, ("Among the Lanterns", "灯のあいだ"), Items.RedTicket, [[Wickmoth, Sockling], [Wickmoth, Mossling.OrOneOf(Soapling, Lidling, Visitors.WetBlanket), Wickmoth], [Pithling, Wickmoth.Rarely(Goldpip)]]),
        new(202, ("Windfall", "風で落ちた実"), Items.SmallStone, [[Wickmoth, Soapling.Or(Visitors.WetBlanket)], [Pithling, Wickmoth.Or(Lidling)], [Pithling, null, Pithling.OrOneOf(CiderCrate, Goldpip)]],
            // So much fruit, and nobody presses it.
            Extra: [Latecomers.OldSqueeze]) { Guarded = [Items.LuckyClover, Items.BigStone, Items.GoldHammer, Items.BellStone] },
        new(203, ("Ladder Row", "はしごの並木"), 2510002, [[Stairling, Wickmoth], [Wickmoth, Lidling.Or(Sockling), Wickmoth], [Pithling, Wickmoth.OrOneOf(Goldpip, CiderCrate, Strawjack)]]),
        new(204, ("The Dark Press", "暗い搾り場"), Items.WhiteTicket, [[Wickmoth, Wickmoth, Wickmoth.OrOneOf(Visitors.WetBlanket, Lidling)], [Pithling, Pithling.OrOneOf(Stairling, Visitors.FlatIron)], [Pithling, Wickmoth.Rarely(Goldpip), Pithling.OrOneOf(CiderCrate, Strawjack)]],
            Extra: [Latecomers.OldSqueeze]) { Guarded = [Items.LuckyClover, 2530002, 2550002, Items.BellStone] },
        new(205, ("Lamps in the Grass", "草の中の灯"), Items.Stone, [[Nutling, Wickmoth], [Pithling, null, Lidling.OrOneOf(Stairling, Goldpip, Visitors.WetBlanket)], [Wickmoth, Pithling.Or(Strawjack), Wickmoth], [Nutling, Lidling.Or(CiderCrate), Sockling]]),
        new(206, ("Hollow Trunk", "うろの木"), 2040001,
            [[Wickmoth, Pithling], [Wickmoth, Pithling, Wickmoth.OrOneOf(Nutling, Sockling, Goldpip)], [Pithling, Wickmoth, Lidling],
                [Stairling.Or(Strawjack), Soapling, Lidling]],
            // Whoever calls into the trunk is answered.
            Extra: [OrchardEcho]) { Ally = (Allies.OldHedge, 4), Guarded = [Items.LostEcho, Items.FairButton, Items.GoldLeaf, Items.LuckyStar] },
        new(207, ("The Orchard Bell", "果樹園の鐘"), Items.RedTicket,
            [[Wickmoth, Pithling, Wickmoth], [Pithling, null, Pithling.OrOneOf(Stairling, Lidling, Visitors.WetBlanket)], [Pithling, Wickmoth, Pithling, Wickmoth.Rarely(Goldpip)], [Snuffer]],
            Extra: [OrchardEcho]) { Offers = "Pell Chandler" },

        new(301, ("Still Water", "静かな水"), Items.RedTicket, [[BrickHeap, Reedling.Or(Visitors.Undelivered)], [Reedling, null, Reedling.OrOneOf(Butterball, LayerCake, Visitors.Trunk)], [Reedling.Rarely(TinMinnow), Siltback]]),
        new(302, ("The Upper Gate", "上の門"), Items.Stone, [[Butterball, Reedling], [Siltback, Reedling.OrOneOf(LayerCake, Visitors.Undelivered, Visitors.Trunk)], [Siltback, null, Reedling.OrOneOf(PadlockClam, TinMinnow)]]),
        new(303, ("Under the Footbridge", "歩み板の下"), 2510003, [[Reedling, null, Reedling.Or(BrickHeap)], [LayerCake, Reedling.OrOneOf(Visitors.Trunk, Visitors.Undelivered)], [Siltback.Or(OldPump), null, Siltback]],
            Extra: [Latecomers.TollTaker]) { Guarded = [Items.CoinChest, Items.FairButton, Items.BellStone, Items.MemberCoin] },
        new(304, ("Bottles on a String", "糸に下げた瓶"), Items.WhiteTicket, [[Siltback, Reedling.Or(Visitors.Undelivered)], [Reedling, Siltback.OrOneOf(Visitors.StraySheet, Visitors.Quilt), Reedling.Rarely(TinMinnow)], [Siltback, null, Siltback.Or(PadlockClam)]],
            // All the bottles sound at once.
            Extra: [LockEcho]) { Guarded = [Items.BellStone, Items.LuckyClover, Items.SilverThread, Items.LuckyStar] },
        new(305, ("The Slow Wheel", "ゆっくり回る水車"), Items.BigStone, [[NaptimeCat, Reedling.Or(Kitten)], [Siltback, null, Siltback.OrOneOf(ClimbingFrog, OldPump, PadlockClam)], [Reedling, Siltback, Reedling.Rarely(TinMinnow)], [MillWork]]),
        new(306, ("Lower Gate", "下の門"), 970005, [[ClimbingFrog, Reedling.Or(Visitors.Trunk)], [Reedling, Siltback.Or(OldPump), Reedling], [Siltback, Reedling, Siltback.Or(Kitten)], [Siltback, Butterball, Reedling.Rarely(TinMinnow)]],
            // He asks at each crossing.
            Extra: [Latecomers.TollTaker])
            { Guarded = [Items.LostEcho, Items.MemberCoin, Items.PearlPolish, Items.GreatGift], Ally = (Allies.OldWeaver, 4), FirstBlow = (1, ("Ambush! They strike at once!", "待ちぶせだ！すぐに攻撃してくる！")) },
        new(307, ("The Drowned Bell", "沈んだ鐘"), Items.RedTicket,
            [[Siltback, Reedling, Reedling.Or(Butterball)], [Siltback, null, Siltback.OrOneOf(OldPump, PadlockClam, Visitors.Trunk)], [Reedling, Siltback, Siltback, Reedling], [LockKeepersCoat]],
            Extra: [LockEcho]) { Offers = "Rill of the Fountains" },

        new(401, ("Warm Bricks", "温かなれんが"), Items.RedTicket,
            [[Muff, Emberling], [Emberling.OrOneOf(Visitors.StoveDoor, Visitors.ColdButterball, Visitors.FrostLamp), null, Emberling.Rarely(GlazeMouse)], [Claybell.Or(HushedFlint), Emberling]]) { Asks = Mission.LowDamageClear },
        new(402, ("The Ash Stairs", "灰の階段"), Items.BigStone, [[ChessPebble, Emberling], [Claybell, Emberling.OrOneOf(KilnSafe, GlazeMouse)], [Emberling.Or(Visitors.DoorDraught), Claybell.Or(HushedReed), Emberling]],
            // It has rolled down the stairs, and not become better by it.
            Extra: [Latecomers.CrackedBell])
            { Guarded = [Items.BellStone, Items.LuckyClover, Items.LuckyStar, Items.MemberCoin, Items.GreatGift, 1000005] },
        new(403, ("Bellows Hall", "ふいごの間"), 2510003, [[Emberling, Claybell.OrOneOf(BellowsJack, Visitors.DoorDraught)], [Emberling, Sootwing.Or(HushedOtter), Emberling], [Claybell.Or(Visitors.ManySleeves), null, Claybell.Or(HushedTallow)]]),
        new(404, ("Cracked Moulds", "ひび割れた型"), Items.WhiteTicket, [[Sootwing, Emberling.OrOneOf(GlazeMouse, Visitors.DoorDraught)], [Emberling, Claybell.Or(HushedBramble), Sootwing.OrOneOf(Visitors.TinWaistcoat, KilnSafe)], [Claybell, null, Emberling.OrOneOf(HushedJuniper, Visitors.ManySleeves), Emberling]],
            Extra: [Latecomers.CrackedBell])
            { Guarded = [Items.BellStone, 1030002, 1000005, 970008, 1000005, Items.RedrawTicket] },
        new(405, ("Where Thunder Sleeps", "雷の寝床"), Items.BellStone,
            [[Emberling, Emberling.Or(KilnSafe), Emberling.Or(Visitors.DoorDraught)], [Claybell, null, Claybell.Or(HushedLarch), Emberling], [Emberling, Claybell.Or(HushedFennel), Emberling],
                [Claybell.Or(HushedThistle), Muff, Sootwing]],
            // Thunder comes back.
            Extra: [KilnEcho])
            { Guarded = [Items.LostEcho, Items.LuckyStar, Items.GoldHammer, Items.GreatGift, Items.RedrawTicket, 1000005], FirstBlow = (3, ("Hush! They sleep for two kicks.", "しーっ！キック2回ぶん眠っている。")) },
        new(406, ("The Last Flue", "最後の煙道"), 970008, [[RingOfNotes, Emberling], [Claybell, Claybell.Or(HushedPike)], [Emberling, Claybell.Or(HushedExpress), null, Sootwing.OrOneOf(Visitors.Coalmouse, GlazeMouse)], [Emberling, Sootwing.Or(BellowsJack), Emberling.Or(Visitors.StoveDoor)]])
            { Ally = (Allies.OldStoker, 4) },
        new(407, ("The Bell That Was Never Rung", "鳴らされなかった鐘"), Items.RedTicket,
            [[Emberling, Claybell, Emberling.Rarely(GlazeMouse)], [Claybell, null, Claybell.Or(BellowsJack)], [Emberling, Claybell, null, Emberling.OrOneOf(HushedOtter, HushedLarch)],
                [Claybell, null, Claybell.Or(HushedCrane)], [TheGreatHush]], Extra: [KilnEcho]) { Offers = "Odo the Great" },
    ];

    // Isles with several stages. The client searches the stages of each kind below these ids.
    public static readonly StageDef OddsAndEnds = new(99811, ("The Odds and Ends", "半端ものの島"), 0, []),
        TwoCellars = new(99833, ("The Two Cellars", "ふたつの地下蔵"), 0, []),
        Turnstile = new(99822, ("The Turnstile", "回り木戸の島"), 0, []),
        SevenHooks = new(10010, ("The Seven Hooks", "七つの鉤"), Items.WhiteTicket,
            [[Knotling, Mossling], [Mossling, null, Buttoncap], [Knotling, Buttoncap, Knotling]]) { Place = 102 };

    /// <summary>
    /// Each room names its isle and then the numbers of its events. The seven events below whose
    /// Isle is TwoCellars are each listed in one room: the jam cellar has the two with
    /// LightingElement, the coal cellar the two with DarknessElement, and the other three are
    /// divided between them. The numbers are written by hand and not checked by the compiler, so a
    /// new cellar event needs both its entry in Events and its number here.
    /// </summary>
    public static readonly RoomDef[] Rooms =
    [
        new(TwoCellars, ("The jam cellar", "ジャムの蔵"), 10023, 10024, 10028, 10033),
        new(TwoCellars, ("The coal cellar", "石炭の蔵"), 10025, 10026, 10034),
    ];

    /// <summary>Ordered from the first area outwards.</summary>
    public static readonly EventDef[] Events =
    [
        new(new(10001, ("Kite Day", "凧の日"), Items.WhiteTicket,
            [[Mothling, Mothling], [Visitors.PoleSnail, Mossling], [Visitors.PoleSnail, null, Buttoncap, Visitors.PoleSnail]],
            Extra: [QuayEcho]) { Place = 131 },
            EventStageType.Seasonal) { Rush = (5, 2), Board = [30001, 2010001] },
        new(new(10002, ("Firefly Evening", "蛍の夕べ"), Items.Stone, [[Drumskin, Wickmoth], [LastStitch, Wickmoth], [null, null, null, BigTop]])
        {
            Place = 234,
            IsOpen = true,
            Asks = Mission.GetCoin,
        },
            EventStageType.Guerrilla, FromHour: 18, Hours: 2)
        {
            // This is one of three ways to ask for something before a battle: Price is an amount
            // with a text that explains it, Fee on the two stairs is an amount alone, and Toll
            // takes items. The text promises the oil for one battle only and tells what it is good
            // for, so it must be changed together with what is sold. The event opens at 18 for two
            // hours, that is until 20.
            Price = (20, ("Lamp oil for one battle. Fireflies that you light strike the tent.", "バトル1回分のランプの油代です。明かりをつけた蛍が、テントを攻撃します。")),
            Discount = 25,
        },
        new(new(10003, ("High Water", "大潮"), Items.Stone,
            [[Knotling, Soapling.Or(Visitors.WetBlanket)], [Soapling, null, null, null, Sockling], [Sockling, Knotling, null, null, Soapling]]) { Place = HighWaterPlace },
            EventStageType.Seasonal) { Days = [DayOfWeek.Monday, DayOfWeek.Thursday], StayDown = true,
                Rule = ("Whoever falls stays down", "倒れた仲間は、この戦いでは起き上がれない"), Rags = [(2550001, 40), (2550002, 35), (1030002, 25)] },
        new(new(10004, ("Tea at Four", "四時のお茶"), Items.WhiteTicket,
            [[Visitors.TeaLeaf], [Visitors.TeaLeaf, Wickmoth], [Visitors.TeaLeaf, null, Visitors.TeaLeaf]], Extra: [OrchardEcho])
        {
            Place = 232,
            IsOpen = true,
        },
            EventStageType.Seasonal) { Days = [DayOfWeek.Tuesday], Tiaras = 3, Board = [150001, 1020001] },
        new(new(10005, ("Dyeing Day", "染め物の日"), Items.BigStone,
            [[Reedling, Visitors.PaintedBrickHeap], [LayerCake, Visitors.TinWaistcoat], [Siltback, LayerCake, Reedling]],
            Extra: [LockEcho]) { Place = DyeingPlace },
            EventStageType.Seasonal) { Days = [DayOfWeek.Wednesday], Attributes = (200, 70) },
        new(new(10006, ("Borrowed Shoes", "借りた靴"), Items.WhiteTicket,
            [[Reedling, Reedling], [BrickHeap, Reedling], [Siltback, Reedling, Siltback]]) { Place = 332 },
            EventStageType.Seasonal) { Days = [DayOfWeek.Friday], StayDown = true, Rule = ("Whoever falls stays down", "倒れた仲間は、この戦いでは起き上がれない"),
                Lent = (["Kestrel", "Tansy", "Larch", "Otter"], 32) },
        // At its highest ranks the scarf fells somebody in every battle.
        new(new(10007, ("The Long Scarf", "ながいマフラー"), Items.BellStone, [[Emberling, Muff], [Visitors.EndlessScarf]], Extra: [KilnEcho])
        {
            Place = 431,
            Asks = Mission.GetCoin,
        },
            EventStageType.Seasonal) { Days = [DayOfWeek.Friday, DayOfWeek.Saturday], Rest = 2 },
        // The house of the puppets: its number makes them at home there, puts out the lamps for the fourth of six acts and calls the prompter out
        // after the last.
        new(new(18301, ("Matinee", "マチネ"), Items.RedTicket,
            [[Visitors.Understudy, Visitors.Understudy], [Visitors.Understudy, Visitors.Understudy, Visitors.Understudy], [null, Visitors.Understudy],
                [Visitors.Understudy, null, Visitors.Understudy], [Visitors.Understudy], [Visitors.Understudy, null, Visitors.Buzz]])
        {
            Place = MatineePlace,
            Asks = Mission.GetCoin,
        },
            EventStageType.ClearTwoTime)
            {
                // The number two stands here in three places that must agree: in Plays, in the
                // rule that the player reads, in both languages, and in the type ClearTwoTime. The
                // days are written out because the shared weekend list would open the house on
                // Monday too.
                Days = [DayOfWeek.Saturday, DayOfWeek.Sunday], Plays = 2,
                Rule = ("Closed for the day after two wins", "二回勝つと、その日は幕が下ります"),
            },
        new(new(10009, ("Grandmother's Attic", "おばあさんの屋根裏"), Items.Stone,
            [[Drumskin, Sockling], [Sockling, SkittleKing, Stairling], [Visitors.PatchBag, null, NaptimeCat]])
        {
            Place = 333,
            IsOpen = true,
        },
            EventStageType.Seasonal)
        {
            // Each old box names a foe, what lies in the box, who can find it, and a number. The
            // foe has to appear in the waves above, or there is nobody to leave the box: Drumskin
            // stands in the first wave and NaptimeCat in the last. Magpie and Yarrow are named
            // twice, in the boxes and in the rule, so whoever changes one must change the other.
            // The numbers of the jewels, 60, 25 and 15, add up to 100, unlike those of the boxes
            // in Areas.
            Days = [DayOfWeek.Sunday, DayOfWeek.Tuesday],
            Board = [Items.BellStone, 970008],
            Rule = ("Magpie and Yarrow may find old boxes", "マグパイとヤロウは、古い箱を見つけることも"),
            Jewels = [(Items.BigStone, 60), (Items.BellStone, 25), (Items.LuckyStar, 15)],
            OldBoxes =
            [
                new(NaptimeCat, Items.BellStone, "Magpie", 100) { Look = QorBattleData2.ANCIENT_BOX_DESIGN_EGG01 },
                new(Drumskin, 970008, "Yarrow", 50) { Look = QorBattleData2.ANCIENT_BOX_DESIGN_PRESENT },
            ],
        },

        // One chore hangs there on each day, and one on all.
        new(SevenHooks, EventStageType.Week) { Days = Enum.GetValues<DayOfWeek>(), Isle = SevenHooks },
        new(new(10011, ("Wash Day", "洗濯の日"), Items.Stone,
            [[Soapling, Sockling], [Soapling, null, Visitors.FlatIron], [Sockling, Soapling, Visitors.SlipperySidler]]) { Place = 202 },
            EventStageType.Week) { Days = [DayOfWeek.Monday, DayOfWeek.Thursday], Isle = SevenHooks,
                Rule = ("Things for rain may bring old boxes", "雨具があると、古い箱が出ることも"),
                OldBoxes = [new(Soapling, Items.BigStone, "", 60) { Things = [980004, 2040002, 970005, 2500008] }] },
        new(new(10012, ("Baking Day", "パン焼きの日"), Items.Stone,
            [[Lidling, Wickmoth], [Wickmoth, Lidling, Wickmoth], [Lidling, Stairling, Lidling]]) { Place = 201 },
            EventStageType.Week) { Days = [DayOfWeek.Tuesday, DayOfWeek.Friday], Isle = SevenHooks,
                Needs = "Barley", Rule = ("Opens only if Barley has joined you", "かまどを知るバーリーが、仲間にいるときだけ入れます") },
        new(new(10013, ("Weeding Day", "草取りの日"), Items.Stone,
            [[Pithling, Nutling], [Nutling, null, Pithling], [Pithling, Nutling, Pithling]]) { Place = 203 },
            EventStageType.Week) { Days = [DayOfWeek.Wednesday, DayOfWeek.Saturday], Isle = SevenHooks,
                Rule = ("Pinafore, moss ribbon, basket and snail together may bring old boxes", "前かけ、苔のリボン、籠、かたつむりがそろうと、古い箱が出ることも"),
                OldBoxes = [new(Pithling, Items.BellStone, "", 80) { Things = [980003, 2020001, 2030001, 2500001], AsksForAll = true }] },
        new(new(10014, ("Day of Rest", "お休みの日"), Items.RedTicket, [[Sockling, Sockling], [NaptimeCat], [Sockling, NaptimeCat]]) { Place = 204 },
            EventStageType.Week) { Days = [DayOfWeek.Sunday], Isle = SevenHooks, Rest = 4 },

        // While one is open the other waits.
        new(new(10015, ("Ebb", "引き潮"), 2510003, [[Reedling, Reedling], [Siltback, Reedling], [Reedling, Siltback, Reedling]]) { Place = 301 },
            EventStageType.PlayTimeLimit, FromHour: 0, Hours: 1)
            {
                // Ebb starts at hour 0 and Flood at hour 1; both last one hour and come back every
                // second hour. So Ebb has the even hours, 0, 2, 4, and Flood the odd ones, 1, 3,
                // 5. A change to Every, Hours or FromHour in only one of them would make them
                // overlap or leave a gap. The box here asks for things instead of a companion, so
                // its name is empty. AsksForAll is not set, unlike on Weeding Day, whose rule
                // wants all four together.
                Every = 2, Sand = 30,
                Rule = ("Things that float may bring old boxes", "水に浮く物があると、古い箱が出ることも"),
                OldBoxes = [new(Reedling, Items.BigStone, "", 60) { Things = [OtherTools.IdOf("Life Ring on a Line"), OtherTools.IdOf("Giant Sponge"), 970001] }],
            },
        new(new(10016, ("Flood", "満ち潮"), 2510003, [[Reedling, Butterball], [Reedling, Siltback], [Butterball, null, Siltback]]) { Place = 302 },
            EventStageType.PlayTimeLimit, FromHour: 1, Hours: 1)
            {
                // Must keep the same Every as Ebb, or the two would drift into each other's hours.
                // The box names Otter, but with IsForTrade it is his trade that counts, and so the
                // rule speaks of a raft racer and not of him. If another companion is named here,
                // the rule has to name that one's trade.
                Every = 2, Sand = 30,
                Rule = ("A raft racer may find old boxes", "いかだ乗りは、古い箱を見つけることも"),
                OldBoxes = [new(Siltback, Items.BellStone, "Otter", 60) { IsForTrade = true }],
            },
        new(new(10017, ("Under the Thick Cap", "厚ぼうしの下"), Items.BigStone, [[null, Visitors.Thickcap]]) { Place = 144 }, EventStageType.DamageTrial)
            { Days = [DayOfWeek.Monday, DayOfWeek.Wednesday, DayOfWeek.Friday, DayOfWeek.Sunday] },

        new(new(10018, ("Copper Stairs", "銅の段"), Items.WhiteTicket,
            [[Buttoncap, Knotling], [Wickmoth, Buttoncap], [Lidling, Buttoncap, Wickmoth]]) { Place = 103 },
            EventStageType.CoinDungeon) { Fee = 200, Rush = (23, 3), Isle = Turnstile },
        new(new(10019, ("Silver Stairs", "銀の段"), Items.RedTicket,
            [[Reedling, BrickHeap], [Siltback, Reedling], [BrickHeap, Siltback, Reedling]]) { Place = 303 },
            EventStageType.CoinDungeon) { Fee = 800, Rush = (23, 3), Isle = Turnstile },

        new(new(10020, ("A Single Sock", "片方の靴下"), Items.SmallStone,
            [[Mossling, Mothling], [Sockling], [Mossling, Visitors.QuickwittedSockling]]) { Place = 103 },
            EventStageType.Seasonal) { Days = weekend, Isle = OddsAndEnds, Group = 1001 },
        // Each wave brings six presents, and whoever falls opens one. The fifth place is at the wall, out of sight.
        new(new(10021, ("The Button Box", "ボタンの箱"), Items.Stone,
            [[Mothling, Mothling, Mossling, Mothling, null, Mothling, Mothling], [Mossling, Mothling, Mossling, Mothling, null, Mothling, Mossling],
                [Mothling, Mossling, Buttoncap, Mothling, null, Mothling, Mothling]]) { Place = 105 },
            EventStageType.Seasonal) { Days = weekend, Isle = OddsAndEnds, Group = 1002,
                Rule = ("Each foe that falls opens a present", "敵を倒すたびに、贈り物がひとつ開きます") },
        new(new(10022, ("Loose Ends", "糸の端"), Items.WhiteTicket, [[Knotling, Knotling], [Knotling, Buttoncap, Knotling], [LastStitch, Knotling]])
        {
            Place = 134,
            IsOpen = true,
        },
            EventStageType.Seasonal) { Days = weekend, Isle = OddsAndEnds, Group = 1003 },
        new(new(10008, ("The Swap Table", "取りかえっこの机"), Items.RedTicket,
            [[Reedling, Sockling], [Siltback, Reedling], [Reedling, null, Siltback]]) { Place = 342 },
            EventStageType.CheckerBasters)
        {
            // The toll is a list of items with their counts, and the text shown with it also tells
            // that no helper can come, so it has to stay true when either changes. TiarasOf gives
            // these five for any wave of the stage, since for an event it does not look at the
            // wave; that matters only for ships with a bet. The groups of this isle run from 1001
            // to 1008, one for each event.
            Days = weekend, Isle = OddsAndEnds, Group = 1004, Tiaras = 5,
            Toll = ([(Items.LostEcho, 1)], ("Each battle takes this. No helper can come along.", "バトルのたびに、これを渡します。助っ人は連れていけません。")),
        },

        new(new(10023, ("The Top Shelf", "上の棚"), Items.Stone,
            [[Lidling, Lidling], [Lidling, null, Nutling], [Nutling, Lidling, Nutling]]) { Place = 205 },
            EventStageType.Seasonal)
            {
                // The groups of the cellars count on from 3000001 to 3000007, and each event has
                // its own; a new one takes the next number. Lidling, who leaves the box, stands in
                // all three waves. Two of the things are looked up by their English names, so
                // renaming such a tool means changing the name here as well; the third is given by
                // its number.
                Days = midweek, Isle = TwoCellars, Group = 3000001,
                Rule = ("Sweet things may bring old boxes", "甘い物があると、古い箱が出ることも"),
                OldBoxes = [new(Lidling, Items.BigStone, "", 60) { Things = [OtherTools.IdOf("Sugar Sieve"), OtherTools.IdOf("Custard Jug"), 980010] }],
            },
        new(new(10024, ("The Bottom Shelf", "下の棚"), Items.BigStone,
            [[LayerCake, Lidling], [Butterball, Lidling], [Lidling, null, LayerCake]]) { Place = 206 },
            EventStageType.Seasonal) { Days = midweek, Isle = TwoCellars, Group = 3000002, IsLow = true },
        new(new(10025, ("The Chute", "石炭すべり"), Items.BigStone, [[Emberling, Emberling], [Emberling, Muff], [Claybell, Emberling]])
        {
            Place = 401,
            Asks = Mission.LowDamageClear,
        },
            EventStageType.Seasonal)
            {
                // As in Flood, the name in the box stands for a trade: the rule promises old boxes
                // to a kiln tender, and Ember is the one given as an example of it. Emberling, the
                // foe of the box, is in each of the three waves. The stage belongs to the coal
                // cellar, where Rooms lists it as 10025.
                Days = midweek, Isle = TwoCellars, Group = 3000003,
                Rule = ("A kiln tender may find old boxes", "窯番は、古い箱を見つけることも"),
                OldBoxes = [new(Emberling, Items.BellStone, "Ember", 60) { IsForTrade = true }],
            },
        new(new(10026, ("The Scuttle", "石炭バケツ"), Items.BellStone,
            [[Visitors.FrostLamp, Sootwing], [Sootwing, null, Sootwing], [Visitors.FrostLamp, Claybell, Sootwing]])
        {
            Place = 434,
            Type = BattleStageType.DarknessElement,
            Ally = (Allies.OldStoker, 3),
        },
            EventStageType.Seasonal)
            {
                // The lent party is the counterpart of the one in the Skylight: both have Tam,
                // Brisa, Pell and Odo, and whoever is bleached here is sooty there. Change the two
                // lists together, or a player no longer meets each of the four from both sides.
                // Because a party is lent, TopRankOf ends this stage at rank 5. The names are
                // plain text and must be written as the companions are called.
                Days = midweek, Isle = TwoCellars, Group = 3000004, Attributes = (200, 50), IsTwilight = true,
                Lent = (["Bleached Tam", "Sooty Brisa", "Bleached Pell", "Sooty Odo"], 46),
            },

        new(new(10028, ("The Skylight", "天窓"), Items.BellStone,
            [[Visitors.FrostLamp, Claybell], [Visitors.FrostLamp, null, Visitors.FrostLamp], [Sootwing, Visitors.FrostLamp, Visitors.FrostLamp]])
        {
            Place = 341,
            Type = BattleStageType.LightingElement,
        },
            EventStageType.Seasonal)
            {
                // Shares the attributes, the twilight and the 46 of the Scuttle and differs in its
                // element and its party, which is the other half of the same four pairs. Though
                // its number follows those of the coal cellar, Rooms puts it into the jam cellar,
                // so the order of the numbers does not tell the room.
                Days = midweek, Isle = TwoCellars, Group = 3000005, Attributes = (200, 50), IsTwilight = true,
                Lent = (["Sooty Tam", "Bleached Brisa", "Sooty Pell", "Bleached Odo"], 46),
            },

        // Both with one's own party: whoever has a companion of the other side sees what he is for.
        new(new(10033, ("Sunday, Put Up", "日曜日のびんづめ"), Items.BellStone,
            [[null, Visitors.SundayJar, Visitors.SundayJar], [Visitors.SundayJar, null, Visitors.FrostLamp], [Visitors.SundayJar, Visitors.Coalmouse, Visitors.SundayJar]])
        {
            Place = 206,
            Type = BattleStageType.LightingElement,
        },
            EventStageType.Seasonal)
            {
                // Has the same attributes and twilight as the Skylight, but no Lent: HasLentParty
                // is false, and the ranks go as far as the area allows. The last wave puts one
                // Coalmouse between two jars, just as the Coal stage puts one jar between two
                // Coalmice. The first wave begins with null, so its two foes stand in the second
                // and third places.
                Days = midweek, Isle = TwoCellars, Group = 3000006, Attributes = (200, 50), IsTwilight = true,
            },
        new(new(10034, ("Where the Coal Is", "石炭のあるところ"), Items.BellStone,
            [[null, Visitors.Coalmouse, Visitors.Coalmouse], [Visitors.Coalmouse, Sootwing], [Visitors.Coalmouse, Visitors.SundayJar, Visitors.Coalmouse]])
        {
            Place = 401,
            Type = BattleStageType.DarknessElement,
        },
            EventStageType.Seasonal)
            {
                // Counterpart of Sunday, Put Up, with the other element and the other foe in the
                // majority. Its Place, 401, is also that of the Chute, as 206 is shared by Sunday
                // and the Bottom Shelf. Places may therefore repeat, while the stage numbers may
                // not, because Of looks for the number.
                Days = midweek, Isle = TwoCellars, Group = 3000007, Attributes = (200, 50), IsTwilight = true,
            },

        // Without a companion left to throw the battle still goes on to the next heap.
        new(new(10029, ("The Leaning Wall", "傾いた塀"), Items.BigStone,
            [[BrickHeap, null, BrickHeap], [BrickHeap, BrickHeap, BrickHeap], [BrickHeap, Visitors.PaintedBrickHeap, BrickHeap]]) { Place = 340 },
            EventStageType.TowerCollapse) { Days = weekend, Isle = OddsAndEnds, Group = 1005 },
        // The gull is after the same things. If she fells the one with the bag, all that was in it is hers.
        new(new(10030, ("Finders, Keepers", "早いもの勝ち"), Items.Stone,
            [[Mossling, Knotling], [Knotling, null, Buttoncap], [Visitors.Pocketful, Knotling, Mossling]])
        {
            Place = 135,
            IsOpen = true,
            Type = BattleStageType.Lupin,
            Ally = (Allies.ThievingGull, 3),
        },
            EventStageType.Seasonal) { Days = weekend, Isle = OddsAndEnds, Group = 1006,
                Rule = ("Fell the one with the bag before the thief does!", "ふくろ持ちを、どろぼうより先にたおそう！") },
        // Defeated members keep their prizes.
        new(new(LuckyDip, ("The Lucky Dip", "つかみどり"), Items.Stone, [[Knotling, Sockling, Soapling, Buttoncap]]) { Place = 136, IsOpen = true },
            EventStageType.CheckerBasters)
        {
            // One button is taken for each battle, and the text says so in words; a higher count
            // would make both of its languages wrong. The stage has a single wave with four foes
            // side by side, so there is no second chance in it to win more for the same button.
            Days = weekend, Isle = OddsAndEnds, Group = 1007, Tiaras = 1,
            Toll = ([(Items.FairButton, 1)], ("Each battle takes one button. You keep all that you win.", "バトルのたびに、ボタンを1個渡します。勝ち取った物は、ぜんぶあなたのもの。")),
        },

        // Each brings something else, and all of it goes into one pot.
        new(new(10032, ("The Bring-Along Table", "持ちよりの食卓"), Items.RedTicket,
            [[Lidling, Butterball], [LayerCake, null, Lidling], [Butterball, LayerCake, Lidling]]) { Place = 232, IsOpen = true },
            EventStageType.CheckerBasters)
        {
            // Takes three kinds of things, four pieces in all: two buttons, one echo and one of
            // 1030002. The text says only "these", so the list can change without it, but it does
            // promise a jewel box, and so Jewels must stay set. Their numbers, 50, 30 and 20, add
            // up to 100.
            Days = weekend, Isle = OddsAndEnds, Group = 1008, Jewels = [(Items.BellStone, 50), (Items.LuckyStar, 30), (Items.GreatGift, 20)],
            Toll = ([(Items.FairButton, 2), (Items.LostEcho, 1), (1030002, 1)],
                ("Each battle takes these. You win a jewel box.", "バトルのたびに、これらを渡します。宝石箱が手に入ります。")),
        },

        // The guests fight here, so that players see their skills before calling them.
        new(new(10027, ("The Guests' Landing", "客人の桟橋"), Items.RedTicket,
            [[Reedling, Sidler], [Siltback, Sidler], [Reedling, Siltback, Sidler]]) { Place = 304 },
            EventStageType.Collabo)
            {
                // These days overlap the weekend list only on Saturday, so they are written out.
                // As the guests are lent, TopRankOf ends the stage at rank 5. Farewell is a pair
                // of a heading and a longer text that closes with a question, and both need their
                // two languages. The stages of the other classes are appended after this event; as
                // lookups here take the first match, an event above would win over one of theirs
                // with the same number.
                Days = [DayOfWeek.Thursday, DayOfWeek.Friday, DayOfWeek.Saturday],
                Lent = (["Crumb", "Noon", "Blink", "Limelight"], 34),
                Farewell = (("They liked it here!", "気に入ってくれました！"),
                    ("Each month the harbour's bells call other guests. Would you like to see whose month it is?",
                        "港の鐘は、月ごとにちがう客人を呼びます。今月はだれか、見に行きますか？")),
            },
        .. GuestStages.All, .. HourStages.All, .. NotchStages.All, .. MirrorStages.All, .. TallTales.All, .. PlankStages.All,
    ];

    /// <summary>Isles with their own icon on the map.</summary>
    public static IEnumerable<StageDef> EventIsles => Events.Select(visitor => visitor.Isle ?? visitor.Stage).Distinct();

    /// <summary>Includes visiting stages and those of other worlds.</summary>
    public static IEnumerable<StageDef> Everywhere =>
    [
        .. All, .. Events.Select(visitor => visitor.Stage), .. Hunts.All.Select(hunt => hunt.Stage), .. Ships.All.Select(ship => ship.Stage),
        .. Planets.All.SelectMany(planet => planet.Stages).Select(stage => stage.Stage),
        .. Planets.All.Select(planet => planet.Guardian).OfType<StageDef>(),
    ];

    /// <param name="wave">Number of the wave, from 1.</param>
    public static int TiarasOf(StageDef stage, int wave) => Array.Find(Events, visitor => visitor.Stage == stage)?.Tiaras
        ?? (Array.Find(Ships.All, ship => ship.Stage == stage) is { } ship ? Ships.IsBet(stage, wave) ? ship.TiarasToBet : ship.Tiaras : 0);

    /// <summary>
    /// Takes the first match in the order of Everywhere: fixed stages, events, hunts, ships,
    /// planets and their guardians. Everywhere is put together anew at each call, so a loop over
    /// many numbers had better keep the list. Isles are not searched as such: SevenHooks is found
    /// under 10010 because it is also the stage of an event, but OddsAndEnds is set above only as
    /// an Isle. An unknown number throws KeyNotFoundException, so callers never receive null.
    /// </summary>
    public static StageDef Of(int id) =>
        Everywhere.FirstOrDefault(stage => stage.Id == id) ?? throw new KeyNotFoundException($"There is no stage {id}");
}
