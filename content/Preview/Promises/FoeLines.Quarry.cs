/*
 * Plays out lines about foes that answer to the strength of a blow or to something set off on the
 * field. Pull sets the vector of the player whose shot is next, so it has to come before the
 * ThrownFrom it is meant for; that one throws and returns what the foe lost. Trials without a Pull
 * change a bag or the scales instead and compare the throws before and after.
 */
using Vantoria.Content.Preview.Trials;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Battle.Units.Enemies;
using Vantoria.Game.Battle.Units.Party;

namespace Vantoria.Content.Preview.Promises;

// What is said of the Hush of the Button Quarry: each blow once after a short pull and once after a long one.
internal static partial class FoeLines
{
    static readonly Dictionary<string, Func<Scene, (string Seen, bool IsKept)>> quarry = new()
    {
        ["Pull right back: only a heavy blow dents it!"] = scene =>
        {
            using var field = scene.Join(out var guard);
            // Leaves room for both throws, as a foe that falls early would lose less than the blow
            // is worth.
            guard.hpPower *= 10;
            Pull(field, .5f);
            var light = ThrownFrom(field, guard, -2, 0);
            Pull(field, 1);
            return Compare("by a short pull", light, "by a long one", ThrownFrom(field, guard, -2, 0), (less, more) => less < more * .5f);
        },
        ["Strike it softly: it slides into the other foes!"] = scene =>
        {
            using var field = scene.Join(out var button, others: true);
            button.hpPower *= 10;
            // Behind means further along Z. The array is fixed before the first throw, so foes who
            // fall later still count in Left.
            var others = field.Battle.enemyUnits.Where(unit => unit != button && unit!.Transform.Position.Z > button.Transform.Position.Z).ToArray();
            var (from, before) = (button.Transform.Position, Left());
            Pull(field, 1);
            ThrownFrom(field, button, -2, 0);
            field.Seconds(2);
            // After the long pull it may drift by less than 1, but the others must not have lost a
            // single hit point.
            var stays = MathF.Abs(button.Transform.Position.Z - from.Z) < 1 && Left() == before;
            Pull(field, .5f);
            ThrownFrom(field, button, -2, 0);
            field.Seconds(3);
            // Kept only if three things hold: the long pull left it there, the short one cost the
            // others something, and it ended lower than it began.
            return ($"a long pull {(stays ? "leaves it there" : "moves it")}, a short one takes {before - Left():0} from {others.Length} behind it",
                stays && Left() < before && button.Transform.Position.Y < from.Y);

            float Left() => others.Sum(unit => unit!.hpPower);
        },
        ["Flour on your friends hurts it: weigh the bag!"] = scene =>
        {
            using var field = scene.Join(out var sweet);
            sweet.hpPower *= 10;
            var bag = field.Battle.gimmickUnits.First(unit => unit!.Object.Name.StartsWith("Flour Bag", StringComparison.Ordinal));
            // Not measured, like the first throw after the flour, so that both measured ones
            // follow another throw.
            ThrownFrom(field, sweet, -2, 0);
            var hard = ThrownFrom(field, sweet, -2, 0);
            ((QorGimmickBattleController2)bag!).SetGimmickDead();
            field.Seconds(5);
            ThrownFrom(field, sweet, -2, 0);
            return Compare("without flour", hard, "with flour", ThrownFrom(field, sweet, -2, 0), (less, more) => less < more * .5f);
        },
        ["Weigh more than the thumb, and it lets go!"] = scene =>
        {
            using var field = scene.Join(out var thumb);
            var pressing = ThrownFrom(field, thumb, -2, 0);
            var scales = field.The<GreatScales>();
            // Given just what they need in one go, so no throws are spent on loading them.
            scales.Take(scales.needs, null);
            field.Seconds(3);
            return Compare("pressing", pressing, "outweighed", ThrownFrom(field, thumb, -2, 0), (less, more) => less < more * .6f);
        },
        ["A heavy blow knocks it out of the upper holes!"] = scene =>
        {
            using var field = scene.Join(out var button);
            var wheel = (LostButtonEnemyBattleController)button;
            Pull(field, 1);
            var low = ThrownFrom(field, button, -2, 0);
            // The next one is above.
            field.Seconds(2);
            // The order matters: IsUp is read before the throw, and again below once it has
            // landed, to tell a fall from never having been up.
            var (isUp, high) = (wheel.IsUp, ThrownFrom(field, button, -2, 0));
            return ($"{low:0.##} below, {high:0.##} above; it {(isUp && !wheel.IsUp ? "falls" : "does not fall")}", isUp && !wheel.IsUp && high > low * 1.3f);
        },
    };

    /// <summary>What is thrown next is pulled back so far.</summary>
    static void Pull(Field field, float share) =>
        ((QorPlayerBattleController2)field.Battle.nowShotPlayer!).shootVector = new(0, 0, share * field.Battle.maxPullDistance);
}
