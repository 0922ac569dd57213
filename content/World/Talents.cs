/*
 * Decides which traits a companion shows, from one fixed table. Each entry joins a filter button
 * and its words to the ways of earning the trait: a skill pattern, a knack, or being named. Has
 * puts these together for one companion, and the lists for a companion, for one with his own
 * weapon and for a tool are drawn from All through it, so they keep the order of the table.
 * Companions are named by their exact English names, so whoever changes such a name must change it
 * here too.
 */
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.Skills.Knacks;
using static Vantoria.Content.Skills.Crafts.Callers;
using static Vantoria.Content.Skills.Crafts.InSteps;
using static Vantoria.Content.Skills.Crafts.Lives;
using static Vantoria.Content.Skills.Knacks.Aids;
using static Vantoria.Content.Skills.Knacks.Aims;
using static Vantoria.Content.Skills.Knacks.Lasting;
using static Vantoria.Content.Skills.Knacks.Marks;
using static Vantoria.Content.Skills.Knacks.Reaches;
using static Vantoria.Content.Skills.Knacks.Sent;
using static Vantoria.Content.Skills.Knacks.Shapes;
using static Vantoria.Content.Skills.Knacks.Surroundings;
using static Vantoria.Content.Skills.Knacks.Ways;
using static Vantoria.Content.Skills.Knacks.Wounds;
using Filter = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MemberFilterType;

namespace Vantoria.Content.World;

/// <summary>A companion's strength: a trait on his page, and a filter in the lists of companions. Leaders name it, so both are called alike.</summary>
/// <param name="Filter">The filter button that finds him.</param>
/// <param name="Knacks">One of them is enough for the trait.</param>
internal sealed record Talent(Filter Filter, Words Name, Words Note, params Knack[] Knacks)
{
    /// <summary>Order on a page: the rarest first.</summary>
    public static readonly Talent[] All =
    [
        new(Filter.ReflectionInvalid, ("No recoil", "はね返りなし"), ("Takes no recoil damage.", "はね返りダメージを受けない。"),
            GoneTooSoon, Mending.NothingComesBack),
        new(Filter.Proportion, ("Damage in %", "割合ダメージ"), ("Takes a share of the HP that a foe has left.", "敵の残りHPを割合でけずる。"),
            Smothers, Washes, WashesOften),
        new(Filter.Reflection, ("Strikes back", "お返し"), ("May strike back when struck.", "攻撃されると、やり返すことがある。"),
            HandsOutCrumbs, Bubbles.FourBubbles, Bubbles.AnswersWithBubbles, Forecasts.SendsBack, AnswersWithLetters,
            Passing.BackThroughTheNext, OddJobs.UsesItUp, Wards.AnswersFromBehind, Wards.HangsScreens, Wards.AnswersTheStrong)
            { Who = ["Otter", "Hazel", "Dunnock Ridge"], WithOwn = ["Reed"] },
        new(Filter.EffectiveResurrection, ("Keeps foes down", "復活をふせぐ"), ("Strong against foes who get up again.", "起き上がる敵に強い。"),
            Lulls, Unpicks, CutsTheThread, ThroughTwoLives, ShinesOnRisers, GoesOn,
            GoesOnShining, Lodging.ServesAnother),
        new(Filter.Darkness, ("Blinds", "目つぶし"), ("Foes miss half of their blows.", "敵の攻撃の半分が外れる。"), Blinds),
        new(Filter.Floating, ("Flies", "空をとぶ"), ("Flies over what stands in the way.", "じゃまな物の上を飛びこえる。"),
            Loops, SailsOn, GoesUp, LeapsOnto, JumpsOn, Parliament.IsWhereTheEyeWas, Parliament.PecksEach) { Who = ["Quill"] },
        new(Filter.Resurrection, ("Gets up again", "起き上がる"), ("May get up again when felled.", "倒されても、起き上がることがある。"),
            ChangesMask, StandsOnBarrels, MendsHimself, KeepsOnHisFeet, Leaps.HardToFell, Guardsmen.StandsAgain, Lodging.SleepsOn,
            Lodging.WakesSwinging, Mending.IsDarned,
            Mending.HangsByAThread, Market.BitesTwice, Bells.GetsUpAngry, Ice.TurnsOver, Forecasts.Freezes,
            Forecasts.ClapsAgain, RisesWithGifts) { Who = ["Bramble", "Poppy", "Mother Brood"] },
        new(Filter.Avoidance, ("Dodges", "よける"), ("Dodges some blows.", "攻撃をときどきよける。"),
            Beacons.IsElsewhere, Parliament.IsWhereTheEyeWas, Forecasts.IsMist, Forecasts.RunsOff, HidesInTheCup, Lodging.HidesInFeathers,
            AnswersWithLetters, Vanishes, HoldsNowAndThen, Mending.IsDarned, Laundry.RollsThin, Garden.HoldsThePacket, Honey.SlipsAway),
        new(Filter.SpecialEffects, ("Special effects", "特別な効果"), ("You choose what the skill does, or chance does.", "技の中身は、自分で選ぶか、運で決まる。"),
            Luck.SpinsReels, Luck.StopsHerWheel, Luck.DealsCards, HeadsOrTails, DrawsLots, ByChoice.ThreeBells, ByChoice.BladeOrPurse,
            ByChoice.DialDecides, Forecasts.KeepsPromises, Garden.SeedDecides)
            { NotWithOwn = ["Wren", "Magpie Royal", "Ember Sweep"] },
        new(Filter.TreasureBox, ("For treasure", "宝箱むき"), ("Finds more coins or boxes.", "コインや箱を多く見つける。"),
            Steals, FindsSecondBox, GathersAll, GathersInWool, FindsAhead, WashesCoinsOut, Luck.DealsCards, Luck.SpinsReels,
            Luck.StopsHerWheel)
            { Who = [.. Finds.All.Where(find => find.IsTrait).Select(find => find.Who)], WithOwn = ["Magpie Royal"] },
        new(Filter.Poison, ("Poison", "毒"), ("Foes lose HP each turn.", "敵のHPが毎ターン減る。"), Itches, Pricks, Nibbles,
            LooksBack, HangingBurr.StaysOnThem, Smoulders, TiesWhoeverStrikes, Thorns.OneOfFour)
            { Pattern = SkillPattern.Poison },
        new(Filter.Boss, ("For bosses", "ボスむき"), ("Strong against bosses.", "ボスに強い。"),
            LooksForTheGreatest, Market.VisitsTheStrongest, Stamps, Forecasts.SendsBack, Pierces)
            {
                Who =
                [
                    "Thistle", "Larch", "Linnet Aloud", "Saffron", "Poppy", "Damask", "Heather", "Briony", "Lovage", "Wisteria", "Peony", "Aster",
                    "Willow", "Sprig", "Bindy", "The Clock", "The Star", "The Door", "Ostler", "Sooty Tam", "Sooty Brisa", "Sooty Odo", "Sooty Pell",
                ],
                WithOwn = ["Barley", "Wren", "Cobb", "Reed", "Tam of the Crane", "Dunnock Ridge", "Rill of the Fountains", "Tumble Aloft"],
            },
        new(Filter.Paralysis, ("Numbs", "しびれ"), ("Sometimes foes lose a turn.", "ときどき敵を1ターン休ませる。"), Stuns, Deafens, Lulls, Enchants,
            Office.TiesFive, Thorns.OneOfFour) { Pattern = SkillPattern.TimeStop, WithOwn = ["Batten"] },
        new(Filter.Recovery, ("Heals", "いやす"), ("Heals, cures or strengthens in battle.", "戦いのあいだに、回復や治療、強化をする。"),
            Sips, Feeds, CuresOne, CuresAll, LooksAfter, TendsTheWorst, LeavesPie, BowlByBowl, SometimesGrows, SmallTrades.HoldsALife, WakesThem,
            Ice.CarvesAnew, Guardsmen.ThinnerAndFiercer)
            { Pattern = SkillPattern.Heal },
        new(Filter.Guard, ("Guards", "まもる"), ("Stops blows, or makes them do less.", "攻撃を防ぐか、弱める。"),
            RaisesShield, HoldsNowAndThen, CantBeStopped, ShadowsTakeBlows, TeachesThreeWays, Wards.ShadesFriends, Wards.HangsScreens, Walls.HasCrust, Garden.HangsUpGourds, Lodging.HidesInFeathers,
            OddJobs.UsesItUp,
            Bubbles.FourBubbles, Bubbles.AnswersWithBubbles, AnswersWithStraw, Wards.AnswersFromBehind, Passing.BackThroughTheNext)
            {
                // What stands or turns around them.
                Who =
                [
                    "Gorse", "Tansy", "Barley", "Coral", "Aster", "Heather", "Marrow", "Privet", "Haw", "Steeple", "Cupola", "Gable", "Buttress",
                    "Steeple Ringing", "Weathercock", "Alder", "Red Gable",
                ],
            },
        new(Filter.WeakPointTarget, ("Finds weak spots", "弱点をねらう"), ("Strikes weak spots.", "弱点を攻撃。"),
            FindsTheGap, FindsThinSpots, FindsHoles, ChalksThem, WidensThem, LooksAtEach, InAFlock, SailsOn, Mending.LooksForTheSeam,
            Bells.LandsOnThem, Office.LabelsSores),
        new(Filter.MoreBullets, ("More shots", "弾が多い"), ("Strikes several foes at once.", "何体もの敵を同時に攻撃。"),
            InAFlock, InAnArch, InBundles, ToAllSides, OnePlanetEach, EachAnother, JetAfterJet, FindTheirReader, Ice.OpensHisFan,
            Ice.VisitsThem, Office.TiesFive,
            Office.NextAddress, Beacons.SplitsBeams, Bells.KeepsTime, Bubbles.FourBubbles, Attic.OneForEachLeap),
        new(Filter.WideRange, ("Wide reach", "広くとどく"), ("Strikes foes far away, too.", "遠くの敵も攻撃。"),
            Shines, Flashes, Resounds, GoesRound, Booms, GoesOnRising, BoilsOver, OffTheEdges, Rolls, Crawling, RollingDown,
            WearsEveryFace,
            UpFromTheGround, FromAllSides, HereAndThere, Bells.HangsOverThem, Passing.AlongTheRow),
        new(Filter.Laps, ("For many rounds", "周回むき"), ("Strikes many foes without much aiming.", "ねらわなくても、多くの敵に当たる。"),
            Flashes, InAFlock, FromAllSides, ToAllSides, OnePlanetEach, WearsEveryFace, OffTheEdges, FindTheirReader, Resounds,
            Bells.KeepsTime, Bells.HangsOverThem,
            Costumes.OpensTheWardrobe, Parliament.PecksEach, Luck.SpinsReels, Rolls, Ice.OneLongLine),
    ];

    /// <summary>The skill pattern that gives this trait, to those who follow it.</summary>
    public SkillPattern? Pattern { get; init; }

    /// <summary>Companions who have the trait because of their class.</summary>
    public string[] Who { get; init; } = [];

    /// <summary>Companions who have the trait only with the weapon that is made for them, and who lose it then.</summary>
    public string[] WithOwn { get; init; } = [];
    /// <summary>
    /// Companions who lose the trait with the weapon that is made for them. Only WithOwnWeapon
    /// looks at this; the plain list from Of still shows the trait. Wren, for instance, is named
    /// here under "Special effects" and in WithOwn under "For bosses": taking up the weapon removes
    /// the first and brings the second. A name in both lists of one talent would keep the trait,
    /// because WithOwn is asked first. The default is an empty list, so an entry that has no such
    /// companions needn't set it.
    /// </summary>
    public string[] NotWithOwn { get; init; } = [];

    /// <summary>
    /// Traits without regard to a weapon of his own. Nothing limits their number: Heather is named
    /// under both "For bosses" and "Guards" and gets at least these two, in that order, because
    /// bosses stand earlier in All. A companion whom no entry fits gets an empty sequence, not
    /// null. The query runs anew each time it is read, so a caller who goes through it more than
    /// once may want to keep the result in an array.
    /// </summary>
    public static IEnumerable<Talent> Of(UnitDef unit) => All.Where(talent => talent.Has(unit));

    /// <summary>
    /// Starts from the same test as Of, then adds those named in WithOwn and takes away those named
    /// in NotWithOwn. Barley has "Guards" by name and keeps it, and gains "For bosses" from the
    /// weapon. A companion named in neither list gets just what Of gives. Whether he has such a
    /// weapon at all isn't asked here, so that is for the caller to know. The brackets are left out
    /// because &amp;&amp; binds before ||: NotWithOwn limits only what Has finds.
    /// </summary>
    public static IEnumerable<Talent> WithOwnWeapon(UnitDef unit) => All.Where(talent =>
        talent.WithOwn.Contains(unit.Name.En) || talent.Has(unit) && !talent.NotWithOwn.Contains(unit.Name.En));

    /// <summary>
    /// Comparing in sequence is enough because both lists are drawn from All in the same order:
    /// they differ only if a trait was gained or lost. A gain and a loss together count as a change
    /// too, though the number of traits stays the same. A companion named in WithOwn who already
    /// has that trait through a knack gains nothing by it, so for him that entry alone gives false.
    /// </summary>
    public static bool ChangesWithOwnWeapon(UnitDef unit) => !WithOwnWeapon(unit).SequenceEqual(Of(unit));

    /// <summary>What his class does stays the same with any tool.</summary>
    public static IEnumerable<Talent> Of(ToolDef tool) => All.Where(talent => talent.Has(tool.Plays) || talent.Who.Contains(tool.Who.Name.En));

    /// <summary>
    /// Any one of three ways is enough. The pattern counts only for those who follow it: with
    /// SkillPattern.Poison but without FollowsPattern, a companion needs a knack such as Itches, or
    /// his name in Who, to have "Poison". An entry that sets no Pattern holds null, which equals no
    /// companion's pattern, so only names and knacks decide there. A companion without knacks
    /// simply fails the last test. WithOwn and NotWithOwn are left to WithOwnWeapon, so that this
    /// answer is the same whatever he carries. The list for a tool asks this of the companion it
    /// plays as.
    /// </summary>
    public bool Has(UnitDef unit) => unit.Pattern == Pattern && unit.FollowsPattern || Who.Contains(unit.Name.En) || unit.Knacks.Any(Knacks.Contains);
}
