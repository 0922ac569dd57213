/*
 * Pairs the sentences players read about a companion with claims that a trial battle can check.
 * CompanionPromises asks Of for a unit's sentences, plays those that have a claim in each fitting
 * version of the battle, and asks WhyNot about a sentence for which nothing was seen. Of draws on
 * fixed tables for patterns, knacks and talents, with a plain blow as the fallback for some of
 * them. The two methods share no state but these tables, and WhyNot finds a sentence again by its
 * exact English text, so both have to word it alike.
 */
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using static Vantoria.Content.Preview.Promises.SkillClaim;
using static Vantoria.Content.Preview.Trials.Conditions;
using static Vantoria.Content.Skills.Crafts.Lives;
using static Vantoria.Content.Skills.Knacks.Aids;
using static Vantoria.Content.Skills.Knacks.Aims;
using static Vantoria.Content.Skills.Knacks.Lasting;
using static Vantoria.Content.Skills.Knacks.Marks;
using static Vantoria.Content.Skills.Knacks.Reaches;
using static Vantoria.Content.Skills.Knacks.Sent;
using static Vantoria.Content.Skills.Knacks.Shapes;
using static Vantoria.Content.Skills.Knacks.Wounds;
using Filter = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MemberFilterType;

namespace Vantoria.Content.Preview.Promises;

/// <summary>How the words about companions are played: a claim for each pattern, knack and talent, whoever has it.</summary>
internal static class CompanionClaims
{
    /// <summary>From one end of a usual field to the other, without its edges.</summary>
    const float Far = 8;

    /// <summary>
    /// Used in two ways: as the companion's own distance for TeachesThreeWays, and as the step
    /// along z that puts friends beside the first foe in friendsStrike. There the companion itself
    /// starts at Far, so friends at .8 and the companion at 8 stay well apart.
    /// </summary>
    const float AtArmsLength = .8f;

    /// <summary>Without any trick: in the row stands a Siltback, whose silt bears much.</summary>
    static readonly EnemyDef plain = Enemies.Mossling;

    /// <summary>
    /// Static fields are filled in the order in which they are written, so these lists, like the
    /// conditions and shared claims below, have to stand above the tables that use them. Moved
    /// beneath knacks, poisons would still be null when LooksAfter spreads it, and the whole class
    /// would fail to load.
    /// </summary>
    static readonly BuffType[] poisons = [BuffType.Poison, BuffType.DeadlyPoison, BuffType.HighDeadlyPoison],
        bad = [BuffType.Poison, BuffType.Darkness, BuffType.AttackDown, BuffType.DefenceDown],
        stops = [BuffType.Stun, BuffType.Faint, BuffType.NonStopStun, BuffType.Hypnosis];

    /// <summary>
    /// Both overwrite the foe's defence before the blow. The moderate 400 serves NoSofter, which
    /// asks whether a blow loses by it; the huge 100,000 serves FindsTheGap, whose claim is about
    /// getting through at all.
    /// </summary>
    static readonly Condition armour = new("armour", foe => foe.defPower = 400), steel = new("steel", foe => foe.defPower = 100_000);

    /// <summary>So is the party itself.</summary>
    static readonly Condition weak = new("little strength left", new Setting(Friend: friend => friend.hpPower = friend.GetMaxHp() * .1f));

    /// <summary>From a place at which no foe is near enough to be taught a lesson instead.</summary>
    static readonly SkillClaim heals = Sees("party that is better", deed => deed.Gains.Values.All(gain => gain > .005f), new(Distance: 5)),
        feelsBetter = Sees("strength for itself", deed => deed.HealedItself > .001f), isSafe = Sees("moment without harm", deed => deed.IsSafe);

    /// <summary>
    /// One life taken is not enough: LivesAtOnce has to be 2 or more. The foe is given many lives
    /// and very little health, so that a single blow has more than it needs for one of them.
    /// ThroughTwoLives uses the same setting but wants exactly 2, so a blow through 3 lives keeps
    /// this claim and breaks that one.
    /// </summary>
    static readonly SkillClaim goesOn = Sees("blow through two lives", deed => deed.LivesAtOnce > 1, new(foe => Live(foe, Many), Health: .001f))
        with { Foe = Enemies.HushedBruin };

    /// <summary>
    /// A later blow is told by the deed's length alone: .3 is too short, .5 will do. The weak spot
    /// claim has to name a foe, because CompanionPromises hides weak spots in battles whose claims
    /// name none, and then there would be nothing to hit.
    /// </summary>
    static readonly SkillClaim goesOnStriking = Sees("later blow", deed => deed.Length > .4f),
        findsWeakSpots = Sees("weak spot", deed => deed.HitsWeakSpot) with { Foe = Enemies.TheGreatHush };

    /// <summary>They stand beside foes whom the companion doesn't reach.</summary>
    static readonly SkillClaim friendsStrike = Sees("blow by a friend", deed => deed.Blows.Exists(blow => IsFelt(blow.Taken)), new(Harden, Distance: Far,
        Friend: friend => friend.Transform.Position = QorBattleManager.Instance.enemyUnits[0].Transform.Position + new Vector3(0, 0, AtArmsLength)))
        with { IsOfTaps = true, IsFromLeft = true };

    /// <summary>
    /// Looked up by knack; one that is missing here gets a plain blow or no claim at all, as Of
    /// decides. A key written twice would raise no error, the later entry would simply win. Several
    /// knacks share one claim, and "with" makes a changed copy, so the shared one stays as it was.
    /// What is set there steers CompanionPromises: claims with another Foe are played in a battle
    /// of their own, IsOfTaps leaves out the later turn, IsFromLeft the right side, IsOfUsualWeapon
    /// the versions with the own weapon, and IsOfOwnWeapon those without.
    /// </summary>
    static readonly Dictionary<Knack, SkillClaim> knacks = new()
    {
        // Harder on some.
        [SmothersFlames] = Harder(Flame), [DriesWater] = Harder(Water), [WearsWood] = Harder(Wood), [ChangesColour] = Harder(Wood, Flame, Water),
        [FindsTheSore] = Harder(With(BuffType.Poison), With(BuffType.DeadlyPoison), With(BuffType.HighDeadlyPoison), With(BuffType.Stun),
            With(BuffType.Darkness, .5f)),
        [ComesAtDusk] = Harder(With(BuffType.Darkness, .5f)), [PullsAtTheStuck] = HarderAtFirst(With(BuffType.DefenceDown)),
        [KnowsOldCostumes] = Harder(Known(UnitFeature.FairyTailAcnologia)), [SingsOfThem] = HarderEachTurn(Known(UnitFeature.Douwa).Setting),
        [KnowsWetBlankets] = Harder(Known(UnitFeature.SevenSinRedDemon)), [KnowsLostParcels] = Harder(Known(UnitFeature.MagiYorishiro)),
        [KnowsTheReeds] = Harder(Known(UnitFeature.Zedure)), [KnowsNoises] = Harder(Known(UnitFeature.ReZero)),
        [KnowsScribbles] = Harder(Known(UnitFeature.Inucurry)), [KnowsNightVisitors] = Harder(Known(UnitFeature.Lilith)),
        [ClearsTheWay] = TwiceAsHard(Known(UnitFeature.Gimmick)), [Starlight] = Harder(Dark), [LampLight] = Harder(Dark),
        [FirstOfAll] = Harder(FirstThrow),
        [Wounds.OnceMore] = Harder(SecondThrow),
        [Forecasts.OutshoutsBosses] = Harder(GreatOf(Wood), GreatOf(Flame), GreatOf(Water)),
        [KnowsItsOwn] = HarderOnOneOf(Wood, Flame, Water), [TakesYourSide] = HarderOnOneOf(Wood, Flame, Water) with { Foe = plain },
        [FellsForGood] = Softer(Rising) with { Foe = Enemies.HushedBruin }, [ShinesOnRisers] = Harder(Rising) with { Foe = Enemies.HushedBruin },
        [GoesOn] = goesOn, [GoesOnShining] = goesOn,
        [ThroughTwoLives] = Sees("blow through exactly two lives", deed => deed.LivesAtOnce == 2, new(foe => Live(foe, Many), Health: .001f))
            with { Foe = Enemies.HushedBruin },
        [Unpicks] = Sees("life undone", deed => deed.LivesAtOnce > 0, Rising.Setting) with { Foe = Enemies.HushedBruin },
        [Dazzles] = NoSofter(Wood, Flame, Water), [IsOfLight] = NoSofter(Wood, Flame, Water), [IsOfTheDark] = NoSofter(Wood, Flame, Water),
        [Wounds.Pierces] = NoSofter(armour), [ShinesThrough] = NoSofter(armour),
        [FindsTheGap] = SkillClaim.Pierces(steel),
        [Smothers] = TakesShare, [Washes] = TakesShare, [WashesOften] = TakesShare,
        // What stays on foes.
        [Stuns] = OnFoes(BuffType.Stun), [Deafens] = OnFoes(BuffType.Faint), [Lulls] = OnFoes(BuffType.NonStopStun),
        [MakesDrowsy] = OnFoes(BuffType.StunWeak), [Enchants] = OnFoes(BuffType.Hypnosis), [Blinds] = OnFoes(BuffType.Darkness),
        [Itches] = OnFoes(BuffType.Poison), [Pricks] = OnFoes(BuffType.DeadlyPoison), [Nibbles] = OnFoes(BuffType.HighDeadlyPoison),
        [LooksBack] = OnFoes(BuffType.TWCurse), [Steals] = OnFoes(BuffType.Steal), [ChalksThem] = OnFoes(BuffType.ForceWeakness),
        [FindsThinSpots] = OnFoes(BuffType.ForceWeakness) with { Foe = plain }, [FindsHoles] = OnFoes(BuffType.ForceWeakness) with { Foe = plain },
        [WidensThem] = OnFoes(BuffType.WeaknessDamageUp) with { Foe = Enemies.TheGreatHush },
        [Marks.Weakens] = OnFoes(BuffType.AttackDown), [Loosens] = OnFoes(BuffType.DefenceDownOneTurn), [Sticks] = OnFoes(BuffType.DefenceDown),
        [DriesThemOut] = OnFoes(BuffType.NotRecoveryHp), [GoesToTheHeart] = OnFoes(BuffType.HeartBreak), [Lasting.Smoulders] = OnFoes(BuffType.Burn),
        [LastGrain] = OnFoes(BuffType.Explosion),
        [PressesThemFlat] = OnFoes(BuffType.PursuitZeroDefence), [Lathers] = OnFoes(BuffType.DefenceDownUnlimitOneTurn),
        [PinchesStrength] = OnFoes(BuffType.AttackDownUnlimitOneTurn), [SlapsThemSilly] = OnFoes(BuffType.AttackDownOneTurn),
        [TakesShields] = Strips(BuffType.Guard, BuffType.ReduceDamage, BuffType.AttackUp),
        // For friends, and for themselves.
        [WrapsThemUp] = OnFriends(BuffType.Resurrection), [SecondHelping] = OnFriends(BuffType.Regenerator),
        [KeepsBadAway] = OnFriends(BuffType.InvalidBadStatus), [DrumsThemTwice] = OnFriends(BuffType.OneMoreAttack),
        [HandsOutLuck] = OnFriends(BuffType.CriticalUp), [Tailwind] = OnFriends(BuffType.PowerBooster),
        [ThreadsNeedles] = OnFriends(BuffType.PenetrateUp) with { Foe = Enemies.HushedBruin },
        [HalvesTheDark] = OnFriends(BuffType.ReduceAttribute) with { Foe = Enemies.Sootwing }, [LeadsTheNext] = OnFriends(BuffType.PowerStarter),
        [DrumsThemOn] = OnFriends(BuffType.PowerStarter), [HandsOutCrumbs] = OnFriends(BuffType.CounterShield),
        [CuresOne] = Cures(bad), [CuresAll] = CuresEverybody(bad), [TendsTheWorst] = CuresEverybody(bad),
        [LooksAfter] = Cures([.. poisons, BuffType.Darkness]),
        [StaysUnseen] = OnSelf(BuffType.AvoidanceUp), [SettlesFirmly] = OnSelf(BuffType.AccumDefenceUp),
        [RaisesShield] = OnSelf(BuffType.BehemothShield),
        [WashesOut] = Sees("foe without colour", deed => deed.IsAnyPlain, Flame.Setting),
        [BreaksColours] = OnFoes(Flame, BuffType.AttributeBreak),
        [Shakes] = CuresItself(BuffType.Poison), [Guardsmen.ThinnerAndFiercer] = Harder(weak),
        [Leaps.HardToFell] = Harder(weak) with { IsOfUsualWeapon = true }, [StrongWhenHurt] = Harder(weak), [StrongWhileUnhurt] = Softer(weak),
        [Sips] = feelsBetter, [Feeds] = feelsBetter, [Ice.CarvesAnew] = feelsBetter, [BowlByBowl] = heals,
        [BurnsHimself] = Sees("burnt fingers", deed => deed.HurtItself > 0),
        [CantBeStopped] = isSafe, [HidesInTheCup] = isSafe, [Lodging.HidesInFeathers] = isSafe, [Bells.Untouched] = isSafe,
        // More than a blow.
        [TeachesThreeWays] = Harder(new Condition("right beside a foe", new Setting(Distance: AtArmsLength))),
        [OrGuards] = Sees("guard while nobody is near", deed => deed.OnSelf.Contains(BuffType.ReduceDamage), new(Distance: Far))
            with { IsOfTaps = true, IsFromLeft = true },
        [HeatsUp] = HarderEachTurn(), [HotNearTheDoor] = Harder(new Condition("near the door", new Setting(Distance: 1.2f))),
        [Gestures.TakesABow] = goesOnStriking, [Bells.ShedsTiles] = goesOnStriking,
        [Bells.ThrowsClappers] = goesOnStriking with { IsOfUsualWeapon = true }, [SpillsOver] = StrikesBothSides,
        [AllHop] = friendsStrike, [LeavesPie] = Sees("thing for a friend", deed => deed.Left > 0),
        [Mending.LooksForTheSeam] = findsWeakSpots, [Bells.LandsOnThem] = findsWeakSpots, [Office.LabelsSores] = findsWeakSpots,
        [InAFlock] = findsWeakSpots, [LooksAtEach] = findsWeakSpots, [Ways.SailsOn] = findsWeakSpots, [Ways.ThroughAndBack] = findsWeakSpots,
        [Lasting.SnipsPaper] = NoSofter(With(BuffType.SuperOnmyouji)),
        [CracksShells] = Sees("blow through a shell", deed => deed.Sum > 0) with { Foe = Enemies.Nutling },
        [Thorns.OneOfFour] = OnFoes([.. poisons, .. stops]),
        // Whom they find.
        [LooksForTheGreatest] = FindsTheGreatest, [Market.VisitsTheStrongest] = FindsTheGreatest,
        [EachAnother] = Strikes(3), [PinsAndPulls] = StrikesEverybody, [OnePlanetEach] = Strikes(3), [ToAllSides] = Strikes(3),
        [InBundles] = StrikesEverybody,
        [WearsEveryFace] = StrikesWholeRow, [OnlyTheNearest] = Strikes(3), [GoesRound] = Strikes(2), [Shines] = Strikes(2),
        [Flashes] = Strikes(2), [InAnArch] = StrikesWholeRow, [FromAllSides] = Strikes(2),
        [Ways.Rolls] = StrikesEverybody,
        [Market.Rattles] = Strikes(3), [Lodging.KnocksThrice] = HarderEachBlow(3), [Parliament.PecksEach] = StrikesWholeRow,
        [Passing.AlongTheRow] = StrikesEverybody, [Ice.VisitsThem] = Strikes(2) with { IsOfTaps = true },
        [Ice.OpensHisFan] = Strikes(2), [Office.NextAddress] = Strikes(), [Bells.HangsOverThem] = StrikesEverybody,
        [Bells.KeepsTime] = StrikesWholeRow, [Laundry.HoldsTheLine] = StrikesWholeRow,
        [Beacons.SplitsBeams] = Strikes(3) with { IsOfOwnWeapon = true }, [InSteps.SingsVerses] = Strikes(2), [Callers.ShadowsLeap] = Strikes(2),
        [PopsOrPosts] = Reaches(Far),
        [Honey.HopsOver] = Reaches(Far), [Mending.BumpsAndFalls] = Reaches(Far), [Garden.SpringOut] = Reaches(Far), [Garden.LooksFarther] = Reaches(Garden.FarOff - 1),
        [Stagecraft.CurtseysInMidAir] = OnFoes(BuffType.Stun),
        [FindTheirReader] = Reaches(Far), [Forecasts.AimsFarther] = Reaches(Far) with { IsOfOwnWeapon = true },
    };

    /// <summary>Their words tell how a blow lands, though it is not theirs alone.</summary>
    static readonly Knack[] blows =
    [
        DropsAnchor, Pours, Ice.ThrowsItOff,
        Ice.TurnsOver,
        Ice.BurnsHisFingers, Ice.RunsToThem, Ice.OneLongLine, Beacons.LampFights, Ice.OneLargeOne, Office.TiesFive, Bells.LandsOnThem, Bells.IsTheShot,
        Bells.PecksBehind, Luck.SpinsReels, Luck.DealsCards, Luck.LaysAllDown, Luck.StopsHerWheel, Costumes.OpensTheWardrobe, Backstage.TearsBirds,
        ByChoice.ThreeTunes, Passing.FollowsHerScarf, SmallTrades.OnlyOnce, SmallTrades.DryAfterwards, Callers.PlanetsRoll, Market.PitchesTheStack,
        Attic.LetsTinDoIt, Honey.FillsThePot, Garden.SeedDecides, Garden.DrillsOut,
    ];

    /// <summary>
    /// Drawn is positive for a foe who comes nearer and negative for one who goes. The limits keep
    /// small shifts from counting: at -.4 a foe has moved away, yet the shove is not kept, while at
    /// -.6 it is. A pattern missing here is played as a plain blow for the unit's own pattern
    /// sentence, but gives no claim when a talent asks for it.
    /// </summary>
    static readonly Dictionary<SkillPattern, SkillClaim> patterns = new()
    {
        [SkillPattern.Line] = Strikes(2), [SkillPattern.Rain] = Strikes(2), [SkillPattern.Homing] = Strikes(2),
        [SkillPattern.Pull] = Sees("foe who comes nearer", deed => deed.Drawn > .3f),
        [SkillPattern.Shove] = Sees("foe who goes", deed => deed.Drawn < -.5f),
        [SkillPattern.Heal] = heals, [SkillPattern.Poison] = OnFoes(poisons), [SkillPattern.TimeStop] = OnFoes(BuffType.Stun),
    };

    /// <summary>Talents that say more than the knacks that bring them.</summary>
    static readonly Dictionary<Filter, SkillClaim> talents = new()
    {
        [Filter.Paralysis] = OnFoes(stops), [Filter.MoreBullets] = Strikes(2), [Filter.Laps] = Strikes(2),
        [Filter.WideRange] = Reaches(Far), [Filter.Floating] = Sees("way through the air", deed => deed.Rise > 1 || deed.IsAfloat),
    };

    /// <summary>What nobody plays, and why.</summary>
    static readonly Dictionary<Knack, string> unplayed = new()
    {
        [WinsExperience] = "the server has drawn it with the battle",
        [WinsBoxes] = "the server has drawn it with the battle",
        [GoesOnRising] = "whoever is larger also strikes harder, so that nobody could tell",
        [Lodging.ServesAnother] = "takes somebody who gets up while she is still frying",
        [Lives.GrowsWithSips] = "only blows of his own turns count, and nobody takes them here",
        [StrikesIntoRings] = "takes a ring of mushrooms around the foes",
        [OtherForms.StandsUp] = "a turn of hers ends with her other form",
        [OtherForms.SitsDown] = "a turn of its own ends with its other form",
        [Surroundings.TurnsTheVane] = "takes a weather vane beside the foes",
        [Surroundings.WakesTheCrab] = "takes a crab beside the foes",
        [Beacons.AnswersTheLull] = "takes the Great Lull and her song",
        [Attic.IsLetOut] = "\"oriane\" plays it, with the gown that calls",
    };

    /// <summary>
    /// Joins two conditions into one, since Harder takes each condition as a case of its own: a foe
    /// who is great and wooden has to be one case, not two. Of both settings only the change to the
    /// foe is taken over; a distance or a friend's setting in the colour would be lost.
    /// </summary>
    static Condition GreatOf(Condition colour) => new($"great {colour.Name}", foe =>
    {
        // Both conditions must have a Foe action. One without it would fail here, when the foe is
        // made ready, and not when the table is built. Great comes second, so it would win if both
        // wrote the same value.
        colour.Setting.Foe!(foe);
        Great.Setting.Foe!(foe);
    });

    /// <returns>Why no claim tells how to play it; null where another kind of promises does it.</returns>
    public static string? WhyNot(UnitDef unit, string words)
    {
        // Null makes Said.Result drop the sentence, so that it isn't reported as unplayed here
        // while fates or finds answer for it. The words are compared letter by letter.
        if (FatePromises.Of(unit).Any(one => one.Words == words) || FindPromises.Of(unit).Contains(words))
            return null;
        // Builds the text just as Of does for talents. If one of the two is changed alone, the
        // talent isn't found any more and its sentence ends with the general reason.
        var talent = Talent.Of(unit).FirstOrDefault(talent => words == $"{talent.Name.En}: {talent.Note.En}");
        // With a talent, the first of the unit's knacks that belongs to it is taken, and notes
        // don't matter. Without one, the left side of ?? is null and the knack whose own note is
        // the sentence is taken. Both may find nothing, and then the general reason is given.
        var knack = unit.Knacks.FirstOrDefault(knack => talent?.Knacks.Contains(knack) ?? knack.Note?.En == words);
        // A strength that comes from a knack is as true as the words about that.
        return knack != null && FatePromises.Tells(knack) ? null
            : knack != null && unplayed.TryGetValue(knack, out var reason) ? reason : "no claim tells how to play it";
    }

    /// <returns>What players read about a companion's skill, sentence by sentence, with a claim where there is one.</returns>
    public static IEnumerable<(string Words, SkillClaim? Claim)> Of(UnitDef unit)
    {
        // A pattern without an entry still gets a plain blow, so this sentence comes with a claim
        // for whichever pattern the unit follows.
        if (unit.FollowsPattern)
            yield return (unit.Pattern.Note().En, patterns.GetValueOrDefault(unit.Pattern, Strikes()));
        foreach (var knack in unit.Knacks)
        {
            // A knack without a note says nothing to players and is passed over. For the others
            // the table comes first; then a knack that has Moves or stands in blows is checked by
            // a plain blow. What is left goes out with null, which keeps it from being played and
            // leads to WhyNot.
            if (knack.Note is { } note)
                yield return (note.En, knacks.GetValueOrDefault(knack)
                    ?? (knack.Moves != null || blows.Contains(knack) ? Strikes() : null));
        }
        // Such a claim needs the usual weapon's take to measure against. CompanionPromises keeps
        // one for each level, tap or later turn, and side, and hands it on as Usual; its versions
        // therefore run with the usual weapon first.
        if (unit.OwnWeapon is { } own)
            yield return ($"{own.En}: {OwnWeapons.NoteOf(unit).En}", Outdoes);
        // A talent may repeat what a knack above has said already; it is still a sentence of its
        // own, with its own claim and result.
        foreach (var talent in Talent.Of(unit))
            yield return ($"{talent.Name.En}: {talent.Note.En}", Of(unit, talent));
    }

    /// <summary>
    /// Goes from the most particular to the most general: the talent's filter, then a knack that
    /// brings it, then the unit's pattern or the Boss filter. Null means that nobody plays the
    /// sentence, and WhyNot is asked for the reason.
    /// </summary>
    static SkillClaim? Of(UnitDef unit, Talent talent)
    {
        // Comes before the knacks on purpose of the table: a talent with the filter Laps has to
        // show Strikes(2), even where the knack behind it has another claim.
        if (talents.TryGetValue(talent.Filter, out var claim))
            return claim;
        // Looks at the first knack of the talent that has a note. If the table knows it, its claim
        // is returned. If it is in unplayed, or FatePromises tells of it, own is null and so is
        // the result, which stops the search: going on to the pattern would play something the
        // words don't mean. A knack known to none of the three falls through to the next step.
        if (unit.Knacks.FirstOrDefault(knack => talent.Knacks.Contains(knack) && knack.Note != null) is { } knack
            && (knacks.TryGetValue(knack, out var own) || unplayed.ContainsKey(knack) || FatePromises.Tells(knack)))
            return own;
        // Unlike the unit's own pattern sentence, a matching pattern without an entry gives null
        // here, not a plain blow. Boss is looked at when the patterns differ, and asks for a
        // harder blow on a great foe.
        return unit.Pattern == talent.Pattern ? patterns.GetValueOrDefault(unit.Pattern) : talent.Filter == Filter.Boss ? Harder(Great) : null;
    }
}
