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

/// <summary>A companion's strength: a trait on his page, and a filter in the lists of companions.</summary>
/// <param name="Filter">The filter button that finds him.</param>
/// <param name="Knacks">One of them is enough for the trait.</param>
internal sealed record Talent(Filter Filter, Words Name, Words Note, params Knack[] Knacks)
{
    /// <summary>Order on a page: the rarest first.</summary>
    public static readonly Talent[] All =
    [
        new(Filter.ReflectionInvalid, ("No returns", "返されない"), ("Foes can't throw back what comes from here.", "敵にはね返されることがない。"),
            GoneTooSoon, Mending.NothingComesBack),
        new(Filter.Proportion, ("Takes a share", "割合でけずる"), ("Takes a share of all that a foe has left.", "敵の残りの力を割合でけずる。"),
            Smothers, Washes, WashesOften),
        new(Filter.Reflection, ("Strikes back", "お返し"), ("Whoever strikes a blow here may get one, too.", "打った敵にお返しすることがある。"),
            HandsOutCrumbs, Bubbles.FourBubbles, Bubbles.FourPinches, Bubbles.AnswersWithBubbles, Forecasts.SendsBack, AnswersWithLetters,
            Passing.BackThroughTheNext, OddJobs.UsesItUp)
            { Who = ["Otter", "Hazel", "Dunnock Ridge", "Lovage", "Vetch", "Wisteria"] },
        new(Filter.EffectiveResurrection, ("Down for good", "復活をふせぐ"), ("Strong against foes who get up again.", "起き上がる敵に強い。"),
            Lulls, Unpicks, CutsTheThread, UndoesThem, ThroughTwoLives, ShinesOnRisers, GoesOn,
            GoesOnShining, Lodging.ServesAnother),
        new(Filter.Darkness, ("Blinds", "目つぶし"), ("Blinded foes miss half of their blows.", "目のくらんだ敵は、半分ほど空振りする。"), Blinds),
        new(Filter.Floating, ("In the air", "空がすみか"), ("Goes through the air, over whatever stands about.", "空をとおり、じゃまな物を飛びこえる。"),
            Loops, SailsOn, GoesUp, LeapsOnto, JumpsOn, Parliament.IsWhereTheEyeWas, Parliament.PecksEach) { Who = ["Quill"] },
        new(Filter.Resurrection, ("Gets up again", "起き上がる"), ("Felled, but not for good.", "倒されても、それで終わりではない。"),
            ChangesMask, StandsOnBarrels, MendsHimself, KeepsOnHisFeet, Leaps.HardToFell, Guardsmen.StandsAgain, Lodging.SleepsOn,
            Lodging.WakesSwinging, Mending.IsDarned,
            Mending.HangsByAThread, Market.BitesTwice, Bells.GetsUpAngry, Ice.TurnsOver, Forecasts.Freezes,
            Forecasts.ClapsAgain, RisesWithGifts) { Who = ["Bramble", "Poppy", "Mother Brood"] },
        new(Filter.Avoidance, ("Hard to hit", "よける"), ("Some blows find nobody there.", "打っても、そこにはもういない。"),
            Beacons.IsElsewhere, Parliament.IsWhereTheEyeWas, Forecasts.IsMist, Forecasts.RunsOff, HidesInTheCup, Lodging.HidesInFeathers,
            AnswersWithLetters, Vanishes, HoldsNowAndThen, Mending.IsDarned, Laundry.RollsThin) { Who = ["Sprig", "Honeydew"] },
        new(Filter.SpecialEffects, ("Try your luck", "運と選択"), ("What happens is chosen, or drawn by lot.", "何が起こるかは、選ぶかくじ引きで決まる。"),
            Luck.SpinsReels, Luck.StopsHerWheel, Luck.DealsCards, HeadsOrTails, DrawsLots, ByChoice.ThreeBells, ByChoice.BladeOrPurse,
            ByChoice.DialDecides, Forecasts.KeepsPromises, Garden.SeedDecides),
        new(Filter.TreasureBox, ("Treasure nose", "宝さがし"), ("Finds more of what foes drop.", "敵の落とし物を多く見つける。"),
            Steals, FindsSecondBox, GathersAll, GathersInWool, FindsAhead, WashesCoinsOut, Office.FindsCoins, Luck.DealsCards, Luck.SpinsReels,
            Luck.StopsHerWheel)
            { Who = [.. Finds.All.Where(find => find.IsTrait).Select(find => find.Who)] },
        new(Filter.Poison, ("Lasting sting", "じわじわ効く"), ("Leaves something that hurts each turn.", "毎ターン痛むものを残す。"), Itches, Pricks, Nibbles,
            LooksBack, HangingBurr.StaysOnThem)
            { Pattern = SkillPattern.Poison },
        new(Filter.Boss, ("Giant tamer", "大物ねらい"), ("At its best against the great ones.", "大物が相手だと、もっと強い。"),
            LooksForTheGreatest, Market.VisitsTheStrongest, Stamps, Forecasts.SendsBack, Pierces,
            Smothers)
            {
                Who =
                [
                    "Thistle", "Larch", "Linnet Aloud", "Saffron", "Poppy", "Damask", "Heather", "Briony", "Lovage", "Wisteria", "Peony", "Aster",
                    "Willow", "Sprig", "Bindy", "The Clock", "The Star", "The Door", "Ostler", "Sooty Tam", "Sooty Brisa", "Sooty Odo", "Sooty Pell",
                ],
            },
        new(Filter.Paralysis, ("Slows foes", "足どめ"), ("Foes lose a turn now and then.", "ときどき敵を休ませる。"), Stuns, Deafens, Lulls, Enchants,
            Office.TiesFive) { Pattern = SkillPattern.TimeStop },
        new(Filter.Recovery, ("Does you good", "いやし"), ("Brings strength, a cure or a life in the middle of a battle.", "戦いのさなかに、力か手当てか命をもたらす。"),
            Sips, Feeds, CuresOne, CuresAll, LooksAfter, TendsTheWorst, LeavesPie, BowlByBowl, SometimesGrows, SmallTrades.HoldsALife, WakesThem,
            Ice.CarvesAnew, Guardsmen.ThinnerAndFiercer)
            { Pattern = SkillPattern.Heal },
        new(Filter.Guard, ("Shelter", "まもり"), ("Something takes blows that were meant for the party.", "仲間への一撃を、何かが代わりに受ける。"),
            RaisesShield, HoldsNowAndThen, CantBeStopped, ShadowsTakeBlows, TeachesThreeWays, Wards.ShadesFriends, Garden.HangsUpGourds, Lodging.HidesInFeathers,
            OddJobs.UsesItUp)
            {
                // What stands or turns around them.
                Who =
                [
                    "Gorse", "Tansy", "Barley", "Coral", "Aster", "Heather", "Marrow", "Privet", "Haw", "Wisteria", "Steeple", "Cupola", "Gable", "Buttress",
                    "Steeple Ringing", "Weathercock", "Alder", "Red Gable",
                ],
            },
        new(Filter.WeakPointTarget, ("Sharp eye", "弱点さがし"), ("Strikes where it hurts most.", "いちばん痛むところを打つ。"),
            FindsTheGap, FindsThinSpots, FindsHoles, ChalksThem, WidensThem, LooksAtEach, InAFlock, SailsOn, Mending.LooksForTheSeam,
            Bells.LandsOnThem, Office.LabelsSores),
        new(Filter.MoreBullets, ("Many at once", "数で勝負"), ("Sends out several, each for a foe of its own.", "いくつも放ち、それぞれが相手を見つける。"),
            InAFlock, InAnArch, InBundles, ToAllSides, OnePlanetEach, EachAnother, JetAfterJet, FindTheirReader, Ice.OpensHisFan,
            Ice.VisitsThem, Office.TiesFive,
            Office.NextAddress, Beacons.SplitsBeams, Bells.KeepsTime, Bubbles.FourBubbles,
            Bubbles.FourPinches, Attic.OneForEachLeap),
        new(Filter.WideRange, ("Wide reach", "広くとどく"), ("Reaches foes at the other end of the field, too.", "はなれた敵にもとどく。"),
            Shines, Flashes, Resounds, GoesRound, Booms, GoesOnRising, BoilsOver, OffTheEdges, Rolls, Crawling, RollingDown,
            WearsEveryFace,
            UpFromTheGround, FromAllSides, HereAndThere, Bells.HangsOverThem, Passing.AlongTheRow),
        new(Filter.Laps, ("Quick work", "てきぱき"), ("Clears a wave without much aiming.", "ねらわなくても、ウェーブをすぐ片づける。"),
            Flashes, InAFlock, FromAllSides, ToAllSides, OnePlanetEach, WearsEveryFace, OffTheEdges, FindTheirReader, Resounds,
            Bells.KeepsTime, Bells.HangsOverThem,
            Costumes.OpensTheWardrobe, Parliament.PecksEach, Luck.SpinsReels, Rolls, Ice.OneLongLine),
    ];

    /// <summary>The skill pattern that gives this trait, to those who follow it.</summary>
    public SkillPattern? Pattern { get; init; }

    /// <summary>Companions who have the trait because of their class.</summary>
    public string[] Who { get; init; } = [];

    public static IEnumerable<Talent> Of(UnitDef unit) => All.Where(talent => talent.Has(unit));

    public bool Has(UnitDef unit) => unit.Pattern == Pattern && unit.FollowsPattern || Who.Contains(unit.Name.En) || unit.Knacks.Any(Knacks.Contains);
}
