/*
 * Defines the Terraces guests as one table, in which each entry gives a unit's number, names,
 * stats, look and battle role. The roles come from three helpers: Keeps and Unfolds wrap a setup
 * callback in By, and Helps builds on Keeps by adding a party buff. Each helper applies the common
 * settings first and a unit's own hook afterwards, so the hook has the last word. The hooks
 * further down fill in controllers and their components with numbers and with skill names looked
 * up by a short tag. Some of those tags also appear in the table's MoreSkills, and the two
 * spellings have to stay the same.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.Terraces;
using Vantoria.Game.Battle.Units.Traits;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Art.Clothing.Stalls;
using static Vantoria.Content.Art.Clothing.Wonders;
using static Vantoria.Content.Art.Clothing.WornStalls;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>The Terraces: gardens that hang on ropes below the isles. Each woman there carries her stall on her back.</summary>
internal static class Terraces
{
    /// <summary>
    /// The whole table is built when the class is first initialised, so an exception in one entry
    /// surfaces as a TypeInitializationException for the class. Each number must stay unique, and
    /// it is sometimes repeated inside its entry, as in Bubbles.Blower(561) or Passing.Weaver(512),
    /// so renumbering means changing both places. Each entry sets Look and Plays itself, while
    /// Knows, MoreSkills, Body and Choice are left out where a unit needs nothing there. PlayedBy
    /// at the end hands the family a plain Keeps role with no hook.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("Terraces", Blow.Swing,
    [
        new(563, ("Lilac", "ライラック"), ("Shade keeper", "日かげ屋"), Water, 3, Slow, ("Lilac Branch", "リラの枝"),
            ("Three Storeys of Shade", "三階ぶんの日かげ"), TimeStop)
        {
            // Folding on the look goes together with Unfolds on the role: Lilac, Saffron and Poppy
            // have both, and no other entry has either. Change the two as a pair when a unit moves
            // in or out of that group.
            Look = As(Build.Tall, Faces.Dreamy, new(0xA87EE0, 0x7A9A5A, 0xF6D06A, Dye.Fair, 0x6A4A8A), Manner.Tall.In(AtEase, Sway), Branch,
                Gown(.16f, .10f), Bob, Rope, Parasol(3)).Folding(),
            Plays = Unfolds<QorBC563GirlsPlayerBattleController>(VisitsTheStrongest),
            MoreSkills = Market.Shades,
        },
        new(561, ("Saffron", "サフラン"), ("Spice seller", "香辛料売り"), Flame, 2, Swift, ("Spice Scoop", "香辛料のさじ"), ("Four Pinches", "四つまみ"), Homing, Close)
        {
            Look = As(Build.Common, Faces.Sly, new(0xF0A030, 0xD8584A, 0x3E7E86, Dye.Brown, 0x3A2430), Manner.Common.In(Proud, Sniff), Scoop,
                Gown(.10f), Bun, Rope, Drawers).Folding(),
            Plays = Unfolds<QorBC561GirlsPlayerBattleController>(Isles.PricksGiants),
            MoreSkills = Bubbles.Four,
            Body = Bubbles.Blower(561),
        },
        new(560, ("Poppy", "ポピー"), ("Rattle seller", "がらがら売り"), Flame, 3, Swift, ("Seed Rattle", "種のがらがら"),
            ("Four Rattles and a Bang", "四回ふって、どん"), Blast)
        {
            Look = As(Build.Common with { Legs = .40f }, Faces.Merry, new(0xF04A3A, 0x6A9A6A, 0xFFC83E, Dye.Olive, 0x2E2432),
                Manner.Common.In(Proud, Hop), SeedRattle, Gown(.02f, 0), Bob, Rope, PoppySkirt).Twice().Folding(),
            Plays = Unfolds<QorBC560GirlsPlayerBattleController>(RattlesFourTimes),
            MoreSkills = Market.Rattling,
        },
        new(522, ("Damask", "ダマスク"), ("Curtain keeper", "帳の番"), Wood, 3, Swift, ("Curtain Tassel", "帳の房"),
            ("Two Bites, Two Moths", "ふたかじりで蛾ふたつ"), Leap)
        {
            Look = As(Build.Tall, Faces.Sleepy, new(0x8A4A7E, 0x5A8A6A, 0xF0C860, Dye.Fair, 0x3A2A3A), Manner.Tall.In(Spread, Flutter), Tassel,
                Gown(.10f), Braids, Rope, MothCurtain),
            Plays = Keeps<QorBC522GirlsPlayerBattleController>(GathersMoths),
            MoreSkills = Market.Moths,
        },
        new(547, ("Coral", "コーラル"), ("Shell seller", "貝売り"), Water, 3, Tough, ("Singing Clam", "歌う二枚貝"), ("Small Shells Snap", "ぱくりと小貝"), Rain, Orbit)
        {
            Look = As(Build.Common, Faces.Bright, new(0xFF8A7A, 0x4E9AB8, 0xFFE8C8, Dye.Tan, 0x8A3A3A), Manner.Common.In(Ready, Polish), Clam,
                Gown(.14f), Bun, Rope, ShellSleeves),
            Plays = Keeps<QorBC547GirlsPlayerBattleController>(ShutsHerShells),
            MoreSkills = Garden.Slices,
        },
        new(502, ("Damson", "ダムソン"), ("Jam maker", "ジャム作り"), Water, 1, Even, ("Jam Spoon", "ジャムのさじ"), ("A Spoonful Each", "ひとさじずつ"), Heal)
        {
            Knows = Craft.Stoking,
            Look = As(Build.Small, Faces.Merry, new(0x8A3E8E, 0x5E8AC0, 0xE8506A, Dye.Rosy, 0x4A2A3A), Manner.Small.In(AtEase, Polish), Spoon,
                Gown(.16f, .04f), Braids, Rope, JamCloth, Jar),
            Plays = Helps<QorBC502GirlsPlayerBattleController>(QorNpcBuff.Types.ForbidShotCountDecrement1),
        },
        new(506, ("Dahlia", "ダリア"), ("Wheel turner", "花車回し"), Flame, 3, Even, ("Petal Fan", "花びらの扇"), ("Round She Goes", "回れ花車"), Ring, Roll)
        {
            Look = As(Build.Common, Faces.Bold, new(0xE83E5E, 0x4E8A6A, 0xFFB83E, Dye.Tan, 0x2E2030), Manner.Common.In(Proud, FanSelf), Fan,
                Gown(.20f), Crop, Rope, PetalWheel(10, 1.30f)),
            Plays = Keeps<QorGekiChitoseBattleController>(Luck.HasWheel),
            MoreSkills = Luck.Wheels,
            Body = Luck.TurnsHerWheel,
            Choice = QorBattleShotUIManager.ShotUIType.RouletteGekiChitose,
        },
        new(565, ("Clover", "クローバー"), ("Luck seller", "幸運売り"), Wood, 1, Swift, ("Lucky Shoe", "幸運の蹄鉄"), ("Four Kinds of Luck", "四つの幸運"), Ring, Deal)
        {
            Look = As(Build.Common, Faces.Winking, new(0x4EA040, 0xE8A84A, 0xE8604A, Dye.Fair, 0xC8642E), Manner.Common.In(Spread, Count), Horseshoe,
                Gown(.12f), Braids, Rope, CloverLeaf),
            Plays = Helps<QorBC565GirlsPlayerBattleController>(),
        },
        new(564, ("Celandine", "セランディン"), ("Scarf weaver", "襟巻き織り"), Flame, 2, Swift, ("Scarf Spool", "襟巻きの糸巻き"),
            ("To the Far End", "あの端まで"), Line, Dash)
        {
            Look = As(Build.Tall, Faces.Sleepy, new(0xF6C62E, 0x5A8A5A, 0xE8703A, Dye.Olive, 0x6A4A2E), Manner.Tall.In(Leaning, Twirl), Spool,
                Suit, Bun, Rope, LongScarf),
            Plays = Keeps<QorBC564GirlsPlayerBattleController>(Passing.FollowsTheScarf),
            MoreSkills = Passing.Scarves,
        },
        new(559, ("Zinnia", "ジニア"), ("Hat seller", "帽子売り"), Flame, 2, Strong, ("Hat Cane", "帽子屋の杖"), ("One Hat More", "もうひとつ帽子"), Blast)
        {
            Look = As(Build.Small, Faces.Amazed, new(0xE8643A, 0x7A5AA8, 0xF6C84A, Dye.Dark, 0x2A1E2A), Manner.Small.In(AtEase, LookAbout), Cane,
                Gown(.18f, .04f), Bob, Rope, Hats(3)),
            Plays = Keeps<QorBC559GirlsPlayerBattleController>(GoesOnWithHats),
        },
        new(569, ("Campion", "カンピオン"), ("Lamp swinger", "灯ふり"), Wood, 1, Even, ("Night Light", "夜の灯"), ("Lamp in a Circle", "灯の輪"), Ring)
        {
            Look = As(Build.Tall, Faces.Bright, new(0xF27AAA, 0x6A9A58, 0xFFD86A, Dye.Fair, 0x8A4A2E), Manner.Tall.In(Spread, RingBell), NightLight,
                Gown(.02f, 0), Bun, Lantern),
            Plays = Helps<QorBC569GirlsPlayerBattleController>(QorNpcBuff.Types.ForbidShotCountDecrement1),
        },
        new(507, ("Marjo", "マルジョ"), ("Hay carter", "干し草運び"), Flame, 2, Strong, ("Hay Fork", "干し草の熊手"), ("The Bale Flies", "飛ぶ干し草"), Blast)
        {
            Look = As(Build.Tall, Faces.Bold, new(0xE8C060, 0x4E7EA8, 0xD8503A, Dye.Tan, 0x9A6A3A), Manner.Tall.In(Shouldered, Stretch), Hayfork,
                Smock, Braids, Rope, Kerchief),
            Plays = Keeps<QorGekiMitsuBattleController>(),
        },
        new(511, ("Rue", "ルー"), ("Rain gardener", "雨の庭師"), Water, 1, Even, ("Long Can", "長いじょうろ"), ("Thin Long Rain", "細く長い雨"), Rain)
        {
            Look = As(Build.Small, Faces.Shy, new(0x5EA0A8, 0xC8A04A, 0xE8703A, Dye.Tan, 0x5A3A2A), Manner.Small.In(AtEase, Drip), WateringCan,
                Gown(.14f, .04f), Bun, Rope),
            Plays = Helps<QorBC511GirlsPlayerBattleController>(),
        },
        new(566, ("Mallow", "マロウ"), ("Cushion maker", "座布団屋"), Wood, 1, Tough, ("Soft Pillow", "やわらか枕"), ("Softest Hardest", "やわらかいほど強く"), Blast)
        {
            Knows = Craft.Sewing,
            Look = As(Build.Common with { Chest = .42f }, Faces.Merry, new(0xE88AB0, 0x8A6AA8, 0x6ABAB0, Dye.Brown, 0x3A2430),
                Manner.Round.In(Spread, CurlUp), Pillow, Tights, Curls, Cushions),
            Plays = Helps<QorBC566GirlsPlayerBattleController>(),
        },
        new(573, ("Heather", "ヘザー"), ("Broom binder", "ほうき作り"), Wood, 2, Tough, ("Heather Twig", "ヒースの枝"), ("Swept Up", "はき集め"), Pull, Swing)
        {
            Look = As(Build.Tall, Faces.Bold, new(0xB070C8, 0xE8B050, 0x5A8A5A, Dye.Fair, 0xA85A2E), Manner.Tall.In(Proud, Shuffle), Branch,
                Gown(0, 0), Braids, Rope, Broom),
            Plays = Keeps<QorBC573GirlsPlayerBattleController>(HasBristles),
            MoreSkills = Wards.Hurdles,
        },
        new(523, ("Jonquil", "ジョンキル"), ("Trumpet gardener", "らっぱ花の庭師"), Flame, 2, Even, ("Garden Wand", "庭の杖"), ("Wave First", "まず手をふって"), Ring, Roll)
        {
            Look = As(Build.Small, Faces.Merry, new(0xFFE06A, 0x5A9A7A, 0xF08A2E, Dye.Dark, 0x2A1E2A), Manner.Small.In(Proud, RingBell), Wand,
                Gown(.16f, .04f), Bob, Rope, Trumpet),
            Plays = Keeps<QorCheerLeaderPlayerBattleController>(LetsThemWave),
            Body = SleepersDontWave,
        },
        new(503, ("Quince", "クインス"), ("Fruit seller", "果物売り"), Wood, 2, Even, ("Golden Quince", "黄金のかりん"), ("Lobbed Softly", "ふわりと放って"), Blast, Drop)
        {
            Look = As(Build.Round, Faces.Merry, new(0xF0C84A, 0xC87A3A, 0xF6D84A, Dye.Rosy, 0x8A5A2E), Manner.Round.In(Spread, Count), OneFruit,
                Smock, Bun, Rope, FruitBasket),
            Plays = Helps<QorBC503GirlsPlayerBattleController>(isFearless: false),
        },
        new(504, ("Medlar", "メドラー"), ("Sleepy fruit", "ねむい果実"), Wood, 2, Slow, ("Medlar Twig", "西洋かりんの枝"), ("Sleepy Foes", "ねむい敵"), TimeStop, Still)
        {
            Look = As(Build.Common, Faces.Sleepy, new(0xA87A4E, 0x6A8A4A, 0xC89A5A, Dye.Olive, 0x5A4030), Manner.Common.In(Leaning, Yawn), Branch,
                Gown(.12f), Rope, MedlarHood),
            Plays = Helps<QorBC504GirlsPlayerBattleController>(QorNpcBuff.Types.POWaitCountDecrement1, more: OverTheShoulder),
            MoreSkills = who => CompanionSkills.Again(who, "Shoulder", 1.5f, 1.1f),
        },
        new(510, ("Sloe", "スロー"), ("Thorn muff", "とげのマフ"), Water, 1, Swift, ("Thorn Twig", "とげの枝"), ("Prick and Pull Back", "ちくりと引いて"), Line)
        {
            Look = As(Build.Small, Faces.Shy, new(0x4A5EA8, 0x5A4A6A, 0x6A8AD8, Dye.Fair, 0x2A2A44), Manner.Small.In(AtEase, Shuffle), ThornTwig,
                Gown(.14f, .04f), Bob, Rope, ThornyMuff, SmallHat),
            Plays = Helps<QorBC510GirlsPlayerBattleController>(QorNpcBuff.Types.ForbidShotCountDecrement1),
        },
        new(518, ("Teasel", "ティーゼル"), ("Wool comber", "毛すき"), Flame, 2, Strong, ("Thistle Comb", "あざみのくし"), ("Combed Out", "すき取って"), Pull, Swing)
        {
            Look = As(Build.Tall, Faces.Bold, new(0xB06AC8, 0x7A6A9A, 0xF6E8D0, Dye.Tan, 0x5A3A4A), Manner.Tall.In(Proud, Polish), TeaselComb,
                Gown(.08f), Braids, Rope, WoolSack),
            Plays = Helps<QorBC518GirlsPlayerBattleController>(),
        },
        new(544, ("Jay", "ジェイ"), ("Sifter", "ふるい屋"), Water, 3, Swift, ("Finder's Sieve", "見つけるふるい"), ("Sifted Both Ways", "右も左もふるって"), Rain, Close)
        {
            Look = As(Build.Common, Faces.Sly, new(0x3E8AE0, 0xC8844A, 0xFFFFFF, Dye.Brown, 0x2E2A3A), Manner.Common.In(Ready, LookAbout), Sieve,
                Gown(.10f), Crop, Rope, FeatherCape),
            Plays = Helps<QorBC544GirlsPlayerBattleController>(),
        },
        new(567, ("Anise", "アニス"), ("Star grinder", "星ひき"), Flame, 2, Even, ("Star Pestle", "星の乳棒"), ("Grinds a Star", "星をひとつひいて"), Rain, Orbit)
        {
            Look = As(Build.Common, Faces.Dreamy, new(0x9A5A3A, 0x6A4A6A, 0xE8A04A, Dye.Dark, 0x2A1E2A), Manner.Common.In(AtEase, Polish), Pestle,
                Gown(.14f), Bun, Rope, StarCollar, Mortar),
            Plays = Helps<QorBC567GirlsPlayerBattleController>(isFearless: false),
        },
        new(568, ("Briony", "ブライオニー"), ("Vine climber", "つる登り"), Wood, 3, Strong, ("Berry Bunch", "実の房"), ("Up and Over", "のぼってこえて"), Leap)
        {
            Look = As(Build.Small, Faces.Bold, new(0x5A9A4E, 0x4E8A4A, 0xE8483E, Dye.Olive, 0x6A3A2E), Manner.Small.In(Ready, Stretch), BerryBunch,
                Suit, Braids, Rope, VineLadder),
            Plays = Helps<QorBC568GirlsPlayerBattleController>(more: Isles.PricksGiants),
        },
        new(570, ("Cicely", "シスリー"), ("Seed sower", "種まき"), Water, 1, Even, ("Seed Head", "種の穂"), ("Seeds on All", "みんなに種を"), Rain)
        {
            Look = As(Build.Tall, Faces.Shy, new(0xFFF8F0, 0x6AA868, 0xC8A05A, Dye.Fair, 0xE8C070), Manner.Tall.In(Spread, Sway), SeedHead,
                Gown(.16f), Bob, Rope, Umbel),
            Plays = Helps<QorBC570GirlsPlayerBattleController>(),
        },
        new(571, ("Betony", "ベトニー"), ("Bandager", "包帯屋"), Water, 2, Tough, ("Bandage Roll", "包帯の巻き"), ("Wrapped Up", "ぐるぐる包帯"), Heal)
        {
            Look = As(Build.Common, Faces.Stern, new(0xD87AB0, 0x7A9AC0, 0xE8506A, Dye.Tan, 0x4A2A3A), Manner.Common.In(AtEase, Count), BandageRoll,
                Gown(.10f), Bun, Rope, BandageRack),
            Plays = Helps<QorBC571GirlsPlayerBattleController>(),
        },
        new(508, ("Lovage", "ラベッジ"), ("Very still", "とても静か"), Wood, 3, Tough, ("Pot Lid", "鉢のふた"), ("Answers the Strong", "強い者にだけ"), Shove, Guard)
        {
            Look = As(Build.Tall, Faces.Dreamy, new(0x6A9A5E, 0xC8744A, 0xE8C05A, Dye.Brown, 0x2E2A2A), Manner.Tall.In(AtEase, Sniff), PotLid,
                Gown(.02f, 0), Braids, Rope, TallPot),
            Plays = Keeps<QorGekiShizukuBattleController>(AnswersTheStrong),
            MoreSkills = who => CompanionSkills.Answers(who, "Back", .9f, "Toll"),
        },
        new(517, ("Ivy", "アイビー"), ("Vine archer", "つるの射手"), Wood, 3, Swift, ("Vine Bow", "つるの弓"), ("Finds the Gap", "すき間をねらって"), Line, Dash)
        {
            Look = As(Build.Small, Faces.Winking, new(0x3E8A4E, 0x5A7A3E, 0xF0E0B0, Dye.Fair, 0x8A4A2E), Manner.Small.In(Ready, LookAbout), VineBow,
                Suit, Braids, Rope, IvyQuiver),
            Plays = Keeps<QorBC517GirlsPlayerBattleController>((unit, _) =>
            {
                // Keeps leaves fearsNoRevengeOf alone, unlike Helps, which sets it each time. A
                // unit built with Keeps therefore has to set it in its own hook, as here.
                unit.fearsNoRevengeOf = NewAttributeType.Yami;
                unit.Aim.isAimWeekPoint = true;
                // The length comes from a shared constant, so a change to Behind reaches Ivy too,
                // with no edit in this table.
                unit.Aim.returnLength = Skills.Knacks.Ways.Behind;
            }),
        },
        new(520, ("Wisteria", "ウィステリア"), ("Screen hanger", "簾の番"), Water, 3, Slow, ("Paper Lantern", "紙の灯"),
            ("A Screen Tears", "簾が裂けて"), Shove, Guard)
        {
            Look = As(Build.Common, Faces.Dreamy, new(0xA88AE8, 0x7A5AA8, 0xFFF0D8, Dye.Fair, 0x2A2236), Manner.Common.In(Spread, Bow), PaperLantern,
                Gown(.14f), Bun, Rope, BlossomHoop),
            Plays = Keeps<QorBC520GirlsPlayerBattleController>(HangsScreens),
            MoreSkills = Wards.Charms,
        },
        new(521, ("Peony", "ピオニー"), ("Great flower", "大きな花"), Flame, 3, Strong, ("Petal Blade", "花びらの刃"), ("Opens at Once", "いちどに開いて"), Blast, Close)
        {
            Look = As(Build.Common, Faces.Bold, new(0xF05E8A, 0x5A8A5A, 0xFFE08A, Dye.Rosy, 0x4A2A3A), Manner.Common.In(Proud, Twirl), PetalBlade,
                Gown(.18f), Bob, Rope, GreatPeony),
            Plays = Keeps<QorBC521GirlsPlayerBattleController>(GrowsWithGifts),
        },
        new(572, ("Aster", "アスター"), ("Fence of asters", "紫苑の垣"), Water, 2, Tough, ("Stick Aster", "紫苑のつえ"), ("Fence of Blue", "青い垣"), Ring)
        {
            Look = As(Build.Small, Faces.Stern, new(0x6A7AE8, 0x6A8A5A, 0xF6D05A, Dye.Tan, 0x5A3A2A), Manner.Small.In(AtEase, LookAbout), StickAster,
                Gown(.12f, .04f), Curls, Rope, AsterFence),
            Plays = Keeps<QorBC572GirlsPlayerBattleController>(StandsBehindAsters),
            MoreSkills = Garden.Slices,
        },
        new(524, ("Bur", "バー"), ("Ball of burrs", "いがの玉"), Flame, 1, Swift, ("Bur on a Stick", "いがつきの棒"), ("Clings On", "くっついて"), Leap)
        {
            Look = Whole(Build.Small with { Torso = .26f }, Faces.Amazed, new(0xA88A4A, 0x6A5A3A, 0x8A6A4A),
                Manner.Small.In(Ready, Rock), BurStick, BurBall),
            Plays = Keeps<QorFeralChildGirlsPlayerBattleController>((bur, _) =>
            {
                // The switch and the range below belong together, so keep both when this hook is
                // edited. The second parameter is discarded because nothing here depends on the
                // unit's definition.
                bur.useCollisionBreake = true;
                // The lower bound is given first: .4 is the minimum and .8 the maximum.
                bur.collisionBreakMinMax = new(.4f, .8f);
            }),
        },
        new(525, ("Vetch", "ベッチ"), ("Not there", "いないいない"), Wood, 2, Swift, ("Leaf Knife", "葉の小刀"), ("Another Leaf", "べつの葉っぱ"), Leap)
        {
            Look = As(Build.Small, Faces.Sly, new(0x5A9A5A, 0xC8A05A, 0xB06AC8, Dye.Olive, 0x2E2A2A), Manner.Small.In(Ready, Peek), LeafKnife, Suit,
                Crop, Rope, LeafHeap, WideHat),
            Plays = Keeps<QorNINjaGirlsPlayerBattleController>(AnswersFromBehind),
            MoreSkills = who => CompanionSkills.Answers(who, "Back", 1.35f, "Leaf"),
        },
        new(526, ("Lark", "ラーク"), ("Far seer", "遠見"), Flame, 3, Even, ("Long Reed Tube", "長い葦の筒"), ("Never Out of Sight", "見のがさない"), Line)
        {
            Look = As(Build.Tall, Faces.Bright, new(0xC89A5E, 0x6A8AB8, 0xF0D8A0, Dye.Fair, 0x8A5A3A), Manner.Tall.In(Ready, LookAbout),
                ReedTube, Suit, Rope, LarkCap),
            Body = Skills.RoleSkills.Swivel,
            Plays = Keeps<QorSniperGirlsPlayerBattleController>(),
        },
        new(505, ("Petal", "ペタル"), ("Flower gambler", "花札師"), Flame, 2, Even, ("Flower Card", "花の札"),
            ("Three of a Flower", "三つそろって花ざかり"), Blast, Deal)
        {
            Look = As(Build.Common, Faces.Winking, new(0xE8506A, 0x6A9A8A, 0xFFC84A, Dye.Olive, 0x3A2430), Manner.Common.In(Proud, Count), FlowerCard,
                Gown(.14f), Bun, Rope, CardFan),
            Plays = Keeps<QorGamblerGirlsPlayerBattleController>(Luck.SpinsFlowers),
            MoreSkills = Luck.FlowerReels,
            Body = Luck.WinsFlowers,
        },
        new(512, ("Willow", "ウィロウ"), ("Wicker weaver", "柳細工師"), Wood, 3, Swift, ("Willow Rod", "柳のしなり枝"), ("There and Back Through", "通って、戻って"), Line)
        {
            Look = As(Build.Tall, Faces.Dreamy, new(0x8FBE5E, 0x5A7AA0, 0xF6D86A, Dye.Fair, 0x6A8A3E), Manner.Tall.In(Ready, Sway),
                WillowRod, Suit, Rope, WillowHair),
            Plays = Keeps<QorSamuraiGirlsPlayerBattleController>(Isles.PricksGiants),
            MoreSkills = Passing.Weaving,
            Body = Passing.Weaver(512),
        },
        new(513, ("Opal", "オパール"), ("Bubble blower", "しゃぼん屋"), Water, 3, Even, ("Bubble Pipe", "しゃぼんの笛"),
            ("Near, Next and Past", "近く、次、通りすがり"), Homing, Orbit)
        {
            Look = As(Build.Small, Faces.Amazed, new(0x5AB0D8, 0xE89A6A, 0xF48AB8, Dye.Fair, 0xE8C070), Manner.Small.In(Ready, LookAbout), BubblePipe,
                Gown(.14f, .04f), Braids, Rope, BubbleStand),
            Plays = Keeps<QorGunmanGirlsPlayerBattleController>(),
            MoreSkills = Bubbles.Four,
            Body = Bubbles.Blower(513),
        },
        new(514, ("Pearl", "パール"), ("Soap piper", "しゃぼん笛吹き"), Water, 1, Tough, ("Bubble Ring", "しゃぼんの輪"), ("Pop, Pop, Pop", "ぱちん、ぱちん"), Ring, Guard)
        {
            Look = As(Build.Round, Faces.Sly, new(0xB08AD8, 0x6AA8A0, 0xF6D08A, Dye.Tan, 0x4A3A5A), Manner.Round.In(AtEase, Polish), BubbleRing,
                Smock, Bob, Rope, SoapBag, SoapGlasses),
            Plays = Keeps<QorGunmanGirlsPlayerBattleController2>(),
            MoreSkills = Bubbles.Answers,
            Body = Bubbles.Answerer(514),
        },
        new(515, ("Fern", "ファーン"), ("Shade grower", "木かげ育て"), Wood, 2, Tough, ("Fern Frond", "しだの葉"), ("Unrolls and Lands", "ほどけて、ひとっ跳び"), Leap)
        {
            Look = As(Build.Small, Faces.Shy, new(0x4E9A4E, 0x8A6A9A, 0xF0D88A, Dye.Brown, 0x2E2A2A), Manner.Small.In(AtEase, Stretch), FernFrond,
                Gown(.12f, .04f), FernCurls, Rope, UnrolledFern),
            Plays = Keeps<QorMonkGirlsPlayerBattleController>(Wards.IsFollowed),
            MoreSkills = Wards.Doors,
        },
        new(516, ("Sable", "セーブル"), ("Screen folder", "屏風師"), Flame, 3, Swift, ("Screen Pin", "屏風のかんざし"),
            ("Gone, and Along the Row", "消えて、列を端から端まで"), Line)
        {
            Look = As(Build.Tall, Faces.Sly, new(0xE8A04A, 0x4A3E5E, 0xF6E0A0, Dye.Fair, 0x2A2236), Manner.Tall.In(Leaning, Peek), ScreenPin, Suit,
                Bun, Rope, FoldedScreen),
            Plays = Keeps<QorAssassinGirlsPlayerBattleController>(Passing.IsElsewhere),
            MoreSkills = Passing.Rows,
        },
    ]).PlayedBy(Keeps<QorGirlsPlayerBattleController>(), RoleSkills.Blossoms);

    /// <summary>
    /// Writes three settings in one tuple assignment: flight off, then the effect names for
    /// powering up and for idling. Keeps runs it for its roles, and so Helps does as well, but
    /// Unfolds writes the same three values itself. A change to the family's effects has to be made
    /// in both places.
    /// </summary>
    static void Gardens(QorGirlsPlayerBattleController unit, UnitDef who) =>
        (unit.useFlight, unit.Girls.powerUpEffectName, unit.Girls.m_IdleEffectName) = (false, RoleSkills.Bloom, RoleSkills.Petals);

    /// <summary>
    /// Builds a role for controller type T by passing By a callback that applies Gardens and then
    /// the optional hook. Action is contravariant, so a hook written for the base
    /// QorGirlsPlayerBattleController, such as GrowsWithGifts or HasBristles, also fits a role for
    /// a derived controller.
    /// </summary>
    static Role Keeps<T>(Action<T, UnitDef>? more = null) where T : QorGirlsPlayerBattleController => By<T>((unit, who) =>
    {
        // Goes first so that a hook can still replace the flight setting or an effect name. In the
        // other order Gardens would overwrite what the hook had chosen.
        Gardens(unit, who);
        // With no hook this step is skipped, so Keeps<QorSniperGirlsPlayerBattleController>() for
        // Lark applies Gardens and nothing more.
        more?.Invoke(unit, who);
    });

    /// <summary>
    /// Layers a party buff on top of Keeps, which gives the order Gardens, buff, fearsNoRevengeOf,
    /// hook. For Medlar that means the Gardens settings, then POWaitCountDecrement1, then Yami,
    /// then OverTheShoulder. The defaults suit a unit that brings no buff: Clover calls Helps with
    /// no arguments and gets None for the buff and Yami for fearsNoRevengeOf.
    /// </summary>
    static Role Helps<T>(QorNpcBuff.Types how = QorNpcBuff.Types.None, bool isFearless = true, Action<T, UnitDef>? more = null)
        where T : QorGirlsPlayerBattleController =>
            Keeps<T>((unit, who) =>
            {
                // Written even when the buff is None, so a role built by Helps never keeps a value
                // that the controller held before.
                unit.partyBuff = how;
                // Passing false writes None rather than leaving the field as it was. Quince and
                // Anise are the two that ask for this.
                unit.fearsNoRevengeOf = isFearless ? NewAttributeType.Yami : NewAttributeType.None;
                // Comes last so that the hook can override the buff or fearsNoRevengeOf. Briony
                // uses this slot for Isles.PricksGiants, and Medlar for OverTheShoulder.
                more?.Invoke(unit, who);
            });

    /// <summary>For companions in a box.</summary>
    static Role Unfolds<T>(Action<T, UnitDef> more) where T : QorMagicGirlsPlayerBattleController => By<T>((unit, who) =>
    {
        (unit.useFlight, unit.soulGemDamageSkillName, unit.fearsNoRevengeOf) = (false, unit.normalDamageSkillName!, NewAttributeType.Yami);
        (unit.Girls.powerUpEffectName, unit.Girls.m_IdleEffectName) = (RoleSkills.Bloom, RoleSkills.Petals);
        // The hook is required here, so it is called without a null check. By this point
        // soulGemDamageSkillName has taken its value from normalDamageSkillName, so a hook that
        // assigns a new normalDamageSkillName must set both if they are to stay alike.
        more(unit, who);
    });

    /// <summary>
    /// Lilac's hook, run by Unfolds after flight, effects and fearsNoRevengeOf are in place, which
    /// is why it sets none of them. It fills in the jump, the skill made along with it and the
    /// teleport.
    /// </summary>
    static void VisitsTheStrongest(QorBC563GirlsPlayerBattleController unit, UnitDef who)
    {
        // Both ways of starting the jump, by tap and by attack, get the same "Opens" skill, so
        // they cannot drift apart. Split the chained assignment if one of them should ever differ.
        unit.StartTapJumpSkill = unit.StartAttackJumpSkill = Wards.Own(who, "Opens");
        (unit.JumpTargetHeight, unit.JumpMoveTime, unit.JumpTargetOffset) = (7, .35f, new(0, Market.Over, 0));
        // Own takes the unit's definition as well as the tag, so the name is looked up for this
        // unit and not for the family.
        unit.CreateDonutsSkill = Wards.Own(who, "Sprig");
        // The teleport settings are shared with Damask, so adjust them in GoesHome only if both
        // units should change.
        GoesHome(unit.Teleport, who);
    }

    /// <summary>
    /// Poppy's hook sets up a chain of three groups of skills, found by the tags "Rattle", "Bang"
    /// and "Shuts", each with its own waiting time. It then adds two components' worth of settings
    /// for surviving and for fighting while hurt.
    /// </summary>
    static void RattlesFourTimes(QorBC560GirlsPlayerBattleController unit, UnitDef who)
    {
        // The three name lists come from SkillNames with a tag each. The tag is a plain string, so
        // the compiler will not notice a misspelling.
        unit.SlashAttackSkillNames = who.SkillNames("Rattle");
        unit.AddAttackSkillNames = who.SkillNames("Bang");
        unit.BuffSkillNames = who.SkillNames("Shuts");
        // The limit comes from Market, which also supplies her MoreSkills, so the number is kept
        // beside the rattling skills and not repeated here.
        unit.MaxSlashCount = Market.MoreRattles;
        // The wait after this kind of step is the shortest of the three: .02 for the slashes,
        // against .08 for the added attack and .05 for the buff.
        unit.SlashWaitTime = .02f;
        unit.AddAttackWaitTime = .08f;
        unit.BuffSkillWaitTime = .05f;
        // A shared hook from the Isles, called directly because Unfolds accepts a single hook per
        // role. Other hooks in this class combine it with their own settings in the same way.
        Isles.PricksGiants(unit, who);
        // One revival at most, with the common survival skill named for it. Count and skill are
        // set in one tuple so that neither is changed without the other being seen.
        unit.Object.With<QorGutsSystemComponent>(seeds => (seeds.MaxReviveCount, seeds.gutsReviveSkillName) = (1, CommonSkills.Survives));
        // Two steps of attack by remaining health: a limit of .5 gives a rate of 1.15, and a limit
        // of .25 gives the shared Hurt rate. The limits run downwards here, away from one half
        // towards empty. Keep that order when adding a step, unless you have checked how the
        // component reads the list.
        unit.Object.With<QorAdversitySystemComponent>(dry => dry.adversitySystem.atkUpRateSettings =
        [
            new() { limitHPRate = .5f, atkUpRate = 1.15f }, new() { limitHPRate = .25f, atkUpRate = Skills.Knacks.Wounds.Hurt },
        ]);
    }

    /// <summary>
    /// Damask's hook. It sets the target area, the skills for her moths and her waking, and the
    /// ring of moths, then passes her warp to GoesHome. Her role is built with Keeps, so
    /// fearsNoRevengeOf has to be set here.
    /// </summary>
    static void GathersMoths(QorBC522GirlsPlayerBattleController unit, UnitDef who)
    {
        unit.fearsNoRevengeOf = NewAttributeType.Yami;
        unit.targetSelector.areaWidth = 14;
        // The counts are kept in Market, next to the moth skills that her entry takes from there.
        unit.AtkDrainPowerCounts = Market.WithMoths;
        // Despite its singular name this member is filled from SkillNames, like the lists in
        // RattlesFourTimes, while the two names below come from Own.
        unit.Atack2ndSkillName = who.SkillNames("Again");
        unit.SmallBatAppearanceSkillName = Wards.Own(who, "Comes");
        unit.Waking.reviveSkillName = Wards.Own(who, "Wakes");
        (unit.Wait1stAtackTime, unit.Wait2ndAtackTime) = (.05f, .1f);
        // The moths get a fixed name of their own. The other Surround calls in this class pass
        // who.Name.En, so those surroundings carry the unit's name.
        Wards.Surround(unit.Object, unit.Moths, "Tallow moth", .24f, 1.2f, 90);
        // Her warp is a QorTeleportSystem like Lilac's Teleport, so one helper serves both. The
        // "Gone" and "There" names are still looked up for each unit.
        GoesHome(unit.Warp, who);
        Isles.PricksGiants(unit, who);
    }

    /// <summary>
    /// Coral's hook: walls around her, a ring of shells, and an attack that depends on how much
    /// health she has left. It is the counterpart of Poppy's setup, since it rewards staying well
    /// instead of being hurt.
    /// </summary>
    static void ShutsHerShells(QorBC547GirlsPlayerBattleController unit, UnitDef who)
    {
        unit.fearsNoRevengeOf = NewAttributeType.Yami;
        // Uses Walls.Many with isProof switched on, whereas StandsBehindAsters takes Walls.Few and
        // leaves isProof at its default.
        Walls.Around(unit, who, Walls.Many, isProof: true);
        Wards.Surround(unit.Object, unit.Funnels, who.Name.En, .18f, .95f, -70);
        // A limit of .5 gives a rate of 1.1, and a limit of .9 gives the shared Unhurt rate. The
        // limits climb towards full health, the reverse of the list in RattlesFourTimes, so do not
        // copy entries from one to the other without turning them round.
        unit.Object.With<QorMaxpowerSystemComponent>(shut => shut.maxpowerSystem.atkUpRateSettings =
        [
            new() { limitHPRate = .5f, atkUpRate = 1.1f }, new() { limitHPRate = .9f, atkUpRate = Skills.Knacks.Wounds.Unhurt },
        ]);
    }

    /// <summary>
    /// Fills in the teleport system it is given, in place, and returns nothing. Lilac passes her
    /// Teleport and Damask her Warp. The times are the same for both, while the skill names depend
    /// on who, so each unit needs skills under the tags "Gone" and "There".
    /// </summary>
    static void GoesHome(QorTeleportSystem way, UnitDef who)
    {
        way.startMoveSkillName = Wards.Own(who, "Gone");
        way.endMoveSkillName = Wards.Own(who, "There");
        way.teleportTime = .05f;
        way.fadeOutTime = .12f;
        way.fadeInWait = .1f;
    }

    /// <summary>
    /// The "Shoulder" tag is the one Medlar's entry passes to CompanionSkills.Again. Rename it in
    /// both places, or the tap will look for a name the entry no longer uses.
    /// </summary>
    static void OverTheShoulder(QorBC504GirlsPlayerBattleController unit, UnitDef who) => unit.LeftTapSkillNames = who.SkillNames("Shoulder");

    /// <summary>
    /// Lovage's hook: sets up her counter, then limits whom it may answer.
    /// </summary>
    static void AnswersTheStrong(QorGekiShizukuBattleController unit, UnitDef who)
    {
        // "Back" is also the tag given to CompanionSkills.Answers in her MoreSkills, so the two
        // strings must match.
        Lives.Answers(unit.counter, who.SkillNames("Back"));
        // This is a list of exclusions, which is how she comes to answer the strong: foes of no
        // rare type and treasure boxes are ruled out, while Boss and ExBoss are not listed. A rare
        // type added later would be answerable until it is named here.
        unit.counter.m_CannotUseCounterByRareTypes = [QorBattleHpGUI.RareType.None, QorBattleHpGUI.RareType.TreasureBox];
        Isles.PricksGiants(unit, who);
    }

    /// <summary>
    /// Works like Lovage's counter but passes Wards.FromBehind as a third argument, which
    /// AnswersTheStrong leaves at its default. The "Back" tag has to match the one in Vetch's
    /// MoreSkills.
    /// </summary>
    static void AnswersFromBehind(QorNINjaGirlsPlayerBattleController unit, UnitDef who) =>
        Lives.Answers(unit.m_CounterSkillSystem, who.SkillNames("Back"), Wards.FromBehind);

    /// <summary>
    /// Wisteria's hook. It sets up the ring of screens, how much they bear and reflect, and the
    /// skills named for their damage, then gives her the same bonus against bosses as Peony.
    /// </summary>
    static void HangsScreens(QorBC520GirlsPlayerBattleController unit, UnitDef who)
    {
        // A second reference to the unit's own system, not a copy, so each assignment below
        // changes the unit itself.
        var screens = unit.onmyoujiSystem;
        Wards.Surround(unit.Object, screens, who.Name.En, .34f, 1.4f, 40);
        screens.ofudaCounts = Walls.Charms;
        screens.attackRestoreCount = 1;
        // Five steps, from 150 up to 400, matching the five reflect rates below. Add or remove a
        // step in both lists together so that their lengths stay equal.
        screens.ofudaMaxHitPoint = [150, 200, 260, 330, 400];
        // Starts at 1 and rises to 1.5, so the first step adds nothing and the last adds a half.
        // Side by side with the list above, 150 goes with 1 and 400 with 1.5.
        screens.ReflectPowerRate = [1, 1.1f, 1.2f, 1.35f, 1.5f];
        // Breaking and reflecting share the "Charm" skill, while plain damage has "Rustle". A
        // change to the Charm skill is therefore felt in both cases.
        screens.buffBreakSkillName = Wards.Own(who, "Charm");
        screens.buffDamageSkillName = Wards.Own(who, "Rustle");
        screens.reflectDamageSkillName = Wards.Own(who, "Charm");
        // Used in place of Isles.PricksGiants, which several other hooks call at this point. It
        // replaces the unit's list of percentages and its target types, which are Boss and ExBoss.
        StrikesGreatOnes(unit);
    }

    /// <summary>
    /// Peony's hook, written against the base controller because it touches nothing that belongs to
    /// her own type.
    /// </summary>
    static void GrowsWithGifts(QorGirlsPlayerBattleController unit, UnitDef who)
    {
        unit.fearsNoRevengeOf = NewAttributeType.Yami;
        // Builds twelve percentages, for 0 to 11 gifts, as 115 + 5 × gifts: 115 with none, 120
        // with one, 130 with three and 170 with eleven. To allow for more gifts, lengthen the
        // range in that method; the two constants set just the start and the step.
        StrikesGreatOnes(unit);
    }

    /// <summary>Percent of the attack against bosses, before any gift and more with each.</summary>
    public const int AgainstBosses = 115, WithEachGift = 5;

    /// <summary>Her bonus against bosses grows with each gift.</summary>
    static void StrikesGreatOnes(QorGirlsPlayerBattleController unit) => unit.Object.With<QorGiantKillingSystemComponent>(large =>
        (large.giantKillingSystem.plusChangeMode, large.giantKillingSystem.targetRareType, large.giantKillingSystem.atkUpPlusNumberPercent) =
            (true, [QorBattleHpGUI.RareType.Boss, QorBattleHpGUI.RareType.ExBoss],
                [.. Enumerable.Range(0, 12).Select(gifts => AgainstBosses + WithEachGift * gifts)]));

    /// <summary>
    /// Aster's hook, a lighter form of Coral's walls, with neither a surrounding ring nor a bonus
    /// tied to health. Both units take their MoreSkills from Garden.Slices.
    /// </summary>
    static void StandsBehindAsters(QorGirlsPlayerBattleController unit, UnitDef who)
    {
        Walls.Around(unit, who, Walls.Few);
        Isles.PricksGiants(unit, who);
    }

    /// <summary>
    /// Heather's hook. Her shields are reached through a ShieldStackComponent, not through the
    /// controller, which is why most of the work happens inside the callback.
    /// </summary>
    static void HasBristles(QorGirlsPlayerBattleController unit, UnitDef who)
    {
        unit.Object.With<ShieldStackComponent>(own =>
        {
            // The counts come from Walls.Hurdles, while the skills in her entry come from
            // Wards.Hurdles. They are two different members with the same name.
            own.shieldCounts = Walls.Hurdles;
            // Has to sit inside the callback, because own.shields can be reached only through the
            // component passed in. The next assignment names one skill for a damaged shield and
            // another, "LastHurdle", for the one that breaks.
            Wards.Surround(unit.Object, own.shields, who.Name.En, .3f, 1.5f, 40);
            (own.shields.buffDamageSkillName, own.shields.buffDamageBreakSkillName) = (Wards.Own(who, "Hurdle"), Wards.Own(who, "LastHurdle"));
        });
        Isles.PricksGiants(unit, who);
    }

    /// <summary>
    /// Zinnia's hook sets three pairs, each a base value and an amount to add: end time, interval
    /// and run count. It does not use who, since no skill names are looked up, but the parameter is
    /// needed to fit Keeps.
    /// </summary>
    static void GoesOnWithHats(QorBC559GirlsPlayerBattleController unit, UnitDef who)
    {
        unit.baseEndTime = 1.6f;
        unit.addEndTime = .15f;
        unit.baseIntervalTime = 1.1f;
        unit.addIntervalTime = .1f;
        // The base count is shared through Knacks, while the added count below is written out
        // here, so changing SpareHats moves the start and leaves the step at 1.
        unit.baseRunCount = Skills.Knacks.Sent.SpareHats;
        unit.addRunCount = 1;
    }

    /// <summary>All wave except Doze, Forty Winks and Medlar, who sleep.</summary>
    static void SleepersDontWave(SceneObject body) =>
        body.With<QorCheerLeaderPlayerBodyData>(those => those.m_DoNotGoWinSkillByJobIds = [347, 269, 504]);

    /// <summary>
    /// Jonquil's hook covers the controller's half of the waving: the timing and the conditions
    /// that prevent it. The other half, SleepersDontWave, is given to Body in her entry and works
    /// by unit number. One of its numbers, 504, is Medlar's in the table above, so renumbering her
    /// means changing that list too.
    /// </summary>
    static void LetsThemWave(QorCheerLeaderPlayerBattleController unit, UnitDef who)
    {
        (unit.m_StrikePoseTime, unit.longestWave, unit.m_ReserveWaitTimeForEndTurn) = (.3f, .7f, .1f);
        // The assignment replaces the whole list, so a status that should go on preventing the
        // wave must be named here.
        unit.m_DoNotGoWinSkillByBuffStatus = [BuffType.Stun, BuffType.Curse, BuffType.Hypnosis];
    }
}
