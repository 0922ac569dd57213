/*
 * Plays each gimmick in a battle and judges whether it keeps what its line tells the player. Play
 * takes the names one by one and chooses who plays them: the waters, PuzzlePay, PlayBeyond, or a
 * function from the table in this class. For the table it builds a Scene at the first stage and
 * wave that has the gimmick. The function then places, throws and strikes units, lets time pass
 * through Field, and returns what was seen and whether that is enough. Its steps share one running
 * battle, so their order matters.
 */
using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.AllNightInn;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Battle.Units.Party;

namespace Vantoria.Content.Preview.Promises;

/// <summary>Gimmicks, each in the first stage that has it: whether it does to either side what its line says.</summary>
internal static partial class GimmickPromises
{
    /// <summary>A wave, with somebody of either side beside the gimmick.</summary>
    sealed class Scene(string outFolder, StageDef stage, int wave, string gimmick, int rank = 1) : IDisposable
    {
        /// <summary>
        /// BeginAnew and BeginAgainst replace it. Units fetched before belong to the battle that
        /// was disposed, so fetch them again afterwards.
        /// </summary>
        public Field Field { get; private set; } = new(outFolder, stage.Id, wave, rank);

        public QorBattleManager Battle => Field.Battle;

        /// <summary>Where several of a kind stand, each has a name of its own, such as "Lower Crate".</summary>
        public QorGimmickBattleController2 Thing
        {
            // Searched anew at each call, so it follows a replaced Field. It throws when the
            // layout has no such spot or the battle no unit of that name.
            get
            {
                var spot = GimmickPlaces.Of(stage.Layout, wave, rank > 5).First(spot => spot.Gimmick == gimmick);
                return Battle.gimmickUnits.OfType<QorGimmickBattleController2>().First(unit => unit.Object.Name == (spot.Id ?? gimmick));
            }
        }

        public void BeginAnew(params string[] party)
        {
            // The old battle has to end before the next one is built, and Battle and Thing lead to
            // the new one from then on.
            Field.Dispose();
            Field = new(outFolder, stage.Id, wave, party: [.. party.Select(name => Units.Named(name).Job)]);
        }

        public void BeginAgainst(EnemyDef foe)
        {
            Field.Dispose();
            Field = new(outFolder, stage.Id, wave, foe: foe.Id);
        }

        /// <summary>On the ground below the gimmick, or beside it.</summary>
        public Vector3 Below(float beside = 0) =>
            Thing.Transform.Position with { X = 0, Y = Battle.princessUnit!.Transform.Position.Y } + new Vector3(0, 0, beside);

        public QorBattleController2 Foe(float beside = 0)
        {
            // The first enemy is moved, not a new one made, so its health and mode stay as they
            // were.
            var foe = Battle.enemyUnits[0]!;
            var place = Below(beside);
            // The party may stand on a landing stage.
            foe.Transform.Position = place with { Y = MathF.Min(place.Y, foe.Transform.Position.Y) };
            // A moment passes before the caller goes on, so the battle has run with the foe at its
            // new place.
            Field.Seconds(.2f);
            return foe;
        }

        /// <summary>Somebody who was thrown from that side strikes it.</summary>
        /// <param name="pull">Share of a full one.</param>
        public void Throw(QorBattleController2 unit, int side, float pull = 1)
        {
            var thrown = (QorPlayerBattleController2)Battle.nowShotPlayer!;
            // Both are put back after the strike, so that the unit whose turn it is does not stay
            // in flight.
            var (place, mode) = (thrown.Transform.Position, thrown.nowMode);
            Battle.battleTurn++;
            (thrown.nowMode, thrown.shootVector) = (CharaMode.Shot, new(0, 0, -side * pull * Battle.maxPullDistance));
            // With side 1 the thrower stands one unit further along Z than the target, and its
            // shoot vector points back along Z, towards the target.
            thrown.Transform.Position = unit.Transform.Position + new Vector3(0, 0, side);
            // What exceeds the defence is worth all hit points the unit can have.
            Field.Strike(unit, attack: unit.GetDefPower() + unit.GetMaxHp());
            (thrown.nowMode, thrown.Transform.Position) = (mode, place);
            Field.Seconds(4);
        }

        /// <summary>Somebody who was thrown from that side passes the gimmick.</summary>
        public void FlyPast(int side, float above)
        {
            var thrown = Battle.nowShotPlayer!;
            var (place, mode) = (thrown.Transform.Position, thrown.nowMode);
            thrown.nowMode = CharaMode.Shot;
            // From 3 down to -2.75 in 24 steps. The place is set before each step, so the path is
            // a straight line at the given height, whatever the flight itself would do.
            for (var way = 3f; way > -3; way -= .25f)
            {
                thrown.Transform.Position = Thing.GetTargetPoint() + new Vector3(0, above, side * way);
                BlowPictures.StepUnseen();
            }
            (thrown.nowMode, thrown.Transform.Position) = (mode, place);
            Field.Seconds(1);
        }

        public void TurnTide(bool isHigh)
        {
            // Only for stages with a tide that changes from turn to turn: the loop has no limit of
            // its own.
            while (TidalWaveStage.Tide!.IsHigh != isHigh)
                Turn();
        }

        /// <summary>What all gimmicks do once everybody has acted.</summary>
        public void Turn()
        {
            foreach (var steps in (System.Collections.IEnumerator[])[Battle.nowWaveScr!.StartGimmickTurn(Battle.battleTurn, Battle.nowWaveIndex),
                Battle.startGimmick2ndSkill()])
            {
                var turn = Battle.StartRoutine(steps);
                // Waits until the routine is done, but at most 20 seconds of game time, so that
                // one which hangs does not stop the whole run. When no routine was started there
                // is no wait.
                for (var end = Time.Now + 20; turn is { Done: false } && Time.Now < end;)
                    Field.Seconds(.1f);
            }
            Field.Seconds(1.5f);
        }

        /// <summary>Hit points that each side loses meanwhile, or gains, as shares.</summary>
        public (float Foes, float Party) Lost(Action meanwhile)
        {
            // A side with 500 hit points that has 400 afterwards lost .2; one that goes from 250
            // to 500 lost -1, which is a gain. Both sides need somebody alive at first, since this
            // is the divisor, and the action must not begin another battle, or two different ones
            // would be compared.
            var (foes, party) = (Left(Battle.enemyUnits), Left(Battle.playerUnits));
            meanwhile();
            return (1 - Left(Battle.enemyUnits) / foes, 1 - Left(Battle.playerUnits) / party);

            // Whoever is gone counts as zero, and so does whoever fell below it: 100 and -50 make
            // 100, so a hard blow on one does not hide what the others have left.
            static float Left(IEnumerable<QorBattleController2?> units) => units.Sum(unit => MathF.Max(unit.Alive()?.hpPower ?? 0, 0));
        }

        /// <summary>Of a party that had half of its hit points nobody was left out.</summary>
        public bool IsEachHealed => Battle.playerUnits.TrueForAll(unit => unit!.GetHpPercent() > .5f);

        /// <summary>What a blow of so many hit points takes.</summary>
        public float Taken(QorBattleController2 unit, QorBattleController2? by = null)
        {
            var before = unit.hpPower;
            Field.Strike(unit, attack: unit.GetDefPower() + 100, by: by);
            var taken = before - unit.hpPower;
            // Hit points are put back, so that blows can be measured again and again on the same
            // unit. Other effects of a blow remain.
            unit.hpPower = before;
            return taken;
        }

        public void Dispose() => Field.Dispose();
    }

    /// <summary>
    /// The key is the name of the gimmick. A function gets a fresh scene and may change it freely,
    /// as nobody uses it afterwards. A gimmick without an entry here or elsewhere is reported as
    /// not played.
    /// </summary>
    static readonly Dictionary<string, Func<Scene, (string Seen, bool IsKept)>> all = new()
    {
        ["Mushroom Ring"] = scene =>
        {
            var inside = scene.Battle.enemyUnits[0]!;
            // Measured before the throw, as the blow from outside. The second one has to fall
            // while the thrown unit is in the ring or has just ended its flight.
            var stranger = scene.Taken(inside);
            scene.Field.Shoot(degrees: 5);
            scene.Field.Comes(() => scene.Battle.nowShotPlayer!.Transform.Position.Z > 1.5f || scene.Battle.nowShotPlayer.nowMode != CharaMode.Shot);
            var guest = scene.Taken(inside);
            // More than three times as much is needed: 30 and 100 are enough, 40 and 100 are not.
            return ($"a blow takes {stranger:0} from outside, {guest:0} after flying in", stranger < guest / 3);
        },
        ["Sleeping Crab"] = scene =>
        {
            scene.Field.Shoot(degrees: 35);
            scene.Field.Seconds(3);
            scene.Foe(1.2f);
            // The companion lands as far to one side as the foe stands to the other, so that both
            // are equally near.
            scene.Field.Land(scene.Below(-1.2f));
            return Both(scene, "pinches", (foes, party) => foes > 0 && party > 0);
        },
        ["Weather Vane"] = scene =>
        {
            scene.Field.Land();
            foreach (var unit in (IEnumerable<QorBattleController2?>)[.. scene.Battle.playerUnits, .. scene.Battle.enemyUnits])
                unit!.hpPower = unit.GetMaxHp() / 2;
            // This turn is not measured. The next one is taken for the flames and the one after it
            // for the water, in the order in which the pair below is evaluated.
            scene.Turn();
            var (flame, water) = (scene.Lost(scene.Turn), scene.Lost(scene.Turn));
            return ($"flames take {flame.Foes:0%} from foes, {flame.Party:0%} from the party; water {water.Foes:0%} and {water.Party:0%}",
                flame is { Foes: > 0, Party: 0 } && water.Foes >= 0 && scene.IsEachHealed);
        },
        ["Night Watchman"] = scene =>
        {
            scene.Battle.EnabledSearchGimmick = true;
            return IsTakenHome(scene, scene.Field.Land(scene.Below()));
        },
        ["Lamp Beam"] = scene =>
        {
            scene.Field.Shoot(degrees: 5);
            // The first half is a counterproof: whoever flies low must stay unseen. Only then is a
            // steeper throw tried, in a new battle, so that nothing of the first is left.
            if (scene.Field.Comes(() => scene.Battle.IsInvalidatedDamageByAutoNPC(scene.Battle.nowShotPlayer!)))
                return ("it also sees who flies low", false);
            scene.BeginAnew();
            scene.Field.Shoot(degrees: 50);
            return IsTakenHome(scene, scene.Battle.nowShotPlayer!);
        },
        ["Bell Jar"] = scene =>
        {
            var (foe, friend) = (scene.Foe(.4f), scene.Field.Land(scene.Below(-.4f)));
            List<float> foes = [], party = [];
            // Forty blows on each, a quarter of a second apart, cover ten seconds, so that a
            // protection that comes and goes shows in the least and the greatest value.
            for (var i = 0; i < 40; i++)
            {
                scene.Field.Seconds(.25f);
                foes.Add(scene.Taken(foe));
                party.Add(scene.Taken(friend, by: foe));
            }
            // The foe's least must be under half of its greatest, while the companion's blows have
            // to stay nearly equal: 85 and 100 pass, 75 and 100 do not.
            return ($"a blow takes {foes.Min():0} to {foes.Max():0} from a foe below it, {party.Min():0} to {party.Max():0} from a companion",
                foes.Min() < foes.Max() / 2 && party.Min() > party.Max() * .8f);
        },
        ["Sun Spot"] = scene =>
        {
            foreach (var unit in (IEnumerable<QorBattleController2?>)[.. scene.Battle.playerUnits, .. scene.Battle.enemyUnits])
                unit!.hpPower = unit.GetMaxHp() / 2;
            scene.Field.Land();
            var (foes, party) = scene.Lost(() =>
            {
                // The skill is set off directly, under the name that the gimmick holds, so no tap
                // has to be played.
                scene.Thing.GoDirectSkill(scene.Field.The<QorAreaTapAndMoveGimmick>().buffResetSkillAssetName, true, false);
                scene.Field.Seconds(2);
            });
            // A gain is a negative loss, hence the changed signs in the text. Everybody had half
            // before, which IsEachHealed relies on.
            return ($"heals foes by {-foes:0%}, the party by {-party:0%}", foes >= 0 && scene.IsEachHealed);
        },
        ["Glass Jelly"] = scene =>
        {
            scene.Field.Land(scene.Below(-1));
            var (foes, party) = scene.Lost(() =>
            {
                scene.Turn();
                scene.Turn();
            });
            // The stings are measured by now, since this ends the battle in which they happened.
            scene.BeginAnew("Rill", "Tam");
            var isSeen = scene.Field.The<QorInvisibleGimmickBattleController>().IsVisible();
            return ($"stings foes for {foes:0%}, the party for {party:0%}; with Rill it is {(isSeen ? "seen" : "unseen")}",
                foes == 0 && party > 0 && isSeen);
        },
        ["Comb Lever"] = scene =>
        {
            var way = new List<bool> { scene.Field.IsBlocked(-1, 3) };
            foreach (var _ in (int[])[1, 2])
            {
                // Each blow has to turn the lever over, so the second one must undo the first. The
                // wait gives the door time to move.
                scene.Field.Strike(scene.Thing);
                scene.Field.Seconds(5);
                way.Add(scene.Field.IsBlocked(-1, 3));
            }
            return ($"shut at first and after each blow: {string.Join(", ", way)}", way is [true, false, true]);
        },
        ["Wax Lift"] = scene =>
        {
            // The lever is struck and not the lift, and the first enemy shows the height, so it
            // has to stand on the lift from the beginning.
            var (lever, foe) = (scene.Field.The<QorFrontierSwitchGimmickBattleController>(), scene.Battle.enemyUnits[0]!);
            var heights = new List<float> { foe.Transform.Position.Y };
            foreach (var _ in (int[])[1, 2])
            {
                scene.Field.Strike(lever);
                scene.Field.Seconds(5);
                heights.Add(foe.Transform.Position.Y);
            }
            return ($"somebody on it is so high at first and after each blow: {string.Join(", ", heights.Select(height => $"{height:0.0}"))}",
                heights[0] > 2 && heights[1] < .5f && heights[2] > 2);
        },
        ["Cell"] = scene =>
        {
            scene.BeginAgainst(World.Beyond.HoneycombMoon.Foes.Humbug);
            // Fetched after the battle was replaced. ThreeBlows uses both, so it may be called
            // only from here on.
            var (thrown, humbug) = (scene.Battle.nowShotPlayer!, scene.Battle.enemyUnits[0]!);
            var dry = ThreeBlows();
            // It is hard for a moment after the first.
            scene.Field.Seconds(5);
            scene.Field.Shoot(degrees: 41);
            var isSticky = scene.Field.Comes(() => thrown.GetBuff(BuffType.SSSHero01) != null);
            var sticky = ThreeBlows();
            return ($"{(isSticky ? "there is" : "no")} honey on whoever flies through, and three blows take {sticky:0} from a humbug instead of {dry:0}",
                isSticky && sticky > 2 * dry);

            float ThreeBlows()
            {
                var before = humbug.hpPower;
                // Each blow is worth a twentieth of all hit points beyond the defence, which
                // leaves the humbug enough for both rounds.
                scene.Field.Strike(humbug, times: 3, attack: humbug.GetDefPower() + humbug.GetMaxHp() * .05f, by: thrown);
                return before - humbug.hpPower;
            }
        },
        ["Old Stone"] = scene =>
        {
            var friend = scene.Field.Land();
            var (_, party) = scene.Lost(() =>
            {
                scene.Field.Strike(scene.Thing, attack: 10, by: friend);
                scene.Field.Seconds(3);
            });
            return ($"takes {party:0%} from the party", party > 0);
        },
        ["Ore Train"] = scene =>
        {
            // Close to the foe, so that a party without losses was spared and not merely far away.
            scene.Field.Land(scene.Battle.enemyUnits[0]!.Transform.Position - new Vector3(0, 0, 2));
            return Both(scene, "hits", (foes, party) => foes > 0 && party == 0);
        },
        ["Stamp Hammer"] = scene =>
        {
            scene.Foe();
            scene.Field.Land(scene.Below(-.5f));
            return Both(scene, "stamps on", (foes, party) => foes > 0 && party == 0);
        },
        ["Coat Rack"] = scene =>
        {
            scene.Foe(.8f);
            scene.Field.Land(scene.Below(-.8f));
            return Both(scene, "grabs", (foes, party) => foes == 0 && party > 0);
        },
        ["Crate"] = scene => Leaves(scene),
        ["Sliding Crate"] = scene =>
        {
            var crate = scene.Field.The<QorMoveBlockGimmick>().moveBlockRoot!;
            var before = crate.Position.Z;
            scene.Field.Shoot(degrees: 33);
            scene.Field.Seconds(2);
            return ($"slides by {crate.Position.Z - before:0.0} before whoever strikes it", crate.Position.Z > before + .4f);
        },
        ["Nougat Pot"] = scene =>
        {
            var friend = scene.Field.Land();
            scene.Field.Strike(scene.Thing, attack: 1e6f, by: friend);
            scene.Field.Seconds(2);
            // The companion who landed stands for the whole party.
            var isSweet = friend.GetBuff(Treats.On(2)) != null;
            return ($"one knock {(isSweet ? "covers" : "does not cover")} the party with nougat", isSweet);
        },
        ["Toggle"] = scene =>
        {
            // Kept in an array, so that toggles which fall are still counted at the end.
            var holds = scene.Battle.gimmickUnits.OfType<ThreadToggle>().ToArray();
            var friend = scene.Field.Land();
            friend.SetNowMode(CharaMode.HitSkill);
            foreach (var toggle in holds)
                scene.Field.Strike(toggle, attack: 1e6f, by: friend);
            scene.Field.Seconds(1);
            var off = holds.Count(toggle => toggle.IsDead());
            // All are struck in one throw, but just one may fall. With a single toggle that would
            // prove nothing.
            return ($"a throw that touches {holds.Length} toggles knocks {off} off", holds.Length > 1 && off == 1);
        },
        ["Hill Lamp"] = scene =>
        {
            var lamps = scene.Battle.gimmickUnits.OfType<HillLamp>().ToArray();
            foreach (var lamp in lamps)
            {
                // The mode is set before each strike, so that each counts as a throw of its own.
                // Only the lamp struck last may burn in the end.
                scene.Battle.nowShotPlayer!.SetNowMode(CharaMode.HitSkill);
                scene.Field.Strike(lamp, attack: 1e6f, by: scene.Battle.nowShotPlayer);
                scene.Field.Seconds(.5f);
            }
            return ($"after a throw at each of {lamps.Length} lamps {lamps.Count(lamp => lamp.IsOn)} burns", lamps[^1].IsOn && lamps.Count(lamp => lamp.IsOn) == 1);
        },
        ["Great Scales"] = scene =>
        {
            var scales = scene.Field.The<GreatScales>();
            var foe = scene.Battle.enemyUnits.First(unit => MathF.Abs(unit!.Transform.Position.Z - scales.FarPlace.Z) < scales.pan)!;
            // Read once for both weights, so the second value holds the sum of both losses. As the
            // first must be zero, it still tells what the heavy load did.
            var before = foe.hpPower;
            float[] taken = [.. ((ReadOnlySpan<int>)[0, scales.needs]).ToArray().Select(weight =>
            {
                scales.Take(weight, null);
                scene.Field.Seconds(3);
                return before - foe.hpPower;
            })];
            return ($"a pillow takes {taken[0]:0} from whoever stands on them, what is heavy enough {taken[1]:0}", taken[0] == 0 && taken[1] > 0);
        },
        ["Money Box"] = scene =>
        {
            var friend = scene.Field.Land();
            for (var knock = 0; knock < 5; knock++)
            {
                scene.Field.Strike(scene.Thing);
                scene.Field.Seconds(.3f);
            }
            scene.Field.Seconds(2);
            var (isOpen, isPaid) = (scene.Thing.IsDead(), friend.GetBuff(BuffType.SSSHero01) != null);
            return ($"five knocks {(isOpen ? "open it" : "do not open it")}, and {(isPaid ? "all" : "none")} get honey", isOpen && isPaid);
        },
        ["Painted Wall"] = scene =>
        {
            var friend = scene.Field.Land(scene.Below(-1.6f));
            var foe = (QorEnemyBattleController2)scene.Foe(1.6f);
            // The first value is taken while the wall stands. The second has to wait until Leaves
            // has broken it.
            float[] taken = [Struck(), 0];
            var leaves = Leaves(scene);
            taken[1] = Struck();
            return ($"{leaves.Seen}; a foe behind it takes {taken[0]:0%} through it, and {taken[1]:0%} without it",
                leaves.IsKept && taken[1] > 0 && (taken[0] == 0) == (scene.Taken(foe, friend) == 0));

            float Struck() => scene.Lost(() =>
            {
                foe.SetNowMode(CharaMode.SecondSkill);
                foe.GoNormalSkill(0, true);
                scene.Field.Seconds(3);
            }).Party;
        },
        ["Lock Gate"] = scene =>
        {
            var friend = scene.Field.Land(scene.Thing.Transform.Position + new Vector3(0, 1, 0));
            var (before, places) = (friend.Transform.Position.Y, scene.Battle.enemyUnits.ConvertAll(foe => foe!.Transform.Position));
            var (foes, party) = scene.Lost(scene.Turn);
            // The greatest way that any foe moved. Pairs are made by position in the list, which
            // must stay the same during the turn.
            var moved = scene.Battle.enemyUnits.Zip(places).Max(pair => Vector3.Distance(pair.First!.Transform.Position, pair.Second));
            return ($"lifts a companion by {friend.Transform.Position.Y - before:0.0}, moves foes by {moved:0.0}, and takes {foes:0%} and {party:0%}",
                friend.Transform.Position.Y > before + 2 && foes == 0 && party == 0 && moved < .1f);
        },
    };

    /// <summary>Parts of others, and things that only move.</summary>
    static readonly string[] parts = ["Lantern 2", "Lantern 3", "Lantern Fly 2", "Lantern Fly 3", "Rope Hook", "Far Cell", "Comb Door", "Comb Hatch"];

    /// <summary>Belong to a place, and are no things that stand there.</summary>
    static readonly Dictionary<string, Func<string, (string Seen, bool IsKept)>> waters = new() { ["High Water"] = Rises, ["Tide"] = ShowsItsNextHour };

    /// <summary>
    /// Play goes through these, so parts are left out, and the waters, which have no spot in a
    /// layout, are added.
    /// </summary>
    public static IEnumerable<string> Names => [.. StageGimmicks.Names.Except(parts), .. waters.Keys];

    /// <summary>
    /// No names means all; unknown ones are passed over. Battles run only while the caller
    /// enumerates, one gimmick at a time.
    /// </summary>
    public static IEnumerable<Promise> Play(string outFolder, string[] names)
    {
        foreach (var gimmick in Names.Where(name => names.Length == 0 || names.Contains(name)))
        {
            var line = WaveHints.LineOf(gimmick) ?? "(no line)";
            // The order of these branches decides: a name that PuzzlePay or the table for beyond
            // knows does not reach the table here.
            if (waters.TryGetValue(gimmick, out var water))
            {
                var (told, comesTrue) = water(outFolder);
                yield return Promise.Played(gimmick, line, told, comesTrue);
                continue;
            }
            if (PuzzlePay.IsPuzzle(gimmick))
            {
                foreach (var promise in PuzzlePay.Play(outFolder, gimmick))
                    yield return promise with { Words = $"{line} {promise.Words}" };
                continue;
            }
            if (beyond.ContainsKey(gimmick))
            {
                foreach (var promise in PlayBeyond(outFolder, gimmick))
                    yield return promise;
                continue;
            }
            if (!all.TryGetValue(gimmick, out var play))
            {
                yield return new(gimmick, line, "Nothing here plays it", PromiseEnd.NotPlayed);
                continue;
            }
            var (stage, wave) = PlacesOf(gimmick).First();
            // Lives until the caller asks for the next promise or stops enumerating, and is then
            // disposed before another battle begins.
            using var scene = new Scene(outFolder, stage, wave, gimmick);
            var (seen, isKept) = play(scene);
            yield return Promise.Played($"{gimmick} in {stage.Id}, wave {wave}", line, seen, isKept);
        }
    }

    /// <summary>
    /// Waves count from 1. Stages are searched only as far as the caller reads, so taking the first
    /// ends the search there.
    /// </summary>
    static IEnumerable<(StageDef Stage, int Wave)> PlacesOf(string gimmick) => Stages.Everywhere
        .SelectMany(stage => Enumerable.Range(1, stage.Waves.Length).Select(wave => (stage, wave)))
        .Where(place => GimmickPlaces.Of(place.stage.Layout, place.wave).Any(spot => spot.Gimmick == gimmick));

    static (string, bool) Rises(string outFolder)
    {
        var stage = Stages.Everywhere.First(stage => stage.Place == Stages.HighWaterPlace);
        using var scene = new Scene(outFolder, stage, 1, "");
        var friend = scene.Field.Land(scene.Battle.enemyUnits[0]!.Transform.Position - new Vector3(0, 0, 2));
        var healthy = friend.hpPower;
        var (foes, _) = scene.Lost(scene.Turn);
        // The companion's own loss, not that of the party, in which those outside the water would
        // thin it out: from 500 to 400 is 20%, within the limits below.
        var lost = 1 - friend.hpPower / healthy;
        return ($"takes {lost:0%} from a companion in it, {foes:0%} from foes", lost is > .18f and < .22f && scene.Battle.nowWaveScr!.hintText > 0);
    }

    /// <summary>All hours of the longest day.</summary>
    static (string, bool) ShowsItsNextHour(string outFolder)
    {
        using var scene = new Scene(outFolder, Stages.Of(206102), 3, "");
        // Read after the scene was built, because the tide belongs to the stage that is running.
        var tide = TidalWaveStage.Tide!;
        var hours = Enumerable.Range(0, tide.numaWaterLevels.Length).Select(_ =>
        {
            // The mark is read before the turn and the surface after it, as the mark tells what
            // comes next. The array makes each turn run just once, though the hours are read
            // several times below.
            var told = tide.mark!.Position.Y;
            scene.Turn();
            return (Told: told, Came: tide.Surface);
        }).ToArray();
        // At least two different levels are needed, since a mark and a surface that stand still
        // would agree as well.
        return (string.Join(", ", hours.Select(hour => $"{hour.Told:0.0} told and {hour.Came:0.0} come")),
            hours.All(hour => MathF.Abs(hour.Told - hour.Came) < .1f) && hours.DistinctBy(hour => hour.Told).Count() > 1);
    }

    /// <summary>Two turns: most gimmicks wait for the second.</summary>
    static (string, bool) Both(Scene scene, string deed, Func<float, float, bool> isSo)
    {
        var (foes, party) = scene.Lost(() =>
        {
            scene.Turn();
            scene.Turn();
        });
        return ($"{deed} foes for {foes:0%}, the party for {party:0%}", isSo(foes, party));
    }

    static (string Seen, bool IsKept) Leaves(Scene scene)
    {
        // Counts what lies there before and after, so things from earlier do not matter.
        var before = scene.Battle.itemUnits.Count;
        scene.Field.Strike(scene.Thing, attack: 1e7f);
        scene.Field.Seconds(2);
        var left = scene.Battle.itemUnits.Count - before;
        return ($"leaves {left} things", left > 0);
    }

    static (string, bool) IsTakenHome(Scene scene, QorBattleController2 unit)
    {
        // Waits until the light has found the unit, since there is nobody to take home before
        // that.
        if (!scene.Field.Comes(() => scene.Battle.IsInvalidatedDamageByAutoNPC(unit)))
            return ("nobody is seen", false);
        scene.Battle.StartRoutine("taken home", scene.Battle.CheckAndInterruptAutoNPCs(true));
        scene.Field.Seconds(6);
        return ($"a companion in the light is then {unit.nowMode}", unit.nowMode == CharaMode.LoseAWave);
    }
}
