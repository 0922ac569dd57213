/*
 * Ties the words said about a companion to a Fate that acts them out in battle, and reports
 * whether they hold. Of collects the words from knacks, own weapon, talents and later traits, and
 * looks each one up in a static table; words without an entry are passed over. The private Play
 * groups those fates by the weapon and foe they need, plays each at two levels and from both
 * sides, and gathers what was seen in one list per sentence. Each list then becomes one Promise,
 * kept only if every play came out true.
 */
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using static Vantoria.Content.Preview.Promises.Fate;
using static Vantoria.Content.Preview.Promises.Odds;
using static Vantoria.Content.Skills.Crafts.ByChoice;
using static Vantoria.Content.Skills.Crafts.Lives;
using static Vantoria.Content.Skills.Crafts.SmallTrades;
using static Vantoria.Content.Skills.Knacks.Aids;
using static Vantoria.Content.Skills.Knacks.Lasting;
using static Vantoria.Content.Skills.Knacks.Marks;
using static Vantoria.Content.Skills.Knacks.Shapes;
using static Vantoria.Content.Skills.Knacks.Wounds;
using Filter = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MemberFilterType;
using Stop = Vantoria.Game.Core.Enums.Units.ShotRouletteResult;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// Plays what befalls companions, beside what they do: whoever is struck answers, is shielded or gets up again, and some things come only by chance or by
/// a dial. With foes on either side, at the first level without gifts and at the highest with ten.
/// </summary>
internal static class FatePromises
{
    /// <summary>
    /// Given at the top level, so RisesWithGifts has to get up exactly 11 times there and once
    /// without gifts. Fate.GrowsWithGifts has a ten of its own that does not follow this one.
    /// </summary>
    const int Gifts = 10;

    /// <summary>
    /// Must stay above the tables that use them: static fields are set in the order they are
    /// written, so a table placed higher would store null. Sharing one Fate among many knacks works
    /// because a "with" makes a copy and leaves the shared one as it is.
    /// </summary>
    static readonly Fate neverReturned = IsNeverReturned(), sometimesAnswers = Answers(Sometimes), sometimesMissed = IsMissed(Sometimes), neverFound = IsMissed(Always), guarded = IsGuarded(),
        guardedBefore = IsGuarded(isBefore: true);

    /// <summary>
    /// The numbers are limits on what is seen. GetsUp(1, 1) fells the companion up to twice, to see
    /// that he does not rise a second time, while with Endless it stops once the least is reached.
    /// BlowsOut gives foes 60 blows of strength and leaves them .08 of it, so they begin with 4.8
    /// blows. A "with" that sets IsOfOwnWeapon also moves the fate into another scene, since Play
    /// groups by it.
    /// </summary>
    static readonly Dictionary<Knack, Fate> knacks = new()
    {
        // Whoever strikes them.
        [Bubbles.FourBubbles] = sometimesAnswers, [Bubbles.AnswersWithBubbles] = sometimesAnswers,
        [BodyParts.SwingsBack] = sometimesAnswers, [InSteps.AnswersWithStraw] = sometimesAnswers, [Wards.SplashesBack] = Answers(Always),
        [Passing.BackThroughTheNext] = sometimesAnswers, [AnswersWithLetters] = Answers(Always), [Forecasts.SendsBack] = Answers(Always, isOfGreat: true),
        [Wards.AnswersFromBehind] = sometimesAnswers, [Wards.AnswersTheStrong] = Answers(Always, isOfGreat: true),
        [HandsOutCrumbs] = AnswersForAll, [TiesWhoeverStrikes] = TiesAssailant,
        // Blows that find nobody, or something else.
        [Forecasts.RunsOff] = sometimesMissed, [HoldsNowAndThen] = sometimesMissed, [Garden.HoldsThePacket] = sometimesMissed, [Mending.IsDarned] = sometimesMissed,
        [Forecasts.IsMist] = neverFound, [Parliament.IsWhereTheEyeWas] = neverFound, [Honey.SlipsAway] = neverFound, [Beacons.IsElsewhere] = neverFound,
        [RaisesShield] = guarded, [Skills.Crafts.Bells.IsWrappedUp] = guardedBefore, [Walls.HasMany] = guardedBefore, [Walls.HasFew] = guardedBefore, [Walls.HasHurdles] = guardedBefore,
        [Walls.HasRails] = guardedBefore, [Walls.HasCrust] = guardedBefore, [Wards.HangsScreens] = Answers(Ever) with { TakesNewBattle = true }, [Walls.HasCharms] = guardedBefore, [Walls.GetsCharmsBack] = guardedBefore,
        [Callers.ShadowsTakeBlows] = guarded, [Lodging.HidesInFeathers] = guarded,
        [OddJobs.UsesItUp] = IsMissed(Always),
        // Foes who return blows.
        [GoneTooSoon] = neverReturned, [Ice.ThrowsItOff] = neverReturned, [Mending.NothingComesBack] = neverReturned,
        [Ice.OneLargeOne] = neverReturned with { IsOfOwnWeapon = true }, [Ice.OneLongLine] = neverReturned with { IsOfOwnWeapon = true },
        // Felled.
        [ChangesMask] = GetsUp(1, Endless), [StandsOnBarrels] = GetsUp(1, Endless), [MendsHimself] = GetsUp(1, Endless), [KeepsOnHisFeet] = GetsUp(1, 1),
        [Leaps.HardToFell] = GetsUp(1, 1), [Lives.HardToFell] = GetsUp(1, 1), [Guardsmen.StandsAgain] = GetsUp(1, 1), [Skills.Crafts.Bells.GetsUpAngry] = GetsUp(1, 1), [Ice.TurnsOver] = GetsUp(2, 2),
        [Mending.IsDarned] = GetsUp(1, Endless), [Mending.HangsByAThread] = GetsUp(1, Endless), [Henhouse.HasLivesToSpare] = GetsUp(1, 1), [Market.BitesTwice] = GetsUp(3, Endless),
        [Lodging.SleepsOn] = GetsUp(3, Endless), [Lodging.WakesSwinging] = RisesStriking, [Forecasts.Freezes] = GetsUp(3, Endless), [Forecasts.ClapsAgain] = GetsUp(3, Endless),
        [RisesWithGifts] = GetsUp(gifts => (gifts + 1, gifts + 1)), [Parliament.PecksEach] = ComesBack,
        [WakesThem] = Wakes, [HoldsALife] = GivesALife,
        [CountsCoins] = MoreAttack(WithCoins), [StampsOnBosses] = MoreAttack(WithABoss), [PricksGiants] = MoreAttack(WithABoss),
        [StrikesGreatOnes] = MoreAttack(WithABoss), [ClapsAtBosses] = MoreAttack(WithABoss),
        [OpensOntoBosses] = MoreAttack(WithABoss), [KnocksOnGreatDoors] = MoreAttack(WithABoss),
        // What comes later.
        [HangingBurr.StaysOnThem] = HurtsFor(3), [CutsTheThread] = UndoesLives, [Callers.Salutes] = JoinsIn, [Honey.FillsThePot] = LastsToTheEnd,
        [Callers.GathersMoths] = HarderNextTime(), [ForgetsNothing] = HarderNextTime(blows: 5),
        [Callers.KnowsHisTools] = DependsOnFoe, [Backstage.TearsBirds] = DiffersEachTime, [Ice.ScarfHolds] = Gathers(2),
        // By chance.
        [StrikesTwelve] = Fells(Seldom), [DropsThemOut] = Fells(Seldom), [CrossesOut] = Fells(Sometimes, blows: 6), [BlowsOut] = Fells(Often, blows: 60, left: .08f), [ShowsThemOut] = IsShownOut,
        [SometimesRolls] = Plays("Lid", Sometimes), [RingsTheBell] = Plays("Bell", Sometimes),
        [Lodging.WhistlesFirst] = Plays("Whistles", Sometimes, isBump: true),
        [OnlyOnce] = IsUsedUp(isBump: true), [DryAfterwards] = IsUsedUp(isBump: false),
        [Garden.PullsThemDown] = DragsDown(Often), [Parliament.AnswersNoInsult] = FearsNoDark, [SometimesGrows] = MakesGrow(Sometimes),
        [Laundry.RollsThin] = IsMissed(new("every third", .2f, .5f)), [Wards.ShadesFriends] = Shelters, [Garden.HangsUpGourds] = Shelters,
        [GathersAll] = Gathers(6), [GathersInWool] = Gathers(4), [FindsAhead] = Gathers(5), [WashesCoinsOut] = MakesCoins,
        [Aids.GrowsWithGifts] = Fate.GrowsWithGifts, [BetterWithGifts] = Fate.GrowsWithGifts, [Garden.GoesRoundAgain] = Fate.GrowsWithGifts,
        [Sent.OneHatMore] = Fate.GrowsWithGifts,
        // By a dial or a choice.
        [Forecasts.KeepsPromises] = GrowsWithDial(Stop.Normal, Stop.Good, Stop.Excellent), [Sunlight] = NoAttributeResists,
        [DialDecides] = GrowsWithDial(Stop.Normal, Stop.Good, Stop.Excellent), [Garden.SeedDecides] = GrowsWithDial(Stop.Normal, Stop.Good, Stop.Excellent),
        [ThreeBells] = DependsOnChoice, [BladeOrPurse] = DependsOnChoice,
    };

    /// <summary>
    /// Found by filter, so talents with the same filter share a fate and differ only in their
    /// words. Some of these fates accept several ways of keeping the word: AnswersSomebody tries
    /// three kinds of answer in turn, and Shelters takes either a weakened blow or a deadly one
    /// survived.
    /// </summary>
    static readonly Dictionary<Filter, Fate> talents = new()
    {
        [Filter.Reflection] = AnswersSomebody, [Filter.Resurrection] = GetsUp(1, Endless), [Filter.Avoidance] = IsHardToHit, [Filter.Guard] = Shelters,
        [Filter.ReflectionInvalid] = neverReturned, [Filter.SpecialEffects] = Varies,
    };

    /// <summary>What gifts open, by the words about it.</summary>
    static readonly Dictionary<Words, Fate> later = new()
    {
        [LaterTrait.StandsFirm.Note] = OpensWith(LaterTrait.Soon, scene =>
        {
            // Even a blow that he steps aside from costs a hit point.
            for (var blows = 0; blows < 8 && FateScene.Strike(scene.Unit, scene.Foe, 1000) < .01f;)
                blows++;
            // OpensWith wants the later worth to be more than 1.05 times the earlier, so only
            // falling before the gift (1) and standing with it (2) passes. Standing both times
            // gives 2 and 2, which fails.
            return scene.Unit.IsRunning() ? 2 : 1;
        }),
        [LaterTrait.Defies.Note] = OpensWith(LaterTrait.Soon, scene => Harder(scene, .1f, than: 1)),
        [LaterTrait.IsFresh.Note] = OpensWith(LaterTrait.Soon, scene => Harder(scene, 1, than: .5f)),
        [LaterTrait.FacesBosses.Note] = OpensWith(LaterTrait.Soon, WithABoss),
        [LaterTrait.CountsCoins.Note] = OpensWith(LaterTrait.Soon, WithCoins),
    };

    /// <param name="worth">Factor of the attack.</param>
    static Fate MoreAttack(Func<FateScene, float> worth) =>
        new(scene => worth(scene) is var more && more > 1.05f ? ($"{more:0.00} of the attack", true) : ("no more attack", false)) { TakesNewBattle = true };

    /// <summary>Of weapons whose words are about a dial.</summary>
    static readonly Dictionary<string, Fate> weapons = new()
    {
        ["Umber"] = Floods, ["Noon"] = DoesGood,
    };

    /// <returns>Factor of the companion's attack.</returns>
    static float WithABoss(FateScene scene)
    {
        // Read before the foe becomes a boss, or the bonus would be in both strengths and the
        // factor would be 1.
        var usual = scene.Unit.GetAtkPower();
        scene.Foe.rare = (byte)QorBattleHpGUI.RareType.Boss;
        // Comes after the foe's rank is set, as it is handed the foes to look at. A companion
        // without this system skips it.
        scene.Unit.GetGiantKillingSystem()?.CheckEnableWave(scene.Foes);
        // A factor and not a strength, so what a further gift adds to the attack in general
        // cancels out when OpensWith compares two gift counts.
        return scene.Unit.GetAtkPower() / usual;
    }

    /// <returns>Factor of the companion's attack.</returns>
    static float WithCoins(FateScene scene)
    {
        var usual = scene.Unit.GetAtkPower();
        // Needs a wave at index 0. The coins stay in the battle's data after this returns, which
        // is why the fates built on it take a new battle.
        Run.BattleData.GetWaveData(0)!.totalCoin += 1000;
        return scene.Unit.GetAtkPower() / usual;
    }

    /// <summary>
    /// No names means all companions; otherwise the English name must match exactly, and an unknown
    /// one is passed over silently. Nothing is played until the result is enumerated, and
    /// enumerating it again plays it again.
    /// </summary>
    public static IEnumerable<Promise> Play(string outFolder, string[] names) =>
        Units.All.Where(unit => names.Length == 0 || names.Contains(unit.Name.En)).SelectMany(who => Play(outFolder, who));

    static List<Promise> Play(string outFolder, UnitDef who)
    {
        // The list has to be made here. Left as a query, it would give new, empty Seen lists each
        // time it is walked, and with nothing seen every promise would count as kept.
        var said = Of(who).Select(one => (one.Words, one.Fate, Seen: new List<(string What, bool IsTrue)>())).ToList();
        foreach (var (level, gifts) in (ReadOnlySpan<(int, int)>)[(1, 0), (Growth.TopLevel, Gifts)])
        {
            // Weapon and foe are fixed when a scene is made, so only fates that agree on both can
            // share one. A companion without words makes no group and therefore no scene.
            foreach (var alike in said.GroupBy(one => (one.Fate.IsOfOwnWeapon, one.Fate.Foe)))
            {
                // Disposed at the end of each group, before the next scene is made.
                using var scene = new FateScene(outFolder, who, level, gifts, alike.Key.IsOfOwnWeapon, alike.Key.Foe);
                foreach (var isFromRight in (bool[])[false, true])
                {
                    // Fates of a group follow one another in the same scene, so one that needs the
                    // companion's first state, or uses it up, must say so by TakesNewBattle.
                    foreach (var (_, fate, seen) in alike)
                    {
                        var (told, isTrue) = scene.Play(fate, isFromRight);
                        // The tuple is a copy, but its list is the one held in said, so results
                        // from both levels and sides meet there: four for each sentence, such as
                        // "level 1, from the left: gets up 1 times".
                        seen.Add(($"level {level}, from the {(isFromRight ? "right" : "left")}: {told}", isTrue));
                    }
                }
            }
        }
        return said.ConvertAll(one =>
        {
            var isKept = one.Seen.TrueForAll(seen => seen.IsTrue);
            // Only plays that agree with the verdict are told. If three of four are true, the
            // promise is broken and just the fourth is shown.
            return Promise.Played(who.Name.En, one.Words, string.Join("; ", one.Seen.Where(seen => seen.IsTrue == isKept).Select(seen => seen.What)), isKept);
        });
    }

    /// <summary>Whether its words are played here.</summary>
    public static bool Tells(Knack knack) => knacks.ContainsKey(knack);

    /// <returns>Their words about what befalls a companion, each with how it is played.</returns>
    public static IEnumerable<(string Words, Fate Fate)> Of(UnitDef who)
    {
        foreach (var knack in who.Knacks)
        {
            // A knack needs both a note and an entry. Tells looks only at the entry, so it can be
            // true for a knack that yields nothing here.
            if (knack.Note is { } note && knacks.TryGetValue(knack, out var fate))
                yield return (note.En, fate);
        }
        // Found by English name, so a renamed companion loses the entry without an error. One
        // listed in weapons must have a weapon of its own, or this throws.
        if (weapons.TryGetValue(who.Name.En, out var ofWeapon))
            yield return ($"{who.OwnWeapon!.Value.En}: {OwnWeapons.NoteOf(who).En}", ofWeapon);
        foreach (var talent in Talent.Of(who))
        {
            if (talents.TryGetValue(talent.Filter, out var fate))
                yield return ($"{talent.Name.En}: {talent.Note.En}", fate);
        }
        foreach (var trait in LaterTrait.Of(who))
        {
            // Found by the note itself, not by the trait's name. OpensWith sets its own gift
            // counts around LaterTrait.Soon and then restores the scene's, so both levels compare
            // the same two counts.
            if (later.TryGetValue(trait.Note, out var fate))
                yield return ($"{trait.Name.En}: {trait.Note.En}", fate);
        }
    }
}
