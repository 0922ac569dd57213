/*
 * Declares the vegetables' family as one static table, in which each entry joins an id, names and
 * a look to a controller type and, mostly, a setup method. Entries pass their controller to
 * Gardens, which hands By a callback; once invoked, it applies the settings the family has in
 * common and then calls the entry's own method, such as Grows or GoesRound. That order matters,
 * because some of those methods replace common settings. Skill names are made from the UnitDef and
 * a short key such as "Round", so a key renamed here must also be renamed where its skill is
 * defined.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.Allotments;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheHead;
using static Vantoria.Content.Art.Clothing.Vegetables;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;
using ShotUIType = Vantoria.Game.Battle.Hud.Aiming.QorBattleShotUIManager.ShotUIType;

namespace Vantoria.Content.World.Families;

/// <summary>The Allotments: the vegetables of Nether Bean have opinions.</summary>
internal static class Allotments
{
    /// <summary>
    /// Must stay above Family: static fields are initialised in the order they are written, and the
    /// entries of Marrow and Artie read this one. Placed below, it would still hold its default
    /// value when they are built.
    /// </summary>
    static readonly Build tub = Build.Round with { Chest = .56f };

    /// <summary>
    /// The field bears the name of its type, and C# still finds the static OfGuests through it. The
    /// ids don't repeat, but they don't run in order either, so look through the whole table before
    /// adding one.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("Allotments", Blow.Ram,
    [
        new(309, ("Marrow", "マロウカボチャ"), ("Plot warden", "畑の番人"), Wood, 2, Tough, ("Dibber", "穴あけ棒"), ("Slices for Shields", "輪切りの盾"), Shove, Guard)
        {
            // The manner has to suit the build: tub is a Round build, hence Manner.Round, and the
            // other entries keep the same pairing. Looks made with As take four or five colours,
            // those made with Whole take three.
            Look = As(tub, Faces.Stern, new(0x4E9A4A, 0xC87A4A, 0x8A5A3A, Dye.Tan), Manner.Round.In(Ready, Rock), Dibber, Tights,
                WholeShapes.Marrow, Label),
            Plays = Gardens<QorBC309BattleController>(StandsBehindSlices),
            MoreSkills = Garden.Slices,
        },
        new(328, ("Neep", "ニープ"), ("Turnip squire", "かぶの旦那"), Wood, 1, Even, ("Silver Trowel", "銀の移植ごて"), ("Small Turnip Rolling", "小かぶころがし"), Ring)
        {
            Look = As(Build.Round, Faces.Stern, new(0xA84E9A, 0xC8843A, 0x5AA848, 0xFFF0DC), Manner.Round.In(Proud, Polish), Trowel, Tights,
                Waistcoat, WholeShapes.Turnip, Leaves(5, 1.22f), Label),
            Plays = Gardens<QorMikuSnow2019PlayerBattleController>(),
        },
        new(210, ("Peasy and Posy", "ピージーとポージー"), ("Pod twins", "さやの双子"), Wood, 1, Swift, ("Pea Shooter", "豆鉄砲"),
            ("Out of the Pod", "さやから飛び出し"), Leap)
        {
            Look = Whole(Build.Small with { Legs = .24f, Torso = .72f, Chest = .50f }, Faces.Merry, new(0x4E9E3E, 0xA8DC5A, 0x7AC04A),
                Manner.Small.In(AtEase, Rock), PeaShooter, Tights, WholeShapes.Pod),
            Plays = Gardens<QorRinLenPlayerBattleController>(Springs),
            MoreSkills = Garden.RollsThere,
            Body = Garden.HasPeas,
        },
        new(308, ("Twine", "トワイン"), ("Bean climber", "豆の案内役"), Wood, 3, Even, ("Runner Bean", "つる豆"), ("Once More Round", "もうひと回り"), Ring, Close)
        {
            Look = As(Build.Tall, Faces.Merry, new(0x5AB04A, 0x3E8A4A, 0xE8603A, Dye.Tan, 0x6A4A2E), Manner.Tall.In(Leaning, Twirl), BeanPod,
                Suit, Crop, BeanPole, Label),
            Plays = Gardens<QorBC308BattleController>(GoesRound),
            MoreSkills = Garden.Poles,
        },
        new(324, ("Hayward", "ヘイワード"), ("Scarecrow", "かかし"), Flame, 2, Tough, ("Crow Rattle", "鳥おどし"), ("Left, Right, Then", "右見て左見て"), Shove, Drop)
        {
            Look = As(Build.Tall, Faces.Amazed, new(0x8A6A4A, 0xC8884A, 0xD8503A, 0xF0D8A0, 0xF0D070), Manner.Tall.In(Spread, LookAbout), Rattle,
                Smock, Bob, StrawHat, CrossBeam, Label),
            Plays = Gardens<QorMikuSnow2015PlayerBattleController>(LooksAround),
            MoreSkills = Garden.Looks,
        },
        new(325, ("Gourda", "ゴルダ"), ("Gourd stringer", "ひょうたん屋"), Water, 3, Even, ("Bottle Gourd", "ひょうたん"),
            ("Let the Gourds Have It", "ひょうたんにおまかせ"), Blast, Drop)
        {
            Look = As(Build.Common, Faces.Dreamy, new(0xF0A84A, 0x4E8A6A, 0x8AB85A, Dye.Brown, 0x3A2A2A), Manner.Common.In(AtEase, Sway), BottleGourd,
                Smock, Curls, GourdString, Label),
            Plays = Gardens<QorMikuVadirol2018PlayerBattleController>(HangsGourds),
        },
        new(326, ("Sprig", "スプリグ"), ("Seed packet", "種の袋"), Water, 3, Even, ("Seed Scoop", "種のさじ"), ("What Will It Be", "何が出るかな"), Blast)
        {
            Look = As(Build.Small, Faces.Winking, new(0x6AB05A, 0x5AA04A, 0xF07A9A, Dye.Fair, 0xC8703A), Manner.Small.In(Ready, Count), Scoop, Suit,
                Crop, SeedPacket, FirstLeaves),
            Choice = ShotUIType.Roulette,
            Plays = Gardens<QorMikuVadirol2019PlayerBattleController>(Grows),
            MoreSkills = Garden.Grows,
        },
        new(327, ("Halcyon", "ハルシオン"), ("Pond keeper", "池の番人"), Water, 3, Swift, ("Fish Hook", "釣り針"), ("Dives With a Hook", "針でひと突き"), Line, Dash)
        {
            Look = As(Build.Common, Faces.Sly, new(0x3E8AD8, 0xE8843A, 0xFFF0D0, Dye.Rosy, 0x2E4A6A), Manner.Common.In(Ready, Drip), FishHook, Suit,
                Crop, KingfisherHood, Label),
            Plays = Gardens<QorMikuSnow2018PlayerBattleController>(),
        },
        new(282, ("Rhubarb", "ルバーブ"), ("Red stalk", "赤い茎"), Flame, 1, Even, ("Leaf Fan", "葉のうちわ"), ("The Leaf Slaps", "葉っぱではたく"), Shove, Swing)
        {
            Look = As(Build.Tall, Faces.Dreamy, new(0x5A9E4E, 0xC83E5A, 0xD84A66, Dye.Rosy, 0x8A3A4A), Manner.Tall.In(AtEase, FanSelf), LeafFan,
                Tights, Bun, LeafParasol, Label),
            Plays = Gardens<QorMikuVadirol2013PlayerBattleController>(),
        },
        new(329, ("Nip", "ニップ"), ("Parsnip", "白にんじん"), Wood, 1, Swift, ("Long Spade", "長い鋤"), ("Drills In, Drills Out", "もぐって出る"), Leap)
        {
            Look = Whole(Build.Common, Faces.Stern, new(0xF8EED0, 0x5AA048, 0x4E7AC0), Manner.Common.In(Leaning, Shuffle), Spade, Parsnip),
            Plays = Gardens<QorMikuVadirol2014PlayerBattleController>(StopsOutside),
        },
        new(294, ("Colly", "コリー"), ("Powdered wig", "白粉のかつら"), Water, 1, Tough, ("Powder Puff", "白粉のパフ"), ("Powder Everywhere", "粉だらけ"), Rain, Close)
        {
            Look = As(Build.Round, Faces.Stern, new(0xFFF8E4, 0x6AA85A, 0xE8A84A, Dye.Fair, 0x5A4A3A), Manner.Round.In(Proud, Polish), PowderPuff,
                Smock, Cauliflower, Label),
            Plays = Gardens<QorMikuVadirol2016PlayerBattleController>(StopsOutside),
        },
        new(330, ("Artie", "アーティ"), ("Artichoke", "うろこの紳士"), Wood, 2, Tough, ("Green Scale", "緑のうろこ"), ("Keeps the Heart", "芯はあげない"), Rain)
        {
            Look = As(tub, Faces.Shy, new(0x7AA86A, 0x8A6A9A, 0xB06AC0, Dye.Olive), Manner.Round.In(AtEase, CurlUp), Scale, Tights, Artichoke),
            Plays = Gardens<QorMikuSnow2017PlayerBattleController>(StopsOutside),
        },
        new(331, ("Cobbet", "コベット"), ("Corn cob", "とうもろこし"), Flame, 2, Strong, ("Popping Pan", "はじける鍋"), ("The Last Grain", "最後のひと粒"), Blast)
        {
            Look = Whole(Build.Common, Faces.Merry, new(0xFFCE3E, 0x8AB04A, 0xC8843A), Manner.Common.In(Proud, Hop), PoppingPan, Cob),
            Plays = Gardens<QorMikuSnow2013PlayerBattleController>(ComesBack),
            MoreSkills = Garden.Home,
        },
    ]);

    /// <summary>
    /// T is bound to QorHatsunePlayerBattleController because the lambda writes members of that
    /// class, so the compiler refuses a controller without them. Nothing is set up at this point:
    /// the lambda keeps hold of more and waits until it is invoked with a unit and its UnitDef. It
    /// turns flight and the soul gem off and takes the weapon id from the UnitDef.
    /// </summary>
    static Role Gardens<T>(Action<T, UnitDef>? more = null) where T : QorHatsunePlayerBattleController => By<T>((unit, who) =>
    {
        (unit.useFlight, unit.enableSoulGem, unit.specialWeaponId) = (false, false, who.OwnWeaponId);
        // Tap and turn get different names here, OwnSkill and OwnTurn. Both are only a starting
        // point: GoesRound puts OwnRound in their place, and Grows empties them.
        unit.m_SpecialWeaponTapSkillNames = who.SkillNames(CompanionSkills.OwnSkill);
        unit.m_SpecialWeaponAttackSkillNames = who.SkillNames(CompanionSkills.OwnTurn);
        // Runs last so that what an entry sets wins over the common values. Neep, Halcyon and
        // Rhubarb give no method; more is then null and the call is skipped.
        more?.Invoke(unit, who);
    });

    static void HangsGourds(QorMikuVadirol2018PlayerBattleController unit, UnitDef who)
    {
        // Wards.Own gives a single name, for fields that hold one; who.SkillNames gives a set, for
        // fields that hold several. Check which kind a field takes before copying a line.
        unit.m_SubstituteBaloonSkillName = Wards.Own(who, "Thanks");
        unit.Object.With<QorReduceCriticalData>();
    }

    static void GoesRound(QorBC308BattleController unit, UnitDef who)
    {
        // Makes Garden.Rounds entries that are all alike, since the index is thrown away: the same
        // Round names for tap and turn, and a wait of .05. A count of zero would leave the list
        // empty, and a negative one makes Range throw.
        unit.SkillDataList = [.. Enumerable.Range(0, Garden.Rounds)
            .Select(_ => new QorBC308BattleController.SkillData
            {
                m_TapSkillNames = who.SkillNames("Round"),
                m_AttackSkillNames = who.SkillNames("Round"),
                m_WaitTime = .05f,
            })];
        // Overwrites what Gardens has just filled in, so that with his own weapon tap and turn
        // both use OwnRound.
        unit.m_SpecialWeaponTapSkillNames = unit.m_SpecialWeaponAttackSkillNames = who.SkillNames("OwnRound");
        // One closing skill serves tap and turn. Of the arrays set below, the rates and the upper
        // limits match by position, .1 with 10 up to .2 with 20, and the lower limits have five
        // entries as well; add or drop an entry in all three together.
        unit.endTapSkillName = unit.endAttackSkillName = Wards.Own(who, "Ends");
        (unit.revengeKillSkillName, unit.revengeNormalSkillName) = (Wards.Own(who, "Pulls"), Wards.Own(who, "Falls3"));
        (unit.checkRates, unit.oddsMaxLimits, unit.oddsMinLimits) = ([.1f, .12f, .14f, .16f, .2f], [10, 12, 14, 16, 20], [1, 1, 2, 2, 3]);
    }

    static void StandsBehindSlices(QorBC309BattleController unit, UnitDef who)
    {
        Walls.Around(unit, who, Walls.Many, isProof: true, Garden.Slice);
        unit.fearsNoRevengeOf = NewAttributeType.Yami;
        // Ripens makes one entry for no copies and two more for each step in Garden.Ripe. Copies
        // 0, 1, 2, 3 give the tap steps 0, 1, 1, 2 and the turn steps 0, 0, 1, 1: the tap ripens
        // first, and the turn catches up at each even count.
        unit.attackSkills = Ripens(CompanionSkills.Tapped, "");
        // Tap and turn start from the same name here; what tells them apart at the same step is
        // ForTurns, which Ripens appends to the turn alone. The list is as long as the one above.
        unit.attackSpecialEquipSkills = Ripens(CompanionSkills.OwnSkill, CompanionSkills.OwnSkill);

        // With each copy either his blow after a throw or that of later turns digs deeper.
        CopySkills[] Ripens(string tap, string turn) => [.. Enumerable.Range(0, 2 * Garden.Ripe.Length + 1).Select(copies => new CopySkills
        {
            m_TapSkillNames = who.SkillNames(tap + Step((copies + 1) / 2)),
            m_AttackSkillNames = who.SkillNames(turn + Step(copies / 2) + CompanionSkills.ForTurns),
        })];

        // Step 0 has no entry in Garden.Ripe, hence step - 1. The index can't run over: with three
        // entries in Ripe there are 2 * 3 + 1 = 7 rows, and the last, copies = 6, gives (6 + 1) /
        // 2 = 3 for the tap and 6 / 2 = 3 for the turn, so both read Ripe[2].
        static string Step(int step) => step == 0 ? "" : Garden.Ripe[step - 1].Name;
    }

    /// <summary>
    /// Gives him two attacks with separate searches, a primary one of width 4 and a secondary one
    /// as wide as Garden.FarOff. Only the secondary one gets its skill names here.
    /// </summary>
    static void LooksAround(QorMikuSnow2015PlayerBattleController unit, UnitDef who)
    {
        // No farther than his usual blow gets at the first level, or nobody is struck from there.
        unit.m_PrimaryAttackSearch.m_SkillTargetSelector.areaWidth = 4;
        // One condition with nothing set: the near attack asks for no buff and brings no skill
        // names of its own.
        unit.m_PrimaryAttackConditions = [new()];
        unit.m_SecondaryAttackSearch.m_SkillTargetSelector.areaWidth = Garden.FarOff;
        // Blinded foes are struck by all crows.
        unit.m_SecondaryAttackConditions =
        [
            new()
            {
                // This condition stands ahead of the blank one, so a search from the front meets
                // the special case before the one that demands nothing. Its names are Scares,
                // while the plain far attack gets Far below.
                m_TargetHaveBuffTypes = [BuffType.Darkness, BuffType.Hypnosis],
                m_TapSkillNames = [.. who.SkillNames("Scares")],
                m_AttackSkillNames = [.. who.SkillNames("Scares")],
            }, new(),
        ];
        (unit.m_SecondaryTapSkillNames, unit.m_SecondaryAttackSkillNames) = ([.. who.SkillNames("Far")], [.. who.SkillNames("Far")]);
        // Gardens fills only the pair without Secondary in its name, so the far attack with his
        // own weapon has to get its names here.
        unit.SecondarySpecialWeaponTapSkillNames = unit.SecondarySpecialWeaponAttackSkillNames = who.SkillNames("OwnFar");
        unit.m_TapSukaSkillNames = unit.m_AttackSukaSkillNames = [Wards.Own(who, "Nobody")];
    }

    /// <summary>
    /// Fills the three results of the roulette, which the entry asks for with ShotUIType.Roulette.
    /// Each result needs names four times over: for turn and for tap, without and with the own
    /// weapon. The names that Gardens gave the weapon are emptied, or they would remain beside
    /// those of the dial. With the weapon a lap takes 2.4 instead of 1.6, half as long again.
    /// </summary>
    static void Grows(QorMikuVadirol2019PlayerBattleController unit, UnitDef who)
    {
        // Turn and tap share their names, so Weed, Flower and Prize each appear twice in these six
        // lines; change them in pairs.
        unit.normalRouletteSkillNames = who.SkillNames("Weed");
        unit.goodRouletteSkillNames = who.SkillNames("Flower");
        unit.excellentRouletteSkillNames = who.SkillNames("Prize");
        unit.normalRouletteTapSkillNames = who.SkillNames("Weed");
        unit.goodRouletteTapSkillNames = who.SkillNames("Flower");
        // The tuples after this line are matched by position: normal, good, excellent against
        // OwnWeed, OwnFlower, OwnPrize. If the order changes in one tuple only, results are
        // swapped and the compiler doesn't notice.
        unit.excellentRouletteTapSkillNames = who.SkillNames("Prize");
        (unit.specialWeaponNormalRouletteSkillNames, unit.specialWeaponGoodRouletteSkillNames, unit.specialWeaponExcellentRouletteSkillNames) =
            (unit.specialWeaponNormalRouletteTapSkillNames, unit.specialWeaponGoodRouletteTapSkillNames,
                unit.specialWeaponExcellentRouletteTapSkillNames) =
            (who.SkillNames("OwnWeed"), who.SkillNames("OwnFlower"), who.SkillNames("OwnPrize"));
        // The dial decides with this weapon, too.
        unit.m_SpecialWeaponTapSkillNames = unit.m_SpecialWeaponAttackSkillNames = [];
        (unit.rouletteLapTime, unit.specialWeaponRouletteLapTime) = (1.6f, 2.4f);
        (unit.Packet.shieldRates, unit.Packet.shieldSkillName) = (Garden.Packed, Wards.Own(who, "Holds"));
        Isles.PricksGiants(unit, who);
    }

    /// <summary>
    /// Writes nothing that Gardens has set, so the twins keep the common weapon skills and only
    /// gain the long move with its skill Rolls.
    /// </summary>
    static void Springs(QorRinLenPlayerBattleController unit, UnitDef who) =>
        (unit.longMoveSkillName, unit.moveLength, unit.attackEndTime) = (Wards.Own(who, "Rolls"), 1.6f, .9f);

    /// <summary>Popped corn flies on, and comes home from there, too.</summary>
    static void ComesBack(QorMikuSnow2013PlayerBattleController unit, UnitDef who) =>
        (unit.BulletBackToOwnerSkillNames, unit.m_SpecialWeaponEnemySearchBoxs) = ([Wards.Own(who, "Home")], WeatherHouse.FarSight(unit, 15));

    /// <summary>
    /// Takes the base class because Nip, Colly and Artie share it with three different controllers;
    /// a method with a base-class parameter converts to the Action for each derived type. It can
    /// therefore use only members of the base class.
    /// </summary>
    static void StopsOutside(QorHatsunePlayerBattleController unit, UnitDef who) => unit.m_StopSkillOutMode = true;
}
