/*
 * Plays the planets' gimmicks in real battle scenes and reports whether each does what its line
 * tells. PlayBeyond looks a gimmick up by name in a table of cases, sets up a scene for each place
 * and side, and hands both to the case's check. A check throws, flies past or turns the tide,
 * measures what foes and party lose meanwhile, and returns a sentence with a verdict. Checks
 * change the scene as they go, so the order of their steps matters: readings from before a throw
 * must be taken before it.
 */
using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.World;
using Vantoria.Content.World.Beyond;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Battle.Units.Enemies;

namespace Vantoria.Content.Preview.Promises;

// Things of the planets: in each wave that has one, thrown at from the left at the first rank, and from the right at the highest.
internal static partial class GimmickPromises
{
    /// <summary>
    /// Signs, not mere labels: checks multiply places along Z by them and compare them with the
    /// sign of a movement, so one check serves both sides. They must stay -1 and 1.
    /// </summary>
    const int Left = -1, Right = 1;

    /// <param name="Teller">Whose line tells of it: its own, that of what holds it, or that of the foe for whom it is there.</param>
    /// <param name="Play">With the side from which somebody comes. Null where nobody is who has to do with it.</param>
    sealed record Case(string Teller, Func<Scene, int, (string Seen, bool IsKept)?> Play);

    /// <summary>
    /// Gimmicks that share a check differ in what is expected of them: the Thimble must hurt foes
    /// and gather no coins, the Purse the reverse, and the Wool Sock need only come down.
    /// </summary>
    static readonly Dictionary<string, Case> beyond = new()
    {
        ["Thimble"] = OnThread(strikes: true), ["Purse"] = OnThread(gathers: true), ["Biscuit Tin"] = OnThread(treat: 3), ["Wool Sock"] = OnThread(),
        ["Feather Pillow"] = new("Great Scales", Weighs), ["Cork"] = new("Great Scales", Weighs), ["Button Crate"] = new("Great Scales", Weighs),
        ["Lead Button"] = new("Great Scales", Weighs),
        ["Flour Bag"] = new(ButtonQuarry.Foes.Gobstopper.Model, (scene, side) => Brings(scene, side, key => key == scene.Thing, treat: 4,
            // Otherwise it only lies in the pan.
            strikes: scene.Field.The<GreatScales>().needs <= ((SprungWeight)scene.Thing).weight)),
        ["Low Terrace"] = new(ButtonQuarry.Foes.Shankling.Model, Sledges), ["Terrace"] = new(ButtonQuarry.Foes.Shankling.Model, Sledges),
        ["High Terrace"] = new(ButtonQuarry.Foes.Shankling.Model, Sledges),
        ["Sugar Loaf"] = new(LanternBurrow.Foes.BarleyTwist.Model, (scene, side) =>
            Brings(scene, side, key => key is HillLamp lamp && lamp.light!.Covers(scene.Thing.Transform.Position), treat: 5)),
        ["Gravy Boat"] = new("Gravy Boat", (scene, side) => Brings(scene, side, key => key == scene.Thing, treat: 6)),
        ["Tide Jelly"] = new("Tide Jelly", (scene, side) =>
        {
            // The same push is tried at low and at high water: it must not move the jelly at all
            // on the sand, and afloat must carry it away from the thrower. With side -1 the push
            // is +1, so Z has to grow, unless a foe is within its reach, where standing still also
            // counts.
            var jelly = scene.Field.The<DriftingJelly>();
            scene.TurnTide(isHigh: false);
            var aground = Pushed();
            scene.TurnTide(isHigh: true);
            // Above the last of them it stays.
            var isThere = scene.Battle.enemyUnits.Exists(foe => MathF.Abs(foe!.Transform.Position.Z - jelly.Transform.Position.Z) < jelly.reach);
            var afloat = Pushed();
            scene.Foe();
            var (foes, party) = scene.Lost(() => scene.TurnTide(isHigh: false));
            return ($"a push moves it by {aground:0.0} on the sand and {afloat:0.0} afloat; the ebb sets it down for {foes:0%}, {party:0%} of the party",
                aground == 0 && (MathF.Sign(afloat) == -side || isThere && afloat == 0) && foes > 0 && party == 0);

            float Pushed()
            {
                // The turn counter moves on first, so the two pushes fall into different turns.
                // Two seconds then pass, because the movement takes time and would otherwise be
                // read too early.
                var before = jelly.Transform.Position.Z;
                scene.Battle.battleTurn++;
                jelly.Push(-side);
                scene.Field.Seconds(2);
                return jelly.Transform.Position.Z - before;
            }
        }),
        ["Lock Wheel"] = new("Lock Wheel", (scene, side) =>
        {
            // Turns pass until the next one would change the level. Without that, water that
            // stands still anyway would look as if the wheel held it.
            var tide = TidalWaveStage.Tide!;
            while (tide.Next == tide.nowWaterLevel)
                scene.Turn();
            // The level must be the same after the first and second turn that follow the flight,
            // and differ after the third. So both a hold that is too short and one that never ends
            // break the promise.
            var before = tide.nowWaterLevel;
            scene.FlyPast(side, .2f);
            scene.Turn();
            var held = tide.nowWaterLevel;
            scene.Turn();
            var stillHeld = tide.nowWaterLevel;
            scene.Turn();
            return ($"the water stands at {before:0.0}, after a flight through it at {held:0.0}, a kick later at {stillHeld:0.0}, then at {tide.nowWaterLevel:0.0}",
                held == before && stillHeld == before && tide.nowWaterLevel != before);
        }),
        ["Tide Crab"] = new("Tide Crab", (scene, side) =>
        {
            scene.TurnTide(isHigh: true);
            scene.FlyPast(side, 2.2f);
            // Read before the tide falls, since the later flight past is meant to wake it.
            var sleepsOn = scene.Thing.nowMode == CharaMode.Sleep;
            scene.TurnTide(isHigh: false);
            // The foe and the landing place get opposite offsets: -1.2 and 1.2 from the left, 1.2
            // and -1.2 from the right.
            scene.Foe(1.2f * side);
            scene.Field.Land(scene.Below(-1.2f * side));
            scene.FlyPast(side, 2.2f);
            // It wants another dry hour.
            TidalWaveStage.Tide!.Hold();
            var (foes, party) = scene.Lost(scene.Turn);
            return ($"at high water it {(sleepsOn ? "sleeps on" : "wakes")}, on the sand it pinches foes for {foes:0%}, the party for {party:0%}",
                sleepsOn && foes > 0 && party == 0);
        }),
    };

    static IEnumerable<Promise> PlayBeyond(string outFolder, string gimmick)
    {
        var (teller, play) = beyond[gimmick];
        foreach (var (stage, wave) in PlacesOf(gimmick))
        {
            (int Rank, int Side)[] ways = [(1, Left), (Stages.AreaOf(stage).TopRank, Right)];
            // Each way has a scene of its own, disposed before the next begins, so nothing done
            // from the left carries over. Ways that return null are dropped here, and a place
            // where both do yields no promise.
            var played = ways.Select(way =>
            {
                using var scene = new Scene(outFolder, stage, wave, gimmick, way.Rank);
                // Otherwise the next wave would begin meanwhile.
                scene.Battle.enemyUnits.ForEach(foe => foe!.hpPower *= 10);
                return play(scene, way.Side);
            }).OfType<(string Seen, bool IsKept)>().ToArray();
            if (played.Length > 0)
                yield return Promise.Played($"{gimmick} in {stage.Id}, wave {wave}", WaveHints.LineOf(teller)!,
                    string.Join("; at the highest rank from the right ", played.Select(one => one.Seen)), played.All(one => one.IsKept));
        }
    }

    static Case OnThread(int treat = 0, bool strikes = false, bool gathers = false) => new("Toggle", (scene, side) =>
        Brings(scene, side, key => key is ThreadToggle toggle && toggle.holds == scene.Thing, treat, strikes, gathers));

    /// <summary>Comes down, melts or pours when a throw strikes its key, and not before.</summary>
    /// <param name="isKey">Whatever else there is of the key's kind belongs to something else.</param>
    /// <param name="treat">The planet with whose treat it covers everybody.</param>
    /// <param name="gathers">All coins of the wave.</param>
    static (string, bool)? Brings(Scene scene, int side, Func<QorBattleController2, bool> isKey, int treat = 0, bool strikes = false, bool gathers = false)
    {
        // The key must exist: First throws if no gimmick in the wave fits.
        var (battle, thing, key) = (scene.Battle, scene.Thing, scene.Battle.gimmickUnits.First(unit => isKey(unit!))!);
        foreach (var other in battle.gimmickUnits.Where(unit => unit != key && unit!.GetType() == key.GetType()).ToArray())
            scene.Throw(other!, side);
        // Taken after the wrong keys were struck and before the right one is. A thing that has
        // come down by now fails, whatever the right throw does.
        var waits = !thing.IsDead();
        scene.Field.Land();
        // Clears earlier buffs, so that those counted below come from the right throw.
        battle.playerUnits.ForEach(unit => unit!.AbsoluteResetAllSkillBuff());
        var coins = Coins();
        var (foes, party) = scene.Lost(() => scene.Throw(key, side));
        var (covered, gathered) = (battle.playerUnits.Count(unit => treat > 0 && unit!.GetBuff(Treats.On(treat)) != null), Coins() - coins);
        return ($"{(waits ? "waits for" : "does not wait for")} the right throw, then {(thing.IsDead() ? "comes" : "stays")}: it takes {foes:0%} from foes, "
                + $"{party:0%} from the party, covers {covered} of {battle.playerUnits.Count}, and gathers {gathered} coins",
            waits && thing.IsDead() && foes > 0 == strikes && party == 0 && covered == (treat > 0 ? battle.playerUnits.Count : 0) && gathered > 0 == gathers);

        // Counts for the current wave, so both readings must fall within the same one.
        int Coins() => Run.BattleData.waveDatas![battle.nowWaveIndex].totalCrownCount;
    }

    /// <summary>The longer its spring, the more it weighs; and only what is heavy enough throws up whoever stands on the scales.</summary>
    static (string, bool)? Weighs(Scene scene, int side)
    {
        var (thing, scales) = ((SprungWeight)scene.Thing, scene.Field.The<GreatScales>());
        var spring = SpringOf(thing);
        // Compares signs, not amounts: a spring of 1.2 against 0.8 needs the greater weight, and
        // equal springs need equal weights. The thing itself is among them and passes with 0
        // against 0.
        var isTold = scene.Battle.gimmickUnits.OfType<SprungWeight>()
            .All(other => MathF.Sign(SpringOf(other) - spring) == Math.Sign(other.weight - thing.weight));
        var (foes, party) = scene.Lost(() => scene.Throw(thing, side));
        return ($"on a spring of {spring:0.0} it weighs {thing.weight} of {scales.needs}: takes {foes:0%} from foes, {party:0%} from the party",
            isTold && foes > 0 == thing.weight >= scales.needs && party == 0);
    }

    /// <summary>As long as one sees it.</summary>
    static float SpringOf(SprungWeight thing)
    {
        // They are numbered.
        var look = Gimmicks.Make(thing.Object.Name[..^2]).M.Build(isDraft: true);
        // The low byte of a vertex's bones is matched with this index. A model without such a bone
        // gives -1, which matches no vertex, and Max then throws on the empty list.
        var bone = Array.IndexOf(look.Bones, "Spring");
        float[] heights = [.. look.Vertices.Where(vertex => (vertex.Bones & 255) == bone).Select(vertex => vertex.Place.Y)];
        // Rounded to a tenth, so springs of 1.31 and 1.34 count as equally long and must weigh the
        // same.
        return MathF.Round(heights.Max() - heights.Min(), 1);
    }

    static (string, bool)? Sledges(Scene scene, int side)
    {
        var place = scene.Thing.Transform.Position.Z;
        var foe = scene.Battle.enemyUnits.OfType<ShanklingEnemyBattleController>().FirstOrDefault(foe => MathF.Abs(foe.Transform.Position.Z - place) < .5f);
        if (foe == null)
            return null;
        // Away from whoever strikes it.
        var (from, behind) = (foe.Transform.Position, scene.Battle.enemyUnits.Where(other => (other!.Transform.Position.Z - place) * side < -.5f).ToArray());
        var before = behind.Sum(other => other!.hpPower);
        scene.Throw(foe, side);
        var stays = Vector3.Distance(foe.Transform.Position, from) < .5f && behind.Sum(other => other!.hpPower) == before;
        scene.Throw(foe, side, pull: .5f);
        var taken = before - behind.Sum(other => other!.hpPower);
        return ($"a long pull {(stays ? "leaves it there" : "moves it")}, a short one brings it down by {from.Y - foe.Transform.Position.Y:0.0}, which takes "
                + $"{taken:0} from {behind.Length} others", stays && foe.Transform.Position.Y < from.Y - .5f && taken > 0 == behind.Length > 0);
    }
}
