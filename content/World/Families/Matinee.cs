/*
 * Builds a family of guests and also holds the code that sets their battle controllers up. Most
 * entries go through Cast, which writes the settings shared by the cast and then calls the
 * member's own method, such as Holds or Rehearses. Those methods look skills up by name, and the
 * generators Tricks, Paint and Voice, hooked in as MoreSkills, make skills under the same names. A
 * name changed on one side must be changed on the other.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Game.Battle.Families.Matinee;
using Vantoria.Game.Battle.Units.Traits;
using static Vantoria.Content.Art.Clothing.AroundTheBody;
using static Vantoria.Content.Art.Clothing.Cardboard;
using static Vantoria.Content.Art.Clothing.Clothes;
using static Vantoria.Content.Art.Clothing.Dressed;
using static Vantoria.Content.Art.Clothing.FamilyMarks;
using static Vantoria.Content.Art.Clothing.HairCuts;
using static Vantoria.Content.Art.Clothing.InTheHand;
using static Vantoria.Content.Art.Clothing.OnTheBack;
using static Vantoria.Content.Motion.Habit;
using static Vantoria.Content.Motion.Stances;
using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.Role;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World.Families;

/// <summary>A school play with a cast of cardboard. The costumes are not quite finished.</summary>
internal static class Matinee
{
    /// <summary>
    /// Must stay above Family: static fields are initialised from top to bottom, and the entries of
    /// The Sheep and The Tree read it while Family is being built.
    /// </summary>
    static readonly Build tub = Build.Round with { Chest = .56f };

    /// <summary>
    /// The last one or two arguments of an entry choose its skill, and the second can be left out,
    /// as The Cloud, The Tree and The Star show between them. Where Plays and MoreSkills both
    /// appear, they belong together through skill names.
    /// </summary>
    public static readonly Family Family = Family.OfGuests("Matinee", Blow.Stumble,
    [
        new(307, ("The Moon", "お月さま"), ("Paper moon", "紙の月"), Water, 2, Slow, ("Moon Lamp", "月の灯"), ("Shine on Me", "照らして"), Rain, Orbit)
        {
            Look = As(Build.Small, Faces.Sleepy, new(0xFFE48A, 0x5A5EA8, 0xFFF6D8, Dye.Olive, 0x3A2E4A), Manner.Small.In(AtEase, Yawn), NightLight,
                Suit, Crop, Moon, Label),
            Plays = By<QorBC307BattleController>((unit, _) =>
            {
                // The Moon has a setup of its own and does not pass through Cast, so
                // enabledGirlsSystem and fearsNoRevengeOf are not set here. A setting added to
                // Cast for everybody must be repeated here.
                unit.useFlight = false;
                unit.enableSoulGem = false;
            }),
        },
        new(319, ("The Clock", "とけい"), ("Cardboard clock", "紙の時計"), Flame, 2, Even, ("Clock Key", "時計の鍵"), ("Strikes Twelve", "十二時"), TimeStop, Still)
        {
            Look = As(Build.Small with { Chest = .60f, Torso = .80f }, Faces.Amazed, new(0x3E8AA0, 0xE8A84A, 0xE8503F, Dye.Fair, 0xB8642E),
                Manner.Small.In(Spread, Tick), Key, Tights, Curls, WholeShapes.Clock, Label),
            Plays = Cast<QorBC319BattleController>(StrikesGiants),
        },
        new(320, ("The Star", "ほし"), ("Cardboard star", "紙の星"), Flame, 2, Swift, ("Star Wand", "星の杖"),
            ("Once More From the Top", "もう一度はじめから"), Rain, Orbit)
        {
            Look = As(Build.Small, Faces.Merry, new(0xFFC83A, 0x4E7EC0, 0xE8603A, Dye.Brown, 0x2E2230), Manner.Small.In(Spread, Twirl), Wand, Suit,
                Curls, WholeShapes.Star, Label),
            Plays = Cast<QorBC320BattleController>(Rehearses),
            MoreSkills = Tricks,
        },
        new(321, ("The Sheep", "ひつじ"), ("Real costume", "本物の衣装"), Water, 1, Tough, ("Crook", "羊飼いの杖"), ("Found in the Wool", "毛の中から"), Pull, Swing)
        {
            Look = As(tub, Faces.Shy, new(0xFFF6E4, 0x6A6A86, 0x4A3A4A, Dye.Rosy, 0x5A3A2A), Manner.Round.In(AtEase, Shuffle),
                Cane, Tights, Fleece, Label),
            Plays = Cast<QorBC321BattleController>(),
        },
        new(311, ("The Cloud", "くも"), ("Wool on a wire", "針金の毛糸"), Water, 1, Even, ("Felt Lightning", "フェルトの稲妻"), ("A Small Shower", "小さなにわか雨"), Rain)
        {
            Look = Whole(Build.Tall, Faces.Dreamy, new(0xEAF2FC, 0x8A92B0, 0x5AA8E0), Manner.Tall.In(Leaning, Drip), Lightning,
                Tights, WholeShapes.Cloud),
            Plays = Cast<QorBC311BattleController>(),
        },
        new(310, ("The Tree", "木"), ("Trunk with a view", "のぞき穴の幹"), Wood, 1, Tough, ("Twig in Flower", "花の小枝"),
            ("Leaves Everywhere", "葉っぱだらけ"), Rain)
        {
            Look = As(tub, Faces.Amazed, new(0x5EA848, 0x9A6A44, 0xE8483F, Dye.Tan), Manner.Round.In(AtEase, Sway), Branch, Tights,
                WholeShapes.Tree, Label),
            Plays = Cast<QorBC310BattleController>(Calls),
            MoreSkills = Voice,
        },
        new(315, ("The Door", "とびら"), ("Cardboard door", "紙の扉"), Flame, 2, Strong, ("Door Knocker", "扉のたたき金"), ("Come In", "おはいり"), Shove, Drop)
        {
            Look = As(Build.Small, Faces.Bold, new(0x5A8AC0, 0xE8D8B0, 0xD8644A, Dye.Tan, 0x3A2A2E), Manner.Small.In(Ready, Peek), Knocker,
                Suit, Crop, Door, Label),
            Plays = Cast<QorBC315BattleController>(OpensIntoGiants),
            Body = DoorLight.AddDoorway,
        },
        new(316, ("The Well", "いど"), ("Cardboard well", "紙の井戸"), Water, 2, Tough, ("Cardboard Bucket", "紙の桶"), ("Down and Up", "おりて、のぼって"), Leap)
        {
            Look = As(Build.Small, Faces.Amazed, new(0xA8A4B4, 0xC8844A, 0x6AB0E0, Dye.Rosy, 0x8A5A3A), Manner.Small.In(AtEase, Peek), Bucket, Suit,
                Braids, Well, BucketHat),
            Plays = Cast<QorBC316BattleController>(),
        },
        new(322, ("The Wall", "かべ"), ("Cardboard wall", "紙の壁"), Wood, 2, Tough, ("Paper Brick", "紙のれんが"), ("It Really Holds", "ほんとにもつ"), Shove, Guard)
        {
            Look = As(Build.Small, Faces.Stern, new(0xC8644A, 0x7A6A8A, 0xE8B04A, Dye.Fair, 0x5A3A2A), Manner.Small.In(AtEase, Stretch),
                Brick, Suit, Curls, Bricks),
            Plays = Cast<QorBC322BattleController>(Holds),
            MoreSkills = Paint,
        },
    ]);

    /// <summary>
    /// Wraps By so that one optional method per member is enough. A method written for CastMember,
    /// such as StrikesGiants, fits any T here because Action accepts a more general parameter type.
    /// </summary>
    static Role Cast<T>(Action<T, UnitDef>? more = null) where T : CastMember => By<T>((unit, who) =>
    {
        unit.useFlight = false;
        unit.enableSoulGem = false;
        unit.Girls.enabledGirlsSystem = false;
        unit.fearsNoRevengeOf = NewAttributeType.Yami;
        // Runs last, so the member's own values win: Holds turns fearsNoRevengeOf from Yami into
        // None. It is null for The Sheep, The Cloud and The Well, which get the shared settings
        // and nothing more.
        more?.Invoke(unit, who);
    });

    /// <summary>Percent of the attack against bosses: of those to whose head the clapping goes, and behind a door, before any gift.</summary>
    public const int Clapped = 125, Opened = 110;

    /// <summary>
    /// Fills a table of twelve percentages, one for each count of gifts from 0 to 11: 110, 115, 120
    /// and so on up to 165. plusChangeMode is switched on along with it, unlike in StrikesGiants,
    /// which sets one fixed percentage. Both aim at Boss and ExBoss.
    /// </summary>
    static void OpensIntoGiants(CastMember unit, UnitDef who) => unit.Object.With<QorGiantKillingSystemComponent>(large =>
        (large.giantKillingSystem.plusChangeMode, large.giantKillingSystem.targetRareType, large.giantKillingSystem.atkUpPlusNumberPercent) =
            (true, [QorBattleHpGUI.RareType.Boss, QorBattleHpGUI.RareType.ExBoss], [.. Enumerable.Range(0, 12).Select(gifts => Opened + 5 * gifts)]));

    static void StrikesGiants(CastMember unit, UnitDef who) => unit.Object.With<QorGiantKillingSystemComponent>(large =>
    {
        large.giantKillingSystem.atkUpPercent = Clapped;
        large.giantKillingSystem.targetRareType = [QorBattleHpGUI.RareType.Boss, QorBattleHpGUI.RareType.ExBoss];
    });

    /// <summary>
    /// Relies on running after the shared part of Cast, which has already written Yami. The skill
    /// name "Holds" is the one that Paint makes for the same entry.
    /// </summary>
    static void Holds(QorBC322BattleController unit, UnitDef who)
    {
        unit.fearsNoRevengeOf = NewAttributeType.None;
        unit.Paint.shieldRates = Skills.Knacks.Aids.Painted;
        unit.Paint.shieldSkillName = Wards.Own(who, "Holds");
    }

    /// <summary>
    /// Hands the tree its own weapon and sorts its skills by use: "Tap" for the far attack, "Turn"
    /// for the weakening one, and its own skill apart. Both voice fields get the same "Calls"
    /// skill, which Voice builds.
    /// </summary>
    static void Calls(QorBC310BattleController unit, UnitDef who)
    {
        unit.specialWeaponId = who.OwnWeaponId;
        unit.farAttackSkillNames = who.SkillNames("Tap");
        unit.ownAttackSkillNames = who.SkillNames(CompanionSkills.OwnSkill);
        unit.weakenAttackSkillNames = who.SkillNames("Turn");
        unit.tapVoiceSkillName = Wards.Own(who, "Calls");
        unit.normalVoiceSkillName = Wards.Own(who, "Calls");
    }

    /// <summary>
    /// Lays out the steps by which The Star's two skills improve, as lists of tap and turn pairs.
    /// It calls StrikesGiants itself, since Cast takes just one method.
    /// </summary>
    static void Rehearses(QorBC320BattleController unit, UnitDef who)
    {
        StrikesGiants(unit, who);
        // One of the two is better after each rehearsal.
        string[] takes = ["Better", "Best", "Third", "Fourth", "Fifth", "Premiere"];
        // Thirteen steps. After the pairs Tap/Turn and Tap/Better, halving i and i + 1 lets the
        // turn move first and the tap catch up: Better/Better, Better/Best, Best/Best, Best/Third,
        // until Premiere/Premiere at i = 10. One more step would read takes[6], past the end.
        unit.attackSkills = [Trick("Tap", "Turn"), Trick("Tap", takes[0]),
            .. Enumerable.Range(0, 2 * takes.Length - 1).Select(i => Trick(takes[i / 2], takes[(i + 1) / 2]))];
        // Ten steps: Best/Better, then the same walk from i = 2, which is Best/Best, to i = 10.
        // Here the tap starts ahead of the turn. Both ranges follow the length of takes, so a new
        // take lengthens both lists.
        unit.powerUpAttackSkills = [Trick("Best", "Better"), .. Enumerable.Range(2, 2 * takes.Length - 3).Select(i => Trick(takes[i / 2], takes[(i + 1) / 2]))];

        CopySkills Trick(string tap, string turn) => new() { m_TapSkillNames = who.SkillNames(tap), m_AttackSkillNames = who.SkillNames(turn) };
    }

    /// <summary>
    /// Makes one set of skills for each name in the takes of Rehearses, so a take added there needs
    /// a line here. Neither factor ever falls from one take to the next; the first goes from 1.5 to
    /// 2.25.
    /// </summary>
    static IEnumerable<Template> Tricks(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Better", 1.5f, 1.15f), .. CompanionSkills.Again(unit, "Best", 1.8f, 1.3f),
        .. CompanionSkills.Again(unit, "Third", 1.9f, 1.3f), .. CompanionSkills.Again(unit, "Fourth", 2, 1.3f),
        .. CompanionSkills.Again(unit, "Fifth", 2.1f, 1.3f), .. CompanionSkills.Again(unit, "Premiere", 2.25f, 1.4f),
    ];

    static IEnumerable<Template> Paint(UnitDef unit) =>
    [
        Wards.Shown(unit, "Holds", "P_SE_Bounce_Wood_1", .6f), Wards.Leaps(unit, "HoldsShown", .7f, 1, 1.2f),
    ];

    /// <summary>
    /// The call consists of a face, a greeting and a sound, all starting at 0, and adds no blow.
    /// </summary>
    static IEnumerable<Template> Voice(UnitDef unit) =>
    [
        SkillKit.Skill("Calls", .5f, call =>
        {
            call.Face(0, QorAvatar.LooksType.Joy, .5f);
            call.Shows(0, "Greeting", 1.5f);
            call.Sound(0, "P_SE_Star_1");
        }, call => call.intervalTime = .3f),
    ];
}
