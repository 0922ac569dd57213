/*
 * Declares the second forms of companions, and one form that another unit turns into during
 * battle, as a table of definitions. Most roles come from Grown, which takes up to two callbacks:
 * the first sets up the battle controller and the second the data of the unit's special weapon.
 * The methods below the table are those callbacks, and longer ones mostly copy skill sets, looked
 * up by name on the definition, into the controller's fields. The names must agree with the sets
 * the definition has, largely those added through MoreSkills. Player, left-hand and NPC fields are
 * separate, so each has to be filled.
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
using static Vantoria.Content.Art.Clothing.TwiceAsLarge;
using static Vantoria.Content.Art.Clothing.WholeShapes;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;
using ShotUIType = Vantoria.Game.Battle.Hud.Aiming.QorBattleShotUIManager.ShotUIType;

namespace Vantoria.Content.World.Families;

/// <summary>The second forms of some companions. Each wears the thing of its first form, twice as large.</summary>
internal static class TallerSelves
{
    /// <summary>
    /// Shared by Marl and Tumble. It has to be declared before Family, because static fields are
    /// initialised in textual order and the table reads it while being built.
    /// </summary>
    static readonly Build tub = Build.Round with { Chest = .56f };

    /// <summary>
    /// TurnsInto = 80 on Mother Bobbin points at the entry numbered 80 at the end of the list, so
    /// the two numbers must change together. Entries that leave out CallTurns, Choice, Knows or
    /// Body keep the definition's defaults.
    /// </summary>
    public static readonly Family Family = new("TallerSelves",
    [
        new(601, ("Tam of the Crane", "起重機のタム"), ("Crane hand", "起重機の使い手"), Water, 4, Strong, ("Crane Pole", "起重機の竿"), ("Drop Anchor", "錨おろし"), Blast)
        {
            // FaceOf and ThingOf look up the first form by its short name, so a change to that
            // form's face or thing carries over here. The string must be that name, "Tam", and not
            // the new one. Pell keeps only the face this way and names the snuffer directly, while
            // Magpie, Tumble, Mother Bobbin and Bobbin Upright name both themselves.
            Look = As(Build.Common, FaceOf("Tam"), new(0x3E7AB0, 0x4A6A86, 0xF08A3C, 0xF0B98C, 0x5A3A28), Manner.Common.In(Proud, Hop),
                ThingOf("Tam"), Suit, Crop, Crane),
            Plays = Grown<QorCommanderPlayerBattleController>(Watches,
                (hook, who) => hook.m_TapSkillNames = hook.m_AttackSkillNames = [.. who.SkillNames("Hook")]),
            MoreSkills = Callers.Anchors,
        },
        new(602, ("Brisa Gale", "疾風ブリサ"), ("Gale flyer", "疾風の凧使い"), Wood, 4, Swift, ("Storm Reel", "嵐の糸巻き"), ("A Flock of Kites", "凧の群れ"), Rain)
        {
            Look = As(Build.Tall, FaceOf("Brisa"), new(0x2E9A86, 0xF0B84A, 0xE8607E, 0xFBCBA6, 0xF0E0B0), Manner.Tall.In(Spread, Flutter),
                ThingOf("Brisa"), Gown(.14f), Braids, SailKite),
            Plays = Grown<QorCrossbowManPlayerBattleController>(),
        },
        new(603, ("Odo the Great", "大オド"), ("Gate builder", "城門の石工"), Wood, 4, Tough, ("Gate Mallet", "城門の木槌"),
            ("The Gate Opens", "開門"), Shove, Guard)
        {
            Look = As(Build.Broad with { Chest = .82f }, FaceOf("Odo"), new(0x8FA0B8, 0x6A7F90, 0xF0B84A, 0xE8AE84, 0x6A4A3A),
                Manner.Broad.In(AtEase, Stretch), ThingOf("Odo"), Tights, Whiskers, Kerchief, TownWall),
            Plays = Grown<QorDragoonPlayerBattleController>(),
        },
        new(604, ("Pell Chandler", "灯屋ペル"), ("Chandler", "灯屋"), Flame, 4, Even, ("Long Snuffer", "長い火消し"), ("Lights Out", "消灯"), Blast, Drop)
        {
            Look = As(Build.Tall, FaceOf("Pell"), new(0xE08A3A, 0x5A4A8A, 0xE8483F, 0xF5D0B2, 0xFFF6E8), Manner.Tall.In(Leaning, Yawn), Snuffer,
                Gown(.10f, .10f), Bob, Chandelier),
            Plays = Grown<QorJudgmentPlayerBattleController>(),
        },
        new(605, ("Sorrel Sage", "薬師ソレル"), ("Healing cook", "薬膳の師"), Wood, 4, Tough, ("Sage Ladle", "薬師のおたま"),
            ("A Bowl for Everybody", "みんなに一杯"), Heal)
        {
            Look = As(Build.Round, FaceOf("Sorrel"), new(0xB4552E, 0x6AA84A, 0xF0C04A, 0xC98A5E, 0x5A2E1E), Manner.Round.In(Proud, RingBell),
                ThingOf("Sorrel"), Smock, Braids, SoupKettle),
            CallTurns = 6, Plays = Grown<QorEvolvedPlayerBattleController>(weapon: Cooks), MoreSkills = RoleSkills.Steam,
        },
        new(606, ("Quill Express", "速達のクイル"), ("Coach runner", "郵便馬車の走り手"), Water, 4, Swift, ("Coach Horn", "馬車のらっぱ"),
            ("Next Delivery", "つぎの配達"), Line)
        {
            Look = As(Build.Common with { Chest = .50f }, FaceOf("Quill"), new(0x3E7AC8, 0x4A6A9A, 0xE8503F, 0xF5C8A0, 0xC8A070),
                Manner.Common.In(Ready, Shuffle), ThingOf("Quill"), Tights, Crop, MailCoach),
            Plays = Grown<QorSuperManPlayerBattleController>(Lives.Delivers), MoreSkills = Lives.Letters,
        },
        new(608, ("Dunnock Ridge", "棟のダノック"), ("Ridge thatcher", "棟のふき手"), Wood, 4, Tough, ("Ridge Ladder", "棟のはしご"),
            ("Off the Roof", "屋根すべり"), Rain, Close)
        {
            Look = As(Build.Small, FaceOf("Dunnock"), new(0xE8B84A, 0x5A7A5A, 0xC8603A, 0xE8B088, 0xB88A4A), Manner.Small.In(AtEase, Yawn),
                ThingOf("Dunnock"), Suit, Crop, Ridge),
            Plays = Grown<QorBC608PlayerBattleController>(Slides, Strawed),
            MoreSkills = InSteps.Slides,
        },
        new(609, ("Ember Sweep", "煤のエンバ"), ("Chimney sweep", "煙突そうじ"), Flame, 4, Strong, ("Chimney Poker", "煙突の火かき"),
            ("Clean Sweep", "一掃"), Ring, Roll)
        {
            Look = As(Build.Tall, FaceOf("Ember"), new(0xD8503A, 0x5A5068, 0xF0A03A, 0xC08058, 0x3A2A2E), Manner.Tall.In(Shouldered, Polish),
                ThingOf("Ember"), Suit, Bun, Soot, ChimneyBrush),
            Choice = ShotUIType.Roulette,
            Plays = Grown<QorAxePlayerBattleController>(Sweeps,
                (poker, who) => (poker.m_TapSkillNames, poker.m_AttackSkillNames) =
                    ([.. who.SkillNames("Golden")], [.. who.SkillNames("GoldenTurn")])),
            MoreSkills = ByChoice.Soot,
        },
        new(610, ("Rill of the Fountains", "噴水のリル"), ("Fountain keeper", "噴水守り"), Water, 4, Even, ("Fountain Bucket", "噴水の桶"),
            ("Three Water Tunes", "三つの水の歌"), Rain)
        {
            Look = As(Build.Common, FaceOf("Rill"), new(0x6AD0F0, 0x5A8AB0, 0xF0D070, 0xA86E4A, 0x2A2E4A), Manner.Common.In(Spread, Drip),
                ThingOf("Rill"), Gown(.16f, .10f), Braids, Fountain),
            Plays = Grown<QorEvolvedBardPlayerBattleController>(Plays,
                (bucket, who) => bucket.m_AttackSkillNames = [.. who.SkillNames(ByChoice.AllTunes)]),
            MoreSkills = ByChoice.Tunes,
        },
        new(615, ("Linnet Aloud", "声高リネット"), ("Street singer", "街角の歌い手"), Flame, 4, Swift, ("Whole Songbook", "全部の歌詞"),
            ("Everybody Now", "さあみんなで"), Ring)
        {
            Look = As(Build.Common, FaceOf("Linnet"), new(0xE87A3A, 0xE8703A, 0x3E9A9A, 0xF7CBA4, 0xA8482E), Manner.Common.In(Spread, Sway),
                ThingOf("Linnet"), Gown(.18f), Bob, LongSong),
            CallTurns = 5,
            Plays = Grown<Qor615PlayerBattleController>(Sings),
            MoreSkills = InSteps.Verses,
        },
        new(616, ("Marl Risen", "ふくれマール"), ("Dough thrower", "生地投げ"), Wood, 4, Strong, ("Bread Bowl", "生地の鉢"),
            ("It Goes On Rising", "まだふくらむ"), Blast, Drop)
        {
            Knows = Craft.Stoking,
            Look = As(tub, FaceOf("Marl"), new(0xF6E2B8, 0xC8704A, 0x4E9A8A, 0xD99A72, 0xC4643E), Manner.Round.In(AtEase, CurlUp),
                ThingOf("Marl"), Tights, Crop, RisenPot),
            Plays = Grown<QorPatissierEvPlayerBattleController>(RisesThrice),
            MoreSkills = OtherForms.Rises,
        },
        new(621, ("Flint Ash", "灰のフリント"), ("Forge master", "鍛冶の親方"), Flame, 4, Strong, ("Ash Hammer", "灰の槌"),
            ("On His Own Heat", "おのれの熱で"), Rain, Close)
        {
            Look = As(Build.Broad with { Chest = .29f }, FaceOf("Flint"), new(0xA8503E, 0x4A5A78, 0xF0A03A, 0xD99A70, 0x2E2230),
                Manner.Broad.In(Ready, Hop), ThingOf("Flint"), Smock, Sparks, ForgeChimney),
            Plays = Grown<Qor621PlayerBattleController>((smith, who) => smith.hoveringSkillName = RoleSkills.Hover(who)),
            MoreSkills = OtherForms.Heat,
        },
        new(625, ("Copper Fortune", "大当たりのコッパー"), ("Card dealer", "札の配り手"), Flame, 4, Even, ("Lucky Penny", "大当たりの銅貨"),
            ("Turn One Over", "一枚めくって"), Ring)
        {
            Look = As(Build.Common, FaceOf("Copper"), new(0x3E9A6A, 0xC8603A, 0xE8384A, 0xF2BE94, 0xD98A3E), Manner.Common.In(Spread, Count),
                ThingOf("Copper"), Suit, Crop, CoinHat, CardTable),
            Plays = Grown<QorEvolvedGamblerPlayerBattleController>(Luck.Deals), MoreSkills = Luck.Cards, Body = Luck.HasTwelveCards,
        },
        new(644, ("Magpie Royal", "銀のマグパイ"), ("Royal finder", "王家の見つけ屋"), Wood, 4, Swift, ("Silver Glass", "銀の虫めがね"),
            ("Blade or Purse", "刃か財布か"), Line, Dash)
        {
            Look = As(Build.Tall, Faces.Sly, new(0x3E3E5E, 0x5A6AA0, 0x6AD0C8, Dye.Fair, 0x2A2636), Manner.Tall.In(Proud, Polish), MagnifyingGlass,
                Suit, Crop, KeyCrown, LongTail),
            Choice = ShotUIType.SkillSwitch2,
            // The second list is for foes behind.
            Plays = Grown<Qor644PlayerBattleController>(Finds,
                (glass, who) => glass.m_TapSkillNames = glass.m_AttackSkillNames = [.. who.SkillNames(ByChoice.Both)]),
            MoreSkills = ByChoice.Purses,
        },
        new(651, ("Tumble Aloft", "空のタンブル"), ("Sky roller", "空の樽乗り"), Wood, 4, Swift, ("Sky Tap", "空の栓"), ("Three Bounces", "三度はねる"), Leap)
        {
            Look = As(tub, Faces.Winking, new(0xC8844A, 0x4EA0C0, 0xE8603A, Dye.Tan, 0x3A2A2E), Manner.Round.In(Ready, Rock), Tap, Tights,
                Crop, Barrel, MoreBarrels),
            Plays = Grown<Qor651PlayerBattleController>(Bounces),
            MoreSkills = InSteps.Bounces,
        },
        // The broody hen, whose chicks have grown out of their clothes.
        new(662, ("Mother Bobbin", "ボビン母さん"), ("Seamstress", "足ぶみの縫い子"), Water, 4, Swift, ("Cloth Shears", "裁ちばさみ"), ("Pedal Faster", "もっと踏んで"), Pull)
        {
            Look = Whole(Build.Round with { Legs = .42f }, Faces.Bright, new(0xF0D8B0, 0x4A8AA8, 0xE8607E), Manner.Round.In(Ready, Count), Shears,
                ToyBox.BroodyHen, SewingTable),
            Plays = Grown<QorBC662PlayerBattleController>(Pedals, Treads),
            MoreSkills = OtherForms.Pedals,
            TurnsInto = 80,
        },
        // Her form in the middle of a battle.
        new(80, ("Bobbin Upright", "立ったボビン"), ("Standing table", "立ち上がった台"), Water, 4, Strong, ("Great Shears", "大裁ちばさみ"),
            ("From End to End", "端から端まで"), Line, Dash)
        {
            Knows = Craft.Sewing,
            Look = Whole(Build.Tall with { Chest = .56f, Legs = .50f }, Faces.Bold, new(0xB8743E, 0x4A5A78, 0xE8607E),
                Manner.Tall.In(Ready, Tick), Shears, StandingTable),
            Plays = Grown<QorBC662RoboPlayerBattleController>(Stitches, (shears, who) => shears.m_TapSkillNames = [.. who.SkillNames("Hems")]),
            MoreSkills = OtherForms.Stitches,
        },
    ]);

    /// <summary>
    /// Fills three groups of strikes: the opening one, the ordinary ones that follow, and the shin
    /// ones. Each group has its own skill set, so a new verse belongs in the set and not in these
    /// assignments.
    /// </summary>
    static void Sings(Qor615PlayerBattleController unit, UnitDef who)
    {
        // Comes first here and in the other methods that call it, so the assignments after it win
        // if both touch the same field.
        Isles.PricksGiants(unit, who);
        // One lookup fills tap and attack, for the player and for NPCs, so the opening strike is
        // the same however it is started.
        unit.tapFirstStrikeSkillNames = unit.attackFirstStrikeSkillNames = unit.npcTapFirstStrikeSkillNames =
            unit.npcAttackFirstStrikeSkillNames = who.SkillNames("First");
        unit.tapStrikeSkillNames = unit.attackStrikeSkillNames = unit.npcTapStrikeSkillNames =
            unit.npcAttackStrikeSkillNames = who.SkillNames("Verse");
        // Unlike the two groups above, only the tap and attack fields are set here, with no NPC
        // pair.
        unit.shinTapStrikeSkillNames = unit.shinAttackStrikeSkillNames = who.SkillNames("Whole");
        (unit.strikeSkillWaitTime, unit.safeJumpSkillWaitTime, unit.shinSafeJumpSkillWaitTime) = (.02f, .05f, .05f);
        (unit.safeJumpSkillName, unit.shinSafeJumpSkillName) = (who.SkillNames("Turn"), who.SkillNames(CompanionSkills.OwnTurn));
    }

    /// <summary>
    /// Describes a roll in stages: a start skill, the bounces, then an end skill. The ordinary and
    /// the shin versions use separate fields, and each field with a twin ending in _L gets the same
    /// value as that twin, so the direction of the roll does not change the skills.
    /// </summary>
    static void Bounces(Qor651PlayerBattleController unit, UnitDef who)
    {
        Isles.PricksGiants(unit, who);
        // Only the start tells a tap from a turn in the ordinary version: a tap opens with "Tap"
        // and an attack with "Turn".
        unit.tapStartSkillNames = unit.tapStartSkillNames_L = unit.npcTapStartSkillNames = unit.npcTapStartSkillNames_L = who.SkillNames("Tap");
        unit.attackStartSkillNames = unit.attackStartSkillNames_L = unit.npcAttackStartSkillNames =
            unit.npcAttackStartSkillNames_L = who.SkillNames("Turn");
        // The first and the second bounce have separate sets, "Hop" and "HopOn", so their strength
        // can be changed apart.
        unit.attackSkillNames = unit.attackSkillNames_L = who.SkillNames("Hop");
        unit.attack2ndSkillNames = unit.attack2ndSkillNames_L = who.SkillNames("HopOn");
        // In the shin version tap and attack share everything: both start with the unit's own
        // skill and go on to "Crash".
        unit.shinTapStartSkillNames = unit.shinTapStartSkillNames_L = unit.shinAttackStartSkillNames = unit.shinAttackStartSkillNames_L =
            who.SkillNames(CompanionSkills.OwnSkill);
        unit.shinTapSkillNames = unit.shinTapSkillNames_L = unit.shinAttackSkillNames = unit.shinAttackSkillNames_L = who.SkillNames("Crash");
        // A single skill, used to close the roll for either direction, and the only stage for
        // which no separate shin field is set here.
        unit.endSkillName = unit.endSkillName_L = Wards.Own(who, "Out");
        (unit.attackSkillWaitTime, unit.attackSkillIntervalWaitTime, unit.endSkillWaitTime) = (.02f, .04f, .08f);
        (unit.rollOutTime, unit.rollOutHeight) = (.4f, .8f);
        // The callback sets up the revive component on the unit's object. The count comes from
        // Lives.Barrels, with the mode that ties it to skill level, so the number of revivals is
        // changed there and not here.
        unit.Object.With<QorReviveComponent>(barrels =>
        {
            (barrels.revivalCount, barrels.countMode, barrels.reviveHPRate) = (Lives.Barrels, QorReviveComponent.CountMode.AsSkillLevel, 50);
            // This revival is his own, so it stays when the battle starts again, and a continue refills it.
            (barrels.continueType, barrels.isResetBattleRetry, barrels.isDynamicGeneration) =
                (QorReviveComponent.ContinueTypes.Default, false, false);
            // Reaches through the component to its own controller, which must already exist when
            // this callback runs, or the access throws.
            barrels.reviveController.m_RevivalSkillName = Wards.Own(who, "Below");
        });
    }

    /// <summary>
    /// Sends Dunnock sliding to the target and strikes on arrival. The three entries of
    /// customModelSizes differ only in forward distance, so the last becomes the offset (0, -.5,
    /// 3.8). They are paired with the SML offset type, so their order matters and a new distance
    /// can't simply be added at the end. Targets are taken from near to far.
    /// </summary>
    static void Slides(QorBC608PlayerBattleController unit, UnitDef who)
    {
        Isles.PricksGiants(unit, who);
        (unit.npcTapSkillNames, unit.npcNormalSkillNames) = (who.SkillNames("Tap"), who.SkillNames("Turn"));
        // Wards.Own gives one skill for the start of the slide, while the strikes themselves come
        // as whole sets through SkillNames.
        unit.startAttackSkill = Wards.Own(who, "Slide");
        unit.endAttackSkill = Wards.Own(who, "Dusts");
        unit.startAttackMoveTime = .35f;
        unit.moveEndWaitTime = .05f;
        // Down to their feet, and the farther away the larger they are.
        unit.customModelSizes = [.. ((float[])[1.8f, 2.6f, 3.8f]).Select(far =>
            new QorBC608PlayerBattleController.AttackMoveParam { offset = new(0, -.5f, far) })];
        (unit.offsetType, unit.adjustAsPowerUpScale) = (QorBC608PlayerBattleController.MoveOffsetType.SML, true);
        (unit.targetSelector.areaWidth, unit.targetSelector.targetSelectMode) = (12, QorSkillTargetSelector.TargetSelectMode.NearToFar);
        // Sets up the counter with the "Straw" skills. InSteps.Strawed is a member of InSteps and
        // has nothing to do with the method Strawed below.
        Lives.Answers(unit.counter, who.SkillNames("Straw"), InSteps.Strawed);
        // Lives.Answers is given only unit.counter, so the NPC list is filled separately from the
        // same set. Change both names together.
        unit.npcCounterSkillNames = who.SkillNames("Straw");
    }

    /// <summary>
    /// The weapon half of Dunnock's role, passed to Grown as its second callback. The expansion
    /// list gets a single entry that holds the whole "Sheaves" set, not one entry for each skill.
    /// </summary>
    static void Strawed(QorEvolvedPlayerSpecialWeaponData ladder, UnitDef who) =>
        ladder.m_ExpansionSkillNames = [new() { m_SkillNames = who.SkillNames("Sheaves") }];

    /// <summary>
    /// Turns the dial of the roulette into the controller's rates. ByChoice.Dial holds percentages
    /// in the order normal, good, excellent, and needs at least three values.
    /// </summary>
    static void Sweeps(QorAxePlayerBattleController unit, UnitDef who)
    {
        // The worth of one percent in the units of Chance.Sure. If Sure were 10000, this would be
        // 100 and a dial value of 20 would become 2000. The division is between integers, so a
        // Sure that is not a multiple of 100 would lose its remainder, and one below 100 would
        // make every rate zero.
        const int percent = Chance.Sure / 100;
        (unit.addRateNormal, unit.addRateGood, unit.addRateExcellent) =
            (ByChoice.Dial[0] * percent, ByChoice.Dial[1] * percent, ByChoice.Dial[2] * percent);
        // Set only for the excellent result; the normal and good ones get no such skill here.
        unit.excellentParallelSkillName = Wards.Own(who, "Soot");
        (unit.npcTapSkillNames, unit.npcNormalSkillNames) = (who.SkillNames("Tap"), who.SkillNames("Turn"));
        // No callback is passed, so the component is used with whatever values it comes with.
        unit.Object.With<QorReduceCriticalData>();
    }

    /// <summary>
    /// Shares its name with the Plays property of the definition. In the table, "Plays =
    /// Grown(...)(Plays, ...)" in effect sets the property on the left and passes this method on
    /// the right, so renaming one does not rename the other.
    /// </summary>
    static void Plays(QorEvolvedBardPlayerBattleController unit, UnitDef who)
    {
        Isles.PricksGiants(unit, who);
        // Wraps each tune in its own entry, in the order Turn, Shower, Whirl. The index limits
        // below are taken from the length, 3 at present, so a tune added here raises them for the
        // player and for NPCs. ByChoice.AllTunes is a separate name and has to be kept in step by
        // hand.
        QorEvolvedBardPlayerBattleController.UseSkillNames[] tunes = [.. ((string[])["Turn", "Shower", "Whirl"]).Select(tune =>
            new QorEvolvedBardPlayerBattleController.UseSkillNames { skillNames = who.SkillNames(tune) })];
        (unit.skillIndexMax, unit.npcSkillIndexMax, unit.npcTapSkillNames) = (tunes.Length, tunes.Length, who.SkillNames("Tap"));
        // All four fields point to the same array, so a change made through one of them at run
        // time would show in the others.
        unit.bardAllAttackSkillNames = unit.bardAllLeftAttackSkillNames = unit.npcBardAllAttackSkillNames =
            unit.npcBardAllLeftAttackSkillNames = tunes;
        // The large tap of the special weapon has a set of its own, "OwnFlood".
        unit.specialWeaponLargeTapSkillNames = who.SkillNames("OwnFlood");
        // The same set that the weapon callback in the table gives to the bucket's attack list, so
        // controller and weapon agree on it.
        unit.specialWeaponLargeAttackSkillNames = who.SkillNames(ByChoice.AllTunes);
        unit.Object.With<QorReduceCriticalData>();
    }

    /// <summary>
    /// Fills the dough's stages of growth. The ordinary stages follow OtherForms.Sizes, one state
    /// for each size in the same order, so adding a size there adds a stage here.
    /// </summary>
    static void RisesThrice(QorPatissierEvPlayerBattleController unit, UnitDef who)
    {
        unit.exDonutsSystem.powerUpState = [.. OtherForms.Sizes.Select(size => Size(size.Large, size.Strong))];
        // The evolved state stands outside that list and takes its figures from RisenAtOnce, so
        // changing Sizes leaves it as it was.
        unit.exDonutsSystem.EvolvedPowerUpState = Size(OtherForms.RisenAtOnce.Large, OtherForms.RisenAtOnce.Strong);

        // The skill scale grows by only a fifth of the model scale, starting from 1: a model scale
        // of 1.5 gives 1 + 1.5 * .2 = 1.3. Strength goes unchanged to both health and attack, so
        // one number moves the two together. The same "Grows" skill is used for each stage.
        QorExDonutsSystem.PowerUpState Size(float large, float strong) =>
            new() { modelScale = large, skillScale = 1 + large * .2f, hpScale = strong, atkScale = strong, powerUpSkill = Wards.Own(who, "Grows") };
    }

    /// <summary>
    /// Each result of the switch has one set: "Tap" for the first and "Purse" for the second.
    /// Left-hand and NPC fields get the same sets, so who uses the skill and from which side makes
    /// no difference here.
    /// </summary>
    static void Finds(Qor644PlayerBattleController unit, UnitDef who)
    {
        unit.firstRouletteSkillNames = unit.firstRouletteSkillNamesLeft = unit.firstRouletteNpcSkillNames =
            unit.firstRouletteNpcSkillNamesLeft = who.SkillNames("Tap");
        unit.secondRouletteSkillNames = unit.secondRouletteSkillNamesLeft = unit.secondRouletteNpcSkillNames =
            unit.secondRouletteNpcSkillNamesLeft = who.SkillNames("Purse");
    }

    /// <summary>
    /// The controller half of Mother Bobbin's role; Treads below is the weapon half. Her taps use
    /// "Pedals" instead of the usual "Tap" set.
    /// </summary>
    static void Pedals(QorBC662PlayerBattleController unit, UnitDef who)
    {
        Isles.PricksGiants(unit, who);
        unit.tapSkillNames = unit.playerTapLeftSkillNames = unit.npcTapSkillNames = unit.npcTapLeftSkillNames = who.SkillNames("Pedals");
        // Only the NPC attack lists are set here; there is no player attack field among these
        // assignments.
        unit.npcAttackSkillNames = unit.npcAttackLeftSkillNames = who.SkillNames("Turn");
    }

    /// <summary>
    /// Replaces the weapon's tap list with "Treads" and gives its expansion one entry holding
    /// "Unwraps". The spread copies the names into a new collection of the type the field wants.
    /// </summary>
    static void Treads(QorEvolvedPlayerSpecialWeaponData shears, UnitDef who)
    {
        shears.m_TapSkillNames = [.. who.SkillNames("Treads")];
        shears.m_ExpansionSkillNames = [new() { m_SkillNames = who.SkillNames("Unwraps") }];
    }

    /// <summary>
    /// Sets up the form Mother Bobbin turns into. It has its own controller and its own sets, so
    /// nothing assigned in Pedals or Treads carries over through this method.
    /// </summary>
    static void Stitches(QorBC662RoboPlayerBattleController unit, UnitDef who)
    {
        Isles.PricksGiants(unit, who);
        // One set serves the player's taps and both NPC tap fields; the weapon's tap list gets
        // "Hems" in the table instead.
        unit.tapSkillNames = unit.npcTapSkillNames = unit.npcTapLeftSkillNames = who.SkillNames("Stitches");
        unit.npcAttackSkillNames = unit.npcAttackLeftSkillNames = who.SkillNames("Turn");
        // The table is large already.
        (unit.scaleUpRate, unit.offsetPositionHPGUI) = (.9f, new(0, .8f));
        // Another member holds the other end of the cloth.
        unit.isHeroConnectOn = true;
    }

    /// <summary>
    /// Tap and normal skills both come from "Hook", as do the two weapon lists in Tam's entry, so
    /// that one set drives four lists. The second lookup is spread into a new collection to suit
    /// its field.
    /// </summary>
    static void Watches(QorCommanderPlayerBattleController unit, UnitDef who)
    {
        (unit.tapSkillNames, unit.normalSkillNames) = (who.SkillNames("Hook"), [.. who.SkillNames("Hook")]);
        // The class name is needed: a bare Watches would mean this method. This one works on the
        // nested commander and not on the unit itself.
        Callers.Watches(unit.chrCommander, who);
    }

    /// <summary>
    /// Builds the aura's name instead of looking it up: the bundle name for the unit's job, a
    /// colon, then "Steam". For Sorrel that is the result of Bundle(605) followed by ":Steam", so
    /// the last part must match the name of the skill in that bundle. It is passed as the named
    /// argument weapon because her role has no controller callback.
    /// </summary>
    static void Cooks(QorEvolvedPlayerSpecialWeaponData ladle, UnitDef who) =>
        ladle.m_AuraSkillName = $"{CompanionSkills.Bundle(who.Job)}:Steam";
}
